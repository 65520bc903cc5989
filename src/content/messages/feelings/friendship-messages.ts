/*
 * Builds the friendship page as one plain data object, checked against Page, plus a separate
 * character plan. Two module constants feed it: the route, which is also the lookup key for the
 * message total, and that total, which is woven into the titles, the stats line and the share
 * text. The messages sit in labelled groups under filter, while blocks sets out the other sections
 * in sequence, mixing bare names with inline objects. Everything is evaluated once, when the
 * module loads, so the constants must come before the object that interpolates them. No function
 * is defined here; rendering is left to whatever imports the object.
 */
import { settings } from '../../../config/settings.ts';
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/friendship-messages';
/**
 * Read by key, not computed from the groups below, so adding or removing a message does not change
 * it by itself. The ten groups hold 6, 6, 5, 5, 5, 6, 6, 6, 6 and 6 messages, 57 in total, and the
 * page is consistent when the entry agrees with that sum. The value goes into template strings in
 * the page title, meta description, both social titles, the hero stats and the share text. A
 * missing entry would not throw: the template would print the word undefined in all of those
 * places.
 */
const count = pageCounts[path];

/**
 * The messages below fit inside these limits with room at both ends. The shortest, 'Friends for
 * keeps.', has 18 characters against a minimum of 15, and the longest, the one in the deep group
 * that ends 'This is me trying.', has 164 against a maximum of 186. Keep new or edited messages
 * within the range, counting spaces and punctuation. An escaped quote in the source counts as one
 * character, since the backslash is not part of the string. The object is a named export, so
 * importers can read it apart from the page itself.
 */
export const plan: Plan = {
  characters: { min: 15, max: 186 },
};

/**
 * Using satisfies checks the shape against Page yet keeps the narrower inferred types, and a
 * misspelled property fails at compile time. The '10 categories' in the stats is typed by hand, so
 * it must be edited whenever a group is added or removed. {n} and {group} in the jump label are
 * literal text, not interpolation, because that string has ordinary quotes. In the gift cards,
 * tags must match a filter entry exactly: six items are 'Easy', two are 'Medium', and 'All' is no
 * item's tag. The year appears in the title and keywords but not in the social titles.
 */
export default {
  path,
  head: {
    title: `${count} Friendship Messages & Best Friend Quotes for ${seoYear} | Tivalune`,
    description: `Find the right friendship message for any occasion. ${count} heartfelt messages for best friends, long-distance friends, work friends, and more. Copy and send instantly.`,
    keywords: `friendship messages, friendship quotes, best friend messages, best friend quotes, messages for friends, friendship day messages, friend appreciation messages, ${seoYear}`,
    social: {
      title: `${count} Heartfelt Friendship Messages & Best Friend Quotes`,
      description:
        'Celebrate your friendships with the right words. Messages for best friends, long-distance friends, and more.',
      twitter: {
        title: `${count} Friendship Messages & Best Friend Quotes | Tivalune`,
        description: 'Heartfelt friendship messages for every occasion. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Friendship Messages', to: path }],
  recent: { title: 'Friendship Messages', emoji: '👯' },
  hero: {
    emoji: '👯',
    h1: 'Friendship Messages & Quotes',
    lead: 'Find the right message to tell your friend how much they matter.',
    jump: { label: 'Start with {n} {group}' },
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    anchor: 'friendship-message-list',
    caption: 'Browse by friendship type',
    heading: 'All Friendship Messages',
    favorites: { key: 'friendship', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '👯',
        messages: [
          'A true friend is one of the great gifts in life. Thank you for being mine.',
          'I always go home in a better mood after seeing you.',
          "Out of all the ways our paths could have missed each other, they didn't. I think about that sometimes and feel very lucky.",
          'Your friendship has brought me great happiness over the years. I wish you the same in return.',
          "It isn't your birthday and I don't need a favor. I just think you're great.",
          'Doing nothing with you counts as plans.',
        ],
      },
      {
        label: 'Best friend',
        emoji: '💖',
        messages: [
          "You're my best friend, and I love you dearly. That will never change.",
          'Half of my thoughts begin as messages to you.',
          "You've seen me at my pettiest, my most dramatic and my most wrong. You keep picking up the phone anyway. I don't know what I did to get a best friend like you.",
          'To my dearest friend: thank you for sharing in every joy and every sorrow.',
          'I can look at you across a room and have a whole conversation. Who else could I do that with?',
          "Whatever happens next in my life, I'm assuming you're in it.",
        ],
      },
      {
        label: 'Long distance',
        emoji: '🌍',
        messages: [
          'Near or far, you will always be one of my closest friends.',
          'Your only flaw as a friend is your address.',
          'I keep meeting perfectly nice people here who have the bad luck of not being you. Call me when you can.',
          "We've had to do this friendship on purpose, with calendars and missed calls. I think that says a lot about it. Thanks for keeping up your end.",
          'Sending warm wishes across the miles to a friend I think of often.',
        ],
      },
      {
        label: 'Childhood friend',
        emoji: '🧒',
        messages: [
          'We picked each other before we knew anything about anything. What good taste we had.',
          'So many of my happiest childhood memories have you in them. Thank you for a lifetime of friendship.',
          'Can you believe they let us be adults?',
          'I never have to explain where I come from with you. You know the street, the people and the kid I was. That gets more precious to me every year.',
          "Here's to growing up together, and to growing old as friends.",
        ],
      },
      {
        label: 'Work friend',
        emoji: '💼',
        messages: [
          "You're the best benefit this job offers.",
          'It is a pleasure to have a colleague I can also call a friend. Thank you for your support.',
          "A day when you're out is about three hours longer. I've timed it.",
          "Thanks for being the person I can ask the dumb questions. You've saved me more times than you know.",
          "Wherever either of us works next, I'm keeping you.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          'Your friendship has been renewed automatically. There is no way to cancel.',
          'Thanks for listening to the same problem eleven times. Are you free for number twelve?',
          "I'd help you move. I'd complain the entire time, but I'd help.",
          "If our messages are ever read aloud in court, it's been an honor.",
          "I like you so much that I'm actually disappointed when you cancel plans.",
          "You give excellent advice. One day I'm going to try some.",
        ],
      },
      {
        label: 'Deep & meaningful',
        emoji: '💎',
        messages: [
          "I don't rehearse what I'm going to say to you. I can't tell you what a rest that is.",
          "There were times when I didn't much like myself, and you went right on liking me until I caught up. I've never found a way to thank you for that. This is me trying.",
          "We've both changed so much. Thank you for getting to know each new version of me.",
          'I am a kinder and braver person for having known you.',
          'I told you the thing I was most afraid to tell anyone, and nothing changed between us.',
          "Friends don't make vows. If they did, I'd have no trouble making mine to you.",
        ],
      },
      {
        label: 'Appreciation',
        emoji: '🙏',
        messages: [
          'Thank you for your kindness, your loyalty and all the laughter. I cherish our friendship.',
          'You remember the little things I tell you and ask about them later. I notice every time.',
          'Thank you for being happy for me, really happy, when things go well.',
          "You look after a lot of people. As one of them, I'd like to say that you're very good at it, and that you can lean on me too.",
          'I am deeply grateful for your generosity and for the many ways you have stood by me.',
          'Thanks for inviting me again after all the times I said no.',
        ],
      },
      {
        label: 'Encouragement',
        emoji: '💪',
        messages: [
          "I believe in you, my friend, and I'm behind you all the way.",
          "If you're short on confidence today, borrow mine. I have plenty where you're concerned.",
          "I've known you long enough to be a reliable source. You can do this.",
          "It's okay to be tired of trying. Take a break, complain to me for as long as you like, and see how it looks tomorrow.",
          "However this turns out, you'll have exactly the same friend in me afterward.",
          'Wishing you courage for what lies ahead. You have more people cheering than you realize.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Friends for keeps.',
          "You're good people.",
          'Love you, pal. Always have.',
          "Life's more fun with you around.",
          'Thank goodness for you.',
          "I'd pick you all over again, friend.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'share',
      text: `Check out these ${count} heartfelt friendship messages and best friend quotes from Tivalune: ${settings.siteOrigin}${path}`,
    },
    {
      kind: 'cards',
      heading: 'The art of being a great friend',
      intro: 'Friendships are built with intention, honesty and showing up.',
      items: [
        {
          emoji: '✅',
          title: 'Do: Be specific with compliments',
          text: '"You made everyone feel included last night" is easier to believe than "You\'re amazing."',
        },
        {
          emoji: '✅',
          title: 'Do: Show up in hard times',
          text: "You don't need the right words. Call, visit or take a chore off their hands.",
        },
        {
          emoji: '✅',
          title: 'Do: Celebrate their wins',
          text: 'Ask for the whole story, and save your own news for later.',
        },
        {
          emoji: '✅',
          title: 'Do: Respect their boundaries',
          text: "Take no for an answer, whether it's about a night out or a subject they'd rather skip.",
        },
        {
          emoji: '❌',
          title: "Don't: Keep score",
          text: 'People have more to give in some years than in others. If it feels one-sided for long, talk about it.',
        },
        {
          emoji: '❌',
          title: "Don't: Reach out only when you need something",
          text: 'Get in touch on ordinary days, too, and ask how they are.',
        },
        {
          emoji: '❌',
          title: "Don't: Dismiss their feelings",
          text: 'Something that seems small to you may not be small to them. Listen before you offer a fix.',
        },
        {
          emoji: '❌',
          title: "Don't: Share their secrets",
          text: "If you aren't sure whether something was private, ask before you repeat it.",
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful gift ideas for friends',
      intro: 'For the times when you want to go beyond words.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '🧵',
          title: 'Matching bracelets',
          text: "Knot them yourself or buy a plain pair you'd both wear.",
          tag: 'Easy',
        },
        {
          emoji: '🎵',
          title: 'A playlist',
          text: 'Songs from the years you have known each other, in order.',
          tag: 'Easy',
        },
        {
          emoji: '📦',
          title: 'A care package',
          text: 'A few small things they always run out of or never buy for themselves.',
          tag: 'Easy',
        },
        {
          emoji: '🌌',
          title: 'A star map print',
          text: 'The sky on the night you met, if you can agree on the date.',
          tag: 'Easy',
        },
        {
          emoji: '☕',
          title: 'Matching mugs',
          text: 'One for each home, with a phrase only you two understand.',
          tag: 'Easy',
        },
        {
          emoji: '💌',
          title: 'A handwritten letter',
          text: 'Tell them what you thought when you first met, and what you know now.',
          tag: 'Easy',
        },
        {
          emoji: '📔',
          title: 'A memory scrapbook',
          text: 'Photos, ticket stubs and printed texts, with some pages left blank.',
          tag: 'Medium',
        },
        {
          emoji: '🎟️',
          title: 'An experience day',
          text: 'Book the thing you both keep saying you should try.',
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'What makes friendships last',
      intro: 'Good friends are good for our wellbeing, and a few things keep them close.',
      items: [
        {
          emoji: '🌱',
          title: 'Strong ties, longer lives',
          text: 'A 2010 review of 148 studies found that people with stronger social relationships had about 50% higher odds of survival over the years studied.',
        },
        {
          emoji: '🖐️',
          title: 'The inner circle is small',
          text: 'Anthropologist Robin Dunbar puts our closest circle at about five people. Closeness takes time, and time is limited.',
        },
        {
          emoji: '😄',
          title: 'Laughing together',
          text: 'A shared joke tells you that you see things the same way, and it makes the harder talks easier.',
        },
        {
          emoji: '🤝',
          title: 'Openness builds trust',
          text: "When you admit to a worry or a mistake, your friend learns that it's safe to do the same.",
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never forget a friendship anniversary',
      text: "Set reminders for your friends' birthdays, friendversaries and other important moments. Free message templates are included.",
      signup: { label: 'Set a free reminder' },
    },
    {
      kind: 'signup',
      heading: "Never Miss a Friend's Special Day",
      subtext:
        "We'll remind you about birthdays, friendversaries, and more, so you always show up on time.",
    },
    {
      kind: 'offer',
      text: 'Looking for something else? The free greeting generator gives you wording to start from.',
      links: [['/greeting-generator', 'Try the Greeting Generator →']],
    },
    'faq',
    'recent',
    'related',
  ],
  faqOpen: 'always',
  faq: [
    {
      q: 'How do I tell a friend what they mean to me?',
      a: "Name one thing they do and the difference it makes to you. If it feels awkward to say, write it. You don't need an occasion.",
    },
    {
      q: 'How can we celebrate a friendship anniversary?',
      a: 'Send your oldest photo together, or repeat something you did when you first met. If neither of you knows the date, pick one.',
    },
    {
      q: 'How do I keep a long-distance friendship going?',
      a: "Share small things as they happen, so there's less to catch up on. A regular time to call helps, and so does planning the next visit before this one ends.",
    },
    {
      q: "What should I write in my best friend's card?",
      a: 'A memory that only the two of you have, then one sincere line about why you love them. Write the way you talk to each other.',
    },
    {
      q: 'How can I be a better friend?',
      a: "Remember what's coming up for them and ask afterward how it went. Do what you said you'd do, and take your turn at making plans.",
    },
  ],
} satisfies Page;
