/*
 * Supplies the content of the birthday messages page as one plain object: head texts, hero,
 * grouped messages, the sequence of blocks and the questions with their answers. There are no
 * functions; the object is built once, when the module is evaluated. The path selects a number
 * from the imported table, and that number and the year flow into the texts through template
 * strings. The messages themselves are not counted here, so the number in the texts and the length
 * of the lists are two separate facts to keep in step.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * Serves both as the page's own path and as the key into pageCounts, so a new path needs an entry
 * under the same spelling there. Other places repeat it as a literal and don't follow a change:
 * the favorites key and the source of the signup block both say birthday-messages without the
 * slash. Links from elsewhere have to be changed by hand as well.
 */
const path = '/birthday-messages';
/**
 * Appears in five texts: the title, the description, the name and description under webPage, and
 * the lead of the hero. With a count of 50 and the year 2026, the title would read "50 Happy
 * Birthday Messages & Wishes for Everyone (2026)". The groups below hold 8, 7, 6, 7, 6, 5, 6 and 8
 * messages, which makes 53. Adding or removing a message changes that sum but not this constant,
 * which depends on the table alone. The cards, the questions and the offer are not part of the
 * sum.
 */
const count = pageCounts[path];

/**
 * The satisfies clause at the end checks the object against Page at compile time and still keeps
 * its own, narrower type. Entries in blocks are either objects that carry their content or bare
 * strings such as 'messages' and 'faq', which carry none; the messages and questions stand under
 * browser and faq instead. Links are pairs with the path first and the label second, and both are
 * strings, so a swapped pair is easy to overlook. The texts under webPage are shorter variants of
 * the title and description, not references to them, so a change of wording has to be made in
 * both.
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
  browser: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'birthday-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Happy birthday! I hope today has good coffee, kind people and no alarm clock in it.',
          'Happy birthday to you! May this year hand you a few of the things you keep giving others.',
          'Another year of you in the world. I am very much in favor of it. Happy birthday!',
          'Happy birthday! Whatever you planned for today, I hope it turns out a little better than that.',
          'Wishing you a birthday with time for the things you always say you have no time for.',
          'Happy birthday! Today you get the last slice, the window seat and the final word.',
          'May the year ahead surprise you, and only in the ways you like. Happy birthday!',
          'Happy birthday! I thought of you when I woke up, and then I went looking for cake.',
        ],
      },
      {
        label: 'Friend',
        messages: [
          'Happy birthday to the friend who answers on the second ring. I hope today is all yours.',
          'You have heard all my stories and still laugh at the right places. Happy birthday, my friend.',
          'Happy birthday! Thank you for every time you said "get in the car" without asking why.',
          'Some people collect stamps. I collected you, and I got the better deal. Happy birthday!',
          'Happy birthday! Save me an evening this week. I have a gift and a great deal of gossip.',
          'To the person who knows my coffee order and my worst secret: happy birthday!',
          'Happy birthday! If we are lucky, we will be this silly together at ninety.',
        ],
      },
      {
        label: 'Partner',
        messages: [
          'Happy birthday, my love. Everything is better with you in it, even the dishes.',
          'I would choose you again today, and you have not even blown out the candles yet.',
          'Happy birthday to my favorite person to do nothing with. Tonight we do something.',
          'You are the best part of all my ordinary days. Today is not one of them. Happy birthday!',
          'Happy birthday, darling. I made breakfast. Please do not look at the kitchen.',
          'Another year of loving you, and I still look up whenever you come in. Happy birthday.',
        ],
      },
      {
        label: 'Family',
        messages: [
          'Happy birthday from the people who knew you before you had teeth. We love you.',
          'Happy birthday, Mom! I hear myself say your sentences now, and I am glad of it.',
          'Happy birthday, Dad. Thank you for teaching me to fix things, and when to call someone.',
          'To my sister on her birthday: you were right about most of it. Enjoy hearing it today.',
          'Happy birthday, brother! You may have the big piece. I have already licked the icing.',
          'Happy birthday, Grandma! No kitchen on earth smells as good as yours. See you Sunday.',
          'Happy birthday to our girl. You fill the house, the calendar and our hearts.',
        ],
      },
      {
        label: 'Coworker',
        messages: [
          'Happy birthday! I hope your inbox is quiet today and your lunch is long.',
          'Happy birthday to someone who makes Monday meetings easier to bear. Have a great day!',
          'Wishing you a happy birthday and a year of projects that finish when they should.',
          'Happy birthday! It is a pleasure to work with you. There is cake by the printer.',
          'Many happy returns! The team would be less organized without you, and far less fun.',
          'Happy birthday! Please leave on time today. That is the gift, and we all chipped in.',
        ],
      },
      {
        label: 'Belated',
        messages: [
          'Happy belated birthday! I missed the day, but I did not stop being glad you were born.',
          'I am late and you are lovely. Happy belated birthday! Can I take you to dinner?',
          'My calendar let me down, and then I let you down. Happy belated birthday, with a hug.',
          'Happy belated birthday! Think of it as a second one. You have earned two this year.',
          'This is late, and it is meant every bit as much. I hope your day was wonderful.',
        ],
      },
      {
        label: 'Milestone',
        messages: [
          'Happy 18th birthday! The world is yours now. It comes with forms to fill in. Call us.',
          'Happy 21st! May you remember the party, and may your friends forget the speeches.',
          'Happy 30th birthday! You kept the good parts of your twenties and lost the flat-share.',
          'Forty looks good on you. It looks like someone who knows what they want. Happy birthday!',
          'Happy 50th! Half a century of you, and we would like to order the same again, please.',
          'Happy 60th birthday! You have earned the slow mornings. Take every one of them.',
        ],
      },
      {
        label: 'Short',
        messages: [
          'Happy birthday! Eat the cake first.',
          'Happy birthday! Today is all about you.',
          'So glad you were born. Happy birthday!',
          'Happy birthday! More of this, please.',
          'Have the day you wish for everyone else.',
          'Happy birthday, you wonderful human.',
          'Cake, candles, you. A perfect day.',
          'Happy birthday! Big hug, right now.',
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
          text: 'Open with their name and the wish itself: "Happy birthday, Sam!" Nobody minds the classics.',
        },
        {
          title: 'Add a Compliment',
          text: 'Name something that is true of them and of nobody else. "You make every table feel like the good one."',
        },
        {
          title: 'Look Forward',
          text: 'Wish them something for the year ahead that they would wish for, too: "May this be the year of the garden."',
        },
        {
          title: 'Sign Off Warmly',
          text: 'End the way you would say goodbye at the door. "See you Saturday, with love" says more than "Regards."',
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
      a: 'One warm line is enough: "Happy birthday! I hope today is a good one, start to finish." If you add their name and one thing you like about them, it will not sound like anybody else.',
    },
    {
      q: 'How do you wish someone a happy birthday professionally?',
      a: 'Keep it short, friendly and free of remarks about age. "Happy birthday, Priya! It is a pleasure to work with you. Enjoy your day" suits a colleague, a client and a manager alike.',
    },
    {
      q: 'What do you write when you forgot a birthday?',
      a: 'Say so in half a sentence, then make it about them: "Happy belated birthday! I missed the day, but I have been thinking of you." One apology is enough, and an invitation helps.',
    },
    {
      q: 'How can I make a birthday message more personal?',
      a: 'Add one detail that only you would know: a shared trip, a joke, something they did this year. "Happy birthday to the only person who ever beat me at chess in an airport" needs nothing else.',
    },
    {
      q: 'Is a text enough, or should I send a card?',
      a: 'A text on the day beats a card that arrives next week. For parents, grandparents and round birthdays a card is worth the stamp, because people keep cards and read them again years later.',
    },
  ],
} satisfies Page;
