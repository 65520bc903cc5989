/*
 * Follows a first date from the form where it is typed, through sign-up and e-mail verification,
 * to the dashboard that lists it. The backend and the browser are set to the same moment before
 * each test, so weekdays and words such as "Tomorrow" can be expected literally. Where the app
 * waits for a timer, a test moves the page's clock on instead of waiting in real time. Most steps
 * act through the page, and stored data or mail is read from the backend where the screen alone
 * could not prove the result.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, logOut, newAccount, newEmail, signUp, verifyEmail } from './helpers/accounts.ts';
import { mailsTo, setClock, stored, storedDocuments } from './helpers/backend.ts';
import { button, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';

/**
 * A Monday, from which the expected texts are counted: a birthday on March 5 falls on Thursday, so
 * its reminder the day before reads "Wednesday, March 4".
 */
const now = '2026-03-02T10:00:00Z';

// Keeps the browser's calendar day equal to that of the UTC time above, whatever the zone of the
// machine.
test.use({ timezoneId: 'UTC' });

test.beforeEach(async ({ page, request }) => {
  await request.post('/test/reset');
  await setClock(request, now);
  // Has to come before a test opens its first page, so that the app's timers are created on the
  // controlled clock.
  await page.clock.install({ time: now });
});
// Runs after a failed test as well. The page's clock goes away with the page, but the backend's is
// set from outside the browser and needs its own step.
test.afterEach(async ({ request }) => {
  await setClock(request, null);
});

/**
 * Fits both "Date" and "Birthday date", as the forms differ in their label. Filling fails if two
 * such fields are on the page at once.
 */
const dateField = (page: Page) => page.getByLabel(/date$/i);

/** Fills in the short form and saves. */
async function saveFirst(page: Page, name: string, date: string) {
  await page.getByLabel('Name').fill(name);
  await dateField(page).fill(date);
  await button(page, 'Save birthday reminder').click();
}

test('a date typed on a public page is saved by signing up, once', async ({ page, request }) => {
  await open(page, '/birthday-wishes');
  const form = page.getByRole('form', { name: /remember Mom's birthday/ });
  // Pressed while both fields are empty: each then describes what it lacks, and the focus goes to
  // the first of them.
  await form.getByRole('button').click();
  await expect(form.getByLabel('Name')).toBeFocused();
  await expect(form.getByLabel('Name')).toHaveAccessibleDescription('Add their name');
  await expect(form.getByLabel('Date')).toHaveAccessibleDescription('Pick their date');
  await form.getByLabel('Name').fill('Mom');
  await form.getByLabel('Date').fill('1960-03-05');
  await form.getByRole('button').click();
  // The encoded part reads /home?add=birthday, the place to which signing up returns.
  await expect(page).toHaveURL(/returnTo=%2Fhome%3Fadd%3Dbirthday/);
  await expect(page.getByText("Sign up to save Mom's birthday (March 5).")).toBeVisible();

  // The save fails at first, and a reload brings the date back.
  const fail = { function: 'createContact', code: 'unavailable', times: 1 };
  // Must be set up before signing up, because the date is then saved without another click. With
  // one failure allowed for, the attempt after the reload succeeds.
  await request.post('/test/fail', { data: fail });
  await signUp(page);
  await expect(page.getByRole('alert')).toContainText('Your name and date are still here');
  await page.reload();
  await expect(heading(page, 'Saved.')).toBeVisible();
  await expect(
    page.getByText('Verify your email and we will email you on Wednesday, March 4.'),
  ).toBeVisible();
  await expectAccessible(page);
  // The reload before this one saved the date. This one must not save it again, which the single
  // contact, event and reminder below confirm.
  await page.reload();
  await expect(heading(page, /^Verify your email/)).toBeVisible();
  for (const path of ['contacts', 'events', 'reminders']) {
    expect(await stored(request, path)).toHaveLength(1);
  }

  // An empty form would look as if the date were lost.
  await logOut(page);
  await expect(heading(page, /^Never Forget/)).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Log in to Tivalune')).toBeVisible();
});

test('the landing page leaves a typing user alone, and saves the date before they are verified', async ({
  page,
}) => {
  await signUp(page);
  await saveFirst(page, 'Mom', '1960-03-05');
  await expect(heading(page, 'Your first date is saved')).toBeVisible();
  await open(page, '/');
  const name = page.getByLabel('Name', { exact: true });
  await name.focus();
  // Waiting starts before the clock moves, or the response could slip by unnoticed. Only once the
  // session has been looked up does typing on prove that a visitor in the middle of the form is
  // not sent away.
  const session = page.waitForResponse(/accounts:lookup/);
  await page.clock.runFor(10_000);
  await session;
  await name.pressSequentially('Dad');
  await page.getByLabel('Date').fill('1958-03-09');
  await button(page, 'Remind me the day before').click();
  await expect(page.getByText("Saved. Dad's birthday is on March 9.")).toBeVisible();

  await open(page, '/');
  // The same ten seconds with no field in focus do lead to the dashboard.
  await page.clock.runFor(10_000);
  await expect(page).toHaveURL('/home');
});

test('a message can go out as soon as its sender is verified in another tab', async ({
  page,
  request,
}) => {
  const email = await signUp(page);
  await saveFirst(page, 'Mom', '1960-03-05');
  await expect(heading(page, 'Your first date is saved')).toBeVisible();
  // The backend was reset and one date saved, so the first event is Mom's, and its id forms the
  // address of her reminder.
  const [date] = await storedDocuments(request, 'events');
  await page.goto(`/reminder/${date?.id}?action=send`);
  await page.getByLabel("Mom's email").fill('mom@example.com');
  await button(page, 'Save email').click();
  await button(page, 'Send to Mom').click();
  await page.getByLabel('Your name').fill('Ruth');
  await expect(page.getByText('Verify your email address first.')).toBeVisible();
  await verifyEmail(page, request, email);
  // Fires the page's timers due in the next ten seconds, so it can notice the verification without
  // a reload, which would lose the open form with its typed name.
  await page.clock.runFor(10_000);
  await button(page, 'Send').click();
  await expect(heading(page, 'Sent to Mom')).toBeVisible();
});

test('on a phone, a first date is seen to be saved', async ({ page }) => {
  await page.setViewportSize({ width: 375, height: 600 });
  await signUp(page);
  await saveFirst(page, 'Mom', '1960-03-05');
  const saved = heading(page, 'Your first date is saved');
  // Gives the distance from the lower edge of the header to the top of the heading. With a header
  // 60 high, a heading at 80 gives 20, and one at 40 gives -20, which means it is covered. A
  // heading that isn't there yet counts as 0 and so can't pass.
  const below = async () => {
    const header = await page.getByRole('banner').boundingBox();
    return ((await saved.boundingBox())?.y ?? 0) - (header?.height ?? 0);
  };
  // Polled because the page may still be scrolling. The viewport check alone would accept a
  // heading hidden behind the header.
  await expect.poll(below).toBeGreaterThan(0);
  await expect(saved).toBeInViewport();
});

test('a link asks for the date first and for the account then', async ({ page }) => {
  // The link names Mom, so she is already chosen and the focus skips to the one thing still to be
  // asked, the date.
  await page.goto('/home?add=birthday&who=mom&utm_source=blog&signup=1');
  await expect(button(page, 'Mom')).toHaveAttribute('aria-pressed', 'true');
  await expect(dateField(page)).toBeFocused();
  await expectAccessible(page);
  await dateField(page).fill('1960-03-04');
  await expect(
    page.getByText(
      "Ready. We will email you as soon as you save, and again on Tuesday, March 3, the day before Mom's birthday.",
    ),
  ).toBeVisible();
  await button(page, 'Save birthday reminder').click();
  // The return path decodes to /home?add=birthday&who=mom&utm_source=blog. The signup parameter is
  // left out of it and shows up as the tab instead.
  await expect(page).toHaveURL(
    '/login?tab=signup&utm_source=blog&returnTo=%2Fhome%3Fadd%3Dbirthday%26who%3Dmom%26utm_source%3Dblog',
  );

  await page.goBack();
  await expect(dateField(page)).toHaveValue('1960-03-04');
  // The date that came back belongs to Mom, so choosing somebody else has to clear it.
  await button(page, 'Partner').click();
  await expect(page.getByLabel('Name')).toBeFocused();
  await expect(page.getByLabel('Name')).toHaveValue('');
  await expect(dateField(page)).toHaveValue('');

  await page.getByLabel('Name').fill('Sam');
  await dateField(page).fill('1985-03-05');
  // Leaving by the header link must carry the typed date along just as the form's own button does.
  await page.getByRole('banner').getByRole('link', { name: 'Sign up free' }).click();
  await expect(page.getByText("Sign up to save Sam's birthday (March 5).")).toBeVisible();
});

test('a first date that can’t be saved stays where it was typed', async ({ page }) => {
  await signUp(page);
  await expect(page.getByLabel('Name')).toBeFocused();
  await button(page, 'Partner').click(); // Who is still offered below, as it is Mom who is saved.
  await page.context().setOffline(true);
  await saveFirst(page, 'Mom', '1960-03-04');
  await expect(page.getByRole('alert')).toHaveText(
    'We couldn’t save that reminder because you are offline. Your name and date are still here; reconnect and try again.',
  );
  await expect(page.getByLabel('Name')).toHaveValue('Mom');
  await expect(dateField(page)).toHaveValue('1960-03-04');
  await page.context().setOffline(false);
  // Pressed again without retyping anything, as the form has kept both values through the failure.
  await button(page, 'Save birthday reminder').click();

  await expect(heading(page, 'Your first date is saved')).toBeVisible();
  await expect(page.getByRole('group', { name: /Anyone else/ }).getByRole('button')).toHaveText([
    'Dad',
    'Partner',
    'Best friend',
    'Someone else',
  ]);
  await button(page, 'Dad').click();
  await expect(dateField(page)).toBeFocused();
  // February 30 doesn't exist. The valid date typed over it must be the one that counts, and its
  // reminder falls on the last day of May.
  await dateField(page).fill('1958-02-30');
  await dateField(page).fill('1958-06-01');
  await button(page, 'Save date').click();
  await expect(
    page.getByText(
      "Saved. Dad's birthday is on June 1. Verify your email and we will email you on Sunday, May 31.",
    ),
  ).toBeVisible();
  await button(page, 'Close').click();
  // Dad has just been saved, so the focus moves on to the next person still on offer.
  await expect(button(page, 'Partner')).toBeFocused();
});

test('the dashboard shows the next eight dates and what to do about them', async ({
  page,
  request,
}) => {
  const email = await signUp(page);
  await saveFirst(page, 'Ann', '1985-03-03');
  await expect(heading(page, 'Your first date is saved')).toBeVisible();
  await page.goto('/home');
  await expect(heading(page, 'Verify your email to receive reminders')).toBeVisible();
  await expect(page.getByText('Your saved date is kept.')).toBeVisible();
  await verifyEmail(page, request, email);
  await page.clock.runFor(10_000);
  await expect(heading(page, 'Upcoming dates')).toBeVisible();

  const review = page.getByRole('link', { name: 'Review & send your message for Ann' });
  await expect(review).toHaveAttribute('href', /\/reminder\/./);
  await button(page, 'Add a date').click();
  await expect(page.getByLabel('Name')).toBeFocused();
  const save = async (name: string, date: string) => {
    await page.getByLabel('Name').fill(name);
    await dateField(page).fill(date);
    await button(page, 'Save date').click();
  };
  // Differs from the saved name in case and by a trailing space, and still has to count as the
  // same person.
  await save('ann ', '1985-03-03');
  await expect(page.getByRole('alert')).toHaveText('Ann is already saved for that date.');
  // Days 10 to 17 add eight friends. With Ann that makes nine dates, so the list shows eight and
  // the link says "1 more".
  for (let day = 10; day < 18; day++) {
    await save(`Friend ${day}`, `1990-03-${day}`);
    await expect(
      page.getByText(`Saved. Friend ${day}'s birthday is on March ${day}.`),
    ).toBeVisible();
  }
  await save('Friend 17', '1990-03-17');
  await expect(page.getByRole('alert')).toHaveText('Friend 17 is already saved for that date.');
  // A refused date must also remove the receipt of the one before, which names the same friend and
  // would look like a success.
  await expect(page.getByText(/^Saved\./)).toBeHidden();
  const rows = page.getByRole('main').getByRole('listitem');
  await expect(rows).toHaveCount(8);
  await expect(rows.first()).toContainText('Tomorrow');
  await expect(rows.nth(1)).toContainText('Birthday · Tuesday, March 10, 2026');
  await expect(page.getByRole('link', { name: 'See all dates (1 more)' })).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Add a date')).toBeFocused();
  await expectAccessible(page);
});

test('a Gmail user verifies their e-mail address with Google, and with no other account', async ({
  page,
  request,
}) => {
  // Date.now() runs in the test process and not in the page, so the fixed clock doesn't make the
  // address repeat.
  const email = `ruth${Date.now()}@gmail.com`;
  await signUp(page, email);
  const banner = page.getByText('Next: verify your email');
  await expect(banner).toBeVisible();
  async function chooseAccount(chosen: string) {
    // Listens before the click, since a pop-up that opens at once would otherwise be missed.
    const opening = page.waitForEvent('popup');
    await button(page, 'Continue with Google').click();
    const field = (await opening).getByLabel(/email/i);
    await expect(field).toHaveValue(email);
    await field.fill(chosen);
    await field.press('Enter');
  }
  const other = newEmail();
  // The first pop-up is forgotten behind the window.
  await button(page, 'Continue with Google').click();
  // Going to another screen and back while that pop-up is still open must leave the button usable:
  // chooseAccount needs a new pop-up and would time out without one.
  await page.getByRole('link', { name: 'People', exact: true }).click();
  await expect(banner).toBeHidden();
  await page.getByRole('link', { name: 'Dashboard', exact: true }).click();
  await chooseAccount(other);
  await expect(page.getByRole('alert')).toContainText('Choose the right account');
  // The wrong choice must have no effect on the other address, not even a mail to it.
  expect(await mailsTo(request, other)).toEqual([]);
  await chooseAccount(email);
  await expect(banner).toBeHidden();
});

test('a link keeps its occasion for somebody who has dates, and Enter leads to the receipt', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1990-05-12' });
  await logInTo(page, email, '/home?add=anniversary&who=partner&utm_source=blog');
  await expect(page.getByLabel('Occasion')).toHaveValue('Anniversary');
  await page.getByLabel('Name').fill('Leo');
  await page.getByLabel('Date', { exact: true }).fill('2014-03-11');
  await page.getByLabel('Their email').press('Enter');
  await expect(page.locator(':focus')).toContainText("Saved. Leo's anniversary");
  // Once the date is saved, add and who are gone from the address, so a reload doesn't ask again,
  // while utm_source stays.
  await expect(page).toHaveURL('/home?utm_source=blog');
});
