import { type DateKey, keyOfParts } from '#rules/civilDate.ts';

/** Lazy-loads the natural-language date parser, which is large and often not needed. */
export const loadDateReader = () => import('chrono-node/en');

/** Parses text like "next Friday" or "March 1st"; null when it isn't a date. */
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
