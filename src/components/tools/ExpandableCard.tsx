import type { ReactNode } from 'react';
import { CARD_CLASS } from '../ui/styles.ts';

type Props = {
  id?: string;
  emoji: string;
  title: ReactNode;
  open: boolean;
  onToggle: () => void;
  /** At the end of the title's line: a tag, or a button of its own. */
  corner?: ReactNode;
  /** What the card shows; the caller adds the details while it is open. */
  children: ReactNode;
};

/** A list item that opens and closes on a click anywhere but on its links and other buttons. */
export function ExpandableCard({ id, emoji, title, open, onToggle, corner, children }: Props) {
  return (
    <li
      id={id}
      className={`${CARD_CLASS} relative transition-colors hover:border-ink has-aria-expanded:border-ink [&_a]:relative`}
    >
      <div className="flex items-center gap-3">
        <span className="text-xl" aria-hidden>
          {emoji}
        </span>
        <h3 className="min-w-0 flex-1 font-letter text-lg">
          {/* Its pseudo-element covers the card, which makes all of it the button's target. */}
          <button
            type="button"
            aria-expanded={open}
            onClick={onToggle}
            className="min-h-11 cursor-pointer text-left after:absolute after:inset-0"
          >
            {title}
          </button>
        </h3>
        {corner && <div className="[&_button]:relative">{corner}</div>}
      </div>
      {children}
    </li>
  );
}
