/*
 * Checks how text becomes tokens, then how queries rank pages, against the real SEARCH_INDEX and
 * not a small fixture. The index is prepared once and shared by the ranking tests. Expected titles
 * therefore depend on the wording and the row order of that table as well as on the weights in
 * rankPages and the synonym groups in searchQuery. An edit to a page's title or keywords can
 * change a result here with no change to the ranking code.
 */
import { expect, test } from 'vitest';
import { prepareSearchIndex, rankPages } from './rankPages.ts';
import { SEARCH_INDEX } from './searchIndex.ts';
import { searchTokens } from './searchQuery.ts';

/**
 * Sharing one prepared index is fine because rankPages copies matching entries into new hit
 * objects and sorts an array of its own, so one search leaves nothing behind for the next.
 */
const index = prepareSearchIndex(SEARCH_INDEX);
/**
 * The limit of 200 exceeds the number of rows in the index, so the list holds all matches. With
 * the default of 8, a title further down would look as if it had not matched.
 */
const titles = (query: string) =>
  rankPages(index, query, { limit: 200 }).results.map(({ title }) => title);

// The first case covers accents, both curly quotes and a plural ending. In the second, "co" joins
// the word after it, but not inside "disco", where no word starts at "co", nor at the end, where
// no word follows. In the third, "boss" keeps its double s, "bus" and "his" are too short to be
// stemmed, and "wishes" loses only its last letter.
test.each([
  ['Café ‘Mom’s’', 'cafe mom'],
  ['co-workers, co worker, disco night & co!', 'coworker coworker disco night co'],
  ['boss bus his wishes', 'boss bus his wishe'],
])('%s is read as %s', (text, tokens) => {
  // A token holds only letters and digits, so joining with spaces hides no difference between the
  // lists.
  expect(searchTokens(text).join(' ')).toBe(tokens);
});

// "Mom's" becomes "mom", which scores 3 in a title, while "mother" as its second phrase scores 3 ×
// 0.58 = 1.74, so the Mother's Day pages follow. "xyzzy" matches nothing, which leaves pages that
// match "wedding" alone. "the" is a stop word, but it is kept when the query has no other words.
// In "bday for my sis", "bday" gives 3 × 0.6 = 1.8 through "birthday" and the unfinished "sis"
// gives 3 × 0.4 = 1.2 through "sister"; the page for a forgotten sister's birthday also reaches 3
// and loses only on the repair tie-break.
test.each([
  [
    "Mom's",
    'Birthday Wishes for Mom',
    "Forgot Mom's or Dad's Birthday? What to Say Now",
    "Mother's Day",
    "What to Write in a Mother's Day Card",
  ],
  ['xmas', 'Christmas Messages', 'Holiday Card Messages', 'Holiday Calendar'],
  ['co-worker', 'Birthday Wishes for Coworker', 'Birthday Wishes for Boss'],
  ['get well soon', 'Get Well Soon Messages by Situation'],
  ['new years eve', 'Happy New Year Messages and Wishes'],
  ['wedding xyzzy', 'Wedding Wishes', 'What to Write in a Wedding Card'],
  ['the', 'Quote of the Day', 'Birthday Traditions Around the World'],
  ['bday for my sis', 'Birthday Wishes for Sister'],
])('%s finds the best pages first', (query, ...best) => {
  // Only the head of the list is compared, so pages may be added or reordered below it without
  // breaking a case.
  expect(titles(query).slice(0, best.length)).toEqual(best);
});

test.each([
  ['mom', 'Birthday Wishes & Happy Birthday Messages', 'Anniversary Wishes for Parents'],
  ['wife', "Forgot Your Partner's Birthday? What to Say Now", 'Love Messages'],
  ['friend', 'Funny Birthday Wishes', 'Apology Messages'],
  ['birthday', 'Compare Birthday Reminder Apps', 'Belated Birthday Messages That Still Land'],
  ['anniv', 'Anniversary Gifts by Year', 'Forgot Your Anniversary? What to Say Now'],
  ['anniv', 'Forgot Your Anniversary? What to Say Now', 'Never Forget a Birthday Again'],
])('%s ranks "%s" above "%s"', (query, earlier, later) => {
  // Filtering keeps the ranked order, so this checks the order of the two titles whatever stands
  // between them. It also fails if either title is not found at all.
  expect(titles(query).filter((title) => [earlier, later].includes(title))).toEqual([
    earlier,
    later,
  ]);
});

// "late" is in the repair group, so it reaches "forgot" as a synonym with weight 0.6. A title with
// "forgot" and "birthday" scores 1.8 + 3 = 4.8. The belated pages get 3 for "birthday" but at most
// 1.5 for "late", by way of "belated" in the title, and so stay behind at 4.5. As the query itself
// contains a repair word, the tie-break that moves such pages down is off.
test('asking about a late birthday brings the guides for forgotten ones first', () => {
  const found = titles('late birthday');
  // The six pages tie at 4.8, so the pattern leaves their order among themselves open. A further
  // guide with "Forgot" and "Birthday" in its title would take the seventh place and break the
  // next check.
  expect(found.slice(0, 6)).toEqual(Array(6).fill(expect.stringMatching(/^Forgot .*Birthday/)));
  // "forget" is the second phrase of the group, so this title scores 3 × 0.58 + 3 = 4.74, just
  // below the guides. Other titles with "forget" and "birthday" score the same; this one leads
  // because its row comes first in the index.
  expect(found[6]).toBe('Never Forget a Birthday Again');
});

// An empty query and one without Latin letters or digits yield no segments, hence no hits, and
// partial stays false because there is nothing to show. "pesach sed" matches fully, as the last
// word may be unfinished and "sed" begins "seder". In "pesa seder" the unfinished word is not the
// last, so it must match exactly and fails, and the page found by "seder" alone counts as partial.
// For "wedding", total counts all matches while the results stop at 8.
test.each([
  ['', { total: 0, partial: false }],
  ['?! день', { total: 0, partial: false }],
  ['xyzzy', { total: 0, partial: false }],
  ['pesach sed', { total: 1, partial: false }],
  ['pesa seder', { total: 1, partial: true }],
  ['wedding', { results: { length: 8 }, total: titles('wedding').length, partial: false }],
])('the outcome of "%s"', (query, outcome) => {
  // No limit is passed, so the default of 8 applies. toMatchObject compares only the fields that a
  // case lists, which lets the last one check just the length of the results.
  expect(rankPages(index, query)).toMatchObject(outcome);
});
