import pageCounts from './pageCounts.json';

/**
 * How many messages or items each page offers; its title and opening say the same number.
 * `src/content/counts.test.ts` counts them.
 */
export { pageCounts };

export type CountedPath = keyof typeof pageCounts;

/** The year in the titles of pages that are not tied to a holiday. */
export const seoYear = new Date().getFullYear();

const countsByPath = new Map<string, number>(Object.entries(pageCounts));

/** The count of any path, if it has one. */
export const pageCountOf = (path: string) => countsByPath.get(path);
