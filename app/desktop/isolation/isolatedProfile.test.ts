import * as fs from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { tempFolder } from '../../../tests/helpers/tempFolder.ts';
import { realSystem, type System } from './inspection.ts';
import { configureDesktopProfile } from './isolatedProfile.ts';

const slots = '.tivalune-isolated-candidates/v1';
const descriptorName = '.tivalune-isolation-v1.json';
/**
 * `isSafeAcl` accepts this entry on folders above the base folder, but refuses any entry at or
 * below it.
 */
const denyDelete = ' 0: group:everyone deny delete\n';

/** A copy of the app with its descriptor, in a folder below a new home. */
function install(folder = `${slots}/${'a'.repeat(32)}`) {
  const home = tempFolder();
  const slot = join(home, folder);
  const appPath = join(slot, 'Tivalune.app');
  const resourcesPath = join(appPath, 'Contents/Resources');
  const execPath = join(appPath, 'Contents/MacOS/Tivalune');
  const state = join(slot, 'state');
  for (const path of [resourcesPath, dirname(execPath), state]) {
    // The mode also applies to the folders created on the way, and the base folder, `v1` and the
    // slot must have exactly 0o700.
    fs.mkdirSync(path, { recursive: true, mode: 0o700 });
  }
  fs.writeFileSync(execPath, '');
  const descriptor = join(slot, descriptorName);
  const content = JSON.stringify({ version: 1, mode: 'isolated-manual-core', appPath });
  fs.writeFileSync(descriptor, `${content}\n`, { mode: 0o600 });

  const paths = new Map<string, string>([['home', home]]);
  const app = {
    isPackaged: true,
    getPath: (name: string) => paths.get(name) ?? '',
    setPath: paths.set.bind(paths),
  };
  const acls = new Map([[home, denyDelete]]);
  const system: System = {
    ...realSystem,
    // The temporary folder is shared with everybody, unlike the folders above a real home.
    lstat: (path) => fs.lstatSync(path.startsWith(home) ? path : home),
    readAcl(path) {
      // With the figures taken from `system.lstat`, the listing agrees with the status even above
      // the home, where both describe the home but the path stays the one asked for.
      const { nlink, uid, gid, size } = system.lstat(path);
      const entries = acls.get(path) ?? '';
      // Any entry text sets the + marker. A lone line feed is trimmed later, which leaves a marker
      // without entries.
      return `drwx------${entries && '+'} ${nlink} ${uid} ${gid} ${size} Mar  1 09:00:00 2027 ${path}\n${entries}`;
    },
  };
  const start = () =>
    configureDesktopProfile(app, { platform: 'darwin', resourcesPath, execPath }, system);
  return { home, slot, appPath, state, descriptor, content, app, acls, system, paths, start };
}

test('a valid slot gets a private profile', () => {
  const { appPath, state, paths, start } = install();
  // The bundle may be readable by others, since its check forbids just group and world writing;
  // the slot and the profile folders need 0o700.
  fs.chmodSync(appPath, 0o755);
  // The second start finds the profile folders that the first one made and has to accept them.
  expect([start(), start()]).toEqual([{ isolated: true }, { isolated: true }]);
  for (const name of ['userData', 'sessionData']) {
    expect(paths.get(name)).toBe(join(state, name));
    expect(fs.statSync(join(state, name)).mode & 0o777).toBe(0o700);
  }
});

test('a copy elsewhere starts normally, but not beside a descriptor', () => {
  const { descriptor, start } = install('Applications');
  expect(start).toThrow('Unsafe isolated installation');
  fs.rmSync(descriptor);
  expect(start()).toEqual({ isolated: false });
});

test.each(['A'.repeat(32), 'a'.repeat(31), `x/${'a'.repeat(32)}`])(
  'the slot %s is refused',
  (name) => {
    // All three lie within the base folder, so none can count as a normal installation. The first
    // two fail the pattern of 32 lower-case hex digits, and `x/` puts the slot's parent one level
    // below `v1`.
    expect(install(`${slots}/${name}`).start).toThrow('Unsafe isolated installation');
  },
);

test.each<[string, (copy: ReturnType<typeof install>) => unknown]>([
  ['an unpackaged app', ({ app }) => Object.assign(app, { isPackaged: false })],
  ['another owner', ({ system }) => Object.assign(system, { uid: 54321 })],
  ['a slot that others can read', ({ slot }) => fs.chmodSync(slot, 0o755)],
  ['a home that the group can write to', ({ home }) => fs.chmodSync(home, 0o770)],
  ['a descriptor that others can read', ({ descriptor }) => fs.chmodSync(descriptor, 0o644)],
  [
    'a descriptor without its line feed',
    ({ descriptor, content }) => fs.writeFileSync(descriptor, content),
  ],
  [
    'a symbolic link in the profile',
    ({ home, state }) => fs.symlinkSync(home, join(state, 'link')),
  ],
  ['a linked profile folder', ({ home, state }) => fs.symlinkSync(home, join(state, 'userData'))],
  [
    'a hard link in the profile',
    ({ home, state }) => {
      fs.writeFileSync(join(home, 'real'), '', { mode: 0o600 });
      // The file's link count becomes 2, and `tree` demands 1.
      fs.linkSync(join(home, 'real'), join(state, 'link'));
    },
  ],
  ['an access entry on the slot', ({ acls, slot }) => acls.set(slot, denyDelete)],
  ['an allow entry on the home', ({ acls, home }) => acls.set(home, ' 0: user:eve allow write\n')],
  ['an access list that is not shown', ({ acls, home }) => acls.set(home, '\n')],
  [
    'a listing of another file',
    ({ system, home }) => {
      // The root folder is checked first and borrows the home's status here, so the path at the
      // end of the line is all that differs.
      const listing = system.readAcl(home, 1);
      system.readAcl = () => listing;
    },
  ],
  [
    'a folder that changes meanwhile',
    ({ system, slot, state }) => {
      const { readAcl } = system;
      system.readAcl = (path, timeout) => {
        // The slot was already checked and remembered with 0o700 by now, so it takes `lookAgain`
        // to notice the new mode.
        if (path === state) fs.chmodSync(slot, 0o755);
        return readAcl(path, timeout);
      };
    },
  ],
  [
    'a slow disk',
    ({ system }) => {
      let now = 0;
      // The inspection starts at 500, and a new path costs two readings. The tenth reading after
      // the start, on the fifth path, makes 5000 ms used, which is no longer below the limit.
      system.clock = () => (now += 500);
    },
  ],
])('%s is refused', (_name, spoil) => {
  const copy = install();
  spoil(copy);
  expect(copy.start).toThrow('Unsafe isolated installation');
  // The paths are set after the last check, so a refusal must leave them untouched.
  expect(copy.paths.has('userData')).toBe(false);
});
