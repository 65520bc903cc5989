/** One cell of a CSV file, written so that no spreadsheet runs it as a formula. */
export function csvCell(value: unknown, { always = false } = {}): string {
  const text = String(value ?? '').replace(/^(?=[=+\-@\t\r])/, "'");
  return always || /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/** A cell as it was before `csvCell` guarded it. */
export function stripCsvGuard(value: unknown): string {
  return String(value ?? '').replace(/^'(?=[=+\-@\t\r])/, '');
}

/** Serialises rows of cells as CSV. */
export const toCsv = (rows: readonly unknown[][], options?: { always?: boolean }): string =>
  rows.map((row) => row.map((cell) => csvCell(cell, options)).join(',')).join('\n');
