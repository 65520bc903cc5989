/*
 * Drives the gift, party, quote and message tools at phone size, mostly by keyboard. Each test
 * opens one tool, makes a series of choices with `pressButtons`, and checks what the results, the
 * focus and the pressed states are after it. The order of the names passed is part of a test,
 * since a button may exist only after the one before it was pressed. The tests share no data, just
 * the browser settings below.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { button, clipboard, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { openTool } from './helpers/open.ts';

// The small window matters to the checks for what is in view, and the clipboard permissions let
// tests read back what a button copied.
test.use({
  timezoneId: 'America/New_York',
  locale: 'en-US',
  viewport: { width: 375, height: 700 },
  permissions: ['clipboard-read', 'clipboard-write'],
  // Chromium drops a smooth scroll that starts while another is running.
  contextOptions: { reducedMotion: 'reduce' },
});

/**
 * Strictly one after another: each press waits for its button to exist. Enter goes to the button
 * itself, so this also proves that it works without a mouse.
 */
async function pressButtons(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).press('Enter');
}

test('anniversary year, recipient and open row are independent', async ({ page }) => {
  await openTool(page, '/anniversary-gifts');
  const rows = page.getByRole('button', { name: /Anniversary: / });
  await expect(rows.first()).toContainText('Modern: Clocks · 13 ideas');
  await pressButtons(page, 'Together 💑', '10th');
  // An array asks for exactly as many rows as it has entries, so here one year is left, with its
  // ideas cut from the full list to those for the chosen recipient.
  await expect(rows).toHaveText([/10th Anniversary.* 3 ideas/]);
  await expect(heading(page, 'Together')).toBeHidden();
  await pressButtons(page, 'Show all years');
  await expect(button(page, '10th')).toBeFocused();
  // The recipient outlives the change of year: its ideas are shown, and those of another recipient
  // are not.
  await expect(heading(page, 'Together')).toBeVisible();
  await expect(heading(page, 'For Her')).toBeHidden();
  await rows.last().press('Enter');
  // One entry again means one expanded button in the whole of main, so opening the 50th must leave
  // no other row open.
  await expect(page.getByRole('main').getByRole('button', { expanded: true })).toHaveText([/50th/]);
  await expectAccessible(page, 'main');
});

test('found gifts stay until a choice changes', async ({ page }) => {
  await openTool(page, '/birthday-gift-ideas');
  await expect(button(page, 'Find gift ideas')).toBeDisabled();
  await pressButtons(page, 'Best friend', 'Find gift ideas');
  await expect(heading(page, '12 Gift Ideas Found')).toBeInViewport();
  const gifts = page.getByRole('region', { name: /Found/ }).getByRole('button');
  // Kept from before a gift is opened, to compare with the list after a second search.
  const names = await gifts.allTextContents();
  await gifts.first().press('Enter');
  // Twelve gifts less the opened one.
  await expect(page.getByText('Tap for details')).toHaveCount(11);
  await expectAccessible(page, 'main');
  await pressButtons(page, 'Find gift ideas');
  // Searching again with the same choices must give the same gifts in the same order, not a new
  // draw.
  await expect(gifts).toHaveText(names);
  const results = heading(page, '12 Gift Ideas Found');
  // Polled because the page scrolls after the press. With a precision of 0, the heading may be
  // less than half a pixel away from 96.
  await expect.poll(async () => (await results.boundingBox())?.y).toBeCloseTo(96, 0);
  await pressButtons(page, 'Birthday gifts for Dad');
  await expect(heading(page, '12 Gift Ideas Found')).toBeInViewport();
  await pressButtons(page, 'Dad');
  // A choice takes the old results away at once, since they may no longer fit it.
  await expect(gifts).toHaveCount(0);
  await expect(button(page, 'Dad')).toHaveAttribute('aria-pressed', 'true');
  await pressButtons(page, '$100+', 'Birthday gifts for Mom');
  // The shortcut for Mom changes the recipient but keeps the budget of $100+, which leaves one
  // gift. With the same budget, the shortcut for teens then finds none.
  await expect(gifts).toHaveText(['Kindle Paperwhite']);
  await pressButtons(page, 'Birthday gifts for teens');
  await expect(heading(page, 'No exact matches')).toBeVisible();
  await pressButtons(page, '↻ Start over');
  await expect(button(page, 'Find gift ideas')).toBeDisabled();
});

test('a party idea stays expanded while the filters change', async ({ page }) => {
  await openTool(page, '/birthday-party-ideas');
  await pressButtons(page, 'Splash Pad Party', '1–3 yrs', 'Outdoor', 'Free / DIY');
  // Exact, because "Showing 1 ideas" would contain this text too.
  await expect(page.getByText('Showing 1 idea', { exact: true })).toBeVisible();
  // The link belongs to the opened idea, so finding it shows that three filters later the idea is
  // still expanded.
  await expect(page.getByRole('link', { name: 'Save this birthday for free' })).toHaveAttribute(
    'href',
    /^\/login\?tab=signup&utm_source=birthday-party-ideas&.*utm_content=inline$/,
  );
  await expectAccessible(page, 'main');
  await pressButtons(page, 'Adventure');
  await expect(heading(page, 'No ideas match those filters')).toBeVisible();
  await pressButtons(page, 'Clear all filters');
  await expect(page.getByText('Showing 43 ideas')).toBeVisible();
});

test('favorite quotes survive broken storage and a reload', async ({ page }) => {
  await page.addInitScript(() => {
    // This script runs again on the reload. A plain assignment would then overwrite the favorites
    // saved meanwhile; `??=` writes the cut-off JSON just when nothing is stored.
    localStorage.tivalune_qotd_favs ??= '[3,';
  });
  await openTool(page, '/quote-of-the-day', '2026-01-01T09:00:00');
  await expect(heading(page, "Today's Quote: Thursday, January 1, 2026")).toBeVisible();
  await button(page, 'Share').first().press('Enter');
  await expect
    .poll(() => clipboard(page))
    .toMatch(
      /^"Isn't it nice.*" \(L\. M\. Montgomery\)\n\nMore daily quotes at .*\/quote-of-the-day$/,
    );
  await pressButtons(
    page,
    'Save quote by Helen Keller to favorites',
    'Save quote by Edgar Allan Poe to favorites',
  );
  // The reload makes the page read the favorites back from storage, where they must have replaced
  // the broken value.
  await page.reload();
  await expect(button(page, 'Favorites (2)')).toBeVisible();
  await pressButtons(page, 'Love (10)', 'Favorites (2)');
  await expect(button(page, 'Love (10)')).toHaveAttribute('aria-pressed', 'false');
  await expectAccessible(page, 'main');
  await pressButtons(page, 'Remove quote by Edgar Allan Poe from favorites');
  await expect(heading(page, 'No quotes found')).toBeVisible();
  await pressButtons(page, 'Favorites (1)');
  // Leaving the favorites brings back the category chosen before them.
  await expect(button(page, 'Love (10)')).toHaveAttribute('aria-pressed', 'true');
});

test('thank-you suggestions cycle, and a new occasion asks for the tone again', async ({
  page,
}) => {
  await openTool(page, '/thank-you-messages');
  await pressButtons(page, 'Funny thank you');
  await expect(page.getByText(/^"I looked up other words/)).toBeInViewport({ ratio: 1 });
  // The number in each name is the state before the press, so the third name can be found just if
  // the second press went back to the first suggestion.
  await pressButtons(
    page,
    'Next suggestion (1/2)',
    'Next suggestion (2/2)',
    'Next suggestion (1/2)',
  );
  await expectAccessible(page, 'main');
  await pressButtons(page, 'Filter for Teacher thank you messages');
  // The tone belonged to the old occasion, so the message goes until a tone is chosen for the new
  // one.
  await expect(heading(page, 'Your thank you message')).toBeHidden();
  await pressButtons(page, 'Select Funny tone for thank you message');
  await expect(button(page, 'Next suggestion (1/3)')).toBeVisible();
  await pressButtons(page, 'Start over');
  await expect(heading(page, 'Quick picks')).toBeVisible();
});

test('the wizard keeps the name on the way back, and copies the whole message', async ({
  page,
}) => {
  await openTool(page, '/what-to-write');
  const tone = 'Poetic & elegant Beautiful, literary, thoughtful';
  // The second click may land on the next step. If it chose something there, "Neighbor" would no
  // longer be on offer.
  await button(page, 'Anniversary').dblclick();
  await pressButtons(page, 'Neighbor', tone);
  await expect(heading(page, 'Almost done!')).toBeFocused();
  await expect(heading(page, 'What to Write in an Anniversary Card')).toBeVisible();
  // Markup in a name must stay text, both in the copied message and on the page.
  await page.getByLabel('Their name').fill('<b>Ann</b>');
  await pressButtons(page, '← Back', tone);
  // The name is not typed again after going back: Enter in the field sends the one that was kept,
  // which the copied message then proves.
  await page.getByLabel('Their name').press('Enter');
  await page.getByRole('button', { name: /^Copy/ }).press('Enter');
  await expect.poll(() => clipboard(page)).toMatch(/^Happy anniversary, <b>Ann<\/b>! .*🕯️$/);
  // What was copied must be the message as shown, from its first word to the closing emoji.
  await expect(page.locator('[data-message]')).toHaveText(await clipboard(page));
  await expect(page.locator('[data-message]')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Next suggestion')).toBeHidden();
  await expectAccessible(page, 'main');
  await pressButtons(page, 'Start over', 'Birthday', 'Friend', tone);
  await expect(page.getByLabel('Their name')).toBeEmpty();
  await pressButtons(page, 'Generate message', 'Next suggestion (1/3)');
  await expect(page.locator('[data-message]')).toHaveText(/^May your year unfold.*dear friend\.$/);
});
