/*
 * Drives the message editor and the pages around it (templates, generator, reminders, group cards)
 * in a real browser. A test usually creates an account, logs in, writes drafts through `write` and
 * reads them back through `items`; two tests enter by `openReminder`, which stores consent up
 * front. Results are checked on screen and, where the screen could mislead, in the stored
 * documents, the mail that went out, the clipboard or a count of requests. Disturbances such as
 * held requests or a lost connection have to be arranged before the click that is to meet them.
 */
import { json } from 'node:stream/consumers';
import type { APIRequestContext, Page, Route } from '@playwright/test';
import { AI_CONSENT_VERSION } from '#rules/messages/aiConsent.ts';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, logOut, newAccount } from './helpers/accounts.ts';
import { completion, startAiService } from './helpers/aiService.ts';
import {
  goOfflineAfter,
  loseAnswers,
  mailsTo,
  stored,
  storedDocuments,
} from './helpers/backend.ts';
import { button, choose, clipboard, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { expectClosingToAsk, holdRequests } from './helpers/open.ts';
import { findPort, startServer } from './helpers/server.ts';
import { withSettings } from './helpers/settings.ts';

// The tests that copy messages read the clipboard back, which a browser may refuse to a page
// without these permissions.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

/**
 * Scoped by the list's accessible name, so that items of other lists don't count. The locator is
 * looked up afresh at each use, so one call keeps up with a growing list.
 */
const items = (page: Page) =>
  page.getByRole('list', { name: 'Your messages' }).getByRole('listitem');

/** Writes a draft; the user's first one needs `allow`. */
async function write(page: Page, name: string, { allow = false } = {}) {
  // Without `exact`, a label matches on any part and in any case: "To" would also find "Custom
  // occasion", because of the "to" in "Custom".
  await page.getByLabel('To', { exact: true }).fill(name);
  await button(page, 'Write an AI draft').click();
  if (allow) await button(page, 'Allow AI drafts').click();
  // New drafts are expected at the top. If the topmost one is already for the same person, this
  // passes at once, and only the next check still waits for the page.
  await expect(items(page).first()).toContainText(`To: ${name}`);
  await expect(button(page, 'Write an AI draft')).toBeEnabled();
}

test('nothing goes to the AI writer without consent', async ({ page, context, request }) => {
  const { email } = await newAccount(request);
  // Counted from the browser's own traffic, and from before the login, so a request sent too early
  // can't be missed. Only this page is counted, not the second tab opened below.
  let requests = 0;
  page.on('request', (sent) => {
    if (sent.url().endsWith('/generateGreeting')) requests++;
  });
  await logInTo(page, email, '/greetings');
  await expect(page.getByText('No saved messages yet')).toBeVisible();
  await expectAccessible(page);
  const writeButton = button(page, 'Write an AI draft');
  await writeButton.click();
  await expect(page.getByRole('alert')).toHaveText("Enter the person's name");

  await page.getByLabel('To', { exact: true }).fill('Ann');
  await expect(page.getByRole('alert')).toBeHidden();
  await writeButton.click();
  await expect(page.getByRole('link', { name: 'How Tivalune handles this' })).toBeFocused();
  // Consent that can't be saved must not count as given: the dialog stays open and says that
  // nothing was sent.
  await context.setOffline(true);
  await button(page, 'Allow AI drafts').click();
  await expect(page.getByRole('dialog')).toContainText("nothing was sent. You're offline.");
  await expectAccessible(page);
  await context.setOffline(false);
  await loseAnswers(page, 'documents:commit*', 1);
  await button(page, 'Allow AI drafts').click();
  // Reads the stored record instead of the screen. While there is no such user or consent, this
  // yields undefined, which doesn't match, so the poll tries again.
  const consent = async () =>
    (await stored(request, 'users')).find((user) => user.email === email)?.aiConsent;
  await expect.poll(consent).toMatchObject({ granted: true });
  // Refusing after a grant that was stored but not confirmed on screen has to overwrite it: the
  // record goes from `granted: true` to `granted: false`.
  await button(page, 'Not now').click();
  await expect.poll(consent).toMatchObject({ granted: false });
  await expect(page.getByText('No AI draft was written, and nothing was sent.')).toBeVisible();
  await expect(writeButton).toBeFocused();
  expect(requests).toBe(0);

  await write(page, 'Ann', { allow: true });
  await expect(items(page)).toContainText('Happy birthday, Ann!');
  expect(requests).toBe(1);

  // A second tab in the same context shares the login. Consent is withdrawn there while the first
  // page stays open, so that page still starts from the earlier permission and has to ask again
  // after its request is turned down.
  const other = await context.newPage();
  await other.goto('/account');
  await other.getByRole('button', { name: 'Turn off' }).click();
  await expect(other.getByText('AI drafts: off')).toBeVisible();
  await other.close();
  await write(page, 'Bob', { allow: true });
  expect(requests).toBe(3); // The refused one, and one more.

  // Set up before the click, so that this one draft fails. The failure must leave no item behind:
  // the count below stays at two, one for Ann and one for Bob.
  await request.post('/test/fail', { data: { function: 'generateGreeting', code: 'internal' } });
  await page.getByLabel('Details').fill('Loves hiking');
  await writeButton.click();
  await expect(page.getByRole('alert')).toContainText('could not reach the AI writer');
  // Details belong to the person they were typed for. Changing the name empties the field, and
  // returning to the first name brings the text back.
  await page.getByLabel('To', { exact: true }).fill('Cy');
  await expect(page.getByLabel('Details')).toHaveValue('');
  await page.getByLabel('To', { exact: true }).fill('Bob');
  await expect(page.getByLabel('Details')).toHaveValue('Loves hiking');
  await expect(items(page)).toHaveCount(2);
});

test('without an AI service, a draft says what it is, and claims no language or style', async ({
  page,
  request,
}) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/greetings');
  await page.getByLabel('Language').selectOption('spanish');
  await page.getByLabel('Message style').selectOption('religious');
  await page.getByLabel('Details').fill('Loves hiking');
  await page.getByLabel('Occasion').selectOption('custom');
  await page.getByLabel('Custom occasion').fill('Housewarming');
  await write(page, 'Ann', { allow: true });
  // Text of neighbouring elements is joined without a gap, so the pattern leaves no room for
  // "Friendly" or "Spanish" between the occasion and the notice. With an AI service, the next test
  // expects exactly such labels.
  await expect(items(page)).toContainText(/\d · HousewarmingThis server has no AI service/);
  await expect(items(page)).toContainText('English templates, without the details you typed.');

  // For this custom occasion there is no second template to switch to, so a rewrite must say so
  // instead of seeming to work.
  await choose(page, 'the message to Ann', 'Rewrite with AI');
  await expect(page.getByRole('alert')).toContainText('no other template for this message');
  await expectAccessible(page);
});

test('the AI service writes in the chosen language, also for a new date', async ({ browser }) => {
  const prompts: string[] = [];
  // Records the second chat message of each request and gives the same answer to all. The language
  // is therefore proved by the recorded prompts, not by the text shown. `Object()` returns `any`,
  // which lets the fields of the parsed body be read.
  const ai = await startAiService(async (request, response) => {
    prompts.push(Object(await json(request)).messages[1].content);
    response.end(completion('¡Feliz cumpleaños!'));
  });
  // The AI service has to be running first, because its address is handed to the server at the
  // start.
  const server = await startServer(await findPort(), { aiUrl: ai.url });
  // With its own `baseURL`, relative paths in this context lead to the server started above, and
  // so does `context.request`, which creates the account there.
  const context = await browser.newContext({ baseURL: server.url });
  await withSettings(context, { HAS_AI_SERVICE: 'true' });
  const page = await context.newPage();
  try {
    await logInTo(page, (await newAccount(context.request)).email, '/greetings');
    await page.getByLabel('Language').selectOption('spanish');
    await page.getByLabel('To', { exact: true }).fill('Ann');
    await button(page, 'Write an AI draft').click();
    await expect(page.getByRole('dialog')).toContainText('To write a draft, Tivalune sends');
    await button(page, 'Allow AI drafts').click();
    await expect(items(page)).toContainText('Birthday · Friendly · Spanish¡Feliz cumpleaños!');
    await expect(page.getByText('no AI service')).toBeHidden();

    await page.goto('/events');
    await page.getByLabel('Name of the date').fill("Bob's birthday");
    await page.getByLabel('Date', { exact: true }).fill('March 20');
    await page.getByLabel('Language').selectOption('german');
    await button(page, 'Save date').click();
    // Nobody asks for this draft: saving the date leads to the second prompt, which can arrive
    // later than the click returns, hence the poll.
    await expect.poll(() => prompts).toHaveLength(2);
    // The second prompt must begin with "To: Bob", although only "Bob's birthday" was typed. The
    // `s` flag lets `.*` run across the line breaks to the language.
    expect(prompts).toEqual([
      expect.stringContaining('Language: spanish'),
      expect.stringMatching(/^To: Bob\n.*Language: german/s),
    ]);
    await page.getByRole('link', { name: /^Review & send/ }).click();
    await expect(page.getByLabel(/^Your saved draft/)).toHaveValue('¡Feliz cumpleaños!');
  } finally {
    // Runs after a failed expectation too. The pages close first, then the server they talk to,
    // and last the service that the server calls.
    await context.close();
    await server.stop();
    ai.stop();
  }
});

test("a reminder's message is rewritten, sent once and followed", async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  // Built from the account's own address, so that the mail counted for this recipient comes from
  // this test.
  const to = `ann.${email}`;
  // Five days ahead in milliseconds, cut to the first ten characters of the ISO text, which is the
  // day in UTC: at 22:00 UTC on March 10 this gives the 15th.
  const eventDate = new Date(Date.now() + 5 * 86_400_000).toISOString().slice(0, 10);
  const { eventId } = await call('createContact', { name: 'Ann', eventDate, email: to });
  await logInTo(page, email, `/greetings?for=${eventId}`);
  await expect(page.getByLabel('To', { exact: true })).toHaveValue('Ann');
  await page.getByLabel('Message style').selectOption('funny');
  await write(page, 'Ann', { allow: true });
  await expect(page.getByText("Saved as the message for Ann's birthday.")).toBeVisible();
  await expect(page.getByRole('link', { name: 'Back to the reminder' })).toBeFocused();

  await loseAnswers(page, '*:commit?*', 1);
  await choose(page, 'the message to Ann', 'Rewrite with AI');
  // An array also fixes the number of items. One entry means that the rewrite took the place of
  // the draft instead of being added beside it, even with the trouble during saving.
  await expect(items(page)).toHaveText([
    /no AI service.*Happy birthday\. You make the world better/s,
  ]);
  await page.getByRole('link', { name: 'Back to the reminder' }).click();
  await expect(message(page)).toHaveValue(/Happy birthday\. You make the world better/);
  await page.goBack();

  await button(page, 'Send the message to Ann').click();
  const address = page.getByLabel('Their email');
  await expect(address).toHaveValue(to);
  // An address without a dot in its domain is refused. Enter is used here, so the form's own
  // submit path is checked as well as the button.
  await address.fill('ann@example');
  await address.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Please enter a valid email address.');
  await expectAccessible(page);
  await address.fill(to);
  await page.getByLabel('Your name').fill('Ruth');
  await loseAnswers(page, 'sendGreetingEmail', 2);
  await button(page, 'Send message').click();
  await expect(page.getByText('The address and text are still here.')).toBeInViewport();
  await button(page, 'Send message').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Two clicks on "Send message", one mail: a repeat after an unconfirmed send must not deliver
  // twice. `toMatchObject` also compares the length of an array, so a second mail would fail here.
  expect(await mailsTo(request, to)).toMatchObject([{ subject: 'A message from Ruth' }]);

  const sentLink = page.getByRole('link', { name: 'View what you sent to Ann' });
  await expect(sentLink).toHaveAttribute('href', `/reminder/${eventId}?on=${eventDate}`);
  await expect(sentLink).toBeFocused();
  await request.post('/test/delivery', { data: { to, news: 'bounced' } });
  await expect(items(page).locator('[data-status]')).toHaveText("Couldn't deliver");
  await expectAccessible(page);
  // Unlike a retry after a lost answer, sending again after a bounce is meant to produce a new
  // mail, so the count rises from one to two.
  await button(page, 'Send again the message to Ann').click();
  await expect(page.getByRole('dialog')).toContainText(`This couldn't be delivered to ${to}.`);
  await button(page, 'Send again').click();
  await expect(sentLink).toBeVisible();
  expect(await mailsTo(request, to)).toHaveLength(2);

  // Sixty days on, the date that was five days ahead lies 55 days back, and the link is expected
  // to lead to the delivery page instead of the reminder.
  await page.clock.setFixedTime(Date.now() + 60 * 86_400_000);
  await choose(page, 'the message to Ann', 'Preview email');
  await expect(sentLink).toHaveAttribute('href', '/delivery-tracking');
});

test('a message, its details and its reminder stay with the person and the account', async ({
  page,
  request,
}) => {
  const [ruth, eve] = [await newAccount(request), await newAccount(request)];
  const eventDate = new Date(Date.now() + 5 * 86_400_000).toISOString().slice(0, 10);
  // These notes belong to one event. The test follows them: they may appear in the draft for that
  // event, but not in the one for Bob and not in the next account.
  const notes = 'Relapsed in May. Do not tell Mum.';
  const bob = { name: 'Bob Ray', eventDate, email: `bob.${ruth.email}` };
  const { contactId } = await ruth.call('createContact', bob);
  const { eventId } = await ruth.call('createEvent', {
    name: 'Talk',
    contactName: 'Ann Lee',
    eventType: 'Meeting',
    rawDate: eventDate,
    notes,
  });
  const recipient = page.getByLabel('To', { exact: true });
  const details = page.getByLabel('Details');
  const promise = page.getByText('The message you make here becomes the message for Talk.');

  await logInTo(page, ruth.email, '/events');
  await button(page, 'Write a message for Talk').click();
  await expect(details).toHaveValue(notes);
  await page.getByRole('link', { name: 'Browse templates' }).click();
  await button(page, 'Use this template: Thank-you message').click();
  await expect(recipient).toHaveValue('Ann Lee');
  await expect(promise).toBeVisible();
  // The first step back returns to the templates, the second to the editor as it was opened from
  // the event.
  await page.goBack();
  await page.goBack();
  // "Ann" instead of "Ann Lee" still counts as the event's person, so the draft keeps the event
  // and its notes. "Bob Ray" is somebody else, which has to cut that tie.
  await write(page, 'Ann', { allow: true });
  await expect(page.getByText('Saved as the message for Talk.')).toBeVisible();
  await write(page, 'Bob Ray');
  await expect(page.getByText('the message for Talk.')).toBeHidden();
  // Messages are stored beneath the user's document, so its id has to be found by email before
  // they can be read.
  const users = await storedDocuments(request, 'users');
  const uid = users.find(({ data }) => data.email === ruth.email)?.id;
  const greetings = await stored(request, `users/${uid}/greetings`);
  const to = (name: string) => greetings.find(({ recipient }) => recipient === name);
  expect(to('Ann')).toMatchObject({ eventId, dateKey: eventDate, additionalContext: notes });
  expect(to('Bob Ray')).toMatchObject({ contactId, additionalContext: '' });
  // Bob is tied to his contact only. A leftover `eventId` would make his message the one for Ann's
  // event.
  expect(to('Bob Ray')).not.toHaveProperty('eventId');
  await button(page, 'Send the message to Bob Ray').click();
  await expect(page.getByLabel('Their email')).toHaveValue(bob.email);
  await button(page, 'Cancel').click();
  await recipient.fill('Ann Lee');
  await expect(details).toHaveValue(notes);

  await logOut(page);
  await logInTo(page, eve.email, '/account');
  // The second user logs in in the same tab, so its history still holds the first user's pages.
  // This walks back to an address ending in `/greetings`, passing those with a query, and gives up
  // after six steps instead of looping forever.
  for (let steps = 0; !page.url().endsWith('/greetings'); steps++) {
    expect(steps).toBeLessThan(6);
    await page.goBack();
  }
  await expect(page.getByText('No saved messages yet')).toBeVisible();
  await expect(recipient).toHaveValue('');
  await expect(details).toHaveValue('');
});

/** Opens the reminder of a user who allows AI drafts: somebody's birthday is in a few days. */
async function openReminder(page: Page, request: APIRequestContext, person: object) {
  const { email, call, store } = await newAccount(request);
  // Written straight into the user's record, so the tests that start here call `write` without
  // `allow`. The version comes from the app's own constant and so follows it when it changes.
  const consent = {
    granted: { booleanValue: true },
    version: { integerValue: AI_CONSENT_VERSION },
  };
  await store({ aiConsent: { mapValue: { fields: consent } } });
  const eventDate = new Date(Date.now() + 5 * 86_400_000).toISOString().slice(0, 10);
  // `person` is spread last, so its fields win over the default date. It has to bring the name.
  const { eventId } = await call('createContact', { eventDate, ...person });
  await logInTo(page, email, '/greetings');
  await page.goto(`/reminder/${eventId}`);
}

/** By name: the editor's fields stay on screen until the reminder's code has loaded. */
const message = (page: Page) => page.getByRole('textbox', { name: /^Your (message|saved draft)/ });

test('what was typed for a date outlives drafts, and goes out as it was corrected', async ({
  page,
  request,
}) => {
  const to = `${crypto.randomUUID()}@example.com`;
  await openReminder(page, request, { name: 'Bob', email: to });
  const changeStyle = page.getByRole('link', { name: 'Change style' });
  const back = page.getByRole('link', { name: 'Back to the reminder' });
  // Typed by hand and not sent. The draft written next must not replace it: both have to be in the
  // list, the newer one first.
  await message(page).fill('Dear Bob, a letter');
  await changeStyle.click();
  await loseAnswers(page, '*:commit?*', 1);
  await write(page, 'Bob');
  await expect(page.getByText("Saved as the message for Bob's birthday.")).toBeVisible();
  await expect(items(page)).toContainText(['Happy birthday, Bob!', 'Dear Bob, a letter']);

  // Holds the draft request open, so that the user can return to the reminder and correct the text
  // before the answer arrives. Released any earlier, the late draft would not compete with the
  // correction.
  const release = await holdRequests(page, '**/generateGreeting');
  await button(page, 'Write an AI draft').click();
  await back.click();
  await message(page).fill('Happy birthday, Bobby!');
  release();
  await changeStyle.click();
  await expect(items(page)).toHaveCount(3);
  await expect(items(page)).toContainText([
    'To: Bob',
    'Happy birthday, Bobby!',
    'Dear Bob, a letter',
  ]);
  // Counting starts at zero, so this is the second of three messages: the corrected one, not the
  // late draft above it or the letter below.
  await button(page, 'Send the message to Bob').nth(1).click();
  await expect(page.getByLabel('Their email')).toHaveValue(to);
  await button(page, 'Send message').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Without the `s` flag, `.` stops at a line break, so the corrected name has to be in the first
  // line of the mail.
  expect(await mailsTo(request, to)).toMatchObject([{ text: expect.stringMatching(/^.*Bobby!/) }]);
});

test("a message for another occasion isn't the one for a birthday", async ({ page, request }) => {
  await openReminder(page, request, { name: 'Ann' });
  await page.getByRole('link', { name: 'Change style' }).click();
  await page.getByLabel('Occasion').selectOption('sympathy');
  const note = page.getByText("Only a birthday message is saved for Ann's birthday.");
  // Checked before and after writing: the sympathy message is saved in the list, but must not
  // become the message for the birthday, which the reminder confirms below.
  await expect(note).toBeVisible();
  await write(page, 'Ann');
  await expect(note).toBeVisible();
  await page.getByRole('link', { name: 'Back to the reminder' }).click();
  await expect(message(page)).toHaveValue(/^Happy birthday, Ann!/);
});

test('late wishes go only to whom they are late for', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  // Two days ago, so wishes for this event are late. The second draft is written on the same page
  // for someone else and must not inherit "belated".
  const eventDate = new Date(Date.now() - 2 * 86_400_000).toISOString().slice(0, 10);
  const { eventId } = await call('createContact', { name: 'Ann', eventDate });
  await logInTo(page, email, `/greetings?for=${eventId}`);
  await write(page, 'Ann', { allow: true });
  await expect(items(page).first()).toContainText('Happy belated birthday, Ann!');
  await write(page, 'Cat');
  await expect(items(page).first()).toContainText('Happy birthday, Cat!');
});

test('a message whose answer was lost offline is not said to be unsent', async ({
  page,
  request,
}) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/greetings');
  for (const name of ['Bob', 'Ann']) await write(page, name, { allow: name === 'Bob' });
  await page.getByLabel('Select all').check();
  await button(page, 'Send 2 messages').click();
  // Only Ann gets an address, so one of the two selected messages can be sent and the button
  // counts 1.
  await page.getByLabel("Ann's email").fill(`ann.${email}`);
  await goOfflineAfter(page, 'sendGreetingEmail');
  await button(page, 'Send 1 message').click();
  // The dialog is closed, so the outcome has to show up on the page itself. As the request had
  // already left, the text may only say that the message may not have been sent.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alert')).toContainText("AnnThis may not have been sent. You're off");
});

test('several messages are copied, sent, shared and deleted', async ({ page, request }) => {
  const { email } = await newAccount(request);
  const to = `ann.${email}`;
  await logInTo(page, email, '/greetings');
  await page.setViewportSize({ width: 375, height: 667 });
  for (const name of ['Cy', 'Bob', 'Ann']) await write(page, name, { allow: name === 'Cy' });
  await expect(items(page).first()).toBeInViewport({ ratio: 0.9 });
  await page.getByLabel('Select all').check();
  await button(page, 'Copy 3').click();
  await expect(button(page, 'Copied selected')).toBeVisible();
  // Written as Cy, Bob, Ann and copied newest first. Each `.+` stays within one line, so every
  // message must be a single line under its name.
  expect(await clipboard(page)).toMatch(/^Ann:\n.+\n\n---\n\nBob:\n.+\n\n---\n\nCy:\n.+$/);
  await expectAccessible(page);

  async function sendToAnn() {
    // The checkbox is named after its state: after a failed run all three may still be selected.
    // `check` does nothing to a box that is already ticked, so both cases end alike.
    await page.getByLabel('Select all').or(page.getByLabel('3 selected')).check();
    await button(page, 'Send 3 messages').click();
    await page.getByLabel("Ann's email").fill(to);
    // "bob@" is invalid and Cy is left empty, so one of three is ready.
    await page.getByLabel("Bob's email").fill('bob@');
    await expect(page.getByText('1 of 3 ready')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Send 1 message').click();
    await expect(button(page, 'Done')).toBeFocused();
  }
  // One failure for each of the three messages. The requests are held until the dialog has been
  // closed, so the result must reach the page's alert, with the names that share an outcome put
  // together.
  await request.post('/test/fail', { data: { function: 'sendGreetingEmail', times: 3 } });
  const release = await holdRequests(page, '**/sendGreetingEmail');
  await button(page, 'Send 3 messages').click();
  await page.getByLabel('Same email for everyone').fill(to);
  await button(page, 'Apply to all').click();
  // Limited to the dialog, because the button that opened it has the same name.
  await page.getByRole('dialog').getByRole('button', { name: 'Send 3 messages' }).click();
  await page.keyboard.press('Escape');
  release();
  await expect(page.getByRole('alert')).toContainText(
    'Ann, Bob, CyNot sent. Our server had a problem.',
  );
  await button(page, 'Close').click();
  await page.unroute('**/sendGreetingEmail');

  // In the first run Ann's message ends as uncertain, so all three count as failed. The second run
  // queues hers and leaves two failed, and the mailbox must still hold just one mail.
  await loseAnswers(page, 'sendGreetingEmail', 2);
  await sendToAnn();
  await expect(page.getByText('Failed (3)')).toBeVisible();
  await expect(page.getByText('✗ Ann: This may not have been sent.')).toBeVisible();
  await button(page, 'Done').click();
  await sendToAnn();
  await expect(page.getByRole('dialog')).toContainText(
    `Queued (1)✓ Ann → ${to}Failed (2)✗ Bob: Invalid email`,
  );
  await expectAccessible(page);
  await button(page, 'Done').click();
  expect(await mailsTo(request, to)).toHaveLength(1);
  await page.getByLabel('Select all').check();
  await button(page, 'Send 3 messages').click();
  await expect(page.getByRole('dialog')).toContainText(`You already sent this to ${to}`);
  await button(page, 'Cancel').click();

  await choose(page, 'the message to Bob', 'Share…');
  await expect(button(page, 'Share with an app')).toBeFocused();
  await expectAccessible(page);
  await button(page, 'Share with an app').click();
  await expect(button(page, 'Copied')).toBeVisible();
  await choose(page, 'the message to Bob', 'Mark as sent');
  await expect(page.getByRole('dialog', { name: 'Message sent' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Maybe later').click();
  await choose(page, 'the message to Cy', 'Mark as sent');
  await choose(page, 'the message to Cy', 'Delete'); // The share card would be in the way.
  await button(page, 'Delete').click();
  await expect(items(page)).toHaveCount(2);
  // The button that had the focus went away with the deleted message, so the focus must move to a
  // place that still exists.
  await expect(page.getByRole('heading', { name: 'Your messages' })).toBeFocused();
});

test('the app-store build writes from a picked template, without AI', async ({
  page,
  context,
  request,
}) => {
  const { email } = await newAccount(request);
  // Runs in every new document before the page's own scripts. It has to be registered before the
  // login, or the app would start without finding the bridge.
  await page.addInitScript(() => {
    Object.assign(window, {
      desktopBridge: { isDesktopShell: true, env: { distribution: 'mas' } },
    });
  });
  await logInTo(page, email, '/greeting-templates');
  await expect(page.getByRole('heading', { name: 'Christmas (1 templates)' })).toBeVisible();
  await expectAccessible(page);
  await page.getByLabel('Search templates').fill('WEDDING');
  await expect(page.getByRole('button', { name: /^Use this template/ })).toHaveCount(3);
  await button(page, 'Use this template: Wedding congratulations').click();
  await expect(page.getByText('starts from the template “Wedding congratulations”')).toBeVisible();
  // The spaces around the name must not reach the message, which is expected to open with "Dear
  // Ann,".
  await page.getByLabel('To', { exact: true }).fill(' Ann ');
  await button(page, 'Create message').click();
  await expect(items(page)).toContainText(/Dear Ann,\s+Please accept .* life together\.Copy/);
  await expectAccessible(page);
  await page.getByLabel('Occasion').selectOption('sympathy');
  // Creating from a template must work without a connection: the message appears and the button is
  // usable again while still offline.
  await context.setOffline(true);
  await button(page, 'Create message').click();
  await expect(items(page).first()).toContainText("I'm so sorry for your loss, Ann.");
  await expect(button(page, 'Create message')).toBeEnabled();
});

test('the generator serves visitors, and picks a starter for a reminder', async ({
  page,
  request,
}) => {
  await page.setViewportSize({ width: 375, height: 800 });
  await page.goto('/greeting-generator?name=Ann&occasion=wedding');
  await expect(page.locator('#generator-name')).toHaveValue('Ann');
  // The chips are in one row, which scrolls to the chosen one.
  await expect(button(page, 'Wedding')).toBeInViewport({ ratio: 1 });
  await button(page, 'Funny').click();
  await button(page, 'Get a message').click();
  const copy = page.getByRole('button', { name: /^Copy message/ });
  await expect(copy).toBeFocused();
  await copy.click();
  expect(await clipboard(page)).toMatch(/^Congratulations, Ann! 💍/);
  // Choosing another occasion after a result must not relabel it: the heading still names the
  // wedding that the shown text was made for.
  await button(page, 'Sympathy').click();
  await expect(page.getByRole('heading', { name: 'Your wedding message' })).toBeVisible();
  await expect(page.getByText("Want to remember Ann's anniversary next year?")).toBeVisible();
  await expectAccessible(page);

  const { email, call } = await newAccount(request);
  const { eventId } = await call('createContact', { name: 'Ann', eventDate: '1985-03-02' });
  await logInTo(page, email, `/greeting-generator?name=Ann&for=${eventId}`);
  await button(page, 'Get a message').click();
  await expect(button(page, 'Use for the reminder')).toBeFocused();
  await expectAccessible(page);
  await button(page, 'Use for the reminder').click();
  await expect(page.getByLabel(/^Your message/)).toHaveValue(/^Happy Birthday, Ann! 🎂/);
});

test('two visitors sign a group card at the same moment', async ({
  page,
  browser,
  baseURL,
  request,
}) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/group-card');
  await page.getByLabel('Their name').fill(' Sarah ');
  await page.getByLabel('Occasion').selectOption('get-well');
  await expectAccessible(page);
  await page.getByLabel('Their name').press('Enter');
  const link = await page.getByLabel('Group card share link').inputValue();

  // `browser.newPage` gives each visitor a separate context, so neither shares a login or the
  // offline switch with the other. Both end with a filled form that has failed once, ready to be
  // sent together.
  const visitors = await Promise.all(
    ['<b>hi</b>', 'Feel better'].map(async (text) => {
      const visitor = await browser.newPage({ baseURL });
      await visitor.goto(link);
      await visitor.getByLabel('Your name').fill('A friend');
      await visitor.getByLabel('Your message').fill(text);
      await visitor.context().setOffline(true);
      await button(visitor, 'Add message').click();
      await expect(visitor.getByRole('alert')).toContainText("It is still here. You're offline.");
      await visitor.context().setOffline(false);
      return visitor;
    }),
  );
  // Both cards are open before either message is added. If one save overwrote the other, one of
  // the two texts would be gone after the reload.
  await Promise.all(visitors.map((visitor) => button(visitor, 'Add message').click()));
  for (const visitor of visitors) {
    await expect(visitor.getByRole('heading', { name: 'Message added!' })).toBeFocused();
    await expect(visitor.getByText('Share this card')).toBeHidden();
    await visitor.close();
  }
  await page.reload();
  // The tags must appear as typed characters. Treated as markup, they would vanish from the text.
  await expect(page.getByText('"<b>hi</b>"')).toBeVisible();
  // Playwright counts a fully transparent element as visible, so the opacity of the surrounding
  // element is checked separately.
  await expect(page.getByText('"Feel better"').locator('..')).toHaveCSS('opacity', '1');
  await expect(page).toHaveTitle('Group Card for Sarah | Tivalune');

  await page.goto('/group-card/missing');
  await expect(page.getByRole('heading', { name: 'Card not found' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Create a new card').click();
  await expect(page.getByLabel('Their name')).toBeVisible();
});

test('a message for a group card that gets no answer in time stays, and is added once', async ({
  page,
}) => {
  // Installed before the page loads, so that the page's timers run on the test's clock and the
  // long wait below takes no real time.
  await page.clock.install();
  await page.goto('/group-card');
  await page.getByLabel('Their name').fill('Sarah');
  await page.getByLabel('Their name').press('Enter');
  const text = page.getByLabel('Your message');
  await page.getByLabel('Your name').fill('A friend');
  // One character over the limit of 5000.
  await text.fill('x'.repeat(5001));
  await expect(page.getByText('Limit reached (5000 characters)')).toBeVisible();
  await text.fill('Feel better');

  // Catches the first save only and hands its route to the test, which can then decide when the
  // page gets an answer. Later saves pass untouched.
  const sent = new Promise<Route>((resolve) =>
    page.route('**/documents:commit*', resolve, { times: 1 }),
  );
  await button(page, 'Add message').click();
  // The save really reaches the backend here, while the page goes on waiting for its answer.
  const response = await (await sent).fetch();
  await expectClosingToAsk(page);
  await page.clock.runFor(15_000);
  await expect(page.getByRole('alert')).toContainText('The connection is slow.');
  await expect(text).toHaveValue('Feel better');
  // The late answer to the first try arrives just before the second click. The message is stored
  // already, so the repeat must be recognised: the text may appear only once.
  await (await sent).fulfill({ response });
  await button(page, 'Add message').click();
  await expect(heading(page, 'Message added!')).toBeFocused();
  await expect(page.getByText('"Feel better"')).toHaveCount(1);
});
