import { type DateKey, keyOfParts } from '#rules/civilDate.ts';

/** Lazy-loads the natural-language date parser, which is large and often not needed. */
export const loadDateReader = () => import('chrono-node/en');

/** Parses text like "next Friday" or "March 1st"; a day without a year is the coming one. */
export async function readPlainDate(typed: string, now = new Date()): Promise<DateKey | null> {
  const { parse } = await loadDateReader();
  // Early, or today's own date would count as past in the afternoon. From midnight, "in 2 weeks" would
  // be the day before if the clocks go back meanwhile.
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate(), 3);
  const text = typed
    // The parser puts the month first. That's right for slashes; before a dot stands the day.
    .replace(/\b(\d\d?)\. ?(\d\d?)\. ?/, '$2/$1/')
    .replace(/['’](?=\d\d\b)/, '') // May 12, '90
    .replace(/\bday (?=after|before)/i, 'a day ');
  const coming = parse(text, today, { forwardDate: !/\blast (?!day)/i.test(text) });
  // The coming February may have no 29th: then it is the latest one, whose birthday comes every year.
  const latestLeapDay = new Date(now.getFullYear() - (now.getFullYear() % 4), 1, 29);
  const [found] = coming.length > 0 ? coming : parse(text, latestLeapDay);
  if (!found) return null;
  // With a word left over only a part was understood, like "Sunday" of "second Sunday in May".
  const unread = text.replace(found.text, '').replace(/\b(?:on|the)\b/gi, '');
  if (/[\p{L}\d]/u.test(unread)) return null;
  const date = found.date();
  const year = date.getFullYear();
  // "4/2/36" is somebody's birthday in 1936, not a day that is far ahead.
  const isShort = /\D\d\d$/.test(found.text) && !found.text.includes(String(year));
  const isPast = isShort && year > now.getFullYear() + 5;
  return keyOfParts({
    year: isPast ? year - 100 : year,
    month: date.getMonth() + 1,
    day: date.getDate(),
  });
}
