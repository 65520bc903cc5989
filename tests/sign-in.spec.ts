/*
 * Checks the ways into an account and out of it: password, sign-up, reset and verification links,
 * Google, and the Mac app's bridge. The tests use real forms against the emulated backend, and
 * read mails there where a link is needed. Time limits are tested with a fake clock that is
 * installed before the page opens, while routes hold or drop the requests in question. Most tests
 * end with the address the user lands on, which shows both the session and the remembered
 * destination.
 */
import type { Page, Route } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import {
  fillInLogin,
  logIn,
  logInTo,
  logOut,
  mailedLink,
  newAccount,
  newEmail,
  signUp,
} from './helpers/accounts.ts';
import { mailsTo, outbox } from './helpers/backend.ts';
import { button } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';

/**
 * Tied to the end of the address, and welcome must come first in the query. The address after a
 * verification, "/home?verified=1&welcome=1…", doesn't match.
 */
const welcome = /\/home\?welcome=1&source=post_signup_activation$/;

/**
 * Without "exact", labels that merely contain the word would match as well.
 */
const passwordField = (page: Page) => page.getByLabel('Password', { exact: true });

/** Holds the next matching request until the test releases it. */
const caught = (page: Page, path: string) =>
  new Promise<Route>((resolve) => page.route(`**/${path}?*`, resolve, { times: 1 }));

test('a guest logs in and goes on to the page they wanted', async ({ page, request }) => {
  const { email } = await newAccount(request);
  await page.goto('/events?occasion=x1');
  // The wanted address is encoded whole, so that its own "?" and "=" don't mix with the query of
  // the log-in page.
  await expect(page).toHaveURL('/login?returnTo=%2Fevents%3Foccasion%3Dx1');
  await expect(page.getByText('Log in to continue to your dates.')).toBeVisible();
  await expect(page.getByLabel('Email address')).toBeFocused();
  await logIn(page, email, 'something else');
  await expect(page.getByRole('alert')).toContainText("That email and password don't match.");
  await expect(passwordField(page)).toBeFocused();
  await expectAccessible(page);
  // The wait begins before the log-in, so the arrival can't be missed.
  const arrived = page.waitForURL('/events?occasion=x1');
  await logIn(page, email);
  await arrived;

  // A signed-in user skips the form, and is never redirected to another site.
  await page.goto('/login?returnTo=//evil.example');
  // Two slashes at the start look like a path, but a browser reads them as the name of another
  // host. The log-in page must fall back to the usual destination.
  await expect(page).toHaveURL(welcome);

  // The Mac app resets passwords here, whoever is logged in.
  await page.goto('/login?forgot=1');
  await expect(page.getByRole('heading', { name: 'Reset your password' })).toBeVisible();
  await button(page, 'Back to log in').click();
  await expect(page).toHaveURL(welcome);
});

test('a form that is submitted offline says so and sends nothing', async ({ page, context }) => {
  for (const path of ['/login', '/login?forgot=1']) {
    await page.goto(path);
    const email = page.getByLabel('Email address');
    await email.fill(newEmail());
    await context.setOffline(true);
    // Waits until the page has noticed that it is offline; before that, a submission would take
    // the usual course.
    await expect(page.getByText('You are offline.')).toBeVisible();
    // As a password manager does, past the disabled button.
    await email.evaluate((field: HTMLInputElement) => field.form?.requestSubmit());
    // requestSubmit fires the submit event, which submit() would not, so this message comes from
    // the form's own handler.
    await expect(page.getByRole('alert')).toHaveText(
      'You appear to be offline. Reconnect to the internet and try again.',
    );
    // The next round has to load its page over the network.
    await context.setOffline(false);
  }
});

test('five wrong passwords hold back the right one for a quarter of an hour', async ({
  page,
  request,
}) => {
  const { email } = await newAccount(request);
  // Installed before the page opens, so that its dates and timers follow the fake clock from the
  // start.
  await page.clock.install();
  await page.goto('/login');
  for (let tries = 1; tries <= 5; tries++) {
    await logIn(page, email, `wrong ${tries}`);
    await expect(page.getByRole('alert')).toContainText("don't match");
  }
  // Counting starts after the five failed tries. The sixth has the right password, yet must be
  // turned down without any request.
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
  // Minutes and seconds: one second more than the quarter of an hour.
  await page.clock.fastForward('15:01');
  await logIn(page, email);
  await expect(page).toHaveURL('/home');
});

// "lost" is the number of answers that never arrive. With 3, the fourth request gets through by
// itself; with 4, the automatic tries are used up and the user has to press again.
for (const { lost, ends } of [
  { lost: 3, ends: 'by itself' },
  { lost: 4, ends: 'with a second press on Sign up' },
]) {
  test(`a sign-up whose answer gets lost ends ${ends}`, async ({ page }) => {
    let tries = 0;
    await page.route('**/accounts:signUp?*', async (route) => {
      tries++;
      // The request does reach the backend, so the account exists after the first try even though
      // the page isn't told. Later tries meet an address that is already registered and must still
      // end logged in.
      const response = await route.fetch();
      // A lost answer is neither fulfilled nor aborted: the request just hangs until the page
      // gives up on it.
      if (tries > lost) await route.fulfill({ response });
    });
    await page.clock.install();
    await page.goto('/signup');
    await fillInLogin(page, newEmail());
    await button(page, 'Sign up').click();
    // The request has to be out before the clock moves, or the waiting time would not count for
    // it.
    await expect.poll(() => tries).toBe(1);

    // The steps add up from the press: a notice at 15 s, the second try by 31 s, the third by 61 s
    // and the fourth by 92 s. If that is lost too, another 31 s let it run out before the second
    // press.
    await page.clock.runFor(15_000);
    await expect(page.getByText('Still creating your account.')).toBeVisible();
    // The SDK gives up after half a minute; then the app retries.
    await page.clock.runFor(16_000);
    await expect.poll(() => tries).toBe(2);
    await page.clock.runFor(30_000);
    await expect(page.getByRole('alert')).toContainText('Your account may already be created');
    await expect.poll(() => tries).toBe(3);
    await page.clock.runFor(31_000);
    await expect.poll(() => tries).toBe(4);
    if (lost === 4) {
      await page.clock.runFor(31_000);
      await button(page, 'Sign up').click();
    }
    await expect(page).toHaveURL(welcome);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // Another try may still be on its way.
  });
}

test('a slow log-in or session check shows a notice, and still completes', async ({
  page,
  request,
}) => {
  const { email } = await newAccount(request);
  await page.clock.install();
  await page.goto('/login?returnTo=/events');
  // Set up before the form is sent, and awaited only afterwards, because the promise resolves with
  // the request that the log-in makes.
  const logInRequest = caught(page, 'accounts:signInWithPassword');
  await logIn(page, email);
  const slowLogIn = await logInRequest;
  await page.clock.runFor(15_000);
  await expect(page.getByRole('alert')).toContainText('Email login did not finish.');
  // The notice was no end: the same request, let go late, still logs the user in.
  await slowLogIn.continue();
  await expect(page).toHaveURL('/events');

  const sessionRequest = caught(page, 'accounts:lookup');
  await page.reload();
  const slowSession = await sessionRequest;
  await expect(page.getByText('Loading your Tivalune session...')).toBeVisible();
  // After 8 s there is a button to reload; 12 s later, at 20 s, the page stops waiting and shows
  // the log-in form.
  await page.clock.runFor(8000);
  await expect(button(page, 'Reload session')).toBeVisible();
  await page.clock.runFor(12_000);
  await expect(page).toHaveURL('/login?returnTo=%2Fevents');
  await expect(button(page, 'Log in')).toBeEnabled();
  // An answer that comes after the form has appeared still counts, and leads to the page that was
  // wanted.
  await slowSession.continue();
  await expect(page).toHaveURL('/events');
});

test('signing up with a registered e-mail address offers to log in', async ({ page, request }) => {
  const { email } = await newAccount(request);
  // On a screen this small the alert can lie outside the view, so being visible is not enough:
  // below, its whole area has to be inside.
  await page.setViewportSize({ width: 375, height: 667 });
  await page.goto('/signup?ref=FRIEND12');
  const alert = page.getByRole('alert');
  await button(page, 'Sign up').click();
  await expect(alert).toHaveText('Enter your email address to sign up.');
  await fillInLogin(page, email, 'short');
  await button(page, 'Sign up').click();
  await expect(alert).toHaveText('Use at least 6 characters.');
  await expect(passwordField(page)).toBeFocused();
  await fillInLogin(page, email);
  await button(page, 'Sign up').click();
  await expect(alert).toContainText('This email already has a Tivalune account.');
  await expect(alert).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  // Only Enter follows, so the address and password typed for the sign-up must have been carried
  // over.
  await button(page, 'Log in with this email').click();
  await expect(passwordField(page)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(welcome);
});

test('a reset link chooses a new password once', async ({ page, request }) => {
  const { email } = await newAccount(request);
  await page.goto('/login');
  // An earlier lockout must not block the new password.
  await page.evaluate(() => {
    // Writes five tries and a pause that ends a minute from now into the session storage. The
    // log-in with the new password comes within that minute.
    const soon = new Date(Date.now() + 60_000).toISOString();
    Object.assign(sessionStorage, { loginAttempts: '5', loginCooldown: soon });
  });
  // Not a full address, so leaving the field can bring up its error. The next press is held for 50
  // ms and lands close to the button's corner, where even a small shift would move the button from
  // under the pointer.
  await page.getByLabel('Email address').fill('ruth');
  // The e-mail field's error must not move the button while it is pressed.
  await button(page, 'Forgot your password?').click({ delay: 50, position: { x: 9, y: 5 } });
  await expect(page).toHaveURL('/login?forgot=1');
  await page.getByLabel('Email address').fill(email);
  await button(page, 'Send reset email').click();
  // Worded so that it doesn't reveal whether the address has an account.
  await expect(page.getByText('If an account uses that email, we sent a link')).toBeVisible();
  await expect(page.getByRole('button', { name: /Send another link in \d+s/ })).toBeDisabled();
  await expectAccessible(page);

  const link = await mailedLink(request, email, '/reset-password');
  await page.goto('/signup');
  // The link must act on the account it was mailed to, not on the one in the session. The address
  // filled in after the change shows which it was.
  await signUp(page); // Somebody else is logged in here.
  await page.goto(link);
  await page.getByLabel('New password', { exact: true }).fill('a new one');
  await page.getByLabel('Confirm new password').fill('another one');
  await button(page, 'Save new password').click();
  await expect(page.getByText("The passwords don't match.")).toBeVisible();
  await expectAccessible(page);
  await page.getByLabel('Confirm new password').fill('a new one');
  await button(page, 'Save new password').click();
  // The focus moves to the heading, so that a screen reader announces the result.
  await expect(page.getByRole('heading', { name: 'Password changed' })).toBeFocused();
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect(page.getByLabel('Email address')).toHaveValue(email);
  await logIn(page, email, 'a new one');
  await expect(page).toHaveURL(welcome);

  // The same link again: its code was used up by the first change.
  await page.goto(link);
  await expect(page.getByRole('heading', { name: 'This link has expired' })).toBeVisible();
});

test('a verification link works with and without a session', async ({ page, request }) => {
  const email = await signUp(page);
  const link = await mailedLink(request, email, '/verify-email');
  const verifiedHome = '/home?verified=1&welcome=1&source=post_signup_activation';
  await logOut(page);
  await expect(page).toHaveURL('/');
  // Only the first request fails, so "Try again" gets an answer.
  await page.route('**/accounts:resetPassword?*', (route) => route.abort(), { times: 1 });
  await page.goto(link);
  // "Log in" takes its place: a click right after this one would count as a double click.
  await button(page, 'Try again').press('Enter');
  await expect(page.getByText(`Reminders will go to ${email}. Log in to continue.`)).toBeVisible();
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect(page.getByText('Your email is verified. Log in to continue.')).toBeVisible();
  await logIn(page, email);
  // The address was confirmed while nobody was logged in, and that has to survive the log-in to
  // show up in this address.
  await expect(page).toHaveURL(verifiedHome);

  // The signed-in owner may click it again.
  await page.goto(link);
  const goOn = page.getByRole('link', { name: 'Continue' });
  // The accessibility check would otherwise look at a page that is still loading.
  await goOn.waitFor();
  await expectAccessible(page);
  await goOn.click();
  await expect(page).toHaveURL(verifiedHome);
});

test('logging out in one tab ends the session in the others', async ({
  page,
  context,
  request,
}) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/contacts');
  const other = await context.newPage();
  await other.goto('/events');
  // The second tab needs its session loaded before it can end it.
  await button(other, 'Open account menu').waitFor();
  await logOut(other);
  await expect(other).toHaveURL('/');
  // The tab that logs out goes to the start page. The other didn't ask for it, so it keeps its
  // destination and gets an explanation.
  await expect(page).toHaveURL('/login?returnTo=%2Fcontacts');
  await expect(page.getByText('Your session ended, so you were logged out.')).toBeVisible();
});

/** Picks an account in the window that the click opens. */
async function chooseGoogleAccount(page: Page, email: string) {
  // Waits from before the click, because the window opens during it.
  const opened = page.waitForEvent('popup');
  await button(page, 'Continue with Google').click();
  const chooser = await opened;
  // The emulator's own page asks for an address and a name, so any new address serves as a Google
  // account.
  await chooser.getByLabel(/email/i).fill(email);
  await chooser.getByLabel('Name').fill('Ruth Keller');
  await button(chooser, 'Continue').click();
}

test('Google signs up and logs in, and says when its window was closed or blocked', async ({
  page,
}) => {
  const google = button(page, 'Continue with Google');
  await page.goto('/login?returnTo=%2Fevents');
  const opened = page.waitForEvent('popup');
  await google.click();
  await (await opened).close();
  // The SDK gives the closed window ten seconds for a late answer.
  await expect(page.getByRole('alert')).toContainText('The Google window was closed');

  await page.evaluate(() => {
    // The replacement puts the real function back when it is first called, and returns null as a
    // browser does for a blocked window. Only the next press is affected, and the account can be
    // chosen normally after it.
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await google.click();
  await expect(page.getByRole('alert')).toContainText('Your browser blocked the Google window.');

  const email = newEmail();
  // The destination must have survived the two failed tries.
  await chooseGoogleAccount(page, email);
  await expect(page).toHaveURL('/events');
  await logOut(page);
  await expect(page).toHaveURL('/');
  await page.goto('/login');
  // The same button and address as before, but the account exists now, so this is a log-in. No
  // destination is given this time.
  await chooseGoogleAccount(page, email);
  await expect(page).toHaveURL(welcome);
});

test('the Google button waits until its window can open', async ({ page }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    const frame = { restyle: async () => {}, ping: async () => {}, register: () => {} };
    const context = { open: (_: unknown, ready: (frame: object) => unknown) => ready(frame) };
    // Looks for the flag at each call. The page can therefore fail first and succeed at a later
    // try, without being reloaded.
    const getContext = () => {
      if (Reflect.has(window, 'isGoogleReachable')) return context;
      throw new Error('Google cannot be reached.');
    };
    // With Iframe in place the SDK takes Google's script as loaded and asks for the context
    // straight away.
    Object.assign(window, { gapi: { iframes: { Iframe: Object, getContext } } });
  });
  await page.goto('/login');
  await expect(page.getByText('The Google button is still loading.')).toBeVisible();
  await expect(button(page, 'Preparing…')).toBeDisabled();
  await page.evaluate(() => Reflect.set(window, 'isGoogleReachable', true));
  await page.clock.runFor(15_000); // The longest pause before the next try.
  await expect(button(page, 'Continue with Google')).toBeEnabled();
});

test('the Mac app gets its token, and the browser keeps its own session', async ({
  page,
  request,
}) => {
  // No state and a port that is not accepted: the page must refuse before it offers any log-in.
  await page.goto('/desktop/google-signin?port=80');
  await expect(page.getByText('This page only works when it is opened from')).toBeVisible();

  const state = 'x'.repeat(43);
  // No app listens on that port, so the route answers in its place.
  await page.route('http://127.0.0.1:4999/**', (route) => route.fulfill({ body: 'Thanks.' }));
  // The callback may follow at once after the account is chosen, so the wait starts before the
  // page opens.
  const callback = page.waitForRequest('http://127.0.0.1:4999/oauth/callback*');
  await page.goto(`/desktop/google-signin?port=4999&state=${state}`);
  const email = newEmail();
  await chooseGoogleAccount(page, email);
  const { searchParams } = new URL((await callback).url());
  // The state has to come back unchanged: by it, a caller can tell the answer to its own request
  // from others.
  expect(searchParams.get('state')).toBe(state);
  // An ID token is a JWT: header, payload and signature, joined by dots.
  expect(searchParams.get('id_token')?.split('.')).toHaveLength(3);
  await expect(page.getByText('Thanks.')).toBeVisible();
  await page.goto('/home');
  // Handing over the token must leave no session in the browser, so "/home" asks for a log-in.
  await expect(page).toHaveURL('/login?returnTo=%2Fhome');

  // Somebody who is about to delete their account opens no other one.
  const stranger = newEmail();
  await page.goto(`/desktop/google-signin?port=4999&state=${state}&confirm=1`);
  await chooseGoogleAccount(page, stranger);
  await expect(page.getByRole('alert')).toContainText('Choose the right account');
  // No mail went to the stranger, not even one that greets a new account.
  expect(await mailsTo(request, stranger)).toEqual([]);
  // This address got its account in the first half of the test, so it passes where the stranger
  // did not.
  await chooseGoogleAccount(page, email);
  await expect(page.getByText('Thanks.')).toBeVisible();
});

test('the Mac app logs in through the browser and takes its data along when it logs out', async ({
  page,
  request,
}) => {
  const form = { email: newEmail(), name: 'Ruth Keller' };
  // Submits the emulator's account form directly. The token for the bridge is then read from the
  // page it returns, without opening a window.
  const chosen = await request.post('/emulator/auth/handler?authType=signInViaPopup', { form });
  const idToken = /id_token=([\w.-]+)/.exec(await chosen.text())?.[1] ?? '';
  const cleared: string[] = [];
  // Lets the page report to the test. The list lives outside the page and so survives its reloads.
  await page.exposeFunction('noteCleared', (what: string) => cleared.push(what));
  // The function runs in the page and can't see the test's variables, which is why the token is
  // passed as an argument. It runs again at each page load, so the answers then start from the
  // timeout once more.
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
  const google = button(page, 'Continue with Google');
  // Takes the first answer, the timeout. The second press takes the token, provided that the page
  // was not reloaded in between.
  await google.click();
  await expect(page.getByRole('alert')).toHaveText(
    'Logging in with Google took too long. Please try again.',
  );
  await google.click();
  await expect(page).toHaveURL(welcome);
  await logOut(page);
  await expect(page.getByText('Welcome back.')).toBeVisible();
  // Both stores have been cleared twice by the end, the reminders before the occasions each time.
  await expect.poll(() => cleared).toEqual(['reminders', 'occasions', 'reminders', 'occasions']);
});

test('a robot believes that it has signed up', async ({ page, request }) => {
  await page.clock.install();
  await page.goto('/signup');
  const email = newEmail();
  await fillInLogin(page, email);
  await expect(page.getByText('protected by reCAPTCHA')).toBeHidden(); // No key is set.
  // Set by script, past the ways a visitor has of typing. A value in this field is what marks the
  // sender as a robot.
  await page.locator('#website').evaluate((field: HTMLInputElement) => {
    field.value = 'https://robots.example';
  });
  await button(page, 'Sign up').click();
  // The answer is delayed, and the fake clock skips that wait.
  await page.clock.runFor(1500);
  // The page moves on to "/home" as after a real sign-up, but there is no session, so it ends at
  // the log-in.
  await expect(page).toHaveURL('/login?returnTo=%2Fhome');
  // Searches the whole outbox as text, so the address is found wherever it might stand in a mail.
  expect(JSON.stringify(await outbox(request))).not.toContain(email);
});

test('whoever deleted their account reads so once, and then logs in like anybody', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // This runs at each page load. Without the condition the second visit would find the mark set
    // again, and the test could not tell whether the page is shown only once.
    if (!sessionStorage.length) sessionStorage.setItem('tivalune_account_deleted', '1');
  });
  await page.goto('/contacts');
  await expect(page).toHaveURL('/account-deleted');
  // Leaves only after the page has been drawn, so that the visitor has really had the chance to
  // read it.
  await page.getByRole('link', { name: 'Go to the home page' }).waitFor();
  await page.goto('/contacts');
  await expect(page).toHaveURL('/login?returnTo=%2Fcontacts');
});
