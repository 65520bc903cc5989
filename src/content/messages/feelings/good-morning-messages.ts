/*
 * Holds the content of the page at /good-morning-messages as plain data: head metadata, hero text,
 * message groups, an ordered list of page blocks and the FAQ. The route string comes first because
 * it both selects the page's count and becomes part of the default export. The count and seoYear
 * are then written into the metadata and hero strings. All of this runs once, when the module is
 * first loaded, and the result is a finished object with no functions in it. The length limits
 * leave through a separate named export, so a consumer can read them without touching the page
 * object.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves as both the lookup key for count and the path property of the export, so the two can't
 * drift apart. With no type annotation it keeps its literal type, which lets the compiler check it
 * against pageCounts if that object is typed by its exact keys. The favorites key and the signup
 * source below repeat the same words without the slash, but they are separate literals: renaming
 * the route here leaves both of them as they were.
 */
const path = '/good-morning-messages';
/**
 * Read by key and not worked out from the messages below, so adding or removing a message doesn't
 * change this value by itself. The groups hold 8 × 8 = 64 messages; with an entry of 64 the title
 * would begin "64 Good Morning Messages & Quotes". The value goes into four strings: the title,
 * the description, webPage.name and the hero lead. If the key had no entry, the templates would
 * print the word "undefined" there instead of failing.
 */
const count = pageCounts[path];

export const plan: Plan = {
  characters: { min: 12, max: 87 },
};

/**
 * The satisfies check reports missing or misspelt properties against Page but keeps the narrower
 * inferred type, which an annotation would widen. Order matters in the arrays: blocks lists the
 * sections in sequence, mixing bare names with objects that carry their own content. The names
 * 'faq' and 'recent' match top-level properties of this object, so a change to one side should be
 * made with the other in view. The last crumb has no `to`, unlike the one before it. Strings that
 * contain apostrophes are in double quotes, which avoids escaping.
 */
export default {
  path,
  head: {
    title: `${count} Good Morning Messages & Quotes (${seoYear})`,
    description: `Find the right good morning message. ${count} free, copyable wishes for him, her, friends, and family. Start their day with a smile.`,
    webPage: {
      name: `${count} Good Morning Messages to Start the Day Right (${seoYear})`,
      description:
        'Find the right good morning message for your partner, friend, or coworker. Free, copyable texts.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Good Morning' }],
  recent: { title: 'Good Morning Messages', emoji: '🌅' },
  hero: {
    emoji: '🌅',
    h1: 'Good Morning Messages',
    lead: `${count} good morning messages to start their day with a smile. For him, her, friends, and family. Copy and send instantly.`,
    share: 'Good Morning Messages & Quotes',
  },
  filter: {
    mode: 'filter',
    favorites: { key: 'good-morning-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Good morning! Wishing you a bright and happy day.',
          'Just a hello before the day gets busy.',
          'Morning! How did you sleep?',
          'A very good morning to you and yours.',
          'Good morning. May the lines be short and the people be nice wherever you go today.',
          "Here's one message this morning that doesn't need you to do anything.",
          "Good morning! What's one thing you're looking forward to today?",
          'Sending love to your whole house this morning.',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Good morning, my love. My heart is yours today and always.',
          "I've been awake five minutes and spent four of them on you.",
          'Every morning I remember that I have you, and it feels like good news all over again.',
          'Consider yourself kissed good morning.',
          'I loved you when I fell asleep. No change overnight.',
          "Wherever you're waking up is where I'd like to be.",
          'Good morning, darling. May your day be as sweet as you make mine.',
          'Is it too early to be counting the hours until I see you?',
        ],
      },
      {
        label: 'For him',
        messages: [
          'Good morning, handsome. Have a wonderful day!',
          'How is my favorite guy this morning?',
          "I bet your hair's a mess right now. I bet I'd like it.",
          "Whatever you're up against today, my money's on you.",
          'Good morning to the man who makes me grin at my phone.',
          "Morning, babe. I'm proud of you, in case nobody else mentions it today.",
          'Wishing the dearest man I know a smooth and successful day.',
          'I could use one of your hugs to get this day started.',
        ],
      },
      {
        label: 'For her',
        messages: [
          'Good morning, beautiful. Wishing you a day full of smiles.',
          "I haven't seen you yet today, but I already know you look great.",
          'Morning, sweetheart. Save a little of today for yourself.',
          'The woman I adore should be waking up right about now. Good morning to her.',
          'Your sleepy voice is my favorite sound.',
          "Go be brilliant. I'll want to hear all about it tonight.",
          'Good morning, my dearest. You are loved more than you know.',
          'Hey, gorgeous. I wanted to be the first to make you smile today.',
        ],
      },
      {
        label: 'Friends',
        messages: [
          'Good morning, my friend! Have a fantastic day.',
          'Morning roll call. Are you up, and are you okay?',
          'No news here. I just like starting the day by bugging you.',
          'If today gets weird, you know who to text.',
          'Wishing a peaceful morning to a very dear friend.',
          'Good morning to someone I like even at this hour.',
          "Morning, buddy! Let's both get through today and compare notes.",
          'Anyone who runs into you today is getting the better end of the deal.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Good morning! I'm up, but I wouldn't call it awake.",
          'My alarm and I are no longer on speaking terms.',
          "Rise and shine. If you can only manage one, I'd go with rise.",
          "Good morning! I've been up ten minutes and I'm ready to call it a day.",
          'Mornings would be more popular if they started later.',
          "Please read this in a cheerful voice, because I don't have one yet.",
          'I hit snooze so many times that it should count as a workout.',
          "Good morning! Your bed asked me to tell you it'll wait for you.",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "Good morning. You don't have to do the whole day at once.",
          'May this new day bring you fresh strength and a hopeful heart.',
          'Yesterday is finished. Start from here.',
          'You can start before you feel ready. Good morning!',
          'Pick one thing that matters today, and let that be enough.',
          'A slow morning can turn into a very good day.',
          "Talk to yourself today the way you'd talk to someone you love.",
          "Good morning! Something you do today will make another person's day easier.",
        ],
      },
      {
        label: 'Short',
        messages: [
          'Morning, you!',
          'Hello, sunshine! ☀️',
          'Up and at it!',
          'Have a good one today.',
          'Good morning, with love. 💛',
          'Wakey wakey!',
          'Easy does it this morning.',
          'Happy new day!',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'offer',
      heading: 'Make every morning special',
      text: 'Tivalune emails you before important dates, so you have time to send the right message.',
      links: [['/greeting-generator', 'Greeting Generator']],
      signup: { label: 'Sign up free' },
    },
    { kind: 'signup', source: 'good-morning-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/love-messages', 'Love Messages'],
        ['/thinking-of-you-messages', 'Thinking of You'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/quote-of-the-day', 'Quote of the Day'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'Should I send a good morning text every day?',
      a: 'If you both enjoy it, yes. If the replies get shorter or it starts to feel like a duty, send one now and then instead.',
    },
    {
      q: "What's a cute good morning text for him?",
      a: 'Use his nickname and mention something in his day: "Morning, handsome. Good luck at ten!" It shows you were listening.',
    },
    {
      q: 'How do I say good morning in a flirty way?',
      a: "Pay one compliment or admit that they were on your mind, then leave room for an answer. Keep it to something they wouldn't mind having on their lock screen.",
    },
    {
      q: "What's a positive morning message for a friend?",
      a: 'Tell them you\'re on their side: "Good morning! Rooting for you today." If they\'re going through a rough time, skip the pep talk and ask how they are.',
    },
    {
      q: "What's the best time to send a good morning message?",
      a: "Soon after they usually get up, in their time zone. If you're the earlier riser, wait, because not everyone silences their phone at night.",
    },
  ],
} satisfies Page;
