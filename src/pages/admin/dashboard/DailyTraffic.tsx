/*
 * Renders one day's traffic summary as text. The verified figures go into a single line joined by
 * bars, the top pages into a second one, and the unverified counts into a separate sentence so
 * that they don't mix with the verified ones. The explanation below depends on the settings, not
 * on the data, and is picked once when the module loads.
 */
import type { TrafficSummary } from '#rules/adminReports.ts';
import { settings } from '../../../config/settings.ts';
import { Panel } from '../Panel.tsx';

/** Only a hosted backend can check a captcha token. */
const explanation =
  settings.cloudProjectConfig && settings.apiKeys.recaptchaAnalyticsSiteKey
    ? 'Verified = passed the reCAPTCHA check or signed in. Content pages send pageviews without that check, so anyone can fake them; they are counted separately and capped at 5,000 a day. Visitors are unique browser IDs; event counts are unique people.'
    : 'Verified = signed in on the same day. Anyone can fake the other pageviews, so they are counted separately and capped at 5,000 a day. Visitors and event counts are unique browser IDs.';

/** The day's traffic as plain lines, ready to be copied into a report. */
export function DailyTraffic({ traffic }: { traffic: TrafficSummary }) {
  // The defaults cover fields the summary leaves out; `keyEvents` may be absent too, and its
  // counters then read 0.
  const { keyEvents, topPages = [], unverifiedPageviews = 0, unverifiedVisitors = 0 } = traffic;
  const line = [
    `TRAFFIC ${traffic.date}`,
    `verified visitors=${traffic.visitors}`,
    `verified pageviews=${traffic.pageviews}`,
    `top_source=${traffic.topSource} (${traffic.topSourceCount} verified pageviews)`,
    `key_events=signup_started:${keyEvents?.signup_started ?? 0},signup_verified:${keyEvents?.signup_verified ?? 0}`,
    `founder_excluded=${traffic.founderExcluded}`,
    `sources=${traffic.sources}`,
    `as_of=${traffic.asOf}`,
  ].join(' | ');
  // Gives text like "/blog (12), /about (5)". Without pages it is empty, which hides the second
  // line altogether.
  const pages = topPages.map(({ path, pageviews }) => `${path} (${pageviews})`).join(', ');
  return (
    <Panel title="Daily traffic truth">
      <div className="grid gap-3 rounded-control bg-mist p-4 text-xs wrap-anywhere">
        <samp>{line}</samp>
        {pages && <samp>top_pages (verified)={pages}</samp>}
      </div>
      <div className="max-w-prose text-sm">
        <p>
          Plus {unverifiedPageviews} unverified pageviews from {unverifiedVisitors} browsers, not
          included above.
        </p>
        <p className="mt-2 text-ink-soft">{explanation}</p>
      </div>
    </Panel>
  );
}
