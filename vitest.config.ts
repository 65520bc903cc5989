import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { findPort } from './tests/helpers/server.ts';

process.env.TZ = 'UTC'; // Some tests compare dates with the clock's.

/** The port of the local backend that the store tests use. */
process.env.CLOUD_PORT ??= String(await findPort());

const browserBuild = (path: string) =>
  fileURLToPath(new URL(`./node_modules/@firebase/${path}`, import.meta.url));

export default defineConfig({
  envDir: false,
  test: {
    // The browser tests run at the same time and may need the whole machine.
    testTimeout: 300_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
    projects: [
      {
        extends: true,
        test: {
          name: 'rules',
          include: ['{src,app,backend}/**/*.test.{ts,tsx}'],
          exclude: ['**/*.cloud.test.{ts,tsx}'],
        },
      },
      {
        extends: true,
        // The SDK's Node build uses another protocol, so these run its browser build.
        resolve: {
          alias: [
            {
              find: /^@firebase\/firestore$/,
              replacement: browserBuild('firestore/dist/index.esm.js'),
            },
            { find: /^@firebase\/auth$/, replacement: browserBuild('auth/dist/esm/index.js') },
          ],
        },
        test: {
          name: 'cloud',
          include: ['src/**/*.cloud.test.{ts,tsx}'],
          environment: 'jsdom',
          environmentOptions: { jsdom: { url: `http://localhost:${process.env.CLOUD_PORT}` } },
          server: { deps: { inline: [/firebase/] } },
          globalSetup: 'tests/helpers/cloud-setup.ts',
        },
      },
    ],
  },
});
