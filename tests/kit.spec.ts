/*
 * Runs shared components and the public page layout in a real browser, mostly from the keyboard
 * and by role. The component tests go through `openKit`, which puts a bundled test page into the
 * browser in place of the app, while the last group opens the site's own routes. The bundle is
 * built once per worker and shared; the page it is added to belongs to one test. A hash passed to
 * `openKit` picks the view, and the script reads it as it starts, so the URL has to be set before
 * the script is added.
 */
import type { Page } from '@playwright/test';
import tailwindcss from '@tailwindcss/vite';
import { expectAccessible } from './helpers/accessibility.ts';
import { bundle } from './helpers/bundle.ts';
import { menuItem, press } from './helpers/controls.ts';
import { test as base, expect } from './helpers/fixtures.ts';
import { holdRequests, open } from './helpers/open.ts';

/** Shared components, on a test page of their own. */
const test = base.extend<
  { openKit: (view?: string) => Promise<void> },
  { kit: { script: string; styles: string } }
>({
  kit: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires the destructuring
    async ({}, use) => use(await bundle(new URL('kit/page.tsx', import.meta.url), [tailwindcss()])),
    { scope: 'worker' },
  ],
  openKit: async ({ page, kit }, use) =>
    use(async (view = '') => {
      // Going to a URL first gives the page an origin, so that its request for `/save` resolves.
      // `setContent` then replaces the document but keeps the URL with its hash. `view` is
      // appended as it is, so it has to bring its own `#`.
      await page.goto(`/outbox.json${view}`);
      await page.setContent('<html lang="en"><title>People</title><div id="root"></div></html>');
      await page.addStyleTag({ content: kit.styles });
      // Has to come after the markup, because the script looks for `#root` as soon as it runs.
      await page.addScriptTag({ content: kit.script });
    }),
});

const more = (page: Page) => page.getByRole('button', { name: 'More actions for Grandpa Joe' });

test('a table becomes cards on a phone, and a list can keep one answer open', async ({
  page,
  openKit,
}) => {
  await openKit('#prose');
  // A row is named after its cells: the heading, then one cell per column. Role queries skip
  // hidden elements, so the count of 0 definitions below holds even if the cards are in the
  // document but not displayed.
  await expect(page.getByRole('row', { name: 'Reminds you By email Never' })).toBeVisible();
  await expect(page.getByRole('definition')).toHaveCount(0);
  await expectAccessible(page);
  await page.setViewportSize({ width: 375, height: 700 });
  await expect(page.getByRole('definition')).toHaveText(['By email', 'Never']);
  await expect(page.getByRole('table')).toBeHidden();

  // `exact` is needed because "First" would otherwise match "First answer" too.
  await page.getByText('First', { exact: true }).click();
  await page.getByText('Second', { exact: true }).click();
  await expect(page.getByText('Second answer')).toBeVisible();
  await expect(page.getByText('First answer')).toBeHidden();
});

test('suggestions start over after the last', async ({ page, openKit }) => {
  await openKit('#prose');
  await page.getByRole('button', { name: 'Next suggestion (1/2)' }).click();
  await page.getByRole('button', { name: 'Next suggestion (2/2)' }).click();
  // With two suggestions the index goes 0, 1, 0, so the label is back at 1/2. The focus has to
  // survive each change of label, or keyboard users would lose their place.
  await expect(page.getByRole('button', { name: 'Next suggestion (1/2)' })).toBeFocused();
});

test('a menu works from the keyboard', async ({ page, openKit }) => {
  await openKit();
  await more(page).focus();
  // ArrowUp on the closed menu's button opens it at the last item, and ArrowDown from there wraps
  // round to the first.
  await press(page, 'ArrowUp');
  await expect(menuItem(page, 'Move to trash')).toBeFocused();
  await press(page, 'ArrowDown');
  await expect(menuItem(page, 'Quick edit')).toBeFocused();
  await expectAccessible(page);
  await press(page, 'ArrowDown');
  await expect(menuItem(page, 'Copy')).toBeFocused(); // "Merge" is disabled.
  await press(page, 'End', 'Home');
  await expect(menuItem(page, 'Quick edit')).toBeFocused();
  await press(page, 'Escape');
  await expect(more(page)).toBeFocused();
  await expect(page.getByRole('menu')).toBeHidden();

  await press(page, 'Enter');
  await expect(menuItem(page, 'Quick edit')).toBeFocused();
  // Choosing this item shows a confirmation, so the focus must move on to its button instead of
  // returning to the one that opened the menu.
  await press(page, 'End', 'Enter');
  await expect(page.getByRole('button', { name: 'Move to trash' })).toBeFocused();
  await expectAccessible(page);
});

test('a menu stays at its button and closes on a press elsewhere', async ({ page, openKit }) => {
  // So low a window leaves too little room under the button, which makes the menu open above it.
  await page.setViewportSize({ width: 375, height: 420 });
  await openKit();
  await more(page).click();
  const menu = page.getByRole('menu');
  await expect(menu).toHaveAttribute('data-placement', 'above');
  const [button, box] = [await more(page).boundingBox(), await menu.boundingBox()];
  // The menu's lower edge must lie 4 pixels above the button: with the button at y 300 and a menu
  // 160 high, the menu starts at 136 and ends at 296. Rounding absorbs fractions of a pixel. If
  // neither had a box, 0 would be compared with -4 and fail.
  expect(Math.round((box?.y ?? 0) + (box?.height ?? 0))).toBe(Math.round((button?.y ?? 0) - 4));
  await page.getByRole('heading', { name: 'People' }).click({ position: { x: 5, y: 5 } });
  await expect(menu).toBeHidden();
  // The first click opens the menu and the second closes it.
  await more(page).dblclick();
  await expect(menu).toBeHidden();
  await expect(more(page)).toBeFocused();

  // In Safari a pressed button doesn't take the focus, but the item loses it.
  await more(page).click();
  await expect(menuItem(page, 'Quick edit')).toBeFocused();
  // Imitates that behaviour in any browser: `preventDefault` keeps the focus off the button, and
  // `blur` takes it from the item. The item must already have the focus, hence the check before.
  await more(page).evaluate((button) =>
    button.addEventListener('mousedown', (event) => {
      event.preventDefault();
      (document.activeElement as HTMLElement).blur();
    }),
  );
  // The delay separates press and release, so a menu that closes on the lost focus has time to do
  // so before the click arrives, and that click must not open it again.
  await more(page).click({ delay: 50 });
  await expect(menu).toBeHidden();
});

test('a dialog keeps the focus, and gives it back', async ({ page, openKit }) => {
  await openKit();
  await more(page).click();
  await menuItem(page, 'Quick edit').click();
  const dialog = page.getByRole('dialog', { name: 'Change this person’s name' });
  const name = dialog.getByRole('textbox', { name: 'Name' });
  await expect(name).toBeFocused(); // Past the close button.
  await expectAccessible(page);
  // The first step back goes from Name to Close, the second wraps to Save, the last control. Tab
  // then wraps the other way.
  await press(page, 'Shift+Tab', 'Shift+Tab');
  await expect(dialog.getByRole('button', { name: 'Save' })).toBeFocused();
  await press(page, 'Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();

  // Escape closes only the innermost dialog.
  await dialog.getByRole('button', { name: 'More' }).press('ArrowDown');
  await expect(menuItem(page, 'Clear')).toBeFocused();
  await press(page, 'Escape');
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(dialog).toBeVisible();
  // Works without focusing "More" again, so Escape must have given the focus back to it.
  await press(page, 'ArrowDown');
  await expect(menuItem(page, 'Clear')).toBeFocused();
  // Tab closes the menu and goes on from its button, so the next stop is Cancel.
  await press(page, 'Tab');
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(dialog.getByRole('button', { name: 'Cancel' })).toBeFocused();
  // Clicking plain text takes the focus off the controls; Escape still has to reach the dialog.
  await dialog.getByText('Reminders use the new name').click();
  await press(page, 'Escape');
  await expect(dialog).toBeHidden();
  await expect(more(page)).toBeFocused();

  // The element that opened it may be gone.
  await more(page).click();
  await menuItem(page, 'Quick edit').click();
  await expect(name).toBeFocused();
  // Without these two, "More" is the last control, so Tab out of its menu has to wrap to Close.
  for (const last of ['Cancel', 'Save']) {
    await dialog.getByRole('button', { name: last }).evaluate((button) => button.remove());
  }
  await dialog.getByRole('button', { name: 'More' }).press('ArrowDown');
  await expect(menuItem(page, 'Clear')).toBeFocused();
  await press(page, 'Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();
  // Removes the button that opened the dialog. The focus then falls back to `main`, which can take
  // it because of its `tabIndex` of -1.
  await page.locator('main [aria-haspopup="menu"]').evaluate((button) => button.remove());
  await press(page, 'Escape');
  await expect(page.getByRole('main')).toBeFocused();
});

test('a press closes a dialog only when it began beside it', async ({ page, openKit }) => {
  await openKit();
  await more(page).click();
  await menuItem(page, 'Quick edit').click();
  const dialog = page.getByRole('dialog');
  // Pressing in the field and releasing outside, as when selecting text with a sweep of the mouse,
  // makes the browser send a click to a common ancestor. Judged by that click alone, the dialog
  // would close and the typing would be lost.
  await dialog.getByRole('textbox').hover();
  await page.mouse.down();
  await page.mouse.move(5, 5);
  await page.mouse.up();
  await expect(dialog).toBeVisible();
  await page.mouse.click(5, 5);
  await expect(dialog).toBeHidden();
});

test('an action locks its dialog while it runs, and says how it ended', async ({
  page,
  openKit,
}) => {
  await openKit();
  await more(page).click();
  await menuItem(page, 'Quick edit').click();
  const dialog = page.getByRole('dialog');
  const name = dialog.getByRole('textbox', { name: 'Name' });
  await name.fill('');
  // Must be in place before Save is pressed. The request then stays open, and the dialog busy,
  // until `answer` is called.
  const answer = await holdRequests(page, '**/save');
  await dialog.getByRole('button', { name: 'Save' }).click();
  const saving = dialog.getByRole('button', { name: 'Saving…' });
  await expect(saving).toBeDisabled();
  await expect(saving).toBeFocused();
  // Has to be ignored while the action runs; the checks after `answer` need the dialog still open.
  await press(page, 'Escape');
  answer();
  await expect(name).toHaveAccessibleDescription('Please give this person a name.');
  await expect(name).toHaveAttribute('aria-invalid', 'true');
  // The button was disabled and relabelled in between, yet keeps the focus, so a second try is one
  // key press away.
  await expect(dialog.getByRole('button', { name: 'Save' })).toBeFocused();
  await name.fill('Joe');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('status')).toHaveText('Saved Joe.');
});

test('forced colors show what is chosen, and where buttons, menus and dialogs end', async ({
  page,
  openKit,
}) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await openKit();
  const chip = (name: string) => page.getByRole('button', { name });
  await chip('Friends').click();
  // Compares the chosen chip with one that isn't, as the system colors themselves differ between
  // platforms.
  const plain = await chip('Family').evaluate((other) => getComputedStyle(other).backgroundColor);
  await expect(chip('Friends')).not.toHaveCSS('background-color', plain);
  await more(page).click();
  // Forced colors drop shadows and replace background colors, so a border has to mark the edge.
  await expect(page.getByRole('menu')).toHaveCSS('border-top-width', '1px');
  await menuItem(page, 'Quick edit').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toHaveCSS('border-top-width', '1px');
  await expect(dialog.getByRole('button', { name: 'Save' })).toHaveCSS('border-top-width', '1px');
});

test.describe('the public layout', () => {
  test('has a menu for phones that works from the keyboard', async ({ page }) => {
    await page.setViewportSize({ width: 375, height: 800 });
    await open(page, '/about');
    const toggle = page.getByRole('button', { name: 'Open navigation menu' });
    await toggle.press('Enter');
    const menu = page.getByRole('navigation', { name: 'Mobile' });
    await expect(menu.getByRole('button', { name: 'Search Tivalune' })).toBeFocused();
    await expectAccessible(page);
    await press(page, 'Escape');
    await expect(menu).toBeHidden();
    await expect(toggle).toBeFocused();
    await press(page, 'Enter');
    await menu.getByRole('link', { name: 'Sign up free' }).click();
    await expect(page).toHaveURL(/\/login\?tab=signup&utm_source=header_about$/);
  });

  test('lets keyboards skip the header, and announces new pages', async ({ page }) => {
    await open(page, '/about');
    // The first Tab reaches the skip link, and Enter follows it.
    await press(page, 'Tab', 'Enter');
    await expect(page.getByRole('main')).toBeFocused();
    const announcement = page.locator('[data-route-announcer]');
    // Empty after a full page load, which screen readers announce themselves; it is filled when a
    // link changes the page without one.
    await expect(announcement).toBeEmpty();
    await page.getByRole('contentinfo').getByRole('link', { name: 'Templates' }).click();
    // Waits for the new page. The heading below is read once, without retrying, and could
    // otherwise still be the old page's.
    await expect(announcement).not.toBeEmpty();
    await expect(announcement).toHaveText(
      await page.getByRole('heading', { level: 1 }).innerText(),
    );
    const links = page.getByRole('navigation', { name: 'Main' }).getByRole('link');
    await expect(links.first()).toHaveAttribute('aria-current', 'page');
  });

  test('helps visitors on where there is no page', async ({ page }) => {
    // Gives the browser's history an entry for "Go back" to return to.
    await page.goto('/about');
    await page.goto('/blog/a/b');
    await expect(page.getByRole('heading', { name: 'Page not found' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'Wedding Wishes' })).toBeVisible();
    await expect(page.locator('meta[name=robots]')).toHaveAttribute('content', /noindex/);
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Go back' }).click();
    await expect(page).toHaveURL(/\/about$/);
  });
});
