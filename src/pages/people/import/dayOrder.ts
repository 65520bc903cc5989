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
 * Returns a function that writes dates of one file or list with the month first. They are written
 * alike, so those that exist in one order only tell it for all. Where they disagree, it is the
 * American one; where none tells, the order of the browser's language.
 */
export function monthFirstWriter(dates: readonly string[], language = navigator.language) {
  type Order = typeof dayFirst;
  const needs = (order: Order, other: Order) =>
    dates.some((date) => parseContactDate(order(date)) && !parseContactDate(other(date)));
  if (needs(monthFirst, dayFirst)) return monthFirst;
  return needs(dayFirst, monthFirst) || isDayFirstIn(language) ? dayFirst : monthFirst;
}
