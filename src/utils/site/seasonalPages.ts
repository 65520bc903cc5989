/**
 * Titles and descriptions of the seasonal guides. The holiday's year takes the place of {year};
 * the number of messages goes in front of the description.
 */
const seasonalPages = {
  '/boss-day-messages': [
    "Boss's Day Messages{year}: What to Write in a Card",
    "Boss's Day messages to copy: from you or the whole team, for a manager you know well or barely know, a new boss, a remote team. With the dates.",
  ],
  '/halloween': [
    'Halloween Messages and Card Wishes{year}',
    'Halloween messages to copy: for kids and grandkids, family, a partner, friends and coworkers. Short texts, card notes, and the date.',
  ],
  '/diwali': [
    'Happy Diwali Messages and Wishes{year}',
    'Diwali messages to copy, for family, a partner, friends, coworkers, someone far away or grieving. With the dates and the greetings people use.',
  ],
  '/veterans-day': [
    'Veterans Day Messages{year}: Thanking a Veteran',
    'Veterans Day messages to copy, for a parent, grandparent, partner, friend or coworker who served. With Remembrance Day and the dates.',
  ],
  '/thanksgiving-messages': [
    'Thanksgiving Messages{year}: What to Write',
    'Thanksgiving messages to copy: for family, the host, a partner, friends, coworkers, someone far away or grieving. US and Canada dates.',
  ],
  '/hanukkah': [
    'Happy Hanukkah Messages and Wishes{year}',
    'Hanukkah messages to copy, for family, a partner, friends, coworkers, someone far away or grieving. With the dates and the greetings people use.',
  ],
  '/christmas-messages': [
    'Christmas Messages{year}: What to Write in a Card',
    'Christmas messages to copy, for family, a partner, friends, coworkers, someone far away or grieving. Card messages, short texts and sign-offs.',
  ],
  '/holiday-messages': [
    'Holiday Card Messages{year}: Happy Holidays Wishes',
    'holiday card messages to copy: happy holidays wishes for family, friends, coworkers, clients and mixed lists, plus Kwanzaa and the dates.',
  ],
  '/new-year-messages': [
    'Happy New Year{year} Messages and Wishes',
    'New Year messages to copy: midnight texts, card wishes, and words for family, a partner, friends, coworkers and someone far away or grieving.',
  ],
  '/womens-day': [
    "International Women's Day Messages & Wishes{year}",
    "International Women's Day messages to copy: for your mother, partner, sister, friend, daughter, a coworker or mentor, someone far away or grieving.",
  ],
  '/friendship-day-messages': [
    'Happy Friendship Day Messages and Wishes{year}',
    'Friendship Day messages to copy: for a best friend, an old friend, a friend far away, a new friend, a work friend, the group chat. With the dates.',
  ],
  '/st-patricks-day': [
    "Happy St. Patrick's Day Messages and Wishes{year}",
    "St. Patrick's Day messages to copy, for family, a partner, friends, coworkers, someone far away or grieving. With the date and the Irish greeting.",
  ],
  '/passover': [
    'Passover Wishes and Messages for Pesach{year}',
    'Passover wishes to copy: for the Seder host, family, a partner, friends, coworkers, someone far away or grieving. With the dates and Pesach greetings.',
  ],
  '/ramadan': [
    'Ramadan and Eid Mubarak Messages and Wishes{year}',
    'Ramadan and Eid messages to copy, for family, a partner, friends, a fasting coworker, someone far away or grieving. With the dates and greetings.',
  ],
  '/holi': [
    'Happy Holi Messages, Wishes and Greetings{year}',
    'Happy Holi messages and wishes to copy, for family, a partner, friends, coworkers, someone far away or grieving. With Holika Dahan and the dates.',
  ],
} as const;

/**
 * The union of the exact paths above, so a page added to the object is accepted by the functions
 * below without further changes. Each value is a pair, the title first and the description second,
 * and the functions pick them by position.
 */
export type SeasonalPath = keyof typeof seasonalPages;

/**
 * Narrows any string to a path that may be used as an index below. The match is exact:
 * "/halloween" passes, "/halloween/" doesn't. Callers with a path from outside need this check
 * first, since an unknown one would make the lookups fail.
 */
export const isSeasonalPath = (path: string): path is SeasonalPath => path in seasonalPages;

/**
 * The space belongs to the inserted year, so the templates have none before {year}. "Happy New
 * Year{year} Messages and Wishes" becomes "Happy New Year 2027 Messages and Wishes" with 2027, and
 * "Happy New Year Messages and Wishes" with undefined or 0. A string pattern replaces the first
 * match only, so a title can hold the placeholder once.
 */
export const seasonalPageTitle = (path: SeasonalPath, year?: number) =>
  seasonalPages[path][0].replace('{year}', year ? ` ${year}` : '');

/**
 * The stored text continues the sentence that the number begins, as in "44 Diwali messages to
 * copy, for family". A new description must therefore start with a plural noun phrase and contain
 * no number of its own. The count is put in as it is, so 1 would still be followed by "messages".
 */
export const seasonalPageDescription = (path: SeasonalPath, count: number) =>
  `${count} ${seasonalPages[path][1]}`;
