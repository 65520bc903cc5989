// Benchmarks the document database with 100,000 documents, and the checks that take too long for
// the tests. Takes two and a half minutes:
// npx vite build -l warn && npx node tests/bench/documents.ts

import { setTimeout as wait } from 'node:timers/promises';
import { chromium, type Page } from '@playwright/test';
import { openDatabase } from '../../backend/database/database.ts';
import { openDocuments } from '../../backend/documents/documents.ts';
import { buildCloudScript, openCloudTab } from '../cloud/tab.ts';
import { newEmail } from '../helpers/accounts.ts';
import { findChromium } from '../helpers/chromium.ts';
import { median, ms, percentile, report, timed } from '../helpers/measure.ts';
import { findPort, startServer } from '../helpers/server.ts';

const port = await findPort();
const accounts = 10_000;
const contactsEach = 10;

const spread = (times: number[]) =>
  `${ms(median(times))} median, ${ms(percentile(times, 95))} at the 95th percentile`;

/**
 * Writes 10,000 batches of ten people under ids such as 'contacts/42-7', then closes the database
 * so that the last figure is for opening a filled one. It uses perSecond, which is declared
 * further down; that works because fill first runs when the server starts, after all these
 * constants are set.
 */
async function fill(data: string) {
  const database = openDatabase(data);
  const documents = openDocuments(database, Date.now);
  const time = await timed(() => {
    for (let account = 0; account < accounts; account++) {
      const batch = documents.batch();
      for (let contact = 0; contact < contactsEach; contact++) {
        batch.set(`contacts/${account}-${contact}`, {
          userId: `account-${account}`,
          name: `Person ${contact}`,
          eventDate: new Date(),
          eventType: 'Birthday',
          notes: 'Likes tea, long walks and letters that come on paper.',
          reminderDays: [0, 1, 7],
          status: 'active',
        });
      }
      batch.commit();
    }
  });
  report('documents written, in batches of 10, on disk', perSecond(accounts * contactsEach, time));
  database.close();
  report('database opened again', ms(await timed(() => openDatabase(data).close())));
}

/**
 * The time is in milliseconds: 100,000 documents in 20,000 ms are 5000 a second.
 */
const perSecond = (count: number, time: number) => `${Math.round((count / time) * 1000)} a second`;

/** Writes one contact at a time, each after the one before is confirmed. */
const writeInTurn = (page: Page, count: number) =>
  page.evaluate(async (writes) => {
    // This function runs in the browser, where Node's variables don't exist, so the count comes in
    // as an argument.
    const { auth, db, doc, setDoc } = window.cloud;
    const userId = auth.currentUser?.uid;
    const times: number[] = [];
    for (let write = 0; write < writes; write++) {
      // Wall-clock time, because another tab subtracts it from its own Date.now(). The times of
      // performance.now() start at zero in each page and can't be compared between tabs.
      const sentAt = Date.now();
      const start = performance.now();
      // Ten ids are used in turn, so 300 writes change the same ten documents and the reader's
      // list stays short.
      await setDoc(doc(db, `contacts/${userId}-${write % 10}`), { userId, sentAt });
      times.push(performance.now() - start);
    }
    return times;
  }, count);

/**
 * Starts all writes without waiting between them and returns the total time, not one time for
 * each. With sentAt at 0, the delays that the reader notes for them mean nothing, so the delays
 * have to be reported before this runs. After it, only their number is used.
 */
const writeAtOnce = (page: Page, count: number) =>
  page.evaluate(async (writes) => {
    const { auth, db, doc, setDoc } = window.cloud;
    const userId = auth.currentUser?.uid;
    const start = performance.now();
    const all = Array.from({ length: writes }, (_, write) =>
      setDoc(doc(db, `contacts/${userId}-${write % 10}`), { userId, sentAt: 0 }),
    );
    await Promise.all(all);
    return performance.now() - start;
  }, count);

/**
 * Asks the server each time; an answer from the browser's own cache would say nothing about the
 * database.
 */
const query = (page: Page, count: number) =>
  page.evaluate(async (queries) => {
    const { getDocsFromServer, mine } = window.cloud;
    const times: number[] = [];
    for (let run = 0; run < queries; run++) {
      const start = performance.now();
      await getDocsFromServer(mine('contacts'));
      times.push(performance.now() - start);
    }
    return times;
  }, count);

/** Records the latency of each change until the browser sees it. */
const startCollecting = (page: Page) =>
  page.evaluate(() => {
    const { mine, onSnapshot } = window.cloud;
    const delays: number[] = [];
    // The first snapshot reports documents that already exist as changes too, so the list can
    // start with entries that aren't fresh writes.
    onSnapshot(mine('contacts'), (snapshot) => {
      for (const { doc } of snapshot.docChanges()) delays.push(Date.now() - doc.get('sentAt'));
    });
    // The window holds the same array that the listener goes on filling, so collected() gets the
    // newest state each time.
    Object.assign(window, { delays });
  });

/**
 * Returns a copy from the browser, empty if nothing has started collecting there.
 */
const collected = (page: Page): Promise<number[]> =>
  page.evaluate(() => ('delays' in window && Array.isArray(window.delays) ? window.delays : []));

/**
 * Waits until the reader has more entries than the known number. It looks every 50 ms, so a result
 * can be about that much too long, and it gives up after 30 seconds.
 */
async function untilNext(page: Page, known: number) {
  const limit = Date.now() + 30_000;
  while ((await collected(page)).length <= known) {
    if (Date.now() > limit) throw new Error('The change never arrived.');
    await wait(50);
  }
}

const server = await startServer(port, { fill });
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  report('server restarted after a crash', ms(await timed(() => server.crashAndRestart())));
  const script = await buildCloudScript();
  const email = newEmail();
  // Each tab has a browser context of its own and shares no storage with the other, but both use
  // the same email. A change by the writer can therefore reach the reader only through the server.
  const open = async () => openCloudTab(await browser.newContext(), server.url, script, email);
  const [writer, reader] = [await open(), await open()];

  await startCollecting(reader);
  // Twenty writes to warm up. Their delays are counted in known and cut off from the figures
  // below.
  await writeInTurn(writer, 20);
  const known = (await collected(reader)).length;
  report('write, confirmed', spread(await writeInTurn(writer, 300)));
  report('change shown in another browser', spread((await collected(reader)).slice(known)));
  report("one account's query", spread(await query(writer, 100)));
  report('writes of one browser', perSecond(2000, await writeAtOnce(writer, 2000)));

  // Late changes from the 2000 writes must arrive before the count is taken; otherwise one of them
  // would pass for the change after the crash.
  await wait(1000);
  let before = (await collected(reader)).length;
  await server.crashAndRestart();
  // The clock starts before the write, so the figure includes the time the writer itself needs to
  // get through again. The reader's tab isn't reloaded or touched.
  const recovery = timed(() => untilNext(reader, before));
  await writeInTurn(writer, 1);
  report('open tab live again after a crash, by itself', ms(await recovery));

  before = (await collected(reader)).length;
  await wait(100_000);
  await writeInTurn(writer, 1);
  // Here the write is already confirmed when the clock starts, so this is only what the reader
  // needs beyond that, and close to zero if the change is there by then.
  report('change shown after 100 s of silence', ms(await timed(() => untilNext(reader, before))));
} finally {
  await browser.close();
  await server.stop();
}
