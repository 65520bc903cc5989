import { type DateKey, dateKey, instantOf, MONTH_NAMES, parseCivilDate } from './civilDate.ts';

/** What says on which days a saved date, or that of a person, falls. */
export type DayFields = {
  rawDate?: unknown;
  date?: unknown;
  eventDate?: unknown;
  eventType?: string | null;
  type?: string | null;
  recurrence?: string | null;
  isRecurring?: boolean | null;
};

/** Parses a date saved as a label, "Monday, May 1, 2028"; `letters` of the month's name must match. */
function readLabel(text: string, letters?: number): number | null {
  const match = /^(?:[a-z]+, )?([a-z]+) (\d{1,2}), (\d{4})$/i.exec(text);
  if (!match) return null;
  const [, word = '', day = '', year] = match;
  const start = (name: string) => name.slice(0, letters).toLowerCase();
  const month = MONTH_NAMES.findIndex((name) => start(name) === start(word)) + 1;
  return parseCivilDate(`${year}-${String(month).padStart(2, '0')}-${day.padStart(2, '0')}`);
}

/** The stored form of a date, "2028-05-01T12:00:00Z". `rawDate` wins over `date`, even if invalid. */
export function canonicalEventDate({ rawDate, date }: DayFields): string | null {
  const text = String(rawDate || date || '');
  const day = parseCivilDate(text) ?? readLabel(text);
  return day === null ? null : `${dateKey(day)}T12:00:00Z`;
}

export function savedDay({ rawDate, date, eventDate }: DayFields): number | null {
  for (const value of [rawDate, date, eventDate]) {
    if (typeof value === 'string') {
      const day = parseCivilDate(value.trim().slice(0, 10)) ?? readLabel(value, 3);
      if (day !== null) return day;
    } else {
      const instant = instantOf(value);
      if (instant !== null) return parseCivilDate(dateKey(instant));
    }
  }
  return null;
}

/** The day of a saved date or person, from the first of its fields that holds one. */
export function rawDateKey(event: DayFields): DateKey | null {
  const day = savedDay(event);
  return day === null ? null : dateKey(day);
}
