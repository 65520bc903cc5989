import { type DateKey, keyOfParts } from '#rules/civilDate.ts';

/** Loads what reads dates in plain English; it is large for a field that many pass by. */
export const loadDateReader = () => import('chrono-node/en');

/** The day that "next Friday" or "March 1st" names; null when the text names none. */
export async function readPlainDate(text: string): Promise<DateKey | null> {
  const { parseDate } = await loadDateReader();
  const date = parseDate(text);
  if (!date) return null;
  return keyOfParts({
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
  });
}
