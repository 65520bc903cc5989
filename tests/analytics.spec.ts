/*
 * Watches what pages report about their visitors. Requests to `trackVisitorEvent` are collected in
 * `sent` as they leave the browser, while `stored` reads what the backend has kept. The extended
 * `test` sets up both the disguise and the collecting before a page opens. Where timing matters,
 * the tests move the page's clock by hand, so that a delay passes only when they let it.
 */
import { logInTo, logOut, newAccount, signUp } from './helpers/accounts.ts';
import { stored } from './helpers/backend.ts';
import { figure, heading } from './helpers/controls.ts';
import { test as base, expect } from './helpers/fixtures.ts';
import { follow } from './helpers/open.ts';
import { adminEmail } from './helpers/server.ts';
import { withSettings } from './helpers/settings.ts';

type Sent = { eventName: string; metadata: Record<string, unknown> };

/** Automated browsers and test ports of localhost send nothing, so these tests pass for visitors. */
const test = base.extend<{ sent: Sent[] }>({
  // The same server under another name for the local machine.
  baseURL: ({ server }, use) => use(server.url.replace('localhost', '127.0.0.1')),
  userAgent: 'Mozilla/5.0 (X11; Linux x86_64) Chrome/140.0.0.0',
  sent: [
    async ({ context, request }, use) => {
      await request.post('/test/reset');
      // Runs in each new page before the page's own scripts, so even the earliest look at the flag
      // finds false.
      await context.addInitScript(() => {
        Object.defineProperty(navigator, 'webdriver', { value: false });
      });
      const sent: Sent[] = [];
      // Listens on the context rather than on one page, so events from further tabs are collected
      // too.
      context.on('request', (post) => {
        if (post.url().endsWith('/trackVisitorEvent')) sent.push(post.postDataJSON().data);
      });
      // Tests get the live array, which goes on growing while they run; hence the polls. With
      // `auto` the set-up also applies to tests that do not ask for `sent`.
      await use(sent);
    },
    { auto: true },
  ],
});

const named = (sent: Sent[], name: string) =>
  sent.filter(({ eventName }) => eventName === name).map(({ metadata }) => metadata);

test('a page view is sent after 3.5 seconds, without the cloud client, and not again on a reload', async ({
  page,
  sent,
}) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  await page.clock.install({ time: 0 });
  // From here the page's time moves only when `runFor` is called.
  await page.clock.pauseAt(1000);
  async function wait(milliseconds: number) {
    // Scripts load in real time while the page's clock stands still, so loading is given time to
    // finish before the clock moves.
    await page.waitForLoadState('networkidle');
    await page.clock.runFor(milliseconds);
  }
  const isRunning = () =>
    expect(async () => {
      // Steps of 20 milliseconds bring the app to life until the prerendered snapshot is replaced.
      // They are small because they may already count towards the 3.5 seconds.
      await page.clock.runFor(20);
      expect(await page.locator('[data-prerender-snapshot]').count()).toBe(0);
    }).toPass({ intervals: [100] });

  // The value in the query must not turn up in any event, which is checked at the end.
  await page.goto('/birthday-wishes?code=secret');
  await isRunning();
  await wait(2000);
  expect(named(sent, 'page_view')).toEqual([]);
  // Together with the 2000 before, this makes the full 3500 milliseconds.
  await wait(1500);
  await expect
    .poll(() => named(sent, 'page_view'))
    .toMatchObject([
      { page_path: '/birthday-wishes', page_title: expect.stringContaining('Birthday Wishes') },
    ]);

  await page.reload();
  await isRunning();
  await wait(3500);
  // The click's event leaves after the page view would have.
  await page
    .getByRole('button', { name: /^Copy message/ })
    .first()
    .click();
  await expect.poll(() => named(sent, 'cta_click')).toMatchObject([{ ctaLabel: 'message_copy' }]);
  expect(named(sent, 'page_view')).toHaveLength(1);
  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(scripts.filter((url) => /cloudClient|webVitals/.test(url))).toEqual([]);
});

test('pages that are left early each count, and not under the next page’s path or title', async ({
  page,
  sent,
}) => {
  await page.clock.install();
  await page.goto('/birthday-wishes');
  await expect.poll(() => named(sent, 'page_view')).toHaveLength(1);
  // Stops the clock a minute ahead. After that it moves by 100 milliseconds per attempt, so that
  // `/about` is left before its 3.5 seconds are over.
  await page.clock.pauseAt(Date.now() + 60_000);
  for (const path of ['/about', '/faq']) {
    await follow(page, path);
    await expect(async () => {
      await page.clock.runFor(100);
      // The canonical link tells that the new page has been rendered, and not just that the
      // address has changed.
      expect(await page.locator('link[rel=canonical]').getAttribute('href')).toContain(path);
    }).toPass({ intervals: [200] });
  }
  await page.clock.runFor(3500);
  const views = () => named(sent, 'page_view').map(({ path }) => path);
  await expect.poll(views).toEqual(['/birthday-wishes', '/about', '/faq']);
  // `/about` is reported when the next page may already have set its own title, so it goes without
  // one.
  expect(named(sent, 'page_view')[1]).not.toHaveProperty('page_title');
});

test('a campaign visit and a sign-up are one visit and one conversion, and no event names anybody', async ({
  page,
  context,
  request,
  sent,
}) => {
  await withSettings(context, { VITE_ADMIN_EMAIL: adminEmail, VITE_CAPTCHA_SITE_KEY: 'key' });
  await context.addInitScript(() => {
    // Takes the place of the reCAPTCHA script and answers at once with a fixed score.
    const enterprise = { ready: (run: () => void) => run(), execute: async () => 'score' };
    Object.assign(window, { grecaptcha: { enterprise } });
  });
  await page.goto('/birthday-wishes?utm_source=facebook&utm_campaign=spring');
  await expect.poll(() => named(sent, 'page_view')).toHaveLength(1);
  const form = page.getByRole('form', { name: /remember Mom's birthday/ });
  // A rare name, so that finding it in an event could not be chance.
  await form.getByLabel('Name').fill('Wilhelmina');
  await form.getByLabel('Date').fill('1960-03-05');
  await form.getByRole('button').click();
  await expect(page).toHaveURL(/\/login/);
  await expect(page.getByText('This site is protected by reCAPTCHA')).toBeVisible();
  await signUp(page, 'ruth@example.com');

  await expect(heading(page, 'Saved.')).toBeVisible();
  const steps = async () => (await stored(request, 'funnelEvents')).map((step) => step.eventName);
  // The order of the steps and any further ones do not matter here.
  await expect.poll(steps).toEqual(expect.arrayContaining(['sign_up', 'first_date_saved']));
  await expect
    .poll(() => stored(request, 'utmTracking'))
    .toMatchObject([{ utm_source: 'facebook', converted: true, conversionType: 'signup' }]);
  expect(named(sent, 'signup_started')).toMatchObject([
    { step: 'started', utm_campaign: 'spring' },
  ]);
  const everything = JSON.stringify([sent, await stored(request, 'funnelEvents')]);
  // Looks for the name, the address, the date and the password. The closing quote limits the last
  // to a value that ends in it, as “birthdays” is also an ordinary word.
  expect(everything).not.toMatch(/Wilhelmina|ruth@|1960-03|birthdays"/);

  await logOut(page);
  await expect(page).not.toHaveURL(/\/home/);
  // The administrator's own browser is left out of the traffic.
  await page.evaluate(() => localStorage.removeItem('tivalune_visitor_id'));
  // Made without the page, so this account adds no visit or sign-up to the figures.
  await newAccount(request, adminEmail);
  await logInTo(page, adminEmail, '/analytics');
  await expect(figure(page, 'Total Visits')).toHaveText('1');
  await expect(figure(page, 'Conversions')).toHaveText('1');
  await expect(page.getByText('1 visits • 1 conversions')).toBeVisible();
  await page.goto('/admin');
  await expect(
    page.getByText(/verified visitors=1 .*top_source=facebook.*started:1/),
  ).toBeVisible();
});

test('a signed-in user who closes the tab on the first date is stored as having left', async ({
  page,
  request,
}) => {
  await signUp(page);
  await page.getByLabel('Name').fill('Wilhelmina');
  const steps = async (name: string) =>
    (await stored(request, 'funnelEvents')).filter(({ eventName }) => eventName === name);
  // Awaited before closing, so that there is a started date to abandon.
  await expect.poll(() => steps('first_date_started')).toHaveLength(1);
  // By default Playwright closes a page without running its `beforeunload` handlers; the option
  // lets them run. With the page gone, only the backend can show the result.
  await page.close({ runBeforeUnload: true });
  await expect
    .poll(() => steps('first_date_abandoned'))
    .toMatchObject([{ params: { reason: 'name_only', signedIn: true }, path: '/home' }]);
});

test('page metrics go to the analytics tag, and a blocked sender reloads nothing', async ({
  page,
}) => {
  const calls: unknown[][] = [];
  let loads = 0;
  page.on('load', () => loads++);
  // Puts a `gtag` on the page's window that passes each call on to the test.
  await page.exposeFunction('gtag', (...call: unknown[]) => calls.push(call));
  // Waited for from before the visit, as the request may fail while the page is still loading.
  const blocked = page.waitForEvent('requestfailed');
  await page.route('**/sendEvent-*.js', (route) => route.abort());
  await page.goto('/birthday-wishes?utm_source=facebook');
  await blocked;
  await expect
    .poll(() => calls.find(([, name]) => name === 'TTFB'))
    .toMatchObject(['event', 'TTFB', { event_category: 'Web Vitals', non_interaction: true }]);
  // A page that answered the missing script by loading itself again would bring this to 2.
  expect(loads).toBe(1);
});
