/*
 * Runs the document service behind a real HTTP server and checks both what it answers and what it
 * stores. Each test starts its own server on an in-memory database, then sends single commits or
 * opens streams, while the documents object serves to prepare and inspect data directly. Stream
 * output is compared as text, after a short wait for the server to act.
 */
import { once } from 'node:events';
import { createServer, request } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { callerOf } from '../../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../../database/database.ts';
import { answerWith } from '../../web/server.ts';
import { openDocuments } from '../documents.ts';
import { limits } from '../limits.ts';
import { type Data, type Plain, toFields } from '../plain.ts';
import { serveDocuments } from './serve.ts';

// These tests speak the wire protocol by hand, to send what the SDK never would.

const database = 'projects/p/databases/(default)';
const root = `${database}/documents`;

// Some tests replace console.error or the backlog limit, which must not carry over into the next
// test.
afterEach(() => vi.restoreAllMocks());

/** A server on which every token is its own uid. */
async function start() {
  const sqlite = openMemoryDatabase();
  const documents = openDocuments(sqlite, Date.now);
  const live = serveDocuments({ documents, callerOf });
  // Port 0 makes the system pick a free port, which the origin below reads back.
  const server = createServer(answerWith([live.handle], [])).listen(0, '127.0.0.1');
  await once(server, 'listening');
  onTestFinished(() => {
    live.close();
    // Streams that are still open would keep the server from closing.
    server.close().closeAllConnections();
  });
  const origin = `http://127.0.0.1:${Object(server.address()).port}`;

  /** The status that a commit ends with. */
  async function commit(writes: object[], uid = 'ada'): Promise<string> {
    // An empty uid sends no authorization header, which stands for a visitor who isn't signed in.
    const response = await fetch(`${origin}/v1/${root}:commit`, {
      method: 'POST',
      headers: uid ? { Authorization: `Bearer ${uid}` } : {},
      body: JSON.stringify({ writes }),
    });
    return Object(await response.json()).error?.status ?? 'OK';
  }

  // Opens a channel with its first messages in the same request. An object is sent as JSON and a
  // string as it stands, so that a test can send broken JSON. The client name tells one device
  // from another.
  async function openStream(
    kind: 'Listen' | 'Write',
    messages: (object | string)[],
    client = 'one',
  ) {
    const path = `${origin}/google.firestore.v1.Firestore/${kind}/channel?database=${client}`;
    const body = new URLSearchParams({ headers: 'Authorization:Bearer ada\r\n' });
    for (const [index, sent] of messages.entries()) {
      body.append(`req${index}___data__`, typeof sent === 'string' ? sent : JSON.stringify(sent));
    }
    // The opening answer holds the session id after "c"; later requests need it to reach the same
    // stream.
    const opened = await (await fetch(path, { method: 'POST', body })).text();
    const url = `${path}&SID=${/"c","(.+?)"/.exec(opened)?.[1]}`;
    /** Everything that the server has sent so far, as text. */
    const read = async () => {
      await wait(50);
      // Acknowledging only message 0 makes repeated reads start from the beginning. With CI=1 the
      // response ends, so its text can be awaited.
      return (await fetch(`${url}&AID=0&CI=1`)).text();
    };
    return { url, read };
  }

  return { sqlite, origin, documents, commit, openStream };
}

/**
 * The document belongs to ada, the default user of commit(), so that a refusal comes from the
 * fields under test and not from ownership.
 */
const contact = (fields: object, id = '1') => ({
  update: { name: `${root}/contacts/${id}`, fields: { userId: { stringValue: 'ada' }, ...fields } },
});
/**
 * nested(3) is { in: { in: 1 } }. In a field of its own, the innermost value of nested(20) sits at
 * level 20, the deepest allowed, and that of nested(21) is one too deep.
 */
const nested = (depth: number): Plain => (depth > 1 ? { in: nested(depth - 1) } : 1);
const text = (length: number) => ({ text: { stringValue: 'x'.repeat(length) } });
const transformed = (transform: object) => ({ ...contact({}), updateTransforms: [transform] });
const one = { integerValue: '1' };

// The sizes lie just past their limits: 1,050,000 characters against 1,048,576 bytes for a
// document, and eleven writes of 1,000,000 against 10,485,760 bytes for a request. In the last
// case the request is small, but a hundred further writes each touch the large document before and
// after, far beyond 20 MiB. In the unclosed path, the backslash escapes the closing backtick.
test.each<[string, object[]]>([
  ['a value of two types', [contact({ a: { bytesValue: 'Hello', stringValue: 'Forged' } })]],
  ['a value of no type', [contact({ a: { arrayValue: { values: [{}] } } })]],
  ['a value that is not of its type', [contact({ a: { stringValue: { toString: 1 } } })]],
  ['an impossible time', [contact({ a: { timestampValue: '2026-13-45T00:00:00Z' } })]],
  ['two operations in one write', [{ ...contact({}), delete: `${root}/contacts/1` }]],
  [
    'two operations in one transform',
    [transformed({ fieldPath: 'a', increment: one, maximum: one })],
  ],
  ['an unclosed field path', [{ ...contact({}), updateMask: { fieldPaths: ['`a\\`'] } }]],
  ['a reserved field name', [transformed({ fieldPath: 'a.toString', increment: one })]],
  ['a document of 21 levels', [contact(toFields({ deep: nested(21) }))]],
  ['a document above 1 MiB', [contact(text(1_050_000))]],
  ['a request above 10 MiB', Array(11).fill(contact(text(1_000_000)))],
  [
    'a batch that rewrites a large document again and again',
    [contact(text(1_000_000)), ...Array(100).fill({ ...contact({}), updateMask: {} })],
  ],
])('%s is rejected', async (_, writes) => {
  const logged = vi.spyOn(console, 'error');
  const { commit, documents } = await start();
  expect(await commit(writes)).toBe('INVALID_ARGUMENT');
  // The first write of a batch may be fine by itself, so this also shows that nothing of a
  // rejected batch stays.
  expect(documents.list('contacts')).toEqual([]);
  // A client's mistake is not to be logged as a server error.
  expect(logged).not.toHaveBeenCalled();
});

test('what is just within the limits is stored, and a large array union takes no time', async () => {
  const { commit, documents } = await start();
  // The text, the nesting and the escaped string together stay below 1,048,576 bytes. The 400
  // brackets inside the string must not count as nesting.
  expect(
    await commit([
      contact({
        ...text(1_040_000),
        ...toFields({ deep: nested(20), brackets: '"[{\\'.repeat(200) }),
      }),
    ]),
  ).toBe('OK');
  // The remainder leaves 20,000 distinct numbers among 30,000. The integer 1 added to the union
  // equals the double 1, so it adds no element.
  const values = Array.from({ length: 30_000 }, (_, index) => ({ doubleValue: index % 20_000 }));
  const union = { fieldPath: 'all', appendMissingElements: { values: [...values, one] } };
  // CPU time, in microseconds, is measured because a busy machine would stretch the clock time.
  // The server runs on this same thread, so its work is included.
  const before = process.threadCpuUsage();
  expect(await commit([transformed(union)])).toBe('OK');
  expect(process.threadCpuUsage(before).user).toBeLessThan(5_000_000);
  expect(documents.get('contacts/1')?.all).toHaveLength(20_000);
});

test('bytes do not pass for the string that they spell', async () => {
  const { commit, documents } = await start();
  // Writing through the documents object sets up a tag that ada's own commit then tries to replace
  // with bytes of the same spelling.
  documents.batch().set('users/ada', { adminTag: 'risk' }).commit();
  const update = { name: `${root}/users/ada`, fields: { adminTag: { bytesValue: 'risk' } } };
  expect(await commit([{ update }])).toBe('PERMISSION_DENIED');
});

test('a precondition tells only those who may read a document whether it exists', async () => {
  const { commit, documents } = await start();
  documents.batch().set('users/bob', {}).commit();
  // Both probes carry a precondition that fails: bob exists and eve does not. Others must get the
  // same refusal for both, or the answer would reveal which one exists.
  const probe = (path: string, exists: boolean, uid: string) =>
    commit([{ update: { name: `${root}/${path}` }, currentDocument: { exists } }], uid);
  for (const uid of ['', 'ada']) {
    expect(await probe('users/bob', false, uid)).toBe('PERMISSION_DENIED');
    expect(await probe('users/eve', true, uid)).toBe('PERMISSION_DENIED');
  }
  expect(await probe('users/bob', false, 'bob')).toBe('ALREADY_EXISTS');
  expect(await probe('users/eve', true, 'eve')).toBe('NOT_FOUND');
});

// Each applied batch adds 1 to saves, so the counter shows whether a repeated batch ran again.
test('a batch whose answer was lost is told from a new one that says the same', async () => {
  const { documents, openStream } = await start();
  const batch = (drink: string) => {
    const update = { name: `${root}/users/ada`, fields: toFields({ drink }) };
    const updateTransforms = [{ fieldPath: 'saves', increment: one }];
    return { writes: [{ update, updateMask: { fieldPaths: ['drink'] }, updateTransforms }] };
  };
  const save = (drinks: string[], client?: string) =>
    openStream('Write', [{ database }, ...drinks.map(batch)], client);
  const stored = () => documents.get('users/ada');
  const lost = await save(['tea']);
  await save(['coffee'], 'another device');
  // The first device repeats its batch as if the answer had been lost. It must not overwrite the
  // coffee saved since, and it gets the first answer again.
  const again = await save(['tea']);
  expect(stored()).toEqual({ drink: 'coffee', saves: 2 });
  expect(await again.read()).toBe(await lost.read());

  // Here tea is a repeat and only juice is new, which brings saves to 3. Sending both once more
  // changes nothing.
  await save(['tea', 'juice']);
  const { url } = await save(['tea', 'juice']);
  expect(stored()).toEqual({ drink: 'juice', saves: 3 });
  // Once the answers are acknowledged, the same juice batch counts as a new one and raises saves
  // to 4.
  await fetch(`${url}&AID=3`, { method: 'POST' });
  await fetch(`${url}&TYPE=terminate`, { method: 'POST' });
  await save(['juice']);
  expect(stored()).toEqual({ drink: 'juice', saves: 4 });
});

/**
 * The value is passed in wire format, so that a test can also query with a type that doesn't fit
 * the field.
 */
const listenTo = (collectionId: string, fieldPath: string, value: object, targetId = 2) => {
  const where = { fieldFilter: { field: { fieldPath }, op: 'EQUAL', value } };
  const structuredQuery = { from: [{ collectionId }], where };
  return { database, addTarget: { targetId, query: { parent: root, structuredQuery } } };
};

// The first query asks with bytes and must be refused, while the second is allowed. Changing and
// deleting the documents of both people then shows that ada hears of her own only.
test("a live query never names somebody else's documents", async () => {
  const { documents, openStream } = await start();
  const save = (more: Data) =>
    documents
      .batch()
      .set('contacts/bob', { userId: 'bob', ...more })
      .set('referrals/bob', { referrerId: 'bob', ...more })
      .set('referrals/ada', { referrerId: 'ada', ...more })
      .commit();
  save({});
  const { read } = await openStream('Listen', [
    listenTo('contacts', 'userId', { bytesValue: 'ada' }),
    listenTo('referrals', 'referrerId', { stringValue: 'ada' }, 4),
  ]);
  await read();
  save({ joined: 1 });
  documents.batch().delete('referrals/bob').delete('referrals/ada').commit();
  const heard = await read();
  expect(heard).toMatch(/insufficient permissions.*joined.*documentDelete/);
  expect(heard).not.toContain('bob');
});

test('a full disk is reported as unavailable, so that the SDK keeps the write', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { sqlite, commit, openStream } = await start();
  const writes = [contact(text(500_000))];
  // SQLite doesn't set this below the current size, so the database just can't grow, and 500,000
  // characters need new pages.
  sqlite.exec('PRAGMA max_page_count = 1');
  expect(await (await openStream('Write', [{ writes }])).read()).toContain('"UNAVAILABLE"');
  expect(String(logged.mock.calls)).toContain('disk is full');
  sqlite.exec('PRAGMA max_page_count = 100000');
  // The same write succeeds once there is room, so keeping it was right.
  expect(await commit(writes)).toBe('OK');
});

test('a good batch is never blamed for its neighbours or for a broken connection', async () => {
  const { documents, openStream } = await start();
  // A batch carries 4 MB, so three make 12 MB. Two are to be committed and answered, and the
  // stream then closes without an error that the SDK would pin on a batch.
  const batch = (id: number) => ({ writes: Array(4).fill(contact(text(1_000_000), `${id}`)) });
  const packed = await (await openStream('Write', [batch(1), batch(2), batch(3)])).read();
  expect(packed).toMatch(/commitTime.*commitTime.*"close"/);
  expect(packed).not.toContain('error');
  expect(documents.list('contacts')).toHaveLength(2);

  // The good batch is answered first; the error for the broken JSON comes only after that answer
  // is acknowledged.
  const beforeBad = await openStream('Write', [{ writes: [contact({})] }, '{"writes":']);
  expect(await beforeBad.read()).toContain('commitTime');
  const afterGood = await fetch(`${beforeBad.url}&AID=1&CI=1`);
  expect(await afterGood.text()).toContain('INVALID_ARGUMENT');

  const { url, read } = await openStream('Write', [{ database }]);
  const upload = request(url, { method: 'POST' }).on('error', () => {});
  // The upload breaks off after an opening brace. Half a message from a lost connection must not
  // be taken for a malformed one.
  upload.write('ofs=1&req0___data__=%7B');
  await wait(50);
  upload.destroy();
  expect(await read()).not.toContain('error');
});

// The last case has ten listeners that each send the same document of 1 MB, twice the lowered
// backlog of 5,000,000 characters. That session is dropped altogether, so reading it finds an
// unknown SID, while the other two cases end with a message.
test.each<[string, (object | string)[], RegExp]>([
  [
    'a deeply nested message',
    [`{"removeTarget":${'['.repeat(6000)}${']'.repeat(6000)}}`],
    /nested too deeply.*"close"/,
  ],
  ['a flood of empty messages', Array(20_000).fill('{}'), /INVALID_ARGUMENT.*"close"/],
  [
    'asking for more than the client fetches',
    Array.from({ length: 10 }, (_, id) =>
      listenTo('contacts', 'userId', { stringValue: 'ada' }, id),
    ),
    /^Unknown SID/,
  ],
])('%s ends that stream and no other', async (_, messages, ending) => {
  // A busy machine takes so long to fill the real one that the other stream looks abandoned.
  vi.spyOn(limits, 'backlog', 'get').mockReturnValue(5_000_000);
  const { commit, openStream } = await start();
  await commit([contact(text(1_000_000))]);
  // Opened first, so that it is there while the second stream fails.
  const other = await openStream('Listen', [listenTo('events', 'userId', { stringValue: 'ada' })]);
  const { url, read } = await openStream('Listen', messages);
  // A stream handles its requests in order, so this one returns after the first is done.
  await fetch(url, { method: 'POST' });
  expect(await read()).toMatch(ending);
  expect(await other.read()).toContain('CURRENT');
});

test('the open response is compressed, and delivers each change at once', async () => {
  const { commit, openStream } = await start();
  const { url } = await openStream('Listen', [
    listenTo('contacts', 'userId', { stringValue: 'ada' }),
  ]);
  // CI=0 keeps the response open, so the change has to arrive while the body is still being read.
  const { headers, body } = await fetch(`${url}&AID=0&CI=0`);
  expect(headers.get('content-encoding')).toBe('gzip');
  await commit([contact({ name: { stringValue: 'Eve' } })]);
  let heard = '';
  // If compression held the change back, this loop would wait until the test times out.
  for await (const part of body ?? []) {
    heard += Buffer.from(part);
    if (heard.includes('Eve')) break;
  }
  expect(heard).toContain('Eve');
});

test('a client that leaves while its stream opens causes no error', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { origin } = await start();
  const listen = '/google.firestore.v1.Firestore/Listen/channel';
  const message = JSON.stringify({ database, removeTarget: 1 });
  const messages = Array.from({ length: 50 }, (_, n) => [`req${n}___data__`, message]);
  const options = { method: 'POST', headers: { 'Accept-Encoding': 'gzip' } };
  const opening = request(`${origin}${listen}`, options).on('error', () => {});
  // The client hangs up as soon as its request is sent, while the server may still be working
  // through the fifty messages.
  opening.end(String(new URLSearchParams(messages)), () => opening.destroy());
  // Leaves time for a late error to reach the log.
  await wait(100);
  expect(logged).not.toHaveBeenCalled();
});
