import { moonPhase } from '../../dates/moonPhase.ts';
import { MoonEmoji } from './MoonEmoji.tsx';

/** A date's emoji in a moon that fills as the day comes closer. */
export function DayMoon({ emoji, days }: { emoji: string; days?: number }) {
  return (
    <span aria-hidden className={`${moonPhase(days)} size-12 text-lg`}>
      <MoonEmoji emoji={emoji} place="inline" />
    </span>
  );
}
