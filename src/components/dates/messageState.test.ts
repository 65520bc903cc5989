/*
 * Checks how the current day and the logged send status together decide the state of a birthday
 * message, with the clock set to noon UTC.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { messageState } from './messageState.ts';

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['2026-03-01', 'sent', 'sent'],
  ['2026-03-01', 'failed', 'failed'],
  ['2026-03-05', 'sent', 'ready'],
  ['2026-03-05', 'failed', 'failed'],
  ['2026-04-05', 'failed', 'ready'],
])('on %s, a message for March 2 that is logged as %s makes the date %s', (day, status, state) => {
  // Only `Date` is faked, so real timers keep running.
  vi.useFakeTimers({ now: Date.parse(`${day}T12:00Z`), toFake: ['Date'] });
  const event = {
    id: 'ann',
    userId: 'ruth',
    name: 'Ann',
    eventType: 'Birthday',
    rawDate: '1985-03-02',
  };
  // The key holds the event's id and the occurrence's date, so this send belongs to March 2, 2026
  // and not to the next birthday.
  const sends = [{ sendReservationKey: 'ready-ann-2026-03-02', status }];
  expect(messageState(event, { sends, pending: false }).state).toBe(state);
});
