import type { Page } from '../content/messages/page.ts';
import type { PageRow } from './routes.ts';

const files = import.meta.glob<Page>('../content/messages/*/*.{ts,tsx}', { import: 'default' });

/** Returns the loader of the message page whose content file is named after `path`, if any. */
export function messagePageFor(path: string): PageRow['page'] {
  const [, loadContent] = Object.entries(files).find(([file]) => file.includes(`${path}.ts`)) ?? [];
  if (!loadContent) return;
  return async () => {
    const [{ pageOf }, page] = await Promise.all([
      import('../pages/messages/MessagePage.tsx'),
      loadContent(),
    ]);
    return { default: pageOf(page) };
  };
}
