import type { DateKey } from '#rules/civilDate.ts';

/** Counts the days from today to a date; negative once it has passed. */
export type DaysUntil = (date: DateKey) => number | null;

export type NextDate = { name: string; emoji: string; date: DateKey; days: number };

type Entry = { name: string; emoji: string; dates: (DateKey | null)[] };

/** The first of an entry's dates that hasn't passed. */
export function nextCalendarDate({ name, emoji, dates }: Entry, daysUntil: DaysUntil) {
  for (const date of dates) {
    const days = date ? daysUntil(date) : null;
    if (date && days !== null && days >= 0) return { name, emoji, date, days };
  }
}

export const COMING_UP_COUNT = 5;

/** The nearest entries, today's first. */
export const comingUp = (entries: Entry[], daysUntil: DaysUntil): NextDate[] =>
  entries
    .flatMap((entry) => nextCalendarDate(entry, daysUntil) ?? [])
    .sort((a, b) => a.days - b.days)
    .slice(0, COMING_UP_COUNT);

/** Months count from 0, January. */
export const monthOfKey = (date: DateKey) => Number(date.slice(5, 7)) - 1;

export const inCategory = <Row extends { category: string }>(rows: Row[], chosen: string) =>
  rows.filter(({ category }) => chosen === 'all' || category === chosen);
