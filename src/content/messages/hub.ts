/*
 * Builds the data for a hub of message collections: a list of collections with their counts, a
 * grand total, a set of seasonal links and the FAQ. The numbers all start in pageCounts, which is
 * read once per row of the private collections table. From there they flow downward through the
 * exports: rows with counts, then the sum, then the formatted sum, then the first FAQ answer.
 * Everything is computed once, when the module loads, and since these are const declarations, each
 * step has to stay below the one it reads from.
 */
import type { FaqEntry } from '../../components/head/schemas.ts';
import { type CountedPath, pageCounts } from '../../utils/site/pageCounts.ts';

/** Each description follows the collection's number of messages. */
const collections: [path: CountedPath, emoji: string, title: string, description: string][] = [
  [
    '/birthday-wishes',
    '🎂',
    'Birthday Wishes',
    'happy birthday messages for friends, family, lovers & coworkers',
  ],
  [
    '/condolence-messages',
    '🕊️',
    'Condolence & Sympathy',
    'heartfelt sympathy messages for difficult times',
  ],
  ['/get-well-messages', '💐', 'Get Well Soon', 'caring recovery wishes and support messages'],
  ['/apology-messages', '💔', 'Apology & Sorry', 'sincere apology messages to mend relationships'],
  [
    '/farewell-messages',
    '👋',
    'Farewell & Goodbye',
    'touching farewell messages for every departure',
  ],
  [
    '/blog/retirement-wishes-messages',
    '🎉',
    'Retirement Wishes',
    'retirement congratulations and well-wishes',
  ],
  [
    '/congratulations-messages',
    '🏆',
    'Congratulations',
    'congratulations messages for achievements & milestones',
  ],
  ['/anniversary-messages', '💍', 'Anniversary Messages', 'anniversary messages by milestone year'],
  ['/wedding-wishes', '💒', 'Wedding Wishes', 'wedding congratulations and card messages'],
  [
    '/new-baby-messages',
    '👶',
    'New Baby Congratulations',
    'messages welcoming a new addition to the family',
  ],
  [
    '/blog/thank-you-messages-for-every-occasion',
    '🙏',
    'Thank You Messages',
    'thank you messages for gifts, help, teachers, coworkers and more',
  ],
  ['/love-messages', '💕', 'Love Messages', 'romantic, flirty, deep, and sweet love messages'],
  [
    '/good-morning-messages',
    '🌅',
    'Good Morning Messages',
    'uplifting good morning messages for partners, friends, and family',
  ],
  [
    '/good-luck-messages',
    '🍀',
    'Good Luck Messages',
    'good luck wishes for new ventures and challenges',
  ],
  [
    '/thinking-of-you-messages',
    '💭',
    'Thinking of You',
    'thoughtful messages to let someone know you care',
  ],
  [
    '/blog/what-to-write-in-an-engagement-card',
    '💍',
    'Engagement Wishes',
    'engagement congratulations and card messages',
  ],
  [
    '/promotion-messages',
    '🏆',
    'Promotion Congratulations',
    'promotion and new job congratulations messages',
  ],
  ['/baby-shower-messages', '🍼', 'Baby Shower Wishes', 'baby shower messages and card wishes'],
  [
    '/blog/what-to-write-in-a-housewarming-card',
    '🏠',
    'Housewarming Messages',
    'housewarming wishes and new home congratulations',
  ],
  ['/reunion-messages', '🤝', 'Reunion Messages', 'reunion messages for family and class reunions'],
  [
    '/encouragement-messages',
    '💪',
    'Encouragement Messages',
    'uplifting messages for anyone who needs encouragement',
  ],
  [
    '/miss-you-messages',
    '💜',
    'Miss You Messages',
    'heartfelt miss you messages for friends, partners & family',
  ],
  [
    '/funny-birthday-wishes',
    '😂',
    'Funny Birthday Wishes',
    'hilarious birthday messages for friends, family & coworkers',
  ],
  [
    '/graduation',
    '🎓',
    'Graduation Messages',
    'graduation wishes for high school, college & grad school',
  ],
  [
    '/work-anniversary-messages',
    '🏆',
    'Work Anniversary Messages',
    'professional messages for work anniversaries & milestones',
  ],
  [
    '/welcome-messages',
    '👋',
    'Welcome Messages',
    'warm welcome messages for new team members, neighbors & more',
  ],
  [
    '/holiday-messages',
    '🎄',
    'Holiday Messages',
    'holiday card messages for mixed lists, coworkers, clients & Kwanzaa',
  ],
  [
    '/short-birthday-messages',
    '⚡',
    'Short Birthday Messages',
    'short & sweet birthday messages perfect for texts & cards',
  ],
  [
    '/valentines-day',
    '💝',
    "Valentine's Day Messages",
    "romantic Valentine's Day messages and wishes for your loved ones",
  ],
  [
    '/mothers-day',
    '💐',
    "Mother's Day Messages",
    "heartfelt Mother's Day messages for mom, grandma & stepmom",
  ],
  [
    '/fathers-day',
    '👔',
    "Father's Day Messages",
    "heartfelt Father's Day messages for dad, grandpa & stepdad",
  ],
  [
    '/christmas-messages',
    '🎄',
    'Christmas Messages',
    'Merry Christmas messages for family, friends, coworkers & kids',
  ],
  [
    '/easter',
    '🐣',
    'Easter Messages',
    'Happy Easter messages for family, friends, kids & coworkers',
  ],
  [
    '/friendship-day-messages',
    '🤝',
    'Friendship Day Messages',
    'Friendship Day messages for best friends, work friends & groups',
  ],
  [
    '/thanksgiving-messages',
    '🦃',
    'Thanksgiving Messages',
    'Thanksgiving messages for family, the host, friends & coworkers',
  ],
  [
    '/hanukkah',
    '🕎',
    'Hanukkah Messages',
    'Hanukkah messages for family, friends, coworkers & interfaith families',
  ],
  [
    '/veterans-day',
    '🎖️',
    'Veterans Day Messages',
    'Veterans Day messages for a parent, partner, friend or coworker who served',
  ],
];

/**
 * Turns each tuple into a named object, so importers don't depend on the position of a field. The
 * map keeps the order of the table, so moving a row there moves it here too. The tuple order
 * matters: emoji, title and description are all plain strings, and the compiler won't notice if
 * two of them are swapped.
 */
export const MESSAGE_COLLECTIONS = collections.map(([path, emoji, title, description]) => {
  // The CountedPath type on the table makes a mistyped path a compile error. Without that check, a
  // lookup that found nothing would put the word "undefined" into the description and turn the
  // total below into NaN.
  const count = pageCounts[path];
  // The count is returned twice, as a number for summing and inside the text for reading. With a
  // count of 48, a row ending in "baby shower messages and card wishes" gives "48 baby shower
  // messages and card wishes". That is why the descriptions in the table carry no number and
  // mostly start in lower case.
  return { path, emoji, title, count, description: `${count} ${description}` };
});

/**
 * Adds up the rows above and nothing else, so a page counts toward the total only if it has a row
 * in the table. A path listed twice would be added twice. The starting 0 is needed because the
 * items are objects: without it the first object itself would become the running sum. It also
 * makes an empty table give 0 instead of throwing.
 */
export const MESSAGE_TOTAL = MESSAGE_COLLECTIONS.reduce((sum, { count }) => sum + count, 0);
/**
 * The locale is fixed so the text comes out the same on every machine, whatever its own language
 * settings. A total of 1234 becomes "1,234". Use MESSAGE_TOTAL for arithmetic, because this one is
 * a string.
 */
export const MESSAGE_TOTAL_TEXT = MESSAGE_TOTAL.toLocaleString('en-US');

/**
 * A separate list kept by hand, with no counts. Seven of its sixteen paths, such as /easter and
 * /hanukkah, also have a row in the table above, but with their own shorter titles and sometimes
 * another emoji, so a change to one list doesn't reach the other. The paths here are plain strings
 * and aren't checked against CountedPath. Adding a chip changes neither the total nor the number
 * of categories.
 */
export const SEASONAL_CHIPS = [
  { path: '/mothers-day', emoji: '👩', title: "Mother's Day" },
  { path: '/fathers-day', emoji: '👨', title: "Father's Day" },
  { path: '/graduation', emoji: '🎓', title: 'Graduation' },
  { path: '/easter', emoji: '🐣', title: 'Easter' },
  { path: '/halloween', emoji: '🎃', title: 'Halloween' },
  { path: '/diwali', emoji: '🪔', title: 'Diwali' },
  { path: '/ramadan', emoji: '🌙', title: 'Ramadan & Eid' },
  { path: '/st-patricks-day', emoji: '☘️', title: "St. Patrick's Day" },
  { path: '/womens-day', emoji: '💪', title: "Women's Day" },
  { path: '/holi', emoji: '🎨', title: 'Holi' },
  { path: '/passover', emoji: '✡️', title: 'Passover' },
  { path: '/nowruz', emoji: '🌸', title: 'Nowruz' },
  { path: '/veterans-day', emoji: '🎖️', title: 'Veterans Day' },
  { path: '/hanukkah', emoji: '🕎', title: 'Hanukkah' },
  { path: '/christmas-messages', emoji: '🎄', title: 'Christmas' },
  { path: '/new-year-messages', emoji: '🥂', title: "New Year's" },
];

/**
 * The first answer takes both of its numbers from the exports above, so adding a row to the table
 * updates the total and raises the category count, now 37, by one. The occasions it names are
 * typed by hand, however, and so are those in the last answer. When a collection is removed or
 * renamed, check that these sentences still name only what the table holds.
 */
export const HUB_FAQ: FaqEntry[] = [
  {
    q: 'How many free messages does Tivalune offer?',
    a: `There are ${MESSAGE_TOTAL_TEXT} messages in ${MESSAGE_COLLECTIONS.length} categories, including sympathy, congratulations, get well, farewell, retirement, wedding wishes, new baby, thank you, good luck, thinking of you, apology and anniversary messages. All of them are free to copy and use.`,
  },
  {
    q: 'Can I customize the messages?',
    a: 'Yes. Copy any message, then add a name or a detail that only you would know. With a free account, you can also start from an AI-written draft.',
  },
  {
    q: 'Are these messages free to use?',
    a: "Yes. Use any of them in a card, a text, an email, a social media post or any other personal note. You don't need an account.",
  },
  {
    q: 'What occasions do you have messages for?',
    a: "Birthdays, anniversaries, weddings, new babies, retirements and farewells, along with the times you want to say congratulations, thank you, good luck, get well, I'm sorry or I'm thinking of you. There are sympathy messages too, and pages for holidays all through the year.",
  },
];
