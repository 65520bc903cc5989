import type { Page } from '@playwright/test';
import { expect } from './fixtures.ts';

/** Opens a tool at a local time in winter, and waits until the app has taken over the page. */
export async function openTool(page: Page, path: string, time = '2026-02-28T15:42:00') {
  await page.clock.install({ time: new Date(`${time}-05:00`) });
  await page.goto(path);
  await expect(page.locator('#root:not([hidden], [data-prerender-path]) h1')).toBeVisible();
}

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
