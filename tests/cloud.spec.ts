/*
 * Checks how the client's live queries and writes behave when several browsers, lost connections
 * and a crashing server are involved. The code inside evaluate runs in the page against
 * `window.cloud` and gets only serialized arguments. Live queries put their latest result into
 * `views` there, which viewOf reads from outside. Results arrive at their own pace, so the tests
 * poll a view until it matches. What it must match comes from the server's stored documents, a
 * fresh browser or a known count.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './cloud/fixtures.ts';
import { openCloudTab, reconnect } from './cloud/tab.ts';
import { newEmail } from './helpers/accounts.ts';
import { storedDocuments } from './helpers/backend.ts';

const viewOf = (page: Page, name: string) => page.evaluate((key) => window.cloud.views[key], name);

/**
 * A view that is still missing, or that holds an error code instead of a result, counts as having
 * no documents, so polling can go on.
 */
const idsIn = async (page: Page, name: string) =>
  Object.keys(Object(await viewOf(page, name)).documents ?? {});

const watchContacts = (page: Page) =>
  page.evaluate(() => {
    const { watch, mine, orderBy, limit } = window.cloud;
    watch('all', mine('contacts'));
    // The limit makes this the harder query: when one of the four leaves, the client has to bring
    // in a document that it didn't show before.
    watch('newest', mine('contacts', orderBy('rank', 'desc'), limit(4)));
  });

/** Writes, updates and deletes the same documents as the other browsers, in any order. */
const writeAtRandom = (page: Page, rounds: number) =>
  page.evaluate(async (count) => {
    const { auth, db, doc, setDoc, updateDoc, deleteDoc, increment } = window.cloud;
    const userId = auth.currentUser?.uid;
    for (let round = 0; round < count; round++) {
      // With just 15 identifiers for each user, the browsers keep hitting the same documents.
      const contact = doc(db, 'contacts', `${userId}-${Math.floor(Math.random() * 15)}`);
      const rank = Math.random();
      // The remainder picks the kind of change: round 3 sets, round 4 updates, round 5 deletes. An
      // update is refused when another browser has deleted the document, which is expected here
      // and therefore ignored.
      const change = [
        () => setDoc(contact, { userId, rank, status: 'deleted' }),
        () => updateDoc(contact, { rank }).catch(() => {}),
        () => deleteDoc(contact),
      ][round % 3];
      // The counter goes up once a round whatever becomes of the change beside it, and the next
      // round waits for both.
      await Promise.all([
        change?.(),
        setDoc(doc(db, `users/${userId}`), { writes: increment(1) }, { merge: true }),
      ]);
    }
  }, rounds);

test('three browsers that change the same documents end up with the same', async ({
  openBrowser,
  request,
}) => {
  const email = newEmail();
  const first = await openBrowser(email);
  const pages = [first, await openBrowser(email), await openBrowser(email)];
  // The queries start before the writes, so they have to follow the changes instead of reading
  // only the final state.
  await Promise.all(pages.map(watchContacts));
  await Promise.all(pages.map((page) => writeAtRandom(page, 30)));

  const userId = await first.evaluate(() => window.cloud.auth.currentUser?.uid);
  const stored = await storedDocuments(request, 'contacts');
  const expected = stored.filter(({ data }) => data.userId === userId);
  // The expected top four are worked out here from the stored documents, independently of the
  // client's own sorting and limit.
  const newest = expected.toSorted((a, b) => Number(b.data.rank) - Number(a.data.rank)).slice(0, 4);
  const toView = (documents: typeof stored) => ({
    documents: Object.fromEntries(documents.map(({ id, data }) => [id, data])),
    pending: false,
  });
  for (const page of pages) {
    // The comparison includes `pending`, so a view that matches only through unconfirmed local
    // writes doesn't pass.
    await expect.poll(() => viewOf(page, 'all')).toEqual(toView(expected));
    await expect.poll(() => viewOf(page, 'newest')).toEqual(toView(newest));
  }
  const writes = await first.evaluate(async () => {
    const { auth, db, doc, getDoc } = window.cloud;
    return (await getDoc(doc(db, `users/${auth.currentUser?.uid}`))).get('writes');
  });
  // Three browsers with 30 rounds each give 90. A lost increment would leave less, and one applied
  // twice would give more.
  expect(writes).toBe(90);
});

test('a crash loses no confirmed write, and open tabs catch up', async ({
  openBrowser,
  server,
}) => {
  const email = newEmail();
  const [page, other] = [await openBrowser(email), await openBrowser(email)];
  await watchContacts(page);
  await watchContacts(other);
  // The promise is kept and not awaited, so that the batches are still being sent while the server
  // goes down.
  const burst = page.evaluate(async () => {
    const { auth, db, doc, writeBatch } = window.cloud;
    const userId = auth.currentUser?.uid;
    for (let pair = 0; pair < 60; pair++) {
      const batch = writeBatch(db);
      // Both halves of a pair are committed in one batch, so they must be saved together or not at
      // all.
      for (const half of ['a', 'b']) {
        batch.set(doc(db, `contacts/${userId}-${pair}${half}`), { userId, rank: pair });
      }
      await batch.commit();
    }
  });
  // Gives the first batches time to get through, so that the crash can fall between commits.
  await new Promise((resolve) => setTimeout(resolve, 200));
  await server.crashAndRestart();
  await Promise.all([page, other].map(reconnect));
  await burst;

  // A new browser holds nothing from before the crash, so its view shows what the server kept: 60
  // pairs, which are 120 documents. The older tabs must then agree with it.
  const fresh = await openBrowser(email);
  await watchContacts(fresh);
  await expect.poll(() => idsIn(fresh, 'all')).toHaveLength(120);
  const expected = await viewOf(fresh, 'all');
  for (const open of [page, other]) {
    await expect.poll(() => viewOf(open, 'all')).toEqual(expected);
  }
});

test('a write that is sent again, because its answer was lost, is not saved again', async ({
  openBrowser,
}) => {
  const email = newEmail();
  const [page, other] = [await openBrowser(email), await openBrowser(email)];
  const save = (tab: Page, drink: string) =>
    tab.evaluate((text) => {
      const { auth, db, doc, increment, setDoc } = window.cloud;
      const user = doc(db, `users/${auth.currentUser?.uid}`);
      return setDoc(user, { drink: text, saves: increment(1) }, { merge: true });
    }, drink);
  const stored = () =>
    other.evaluate(async () => {
      const { auth, db, doc, getDoc } = window.cloud;
      return (await getDoc(doc(db, `users/${auth.currentUser?.uid}`))).data();
    });

  // Only the requests that carry answers match this pattern. The writes themselves still reach the
  // server, but the page doesn't learn of it.
  const answers = '**/Write/channel?*TYPE=xmlhttp*';
  await page.route(answers, (route) => route.abort());
  // This promise can't settle until an answer arrives, so awaiting it here would block the test.
  const saved = save(page, 'tea');
  await expect.poll(stored).toMatchObject({ drink: 'tea', saves: 1 });
  // A later save from the other browser makes a repetition visible, since it would bring back the
  // older drink.
  await save(other, 'coffee');
  await page.unroute(answers);
  await reconnect(page);
  await saved;
  // If the repeated write had been applied again, this would read tea and 3.
  expect(await stored()).toMatchObject({ drink: 'coffee', saves: 2 });

  // It has its answer now, so this is a new save, even on a new stream.
  await reconnect(page);
  await save(page, 'tea');
  expect(await stored()).toMatchObject({ drink: 'tea', saves: 3 });
});

test('a document that came and went while the live query was down is not shown for good', async ({
  openBrowser,
}) => {
  const email = newEmail();
  const [page, other] = [await openBrowser(email), await openBrowser(email)];
  const nothing = { documents: {}, pending: false };
  await watchContacts(page);
  await expect.poll(() => viewOf(page, 'all')).toEqual(nothing);

  const liveQueries = '**/Listen/channel?**';
  // Going offline ends the live query that is already open, because the route only catches new
  // requests. Once the page is online again, writes get through while the query can't be resumed.
  await page.context().setOffline(true);
  await page.route(liveQueries, (route) => route.abort());
  await page.context().setOffline(false);
  const id = await page.evaluate(async () => {
    const { addDoc, auth, collection, db } = window.cloud;
    const person = { userId: auth.currentUser?.uid, status: 'deleted' };
    return (await addDoc(collection(db, 'contacts'), person)).id;
  });
  // The page shows its own confirmed document although the query is down. Having never seen it
  // through the query, it must still learn later that it is gone.
  expect(await idsIn(page, 'all')).toEqual([id]);
  await other.evaluate(async (contact) => {
    const { db, deleteDoc, doc } = window.cloud;
    await deleteDoc(doc(db, 'contacts', contact));
  }, id);
  await page.unroute(liveQueries);
  await reconnect(page);
  await expect.poll(() => viewOf(page, 'all')).toEqual(nothing);
});

test('ten tabs of one browser all read and write', async ({ browser, baseURL, cloudScript }) => {
  test.slow(); // A busy machine needs a while to open them.
  const context = await browser.newContext();
  const email = newEmail();
  // The first tab is awaited alone because it creates the account. The other nine share its
  // context and find the login already there.
  const first = await openCloudTab(context, baseURL, cloudScript, email);
  const others = Array.from({ length: 9 }, () =>
    openCloudTab(context, baseURL, cloudScript, email),
  );
  const tabs = [first, ...(await Promise.all(others))];
  await Promise.all(tabs.map(watchContacts));
  await Promise.all(
    tabs.map((tab, index) =>
      tab.evaluate(async (rank) => {
        const { addDoc, auth, collection, db } = window.cloud;
        await addDoc(collection(db, 'contacts'), { userId: auth.currentUser?.uid, rank });
      }, index),
    ),
  );
  for (const tab of tabs) {
    // Each tab adds one document, so each of the ten must end up seeing ten.
    await expect.poll(() => idsIn(tab, 'all')).toHaveLength(10);
  }
  // The test made this context itself, so the openBrowser fixture doesn't know it and can't close
  // it.
  await context.close();
});

test('a refused write leaves those around it alone', async ({ openBrowser }) => {
  const page = await openBrowser();
  const outcome = await page.evaluate(async () => {
    const { auth, db, doc, getDoc, increment, setDoc } = window.cloud;
    const userId = auth.currentUser?.uid;
    const profile = doc(db, `users/${userId}`);
    const count = () => setDoc(profile, { visits: increment(1) }, { merge: true });
    // The three writes start without waiting for each other, so the refused one stands between two
    // good ones. allSettled keeps its rejection from hiding the other outcomes.
    const results = await Promise.allSettled([
      count(),
      setDoc(profile, { adminTag: 'vip' }, { merge: true }),
      count(),
    ]);
    return [...results.map(({ status }) => status), (await getDoc(profile)).data()];
  });
  // Both increments count, and the refused field is absent from what is read back.
  expect(outcome).toEqual(['fulfilled', 'rejected', 'fulfilled', { visits: 2 }]);
});

test("nobody gets at another account's documents", async ({ openBrowser }) => {
  const owner = await openBrowser();
  const userId = await owner.evaluate(async () => {
    const { auth, db, doc, setDoc } = window.cloud;
    const uid = auth.currentUser?.uid ?? '';
    await setDoc(doc(db, `contacts/${uid}`), { userId: uid, name: 'Eve' });
    await setDoc(doc(db, `users/${uid}/greetings/1`), { text: 'All the best' });
    return uid;
  });
  const stranger = await openBrowser();
  const outcomes = await stranger.evaluate(async (uid) => {
    const cloud = window.cloud;
    const { auth, collection, db, doc, getDoc, getDocs, query, where, writeBatch } = cloud;
    const contact = doc(db, `contacts/${uid}`);
    const own = doc(db, `contacts/${auth.currentUser?.uid}`);
    const foreign = query(collection(db, 'contacts'), where('userId', '==', uid));
    const tries: Record<string, () => Promise<unknown>> = {
      get: () => getDoc(contact),
      query: () => getDocs(foreign),
      'query for all': () => getDocs(collection(db, 'contacts')),
      count: () => cloud.getCountFromServer(foreign),
      // A listener reports by callbacks, so it is wrapped in a promise that settles with the first
      // result or error.
      listener: () => new Promise((resolve, reject) => cloud.onSnapshot(foreign, resolve, reject)),
      update: () => cloud.updateDoc(contact, { name: 'Kim' }),
      transaction: () => cloud.runTransaction(db, (transaction) => transaction.get(contact)),
      // The batch joins a permitted write to a forbidden delete. It must fail as a whole, which is
      // why `own` is looked up afterwards and must not exist.
      batch: () =>
        writeBatch(db).set(own, { userId: auth.currentUser?.uid }).delete(contact).commit(),
      'identifier with slashes': () => getDoc(doc(db, 'users', `${uid}/greetings/1`)),
    };
    const codes: Record<string, string> = {};
    for (const [name, attempt] of Object.entries(tries)) {
      codes[name] = await attempt().then(
        () => 'allowed',
        ({ code }) => code,
      );
    }
    return { codes, own: (await getDoc(own)).exists() };
  }, userId);
  // As a set, equal codes collapse into one, so a single attempt with another outcome is enough to
  // fail this.
  expect(new Set(Object.values(outcomes.codes))).toEqual(new Set(['permission-denied']));
  expect(outcomes.own).toBe(false);
});

test('live queries end with the account, and its other browsers are logged out', async ({
  openBrowser,
}) => {
  const email = newEmail();
  const page = await openBrowser(email);
  const other = await openBrowser(email);
  await watchContacts(other);
  // The first result shows that the query is running before the account goes. Otherwise the error
  // could come from starting it too late.
  await expect.poll(() => viewOf(other, 'all')).toEqual({ documents: {}, pending: false });
  await page.evaluate(() => window.cloud.call('deleteSelfAccount'));
  // When the query ends with an error, its code replaces the documents in the view.
  await expect.poll(() => viewOf(other, 'all')).toBe('permission-denied');
  expect(await other.evaluate(() => window.cloud.auth.currentUser)).toBeNull();
});
