import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/birthday-messages';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [8, 7, 6, 7, 6, 5, 6, 8],
  characters: { min: 31, max: 110 },
};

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
          "Happy birthday! I hope today is full of people you like and things you don't have to do.",
          "Happy birthday to you! You make a lot of people's lives better, mine included.",
          "Wishing you a wonderful birthday and a year that's good to you. You deserve it.",
          "Happy birthday! Whatever you've got planned today, I hope it turns out even better.",
          "Happy birthday! Take the day off from worrying about everybody else. It's your turn.",
          "Another year of you in the world, and I'm very much in favor of it. Happy birthday!",
          'Thinking of you today and hoping somebody has already brought you cake. Happy birthday!',
          'Happy birthday! I hope this is the year you finally get to do that thing you keep talking about.',
        ],
      },
      {
        label: 'Friend',
        messages: [
          'Happy birthday to the friend I call first, whether the news is good or bad.',
          "You've heard all my stories and you still laugh. Happy birthday, my friend!",
          "Happy birthday! Thank you for always showing up, even when I say I'm fine.",
          "I don't know what I'd do without you, and I don't plan to find out. Happy birthday!",
          "Happy birthday! Keep an evening free this week. Dinner's on me, and I want to hear everything.",
          'To the person who knows my coffee order and all my secrets: happy birthday!',
          "Happy birthday! I hope we're still this silly together when we're ninety.",
        ],
      },
      {
        label: 'Partner',
        messages: [
          "Happy birthday, my love. Everything's better with you, even doing the dishes.",
          "I'm so glad you were born, and even gladder you ended up with me. Happy birthday!",
          "Happy birthday to my favorite person to do nothing with. Tonight, let's do something.",
          'You make every ordinary day better, so I hope today is extraordinary. Happy birthday, love.',
          "Happy birthday, darling. I made you breakfast. Please don't look at the kitchen.",
          'Another year of loving you. It still feels like the best idea I ever had. Happy birthday.',
        ],
      },
      {
        label: 'Family',
        messages: [
          "Happy birthday from the people who've known you longest. We love you so much.",
          'Happy birthday, Mom! Everything I know about looking after people, I learned from you.',
          'Happy birthday, Dad. Thanks for teaching me how to fix things, and when to call someone.',
          'To my sister: you were right about most of it. Happy birthday! Enjoy hearing that today.',
          "Happy birthday, brother! I'd share my last slice of cake with you. Not today's, though.",
          "Happy birthday, Grandma! I love you, and I can't wait to see you and steal a cookie.",
          "Happy birthday to our girl. We're so proud of you, and we always will be.",
        ],
      },
      {
        label: 'Coworker',
        messages: [
          'Happy birthday! I hope your inbox is quiet today and your lunch break is long.',
          'Happy birthday to the person who makes Mondays a lot easier. Have a great day!',
          "Wishing you a happy birthday and a great year ahead. It's a pleasure to work with you.",
          "Happy birthday from all of us! There's cake in the kitchen, and you get the first slice.",
          "Many happy returns! This team wouldn't be nearly as much fun without you.",
          'Happy birthday! Please leave on time today. The rest of us will manage, probably.',
        ],
      },
      {
        label: 'Belated',
        messages: [
          "Happy belated birthday! I missed the day, but I've been thinking about you ever since.",
          "I'm so sorry I'm late. Happy belated birthday! Can I make it up to you with dinner?",
          "I forgot to write, but I didn't forget how much I like you. Happy belated birthday!",
          "Happy belated birthday! Let's just say I wanted your celebration to last a bit longer.",
          'A few days late, but I mean every word: I hope you had a wonderful birthday.',
        ],
      },
      {
        label: 'Milestone',
        messages: [
          "Happy 18th birthday! You're officially an adult. You can still call us about everything.",
          "Happy 21st! Have a great night, drink some water, and text me when you're home.",
          'Happy 30th birthday! Your twenties were fun. I think this next part will be even better.',
          "Happy 40th! You look great, you know what you want, and you still can't parallel park.",
          "Happy 50th birthday! Half a century of you, and we'd all like to order the same again.",
          "Happy 60th birthday! I hope this year has lots of slow mornings in it. You've earned them.",
        ],
      },
      {
        label: 'Short',
        messages: [
          'Happy birthday! Eat the cake first.',
          "Happy birthday! Today's all about you.",
          'So glad you were born. Happy birthday!',
          "Happy birthday! You're one of my favorites.",
          'Hope your day is as lovely as you are!',
          'Happy birthday, you wonderful human.',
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
          text: 'Open with their name and the wish itself: "Happy birthday, Sam!" Nobody minds the classics.',
        },
        {
          title: 'Add a Compliment',
          text: 'Name something that\'s true of them and of nobody else. "You make every table feel like the good one."',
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
      a: 'A text on the day beats a card that arrives next week. For parents, grandparents and round birthdays a card is worth the stamp, because people keep cards and read them again years later.',
    },
  ],
} satisfies Page;
