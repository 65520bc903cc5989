import { basename, dirname, join, resolve } from 'node:path';
import type { App } from 'electron';
import { ensure, Inspection, isWithin, realSystem } from './inspection.ts';

const baseName = '.tivalune-isolated-candidates';
const descriptorName = '.tivalune-isolation-v1.json';

/** The folder and all above it, from the root down. */
const withAncestors = (path: string): string[] =>
  dirname(path) === path ? [path] : [...withAncestors(dirname(path)), path];

/**
 * A copy of the app in ~/.tivalune-isolated-candidates/v1/<32 hex digits>/ runs with a profile
 * inside that slot, so that manual tests never touch the user's real data. Throws, and repairs
 * nothing, unless the slot is exactly as expected.
 */
export function configureDesktopProfile(
  app: Pick<App, 'isPackaged' | 'getPath' | 'setPath'>,
  {
    platform,
    resourcesPath,
    execPath,
  }: Pick<NodeJS.Process, 'platform' | 'resourcesPath' | 'execPath'>,
  system = realSystem,
): { isolated: boolean } {
  if (platform !== 'darwin') return { isolated: false };
  const { fs } = system;
  const home = app.getPath('home');
  const [base, realBase] = [join(home, baseName), join(fs.realpathSync(home), baseName)];
  const appPath = resolve(resourcesPath, '../..');
  const slot = dirname(appPath);
  const descriptor = join(slot, descriptorName);

  const ownPaths = [resourcesPath, execPath, appPath, fs.realpathSync(appPath)];
  if (!ownPaths.some((path) => isWithin(path, base) || isWithin(path, realBase))) {
    // A test copy that was moved out of its slot must not open the real profile.
    ensure(!fs.lstatSync(descriptor, { throwIfNoEntry: false }));
    return { isolated: false };
  }

  const inspect = new Inspection(system, base);
  ensure(app.isPackaged && system.uid !== undefined && base === realBase);
  ensure(dirname(slot) === join(base, 'v1') && /^[\da-f]{32}$/.test(basename(slot)));
  ensure(resourcesPath === join(slot, 'Tivalune.app/Contents/Resources'));
  ensure(execPath === join(slot, 'Tivalune.app/Contents/MacOS/Tivalune'));
  for (const folder of withAncestors(appPath)) inspect.ancestor(folder);
  for (const folder of [base, dirname(slot), slot]) inspect.privateFolder(folder);
  for (const path of [appPath, resourcesPath, execPath]) inspect.realPath(path);
  ensure(system.lstat(execPath).isFile());

  const state = join(slot, 'state');
  const profile = { userData: join(state, 'userData'), sessionData: join(state, 'sessionData') };
  const expected = `${JSON.stringify({ version: 1, mode: 'isolated-manual-core', appPath })}\n`;
  inspect.descriptor(descriptor, expected, () => {
    for (const folder of [state, ...Object.values(profile)]) {
      if (!fs.lstatSync(folder, { throwIfNoEntry: false })) fs.mkdirSync(folder, { mode: 0o700 });
      inspect.privateFolder(folder);
    }
    inspect.tree(state);
    inspect.lookAgain();
    for (const path of [appPath, ...Object.values(profile)]) inspect.realPath(path);
  });

  inspect.remaining();
  for (const name of ['userData', 'sessionData'] as const) {
    app.setPath(name, profile[name]);
    ensure(app.getPath(name) === profile[name]);
  }
  return { isolated: true };
}
