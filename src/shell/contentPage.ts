import type { Page } from '../content/page.ts';

/**
 * The route of a content page: loads its content file together with the component that renders it.
 */
export const contentPage = (words: () => Promise<{ default: Page }>) => ({
  page: async () => {
    const [{ pageOf }, { default: page }] = await Promise.all([
      import('../pages/messages/ContentPage.tsx'),
      words(),
    ]);
    return { default: pageOf(page) };
  },
});
