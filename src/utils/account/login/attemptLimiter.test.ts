/*
 * Takes one limiter through a whole time window, with a Map in place of the browser's storage and
 * a fake clock. The steps build on each other: five attempts, the end of the window, then a
 * damaged record.
 */
import { expect, test, vi } from 'vitest';
import { MINUTE } from '#rules/civilDate.ts';
import { createAttemptLimiter } from './attemptLimiter.ts';

test('a form can be submitted five times an hour, counted from the first attempt', () => {
  const items = new Map<string, string>();
  const localStorage = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, text: string) => items.set(key, text),
  };
  vi.stubGlobal('window', { localStorage });
  vi.useFakeTimers();
  const limiter = createAttemptLimiter('contact-form');
  expect(limiter.getTimeUntilReset()).toBe(0);
  for (let left = 5; left > 0; left--) {
    expect([limiter.isRateLimited(), limiter.getRemainingAttempts()]).toEqual([false, left]);
    limiter.incrementAttempt();
    vi.advanceTimersByTime(MINUTE);
  }
  expect([limiter.isRateLimited(), limiter.getRemainingAttempts()]).toEqual([true, 0]);
  // The five attempts moved the clock on by 5 minutes, and the hour runs from the first of them.
  expect(limiter.getTimeUntilReset()).toBe(55 * MINUTE);

  vi.advanceTimersByTime(55 * MINUTE);
  // At exactly 60 minutes the window still holds; one millisecond later it is over.
  expect(limiter.isRateLimited()).toBe(true);
  vi.advanceTimersByTime(1);
  expect([limiter.isRateLimited(), limiter.getRemainingAttempts()]).toEqual([false, 5]);

  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  items.set('ratelimit_contact-form', 'no record');
  expect(limiter.isRateLimited()).toBe(false);
  expect(errors).toHaveBeenCalledOnce();
});
