import * as nodeFs from 'node:fs';
import { join, sep } from 'node:path';
import { isSafeAcl, readAcl } from './accessList.ts';

const limits = { total: 5000, listing: 2000, listedPaths: 2048, depth: 64, descriptor: 2048 };

/** What an inspection reads the machine through. */
export const realSystem = {
  fs: nodeFs,
  lstat: (path: string): nodeFs.Stats => nodeFs.lstatSync(path),
  readAcl,
  clock: () => performance.now(),
  uid: process.getuid?.(),
};

export type System = typeof realSystem;

export function ensure(condition: unknown): asserts condition {
  if (!condition) throw new Error('Unsafe isolated installation');
}

export const isWithin = (path: string, folder: string) =>
  `${path}${sep}`.toLowerCase().startsWith(`${folder}${sep}`.toLowerCase());

const folderIdentity = ['dev', 'ino', 'mode', 'uid'] as const;
const fileIdentity = [...folderIdentity, 'nlink', 'size', 'mtimeMs'] as const;
const exactIdentity = [...fileIdentity, 'ctimeMs'] as const;

const isSame = (a: nodeFs.Stats, b: nodeFs.Stats, fields: readonly (keyof nodeFs.Stats)[]) =>
  fields.every((field) => a[field] === b[field]);

const permissionsOf = ({ mode }: nodeFs.Stats) => mode & 0o7777;

/** Checks paths within a time budget and remembers what it saw. Every check throws on a doubt. */
export class Inspection {
  readonly #system: System;
  /** At and below this folder, everything belongs to the test copy. */
  readonly #base: string;
  readonly #startedAt: number;
  readonly #seen = new Map<string, nodeFs.Stats>();

  constructor(system: System, base: string) {
    this.#system = system;
    this.#base = base;
    this.#startedAt = system.clock();
  }

  /** The milliseconds left; throws when there are none. */
  remaining(): number {
    const used = this.#system.clock() - this.#startedAt;
    ensure(used >= 0 && used < limits.total);
    return limits.total - used;
  }

  realPath(path: string) {
    this.remaining();
    ensure(this.#system.fs.realpathSync(path) === path);
  }

  /** A folder above the slot: the user's or the system's. */
  ancestor(path: string) {
    const status = this.#look(path);
    ensure(status.isDirectory() && (status.uid === this.#system.uid || status.uid === 0));
  }

  privateFolder(path: string) {
    const status = this.#look(path);
    ensure(status.isDirectory() && status.uid === this.#system.uid);
    ensure(permissionsOf(status) === 0o700);
    this.realPath(path);
  }

  /** Only the user's own folders and plain files, so that nothing leads out of the tree. */
  tree(path: string, depth = 0) {
    const status = this.#look(path);
    ensure(depth <= limits.depth && status.uid === this.#system.uid);
    if (!status.isDirectory()) return ensure(status.isFile() && status.nlink === 1);
    for (const name of this.#system.fs.readdirSync(path)) this.tree(join(path, name), depth + 1);
  }

  /** Checks a file's exact content, and that it is still the same file after `inspectRest`. */
  descriptor(path: string, expected: string, inspectRest: () => void) {
    const { fs, lstat, uid } = this.#system;
    const first = this.#look(path);
    ensure(first.isFile() && first.uid === uid && first.nlink === 1);
    ensure(permissionsOf(first) === 0o600 && first.size <= limits.descriptor);
    const { O_RDONLY, O_NOFOLLOW, O_NONBLOCK } = fs.constants;
    const file = fs.openSync(path, O_RDONLY | O_NOFOLLOW | O_NONBLOCK);
    const ensureUnchanged = () => ensure(isSame(first, fs.fstatSync(file), exactIdentity));
    try {
      ensureUnchanged();
      const content = Buffer.alloc(limits.descriptor + 1);
      const length = fs.readSync(file, content, 0, content.length, 0);
      ensureUnchanged();
      ensure(length === first.size && content.toString('utf8', 0, length) === expected);
      inspectRest();
      ensureUnchanged();
      ensure(isSame(first, lstat(path), exactIdentity));
    } finally {
      fs.closeSync(file);
    }
  }

  /** Nothing may have been swapped since it was looked at. */
  lookAgain() {
    for (const [path, before] of this.#seen) {
      this.remaining();
      const identity = before.isDirectory() ? folderIdentity : fileIdentity;
      ensure(isSame(before, this.#system.lstat(path), identity));
    }
  }

  /** The status of a path that is no link, and that only its owner can write to. */
  #look(path: string): nodeFs.Stats {
    const known = this.#seen.get(path);
    if (known) return known;
    const status = this.#system.lstat(path);
    ensure(!status.isSymbolicLink() && (status.mode & 0o022) === 0);
    ensure(this.#seen.size < limits.listedPaths);
    const timeout = Math.ceil(Math.min(limits.listing, this.remaining()));
    const listing = this.#system.readAcl(path, timeout);
    this.remaining();
    ensure(isSafeAcl(listing, path, status, isWithin(path, this.#base)));
    this.#seen.set(path, status);
    return status;
  }
}
