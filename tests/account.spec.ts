/*
 * Drives the account page, and the screens whose wording depends on its settings, in a browser
 * against a test backend. Many tests create a user through `request`, log in on the page, change a
 * setting and then look at another tab, another screen or the messages of a reminder run. Two
 * clocks are in play: `setClock` moves the backend's, and `page.clock` moves only the one in the
 * browser.
 */
import { readFile } from 'node:fs/promises';
import type { APIRequestContext, Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, newAccount, password, signUp, verifyEmail } from './helpers/accounts.ts';
import { runReminders, setClock, stored } from './helpers/backend.ts';
import { button, clipboard, menuItem } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { holdRequests } from './helpers/open.ts';

// This is the device's zone in the tests below. It is what the page shows for an account that has
// chosen no zone.
test.use({ timezoneId: 'America/New_York' });

const notifications = '/account?tab=notifications';
/**
 * A page can show more than one status at a time, so the text picks the one that is meant.
 */
const status = (page: Page, text: string) => page.getByRole('status').filter({ hasText: text });

// The backend keeps its clock between tests, and this hook also runs after a failure, so no later
// test starts on a pretended date.
test.afterEach(({ request }) => setClock(request, null));

/** A verified user who signed up long enough ago not to be welcomed at log-in. */
async function newUser(request: APIRequestContext) {
  // Only the creation happens in February. The clock is released before the user is returned, so a
  // test that needs another date has to set it after this call.
  await setClock(request, '2026-02-01T12:00:00Z');
  const user = await newAccount(request);
  await setClock(request, null);
  return user;
}

/** Runs the reminder job at a time. Returns a recipient's e-mails about a name. */
async function remindersAt(request: APIRequestContext, now: string, to: string, name: string) {
  // The clock stays at this time after the run, until the next call or the end of the test.
  await setClock(request, now);
  return runReminders(request, to, name);
}

async function save(page: Page) {
  // Checked before the click, because `click` scrolls to the button by itself and would hide that
  // a user has to search for it.
  await expect(button(page, 'Save notification settings')).toBeInViewport({ ratio: 1 });
  await button(page, 'Save notification settings').click();
  await expect(status(page, 'Settings saved.')).toBeVisible();
}

test('reminders follow the saved time zone, and stop when turned off', async ({
  page,
  request,
}) => {
  const { email, call } = await newUser(request);
  await setClock(request, '2026-03-01T12:00:00Z');
  // Two people, because each half of the test needs a reminder that has not been sent yet: Ann's
  // falls due on June 9, Bob's on July 9.
  await call('createContact', { name: 'Ann', eventDate: '1985-06-10' });
  await call('createContact', { name: 'Bob', eventDate: '1985-07-10' });
  await logInTo(page, email, notifications);
  await page.getByLabel('Your time zone for reminders').selectOption('Asia/Tokyo');
  await save(page);
  await expect(page.getByText('your time (Asia/Tokyo)')).toBeVisible();
  await expectAccessible(page);
  // In Tokyo the eve of the birthday has just begun, and nothing is due at midnight. The next run
  // is at 20:00 in Tokyo, which is 07:00 in New York, so an e-mail at that moment can only come
  // from the saved zone.
  expect(await remindersAt(request, '2026-06-09T00:00+09:00', email, 'Ann')).toHaveLength(0);
  // Too early in New York.
  expect(await remindersAt(request, '2026-06-09T20:00+09:00', email, 'Ann')).toHaveLength(1);

  // Taking the choice back makes the page fall to the device's zone again, not stay with Tokyo.
  await page.getByLabel('Your time zone for reminders').selectOption('Choose your time zone');
  await save(page);
  await expect(page.getByText('your time (America/New_York)')).toBeVisible();

  await page.getByLabel('Email reminders').uncheck();
  await save(page);
  // The Slack test below does get an e-mail at this same moment for the same birthday, so the zero
  // here comes from the switch and not from the hour.
  expect(await remindersAt(request, '2026-07-09T23:00-04:00', email, 'Bob')).toHaveLength(0);
});

test('reminders follow the device until a time zone is chosen, whatever else is saved', async ({
  page,
  request,
  browser,
  baseURL,
}) => {
  const { email } = await newUser(request);
  await logInTo(page, email, notifications);
  // Any other setting will do. Saving it must not store the device's zone along with it, as if the
  // user had chosen New York.
  await page.getByLabel(/^Get holiday message ideas/).uncheck();
  await save(page);

  // A new context has its own zone and shares no session with the first, so the same user logs in
  // again as on a second device.
  const abroad = await browser.newContext({ baseURL, timezoneId: 'Australia/Sydney' });
  const device = await abroad.newPage();
  await logInTo(device, email, notifications);
  // New York here would mean that the first device's save had stored its zone.
  await expect(device.getByText('your time (Australia/Sydney)')).toBeVisible();
  await expect(device.getByLabel('Your time zone for reminders')).toHaveValue('');
  await abroad.close();
});

test('two devices change different settings, and each shows the other’s', async ({
  page,
  request,
}) => {
  const { email } = await newUser(request);
  await logInTo(page, email, notifications);
  // A page of the same context shares the log-in, so no second one is needed.
  const other = await page.context().newPage();
  await other.goto(notifications);
  // Both tabs hold an unsaved change before either is saved. Each save must therefore write only
  // what was changed in its own tab, or the second would undo the first.
  await other.getByLabel('Email reminders').uncheck();
  await page.getByLabel(/^Get holiday message ideas/).uncheck();
  await save(other);
  // The first tab takes over the saved switch without a reload, while its own change is still
  // waiting.
  await expect(page.getByLabel('Email reminders')).not.toBeChecked();
  await save(page);
  await expect(other.getByLabel(/^Get holiday message ideas/)).not.toBeChecked();
  // Still off after the first tab's save, which knew this switch as on when its form was opened.
  await expect(other.getByLabel('Email reminders')).not.toBeChecked();

  await other.goto('/account');
  await page.goto('/account');
  await other.getByLabel('Display name').fill('Ruth');
  // Going to another tab and back must not lose the name that was typed but not saved.
  await other.getByRole('tab', { name: 'Notifications' }).click();
  await other.getByRole('tab', { name: 'Profile' }).click();
  // The button has to be wholly visible at the very end of the page too.
  await other.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await expect(button(other, 'Update profile')).toBeInViewport({ ratio: 1 });
  await button(other, 'Update profile').click();
  await expect(page.getByLabel('Display name')).toHaveValue('Ruth');
});

test('nothing can be saved until the stored settings have loaded', async ({ page, request }) => {
  await logInTo(page, (await newUser(request)).email, notifications);
  const reminders = page.getByLabel('Email reminders');
  // Stores something other than a new account's value, so that the last check can tell loaded
  // settings from defaults.
  await reminders.uncheck();
  await save(page);

  // Blocks the channel that brings the stored settings. The route has to be in place before the
  // reload, or they could still arrive.
  await page.route('**/Listen/channel*', (route) => route.abort());
  await page.reload();
  await expect(button(page, 'Save notification settings')).toBeDisabled();
  await expect(page.getByRole('alert')).toContainText('Could not load');
  // Asked again after the error has appeared: giving up on loading must not enable the button, as
  // a save would then write defaults over the stored settings.
  await expect(button(page, 'Save notification settings')).toBeDisabled();

  await page.unrouteAll();
  // The page may recover by itself or wait for a click, so each attempt presses the button only if
  // it is there. The short timeout inside lets a failed attempt end soon and be repeated.
  await expect(async () => {
    if (await button(page, 'Try again').isVisible()) await button(page, 'Try again').click();
    await expect(reminders).toBeEnabled({ timeout: 1000 });
  }).toPass();
  await expect(reminders).not.toBeChecked();
});

test('a number typed right before Save is kept, and SMS consent can only be withdrawn', async ({
  page,
  request,
}) => {
  const { email, store } = await newUser(request);
  // Consent is written straight into the store, because the page cannot give it: an unticked box
  // is disabled, as the end of the test shows.
  await store({ phoneNumber: { stringValue: '555 0100' }, smsOptIn: { booleanValue: true } });
  await logInTo(page, email, notifications);
  const consent = page.getByLabel(/^I agree to receive SMS/);
  await consent.uncheck();
  // No pause lies between typing and saving, so a form that took the number over with a delay
  // would store the old one.
  await page.getByLabel('Mobile phone number').fill('555 0199');
  await save(page);
  // After a reload the fields can only show what was stored.
  await page.reload();
  await expect(page.getByLabel('Mobile phone number')).toHaveValue('555 0199');
  await expect(consent).not.toBeChecked();
  await expect(consent).toBeDisabled();
});

test('the backend refuses AI drafts once they are turned off', async ({ page, request }) => {
  const { email, call, store } = await newUser(request);
  // Firestore's notation for typed values, in which even an integer is written as a string.
  const fields = { granted: { booleanValue: true }, version: { integerValue: '1' } };
  await store({ aiConsent: { mapValue: { fields } } });
  const wish = { recipient: 'Ann', occasion: 'birthday', style: 'warm', additionalContext: '' };
  // Success here proves that the stored consent is accepted, so the refusal at the end is due to
  // turning the drafts off.
  expect(await call('generateGreeting', wish)).toMatchObject({ success: true });

  await logInTo(page, email, '/account');
  await button(page, 'Turn off').click();
  await expect(status(page, 'AI drafts are off.')).toBeVisible();
  // The function is called directly, without the page, so the refusal is the backend's own. A
  // failed call has no `result`, which makes `call` answer undefined.
  expect(await call('generateGreeting', wish)).toBeUndefined();
});

test('the tabs work by keyboard and keep unsaved changes', async ({ page, request }) => {
  await logInTo(page, (await newUser(request)).email, '/account?tab=settings');
  const updates = page.getByLabel('Send me occasional Tivalune updates');
  await updates.check();
  await page.getByRole('tab', { name: 'Notifications' }).focus();
  // Each key starts from the tab that the one before it reached. The first two also test the ends
  // of the row: right from the last tab leads to the first, and left from the first to the last.
  for (const [key, name] of [
    ['ArrowRight', 'Profile'],
    ['ArrowLeft', 'Notifications'],
    ['Home', 'Profile'],
    ['End', 'Notifications'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(page.getByRole('tab', { name, selected: true })).toBeFocused();
  }
  // The box was ticked but not saved, so it stays ticked only if its form survives the changes of
  // tab.
  await expect(updates).toBeChecked();
});

test('an old log-in needs the right password to delete the account', async ({ page, request }) => {
  // Installed before the log-in, so that the page measures the age of the log-in by this clock.
  await page.clock.install();
  await logInTo(page, (await newUser(request)).email, '/account');
  // Five minutes pass at once, after which the dialog asks for the password. The deletions further
  // down follow their log-in directly and are not asked for it.
  await page.clock.fastForward('05:00');
  await page.goto('/account?tab=profile&delete=1');
  // The dialog opens from the address, which then loses `delete=1`.
  await expect(page).toHaveURL('/account?tab=profile');
  const dialog = page.getByRole('dialog');
  const field = dialog.getByLabel('Password');
  const submit = dialog.getByRole('button', { name: 'Delete account' });
  await expect(field).toBeFocused();
  await expect(submit).toBeDisabled();
  await expectAccessible(page);

  await dialog.getByRole('checkbox').check();
  await field.fill('not my password');
  await submit.click();
  await expect(dialog.getByRole('alert')).toContainText(/password/i);
  // A wrong password is left in the field for correction.
  await expect(field).toHaveValue('not my password');
  await field.fill(password);
  // Enter in the field has to do the same as the button.
  await field.press('Enter');
  await expect(page).toHaveURL('/account-deleted');
});

for (const fate of ['late', 'lost']) {
  test(`a deletion whose answer is ${fate} is confirmed in every tab`, async ({
    page,
    context,
    request,
  }) => {
    await logInTo(page, (await newUser(request)).email, '/account');
    const other = await context.newPage();
    await other.goto('/contacts');
    await expect(other.getByRole('heading', { level: 1 })).toBeVisible();
    await page.route('**/deleteSelfAccount', async (route) => {
      // The backend carries out the deletion in both cases, and only its answer is dropped or
      // delayed. The account is thus gone while the page that asked for it has not been told.
      const response = await route.fetch();
      if (fate === 'lost') return route.abort();
      // By then both tabs know that their session has ended.
      await other.waitForURL('/account-deleted');
      // The answer is let through only after the other tab has moved on. If that tab depended on
      // the answer, the wait before this would time out.
      await route.fulfill({ response });
    });
    await button(page, 'Delete account').click();
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('checkbox').check();
    await dialog.getByRole('button', { name: 'Delete account' }).click();
    for (const tab of [page, other]) await expect(tab).toHaveURL('/account-deleted');
  });
}

test('Slack gets reminders from connecting until disconnecting', async ({ page, request }) => {
  const { email, call } = await newUser(request);
  await setClock(request, '2026-03-01T12:00:00Z');
  await call('createContact', { name: 'Cleo', eventDate: '1985-06-10' });
  await call('createContact', { name: 'Dan', eventDate: '1985-07-10' });
  await logInTo(page, email, '/slack');
  await expect(page.getByText('then brings you back to Tivalune')).toBeVisible();
  await expectAccessible(page);

  // Collected from before the click, since the exchange takes place on the way back from Slack.
  const exchanges: string[] = [];
  page.on('request', (sent) => sent.url().endsWith('/slackOAuth') && exchanges.push(sent.url()));
  await page.getByRole('link', { name: 'Add to Slack' }).click();
  await page.getByLabel('Post reminders to').selectOption('#team');
  await button(page, 'Allow').click();
  await expect(status(page, 'will be posted to #team in Local Slack.')).toBeVisible();
  // The whole address is compared, so nothing of the query with which Slack returned may be left
  // in it.
  await expect(page).toHaveURL('/slack-callback');
  await expect(status(page, 'Slack is connected.')).toBeInViewport();
  // An OAuth code is good for one exchange, so a second request with it would fail and could
  // replace the success on the page.
  expect(exchanges).toHaveLength(1);

  await button(page, 'Send a test').click();
  await expect(status(page, 'Test posted to #team.')).toBeVisible();
  const channel = '#team in Slack';
  // A post is looked up like an e-mail, with the channel in place of the recipient's address.
  expect(await remindersAt(request, '2026-06-09T23:00-04:00', channel, 'Cleo')).toHaveLength(1);

  await button(page, 'Disconnect Slack').click();
  await button(page, 'Disconnect').click();
  await expect(button(page, 'Connect Slack')).toBeVisible();
  // The same moment is asked about twice. The e-mail shows that Dan's reminder was due, so the
  // empty channel is the effect of disconnecting.
  expect(await remindersAt(request, '2026-07-09T23:00-04:00', channel, 'Dan')).toHaveLength(0);
  expect(await remindersAt(request, '2026-07-09T23:00-04:00', email, 'Dan')).toHaveLength(1);
});

test('reminders are promised only once the e-mail address is verified', async ({
  page,
  request,
}) => {
  // Signs up on the page, because `newAccount` would verify the address as well.
  const email = await signUp(page);
  await page.goto(`${notifications}&slack=add`);
  // No channel is picked this time, so the posts go to #birthdays.
  await button(page, 'Allow').click();
  const condition = ', once you verify your email.';
  await expect(status(page, `in Local Slack${condition}`)).toBeVisible();
  await expect(status(page, `will be posted to #birthdays${condition}`)).toBeVisible();
  await expect(
    page.getByText(`We email ${email} before each date you save${condition}`),
  ).toBeVisible();
  await page.goto('/events');
  await expect(page.getByText(`We'll email you before each one${condition}`)).toBeVisible();
  await page.goto('/contacts'); // With nobody there yet the form is open.
  await expect(page.getByText(`We will email you the day before${condition}`)).toBeVisible();

  await verifyEmail(page, request, email);
  await page.goto(notifications);
  // The full stop directly after the name matters: before the verification the condition stood
  // there.
  await expect(page.getByText('Reminders also go to #birthdays in Local Slack.')).toBeVisible();
});

test('no screen promises e-mails that are turned off, and each names the channel that gets reminders', async ({
  page,
  request,
}) => {
  const { email, call } = await newUser(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-06-10' });
  await logInTo(page, email, `${notifications}&slack=add`);
  await button(page, 'Allow').click();
  await expect(status(page, 'Slack is connected.')).toBeVisible();
  await page.getByLabel('Email reminders').uncheck();
  // The sentence follows the switch at once, before anything is saved.
  await expect(page.getByText(`we will not email ${email} before your dates`)).toBeVisible();
  await save(page);

  const off = page.getByText('Email reminders are off in your settings.');
  // Finds “we'll email you” or “Tivalune emails you”, but not “we will not email”, where a word
  // comes between. Locators are evaluated anew at each use, so this one serves for all the screens
  // that follow.
  const promises = page.getByText(/(we|we'll|we will|tivalune) emails? you|you get an email/i);
  await expect(promises).toHaveCount(0);
  await page.goto('/home');
  await expect(off).toBeVisible();
  await button(page, 'Add a date').click();
  await page.getByLabel('Name').fill('Ben');
  await page.getByLabel('Date', { exact: true }).fill('1990-09-01');
  await button(page, 'Save date').click();
  await expect(
    status(page, "Ben's birthday is on September 1. Email reminders are off"),
  ).toBeVisible();
  // A count of zero also holds on a page that is still empty, which is why a text of the screen is
  // awaited before each of these checks.
  await expect(promises).toHaveCount(0);

  await page.goto('/contacts');
  await expect(page.getByText('Reminders go only to you and #birthdays in Slack;')).toBeVisible();
  await button(page, 'Add a person').click();
  await expect(off).toBeVisible();
  await expect(promises).toHaveCount(0);

  await page.goto('/events');
  await button(page, 'More actions for Ann').click();
  await menuItem(page, 'Reminders').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('reminders go only to you and #birthdays in Slack.');
  await expect(dialog.getByRole('status')).toHaveText('Email reminders are off in your settings.');
  await expect(promises).toHaveCount(0);

  await page.goto('/birthday-calendar');
  await expect(page.getByText('Reminders go only to you and #birthdays in Slack.')).toBeVisible();
});

test('a public profile counts the friend who joined, and is gone when turned off', async ({
  page,
  request,
  browser,
  baseURL,
}) => {
  const { email, call } = await newUser(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-06-10' });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await logInTo(page, email, '/invite');
  // The wait begins together with the click, since the answer might arrive before a wait that was
  // started afterwards.
  await Promise.all([
    page.waitForResponse('**/trackReferralShare'),
    button(page, 'Copy link').click(),
  ]);
  const link = await clipboard(page);

  const friend = await (await browser.newContext({ baseURL })).newPage();
  // The copied link leads to the sign-up page. Its code has to count as well when the friend
  // enters through the invitation and signs up from there.
  await friend.goto(link.replace('/signup', '/invite'));
  await expect(friend.getByText('A friend sent you this link.')).toBeVisible();
  await friend.getByRole('main').getByRole('link', { name: 'Sign up free' }).click();
  await friend.waitForURL(/\/login/);
  const friendsEmail = await signUp(friend);
  // Leaves the app, so that the friend's page cannot notice the verification while it happens.
  await friend.goto('about:blank');
  // On another device.
  await verifyEmail(page, request, friendsEmail);
  await friend.goto('/home');
  const code = new URL(link).searchParams.get('ref');
  // Polled, because the counts may be stored a little after the page has loaded.
  await expect
    .poll(() => stored(request, 'referrals'))
    .toContainEqual(expect.objectContaining({ code, invited: 1, joined: 1 }));

  await page.goto('/account');
  const isPublic = page.getByLabel('Public profile page');
  await isPublic.click();
  await expect(isPublic).toBeChecked();
  await page.getByLabel('Display name').fill(' Ruth Keller ');
  await button(page, 'Update profile').click();
  await expect(status(page, 'Profile saved.')).toBeVisible();
  await expectAccessible(page);
  await friend.goto(await page.getByRole('link', { name: '/profile/' }).innerText());
  await expect(friend).toHaveTitle('Ruth Keller | Tivalune Profile');
  await expect(friend.getByRole('definition')).toHaveText(['1', '0', '1']);
  await expect(friend.getByRole('article').getByRole('listitem')).toHaveText([
    '👤 First Contact',
    '📅 First Event',
    '🤝 Referrer',
  ]);

  // The change cannot reach the backend now. The switch has to go on showing the stored state,
  // which is still public.
  await page.context().setOffline(true);
  await isPublic.click();
  await expect(page.getByRole('main').getByRole('alert')).toContainText(
    'Failed to update profile visibility.',
  );
  await expect(isPublic).toBeChecked();
  await page.context().setOffline(false);
  await isPublic.click();
  await expect(status(page, 'Profile is now private')).toBeVisible();
  // The second id decodes to `a/b`, which must lead to the same message as a profile that was
  // turned off, not to a broken page.
  for (const url of [friend.url(), '/profile/a%2Fb']) {
    await friend.goto(url);
    await expect(friend.getByRole('heading', { level: 1 })).toHaveText('Profile not found');
  }
  await friend.context().close();
});

test('a public profile that gets no answer in time is not waited for', async ({
  page,
  request,
}) => {
  await page.clock.install();
  await logInTo(page, (await newUser(request)).email, '/account');
  const isPublic = page.getByLabel('Public profile page');
  await expect(isPublic).toBeEnabled();
  // Held back rather than aborted: neither an answer nor an error arrives, so only a time limit in
  // the page can end the waiting.
  const release = await holdRequests(page, '**/Listen/channel*');
  await isPublic.click();
  await page.clock.runFor(15_000);
  await expect(page.getByRole('main').getByRole('alert')).toContainText('The connection is slow.');
  release();
  // The failed attempt must leave the switch usable.
  await isPublic.click();
  await expect(isPublic).toBeChecked();
});

test('a downloaded banner is a PNG of 600 by 150', async ({ page }) => {
  await page.goto('/banners/');
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Download All Banners').click(),
  ]);
  expect(download.suggestedFilename()).toBe('birthday-banner.png');
  const png = await readFile(await download.path());
  // A PNG has its name in bytes 1 to 3. Its width and height follow at 16 and 20, after 8 bytes of
  // signature and 8 of the first chunk's length and type, with the highest byte first.
  expect([png.toString('ascii', 1, 4), png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([
    'PNG',
    600,
    150,
  ]);
  expect(png.length, 'an empty image is far smaller').toBeGreaterThan(10_000);
});
