import type { SearchIndexEntry } from './searchIndex.ts';
import {
  querySegments,
  RELATION_WORDS,
  REPAIR_WORDS,
  type SearchSegment,
  searchTokens,
} from './searchQuery.ts';

const TITLE_WEIGHT = 3;
const KEYWORD_WEIGHT = 1;
const PREFIX_FACTOR = 0.4;
const DEFAULT_RESULT_LIMIT = 8;

const hasRepairWord = (words: string[]) => words.some((word) => REPAIR_WORDS.includes(word));

/** Tokenizes every page once, ahead of all searches. */
export const prepareSearchIndex = (pages: SearchIndexEntry[]) =>
  pages.map((page) => {
    const titleWords = searchTokens(page.title);
    return {
      page,
      titleWords,
      otherWords: [...searchTokens(page.keywords), ...searchTokens(page.category)],
      birthday: Number(titleWords.includes('birthday')),
      repair: Number(hasRepairWord(titleWords)),
    };
  });

type PreparedSearchEntry = ReturnType<typeof prepareSearchIndex>[number];

/** In the title a phrase's words must be adjacent and in order; among keywords, just present. */
function phraseScore(entry: PreparedSearchEntry, phrase: string[], unfinished = false): number {
  const fits = (word: string | undefined, token: string, position: number) =>
    unfinished && position === phrase.length - 1 ? word?.startsWith(token) : word === token;
  const { titleWords, otherWords } = entry;
  const startsAt = (start: number) =>
    phrase.every((token, position) => fits(titleWords[start + position], token, position));
  if (titleWords.some((_, start) => startsAt(start))) return TITLE_WEIGHT;
  const inKeywords = phrase.every((token, position) =>
    otherWords.some((word) => fits(word, token, position)),
  );
  return inKeywords ? KEYWORD_WEIGHT : 0;
}

const segmentScore = (entry: PreparedSearchEntry, { original, synonyms, prefix }: SearchSegment) =>
  Math.max(
    phraseScore(entry, original),
    ...synonyms.map(({ words, weight }) => phraseScore(entry, words) * weight),
    prefix ? phraseScore(entry, original, true) * PREFIX_FACTOR : 0,
  );

export type SearchOutcome = {
  results: SearchIndexEntry[];
  /** The number of results before the limit. */
  total: number;
  /** No page matches every word, so the results match only some. */
  partial: boolean;
};

export function rankPages(
  index: PreparedSearchEntry[],
  query: string,
  { limit = DEFAULT_RESULT_LIMIT } = {},
): SearchOutcome {
  const segments = querySegments(query);
  const hits = index.flatMap((entry) => {
    const scores = segments.map((segment) => segmentScore(entry, segment)).filter(Boolean);
    const score = scores.reduce((sum, each) => sum + each, 0);
    return scores.length > 0 ? { ...entry, score, matched: scores.length } : [];
  });
  const full = hits.filter(({ matched }) => matched === segments.length);
  const candidates = full.length > 0 ? full : hits;

  // Someone who types only "mom" most likely wants a birthday wish, and not a late one.
  const relationOnly = segments.every(({ original }) =>
    RELATION_WORDS.includes(original.join(' ')),
  );
  const asksRepair = segments.some(({ original }) => hasRepairWord(original));
  // The sort is stable, so the index's order breaks the remaining ties.
  candidates.sort(
    (a, b) =>
      b.matched - a.matched ||
      b.score - a.score ||
      (relationOnly ? b.birthday - a.birthday : 0) ||
      (asksRepair ? 0 : a.repair - b.repair),
  );
  return {
    results: candidates.slice(0, limit).map(({ page }) => page),
    total: candidates.length,
    partial: full.length === 0 && hits.length > 0,
  };
}
