import { parseContactDate } from '#rules/personData.ts';

/** "5/6/1990" or "05-06-1990", which can mean two days. */
const twoNumbers = /^(\d\d?)[/-](\d\d?)[/-](?=\d)/;

const monthFirst = (date: string) => date.replace(twoNumbers, '$1/$2/');
const dayFirst = (date: string) => date.replace(twoNumbers, '$2/$1/');

function isDayFirstIn(language: string): boolean {
  const parts = new Intl.DateTimeFormat(language).formatToParts();
  return parts.find(({ type }) => type === 'day' || type === 'month')?.type === 'day';
}

/**
 * Returns a function that puts the month first in the dates of one file or list. All of them are taken
 * to have the same order: that of a date like "30/4/1990", which is valid in one order only. If such
 * dates disagree, the month comes first; without any, the browser's language decides.
 */
export function monthFirstWriter(dates: readonly string[], language = navigator.language) {
  type Order = typeof dayFirst;
  const needs = (order: Order, other: Order) =>
    dates.some((date) => parseContactDate(order(date)) && !parseContactDate(other(date)));
  if (needs(monthFirst, dayFirst)) return monthFirst;
  return needs(dayFirst, monthFirst) || isDayFirstIn(language) ? dayFirst : monthFirst;
}
