import type { APIRequestContext, Page } from '@playwright/test';
import { expect } from './fixtures.ts';

let accounts = 0;

/** Of every account here. */
export const password = 'birthdays';

export const newEmail = () => `ruth${Date.now()}.${accounts++}@example.com`;

/** Signs up where the page already shows the form, else from the start. Answers the address. */
export async function signUp(page: Page, email = newEmail()) {
  if (!page.url().includes('/login')) await page.goto('/signup');
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page).toHaveURL(/\/home\?/);
  return email;
}

/** Where the newest mail to somebody leads, such as the page that verifies their address. */
export async function mailedLink(request: APIRequestContext, email: string, path: string) {
  let link: string | undefined;
  await expect(async () => {
    const mails: { to: string; text: string }[] = await (await request.get('/outbox.json')).json();
    const texts = mails.filter(({ to }) => to === email).map(({ text }) => text);
    link = texts.join(' ').match(new RegExp(`${path}\\?\\S+`))?.[0];
    expect(link).toBeDefined();
  }).toPass();
  return link ?? '';
}

/** Opens the link in the mail that verifies an address, in another tab. */
export async function verifyEmail(page: Page, request: APIRequestContext, email: string) {
  const tab = await page.context().newPage();
  await tab.goto(await mailedLink(request, email, '/verify-email'));
  await expect(tab.getByRole('heading', { level: 1 })).toContainText(/verified/i);
  await tab.close();
}

/** An account with a verified address, made without the page. `call` runs a cloud function for it. */
export async function newAccount(request: APIRequestContext) {
  const email = newEmail();
  const post = async (path: string, data: object, headers = {}) =>
    (await request.post(path, { data, headers })).json();
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts';
  const { idToken } = await post(`${accounts}:signUp`, { email, password });
  const headers = { Authorization: `Bearer ${idToken}` };
  const call = async (name: string, data: object = {}) =>
    (await post(`/tivalune/us-central1/${name}`, { data }, headers)).result;

  await call('sendAuthVerificationEmail');
  const link = await mailedLink(request, email, '/verify-email');
  await post(`${accounts}:update`, { oobCode: new URLSearchParams(link).get('oobCode') });
  return { email, call };
}

/** Logs in on the way to a page. */
export async function logInTo(page: Page, email: string, path: string) {
  await page.goto(`/login?returnTo=${encodeURIComponent(path)}`);
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await expect(page).toHaveURL(path);
}
