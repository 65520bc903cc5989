/*
 * Guards the site search from two sides: the first test checks the index as data, the second
 * checks what the ranking makes of it. The real SEARCH_INDEX and route table are used, with no
 * mocks, so adding, renaming or rewording a page can fail a test here. Route paths are gathered
 * once while the module loads, before either test runs.
 */
import { expect, test } from 'vitest';
import { pages } from '../shell/routes.ts';
import { prepareSearchIndex, rankPages } from '../utils/search/rankPages.ts';
import { SEARCH_INDEX } from '../utils/search/searchIndex.ts';

/**
 * A route entry without a paths function adds an empty list. Promise.all takes plain arrays and
 * promises alike, and one rejected lookup stops the whole file from loading, so neither test would
 * run.
 */
const listed = await Promise.all(Object.values(pages).map(({ paths }) => paths?.() ?? []));

test('the search lists each page once, with keywords, under paths that have a route', () => {
  const urls = SEARCH_INDEX.map(({ url }) => url);
  // Matching is by exact string, so a trailing slash counts. '/download/' is added by hand next to
  // the route keys and the generated paths, which flat() joins from one list per route into a
  // single list.
  const existing = ['/download/', ...Object.keys(pages), ...listed.flat()];
  // Comparing the leftovers with an empty array makes a failure print the offending URLs instead
  // of a bare false.
  expect(urls.filter((url) => !existing.includes(url))).toEqual([]);
  // A Set drops repeats: three URLs with one listed twice give a size of 2 against a length of 3.
  expect(new Set(urls).size).toBe(urls.length);
  // One word plus at least three more, parted by single spaces, makes the minimum of four. Commas,
  // hyphens, apostrophes and double spaces fail too: 'late birthday card mom' passes, 'late
  // birthday, card mom' does not.
  const sparse = SEARCH_INDEX.filter(({ keywords }) => !/^\w+( \w+){3,}$/.test(keywords));
  expect(sparse, 'pages with fewer than four plain keywords').toEqual([]);
});

/**
 * Queries about a loss are split over three pages, named here because many expectations below
 * share them.
 */
const condolences = '/condolence-messages';
const sympathyCard = '/blog/what-to-write-in-a-sympathy-card';
const afterDeath = '/templates/what-to-say-when-someone-dies';

test('the search answers what visitors type, and a loss never with good wishes', () => {
  // Each key is a query as typed, misspellings included, and its value is the URL that must rank
  // first. Near pairs pin down the hard cases: 'dad anniversary' must reach the wishes for
  // parents, while "dad's death anniversary" must reach the page for after a death.
  const best = {
    'mom died': condolences,
    'Death of a husband': condolences,
    'grandma passed away': condolences,
    "coworker's wife died": condolences,
    'memorial service': condolences,
    'in loving memory': condolences,
    condolances: condolences,
    'what to write to a coworker who lost her dad': sympathyCard,
    'my dog died': sympathyCard,
    'stillborn baby': sympathyCard,
    'lost a baby': sympathyCard,
    "first Mother's Day without mom": sympathyCard,
    'what to say to someone whose mother died': afterDeath,
    "dad's death anniversary": afterDeath,
    'happy heavenly birthday grandpa': afterDeath,
    'remembering my brother': afterDeath,
    "deceased sister's birthday": afterDeath,
    'friend has cancer': '/get-well-messages',
    'broken leg': '/get-well-messages',
    divorce: '/encouragement-messages',
    'sorry mom': '/apology-messages',
    unsubscribe: '/faq',
    'stop emails': '/faq',
    verify: '/faq',
    'forgot password': '/faq',
    'how do I delete my account': '/faq',
    'text reminders': '/faq',
    price: '/birthday-reminder',
    whatsapp: '/integrations',
    outlook: '/integrations',
    'iphone app': '/birthday-reminder-app',
    spanish: '/birthday-wishes',
    'birtday wishes': '/birthday-wishes',
    'birthday for niece': '/birthday-wishes',
    '60th birthday mom': '/templates/60th-birthday-wishes',
    aniversary: '/anniversary-messages',
    'dad anniversary': '/templates/anniversary-wishes-for-parents',
    '10 year anniversary gift': '/anniversary-gifts',
    congradulations: '/congratulations-messages',
    'new job': '/congratulations-messages',
    'baby boy': '/new-baby-messages',
    retirment: '/blog/retirement-wishes-messages',
    'thank you after funeral': '/blog/thank-you-messages-for-every-occasion',
    'neighbor moving away': '/farewell-messages',
    'long distance boyfriend': '/miss-you-messages',
    'how old am I': '/age-calculator',
    'baby names': '/free-tools',
  };
  const index = prepareSearchIndex(SEARCH_INDEX);
  // A query without results yields undefined through the optional chaining, which then fails
  // against the expected URL instead of throwing.
  const found = Object.keys(best).map((query) => [query, rankPages(index, query).results[0]?.url]);
  // Comparing the two whole objects reports every wrong query in one diff, so the effect of a
  // keyword change on the others shows at once.
  expect(Object.fromEntries(found)).toEqual(best);
});
