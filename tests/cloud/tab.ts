import type { BrowserContext, Page } from '@playwright/test';
import { password } from '../helpers/accounts.ts';
import { bundle } from '../helpers/bundle.ts';

/** The app's own client with the whole SDK, as one script that puts both on `window.cloud`. */
export async function buildCloudScript(): Promise<string> {
  const { script } = await bundle(new URL('page.ts', import.meta.url));
  return script;
}

/** A tab with the client, logged in; the first tab for an e-mail address signs up. */
export async function openCloudTab(
  context: BrowserContext,
  url: string,
  script: string,
  email: string,
): Promise<Page> {
  const page = await context.newPage();
  // Any small page of the server will do: the script needs its origin.
  await page.goto(`${url}/outbox.json`);
  await page.addScriptTag({ content: script });
  await page.evaluate(
    async ({ email, password }) => {
      const { auth, createUserWithEmailAndPassword, signInWithEmailAndPassword } = window.cloud;
      await auth.authStateReady();
      if (auth.currentUser) return;
      await createUserWithEmailAndPassword(auth, email, password).catch(() =>
        signInWithEmailAndPassword(auth, email, password),
      );
    },
    { email, password },
  );
  return page;
}

/** Skips the SDK's backoff of up to 15 seconds: it reconnects at once on an online event. */
export const reconnect = (page: Page) =>
  page.evaluate(() => {
    dispatchEvent(new Event('offline'));
    dispatchEvent(new Event('online'));
  });
