import { todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { clockInZone } from '#rules/timeZones.ts';

/** Formats a timestamp's time of day in a time zone, such as "2:46 pm". */
export function timeInZone(moment: string, timeZone: string): string {
  const { hour, minute } = clockInZone(Date.parse(moment), timeZone);
  return `${hour % 12 || 12}:${String(minute).padStart(2, '0')} ${hour < 12 ? 'am' : 'pm'}`;
}

/** When the equinox comes for families in Iran and in North America, where it may be a day earlier. */
export function equinoxTimes(equinox: string): string {
  const time = (timeZone: string) => timeInZone(equinox, timeZone);
  const day = (timeZone: string) => todayKey({ now: Date.parse(equinox), timeZone });
  const west = day('America/Los_Angeles');
  const times = `The year turns at ${time('UTC')} UTC: ${time('Asia/Tehran')} in Tehran, ${time('America/New_York')} in New York and Toronto, and ${time('America/Los_Angeles')} in Los Angeles.`;
  return west === day('UTC')
    ? times
    : `${times} In North America, that's the evening of ${formatDateKey(west, 'weekday')}.`;
}
