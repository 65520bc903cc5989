import { appendFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { latestVersion, stepsAfter } from './migrations.ts';

/** A data folder that can't be used. The message tells a person what to do. */
export class FolderError extends Error {}

const problems = {
  inUse: 'is in use by another server: stop that one, or set TIVALUNE_DATA to another folder.',
  readOnly: 'is not writable: change its permissions, or set TIVALUNE_DATA to another folder.',
  full: 'is on a full disk: free some space.',
  damaged: 'is damaged: restore it from a backup, or move it away to start with no data.',
  newer: 'is from a newer Tivalune: update this one, or set TIVALUNE_DATA to another folder.',
};
type Problem = keyof typeof problems;

/** SQLite's result codes that blame the storage, not the statement. */
const storageProblems: Record<number, Problem> = {
  5: 'inUse',
  6: 'inUse',
  8: 'readOnly',
  10: 'readOnly',
  11: 'damaged',
  13: 'full',
  14: 'readOnly',
  26: 'damaged',
};

/** What is wrong with the disk or the file, if that is what an error is about. */
export function storageProblem(error: unknown): Problem | undefined {
  if (!(error instanceof Error)) return;
  if ('errcode' in error) return storageProblems[Number(error.errcode) & 0xff];
  if ('syscall' in error && error.syscall === 'mkdir') return 'readOnly';
}

const sentenceOf = (folder: string, problem: Problem) =>
  `The data folder ${folder} ${problems[problem]}`;

export function storageSentence(folder: string, error: unknown): string | undefined {
  const problem = storageProblem(error);
  return problem && sentenceOf(folder, problem);
}

/** Runs `work` atomically. Inside another transaction it becomes part of that one. */
export function transaction<Result>(database: DatabaseSync, work: () => Result): Result {
  if (database.isTransaction) return work();
  database.exec('BEGIN IMMEDIATE');
  try {
    const result = work();
    database.exec('COMMIT');
    return result;
  } catch (error) {
    // After a storage error SQLite has rolled back by itself.
    if (database.isTransaction) database.exec('ROLLBACK');
    throw error;
  }
}

const pragma = (database: DatabaseSync, name: string) =>
  Object.values(database.prepare(`PRAGMA ${name}`).get() ?? {})[0];

const versionOf = (database: DatabaseSync) => Number(pragma(database, 'user_version'));

function migrate(database: DatabaseSync) {
  transaction(database, () => {
    for (const step of stepsAfter(versionOf(database))) database.exec(step);
    database.exec(`PRAGMA user_version = ${latestVersion}`);
  });
}

/** An empty database with the current schema, for tests. */
export function openMemoryDatabase() {
  const database = new DatabaseSync(':memory:');
  migrate(database);
  return database;
}

/** Opens a data folder's database for this process alone, and brings its schema up to date. */
export function openDatabase(folder: string): DatabaseSync {
  const refusal = (problem: Problem) => new FolderError(sentenceOf(folder, problem));
  let database: DatabaseSync | undefined;
  try {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    database = new DatabaseSync(join(folder, 'tivalune.db'));
    // The operating system releases this lock when the process ends, however it ends.
    database.exec('PRAGMA locking_mode = EXCLUSIVE');
    if (versionOf(database) > latestVersion) throw refusal('newer');
    if (pragma(database, 'quick_check(1)') !== 'ok') throw refusal('damaged');
    database.exec('PRAGMA journal_mode = WAL');
    // A commit is on the disk before it is acknowledged. On a Mac that takes `fullfsync` as well.
    database.exec('PRAGMA synchronous = FULL; PRAGMA fullfsync = ON');
    // Overwrites deleted text, which SQLite would otherwise leave in the file.
    database.exec('PRAGMA secure_delete = ON');
    migrate(database);
    return database;
  } catch (error) {
    database?.close();
    const problem = storageProblem(error);
    throw problem ? refusal(problem) : error;
  }
}

/**
 * Leaves an empty log beside the database. When a copy of the folder is put back over that of a killed
 * server, it replaces the log there, which SQLite would otherwise apply to the older data.
 */
export function closeDatabase(database: DatabaseSync) {
  const file = database.location();
  database.close();
  appendFileSync(`${file}-wal`, '');
}
