/*
 * Checks on fake timers that `again` restarts a query after the ten-second pause, and that
 * stopping while a restart is pending cancels it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { keepListening } from './keepListening.ts';

afterEach(() => void vi.useRealTimers());

test('a refused query is started again, but not once it is stopped', () => {
  vi.useFakeTimers();
  const starts: (() => void)[] = [];
  const stop = keepListening((again) => {
    starts.push(again);
    return () => {};
  });
  starts[0]?.();
  vi.advanceTimersByTime(10_000);
  expect(starts.length).toBe(2);
  starts[1]?.();
  stop();
  vi.advanceTimersByTime(10_000);
  expect(starts.length).toBe(2);
});
