/*
 * Describes the apology page at /sorry-messages as one data object plus a length range. The route
 * string selects a count, and the count is written into the search, social and hero texts while
 * the module loads, so those strings are fixed from then on. The messages are grouped by recipient
 * or tone, and the blocks array places them among advice, gesture cards, a signup and the FAQ.
 * Nothing here renders or filters anything: the flags and keys are settings for whatever consumes
 * the Page shape. The type import disappears when compiled, which leaves pageCounts.ts as the one
 * runtime dependency.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used three times: as the key for count, as the exported path and as the target of the last
 * breadcrumb, which therefore links to the page itself. It has to be declared above all of them,
 * because a const can't be read before its declaration has run. The favorites key 'sorry-messages'
 * is written out separately, so changing the route doesn't change that key, and whoever renames
 * the page has to decide on the two independently.
 */
const path = '/sorry-messages';
/**
 * Evaluated at load time, so pageCounts must already be initialised by then; an import cycle
 * leading from pageCounts.ts back to this module could break that. The number is looked up and not
 * summed from the groups, which hold 2 + 3 + 3 + 4 + 4 + 2 + 4 + 3 + 7 = 32 messages. It appears
 * in seven strings: the head title and description, both social texts, both webPage texts and the
 * hero lead. One wrong entry would therefore show up in all seven, while correcting the entry
 * corrects them together.
 */
const count = pageCounts[path];

export const plan: Plan = {
  characters: { min: 38, max: 165 },
};

/**
 * Only head.title includes seoYear; the social and webPage texts carry the count without it, so a
 * new year alters a single string. In filter, each group has an emoji beside its label, and a new
 * group should follow suit to stay consistent. Neither a `recent` property nor a 'recent' block is
 * present, and the two belong together: adding the block calls for adding the data. The cards are
 * tagged 'Easy' or 'Medium', but their block defines no filter list. The dos and donts are phrased
 * to be read after "do" and "don't", so a don't must not contain its own negation.
 */
export default {
  path,
  head: {
    title: `${count} Sorry Messages for Him & Her: Heartfelt Apologies ${seoYear} | Tivalune`,
    description: `${count} sorry messages for him, her, friends, family, and coworkers. Sincere, funny, and deep apology messages. Copy and send a sincere 'I'm sorry' text free!`,
    keywords:
      "sorry messages, apology messages, sorry messages for him, sorry messages for her, i'm sorry texts, sorry quotes, forgiveness messages, sincere apology messages, sorry messages for boyfriend, sorry messages for girlfriend",
    social: {
      title: `${count} Sorry Messages: Heartfelt Apologies for Him & Her | Tivalune`,
      description: `Find the right sorry message for him, her, friends, family, or coworkers. ${count} sincere, funny, and deep apology messages.`,
    },
    webPage: {
      name: `${count} Sorry Messages for Him, Her, Friends & Family`,
      description: `${count} heartfelt sorry messages for him, her, friends, family, and coworkers. Sincere, funny, and deep apology messages you can copy and send.`,
    },
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Sorry Messages', to: path },
  ],
  hero: {
    h1: 'Sorry Messages',
    lead: `${count} heartfelt sorry messages for him, her, friends, family, and coworkers. Find the right words to apologize sincerely and start healing.`,
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    copyAll: 'sorry',
    favorites: { key: 'sorry-messages', chip: 'second', coupling: 'strict' },
    groups: [
      {
        label: 'For him',
        emoji: '💙',
        messages: [
          "You're a good man. I'm sorry I didn't treat you like one. If it hurt more than you let on, I'd like you to be able to tell me.",
          "I'm so sorry for the way I acted. You mean the world to me. The way I treat you should show it.",
        ],
      },
      {
        label: 'For her',
        emoji: '💗',
        messages: [
          "You weren't overreacting. You were hurt, and I'm the one who hurt you. I'm sorry I didn't say so right away.",
          "My love, I'm truly sorry. You deserve tenderness and respect from me every day, and this time I gave you neither.",
          "I'm sorry I let you down. You don't have to make me feel better about it. When you want to talk, I'll listen until you're finished.",
        ],
      },
      {
        label: 'For a friend',
        emoji: '🤝',
        messages: [
          "You've been a better friend to me than I was to you this time. I'm really sorry. I'd like a chance to do better.",
          "Hey, I don't want to act like nothing happened and wait for it to blow over. I messed up. I'm sorry. I miss talking to you.",
          'Please accept my apology, dear friend, for being so thoughtless. Your friendship is precious to me.',
        ],
      },
      {
        label: 'For partner',
        emoji: '❤️',
        messages: [
          "We're on the same side. I'm sorry I acted like we were opponents. Can we try that conversation again when you're ready?",
          "I love you, and I'm sorry. I know the first doesn't cancel the need for the second, so I wanted you to hear both.",
          "I got careless with your feelings because I'm so used to having you there. That's backward. I'm sorry. You should get the best of me.",
          "Sweetheart, I was wrong. I'm so sorry I hurt you. Tell me what you need from me, even if it's just some time.",
        ],
      },
      {
        label: 'For family',
        emoji: '👨‍👩‍👧‍👦',
        messages: [
          "Being family doesn't give me a pass. I owe you the same apology I'd owe anyone else, and then some. I'm sorry.",
          "Mom, I'm sorry for how I behaved. You raised me to know better, and I do know better. I love you very much.",
          "I fell right back into our old way of arguing. That wasn't fair to you. I'm sorry. I'd like us to find a better way, and I'll go first.",
          "To all of you: I'm sorry for the upset I caused. Our family means a great deal to me. How can I help put things right?",
        ],
      },
      {
        label: 'Professional',
        emoji: '💼',
        messages: [
          'Please accept my apologies for the error and the inconvenience it caused. I take full responsibility and am working to correct it.',
          "I'm sorry I made your job harder. The mistake was mine, as I'll tell anyone who asks. What can I take care of first?",
        ],
      },
      {
        label: 'Deep & sincere',
        emoji: '🥺',
        messages: [
          "I've tried to see what I did from where you stood. It makes me ashamed, and so very sorry. You did nothing to deserve it.",
          "I'm sorry for the pain I caused you. I'm not writing to be forgiven. I'm writing because you should have heard this from me already.",
          "I keep going over what I did, and there's no version where I was right. I'm deeply sorry. You deserved much better from me.",
          "There are reasons I could give, but none of them would make it right. I had a choice and I chose badly. I'm sorry with all my heart.",
        ],
      },
      {
        label: 'Lighthearted',
        emoji: '😅',
        messages: [
          "I've reviewed the replay, and the foul was mine. Sorry about that! 😅",
          "Sorry! My mouth left early and my brain took a later train. They've both arrived now. 🚂",
          "I'm sorry I was such a grump. Please accept this very small white flag. 🏳️",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          "That wasn't okay of me. I'm really sorry.",
          "I'm sorry I hurt you. I wish I could take it back.",
          "My fault, start to finish. I'm so sorry.",
          "I'm sorry. Could we talk when you feel up to it?",
          "You matter to me so much. I'm sorry. ❤️",
          "I should have been kinder. I'm sorry I wasn't.",
          "Please forgive me. I'm sincerely sorry.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Apology etiquette: do's & don'ts",
      dos: [
        'Say what you did: "I\'m sorry I repeated what you told me."',
        'Take full responsibility. Stop before you get to "I\'m sorry, but."',
        'Listen to their side without defending yourself.',
        'Follow the words with a change they can see.',
      ],
      donts: [
        'Apologize just to end the argument.',
        "Tell them it wasn't a big deal. That's for them to say.",
        'Bring up their past mistakes to even the score.',
        'Expect to be forgiven right away.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Ways to make it right',
      items: [
        {
          title: 'Write a letter by hand',
          text: 'Writing by hand slows you down enough to say what you mean.',
          tag: 'Easy',
        },
        {
          title: 'Make a meaningful gesture',
          text: 'Fit it to the harm: replace what you broke, or correct what you said in front of the people who heard it.',
          tag: 'Medium',
        },
        {
          title: 'Give space, then show up',
          text: 'If they ask for time, give it. When they invite you back, be there.',
          tag: 'Easy',
        },
        {
          title: 'Have an honest conversation',
          text: 'Let them choose when and where. Ask what it was like for them, and hear the whole answer.',
          tag: 'Easy',
        },
        {
          title: 'Change one concrete thing',
          text: "Tell them what you'll do differently, and keep doing it after things feel normal again.",
          tag: 'Medium',
        },
        {
          title: 'Send flowers or a thoughtful gift',
          text: "Apologize first, and keep the gift small so it doesn't feel like pressure.",
          tag: 'Easy',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: 'Remember the Next Important Date',
      subtext:
        'Save birthdays, anniversaries and other dates for free, and Tivalune emails you before each one with a message ready.',
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: 'How do I say sorry in a meaningful way?',
      a: "Name what you did, acknowledge how it affected them, and say what you'll change. Any message here gets better with a sentence about what actually happened.",
    },
    {
      q: 'Are sorry messages for him different from those for her?',
      a: 'Not in what matters. Think about the person: some want to talk it through, and others want a few plain words and some time.',
    },
    {
      q: 'Is it OK to apologize by text?',
      a: "For something small, yes. For something serious, use the text to say you're sorry and to ask whether they'd be willing to talk.",
    },
    {
      q: 'How long should I wait before apologizing?',
      a: "Only until you're calm enough to do it without arguing. If a long time has already passed, say that you're sorry for the delay as well.",
    },
    {
      q: "What if my apology isn't accepted?",
      a: "Respect their answer and don't keep sending messages. If they've asked you not to contact them, don't. You can make the change you promised either way.",
    },
  ],
} satisfies Page;
