/*
 * Checks what a form does when its save is slow, fails or loses its answer while the user has
 * already moved on. For a slow save, holdRequests keeps matching requests back until the function
 * it returns is called, and the test uses the time between to open another form or screen. For a
 * lost answer, goOfflineAfter cuts the connection around a named backend call, and
 * setOffline(false) restores it. The outcome is then read from the form, which must keep newer
 * input, and from the backend, which must hold no twins.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { logInTo, newAccount, signUp } from './helpers/accounts.ts';
import { goOfflineAfter, stored } from './helpers/backend.ts';
import { button, choose, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { holdRequests, open } from './helpers/open.ts';

/** How the app saves changes, as opposed to new people and dates. */
const changes = /\/Write\/channel/;

/**
 * Matches any part of a row's text and ignores case, so the names used in one test must not occur
 * in one another's rows.
 */
const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name });
const edit = (page: Page, name: string) =>
  row(page, name).getByRole('button', { name: 'Edit' }).click();
const phone = (page: Page) => page.getByRole('textbox', { name: /^Phone/ });

/**
 * Keeps the order in which the backend lists them, so a test that cares only about which names
 * exist has to sort.
 */
const savedNames = async (request: APIRequestContext, path: string) =>
  (await stored(request, path)).map(({ name }) => name);

test.beforeEach(async ({ request }) => {
  await request.post('/test/reset');
});

/** Logs in as somebody who has saved Ann, Bob and Cat. */
async function openWithPeople(page: Page, path: string) {
  // Account and people are made by backend calls, so no form has been used before the test starts.
  // The e-mail address is returned for tests that log in on a second device.
  const { email, call } = await newAccount(page.request);
  for (const name of ['Ann', 'Bob', 'Cat']) {
    await call('createContact', { name, eventDate: '1985-05-12' });
  }
  await logInTo(page, email, path);
  return email;
}

test('on People, a slow save ends only its own form', async ({ page }) => {
  await openWithPeople(page, '/contacts');
  // Three ways to end work on Ann: the full form, the quick edit and deletion. Deletion has to
  // come last, since the rounds before it still need her row.
  const steps = [
    {
      begin: () => edit(page, 'Ann'),
      save: () => button(page, 'Save changes').click(),
      next: () => edit(page, 'Bob'),
      said: 'Person saved.',
    },
    {
      begin: () => choose(page, 'Ann', 'Quick edit'),
      save: () => button(page, 'Save').click(),
      next: () => choose(page, 'Bob', 'Quick edit'),
      said: 'Changes saved.',
    },
    {
      begin: () => edit(page, 'Ann'),
      save: async () => {
        await button(page, 'Delete person').click();
        await button(page, 'Confirm').click();
      },
      next: () => edit(page, 'Bob'),
      said: 'Moved to trash.',
    },
  ];
  for (const { begin, save, next, said } of steps) {
    await begin();
    await phone(page).fill('555 0100');
    // Set up only after the form is open, so that just the save is held. Bob's form is then opened
    // while Ann's save is pending.
    const release = await holdRequests(page, changes);
    await save();
    await next();
    await phone(page).fill('555 0199');
    release();
    await expect(page.getByText(said)).toBeVisible();
    // Ann was given 0100 and Bob 0199, so this value proves that Bob's form is still open with
    // what was typed, although Ann's save has ended.
    await expect(phone(page)).toHaveValue('555 0199');
    await button(page, 'Cancel').click();
    // Takes the interception away, so that the next round can set up its own for the same pattern.
    await page.unroute(changes);
  }

  await choose(page, 'Cat', 'Move to trash');
  const release = await holdRequests(page, changes);
  await button(page, 'Move to trash').click();
  await choose(page, 'Bob', 'Move to trash');
  release();
  await expect(page.getByText('Moved Cat to trash.')).toBeVisible();
  // The question about Bob was opened while Cat was still being moved, and the end of that move
  // must not close it.
  const question = page.getByRole('group', { name: 'Move Bob to trash' });
  await expect(question).toBeVisible();

  // Now Cat's return is held while Bob is moved, so two operations on different people overlap.
  const restore = await holdRequests(page, '**/restoreContact');
  await button(page, 'Undo').click();
  await question.getByRole('button', { name: 'Move to trash' }).click();
  await expect(page.getByText('Moved Bob to trash.')).toBeVisible();
  restore();
  await expect(row(page, 'Cat').getByRole('button', { name: 'Edit' })).toBeVisible();
  // This Undo belongs to Bob. The end of Cat's restore must neither remove it nor leave it
  // disabled.
  await expect(button(page, 'Undo')).toBeEnabled();
});

test('a folded form keeps the person whom it is saving', async ({ page }) => {
  await openWithPeople(page, '/contacts');
  const name = page.getByLabel('Name', { exact: true });
  const fold = button(page, 'Add a person');
  await fold.click();
  await name.fill('Dan');
  await page.getByLabel('Date', { exact: true }).fill('2015-03-05');
  const release = await holdRequests(page, '**/createContact');
  await button(page, 'Add person').click();
  // Folded and unfolded while the request is held: the name must still be there, as nobody knows
  // yet whether Dan is saved. Only the answer empties the form.
  await fold.click();
  await expect(name).toBeHidden();
  await fold.click();
  await expect(name).toHaveValue('Dan');
  release();
  await expect(name).toHaveValue('');
});

// Both screens go through the same steps and differ only in these values. The const assertion
// keeps each row a tuple of literals instead of an array of strings.
for (const [screen, path, label, save, call] of [
  ['People', '/contacts?focus=quick-add', 'Name', 'Add person', 'createContact'],
  ['Dates', '/events?focus=quick-add', 'Name of the date', 'Save date', 'createEvent'],
] as const) {
  test(`whoever leaves ${screen} hears if a save fails after all`, async ({ page }) => {
    await openWithPeople(page, path);
    await page.getByLabel(label, { exact: true }).fill('Dan');
    await page.getByLabel('Date', { exact: true }).fill('2027-03-05');
    const release = await holdRequests(page, `**/${call}`);
    // The request is held as well, so the failure arrives only after release, when the form has
    // been left and the dashboard is showing.
    await page.request.post('/test/fail', { data: { function: call } });
    await button(page, save).click();
    await page.getByRole('link', { name: 'Dashboard' }).first().click();
    const home = page.getByRole('heading', { name: 'Upcoming dates', level: 1 });
    await expect(home).toBeVisible();
    release();
    // The name and the sentence are separate elements, whose texts are joined without a space.
    await expect(page.getByRole('alert')).toContainText('DanThis may not have been saved.');
  });
}

test('on Dates, a slow save ends only its own form', async ({ page }) => {
  await openWithPeople(page, '/events');
  const notes = page.getByRole('dialog').getByLabel('Notes');
  await button(page, 'Edit Ann').click();
  await notes.fill('Likes tea');
  const release = await holdRequests(page, changes);
  await button(page, 'Save changes').click();
  // Closes Ann's dialog while her save is under way. The save is not called off, and its message
  // still appears over Bob's dialog.
  await button(page, 'Cancel').click();
  await button(page, 'Edit Bob').click();
  await notes.fill('Likes coffee');
  release();
  await expect(page.getByText('Date updated')).toBeVisible();
  await expect(notes).toHaveValue('Likes coffee');
});

test('the first dashboard keeps the form for Dad when Mom has been saved', async ({ page }) => {
  await signUp(page);
  const date = page.getByLabel('Birthday date');
  await button(page, 'Mom').click();
  await date.fill('1960-03-05');
  const release = await holdRequests(page, '**/createContact');
  await button(page, 'Save birthday reminder').click();
  // Switching to Dad reuses the same date field, so the end of Mom's save must not clear it or
  // replace the form with the receipt.
  await button(page, 'Dad').click();
  await date.fill('1958-06-01');
  release();
  await expect(page.getByText("Mom's birthday is saved.")).toBeVisible();
  await expect(date).toHaveValue('1958-06-01');
  await button(page, 'Save birthday reminder').click();
  await expect(heading(page, 'Your first date is saved')).toBeVisible();
  // Mom and Dad are both saved by now, so neither is offered again.
  await expect(page.getByRole('group', { name: /Anyone else/ }).getByRole('button')).toHaveText([
    'Partner',
    'Best friend',
    'Someone else',
  ]);
});

test('an error about one person goes with their form, and so does a tag', async ({
  page,
  request,
}) => {
  await openWithPeople(page, '/contacts');
  await edit(page, 'Ann');
  await page.getByLabel('New tag').fill('Book club');
  // Not a phone number, so the save is refused and the form stays open with its error and the
  // half-entered tag.
  await phone(page).fill('none');
  await button(page, 'Save changes').click();
  await expect(page.getByRole('alert')).toContainText('Invalid phone number format.');
  await edit(page, 'Bob');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByLabel('New tag')).toHaveValue('');

  // The tag is typed but never added on its own: saving the person takes it along.
  await page.getByLabel('New tag').fill('Choir');
  await button(page, 'Save changes').click();
  await expect(row(page, 'Bob')).toContainText('Choir');
  await edit(page, 'Cat');
  await expect(button(page, 'Choir')).toHaveAttribute('aria-pressed', 'false');
  // Only Choir may be there. Book club was typed in a form whose save was refused, so it must not
  // have reached the account.
  expect(await stored(request, 'users')).toMatchObject([{ customContactTags: ['Choir'] }]);
});

test('a person whose answer was lost is saved once, and replaced by nobody', async ({
  page,
  request,
}) => {
  await openWithPeople(page, '/contacts?focus=quick-add');
  const name = page.getByLabel('Name', { exact: true });
  const add = button(page, 'Save + add another');
  async function loseAnswerFor(person: string) {
    await name.fill(person);
    await page.getByLabel('Date', { exact: true }).fill('2015-03-05');
    await goOfflineAfter(page, 'createContact');
    await add.click();
    await expect(page.getByRole('alert')).toContainText('What you typed is still in the form.');
  }
  await loseAnswerFor('Dan');
  // Nothing is clicked after this. The form finds Dan among the saved people and empties itself,
  // where a second click could have made a twin.
  await page.context().setOffline(false);
  await expect(name).toHaveValue('');
  await expect(page.getByRole('alert')).toBeHidden();

  // The twin was typed over the first one.
  await loseAnswerFor('Eve');
  // Eve was saved although her answer was lost. The name typed over hers stands for a new person,
  // so adding must create Fay and leave Eve as she is.
  await name.fill('Fay');
  await page.context().setOffline(false);
  await expect(row(page, 'Eve')).toBeVisible();
  await add.click();
  await expect(row(page, 'Fay')).toBeVisible();
  await expect(name).toHaveValue('');

  await loseAnswerFor('Gus');
  // Here the name stays and only a phone number is added, so the next click has to complete the
  // saved Gus instead of creating another.
  await phone(page).fill('555 0100');
  await page.context().setOffline(false);
  await expect(row(page, 'Gus')).toBeVisible();
  await add.click();
  await expect(row(page, 'Gus')).toContainText('555 0100');
  const saved = ['Ann', 'Bob', 'Cat', 'Dan', 'Eve', 'Fay', 'Gus'];
  // Each name may occur once: a second Dan or Gus would lengthen the list, and an Eve overwritten
  // by Fay would be missing from it.
  expect((await savedNames(request, 'contacts')).sort()).toEqual(saved);
});

test('a form that finds its person saved leaves alone what another device has added', async ({
  page,
  browser,
  baseURL,
}) => {
  const email = await openWithPeople(page, '/contacts?focus=quick-add');
  // A context of its own has separate storage and a separate connection, so it acts as a second
  // device that stays online while the first is cut off.
  const computer = await (await browser.newContext({ baseURL })).newPage();
  await logInTo(computer, email, '/contacts');
  const name = page.getByLabel('Name', { exact: true });
  await name.fill('Eve');
  await page.getByLabel('Date', { exact: true }).fill('2015-03-05');
  await goOfflineAfter(page, 'createContact');
  await button(page, 'Add person').click();
  await expect(page.getByRole('alert')).toContainText('What you typed is still in the form.');

  await edit(computer, 'Eve');
  await phone(computer).fill('555 0100');
  // Changes the reminders as well as the phone number, two things that the waiting form on the
  // other device knows nothing about.
  await button(computer, '14 days before').click();
  await button(computer, 'Save changes').click();
  await expect(row(computer, 'Eve')).toContainText('555 0100');
  await page.context().setOffline(false);
  // The form gives way once it finds Eve saved. Had it sent its own values again, its empty phone
  // field could have wiped out the number added meanwhile.
  await expect(name).toHaveValue('');
  await expect(row(page, 'Eve')).toContainText('555 0100');
  await edit(page, 'Eve');
  await expect(button(page, '14 days before')).toHaveAttribute('aria-pressed', 'true');
  // Opened by hand, so the page fixture doesn't close it.
  await computer.context().close();
});

test('a date whose answer was lost leaves its form once it is there', async ({ page, request }) => {
  await signUp(page);
  await page.getByLabel('Name').fill('Mom');
  await page.getByLabel('Birthday date').fill('1960-03-05');
  await goOfflineAfter(page, 'createContact');
  await button(page, 'Save birthday reminder').click();
  await expect(page.getByRole('alert')).toContainText('you are offline');
  await page.context().setOffline(false);
  await expect(heading(page, 'Your first date is saved')).toBeVisible();

  await page.goto('/events?focus=quick-add');
  const name = page.getByLabel('Name of the date');
  await name.fill('Trip');
  await page.getByLabel('Date', { exact: true }).fill('June 1');
  await goOfflineAfter(page, 'createEvent');
  await button(page, 'Save date').click();
  await expect(page.getByRole('alert')).toContainText('What you typed is still in the form.');
  await page.context().setOffline(false);
  await expect(name).toHaveValue('');
  // Both answers were lost, yet each date is there once. Mom was saved as a contact and is listed
  // among the events too.
  expect(await savedNames(request, 'events')).toEqual(['Mom', 'Trip']);
});

test('a form for a first date asks about one person at a time', async ({ page }) => {
  await open(page, '/greeting-generator');
  const form = page.getByRole('form', { name: /next year/ });
  async function writeTo(name: string) {
    await page.getByLabel('Their name').fill(name);
    await button(page, 'Get a message').click();
    await expect(page.getByText(`Want to remember ${name}'s birthday next year?`)).toBeVisible();
    // Waits until the form has taken over the new name, so that a date filled in next goes to the
    // right person.
    await expect(form.getByLabel('Name')).toHaveValue(name);
  }
  await writeTo('Ann');
  await form.getByLabel('Date').fill('1985-03-05');
  await writeTo('Bob');
  // Ann's date must not be offered as Bob's.
  await expect(form.getByLabel('Date')).toHaveValue('');
  await form.getByLabel('Date').fill('1986-04-06');
  await button(page, 'Remind me the day before').click();
  await expect(page.getByText("Sign up to save Bob's birthday (April 6).")).toBeVisible();
  await page.goBack();
  await writeTo('Cat');
  await expect(form.getByLabel('Date')).toHaveValue('');
  // Bob's date comes back with his name, even after a page change and with Cat in between, who got
  // an empty field.
  await writeTo('Bob');
  await expect(form.getByLabel('Date')).toHaveValue('1986-04-06');
});

test('every way to sign up takes along a typed date and a friend’s code', async ({ page }) => {
  await open(page, '/invite?ref=ABCDEFGH');
  await page.getByRole('banner').getByRole('link', { name: 'Sign up free' }).click();
  await expect(page).toHaveURL(/\/login/);
  // The code is no longer needed in the address: it waits in the browser's storage while the
  // visitor moves on to sign up.
  expect(await page.evaluate(() => localStorage.getItem('tivalune_referral'))).toBe('ABCDEFGH');

  // In the header, the hero and at the end.
  for (const index of [0, 1, 2]) {
    await open(page, '/');
    // The number tells the rounds apart, so a date left from the round before can't pass. The name
    // ends in s and therefore takes only an apostrophe: "Sis 0s' birthday".
    await page.getByLabel('Name', { exact: true }).fill(`Sis ${index}s`);
    await page.getByLabel('Date').fill('1985-03-05');
    await page.getByRole('link', { name: 'Sign up free' }).nth(index).click();
    await expect(
      page.getByText(`Sign up to save Sis ${index}s' birthday (March 5).`),
    ).toBeVisible();
  }

  // Unless another name was typed over it.
  await page.goBack();
  await page.getByLabel('Name', { exact: true }).fill('Bob');
  // Without a date there is nothing to save for Bob, and the one kept for the last Sis must not be
  // offered in its place.
  await page.getByLabel('Date').fill('');
  await page.getByRole('banner').getByRole('link', { name: 'Sign up free' }).click();
  // Checked first because toBeHidden also passes on a page that hasn't rendered yet.
  await expect(heading(page, 'Create your free account')).toBeVisible();
  await expect(page.getByText('Sign up to save')).toBeHidden();
});
