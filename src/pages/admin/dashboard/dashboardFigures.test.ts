/*
 * Checks the dashboard calculations at their edges: week limits, empty reports, time formats and
 * time zones. The clock is the constant below, and the zone is stubbed where local hours matter.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { dashboardFigures } from './dashboardFigures.ts';

/** Monday, 21 December, 20:00 in New York. */
const now = Date.parse('2026-12-22T01:00Z');

const joined = (count: number, daysAgo: number) =>
  Array.from({ length: count }, () => ({ id: 'user', createdAt: now - daysAgo * DAY }));

afterEach(() => vi.unstubAllEnvs());

// The last row is -2.5%, which Math.round takes up to -2.
test.each([
  [0, 0, 0],
  [3, 0, 100],
  [0, 5, -100],
  [39, 40, -2],
])('%i sign-ups this week after %i are a growth of %i', (thisWeek, before, growth) => {
  // Exactly 7 days ago still counts as this week and exactly 14 as the week before; 14.01 falls
  // outside both.
  const users = [...joined(thisWeek, 7), ...joined(before, 14), ...joined(1, 14.01)];
  expect(dashboardFigures({ users }, now).signupGrowth).toBe(growth);
});

test('an empty report divides nothing by zero', () => {
  expect(dashboardFigures({}, now)).toMatchObject({ eventsPerUser: '0', emailSuccessRate: 100 });
});

test('times count alike in every form: by UTC day in the trend, by local hour in the heatmap', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const users = [
    { id: 'unreadable', createdAt: 'soon' },
    { id: 'earlier', createdAt: '2026-12-21T23:00Z', lastLoginAt: now },
    { id: 'seconds', createdAt: { _seconds: now / 1000 } },
    { id: 'timestamp', createdAt: { toDate: () => new Date(now) } },
    { id: 'never' },
  ];
  const { signupTrend, heatmapData, recentSignups } = dashboardFigures({ users }, now);
  // In UTC it is already the 22nd, but the label shows New York's 21st.
  expect(signupTrend.slice(-2)).toEqual([
    { label: '12/20', value: 1 },
    { label: '12/21', value: 2 },
  ]);
  // Monday at 18, 19 and 20 o'clock: one sign-up, nothing, then two sign-ups and a login.
  expect(heatmapData[1]?.slice(18, 21)).toEqual([1, 0, 3]);
  expect(recentSignups.map(({ user }) => user.id)).toEqual([
    'seconds',
    'timestamp',
    'earlier',
    'unreadable',
  ]);
});
