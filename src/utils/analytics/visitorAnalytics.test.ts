// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendEvent } from './sendEvent.ts';
import { track } from './track.ts';
import { trackVisitorEvent } from './visitorAnalytics.ts';

const fetch = vi.fn(async (_url: string, _request: { body: string }) => Response.json({}));
/**
 * The payloads of the requests so far, oldest first.
 */
const sent = () => fetch.mock.calls.map(([, { body }]) => JSON.parse(body).data);

/**
 * Replaces the whole `navigator`, so a test sees only the properties given here. An absolute URL
 * ignores the base.
 */
function visit(url: string, browser = {}) {
  vi.stubGlobal('location', new URL(url, 'https://tivalune.example'));
  vi.stubGlobal('navigator', { userAgent: 'Firefox', ...browser });
}

beforeEach(() => {
  // The last campaign's tags are kept here and would leak into the next test's events.
  sessionStorage.clear();
  fetch.mockClear();
  vi.stubGlobal('fetch', fetch);
  visit('/faq');
});
afterEach(() => vi.useRealTimers());

// The first row meets two conditions and shows that the desktop app is recognized before
// automation. The last two rows show that neither localhost nor the port is enough alone for a
// refusal. An empty `qa` parameter counts as well.
test.each([
  ['file:///app/index.html', { webdriver: true }, 'desktop_app'],
  ['/', { webdriver: true }, 'automation'],
  ['/', { userAgent: 'Mozilla/5.0 HeadlessChrome' }, 'automation'],
  ['http://localhost:4173/', {}, 'local_prerender_origin'],
  ['/?utm_campaign=LATEST', {}, 'internal_proof_traffic'],
  ['/?qa=', {}, 'internal_proof_traffic'],
  ['http://localhost:5173/', {}, undefined],
  ['http://127.0.0.1:4173/', {}, undefined],
])('%s in %o is refused as %s', async (url, browser, reason) => {
  visit(url, browser);
  // `toEqual` treats an undefined `reason` like a missing one, so the accepted rows fit too.
  expect(await trackVisitorEvent('page_view')).toEqual({ queued: !reason, reason });
  expect(sent()).toHaveLength(reason ? 0 : 1);
});

test('without a captcha key, only passive events are sent', async () => {
  expect(await trackVisitorEvent('signup_intent')).toMatchObject({
    reason: 'attestation_unavailable',
  });
  expect(sent()).toEqual([]);
});

test('a view is sent once in ten seconds for each path, and a click every time', async () => {
  // Only the date is faked. Real timers keep running, so nothing that waits for one gets stuck.
  vi.useFakeTimers({ toFake: ['Date'] });
  const isSent = async (name: string, after = 0) => {
    vi.advanceTimersByTime(after);
    return (await trackVisitorEvent(name)).queued;
  };
  // Both calls start before either is answered, so the first must be remembered before its request
  // ends.
  expect(await Promise.all([isSent('page_view'), isSent('page_view')])).toEqual([true, false]);
  // The refused view at 9,999 ms doesn't restart the interval: one millisecond later, ten seconds
  // after the first view, the next one is sent.
  expect([await isSent('page_view', 9999), await isSent('page_view', 1)]).toEqual([false, true]);
  visit('/about');
  expect(await isSent('page_view')).toBe(true);
  expect([await isSent('cta_click'), await isSent('cta_click')]).toEqual([true, true]);
});

test('events carry the last campaign until it converts, and only fields that may leave', async () => {
  await sendEvent('utm_visit', { utm_source: 'ads', utm_medium: 'cpc' });
  // This URL has a source but no medium, so the events should take "header" from here and "cpc"
  // from the remembered visit.
  visit('/g/secret?utm_source=header');
  // Three fields, three outcomes: `code` is cut to 64 characters, `method` is dropped for its
  // e-mail address, and `extra` isn't among the fields that a log-in step may carry.
  await sendEvent('login_error', { code: 'x'.repeat(99), method: 'ada@example.org', extra: 1 });
  // Makes no request without a captcha key, but still clears the remembered campaign. The click
  // below is therefore the third request, and its medium is empty.
  await sendEvent('utm_conversion', { conversionType: 'signup' });
  await sendEvent('cta_click', { label: 'copy', recipientName: 'Ada' });
  const [, error, click] = sent().map(({ metadata }) => metadata);
  const page = { path: '/g', referrer: '', userAgent: 'Firefox' };
  const tags = { utm_source: 'header', utmSource: 'header', utm_campaign: '', utmCampaign: '' };
  const medium = (name: string) => ({ utm_medium: name, utmMedium: name });
  expect(error).toEqual({ code: 'x'.repeat(64), ...page, ...tags, ...medium('cpc') });
  expect(click).toEqual({ label: 'copy', ...page, ...tags, ...medium('') });
});

test('a click that navigates before the sender has loaded belongs to the page it left', async () => {
  // Nothing before this has called `track`, so its sender still has to load, and the visitor moves
  // on in the meantime. The event must keep the path and the missing source of /faq.
  track('cta_click');
  visit('/login?utm_source=hero');
  await expect.poll(sent).toMatchObject([{ metadata: { path: '/faq', utm_source: '' } }]);
});

test('a failed request rejects, and the sender swallows that', async () => {
  // Replaces one response only, so it is called again before the second request. The HTML body
  // stands for an error page that isn't JSON.
  const fail = () => fetch.mockResolvedValueOnce(new Response('<html>', { status: 500 }));
  fail();
  await expect(trackVisitorEvent('cta_click')).rejects.toMatchObject({
    message: 'trackVisitorEvent failed (500)',
    code: 'functions/internal',
  });
  fail();
  await expect(sendEvent('cta_click', {})).resolves.toBeUndefined();
});
