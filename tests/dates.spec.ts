/*
 * Tests the screen of saved dates from typing to reminders, with browser and server set to one
 * fixed time so that words like "tomorrow" have a known result. The automatic `atThatTime` fixture
 * resets the server and sets both clocks before each test, and releases the server's clock
 * afterwards. Tests enter dates through the form helpers, or create data directly with `call`
 * where the form isn't the subject. They then compare what the row shows with what the server has
 * stored. A group can override `now` and the time zone.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { test as cloudTest, expect } from './cloud/fixtures.ts';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, newAccount, signUp, verifyEmail } from './helpers/accounts.ts';
import { loseAnswers, runReminders, setClock, stored } from './helpers/backend.ts';
import { button, choose, heading, menuItem } from './helpers/controls.ts';
import { holdRequests } from './helpers/open.ts';

/**
 * `now` is declared as an option, so test.use can change it for a group, and the fixture below
 * picks up the changed value.
 */
const test = cloudTest.extend<{ now: string; atThatTime: undefined }>({
  now: ['2027-03-01T10:00:00Z', { option: true }],
  /** Sets browser and server to the same fixed time. */
  atThatTime: [
    async ({ now, page, request }, use) => {
      await request.post('/test/reset');
      await setClock(request, now);
      // The browser's clock is installed before the test opens the page, so its scripts start out
      // with the fixed time.
      await page.clock.install({ time: now });
      await use(undefined);
      await setClock(request, null);
    },
    { auto: true },
  ],
  timezoneId: 'UTC',
});

/**
 * Finds a list item by the heading inside it, so a name that only occurs in the text of another
 * row doesn't match.
 */
const row = (page: Page, name: string) =>
  page.getByRole('listitem').filter({ has: heading(page, name) });

type NewDate = { name: string; date: string; occasion?: string; repeats?: string };

async function fillIn(page: Page, { name, date, occasion, repeats }: NewDate) {
  const form = page.getByRole('form', { name: 'Add a date' });
  const open = button(page, 'Add a date');
  // The form may be open already or still hidden behind its button. isVisible doesn't wait, so the
  // page must show one of the two before it is asked.
  await expect(form.or(open)).toBeVisible();
  if (await open.isVisible()) await open.click();
  await form.getByLabel('Name of the date').fill(name);
  await form.getByLabel('Date', { exact: true }).fill(date);
  // This text appears once the date has been understood, so a caller that saves next doesn't
  // overtake the parser.
  await expect(form.getByText('Interpreted:')).toBeVisible();
  if (occasion) await form.getByLabel('Occasion').selectOption(occasion);
  if (repeats) await form.getByLabel(repeats).check();
  return form;
}

/**
 * The heading of the new row is awaited, so the date is in the list when this returns.
 */
async function addDate(page: Page, date: NewDate) {
  await fillIn(page, date);
  await button(page, 'Save date').click();
  await expect(heading(page, date.name)).toBeVisible();
}

test('a date’s reminder days can be changed, and its row shows the next one', async ({ page }) => {
  await signUp(page);
  await page.goto('/events');
  await addDate(page, { name: 'Ann', date: 'March 20' });
  await expect(page.getByText('Verify your email to turn on reminders.')).toBeVisible();
  // One day before March 20 is March 19. It says "Planned", not "scheduled", because the address
  // isn't verified yet.
  await expect(row(page, 'Ann')).toContainText('Planned: 1 day before (Mar 19, 2027).');

  await choose(page, 'Ann', 'Reminders');
  const dialog = page.getByRole('dialog', { name: 'Reminders for Ann' });
  // The day-before reminder is on from the start, so these two presses add to it and the status
  // then names three days.
  await dialog.getByRole('button', { name: 'On the day' }).click();
  await dialog.getByRole('button', { name: '7 days before' }).click();
  await expect(dialog.getByRole('status')).toHaveText(
    'We will email you 7 days before and 1 day before and on the day, once you verify your email.',
  );
  await button(page, 'Save reminders').click();
  // Of the three reminders the earliest still to come is shown: March 20 less 7 days is March 13,
  // and the clock stands at March 1.
  await expect(row(page, 'Ann')).toContainText('Planned: 7 days before (Mar 13, 2027).');
  await expect(button(page, 'More actions for Ann')).toBeFocused();

  await choose(page, 'Ann', 'Reminders');
  // Each button is a toggle, so pressing the same three again leaves no reminder at all.
  for (const day of ['On the day', '1 day before', '7 days before']) {
    await dialog.getByRole('button', { name: day }).click();
  }
  await button(page, 'Save reminders').click();
  await expect(row(page, 'Ann')).toContainText('No reminders for this person');
});

test('a date shows that its reminder was e-mailed', async ({ page, request }) => {
  const email = await signUp(page);
  await page.goto('/events');
  await verifyEmail(page, request, email);
  // The address was verified outside the page, so it is loaded again before the date is added.
  await page.reload();
  // Tomorrow is March 2, so the reminder of one day before is due today and is sent right away.
  await addDate(page, { name: 'Leo', date: 'tomorrow' });
  await expect(row(page, 'Leo')).toContainText('Reminder emailed Mar 1, 2027');
});

test('whether reminders are paused is asked again on reconnecting', async ({ page, request }) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-20' });
  // Only the first request for the delivery status fails. The next one succeeds, so a changed text
  // proves that the page has asked again.
  const fail = { function: 'getReminderDeliveryStatus', code: 'internal', times: 1 };
  await request.post('/test/fail', { data: fail });
  await logInTo(page, email, '/events');
  const paused = 'Email reminders are paused for now.';
  const scheduled = 'Email reminder scheduled 1 day before (Mar 19, 2027)';
  await expect(row(page, 'Ann')).toContainText(paused);
  await page.context().setOffline(true);
  await expect(page.getByText('You are offline.')).toBeVisible();
  // Losing the connection by itself must not change the answer; only coming back brings a new one.
  await expect(row(page, 'Ann')).toContainText(paused);
  await page.context().setOffline(false);
  await expect(row(page, 'Ann')).toContainText(scheduled);
  await page.context().setOffline(true);
  await expect(page.getByText('You are offline.')).toBeVisible();
  // Going offline a second time must not undo the good answer.
  await expect(row(page, 'Ann')).toContainText(scheduled);
});

test('a person’s date is the same on both screens', async ({ openBrowser, baseURL }) => {
  // This page comes from its own browser and not from the `page` fixture, so its clock isn't the
  // fixed one. The checks on the dates screen therefore name only month and day.
  const page = await openBrowser();
  await page.evaluate(() =>
    window.cloud.call('createContact', { name: 'Ann', eventDate: '1985-05-12' }),
  );
  // Leaving the small page removes `window.cloud`, but the login is kept in the browser's storage
  // and the app takes it over.
  await page.goto(`${baseURL}/events`);
  await button(page, 'Edit Ann').click();
  await page.getByRole('dialog').getByLabel('Date', { exact: true }).fill('1985-05-13');
  await button(page, 'Save changes').click();
  await expect(row(page, 'Ann')).toContainText('May 13');

  await page.getByRole('link', { name: 'People' }).click();
  const person = page.getByRole('listitem').filter({ hasText: 'Ann' });
  await expect(person).toContainText('May 13, 1985');
  await choose(page, 'Ann', 'Quick edit');
  // Only the phone number changes here. The date is checked again afterwards, because saving one
  // field must not bring back an older date.
  await page.getByRole('textbox', { name: 'Phone' }).fill('415 555 0132');
  await button(page, /^Save/).click();
  await expect(person).toContainText('415 555 0132');

  await page.getByRole('link', { name: 'Dates' }).click();
  await expect(row(page, 'Ann')).toContainText('May 13');
  await choose(page, 'Ann', 'Delete');
  // The warning is needed because deleting this date also removes the person it belongs to from
  // the other screen.
  await expect(page.getByRole('group', { name: 'Confirm delete' })).toContainText(
    'It belongs to Ann on People, so Ann moves to trash.',
  );
  await button(page, 'Delete').click();
  await expect(page.getByText('Moved Ann to trash')).toBeVisible();
  await expect(heading(page, 'Your calendar is wide open')).toBeVisible();
});

test('an open edit of a date leaves alone what another device changes', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-05-12', reminderDays: [1] });
  await logInTo(page, email, '/events');
  // A second tab plays the other device. It shares the login, so both tabs have the same person
  // open.
  const other = await page.context().newPage();
  await other.goto('/events');
  await button(page, 'Edit Ann').click();
  // The note is typed but not saved yet, so this tab holds an unsaved change while the other one
  // saves its own.
  await page.getByRole('dialog').getByLabel('Notes').fill('Likes tea');

  await button(other, 'Edit Ann').click();
  await other.getByRole('dialog').getByLabel('Date', { exact: true }).fill('1985-05-13');
  await button(other, 'Save changes').click();
  await choose(other, 'Ann', 'Reminders');
  await button(other, '7 days before').click();
  await button(other, 'Save reminders').click();
  // The date field wasn't touched in this tab, so the open dialog must take over the new day. The
  // last match is used because the page can hold another field with this label.
  await expect(page.getByLabel('Date', { exact: true }).last()).toHaveValue('1985-05-13');
  await button(page, 'Save changes').click();
  await expect(page.getByText('Date updated')).toBeVisible();
  // The date and the added reminder come from the other tab, the note from this one. A save that
  // sent back the whole form as first opened would have restored May 12.
  expect(await stored(request, 'reminders')).toMatchObject([
    { eventDate: '1985-05-13T12:00:00.000Z', notes: 'Likes tea', reminderDays: [1, 7] },
  ]);
});

test('contact cards bring birthdays, once', async ({ page, request }) => {
  const card = (name: string, day: string) =>
    `BEGIN:VCARD\r\nFN:${name}\r\nBDAY:${day}\r\nEND:VCARD\r\n`;
  // Three kinds of birthday: one without a year, one on February 31, and one with the year 1604,
  // which the dialog must also show as having no year.
  const text = card('Ann', '--0412') + card('Sam', '--0231') + card('Leo', '1604-05-12');
  const file = { name: 'friends.vcf', mimeType: 'text/vcard', buffer: Buffer.from(text) };
  const chooser = page.locator('input[type=file]');
  const entry = (name: string) => page.getByRole('dialog').getByLabel(`${name}'s birthday`);

  await signUp(page);
  await page.goto('/events');
  await chooser.setInputFiles(file);
  await expect(page.getByRole('dialog')).toContainText('April 12, no year');
  await expect(page.getByRole('dialog')).toContainText('May 12, no year');
  await expect(entry('Sam')).toBeDisabled();
  await expect(page.getByText("Not imported: that date doesn't exist.")).toBeVisible();
  // Sam's entry can't be chosen, so two of the three cards remain.
  await button(page, 'Import 2 dates').click();
  await expect(page.getByText('2 dates imported.')).toBeVisible();
  await button(page, 'Done').click();
  await expect(heading(page, "Leo's birthday")).toBeVisible();
  // The year must be stored as unknown, so that 1604 isn't taken for a real year of birth later
  // on.
  expect(await stored(request, 'events')).toContainEqual(
    expect.objectContaining({ contactName: 'Leo', dateYearKnown: false, recurrence: 'yearly' }),
  );

  // The same file again must add nothing: both valid entries are recognized and no date is left to
  // import.
  await chooser.setInputFiles(file);
  await expect(page.getByText('Already in your dates.')).toHaveCount(2);
  await expect(button(page, 'Import 0 dates')).toBeDisabled();
  await page.keyboard.press('Escape');
  // Content and type are still those of contact cards, so it is the name ending in .ics that makes
  // this a calendar file, and reading it fails.
  await chooser.setInputFiles({ ...file, name: 'friends.ics' });
  await expect(page.getByRole('alert')).toContainText('Failed to read calendar file.');

  const open = (...names: string[]) => {
    const cards = names.map((name) => card(name, '--0601')).join('');
    return chooser.setInputFiles({ ...file, buffer: Buffer.from(cards) });
  };
  /** Closes the dialog while its dates are being saved. */
  async function importBehind(label: string) {
    // The request is held before the click, so the dialog is certain to close while the save is
    // still under way. The caller decides when it may finish.
    const release = await holdRequests(page, '**/createEvent');
    await button(page, label).click();
    await page.keyboard.press('Escape');
    return release;
  }
  await open('Mia');
  const releaseMia = await importBehind('Import 1 date');
  // A second import is opened while Mia's is still being saved. When hers finishes, its result
  // must not replace the new list or clear its choices.
  await open('Eve', 'Fay');
  releaseMia();
  await expect(page.getByText('1 date imported.')).toBeVisible();
  await expect(entry('Eve')).toBeChecked();
  const releaseOthers = await importBehind('Import 2 dates');
  releaseOthers();
  await expect(page.getByText('2 dates imported.')).toBeVisible();
  // The result of an import whose dialog was closed is announced, but it must not open the dialog
  // again.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('of a calendar, weekly events are not chosen, and dates without reminders say so', async ({
  page,
}) => {
  // The extra lines go in just before END:VEVENT, so they belong to that event.
  const event = (title: string, frequency: string, more = '') =>
    `BEGIN:VEVENT\r\nSUMMARY:${title}\r\nDTSTART;VALUE=DATE:20260105\r\nRRULE:FREQ=${frequency}\r\n${more}END:VEVENT\r\n`;
  const exported = 'X-TIVALUNE-RECURRENCE:yearly\r\nX-TIVALUNE-REMINDER-DAYS:none\r\n';
  // The weekly event starts out unchosen, which leaves two of three. Only Liam's event says that
  // it has no reminders.
  const events =
    event('Yoga', 'WEEKLY') + event("Sam's birthday", 'YEARLY') + event('Liam', 'YEARLY', exported);
  const buffer = Buffer.from(`BEGIN:VCALENDAR\r\n${events}END:VCALENDAR\r\n`);
  await signUp(page);
  await page.goto('/events');
  await page
    .locator('input[type=file]')
    .setInputFiles({ name: 'home.ics', mimeType: 'text/calendar', buffer });
  await expect(button(page, 'Import 2 dates')).toBeVisible();
  await expect(page.getByLabel("Sam's birthday")).toBeChecked();
  await expect(page.getByRole('dialog').getByRole('listitem')).toContainText([
    'Yoga',
    'Sam',
    /Liam.*No reminders/,
  ]);
  // Sam's birthday carries no reminder line, and the dialog must not claim that it goes without
  // reminders.
  await expect(page.getByText('No reminders')).toHaveCount(1);
  // Not being chosen is only a default, so a weekly event can still be ticked, which raises the
  // number to three.
  await page.getByLabel('Yoga').check();
  await button(page, 'Import 3 dates').click();
  await expect(page.getByText('3 dates imported.')).toBeVisible();
});

test('an imported birthday becomes its person’s, and is announced once a year', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  await logInTo(page, email, '/events');
  const cards = ['Ann', 'Leo'].map(
    (name) => `BEGIN:VCARD\r\nFN:${name}\r\nBDAY:--0302\r\nEND:VCARD`,
  );
  const buffer = Buffer.from(cards.join('\r\n'));
  const file = { name: 'friends.vcf', mimeType: 'text/vcard', buffer };
  await page.locator('input[type=file]').setInputFiles(file);
  await expect(button(page, 'Import 2 dates')).toBeVisible();
  // Leo is saved as a person after the dialog has compared the file with the list. The duplicate
  // must therefore be noticed while importing: one date is added and one is reported as already
  // saved.
  await call('createContact', { name: 'Leo', eventDate: '1990-03-02' });
  await button(page, 'Import 2 dates').click();
  await expect(page.getByText('1 date imported.')).toBeVisible();
  await expect(page.getByText('Already saved: 1.')).toBeVisible();
  await button(page, 'Done').click();
  // The birthday is March 2 and the clock stands at March 1, so the reminder of one day before is
  // due.
  expect(await runReminders(request, email, 'Ann')).toHaveLength(1);

  await page.goto('/contacts?focus=quick-add');
  await page.getByLabel('Name', { exact: true }).fill('Ann');
  await page.getByLabel('Date', { exact: true }).fill('1985-03-02');
  await button(page, 'Add person').click();
  await expect(page.getByText('Person saved.')).toBeVisible();
  // Ann is now a person with the same birthday. Running the reminders again must not send a second
  // one for the same day.
  expect(await runReminders(request, email, 'Ann')).toHaveLength(1);
  // One year on, each of them gets exactly one more, which makes two. A date kept twice would show
  // up here as a third.
  await setClock(request, '2028-03-01T10:00:00Z');
  expect(await runReminders(request, email, 'Ann')).toHaveLength(2);
  expect(await runReminders(request, email, 'Leo')).toHaveLength(2);

  await page.goto('/events');
  // The small first letter shows that the comparison ignores case, while the message uses the name
  // as it was saved.
  await fillIn(page, { name: "ann's birthday", date: 'March 2' });
  await button(page, 'Save date').click();
  await expect(page.getByRole('alert')).toHaveText("Ann's birthday is already saved.");
});

test('what was typed survives refusals and failures', async ({ page, request }) => {
  await signUp(page);
  await page.goto('/events?focus=quick-add');
  const name = page.getByLabel('Name of the date');
  await expect(name).toBeFocused();
  await page.goto('/events');
  // February 1 lies before the fixed March 1, and a one-time date has no next occurrence to move
  // on to, so it is refused.
  await fillIn(page, { name: 'Old lunch', date: 'February 1 2027', repeats: 'One-time' });
  await button(page, 'Save date').click();
  const field = page.getByLabel('Date', { exact: true });
  // The focus goes to the field at fault, and the reason is its description, so a screen reader
  // announces both.
  await expect(field).toBeFocused();
  await expect(field).toHaveAccessibleDescription(
    'That date has passed. Pick today or a later date.',
  );
  await field.fill('April 1');
  await request.post('/test/fail', { data: { function: 'createEvent', code: 'internal' } });
  await button(page, 'Save date').click();
  await expect(page.getByRole('alert')).toContainText('What you typed is still in the form.');
  await expect(name).toHaveValue('Old lunch');
  await name.fill('Team lunch');
  // The saves reach the server but their answers are lost, so the page has to send the request
  // again without knowing that it worked.
  await loseAnswers(page, 'createEvent', 2);
  await button(page, 'Save date').click();
  await expect(name).toHaveValue('');
  await expect(heading(page, 'Team lunch')).toBeVisible();
  // An array in toMatchObject must have the same length, so this also proves that the repeated
  // requests saved the lunch only once.
  expect(await stored(request, 'events')).toMatchObject([{ name: 'Team lunch' }]);
  await page.getByRole('form').getByRole('button', { name: 'Close' }).click();
  await expect(button(page, 'Add a date')).toBeFocused();
});

test('a failed list can be read again while somebody types', async ({ page }) => {
  await signUp(page);
  const live = /\/Listen\//;
  // Live queries fail from here on while other requests work, so the page itself opens but its
  // list can't be read.
  await page.route(live, (route) => route.abort());
  await page.goto('/events');
  await expect(page.getByText('Loading your dates')).toBeVisible();
  // Moves the page's timers on by ten seconds, so the test doesn't have to sit through the time
  // the page allows for loading.
  await page.clock.runFor(10_000);
  await expect(page.getByRole('alert')).toContainText(
    'Your dates could not be loaded. They are still saved.',
  );
  await button(page, 'Add a date').click();
  await page.getByLabel('Name of the date').fill('Ann');
  await button(page, 'Try again').click();
  await expect(page.getByText('Loading your dates')).toBeVisible();
  await page.unroute(live);
  // The delay before the next attempt isn't fixed, so the clock is moved on in steps of five
  // seconds until the list has arrived.
  await expect(async () => {
    await page.clock.runFor(5000); // The client waits longer after each failure.
    await expect(heading(page, 'Your calendar is wide open')).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByRole('alert')).toBeHidden();
  // The name was typed before trying again, so the form must not have been rebuilt when the list
  // came back.
  await expect(page.getByLabel('Name of the date')).toHaveValue('Ann');
});

test('dates are found, shown by month and deleted from the keyboard', async ({ page }) => {
  await signUp(page);
  await page.goto('/events');
  await addDate(page, { name: 'Ann', date: 'March 6' });
  await addDate(page, { name: 'Team lunch', date: 'March 6', occasion: 'Meeting' });
  await expectAccessible(page);

  await page.getByLabel('Filter dates by occasion').selectOption('Meetings');
  await expect(heading(page, 'Upcoming dates (1 of 2)')).toBeVisible();
  // The search is added to the filter by occasion. Clearing must reset both, or the month view
  // below couldn't count two dates.
  await page.getByLabel('Search dates').fill('ann');
  await button(page, 'Clear filters').click();

  await button(page, 'Month').click();
  await page.getByRole('button', { name: 'March 6, 2 dates' }).press('Enter');
  await expect(page.getByRole('listitem').filter({ hasText: 'Team lunch' })).toBeVisible();
  await button(page, 'Next month').click();
  await expect(heading(page, 'April 2027')).toBeVisible();
  // The day chosen in March must not keep its dates on screen when another month is shown.
  await expect(page.getByRole('listitem').filter({ hasText: 'Team lunch' })).toBeHidden();
  await button(page, 'List').click();

  // Arrow up opens the menu at its last entry, so Delete is reached without passing the others.
  await button(page, 'More actions for Ann').press('ArrowUp');
  await expect(menuItem(page, 'Delete')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Delete')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(heading(page, 'Ann')).toBeHidden();
  // The row that had the focus is gone, so it has to move to the one that remains. Otherwise a
  // keyboard user would start again at the top of the page.
  await expect(button(page, 'More actions for Team lunch')).toBeFocused();
});

test.describe('on the other side of the date line', () => {
  // Dates are stored at noon UTC. In May, Auckland is 12 hours ahead, so noon on May 12 is already
  // midnight of May 13 there. Reading the stored time in local terms would show the wrong day.
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('a birthday keeps its day, also in other calendars', async ({ page }) => {
    await signUp(page);
    await page.goto('/events');
    await addDate(page, { name: 'Ann', date: 'May 12 2027' });
    await expect(row(page, 'Ann')).toContainText('Birthday · Wednesday, May 12, 2027');
    await button(page, 'Export to a calendar').click();
    const download = page.waitForEvent('download');
    await button(page, 'Download').first().click();
    const file = await download;
    expect(file.suggestedFilename()).toBe('tivalune-all-events.ics');
    const calendar = await readFile(await file.path());
    // The export uses a date without a time, so other calendars have nothing to convert between
    // time zones.
    expect(String(calendar)).toContain("DTSTART;VALUE=DATE:20270512\r\nSUMMARY:Ann's birthday\r\n");
    await page.keyboard.press('Escape');
    const own = { name: 'own.ics', mimeType: 'text/calendar', buffer: calendar };
    await page.locator('input[type=file]').setInputFiles(own);
    // Reading the exported file back must lead to the same day, or the entry wouldn't be
    // recognized as already saved.
    await expect(page.getByText('Already in your dates.')).toBeVisible();
  });
});

test.describe('late on New Year’s Eve in Los Angeles', () => {
  // 07:30 UTC on January 1 is 23:30 on December 31 in Los Angeles. Tomorrow is therefore January 1
  // for the user, while counting from the UTC day would give January 2.
  test.use({ timezoneId: 'America/Los_Angeles', now: '2027-01-01T07:30:00Z' });

  test('tomorrow is the first day of the next year', async ({ page, request }) => {
    await signUp(page);
    await page.goto('/events');
    const form = await fillIn(page, { name: 'Party', date: 'Tomorrow', repeats: 'One-time' });
    await expect(form.getByText('Interpreted: Fri, Jan 1, 2027')).toBeVisible();
    await button(page, 'Save date').click();
    await expect(row(page, 'Party')).toContainText('Tomorrow');
    const [party] = await stored(request, 'events');
    // The stored value is noon UTC of the day the user meant, not of the day after the server's.
    expect(party).toMatchObject({ rawDate: '2027-01-01T12:00:00Z', recurrence: 'one-time' });
  });
});

test('only a date that can be read is saved, even before the parser has loaded', async ({
  page,
  request,
}) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/events');
  await page.getByLabel('Name of the date').fill('Party');
  // The next script is held back for a second, so Enter is pressed before the date can be read.
  // The form must wait for the parser and then save.
  await page.request.post('/test/delay', { data: { path: '/assets/', ms: 1000, times: 1 } });
  const date = page.getByLabel('Date', { exact: true });
  await date.fill('Feb 2');
  await date.press('Enter');
  // February 2 has passed on March 1, 2027, so a yearly date moves on to 2028.
  await expect(row(page, 'Party')).toContainText('February 2, 2028');

  await fillIn(page, { name: 'Trip', date: 'April 3' });
  // Typing 1 turns April 3, which was already understood, into April 31, and Enter follows at
  // once. The earlier reading must not be saved in place of what the field now holds.
  await date.pressSequentially('1\n');
  await expect(page.getByRole('alert')).toContainText('When is it?');
  await expect(date).toHaveValue('April 31');
});

test('on a small phone nothing scrolls sideways, and editing keeps Save in view', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1990-05-12' });
  await page.setViewportSize({ width: 320, height: 600 });
  await logInTo(page, email, '/events');
  await button(page, 'Edit Ann').click();
  // The document is exactly as wide as the window, so nothing sticks out at the side.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(320);
  // A ratio of 1 requires the whole button to be in view, not just its edge.
  await expect(button(page, 'Save changes')).toBeInViewport({ ratio: 1 });
  await page.getByRole('dialog').getByLabel('Their name').fill('');
  await button(page, 'Save changes').click();
  await expect(page.getByRole('alert')).toContainText('Add their name.');
  // On a screen this low the message could easily lie outside the visible part of the dialog, so
  // its position is checked as well as its text.
  await expect(page.getByRole('alert')).toBeInViewport();
});
