import type { Page } from '@playwright/test';
import { expect } from './fixtures.ts';

/** Opens a page and waits until it is interactive; its text is prerendered. */
export async function open(page: Page, path: string) {
  await page.goto(path);
  await expect(page.locator('#root h1')).toBeVisible();
  await expect(page.locator('[data-prerender-snapshot]')).toHaveCount(0);
}
