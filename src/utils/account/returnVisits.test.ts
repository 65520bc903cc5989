/*
 * Checks `loginChanges` against a fixed clock: the stage for the days away, when a return is
 * reported, and what a first log-in writes.
 */
import { expect, test } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { loginChanges } from './returnVisits.ts';

const now = Date.parse('2026-03-02T10:00:00Z');
const daysAgo = (days: number) => new Date(now - days * DAY).toISOString();

test.each([
  { away: 6, stage: 'active', noted: undefined },
  { away: 7, stage: 'warmup', noted: 7 },
  { away: 30, stage: 'win_back', noted: 30 },
  { away: 8, lastNote: 1, stage: 'warmup', noted: undefined },
  { away: 8, lastNote: 3, stage: 'warmup', noted: 8 },
])('someone returns after $away days', ({ away, lastNote, stage, noted }) => {
  // Stays undefined without a `lastNote`, which counts as never noted. A note 1 day old falls
  // within the two-day pause and suppresses the report; one 3 days old doesn't, so 8 days away are
  // reported.
  const lastReturnLoggedAt = lastNote && daysAgo(lastNote);
  const stored = {
    lastLoginAt: daysAgo(away),
    activation: { returnVisitCount: 2, lastReturnLoggedAt },
  };
  const { changes, returnedAfter } = loginChanges(stored, now);
  expect(returnedAfter).toBe(noted);
  // A partial match: the other fields are ignored. The stored count of 2 becomes 3.
  expect(changes).toMatchObject({
    previousLoginAt: daysAgo(away),
    activation: { returnStage: stage, returnVisitCount: 3 },
  });
});

test('a first log-in is no return', () => {
  const { changes } = loginChanges({}, now);
  expect(Object.keys(changes)).toEqual(['previousLoginAt', 'lastLoginAt', 'lastActiveAt']);
});
