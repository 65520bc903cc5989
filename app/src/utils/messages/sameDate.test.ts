/*
 * Checks when two saved dates count as one, by running `isSameDate` on pairs that differ in title,
 * name, day, type or recurrence. One table lists pairs that must match, the other near misses that
 * must stay apart.
 */
import { expect, test } from 'vitest';
import { isSameDate } from './sameDate.ts';

/**
 * Noon in UTC is still May 12 anywhere from UTC-12 to UTC+11.
 */
const day = '1990-05-12T12:00:00Z';
const anns = { name: 'Ann Lee', contactName: 'Ann Lee', eventType: 'Birthday', rawDate: day };
/**
 * The year is 2030 against 1990 in `anns`, so a match between them proves that yearly dates
 * compare by "05-12" alone. `fields` comes last and can replace the type or the day.
 */
const titled = (name: string, fields = {}) => ({
  name,
  eventType: 'birthday',
  rawDate: '2030-05-12T12:00:00Z',
  ...fields,
});

// One shared key is enough: "Lucas Geburtstag" may be Luca's or Lucas's, so it has to match both.
test.each([
  [anns, titled("ann lee's birthday")],
  [anns, titled('Ann Lee', { notes: 'Died in May' })],
  [anns, titled("Ann Lee's 60th birthday")],
  [anns, titled('Geburtstag von Ann Lee')],
  [titled('Lucas Geburtstag'), titled('Luca')],
  [titled('Lucas Geburtstag'), titled('Lucas')],
  [titled('Lucas Geburtstag', { contactName: 'Luca' }), titled("Luca's birthday")],
  [titled('Mom ❤️'), titled('Moms birthday')],
  [anns, titled('Birthday', { contactName: 'Ann Lee' })],
  [anns, titled("Ann's birthday", { contactName: 'Ann Lee' })],
  [anns, titled('Late Ann Lee')],
  [anns, titled("Ann Lee's birthday", { contactName: 'Lee, Ann' })],
  [anns, titled('Lee, Ann 🎂')],
  [{ ...anns, source: 'contact', name: 'Sweet Sixteen' }, titled("Ann Lee's birthday")],
  [titled("Mom's birthday party"), titled("Mom's birthday party")],
  [titled('Our day', { eventType: 'Gotcha day' }), titled('Our day', { eventType: 'gotcha day' })],
  [titled('Trip', { eventType: 'meeting' }), titled('trip', { eventType: 'Meeting' })],
])('%o and %o are one date', (one, other) => {
  expect(isSameDate(one, other)).toBe(true);
  // The order matters, since only the first date, the saved one, is also looked up by its bare
  // title.
  expect(isSameDate(other, one)).toBe(true);
});

// Yoga is refused although both dates are identical, because it is weekly. The two trips differ
// only in year, which counts when a date isn't yearly.
test.each([
  [titled('Luca'), titled('Lucas')],
  [titled("Luca's birthday"), titled('Geburtstag von Lucas')],
  [titled('मीना'), titled('मोना')],
  [anns, titled("Ann Lee's birthday", { rawDate: '2030-05-13T12:00:00Z' })],
  [anns, titled("Ann Lee's birthday party")],
  [anns, titled("Ann's birthday")],
  [titled('Graduation', { contactName: 'Zoe' }), titled('Graduation', { contactName: 'Amy' })],
  [anns, titled("Mary Ann Lee's birthday")],
  [anns, titled("Ann Lee's anniversary", { eventType: 'anniversary' })],
  [anns, titled("Ann Lee's birthday", { recurrence: 'monthly' })],
  [titled('Birthday', { contactName: 'Tom' }), titled('Birthday', { contactName: 'Ann' })],
  [titled('Trip', { eventType: 'meeting' }), titled('Trip', { eventType: 'graduation' })],
  [
    titled('Trip', { eventType: 'meeting' }),
    titled('Trip', { eventType: 'meeting', rawDate: '2031-05-12T12:00:00Z' }),
  ],
  [titled('Yoga', { recurrence: 'weekly' }), titled('Yoga', { recurrence: 'weekly' })],
])('%o and %o are two dates', (one, other) => {
  expect(isSameDate(one, other)).toBe(false);
});
