import type { DateKey } from '#rules/civilDate.ts';

/** A date read from an imported file. */
export type ImportEntry = {
  title: string;
  /** Empty when the file names no readable day. */
  date: DateKey;
  type: 'birthday' | 'anniversary' | 'wedding' | 'meeting' | 'custom';
  yearly: boolean;
  description: string;
  source: 'calendar' | 'contacts';
  /** Only contact cards provide these two. */
  contactName?: string;
  dateYearKnown?: boolean;
};
