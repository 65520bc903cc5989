import type { DateKey } from '#rules/civilDate.ts';
import { type DateFields, importNote } from '#rules/dateData.ts';
import { resolveRecurrence } from '#rules/eventRecurrence.ts';

/** A date read from an imported file, with what the file says of its fields. */
export type ImportEntry = DateFields & {
  /** What the file calls it. */
  title: string;
  /** Empty when the file names no readable day. */
  date: DateKey;
  /** An occasion's key, or the user's own words for the date. */
  eventType: string;
  source: 'calendar' | 'contacts';
  /** A calendar's ID for it. */
  uid?: string;
  /** Why it isn't chosen at first, as "Yoga" of another calendar, which comes every week. */
  doubt?: string;
  /** The reason why it can't be imported. */
  problem?: string;
};

/** The date to save. Without a recurrence, it repeats as its occasion does. */
export function dateOf({ title, date, source, uid, doubt, problem, ...fields }: ImportEntry) {
  const { name = title, notes = importNote(source) } = fields;
  const entry = { ...fields, name, notes, rawDate: `${date}T12:00:00Z` };
  return { ...entry, recurrence: resolveRecurrence(entry) };
}
