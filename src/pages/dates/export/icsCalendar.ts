/*
 * Writes dates as iCalendar text. For each date with a valid day, buildIcsEvent collects the lines
 * of one event: the standard properties, alarms, and the app's own X- properties from keptLines.
 * Optional properties may leave blank entries in that array, and buildIcsCalendar removes them
 * once, just before joining everything with the CRLF line ends the format requires. Free text has
 * to pass through escaped before it goes into a line.
 */
import type { DateKey } from '#rules/civilDate.ts';
import { effectiveRecurrence } from '#rules/eventRecurrence.ts';
import { reminderDaysText } from '#rules/reminderDays.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { settings } from '../../../config/settings.ts';
import { calendarUid, keptProperties } from '../keptProperties.ts';
import {
  type ExportedDate,
  exportDescription,
  exportTitle,
  exportType,
  repeatRule,
  shortMonthDays,
} from './exportFields.ts';

/** 20270512 */
export const compactDay = (key: DateKey) => key.replaceAll('-', '');

/** Chosen by the first keyword that the occasion contains. */
const categories = [
  ['birthday', 'PERSONAL,BIRTHDAY'],
  ['anniversary', 'PERSONAL,ANNIVERSARY'],
  ['wedding', 'PERSONAL,WEDDING'],
  ['graduation', 'PERSONAL,MILESTONE'],
  ['promotion', 'WORK,MILESTONE'],
  ['retirement', 'WORK,MILESTONE'],
  ['', 'PERSONAL'],
] as const;

/**
 * The order of the table decides when several words match: "Wedding anniversary" is filed under
 * ANNIVERSARY, as that row comes before the one for weddings. The last row is the fallback.
 */
function categoriesOf(date: ExportedDate): string | undefined {
  const type = exportType(date).toLowerCase();
  return categories.find(([word]) => type.includes(word))?.[1];
}

/**
 * Backslashes must be escaped before line breaks are replaced; the other way round, the backslash
 * of each new \n would be doubled. Dropping carriage returns first turns a CRLF into a single \n.
 */
const escaped = (text: string) =>
  text
    .replace(/[\\,;]/g, '\\$&')
    .replaceAll('\r', '')
    .replaceAll('\n', '\\n');

/**
 * Adds the parts up in minutes: 1 day gives 1440, and 2 hours 30 minutes give 150. A total of zero
 * or less becomes 15 minutes.
 */
function alarm({ days = 0, hours = 0, minutes = 0 }): string[] {
  const before = days * 1440 + hours * 60 + minutes;
  return [
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    'DESCRIPTION:Tivalune Reminder',
    `TRIGGER:-PT${before > 0 ? before : 15}M`,
    'END:VALARM',
  ];
}

/**
 * Fills gaps from alternative fields first, so a record with only a title still gets a name line.
 * Missing and empty values produce no line, but a 0 would be written.
 */
function keptLines(date: ExportedDate): string[] {
  const kept = {
    ...date,
    name: date.name || date.title,
    eventType: date.eventType || date.type,
    recurrence: effectiveRecurrence(date),
    reminderDays: reminderDaysText(date.reminderDays),
  };
  return Object.entries(keptProperties).flatMap(([field, property]) => {
    const value = Reflect.get(kept, field) ?? '';
    return value === '' ? [] : [`${property};VALUE=TEXT:${escaped(String(value))}`];
  });
}

function buildIcsEvent(date: ExportedDate, key: DateKey, now: Date) {
  const stamp = now.toISOString().replace(/[-:]|\.\d+/g, '');
  // A missing or empty reminder list gets one alarm, a day ahead.
  const alarms = date.reminders?.length ? date.reminders : [{ days: 1 }];
  return [
    'BEGIN:VEVENT',
    `UID:${calendarUid(date.id)}@${new URL(settings.siteOrigin).hostname}`,
    `DTSTAMP:${stamp}`,
    `DTSTART;VALUE=DATE:${compactDay(key)}`,
    `SUMMARY:${escaped(exportTitle(date))}`,
    `DESCRIPTION:${escaped(exportDescription(date))}`,
    date.location && `LOCATION:${escaped(date.location)}`,
    repeatRule(date),
    ...shortMonthDays(date, now).map((day) => `RDATE;VALUE=DATE:${compactDay(day)}`),
    ...alarms.flatMap(alarm),
    `CATEGORIES:${categoriesOf(date)}`,
    ...keptLines(date),
    'END:VEVENT',
  ];
}

/**
 * Goes only into the calendar header. The events use plain DATE values, which have no time or
 * zone.
 */
const zone = 'America/Los_Angeles';

/** The dates as iCalendar text; those without a valid day are skipped. */
export function buildIcsCalendar(dates: readonly ExportedDate[], now = new Date()): string {
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tivalune//Tivalune Calendar Export//EN',
    'CALSCALE:GREGORIAN',
    'METHOD:PUBLISH',
    'X-WR-CALNAME:Tivalune Events',
    'X-WR-CALDESC:Important dates and reminders from Tivalune',
    `X-WR-TIMEZONE:${zone}`,
    ...dates.flatMap((date) => {
      const key = rawDateKey(date);
      return key ? buildIcsEvent(date, key, now) : [];
    }),
    'END:VCALENDAR',
  ]
    .filter(Boolean)
    .join('\r\n');
}
