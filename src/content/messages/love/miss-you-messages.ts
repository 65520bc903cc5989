/*
 * Supplies the miss you messages page as a single object of text and settings, together with the
 * length range for its messages. Values move in one direction at load time: the path selects the
 * count, the count and the year fill the title and the webPage name, the count alone goes into the
 * hero lead, and the object is exported ready made. Eight groups of messages run from general
 * lines through friends, partner and family to loss and humour. Around them, blocks sets out the
 * further sections, among them two sets of cards, etiquette tips, an offer and links to related
 * pages.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves as the lookup key and as the page's path. Unlike on the anniversary and love pages, the
 * last breadcrumb, 'Miss You', has no target, so the path is not repeated there. The text
 * 'miss-you-messages' occurs twice more, as the favorites key and as the source of the signup
 * block, each written out without the leading slash; neither follows a change to this constant.
 * Adding a ': string' annotation would widen the literal type, and the compiler could then no
 * longer tell which key is being looked up.
 */
const path = '/miss-you-messages';
/**
 * Looked up once and then fixed for the life of the module. The groups below hold eight times six,
 * so 48 messages, but this line does not look at them: the printed figure follows the table and
 * not the arrays. The title, webPage.name and the lead include the number, while both descriptions
 * and the share text leave it out. With 48 and 2030 the title reads '48 Miss You Messages:
 * Heartfelt, Funny & Sweet (2030)'; webPage.name is a shorter variant with its own template, so a
 * change of wording has to be made in both.
 */
const count = pageCounts[path];

export const plan: Plan = {
  characters: { min: 18, max: 115 },
};

/**
 * The first set of cards has a filter of 'All', 'Easy' and 'Medium'. The last two are the exact
 * tags on its six cards, three of each, while 'All' is on none of them, so a card with a new tag
 * such as 'Hard' also needs an entry in that list. The second set has neither tags nor filter.
 * Links are pairs with the address first and the label second; both are strings, so only the
 * position tells them apart. share holds a string here, where the other two pages have true.
 */
export default {
  path,
  head: {
    title: `${count} Miss You Messages: Heartfelt, Funny & Sweet (${seoYear})`,
    description:
      'Find the right miss you message for friends, partners, family, and long-distance loved ones. Heartfelt, funny, and short options. Copy and send instantly.',
    webPage: {
      name: `${count} Miss You Messages: Heartfelt & Funny (${seoYear})`,
      description:
        'Find the right miss you message for friends, partners, family, and long-distance loved ones.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Miss You' }],
  recent: { title: 'Miss You Messages', emoji: '💜' },
  hero: {
    emoji: '💜',
    h1: 'Miss You Messages',
    lead: `${count} heartfelt, funny, and sweet miss you messages for friends, partners, family, and long-distance loved ones. Copy and send instantly.`,
    jump: { label: 'Browse {n} messages' },
    share: 'Miss You Messages: Heartfelt & Funny',
    shareOnPhones: true,
  },
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'miss-you-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          "I miss you. There's no special reason. I just do.",
          'Thinking of you and missing you more than words can say.',
          "It's been too long. I miss your face and your terrible jokes. When can I see you again?",
          'Your company is greatly missed, and it would give me much pleasure to hear from you.',
          "I keep almost texting you about little things. Here's the main one: I miss you.",
          "It sneaks up on me. I'll be in the middle of something. Then there you are in my head, and I miss you all over.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'I miss our long talks about nothing at all. Are you free for an hour of nothing this week?',
          'Life is a lot less funny without you around to see it with me.',
          "Missing you, dear friend, and hoping it won't be long until we're together again.",
          "We used to know everything about each other's day. I miss that. Tell me something small. I want the boring parts.",
          'I think of our friendship often and with great affection, and I feel your absence keenly.',
          "I know life got busy for both of us. I still miss you, and I'd still pick up on the first ring.",
        ],
      },
      {
        label: 'For a partner',
        messages: [
          "The bed's too big and the house is too quiet. Come home soon.",
          "I miss you most in the evening, when I turn around to tell you something and you aren't there.",
          "I miss you with all my heart and can't wait to hold you again.",
          'My dearest, every day apart reminds me how much of my happiness I owe to your company.',
          "I'm doing fine on my own. I just like my life so much better when you're in it.",
          'I miss your voice. I miss your hand in mine. I miss not having to tell you things because you were there for them.',
        ],
      },
      {
        label: 'For family',
        messages: [
          'I miss you, Mom, and no amount of being grown up seems to help.',
          "I miss you, Dad. I'd love to hear what you've been up to, even if you say it's nothing much.",
          "Home isn't the same without you, and we all send our love.",
          'I miss having you around to argue with. Phone calls only do half the job. Come visit?',
          'Dear Grandma, you are in my thoughts every day, and I look forward so much to seeing you.',
          "Whenever the family gets together, someone ends up saying they wish you were here, and it's usually me.",
        ],
      },
      {
        label: 'Long distance',
        messages: [
          "Sending my love across the miles until we're together again.",
          'However great the distance between us, my affection for you remains unchanged.',
          "Whoever said it's a small world never had to live this far from you.",
          "You're so far away, and you're still the one I talk to the most. I miss you like crazy.",
          'Every time we hang up, I think of three more things to tell you. Call me again tomorrow?',
          'I know the distance is worth it. Some days I just wish there were less of it. I miss you.',
        ],
      },
      {
        label: 'Someone who passed',
        messages: [
          "I still reach for the phone when there's good news. I miss you, and I tell you anyway.",
          'Forever loved, forever missed and always in my heart.',
          'They say it gets easier. It gets different. I miss you, and I always will.',
          'We remember you with love and gratitude, and we feel your absence every day.',
          "Some days I can talk about you and smile. Some days I can't. On all of them, I miss you. On all, I love you.",
          "I'd give anything for one more ordinary afternoon with you. I miss you every day.",
        ],
      },
      {
        label: 'Lighthearted',
        messages: [
          "I miss you like my phone misses its charger. I'm down to four percent. Please hurry.",
          'I regret to inform you that your absence has not been approved. Please return at once.',
          "I've decided not to miss you anymore. There. Done. Okay, that didn't work.",
          "Who gave you permission to be somewhere I'm not?",
          "I miss you so much that I've started to think fondly of your bad habits.",
          "Missing you is turning into a full-time job, and the pay's terrible. When are you back?",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Missing you today. 💜',
          'You are dearly missed.',
          'I miss your laugh.',
          "It's too quiet without you.",
          'I wish you were here.',
          'Thinking of you, missing you. 💜',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Ways to reconnect',
      intro: 'Missing someone? Here are simple ways to bridge the gap.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'Send a voice note',
          text: "One minute, no script. They'll hear that you're smiling.",
          tag: 'Easy',
        },
        {
          title: 'Mail a handwritten card',
          text: 'A few lines are enough. Allow several days for it to arrive.',
          tag: 'Medium',
        },
        {
          title: 'Plan a video-call date',
          text: 'Cook the same dish or watch the same movie while you talk.',
          tag: 'Easy',
        },
        {
          title: 'Share an old photo',
          text: 'Add the words "Do you remember?" so they have something to answer.',
          tag: 'Easy',
        },
        {
          title: 'Make a playlist together',
          text: 'Take turns and add one song a week, each with a reason.',
          tag: 'Medium',
        },
        {
          title: 'Pack a care package',
          text: "Put in a few things they can't get where they are, and add a note.",
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why missing someone matters',
      items: [
        {
          title: 'It shows what they mean to you',
          text: 'Missing someone tells you that the relationship matters and is worth some effort.',
        },
        {
          title: 'Nostalgia eases loneliness',
          text: 'In a set of studies from 2008, lonely people who thought of the past felt more supported by others.',
        },
        {
          title: 'Distance can deepen closeness',
          text: 'In a diary study from 2013, dating couples who lived apart opened up more to each other and felt closer.',
        },
        {
          title: "They'll be glad to hear from you",
          text: 'A series of experiments found that people underestimate how much others value an unexpected message.',
        },
      ],
    },
    {
      kind: 'dos',
      heading: 'Miss you message etiquette',
      dos: [
        'Be specific about what you miss.',
        'Share the memory that brought them to mind.',
        'Suggest a time to meet or talk.',
        'Match your tone to how close you are.',
      ],
      donts: [
        'Make them feel guilty for being away.',
        'Send one every day and wait by the phone.',
        'Use it to reopen a chapter that was closed for good.',
        'Make it about your loneliness rather than the two of you.',
      ],
    },
    {
      kind: 'offer',
      heading: 'Never lose touch with the people who matter',
      text: "Save the dates of the people you miss, and Tivalune emails you before each one, so it's easy to reach out.",
      links: [['/greeting-generator', 'Generate custom message']],
      signup: { label: 'Set check-in reminders' },
    },
    { kind: 'signup', source: 'miss-you-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/thinking-of-you-messages', 'Thinking of You'],
        ['/love-messages', 'Love Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you say when you miss someone?',
      a: 'Say it plainly and add the reason: "I miss you. I walked past our café today." The small detail tells them you mean it.',
    },
    {
      q: 'How do I say "I miss you" without seeming clingy?',
      a: 'Keep it short, ask for nothing, and tell them something about your day. A message that needs no answer is easy to enjoy.',
    },
    {
      q: 'What do I write after a long silence?',
      a: 'Skip the explanation. "I miss you. How are you?" is enough. They may have been meaning to write, too.',
    },
    {
      q: 'How can I express that I miss someone who has died?',
      a: "Write to them as you would have spoken. Some people send such words to a shared friend, others keep them in a notebook or leave them with flowers. There's no wrong way.",
    },
    {
      q: 'Is it OK to tell someone that I miss them?',
      a: 'Yes. Hardly anyone minds being missed. If you tend to put it off, save their birthday in Tivalune, and a reminder will give you a good reason to write.',
    },
  ],
} satisfies Page;
