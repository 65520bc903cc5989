// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HOUR, MINUTE } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';
import { handover, stored, storedText } from './storage.ts';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const names = stored('names', 'local', {
  read: (found) => (Array.isArray(found) ? found.map(String) : undefined),
});

test('storage that the browser blocks counts as empty', () => {
  // The getter itself throws, so `storedText` has to reach for the storage inside each `try`, not
  // once when it is created.
  vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('Access is denied for this document.');
  });
  expect(names.set(['Ada'])).toBe(false);
  expect(names.get()).toBeUndefined();
  expect(() => names.remove()).not.toThrow();
});

test('a stored value that is invalid is ignored', () => {
  // The first text fails to parse; the other two are valid JSON, but `read` rejects them because
  // they are not arrays.
  for (const text of ['{"broken', '"Ada"', 'null']) {
    storedText('names', 'local').set(text);
    expect(names.get()).toBeUndefined();
  }
});

test('a change keeps what another tab has added', () => {
  names.set(['Ada']);
  // Writes past `names`, as another tab would, so `update` passes only if it reads storage again.
  localStorage.setItem('names', '["Ada","Bob"]');
  names.update((current = []) => [...current, 'Cleo']);
  expect(names.get()).toEqual(['Ada', 'Bob', 'Cleo']);
});

test('a record is kept an hour in its tab, and 15 minutes elsewhere once handed over', () => {
  const start = Date.parse('2026-03-01T12:00:00Z');
  vi.useFakeTimers({ now: start });
  const path = handover('path', (found) =>
    isRecord(found) ? { path: String(found.path), at: Number(found.at) } : undefined,
  );
  path.set({ path: '/events', at: start });
  vi.setSystemTime(start + 59 * MINUTE);
  expect(path.get()?.path).toBe('/events');
  path.handOver();
  vi.setSystemTime(start + HOUR);
  // With the tab's record gone, as in a newly opened tab, only the local copy stamped at minute 59
  // can answer.
  sessionStorage.clear();
  expect(path.get()?.path).toBe('/events');
  // 59 + 15 = 74, so the copy's age equals the limit, which already counts as expired.
  vi.setSystemTime(start + 74 * MINUTE);
  expect(path.get()).toBeUndefined();
  // One minute before the copy's stamp, its age is negative.
  vi.setSystemTime(start + 58 * MINUTE);
  expect(path.get(), 'a record from the future').toBeUndefined();
});
