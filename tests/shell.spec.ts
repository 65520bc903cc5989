/*
 * Checks how pages are reached, loaded and taken over by the app's scripts: redirects, head tags,
 * history, scroll position, and code that is slow, blocked or gone. Several tests hold the scripts
 * back, use the served HTML as a visitor would, then release them and expect each action to have
 * counted. Others count page loads or requests, so that a reload or download too many shows up as
 * a number.
 */
import type { Page } from '@playwright/test';
import { clipboard } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { follow, holdScripts, open } from './helpers/open.ts';

/** Blocks every script that the HTML doesn't reference, as a new release does to old tabs. */
async function removeLaterCode(page: Page) {
  // Fetched outside the page, so page routes don't apply. The script names in this HTML are the
  // list of what may still load.
  const document = await (await page.request.get('/home')).text();
  await page.route('**/assets/*.js', (route) => {
    // The last part of the address: "/assets/page-1.js" gives "page-1.js". Scripts whose name the
    // HTML lacks are aborted.
    const name = route.request().url().split('/').pop() ?? '';
    return document.includes(name) ? route.continue() : route.abort();
  });
}

const pathOf = (page: Page) => page.url().replace(/^https?:\/\/[^/]+/, '');

test.describe('paths', () => {
  // Pairs of the path opened and the path it must end at. "/christmas" loses its query,
  // "/signup?ref=x" keeps it and gains tab=signup, and a tab that is already given, as in
  // "/signup?tab=login", wins.
  const cases: [string, string][] = [
    ['/about/', '/about/'],
    ['/christmas?utm_source=x', '/christmas-messages'],
    ['/forgot-birthday', '/templates/forgot-birthday'],
    ['/signup?ref=x', '/login?ref=x&tab=signup'],
    ['/signup?tab=login', '/login?tab=login'],
    ['/login/account-access?x=1', '/login'],
    ['/invite', '/invite'],
    ['/greeting-generator?for=abc', '/greeting-generator?for=abc'],
    ['/profile/abc', '/profile/abc'],
  ];
  for (const [path, end] of cases) {
    test(`${path} ends at ${end}`, async ({ page }) => {
      await page.goto(path);
      await expect(page.locator('h1').first()).toBeVisible();
      // Polled because the heading may be visible before the address has settled.
      await expect.poll(() => pathOf(page)).toBe(end);
    });
  }

  test('Back skips a redirect', async ({ page }) => {
    await page.goto('/about');
    await page.goto('/christmas');
    await page.waitForURL('**/christmas-messages');
    await page.goBack();
    // The redirect must replace its history entry. If "/christmas" stayed in the history, Back
    // would land there and be sent forward again.
    expect(pathOf(page)).toBe('/about');
  });
});

test('an embedded page has no site header, with and without its scripts', async ({ page }) => {
  const header = page.locator('[data-site-header]');
  await open(page, '/about?embed=1');
  await expect(header).toHaveCount(0);
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  await expect(page.locator('h1')).toBeVisible();
  // Without scripts the header stays in the served HTML, so it has to be hidden there; with them
  // it is not in the document at all.
  await expect(header).toHaveCount(1);
  await expect(header).toBeHidden();
});

test('the head always belongs to the page that is shown', async ({ page }) => {
  await page.goto('/about');
  // Ends where it began, so that tags left behind by the pages in between would show up as
  // duplicates.
  for (const path of ['/faq', '/birthday-wishes', '/about']) {
    await follow(page, path);
    const canonical = page.locator('link[rel=canonical]');
    // The canonical link tells that the head has changed to the new page; the counts after it are
    // taken from that state.
    await expect(canonical).toHaveAttribute('href', new RegExp(`${path}$`));
    for (const tag of ['head title', 'meta[name=description]', 'meta[name=robots]']) {
      await expect(page.locator(tag)).toHaveCount(1);
    }
    await expect(canonical).toHaveCount(1);
  }
});

test('public pages do without the cloud client', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  const cloudClients = () => scripts.filter((url) => url.includes('cloudClient')).length;
  // Waits until the network is quiet, so that a late download would be counted as well.
  await page.goto('/about', { waitUntil: 'networkidle' });
  expect(cloudClients()).toBe(0);
  // The counter-check: this page does need the client. If its file were renamed, the 0 above would
  // prove nothing, but this would fail. The list spans both pages, so 1 is the total.
  await page.goto('/verify-email');
  await expect.poll(cloudClients).toBe(1);
});

test.describe('code that is gone', () => {
  test('reloads the page once, then leaves it to the visitor', async ({ page }) => {
    let loads = 0;
    page.on('domcontentloaded', () => loads++);
    await removeLaterCode(page);
    await page.goto('/profile/abc');
    await expect(page.getByRole('heading', { name: 'Refreshing Tivalune…' })).toBeVisible();
    // One load by the visit and one by the automatic reload. The press below makes it 3; as the
    // count never falls, a further automatic reload before the press would have left it at 4.
    await expect.poll(() => loads).toBe(2);
    // From here on the scripts can be loaded, so the visitor's own press succeeds.
    await page.unrouteAll();
    await page.getByRole('button', { name: 'Refresh now' }).click();
    await expect(page.getByRole('heading', { name: 'Refreshing Tivalune…' })).toBeHidden();
    await expect(page.locator('h1')).toBeVisible();
    await expect.poll(() => loads).toBe(3);
  });

  test('waits for the network where there is none', async ({ page, context }) => {
    let loads = 0;
    page.on('domcontentloaded', () => loads++);
    await page.goto('/signup');
    await page.waitForLoadState('networkidle');
    await context.setOffline(true);
    await follow(page, '/faq');
    await expect(page.getByRole('heading', { name: 'You are offline' })).toBeVisible();
    await page.getByRole('button', { name: 'Try again' }).click();
    // "Try again" must not reload while offline, since the browser would then replace the page
    // with its own error.
    expect(loads).toBe(1);
    await context.setOffline(false);
    // Nothing is pressed here: the return of the network alone brings the second load.
    await expect(page.getByRole('heading', { name: 'You are offline' })).toBeHidden();
    await expect(page.locator('h1')).toBeVisible();
    await expect.poll(() => loads).toBe(2);
  });

  test('does not touch the page when only the search needs it', async ({ page, context }) => {
    await open(page, '/contact');
    const message = page.getByLabel('Message');
    // This text is the witness. It is compared at the end, after two failed openings of the search
    // and one that works.
    await message.fill('I was about to say');
    const search = page.getByRole('dialog', { name: 'Search' });
    const openSearch = () => page.getByRole('button', { name: 'Search Tivalune' }).click();

    await page.route('**/assets/AdvancedSearch-*.js', (route) => route.abort());
    await openSearch();
    await expect(search).toContainText('Try again, or reload the page.');
    await search.press('Escape');
    await context.setOffline(true);
    await openSearch();
    await expect(search).toContainText("You're offline");
    await search.press('Escape');

    await context.setOffline(false);
    await page.unrouteAll();
    // The search code has to be requested anew; a failed import that was remembered would fail
    // here too.
    await openSearch();
    await expect(search.getByRole('link', { name: /templates/ })).toBeVisible();
    await search.press('Escape');
    await expect(message).toHaveValue('I was about to say');
  });
});

test('a new page begins at its top, and Back returns to where it was left', async ({ page }) => {
  // A window this low makes sure that the page is long enough to scroll by 120 pixels.
  await page.setViewportSize({ width: 800, height: 200 });
  await open(page, '/about');
  const scrolled = () => page.evaluate(() => window.scrollY);
  await page.evaluate(() => window.scrollTo(0, 120));
  await expect.poll(scrolled).toBe(120);
  // A real click would first scroll the footer into view and so change the position that Back has
  // to restore.
  await page.getByRole('contentinfo').getByRole('link', { name: 'FAQ' }).dispatchEvent('click');
  await expect(page.locator('link[rel=canonical]')).toHaveAttribute('href', /faq$/);
  await expect.poll(scrolled).toBe(0);
  await page.goBack();
  await expect.poll(scrolled).toBe(120);
});

test('a link to a part of another page leads there once that page has loaded', async ({ page }) => {
  await page.goto('/about');
  await follow(page, '/mothers-day#mothers-day-messages');
  const top = async () => (await page.locator('#mothers-day-messages').boundingBox())?.y;
  await expect.poll(top).toBeLessThan(200);
});

test('what a visitor types before the app has started stays', async ({ page }) => {
  // Must come before the page is opened. While scripts are held the load event can't be relied on,
  // so goto waits only for "commit".
  const start = await holdScripts(page);
  await page.setViewportSize({ width: 375, height: 500 });
  await page.goto('/#how-it-works', { waitUntil: 'commit' });
  const name = page.getByLabel('Name', { exact: true });
  await name.press('Enter'); // On to the date.
  await page.getByLabel('Occasion').first().selectOption('Anniversary');
  await page.getByLabel('Date').fill('2027-03-07');
  // Filled last because this also moves the focus here, where it must remain after the app has
  // taken over.
  await name.fill('Mom');
  await page.evaluate(() => scrollTo(0, 300));
  start();
  await expect(page.getByRole('figure')).toContainText(/, 20\d\d/); // Not prerendered.
  await expect(name).toBeFocused();
  expect(await page.evaluate(() => scrollY)).toBe(300);
  await name.press('Enter');
  await expect(page).toHaveURL(/login/);
  await page.goBack();
  await expect(name).toHaveValue('Mom');
  await expect(page.getByLabel('Date')).toHaveValue('2027-03-07');
  // Chosen above by its label, compared here by the option's value, hence the small letter.
  await expect(page.getByLabel('Occasion').first()).toHaveValue('anniversary');
});

test.describe('a press before the app has started', () => {
  test('does what it does later', async ({ page, context }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const start = await holdScripts(page);
    await page.goto('/sorry-messages', { waitUntil: 'commit' });
    const question = page.locator('details').nth(1);
    const chip = page.getByRole('button', { name: 'For partner' });
    const hearts = page.getByRole('button', { name: 'Save to favorites' });
    // The third message as the served HTML has it. The third copy button, pressed before the app
    // runs, must put exactly this on the clipboard.
    const wanted = await page.locator('[data-message]').nth(2).textContent();
    // Two presses on a toggle would cancel out. Here they must count as one wish, so the chip ends
    // up pressed.
    await chip.click();
    await chip.click(); // Nothing seemed to happen.
    await hearts.nth(0).click();
    await hearts.nth(2).click();
    await page
      .getByRole('button', { name: /^Copy message/ })
      .nth(2)
      .click();
    await question.hover();
    // The button goes down on the served page and comes up once the app has rendered its own,
    // still hidden copy. The press spans the change and must still open the question.
    await page.mouse.down();
    start();
    await page.locator('#root[hidden] h1').waitFor({ state: 'attached' });
    await page.mouse.up();
    await expect(chip).toHaveAttribute('aria-pressed', 'true');
    await expect(page.getByRole('button', { name: 'Favorites (2)' })).toBeVisible();
    await expect(question).toHaveAttribute('open');
    await expect.poll(() => clipboard(page)).toBe(wanted);
  });

  test('sends a form and keeps a choice', async ({ page }) => {
    const start = await holdScripts(page);
    await page.goto('/email-signature', { waitUntil: 'commit' });
    await page.getByLabel('Branded').check();
    await page.getByLabel('Include Tivalune branding').uncheck();
    start();
    await expect(page.getByRole('heading', { name: /^Spread the Word/ })).toBeHidden();
    await expect(page.getByLabel('Branded')).toBeChecked();

    // The scripts were released for the first page, so the next one needs a hold of its own.
    const startAgain = await holdScripts(page);
    await page.goto('/sorry-messages', { waitUntil: 'commit' });
    await page.getByPlaceholder('you@example.com').fill('ann@example.com');
    await page.keyboard.press('Enter');
    startAgain();
    await expect(page).toHaveURL(/tab=signup/);
    await expect(page.getByLabel('Email address')).toHaveValue('ann@example.com');
  });

  test('is asked for again where the browser copies only right after it', async ({ page }) => {
    await page.addInitScript(() => {
      let presses = 0;
      // Counts real presses only, not clicks that a script replays. Listening in the capture phase
      // raises the count before the page's own handlers run.
      addEventListener('click', ({ isTrusted }) => isTrusted && presses++, true);
      navigator.clipboard.writeText = async () => {
        // Stands in for a browser that ties copying to a press: with one press it refuses, with
        // the second it succeeds.
        if (presses < 2) throw new DOMException('Too late', 'NotAllowedError');
      };
    });
    const start = await holdScripts(page);
    await page.goto('/sorry-messages', { waitUntil: 'commit' });
    const copy = page.getByRole('button', { name: /^Copy message/ }).first();
    await copy.click();
    start();
    await expect(page.getByRole('alert')).toHaveText('The page was still loading. Press again.');
    await page.getByRole('button', { name: 'Copy', exact: true }).click();
    await expect(page.getByRole('alert')).toHaveCount(0);
    await expect(page.locator('[data-copy-state=copied]')).toHaveCount(1);
  });
});

test('a page whose code loads slowly shows that it is loading', async ({ page }) => {
  await open(page, '/about');
  // Holds only the code of the next page, after the first one has opened. The loading text must
  // appear and then give way to the heading.
  const release = await holdScripts(page, 'mothers-day-*');
  await follow(page, '/mothers-day');
  await expect(page.getByText('Loading Tivalune...')).toBeVisible();
  release();
  await expect(page.getByRole('heading', { level: 1, name: /Mother/ })).toBeVisible();
  await expect(page.getByText('Loading Tivalune...')).toBeHidden();
});

test('the Mac app opens the same build as a local file', async ({ playwright }) => {
  // Needs a browser of its own because the flag is set at launch. Chromium otherwise treats local
  // files as foreign to each other and refuses module scripts. The args given here replace those
  // of the project's options, if it has any.
  const browser = await playwright.chromium.launch({
    ...test.info().project.use.launchOptions,
    args: ['--allow-file-access-from-files'],
  });
  const page = await browser.newPage();
  // The route follows the "#", as a local file has no server that could answer other paths.
  await page.goto(new URL('../dist-test/mac.html#/contact', import.meta.url).href);
  await expect(page.locator('h1')).toHaveText(/Contact/);
  await browser.close();
});
