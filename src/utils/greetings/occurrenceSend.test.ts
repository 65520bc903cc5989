/*
 * Checks which log entry is taken as the e-mail for one occurrence. Keys that end in a date are
 * matched by that date, and other keys by the time of the entry.
 */
import { expect, test } from 'vitest';
import { findOccurrenceSend, type GreetingEmailLog } from './occurrenceSend.ts';

const find = (entries: GreetingEmailLog[], dateKey = '2026-03-02') =>
  findOccurrenceSend(entries, { eventId: 'E1', dateKey });

test('a message counts for the occurrence that it was sent for, and the newest one counts', () => {
  const sendReservationKey = 'ready-E1-2026-03-02';
  const entries = [
    { sendReservationKey, to: 'old@example.com', createdAt: new Date('2026-03-01') },
    { sendReservationKey, to: 'new@example.com', greetingId: 'g', createdAt: '2026-03-02T08:00Z' },
    { sendReservationKey, to: 'no time' },
    {
      sendReservationKey,
      to: 'typo@example.com',
      createdAt: '2026-03-02T09:00Z',
      status: 'failed',
    },
  ];
  // The 09:00 entry is newer but failed, so the one of 08:00 wins. The entry without a time sorts
  // as 0, behind both.
  const at = '2026-03-02T08:00:00.000Z';
  const found = { to: 'new@example.com', at, greetingId: 'g', shareId: '', failed: false };
  expect(find(entries)).toEqual(found);
  expect(find(entries.slice(-1))).toMatchObject({ to: 'typo@example.com', failed: true });
  expect(find(entries, '2027-03-02')).toBeNull();
  expect(find(entries, '2026-3-2')).toBeNull();
  expect(find([{ sendReservationKey: 'ready-E12-2026-03-02' }])).toBeNull();
});

// For March 2 the window runs from 60 days before, January 1 included, to two days after, March 4
// excluded.
test.each([
  ['2026-01-01T00:00:00Z', true],
  ['2025-12-31T23:59:59Z', false],
  ['2026-03-03T23:59:59Z', true],
  ['2026-03-04T00:00:00Z', false],
  ['', false],
])('an old key without a day, logged at "%s", counts: %j', (createdAt, counts) => {
  const found = find([{ sendReservationKey: 'ready-E1-old', createdAt }]);
  expect(found !== null).toBe(counts);
});
