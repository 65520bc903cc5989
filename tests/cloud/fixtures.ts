import type { BrowserContext, Page } from '@playwright/test';
import { newEmail } from '../helpers/accounts.ts';
import { test as base } from '../helpers/fixtures.ts';
import { buildCloudScript, openCloudTab } from './tab.ts';

type Fixtures = {
  /** Opens a separate browser for a user; without an e-mail address, for a new user. */
  openBrowser: (email?: string) => Promise<Page>;
};

export const test = base.extend<Fixtures, { cloudScript: string }>({
  cloudScript: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires the destructuring
    async ({}, use) => use(await buildCloudScript()),
    { scope: 'worker' },
  ],
  openBrowser: async ({ browser, baseURL, cloudScript }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async (email = newEmail()) => {
      const context = await browser.newContext();
      contexts.push(context);
      return openCloudTab(context, baseURL, cloudScript, email);
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
});

export { expect } from '../helpers/fixtures.ts';
