import type { ReactNode } from 'react';
import { moonPhase } from '../../dates/moonPhase.ts';
import { MoonEmoji } from './MoonEmoji.tsx';

type Props = { days: number | undefined; emoji?: string; children: ReactNode };

/** A hero's moon around a countdown. On phones it is a row, so that the content comes sooner. */
export function CountdownMoon({ days, emoji, children }: Props) {
  const phase = moonPhase(days);
  return (
    <div className="relative flex min-h-16 items-center gap-4 md:size-72 md:justify-center lg:size-[25rem]">
      <span aria-hidden className={`${phase} size-14 md:absolute md:size-full`}>
        <span className="text-lg md:hidden">
          <MoonEmoji emoji={emoji} place="inline" />
        </span>
      </span>
      <div className="relative min-w-0 max-md:grow md:w-3/4 md:text-center md:text-balance">
        <div className="max-md:hidden">
          <MoonEmoji emoji={emoji} />
        </div>
        <div className="relative">{children}</div>
      </div>
    </div>
  );
}
