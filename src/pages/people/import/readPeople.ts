import { contactDateKey } from '#rules/contactKeys.ts';
import { parseContactDate } from '#rules/personData.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { stripCsvGuard } from '../../../utils/files/csv.ts';
import type { Contact } from '../../../utils/people/records.ts';

/** A person parsed from a file or list, with only the fields given there. */
export type ImportedPerson = Pick<Contact, 'name' | 'eventDate'> & Partial<Pick<Contact, Field>>;

export type ImportedRow = {
  /** Identifies the row in error messages. */
  label: string;
  text: string;
  person?: ImportedPerson;
  error?: string;
};

/** The order of a file's columns and of a line's fields. */
export const FILE_COLUMNS = [
  'name',
  'email',
  'phone',
  'eventType',
  'eventDate',
  'notes',
  'tags',
  'reminderDays',
] as const;
const lineFields = [
  'name',
  'eventDate',
  'email',
  'phone',
  'eventType',
  'notes',
  'tags',
  'reminderDays',
] as const;

type Field = (typeof FILE_COLUMNS)[number];

function personFrom(fields: Partial<Record<Field, string>>): ImportedPerson {
  const { name = '', eventDate = '', email, phone, eventType, notes } = fields;
  const list = (text = '', separator: RegExp) =>
    [...new Set(text.split(separator).map((item) => item.trim()))].filter(Boolean);
  const tags = list(fields.tags, /[|,]/);
  const days = normalizeEventReminderDays(list(fields.reminderDays, /[|,\s]+/)) ?? [];
  return {
    name,
    // Unreadable text stays, so that saving can say what is wrong with it.
    eventDate: contactDateKey(parseContactDate(eventDate)) || eventDate,
    ...(email && { email }),
    ...(phone && { phone }),
    ...(eventType && { eventType }),
    ...(notes && { notes }),
    ...(tags.length > 0 && { tags }),
    ...(days.length > 0 && { reminderDays: days }),
  };
}

/**
 * Matches a cell and its delimiter. Quoted parts may contain commas, and line breaks too if the
 * quote starts the cell. Any other unclosed quote ends with its line.
 */
const cellPattern = /([ \t]*"(?:[^"]|"")*"|)((?:"(?:[^"\n]|"")*(?:"|(?=\n|$))|[^",\n])*)(,|\n|$)/g;

const withoutQuotes = (cell: string) =>
  cell.replace(/"((?:[^"]|"")*)"?/g, (_, inner: string) => inner.replaceAll('""', '"'));

export function readCsv(text: string): string[][] {
  const rows: string[][] = [[]];
  for (const [, opening, rest, end] of text.replace(/\r\n?/g, '\n').matchAll(cellPattern)) {
    rows.at(-1)?.push(withoutQuotes(`${opening}${rest}`).trim());
    if (end !== ',') rows.push([]);
  }
  return rows.filter((cells) => cells.length > 1 || cells[0]);
}

/** Parses a CSV file of people. The header row names the columns, in any order. */
export function parseContactsCsv(text: string): ImportedRow[] {
  const [header = [], ...rows] = readCsv(text);
  if (rows.length === 0) {
    throw new Error('The CSV file is empty. Add a header row and at least one row for a person.');
  }
  const names = header.map((name) => name.toLowerCase());
  const columns = FILE_COLUMNS.map(
    (field) => [field, names.lastIndexOf(field.toLowerCase())] as const,
  );
  if (!names.includes('name') || !names.includes('eventdate')) {
    throw new Error(
      'CSV must include headers: name,eventDate (optional: email,phone,eventType,notes,tags,reminderDays)',
    );
  }
  return rows.map((cells, index) => ({
    label: `Row ${index + 2}`,
    text: cells.join(','),
    person: personFrom(
      Object.fromEntries(columns.map(([field, column]) => [field, stripCsvGuard(cells[column])])),
    ),
  }));
}

/** Parses a typed or pasted list, one person per line. */
export function parseQuickPaste(text: string): ImportedRow[] {
  const lines = text
    .split(/\r?\n/)
    .map((line) => line.trim())
    .filter(Boolean);
  if (lines.length === 0) {
    throw new Error(
      'Paste at least one line in the format: Name, YYYY-MM-DD, email(optional), phone(optional), eventType(optional)',
    );
  }
  return lines.map((line, index) => {
    const cells = line.split(/[\t,;]/).map((cell) => cell.trim());
    const person = personFrom(
      Object.fromEntries(lineFields.map((field, column) => [field, cells[column] ?? ''])),
    );
    const { name, eventDate } = person;
    const label = `Line ${index + 1}`;
    if (name && eventDate) return { label: `${label} (${name})`, text: line, person };
    const error = 'Give a name and a date (YYYY-MM-DD), separated by a comma.';
    return { label, text: line, error };
  });
}
