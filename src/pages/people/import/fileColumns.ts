import type { PersonInput } from '#rules/personData.ts';
import { readReminderDays, reminderDaysText } from '#rules/reminderDays.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import type { Contact } from '../../../utils/people/records.ts';

type Column = {
  /** Reads a cell that holds a list; undefined if there is nothing in it. */
  read?: (cell: string) => unknown[] | undefined;
  /** Returns what to write instead of the field's value. */
  write?: (person: Contact) => unknown;
};

/**
 * The columns of a file of people, in order. Export and import both follow from this table. A pasted
 * list has the same order, so a new column goes last. A relationship isn't in the file.
 */
const fileColumns = {
  name: {},
  email: {},
  phone: {},
  eventType: {},
  eventDate: { write: rawDateKey },
  notes: {},
  tags: {
    read(cell) {
      const tags = [...new Set(cell.split(/[|,]/).map((tag) => tag.trim()))].filter(Boolean);
      return tags.length > 0 ? tags : undefined;
    },
    write: ({ tags = [] }) => tags.join('|'),
  },
  reminderDays: {
    read: readReminderDays,
    write: ({ reminderDays }) => reminderDaysText(reminderDays),
  },
} satisfies Record<Exclude<keyof PersonInput, 'relationship'>, Column>;

export type Field = keyof typeof fileColumns;

export const columnList: [string, Column][] = Object.entries(fileColumns);
export const columnNames = Object.keys(fileColumns);
