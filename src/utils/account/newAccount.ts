/*
 * Starts the set-up of a new account as parallel tasks: attribution, referral credit, the profile
 * document and the display name. Callers wait only for the last two, and for a limited time. Each
 * task runs through `inBackground`, which turns a rejection into a log line, so one failure stops
 * neither the other tasks nor the caller.
 */
import { type User, updateProfile } from 'firebase/auth';
import { doc, serverTimestamp, setDoc } from 'firebase/firestore';
import { campaignInUrl, campaignOf, lastCampaign } from '../analytics/campaignTags.ts';
import { getVisitorIds } from '../analytics/visitorIds.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { firstTouchForSignup, readFirstTouch } from '../browser/firstTouch.ts';
import { logger } from '../browser/logger.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { limitTime } from '../limitTime.ts';
import { referral } from './referral.ts';
import { redrawUser } from './useAuth.ts';

/** Which campaign, site or page brought a new user. */
function attribution() {
  const campaign = lastCampaign.get() ?? campaignInUrl();
  if (isDesktopApp()) return { ...campaign, landingPath: '/' };
  const touch = readFirstTouch();
  const touchTags: Record<string, unknown> = {
    utm_source: touch?.source,
    utm_medium: touch?.medium,
    utm_campaign: touch?.campaign,
  };
  // A stored first touch replaces the later campaign as a whole; tags of the two are not mixed.
  return {
    ...(touch ? campaignOf((tag) => touchTags[tag]) : campaign),
    ...getVisitorIds(),
    landingPath: window.location.pathname || '/',
    referrer: touch?.referrerHost ? `https://${touch.referrerHost}` : '',
  };
}

async function captureAttribution() {
  // Built once before the first attempt, so the retry sends the same landing path even if the user
  // has moved on. A second failure rejects and is logged by `inBackground`.
  const payload = { attribution: attribution() };
  const capture = () => callCloud('captureFirstTouchAttribution', payload);
  await capture().catch(capture);
}

/** Credits the friend who referred the new user. The backend decides whether and when it counts. */
export async function creditReferral(uid: string) {
  const referralCode = referral.get();
  if (!referralCode) return;
  await inBackground('Referral credit', async () => {
    const { credited, reason } = await callCloud('recordReferralSignup', { referralCode });
    // After any other rejection the code stays stored, so that a later call, such as the one after
    // e-mail verification, can try again.
    if (credited || reason === 'invalid_referrer') referral.remove();
    logger.info(`Referral credit ${credited ? 'recorded' : 'rejected'} for ${uid}`);
  });
}

/** Runs an optional set-up task; a failure is only logged. */
async function inBackground(what: string, task: () => Promise<unknown>) {
  try {
    // Without `await`, a rejection would bypass this `catch`.
    await task();
  } catch (error) {
    logger.warn(`${what} failed (non-blocking):`, error);
  }
}

/** How long screens wait for a new account's profile; saving continues after that. */
const profileWait = 1500;

/** Saves the initial data of a new account. Never throws. */
export async function setUpNewAccount(user: User, name: string) {
  // Merging matters because the log-in record and the bootstrap of a missing document may write to
  // the same document at this time.
  const save = (fields: object) => setDoc(doc(db, 'users', user.uid), fields, { merge: true });
  inBackground('First-touch attribution capture', captureAttribution);
  creditReferral(user.uid);
  // A null `displayName` counts as empty: with `name` '' both sides are equal and the auth profile
  // is left alone.
  const profile = Promise.all([
    inBackground('Saving the new profile', () =>
      save({ ...(name && { name }), email: user.email, createdAt: serverTimestamp() }),
    ),
    name !== (user.displayName ?? '') &&
      inBackground('Saving the new name', () =>
        updateProfile(user, { displayName: name }).then(redrawUser),
      ),
  ]);
  profile.then(() =>
    inBackground('Saving the first touch', () =>
      save({ firstTouch: firstTouchForSignup({ desktop: isDesktopApp() }) }),
    ),
  );
  await limitTime(profile, profileWait, () => {});
}
