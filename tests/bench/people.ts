// How the workspace performs with 5,000 people: node tests/bench/people.ts

import { chromium } from '@playwright/test';
import { newEmail } from '../accounts.ts';
import { bundle } from '../bundle.ts';
import { findChromium } from '../chromium.ts';
import { openCloudTab } from '../cloud/tab.ts';
import { startServer } from '../server.ts';

const people = Number(process.argv[2] ?? 5000);
const server = await startServer(Number(process.env.PORT ?? 5490));
const browser = await chromium.launch({ executablePath: findChromium() });
const { script } = await bundle(new URL('../people/page.ts', import.meta.url));
const email = newEmail();

const open = async () => openCloudTab(await browser.newContext(), server.url, script, email);

const report = (figures: Record<string, number>) => {
  for (const [what, time] of Object.entries(figures)) {
    console.log(`${what.padEnd(52)}${Math.round(time)} ms`);
  }
};

console.log(`${people} people`);
const first = await open();
await first.evaluate((count) => window.people.seed(count), people);

/** Loads the dates in a new tab on a slow phone's connection (1.6 Mbit/s, 150 ms). */
async function loadSlowly() {
  const tab = await open();
  const session = await tab.context().newCDPSession(tab);
  const bytes = { sent: 0, unpacked: 0 };
  session.on('Network.dataReceived', ({ encodedDataLength, dataLength }) => {
    bytes.sent += encodedDataLength;
    bytes.unpacked += dataLength;
  });
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 90_000,
  });
  const start = performance.now();
  await tab.evaluate(() => window.people.openWorkspace());
  await tab.waitForFunction((all) => window.people.dates()?.events.length === all, people);
  report({ 'first list of dates on a slow connection': performance.now() - start });
  await tab.evaluate(async () => {
    const { contacts, reminders, userId } = window.people;
    await Promise.all([contacts.read(userId()), reminders.read(userId())]);
  });
  const [sent, unpacked] = Object.values(bytes).map((count) => (count / 1e6).toFixed(1));
  console.log(`${'dates, people and reminders'.padEnd(52)}${sent} MB, unpacked ${unpacked} MB`);
  await tab.context().close();
}
await loadSlowly();

const page = await open();
report(
  await page.evaluate(async () => {
    const { userId, openWorkspace, dates, contacts, subscribeToContacts, ...store } = window.people;
    const figures: Record<string, number> = {};
    const measure = async (what: string, work: () => Promise<unknown>) => {
      const start = performance.now();
      await work();
      figures[what] = performance.now() - start;
    };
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
    let list: { name: string; id: string }[] = [];
    await measure('list of people when its screen opens', async () => {
      subscribeToContacts(uid, (people) => {
        list = people;
      });
      await until(() => list.length);
    });
    const ids = list.map(({ id }) => id);
    const [person = ''] = ids;
    let saved: Promise<unknown> | undefined;
    await measure('one edit, until people and dates show it', () => {
      saved = store.updateContactWithSync(uid, person, { name: 'Mia Hill' });
      const isShown = (all: { name?: string }[] = []) =>
        all.some(({ name }) => name === 'Mia Hill');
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
    await measure('all to the trash', () => store.bulkDeleteContacts(uid, ids));
    return figures;
  }),
);
await browser.close();
await server.stop();
