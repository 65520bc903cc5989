/*
 * Checks the store against real files in a fresh folder, and the summary functions with fixed
 * times, so that the results don't depend on the day of the run.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { HOUR } from '#rules/civilDate.ts';
import { tempFolder } from '../../tests/helpers/tempFolder.ts';
import { OccasionStore } from './occasionStore.ts';
import { delayUntilRefresh, menuTitle, summarizeOccasions } from './occasionSummary.ts';

const ann = { id: 'a', name: 'Ann', label: '', date: '1990-03-01', recurrence: 'yearly' };

function openStore() {
  const folder = tempFolder();
  return { folder, store: new OccasionStore(join(folder, 'occasions.json')) };
}

test('entries are cleaned or dropped, and an invalid payload changes nothing', async () => {
  const { store } = openStore();
  // In turn: no object, a slash in the ID, a day that doesn't exist, and an interval of zero.
  const invalid = [
    null,
    { ...ann, id: 'a/b' },
    { ...ann, date: '1990-02-30' },
    { ...ann, recurrence: 'custom:0' },
  ];
  // The control characters become spaces, so the name trims to nothing and takes its fallback. The
  // time is cut off the date, and the unknown `notes` field is stripped.
  const messy = {
    ...ann,
    name: '\n\0',
    label: 'a\tb',
    date: '1990-03-01T12:00:00Z',
    notes: 'secret',
  };
  await store.save({ accountId: 'u', occasions: [...invalid, messy] });
  await expect(store.save({ accountId: '', occasions: [] })).rejects.toThrow('Invalid occasions');
  // Reading the file back shows that the rejected save left the stored data alone too.
  await store.load();
  expect(store.state.occasions).toEqual([{ ...ann, name: 'Occasion', label: 'a b' }]);
});

test('a save that is still running when the user logs out leaves nothing behind', async () => {
  const { folder, store } = openStore();
  // Both calls are queued at once, so the clearing waits for the save and then removes its file.
  // The empty folder also rules out a leftover temporary file.
  await Promise.all([store.save({ accountId: 'u', occasions: [ann] }), store.clear()]);
  expect([readdirSync(folder), store.state.accountId]).toEqual([[], null]);
});

test('the badge counts today and tomorrow, and the menu lists the nearest five', () => {
  const dates = {
    Fay: '1990-04-01',
    Eli: '1990-03-07',
    Dee: '1990-03-06',
    Cy: '1990-03-01',
    Bo: '2000-02-29',
    Ann: '1990-03-01',
  };
  const occasions = Object.entries(dates).map(([name, date]) => ({ ...ann, name, date }));
  // Months count from zero, so this is 28 February 2027. Bo's leap day falls on it in a common
  // year, Dee is six days away and Eli seven, and Fay is the sixth and gets cut.
  const today = { now: Date.UTC(2027, 1, 28, 12), timeZone: 'UTC' };
  const { badgeCount, next } = summarizeOccasions(
    [...occasions, { ...ann, recurrence: 'none' }],
    today,
  );
  expect(badgeCount).toBe(3);
  expect(next.map((item) => menuTitle(item, 'en-US'))).toEqual([
    'Bo  Today',
    'Ann  Tomorrow',
    'Cy  Tomorrow',
    'Dee  Saturday',
    'Eli  Mar 7',
  ]);
});

test('the summary is refreshed just after midnight, or in six hours', () => {
  // One minute to midnight plus the five seconds after it. At 8:00 midnight is 16 hours off, so
  // the cap applies.
  expect(delayUntilRefresh(new Date(2027, 0, 31, 23, 59))).toBe(65_000);
  expect(delayUntilRefresh(new Date(2027, 0, 31, 8))).toBe(6 * HOUR);
});
