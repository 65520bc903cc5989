import type { ReactNode } from 'react';
import { moonPhase } from '../../dates/moonPhase.ts';
import { MoonEmoji } from './MoonEmoji.tsx';

type Props = { days: number | undefined; emoji?: string; children: ReactNode };

/** A hero's moon and what it counts down to. On phones they share a row, so that the content comes sooner. */
export function CountdownMoon({ days, emoji, children }: Props) {
  return (
    <div className="flex min-h-16 items-center gap-4 md:w-72 md:flex-col md:text-center md:text-balance lg:w-96">
      <span aria-hidden className={`${moonPhase(days)} size-14 md:size-52 lg:size-72`}>
        <span className="text-lg md:hidden">
          <MoonEmoji emoji={emoji} place="inline" />
        </span>
        <span className="max-md:hidden">
          <MoonEmoji emoji={emoji} place="alone" />
        </span>
      </span>
      <div className="relative min-w-0 max-md:grow">{children}</div>
    </div>
  );
}
