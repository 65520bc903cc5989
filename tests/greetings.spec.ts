/*
 * Follows a message for somebody's date from the reminder mail to its delivery, across devices,
 * crashes, lost networks and years. `newUser` prepares an account and Ann's date through backend
 * calls, then the tests log in and compare pages, mails and stored documents. Time runs on two
 * clocks: `setClock` moves the server's and `page.clock` that of one page, so a test about another
 * day often has to move both. Requests to `/test/` cause failures, delays and delivery news, while
 * `holdRequests` stops a request until the function it returns is called.
 */
import type { APIRequestContext, Browser, Page } from '@playwright/test';
import { DAY } from '#rules/civilDate.ts';
import { recordOf } from '#rules/untrusted.ts';
import { reconnect } from './cloud/tab.ts';
import { expectAccessible } from './helpers/accessibility.ts';
import { logIn, logInTo, logOut, newAccount } from './helpers/accounts.ts';
import { mailsTo, runReminders, setClock, stored, storedDocuments } from './helpers/backend.ts';
import { button, choose, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { expectClosingToAsk, holdRequests } from './helpers/open.ts';

/**
 * By UTC this is early on Ann's birthday. Server and pages start from the same instant, so a
 * message typed in a page and one stored by the server can be compared by time.
 */
const now = '2026-03-02T05:00:00Z';

// Fixes the calendar day of the pages, which would otherwise depend on the machine that runs the
// tests.
test.use({ timezoneId: 'UTC' });

test.beforeEach(async ({ page }) => {
  // Installed before the first navigation, so that the page's own timers run on this clock and can
  // be paused or run ahead.
  await page.clock.install({ time: now });
});
test.afterEach(async ({ request }) => {
  // The server's clock isn't part of the page and would keep its setting for the next test. This
  // also runs after a test that failed halfway.
  await setClock(request, null);
});

const message = (page: Page) => page.getByLabel(/^Your message/);
/** By these, a page sends its changes. */
const writes = '**/Write/channel*';

/** A user with Ann, whose birthday is on March 2, and the path of its reminder. */
async function newUser(request: APIRequestContext, ann: object = {}) {
  // An account created in the last few minutes would get the welcome screen.
  await setClock(request, '2026-02-01T12:00:00Z');
  const { email, call } = await newAccount(request);
  // Ann is created at the tests' moment, not at the earlier one that was needed only for the
  // account.
  await setClock(request, now);
  // Built from the account's own address, so that the mails to one user's Ann can be told from
  // those to another's.
  const to = `ann.${email}`;
  const person = { name: 'Ann Lee', eventDate: '1985-03-02', eventType: 'Birthday', email: to };
  // The overrides come last. An explicit `email: undefined` therefore replaces the address, which
  // is how a test gets an Ann without one.
  const { eventId } = await call('createContact', { ...person, ...ann });
  // A function and not a list, so that each call reads the mails anew and a test can poll with it.
  const mails = () => mailsTo(request, to);
  /** Sends the message for March 2, as another device would. */
  const send = () =>
    call('sendGreetingEmail', {
      eventId,
      idempotencyKey: `ready-${eventId}-2026-03-02`,
      recipientEmail: to,
      recipientName: 'Ann Lee',
      greetingText: 'All the best!',
      senderName: 'Ruth',
      occasion: 'birthday',
    });
  return { path: `/reminder/${eventId}`, email, to, call, mails, send };
}

/**
 * Reads the dates of the whole backend, not of one user, so callers look for their text among the
 * others with `toContain`.
 */
const textsOnDates = async (request: APIRequestContext) =>
  (await stored(request, 'events')).map(({ chosenMessage }) => recordOf(chosenMessage).text);

/** Another device, whose clock is right. */
async function openDevice(browser: Browser, baseURL: string, options: object = {}) {
  // A new context has its own storage and session and must log in by itself. A second tab, by
  // contrast, comes from `context.newPage()` and shares the login.
  const device = await browser.newContext({ baseURL, ...options });
  const page = await device.newPage();
  // The hook before each test sets the clock of its own `page` only.
  await page.clock.install({ time: now });
  return page;
}

async function openConfirmation(page: Page, email: string, path: string) {
  await logInTo(page, email, `${path}?action=send`);
  await expect(heading(page, 'Send this to Ann?')).toBeFocused();
  await expect(button(page, 'Send')).toBeInViewport({ ratio: 1 });
  await button(page, 'Add your name').click();
  // Typed on the keyboard instead of filled into a field, so the name arrives only if the button
  // has moved the focus to its input.
  await page.keyboard.type('Ruth');
}

test('the mail of the morning before leads to the message', async ({ page, request, server }) => {
  const { email, call } = await newUser(request);
  // The subject of the mail keeps the full name, while the greeting and the headings drop the part
  // in brackets and say "Mom".
  const name = 'Mom (always late)';
  const person = { name, eventDate: '1960-03-08', email: 'mom@example.com' };
  const { eventId } = await call('createContact', person);
  const reminders = () => runReminders(request, email, 'Mom');
  // The reminder must be scheduled before the clock moves on.
  expect(await reminders()).toEqual([]);
  // The birthday is March 8. At the first minute of March 7 no mail is due yet; 23 hours later
  // there is one.
  await setClock(request, '2026-03-07T00:00-08:00');
  expect(await reminders()).toEqual([]);
  await setClock(request, '2026-03-07T23:00-08:00');
  expect(await reminders()).toHaveLength(1);
  // The same single mail must be found after the restart: a reminder already sent is neither
  // forgotten nor sent twice.
  await server.crashAndRestart('2026-03-07T23:01-08:00');
  const [mail, ...more] = await reminders();
  expect([mail?.subject, more]).toEqual([`${name}'s birthday is tomorrow`, []]);

  await page.clock.setFixedTime('2026-03-07T23:01-08:00');
  const shared = /View this message on the web .*: (\S+)/.exec(mail?.text ?? '')?.[1] ?? '';
  await page.goto(shared);
  // Opening and reloading make two views, which is the `viewCount` expected below.
  await page.reload();
  await expect(page.getByText('For Mom', { exact: true })).toBeVisible();
  await expect(page.getByText('Happy birthday, Mom!')).toBeVisible();
  expect(await storedDocuments(request, 'sharedGreetings')).toContainEqual({
    id: shared.split('/').at(-1),
    data: expect.objectContaining({ viewCount: 2 }),
  });

  // If the mail has no such link, `new URL('')` throws on the next line, so the test stops here
  // and not at some later page.
  const link = /Review and send: (\S+)/.exec(mail?.text ?? '')?.[1] ?? '';
  expect(new URL(link).pathname).toBe(`/reminder/${eventId}`);
  await page.goto(link);
  // This browser has no session yet. The way through the login must still end at the confirmation
  // for Mom that the link asked for.
  await page.getByRole('link', { name: 'Log in' }).click();
  await logIn(page, email);
  await expect(heading(page, 'Send this to Mom?')).toBeVisible();
});

test('a birthday is today or tomorrow by the clock of the device', async ({
  request,
  browser,
  baseURL,
}) => {
  const { path, email } = await newUser(request);
  // One instant, two days: 05:00 UTC on March 2 is 19:00 on March 1 in Honolulu, ten hours behind,
  // and 19:00 on March 2 in Kiritimati, fourteen hours ahead. The date of the birthday itself must
  // read the same in both.
  for (const [timezoneId, day] of [
    ['Pacific/Honolulu', 'tomorrow'],
    ['Pacific/Kiritimati', 'today'],
  ]) {
    const device = await openDevice(browser, baseURL, { timezoneId });
    await logInTo(device, email, path);
    await expect(heading(device, `Ann Lee's birthday is ${day}`)).toBeVisible();
    await expect(device.getByText('Monday, March 2, 2026', { exact: true })).toBeVisible();
    await device.context().close();
  }
});

test('one message goes out, however many devices send it and however often', async ({
  page,
  request,
  browser,
  baseURL,
}) => {
  const { path, email, to, mails } = await newUser(request);
  const other = await openDevice(browser, baseURL);
  // Opened before the message is changed and sent, so this device must learn of both while its
  // page stays open.
  await openConfirmation(other, email, path);
  await logInTo(page, email, path);
  await message(page).fill('Happy birthday!\nSee you soon.');
  await button(page, 'Send to Ann').click();
  await expect(page.getByText(`Ann Lee <${to}>`)).toBeVisible();
  await page.getByLabel('Your name').fill('Ruth');
  await expect(page.getByText('A message from Ruth').first()).toBeVisible();
  await page.keyboard.press('Escape');
  // Closing the preview returns the focus to the button that opened it, so Enter opens it again
  // with the name still filled in.
  await expect(button(page, 'Send to Ann')).toBeFocused();
  await page.keyboard.press('Enter');

  const release = await holdRequests(page, '**/sendGreetingEmail');
  // With the request held, the second click falls into the time of sending. The list of mails
  // below must have exactly one entry, as `toMatchObject` also compares the length of arrays.
  await button(page, 'Send').dblclick();
  await expectClosingToAsk(page);
  release();
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  // The other device hears of it.
  await expect(heading(other, 'Sent to Ann')).toBeVisible();
  await expect(other.getByRole('figure')).toContainText('See you soon.');
  expect(await mails()).toMatchObject([
    { subject: 'A message from Ruth', text: expect.stringContaining('See you soon.') },
  ]);
  // A fresh load shows what is stored and not what the page remembers of its own sending.
  await page.goto(path);
  await expect(
    page.getByText(`We emailed your message to ${to} on Monday, March 2.`),
  ).toBeVisible();
});

test('a message whose answer is lost in a crash has still been sent once', async ({
  page,
  request,
  server,
}) => {
  const { path, email, mails } = await newUser(request);
  // The wait begins before the navigation, since an event that has already passed would not be
  // seen. It is awaited only after the page is open.
  const styles = page.waitForEvent('requestfinished', (sent) => sent.url().endsWith('.css'));
  await openConfirmation(page, email, path);
  await styles; // Without them, the page would reload while the server is down.
  // A minute is longer than the steps up to the crash take, so the mail exists while the page
  // still has no answer.
  const delay = { path: 'sendGreetingEmail', ms: 60_000, times: 1 };
  await request.post('/test/delay', { data: delay });
  // The page looks for the message for four seconds; a busy machine needs longer to restart.
  await page.clock.pauseAt('2026-03-02T05:10:00Z');
  await button(page, 'Send').click();
  // The crash must come after the mail has gone out; before that, there would be no lost answer to
  // recover from.
  await expect.poll(mails).toHaveLength(1);
  await server.crashAndRestart(now);
  await page.clock.resume();
  await reconnect(page);
  // The page finds out by itself that the message was sent, without another press of the button,
  // and the count of mails stays at one.
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  expect(await mails()).toHaveLength(1);
});

test('a message that is refused stays, goes out with the next press, and offers to be the last', async ({
  page,
  request,
}) => {
  const { path, email, to, mails } = await newUser(request);
  await openConfirmation(page, email, path);
  // The failure is used up by one call: the second press succeeds although nothing here switches
  // it off.
  const failure = { function: 'sendGreetingEmail', code: 'internal', message: 'INTERNAL' };
  await request.post('/test/fail', { data: failure });
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toHaveText(
    'Your message was not sent. It is still here. Our server had a problem. Try again in a moment.',
  );
  await expect(page.getByLabel('Your name')).toHaveValue('Ruth');
  await expectAccessible(page);
  expect(await mails()).toEqual([]);
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Ann')).toBeFocused();
  await expectAccessible(page);
  const [mail, ...more] = await mails();
  expect(more).toEqual([]);

  // Whoever is sent a copy of the mail sees whose link it is.
  await page.goto(/\S+\/unsubscribe\/\S+/.exec(mail?.text ?? '')?.[0] ?? '');
  const address = to.replace(/^a.*(?=.@)/, 'a***');
  await expect(page.getByText(`no longer reach ${address}.`)).toBeVisible();
  await button(page, 'Unsubscribe').click();
  await expect(heading(page, 'Unsubscribed')).toBeVisible();
  await expect(page.getByText(`no longer reach ${address}.`)).toBeVisible();
  await expectAccessible(page);
});

test('whoever leaves while a message is being sent hears if that fails', async ({
  page,
  request,
}) => {
  const { path, email, call } = await newUser(request);
  await call('createContact', { name: 'Bob', eventDate: '1985-03-03' });
  const toDates = () => page.getByRole('link', { name: 'See all your dates' }).click();
  // Leads from Ann's reminder to Bob's by way of the list, so the same kind of page is shown again
  // for another person.
  async function toBob() {
    await toDates();
    const bob = page.getByRole('listitem').filter({ has: heading(page, 'Bob') });
    await bob.getByRole('link', { name: 'Review & send' }).click();
  }
  await logInTo(page, email, path);
  // Two ways to leave: to the list of dates, and to the reminder of somebody else. In the second
  // case the alert must still name Ann, whose message failed, and not Bob, whose page is open.
  for (const [leave, next] of [
    [toDates, 'Ann Lee'],
    [toBob, "Bob's birthday is tomorrow"],
  ] as const) {
    await page.goto(`${path}?action=send`);
    await page.getByLabel('Your name').fill('Ruth');
    await request.post('/test/fail', { data: { function: 'sendGreetingEmail' } });
    // Held until the next page is visible, so that the failure arrives when the page that sent the
    // message is gone.
    const release = await holdRequests(page, '**/sendGreetingEmail');
    await button(page, 'Send').click();
    await leave();
    await expect(heading(page, next)).toBeVisible();
    release();
    // The title of the alert and its text are separate elements, and the text content joins them
    // without a space.
    await expect(page.getByRole('alert')).toContainText(
      "Ann Lee's birthday is todayYour message was not sent.",
    );
  }
});

test('whoever logs in next does not read whose message failed', async ({ page, request }) => {
  // One after the other, because `newUser` moves the server's clock back and forth, and two
  // running at once would disturb each other.
  const [ruth, eve] = [await newUser(request), await newUser(request)];
  await openConfirmation(page, ruth.email, ruth.path);
  await request.post('/test/fail', { data: { function: 'sendGreetingEmail' } });
  const release = await holdRequests(page, '**/sendGreetingEmail');
  await button(page, 'Send').click();
  await page.getByRole('link', { name: 'See all your dates' }).click();
  await logOut(page);
  // The message is still on its way, so logging out asks first and needs this second click.
  await button(page, 'Log out anyway').click();
  await page.getByRole('link', { name: 'Log in' }).first().click();
  await logIn(page, eve.email);
  await expect(heading(page, 'Ann Lee')).toBeVisible();
  // The wait is set up before the request is released, as the answer could otherwise pass
  // unnoticed.
  const answer = page.waitForEvent('requestfinished', (sent) =>
    sent.url().includes('sendGreeting'),
  );
  release();
  await answer;
  // An alert that is absent proves something only once the page has had time to show it. Ruth's
  // failure has arrived by now, and Eve's pages must stay silent about it.
  await page.clock.runFor(1000);
  await page.getByRole('link', { name: 'People' }).click();
  await expect(heading(page, 'People')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('without an address the link to send asks for it first', async ({ page, request }) => {
  const { path, email, to, call } = await newUser(request, { email: undefined });
  await logInTo(page, email, `${path}?action=send`);
  await expect(page.getByText("To send it, add Ann's email first.")).toBeVisible();
  const field = page.getByLabel("Ann's email");
  await expect(field).toBeFocused();
  // An address without a domain is refused with a hint and the field stays open, so the next
  // `fill` can correct it.
  await field.fill('ann@');
  await field.press('Enter');
  await expect(page.getByRole('alert')).toContainText('It should look like name@example.com.');
  await expectAccessible(page);
  await field.fill(to);
  // Holds the save back. The page already goes on to the message, but closing it must ask until
  // the address has really been stored; only then does it say so.
  const goOn = await holdRequests(page, writes);
  await field.press('Enter');
  await expect(button(page, 'Send to Ann')).toBeVisible();
  await expectClosingToAsk(page);
  goOn();
  await expect(button(page, 'Send to Ann')).toBeFocused();
  await expect(page.getByText('Email saved. Nothing is sent until you click Send.')).toBeVisible();
  // The URL still has `action=send`. Now that there is an address, the same link opens the
  // confirmation instead of asking for one.
  await page.reload();
  await expect(heading(page, 'Send this to Ann?')).toBeVisible();
  await button(page, 'Change').click();
  await expect(field).toBeFocused();
  await expect(field).toHaveValue(to);
  await expectAccessible(page);
  await field.fill('right@example.com');
  await field.press('Enter');
  await expect(heading(page, 'Send this to Ann?')).toBeFocused();
  await expect(page.getByText('Ann Lee <right@example.com>')).toBeVisible();

  // A date that was created without a person. Its page links to the editor, with the id and the
  // day in the address.
  const meeting = { title: 'Book club', eventType: 'Meeting', rawDate: '2026-03-09T12:00:00Z' };
  const { eventId } = await call('createEvent', meeting);
  await page.goto(`/reminder/${eventId}`);
  await expect(page.getByText('Monday, March 9, 2026 · in 7 days')).toBeVisible();
  const editor = page.getByRole('link', { name: 'Write a message' });
  await expect(editor).toHaveAttribute('href', `/greetings?for=${eventId}&on=2026-03-09`);
});

test('a message picked on another page is kept for the reminder', async ({ page, request }) => {
  const { path, email, call } = await newUser(request);
  const { eventId } = await call('createContact', { name: 'Mom', eventDate: '1960-03-08' });
  await logInTo(page, email, path);
  async function pick(text: string) {
    // In the shape that the router passes it.
    await page.evaluate((picked) => {
      // The state of a history entry survives a reload, so after the next line the page finds the
      // text as if it had come from the other page.
      history.replaceState({ usr: { chosenMessage: { text: picked } }, key: 'picked' }, '');
    }, text);
    await page.reload();
  }
  // Ann's birthday is today, so the notice says only "Saved." For Mom, whose day is still to come,
  // it adds that the reminder email will use the message.
  await pick('Too late for an e-mail');
  await expect(page.getByText('Saved.', { exact: true })).toBeVisible();

  await page.goto(`/reminder/${eventId}`);
  await pick(' Picked for Mom ');
  await expect(message(page)).toHaveValue('Picked for Mom');
  await expect(message(page)).toBeFocused();
  await expect(
    page.getByText('Saved. The reminder email will use this message too.'),
  ).toBeVisible();
  await page.reload();
  await expect(message(page)).toHaveValue('Picked for Mom');
  // The pick counts once: after a further reload the text comes from what was saved, and the
  // notice isn't repeated.
  await expect(page.getByText('Saved.')).toBeHidden();

  await page.clock.setSystemTime('2026-03-02T04:00:00Z'); // The device corrects its clock, which was fast.
  // The message for Mom was saved after 05:00, and this one is picked at about 04:00 by the
  // corrected clock. The later time wins, so the new text doesn't replace the other, and the page
  // says so.
  await pick('Too early to take the place of the other');
  await expect(page.getByText('it was not saved for the reminder email.')).toBeVisible();
});

test('what the user types is the message from then on, in the mail and everywhere', async ({
  page,
  context,
  request,
}) => {
  const { email, call } = await newUser(request);
  const mom = { name: 'Mom', eventDate: '1960-03-08', email: 'mom@example.com' };
  const path = `/reminder/${(await call('createContact', mom)).eventId}`;
  await logInTo(page, email, path);
  // A second tab in the same context is logged in already. Waiting for its suggested text makes
  // sure that it is open before the first tab changes anything.
  const other = await context.newPage();
  await other.goto(path);
  await expect(message(other)).toHaveValue(/^Happy birthday, Mom!/);
  await message(page).fill('My own words');
  await expectClosingToAsk(page);
  await expect(message(other)).toHaveValue('My own words');
  await message(other).fill('Mine, too');
  await other.getByRole('link', { name: 'Change style' }).click();
  await other.getByRole('link', { name: 'Back to the reminder' }).click();
  await expect(message(other)).toHaveValue('Mine, too');
  // The first tab still has the cursor in its box and keeps its own words, although the other tab
  // has saved newer ones.
  await expect(message(page)).toHaveValue('My own words');
  // Replaces "Mine, too", which this tab never displayed. Those words must not be lost: at the end
  // of the test they turn up as a saved draft.
  await message(page).fill('Both');
  await message(page).blur();
  await expect(message(other)).toHaveValue('Both');
  await message(other).fill('Mine, after all');
  // This tab has left its box, so it follows the other one again.
  await expect(message(page)).toHaveValue('Mine, after all');

  await setClock(request, '2026-03-07T23:00-08:00');
  const [mail] = await runReminders(request, email, 'Mom');
  expect(mail?.text).toContain('Mine, after all');
  await page.goto(/Review and send: (\S+)/.exec(mail?.text ?? '')?.[1] ?? '');
  await expect(heading(page, 'Send this to Mom?')).toBeVisible();
  await expect(page.getByRole('group', { name: 'Email preview' })).toContainText('Mine, after all');

  await button(page, 'Back to the message').click();
  await message(page).fill('');
  // The other tab shows that it has been saved, and what "Both" had replaced unseen.
  await other.reload();
  await expect(other.getByLabel(/^Your saved draft/)).toHaveValue('Mine, too');
  // A box that the user has emptied stays empty, and isn't filled with a suggestion or with the
  // older draft.
  await expect(message(page)).toHaveValue('');
});

test('a letter that was not sent is kept while the one for next year is typed', async ({
  page,
  request,
}) => {
  const { path, email } = await newUser(request);
  await logInTo(page, email, path);
  await message(page).fill('For this year');
  await expect.poll(() => textsOnDates(request)).toContain('For this year');
  // The same reminder, but for the birthday a year later, which has a message of its own.
  await page.goto(`${path}?on=2027-03-02`);
  // After each save the page's clock goes back to `now`, so the second text may carry an earlier
  // time than the first. It must replace the first all the same, since the same page wrote both.
  for (const text of ['For next', 'For next year']) {
    await message(page).fill(text);
    await expect.poll(() => textsOnDates(request)).toContain(text);
    await page.clock.setSystemTime(now); // The device corrects its clock, which was fast.
  }
  await page.goto('/greetings');
  await expect(page.getByRole('list', { name: 'Your messages' })).toContainText('For this year');
});

test('a new letter stands in the box and is sent although the network has failed unnoticed', async ({
  page,
  request,
}) => {
  const { path, email, mails } = await newUser(request);
  await logInTo(page, email, path);
  await message(page).fill("Yesterday's letter");
  await expect.poll(() => textsOnDates(request)).toContain("Yesterday's letter");
  await page.reload();

  // The writes neither fail nor arrive, so the page has no sign that the network is gone.
  // "Yesterday's letter" remains the stored text throughout.
  const goOn = await holdRequests(page, writes);
  await message(page).fill('Dear Ann, ');
  await message(page).blur();
  await expectClosingToAsk(page);
  await page.getByRole('link', { name: 'See all your dates' }).click();
  await expect(heading(page, 'Dates')).toBeVisible();
  await page.goBack();
  // Coming back, the box has the unsaved text, though without the space at its end.
  await expect(message(page)).toHaveValue('Dear Ann,');
  await message(page).fill('Dear Ann, ');
  await page.waitForTimeout(1500); // Longer than the pause after which it is saved.
  await message(page).blur();
  // Continues at the end of the box. The space typed before must have survived the pause and the
  // loss of focus, or the mail would read "Dear Ann,how are you?".
  await message(page).pressSequentially('how are you?');
  await button(page, 'Send to Ann').click();
  await page.getByLabel('Your name').fill('Ruth');
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  // Released only after the message has been sent, so the mail had to take its text from the page
  // and not from the stored letter.
  goOn();
  expect(await mails()).toMatchObject([
    { text: expect.stringContaining('Dear Ann, how are you?') },
  ]);
});

test('what was typed without a network is still there when the phone has dropped the tab', async ({
  page,
  request,
}) => {
  const { path, email } = await newUser(request);
  await logInTo(page, email, path);
  // Keeps the typed words from reaching the server, so what the page shows after the reload comes
  // from the browser alone.
  await page.route(writes, (route) => route.abort());
  await message(page).fill('My own words');
  page.on('dialog', (question) => question.accept()); // A phone doesn't ask.
  await page.reload();
  await expect(message(page)).toHaveValue('My own words');
  await page.unroute(writes);
  await reconnect(page);
  // The browser's copy goes once the words have been saved. Waiting for that makes the last reload
  // prove that they now come from the server.
  const kept = () => page.evaluate(() => JSON.stringify(sessionStorage));
  await expect.poll(kept).not.toContain('own words');
  await page.reload();
  await expect(message(page)).toHaveValue('My own words');
});

test('what was typed without a network gives way to what another device wrote or sent later', async ({
  page,
  context,
  request,
  browser,
  baseURL,
}) => {
  const { path, email, to, send } = await newUser(request);
  await logInTo(page, email, path);
  const computer = await openDevice(browser, baseURL);
  await logInTo(computer, email, path);
  // Gives the text on Ann's date first and after it the texts among the user's own messages. The
  // address picks out the date, as other tests' dates may be stored too.
  const saved = async () => {
    const [date] = (await stored(request, 'events')).filter(
      ({ contactEmail }) => contactEmail === to,
    );
    const messages = await stored(request, `users/${date?.userId}/greetings`);
    return [recordOf(date?.chosenMessage).text, ...messages.map(({ text }) => text)];
  };
  await message(page).fill('Dear Ann');
  await expect(message(computer)).toHaveValue('Dear Ann');
  await context.setOffline(true);
  // Sets the order of the two texts: the train writes at `now`, while the computer's clock then
  // goes ahead by a minute, so "From home" is the later one whenever the train's words arrive.
  await page.clock.setSystemTime(now);
  await message(page).fill('From the train');
  await computer.clock.fastForward('01:00');
  await message(computer).fill('From home');
  await expect.poll(saved).toEqual(['From home']);
  await context.setOffline(false);
  // The later text stays on the date, and the earlier one is kept among the user's messages
  // instead of being dropped.
  await expect.poll(saved).toEqual(['From home', 'From the train']);
  await message(page).blur();
  await expect(message(page)).toHaveValue('From home');

  await context.setOffline(true);
  await message(page).fill('Once more from the train');
  // Sent from elsewhere while this page is offline. When it is back, its words must not return to
  // a date that is done: they are kept as a message, and the date has no chosen text any more.
  await send();
  await context.setOffline(false);
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  await expect.poll(saved).toContain('Once more from the train');
  expect((await saved())[0]).toBeUndefined();
});

test('a page shows what another device made of its words, once its user has left the box', async ({
  page,
  request,
  browser,
  baseURL,
}) => {
  const { path, email } = await newUser(request);
  await logInTo(page, email, path);
  const computer = await openDevice(browser, baseURL);
  await logInTo(computer, email, path);
  await message(page).fill('Dear Ann,');
  await expect(message(computer)).toHaveValue('Dear Ann,');
  await message(computer).fill('Dear Ann, I remember our summer at the lake.');
  // Waits until the longer text is stored. Otherwise the next check could pass merely because the
  // computer hadn't saved yet.
  await expect
    .poll(async () => JSON.stringify(await storedDocuments(request, 'events')))
    .toContain('at the lake');
  await expect(message(page)).toHaveValue('Dear Ann,');
  // The click takes the focus out of the box, and the preview then has the other device's words,
  // which are the ones that would be sent.
  await button(page, 'Send to Ann').click();
  await expect(page.getByRole('group', { name: 'Email preview' })).toContainText('at the lake');
});

test('a reminder follows its person, and stays at its day', async ({ page, context, request }) => {
  const work = { eventType: 'Work anniversary', eventDate: '2020-03-02' };
  const { path, email } = await newUser(request, work);
  // Another year is another message, which the link didn't ask to send.
  await logInTo(page, email, `${path}?on=2025-03-02&action=send`);
  await expect(message(page)).toBeVisible();
  await page.goto(`${path}?action=send`);
  await expect(heading(page, 'Send this to Ann?')).toBeVisible();
  const people = await context.newPage();
  await people.goto('/contacts');
  // Changes Ann in a second tab while the confirmation is open in the first, which must stay open
  // and take over the new name and address.
  await button(people, 'Edit').click();
  await people.getByLabel(/^Name/).fill('Ann Bright');
  await people.getByLabel(/^Email/).fill('right@example.com');
  await people.getByLabel(/^Email/).press('Enter');
  await expect(heading(page, 'Send this to Ann?')).toBeVisible();
  await expect(page.getByText('Ann Bright <right@example.com>')).toBeVisible();

  await page.clock.fastForward('24:00:00');
  await expect(heading(page, "Ann Bright's work anniversary was yesterday")).toBeVisible();
  await expect(heading(page, 'Send this to Ann?')).toBeVisible();
  // With the day before, this makes 31 days since March 2. The reminder then turns to the next
  // year and shows the message to write, since the link asked to send only the earlier one.
  await page.clock.fastForward(30 * DAY);
  await expect(page.getByText('Tuesday, March 2, 2027')).toBeVisible();
  await expect(message(page)).toBeVisible();
});

test('what is typed stays when the person’s record loads late, and over midnight', async ({
  page,
  request,
}) => {
  const { path, email } = await newUser(request);
  // Logs in on an address that names no reminder, so that Ann's record isn't requested before the
  // delay is in place.
  await logInTo(page, email, '/reminder');
  // The request that listens for a person has the path of the record in its body, with the slash
  // encoded as `%2F`.
  const waiting = page.waitForRequest((sent) => (sent.postData() ?? '').includes('contacts%2F'));
  await page.route(/Listen\/channel/, async (route) => {
    const isPerson = (route.request().postData() ?? '').includes('contacts%2F');
    // The page shows after 4 seconds without the person, who arrives 2 seconds later.
    if (isPerson) await new Promise((resolve) => setTimeout(resolve, 6000));
    await route.continue();
  });
  await page.goto(path);
  await waiting;
  await message(page).fill('My own words');
  await expect(page.getByText('Ann Lee')).toBeVisible();
  // The page shows at about 4 seconds and this wait reaches to about 7, past the 6 at which the
  // record is let through. All of this is real time, which the page's clock doesn't affect.
  await page.waitForTimeout(3000);
  await expect(message(page)).toHaveValue('My own words');

  await page.clock.fastForward('24:00:00');
  await expect(heading(page, "Ann Lee's birthday was yesterday")).toBeVisible();
  await expect(message(page)).toHaveValue('My own words');
});

test('a message that could not be delivered is sent again, to the corrected address', async ({
  page,
  request,
}) => {
  // Ann is stored with the mistyped address, while `to` and `mails` still mean the right one. The
  // single mail expected at the end is therefore the second sending.
  const { path, email, to, mails } = await newUser(request, { email: 'typo@example.com' });
  await openConfirmation(page, email, path);
  await button(page, 'Back to the message').click();
  await message(page).fill('Happy birthday, my dear!');
  await button(page, 'Send to Ann').click();
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  const bounce = { to: 'typo@example.com', news: 'bounced' };
  await request.post('/test/delivery', { data: bounce });
  await expect(page.getByText(/^We couldn't deliver your message to typo@/)).toBeVisible();
  await expect(button(page, 'Send to Ann')).toBeFocused();

  await page.goto('/events');
  const problem = "Your message to typo@example.com couldn't be delivered.";
  await expect(page.getByText(problem)).toBeVisible();
  await page.goto('/home');
  await expect(page.getByText("Your message couldn't be delivered")).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Send your message for Ann Lee again' }).click();
  // The failed text is offered again, not a new suggestion, so correcting the address is all that
  // is left to do.
  await expect(message(page)).toHaveValue('Happy birthday, my dear!');
  await expectAccessible(page);
  const address = page.getByLabel("Ann's email");
  await expect(address).toHaveValue('typo@example.com');
  await address.fill(to);
  await button(page, 'Send to Ann').click();
  await expect(page.getByText(`Ann Lee <${to}>`)).toBeVisible();
  await page.getByLabel('Your name').fill('Ruth');
  await button(page, 'Send').click();
  await expect(page.getByText(`We emailed your message to ${to}`)).toBeVisible();
  expect(await mails()).toMatchObject([{ text: expect.stringContaining('my dear!') }]);
  await page.goto('/home');
  await expect(page.getByText('Message sent')).toBeVisible();
});

test('a message that could not be delivered stands first on the dashboard for 30 days', async ({
  page,
  request,
}) => {
  const graduation = { eventDate: '2026-03-02', eventType: 'Graduation' };
  const { email, to, call, send } = await newUser(request, graduation);
  // Eight dates beside Ann's. They tell whether her row really comes first, and give the counts
  // below: nine with hers, eight without.
  for (const day of [11, 12, 13, 14, 15, 16, 17, 18]) {
    await call('createContact', { name: `Person ${day}`, eventDate: `1980-03-${day}` });
  }
  await send();
  await request.post('/test/delivery', { data: { to, news: 'bounced' } });

  const dates = page.getByRole('main').getByRole('listitem');
  // April 1 is 30 days after March 2 and still shows the failed message; April 2 is one day too
  // many. A graduation doesn't come round again, so Ann's row is there only because of the
  // failure.
  await page.clock.setFixedTime('2026-04-01T12:00:00Z');
  await logInTo(page, email, '/home');
  await expect(dates).toHaveCount(9);
  await expect(dates.first()).toContainText("Your message couldn't be delivered");
  await page.clock.setFixedTime('2026-04-02T12:00:00Z');
  await page.reload();
  await expect(dates).toHaveCount(8);
});

test('over the years, every screen and mail says the same of a message', async ({
  page,
  request,
}) => {
  const occasion = { eventType: 'Work anniversary', eventDate: '2020-03-02' };
  const { path, email, to, call } = await newUser(request, occasion);
  const party = { name: "Mom's 60th 🎉", eventType: 'Birthday', rawDate: '2026-03-09T12:00:00Z' };
  await call('createEvent', { ...party, serverCreatesReminder: true });
  const row = page.getByRole('main').getByRole('listitem').filter({ hasText: 'Ann Lee' });
  // Moves server and page together. The pages work out the days from their own clock, while mails
  // and the dates of sending depend on the server's.
  async function live(day: string) {
    await setClock(request, `${day}T12:00:00Z`);
    await page.clock.setFixedTime(`${day}T12:00:00Z`);
  }
  type Told = Record<'dashboard' | 'dates' | 'reminder' | 'card', string>;
  // Visits four screens one after the other and ends on the reminder, opened without a year, so
  // that page chooses by itself which message to speak of.
  async function expectEverywhere({ dashboard, dates, reminder, card }: Told) {
    await page.goto('/home');
    await expect(row).toContainText(dashboard);
    await page.goto('/events');
    await expect(page.getByRole('main')).toContainText(dates);
    await page.goto('/contacts');
    await button(page, 'Ann Lee').click();
    await expect(page.getByRole('region', { name: 'Message history' })).toContainText(card);
    await page.goto(path);
    await expect(page.getByRole('main')).toContainText(reminder);
  }

  await live('2026-03-03');
  await logInTo(page, email, `${path}?on=2026-03-02`);
  await expect(heading(page, "Ann Lee's work anniversary was yesterday")).toBeVisible();
  await button(page, 'Send to Ann').click();
  await page.getByLabel('Your name').fill('Ruth');
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  await page.goto('/home');
  // From March 3, 2026 to March 2, 2027. This year's message is done, so the row already speaks of
  // the next date and offers to send for that one.
  await expect(row).toContainText('In 364 days');
  await expect(row.getByRole('link', { name: /^Review & send/ })).toBeVisible();

  await live('2026-03-04');
  await request.post('/test/delivery', { data: { to, news: 'bounced' } });
  await expectEverywhere({
    dashboard: "Your message for Mar 2, 2026 couldn't be delivered",
    dates: `Your message for Mar 2, 2026 to ${to} couldn't be delivered.`,
    reminder: `We couldn't deliver your message to ${to}.`,
    card: "Couldn't deliver",
  });
  await page.goto('/greetings');
  await choose(page, 'the message to Ann Lee', 'Mark as sent');
  await expect(page.getByText('Marked as sent')).toBeVisible();
  // Names the year in the link, to ask for the message of 2026 in particular.
  await page.goto(`${path}?on=2026-03-02`);
  await expect(page.getByText('You marked your message as sent on Wed')).toBeVisible();

  await live('2027-03-01');
  const [mail] = await runReminders(request, email, 'Ann Lee');
  expect(mail?.text).toContain('Your message to Ann is ready.');
  await page.goto('/greetings');
  await button(page, 'Send the message to Ann Lee').click();
  await button(page, 'Send message').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expectEverywhere({
    dashboard: 'Message sent',
    dates: `Message sent to ${to} on March 1.`,
    reminder: `We emailed your message to ${to} on Monday, March 1.`,
    card: 'Sent',
  });
  await page.goto('/home');
  // The party was entered as "Mom's 60th 🎉". A year later the number would be wrong, so the
  // heading falls back to a plain birthday.
  await expect(heading(page, "Mom's birthday")).toBeVisible();

  await live('2028-03-01');
  await page.goto(path);
  await message(page).fill('Eight years!');
  await button(page, 'Send to Ann').click();
  await page.getByLabel('Your name').fill('Ruth');
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Ann')).toBeVisible();
  // The page stays open for a year.
  await live('2029-03-01');
  // A fixed time changes only what the page reads from its clock. Running ahead by a minute fires
  // the timers by which an open page notices that the day is another.
  await page.clock.fastForward('01:00');
  await expect(page.getByText('Friday, March 2, 2029')).toBeVisible();
  // "Eight years!" belonged to 2028. The box for the new year starts with a suggestion again.
  await expect(message(page)).toHaveValue(/^Happy work anniversary, Ann!/);
});

test('a message to somebody without an email is copied into a text, also late', async ({
  page,
  request,
}) => {
  const { path, email } = await newUser(request, { email: undefined });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await logInTo(page, email, `${path}?action=copy`);
  await button(page, 'Copy message').click();
  const next = page.getByText('Now paste it into a text.');
  await expect(next).toBeVisible();
  // The hint to paste the text doesn't go away with time, as the user may have switched to another
  // app. It goes when the words change, because what was copied is then out of date.
  await page.clock.runFor(10_000);
  await expect(button(page, 'Copy message')).toBeVisible();
  await expect(next).toBeVisible();
  await message(page).fill('Other words');
  await expect(next).toBeHidden();

  await page.clock.setFixedTime('2026-03-04T12:00:00Z');
  // Copying isn't taken as sending: two days later both screens still offer to send the message
  // for March 2.
  for (const screen of ['/home', '/events']) {
    await page.goto(screen);
    await expect(page.getByText('You can still send your message for Mar 2')).toBeVisible();
  }
});

test('sent messages show what becomes of them', async ({ page, request }) => {
  const { email, to, send } = await newUser(request);
  await logInTo(page, email, '/delivery-tracking');
  await expect(heading(page, 'No messages sent yet')).toBeVisible();
  await expectAccessible(page);
  // Sent through the backend while the page is open, so the list must fill without a reload, and
  // so must the news that follows.
  await send();
  await expect(page.getByText("Opens can't be seen for this send")).toBeVisible();
  const report = (news: string) => request.post('/test/delivery', { data: { to, news } });
  await report('opened');
  await expect(page.getByText('100% open rate')).toBeVisible();
  const sent = page.getByRole('listitem').filter({ hasText: 'To: Ann Lee' });
  await expect(sent).toContainText('Sent Mar 2 · Birthday · 1 open · last opened just now');
  await expectAccessible(page);
  await report('bounced');
  await expect(sent.getByText("Couldn't deliver")).toBeVisible();
});

test('a reminder is its owner’s alone', async ({ page, request }) => {
  const { path } = await newUser(request);
  const eve = await newUser(request);
  await page.goto(`${path}?action=copy`);
  // The whole path is encoded, so that `?action=copy` stays part of the place to return to and
  // isn't read as a parameter of the login page.
  await expect(page.getByRole('link', { name: 'Log in' })).toHaveAttribute(
    'href',
    `/login?returnTo=${encodeURIComponent(`${path}?action=copy`)}`,
  );
  await expectAccessible(page);
  await logInTo(page, eve.email, path);
  const notFound = heading(page, 'We could not find this reminder');
  await expect(notFound).toBeVisible();
  // An unknown id and no id at all get the same answer as somebody else's reminder, so the page
  // doesn't reveal whether a reminder exists.
  for (const gone of ['/reminder/gone', '/reminder']) {
    await page.goto(gone);
    await expect(notFound).toBeVisible();
  }
});

test('a reminder that cannot be loaded can be tried again', async ({ page, request }) => {
  const { path, email } = await newUser(request);
  // The login has to be over before all listening is cut off, since the route below would disturb
  // it too.
  await logInTo(page, email, '/reminder');
  await page.route(/Listen\/channel/, (route) => route.abort());
  await page.goto(path);
  await expect(page.getByText('Reminder', { exact: true })).toBeVisible();
  // Runs the page's clock up to the point where it gives up waiting and shows the alert, without
  // spending that time in the test.
  await page.clock.runFor(15_000);
  await expect(page.getByRole('alert')).toContainText('Your reminder is still saved.');
  await page.unrouteAll();
  await page.clock.runFor(60_000); // The SDK's longest pause before it connects again.
  await button(page, 'Try again').click();
  await expect(heading(page, "Ann Lee's birthday is today")).toBeVisible();
});
