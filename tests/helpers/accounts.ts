import type { APIRequestContext, Page } from '@playwright/test';
import { mailsTo } from './backend.ts';
import { button, menuItem } from './controls.ts';
import { expect } from './fixtures.ts';

/** The password of every test account. */
export const password = 'birthdays';

export const newEmail = () => `${crypto.randomUUID()}@example.com`;

export async function fillInLogin(page: Page, email: string, typedPassword = password) {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(typedPassword);
}

/** Logs in with the open form. */
export async function logIn(page: Page, email: string, typedPassword?: string) {
  await fillInLogin(page, email, typedPassword);
  await button(page, 'Log in').click();
}

export async function logOut(page: Page) {
  await button(page, 'Open account menu').click();
  await menuItem(page, 'Log out').click();
}

/** Signs up in the open form, or navigates to it first. Returns the e-mail address. */
export async function signUp(page: Page, email = newEmail()) {
  if (!page.url().includes('/login')) await page.goto('/signup');
  await fillInLogin(page, email);
  await page.getByRole('button', { name: 'Sign up' }).click();
  await expect(page).toHaveURL(/\/home\?/);
  return email;
}

/** The link in the newest e-mail to somebody, such as their verification link. */
export async function mailedLink(request: APIRequestContext, email: string, path: string) {
  let link: string | undefined;
  await expect(async () => {
    const texts = (await mailsTo(request, email)).map(({ text }) => text);
    link = texts.join(' ').match(new RegExp(`${path}\\?\\S+`))?.[0];
    expect(link).toBeDefined();
  }).toPass();
  return link ?? '';
}

/** Opens the verification e-mail's link in another tab. */
export async function verifyEmail(page: Page, request: APIRequestContext, email: string) {
  const tab = await page.context().newPage();
  await tab.goto(await mailedLink(request, email, '/verify-email'));
  await expect(tab.getByRole('heading', { level: 1 })).toContainText(/verified/i);
  await tab.close();
}

/** Creates a verified account through the API. `call` runs a cloud function as that user. */
export async function newAccount(request: APIRequestContext, email = newEmail()) {
  const post = async (path: string, data: object, headers = {}) =>
    (await request.post(path, { data, headers })).json();
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts';
  const { idToken, localId } = await post(`${accounts}:signUp`, { email, password });
  const headers = { Authorization: `Bearer ${idToken}` };
  const call = async (name: string, data: object = {}) =>
    (await post(`/tivalune/us-central1/${name}`, { data }, headers)).result;
  /** Merges fields, in the database's wire format, into the user's document. */
  async function store(fields: object) {
    const documents = 'projects/tivalune/databases/(default)/documents';
    const update = { name: `${documents}/users/${localId}`, fields };
    const writes = [{ update, updateMask: { fieldPaths: Object.keys(fields) } }];
    // Documents are served on the ports after the web app's.
    const url = new URL(`/v1/${documents}:commit`, (await request.head('/')).url());
    url.port = String(Number(url.port) + 1);
    expect(await post(url.href, { writes }, headers)).not.toHaveProperty('error');
  }

  await call('sendAuthVerificationEmail');
  const link = await mailedLink(request, email, '/verify-email');
  await post(`${accounts}:update`, { oobCode: new URLSearchParams(link).get('oobCode') });
  return { email, call, store };
}

/** Logs in and goes on to a path. */
export async function logInTo(page: Page, email: string, path: string) {
  await page.goto(`/login?returnTo=${encodeURIComponent(path)}`);
  await logIn(page, email);
  await expect(page).toHaveURL(path);
}
