/*
 * Checks what happens to sessions and unsaved changes when tabs, network and server get out of
 * step. The tests hold, delay or abort chosen requests through page routes, act while these hang,
 * then let them go and look at the outcome. In many of them the order matters: a route has to be
 * in place before the action that sends the request, and a visible text marks the moment to go on.
 */
import type { Route } from '@playwright/test';
import {
  fillInLogin,
  logIn,
  logInTo,
  logOut,
  mailedLink,
  newAccount,
  newEmail,
  password,
  signUp,
} from './helpers/accounts.ts';
import { loseAnswers, mailsTo } from './helpers/backend.ts';
import { button, choose } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { expectClosingToAsk, follow, holdScripts } from './helpers/open.ts';

test('a tab that wakes up as another user keeps nothing of the last one', async ({
  page,
  context,
  request,
}) => {
  const [ann, ben] = [await newAccount(request), await newAccount(request)];
  await ann.call('createContact', { name: 'Secret Sam', eventDate: '1990-05-12' });
  await ben.call('createContact', { name: 'Mia', eventDate: '1990-05-12' });
  await logInTo(page, ann.email, '/events');
  // Leaves a dialog with Ann's data open, so that anything kept from her session would still be on
  // screen at the end.
  await page.getByRole('button', { name: 'Edit Secret Sam' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();

  const other = await context.newPage();
  await other.goto('/events');
  await expect(other.getByRole('heading', { name: 'Secret Sam' })).toBeVisible();
  const debuggerOfTab = await context.newCDPSession(page);
  await debuggerOfTab.send('Debugger.enable');
  // At the start of the SDK's next poll: amid its database transaction, a pause blocks the other tab.
  const eventName = 'setInterval.callback';
  await debuggerOfTab.send('EventBreakpoints.setInstrumentationBreakpoint', { eventName });
  // From this pause until the debugger is disabled, the first tab runs no script, as if asleep. It
  // cannot notice that Ann logs out and Ben logs in next door.
  await new Promise((resolve) => debuggerOfTab.once('Debugger.paused', resolve));
  await logOut(other);
  await expect(other).toHaveURL('/');
  await logInTo(other, ben.email, '/events');
  // Disabling the debugger resumes the tab, which now has to discover by itself that the session
  // is Ben's.
  await debuggerOfTab.send('Debugger.disable');

  await expect(page.getByRole('heading', { name: 'Mia' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a tab that is still loading does not undo a log-out', async ({ page, context }) => {
  await signUp(page);
  const loading = await context.newPage();
  // Resolves once the tab asks for its session, with a function that lets this request go on.
  // Awaiting it proves that the tab is in the middle of loading when the log-out happens.
  const held = new Promise<() => void>((resolve) => {
    loading.route(/accounts:lookup/, (route) => resolve(() => route.continue()));
  });
  await loading.goto('/contacts');
  const release = await held;
  await logOut(page);
  await expect(page).toHaveURL('/');
  release();
  await expect(loading).toHaveURL(/\/login/);
  // Both tabs share one browser context, so a session that the late answer had restored would let
  // this page open.
  await page.goto('/contacts');
  await expect(page).toHaveURL(/\/login/);
});

test('changes that are not saved yet are lost only if the user says so', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1990-05-12' });
  await logInTo(page, email, '/contacts');
  const writes = /\/Write\//;
  // Aborting Firestore's write requests keeps the pin in the queue of unsent changes.
  await page.route(writes, (route) => route.abort());
  await choose(page, 'Ann', 'Pin');
  await logOut(page);
  await expect(page.getByRole('dialog')).toContainText('Log out without saving?');
  await button(page, 'Stay logged in').click();
  await expectClosingToAsk(page);
  await page.unroute(writes);
  // The pin has to be through before writes are blocked again. Otherwise it would itself be a
  // reason to ask in the second half.
  await expect(page.getByText('Pinned Ann.')).toBeVisible();

  // What the app logs for itself is no reason to ask.
  await page.route(writes, (route) => route.abort());
  await button(page, '1 without a reminder').click();
  await logOut(page);
  await expect(page).toHaveURL('/');
});

test('a screen that loads by itself after being offline waits for unsent changes', async ({
  page,
  context,
  request,
}) => {
  // Safari on phones doesn't ask before a page goes.
  await page.addInitScript(() =>
    addEventListener('beforeunload', (event) => event.stopImmediatePropagation()),
  );
  const { email, call } = await newAccount(request);
  const { eventId } = await call('createContact', { name: 'Ann', eventDate: '1990-05-12' });
  await logInTo(page, email, '/contacts');
  await expect(button(page, 'More actions for Ann')).toBeVisible();
  await context.setOffline(true);
  await choose(page, 'Ann', 'Pin');
  await follow(page, `/reminder/${eventId}`); // It follows no list of people.
  await expect(page.getByRole('heading', { name: 'You are offline' })).toBeVisible();
  // Holds each write back for a second, which leaves time for the screen to load by itself while
  // the pin is still unsent.
  const slowly = (route: Route) => setTimeout(() => route.continue(), 1000);
  await page.route(/\/Write\//, slowly);
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: "Ann's birthday" })).toBeVisible();
  // A full page load drops what the tab held in memory, so the pin must have outlived it.
  await page.goto('/contacts');
  await expect(page.getByText('Pinned', { exact: true })).toBeVisible();
});

test('"Reload page" asks if a change cannot be sent', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1990-05-12' });
  await logInTo(page, email, '/contacts');
  await page.route(/\/Write\//, (route) => route.abort());
  // Keeps the code of the next page from arriving, which leads to the "Reload page" button while
  // the pin is still waiting.
  await holdScripts(page, 'DatesPage-*');
  await choose(page, 'Ann', 'Pin');
  await follow(page, '/events');
  // The wait starts before the click, since the dialog opens during it. With noWaitAfter the click
  // does not wait for a navigation that the dialog holds up.
  const question = page.waitForEvent('dialog');
  await button(page, 'Reload page').click({ noWaitAfter: true });
  expect((await question).type()).toBe('beforeunload');
  // A dialog that the test listens for blocks the page until it is accepted or dismissed.
  await (await question).accept();
});

test('closing the tab asks first while settings are being saved', async ({ page, request }) => {
  await logInTo(page, (await newAccount(request)).email, '/account?tab=notifications');
  await page.getByLabel('Email reminders').uncheck();
  await page.route('**/documents:commit*', () => {}); // It never gets an answer.
  await button(page, 'Save notification settings').click();
  await expectClosingToAsk(page);
});

test('an e-mail address that the browser would refuse can sign up and log in', async ({ page }) => {
  // The "ü" before the @ is what a browser's own check of e-mail fields refuses. The time makes
  // the address new in each run.
  const email = await signUp(page, `jürgen${Date.now()}@example.com`);
  await logOut(page);
  await expect(page).toHaveURL('/');
  await page.goto('/login');
  await page.getByLabel('Email address').fill(email);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Enter your password.');
  // Typed at the keyboard and not into a named field, so this works only if the error has moved
  // the focus to the password. The line break submits the form.
  await page.keyboard.type(`${password}\n`);
  await expect(page).toHaveURL(/\/home/);
});

test('an account whose sign-up got no answer gets its verification link at the log-in', async ({
  page,
  request,
}) => {
  const email = newEmail();
  await page.goto('/signup');
  // The sign-up request still creates the account, but the page never hears of it. That is why a
  // log-in can follow the alert.
  await loseAnswers(page, 'accounts:signUp?*', 1);
  await fillInLogin(page, email);
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  const mails = /sendAuthVerificationEmail|sendOobCode/;
  await page.route(mails, (route) => route.abort());
  await page.goto('/login');
  await logIn(page, email);
  await expect(page.getByText('We still need to send a link')).toBeVisible();
  await page.unroute(mails);
  // The first round must send the link that was blocked before; the second must not send another.
  // In round two mailedLink therefore finds the mail of round one, and the count after the loop is
  // still 1.
  for (const _ of ['next log-in', 'the one after']) {
    await logOut(page);
    await expect(page).toHaveURL('/');
    await page.goto('/login');
    await logIn(page, email);
    await mailedLink(request, email, '/verify-email');
    await expect(page.getByText('Next: verify your email')).toBeVisible(); // No dates have loaded.
    await button(page, 'I verified, check again').click();
    await expect(page.getByText('Not verified yet.')).toBeVisible();
    await expect(page.getByText('We sent a link')).toBeVisible();
  }
  // Other mails to this address don't count, only those with a verification link.
  const links = (await mailsTo(request, email)).filter(({ text }) =>
    text.includes('/verify-email'),
  );
  expect(links).toHaveLength(1);
});

test('the dashboard does not claim a verification link that was never sent', async ({ page }) => {
  // Holds the mail request until the dashboard has been seen without a warning, and only then lets
  // it fail. This fixes the order of the two states.
  const { promise: dashboard, resolve } = Promise.withResolvers<void>();
  await page.route(/sendAuthVerificationEmail|sendOobCode/, (route) =>
    dashboard.then(() => route.abort()),
  );
  await signUp(page);
  await expect(page.getByText('Next: verify your email')).toBeVisible();
  resolve();
  const warning = page.getByRole('alert').getByText('could not send the verification email');
  await expect(warning).toBeVisible();
  await page.getByLabel('Name').fill('Mom');
  await page.getByLabel('Date').fill('1960-03-05');
  await page.getByRole('button', { name: 'Save birthday reminder' }).click();
  await expect(page.getByRole('heading', { name: 'Your first date is saved' })).toBeVisible();
  await expect(warning).toBeVisible();
  // After a reload the notice can't come from the memory of the page that saw the failure.
  await page.reload();
  await expect(page.getByText('We still need to send a link')).toBeVisible();
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Resend link' }).click();
  await expect(page.getByText('We sent a link')).toBeVisible();
});
