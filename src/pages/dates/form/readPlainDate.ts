import { type DateKey, keyOfParts } from '#rules/civilDate.ts';

/** Lazy-loads the natural-language date parser, which is large and often not needed. */
export const loadDateReader = () => import('chrono-node/en');

/** Parses text like "next Friday" or "March 1st"; a day without a year is the coming one. */
export async function readPlainDate(text: string, now = new Date()): Promise<DateKey | null> {
  const { parse } = await loadDateReader();
  // From midnight, or today's own date would count as past in the afternoon.
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const [found] = parse(text, today, { forwardDate: true });
  // A number left over means that only a part was understood, like "April" of "April 31".
  if (!found || /\d/.test(text.replace(found.text, ''))) return null;
  const date = found.date();
  return keyOfParts({
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
  });
}
