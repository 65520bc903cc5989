import type { DateKey } from '#rules/civilDate.ts';
import { type Recurrence, resolveRecurrence } from '#rules/eventRecurrence.ts';

/** A date read from an imported file. */
export type ImportEntry = {
  /** What the file calls it. */
  title: string;
  /** Its own name, if that is another one. */
  name?: string;
  contactName?: string;
  /** Empty when the file names no readable day. */
  date: DateKey;
  dateYearKnown?: boolean;
  /** An occasion's key, or the user's own words for the date. */
  type: string;
  /** Without one, it repeats as its occasion does. */
  recurrence?: Recurrence;
  /** Saved as its notes. */
  description?: string;
  source: 'calendar' | 'contacts';
  /** A calendar's ID for it. */
  uid?: string;
  /** The reason why it can't be imported. */
  problem?: string;
};

/** The date to save. */
export function dateOf(entry: ImportEntry) {
  const { name = entry.title, contactName, type: eventType, dateYearKnown } = entry;
  const rawDate = `${entry.date}T12:00:00Z`;
  const notes = entry.description ?? `Imported from ${entry.source}`;
  const recurrence = resolveRecurrence({ ...entry, name, eventType });
  return { name, contactName, rawDate, dateYearKnown, eventType, recurrence, notes };
}
