/*
 * Tests the People screen in a real browser against a test backend: the form, the list, the trash,
 * imports, the card and editing from two tabs. Each test gets `openPeople`, which empties the
 * backend, saves the given people and opens the screen. Many tests then cut the connection, lose
 * answers or hold requests, to check that nothing is lost or saved twice. Where time matters, the
 * page's clock is installed and the page reloaded, so that its timers start under the test's
 * control. `stored` and `remindersOf` look past the screen at what the backend holds.
 */
import { readFile } from 'node:fs/promises';
import type { APIRequestContext, Page } from '@playwright/test';
import { test as cloudTest, expect } from './cloud/fixtures.ts';
import { expectAccessible } from './helpers/accessibility.ts';
import { logOut } from './helpers/accounts.ts';
import { goOfflineAfter, loseAnswers, setClock, stored } from './helpers/backend.ts';
import { button, choose, menuItem, press } from './helpers/controls.ts';
import { holdRequests, holdScripts } from './helpers/open.ts';

type Person = { name: string; eventDate: string; [field: string]: unknown };

const test = cloudTest.extend<{ openPeople: (people?: Person[]) => Promise<Page> }>({
  /** Opens the People screen for a new user who has saved these people. */
  openPeople: async ({ openBrowser, baseURL, request }, use) => {
    await request.post('/test/reset'); // `remindersOf` finds those of every user.
    // Hands the test a function and not a finished page, so that a test can set the server's clock
    // before anybody is saved.
    await use(async (people = []) => {
      const page = await openBrowser();
      await page.evaluate(async (all) => {
        // Awaited one by one, so the people are created in the order given.
        for (const person of all) await window.cloud.call('createContact', person);
      }, people);
      await page.goto(`${baseURL}/contacts`);
      await expect(page.getByRole('heading', { name: 'Recently deleted' })).toBeVisible();
      return page;
    });
  },
});

/**
 * Neither Ann nor Sam has an email, and Mia does; the test of the filter "Missing email" depends
 * on it.
 */
const ann = { name: 'Ann Fischer', eventDate: '1985-03-06', reminderDays: [1, 7] };
const sam = { name: 'Sam', eventDate: '1990-02-03', eventType: 'Birthday' };
const mia = { name: 'Mia Stone', eventDate: '1992-04-18', email: 'mia@example.com' };

/**
 * `hasText` finds any part of the row's text and ignores case, so 'Ben' would also find 'Ben
 * Hill'. Names within a test have to be distinct enough for that. `> li` leaves out lists nested
 * in a row.
 */
const row = (page: Page, name: string) =>
  page.getByRole('list', { name: 'Saved people' }).locator('> li').filter({ hasText: name });

/**
 * The menu entry just asks; the button of the same name confirms.
 */
async function moveToTrash(page: Page, name: string) {
  await choose(page, name, 'Move to trash');
  await button(page, 'Move to trash').click();
}

const importCsv = (page: Page, text: string) =>
  page.locator('input[type=file]').setInputFiles({
    name: 'people.csv',
    mimeType: 'text/csv',
    buffer: Buffer.from(text),
  });

/**
 * Looks through the reminders of all users, and needs a top-level field that equals the whole
 * name, so a name inside a longer text doesn't count.
 */
const remindersOf = async (request: APIRequestContext, name: string) =>
  (await stored(request, 'reminders')).filter((data) => Object.values(data).includes(name));

test('a leap day counts as the last of February, also in a list left open over midnight', async ({
  request,
  openPeople,
}) => {
  const now = '2027-02-27T12:00:00Z';
  await setClock(request, now);
  const page = await openPeople([{ name: 'Leah', eventDate: '1992-02-29' }]);
  // The server got the same time above. The page's clock is replaced after the people are saved,
  // and the reload makes the app start with it.
  await page.clock.install({ time: now });
  await page.reload();
  // 2027 has no 29 February, so the birthday falls on the 28th, the day after the set date. 2027 −
  // 1992 gives 35.
  await expect(row(page, 'Leah')).toContainText('February 29, 1992 (tomorrow) · Turning 35');
  // Moves the open page to noon on the 28th without a reload, so the list has to notice the new
  // day by itself.
  await page.clock.fastForward('24:00:00');
  await expect(row(page, 'Leah')).toContainText('February 29, 1992 (today) · Turning 35');
  await setClock(request, null);
});

test('the form adds people, but nobody twice, and says what is wrong where it is', async ({
  request,
  openPeople,
}) => {
  const page = await openPeople();
  const name = page.getByLabel('Name', { exact: true });
  const date = page.getByLabel('Date', { exact: true });
  // With nobody there yet the form is open.
  await name.fill('Mia Stone');
  await date.fill('1992-04-18');
  // The form has to get to "Saved" although answers go missing on the way. The count of Mia's rows
  // at the end of the test shows that repeated calls added nobody twice.
  await loseAnswers(page, 'createContact', 2);
  await button(page, 'Save + add another').click();
  await expect(page.getByText('Saved. Add the next person.')).toBeVisible();
  await expect(name).toBeFocused();
  await expect(name).toHaveValue('');

  // Differs from the saved name in case and spacing alone, and must still be recognised as the
  // same person.
  await name.fill('mia   stone');
  await date.fill('1992-04-18');
  await expect(page.getByText(/^Duplicate detected/)).toHaveText(
    'Duplicate detected: Mia Stone already has this date with matching name/email/phone.',
  );
  // Both ways to submit are closed, not just the one that was used before.
  await expect(button(page, 'Add person')).toBeDisabled();
  await expect(button(page, 'Save + add another')).toBeDisabled();

  await name.fill('Graduation of Ben');
  await page.getByLabel('Occasion').selectOption('Graduation');
  await date.fill('2020-06-01');
  await button(page, 'Add person').click();
  await expect(date).toBeFocused();
  const passed = 'That date has passed. Pick today or a later date.';
  // The message has to be tied to the field as its description, so that a screen reader reads it
  // out along with the focused date.
  await expect(date).toHaveAccessibleDescription(passed);
  await expect(page.getByRole('alert')).toHaveText(passed);

  // A past date is wrong for a graduation but right for a birthday, so changing the occasion is
  // enough to make the same entry valid.
  await page.getByLabel('Occasion').selectOption('Birthday');
  const failure = { function: 'createContact', code: 'internal' };
  await request.post('/test/fail', { data: failure });
  await button(page, 'Add person').click();
  await expect(page.getByRole('alert')).toContainText(
    'This person was not fully saved. What you typed is still in the form.',
  );
  await expect(name).toHaveValue('Graduation of Ben');
  // Sent again without typing anything. The injected failure hit one attempt, so this one goes
  // through, and the old alert has to disappear with it.
  await button(page, 'Add person').click();
  await expect(page.getByText('Person saved.')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(row(page, 'Graduation of Ben')).toBeVisible();
  await expect(row(page, 'Mia')).toHaveCount(1);
});

test('whoever shares an address is told apart by name, and a merge says who stays', async ({
  openPeople,
}) => {
  const email = 'family@example.com';
  const page = await openPeople([
    { name: 'Ben Hill', eventDate: '1990-05-12', email },
    { name: 'Ben', eventDate: '1990-05-21', email },
    { name: 'Zoe', eventDate: '2012-03-03', email },
  ]);
  const panel = page.getByRole('region', { name: 'Possible duplicates' });
  // An array demands exactly these three items in this order. Zoe shares the address but not the
  // name, so a proposal for her would add items and fail. The first pattern allows either order of
  // the two names.
  await expect(panel.getByRole('listitem')).toHaveText([
    /^Ben \/ Ben Hill|^Ben Hill \/ Ben/,
    'Stays: Ben Hill, May 12, 1990',
    'Goes to the trash: Ben, May 21, 1990',
  ]);
  await button(page, 'Merge').click();
  await button(page, 'Confirm').click();
  await expect(panel).toBeHidden();
  await button(page, 'Restore all').click();
  // The merged Ben is the one person in the trash. He is skipped and not brought back beside Ben
  // Hill, hence 0 and 1.
  await expect(page.getByText('Restored 0 people; 1 skipped')).toBeVisible();

  await button(page, 'Add a person').click();
  await page.getByLabel('Name', { exact: true }).fill('Max');
  await page.getByLabel('Date', { exact: true }).fill('2012-03-03');
  await page.getByLabel(/^Email/).fill(email);
  // Max shares the date and the email with Zoe, but is somebody else. The message has to name a
  // way to save him, where the same name would be called a duplicate.
  await expect(
    page.getByText('Zoe already exists on this date with this email. Leave it empty to save Max.'),
  ).toBeVisible();
});

test('a list that cannot be loaded says so, and shows once it can', async ({ openPeople }) => {
  const page = await openPeople([mia]);
  await page.clock.install();
  // Matches the channel on which the Firestore client listens for data. The page itself still
  // loads, so what is missing is just the list.
  const live = /\/Listen\//;
  await page.route(live, (route) => route.abort());
  await page.reload();
  const loading = page.getByText('Loading your people…');
  await expect(loading).toBeVisible();
  // Ten seconds of the page's time pass at once, and the screen has to give up waiting within
  // them.
  await page.clock.runFor(10_000);
  await expect(page.getByRole('alert')).toContainText(
    'Your list of people could not be loaded. It is still saved.',
  );
  await expect(loading).toBeHidden();
  await button(page, 'Try again').click();
  await expect(loading).toBeVisible();
  await page.unroute(live);
  // How long the client pauses depends on its failures so far, so each round moves the page on by
  // five seconds and then looks briefly. The short timeout keeps a round without success from
  // using up real time.
  await expect(async () => {
    await page.clock.runFor(5000); // The client waits longer after each failure.
    await expect(row(page, 'Mia Stone')).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByText('All changes saved')).toBeVisible();
});

test('each move to the trash can be undone for eight seconds', async ({ request, openPeople }) => {
  const page = await openPeople([ann, sam]);
  await page.clock.install();
  await page.reload();
  const banner = page.getByRole('status').filter({ hasText: 'to trash.' });
  await moveToTrash(page, 'Sam');
  await expect(banner).toContainText('Moved Sam to trash.');
  // The row is gone; the focus moves to the next row.
  await expect(button(page, 'More actions for Ann Fischer')).toBeFocused();
  // Five seconds pass here and five more after Ann's move. At "Undo" Sam's move is ten seconds old
  // and Ann's five, so the banner is still there only if each move starts its own eight seconds.
  await page.clock.runFor(5000);
  await moveToTrash(page, 'Ann Fischer');
  await expect(banner).toContainText('Moved Ann Fischer to trash.');
  // The trash takes the reminders along; the undo below has to bring them back with the same days.
  expect(await remindersOf(request, ann.name)).toEqual([]);
  await page.clock.runFor(5000);
  await button(page, 'Undo').click();
  await expect(row(page, 'Ann Fischer')).toBeVisible();
  await expect(banner).toBeHidden();
  expect(await remindersOf(request, ann.name)).toMatchObject([{ reminderDays: [1, 7] }]);

  await moveToTrash(page, 'Ann Fischer');
  // With the focus on a button that is about to vanish, the screen has to put it somewhere useful:
  // on the heading of the list.
  await button(page, 'Undo').focus();
  await page.clock.runFor(8000);
  await expect(banner).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Saved people' })).toBeFocused();
  await loseAnswers(page, 'restoreContact', 1);
  await button(page, 'Restore Sam').click();
  await expect(row(page, 'Sam')).toBeVisible();
  const restored = page.getByText('Restored from trash.');
  await expect(restored).toBeVisible();
  // The next person gets a notice of their own.
  await page.clock.runFor(5000);
  await button(page, 'Restore Ann Fischer').click();
  await expect(row(page, 'Ann Fischer')).toBeVisible();
  // Now 6.5 seconds have passed since Sam's notice and 1.5 since Ann's. A notice that kept the
  // first one's timer could be gone by now.
  await page.clock.runFor(1500);
  await expect(restored).toBeVisible();
  await moveToTrash(page, 'Ann Fischer');
  // Both people were restored, so Ann is alone in the trash and deleting her empties it.
  await button(page, 'Delete forever: Ann Fischer').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Trash is empty.')).toBeVisible();
});

test('what is exported can be imported again, and a pasted line changes only what it says', async ({
  openPeople,
}) => {
  const notes = 'Met at work, 2019';
  // Chosen for what is hard in CSV: a line break and quotes, a comma, a name that a spreadsheet
  // would take for a formula, and a person without any reminder days.
  const page = await openPeople([
    { ...mia, notes: 'Likes tea\nand "letters"', reminderDays: [] },
    { name: '=Sum', eventDate: '1990-05-12', notes, tags: ['Friend', 'VIP'], reminderDays: [1, 7] },
  ]);
  await button(page, 'More options').click();
  // The wait for the download starts before the click, so the event can't slip by in between.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Export CSV').click(),
  ]);
  expect(download.suggestedFilename()).toMatch(/^tivalune-contacts-\d{4}-\d\d-\d\d\.csv$/);
  const file = await download.path();
  // The apostrophe keeps a spreadsheet from calculating `=Sum`. Email and phone are empty, the
  // comma forces quotes around the notes, and lists are joined with a bar.
  expect(await readFile(file, 'utf8')).toContain(
    `\n'=Sum,,,Birthday,1990-05-12,"Met at work, 2019",Friend|VIP,1|7\n`,
  );

  await button(page, 'Auto-merge duplicates').click();
  await button(page, 'Move all shown to trash (2)').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Moved 2 people to trash.')).toBeVisible();
  // Ben's line is called row 2 because the header counts as row 1.
  for (const [refused, reason] of [
    ['Person,When\nBen,1990-05-12', 'CSV must include headers'],
    ['Name,EventDate\nBen,', 'Row 2: Missing required field: eventDate'],
  ] as const) {
    await importCsv(page, refused);
    await expect(page.getByRole('alert')).toContainText(reason);
    await expect(page.getByText('Columns: name,email,phone')).toBeInViewport();
    // A trial click checks that the button can be clicked, so is enabled and not covered, without
    // clicking it.
    await button(page, 'Import CSV').click({ trial: true });
  }
  // The header is row 1, the two exported people are rows 2 and 3, and Ben is row 4. Rows are
  // records and not lines of text: the break in Mia's notes must not shift the count.
  await importCsv(page, `${await readFile(file, 'utf8')}\nBen,,,,,,,`);
  await expect(page.getByText('Imported: 2 · Updated: 0 · Skipped: 1')).toBeVisible();
  await expect(page.getByText('Row 4: Missing required field: eventDate')).toBeVisible();
  await expect(page.getByText('1 person came without reminders.')).toBeVisible();
  // `useInnerText` compares the text as it is laid out, so the break in the notes has to be
  // visible and not just present in the markup.
  await expect(row(page, 'Mia Stone')).toContainText('Likes tea\nand "letters"', {
    useInnerText: true,
  });

  await page.getByText('Paste a list of people').click();
  const box = page.getByLabel('People, one per line');
  // One line for each outcome: `=Sum` is saved already and gets updated, Ben lacks a date and is
  // skipped, Ann is new. Just the skipped line stays in the box, ready to be completed.
  await box.fill('=Sum, 1990-05-12\nBen\nAnn, 1985-03-06');
  await page.getByLabel('If someone is already saved').selectOption('Update them');
  await button(page, 'Import the pasted list').click();
  await expect(page.getByText('Quick paste: 1 added, 1 updated, 1 skipped')).toBeVisible();
  await expect(box).toHaveValue('Ben');
  // The pasted line held a name and a date, so the tags and notes must survive the update. The `s`
  // flag lets the pattern run across line breaks.
  await expect(row(page, '=Sum')).toContainText(/VIP.*Met at work, 2019/s);
  // Onboarding is complete now; that message follows once the paste message is gone.
  await expect(page.getByText('Done. Your reminders are set up again.')).toBeVisible();

  // Two people may share a name and a date. With the email as the one difference, the second Kim
  // must neither overwrite the first nor be dropped silently, so the line stays in the box.
  const namesake = 'Kim, 1991-03-06, kim@example.com';
  await box.fill(`Kim, 1991-03-06, lee@example.com\n${namesake}`);
  await button(page, 'Import the pasted list').click();
  await expect(box).toHaveValue(namesake);
  await button(page, 'Import the pasted list').click();
  await expect(page.getByRole('alert')).toContainText('No one was imported from the paste.');
  await expect(page.getByText('Line 1 (Kim): Another Kim with this date')).toBeVisible();
  // A phone number in addition doesn't settle which Kim is meant, so the line is refused again.
  await box.fill(`${namesake}, +1 555 010 1234`);
  await button(page, 'Import the pasted list').click();
  await expect(page.getByText('Line 1 (Kim): Another Kim with this date')).toBeVisible();
  // An email that the list didn't have is a correction.
  for (const email of ['kim@example.comm', 'kim@example.com']) {
    // Ben has no date and stays behind on purpose: a box with nothing but "Ben" shows that the
    // line with Kim was accepted.
    await box.fill(`Ben\nKim, 1991-03-06, ${email}`);
    await button(page, 'Import the pasted list').click();
    await expect(box).toHaveValue('Ben');
  }

  await button(page, '=Sum').click();
  // The reminder days have come through the export, the import and the pasted update.
  await expect(page.getByRole('dialog')).toContainText('7 days before');
});

test('an import goes on while its user is elsewhere, and tells them how it ended', async ({
  openPeople,
}) => {
  const page = await openPeople();
  const goTo = (name: string) => page.getByRole('link', { name, exact: true }).first().click();
  await button(page, 'More options').click();
  // Keeps the calls waiting until `finish` is called, so the test can change screens while the
  // import is certainly under way.
  const finish = await holdRequests(page, '**/createContact');
  const unreadable = Array.from({ length: 7 }, (_, index) => `Ben ${index};soon`);
  // Semicolons separate the fields and the day comes first: 12.5.1990 is 12 May. One good row and
  // seven bad ones make "0 of 8", and with the header the last of them is row 9.
  await importCsv(page, ['name;eventDate', 'Ann;12.5.1990', ...unreadable].join('\n'));
  await expect(page.getByRole('progressbar')).toBeVisible();
  await goTo('Dates');
  // The progress must still be there on return, so it can't belong to the screen that was left.
  await goTo('People');
  await expect(page.getByText('Saving… 0 of 8')).toBeVisible();
  await goTo('Dates');
  finish();
  await expect(page.getByText('CSV import complete: 1 imported')).toBeVisible();
  await goTo('People');
  await expect(page.getByText('Row 9: Check the date.')).toBeVisible();
  await expect(row(page, 'Ann')).toContainText('May 12, 1990');

  // It ends while the next screen is still loading.
  const refuse = await holdRequests(page, '**/createContact');
  // Holding the script of the Account screen stretches the moment between two screens, and the
  // import ends within it.
  const showNext = await holdScripts(page, 'AccountPage-*');
  await button(page, 'More options').click();
  // Ann was saved by the first import, so this time there is nobody left to add.
  await importCsv(page, 'name;eventDate\nAnn;12.5.1990');
  await goTo('Account');
  refuse();
  await expect(page.getByText('No one was imported.').first()).toBeVisible();
  showNext();
  await expect(page.getByRole('heading', { level: 1, name: 'Account' })).toBeVisible();
  // The message was first shown before the Account screen appeared, and must not be lost when that
  // screen replaces the old one.
  await expect(page.getByRole('alert')).toContainText('No one was imported.');
  await goTo('People');
  await expect(page.getByText(/^Row 2: /)).toBeVisible();
});

test('an import waits while there is no network, and a log-out asks before it ends it', async ({
  openPeople,
}) => {
  const page = await openPeople();
  await button(page, 'More options').click();
  // Cuts the network at a call to `createContact`, so the import has begun but can't finish.
  await goOfflineAfter(page, 'createContact');
  await importCsv(page, 'name,eventDate\nAnn,1990-05-12\nBen,1991-05-12');
  await expect(page.getByText('You are offline.')).toBeVisible();
  await logOut(page);
  await expect(page.getByRole('dialog')).toContainText('Log out without saving?');
  await button(page, 'Stay logged in').click();
  // Nothing is clicked after this: the import has to go on by itself, and both people must arrive,
  // none skipped as a duplicate of an attempt before the gap.
  await page.context().setOffline(false);
  await expect(page.getByText('Imported: 2 · Updated: 0 · Skipped: 0')).toBeVisible();
});

test('an import outlasts a gap that the browser doesn’t notice, and ends after a minute of it', async ({
  openPeople,
}) => {
  const page = await openPeople();
  await page.clock.install();
  await page.reload();
  await button(page, 'More options').click();
  // Anchored at both ends, so "Skipped: 1" can't match a longer count such as "Skipped: 12".
  const result = (text: string) => page.getByText(new RegExp(`^Imported: ${text}$`));
  // Three rows can be saved and Zoe's date can't be read, which gives 3 imported and 1 skipped
  // once the lost answers are made up for.
  const rows = ['name,eventDate', 'Ann,1990-05-12', 'Ben,1991-05-12', 'Zoe,soon', 'Kim,1992-05-12'];
  await loseAnswers(page, 'createContact', 4);
  await importCsv(page, rows.join('\n'));
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(async () => {
    // Pauses between attempts run on the page's clock, which is moved on in small steps until the
    // result shows.
    await page.clock.runFor(3000);
    await expect(result('3 · Updated: 0 · Skipped: 1')).toBeVisible({ timeout: 100 });
  }).toPass();

  let calls = 0;
  await page.route('**/createContact', (route) => {
    calls++;
    // The first call goes through and each later one fails. The browser still believes it is
    // online, unlike with `setOffline`.
    return calls > 1 ? route.abort() : route.continue();
  });
  // Turns 1990 into 1980 and so on; with the old dates everybody would be a duplicate of the first
  // import.
  await importCsv(page, rows.join('\n').replaceAll('199', '198'));
  // The gap starts with the first aborted call, so the clock may not be moved before that one was
  // made.
  await expect.poll(() => calls).toBeGreaterThan(1);
  // Fifty seconds are still within the minute, so the import must not have given up yet.
  await page.clock.runFor(50_000);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(async () => {
    await page.clock.runFor(5000);
    await expect(result('1 · Updated: 0 · Skipped: 3')).toBeVisible({ timeout: 100 });
  }).toPass();
  // Ann was saved before the gap. Ben, Zoe and Kim are all reported with the connection as the
  // reason, Zoe too, although her date is unreadable.
  await expect(page.getByText(/^Row \d: .*You're offline/)).toHaveCount(3);
});

test('a person’s card keeps ideas and notes, and shows what was written to them', async ({
  openPeople,
}) => {
  const page = await openPeople([{ ...mia, phone: '+1 (555) 010-1234' }, sam]);
  const card = page.getByRole('dialog', { name: 'Mia Stone' });
  await button(page, 'Mia Stone').click();
  await expect(card.getByRole('link', { name: mia.email })).toHaveAttribute(
    'href',
    'mailto:mia@example.com',
  );
  // The link keeps the plus sign and the digits, and drops the spaces, brackets and hyphen that
  // are shown.
  await expect(card.getByRole('link', { name: /555/ })).toHaveAttribute('href', 'tel:+15550101234');
  await card.getByRole('button', { name: 'Add' }).click();
  // Typed at the keyboard and not into a field that was looked up, so "Add" has to put the focus
  // into the new idea.
  await page.keyboard.type('A teapot');
  await page.keyboard.press('Enter');
  await card.getByRole('checkbox', { name: 'A teapot' }).click();
  // The preview has to turn the asterisks into bold text, but show the tag as the characters that
  // were typed: no `img` element may come of it.
  await card
    .getByRole('textbox', { name: 'Notes' })
    .fill('<img src=x onerror=alert(1)> likes **tea**');
  await card.getByRole('button', { name: 'Save' }).click();
  await expect(card.getByText('Saved')).toBeVisible();
  await card.getByRole('button', { name: 'Preview' }).click();
  await expect(card.locator('strong')).toHaveText('tea');
  await expect(card.locator('img')).toHaveCount(0);
  await expectAccessible(page, '[role=dialog]');

  await page.keyboard.press('Escape');
  await expect(card).toBeHidden();
  await expect(button(page, 'Mia Stone')).toBeFocused();
  // Enter reopens the card only because closing it gave the focus back to the name. The tick on
  // the teapot then has to have been kept.
  await page.keyboard.press('Enter');
  await expect(card.getByRole('checkbox', { name: 'A teapot' })).toBeChecked();
  await card.getByRole('button', { name: 'Move to trash' }).click();
  await expect(button(page, 'Move to trash')).toBeFocused();
  await button(page, 'Cancel').click();
  await button(page, 'Mia Stone').click();
  await card.getByRole('button', { name: 'Edit', exact: true }).last().click();
  await expect(page.getByRole('heading', { name: 'Edit person' })).toBeVisible();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Mia Stone');
});

test('notes typed offline are shown again if their person has gone to the trash meanwhile', async ({
  openPeople,
}) => {
  const page = await openPeople([sam]);
  // A second tab in the same context shares the log-in, and stands for the same user elsewhere.
  const other = await page.context().newPage();
  await other.goto(page.url());
  await expect(row(other, 'Sam')).toBeVisible();
  await button(page, 'Sam').click();
  // Set on this page alone, so the other tab can still save. The notes are typed and saved while
  // nothing gets through.
  await page.route(/Firestore/, (route) => route.abort());
  await page.getByRole('textbox', { name: 'Notes' }).fill('Size 38\nNo nuts');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await press(page, 'Escape');
  await moveToTrash(other, 'Sam');
  // Sam has to be in the trash on the server before the first tab reconnects; otherwise the notes
  // could arrive in time and be saved.
  await expect(other.getByText('All changes saved')).toBeVisible();
  await page.unrouteAll();
  // The browser was never offline, so it sends no such event itself. This one tells the page to
  // try again.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  const notice = page.getByRole('alert').filter({ hasText: 'Sam' });
  // Playwright treats a line break as a space when it looks for text, so the two lines of notes
  // match as one.
  const text = notice.getByText('These notes were not saved: Size 38 No nuts');
  await expect(text).toBeVisible();
  // Selecting them with a mouse doesn't swipe the notice away.
  const { x = 0, y = 0, width = 0 } = (await text.boundingBox()) ?? {};
  await page.mouse.move(x, y + 5);
  await page.mouse.down();
  // Down as well as across, because the second line of the notes lies below the first.
  await page.mouse.move(x + width - 5, y + 30);
  await page.mouse.up();
  await expect(text).toBeVisible();
});

test('from the card of somebody who has died, the editor wishes them no happy birthday', async ({
  openPeople,
}) => {
  const page = await openPeople([{ ...sam, tags: ['Deceased'] }]);
  await button(page, 'Sam').click();
  await button(page, 'Write a greeting').click();
  // The tag "Deceased" decides the occasion here, although Sam's own event type is a birthday.
  await expect(page.getByLabel('Custom occasion')).toHaveValue('In memory of Sam');
  await expect(page.getByLabel('To', { exact: true })).toHaveValue('');
});

test('an edit changes only its own part, whatever else happens to the person meanwhile', async ({
  request,
  openPeople,
}) => {
  const page = await openPeople([{ ...ann, tags: ['Family'], notes: 'Old notes' }]);
  const other = await page.context().newPage();
  await other.goto(page.url());
  const card = page.getByRole('dialog');
  async function addIdea(tab: Page, idea: string) {
    await tab.getByRole('dialog').getByRole('button', { name: 'Add' }).click();
    // The `\n` is typed as Enter, which submits the idea.
    await tab.keyboard.type(`${idea}\n`);
  }

  // The filter matches Ann through her old notes. Once they are changed below she no longer fits
  // it, and her open card must stay all the same.
  await page.getByLabel('Search people').fill('Old notes');
  for (const tab of [page, other]) await button(tab, 'Ann Fischer').click();
  await addIdea(page, 'Teapot');
  await addIdea(other, 'Candle');
  // Each tab added one idea to the same list. Two boxes mean that neither tab wrote its own older
  // copy over the other's.
  await expect(card.getByRole('checkbox')).toHaveCount(2);
  const teapot = card.getByRole('checkbox', { name: 'Teapot' });
  await teapot.click();
  await expect(teapot).toBeChecked(); // Once the change is on its way.
  await other.getByRole('button', { name: 'Remove Candle' }).click();
  await expect(card.getByRole('checkbox')).toHaveCount(1);
  await card.getByRole('textbox', { name: 'Notes' }).fill('New notes');
  await card.getByRole('button', { name: 'Save' }).click();
  await expect(card.getByText('Saved')).toBeVisible();
  await card.getByRole('button', { name: 'Edit', exact: true }).last().click();
  await page.getByLabel('Search people').fill('');
  // The phone and the tag are left unsaved in this form while the other tab changes the same
  // person.
  await page.getByLabel(/^Phone/).fill('555');
  await page.getByRole('button', { name: 'Work', exact: true }).first().click();

  await button(other, 'Close').click();
  await choose(other, 'Ann Fischer', 'Quick edit');
  await other.getByRole('textbox', { name: 'Date' }).fill('1985-03-09');
  // Hides Ann's row while she is being edited in it; the editor has to stay open so that the tag
  // can be changed and saved.
  await other.getByLabel('Search people').fill('Somebody else');
  await other.getByRole('group', { name: 'Tags' }).getByRole('button', { name: 'Family' }).click();
  await button(other, 'Save').click();
  // The date wasn't touched in this form, so it takes over the new value from the other tab, while
  // the phone and tag typed here remain.
  await expect(page.getByLabel('Date', { exact: true })).toHaveValue('1985-03-09');
  await other.getByLabel('Search people').fill('');
  await button(page, 'Save changes').click();
  await expect(page.getByText('Person saved.')).toBeVisible();

  // One tab added "Work" and the other took "Family" away. Both changes have to hold, which saving
  // either tab's whole list would not give.
  const edited = { notes: 'New notes', tags: ['Work'] };
  const isAnn = ({ name }: Record<string, unknown>) => name === ann.name;
  expect((await stored(request, 'contacts')).find(isAnn)).toMatchObject({
    ...edited,
    phone: '555',
    giftIdeas: [{ text: 'Teapot', bought: true }],
  });
  // The reminder has to follow the edits from both tabs. A date without a time is stored as noon
  // UTC.
  expect(await remindersOf(request, ann.name)).toMatchObject([
    { ...edited, eventDate: '1985-03-09T12:00:00.000Z' },
  ]);

  await button(page, 'Edit').click();
  await page.getByLabel(/^Phone/).fill('556');
  await moveToTrash(other, 'Ann Fischer');
  await expect(button(page, 'Restore Ann Fischer')).toBeVisible();
  await button(page, 'Save changes').click();
  await expect(page.getByRole('alert')).toContainText('This person is in the trash now.');
  await button(page, 'Restore Ann Fischer').click();
  await expect(row(page, 'Ann Fischer')).toBeVisible();
  // The form kept "556" through the refusal, so after the restore the same click is enough to save
  // it.
  await button(page, 'Save changes').click();
  await expect(row(page, 'Ann Fischer')).toContainText('556');
});

test('an edit ends at the edited person, who keeps their place', async ({ openPeople }) => {
  const page = await openPeople([ann, sam, mia]);
  const rows = page.getByRole('list', { name: 'Saved people' }).locator('> li');
  await button(page, 'Missing email').click();
  // Mia has an email and is left out. An array checks the order and the number of rows as well as
  // their text.
  await expect(rows).toHaveText([/Sam/, /Ann Fischer/]);
  await row(page, 'Ann Fischer').getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel(/^Email/).fill('ann@example.com');
  await button(page, 'Save changes').click();
  await expect(button(page, 'More actions for Ann Fischer')).toBeFocused();
  await expect(page.getByRole('heading', { name: 'Add a person' })).toBeVisible();
  await expect(button(page, 'Add person')).toBeHidden();
  // Ann has an email now and no longer fits the filter, but stays in her place until another
  // filter is chosen, so she doesn't vanish from under the user.
  await expect(rows).toHaveText([/Sam/, /Ann Fischer.*ann@example.com/]);
  await button(page, 'Everyone').click();
  await expect(rows).toHaveText([/Ann Fischer/, /Mia Stone/, /Sam/]);
});

test('a selection outlives filters, and is changed as one', async ({ request, openPeople }) => {
  const leah = { name: 'Leah', eventDate: '1992-02-29', tags: ['Family'] };
  const page = await openPeople([ann, sam, leah, { ...mia, tags: ['Family'] }]);
  const search = page.getByLabel('Search people');
  await button(page, 'Select').click();
  // Adding `scrollY` measures from the top of the document, so scrolling between the two readings
  // makes no difference.
  const top = () => row(page, 'Sam').evaluate((sam) => sam.getBoundingClientRect().top + scrollY);
  const before = await top();
  await page.getByLabel('Select Ann Fischer').check();
  await page.getByLabel('Select Sam').check();
  // The controls that appear with a selection must not push the rows down while somebody is
  // ticking them.
  expect(await top()).toBe(before);
  await search.fill('leah');
  await button(page, 'Select all shown (1)').click();
  // Ann and Sam are hidden by the search but still selected; Leah makes three.
  await expect(page.getByText('Change 3 selected')).toBeVisible();
  // With the search still on, this takes away just Leah, who is shown: 3 − 1 leaves 2.
  await button(page, 'Clear selection').click();
  await expect(page.getByText('Change 2 selected')).toBeVisible();
  await search.fill('');
  await button(page, 'Tags').click();
  const tags = page.getByRole('group', { name: 'Tags' });
  await tags.getByRole('button', { name: 'Friends' }).click();
  await button(page, 'Update tags').click();
  await expect(page.getByText('Replaced tags for 2 people.')).toBeVisible();
  await expect(row(page, 'Sam')).toContainText('Friends');

  await page.getByLabel('Select Leah').check();
  await button(page, 'Other').click();
  // 1992 + 1 is 1993, a year without 29 February. Leah is the whole selection here, so nobody is
  // shifted and one is kept.
  await button(page, 'Shift year +1').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText(/^Shifted/)).toHaveText(
    'Shifted 0 people by +1 year, kept 1 Feb 29 date as it is (that year has no Feb 29).',
  );
  await page.getByLabel('Select Ann Fischer').check();
  await page.getByLabel('Select Sam').check();
  await button(page, 'Other').click();
  await button(page, 'Delete selected').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Moved 2 people to trash.')).toBeVisible();
  await button(page, 'Restore Sam').click();
  // Sam was restored on his own, so the batch shrinks to Ann, and "Undo batch" has one person left
  // to bring back.
  await expect(page.getByText('Moved 1 person to trash.')).toBeVisible();
  await button(page, 'Undo batch').click();
  await expect(row(page, 'Ann Fischer')).toBeVisible();
  // Exactly one: the undo must neither forget the reminder nor add a second.
  expect(await remindersOf(request, 'Ann Fischer')).toHaveLength(1);
});

test('people are found, changed and moved without a mouse', async ({ openPeople }) => {
  const page = await openPeople([ann, sam, { ...mia, tags: ['Family'] }]);
  await expectAccessible(page);
  const name = page.getByRole('textbox', { name: 'Name' });
  // Needs the focus on a button that opens the menu. It waits for the first entry to be focused,
  // because keys pressed sooner would still go to the button.
  const inMenu = async (...keys: string[]) => {
    await press(page, 'Enter');
    await expect(menuItem(page, 'Quick edit')).toBeFocused();
    await press(page, ...keys);
  };
  await page.getByLabel('Search people').focus();
  await page.keyboard.type('sam');
  // Rows that are still shown would add stops for Tab, so the filter must have taken effect before
  // they are counted.
  await expect(row(page, 'Ann Fischer')).toHaveCount(0);
  // Past the quick filters, the people without a reminder, Select, the name and Edit.
  await press(page, ...Array<string>(11).fill('Tab'));
  await expect(button(page, 'More actions for Sam')).toBeFocused();
  await inMenu('Escape');
  await expect(button(page, 'More actions for Sam')).toBeFocused();
  await inMenu('Enter');
  await expect(name).toBeFocused();
  // End puts the cursor behind "Sam", so the two letters make "Sammy", and Enter saves.
  await press(page, 'End', 'm', 'y', 'Enter');
  await expect(page.getByText('Changes saved.')).toBeVisible();
  await expect(button(page, 'More actions for Sammy')).toBeFocused();
  await inMenu('End', 'Enter');
  await expect(button(page, 'Move to trash')).toBeFocused();
  // Tab goes on from the confirming button to the one that cancels. Sammy must still be there,
  // with the focus back on his menu.
  await press(page, 'Tab', 'Enter');
  await expect(button(page, 'More actions for Sammy')).toBeFocused();
  await inMenu('ArrowDown', 'Enter');
  await expect(name).toBeFocused();
  await expect(name).toHaveValue('Sammy (copy)');
});

test('the answer to an earlier change leaves an open menu and an open card alone', async ({
  openPeople,
}) => {
  const page = await openPeople([sam, mia]);
  // One round with an open menu and one with an open card. The second undoes the first, so Sam
  // ends as he began.
  for (const [change, opener, role] of [
    ['Pin', 'More actions for Mia Stone', 'menu'],
    ['Unpin', 'Mia Stone', 'dialog'],
  ] as const) {
    // The change can't be answered while offline, so the menu or card is certainly open by the
    // time the answer comes.
    await page.context().setOffline(true);
    await choose(page, 'Sam', change);
    await button(page, opener).click();
    await page.context().setOffline(false);
    await expect(page.getByText(`${change}ned Sam.`)).toBeVisible();
    await expect(page.getByRole(role)).toBeVisible();
    await page.keyboard.press('Escape'); // Closes only what has the focus.
    await expect(page.getByRole(role)).toBeHidden();
  }
});

test('a long list draws only what is near, and keeps what is typed', async ({ openPeople }) => {
  // Days run from 10 to 29 and years from 1950 to 1999, so every date is valid without padding.
  // "Person 151" and "Person 0" aren't part of any other name, so `row` finds one row for each.
  const many = Array.from({ length: 152 }, (_, index) => ({
    name: `Person ${index}`,
    eventDate: `19${50 + (index % 50)}-05-${10 + (index % 20)}`,
  }));
  const page = await openPeople(many);
  const rows = page.getByRole('list', { name: 'Saved people' }).locator('> [data-row]');
  // The list has to announce its full length, since a screen reader can't count rows that aren't
  // drawn.
  await expect(row(page, 'Person 151')).toHaveAttribute('aria-setsize', '152');
  expect(await rows.count()).toBeLessThan(50);

  // Two screen heights of extra space let the page scroll so far past the list that no row is near
  // enough to be drawn.
  await page.evaluate(() => document.body.style.setProperty('padding-bottom', '200vh'));
  await page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await expect(rows).toHaveCount(0);
  // The size changes while no row is there to be measured, and scrolling back must still bring the
  // first one.
  await page.setViewportSize({ width: 800, height: 600 }); // As when a phone is turned.
  await page.evaluate(() => window.scrollTo(0, 0));
  await expect(row(page, 'Person 151')).toBeVisible();
  await page.evaluate(() => document.body.style.removeProperty('padding-bottom'));

  await choose(page, 'Person 151', 'Quick edit');
  const phone = page.getByRole('textbox', { name: 'Phone' });
  await phone.fill('555');
  await page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await expect(row(page, 'Person 0')).toBeInViewport();
  // The open editor is far out of view now, and must not make the list draw all the rows in
  // between.
  expect(await rows.count()).toBeLessThan(50);
  await row(page, 'Person 0').getByRole('button', { name: 'Edit' }).click();
  await button(page, 'Cancel').first().click();
  // Closing this second editor must not scroll back to the first one, which is still open at the
  // top.
  await expect(row(page, 'Person 0')).toBeInViewport();
  await page.evaluate(() => window.scrollTo(0, 0));
  await expect(phone).toHaveValue('555');

  // Offline, the answer to the save is held back until the search has the focus. When it arrives
  // it must not pull the focus back to the row.
  await page.context().setOffline(true);
  await button(page, 'Save').click();
  const search = page.getByLabel('Search people');
  await search.fill('151');
  await page.context().setOffline(false);
  await expect(page.getByText('Changes saved.')).toBeVisible();
  await expect(row(page, 'Person 151')).toContainText('555');
  await expect(search).toBeFocused();
});
