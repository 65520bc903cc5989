import { mkdir, readdir, readFile, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { APIRequestContext, Page } from '@playwright/test';
import { recordOf } from '#rules/untrusted.ts';
import { backendPort } from '../app/tools/build.ts';
import {
  fillInLogin,
  logInTo,
  logOut,
  mailedLink,
  newAccount,
  newEmail,
} from './helpers/accounts.ts';
import { stored, storedDocuments } from './helpers/backend.ts';
import { button } from './helpers/controls.ts';
import { choose, expect, labelsOf, pageOf, test } from './mac/fixtures.ts';
import type { RunningApp } from './mac/standIn.ts';

const panel = (page: Page) => page.getByRole('region', { name: 'Mac notifications' });
const heading = (page: Page) => page.getByRole('heading', { level: 1 });

/**
 * The birthday comes round on March 2, so on March 1, 2027 it is tomorrow, and on March 2 it is
 * today. The badge, tray and reminder texts expected below follow from this date together with the
 * clock.
 */
const person = { name: 'Quirina Vale', eventDate: '1985-03-02', eventType: 'Birthday' };
/**
 * The address that is built into the app. URLs in `app.opened` keep it, although requests are
 * moved to the port of the test's own server.
 */
const site = `http://localhost:${backendPort}`;
/**
 * Twenty minutes before the reminder due at 9:00. Without a zone the string is read as local time.
 */
const beforeNine = '2027-03-01T08:40';

/**
 * Puts the paths of files that still contain the name after the badge and the tray's first label,
 * so a failed comparison shows where the name was found.
 */
const tracesOf = async (app: RunningApp, { home }: { home: string }) => [
  app.badge,
  labelsOf(app.tray)[0],
  ...(await filesWith('Quirina', home)),
];
/**
 * Two entries mean that no file was found: a single file with the name would add a third.
 */
const noTraces = ['', 'Log in to see your dates'];

/** Waits for the reload with which the removal of an account's traces ends. */
const reload = (app: RunningApp) => expect.poll(() => app.window?.loads).toBe(2);

/**
 * The name of the button decides between logging in and signing up, as both forms take the same
 * input and end on the home page.
 */
async function submitLogin(page: Page, email: string, submit: string) {
  await fillInLogin(page, email);
  await button(page, submit).click();
  await expect(page).toHaveURL(/#\/home/);
}

/** Logs in as a new user who has saved these people. */
async function logIn(app: RunningApp, request: APIRequestContext, ...people: object[]) {
  // The account and its dates are made through the backend before the login, so the app finds them
  // with its first load.
  const { email, call } = await newAccount(request);
  for (const each of people) await call('createContact', each);
  const page = await pageOf(app);
  await submitLogin(page, email, 'Log in');
  return { page, email, call };
}

/** Chooses a new password in another browser, which ends every session. */
async function resetPassword(request: APIRequestContext, email: string) {
  // A path and not a host: it is resolved against the base URL of `request`.
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts';
  await request.post(`${accounts}:sendOobCode`, { data: { requestType: 'PASSWORD_RESET', email } });
  const link = await mailedLink(request, email, '/reset-password');
  // The whole link is split at each &, so '/x?mode=a&oobCode=b' gives the keys '/x?mode' and
  // 'oobCode'. The code is found if an & or nothing stands before it.
  const oobCode = new URLSearchParams(link).get('oobCode');
  await request.post(`${accounts}:resetPassword`, { data: { oobCode, newPassword: 'a new one' } });
}

/**
 * Needs the home page, the clock at `beforeNine` and `person` among the dates. Waiting for the
 * planned reminder ensures that the schedule exists before a test closes the window or quits.
 */
async function turnOn(page: Page) {
  await button(page, 'Turn on').click();
  // The \s also matches the narrow no-break space that newer Unicode data puts before AM.
  await expect(panel(page)).toContainText(/Next: Quirina Vale, Mon, Mar 1, 9:00\sAM\./);
}

/**
 * Searches the raw bytes of the files at any depth and returns their paths relative to the folder.
 */
async function filesWith(text: string, folder: string) {
  const found: string[] = [];
  for (const name of await readdir(folder, { recursive: true })) {
    // Chromium's own record for restoring tabs; Electron keeps none.
    if (name.includes('Default/Sessions/')) continue;
    // The listing includes folders, which can't be read as files, and a file may vanish before its
    // turn. Both count as empty.
    const content = await readFile(join(folder, name)).catch(() => Buffer.of());
    // Chromium may store a string with two bytes per character, where a search for the UTF-8 bytes
    // would miss it.
    if (content.includes(text) || content.includes(text, 0, 'utf16le')) found.push(name);
  }
  return found;
}

test('from a saved birthday to its reminder page, and no trace after logging out', async ({
  mac,
  request,
}) => {
  // Triples the timeout for this long sequence.
  test.slow();
  await mac.setClock(beforeNine);
  const app = mac.launch();
  // The app replaces the whole tray menu when it changes, so `app.tray` has to be read again in
  // each poll.
  await expect.poll(() => labelsOf(app.tray)[0]).toBe('Log in to see your dates');
  let { page } = await logIn(app, request);
  await expect.poll(() => labelsOf(app.tray)[0]).toBe('No upcoming dates');

  choose(app.tray, 'Add a Date…');
  await page.getByLabel('Name of the date').fill(person.name);
  await page.getByLabel('Date', { exact: true }).fill('March 2');
  await expect(page.getByText('Interpreted:')).toBeVisible();
  await button(page, 'Save date').click();
  await expect.poll(() => app.badge).toBe('1');
  expect(labelsOf(app.tray).slice(0, 2)).toEqual(['Upcoming', 'Quirina Vale · Birthday  Tomorrow']);
  expect(app.tooltip).toBe('Tivalune: 1 date today or tomorrow');
  expect(app.window?.title).toBe('Dates – Tivalune');

  choose(app.tray, 'Open Tivalune');
  await turnOn(page);
  // With the window closed, the reminder has to come from the main process.
  await page.close();
  // Moving the clock fires no timer. The reminder appears when the app next looks at the time,
  // hence the poll.
  await mac.setClock('2027-03-01T09:00');
  await expect
    .poll(() => mac.notifications.at(-1)?.title)
    .toBe("Quirina Vale's birthday is tomorrow");

  // There is no window at this point, so the click has to open a new one, and `page` is replaced
  // by its page.
  mac.notifications.at(-1)?.emit('click');
  page = await pageOf(app);
  // The date in the URL is that of the birthday, not March 1, on which the reminder appeared.
  await expect(page).toHaveURL(/#\/reminder\/[\w-]+\?on=2027-03-02$/);
  await expect(page.getByLabel(/^Your message/)).toHaveValue(/Quirina/);
  expect(app.window?.title).toBe('Your reminder – Tivalune');

  // Neither waking up nor a reload opens it again.
  await page.goBack();
  // The first reminder is past by now, so the panel has to name the one on the day itself.
  app.wake();
  await page.reload();
  await expect(panel(page)).toContainText('Next: Quirina Vale, Tue, Mar 2');
  await expect(page).toHaveURL(/#\/home/);

  // A second click and the menus also work from a page outside the workspace.
  await page.evaluate(() => location.assign('#/faq'));
  mac.notifications.at(-1)?.emit('click');
  await expect(page).toHaveURL(/#\/reminder\//);
  await page.evaluate(() => location.assign('#/faq'));
  // The title reaches the main process after the page has changed. Waiting for it makes sure that
  // the menu is used from the FAQ.
  await expect.poll(() => app.window?.title).toBe('FAQ – Tivalune');
  choose(app.tray, 'Open Tivalune');
  await expect(panel(page)).toBeVisible();

  const occasions = await stat(join(mac.home, 'userData/occasions-v1.json'));
  // The mask drops the bits for the file type, so 0o100600 becomes 0o600: only the owner can read
  // and write the names in it.
  expect(occasions.mode & 0o777).toBe(0o600);
  // Shows that the search does find the name in the browser's storage. Otherwise the empty result
  // after logging out would prove nothing.
  expect(await filesWith('Quirina', join(mac.home, 'sessionData'))).not.toEqual([]);
  // Logging out ends with a reload, during which closing the page can hang.
  await Promise.all([page.waitForEvent('load'), logOut(page)]);
  await expect(page).toHaveURL(/#\/login/);
  await expect.poll(() => tracesOf(app, mac)).toEqual(noTraces);
  // The reminder with the name in its title is gone, while the notification without personal data
  // may stay.
  expect(mac.notifications.map(({ title }) => title)).toEqual(['Tivalune']);
});

test('no trace stays when the session ends elsewhere, while the app runs or before it starts', async ({
  mac,
  request,
}) => {
  test.slow();
  await mac.setClock(beforeNine);
  let app = mac.launch();
  const deleted = await logIn(app, request, person);
  await turnOn(deleted.page);
  // The account is deleted through the backend and not in the app, which has to notice by itself
  // that its session has ended.
  await deleted.call('deleteSelfAccount');
  await reload(app);
  // No poll is needed, as the traces have to be gone before the reload that was just awaited.
  expect(await tracesOf(app, mac)).toEqual(noTraces);
  await expect(deleted.page.getByText('Your session ended')).toBeVisible();

  const { email } = await logIn(app, request, person);
  // The badge shows that the new account's dates have reached the main process before the app
  // quits.
  await expect.poll(() => app.badge).toBe('1');
  await app.quit();

  // A server in trouble can't say that the session has ended.
  const check = /accounts:lookup/;
  const json = { error: { message: 'Try again later.' } };
  // Playwright asks the route added last first, so this answer takes precedence over the fixture's
  // forwarding to the backend.
  await mac.browser.route(check, (route) => route.fulfill({ status: 503, json }));
  app = mac.launch();
  await expect(panel(await pageOf(app))).toBeVisible();
  // An error from the server must leave the saved dates alone, so the badge is still there after
  // this start.
  expect(app.badge).toBe('1');
  await app.quit();
  await mac.browser.unroute(check);

  // No run is active now, so the ended session can be discovered only at the next start.
  await resetPassword(request, email);
  app = mac.launch();
  await reload(app);
  expect(await tracesOf(app, mac)).toEqual(noTraces);
});

test('a menu opens its screen at any moment, and again after it was closed', async ({
  mac,
  request,
}) => {
  const app = mac.launch();
  const { page } = await logIn(app, request, person);
  for (let times = 1; times <= 2; times++) {
    choose(app.menu, 'Add a Date…');
    await expect(page.getByLabel('Name of the date')).toBeVisible();
    await button(page, 'Close').click();
  }
  // Returns as soon as the new document begins to load, so the menu is used before the page is
  // ready and its choice has to be kept until then.
  await page.reload({ waitUntil: 'commit' });
  choose(app.menu, 'Settings…');
  await expect(page.getByRole('tab', { name: 'Notifications', selected: true })).toBeVisible();
});

test('reminders survive a restart, sleep and being offline', async ({ mac, request }) => {
  await mac.setClock(beforeNine);
  let app = mac.launch();
  await turnOn((await logIn(app, request, person)).page);
  await app.quit();

  // Both reminders were missed; only the one that is still true appears.
  await mac.setClock('2027-03-02T09:30');
  app = mac.launch({ atLogin: true });
  const shown = () => mac.notifications.map(({ title, silent }) => [title, silent]);
  const title = "Quirina Vale's birthday is today";
  await expect.poll(shown).toEqual([[title, false]]);
  // A start at login opens no window, yet the badge already counts today's birthday.
  expect([app.window, app.badge]).toEqual([undefined, '1']);
  const [{ id } = {}] = mac.notifications;

  // Quitting removes it, unread as it is, and it returns without a sound.
  await app.quit();
  expect(mac.notifications).toEqual([]);
  app = mac.launch({ atLogin: true });
  await expect.poll(shown).toEqual([[title, true]]);
  // The id stays the same across runs, so the app can recognize a reminder that an earlier run has
  // shown.
  expect(mac.notifications[0]?.id).toBe(id);
  // Unlike quitting, a crash leaves the notification in place, so the user can still click it
  // while the app isn't running.
  await app.kill();

  // What macOS hands to an app that is started by a click on its notification. This action stands
  // for a click on the notification itself, not on one of its buttons.
  const launchInfo = {
    identifier: id,
    actionIdentifier: 'com.apple.UNNotificationDefaultActionIdentifier',
  };
  app = mac.launch({ launchInfo });
  await expect(await pageOf(app)).toHaveURL(/#\/reminder\//);
  await app.quit();

  await mac.browser.route(/^http:/, (route) => route.abort());
  await mac.browser.setOffline(true);
  app = mac.launch();
  const page = await pageOf(app);
  await expect(page.getByText('These are the dates saved on this Mac.')).toBeVisible();
  await expect(page.getByRole('main')).toContainText('Quirina');
  // The cache may be partial, so no schedule is made from it.
  await button(page, 'Turn off').click();
  await expect(button(page, 'Turn on')).toBeDisabled();

  await mac.setClock('2027-03-03T08:00');
  app.wake();
  // No poll is needed, as `wake` runs the app's listeners before it returns. The birthday was
  // yesterday, so it no longer counts for the badge and the tray shows its plain date.
  expect([app.badge, labelsOf(app.tray)[1]]).toEqual(['', 'Quirina Vale · Birthday  Mar 2']);
});

test('what was typed without a network replaces no later message at the next start', async ({
  mac,
  page: phone,
  request,
}) => {
  await mac.setClock(beforeNine);
  let app = mac.launch();
  const { page, email, call } = await logIn(app, request);
  const { eventId } = await call('createContact', person);
  const message = (device: Page) => device.getByLabel(/^Your message/);
  await page.evaluate((id) => location.assign(`#/reminder/${id}`), eventId);
  // The message has to be loaded before the network goes, or there would be nothing to edit.
  await expect(message(page)).toHaveValue(/Quirina/);
  await mac.browser.setOffline(true);
  await message(page).fill('Dear Quirina,');
  // The text typed at 8:40 has not reached the backend and waits on this Mac for the next start.
  await app.quit();

  // Ten minutes after the Mac's clock, so the message written on the phone is the later one.
  await phone.clock.install({ time: '2027-03-01T08:50' });
  await logInTo(phone, email, `/reminder/${eventId}`);
  await message(phone).fill('A whole letter');
  // Lists the chosen message first and then the others saved for the user, so the result tells
  // both which one won and whether the other was kept.
  const texts = async () => {
    const date = (await storedDocuments(request, 'events')).find(({ id }) => id === eventId)?.data;
    const messages = await stored(request, `users/${date?.userId}/greetings`);
    return [recordOf(date?.chosenMessage).text, ...messages.map(({ text }) => text)];
  };
  await expect.poll(texts).toEqual(['A whole letter']);
  await mac.browser.setOffline(false);
  app = mac.launch();
  // The older text is added as a further message, and the chosen one stays.
  await expect.poll(texts).toEqual(['A whole letter', 'Dear Quirina,']);
  const again = await pageOf(app);
  await Promise.all([again.waitForEvent('load'), logOut(again)]);
  await expect.poll(() => tracesOf(app, mac)).toEqual(noTraces);
});

test('notifications are refused, allowed, and turned off', async ({ mac, request }) => {
  await mac.setClock(beforeNine);
  await mkdir(join(mac.home, 'userData'));
  // Each file breaks off in the middle of its JSON, and the app still has to start and work.
  for (const name of ['reminder-schedule', 'occasions', 'notifications']) {
    await writeFile(join(mac.home, `userData/${name}-v1.json`), '{"version":1,"accou');
  }
  mac.allowsNotifications = undefined;
  const app = mac.launch();
  const { page, email } = await logIn(app, request, person);
  // The same page is used to log in again. Without waiting for the reload, it could wipe the form
  // while it is being filled in.
  await Promise.all([page.waitForEvent('load'), logOut(page)]);
  await submitLogin(page, email, 'Log in');
  await expect(button(page, 'Turn on')).toBeEnabled();
  expect(mac.hasAskedToNotify).toBe(false);

  await button(page, 'Turn on').click();
  await expect(panel(page)).toContainText('Choose Allow when macOS asks');
  expect(mac.hasAskedToNotify).toBe(true);
  // Moves the page's timers on by 61 seconds, past the time for which the panel waits for an
  // answer.
  await page.clock.fastForward('01:01');
  await expect(panel(page)).toContainText('Turn them on in System Settings, then try again.');
  await button(page, 'Open System Settings').click();
  await expect.poll(() => app.opened).toEqual([expect.stringMatching(/^x-apple\./)]);

  // A late yes still turns them on.
  mac.allowsNotifications = true;
  await page.clock.fastForward('00:11');
  await expect(panel(page)).toContainText('Next: Quirina Vale');

  await page.getByRole('link', { name: 'Invite', exact: true }).click();
  await expect(heading(page)).toHaveText('Invite friends');

  choose(app.menu, 'Settings…');
  await page.getByLabel('Open Tivalune when you log in').click();
  await expect(page.getByLabel('Open Tivalune when you log in')).toBeChecked();
  expect(mac.openAtLogin).toBe(true);
  await page.getByRole('main').getByRole('button', { name: 'Turn off' }).click();
  await expect(panel(page)).toContainText('Get a notification on this Mac');
  // The file was broken at the start, so that it parses shows it was written anew. An empty queue
  // means that no reminder is left to appear after turning off.
  const queue = await readFile(join(mac.home, 'userData/notifications-v1.json'), 'utf8');
  expect(JSON.parse(queue).pending).toEqual([]);
});

test('the panel says when nothing is planned, and when macOS refuses', async ({ mac, request }) => {
  await mac.setClock(beforeNine);
  // An empty list of days gives this date no reminder at all, although it is saved.
  const silent = { ...person, name: 'Ann', reminderDays: [] };
  const { page, call } = await logIn(mac.launch(), request, silent);
  await button(page, 'Turn on').click();
  await expect(panel(page)).toContainText('None of your dates has a reminder coming up.');
  await call('createContact', person);
  await expect(panel(page)).toContainText('Next: Quirina Vale');

  // A refused notification is all that Electron learns from System Settings.
  mac.allowsNotifications = false;
  await mac.setClock('2027-03-01T09:00');
  // Each try sends a focus event, which makes the page look again, and waits half a second. The
  // short timeout lets the next try send another event if the refusal wasn't known yet.
  await expect(async () => {
    await page.evaluate(() => dispatchEvent(new Event('focus')));
    await expect(panel(page)).toContainText('turned off in System Settings', { timeout: 500 });
  }).toPass();
});

test('only the web app is heard, and only web and mail links leave it', async ({ mac }) => {
  const app = mac.launch();
  const page = await pageOf(app);
  await expect(button(page, 'Log in')).toBeVisible();
  // The first run holds the lock, so the second ends at once and without a message. Its result is
  // complete when `launch` returns.
  expect(mac.launch()).toMatchObject({ exitCode: 0, window: undefined, dialogs: [] });

  const blocked = [
    'file:///etc/passwd',
    'javascript:alert(1)',
    'smb://host/share',
    'data:text/html,a',
  ];
  const allowed = ['https://example.com/', 'mailto:ann@example.com'];
  // The blocked URLs go first: if one were let through, it would stand before the allowed ones in
  // the exact list below.
  for (const url of [...blocked, ...allowed]) await page.evaluate((to) => window.open(to), url);
  await page.evaluate(() => location.assign('https://example.org/'));
  await expect.poll(() => app.opened).toEqual([...allowed, 'https://example.org/']);
  await page.evaluate(() => location.assign('/faq?a=1#b'));
  await expect(page).toHaveURL(/\/dist\/index\.html#\/faq\?a=1$/);
  await expect(heading(page)).toBeVisible();
  await page.getByText('What does the Mac app need').click();
  for (const [name, path] of [
    ['Download for Mac', '/download/'],
    ['Read our blog', '/blog'],
    ['About', '/about'],
  ] as const) {
    await page.getByRole('link', { name }).click();
    await expect.poll(() => app.opened.at(-1)).toBe(site + path);
  }
  await expect(page).toHaveURL(/#\/faq/);
  // Names match by substring unless `exact` is set, so 'Terms' alone would also find the link to
  // the SMS terms.
  for (const name of ['Terms', 'SMS Terms & Conditions']) {
    await page.getByRole('link', { name, exact: true }).click();
  }
  await expect(page).toHaveURL(/#\/sms-terms$/);

  // Calls the wire directly, without the bridge, so the refusal has to come from the main process.
  const ask = () => window.toMain('invoke', 'desktop:login-item');
  const refused = { error: 'Untrusted reminder sender' };
  expect(await page.evaluate(ask)).toHaveProperty('answer');
  // Has to wait before the frame is added, or its navigation could be missed. A parent tells the
  // frame from the page itself.
  const framed = page.waitForEvent('framenavigated', (frame) => frame.parentFrame() !== null);
  await page.evaluate(() => {
    // The same file as the page, so its path can't be the reason for the refusal. The query makes
    // the URL differ, as a browser doesn't load a page inside itself when only the fragment
    // differs.
    const src = `${location.pathname}?framed#/terms`;
    document.body.append(Object.assign(document.createElement('iframe'), { src }));
  });
  expect(await (await framed).evaluate(ask)).toEqual(refused);
  // Here the sender is the top frame, but its file isn't the app's page.
  await page.goto(pathToFileURL(join(mac.appPath, 'package.json')).href);
  expect(await page.evaluate(ask)).toEqual(refused);
});

test('a test copy outside its slot refuses to start', async ({ mac }) => {
  await mkdir(join(mac.home, 'Applications'));
  await writeFile(join(mac.home, 'Applications/.tivalune-isolation-v1.json'), '');
  expect(mac.launch()).toMatchObject({ exitCode: 1, dialogs: ['Tivalune could not start'] });
  // Asking for the lock would have set this, and exiting doesn't reset it, so the app refused
  // before it asked.
  expect(mac.isAppRunning).toBe(false);
});

test('Google sign-in goes through the browser', async ({ mac, page: browserTab }) => {
  const app = mac.launch();
  const page = await pageOf(app);
  await button(page, 'Continue with Google').click();
  await expect.poll(() => app.opened).toHaveLength(1);

  // The opened URL has the port that was built in, which an ordinary tab can't reach without this
  // translation.
  await browserTab.goto(mac.localUrl(app.opened[0] ?? ''));
  const popup = browserTab.waitForEvent('popup');
  await button(browserTab, 'Continue with Google').click();
  const chooser = await popup;
  await chooser.getByLabel(/email/i).fill(newEmail());
  await button(chooser, 'Continue').click();
  await expect(browserTab.getByText("You're logged in.")).toBeVisible();
  await expect(page).toHaveURL(/#\/home/);

  // The `void` keeps the promise from `evaluate`, which would otherwise wait for a sign-in that
  // nobody completes.
  await page.evaluate(() => void window.desktopBridge?.googleAuth?.browserSignIn?.('confirm'));
  await expect.poll(() => app.opened[1]).toContain('&confirm=1');
});

test('the direct build offers a newer version until it is dismissed', async ({ mac, request }) => {
  const { fetch } = mac;
  let feed: (() => Promise<Response>) | undefined;
  // Has to be replaced before the launch, which hands the function to the app once. It looks up
  // `feed` at each call, so the answers can change while the app runs.
  mac.fetch = (url, init) => feed?.() ?? fetch(url, init);
  const app = mac.launch();
  const { page } = await logIn(app, request);

  // `choose` returns what the menu's handler returns, so awaiting it lets one check finish before
  // the next begins.
  await choose(app.menu, 'Check for Updates…'); // The website's real feed.
  feed = () => Promise.reject(new Error('offline'));
  await choose(app.menu, 'Check for Updates…');
  feed = async () => Response.json({ version: '99.0.0' });
  await choose(app.menu, 'Check for Updates…');
  expect(app.dialogs).toEqual([
    "You're up to date",
    'Could not check for updates',
    'Tivalune 99.0.0 is available',
  ]);
  await button(page, 'Download').click();
  await expect.poll(() => app.opened).toEqual(Array(2).fill(`${site}/download/`));
  await button(page, 'Later').click();
  await page.reload();
  // Waits for the reloaded page first, as a text also counts as hidden while nothing is shown yet.
  await expect(panel(page)).toBeVisible();
  await expect(page.getByText('is available')).toBeHidden();
});

test('the app-store build has no Google, no updates and no website', async ({ mac, request }) => {
  const app = mac.launch({ storeBuild: true });
  const page = await pageOf(app);
  await expect(button(page, 'Log in')).toBeVisible();
  await expect(button(page, 'Continue with Google')).toBeHidden();
  expect(await page.evaluate(() => window.desktopBridge?.googleAuth?.browserSignIn?.())).toEqual({
    ok: false,
    code: 'google/not-configured',
  });
  expect(labelsOf(app.menu)).not.toContain('Check for Updates…');
  expect(JSON.stringify(app.about)).not.toContain('http');
  await page.evaluate((url) => window.open(url), site);
  choose(app.menu, 'Privacy Policy');
  // The exact list also shows that opening the website from the page had no effect.
  expect(app.opened).toEqual([`${site}/privacy?embed=1`]);

  // The verification e-mail is requested by the main process, and the backend checks its token.
  const forged = `${'a'.repeat(20)}.e30.c2ln`;
  const send = (token: string) => window.desktopBridge?.desktop?.sendVerificationEmail?.(token);
  expect(await page.evaluate(send, forged)).toEqual({ ok: false, code: 'unauthenticated' });
  // Stops the page from requesting the e-mail itself. Requests of the main process don't pass
  // through the browser's routes, so a mail that arrives was requested there.
  await mac.browser.route(/accounts:sendOobCode/, (route) => route.abort());
  await page.evaluate(() => location.assign('#/signup'));
  const email = newEmail();
  await expect(button(page, 'Sign up')).toBeVisible();
  await submitLogin(page, email, 'Sign up');
  await mailedLink(request, email, '/verify-email');
});
