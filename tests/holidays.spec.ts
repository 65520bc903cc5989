/*
 * Checks the holiday pages against a browser clock that the tests control. Each test sets the
 * clock before it opens its page, because the countdowns, passed events and dated headings follow
 * from it. Where time has to move on later, the clock is installed and forwarded; where the day
 * just has to be known, it is fixed. The two loops hold the app's scripts back, look at the
 * prerendered page alone, and then release them to compare.
 */
import type { Locator, Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { button, heading, messageCards } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { holdScripts, open } from './helpers/open.ts';

const hero = (page: Page) => page.locator('main header');
const section = (page: Page, name: string) => page.locator('section', { has: heading(page, name) });

/**
 * Looks before each press, so a target that already has the focus costs none. The assertion after
 * the loop covers the result of the 40th press, and fails the test if the target was not reached
 * by then.
 */
async function tabTo(page: Page, target: Locator) {
  for (let presses = 0; presses < 40; presses++) {
    if (await target.evaluate((element) => element === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  await expect(target).toBeFocused();
}

test('a countdown passes midnight without a reload', async ({ page }) => {
  await page.clock.install({ time: '2026-06-20T23:50:00' });
  await open(page, '/fathers-day');
  await expect(hero(page)).toContainText("1 day until Father's Day Sunday, June 21");
  // Eleven minutes after 23:50 it is 00:01 on June 21, so the greeting has to replace the
  // countdown by a timer of the open page.
  await page.clock.fastForward('11:00');
  await expect(hero(page).getByText("Happy Father's Day!")).toBeVisible();
  await expect(hero(page).getByText("until Father's Day")).toBeHidden();
  await page.clock.fastForward('24:00:00');
  // Now it is June 22, 2026. The next Father's Day is June 20, 2027, two days short of a year
  // away: 365 − 2 = 363.
  await expect(hero(page)).toContainText("363 days until Father's Day Sunday, June 20");
});

for (const [path, counted] of [
  ['/easter', 'days until Easter'],
  ['/graduation', 'days until graduation season'],
  ['/teachers-day-messages', 'National Teacher Day is in'],
  ['/holiday-calendar', 'Coming up'],
] as const) {
  test(`nothing on ${path} moves when the app adds the countdown, on any day`, async ({ page }) => {
    await page.setViewportSize({ width: 375, height: 800 });
    const startApp = await holdScripts(page);
    // The build's year, so that the prerendered texts are the app's.
    await page.clock.install({ time: `${new Date().getFullYear()}-02-01T09:00:00` });
    // Tops of the first eight headings, measured once the fonts are there, since a late font would
    // move them by itself. They are relative to the window, so the page must not be scrolled
    // between two calls.
    const places = () =>
      page.locator('main :is(h1, h2, h3)').evaluateAll(async (headings) => {
        await document.fonts.ready;
        return headings.slice(0, 8).map((element) => element.getBoundingClientRect().top);
      });

    // Returns as soon as the document starts to arrive; the default would wait for the load event,
    // which held scripts can delay.
    await page.goto(path, { waitUntil: 'commit' });
    await expect(page.getByRole('heading', { name: 'You might also like' })).toBeVisible();
    // Without this, a countdown that is already in the prerendered page would make the comparison
    // meaningless.
    await expect(page.getByText(counted)).toBeHidden();
    const before = await places();
    startApp();
    await expect(page.locator('[data-prerender-snapshot]')).toHaveCount(0);
    await expect(page.getByText(counted)).toBeVisible();
    // Day 0 is February 1. Each round measures first and then moves the clock by a day, so that
    // every length of the countdown's text is tried at this width.
    for (let day = 0; day < 365; day++) {
      expect(await places()).toEqual(before);
      await page.clock.fastForward('24:00:00');
    }
  });
}

for (const [path, dated] of [
  ['/event-calendar', 'July 2026'],
  ['/quote-of-the-day', "Today's Quote: Monday, July 20, 2026"],
] as const) {
  test(`${path} never shows the day of the build in place of the reader's`, async ({ page }) => {
    const startApp = await holdScripts(page);
    await page.clock.setFixedTime('2026-07-20T09:00:00');
    await page.goto(path, { waitUntil: 'commit' });
    // Waits for the footer first, so that the headings are not counted in a half-arrived page. The
    // one heading found then leaves no room for a dated one.
    await expect(page.getByRole('contentinfo')).toBeVisible();
    await expect(page.getByRole('main').getByRole('heading')).toHaveCount(1);
    startApp();
    await expect(page.getByRole('heading', { name: dated })).toBeVisible();
  });
}

test("the teachers' page opens from six cards to all, and closes again for a category", async ({
  page,
}) => {
  await page.clock.setFixedTime('2026-05-04T09:00:00');
  await open(page, '/teachers-day-messages');
  // The lookahead refuses "1 days", which would otherwise contain the expected text.
  await expect(hero(page)).toContainText(/National Teacher Day is in 1 day(?!s)/);
  await expect(messageCards(page)).toHaveCount(6);
  await button(page, 'Show all 49 messages').press('Enter');
  await expect(messageCards(page)).toHaveCount(49);
  // Index 6 is the seventh card, the first of the new ones: a keyboard user goes on where the
  // short list ended.
  await expect(messageCards(page).nth(6).getByRole('button').first()).toBeFocused();

  await button(page, 'From a parent').click();
  await expect(page.getByRole('heading', { name: 'From a parent Messages (7)' })).toBeVisible();
  // The category has seven messages, so a closed list shows six of them and opening it adds a
  // single card.
  await expect(messageCards(page)).toHaveCount(6);
  await button(page, 'Browse top teacher messages').click();
  await expect(messageCards(page)).toHaveCount(7);
});

test('the holiday calendar is filtered by keyboard', async ({ page }) => {
  await page.clock.setFixedTime('2026-03-20T09:00:00');
  await open(page, '/holiday-calendar');
  const comingUp = section(page, 'Coming up').getByRole('listitem');
  await expect(hero(page)).toContainText('Today Nowruz');
  await expect(comingUp.nth(1)).toContainText('Eid al-FitrFri, March 20, today');
  await expectAccessible(page);

  await tabTo(page, button(page, 'Show days for the people in your life'));
  await page.keyboard.press('Space');
  await expect(page.getByRole('heading', { level: 3 })).toHaveCount(8);
  await expect(comingUp.first()).toContainText('Nowruz');
  // Valentine's Day was 34 days before March 20, so the count runs to the next one: 365 − 34 =
  // 331.
  await expect(section(page, 'February (1 holiday)')).toContainText('In 331 days');
  await tabTo(
    page,
    page.getByRole('main').getByRole('link', { name: "Valentine's Day messages", exact: true }),
  );
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/valentines-day');
});

test('the event calendar is browsed by keyboard, also after its year', async ({ page }) => {
  await page.clock.install({ time: '2026-05-09T09:00:00' });
  await open(page, '/event-calendar');
  await expect(section(page, 'Coming up next')).toContainText("Mother's DayMay 10 · Tomorrow!");
  await expect(section(page, 'May 2026').getByText('Passed')).toHaveCount(4);
  await expectAccessible(page);

  await tabTo(page, button(page, 'Show August 2026 events'));
  await page.keyboard.press('Enter');
  await tabTo(page, button(page, 'Show holidays events'));
  await page.keyboard.press('Enter');
  await expect(page.getByText('No holidays events in August.')).toBeVisible();
  await tabTo(page, button(page, 'Show all categories'));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'August 2026' })).toBeFocused();
  await expect(section(page, 'August 2026').getByRole('listitem')).toHaveCount(3);

  // Setting the time fires no timers. The minute forwarded after it does, which lets the open page
  // notice the new year.
  await page.clock.setSystemTime('2027-01-01T09:00:00');
  await page.clock.fastForward('01:00');
  await expect(section(page, 'August 2026').getByText('Passed')).toHaveCount(3);
  await expect(page.getByText('Coming up next')).toHaveCount(0);
});
