import type { DateKey } from '#rules/civilDate.ts';

/** A date read from an imported file. */
export type ImportEntry = {
  title: string;
  /** Empty when the file names no readable day. */
  date: DateKey;
  /** An occasion's key, or a contact card's own words for the date. */
  type: string;
  yearly: boolean;
  description: string;
  source: 'calendar' | 'contacts';
  /** Only contact cards provide these two. */
  contactName?: string;
  dateYearKnown?: boolean;
  /** The reason why it can't be imported. */
  problem?: string;
};
