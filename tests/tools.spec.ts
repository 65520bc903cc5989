/*
 * Opens the tool pages at a fixed local time in a phone-sized window, enters values mostly from
 * the keyboard, and checks what the page shows and where focus lands. The tests for calculators
 * and lookups read one status region named "Result", and expectResult adds checks of its position
 * and accessibility. Dates in the assertions are worked out from the time given to openTool, so
 * changing that time changes the expected numbers. Where a test moves the clock on, the page has
 * to update without new input.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { button } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { openTool } from './helpers/open.ts';

// The time zone decides which calendar day the page sees, and the tests near midnight depend on
// it. The locale puts the month first in typed dates, so 01042026 is January 4.
test.use({
  timezoneId: 'America/New_York',
  locale: 'en-US',
  viewport: { width: 375, height: 700 },
});

const result = (page: Page) => page.getByRole('status', { name: 'Result' });

/**
 * Text alone is not enough: at least 90% of the result must also be inside the 700-pixel-high
 * window, so a result left below the fold fails. A pattern is matched against the raw text, where
 * neighbouring elements can run together without a space, as in "00 Days00 Hours".
 */
async function expectResult(page: Page, text: RegExp) {
  await expect(result(page)).toContainText(text);
  await expect(result(page)).toBeInViewport({ ratio: 0.9 });
  await expectAccessible(page, 'main');
}

test('someone born on February 29 turns a year older on February 28', async ({ page }) => {
  await openTool(page, '/age-calculator');
  await page.getByLabel('Enter your date of birth').pressSequentially('02292000');
  // From February 29, 2000, 25 years and 11 months lead to January 29, 2026, and 30 more days to
  // February 28. The calendar count is thus still short of 26 years, while the birthday message
  // already says 26.
  await expectResult(page, /25 years.*11 months and 30 days/);
  await expect(page.getByText("You're turning 26 today!")).toBeVisible();
  await expect(page.getByText('Tuesday (Leap Year!)')).toBeVisible();
  await page.getByLabel('Enter your date of birth').fill('2025-01-27');
  // January 27, 2025 plus one year and one month is February 27, 2026, which leaves one day. The
  // closing \b rejects "1 days".
  await expect(result(page)).toContainText(/1 year\s*1 month and 1 day\b/);
});

test('a countdown turns into the birthday at midnight', async ({ page }) => {
  await openTool(page, '/birthday-countdown', '2026-02-28T23:50:00');
  // The spaces around the name must be gone in the texts expected below.
  await page.getByLabel('Name (optional)').fill(' Ann ');
  const birthday = page.getByLabel('Birthday *');
  // A year can pass through values such as 0002 while it is being typed. The field then holds a
  // complete date, but even Enter must not give a result for it.
  await birthday.fill('0002-03-01');
  await birthday.press('Enter');
  await expect(result(page)).not.toContainText('birthday');
  await birthday.fill('1990-03-01');
  // Starting at 23:50 leaves just under ten minutes, and the clock keeps running, so only the
  // first digit of the minutes is fixed.
  await expectResult(page, /Ann's birthday is in...00 Days00 Hours 0\d Minutes/);
  await expect(page.getByText('Falls on Sunday, March 1, 2026, turning 36')).toBeVisible();
  // Ten minutes carry the page past midnight into March 1. The 24 hours further down end that day,
  // and the countdown to the next year begins.
  await page.clock.fastForward('10:00');
  await expect(result(page)).toContainText('Happy Birthday, Ann!');
  await expect(page.getByText('Birthday Progress')).toBeHidden();
  await page.clock.fastForward('24:00:00');
  await expect(result(page)).toContainText("Ann's birthday is in...");
});

test('the days until a date and until the holidays are counted', async ({ page }) => {
  await openTool(page, '/days-until-calculator', '2025-12-25T09:00:00');
  await page.getByLabel('Target date').pressSequentially('01042026');
  // Six days remain in December after the 25th, and four follow in January. Ten days of 86,400
  // seconds give the 864,000 below.
  await expectResult(page, /Your date: Sunday, January 4, 2026\s*10 days$/);
  await expect(page.getByText('864,000')).toBeVisible();
  await page.getByLabel('Target date').fill('2025-12-24');
  await expect(result(page)).toContainText('1 day ago');
  await page.getByLabel('Target date').fill('0202-12-24');
  await expect(result(page)).not.toContainText('Your date');
  const holidays = page.locator('section', { hasText: 'Popular holiday' }).getByRole('listitem');
  // The two patterns must match items in this order: Christmas is the current day, and January 1
  // is seven days later.
  await expect(holidays).toContainText([/Christmas.*Today/, /New Year.*7 days Within a week/]);
  await button(page, 'Show all 12 holidays →').press('Enter');
  // The index counts from zero, so focus moves to the seventh holiday.
  await expect(holidays.nth(6)).toBeFocused();
  // Seen from December 25, Thanksgiving is eleven months away, so it comes last when the list runs
  // by next occurrence.
  await expect(holidays.last()).toContainText('Thanksgiving');

  // The date before this one gave no result, so a valid one is needed to see the count grow from
  // one day to two overnight.
  await page.getByLabel('Target date').fill('2025-12-24');
  await page.clock.fastForward('24:00:00');
  await expect(result(page)).toContainText('2 days ago');
});

test('time together is shown until the date changes', async ({ page }) => {
  await openTool(page, '/relationship-calculator');
  const start = page.getByLabel('When did your love story begin?');
  await start.fill('2025-02-28');
  await page.getByLabel("Your partner's name").fill('Sam');
  await page.keyboard.press('Enter');
  await expectResult(page, /You & Sam have been together for1 Year 0 Months 0 Days/);
  await expect(page.getByText('Year 1: Paper')).toBeVisible();
  // March 1 is the day after the page's current date. A start in the future must clear the old
  // result and block the button.
  await start.fill('2026-03-01');
  await expect(page.getByText('Milestone Timeline')).toBeHidden();
  await expect(button(page, 'Calculate time together')).toBeDisabled();
});

test('a name is looked up, and the way back leads to its place in the list', async ({ page }) => {
  await openTool(page, '/name-meaning');
  await page.getByLabel('Search for a name').fill('ella');
  // Stella has "ella" at its end, so a search by first letters alone would miss it.
  await expect(page.getByText('2 names found')).toBeVisible();
  await button(page, 'Stella').press('Enter');
  await expectResult(page, /Stella"Star"/);
  await button(page, '← Browse more names').press('Enter');
  // The list was replaced by the details, so focus has to be put back for a keyboard user to go on
  // from the same name.
  await expect(button(page, 'Stella')).toBeFocused();
});

test('a random baby name is drawn among the favorites', async ({ page }) => {
  await openTool(page, '/baby-names');
  await button(page, 'Add to favorites: Wren').press('Enter');
  // Adding a favorite must not also open the details of that name.
  await expect(page.getByText('Personality Traits', { exact: true })).toBeHidden();
  // With a single favorite listed, the random draw can have just one outcome.
  await button(page, 'Favorites (1)').press('Enter');
  await button(page, 'Random').press('Enter');
  await expect(button(page, 'Wren ♀')).toBeFocused();
  await page.getByRole('link', { name: "Never forget Wren's birthday" }).click();
  await expect(page).toHaveURL(/login\?tab=signup&utm_source=baby_names/);
});

test('two signs are matched, and the next pairing starts empty', async ({ page }) => {
  await openTool(page, '/zodiac-compatibility');
  const pick = (group: string, name: string) =>
    page.getByRole('group', { name: group }).getByRole('button', { name });
  await pick('YOUR SIGN', 'Taurus').press('Space');
  await pick('THEIR SIGN', 'Aries').press('Space');
  await button(page, 'Check Taurus & Aries compatibility').press('Enter');
  await expectResult(page, /57%.*Challenging/);
  await expect(page).toHaveTitle('Taurus & Aries Compatibility: 57% Match | Tivalune');
  await button(page, '← Try another pairing').press('Enter');
  // Focus lands on Aries, not on the Taurus chosen before, and the disabled button shows that both
  // choices are gone.
  await expect(pick('YOUR SIGN', 'Aries')).toBeFocused();
  await expect(button(page, 'Select both signs to check compatibility')).toBeDisabled();
});

test('a sign is found by its day, or chosen from the list', async ({ page }) => {
  await openTool(page, '/zodiac-sign');
  const day = page.getByLabel('Day', { exact: true });
  // Day 31 is chosen before the month, which makes February 31 possible in the form. The 29th is
  // accepted, as no year is asked for.
  await day.selectOption('31');
  await page.getByLabel('Month', { exact: true }).selectOption('February');
  await expect(button(page, 'Find my zodiac sign')).toBeDisabled();
  await day.selectOption('29');
  await day.press('Enter');
  await expectResult(page, /You are a Pisces!/);
  await button(page, 'Aquarius').press('Enter');
  await expectResult(page, /You are an Aquarius!/);
  await expect(page.getByText('Famous Aquarians')).toBeVisible();
  // Choosing a sign from the list also changes the day field, here from 29 to 20.
  await expect(day).toHaveValue('20');
});

test('a signature survives broken storage and markup in a name', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Storage belongs to an origin, so some page of the site must be loaded before the broken value
  // can be written. It is cut off JSON, which fails to parse.
  await page.goto('/outbox.json');
  await page.evaluate(() => localStorage.setItem('tivalune_signature_settings', '{"userInfo":'));
  await openTool(page, '/email-signature');
  const name = '<img src=x onerror=alert(1)>';
  await page.getByLabel('Full name').fill(name);
  await page.getByRole('radio', { name: 'Professional Corporate' }).press('Space');
  // After a reload the name and the template can only come from what was saved, so the broken
  // value must have been replaced.
  await page.reload();
  const preview = page.getByRole('region', { name: 'Preview' });
  await expect(preview).toContainText(`${name} Powered by Tivalune`);
  // If the name were inserted as markup, an image element would exist here.
  await expect(preview.locator('img')).toHaveCount(0);
  await button(page, 'Copy signature').press('Enter');
  await expect(button(page, 'Copied!')).toBeVisible();
  // The copied HTML is checked apart from the preview, because it must carry the name in escaped
  // form itself. An empty clipboard gives undefined, which fails the check.
  const html = await page.evaluate(async () => {
    const [item] = await navigator.clipboard.read();
    return (await item?.getType('text/html'))?.text();
  });
  expect(html).toContain('&lt;img src=x');
});

test('the directory is searched and leads to a tool', async ({ page }) => {
  await openTool(page, '/free-tools');
  await page.getByLabel('Search free tools').fill('calc age');
  await button(page, 'Clear search').press('Enter');
  // Typing goes to whatever has focus, so this works only if clearing the search returns focus to
  // the field.
  await page.keyboard.type('age calc');
  await page.getByRole('link', { name: 'Calculate an age' }).press('Enter');
  await expect(page).toHaveTitle('Age Calculator: How Old Am I? | Tivalune');
});
