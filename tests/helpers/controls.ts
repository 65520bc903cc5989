import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true });

export const menuItem = (page: Page, name: string) => page.getByRole('menuitem', { name });

/** The value next to a label on the administrator's screens. */
export const figure = (page: Page, label: string) =>
  page.getByRole('term').filter({ hasText: label }).locator('+ dd');

export const messageCards = (page: Page) => page.locator('main li:has(> p > [data-message])');

export const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

export async function press(page: Page, ...keys: string[]) {
  for (const key of keys) await page.keyboard.press(key);
}

/** Chooses an action from a row's "More actions" menu. */
export async function choose(page: Page, row: string, action: string) {
  await button(page, `More actions for ${row}`).click();
  await menuItem(page, action).click();
}
