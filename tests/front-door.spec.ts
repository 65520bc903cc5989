/*
 * Drives the public pages in a real browser: site search, the hub of message categories, the
 * landing page and the pages about birthday reminders. State builds up within a test, so the order
 * of page loads matters: earlier visits decide what the hub recommends, a click on sign-up changes
 * what the landing page says next, and a session sends the visitor to the dashboard. Locators are
 * built once and looked up again at each use, so one constant serves across several pages and
 * layouts.
 */
import { expectAccessible } from './helpers/accessibility.ts';
import { signUp } from './helpers/accounts.ts';
import { expect, test } from './helpers/fixtures.ts';
import { holdScripts, open } from './helpers/open.ts';

test('the site search works by keyboard alone, and loads at first use', async ({ page }) => {
  const loaded: string[] = [];
  // Attached before the page opens, because a listener added later would miss the requests of the
  // first load and the check for the search code would pass without proving anything.
  page.on('request', (request) => loaded.push(request.url()));
  await open(page, '/changelog');
  expect(loaded.join()).not.toContain('AdvancedSearch');
  const { keyboard } = page;
  const opener = page.getByRole('button', { name: 'Search Tivalune' });
  const dialog = page.getByRole('dialog', { name: 'Search' });
  const field = dialog.getByLabel('Search pages');
  const results = dialog.getByRole('list').getByRole('link');

  await opener.press('Enter');
  await expect(field).toBeFocused();
  // One letter between spaces is too little to search for: the six popular pages still stand
  // there, and Enter has not led away from the dialog.
  await keyboard.type(' x ');
  await keyboard.press('Enter');
  await expect(dialog.getByRole('list', { name: 'Popular pages' }).getByRole('link')).toHaveCount(
    6,
  );
  await field.fill(' xyzzy ');
  await expect(dialog.getByRole('status')).toHaveText('No pages match “xyzzy”.');
  await field.fill('nowruz xyzzy');
  await expect(dialog.getByRole('status')).toContainText('1 page matches some of them.');
  // The query has one match, so the second ArrowDown has nowhere to go and must leave the focus on
  // that link. With two links the focus check would fail, because the locator has to match exactly
  // one element.
  await keyboard.press('ArrowDown');
  await keyboard.press('ArrowDown');
  await expect(results).toBeFocused();
  await keyboard.press('ArrowUp');
  await expect(field).toBeFocused();
  await expectAccessible(page);
  await keyboard.press('Escape');
  await expect(opener).toBeFocused();

  await keyboard.press('Control+k');
  await expect(field).toBeFocused();
  await expect(field).toHaveValue('');
  await keyboard.type('love');
  await keyboard.press('Enter');
  await expect(page).toHaveURL('/love-messages');
});

test('the shortcut opens no second search while one is loading', async ({ page }) => {
  await open(page, '/messages');
  // Keeps the search code from arriving, so that the shortcut is pressed while the click is still
  // waiting for it.
  const release = await holdScripts(page);
  await page.getByRole('main').getByRole('button', { name: 'Search Tivalune' }).click();
  await page.keyboard.press('Control+k');
  release();
  const dialog = page.getByRole('dialog', { name: 'Search' });
  // This also rules out a second dialog, since an assertion on a locator with two matches fails.
  await expect(dialog).toBeVisible();
  await page.keyboard.press('Control+k');
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  await page.keyboard.press('Control+k');
  await expect(dialog).toBeVisible();
});

test('the hub filters its collections and recommends from earlier visits', async ({ page }) => {
  await open(page, '/birthday-wishes');
  await open(page, '/messages');
  const recommended = page.getByRole('region', { name: 'Recommended for You' }).getByRole('link');
  await expect(recommended).toHaveCount(5);
  await expectAccessible(page);

  const filter = page.getByLabel('Search message categories');
  await filter.fill('BIRTHDAY');
  await expect(page.getByRole('link', { name: /^Browse / })).toHaveCount(3);
  await expect(recommended).toHaveCount(0);
  // The space in front stays in the quoted text, so the message shows the input as typed. The
  // filter has to be cleared afterwards, because the recommendations are hidden while it holds
  // text.
  await filter.fill(' xyz');
  await expect(page.getByText('No categories match " xyz"')).toBeVisible();
  await filter.clear();

  await recommended.filter({ hasText: 'Love Messages' }).click();
  await expect(page).toHaveURL('/love-messages');
  const analytics = await page.evaluate(() => localStorage.getItem('tivalune_analytics'));
  // Without a stored entry `JSON.parse('')` throws, so missing analytics fail the test here.
  // `toMatchObject` lets other pages be counted too.
  expect(JSON.parse(analytics ?? '')).toMatchObject({
    pageViews: { '/birthday-wishes': 1, '/messages': 1 },
    recommendationClicks: { 'love-messages': 1 },
  });
});

test('"How it works" leads to its section, from the header and the phone menu', async ({
  page,
}) => {
  const heading = page.getByRole('heading', { name: 'How it works' });
  const link = page.getByRole('link', { name: 'How it works' });
  await page.setViewportSize({ width: 1280, height: 700 });
  await open(page, '/#100%'); // A malformed hash must not break the page.
  const closing = page.getByRole('heading', { name: 'More from Tivalune' });
  // Gives the page a scroll position far from the section, to which going back must return.
  await closing.scrollIntoViewIfNeeded();
  await expect(closing).toBeInViewport();
  await link.dispatchEvent('click'); // `click()` would scroll towards the sticky header first.
  await expect(heading).toBeInViewport();
  await page.evaluate(() => new Promise((done) => requestIdleCallback(() => done(0)))); // Until the router has followed.
  await page.goBack();
  await expect(closing).toBeInViewport();

  await page.setViewportSize({ width: 375, height: 700 });
  await page.getByRole('button', { name: 'Open navigation menu' }).click();
  await link.click();
  await expect(heading).toBeInViewport();
});

test('the landing page shows a sample, and welcomes back who began to sign up', async ({
  page,
}) => {
  await open(page, '/features');
  await expect(page.getByRole('heading', { name: 'How it works' })).toBeInViewport();
  const name = page.getByLabel('Their name');
  await name.fill('  ');
  await name.press('Enter');
  await expect(page.getByText('Enter a name above')).toBeVisible();
  await page.locator('#sample-occasion').selectOption('Get well');
  // In a replacement string of `String.replace`, `$&` stands for the matched text. The name must
  // come through literally, and without the spaces around it.
  await name.fill(' $& Ada ');
  await name.press('Enter');
  await expect(page.getByText(/^(Get well soon, \$& Ada\.|\$& Ada, I'm sorry)/)).toBeVisible();

  const closing = page.locator('#cta');
  await expect(closing).toContainText('Add the first date you never want to miss');
  await closing.getByRole('link', { name: 'Sign up free' }).click();
  await expect(page).toHaveURL(/utm_source=footer_primary/);
  // The click on the sign-up link is remembered without an account, which is enough for the
  // landing page to change its words.
  await open(page, '/');
  await expect(closing).toContainText('Welcome back');
  await expect(page.getByText('Picking up where you left off?')).toBeVisible();
});

test('the reminder pages lead to sign-up, and with a session to the dashboard', async ({
  page,
}) => {
  const main = page.getByRole('main');
  await open(page, '/birthday-reminder-app');
  await expectAccessible(page);
  await open(page, '/birthday-reminder');
  await expectAccessible(page);
  await main.getByRole('link', { name: 'Sign up free' }).last().click();
  await expect(page).toHaveURL('/home?add=birthday&utm_source=birthday_reminder_page&signup=1');

  await signUp(page);
  await open(page, '/birthday-reminder');
  await expect(main.getByRole('link', { name: 'Open dashboard' })).toHaveCount(3);
  await open(page, '/birthday-reminder-app');
  await expect(main.getByRole('link', { name: 'Open dashboard' })).toHaveCount(2);
  await expect(main.locator('form')).toHaveCount(0);
  await open(page, '/');
  await expect(page).toHaveURL('/home');
});
