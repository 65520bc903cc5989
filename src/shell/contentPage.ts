import type { Page } from '../content/page.ts';

/** The row of a page that is its words: they are fetched together with what draws them. */
export const contentPage = (words: () => Promise<{ default: Page }>) => ({
  page: async () => {
    const [{ pageOf }, { default: page }] = await Promise.all([
      import('../pages/messages/ContentPage.tsx'),
      words(),
    ]);
    return { default: pageOf(page) };
  },
});
