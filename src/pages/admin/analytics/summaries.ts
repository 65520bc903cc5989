/*
 * Condenses raw admin records into the numbers of the analytics screens: referrals, dormant users,
 * experiments and campaign visits. The functions are pure: they take arrays, leave them unchanged
 * and return plain objects, and the current time comes in as an argument. Missing names get a
 * fallback label and missing times a fallback value, so incomplete records still count. Grouping
 * and ranking rest on the shared countBy, groupBy and ranked helpers.
 */
import { DAY, toMillis } from '#rules/civilDate.ts';
import { countBy, ranked } from '#rules/countBy.ts';
import { inviteCode } from '#rules/textForms.ts';
import type {
  AbTestLogEntry,
  ReferralRecord,
  UserActivity,
  UtmTrackingRecord,
} from '../../../utils/admin/analyticsRecords.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import { percent } from '../figures.ts';

/** "event reminder" becomes "Event Reminder". */
export const titleCased = (text: string) =>
  text.replace(/(?<![\p{L}\d_'])\p{L}/gu, (first) => first.toUpperCase());

export function referralSummary(records: ReferralRecord[]) {
  // Counts pass through Number so that the totals add up even if a count arrives as a numeric
  // string; missing ones are 0. An empty code is replaced by one derived from the id.
  const referrers = records.map(({ id, code, invited, joined }) => ({
    id,
    code: code || inviteCode(id),
    invited: Number(invited ?? 0),
    joined: Number(joined ?? 0),
  }));
  const total = (field: 'invited' | 'joined') =>
    referrers.reduce((sum, referrer) => sum + referrer[field], 0);
  return {
    totalCodes: referrers.length,
    totalInvited: total('invited'),
    totalJoined: total('joined'),
    topReferrers: referrers.slice(0, 8),
  };
}

export function dormantCohorts(users: UserActivity[], now: number) {
  // The fields are tried in order of preference, not by which is latest: a readable lastActiveAt
  // wins over a newer lastLoginAt. Users with no readable time drop out here but remain in
  // sampleSize.
  const daysAway = users.flatMap(({ lastActiveAt, lastLoginAt, updatedAt, createdAt }) => {
    const times = [lastActiveAt, lastLoginAt, updatedAt, createdAt].map(toMillis);
    const last = times.find(Boolean);
    return last ? [(now - last) / DAY] : [];
  });
  // These counts are cumulative, so subtracting neighbours gives bands that don't overlap. For 7,
  // 13.9, 14, 30 and 99 days away, atLeast gives 5, 3 and 2 at 7, 14 and 30 days, hence d7 = 2,
  // d14 = 1 and d30 = 2.
  const atLeast = (days: number) => daysAway.filter((away) => away >= days).length;
  return {
    d7: atLeast(7) - atLeast(14),
    d14: atLeast(14) - atLeast(30),
    d30: atLeast(30),
    totalDormant: atLeast(7),
    sampleSize: users.length,
  };
}

/**
 * Log entries use either action name for a click. Other actions raise only a variant's count,
 * which includes the clicks too.
 */
const isClick = ({ action }: AbTestLogEntry) => action === 'cta_clicked' || action === 'click';

/** The experiment with the latest activity comes first. */
export function experimentSummaries(entries: AbTestLogEntry[]) {
  const experiments = groupBy(
    entries,
    (entry) => entry.experimentId || entry.experiment || 'unknown',
  );
  // Unreadable times count as 0, and a maximum of 0 becomes null, so an experiment without a
  // single usable time reports null and sorts last.
  return [...experiments]
    .map(([id, logged]) => ({
      id,
      latestAt: Math.max(...logged.map(({ timestamp }) => toMillis(timestamp) ?? 0)) || null,
      variants: [...groupBy(logged, ({ variant }) => variant || 'unknown')].map(([name, own]) => ({
        name,
        count: own.length,
        clicks: own.filter(isClick).length,
      })),
    }))
    .sort((a, b) => (b.latestAt ?? 0) - (a.latestAt ?? 0));
}

/**
 * Visits and conversions must be grouped by this same key, or the lookup of a source's visits
 * would miss.
 */
export const sourceOf = (visit: UtmTrackingRecord) => visit.utm_source || 'direct';

/**
 * Falls back to the time of the visit, then to 0, which puts undated conversions last.
 */
export const convertedAt = (visit: UtmTrackingRecord) =>
  toMillis(visit.conversionTimestamp) ?? toMillis(visit.timestamp) ?? 0;

/** Which campaigns brought visitors, and which of them signed up. Takes the newest visit first. */
export function attributionReport(visits: UtmTrackingRecord[]) {
  const converted = visits.filter((visit) => visit.converted);
  const bySource = countBy(visits, sourceOf);
  return {
    totalVisits: visits.length,
    totalConversions: converted.length,
    conversionRate: percent(converted.length, visits.length),
    sources: ranked(bySource),
    campaigns: ranked(countBy(visits, (visit) => visit.utm_campaign || 'none')),
    topPerformingSources: [...countBy(converted, sourceOf)]
      .map(([source, conversions]) => {
        // Converted visits are a subset of all visits, so the source is found here. Sources
        // without a conversion never reach this list.
        const visits = bySource.get(source) ?? 0;
        return { source, conversions, visits, conversionRate: percent(conversions, visits) };
      })
      .sort((a, b) => b.conversionRate - a.conversionRate),
    recentConversions: converted.toSorted((a, b) => convertedAt(b) - convertedAt(a)),
  };
}
