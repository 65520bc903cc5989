/*
 * Reports what a visitor does to a cloud function over plain fetch. An event first passes the
 * local refusals, then gets its visitor IDs and sanitized metadata, and is dropped if it repeats a
 * recent one. Events outside the passive list also need an attestation token before the request
 * goes out. Repeats are recognized by time stamps in session storage, so each tab judges them by
 * itself.
 */
import type { CallInput } from '#rules/cloudFunctions.ts';
import { PASSIVE_VISITOR_EVENTS } from '#rules/visitorEvents.ts';
import { settings } from '../../config/settings.ts';
import { currentAccount } from '../account/useAuth.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { hasSavedSession } from '../browser/savedSession.ts';
import { storedText } from '../browser/storage.ts';
import { analyticsPath, referrerOrigin, sanitizeAnalyticsParams } from './analyticsPrivacy.ts';
import { campaignInUrl, lastCampaign } from './campaignTags.ts';
import { getRecaptchaScoreToken } from './scoreToken.ts';
import type { EventFields, EventPage } from './track.ts';
import { getVisitorIds } from './visitorIds.ts';

type VisitorEvent = CallInput<'trackVisitorEvent'>;

const DEDUPED_VISITOR_EVENTS = [
  'page_view',
  'utm_visit',
  'signup_form_viewed',
  'login_viewed',
  'first_date_viewed',
];
const VISITOR_DEDUPE_WINDOW_MS = 10_000;

const AUTOMATION_USER_AGENT =
  /headless|tivaluee2e|zevozevad2i|dadadevari|playwright|puppeteer|lighthouse|pagespeed|claude\/|jsdom/i;
const LOCAL_ANALYTICS_ORIGINS = ['http://localhost:5173', 'http://localhost:3000'];
const INTERNAL_PROOF_QUERY_KEYS = ['proof', 'qa', 'test', 'internalProof'];
const INTERNAL_PROOF_VALUE_PATTERN = /proof|qa|test|raw_persona|launch_readiness|heartbeat/i;

/** Pages that send nothing, because no real visitor of the website is looking at them. */
const refusals = {
  desktop_app: isDesktopApp,
  automation: () => navigator.webdriver || AUTOMATION_USER_AGENT.test(navigator.userAgent),
  local_prerender_origin: () =>
    location.hostname === 'localhost' && !LOCAL_ANALYTICS_ORIGINS.includes(location.origin),
  // A key has to match exactly, but a value matches on any part and in any case: `?qa=1` is
  // refused for its key, `?ref=QA-run` for its value.
  internal_proof_traffic: ({ search }: EventPage) =>
    [...new URLSearchParams(search)].some(
      ([key, value]) =>
        INTERNAL_PROOF_QUERY_KEYS.includes(key) || INTERNAL_PROOF_VALUE_PATTERN.test(value),
    ),
};

function metadataOf(fields: EventFields, page: EventPage) {
  const last = lastCampaign.get();
  // Tags in the current address win over the remembered campaign, and a tag that neither has
  // becomes an empty string.
  const {
    utm_source = '',
    utm_medium = '',
    utm_campaign = '',
  } = { ...last, ...campaignInUrl(page.search) };
  // The order decides who wins: a caller's fields override the remembered campaign, but can't
  // replace the path, referrer, user agent or tags below.
  return sanitizeAnalyticsParams({
    ...last,
    ...fields,
    path: analyticsPath(page.pathname),
    referrer: referrerOrigin(document.referrer),
    userAgent: navigator.userAgent,
    utm_source,
    utm_medium,
    utm_campaign,
    utmSource: utm_source,
    utmMedium: utm_medium,
    utmCampaign: utm_campaign,
  });
}

/** Whether this tab has just sent the same event. If not, notes that it does now. */
function isDuplicate(name: string, metadata: VisitorEvent['metadata'], page: EventPage): boolean {
  if (!DEDUPED_VISITOR_EVENTS.includes(name)) return false;
  const { source, step, utm_source, utm_campaign } = metadata;
  // A missing part joins as an empty string, so a page view of /blog tagged `newsletter` gives
  // `page_view|/blog|||newsletter|`.
  const key = [name, page.pathname, source, step, utm_source, utm_campaign].join('|');
  const stamp = storedText(`tivalune_analytics_dedupe:${key}`, 'session');
  // Without a stamp, Number gives 0 or NaN, and neither counts as recent.
  if (Date.now() - Number(stamp.get()) < VISITOR_DEDUPE_WINDOW_MS) return true;
  // Stamped before anything is sent, so a repeat is caught even while the first request is still
  // running.
  stamp.set(String(Date.now()));
  return false;
}

async function identityToken(eventName: string): Promise<string | undefined> {
  // Sent while the page closes, which leaves no time to look for a saved session.
  if (eventName === 'first_date_abandoned') return currentAccount().currentUser?.getIdToken();
  // Visitors without a saved session never load the cloud client for this.
  if (!(await hasSavedSession())) return;
  const { auth } = await import('../cloud/cloudClient.ts');
  // Until the saved session is restored, `currentUser` is null even for somebody who is logged in.
  await auth.authStateReady();
  return auth.currentUser?.getIdToken();
}

/** Calls the cloud function without the SDK, which public pages don't load. */
async function post(event: VisitorEvent) {
  // An event whose token can't be had goes out without one instead of being lost.
  const token = await identityToken(event.eventName).catch(() => undefined);
  const response = await fetch(`${settings.functionsUrl}/trackVisitorEvent`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(token && { Authorization: `Bearer ${token}` }),
    },
    body: JSON.stringify({ data: event }),
    credentials: 'omit',
    keepalive: true,
  });
  // A body that isn't JSON counts as empty, so the HTTP status alone decides.
  const { error } = await response.json().catch(() => ({}));
  if (response.ok && !error) return;
  const status: string = error?.status ?? 'internal';
  // Gives the error a code in the SDK's form: `PERMISSION_DENIED` becomes
  // `functions/permission-denied`.
  throw Object.assign(
    new Error(error?.message || `trackVisitorEvent failed (${response.status})`),
    {
      code: `functions/${status.toLowerCase().replaceAll('_', '-')}`,
    },
  );
}

/** Sends what a visitor did, or returns why not. Rejects only if the request fails. */
export async function trackVisitorEvent(
  name: string,
  fields: EventFields = {},
  page: EventPage = location,
): Promise<{ queued: true } | { queued: false; reason: string }> {
  // The first refusal that applies gives its key as the reason. This comes before getVisitorIds,
  // which would store new IDs.
  const [reason] = Object.entries(refusals).find(([, applies]) => applies(page)) ?? [];
  if (reason) return { queued: false, reason };

  const eventName = (name || 'unknown').slice(0, 64);
  const event: VisitorEvent = { eventName, ...getVisitorIds(), metadata: metadataOf(fields, page) };
  if (isDuplicate(eventName, event.metadata, page)) {
    return { queued: false, reason: 'passive_duplicate' };
  }

  if (!PASSIVE_VISITOR_EVENTS.includes(eventName)) {
    try {
      event.attestationToken = await getRecaptchaScoreToken('visitor_analytics');
    } catch {
      return { queued: false, reason: 'attestation_unavailable' };
    }
  }
  await post(event);
  return { queued: true };
}
