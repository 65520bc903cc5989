// How the stores perform with 5,000 people, or with another number to compare:
// npx node tests/bench/people.ts [people]

import { chromium } from '@playwright/test';
import { openCloudTab } from '../cloud/tab.ts';
import { newEmail } from '../helpers/accounts.ts';
import { bundle } from '../helpers/bundle.ts';
import { findChromium } from '../helpers/chromium.ts';
import { ms, report, slowNetwork } from '../helpers/measure.ts';
import { findPort, startServer } from '../helpers/server.ts';

const people = Number(process.argv[2] ?? 5000);
const server = await startServer(await findPort());
const browser = await chromium.launch({ executablePath: findChromium() });
const { script } = await bundle(new URL('../people/page.ts', import.meta.url));
const email = newEmail();

/**
 * Each tab starts in a new browser context, without anything stored, but with the same email, so
 * it finds the people that the first tab has seeded.
 */
const open = async () => openCloudTab(await browser.newContext(), server.url, script, email);

console.log(`${people} people`);
const first = await open();
await first.evaluate((count) => window.people.seed(count), people);

/** Loads the dates in a new tab on a slow phone's connection. */
async function loadSlowly() {
  const tab = await open();
  const session = await slowNetwork(tab);
  const bytes = { sent: 0, unpacked: 0 };
  // Listens before the workspace opens, so all that it loads is counted, both as sent over the
  // network and as unpacked.
  session.on('Network.dataReceived', ({ encodedDataLength, dataLength }) => {
    bytes.sent += encodedDataLength;
    bytes.unpacked += dataLength;
  });
  const start = performance.now();
  await tab.evaluate(() => window.people.openWorkspace());
  // Waits for the full number of dates, not just for the first of them, so the seed must give each
  // person exactly one.
  await tab.waitForFunction((all) => window.people.dates()?.events.length === all, people);
  report('first list of dates on a slow connection', ms(performance.now() - start));
  // Comes after the time is reported and before the bytes are, so that people and reminders count
  // for the size but not for the first list.
  await tab.evaluate(async () => {
    const { contacts, reminders, userId } = window.people;
    await Promise.all([contacts.read(userId()), reminders.read(userId())]);
  });
  // The values keep the order in which the object was written: sent, then unpacked. 2,340,000
  // bytes become 2.3.
  const [sent, unpacked] = Object.values(bytes).map((count) => (count / 1e6).toFixed(1));
  report('dates, people and reminders', `${sent} MB, unpacked ${unpacked} MB`);
  await tab.context().close();
}
await loadSlowly();

const page = await open();
/**
 * All steps run inside one call in the page, so no figure includes a trip between Node and the
 * browser. They build on each other: the workspace opened first supplies the dates that later
 * steps watch, and the list of people supplies the ids.
 */
const timings = await page.evaluate(async () => {
  const { userId, openWorkspace, dates, contacts, subscribeToContacts, ...store } = window.people;
  const { getDocsFromServer, limit, mine } = window.cloud;
  const figures: Record<string, number> = {};
  // The time is divided by the rows: 300 rows in 6000 ms are noted as 20 ms.
  const measure = async (what: string, work: () => Promise<unknown>, rows = 1) => {
    const start = performance.now();
    await work();
    figures[what] = (performance.now() - start) / rows;
  };
  // Checks again and again on a timer, so the page can work in between. It has no time limit of
  // its own.
  const until = (isTrue: () => unknown) =>
    new Promise<void>((resolve) => {
      const timer = setInterval(() => {
        if (!isTrue()) return;
        clearInterval(timer);
        resolve();
      });
    });
  const uid = userId();

  await measure('first list of dates', () => {
    openWorkspace();
    return until(() => !dates()?.loading);
  });
  await measure('then people and reminders in the background', async () => {
    await contacts.read(uid);
    await store.reminders.read(uid);
  });
  // The subscription replaces this list at each update, so later steps see the current people.
  let list: { name: string; id: string }[] = [];
  await measure('list of people when its screen opens', async () => {
    subscribeToContacts(uid, (people) => {
      list = people;
    });
    await until(() => list.length);
  });
  // Fixed before Ann Lee and the imported rows exist, so the last step moves only the people
  // listed now to the trash.
  const ids = list.map(({ id }) => id);
  const [person = ''] = ids;
  // Keeps the promise of the edit, so that the screen and the saving are timed apart. The second
  // figure is only what remains after the edit has been shown.
  let saved: Promise<unknown> | undefined;
  await measure('one edit, until people and dates show it', () => {
    saved = store.updateContactWithSync(uid, person, { name: 'Mia Hill' });
    const isShown = (all: { name?: string }[] = []) => all.some(({ name }) => name === 'Mia Hill');
    return until(() => isShown(list) && isShown(dates()?.events));
  });
  await measure('and until it is saved', async () => saved);
  await measure('a new person, saved and read back', () =>
    store.createContactWithSync(uid, { name: 'Ann Lee', eventDate: '1990-05-12' }),
  );
  await measure('one more tag for all', () =>
    store.bulkUpdateContactTags(uid, list, ['Friends'], 'append'),
  );
  await measure('all dates a year on', () => store.bulkShiftContactEventYear(uid, list, 1));
  // Responses come in order, so this waits for the updates that are still on their way.
  const catchUp = () => getDocsFromServer(mine('emailLogs', limit(1)));
  const imported = 300;
  // Saves row by row, each after the one before is done.
  const importAll = async () => {
    for (let row = 0; row < imported; row++) {
      await store.createContactWithSync(uid, { name: `Row ${row}`, eventDate: '1990-05-12' });
    }
  };
  // Not timed. Without it, updates left over from the changes to all people would slow down the
  // import and count as its time.
  await catchUp();
  await measure(
    `an import of ${imported} people, per row`,
    () => store.withFewerUpdates(imported, importAll),
    imported,
  );
  await catchUp();
  await measure('all to the trash', () => store.bulkDeleteContacts(uid, ids));
  return figures;
});
for (const [what, time] of Object.entries(timings)) report(what, ms(time));
await browser.close();
await server.stop();
