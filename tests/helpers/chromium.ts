import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';

/** Undefined where the machine doesn't have the program. */
const pathOf = (program: string): string | undefined =>
  spawnSync('which', [program], { encoding: 'utf8' }).stdout?.trim() || undefined;

const browsers = [
  'chromium-headless-shell', // Without a browser UI, it needs a third of the processor time.
  'chromium',
  'google-chrome-stable',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The system's Chromium or Chrome, or undefined where there is none. */
export function findChromium(): string | undefined {
  for (const browser of browsers) {
    const path = pathOf(browser);
    // A browser from a snap can't use the tests' temporary folders.
    if (path && !path.startsWith('/snap/')) return path;
  }
}

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'ignore' }).status === 0;

/** Only Debian has this package: Ubuntu's Chromium is a snap. */
function installPackage(): boolean {
  const name = 'chromium-headless-shell';
  run('apt-get', 'update');
  return run('apt-cache', 'show', name) && run('apt-get', 'install', '-y', name);
}

/** Gets a browser for the tests where the machine has none. */
export function ensureChromium() {
  // Playwright finds the browser that it has installed here before by itself.
  if (findChromium() || existsSync(chromium.executablePath())) return;
  console.log('No Chromium here: installing one for the tests.');
  const canInstallPackages = process.getuid?.() === 0 && pathOf('apt-get') !== undefined;
  if (canInstallPackages && installPackage()) return;
  const libraries = canInstallPackages ? ['--with-deps'] : [];
  if (run('npx', 'playwright', 'install', ...libraries, 'chromium')) return;
  console.error('That failed: install Google Chrome or Chromium, then run the tests again.');
  process.exit(1);
}
