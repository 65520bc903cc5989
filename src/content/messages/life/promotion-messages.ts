import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/promotion-messages';

export const plan: Plan = {
  messagesPerGroup: [8, 8, 8, 8, 8, 8],
  characters: { min: 19, max: 170 },
};

export default {
  path,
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
          'I was so pleased to read the announcement this morning. Congratulations, and best wishes for everything ahead.',
          "Congratulations! Everyone who works with you knows how much you do, and it's good to see it recognized.",
          "Congratulations on your new position. I can't think of a better person to lead the team.",
          'Congratulations on the promotion. You explain difficult things clearly, and you treat people well. Your new team will be glad to have you.',
          'Well deserved! Congratulations on your new responsibilities. If I can help with the handover, please let me know.',
          "Congratulations on your new role. It's been a pleasure to work with you so far, and I wish you every success.",
          "What good news, for you and for the whole company. Congratulations! I hope we'll get to work together again soon.",
        ],
      },
      {
        label: 'New job',
        messages: [
          'Congratulations on the new job! I hope the people are kind, the work is interesting and the coffee is better than ours.',
          'They picked the right person. Congratulations! Now go and enjoy a weekend without looking at a single job ad.',
          "Good luck on your first day! You'll know everybody's name before I'd have found the restrooms.",
          'Congratulations on your new start! Give yourself a few weeks to settle in. Nobody expects you to know everything yet.',
          "We'll miss you here, but I'm so happy for you. Congratulations on the new job! They have no idea how lucky they are.",
          "Congratulations! I know how long you waited for the right offer. I'm so glad you held out for it.",
          "A new job suits you already. Congratulations! Tell me all about it as soon as you've had your first week.",
          "I'm so happy you got it! You prepared so well for that interview, and it paid off. Congratulations!",
        ],
      },
      {
        label: 'Heartfelt',
        messages: [
          "I know what you gave up to get here, and I'm so proud of you. Not just for the title, but for how you got it.",
          "Congratulations! I remember the day you nearly gave up. I'm so glad you didn't.",
          "You got this far without ever stepping on anybody. That's what I admire most about you. Congratulations, my friend.",
          'I wish Dad were here to see this. He would have told the whole street. Congratulations on your promotion.',
          'You were so kind to me when I was the new one. It makes me really happy when good things happen to you. Congratulations!',
          "Congratulations, love. I know how much this means to you. Tonight we celebrate, and tomorrow you're sleeping in.",
          "Some people change when they get promoted. I'm not worried about you for a second. Congratulations!",
          "You've worked toward this for years, and I got to watch you do it. Congratulations, from the bottom of my heart.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Congratulations on your promotion! You'll now have more meetings about the work and less time to do it.",
          'Well done! Please remember us when you have an office with a door.',
          "Congratulations! Does this mean you'll finally buy your own stapler, or are you keeping mine?",
          "I always said you'd go far. I was hoping you'd take me with you. Congratulations!",
          "Congratulations, boss! I'd like to take back everything I've ever said about management.",
          "You solved so many problems that they've decided to give you all of them. Congratulations!",
          "Huge congratulations! I told my mother about it, and now she wants to know when it's my turn. Thanks for that.",
          'Congratulations on the promotion! I know a lot about your first week here, and I can be bought with lunch.',
        ],
      },
      {
        label: 'For a boss',
        messages: [
          "Congratulations on your promotion! You've always stood up for this team, and we're so happy for you.",
          "Congratulations! I've learned a lot from working for you, and most of it had nothing to do with spreadsheets.",
          "We're happy for you and a little sad for us. Congratulations on the new role, and thank you for everything you've done here.",
          'Congratulations! Nobody who works for you was surprised by the news. We wish you all the best.',
          "You've always given us the credit. This one's all yours. Congratulations!",
          "Congratulations from the whole team! We promise to look after the place, and to call only if something's on fire.",
          "It's good to know the people upstairs see what we see. Congratulations on your new position!",
          'Congratulations! Your next team is about to find out how good a manager can be. We already know.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Congratulations! So well deserved.',
          "You've earned this. Enjoy it! 👏",
          'New job, same brilliant you. Congrats!',
          'They chose well. Congratulations!',
          'Onward and upward! 🚀',
          'So proud of you. Well done!',
          'Great news, and about time!',
          'Congratulations! Drinks on Friday? 🥂',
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
          text: "Somewhere with tablecloths. Put the date in the calendar right away, or it'll never happen.",
          tag: 'Easy',
        },
        {
          title: 'A plant for the new office',
          text: 'Pick one that copes with meetings, holidays and office light.',
          tag: 'Easy',
        },
        {
          title: 'Special coffee or tea',
          text: "One bag they wouldn't buy for themselves, with a note for the first morning.",
          tag: 'Easy',
        },
        {
          title: 'A book that helped you',
          text: 'Not a manual on leadership. The one you gave to two other people already.',
          tag: 'Easy',
        },
        {
          title: 'A card from the old team',
          text: 'Ask everyone for one sentence about working with them, and bind the pages.',
          tag: 'Medium',
        },
        {
          title: 'A bottle for the evening',
          text: "With or without alcohol. What matters is that it's opened with somebody.",
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a great promotion message',
      body: `
        **Be specific.** "Congratulations on leading the Denver office" tells them you read the news to its end.

        **Recognize the effort.** Mention a project, a habit or a hard month that you saw with your own eyes.

        **Look ahead.** Say what you expect to be good about them in the new role.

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
      a: 'Congratulate them, name the new role, and add one thing that you have seen them do well. "Congratulations on becoming head of design! You have been raising the bar for years" is all it takes.',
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
