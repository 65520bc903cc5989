import { contactDateKey } from '#rules/contactKeys.ts';
import { parseContactDate } from '#rules/personData.ts';
import { stripCsvGuard } from '../../../utils/files/csv.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { monthFirstWriter } from './dayOrder.ts';
import { columnList, columnNames, type Field } from './fileColumns.ts';

/** A person parsed from a file or list, with only the fields given there. */
export type ImportedPerson = Pick<Contact, 'name' | 'eventDate'> & Partial<Pick<Contact, Field>>;

export type ImportedRow = {
  /** The line of a pasted list, to be corrected if it can't be saved. */
  text?: string;
  person?: ImportedPerson;
  error?: string;
};

/** The people of a file's or list's rows, whose cells are named by `fields`. */
function peopleFrom(fields: readonly string[], rows: readonly string[][]): ImportedPerson[] {
  const given = rows.map(
    (cells): Record<string, string | undefined> =>
      Object.fromEntries(fields.map((field, column) => [field, cells[column]])),
  );
  const withMonthFirst = monthFirstWriter(given.map(({ eventDate = '' }) => eventDate));
  return given.map((cells) => {
    const { name = '', eventDate = '' } = cells;
    const others = columnList.flatMap(([field, { read }]) => {
      const cell = cells[field];
      const value = cell && (read ? read(cell) : cell);
      return value ? [[field, value]] : [];
    });
    return {
      ...Object.fromEntries(others),
      name,
      // Unreadable text stays, so that saving can say what is wrong with it.
      eventDate: contactDateKey(parseContactDate(withMonthFirst(eventDate))) || eventDate,
    };
  });
}

/**
 * Matches a cell and its separator. Quoted parts may contain separators, and line breaks too if the
 * quote starts the cell. Any other unclosed quote ends with its line.
 */
const cellPattern = (separator: string) =>
  new RegExp(
    String.raw`( *"(?:[^"]|"")*"|)((?:"(?:[^"\n]|"")*(?:"|(?=\n|$))|[^"${separator}\n])*)(${separator}|\n|$)`,
    'g',
  );

const withoutQuotes = (cell: string) =>
  cell.replace(/"((?:[^"]|"")*)"?/g, (_, inner: string) => inner.replaceAll('""', '"'));

/** Reads the rows of a file whose first line tells what separates its cells. */
export function readCsv(text: string): string[][] {
  const rows: string[][] = [[]];
  const [, separator = ','] = /^(?:"[^"]*"|[^"\r\n,;\t])*([,;\t])/.exec(text.trimStart()) ?? [];
  const cells = text.replace(/\r\n?/g, '\n').matchAll(cellPattern(separator));
  for (const [, opening, rest, end] of cells) {
    rows.at(-1)?.push(withoutQuotes(`${opening}${rest}`).trim());
    if (end !== separator) rows.push([]);
  }
  return rows.filter((cells) => cells.length > 1 || cells[0]);
}

/** Parses a CSV file of people. The header row names the columns, in any order. */
export function parseContactsCsv(text: string): ImportedRow[] {
  const [header = [], ...rows] = readCsv(text);
  if (rows.length === 0) {
    throw new Error('The CSV file is empty. Add a header row and at least one row for a person.');
  }
  const fields = header.map(
    (name) => columnNames.find((field) => field.toLowerCase() === name.toLowerCase()) ?? '',
  );
  if (!fields.includes('name') || !fields.includes('eventDate')) {
    const optional = columnNames.filter((field) => field !== 'name' && field !== 'eventDate');
    throw new Error(`CSV must include headers: name,eventDate (optional: ${optional})`);
  }
  const values = rows.map((cells) => cells.map(stripCsvGuard));
  // A spreadsheet writes an empty row as ",,,". It counts, so that reasons name the right row.
  return peopleFrom(fields, values).map((person) =>
    Object.values(person).some(Boolean) ? { person } : {},
  );
}

/** The fields of a pasted line, which starts with the required ones. */
const lineFields = [...new Set(['name', 'eventDate', ...columnNames])];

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
  const rows = lines.map((line) => line.split(/[\t,;]/).map((cell) => cell.trim()));
  return peopleFrom(lineFields, rows).map((person, index) => {
    const { name, eventDate } = person;
    // Without the other lines, "5/6/1990" could mean another day.
    const text = lines[index]?.replace(rows[index]?.[1] ?? '', () => eventDate);
    if (name && eventDate) return { text, person };
    return { text, error: 'Give a name and a date (YYYY-MM-DD), separated by a comma.' };
  });
}
