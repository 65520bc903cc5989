/*
 * Keeps where a visitor first came from, so that a new account can be attributed to it.
 * captureFirstTouch stores one record in local storage, and later visits leave it alone until
 * readFirstTouch finds it expired. The tab's first page is kept separately in session storage, for
 * sign-ups without such a record. Tags, hosts and paths are cleaned both when captured and when
 * read back, since stored data may have been changed.
 */
import { DAY } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';
import { settings } from '../../config/settings.ts';
import { isDesktopApp } from './environment.ts';
import { parsedUrl } from './parsedUrl.ts';
import { stored } from './storage.ts';

/** How a visitor first came to the site: by a campaign's link, or from another site. */
export type FirstTouchRecord = {
  /**
   * normalizeFirstTouch discards records with any other value here.
   */
  v: 1;
  source: string | null;
  medium: string | null;
  campaign: string | null;
  referrerHost: string | null;
  landingPath: string;
  at: number;
};

const lifetime = 90 * DAY;
const longest = { tag: 80, campaign: 120, host: 120, path: 120 };

const firstTouch = stored('tivalune_first_touch', 'local', { read: normalizeFirstTouch });

const sessionLanding = stored('tivalune_session_landing', 'session', {
  read: (found) =>
    isRecord(found)
      ? { path: sanitizeLandingPath(found.path), at: Number(found.at ?? Number.NaN) }
      : undefined,
});

/** Remembers this visit if it is the first one that tells where the visitor came from. */
export function captureFirstTouch(): FirstTouchRecord | undefined {
  if (isDesktopApp()) return undefined;
  const landingPath = sanitizeLandingPath(location.pathname);
  const at = Date.now();
  // Kept even if the visit has no known origin, and only for the first page of the tab.
  if (!sessionLanding.get()) sessionLanding.set({ path: landingPath, at });
  const earlier = readFirstTouch();
  if (earlier) return earlier;
  const visit = campaignFromVisit(location.search, document.referrer);
  if (!visit) return undefined;
  const record: FirstTouchRecord = { v: 1, ...visit, landingPath, at };
  // Returns nothing if the record could not be stored.
  return firstTouch.set(record) ? record : undefined;
}

export function readFirstTouch(): FirstTouchRecord | undefined {
  const record = firstTouch.get();
  if (!record) return undefined;
  const age = Date.now() - record.at;
  // A record may lie up to a day in the future, as after a clock was set back. Anything outside
  // the range is removed, which makes room for a new first touch.
  if (age <= lifetime && age >= -DAY) return record;
  firstTouch.remove();
  return undefined;
}

/** The attribution that is stored on a new account. */
export function firstTouchForSignup({ desktop = false } = {}) {
  const nothing = { source: null, medium: null, campaign: null, referrerHost: null };
  if (desktop) return { ...nothing, landingPath: null, at: new Date(), platform: 'mac' };
  const touch = readFirstTouch();
  if (touch) {
    // The version and the raw time stay out of the account's data.
    const { v: _, at, ...origin } = touch;
    return { ...origin, at: notLaterThanNow(at), platform: 'web' };
  }
  const landing = sessionLanding.get();
  return {
    ...nothing,
    landingPath: landing?.path ?? sanitizeLandingPath(location.pathname),
    at: notLaterThanNow(landing?.at ?? Number.NaN),
    platform: 'web',
  };
}

/**
 * A missing or unreadable time becomes now, and so does a future one.
 */
const notLaterThanNow = (time: number) =>
  new Date(Number.isFinite(time) ? Math.min(time, Date.now()) : Date.now());

function normalizeFirstTouch(found: unknown): FirstTouchRecord | undefined {
  // Without a usable time the record's age can't be checked, so it is dropped whole, while a bad
  // tag below only becomes null.
  if (!isRecord(found) || found.v !== 1 || !Number.isFinite(found.at)) return undefined;
  return {
    v: 1,
    source: cleanCampaignTag(found.source),
    medium: cleanCampaignTag(found.medium),
    campaign: cleanCampaignTag(found.campaign, longest.campaign),
    referrerHost: outsideReferrerHost(`https://${found.referrerHost ?? ''}`),
    landingPath: sanitizeLandingPath(found.landingPath),
    at: Number(found.at),
  };
}

/** The visit's campaign and the other site that it came from; undefined without either. */
function campaignFromVisit(query: string, referrer: string) {
  const tags = new URLSearchParams(query);
  const source = cleanCampaignTag(tags.get('utm_source'));
  const medium = cleanCampaignTag(tags.get('utm_medium'));
  const campaign = cleanCampaignTag(tags.get('utm_campaign'), longest.campaign);
  const referrerHost = outsideReferrerHost(referrer);
  // A link such as `?utm_source=header_cta` is the site's own and counts for nothing, but with a
  // medium it is a campaign. Without a campaign, only an outside referrer makes a record.
  if (source && !isOwnPlacement(source, medium)) return { source, medium, campaign, referrerHost };
  return referrerHost ? { source: null, medium: null, campaign: null, referrerHost } : undefined;
}

/** Personal data never gets into a tag. */
function cleanCampaignTag(value: unknown, length = longest.tag): string | null {
  const text = String(value ?? '');
  // The query is already decoded, so `%40` catches an address that was encoded twice.
  if (/@|%40/.test(text)) return null;
  // `Spring Sale!` becomes `springsale`; a tag with nothing left becomes null.
  const clean = text.toLowerCase().replace(/[^a-z0-9._~-]/g, '');
  return clean.slice(0, length) || null;
}

/** The site's internal links have a source too, but no medium. */
const isOwnPlacement = (source: string, medium: string | null) =>
  !medium &&
  /^(header|footer|landing|nav|hero|cta|blog|menu|sidebar|banner|home|templates?|dashboard)_/.test(
    source,
  );

const project = settings.cloudProjectConfig;

/**
 * Subdomains of these hosts count as the site's own too.
 */
const ownHosts = [
  'localhost',
  new URL(settings.siteOrigin).hostname,
  ...settings.otherHosts,
  ...(project
    ? [
        `${project.projectId}.web.app`,
        project.authDomain,
        `us-central1-${project.projectId}.cloudfunctions.net`,
      ]
    : []),
];

const signInHosts = /^(accounts\.google\.[a-z.]+|accounts\.youtube\.com|appleid\.apple\.com)$/;
const hostForm = /^[a-z0-9-]+(\.[a-z0-9-]+)+$/;

/** The referrer's host, unless it is this site or a sign-in provider. */
function outsideReferrerHost(address: string): string | null {
  const url = parsedUrl(address);
  if (!url || !/^https?:$/.test(url.protocol)) return null;
  // A host may be written with a final dot, which would defeat the comparisons below.
  const host = url.hostname.replace(/\.$/, '');
  const isOwn = ownHosts.some((own) => own && (host === own || host.endsWith(`.${own}`)));
  // The host form needs a dot, so a bare name such as `intranet` is left out.
  if (isOwn || signInHosts.test(host) || !hostForm.test(host)) return null;
  return host.length <= longest.host ? host : null;
}

/** The path without segments that could identify a person or a record. */
function sanitizeLandingPath(value: unknown): string {
  const [path = ''] = String(value ?? '/').split(/[?#]/);
  if (!path.startsWith('/') || path.startsWith('//')) return '/';
  // Whatever follows /g/ is cut off, however short it is.
  if (/^\/g\/[^/]/i.test(path)) return '/g';
  const segments = path.split('/').map((segment) => {
    // Ten characters or more with a digit among them look like a record's ID: `abc123defg` is
    // replaced, `abcdefghij` stays.
    const isIdentifier = segment.length >= 10 && /\d/.test(segment);
    if (isIdentifier || /^:id$|@|%40/.test(segment)) return ':id';
    return segment.replace(/[^\w~.-]/g, '');
  });
  // Cleaning can empty a segment, so `/a/!!/b` turns into `/a//b` and then `/a/b`. The length is
  // cut last, when the replacements are in.
  return segments.join('/').replace(/\/+/g, '/').slice(0, longest.path);
}
