import { MINUTE, type Today, todayKey } from './civilDate.ts';

/** When something that has a daily limit works again: "today from 3:15 PM". */
export function nextTryText(time: number, { now = Date.now(), timeZone }: Today = {}): string {
  const isToday = todayKey({ now: time, timeZone }) === todayKey({ now, timeZone });
  const clock = new Intl.DateTimeFormat('en-US', { timeStyle: 'short', timeZone });
  // Minutes are cut off, and a time that is named must not be too early.
  return `${isToday ? 'today' : 'tomorrow'} from ${clock.format(time + MINUTE - 1)}`;
}
