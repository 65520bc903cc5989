/*
 * Checks the frame around the app's pages: redirects for visitors, slow loading, menus and
 * shortcuts, notices about connection and session, and enlarged text. Most tests sign up a fresh
 * user first, since the frame differs for visitors. Those that depend on timers install the page's
 * clock before signing up and then pause it or run it by hand. Focus is checked after menus and
 * dialogs open or close, as keyboard users depend on it.
 */
import { expectAccessible } from './helpers/accessibility.ts';
import { signUp } from './helpers/accounts.ts';
import { button, menuItem, press } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { holdScripts } from './helpers/open.ts';

test('visitors log in first, or see the website’s own page where there is none', async ({
  page,
}) => {
  // Each path is paired with the whole address expected after it. /dashboard comes back as /home,
  // so the return address names the page it stands for, with the slash encoded as %2F.
  for (const [path, end] of [
    ['/profile', '/login?returnTo=%2Fprofile'],
    ['/dashboard', '/login?returnTo=%2Fhome'],
    ['/email-test', '/login?returnTo=%2Femail-test'],
  ] as const) {
    await page.goto(path);
    await expect(page).toHaveURL(end);
  }
  await page.goto('/no-such-page');
  await expect(page.getByRole('heading', { name: 'Page not found' })).toBeVisible();
  const signUpLink = page.getByRole('banner').getByRole('link', { name: 'Sign up free' });
  await expect(signUpLink).toHaveAttribute('href', /utm_source=header_not_found$/);
  await expect(page.getByRole('contentinfo')).toContainText('Free tools');
});

test('a screen whose code comes slowly shows that it is loading, and offers a reload', async ({
  page,
}) => {
  await page.clock.install();
  await signUp(page);
  await page.goto('/home');
  // Held back only after the home page has loaded. The code for People then stays away until
  // release() is called.
  const release = await holdScripts(page, 'ContactsPage-*');
  const people = page.getByRole('link', { name: 'People' });
  const loading = page.getByText('Loading Tivalune...');
  // The link is pressed in the moment in which the page before has appeared.
  await page.evaluate(() => {
    // An observer inside the page reacts as soon as the heading changes, sooner than a click sent
    // from the test could. It disconnects before clicking, so the changes that follow do not make
    // it click again.
    new MutationObserver((_, observer) => {
      if (document.querySelector('h1')?.textContent !== 'Dates') return;
      observer.disconnect();
      document.querySelector<HTMLElement>('a[href="/contacts"]')?.click();
    }).observe(document.body, { childList: true, subtree: true });
  });
  await page.getByRole('link', { name: 'Dates', exact: true }).click();
  const reload = page.getByRole('button', { name: 'Reload page' });
  await expect(loading).toBeVisible();
  // The clock can only be paused at a later time, hence the ten seconds ahead. With timers
  // stopped, the loading text must vanish through the navigation alone.
  await expect(reload).toBeVisible();
  // Back needs no timer: none checks the page any more once the code is there.
  await page.clock.pauseAt(Date.now() + 10_000);
  await page.goBack();
  await expect(loading).toBeHidden();
  // Timers run again for the second attempt. This time the code is released, and the page must
  // appear without a reload.
  await page.clock.resume();
  await people.click();
  await expect(loading).toBeVisible();
  release();
  await expect(page.getByRole('heading', { level: 1, name: 'People' })).toBeVisible();
  await expect(reload).toBeHidden();
});

test('the whole frame works from the keyboard', async ({ page }) => {
  await signUp(page);
  const avatar = page.getByRole('button', { name: 'Open account menu' });
  // ArrowUp opens the menu at its last item. ArrowDown then wraps round to the first.
  await avatar.press('ArrowUp');
  await expect(menuItem(page, 'Log out')).toBeFocused();
  await press(page, 'ArrowDown');
  await expect(menuItem(page, 'Account')).toBeFocused();
  await expectAccessible(page);
  await press(page, 'Escape');
  await expect(avatar).toBeFocused();
  await expect(page.getByRole('menu')).toBeHidden();
  // Enter opens the menu at the first item, ArrowDown moves to the second, and Enter follows it.
  await press(page, 'Enter', 'ArrowDown', 'Enter');
  await expect(page).toHaveURL('/account?tab=notifications');

  await press(page, 'Control+Shift+C');
  await expect(page).toHaveURL('/contacts');
  const links = page.getByRole('navigation', { name: 'Main' }).getByRole('link');
  // A list of texts demands exactly these links in this order, so index 2 below is People.
  await expect(links).toHaveText(['Dashboard', 'Dates', 'People', 'Invite', 'Mac app', 'Account']);
  await expect(links.nth(2)).toHaveAttribute('aria-current', 'page');
  // Only verified users are offered another app.
  await expect(page.getByRole('contentinfo').getByRole('link')).toHaveText([
    'Terms',
    'Privacy',
    'Contact',
  ]);

  await page.setViewportSize({ width: 375, height: 700 });
  // The page is scrolled first, because opening a menu or returning focus to its button could make
  // it jump. It must still be at 400 after each menu closes.
  await page.evaluate(() => window.scrollTo(0, 400));
  for (const menu of ['account', 'navigation']) {
    const opener = page.getByRole('button', { name: `Open ${menu} menu` });
    await opener.dispatchEvent('click'); // A click would first scroll the page itself.
    await press(page, 'Escape');
    await expect(opener).toBeFocused();
    expect(await page.evaluate(() => window.scrollY)).toBe(400);
  }

  await page.getByRole('button', { name: 'Open navigation menu' }).press('Enter');
  const panel = page.getByRole('navigation', { name: 'Mobile' });
  await expect(panel.getByRole('link', { name: 'Dashboard' })).toBeFocused();
  await panel.getByRole('button', { name: 'Log out' }).press('Enter');
  await expect(page).toHaveURL('/');
});

test('a lost connection shows a notice, and a lost session a dialog', async ({ page }) => {
  // Lets the test run out the five seconds of the notice below without waiting for them.
  await page.clock.install();
  await signUp(page);
  await expect(page.getByLabel('Name')).toBeVisible();
  const offline = page.getByText('You are offline.');
  const back = page.getByText('You are back online.');
  await page.context().setOffline(true);
  await expect(offline).toBeVisible();
  await page.context().setOffline(false);
  await expect(back).toBeVisible();
  await expect(offline).toBeHidden();
  await page.clock.runFor(5000);
  await expect(back).toBeHidden();

  // The rejection must stay unhandled for the page to notice it. The braces matter: returning the
  // promise would make evaluate fail in the test instead.
  const refuse = (message: string) =>
    page.evaluate((text) => {
      Promise.reject(new Error(text));
    }, message);
  const dialog = page.getByRole('dialog', { name: 'Session ended' });
  await refuse('auth/network-request-failed');
  // A failed network request is no lost session. Running the clock for a second gives a wrongly
  // opened dialog the chance to show before the check.
  await page.clock.runFor(1000);
  await expect(dialog).toBeHidden();
  await refuse('UNAUTHENTICATED');
  await expect(dialog.getByRole('button', { name: 'Not now' })).toBeFocused();
  await press(page, 'Escape');
  await expect(dialog).toBeHidden();
  // Having closed the dialog once must not silence it, so a later refusal opens it again.
  await refuse('Missing or insufficient permissions.');
  await dialog.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL('/login');
  await expect(page.getByText(/session (has )?(ended|expired)/i)).toBeVisible();
});

test('the menus of a phone stay within reach when it enlarges the text', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 700 });
  await signUp(page);
  for (const path of ['/home', '/faq']) {
    // Loading the second page also drops the font size set on the first.
    await page.goto(path);
    for (const fontSize of ['125%', '150%', '200%']) {
      await page.evaluate((size) => {
        document.documentElement.style.fontSize = size;
      }, fontSize);
      // At 200% the usual 16-pixel text becomes 32 pixels in a window 320 wide. The ratio of 1
      // demands that no edge of the button is cut off.
      await expect(button(page, 'Open navigation menu')).toBeInViewport({ ratio: 1 });
    }
  }
});
