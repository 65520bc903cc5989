import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import type { FaqEntry } from '../head/schemas.ts';

type ItemProps = {
  question: ReactNode;
  children: ReactNode;
  /** For pages that keep what is open themselves. */
  open?: boolean;
  onToggle?: (open: boolean) => void;
};

/** @public The page of all questions keeps what is open itself. */
export function FaqItem({ question, children, open, onToggle }: ItemProps) {
  return (
    <details
      className="group border-b border-line"
      open={open}
      onToggle={({ currentTarget }) => {
        if (currentTarget.open !== (open ?? false)) onToggle?.(currentTarget.open);
      }}
    >
      <summary className="flex min-h-16 cursor-pointer list-none items-center gap-4 py-3 font-letter text-lg [&::-webkit-details-marker]:hidden">
        <span data-faq-question>{question}</span>
        <ChevronDown
          className="ml-auto size-5 shrink-0 transition-transform group-open:rotate-180"
          strokeWidth={1.75}
          aria-hidden
        />
      </summary>
      <div className="max-w-prose pb-6 text-ink-soft">{children}</div>
    </details>
  );
}

/** Questions with their answers; the page's structured data is made from the same list. */
export function Faq({ entries }: { entries: FaqEntry[] }) {
  return (
    <div className="border-t border-line">
      {entries.map(({ q, a }) => (
        <FaqItem key={q} question={q}>
          <p>{a}</p>
        </FaqItem>
      ))}
    </div>
  );
}
