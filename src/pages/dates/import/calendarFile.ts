import type ICAL from 'ical.js';
import type { DateKey } from '#rules/civilDate.ts';
import { normalizeRecurrence, type Recurrence } from '#rules/eventRecurrence.ts';
import { occasionInTitle } from '#rules/occasionWords.ts';
import { readReminderDays } from '#rules/reminderDays.ts';
import { isValidTimeZone } from '#rules/timeZones.ts';
import { dateKeyInZone } from '../../../utils/dates/occasionCountdown.ts';
import { exportTitle } from '../export/exportFields.ts';
import { keptProperties } from '../keptProperties.ts';
import type { ImportEntry } from './importEntry.ts';

const typeOf = (title: string): string =>
  occasionInTitle(title) ?? (/\bmeeting\b/i.test(title) ? 'meeting' : 'custom');

/** The day as written; a UTC time is converted, as its day depends on the time zone. */
function startDay(start: string, timeZone: string | undefined): DateKey {
  if (/Z$/i.test(start)) return dateKeyInZone(start, { timeZone }) ?? '';
  return /^\d{4}-\d\d-\d\d/.exec(start)?.[0] ?? '';
}

/**
 * One repeat rule that the parser doesn't know would fail the whole file. So rules become
 * properties that it passes on as plain text.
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

/** The recurrence for a frequency with an interval above 1. */
const withInterval: Record<string, (interval: string) => string> = {
  YEARLY: () => 'yearly',
  MONTHLY: (months) => ({ 3: 'quarterly', 12: 'yearly' })[Number(months)] ?? '',
  WEEKLY: (weeks) => `custom:${7 * Number(weeks)}`,
  DAILY: (days) => `custom:${days}`,
};

/** Undefined for a rule that ends, or that asks for other days, such as each second Monday. */
function recurrenceOf(rule: string): Recurrence | undefined {
  const part = (name: string) => new RegExp(`\\b${name}=(\\w+)`, 'i').exec(rule)?.[1];
  const frequency = part('FREQ')?.toUpperCase() ?? '';
  const isOther = /COUNT|UNTIL|BYSETPOS|BYDAY=[^;]*[\d,]/i.test(rule);
  if (isOther && frequency !== 'YEARLY') return;
  // "The third Sunday of June" is another day next year.
  if (frequency === 'YEARLY' && part('BYDAY')) return 'one-time';
  const interval = part('INTERVAL') ?? '1';
  const recurrence = interval === '1' ? frequency : withInterval[frequency]?.(interval);
  return normalizeRecurrence(recurrence) ?? undefined;
}

type Component = InstanceType<typeof ICAL.Component>;

const textIn = (event: Component, property: string) =>
  String(event.getFirstPropertyValue(property.toLowerCase()) ?? '');

const ruleOf = (event: Component) => textIn(event, 'X-RRULE').replace(/\s/g, '');

/** Whether an event repeats more often than yearly. */
const isFrequent = (event: Component) =>
  /FREQ=(?!YEARLY)/i.test(ruleOf(event)) && recurrenceOf(ruleOf(event)) !== 'yearly';

/** A lesson that was moved is an event of its own, with the ID of its series. */
const seriesOf = (event: Component) => textIn(event, 'UID') || event;

function eventsOf(calendar: Component): ImportEntry[] {
  const zone = calendar.getFirstPropertyValue('x-wr-timezone');
  const timeZone = isValidTimeZone(zone) ? zone : undefined;
  const events = calendar.getAllSubcomponents('vevent');
  const frequent = new Set(events.filter(isFrequent).map(seriesOf));
  return events.map((event) => {
    const textOf = (property: string) => textIn(event, property);
    const title = textOf('SUMMARY') || 'Untitled date';
    // Use the raw value: the parser rolls invalid days over into the next month.
    const start = String(event.getFirstProperty('dtstart')?.toJSON()[3] ?? '');
    return {
      title,
      date: startDay(start, timeZone),
      uid: textOf('UID'),
      source: 'calendar',
      ...(exportedFacts(title, textOf) ?? {
        eventType: typeOf(title),
        recurrence: recurrenceOf(ruleOf(event)),
        doubt: frequent.has(seriesOf(event)) ? 'More than once a year' : undefined,
        notes: textOf('DESCRIPTION') || undefined,
      }),
    };
  });
}

/** What an export from here says of a date; undefined for other calendars. */
function exportedFacts(title: string, textOf: (property: string) => string) {
  const kept: { [field in keyof typeof keptProperties]?: string } = Object.fromEntries(
    Object.entries(keptProperties).map(([field, property]) => [
      field,
      textOf(property) || undefined,
    ]),
  );
  const recurrence = normalizeRecurrence(kept.recurrence);
  if (!recurrence) return;
  const { eventType = 'general', notes = '' } = kept;
  const dateYearKnown = kept.dateYearKnown === 'false' ? false : undefined;
  const reminderDays = readReminderDays(kept.reminderDays ?? '');
  const fields = { ...kept, eventType, notes, recurrence, dateYearKnown, reminderDays };
  // Somebody may have changed the title in their calendar.
  return { ...fields, name: exportTitle(fields) === title ? kept.name : undefined };
}
