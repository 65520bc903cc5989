/*
 * Shows pairs of label and value as a description list, used for the results of the tools.
 */
import type { ReactNode } from 'react';

/**
 * The label is also the row's React key, so it must be unique in a list.
 */
export type Fact = [label: string, value: ReactNode, emoji?: string];

/** Labelled values, as rows between hairlines. */
export function FactList({ facts }: { facts: Fact[] }) {
  // Numbers get the reader's separators, such as 14,400 for 14400 in US English; other values
  // appear as given.
  return (
    <dl className="border-t border-line">
      {facts.map(([label, value, emoji]) => (
        <div
          key={label}
          className="flex flex-wrap items-baseline justify-between gap-x-8 border-b border-line py-3.5"
        >
          <dt className="text-ink-soft">
            {emoji && (
              <span className="inline-block w-8" aria-hidden>
                {emoji}
              </span>
            )}
            {label}
          </dt>
          <dd className="font-letter text-lg">
            {typeof value === 'number' ? value.toLocaleString() : value}
          </dd>
        </div>
      ))}
    </dl>
  );
}
