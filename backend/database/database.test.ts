import { chmodSync, cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { beforeEach, expect, test } from 'vitest';
import { tempFolder } from '../../tests/helpers/tempFolder.ts';
import { openDocuments } from '../documents/documents.ts';
import { toFields } from '../documents/plain.ts';
import { closeDatabase, openDatabase } from './database.ts';
import { latestVersion, stepsAfter } from './migrations.ts';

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

test('an older folder keeps its data, and its dates learn what was sent for them', () => {
  const greeting = JSON.stringify(toFields({ eventId: 'ann' }));
  const log = (status: string, minute: number) =>
    JSON.stringify(
      toFields({
        ...{ status, to: 'ann@example.com', greetingId: status, shareId: 's' },
        sendReservationKey: 'ready-ann-1-2026-03-02',
        createdAt: new Date(Date.UTC(2026, 2, 1, 9, minute)),
      }),
    );
  const damaged = '['.repeat(3000) + ']'.repeat(3000);
  const [tables] = stepsAfter(0);
  change(`${tables} PRAGMA user_version = ${latestVersion - stepsAfter(0).length + 1};
    INSERT INTO documents (path, collection, owner, fields, created, updated) VALUES
      ('users/ada/greetings/1', 'users/ada/greetings', NULL, '${greeting}', 2, 2),
      ('users/ada/greetings/2', 'users/ada/greetings', NULL, '${damaged}', 4, 4),
      ('events/ann-1', 'events', 'ada', '{}', 6, 6),
      ('emailLogs/1', 'emailLogs', 'ada', '${log('sent', 1)}', 7, 7),
      ('emailLogs/2', 'emailLogs', 'ada', '${log('failed', 2)}', 8, 8);
    INSERT INTO lookups SELECT 'emailLogs.sendReservationKey', 'ready-ann-1-2026-03-02', owner, path
      FROM documents WHERE collection = 'emailLogs'`);
  openDatabase(folder).close();

  const database = openDatabase(folder);
  const { get, store } = openDocuments(database, Date.now);
  expect(store.findBy({ collection: 'users/ada/greetings' }, 'eventId', 'ann')).toHaveLength(1);
  const send = { to: 'ann@example.com', greetingId: 'sent', shareId: 's' };
  expect(get('events/ann-1')).toEqual({
    sends: { '2026-03-02': { status: 'sent', at: '2026-03-01T09:01:00.000Z', ...send } },
  });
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

test('a backup that is copied over the folder of a killed server takes its place', () => {
  const [backup, killed] = [tempFolder(), tempFolder()];
  closeDatabase(openDatabase(folder));
  cpSync(folder, backup, { recursive: true });
  const running = openDatabase(folder);
  running.exec('INSERT INTO starts VALUES (1)');
  cpSync(folder, killed, { recursive: true });
  running.close();

  cpSync(backup, killed, { recursive: true });
  const restored = openDatabase(killed);
  expect(restored.prepare('SELECT * FROM starts').all()).toEqual([]);
  restored.close();
});

const spoilers: [string, () => void][] = [
  ['from a newer Tivalune', () => change(`PRAGMA user_version = ${latestVersion + 1}`)],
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
