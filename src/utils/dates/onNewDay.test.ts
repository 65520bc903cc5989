/*
 * Drives `onNewDay` with fake timers across a sleep of several days.
 */
import { expect, test, vi } from 'vitest';
import { onNewDay } from './onNewDay.ts';

test('a page that stayed open while its device slept notices the new day at once', () => {
  vi.useFakeTimers({ now: new Date(2027, 2, 12, 17) });
  const run = vi.fn();
  const stop = onNewDay(run);
  vi.advanceTimersByTime(5000);
  expect(run).not.toHaveBeenCalled();
  // This moves the clock without firing timers; the next one-second check finds the new day.
  vi.setSystemTime(new Date(2027, 2, 15, 8));
  vi.advanceTimersByTime(1000);
  expect(run).toHaveBeenCalledTimes(1);
  stop();
  vi.useRealTimers();
});
