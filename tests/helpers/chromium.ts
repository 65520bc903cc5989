import { execFileSync, spawnSync } from 'node:child_process';

/** The system's Chromium or Chrome, or undefined where there is none. */
export function findChromium(): string | undefined {
  // The headless shell has no browser UI to start, and so needs a third of the processor time.
  for (const name of ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome']) {
    const found = spawnSync('which', [name], { encoding: 'utf8' });
    if (found.status === 0) return found.stdout.trim();
  }
}

/** Gets a browser for the tests where the machine has none. */
export function ensureChromium() {
  if (findChromium()) return;
  const run = (command: string, ...args: string[]) =>
    execFileSync(command, args, { stdio: ['ignore', 'ignore', 'inherit'] });
  const canInstallPackages =
    process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;
  if (canInstallPackages) {
    console.log('No Chromium here: installing the Debian package.');
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium-headless-shell');
  } else {
    console.log("No Chromium here: downloading Playwright's.");
    run('npx', 'playwright', 'install', 'chromium');
  }
}
