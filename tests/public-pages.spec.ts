/*
 * Visits the public pages as a signed-out visitor and checks what can be seen, clicked, copied and
 * kept there. Small locators for category chips, hearts and message cards carry most tests, and
 * exact numbers of cards show which filter is in force. Anything a page reads while loading, such
 * as the clock, the clipboard or the viewport, is set before `open`. The last test leaves the
 * browser out and reads the served HTML itself.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { button, clipboard, messageCards } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';

/**
 * The match is exact because one label can be part of another, such as "Funny" in "Funny
 * milestone". A counter belongs to the name, so "Favorites (2)" also checks the number.
 */
const chip = (page: Page, name: string) =>
  page.getByRole('group', { name: 'Category' }).getByRole('button', { name, exact: true });
/**
 * `card` counts from zero among the cards shown at the moment, so the same number means another
 * message after a filter changes. The pattern looks at the end of the label and leaves the words
 * before it open.
 */
const heart = (page: Page, card: number) =>
  messageCards(page)
    .nth(card)
    .getByRole('button', { name: /favorites$/ });

test('a visitor finds messages by group and by favorites, and always back to all', async ({
  page,
}) => {
  await open(page, '/congratulations-messages');
  const heading = page.getByRole('heading', { name: /Messages \(\d+\)$/ });
  await expect(heading).toHaveText('All Congratulations Messages (60)');

  await chip(page, 'New job').click();
  await expect(heading).toHaveText('New job Messages (6)');
  await expect(messageCards(page)).toHaveCount(6);
  await expect(page.getByRole('link', { name: 'Start with 6 New job' })).toBeVisible();
  await heart(page, 0).click();
  await chip(page, 'Funny').click();
  // The second favorite comes from another category, so the favorites view must gather messages
  // across groups.
  await heart(page, 2).click();

  await chip(page, 'All messages').click();
  await chip(page, 'Favorites (2)').click();
  await expect(messageCards(page)).toHaveCount(2);
  await page.reload();
  // A reload drops the chosen chip but not the favorites: 60 cards are back, while the chip still
  // counts 2.
  await expect(messageCards(page)).toHaveCount(60);
  await chip(page, 'Favorites (2)').click();
  // Taking the heart away removes the card from this view at once. The other favorite moves up to
  // position 0, where the next step finds it.
  await heart(page, 0).click();
  await expect(messageCards(page)).toHaveCount(1);
  // Removing the last favorite leaves the favorites view, because its chip disappears.
  await heart(page, 0).press('Enter');
  await expect(messageCards(page)).toHaveCount(60);
  await expect(chip(page, 'Favorites (0)')).toHaveCount(0);
});

test('quotes are found by word or author, together with a category', async ({ page }) => {
  await open(page, '/birthday-quotes');
  const search = page.getByRole('searchbox', { name: 'Search birthday quotes' });
  // Capitals check that the search ignores case.
  await search.fill('UNKNOWN');
  await expect(messageCards(page)).toHaveCount(92);
  // Word and category have to match together. Each finds quotes alone, 92 and 16, but no quote
  // satisfies both.
  await chip(page, 'Famous (16)').click();
  await expect(page.getByText('No quotes found.')).toBeVisible();
  // Blanks count as no search, so the 16 of the category return.
  await search.fill('  ');
  await expect(messageCards(page)).toHaveCount(16);
  await search.fill('rosebuds');
  // The href is parsed as a URL, which decodes the text, so the quote can be compared in plain
  // words with its marks and source.
  const share = await messageCards(page)
    .getByRole('link', { name: 'Share on WhatsApp' })
    .getAttribute('href');
  expect(new URL(share ?? '').searchParams.get('text')).toBe(
    '"Gather ye rosebuds while ye may." (Robert Herrick, Hesperides)',
  );
});

test('the milestone page starts at 30, and its box leads to the chosen tab', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 800 });
  await open(page, '/milestone-birthday-messages');
  // A ratio of 1 demands the whole chip, so the row must already be scrolled to it on a narrow
  // screen.
  await expect(chip(page, '30th birthday')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Browse 30th birthday' })).toBeVisible();
  await chip(page, 'Funny milestone').click();
  await page.getByRole('button', { name: 'Browse Funny milestone' }).click();
  await expect(messageCards(page)).toHaveCount(8);
  // `y` is measured from the top of the viewport. Polling gives the page time to finish scrolling
  // until the first card is near the top.
  await expect
    .poll(async () => (await messageCards(page).first().boundingBox())?.y)
    .toBeLessThan(150);
  // The jump must not leave a fragment in the address.
  await expect(page).toHaveURL('/milestone-birthday-messages');

  await page.getByRole('button', { name: 'Medium', exact: true }).click();
  // An array makes this check the number too: exactly four labels, each with the chosen effort.
  await expect(page.getByText(/^\w+ effort$/)).toHaveText(Array(4).fill('Medium effort'));
});

for (const path of [
  '/birthday-wishes',
  '/work-anniversary-messages',
  '/apology-messages',
  '/milestone-birthday-messages',
  '/teachers-day-messages',
]) {
  test(`${path} leads to its messages from a phone's first screen`, async ({ page }) => {
    await page.setViewportSize({ width: 375, height: 667 });
    await open(page, path);
    // Fits both wordings, for example "Browse 60 messages" and "Find a message".
    const jump = page.getByRole('link', { name: /^(Browse \d+|Find a) messages?$/ });
    await expect(jump).toBeInViewport({ ratio: 1 });
    await jump.click();
    await expect(messageCards(page).first()).toBeInViewport({ ratio: 1 });
  });
}

test('two tabs keep the favorites of each other', async ({ context, page }) => {
  const other = await context.newPage();
  await open(page, '/love-messages');
  await open(other, '/welcome-messages');
  await heart(page, 0).click();
  await heart(other, 0).click();
  // This tab loaded before the other one saved its favorite. If it now wrote back just the list it
  // knew, the other's heart would be lost.
  await heart(page, 1).click();
  await other.reload();
  // The reload makes the tab count from what was saved. The chip counts the favorites of its own
  // page, hence 1 here and 2 on the other.
  await expect(chip(other, 'Favorites (1)')).toBeVisible();
  await page.reload();
  await expect(chip(page, 'Favorites (2)')).toBeVisible();
});

test('the shown messages are copied as a numbered list', async ({ context, page }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await open(page, '/valentines-day-messages');
  await heart(page, 0).click();
  await heart(page, 3).click();
  await chip(page, 'Favorites (2)').click();
  // Read from the page in the order shown, so the expected list follows the view: "1. …", an empty
  // line, "2. …".
  const texts = await messageCards(page).locator('[data-message]').allTextContents();
  await page.getByRole('button', { name: 'Copy all 2 messages' }).click();
  await expect(page.getByRole('button', { name: 'Copied all 2 messages!' })).toBeVisible();
  expect(await clipboard(page)).toBe(
    texts.map((text, index) => `${index + 1}. ${text}`).join('\n\n'),
  );
});

test('where copying is blocked, the message is selected instead', async ({ page }) => {
  // Init scripts run before the page's own, so both ways to copy, the clipboard API and
  // `execCommand`, are already gone when the page starts.
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'clipboard', { value: undefined });
    document.execCommand = () => false;
  });
  await open(page, '/promotion-messages');
  const card = messageCards(page).nth(2);
  await card.getByRole('button', { name: /^Copy message: / }).click();
  await expect(card.getByRole('button', { name: /^Selected message: / })).toBeVisible();
  await expect(card.getByRole('status')).toContainText('so the message is selected');
  // The quotation marks around it are left out.
  expect(await page.evaluate(() => getSelection()?.toString())).toBe(
    (await card.getByRole('paragraph').textContent())?.slice(1, -1),
  );
});

test.describe('a holiday page', () => {
  // Each row holds a page, the pretended day, the expected header text and the full date in the
  // first question. Rows sit around a holiday, because the day after it must count towards next
  // year: from October 16, 2027 to October 16, 2028 it is 366 days, as February 29 lies between.
  // Nowruz is still greeted on April 1, twelve days after its date.
  const days = [
    ['/womens-day', '2027-03-07', "1 day until International Women's Day", 'March 8, 2027'],
    ['/womens-day', '2027-03-08', "Today is International Women's Day", 'March 8, 2027'],
    ['/womens-day', '2027-03-09', "365 days until International Women's Day", 'March 8, 2028'],
    ['/boss-day-messages', '2027-10-15', "Today is Boss's Day", 'October 15, 2027'],
    ['/boss-day-messages', '2027-10-16', "366 days until Boss's Day", 'October 16, 2028'],
    ['/nowruz', '2028-03-19', '1 day until Nowruz', 'March 20, 2028'],
    ['/nowruz', '2028-04-01', 'Nowruz Mobarak', 'March 20, 2028'],
    ['/mothers-day', '2026-05-10', "Happy Mother's Day!", 'May 10, 2026'],
    ['/mothers-day', '2026-05-11', "363 days until Mother's Day", 'May 9, 2027'],
  ] as const;

  for (const [path, today, countdown, date] of days) {
    test(`${path} on ${today}`, async ({ page }) => {
      // Fixed before opening, so that code running at load already sees this day.
      await page.clock.setFixedTime(`${today}T09:00:00`);
      await open(page, path);
      const header = page.locator('main header');
      await expect(header).toContainText(countdown);
      const question = page.locator('details').first();
      await question.locator('summary').click();
      await expect(question).toContainText(date);
      // The last four characters of the date are the year, which the title must name as well.
      await expect(page).toHaveTitle(new RegExp(date.slice(-4)));
    });
  }

  // The heading loses its year, and the date and its question vanish, while the messages stay. The
  // last check catches a missing value printed as a word.
  test('goes on without a date once none is known any more', async ({ page }) => {
    await page.clock.setFixedTime('2029-04-02T09:00:00');
    await open(page, '/nowruz');
    await expect(page.locator('#root h1')).toHaveText('Nowruz Messages');
    await expect(page.locator('[data-holiday-date]')).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'When is Nowruz?' })).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'For your family' })).toBeVisible();
    await expect(page.locator('main')).not.toContainText(/undefined|null|NaN/);
  });
});

test('pages about loss show no sign-up bar, and open the generator for sympathy', async ({
  page,
}) => {
  const bar = page.getByRole('complementary', { name: 'Sign up prompt' });
  // `mouse.wheel` doesn't wait for the scrolling to happen, so the position is awaited before the
  // frame in which a bar would be drawn.
  const scrollDown = async () => {
    await page.mouse.wheel(0, 900);
    await page.waitForFunction(() => window.scrollY > 400);
    // A bar would appear with the next frame.
    await page.evaluate(
      () => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))),
    );
  };
  await open(page, '/templates/good-luck-messages');
  await scrollDown();
  // Proves that the same scrolling does bring up the bar on an ordinary page; without this, the
  // zeros below would mean little. `count()` looks once and doesn't retry, so `scrollDown` has to
  // do the waiting.
  expect(await bar.count()).toBe(1);
  for (const path of [
    '/blog/what-to-write-in-a-sympathy-card',
    '/templates/sorry-for-your-loss',
    '/condolence-messages',
  ]) {
    await open(page, path);
    await scrollDown();
    expect(await bar.count(), path).toBe(0);
  }
  // Continues on the last page of the loop, the condolence messages.
  await page.getByRole('link', { name: 'Generate a custom sympathy message' }).click();
  await expect(button(page, 'Sympathy')).toHaveAttribute('aria-pressed', 'true');
});

test('an address typed on a page is waiting in the sign-up form', async ({ page }) => {
  await open(page, '/womens-day');
  // Blanks and a capital are typed on purpose: the form must receive the address trimmed and in
  // lower case.
  await page.getByLabel('Email address').fill(' Ada@example.com ');
  await page.getByRole('main').getByRole('button', { name: 'Sign up free' }).click();
  // The pattern is anchored at the end, so the address itself must not be appended to the URL.
  await expect(page).toHaveURL(/\/login\?tab=signup&utm_source=womens_day$/);
  await expect(page.getByLabel('Email').first()).toHaveValue('ada@example.com');
});

test.describe('without scripts', () => {
  test.use({ javaScriptEnabled: false });

  test('a page has all its words', async ({ page }) => {
    // Without scripts the browser shows just the served HTML, so whatever is found here was
    // prerendered.
    await page.goto('/mothers-day');
    // The clock isn't set here, so any four-digit year is accepted.
    await expect(page.getByRole('heading', { level: 1 })).toHaveText(/^Mother's Day \d{4}$/);
    await expect(messageCards(page)).toHaveCount(60);
    await expect(page.getByRole('heading', { name: "Mother's Day FAQ" })).toBeVisible();
    await expect(page.locator('script[type="application/ld+json"]')).toHaveCount(3);
  });
});

test("the Mac app's page belongs to the site and leads back into it", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 700 });
  await open(page, '/faq');
  await page.getByRole('contentinfo').getByRole('link', { name: 'Mac app' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Tivalune for Mac');
  await expect(page.getByRole('button')).toHaveCount(0); // They would need scripts.
  // A document no wider than the 320-pixel viewport doesn't scroll sideways.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(320);
  await expectAccessible(page);
  await page.getByRole('banner').getByRole('link', { name: 'Tivalune' }).click();
  await expect(page).toHaveURL('/');
});

for (const path of ['/', '/birthday-wishes', '/boss-day-messages', '/miss-you-messages']) {
  test(`${path} has no accessibility findings`, async ({ page }) => {
    await open(page, path);
    await expectAccessible(page);
  });
}

test('a prerendered page preloads its own content, which comes without its test plan', async ({
  request,
}) => {
  const html = await (await request.get('/love-messages')).text();
  // The lookbehind checks for `rel="modulepreload"` earlier in the same tag but keeps just the
  // address. `match` gives null when nothing is found, hence the empty list.
  const preloads = html.match(/(?<=rel="modulepreload"[^>]* href=")[^"]+/g) ?? [];
  const content = preloads.filter((url) => /-messages-|nowruz/.test(url));
  // Exactly one content file may be preloaded. A second would mean that visitors also download the
  // messages of another page.
  expect(content).toEqual([expect.stringContaining('/love-messages-')]);
  // `join` turns the list of one into its single address.
  expect(await (await request.get(content.join())).text()).not.toContain('characters:');
});
