import { test as base } from '@playwright/test';
import { findPort, type Server, startServer } from './server.ts';

/** Every worker has a server of its own, so a test may reset it, set its clock or kill it. */
export const test = base.extend<{ baseURL: string }, { server: Server }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires the destructuring
    async ({}, use) => {
      const server = await startServer(await findPort());
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, use) => use(server.url),
});

export { expect } from '@playwright/test';
