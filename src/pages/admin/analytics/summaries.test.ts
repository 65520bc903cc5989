/*
 * Checks the three admin analytics summaries against small hand-made records with a fixed current
 * time. The expected numbers sit on the boundaries: exact day limits, records without names or
 * times, and a total of zero. Each case calls one summary directly and compares the result, so no
 * state passes between them.
 */
import { expect, test } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { attributionReport, dormantCohorts, experimentSummaries } from './summaries.ts';

test('users are dormant from seven days on, by the first time that can be read', () => {
  const now = Date.parse('2026-06-01');
  // 7 and 13.9 days land in d7, 14 in d14 and 30 in d30, while 6.9 is not dormant yet.
  const away = [6.9, 7, 13.9, 14, 30].map((days) => ({ id: '', lastActiveAt: now - days * DAY }));
  // The unreadable 'never' falls through to the sign-up 99 days ago, which makes the second d30
  // user. The user without times counts in sampleSize alone.
  const users = [...away, { id: '', lastActiveAt: 'never', createdAt: now - 99 * DAY }, { id: '' }];
  expect(dormantCohorts(users, now)).toEqual({
    d7: 2,
    d14: 1,
    d30: 2,
    totalDormant: 5,
    sampleSize: 7,
  });
});

test('experiments count views and clicks by variant, the latest experiment first', () => {
  // The bare entry falls under 'unknown' and, without a time, sorts last. The other two name
  // 'hero' in different fields but must end in one group.
  const entries = [
    { id: '' },
    { id: '', experimentId: 'hero', variant: 'B', action: 'cta_clicked', timestamp: 5e12 },
    { id: '', experiment: 'hero', variant: 'B', action: 'shown', timestamp: 9e12 },
  ];
  expect(experimentSummaries(entries)).toEqual([
    { id: 'hero', latestAt: 9e12, variants: [{ name: 'B', count: 2, clicks: 1 }] },
    { id: 'unknown', latestAt: null, variants: [{ name: 'unknown', count: 1, clicks: 0 }] },
  ]);
});

test('sources are ranked by visits for traffic, and by rate for conversions', () => {
  const visits = (utm_source: string | undefined, count: number, conversions: number) =>
    Array.from({ length: count }, (_, at) => ({ id: '', utm_source, converted: at < conversions }));
  // 3 of 10 is 30% and 1 of 2 is 50%, so the two rankings come out in opposite orders.
  const report = attributionReport([...visits('ads', 10, 3), ...visits(undefined, 2, 1)]);
  expect(report.sources.flat()).toEqual(['ads', 10, 'direct', 2]);
  expect(report.topPerformingSources).toEqual([
    { source: 'direct', conversions: 1, visits: 2, conversionRate: 50 },
    { source: 'ads', conversions: 3, visits: 10, conversionRate: 30 },
  ]);
  expect(attributionReport([]).conversionRate).toBe(0);
});
