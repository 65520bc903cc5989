import type ICAL from 'ical.js';
import type { DateKey } from '#rules/civilDate.ts';
import { occasionInTitle } from '#rules/occasionWords.ts';
import { isValidTimeZone } from '#rules/timeZones.ts';
import { dateKeyInZone } from '../../../utils/dates/occasionCountdown.ts';
import type { ImportEntry } from './importEntry.ts';

const typeOf = (title: string): ImportEntry['type'] =>
  occasionInTitle(title) ?? (/\bmeeting\b/i.test(title) ? 'meeting' : 'custom');

/** The day as written; a UTC time is converted, as its day depends on the time zone. */
function startDay(start: string, timeZone: string | undefined): DateKey {
  if (/Z$/i.test(start)) return dateKeyInZone(start, { timeZone }) ?? '';
  return /^\d{4}-\d\d-\d\d/.exec(start)?.[0] ?? '';
}

/**
 * One repeat rule that the parser doesn't know would fail the whole file. Only the frequency is
 * needed, so rules become properties that it passes on as plain text.
 */
const withoutRules = (text: string) => text.replace(/^(?=(?:R|EX)RULE[:;])/gim, 'X-');

/** The events in an iCalendar file. Throws if it isn't one. */
export async function parseIcsEntries(text: string): Promise<ImportEntry[]> {
  // The parser would accept vCards, too.
  if (!/^BEGIN:VCALENDAR\s*$/im.test(text)) throw new Error('This is not a calendar (.ics) file');
  const { default: ICAL } = await import('ical.js');
  const parsed = ICAL.parse(withoutRules(text));
  // A file can hold several calendars, one after the other.
  const calendars = Array.isArray(parsed) && Array.isArray(parsed[0]) ? parsed : [parsed];
  return calendars.flatMap((jCal) => eventsOf(new ICAL.Component(jCal)));
}

function eventsOf(calendar: InstanceType<typeof ICAL.Component>): ImportEntry[] {
  const zone = calendar.getFirstPropertyValue('x-wr-timezone');
  const timeZone = isValidTimeZone(zone) ? zone : undefined;
  return calendar.getAllSubcomponents('vevent').map((event) => {
    const textOf = (name: string) => String(event.getFirstPropertyValue(name) ?? '');
    const title = textOf('summary') || 'Untitled date';
    // Use the raw value: the parser rolls invalid days over into the next month.
    const start = String(event.getFirstProperty('dtstart')?.toJSON()[3] ?? '');
    return {
      title,
      date: startDay(start, timeZone),
      type: typeOf(title),
      yearly: /FREQ=\s*YEARLY/i.test(textOf('x-rrule')),
      description: textOf('description'),
      source: 'calendar',
    };
  });
}
