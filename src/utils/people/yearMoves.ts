/*
 * Changes the year of many people's dates while keeping month and day. The two exported functions
 * check their number and describe the move; moveYears then gives rewritePeople a callback that
 * returns either the new date or a reason to skip the person. The counts per reason go into both
 * the log and the result.
 */
import { civilDateParts, isValidCivilDay, keyOfParts } from '#rules/civilDate.ts';
import { contactDateKey, indexPeople } from '#rules/contactKeys.ts';
import { validateOccasionDate } from '#rules/dateToSave.ts';
import { logEntries } from './engagement.ts';
import { contacts } from './records.ts';
import { rewritePeople, type Selection } from './rewritePeople.ts';

type Reason =
  'skippedInvalidDate' | 'skippedDuplicate' | 'skippedAlreadyAligned' | 'skippedLeapDay';

type Move<Parameter> = {
  yearFor(year: number): number;
  parameter: Parameter;
  /** The log entry for the attempt, and the one added if anybody's date was moved. */
  entries: [tried: string, moved: string];
};

async function moveYears<Parameter extends object>(
  userId: string,
  selection: Selection,
  { yearFor, parameter, entries: [tried, moved] }: Move<Parameter>,
) {
  const people = await contacts.read(userId);
  const active = people.filter(({ status }) => status === 'active');
  // Built once, before any change. It stays valid throughout the edit because a move changes only
  // the year, not the month or day.
  const sameDay = indexPeople(active, 'monthDay', ['name']);
  const { updated, skippedFor } = await rewritePeople<Reason>(
    userId,
    selection,
    (contact, dates) => {
      const before = civilDateParts(contactDateKey(contact.eventDate));
      if (!before) return 'skippedInvalidDate';
      const after = { ...before, year: yearFor(before.year) };
      // A shift is never 0, so only aligning can end here.
      if (after.year === before.year) return 'skippedAlreadyAligned';
      // 29 February 2024 shifted by 1 would be 29 February 2025, which doesn't exist, so the
      // person is skipped instead of being moved to another day.
      if (!isValidCivilDay(after)) return 'skippedLeapDay';
      const eventDate = keyOfParts(after);
      const { eventType, dateYearKnown } = contact;
      const recurrence = dates.find(({ date }) => date.recurrence)?.date.recurrence;
      // A truthy result means that the date was refused, for example with this recurrence.
      if (validateOccasionDate({ date: eventDate, eventType, recurrence, dateYearKnown })) {
        return 'skippedInvalidDate';
      }
      // The person is in the index too, so their own ID must be excluded or they would count as
      // their own duplicate.
      if (sameDay.find(contact, ({ id }) => id !== contact.id)) return 'skippedDuplicate';
      return { eventDate };
    },
  );
  // People who are gone or in the trash never reach the callback, so none of these counts includes
  // them.
  const skipped = {
    skippedInvalidDate: skippedFor('skippedInvalidDate'),
    skippedDuplicate: skippedFor('skippedDuplicate'),
    skippedAlreadyAligned: skippedFor('skippedAlreadyAligned'),
    skippedLeapDay: skippedFor('skippedLeapDay'),
  };
  const facts = { ...parameter, updatedCount: updated };
  if (selection.length > 0) logEntries(userId, { type: tried, ...facts, ...skipped });
  if (updated > 0) logEntries(userId, { type: moved, ...facts });
  return { updated, ...skipped, ...parameter };
}

/** Shifts people's dates forward or back by a number of years. */
export async function bulkShiftContactEventYear(
  userId: string,
  selection: Selection,
  yearDelta = 1,
) {
  // Also refuses fractions and NaN, before anything is read.
  if (!Number.isInteger(yearDelta) || yearDelta === 0 || Math.abs(yearDelta) > 5) {
    throw new Error('yearDelta must be an integer between -5 and 5 (excluding 0).');
  }
  return moveYears(userId, selection, {
    yearFor: (year) => year + yearDelta,
    parameter: { yearDelta },
    entries: ['retention_contacts_bulk_year_shifted', 'reengagement_contacts_dates_refreshed'],
  });
}

/** Moves the dates of people into one year. */
export async function bulkAlignContactEventYear(
  userId: string,
  selection: Selection,
  targetYear = new Date().getUTCFullYear(),
) {
  // The limit moves with the current UTC year: in 2030, years from 1900 to 2040 are accepted.
  const latest = new Date().getUTCFullYear() + 10;
  if (!Number.isInteger(targetYear) || targetYear < 1900 || targetYear > latest) {
    throw new Error('targetYear must be a valid 4-digit year.');
  }
  return moveYears(userId, selection, {
    yearFor: () => targetYear,
    parameter: { targetYear },
    entries: ['retention_contacts_bulk_year_aligned', 'reengagement_contacts_dates_aligned'],
  });
}
