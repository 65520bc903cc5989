import type { PersonInput } from '#rules/personData.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import type { Contact } from '../../../utils/people/records.ts';

type Column = {
  /** Reads a cell that holds a list. */
  read?: (cell: string) => unknown[] | undefined;
  /** Returns what to write instead of the field's value. */
  write?: (person: Contact) => unknown;
};

const items = (cell: string, separator: RegExp) =>
  [...new Set(cell.split(separator).map((item) => item.trim()))].filter(Boolean);

/**
 * The columns of a file of people, in order. Export and import both follow from this table. A pasted
 * list has the same order, so a new column goes last.
 */
const fileColumns = {
  name: {},
  email: {},
  phone: {},
  eventType: {},
  eventDate: { write: rawDateKey },
  notes: {},
  tags: {
    read: (cell) => items(cell, /[|,]/),
    write: ({ tags = [] }) => tags.join('|'),
  },
  reminderDays: {
    read: (cell) => normalizeEventReminderDays(items(cell, /[|,\s]+/)),
    write: ({ reminderDays }) => (reminderDays?.length ? reminderDays : [1]).join('|'),
  },
} satisfies { [Field in keyof PersonInput]?: Column };

export type Field = keyof typeof fileColumns;

export const columnList: [string, Column][] = Object.entries(fileColumns);
export const columnNames = Object.keys(fileColumns);
