import { DAY, dateKey } from '#rules/civilDate.ts';
import { countBy } from '#rules/countBy.ts';
import type { Bar } from './BarChart.tsx';

/** Unrounded; 0 of nothing is 0. */
export const percent = (part: number, whole: number) => (whole > 0 ? (part / whole) * 100 : 0);

export const roundedPercent = (part: number, whole: number) =>
  `${Math.round(percent(part, whole))}%`;

export const isFailure = (status?: string) => status === 'failed' || status === 'error';

/** "Dec 21", or "n/a". */
export const shortDate = (time: number | null, more?: Intl.DateTimeFormatOptions) =>
  time === null
    ? 'n/a'
    : new Date(time).toLocaleString('en-US', { month: 'short', day: 'numeric', ...more });

/** Counts times by UTC day, for the days up to now. The labels are local dates. */
export function dailyBars(times: number[], days: number, now: number): Bar[] {
  const counts = countBy(times, dateKey);
  return Array.from({ length: days }, (_, index) => {
    const day = new Date(now - (days - 1 - index) * DAY);
    const value = counts.get(dateKey(day.getTime())) ?? 0;
    return { label: `${day.getMonth() + 1}/${day.getDate()}`, value };
  });
}
