import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/welcome-messages';
const count = pageCounts[path];
const title = `${count} Welcome Messages for ${seoYear}: New Employee, Neighbor & More`;
const description =
  'The right welcome message for any situation. Heartfelt, funny, and professional messages to welcome new employees, neighbors, students, and team members.';

export const plan: Plan = {
  messagesPerGroup: [6, 5, 5, 5, 5, 6, 6, 10],
  characters: { min: 20, max: 135 },
};

export default {
  path,
  head: {
    title,
    description,
    webPage: { name: `${title} | Tivalune`, description },
    graph: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Welcome Messages', to: path },
  ],
  recent: { title: 'Welcome Messages', emoji: '👋' },
  hero: {
    emoji: '👋',
    h1: 'Welcome Messages',
    lead: `${count} warm, funny, and professional messages for welcoming new employees, neighbors, students, and team members.`,
    jump: { label: 'Browse {n} {group}' },
    share: 'Welcome Messages',
    shareOnPhones: true,
  },
  filter: {
    mode: 'filter',
    anchor: 'welcome-message-list',
    indexFrom: 1,
    empty: 'No messages match this filter.',
    favorites: { key: 'welcome-messages', chip: 'first', coupling: 'separate' },
    groups: [
      {
        label: 'New employee',
        messages: [
          "Welcome to the team! We're so glad you're here. Your first lunch is on us.",
          "We're really happy you said yes. Take your time this week, and ask as many questions as you like.",
          'Welcome aboard! Nobody expects you to know all the acronyms yet. Half of us are still guessing.',
          "A warm welcome from all of us! We've been looking forward to working with you since your interview.",
          'Welcome! If you need anything in your first few days, come and find me. I also know where the good snacks are.',
          "It's great to have you with us. Starting a new job is a lot, so be kind to yourself this week.",
        ],
      },
      {
        label: 'New neighbor',
        messages: [
          'Welcome to the neighborhood! If you need a ladder, a cup of sugar or a good pizza place, just ask.',
          "Hi, we're your neighbors! We won't keep you from the boxes. We just wanted to say welcome.",
          "Welcome to your new home! We hope you'll be as happy on this street as we've been.",
          "It's lovely to see the lights on next door again. Welcome! Come over for coffee as soon as you've found the cups.",
          "Welcome to the building! We're right across the hall if you ever lock yourself out. It happens to all of us.",
        ],
      },
      {
        label: 'New student',
        messages: [
          'Welcome to our class! We saved you a seat next to somebody nice.',
          "Welcome! The first week always feels long. Before you know it, you'll be showing somebody else around.",
          "We're happy you're here. If you get lost, ask anybody. We all got lost in our first week, too.",
          "Welcome to campus! You don't have to figure it all out today. Start with the library and the good coffee.",
          "Starting at a new school isn't easy. We're really glad you're in our class, and we can't wait to get to know you.",
        ],
      },
      {
        label: 'Back to team',
        messages: [
          "Welcome back! It wasn't the same without you.",
          "It's so good to have you back. Take it slowly. Your inbox has waited this long, so it can wait a bit longer.",
          'Welcome back! We managed without you, but nobody enjoyed it.',
          'We kept your chair, and we only fought over it a little. Welcome back to the team!',
          "Welcome back! We're so happy to see you. Let us know if there's anything we can do to make this week easier.",
        ],
      },
      {
        label: 'New club/group member',
        messages: [
          "Welcome to the club! We're a friendly bunch, and there's usually cake.",
          "We're so glad you joined. Sit anywhere you like, and don't worry about remembering all our names.",
          "Welcome to the group! You don't have to be good at it yet. None of us were when we started.",
          "It takes some courage to walk into a room full of strangers. We're glad you did. Welcome!",
          'A warm welcome from all of us! Come as often as you can, and bring a friend if you like.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Welcome! The coffee machine is broken, the printer hates everyone, and you're going to love it here.",
          "Welcome to the team! We told your new boss we're always this cheerful. Please play along.",
          'Congratulations on joining us! Your first task is to catch up on a group chat with 400 unread messages.',
          "Welcome! You'll be the new person until somebody newer starts. It took me two years.",
          'Welcome aboard! Nobody knows how the thermostat works. Please bring a sweater and an open mind.',
          "Welcome! We have a lot of inside jokes. They aren't funny, but you'll be laughing at them by Friday.",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "We all had a first day here, and we all remember it. You'll be just fine. Welcome!",
          "Welcome! We asked you to join us because of who you are, so please don't try to be anybody else.",
          "It's always fine to say \"I don't know yet.\" That's how the rest of us learned. Welcome to the team!",
          "New beginnings are scary and exciting at the same time. We're glad you're starting yours with us.",
          "Welcome! You see things with fresh eyes, so please tell us what you notice. We'd love to hear it.",
          "You've worked hard to get here. We can't wait to see what you'll do next. Welcome!",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Welcome! We're glad you're here.",
          'Welcome aboard! Lunch at noon?',
          'So happy you joined us!',
          'Hello, and welcome home!',
          'Welcome to the neighborhood!',
          'Great to have you with us.',
          'Welcome! Ask us anything.',
          'You made it. Welcome!',
          'Welcome back! We missed you.',
          'Our team just got better. Welcome!',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'offer',
      heading: "Never forget a new hire's first day or a neighbor's move-in date",
      text: 'Tivalune emails you a reminder before the date so you always show up at the right moment.',
      signup: { label: 'Set free reminders →' },
    },
    { kind: 'signup' },
    {
      kind: 'dos',
      heading: 'Welcome message etiquette',
      dos: [
        'Send it on the first day, or better, the evening before.',
        "Be warm and specific: use their name and say what they're joining.",
        'Give them one practical thing to look forward to, such as a lunch or a tour.',
        'Write to the person, not to "all new joiners."',
        'Name something that you would like to work on or try together.',
        'Match your tone to how well you know each other.',
      ],
      donts: [
        'Pack every rule, link and password into the first message.',
        'Fall back on "welcome to the family" when you mean the sales department.',
        'Promise what you can\'t keep, like "you\'ll never work late here."',
        'Tell them how much better everything used to be.',
        'Use abbreviations that only insiders know.',
        'Skip the welcome because somebody else has surely written one.',
      ],
    },
    {
      kind: 'cards',
      heading: 'The power of a warm welcome',
      items: [
        {
          emoji: '🌅',
          title: 'First days stick',
          text: 'People can describe their first day years later. A kind word in the morning is often part of the story.',
        },
        {
          emoji: '🧩',
          title: 'Belonging comes first',
          text: 'Nobody does their best work while wondering where to sit. Feeling expected takes that worry away.',
        },
        {
          emoji: '🎵',
          title: 'It sets the tone',
          text: 'Whoever is greeted warmly tends to greet the next newcomer the same way.',
        },
        {
          emoji: '⏱️',
          title: 'Two minutes are enough',
          text: 'A welcome takes two sentences and no budget. Few things at work pay back as well.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/work-anniversary-messages', 'Work Anniversary Messages'],
        ['/promotion-messages', 'Promotion Messages'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/blog/what-to-write-in-a-housewarming-card', 'Housewarming Messages'],
        ['/messages', 'All Message Pages'],
        ['/greeting-generator', 'Greeting Generator'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you say in a welcome message?',
      a: 'Say that you\'re glad they\'re here, tell them one useful thing, and offer a next step: "Welcome, Noor! The kitchen is on the left, and a few of us go for lunch at noon. Join us."',
    },
    {
      q: 'How long should a welcome message be?',
      a: 'Two or three sentences. Anything longer turns into instructions, and those are better sent on the second day.',
    },
    {
      q: 'Should I send a welcome gift?',
      a: "It's a kind extra, not a must. For a colleague, a plant or good coffee is plenty; for a neighbor, bring something to eat and a list of the places you like nearby.",
    },
    {
      q: 'When should I send a welcome message?',
      a: 'On the first morning, or the evening before. If you missed it, send it anyway: the end of the first week is when many people feel most unsure.',
    },
    {
      q: 'Is it fine to be funny in a welcome message?',
      a: 'Yes, as long as the joke is on the coffee machine and not on the newcomer. Leave out anything that needs explaining.',
    },
  ],
} satisfies Page;
