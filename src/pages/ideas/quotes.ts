import { DAY } from '#rules/civilDate.ts';
import { DAILY_QUOTES } from '../../content/ideas/dailyQuotes.ts';
import { stored } from '../../utils/browser/storage.ts';

/** Counts whole 24 hours, so during daylight saving time the quote changes at 1 a.m. */
export function quoteForToday(now = new Date()) {
  const lastDayOfLastYear = new Date(now.getFullYear(), 0, 0);
  const dayOfYear = Math.floor((now.getTime() - lastDayOfLastYear.getTime()) / DAY);
  return DAILY_QUOTES[dayOfYear % DAILY_QUOTES.length];
}

type QuoteFilter = { category: string; search?: string; only?: number[] };

/** `only` limits the list to the quotes at these positions. */
export function filterQuotes({ category, search = '', only }: QuoteFilter) {
  const wanted = search.trim() ? search.toLowerCase() : '';
  return DAILY_QUOTES.filter(
    (quote) =>
      (category === 'all' || quote.category === category) &&
      [quote.text, quote.author].some((text) => text.toLowerCase().includes(wanted)) &&
      (!only || only.includes(quote.position)),
  );
}

/** The positions of the visitor's favorite quotes, in the order they were added. */
export const favoriteQuotes = stored<number[]>('tivalune_qotd_favs', 'local', {
  read: (found) =>
    Array.isArray(found) ? [...new Set(found.filter(Number.isInteger))] : undefined,
});
