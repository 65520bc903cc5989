/*
 * Holds the words of the Valentine's Day page as data, with a length range for its messages beside
 * them. In the default export, `blocks` sets the order of the page: strings such as 'messages' and
 * 'faq' stand for content kept in other fields of the same object, while objects carry their own.
 * The message count is looked up once and written into the texts as the module loads; the title
 * and `webPage` remain functions because they need the year of a holiday occurrence.
 * `pageTexts.ts` finds the file through its glob, one folder down, and reads both exports.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves as the key into `pageCounts`, the page's own path and the target of the last breadcrumb,
 * so the three can't drift apart. As a `const` without an annotation it keeps its literal type;
 * annotated as `string`, it would lose that for the lookup and for the `CountedPath` check. The
 * leading slash matters too: `linksIn` recognizes a whole string as a link by it, and for this
 * page returns this path, '/messages' and this path again.
 */
const path = '/valentines-day-messages';
/**
 * Comes from the table, not from the groups below, so adding or removing a message here doesn't
 * change it by itself. The groups hold 7 + 7 + 7 + 6 + 7 + 6 + 4 + 7 = 51 messages, and
 * `messagesOf` returns just those, since the page has no `tail` and no section with messages. The
 * hero's jump label uses {n} instead, because that number follows what is shown: 4 once "Funny" is
 * chosen, while the texts built from this constant stay as they are.
 */
const count = pageCounts[path];

/**
 * Applies to the messages in the groups, not to the lead, the etiquette lists or the answers. The
 * shortest message now, "With love and devotion on Valentine's Day.", has 42 characters and the
 * longest, about skipping who's doing what and when, has 131, so both ends leave a little room.
 * There is no `placeholders` entry because no message has a bracketed part; a message with
 * "[name]" would need one. It is a separate export so that it stays out of the page data that
 * browsers get.
 */
export const plan: Plan = {
  characters: { min: 39, max: 140 },
};

/**
 * `satisfies` checks the object against `Page` without widening its type. The order of `groups` is
 * the order in which `messagesOf` lists the messages. A group's label does double duty: it heads
 * the list when that group is chosen and, as no group has an `id`, it also names the group in copy
 * events, so rewording a label changes those events. `copyAll` supplies the name while all groups
 * are shown. Messages belong in `filter.groups`; texts in blocks with a `kind`, such as the date
 * ideas, aren't collected as messages. Without `recent`, visits to the page aren't recorded.
 */
export default {
  path,
  occasion: 'valentinesDay',
  holiday: 'valentinesDay',
  head: {
    // Takes the first occurrence of the page's `holiday`, so an occurrence in 2027 makes the title
    // end in "Sweet 2027 | Tivalune". `textsIn` calls it in the same way when it gathers strings,
    // and tells it from a component by its name: a function in a property takes the property's
    // name, and "title" begins with a small letter. Removing `holiday` would leave that call
    // without an argument, and destructuring `year` from undefined throws.
    title: ({ year }) =>
      `${count} Valentine's Day Messages & Wishes: Romantic, Funny & Sweet ${year} | Tivalune`,
    description: `${count} Valentine's Day messages for husband, wife, boyfriend, girlfriend, and friends. Romantic, funny, and heartfelt Valentine wishes you can copy and send free!`,
    keywords:
      "valentine's day messages, valentine wishes, happy valentine's day messages, valentine messages for him, valentine messages for her, romantic valentine messages, funny valentine messages, valentine's day card messages, valentine texts",
    social: {
      title: `${count} Valentine's Day Messages: Romantic & Funny Wishes | Tivalune`,
      description: `Find the right Valentine's Day message for him, her, friends, or family. ${count} romantic, funny, and sweet Valentine wishes.`,
    },
    // Returns an object where the title returns a string; `textsIn` goes on into the result, so
    // both of its strings are gathered. The parentheses around the braces are needed, or they
    // would be read as a function body. Only the name depends on the year. The description could
    // stand outside the function, but the two are delivered together as one value.
    webPage: ({ year }) => ({
      name: `${count} Valentine's Day Messages & Wishes for ${year}`,
      description: `${count} romantic Valentine's Day messages for husband, wife, boyfriend, girlfriend, and friends. Heartfelt, funny, and sweet Valentine wishes to copy and send.`,
    }),
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: "Valentine's Day Messages", to: path },
  ],
  hero: {
    h1: "Valentine's Day Messages",
    lead: `${count} romantic, funny, and heartfelt Valentine's Day messages for your special someone. Copy, personalize, and send your Valentine wish.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    copyAll: "Valentine's Day",
    favorites: { key: 'valentines-day-messages', chip: 'second', coupling: 'exclusive' },
    groups: [
      {
        label: 'Romantic',
        emoji: '💕',
        messages: [
          "Happy Valentine's Day to my one and only, with all my love now and forever.",
          'Will you be my Valentine again this year? I still get a little nervous when I ask.',
          "Happy Valentine's Day to the person who makes me want to come home early. I love you so much.",
          "On this Valentine's Day, allow me to say plainly what I feel all year: I am devoted to you.",
          "I know it's just a date on the calendar. I know the cards are corny. I don't care. I'll take any excuse to tell you I love you.",
          "I've been lucky a few times in my life, but never as lucky as when I met you. Happy Valentine's Day!",
          'Every heart in every store window has been making me think of you since January.',
        ],
      },
      {
        label: 'For husband',
        emoji: '💙',
        messages: [
          "Happy Valentine's Day to my husband, who can still make me laugh when I'm trying to stay annoyed.",
          "I said yes to you once, and I'd say it again every February. Happy Valentine's Day, my love.",
          "Happy Valentine's Day! You're a wonderful husband, and I don't tell you often enough. Consider this a start.",
          "To my dear husband on Valentine's Day, with deepest love and gratitude for the life we have made.",
          "Happy Valentine's Day to my loving husband, who makes every day brighter and every year sweeter.",
          "Happy Valentine's Day to the man I'm proud to call my husband and lucky to call my sweetheart.",
          "Happy Valentine's Day! We spend so much time on who's doing what and when. Today I'd like to skip all that. I just want my husband.",
        ],
      },
      {
        label: 'For wife',
        emoji: '💗',
        messages: [
          "Happy Valentine's Day to my wife, who still turns my head when she walks into a room.",
          "Happy Valentine's Day to my darling wife, who had my heart from the start and always will.",
          "To my wife on Valentine's Day: my love for you is matched only by my admiration.",
          "You've carried so much this year, and I've seen all of it. Happy Valentine's Day to my amazing wife.",
          "Will you be my Valentine? I realize we're married. I realize you've more or less agreed already. I just like hearing you say yes.",
          "You were beautiful on our wedding day, but I'd pick the way you look today. Happy Valentine's Day.",
          "Dear wife, happy Valentine's Day. Marrying you is the smartest thing I've ever done.",
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '🥰',
        messages: [
          "Happy Valentine's Day to the sweetest boyfriend anyone could ask for, with love and kisses.",
          "Happy Valentine's Day to the guy who can turn a bad week around just by showing up.",
          "I've liked you since our first date, and I've been trying to play it cool ever since. Happy Valentine's Day!",
          "Happy Valentine's Day! I made a list of everything I love about you. It's long, so you'd better come over.",
          'It would make me very happy, sir, if you would do me the honor of being my Valentine.',
          "You're so easy to be around, and I've never felt this comfortable with anyone. Happy Valentine's Day!",
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '🌹',
        messages: [
          "Happy Valentine's Day, beautiful, with all my love and a heart that belongs to you.",
          "For you on Valentine's Day, with my sincere affection and the hope of many more together.",
          "Happy Valentine's Day to my girlfriend. I still can't quite believe I get to call you that.",
          "I wanted to write something smooth. I tried a few things. They were all terrible. So: I'm crazy about you. Happy Valentine's Day!",
          "Happy Valentine's Day! Everything's more fun with you, even the things I used to hate. Like mornings.",
          "Out of all the notifications on my phone, yours is the only one I run for. Happy Valentine's Day, love.",
          'I finally understand what all the fuss over February 14 is about, thanks to you.',
        ],
      },
      {
        label: 'For friends',
        emoji: '🤗',
        messages: [
          "Happy Valentine's Day to a dear friend who fills my life with love and laughter.",
          "Valentine's Day seems a fitting occasion to thank you for your loyal and generous friendship.",
          "They make a lot of cards for couples and not nearly enough for people like you. Happy Valentine's Day, my friend!",
          "Happy Valentine's Day to the most drama-free relationship I've ever been in!",
          "Happy Valentine's Day to the friend who knows everything about me and still picks up the phone. 💛",
          "I don't say this enough because we're usually busy laughing: I love you, my friend. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Valentine's Day! I love you even more than I'll love the half-price chocolate tomorrow.",
          'Following a thorough search, I am pleased to offer you the position of Valentine. There were no other candidates.',
          "I bought into a commercial holiday for you, and if that isn't love, I'd like my money back.",
          "I'd climb the highest mountain for you. Or the stairs, if the elevator's broken. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          "Happy Valentine's Day! You have my whole heart.",
          'Still my Valentine, after all this time. I love you.',
          "Happy Valentine's Day to my favorite person.",
          'You and me, today and every day after that. 💕',
          "With love and devotion on Valentine's Day.",
          'Be my Valentine, this year and every year.',
          "Hugs, kisses and a very happy Valentine's Day!",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Valentine's Day message etiquette",
      dos: [
        "Write it in your own words, even if they're plain.",
        'Mention one memory, or one thing that you love about them.',
        'Use their name, or the one that only you call them.',
        'Add a gesture. It can be as small as a note by their keys.',
      ],
      donts: [
        'Copy a message without changing a word of it.',
        "Compare your relationship with anyone else's.",
        'Make it about the price of the present.',
        'Leave it until the evening, so they spend the day thinking you forgot.',
      ],
    },
    {
      kind: 'cards',
      heading: "Valentine's Day date ideas",
      items: [
        {
          title: 'Cook something new together',
          text: 'Choose a dish that neither of you has made, and shop for it together.',
          tag: 'Easy',
        },
        {
          title: 'A picnic under the stars',
          text: 'Blankets, a thermos and a dark spot outside town. On a cold night, spread the blanket indoors.',
          tag: 'Easy',
        },
        {
          title: 'A walk back in time',
          text: 'Visit the places where you met, first kissed and had your first argument. End with something hot to drink.',
          tag: 'Easy',
        },
        {
          title: 'Trade love letters',
          text: 'Write for twenty minutes in different rooms, then read them to each other.',
          tag: 'Easy',
        },
        {
          title: 'A spa night at home',
          text: 'Warm towels, good oil and a playlist. Turn off your phones before you run the bath.',
          tag: 'Medium',
        },
        {
          title: 'A surprise scavenger hunt',
          text: 'Hide five notes around the house or the town. The last one leads to you.',
          tag: 'Medium',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: "Never Forget Valentine's Day Again",
      subtext:
        "Set free reminders for Valentine's Day, birthdays, anniversaries & more, so you always have time to send something thoughtful.",
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: "What should I write in a Valentine's Day card?",
      a: 'Say what you love about them and give one example from the past year. Even if the card has a printed verse, add a line by hand.',
    },
    {
      q: "Is Valentine's Day only for couples?",
      a: "No. Plenty of people write to friends, parents and children. In Finland it's called Friend's Day, and friends send each other cards.",
    },
    {
      q: "What do I write for Valentine's Day in a long-distance relationship?",
      a: "Tell them about a moment when you missed them, and what you'll do when you see each other again. Time your message so that it's there when they wake up.",
    },
    {
      q: "How can I make a Valentine's message more personal?",
      a: 'Replace one general word with a real one: not "your smile," but "your smile when the train was late." A nickname, a place or an old joke works just as well.',
    },
    {
      q: "Where does Valentine's Day come from?",
      a: "It's named after Saint Valentine, whose feast day is February 14. The link with romance goes back to the Middle Ages, when Geoffrey Chaucer wrote of birds choosing their mates on that day.",
    },
  ],
} satisfies Page;
