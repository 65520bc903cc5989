/*
 * Renders questions with their answers, either as expandable items or, with 'always', as plain
 * headings and text. `FaqSection` wraps `FaqList` in a titled part of the page, and `FaqList`
 * picks the form from `open`. The browser keeps track of what is expanded unless a caller of
 * `FaqItem` passes `open` itself.
 */
import { ChevronDown } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import type { FaqEntry } from '../head/schemas.ts';
import { Part } from './Part.tsx';
import { WithLanguages } from './text/ForeignPhrases.tsx';
import { TextLink } from './text/GuideText.tsx';

type ItemProps = {
  question: ReactNode;
  children: ReactNode;
  /** Opening an item closes the others of its group. */
  group?: string;
  /** Makes the item controlled. */
  open?: boolean;
  /**
   * Gets the state the item has just changed to; a controlling parent has to store it and pass it
   * back as `open`.
   */
  onToggle?: (open: boolean) => void;
};

/** One question that expands to show its answer. */
export function FaqItem({ question, children, group, open, onToggle }: ItemProps) {
  return (
    <details
      className="group border-b border-line"
      name={group}
      open={open}
      onToggle={({ currentTarget }) => {
        // The toggle event also fires when a new `open` prop changes the element, so only a
        // difference from the prop is reported. If the prop is true and a click closes the item,
        // false differs from true and `onToggle` gets false; if the parent closes it, both are
        // false and nothing is called.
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

/** How many answers can be open at a time; with 'always' there is nothing to expand. */
export type FaqOpen = 'one' | 'many' | 'always';

type ListProps = {
  /**
   * The question is the React key, so no two entries in a list may share one.
   */
  entries: (FaqEntry & { link?: { to: string; label: string } })[];
  open?: FaqOpen;
};

export function FaqList({ entries, open = 'many' }: ListProps) {
  // Names the group in 'one' mode; being unique to this list, it keeps a second list on the page
  // from closing items here. As a hook it must run before the early return.
  const id = useId();
  if (open === 'always') return <OpenFaq entries={entries} />;
  return (
    <div className="border-t border-line">
      {entries.map(({ q, a, link }) => (
        <FaqItem key={q} question={q} group={open === 'one' ? id : undefined}>
          <p>
            <WithLanguages text={a} />
          </p>
          {link && (
            <p className="mt-3">
              <TextLink to={link.to}>{link.label}</TextLink>
            </p>
          )}
        </FaqItem>
      ))}
    </div>
  );
}

function OpenFaq({ entries }: { entries: FaqEntry[] }) {
  // The headings carry the same `data-faq-question` attribute as the expandable items, so a lookup
  // by it finds the questions in both forms.
  return (
    <div className="border-t border-line">
      {entries.map(({ q, a }) => (
        <div key={q} className="border-b border-line py-5">
          <h3 data-faq-question className="font-letter text-lg">
            {q}
          </h3>
          <p className="mt-2 max-w-prose text-ink-soft">{a}</p>
        </div>
      ))}
    </div>
  );
}

/** The questions as a section of the page. */
export function FaqSection({
  heading = 'Frequently asked questions',
  ...list
}: ListProps & { heading?: string }) {
  return (
    <Part heading={heading}>
      <FaqList {...list} />
    </Part>
  );
}
