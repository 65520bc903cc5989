import AxeBuilder from '@axe-core/playwright';
import type { APIRequestContext, Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const password = 'birthdays';
const welcome = /\/home\?welcome=1&source=post_signup_activation$/;
/** An account of the last minutes is still welcomed when it logs in. */
const home = /\/home(\?welcome=1&source=post_signup_activation)?$/;

let accounts = 0;
const newEmail = () => `ruth${Date.now()}.${accounts++}@example.com`;

async function fillIn(page: Page, email: string, typedPassword = password) {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(typedPassword);
}

async function signUp(page: Page, email: string) {
  await page.goto('/signup');
  await fillIn(page, email);
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page).toHaveURL(welcome);
}

async function logIn(page: Page, email: string, typedPassword = password) {
  await fillIn(page, email, typedPassword);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
}

async function logOut(page: Page) {
  await page.getByRole('button', { name: 'Open account menu' }).click();
  await page.getByRole('menuitem', { name: 'Log out' }).click();
}

/** The address in the newest mail to somebody, such as the one that verifies their address. */
async function mailedLink(request: APIRequestContext, email: string, path: string) {
  const link = new RegExp(`${path}\\?[^\\s"<]+`);
  let found = '';
  await expect(async () => {
    const mails: { to: string; text: string }[] = await (await request.get('/outbox.json')).json();
    found = mails.find((mail) => mail.to === email && link.test(mail.text))?.text ?? '';
    expect(found).toMatch(link);
  }).toPass();
  return link.exec(found)?.[0] ?? '';
}

test('a guest logs in and goes on to the page they wanted', async ({ page, browser, baseURL }) => {
  const email = newEmail();
  const elsewhere = await browser.newPage({ baseURL });
  await signUp(elsewhere, email);

  await page.goto('/events?occasion=x1');
  await expect(page).toHaveURL('/login?returnTo=%2Fevents%3Foccasion%3Dx1');
  await expect(page.getByText('Log in to continue to your dates.')).toBeVisible();
  await expect(page.getByLabel('Email address')).toBeFocused();
  await logIn(page, email, 'something else');
  await expect(page.getByRole('alert')).toContainText("That email and password don't match.");
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await logIn(page, email);
  await expect(page).toHaveURL(/\/events(\?occasion=x1)?$/); // The screen may be done with it.

  // Whoever is signed in isn't asked again, and is never sent away from this site.
  for (const returnTo of ['//evil.example', '/\\evil.example', '/%6Cogin']) {
    await page.goto(`/login?returnTo=${encodeURIComponent(returnTo)}`);
    await expect(page).toHaveURL(home);
  }
});

test('five wrong passwords hold back the right one for a quarter of an hour', async ({
  page,
  browser,
  baseURL,
}) => {
  const email = newEmail();
  await signUp(await browser.newPage({ baseURL }), email);
  await page.clock.install();
  await page.goto('/login');
  const button = page.getByRole('button', { name: 'Log in', exact: true });
  for (let tries = 1; tries <= 5; tries++) {
    await logIn(page, email, `wrong ${tries}`);
    await expect(page.getByRole('alert')).toContainText("don't match");
    await expect(button).toBeEnabled();
  }
  let requests = 0;
  await page.route(/signInWithPassword/, (route) => {
    requests++;
    return route.continue();
  });
  await logIn(page, email);
  await expect(page.getByRole('alert')).toHaveText(
    'Too many tries to log in. Please try again later or reset your password.',
  );
  expect(requests).toBe(0);
  await page.clock.fastForward('15:01');
  await logIn(page, email);
  await expect(page).toHaveURL(home);
});

for (const { held, ends } of [
  { held: 3, ends: 'by itself' },
  { held: 4, ends: 'with a second press on Sign up' },
]) {
  test(`a sign-up whose answer gets lost ends ${ends}`, async ({ page, request }) => {
    await page.clock.install();
    await page.goto('/signup');
    await fillIn(page, newEmail());
    const path = 'accounts:signUp';
    await request.post('/test/delay', { data: { path, ms: 20_000, times: held } });
    let tries = 0;
    page.on('request', (sent) => {
      if (sent.url().includes(path) && sent.method() === 'POST') tries++;
    });
    const signUpButton = page.getByRole('button', { name: 'Sign up' });
    await signUpButton.click();
    await expect.poll(() => tries).toBe(1);

    await page.clock.runFor(15_000);
    await expect(page.getByText('Still creating your account.')).toBeVisible();
    // The SDK gives up after half a minute; then the app asks again.
    await page.clock.runFor(16_000);
    await expect.poll(() => tries).toBe(2);
    await page.clock.runFor(30_000);
    await expect(page.getByRole('alert')).toContainText('Your account may already be created');
    await expect.poll(() => tries).toBe(3);
    await page.clock.runFor(31_000);
    await expect.poll(() => tries).toBe(4);
    if (held === 4) {
      await page.clock.runFor(31_000);
      await signUpButton.click();
    }
    await expect(page).toHaveURL(welcome);
  });
}

test('a slow log-in says so, and leaves the screen when it succeeds after all', async ({
  page,
  request,
}) => {
  const email = newEmail();
  await signUp(page, email);
  await logOut(page);
  await page.clock.install();
  await page.goto('/login');
  const path = 'accounts:signInWithPassword';
  await request.post('/test/delay', { data: { path, ms: 3000 } });
  const sent = page.waitForRequest((asked) => asked.url().includes(path));
  await logIn(page, email);
  await sent;
  await page.clock.runFor(15_000);
  await expect(page.getByRole('alert')).toContainText('Email login did not finish.');
  await expect(page).toHaveURL(home);
});

test('a session that nobody confirms can be asked for again', async ({ page, request }) => {
  await signUp(page, newEmail());
  await page.clock.install();
  const path = 'accounts:lookup';
  await request.post('/test/delay', { data: { path, ms: 5000 } });
  const sent = page.waitForRequest((asked) => asked.url().includes(path));
  await page.goto('/events');
  await sent;
  await expect(page.getByText('Loading your Tivalune session...')).toBeVisible();
  await page.clock.runFor(8000);
  await expect(page.getByRole('button', { name: 'Reload session' })).toBeVisible();
  await page.clock.runFor(12_000);
  await expect(page).toHaveURL('/login?returnTo=%2Fevents');
  // The answer still counts when it comes.
  await expect(page).toHaveURL('/events');
});

test('an address that has an account is offered to log in with', async ({
  page,
  browser,
  baseURL,
}) => {
  const email = newEmail();
  await signUp(await browser.newPage({ baseURL }), email);
  await page.goto('/signup?ref=FRIEND12');
  const signUpButton = page.getByRole('button', { name: 'Sign up' });
  await signUpButton.click();
  await expect(page.getByRole('alert')).toHaveText('Enter your email address to sign up.');
  await fillIn(page, email, 'short');
  await signUpButton.click();
  await expect(page.getByRole('alert')).toHaveText('Use at least 6 characters.');
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await fillIn(page, email);
  await signUpButton.click();
  await expect(page.getByRole('alert')).toContainText('This email already has a Tivalune account.');
  await page.getByRole('button', { name: 'Log in with this email' }).click();
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(home);
});

test('a reset link chooses a new password once', async ({ page, browser, baseURL, request }) => {
  const email = newEmail();
  await signUp(await browser.newPage({ baseURL }), email);
  await page.goto('/login');
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  await expect(page).toHaveURL('/login?forgot=1');
  await page.getByLabel('Email address').fill(email);
  await page.getByRole('button', { name: 'Send reset email' }).click();
  await expect(page.getByText('If an account uses that email, we sent a link')).toBeVisible();
  await expect(page.getByRole('button', { name: /Send another link in \d+s/ })).toBeDisabled();

  const link = await mailedLink(request, email, '/reset-password');
  await page.goto(link);
  const save = page.getByRole('button', { name: 'Save new password' });
  await page.getByLabel('New password', { exact: true }).fill('a new one');
  await page.getByLabel('Confirm new password').fill('another one');
  await save.click();
  await expect(page.getByText("The passwords don't match.")).toBeVisible();
  await page.getByLabel('Confirm new password').fill('a new one');
  await save.click();
  await expect(page.getByRole('heading', { name: 'Password changed' })).toBeFocused();
  await page.getByRole('link', { name: 'Log in' }).click();
  await logIn(page, email, 'a new one');
  await expect(page).toHaveURL(home);

  await page.goto(link);
  await expect(page.getByRole('heading', { name: 'This link has expired' })).toBeVisible();
});

test('a verification link works in any browser', async ({ page, browser, baseURL, request }) => {
  const email = newEmail();
  await signUp(page, email);
  const link = await mailedLink(request, email, '/verify-email');

  const elsewhere = await browser.newPage({ baseURL });
  await elsewhere.goto(link);
  await expect(
    elsewhere.getByText(`Reminders will go to ${email}. Log in to continue.`),
  ).toBeVisible();
  await elsewhere.getByRole('link', { name: 'Log in' }).click();
  await expect(elsewhere.getByText('Your email is verified. Log in to continue.')).toBeVisible();
  await logIn(elsewhere, email);
  await expect(elsewhere).toHaveURL('/home?verified=1&welcome=1&source=post_signup_activation');

  // The signed-in owner may click it again.
  await page.goto(link);
  await page.getByRole('link', { name: 'Continue' }).click();
  await expect(page).toHaveURL('/home?verified=1&welcome=1&source=post_signup_activation');
});

test('logging out in one tab ends the session in the others', async ({ page, context }) => {
  await signUp(page, newEmail());
  const other = await context.newPage();
  await other.goto('/account?tab=notifications');
  await other.getByRole('button', { name: 'Open account menu' }).waitFor();
  await logOut(page);
  await expect(page).toHaveURL('/');
  await expect(other).toHaveURL('/login?returnTo=%2Faccount%3Ftab%3Dnotifications');
  await expect(other.getByText('Your session ended, so you were logged out.')).toBeVisible();
});

/** Picks an account in the window that the click opens. */
async function chooseGoogleAccount(page: Page, email: string) {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  const chooser = await opened;
  await chooser.getByLabel(/email/i).fill(email);
  await chooser.getByLabel('Name').fill('Ruth Keller');
  await chooser.getByRole('button', { name: 'Continue' }).click();
}

test('Google signs up and logs in, and says when its window was closed or blocked', async ({
  page,
}) => {
  const google = page.getByRole('button', { name: 'Continue with Google' });
  await page.goto('/login?returnTo=%2Fevents');
  const opened = page.waitForEvent('popup');
  await google.click();
  await (await opened).close();
  await expect(page.getByRole('alert')).toContainText('The Google window was closed');

  await page.evaluate(() => {
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await google.click();
  await expect(page.getByRole('alert')).toContainText('Your browser blocked the Google window.');

  const email = newEmail();
  await chooseGoogleAccount(page, email);
  await expect(page).toHaveURL('/events');
  await logOut(page);
  await expect(page).toHaveURL('/');
  await page.goto('/login');
  await chooseGoogleAccount(page, email);
  await expect(page).toHaveURL(home);
});

test('the Google button waits until its window can open', async ({ page }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    let isReachable = false;
    const frame = { restyle: async () => {}, ping: async () => {}, register: () => {} };
    const context = { open: (_: unknown, ready: (frame: object) => unknown) => ready(frame) };
    const getContext = () => {
      if (isReachable) return context;
      isReachable = true;
      throw new Error('Google cannot be reached.');
    };
    Object.assign(window, { gapi: { iframes: { Iframe: Object, getContext } } });
  });
  await page.goto('/login');
  await expect(page.getByText('The Google button is still loading.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Preparing…' })).toBeDisabled();
  await page.clock.runFor(2000);
  await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeEnabled();
});

test('the Mac app gets its token, and the browser keeps its own session', async ({ page }) => {
  await page.goto('/desktop/google-signin?port=80');
  await expect(page.getByText('This page only works when it is opened from')).toBeVisible();

  const state = 'x'.repeat(43);
  await page.route('http://127.0.0.1:4999/**', (route) => route.fulfill({ body: 'Thanks.' }));
  const callback = page.waitForRequest('http://127.0.0.1:4999/oauth/callback*');
  await page.goto(`/desktop/google-signin?port=4999&state=${state}`);
  await chooseGoogleAccount(page, newEmail());
  const { searchParams } = new URL((await callback).url());
  expect(searchParams.get('state')).toBe(state);
  expect(searchParams.get('id_token')?.split('.')).toHaveLength(3);
  await page.goto('/home');
  await expect(page).toHaveURL('/login?returnTo=%2Fhome');
});

test('the Mac app logs in through the browser and takes its data along when it logs out', async ({
  page,
  request,
}) => {
  const form = { email: newEmail(), name: 'Ruth Keller' };
  const chosen = await request.post('/emulator/auth/handler?authType=signInViaPopup', { form });
  const idToken = /id_token=([\w.-]+)/.exec(await chosen.text())?.[1] ?? '';
  const cleared: string[] = [];
  await page.exposeFunction('noteCleared', (what: string) => cleared.push(what));
  await page.addInitScript((idToken) => {
    const answers = [
      { ok: false, code: 'google/timeout' },
      { ok: true, idToken },
    ];
    const clear = (what: string) => async () => Reflect.get(window, 'noteCleared')(what);
    Object.assign(window, {
      desktopBridge: {
        isDesktopShell: true,
        env: { distribution: 'direct' },
        googleAuth: { browserSignIn: async () => answers.shift() },
        macReminders: { clear: clear('reminders') },
        desktop: { clearOccasions: clear('occasions') },
      },
    });
  }, idToken);

  await page.goto('/login');
  await expect(page.getByText('A reminder the day before, with your message')).toBeVisible();
  const google = page.getByRole('button', { name: 'Continue with Google' });
  await google.click();
  await expect(page.getByRole('alert')).toHaveText(
    'Logging in with Google took too long. Please try again.',
  );
  await google.click();
  await expect(page).toHaveURL(welcome);
  await logOut(page);
  await expect(page.getByText('Welcome back.')).toBeVisible();
  expect(cleared).toEqual(['reminders', 'occasions', 'reminders', 'occasions']);
});

test('a robot believes that it has signed up', async ({ page, request }) => {
  await page.goto('/signup');
  const email = newEmail();
  await fillIn(page, email);
  await page.locator('#website').evaluate((field: HTMLInputElement) => {
    field.value = 'https://robots.example';
  });
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page).toHaveURL('/login?returnTo=%2Fhome');
  expect(await (await request.get('/outbox.json')).text()).not.toContain(email);
});

test('whoever deleted their account reads so once, and then logs in like anybody', async ({
  page,
}) => {
  await page.goto('/login');
  await page.evaluate(() => sessionStorage.setItem('tivalune_account_deleted', '1'));
  await page.goto('/contacts');
  await expect(page).toHaveURL('/account-deleted');
  await page.getByRole('link', { name: 'Go to the home page' }).waitFor();
  await page.goto('/contacts');
  await expect(page).toHaveURL('/login?returnTo=%2Fcontacts');
});

test('the screens can be used without seeing them', async ({ page }) => {
  for (const path of ['/login', '/signup', '/login?forgot=1', '/reset-password', '/verify-email']) {
    await page.goto(path);
    await page.getByRole('heading', { level: 1 }).waitFor();
    const { violations } = await new AxeBuilder({ page }).analyze();
    expect(violations).toEqual([]);
  }
});
