/*
 * Finds a message page's content by file name and hands it to the shared page component.
 */
import type { Page } from '../content/messages/page.ts';

const files = import.meta.glob<Page>('../content/messages/*/*.{ts,tsx}', { import: 'default' });

/** Loads the message page whose content file is named after `path`. */
export async function loadMessagePage(path: string) {
  // The ending keeps "/easter" from matching "/easter-messages.ts", and it also fits ".tsx" files.
  const [, loadContent] = Object.entries(files).find(([file]) => file.includes(`${path}.ts`)) ?? [];
  if (!loadContent) throw new Error(`${path} has neither a page nor a content file`);
  const [{ pageOf }, page] = await Promise.all([
    import('../pages/messages/MessagePage.tsx'),
    loadContent(),
  ]);
  return { default: pageOf(page) };
}
