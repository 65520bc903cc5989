import { MONTH_NAMES } from '#rules/civilDate.ts';
import { contactNameKey } from '#rules/contactKeys.ts';
import { type ReadyEvent, readyPersonName } from '#rules/messages/readyOccasion.ts';
import {
  occasionRecurrence,
  parseOccasionDate,
  validateOccasionDate,
} from '#rules/occasionDateRule.ts';
import { isAnnualOccasionType, occasionId } from '#rules/occasionOptions.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import type { SavedEvent } from '../../../utils/people/records.ts';
import type { ImportEntry } from './importEntry.ts';

export type CheckedEntry = ImportEntry & { id: number };

const problems = {
  occasion_date_passed: 'Not imported: this one-time date has passed.',
  occasion_date_year: 'Not imported: check the year. Use four digits, like 2027.',
  occasion_date_invalid: "Not imported: that date doesn't exist.",
};

export const importRecurrence = ({ yearly, type }: ImportEntry) =>
  yearly || isAnnualOccasionType(type) ? 'yearly' : 'one-time';

function dateProblem(entry: ImportEntry): string | undefined {
  const { date, type, dateYearKnown } = entry;
  if (!date) return "Not imported: it doesn't say on which day it is.";
  const recurrence = importRecurrence(entry);
  const wrong = validateOccasionDate({ date, recurrence, eventType: type, dateYearKnown });
  return wrong ? problems[wrong.reason] : undefined;
}

/** A duplicate key of person, occasion and day; the year is ignored for yearly dates. */
function importDuplicateKey(
  event: ReadyEvent & Pick<SavedEvent, 'name' | 'title'>,
  type: string,
  date: string,
  isYearly: boolean,
): string {
  const person = readyPersonName(event) || event.name || event.title || '';
  return [occasionId(type), contactNameKey(person), isYearly ? date.slice(5) : date].join('|');
}

function savedKey(event: SavedEvent): string | undefined {
  const date = rawDateKey(event);
  const type = event.eventType || event.type || '';
  const { recurrence } = event;
  const isYearly = occasionRecurrence({ recurrence, eventType: type }) === 'yearly';
  return date ? importDuplicateKey(event, type, date, isYearly) : undefined;
}

/** Marks entries that cannot be imported: invalid days and duplicates. */
export function checkEntries(
  entries: readonly ImportEntry[],
  saved: readonly SavedEvent[],
): CheckedEntry[] {
  const known = new Set(saved.map(savedKey));
  return entries.map((entry, id) => {
    const { title: name, contactName, type, date } = entry;
    const isYearly = importRecurrence(entry) === 'yearly';
    const key = importDuplicateKey({ name, contactName, eventType: type }, type, date, isYearly);
    const copy = known.has(key) ? 'Already in your dates.' : undefined;
    const problem = entry.problem ?? dateProblem(entry) ?? copy;
    if (!problem) known.add(key);
    return { ...entry, id, problem };
  });
}

/** "June 12, 1985" or "April 12, no year"; also for a day that doesn't exist. */
export function importDateText({ date, dateYearKnown }: ImportEntry): string {
  const { year, month = 0, day } = parseOccasionDate(date) ?? {};
  const name = MONTH_NAMES[month - 1];
  if (!name) return date;
  return `${name} ${day}, ${dateYearKnown === false ? 'no year' : year}`;
}
