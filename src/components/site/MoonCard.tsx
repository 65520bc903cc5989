import type { ReactNode } from 'react';
import { moonPhase } from '../dates/moonPhase.ts';

type Props = {
  /** Phase of the moon; almost full by default. */
  daysAway?: number;
  /** For wider cards, such as those that hold a message. */
  wide?: boolean;
  busy?: boolean;
  children: ReactNode;
};

/** A card that a large moon rises behind, below the title: its edges must not run through text. */
export function MoonCard({ daysAway = 1, wide, busy, children }: Props) {
  const size = wide ? 'size-[34rem] sm:size-[52rem]' : 'size-[30rem] sm:size-[44rem]';
  return (
    <div className="relative mt-16 sm:mt-24">
      <span
        aria-hidden
        className={`${moonPhase(daysAway)} absolute -top-10 left-1/2 -translate-x-1/2 sm:-top-16 ${size}`}
      />
      <section aria-busy={busy} className="paper relative rounded-card p-6 shadow-letter sm:p-9">
        {children}
      </section>
    </div>
  );
}
