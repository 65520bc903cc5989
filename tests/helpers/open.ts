import type { Page } from '@playwright/test';
import { expect } from './fixtures.ts';

/** Opens a page and waits until the app has replaced its prerendered HTML. */
export async function open(page: Page, path: string) {
  await page.goto(path);
  await expect(page.locator('#root:not([hidden], [data-prerender-path]) h1')).toBeVisible();
}

/** Opens a tool at a New York time in winter. */
export async function openTool(page: Page, path: string, time = '2026-02-28T15:42:00') {
  await page.clock.install({ time: new Date(`${time}-05:00`) });
  await open(page, path);
}

/** Goes to another page as a link inside the app does. */
export const follow = (page: Page, path: string) =>
  page.evaluate((to) => {
    history.pushState(null, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

/** Holds back what the page requests. Returns the function that lets it through. */
export async function holdRequests(page: Page, url: string | RegExp) {
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route(url, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

/** Holds back the app's scripts. */
export const holdScripts = (page: Page, name = '*') => holdRequests(page, `**/assets/${name}.js`);

/** Closes the tab, and stays when the browser asks. */
export async function expectClosingToAsk(page: Page) {
  const question = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  expect((await question).type()).toBe('beforeunload');
  await (await question).dismiss();
}
