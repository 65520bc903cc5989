import { randomUUID } from 'node:crypto';
import { fileURLToPath } from 'node:url';
import type { BrowserContext, Page } from '@playwright/test';
import { build } from 'vite';

const password = 'correct horse';

/** The app's own client with the whole SDK, as one script that puts both on `window.cloud`. */
export async function buildCloudScript(): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      lib: {
        entry: fileURLToPath(new URL('page.ts', import.meta.url)),
        formats: ['iife'],
        name: 'page',
      },
    },
  });
  const [result] = [built].flat();
  const chunk = result && 'output' in result ? result.output[0] : undefined;
  if (!chunk) throw new Error('The script was not built.');
  return chunk.code;
}

/** A tab with the client, logged in; the first tab of an address signs it up. */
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

export const newEmail = () => `${randomUUID()}@example.com`;
