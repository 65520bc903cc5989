import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from './tests/helpers/chromium.ts';

process.env.TZ = 'UTC'; // For the browser and the servers, too.

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  workers: Math.ceil(availableParallelism() * 0.75),
  // A busy CI machine may time out once; a real fault fails twice.
  retries: process.env.CI ? 1 : 0,
  // The other checks run at the same time, and a small machine needs longer.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      // Blocks every host but this machine, so no test can depend on the network.
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost'],
    },
  },
});
