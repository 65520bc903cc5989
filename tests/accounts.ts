import type { APIRequestContext, Page } from '@playwright/test';
import { expect } from './fixtures.ts';

let accounts = 0;

const newEmail = () => `ruth${Date.now()}.${accounts++}@example.com`;

/** Signs up where the page already shows the form, else from the start. Answers the address. */
export async function signUp(page: Page, email = newEmail()) {
  if (!page.url().includes('/login')) await page.goto('/signup');
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('birthdays');
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page).toHaveURL(/\/home\?/);
  return email;
}

/** Opens the link in the mail that verifies an address, in another tab. */
export async function verifyEmail(page: Page, request: APIRequestContext, email: string) {
  let link: string | undefined;
  await expect(async () => {
    const mails: { to: string; text: string }[] = await (await request.get('/outbox.json')).json();
    const texts = mails.filter(({ to }) => to === email).map(({ text }) => text);
    link = texts.join(' ').match(/http\S+\/verify-email\?\S+/)?.[0];
    expect(link).toBeDefined();
  }).toPass();
  const tab = await page.context().newPage();
  await tab.goto(link ?? '');
  await expect(tab.getByRole('heading', { level: 1 })).toContainText(/verified/i);
  await tab.close();
}
