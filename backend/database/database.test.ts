import { chmodSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { beforeEach, expect, test } from 'vitest';
import { tempFolder } from '../../tests/helpers/tempFolder.ts';
import { openDocuments } from '../documents/documents.ts';
import { toFields } from '../documents/plain.ts';
import { openDatabase } from './database.ts';
import { migrations } from './migrations.ts';
import { rewriteIfDue } from './wipe.ts';

let folder: string;
let file: string;
beforeEach(() => {
  folder = tempFolder();
  file = join(folder, 'tivalune.db');
});

const contents = () =>
  readdirSync(folder).map((name) => readFileSync(join(folder, name), 'latin1'));

function change(sql: string) {
  const database = new DatabaseSync(file);
  database.exec(sql);
  database.close();
}

test('a folder from before migrations keeps its data, and loses what was deleted from it', () => {
  const person = JSON.stringify(toFields({ userId: 'ada', eventDateKey: '1990-05-12' }));
  const card = JSON.stringify(toFields({ contributorUids: ['ada', 'bob'] }));
  const greeting = JSON.stringify(toFields({ eventId: 'ann' }));
  const user = JSON.stringify(toFields({ slackIntegration: { channelName: '#team' } }));
  const log = (status: string, minute: number) =>
    JSON.stringify(
      toFields({
        ...{ status, to: 'ann@example.com', greetingId: status, shareId: 's' },
        sendReservationKey: 'ready-ann-1-2026-03-02',
        createdAt: new Date(Date.UTC(2026, 2, 1, 9, minute)),
      }),
    );
  change(`PRAGMA journal_mode = WAL; ${migrations[0]}
    INSERT INTO documents VALUES
      ('contacts/1', 'contacts', 'ada', '${person}', 1, 1),
      ('users/ada', 'users', NULL, '${user}', 1, 1),
      ('users/ada/greetings/1', 'users/ada/greetings', NULL, '${greeting}', 2, 2),
      ('contacts/2', 'contacts', 'ada', NULL, 0, 2),
      ('groupCards/1', 'groupCards', NULL, '${card}', 3, 3),
      ('groupCards/2', 'groupCards', NULL, '${'['.repeat(3000)}${']'.repeat(3000)}', 4, 4),
      ('events/1', 'events', 'ada', '${'a secret '.repeat(9000)}', 5, 5),
      ('events/ann-1', 'events', 'ada', '{}', 6, 6),
      ('emailLogs/1', 'emailLogs', 'ada', '${log('sent', 1)}', 7, 7),
      ('emailLogs/2', 'emailLogs', 'ada', '${log('failed', 2)}', 8, 8);
    DELETE FROM documents WHERE path = 'events/1';
    INSERT INTO accounts (uid, email, created_at, signed_in_at) VALUES ('ada', 'ada@example.com', 0, 0);
    INSERT INTO mails VALUES (1, 'ann@example.com', 'ada@example.com', '', '', '', ''),
      (2, 'deleted@example.com', NULL, 'a secret', '', '', '')`);
  openDatabase(folder).close();

  const database = openDatabase(folder);
  rewriteIfDue(database);
  expect(contents().join().includes('a secret')).toBe(false);
  const { get, list, store } = openDocuments(database, Date.now);
  expect(list('contacts', { userId: 'ada', eventDateKey: '1990-05-12' })).toHaveLength(1);
  expect(store.findBy({ collection: 'users/ada/greetings' }, 'eventId', 'ann')).toHaveLength(1);
  expect(get('users/ada')).toEqual({ slackIntegration: { channelName: 'team' } });
  const send = { to: 'ann@example.com', greetingId: 'sent', shareId: 's' };
  expect(get('events/ann-1')).toEqual({
    sends: { '2026-03-02': { status: 'sent', at: '2026-03-01T09:01:00.000Z', ...send } },
  });
  expect(store.findBy({ collection: 'groupCards' }, 'contributorUids', 'bob')).toHaveLength(1);
  expect(database.prepare('SELECT owner FROM mails').get()?.owner).toBe('ada');
  database.close();
});

test('a commit reaches the disk, so that a power cut loses nothing', () => {
  const database = openDatabase(folder);
  expect(database.prepare('PRAGMA synchronous').get()).toEqual({ synchronous: 2 });
  database.close();
});

test('a folder serves one server at a time', () => {
  const first = openDatabase(folder);
  expect(() => openDatabase(folder)).toThrow('in use by another server');
  first.close();
  openDatabase(folder).close();
});

const spoilers: [string, () => void][] = [
  ['from a newer Tivalune', () => change(`PRAGMA user_version = ${migrations.length + 1}`)],
  ['damaged', () => writeFileSync(file, 'This is no database at all.')],
  ['damaged', () => writeFileSync(file, readFileSync(file).fill(7, 8192, 12_288))],
  ['not writable', () => chmodSync(file, 0o400)],
];

test.for(spoilers)(
  'a folder that is %s is refused and left untouched',
  ([problem, spoil], { skip }) => {
    skip(problem === 'not writable' && process.getuid?.() === 0, 'root can write anything');
    openDatabase(folder).close();
    spoil();
    const before = contents();
    expect(() => openDatabase(folder)).toThrow(`The data folder ${folder} is ${problem}`);
    expect(contents()).toEqual(before);
  },
);
