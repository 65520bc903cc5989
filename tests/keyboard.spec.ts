/*
 * Checks what a keyboard or screen reader user meets: the focus is never covered, it goes
 * somewhere useful when its button disappears, and a held or repeated Enter does no harm.
 * `focusInSight` measures the focused element, and `hiddenStops` applies it to each stop on a walk
 * through the page. Tests that need people create them through the backend with `call` before they
 * log in, so that the page loads with them. The last test records what live regions say instead.
 */
import type { Page } from '@playwright/test';
import { logInTo, mailedLink, newAccount, signUp } from './helpers/accounts.ts';
import { button, choose, press } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';

/**
 * The type of a list that exists just in the last test, where a script puts it on the window
 * before the page's own code runs.
 */
declare global {
  interface Window {
    said: string[];
  }
}

/** How much of the focused element can be seen, by three points of it; undefined without a focus. */
const focusInSight = (page: Page) =>
  page.evaluate(() => {
    const focused = document.activeElement;
    // The body is the active element when nothing has the focus. `hiddenStops` takes the undefined
    // as the end of its walk.
    if (!focused || focused === document.body) return;
    const { left, top, width, height } = focused.getBoundingClientRect();
    // Three points down the middle of the element. With a top of 100 and a height of 40 they are
    // at 104, 120 and 136; a bar that starts at 130 would hide the last, which leaves 2.
    const hits = [0.1, 0.5, 0.9].map((part) =>
      document.elementFromPoint(left + width / 2, top + height * part),
    );
    const name = focused.getAttribute('aria-label') ?? focused.textContent;
    // A hit on a child counts as the element. Outside the window there is no hit but null, which
    // `contains` answers with false.
    return { name, points: hits.filter((hit) => focused.contains(hit)).length };
  });

/** Presses a key until the focus has left the page. Returns what had it without being seen. */
async function hiddenStops(page: Page, key: 'Tab' | 'Shift+Tab') {
  const hidden: string[] = [];
  let stops = 0;
  for (;;) {
    await press(page, key);
    const focused = await focusInSight(page);
    if (!focused) break;
    stops++;
    // Just an element with none of its points in sight is reported; a partly covered one passes
    // here. Tests that want it whole ask for 3 points.
    if (focused.points === 0) hidden.push(focused.name);
  }
  // An empty result would also come from a walk that ended at once, so the walk must have had more
  // than ten stops.
  expect(stops).toBeGreaterThan(10);
  return hidden;
}

for (const [path, width, height] of [
  ['/age-calculator', 1280, 720],
  ['/messages', 375, 667],
  ['/compare/google-calendar', 640, 512],
] as const) {
  test(`nothing covers the focus on ${path} at ${width} × ${height}`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await open(page, path);
    expect(await hiddenStops(page, 'Tab')).toEqual([]);
    // Goes back from where the first walk left the page, since bars at the top can hide what bars
    // at the bottom do not.
    expect(await hiddenStops(page, 'Shift+Tab')).toEqual([]);
  });
}

test('the bar for selected people covers neither the focus nor Undo', async ({ page, request }) => {
  await page.setViewportSize({ width: 375, height: 667 });
  const { email, call } = await newAccount(request);
  for (const name of ['Ann', 'Ben', 'Cleo', 'Dan']) {
    await call('createContact', { name, eventDate: '1985-03-06' });
  }
  await logInTo(page, email, '/contacts');
  // Done before the selection starts, so that Undo and the bar for selected people are on the page
  // together.
  await choose(page, 'Ann', 'Move to trash');
  await button(page, 'Move to trash').click();
  await page.locator('#select-people').click();
  await page.getByLabel('Select Ben').focus();
  await press(page, 'Space');
  expect(await focusInSight(page)).toMatchObject({ points: 3 });
  for (const name of ['Undo', 'Reminders', 'Note']) {
    await button(page, name).focus();
    expect(await focusInSight(page)).toMatchObject({ name, points: 3 });
  }
  // Opens more of the bar before both walks, as a taller bar could cover more.
  await button(page, 'Other').press('Enter');
  expect(await hiddenStops(page, 'Tab')).toEqual([]);
  expect(await hiddenStops(page, 'Shift+Tab')).toEqual([]);
});

test('nothing sticks in a low window, as at 400% zoom', async ({ page, request }) => {
  // A window of 1280 × 1024 at 400% zoom has 320 × 256 CSS pixels.
  await page.setViewportSize({ width: 320, height: 256 });
  await open(page, '/compare/google-calendar');
  await page.mouse.wheel(0, 900);
  const prompt = page.getByRole('complementary', { name: 'Sign up prompt' });
  // The prompt must exist first. Otherwise one that has not been rendered yet would pass as being
  // out of view.
  await expect(prompt).toBeAttached();
  await expect(prompt).not.toBeInViewport();
  await expect(page.getByRole('banner')).not.toBeInViewport();

  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await logInTo(page, email, '/events');
  await button(page, /^Edit/).click();
  await expect(page.getByRole('textbox', { name: 'Name of the date' })).toBeInViewport({
    ratio: 1,
  });
  // The button stays below in the flow of the page; stuck to the window, it would take room from
  // the field.
  await expect(button(page, 'Save changes')).not.toBeInViewport();
});

test('the focus stays in sight when something opens in a low window', async ({ page, request }) => {
  await page.setViewportSize({ width: 320, height: 256 });
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', email: 'ann@example.com', eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await button(page, 'Ann').press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused(); // Its first link is further down.
  await press(page, 'Escape');
  await page.locator('#select-people').press('Enter');
  await page.getByLabel('Select Ann').press('Space');
  await button(page, 'Reminders').press('Enter');
  await expect(button(page, 'Update reminders')).toBeVisible();
  // The options that opened must not push the button that opened them out of sight.
  expect(await focusInSight(page)).toMatchObject({ name: 'Reminders', points: 3 });
});

test('the menu for narrow screens closes when the focus moves on', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 667 });
  await open(page, '/about');
  await button(page, 'Open navigation menu').press('Enter');
  const menu = page.getByRole('navigation', { name: 'Mobile' });
  await menu.getByRole('link').last().focus();
  await press(page, 'Tab');
  await expect(menu).toBeHidden();
});

test('a pressed button works once, and keeps the focus or hands it on', async ({
  page,
  request,
}) => {
  const email = await signUp(page);
  // Waits for the mail of the sign-up, so that the link requested below comes too soon after it
  // and is refused.
  await mailedLink(request, email, '/verify-email'); // Signing up sends one as well.
  // Holds the request back until `release` is called, which keeps the button in its sending state
  // for the second Enter.
  const { promise: answer, resolve: release } = Promise.withResolvers<void>();
  let requests = 0;
  await page.route('**/sendAuthVerificationEmail', async (route) => {
    requests++;
    await answer;
    await route.continue();
  });
  // Matches both labels, so the locator still finds the button when its text changes.
  const resend = button(page, /^(Resend link|Sending)/);
  await resend.press('Enter');
  await expect(resend).toBeDisabled();
  await press(page, 'Enter');
  release();
  await expect(page.getByText('We sent a link less than 2 minutes ago.')).toBeVisible();
  await expect(resend).toBeFocused();
  // The second Enter came while the button was disabled and must not have caused a request.
  expect(requests).toBe(1);
});

test('a button that goes when it is pressed hands the focus on', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await button(page, 'Edit').press('Enter');
  await button(page, 'Cancel').press('Enter');
  // Edit and Cancel are both gone by now, so the focus goes to a button of the same person that
  // remains.
  await expect(button(page, /^More actions for/)).toBeFocused();
  await page.goto('/events');
  await button(page, 'Add a date').press('Enter');
  // Each of the two buttons replaces the other, so the focus moves to the date field, which exists
  // in both forms.
  for (const name of ['Switch to calendar picker', 'Type the date instead']) {
    await button(page, name).press('Enter');
    await expect(page.getByLabel('Date', { exact: true })).toBeFocused();
  }
});

test('Enter held down asks before it deletes, and no more', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await button(page, 'Edit').click();
  await button(page, 'Delete person').focus();
  // Enter acts on the way down, so Confirm has the focus while the key is still held.
  await page.keyboard.down('Enter');
  await expect(button(page, 'Confirm')).toBeFocused();
  // A second `down` without an `up` counts as a repeat. If repeats worked as presses, this one
  // would confirm the deletion.
  await page.keyboard.down('Enter'); // As the keyboard repeats it.
  await page.keyboard.up('Enter');
  await expect(button(page, 'Confirm')).toBeEnabled();
  // A new press after the key was let go is a real answer, and deletes.
  await press(page, 'Enter');
  await expect(button(page, 'Ann')).toBeHidden();
});

test('Enter pressed twice in the trash deletes nobody, and restores one person', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  const names = ['Ann', 'Ben'];
  for (const name of names) await call('createContact', { name, eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  for (const name of names) {
    await choose(page, name, 'Move to trash');
    await button(page, 'Move to trash').press('Enter');
    // Each person must be in the trash before the next one is moved there.
    await button(page, `Restore ${name}`).waitFor();
  }
  for (const name of ['Delete forever: Ann', 'Empty trash']) {
    await button(page, name).focus();
    // The second Enter must not answer the question that the first one raised.
    await press(page, 'Enter', 'Enter');
    await expect(button(page, name)).toBeFocused();
  }
  await button(page, 'Restore Ann').press('Enter');
  // Ben has the focus as the next person in the list, which also shows that neither double press
  // deleted anyone.
  await expect(page.locator('p:focus')).toHaveText('Ben');
});

test('Escape closes a dialog also while it saves', async ({ page, context, request }) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await button(page, 'Ann').click();
  await page.getByRole('textbox', { name: 'Notes' }).fill('Likes tea');
  // After the page has loaded, so that just the saving cannot finish and Escape arrives while it
  // is under way.
  await context.setOffline(true);
  await button(page, 'Save').press('Enter');
  await press(page, 'Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Ann')).toBeFocused();
});

test('a dismissed bar gives the focus back', async ({ page }) => {
  await open(page, '/age-calculator');
  const dismiss = page.getByRole('complementary', { name: 'Sign up prompt' }).getByRole('button');
  // The bar appears after some scrolling. The short timeout inside makes each failed try scroll
  // further instead of waiting.
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(dismiss).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.getByRole('contentinfo').getByRole('link').last().focus();
  await press(page, 'Tab', 'Tab');
  await expect(dismiss).toBeFocused();
  await press(page, 'Enter');
  // The bar took the focused button with it, so the focus returns to the last link before it.
  await expect(page.getByRole('contentinfo').getByRole('link').last()).toBeFocused();
});

test('search results, selections and written messages are read out', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  for (const name of ['Ann', 'Anton', 'Ben']) {
    await call('createContact', { name, eventDate: '1985-03-06' });
  }
  /** Everything that live regions have said so far. */
  const said = () => page.evaluate(() => window.said);
  // Has to be added before the log-in opens a page. It runs in each new document, so `said` starts
  // empty after every navigation.
  await page.addInitScript(() => {
    window.said = [];
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        // When text changes in place, the target is a text node, which has no `closest`; its
        // parent has.
        const element = target instanceof Element ? target : target.parentElement;
        const region = element?.closest('[role="status"], [role="alert"], [aria-live]');
        // Records the region's whole text for each change, so a sentence that is announced twice
        // also appears twice.
        if (region?.textContent) window.said.push(region.textContent);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
  });
  await logInTo(page, email, '/contacts');
  await page.getByLabel('Search people').pressSequentially('ann');
  await expect.poll(said).toContain('1 person found');
  await page.locator('#select-people').click();
  await page.getByLabel('Select Ann').check();
  await expect.poll(said).toContain('1 selected');
  const heard = await said();
  // On the way to "ann", "a" and "an" match both Ann and Anton. Two entries in all mean that the
  // interim counts stayed silent and nothing was repeated.
  expect(heard.filter((text) => /found|selected/.test(text))).toEqual([
    '1 person found',
    '1 selected',
  ]);

  await page.goto('/events');
  await page.getByLabel('Search dates').pressSequentially('an');
  // Ann and Anton match, out of the three people with a date each.
  await expect.poll(said).toContain('2 of 3 dates found');

  await open(page, '/greeting-generator');
  await page.getByLabel('Their name').fill('Annika');
  await press(page, 'Enter'); // The focus stays in the field.
  await expect.poll(said).toContainEqual(expect.stringContaining('Annika'));
});
