/*
 * Turns the raw admin report into the numbers, lists and chart data of the dashboard. Times are
 * first read into milliseconds, and unreadable ones dropped, before they feed the week counts, the
 * trend and the heatmap. The result depends on the report, the `now` passed in and the local time
 * zone.
 */
import type { DashboardReport, ReportedUser } from '#rules/adminReports.ts';
import { DAY, toMillis } from '#rules/civilDate.ts';
import { countBy } from '#rules/countBy.ts';
import { isRecord } from '#rules/untrusted.ts';
import { dailyBars, isFailure, percent } from '../figures.ts';

export type ListedUser = ReportedUser & { eventCount: number };

export const nameOf = (user: ReportedUser) => user.displayName || user.name || '';

/** The milliseconds of a reported time; a hosted backend sends timestamps as `_seconds`. */
export function readDashboardTime(value: unknown): number | null {
  // Ten `_seconds` and 500,000,000 `_nanoseconds` give 10,500 milliseconds.
  if (isRecord(value) && typeof value._seconds === 'number') {
    return toMillis(value._seconds * 1000 + Number(value._nanoseconds ?? 0) / 1e6);
  }
  return value ? toMillis(value) : null;
}

const readable = (values: unknown[]) => values.flatMap((value) => readDashboardTime(value) ?? []);

/**
 * In whole percent. From zero any sign-up counts as 100. The final `|| 0` turns the -0 that
 * Math.round gives for 199 after 200 into a plain 0.
 */
function growth(now: number, before: number) {
  if (before > 0) return Math.round(percent(now - before, before)) || 0;
  return now > 0 ? 100 : 0;
}

/** Seven rows of 24 counts: local weekdays from Sunday on, by hour. */
function heatmap(times: number[]) {
  // Numbers the hours of the week from 0 to 167; Monday 20:00 is 1 * 24 + 20 = 44. The loops below
  // must use the same formula.
  const counts = countBy(times, (time) => new Date(time).getDay() * 24 + new Date(time).getHours());
  return Array.from({ length: 7 }, (_, day) =>
    Array.from({ length: 24 }, (_, hour) => counts.get(day * 24 + hour) ?? 0),
  );
}

export function dashboardFigures(report: DashboardReport, now: number) {
  const { users = [], reminders = [], contacts = [], emailLogs = [] } = report;
  const signups = readable(users.map((user) => user.createdAt));
  // Adds at most one visit per user, since a user record holds only the latest times.
  const visits = readable(users.map((user) => user.lastActiveAt || user.lastLoginAt));
  const signupsWithin = (days: number) => signups.filter((at) => at >= now - days * DAY).length;
  const signupsThisWeek = signupsWithin(7);
  const eventCounts = countBy(reminders, ({ userId }) => userId);
  const perUser = (count: number) => (users.length ? (count / users.length).toFixed(1) : '0');
  const failures = emailLogs.filter(({ status }) => isFailure(status)).length;

  // The 14-day count includes this week, so it is subtracted: 79 in 14 days with 39 this week
  // leaves 40 before, a growth of -2. Recent sign-ups are sorted in a filtered copy, which leaves
  // the order of the report's users alone.
  return {
    users: users.map(
      (user): ListedUser => ({ ...user, eventCount: eventCounts.get(user.id) ?? 0 }),
    ),
    totalUsers: users.length,
    signupsThisWeek,
    signupsThisMonth: signupsWithin(30),
    signupGrowth: growth(signupsThisWeek, signupsWithin(14) - signupsThisWeek),
    signupTrend: dailyBars(signups, 30, now),
    totalEvents: reminders.length,
    totalContacts: contacts.length,
    eventsPerUser: perUser(reminders.length),
    contactsPerUser: perUser(contacts.length),
    usersWithEvents: eventCounts.size,
    usersWithContacts: new Set(contacts.map(({ userId }) => userId)).size,
    emailsSent: emailLogs.length,
    emailSuccessRate: 100 - percent(failures, emailLogs.length),
    recentSignups: users
      .filter((user) => user.createdAt)
      .map((user) => ({ user, joined: readDashboardTime(user.createdAt) }))
      .sort((a, b) => (b.joined ?? 0) - (a.joined ?? 0))
      .slice(0, 15),
    heatmapData: heatmap([...signups, ...visits]),
  };
}

/**
 * Derived from the return value, so a new figure reaches the panels' props without a second
 * declaration.
 */
export type DashboardFigures = ReturnType<typeof dashboardFigures>;
