/*
 * Plays interrupted, simultaneous and offline edits of people in browser pages, then checks what
 * the backend holds afterwards. A test signs pages in, fills the account with
 * `window.people.seed`, and calls the functions that the bundled script has put on `window.people`
 * and `window.cloud`. Several tests start a change without awaiting it, cut or restore the
 * connection, and await the change at the end, so the order of these steps is the scenario itself.
 * Stored records are fetched through `request` and not from a page's own copy.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { test as base, expect } from './cloud/fixtures.ts';
import { openCloudTab, reconnect } from './cloud/tab.ts';
import { newEmail } from './helpers/accounts.ts';
import { stored } from './helpers/backend.ts';
import { bundle } from './helpers/bundle.ts';
import { button } from './helpers/controls.ts';

/**
 * Worker scope means the script is bundled once and reused by the tests that run in the same
 * worker. The path is resolved against this module's own URL, so it doesn't depend on the working
 * directory.
 */
const test = base.extend({
  cloudScript: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires the destructuring
    async ({}, use) => use((await bundle(new URL('people/page.ts', import.meta.url))).script),
    { scope: 'worker' },
  ],
});

/**
 * The page must still be signed in, because its user ID selects the records. Filtering by that ID
 * keeps people saved under other accounts out of the counts.
 */
async function storedFor(page: Page, request: APIRequestContext) {
  const userId = await page.evaluate(() => window.people.userId());
  const read = async (path: string) =>
    (await stored(request, path)).filter((data) => data.userId === userId);
  return {
    contacts: await read('contacts'),
    events: await read('events'),
    reminders: await read('reminders'),
  };
}

/** Opens the workspace and loads all the code that offline edits need. */
const openWorkspace = async (page: Page) => {
  await page.evaluate(async () => {
    const { contacts, openWorkspace, reminders, userId } = window.people;
    openWorkspace();
    // Each promise settles at the first call of its `follow` callback. Later calls find it already
    // resolved and change nothing, so the subscriptions can stay open.
    const arrivals = [contacts, reminders].map(
      ({ follow }) => new Promise<unknown>((arrived) => follow(userId(), arrived)),
    );
    await Promise.all(arrivals);
  });
  // Before the first callback `dates()` is undefined, which is not `false`, so the poll also waits
  // for the subscription to report at all.
  await expect.poll(() => page.evaluate(() => window.people.dates()?.loading)).toBe(false);
};

test('people are deleted whole or not at all when the server stops half-way', async ({
  openBrowser,
  request,
  server,
}) => {
  const page = await openBrowser();
  await page.evaluate(async () => {
    await window.people.seed(600);
  });
  await openWorkspace(page);
  // Started before the deletion and left unawaited, so the follower is in place when the first
  // person gets a `deletedAt`. Awaiting it here would block forever, as nothing has been deleted
  // yet.
  const firstDeleted = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const { contacts, userId } = window.people;
        contacts.follow(userId(), ({ list }) => {
          if (list.some(({ deletedAt }) => deletedAt)) resolve();
        });
      }),
  );
  // Kept as a pending promise: the call has to live through the crash and is awaited after the
  // reconnect.
  const deleted = page.evaluate(async () => {
    const { contacts, userId, bulkDeleteContacts } = window.people;
    const ids = (await contacts.read(userId())).map(({ id }) => id);
    return (await bulkDeleteContacts(userId(), ids)).deleted;
  });
  await firstDeleted;
  const restarted = server.crashAndRestart();
  // Or the browser would go on deleting while the test reads what is left.
  await page.context().setOffline(true);
  // The server must be up again before `storedFor` can ask it for what is left.
  await restarted;

  const { contacts, events, reminders } = await storedFor(page, request);
  const active = contacts.filter(({ status }) => status === 'active').length;
  // Someone must be left, or the next check could pass with three zeros and prove nothing about a
  // half-done deletion.
  expect(active).toBeGreaterThan(0);
  // `seed` gives each person one event and one reminder. If 400 people were still active, exactly
  // 400 of both would have to remain; any other number means that someone was deleted in part.
  expect([events.length, reminders.length]).toEqual([active, active]);
  await page.context().setOffline(false);
  await reconnect(page);
  // The interrupted call itself finishes the job and reports the full 600, including those deleted
  // before the crash.
  expect(await deleted).toBe(600);
  expect(await storedFor(page, request)).toMatchObject({ events: [], reminders: [] });
});

test('two tabs change a person at the same time, and a third one later from offline', async ({
  browser,
  baseURL,
  cloudScript,
  request,
}) => {
  // One context holds the three tabs, so they share browser storage as tabs of one person do. It
  // is created by hand here and therefore closed at the end of the test.
  const context = await browser.newContext();
  const email = newEmail();
  const open = () => openCloudTab(context, baseURL, cloudScript, email);
  const first = await open();
  const [id = ''] = await first.evaluate(() => window.people.seed(1));
  const change = (page: Page | undefined, fields: Record<string, string | string[]>) =>
    page?.evaluate(
      async ({ id, fields }) => {
        const { userId, updateContactWithSync } = window.people;
        await updateContactWithSync(userId(), id, fields);
      },
      { id, fields },
    );
  // Runs before the other tabs open, so that `Old` is the tag the three later edits start from.
  await change(first, { tags: ['Old'] });
  const tabs = [first, await open(), await open()];
  await Promise.all(tabs.map(openWorkspace));

  const offline = tabs[2];
  await offline?.evaluate(() => window.cloud.disableNetwork(window.cloud.db));
  // Not awaited, because this tab's network is off. The promise is collected after
  // `enableNetwork`, when the two online edits are already stored.
  const later = change(offline, { notes: 'Written on the train', tags: ['Old', 'Work'] });
  await Promise.all([
    change(tabs[0], { name: 'Mia Hill', email: '' }),
    change(tabs[1], { phone: '555 0100', tags: ['Family'] }),
  ]);
  await offline?.evaluate(() => window.cloud.enableNetwork(window.cloud.db));
  await later;

  const date = {
    contactName: 'Mia Hill',
    contactEmail: null,
    contactPhone: '555 0100',
    notes: 'Written on the train',
  };
  // Tags are merged as differences from `['Old']`. One tab went to `['Family']`, which removes Old
  // and adds Family; the offline tab went to `['Old', 'Work']`, which adds Work. Together that
  // leaves Family and Work, and the late edit does not bring Old back.
  const tags = ['Family', 'Work'];
  // Fields edited in different tabs must all survive, in the contact as well as in the copies that
  // its event and reminder carry. The emptied email appears there as null.
  expect(await storedFor(first, request)).toMatchObject({
    contacts: [{ name: 'Mia Hill', phone: '555 0100', notes: date.notes, tags }],
    events: [date],
    reminders: [{ ...date, title: 'Mia Hill', tags }],
  });
  await context.close();
});

test('of two duplicates one stays, whatever two devices do about them', async ({
  openBrowser,
  request,
}) => {
  // The same address for both browsers makes them two devices of one account.
  const email = newEmail();
  const [page, other] = [await openBrowser(email), await openBrowser(email)];
  await page.evaluate(() => window.people.seed(6));
  await Promise.all([page, other].map(openWorkspace));
  // The numbers are those in the seeded names: `['mergeContacts', 0, 1]` keeps Person 0 and merges
  // Person 1 into it. A deletion needs just the first number.
  type Change = [name: 'mergeContacts' | 'softDeleteContactWithSync', ...people: number[]];
  const change = (tab: Page, [name, first, second]: Change) =>
    tab.evaluate(
      async ({ name, first, second }) => {
        const { contacts, mergeContacts, softDeleteContactWithSync, userId } = window.people;
        const list = await contacts.read(userId());
        // Seeded IDs are random, so people are looked up by name.
        const idOf = (index = 0) => list.find((each) => each.name === `Person ${index}`)?.id ?? '';
        const done =
          name === 'mergeContacts'
            ? mergeContacts(userId(), idOf(first), [idOf(second)])
            : softDeleteContactWithSync(userId(), idOf(first));
        // Turns the outcome into text: empty for success, otherwise the error message. A refusal
        // thus doesn't reject while `later` is still waiting to be awaited.
        return done.then(
          () => '',
          ({ message }) => message,
        );
      },
      { name, first, second },
    );
  const setNetwork = (state: 'enableNetwork' | 'disableNetwork') =>
    other.evaluate((name) => window.cloud[name](window.cloud.db), state);

  // Each pair uses two people of its own, so an earlier round can't influence a later one. The
  // first change is made online, the second on the device that is offline.
  const pairs: [Change, Change][] = [
    [
      ['mergeContacts', 0, 1],
      ['softDeleteContactWithSync', 0],
    ],
    [
      ['softDeleteContactWithSync', 2],
      ['mergeContacts', 2, 3],
    ],
    [
      ['mergeContacts', 4, 5],
      ['mergeContacts', 5, 4],
    ],
  ];
  for (const [change1, change2] of pairs) {
    await setNetwork('disableNetwork');
    // The second device must start while its network is off, so that it decides without knowing of
    // the first change. Once back online it has to be refused, not applied on top.
    const later = change(other, change2);
    expect(await change(page, change1)).toBe('');
    await setNetwork('enableNetwork');
    expect(await later).toContain('on another device');
  }
  const { contacts, events, reminders } = await storedFor(page, request);
  const active = contacts.filter(({ status }) => status === 'active').map(({ name }) => name);
  // Person 1 was merged into 0, and the late deletion of 0 was refused. Person 2 was deleted, so 3
  // was not merged into it and stays. Person 5 went into 4, and the reverse merge was refused.
  expect(active.toSorted()).toEqual(['Person 0', 'Person 3', 'Person 4']);
  expect(events.map(({ name }) => name).toSorted()).toEqual(active.toSorted());
  expect(reminders).toHaveLength(3);
});

test('a change of many people that fails half-way goes on where it stopped', async ({
  openBrowser,
  request,
}) => {
  test.slow(); // The page sends and receives megabytes.
  const email = newEmail();
  const [page, other] = [await openBrowser(email), await openBrowser(email)];
  // They are listed in the opposite order.
  const [last = ''] = await page.evaluate(() => window.people.seed(210));
  // Writes the field directly with `updateDoc`, from the browser that keeps its test page while
  // the first one moves on to `/contacts`.
  const setNotes = (notes: string) =>
    other.evaluate(
      ({ id, notes }) => {
        const { db, doc, updateDoc } = window.cloud;
        return updateDoc(doc(db, 'contacts', id), { notes });
      },
      { id: last, notes },
    );
  // Firestore limits a document to 1,048,576 bytes. These letters leave 576 for the other fields,
  // so the document can be saved, but a note of 1000 characters no longer fits.
  const nearlyTooMuch = 'x'.repeat(1_048_000);
  await setNotes(nearlyTooMuch);
  await page.goto('/contacts');
  await button(page, 'Select').click();
  await button(page, 'Select all shown (210)').click();
  await button(page, 'Note').click();
  const note = 'Moved to Rome.'.padEnd(1000, '!');
  await page.getByLabel('Note to add to selected people').fill(note);
  await button(page, 'Append note').click();
  // The oversized person is listed last and so belongs to the final 10 of 210. The 200 before are
  // saved, and the selection shrinks to those still to be done.
  await expect(page.getByRole('alert')).toContainText('Only 200 people were changed.');
  await expect(page.getByText('Change 10 selected')).toBeVisible();

  await setNotes('');
  await button(page, 'Append note').click();
  await expect(page.getByText('Appended note for 10 people.')).toBeVisible();
  const { contacts } = await storedFor(other, request);
  // One single value proves that nobody was missed and that the first 200 didn't get the note a
  // second time on the retry.
  expect(new Set(contacts.map(({ notes }) => notes))).toEqual(new Set([note]));
});

test('dates that are slow to come are announced, and nobody else gets to see them', async ({
  openBrowser,
}) => {
  const page = await openBrowser();
  const shown = () =>
    page.evaluate(() => {
      const { events = [], error } = window.people.dates() ?? {};
      return { names: events.map(({ name }) => name), error };
    });
  const setNetwork = (state: 'enableNetwork' | 'disableNetwork') =>
    page.evaluate((name) => window.cloud[name](window.cloud.db), state);
  await page.evaluate(async () => {
    // A machine without any network reports offline even for localhost.
    Object.defineProperty(navigator, 'onLine', { value: true });
    await window.people.seed(1);
  });
  // Installed after seeding, so that the ten seconds below can be run through without really
  // waiting.
  await page.clock.install();

  await setNetwork('disableNetwork');
  await page.evaluate(() => window.people.openWorkspace());
  await page.clock.runFor(10_000);
  expect(await shown()).toEqual({
    names: [],
    error:
      'Your dates could not be loaded. They are still saved. The connection is slow. Try again in a moment.',
  });
  await setNetwork('enableNetwork');
  await expect.poll(shown).toEqual({ names: ['Person 0'], error: null });

  await setNetwork('disableNetwork');
  // Creating the account also signs it in, so `userId()` differs between the two `openWorkspace`
  // calls. The first user's subscription is still without an answer when the second replaces it,
  // and Person 0 must not turn up once the network returns.
  await page.evaluate(async (email) => {
    const { auth, createUserWithEmailAndPassword } = window.cloud;
    window.people.openWorkspace();
    await createUserWithEmailAndPassword(auth, email, 'another password');
    window.people.openWorkspace();
  }, newEmail());
  await setNetwork('enableNetwork');
  await expect.poll(() => page.evaluate(() => window.people.dates()?.loading)).toBe(false);
  expect(await shown()).toEqual({ names: [], error: null });
});

for (const [count, isPreloaded] of [
  [3, true],
  [501, false],
] as const) {
  const from = isPreloaded ? 'the start' : 'their first use';
  test(`${count} people can be read offline from ${from} on`, async ({ openBrowser }) => {
    const page = await openBrowser();
    // A failed read counts as no people. Catching it also makes sure that the network is switched
    // on again for the next attempt.
    const readOffline = () =>
      page.evaluate(async () => {
        const { db, disableNetwork, enableNetwork } = window.cloud;
        await disableNetwork(db);
        const people = await window.people.contacts.read(window.people.userId()).catch(() => []);
        await enableNetwork(db);
        return people.length;
      });
    await page.evaluate((people) => window.people.seed(people), count);
    // Calls the page's own function and not the helper above, which would load the contacts itself
    // and hide whether they were preloaded.
    await page.evaluate(() => window.people.openWorkspace());
    await expect.poll(() => page.evaluate(() => window.people.dates()?.loading)).toBe(false);
    // Responses come in order, so whatever was preloaded arrives before this one.
    await page.evaluate(() => window.cloud.getDocsFromServer(window.cloud.mine('emailLogs')));
    // With 501 people the first offline read finds nothing, but it sets off the loading. The
    // network is on between the polls, so a later read gets all 501.
    expect(await readOffline()).toBe(isPreloaded ? count : 0);
    await expect.poll(readOffline).toBe(count);
  });
}
