import { defineConfig } from '@playwright/test';
import { findChromium } from './tests/helpers/chromium.ts';

process.env.TZ = 'UTC'; // For the browser and the servers, too.

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  workers: '75%',
  // A busy CI machine may time out once; a real fault fails twice.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      // Blocks every host but this machine, so no test can depend on the network.
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost'],
    },
  },
});
