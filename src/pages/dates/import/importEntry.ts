import type { DateKey } from '#rules/civilDate.ts';

/** A date that a file brings. */
export type ImportEntry = {
  title: string;
  /** Empty when the file names no readable day. */
  date: DateKey;
  type: 'birthday' | 'anniversary' | 'wedding' | 'meeting' | 'custom';
  yearly: boolean;
  description: string;
  source: 'calendar' | 'contacts';
  /** Contact cards alone tell these two. */
  contactName?: string;
  dateYearKnown?: boolean;
};
