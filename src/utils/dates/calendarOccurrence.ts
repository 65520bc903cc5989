import { civilDateParts, daysInMonth, type Today } from '#rules/civilDate.ts';
import { effectiveRecurrence } from '#rules/eventRecurrence.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { type DayFields, rawDateKey } from '#rules/savedDay.ts';
import { groupBy } from '../groupBy.ts';

/**
 * The day on which a date appears in a month (0 to 11) of the calendar, if any. A date that repeats
 * more often than monthly appears once, on its next occurrence.
 */
export function occurrenceDayInMonth(
  event: DayFields,
  year: number,
  monthIndex: number,
  today?: Today,
): number | null {
  const first = civilDateParts(rawDateKey(event));
  if (!first) return null;
  const month = monthIndex + 1;
  const clamped = Math.min(first.day, daysInMonth(year, month));
  switch (effectiveRecurrence(event)) {
    case 'yearly':
      return month === first.month && year >= first.year ? clamped : null;
    case 'monthly':
      return year * 12 + month >= first.year * 12 + first.month ? clamped : null;
    default: {
      const next = civilDateParts(nextEventDateKey(event, today));
      return next?.year === year && next.month === month ? next.day : null;
    }
  }
}

/** The dates of a month (1 to 12), grouped by day and kept in the given order. */
export function datesByDay<Event extends DayFields>(
  events: readonly Event[],
  { year, month }: { year: number; month: number },
): Map<number | null, Event[]> {
  return groupBy(events, (event) => occurrenceDayInMonth(event, year, month - 1));
}

/** The locale's first day of the week, 0 for Sunday. */
export function localeFirstWeekday(locale: string = navigator.language): number {
  try {
    const language: Intl.Locale & { getWeekInfo?: () => { firstDay: number } } = new Intl.Locale(
      locale,
    );
    return (language.getWeekInfo?.().firstDay ?? 7) % 7;
  } catch {
    return 0;
  }
}

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export function weekdayHeaders(first = 0): string[] {
  return [...WEEKDAYS.slice(first), ...WEEKDAYS.slice(0, first)];
}

export function weekdayColumn(weekday: number, first = 0): number {
  return (weekday - first + 7) % 7;
}
