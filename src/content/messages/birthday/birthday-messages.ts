/*
 * Supplies the content of the page at /birthday-messages as plain data, without functions of its
 * own. When the module loads, the path picks a count out of pageCounts, and that count is written
 * into the search texts and the hero lead, so both constants must exist before the exported object
 * is built. The messages sit in labelled groups under filter, while blocks sets out the sections
 * of the page in order. Some blocks carry their own text, and others are bare names such as 'faq',
 * whose content sits in another field of the same object. The length range is exported separately
 * as plan.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * One constant serves as the lookup key for the count and as the path field of the export, so the
 * two cannot drift apart. The leading slash is part of the key: without it the lookup below would
 * ask for a different entry. The favorites key and the signup source further down spell
 * 'birthday-messages' without the slash as separate literals, so they don't follow when this value
 * changes. With no type annotation, the constant keeps its exact literal type instead of widening
 * to string.
 */
const path = '/birthday-messages';
/**
 * Read once at load and then pasted into five strings: the title, the description, the two webPage
 * texts and the hero lead. Nothing in this module adds up the groups, so a message added below
 * does not change the number by itself. The groups now hold 8 + 7 + 6 + 7 + 6 + 5 + 6 + 8 = 53
 * messages, which is the sum to compare with. If the key had no entry, the value would be
 * undefined, and the template strings would print that word without throwing.
 */
const count = pageCounts[path];

/**
 * The messages below fit this range with little to spare. The shortest, 'Hooray for you and your
 * birthday!', has 33 characters, and the longest, the one that begins with sleeping late, has 108,
 * so they stay 2 characters inside each end. Spaces and punctuation are included in those figures.
 * Measure a new or edited message before adding it, above all in the Short group, where several
 * lines are under 40. Nothing in this module compares the messages with the range, so a line
 * outside it raises no error here.
 */
export const plan: Plan = {
  characters: { min: 31, max: 110 },
};

/**
 * The satisfies check at the end tests this literal against Page while the export keeps its own
 * narrower type. Several parts must change together. The description and the lead promise messages
 * for friends, family, coworkers and partners, and each of those has a group, so removing one
 * would make the texts untrue. The 'recent' entry in blocks goes with the recent field, and 'faq'
 * with the faq list. Messages are bare strings here, without an author, and their order in each
 * array is the order in which they are handed on. Lines with an apostrophe use double quotes to
 * avoid escaping.
 */
export default {
  path,
  head: {
    title: `${count} Happy Birthday Messages & Wishes for Everyone (${seoYear})`,
    description: `Find the right happy birthday message. ${count} free, copyable wishes for friends, family, coworkers, and partners. Sort by category and copy instantly.`,
    webPage: {
      name: `${count} Happy Birthday Messages for Everyone (${seoYear})`,
      description: `Find the right happy birthday message. ${count} free, copyable wishes for friends, family, coworkers, and partners.`,
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Birthday Messages' }],
  recent: { title: 'Birthday Messages', emoji: '🎈' },
  hero: {
    emoji: '🎈',
    h1: 'Happy Birthday Messages',
    lead: `${count} birthday messages for friends, family, coworkers, and partners. Find the right words, copy, and send instantly.`,
    share: 'Happy Birthday Messages & Wishes',
    shareOnPhones: true,
  },
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'birthday-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'May your birthday be filled with love and laughter, and the year ahead with health and happiness.',
          "Happy birthday to you! You make a lot of people's lives better, mine included.",
          "Wishing you a wonderful birthday and a year that's good to you. You deserve it.",
          "Happy birthday! Whatever you've got planned today, I hope it turns out even better.",
          'Please accept my warmest wishes on your birthday, along with my hopes for a fine year to come.',
          "Another year of you in the world, and I'm very much in favor of it. Happy birthday!",
          'Thinking of you today and wishing you the happiest of birthdays.',
          'Happy birthday! Sleep late if you can, skip whatever can wait, and let people make a fuss over you for once.',
        ],
      },
      {
        label: 'Friend',
        messages: [
          'Happy birthday to a dear friend, with love and thanks for all the good times.',
          "You've heard all my stories and you still laugh. Happy birthday, my friend!",
          "Happy birthday! Thank you for always showing up, even when I say I'm fine.",
          'Your friendship has been one of the great privileges of my life. Warmest wishes on your birthday.',
          "Happy birthday! I don't remember deciding we'd be friends, but I'd like to take full credit for the idea.",
          'A friend like you deserves a whole birthday week.',
          "Happy birthday! I hope we're still this silly together when we're ninety.",
        ],
      },
      {
        label: 'Partner',
        messages: [
          'Happy birthday to the one I love, today and for all the birthdays to come.',
          "I'm so glad you were born, and even gladder you ended up with me. Happy birthday!",
          "Happy birthday to my favorite person to do nothing with. Tonight, let's do something.",
          "Happy birthday, love. Ask me for anything today, because I'm in no condition to say no to you.",
          'My dearest, on your birthday I wish you every bit of the happiness you have given me.',
          'Another year of loving you. It still feels like the best idea I ever had. Happy birthday.',
        ],
      },
      {
        label: 'Family',
        messages: [
          "Happy birthday from the people who've known you longest. We love you so much.",
          'Happy birthday, Mom! Everything I know about looking after people, I learned from you.',
          "Happy birthday, Dad, with love and gratitude for all you've done for me.",
          'Happy birthday to my sister, the one person who never needs our family explained to her.',
          "Happy birthday, brother! I didn't get a say in having you around, but you'd have had my vote.",
          'Dear Grandma, wishing you a beautiful birthday and many more years of good health and happiness.',
          "Happy birthday to our girl. We're so proud of you, and we always will be.",
        ],
      },
      {
        label: 'Coworker',
        messages: [
          'Happy birthday! I hope your inbox is quiet today and your lunch break is long.',
          'Happy birthday to the person who makes Mondays a lot easier. Have a great day!',
          "Wishing you a happy birthday and a great year ahead. It's a pleasure to work with you.",
          'The whole team joins me in wishing you a very happy birthday and continued success.',
          "Work wouldn't be half as much fun without you, so happy birthday from a grateful coworker!",
          'Happy birthday! Please leave on time today. The rest of us will manage, probably.',
        ],
      },
      {
        label: 'Belated',
        messages: [
          'Belated happy birthday, and best wishes for a wonderful year!',
          'Please forgive these late birthday wishes, which come with my warmest regards for the year ahead.',
          "I forgot to write, but I didn't forget how much I like you. Happy belated birthday!",
          "Happy belated birthday! Let's just say I wanted your celebration to last a bit longer.",
          'A few days late, but I mean every word: I hope you had a wonderful birthday.',
        ],
      },
      {
        label: 'Milestone',
        messages: [
          "Happy 18th birthday! You're officially an adult. You can still call us about everything.",
          'Happy 21st birthday, and welcome to a decade with just about everything ahead of you!',
          'Happy 30th birthday! Your twenties were fun. I think this next part will be even better.',
          "Happy 40th! Of all the versions of you I've known, this one is my favorite.",
          'Warmest congratulations on your 50th birthday, with every good wish for the years ahead.',
          'Happy 60th birthday! May the years to come bring you good health and plenty of time for what you love.',
        ],
      },
      {
        label: 'Short',
        messages: [
          'Wishing you a very happy birthday!',
          "Happy birthday! Today's all about you.",
          'My very best to you on your birthday.',
          "Happy birthday! You're one of my favorites.",
          'Best wishes on your birthday and always.',
          'Hooray for you and your birthday!',
          'Have the best day. You deserve it!',
          'Happy birthday! Sending you a big hug.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'How to write a great birthday message',
      items: [
        {
          title: 'Start Strong',
          text: 'Open with their name and the wish itself: "Happy birthday, Sam!"',
        },
        {
          title: 'Add a Compliment',
          text: 'Name one thing you like about them: "You always make new people feel welcome."',
        },
        {
          title: 'Look Forward',
          text: 'Wish them something they want from the year ahead: "I hope you love the new job."',
        },
        {
          title: 'Sign Off Warmly',
          text: 'End the way you\'d say goodbye in person. "Love you, talk soon" suits a friend, and "Best wishes" suits a client.',
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never forget a birthday again',
      text: 'Tivalune emails you before every important date, so you have time to send the right message.',
      links: [['/greeting-generator', 'Greeting Generator']],
      signup: { label: 'Set free reminders' },
    },
    { kind: 'signup', source: 'birthday-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/birthday-wishes', 'Birthday Wishes'],
        ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/templates/belated-birthday-wishes', 'Belated Birthday Wishes'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/birthday-reminder-app', 'Birthday Reminder App'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What is the best simple birthday message?',
      a: 'One warm line is enough: "Happy birthday! I hope today is a good one, start to finish." If you add their name and one thing you like about them, it won\'t sound like anybody else.',
    },
    {
      q: 'How do you wish someone a happy birthday professionally?',
      a: 'Keep it short, friendly and free of remarks about age. "Happy birthday, Priya! It\'s a pleasure to work with you. Enjoy your day" suits a colleague, a client and a manager alike.',
    },
    {
      q: 'What do you write when you forgot a birthday?',
      a: 'Say so in half a sentence, then make it about them: "Happy belated birthday! I missed the day, but I\'ve been thinking of you." One apology is enough, and an invitation helps.',
    },
    {
      q: 'How can I make a birthday message more personal?',
      a: 'Add one detail that only you would know: a shared trip, a joke, something they did this year. "Happy birthday to the only person who ever beat me at chess in an airport" needs nothing else.',
    },
    {
      q: 'Is a text enough, or should I send a card?',
      a: 'For most people, a text on the day is enough. For parents, grandparents and milestone birthdays a card is worth the stamp, because it gives them something in your handwriting to keep.',
    },
  ],
} satisfies Page;
