/*
 * Draws steps as an ordered list with its own visible numbers, counted from 1: the step at index 0
 * gets "1.", the next "2.".
 */
import type { ReactNode } from 'react';

export function NumberedSteps({ steps }: { steps: ReactNode[] }) {
  return (
    <ol className="border-t border-line">
      {steps.map((step, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the position is the step's identity
        <li key={index} className="flex items-baseline gap-3 border-b border-line py-4">
          <span className="w-6 shrink-0 font-letter text-lg">{index + 1}.</span> <span>{step}</span>
        </li>
      ))}
    </ol>
  );
}
