/*
 * Builds the content record for the welcome messages page as one plain object and exports it as
 * the default. The route constant picks a number out of pageCounts, that number and seoYear go
 * into the title, and these constants are then reused in the head, the breadcrumbs and the hero.
 * The browser section holds the message texts in labelled groups, while blocks sets the sequence
 * of sections and carries the content of those written as objects. There are no functions: the
 * strings are worked out once, when the module is loaded, and satisfies Page checks the shape at
 * compile time.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * Serves as the route and also as the lookup key into pageCounts, so the key there has to change
 * together with it. Without a type annotation a const string keeps its literal type, which lets
 * the compiler check this exact key instead of an arbitrary string. The exported path and the last
 * breadcrumb reuse the constant and follow a change by themselves. The favorites key
 * 'welcome-messages' is a separate literal and does not follow.
 */
const path = '/welcome-messages';
/**
 * Read from the shared table rather than added up from the groups below, so editing a message list
 * does not change this value within the module. The eight groups hold 6 + 5 + 5 + 5 + 5 + 6 + 6 +
 * 10 = 48 messages, which is the figure to compare with when texts are added or removed. The
 * declaration has to stay above title, because that template string reads it at once. A key
 * without an entry would give undefined, and the template strings would print that word instead of
 * failing.
 */
const count = pageCounts[path];
/**
 * Carries no site name, unlike head.webPage.name, which appends ' | Tivalune' to this same string.
 * With a count of 48 it starts '48 Welcome Messages for', followed by seoYear and the fixed
 * ending. Both values are inserted when the module is evaluated, so the finished text stays the
 * same for as long as the loaded module is used. The hero heading is a shorter literal of its own
 * and has neither number nor year.
 */
const title = `${count} Welcome Messages for ${seoYear}: New Employee, Neighbor & More`;
/**
 * Plain text without count or year, so it stays valid when the number of messages changes. The
 * constant is used for both head.description and head.webPage.description, which keeps the two
 * identical. The hero lead reads much the same but is a separate template string that does include
 * the count, so a new audience next to employees, neighbors, students and team members has to be
 * added in both places.
 */
const description =
  'The right welcome message for any situation. Heartfelt, funny, and professional messages to welcome new employees, neighbors, students, and team members.';

/**
 * The order of blocks is meaningful, since an array is the only place where the sequence of
 * sections is written down. Its entries are either bare strings such as 'messages' and 'faq', with
 * the texts kept in the top-level browser and faq fields, or objects whose kind comes with its own
 * content. The {n} and {group} in the jump label stand in an ordinary quoted string, so JavaScript
 * leaves them as they are, and they must survive rewording. Each entry in links is a pair with the
 * target first and the label second. Swapping them would still be two strings.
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
    shareOnPhones: true,
  },
  browser: {
    mode: 'filter',
    anchor: 'welcome-message-list',
    indexFrom: 1,
    empty: 'No messages match this filter.',
    favorites: { key: 'welcome-messages', chip: 'first', coupling: 'separate' },
    groups: [
      {
        label: 'New employee',
        messages: [
          'Welcome to the team! Your desk is by the window, your login works, and lunch today is on us.',
          'We are glad you said yes. Take this week to look around and ask everything twice.',
          'Welcome aboard! Nobody expects you to know the acronyms yet. Half of us are still guessing.',
          'A warm welcome from all of us. We read your work before we met you, and we cannot wait for more.',
          'Welcome! If you need anything in your first days, start with me. I sit two doors down, and I have snacks.',
          'So happy you are here. We kept the interesting project for you, and it begins on Wednesday.',
        ],
      },
      {
        label: 'New neighbor',
        messages: [
          'Welcome to the street! Bins go out on Tuesday, the bakery opens at seven, and we are at number 12.',
          'Hello from next door! If you are missing a ladder, an egg or a friendly face, please ring our bell.',
          'Welcome home! We hope the boxes disappear quickly and that you like the sound of our church bells.',
          'It is lovely to see lights on in that house again. Welcome! Come over for coffee once you find the cups.',
          'Welcome to the building! The elevator sticks on four. Wait ten seconds and it changes its mind.',
        ],
      },
      {
        label: 'New student',
        messages: [
          'Welcome to our class! There is a hook with your name on it and a seat next to someone kind.',
          'Welcome! The first week feels long to everyone. By the third one you will be showing others the way.',
          'We are happy to have you here. Bring your questions. They are the best thing you can pack.',
          'Welcome to campus! Find the library, the laundry room and one good friend, in any order you like.',
          'A new school is a lot at once. You belong here from the first day, not only once you have settled in.',
        ],
      },
      {
        label: 'Back to team',
        messages: [
          'Welcome back! We watered your plant, and we told it about you every day.',
          'It is so good to have you back. Start slowly. The inbox has waited, so it can wait a little longer.',
          'Welcome back! Things got done without you, but nobody enjoyed it half as much.',
          'Your chair is still set to your height. Welcome back to the team. We missed you.',
          'Welcome back! There is a short list of what changed on your desk and a long lunch in your calendar.',
        ],
      },
      {
        label: 'New club/group member',
        messages: [
          'Welcome to the club! We meet on Thursdays, start late and always stay longer than we planned.',
          'We are so glad you joined. Sit anywhere, say what you think, and take a cookie before they are gone.',
          'Welcome to the choir! If you can hum, you can stay. If you can read music, we may never let you go.',
          'Welcome to the running group! Nobody gets left behind, and somebody always knows a shortcut.',
          'A warm welcome from the whole group. You already know two of us, and the rest are nearly as nice.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Welcome! The coffee machine bites, the printer lies, and the people are the reason we stay.',
          'Welcome to the team! We told the boss that we are always this cheerful. Please play along.',
          'Congratulations on joining us! There is no exam, only a group chat with 400 unread messages.',
          'Welcome! You are no longer the newest person here as soon as someone else starts. Hang in there.',
          'We have been expecting you. That sounds like a film villain, but we only mean that we baked a cake.',
          'Welcome! Your first task is to pretend that our inside jokes are funny. By Friday they will be.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          'Every one of us had a first day here. We remember it, so take your time with yours. Welcome!',
          'Welcome! You bring something that we did not have yesterday. We are curious to find out what it is.',
          'A good team is a place where you can say "I do not know yet." Welcome to ours.',
          'New beginnings are mostly small steps and kind people. We can promise you the second half. Welcome!',
          'Welcome! Do not try to fit in perfectly. We asked you to come because you see things differently.',
          'What you build here will have your fingerprints on it. We are glad that they will be yours.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Welcome! We are glad you are here.',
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
        'Be warm and specific: use their name and say what they are joining.',
        'Give them one practical thing to look forward to, such as a lunch or a tour.',
        'Write to the person, not to "all new joiners."',
        'Name something that you would like to work on or try together.',
        'Match your tone to how well you know each other.',
      ],
      donts: [
        'Pack every rule, link and password into the first message.',
        'Fall back on "welcome to the family" when you mean the sales department.',
        'Promise what you cannot keep, like "you will never work late here."',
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
      a: 'Say that you are glad they are here, tell them one useful thing, and offer a next step: "Welcome, Noor! The kitchen is on the left, and a few of us go for lunch at noon. Join us."',
    },
    {
      q: 'How long should a welcome message be?',
      a: 'Two or three sentences. Anything longer turns into instructions, and those are better sent on the second day.',
    },
    {
      q: 'Should I send a welcome gift?',
      a: 'It is a kind extra, not a must. For a colleague, a plant or good coffee is plenty; for a neighbor, bring something to eat and a list of the places you like nearby.',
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
