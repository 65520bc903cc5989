/*
 * Sorts entries read from files into those that can be saved and those that can't, with a reason
 * for the user. checkEntries first collects keys of the saved dates, then walks the entries in
 * order. An entry without a problem adds its own keys to the same set, so a repeat later in the
 * import is caught too.
 */
import { MONTH_NAMES } from '#rules/civilDate.ts';
import type { SavedEvent } from '#rules/dateData.ts';
import { validateOccasionDate } from '#rules/dateToSave.ts';
import { keysOfSaved, sameDateKeys } from '#rules/messages/sameDate.ts';
import { parseOccasionDate } from '#rules/occasionDateRule.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { exportTitle } from '../export/exportFields.ts';
import { calendarUid } from '../keptProperties.ts';
import { dateOf, type ImportEntry } from './importEntry.ts';

export type CheckedEntry = ImportEntry & { id: number };

const problems = {
  occasion_date_passed: 'Not imported: this one-time date has passed.',
  occasion_date_year: 'Not imported: check the year. Use four digits, like 2027.',
  occasion_date_invalid: "Not imported: that date doesn't exist.",
};

function dateProblem(entry: ImportEntry): string | undefined {
  // An empty date gets its own message here, before the validator could judge it as a wrong day.
  if (!entry.date) return "Not imported: it doesn't say on which day it is.";
  const wrong = validateOccasionDate({ ...dateOf(entry), date: entry.date });
  return wrong ? problems[wrong.reason] : undefined;
}

/**
 * Marks entries that cannot be imported, invalid days and duplicates, and those of people in the trash:
 * they may have died.
 */
export function checkEntries(
  entries: readonly ImportEntry[],
  saved: readonly SavedEvent[],
  trashed: readonly Omit<SavedEvent, 'id'>[] = [],
): CheckedEntry[] {
  const inTrash = new Set(trashed.flatMap(keysOfSaved));
  const known = new Set(
    saved.flatMap((event) => {
      const day = rawDateKey(event);
      // Some calendar programs keep an export's IDs, others only its titles.
      return [
        ...keysOfSaved(event),
        `${calendarUid(event.id)} ${day}`,
        `${exportTitle(event)} ${day}`,
      ];
    }),
  );
  return entries.map((entry, id) => {
    const { uid = '', title, date } = entry;
    const own = sameDateKeys(dateOf(entry));
    // The part of a UID before the "@" is what calendarUid produces, so an exported date is found
    // again even if its title was edited.
    const keys = [...own, `${uid.split('@')[0]} ${date}`, `${title} ${date}`];
    const copy = keys.some((each) => known.has(each)) ? 'Already in your dates.' : undefined;
    // The first reason wins: what the reader reported, then a bad day, then a duplicate.
    const problem = entry.problem ?? dateProblem(entry) ?? copy;
    // Rejected entries leave no keys, so they can't make a later, valid entry look like a copy.
    if (!problem) for (const key of own) known.add(key);
    const isTrashed = keys.some((each) => inTrash.has(each));
    // This replaces an earlier doubt but leaves the problem as it is.
    return { ...entry, id, problem, ...(isTrashed && { doubt: 'In your trash' }) };
  });
}

/** "June 12, 1985" or "April 12, no year"; also for a day that doesn't exist. */
export function importDateText({ date, dateYearKnown }: ImportEntry): string {
  // Text that can't be parsed leaves month at 0; index -1 then finds no name, and the date is
  // returned as it stands.
  const { year, month = 0, day } = parseOccasionDate(date) ?? {};
  const name = MONTH_NAMES[month - 1];
  if (!name) return date;
  return `${name} ${day}, ${dateYearKnown === false ? 'no year' : year}`;
}
