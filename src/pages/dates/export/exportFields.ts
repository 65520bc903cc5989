import { civilDateParts, type DateKey } from '#rules/civilDate.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { effectiveRecurrence } from '#rules/eventRecurrence.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { reminderTitle } from '#rules/reminderSubject.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { settings } from '../../../config/settings.ts';

/** A date as exported. Records can have fields that no screen writes. */
export type ExportedDate = Partial<SavedEvent> & {
  eventDate?: unknown;
  contact?: { name?: string; email?: string; phone?: string };
  location?: string;
  reminders?: { days?: number; hours?: number; minutes?: number }[];
};

export const exportType = ({ type, eventType }: ExportedDate) => type || eventType || 'event';

export const exportContact = (date: ExportedDate) =>
  date.contact ?? {
    name: date.contactName || date.name || '',
    email: date.contactEmail || '',
    phone: date.contactPhone || '',
  };

export const exportTitle = (date: ExportedDate) =>
  reminderTitle({ ...date, contactName: date.contact?.name || date.contactName });

/**
 * In a month that is too short for a day, Tivalune uses the last one; calendars would skip it. The
 * 29th and 30th have no rule for that which all of them read, so see `shortMonthDays`.
 */
const monthDayRule = (day: number) => `BYMONTHDAY=${day === 31 ? -1 : day}`;

/** The last days of February that stand in for a 29th or 30th, for the next 20 years. */
export function shortMonthDays(date: ExportedDate, now: Date): DateKey[] {
  const { day = 1 } = civilDateParts(rawDateKey(date)) ?? {};
  if (day === 31 || !/^(monthly|quarterly)$/.test(effectiveRecurrence(date))) return [];
  return Array.from({ length: 20 }, (_, years) => now.getUTCFullYear() + years).flatMap((year) => {
    const next = nextEventDateKey(date, { now: Date.UTC(year, 1, 2) });
    const isMoved = next?.startsWith(`${year}-02`) && Number(next.slice(8)) < day;
    return next && isMoved ? next : [];
  });
}

/** The iCalendar rule for the days that Tivalune shows; undefined for a one-time date. */
export function repeatRule(date: ExportedDate): string | undefined {
  const { month = 1, day = 1 } = civilDateParts(rawDateKey(date)) ?? {};
  const [recurrence = '', days] = effectiveRecurrence(date).split(':');
  const rules: Record<string, string> = {
    yearly: `YEARLY;BYMONTH=${month};BYMONTHDAY=${month === 2 && day === 29 ? -1 : day}`,
    quarterly: `MONTHLY;INTERVAL=3;${monthDayRule(day)}`,
    monthly: `MONTHLY;${monthDayRule(day)}`,
    weekly: 'WEEKLY',
    daily: 'DAILY',
    custom: `DAILY;INTERVAL=${days}`,
  };
  return rules[recurrence] && `RRULE:FREQ=${rules[recurrence]}`;
}

/** The event description shown in the other calendar. */
export function exportDescription(date: ExportedDate): string {
  const { email, phone } = exportContact(date);
  const ways = [email && `Email: ${email}`, phone && `Phone: ${phone}`];
  return [
    `${exportTitle(date)}.`,
    date.notes && `Notes: ${date.notes}`,
    ways.filter(Boolean).join('\n'),
    `Your reminders and message are in Tivalune: ${settings.siteOrigin}/home`,
  ]
    .filter(Boolean)
    .join('\n\n');
}
