/*
 * Gathers the figures for the analytics page into one object. The reads run one after another, and
 * the raw records of three of them are condensed by the summaries.
 */
import { DAY } from '#rules/civilDate.ts';
import {
  countOwn,
  type LoggedEmail,
  readAbTestLog,
  readOwnEmails,
  readReferrals,
  readUserActivity,
} from '../../../utils/admin/analyticsRecords.ts';
import { dormantCohorts, experimentSummaries, referralSummary } from './summaries.ts';

/**
 * Gives the empty list its element type, which `Analytics` takes over.
 */
const noEmails: LoggedEmail[] = [];

/**
 * Serves as the state before the first load and as the source of the type. The empty summaries
 * come from the same functions as the real ones, so their shapes agree.
 */
export const noAnalytics = {
  emails: noEmails,
  contacts: 0,
  reminders: 0,
  greetings: 0,
  referrals: referralSummary([]),
  cohorts: dormantCohorts([], 0),
  experiments: experimentSummaries([]),
};

export type Analytics = typeof noAnalytics;

/** Each read fails on its own and keeps its last figures; e-mails of another period aren't kept. */
export async function loadAnalytics(
  uid: string,
  days: number,
  last: Analytics,
): Promise<Analytics> {
  // One moment for both the e-mail range and the cohorts, however long the reads take.
  const now = Date.now();
  return {
    emails: await readOwnEmails(uid, new Date(now - days * DAY), new Date(now)),
    contacts: await countOwn(uid, 'contacts').catch(() => last.contacts),
    reminders: await countOwn(uid, 'reminders').catch(() => last.reminders),
    greetings: await countOwn(uid, 'greetings').catch(() => last.greetings),
    referrals: await readReferrals().then(referralSummary, () => last.referrals),
    cohorts: await readUserActivity().then(
      (users) => dormantCohorts(users, now),
      () => last.cohorts,
    ),
    experiments: await readAbTestLog().then(experimentSummaries, () => last.experiments),
  };
}
