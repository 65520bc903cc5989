/*
 * Supplies the page data for promotion and new-job congratulations: plain objects, with no
 * functions and no state of its own. The path constant picks the count out of pageCounts, and that
 * count and seoYear are written into the head text once, when the module is first evaluated, so
 * both imports must hold their values by then. The finished strings sit in the default export
 * beside the messages, the page blocks and the questions and answers. A separate named export
 * carries a length range that suits the messages but isn't referenced by the page object. Page and
 * Plan are type-only imports and leave nothing behind at run time.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * One constant serves as both the page's own path and the key into pageCounts, so the two can't
 * drift apart. Being a const, it keeps the literal type '/promotion-messages' rather than plain
 * string, which lets the compiler check the lookup when pageCounts has known keys. Change the
 * string and pageCounts needs an entry under the new one: a lookup that finds nothing yields
 * undefined, and the template literal in head.title would then print the word "undefined" before
 * "Promotion Congratulations" instead of raising an error at run time.
 */
const path = '/promotion-messages';

/**
 * Bounds that fit the messages in filter.groups, not the headings, block text or answers. Counted
 * with JavaScript string length, the shortest message is 'Onward and upward! 🚀' at 21: 18 for the
 * words and mark, 1 for the space, 2 for the emoji, which takes two UTF-16 units. Without its
 * emoji that line would be 18 and fall under the minimum of 19. The longest messages run to
 * roughly 150, which leaves some room below 170. Nothing in this module applies the range, so an
 * edit that goes past it raises no error here.
 */
export const plan: Plan = {
  characters: { min: 19, max: 170 },
};

/**
 * Using satisfies checks the object against Page without widening it to that type. The title's
 * number comes from pageCounts, not from the 48 messages here (six groups of eight), so keep the
 * two in mind when adding or removing one. Blocks are in array order; the bare strings 'messages'
 * and 'faq' carry no content, which sits under filter and faq. One block has no kind, and its body
 * keeps its line breaks and indentation. The braces in jump.label are literal text, not
 * substitutions. Card tags must match the filter labels exactly. The second answer quotes three
 * "Short & sweet" messages word for word, so edit both together.
 */
export default {
  path,
  occasion: 'congratulations',
  head: {
    title: `${pageCounts[path]} Promotion Congratulations & New Job Messages for ${seoYear}`,
    description:
      'Need the right words for a promotion or new job? Browse professional, heartfelt, funny, and short congratulations messages you can copy instantly.',
    webPage: {
      name: `Promotion Congratulations & New Job Messages for ${seoYear} | Tivalune`,
      description:
        'Find promotion congratulations, new job messages, and career milestone wishes. Professional, heartfelt, funny, and short messages you can copy instantly.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Promotion Messages' }],
  hero: {
    emoji: '🏆',
    h1: 'Promotion Congratulations & New Job Messages',
    lead: 'Find the right message for a promotion, new job, or career milestone.',
    jump: { label: 'Browse {n} {group}' },
    share: 'Promotion Congratulations & New Job Messages',
  },
  filter: {
    mode: 'tabs',
    anchor: 'promotion-message-list',
    counts: true,
    quotes: '""',
    groups: [
      {
        label: 'Professional',
        messages: [
          "Congratulations on your promotion. It's very well deserved, and I look forward to working with you in your new role.",
          'Please accept my congratulations on your promotion and my best wishes for your continued success.',
          "Congratulations! Everyone who works with you knows how much you do, and it's good to see it recognized.",
          "Congratulations on your new position. I can't think of a better person to lead the team.",
          'Congratulations on the promotion. You explain difficult things clearly, and you treat people well. Your new team will be glad to have you.',
          'Well deserved! Congratulations on your new responsibilities. The first weeks are bound to be busy. If I can help with the transition, please let me know.',
          "Congratulations on your new role. It's been a pleasure to work with you so far, and I wish you every success.",
          'Your promotion is good news for you and even better news for the company.',
        ],
      },
      {
        label: 'New job',
        messages: [
          'Congratulations on your new job, and best of luck in this exciting next step!',
          'They picked the right person. Congratulations! You can stop reading job postings now.',
          'May your first day be easy and your passwords all work on the first try.',
          'Congratulations on your new start! Give yourself a few weeks to settle in. Nobody expects you to know everything yet.',
          'Congratulations on your new position. I have no doubt that you will serve your new employer with distinction.',
          "New job! New people, new routine, new everything. It's a lot at once, so don't judge it by the first week. I think you're going to be great there.",
          "A new job suits you already. Congratulations! Tell me all about it as soon as you've had your first week.",
          "I'm so happy you got it!",
        ],
      },
      {
        label: 'Heartfelt',
        messages: [
          "I know what you gave up to get here, and I'm so proud of you. Not just for the title, but for how you got it.",
          'With all my heart, congratulations on a promotion you truly deserve.',
          "You got this far without ever stepping on anybody. That's what I admire most about you. Congratulations, my friend.",
          'It has been a privilege to watch your career unfold, and no one could be prouder of this promotion than I am.',
          "It makes me really happy when good things happen to kind people, and you're one of the kindest I know.",
          "Congratulations, love. Everyone else sees the new title. I see the days you were worn out and went back in anyway. That's the part I'm proudest of.",
          "Some people change when they get promoted. I'm not worried about you for a second. Congratulations!",
          "You've worked toward this for years, and I got to watch you do it. Congratulations, from the bottom of my heart.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Congratulations on your promotion! You'll now have more meetings about the work and less time to do it.",
          'Well done! Please remember us when you have an office with a door.',
          'Congratulations on having to update your email signature!',
          "I always said you'd go far. I was hoping you'd take me with you. Congratulations!",
          "Congratulations, boss! I'd like to take back everything I've ever said about management.",
          "You solved so many problems that they've decided to give you all of them. Congratulations!",
          'Please accept my congratulations on your promotion and my condolences on your calendar.',
          'Congratulations! Do I need an appointment now? Is there someone I should go through? Have your people call my people, as soon as I get some.',
        ],
      },
      {
        label: 'For a boss',
        messages: [
          "Congratulations on your promotion! You've always stood up for this team, and we're so happy for you.",
          'My sincere congratulations on your promotion, and my thanks for all I have learned under your leadership.',
          "We're happy for you and a little sad for us. Congratulations on the new role, and thank you for everything you've done here.",
          'Congratulations and best wishes in your new role, from all of us who have enjoyed working for you.',
          "You've always given us the credit. This one's all yours. Congratulations!",
          "Congratulations from the whole team! We promise to keep things running, and to call only if something's on fire.",
          "It's good to know the company sees what we've seen all along.",
          'Congratulations! Your next team is about to find out how good a manager can be. We already know.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Congratulations! So well deserved.',
          "You've earned this. Enjoy it! 👏",
          'Best wishes in your new role!',
          'They chose well. Congratulations!',
          'Onward and upward! 🚀',
          'So proud of you. Well done!',
          'Great news, and about time!',
          'Cheers to your promotion! 🥂',
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      eyebrow: 'Start here',
      heading: 'Copy a message fast, or personalize one',
      text: 'Use the cards below for quick copy-ready congratulations. If you want something more tailored, generate a custom version once instead of scanning every card for the same secondary action.',
      phoneText: 'Use the cards below for quick copy, or generate one tailored message.',
      links: [['/greeting-generator', 'Generate a custom promotion message']],
    },
    'messages',
    {
      kind: 'dos',
      heading: "Promotion message etiquette: do's & don'ts",
      dos: [
        'Be specific: name the role, or the work that led to it.',
        'Mention the effort you saw, not luck or timing.',
        "Be warm and look ahead to what they'll do next.",
        'Keep it short. Two or three sentences are easy to answer.',
      ],
      donts: [
        'Turn it into a story about your own career.',
        "Bring up who else wanted the job, or why they didn't get it.",
        'Ask about the salary, even as a joke.',
        'Wait for weeks. The same day or the day after is best.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful promotion gift ideas',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A good pen',
          text: "They'll be signing more than before. Choose one with refills that are easy to find.",
          tag: 'Easy',
        },
        {
          title: 'An engraved desk sign',
          text: 'Their name and nothing else, in wood or brass. Order it about two weeks ahead.',
          tag: 'Medium',
        },
        {
          title: 'Lunch, just the two of you',
          text: 'Let them choose the place. Pick a date right away, before the new job fills their calendar.',
          tag: 'Easy',
        },
        {
          title: 'A plant for the new office',
          text: 'Pick one that does well in low light and can go unwatered through a vacation.',
          tag: 'Easy',
        },
        {
          title: 'Special coffee or tea',
          text: "One bag they wouldn't buy for themselves, with a note for the first morning.",
          tag: 'Easy',
        },
        {
          title: 'A book that helped you',
          text: "Choose one you've read yourself, and write inside the cover what you got from it.",
          tag: 'Easy',
        },
        {
          title: 'A card from the old team',
          text: 'Ask everyone for one sentence about working with them, and bind the pages.',
          tag: 'Medium',
        },
        {
          title: 'A bottle for the evening',
          text: 'Choose one with or without alcohol, and give it in time for them to celebrate at home.',
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a great promotion message',
      body: `
        **Be specific.** "Congratulations on leading the Denver office" shows that you paid attention.

        **Recognize the effort.** Mention a project, a habit or a hard month that you saw with your own eyes.

        **Look ahead.** Say why you think they'll do well in the new role.

        **Match the relationship.** A joke for a friend, a clear sentence for a client, and a little of both for a colleague.`,
    },
    {
      kind: 'offer',
      heading: 'Remember career milestones',
      text: 'Use Tivalune to remember promotions, work anniversaries, and professional milestones for the people in your life.',
      points: [
        'Save important dates once',
        'Start from free message templates',
        'Get an email reminder before each date',
      ],
      signup: { label: 'Sign up free' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/blog/what-to-write-in-an-engagement-card', 'Engagement Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
      ],
    },
  ],
  faq: [
    {
      q: 'What do you say when someone gets a promotion?',
      a: 'Congratulate them, name the new role, and add one thing you\'ve seen them do well. "Congratulations on becoming head of design! You\'ve been raising the bar for years" is all it takes.',
    },
    {
      q: 'What is a short congratulations message for a promotion?',
      a: 'Try "Congratulations! So well deserved.", "They chose well. Congratulations!" or "So proud of you. Well done!"',
    },
    {
      q: 'How do I congratulate my boss on a promotion?',
      a: 'Be sincere and brief, and thank them for something real. Leave out what you hope the change will do for you.',
    },
    {
      q: 'What should I write to someone who starts a new job?',
      a: "Wish them a good first day and tell them why they'll do well. If you worked together, say you'll miss them. People are glad to hear it.",
    },
    {
      q: 'Is a funny promotion message appropriate?',
      a: 'Between people who joke with each other anyway, yes. Aim the joke at meetings and office chairs, never at whether they deserve the job.',
    },
  ],
} satisfies Page;
