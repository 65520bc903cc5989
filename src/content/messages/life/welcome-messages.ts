/*
 * Assembles the data for a page of welcome messages, grouped by who is being greeted and by tone.
 * Small constants are worked out first, each leaning on the one before: the path finds the count,
 * and the count and year go into the title. The default export then reuses them, so the head, the
 * web page entry, the last crumb and the hero text repeat the same values without being edited
 * separately. It all happens once at load, in the order written. The plan export stands apart from
 * that chain and gives the length limits for the messages.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Three places read this value: the count lookup, the page's path and the "to" of the last crumb,
 * which here links to the page itself. The favorites key 'welcome-messages' further down looks
 * similar but is a separate string, so renaming the address leaves that key as it was. The const
 * keeps its literal type, which makes the lookup on the next line one for a specific key.
 */
const path = '/welcome-messages';
/**
 * Held in a constant because both the title and the hero lead print it, and readers would see the
 * two disagree if one were typed by hand. It is looked up, not measured: the groups below hold 6,
 * 5, 5, 5, 5, 6, 6 and 10 messages, 48 in all, and nothing here adds them up. After adding or
 * removing a message, check that the pageCounts entry still matches that sum.
 */
const count = pageCounts[path];
/**
 * Used as it stands for head.title and again with " | Tivalune" appended for webPage.name, so a
 * change of wording reaches both. A count of 48 gives a title that opens "48 Welcome Messages
 * for", followed by the year. It must come after count, since reading a const before its
 * declaration has run throws a ReferenceError and the module would fail to load.
 */
const title = `${count} Welcome Messages for ${seoYear}: New Employee, Neighbor & More`;
/**
 * Shared word for word by head and webPage, so one edit changes both. It mentions neither the
 * count nor the year and stays correct when those move on. What it does promise is an audience:
 * new employees, neighbors, students and team members, each matched by a group below. Dropping one
 * of those groups means rewording this text and the hero lead, which names the same four.
 */
const description =
  'The right welcome message for any situation. Heartfelt, funny, and professional messages to welcome new employees, neighbors, students, and team members.';

/**
 * Both ends are tight, so measure before editing. "You made it. Welcome!" is 21 characters, one
 * above the minimum, and the club message about joining a group of strangers is 132, three below
 * the maximum. Adding even a short extra sentence to that one would break the limit. There are no
 * bracketed blanks in these messages, and so no placeholders are listed.
 */
export const plan: Plan = {
  characters: { min: 20, max: 135 },
};

/**
 * The shorthand properties path, title and description pick up the constants above, so rename them
 * there and here together. In the hero, lead is a template string that receives the real count at
 * load, whereas jump.label is plain text whose {n} and {group} tokens are left unfilled. The
 * 'recent' entry in blocks shares its name with the recent key near the top, just as 'faq' does
 * with the list of questions, so remove such a pair together. Signup appears in two forms: as a
 * label inside the offer and as a block of its own right after it. The donts are phrased as the
 * mistakes themselves, such as "Skip the welcome".
 */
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
    copyLinkOnPhones: true,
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
          'Welcome to the team, and best wishes for a happy and successful start!',
          "We're really happy you said yes. Take your time this week, and ask as many questions as you like.",
          'Welcome aboard! Nobody expects you to know all the acronyms yet. Half of us are still guessing.',
          'On behalf of the entire company, it is my pleasure to welcome you. We look forward to working with you.',
          "Welcome! You'll have a lot of questions. Some will feel too small to ask. Bring those to me, because I had all the same ones.",
          "It's great to have you with us. Starting a new job is a lot, so be kind to yourself this week.",
        ],
      },
      {
        label: 'New neighbor',
        messages: [
          "Welcome to the neighborhood! Need to borrow a ladder? Wondering when the trash goes out? Just knock, and we'll help if we can.",
          "Hi, we're your neighbors! We won't keep you from the boxes. We just wanted to say welcome.",
          'Wishing you many happy years in your new home, from your new neighbors.',
          'Please accept a warm welcome to the neighborhood. We look forward to making your acquaintance.',
          'Welcome to the building, where you now know at least one person!',
        ],
      },
      {
        label: 'New student',
        messages: [
          "Welcome to our class, and here's to a great school year together!",
          "Welcome! The first week always feels long. Before you know it, you'll be showing someone else around.",
          "We're happy you're here. If you get lost, ask anyone. We all got lost in our first week, too.",
          'On behalf of the faculty and staff, welcome to campus. We wish you every success in your studies.',
          'Being new is hard. Everyone else seems to know where to go. Give it a little time, and stick with us until then. Welcome!',
        ],
      },
      {
        label: 'Back to team',
        messages: [
          'Welcome back to a team that has missed you very much!',
          "It's so good to have you back. Take it slowly. Your inbox has waited this long, so it can wait a bit longer.",
          'Welcome back! We managed without you, but nobody enjoyed it.',
          'We are pleased to welcome you back and look forward to working with you again.',
          "Welcome back! We're so happy to see you. Let us know if there's anything we can do to make this week easier.",
        ],
      },
      {
        label: 'New club/group member',
        messages: [
          "Welcome to the club, where we hope you'll find good friends and good times!",
          'On behalf of all our members, I am delighted to welcome you and to thank you for joining us.',
          "Welcome to the group! You don't have to be good at it yet. None of us were when we started.",
          "It takes some nerve to join a group of strangers. We remember. Don't worry about learning all our names. We won't be strangers long.",
          'A warm welcome from all of us! Come as often as you can, and bring a friend if you like.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Welcome aboard, and please enjoy the brief, golden time when nothing is your fault.',
          "Welcome! We're all on our best behavior this week. Please don't get used to it.",
          'Congratulations on joining us! Your first task is to catch up on a group chat with 400 unread messages.',
          'You are hereby appointed The New Person, a title you will hold until someone newer can be found.',
          "Welcome! You're about to hear twenty names. You'll remember two. We only have to learn one, and we'll probably need a few tries.",
          "Welcome! We have a lot of inside jokes. They aren't funny, but you'll be laughing at them by Friday.",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "We all had a first day here, and we all remember it. You'll be just fine. Welcome!",
          "Welcome! We asked you to join us because of who you are, so please don't try to be anyone else.",
          "It's always fine to say \"I don't know yet.\" That's how the rest of us learned. Welcome to the team!",
          'May this new beginning bring you good friends, new skills and many reasons to be proud.',
          "Welcome! You see things with fresh eyes, so please tell us what you notice. We'd love to hear it.",
          'We welcome you with great confidence in your abilities and high hopes for all you will accomplish here.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Welcome! We're glad you're here.",
          'A very warm welcome to you.',
          'So happy you joined us!',
          'Hello, and welcome home!',
          'Welcome to the neighborhood!',
          'Great to have you with us.',
          'It is a pleasure to welcome you.',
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
        'Write to the person, not to "all new hires."',
        "Name something you'd like to work on or try together.",
        'Match your tone to how well you know each other.',
      ],
      donts: [
        'Pack every rule, link and password into the first message.',
        'Fall back on clichés like "we\'re one big family here."',
        'Promise what you can\'t keep, like "you\'ll never work late here."',
        'Tell them how much better everything used to be.',
        'Use abbreviations that only insiders know.',
        'Skip the welcome because you assume someone else has written one.',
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
          text: 'A newcomer who gets a warm welcome learns how people treat each other here.',
        },
        {
          emoji: '⏱️',
          title: 'Two minutes are enough',
          text: 'A welcome takes a couple of sentences and costs nothing.',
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
      a: 'Yes, as long as the joke is on you or the workplace and not on the newcomer. Leave out anything that needs explaining.',
    },
  ],
} satisfies Page;
