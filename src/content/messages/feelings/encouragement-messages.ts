/*
 * Supplies the content of one page of encouragement messages as data that is put together once,
 * when the module loads. The path selects a count, the count and year go into a title, and the
 * default export uses that title in two places beside the grouped messages, the body blocks and
 * the questions with answers. The plan export gives the length range for the messages and is not
 * tied to them by any code here.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves both as the key for the count and as the path property of the page, so the two cannot
 * drift apart. The last breadcrumb has a label but no target, which means it needs no edit when
 * this value changes. The favorites key and the signup source repeat the words without the slash
 * as literals of their own.
 */
const path = '/encouragement-messages';
/**
 * Must come after path and before title, since each const is read as soon as the next one is
 * evaluated; swapping them would throw a ReferenceError on load. The eight groups below have six
 * messages each, 48 in total, but this number is looked up and not summed from them, so an added
 * message calls for a check that both agree.
 */
const count = pageCounts[path];
/**
 * Held in a constant because head.title and webPage.name both use it, which keeps them identical.
 * This is the only place where the year enters the page. With a count of 48, the text would start
 * "48 Encouragement Messages". The two descriptions beside those fields are separate literals with
 * slightly different endings, so a wording change has to be made in each.
 */
const title = `${count} Encouragement Messages & Words of Encouragement (${seoYear})`;

/**
 * The messages below stay inside this range with little room to spare. "Rooting for you, loudly!"
 * has 24 characters, two above the minimum, and the student message that starts "Being confused"
 * has 103, three below the maximum. There is no placeholders list because no message contains a
 * bracketed token; one that did would need the list added here.
 */
export const plan: Plan = {
  characters: { min: 22, max: 106 },
};

/**
 * Checked against Page by the satisfies clause at the end, which reports missing or misspelled
 * fields while keeping the inferred type. The count appears in the hero lead through ${count},
 * whereas {n} in the jump label is in plain quotes and remains literal text in this object. In
 * blocks, bare strings such as 'messages' and 'faq' hold places between objects that carry their
 * own content, so moving an entry changes the sequence. The messages and the questions themselves
 * live in filter.groups and faq, and are edited there and not in blocks.
 */
export default {
  path,
  head: {
    title,
    description:
      'Find uplifting encouragement messages for friends, students, coworkers, and anyone going through tough times. Copy and send instantly.',
    webPage: {
      name: title,
      description:
        'Find uplifting encouragement messages for friends, students, coworkers, and anyone going through a tough time.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Encouragement' }],
  recent: { title: 'Encouragement Messages', emoji: '💪' },
  hero: {
    emoji: '💪',
    h1: 'Encouragement Messages',
    lead: `${count} uplifting messages to encourage friends, students, coworkers, and anyone going through a tough time. Copy and send instantly.`,
    jump: { label: 'Browse {n} messages' },
    personal: true,
    share: 'Encouragement Messages & Words of Encouragement',
  },
  filter: {
    mode: 'filter',
    anchor: 'encouragement-message-list',
    indexFrom: 1,
    favorites: { key: 'encouragement-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Wishing you strength and courage for the days ahead. I have every confidence in you.',
          "It's hard to see progress from the inside. From out here, you've come a long way.",
          "Forget the whole list for a minute. What's the next small thing? Just do that one.",
          'You can be nervous and do it anyway, and it counts just the same.',
          "Keep at it! What you're working toward is worth it, and you're the right person to do it.",
          "Going slower than you planned isn't failing. Rest if you need to. Pick it up again tomorrow.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'Dear friend, I believe in you with all my heart, and I always will.',
          "Hey, be nice to my friend. That's a good person you're being so hard on.",
          "If you've forgotten what you're good at, call me. I have a list, and it takes a while to get through.",
          'Do you want advice, a distraction, or someone to be mad about it with you? I can do all three.',
          "I'll like you exactly as much whether this works out or not. So go ahead and try.",
          "You've talked me through so many things. Lean on me for this one.",
        ],
      },
      {
        label: 'For a student',
        messages: [
          'Best wishes in your studies. Your diligence does you credit, and it will serve you well.',
          "Being confused doesn't mean you're bad at it. It means you've reached the part you haven't learned yet.",
          "One grade can't tell anyone who you are. I know who you are, and I'm proud of you.",
          'Ask the question! Half the class is hoping that somebody will.',
          "You've studied enough for one night. Close the book, get some sleep, and let it sink in.",
          'This semester has a last day, and every page you finish brings it closer. Hang in there!',
        ],
      },
      {
        label: 'For a coworker',
        messages: [
          'Your hard work has not gone unnoticed. Thank you for all you bring to this team.',
          'That was a rough one, and you handled it better than you think you did.',
          "You know this material better than anyone who'll be in the room. Go show them.",
          "You've got a lot on you right now. Is there a piece of it I could take?",
          "For what it's worth, one mistake hasn't changed my opinion of your work at all.",
          "Nobody expects you to know it all yet. Ask me anything, even if you've asked before.",
        ],
      },
      {
        label: 'Tough times',
        messages: [
          'You are in my thoughts during this difficult time. May each day bring a little more ease.',
          "No pep talk. This is really hard, you didn't ask for it, and I'm on your side.",
          'If all you did today was get through it, you did enough for today.',
          "You don't have to be doing well to talk to me. I'd like the real answer.",
          "It's okay if you can't feel hopeful right now. I'll do the hoping for a while.",
          "Needing help doesn't make you a burden. I'm glad when you let me in.",
        ],
      },
      {
        label: 'Faith-based',
        messages: [
          'May the Lord strengthen you, guide you, and give you His peace.',
          '"God is our refuge and strength, a very present help in trouble" (Psalm 46:1). Thinking of you.',
          "I prayed for you by name today, and I'll do it again tomorrow.",
          "When you're too tired to find the words for a prayer, God hears you anyway.",
          'Asking God to give you enough light for the next step and good people to walk beside you.',
          "Take heart! You are known, you are loved, and you are held in hands that won't let go.",
        ],
      },
      {
        label: 'Lighthearted',
        messages: [
          "I'd do a cheer for you, with the jump and everything, but one of us should stay uninjured.",
          "You once didn't know how to use a spoon, and look at you now. You'll get this, too.",
          "Your doubts called. I told them you were busy and took a message, which I've lost.",
          "I have excellent taste in people, so by doubting yourself you're really insulting me.",
          'Go forth with the confidence of a very small dog barking at a very large truck.',
          "This is your scheduled reminder to unclench your jaw. Also, you're doing great.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Keep your chin up, my friend.',
          'A little at a time is plenty.',
          'Rooting for you, loudly!',
          'Deep breath. You know how to do this.',
          "I'm proud of you for trying.",
          "Don't give up on yourself. I haven't.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'offer',
      heading: 'Need a personalized message?',
      text: 'Try the free greeting generator for starter wording.',
      links: [['/greeting-generator', 'Try the Greeting Generator']],
      signup: { label: 'Set a free reminder' },
    },
    { kind: 'signup', source: 'encouragement-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/thinking-of-you-messages', 'Thinking of You'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/good-luck-messages', 'Good Luck Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you say to someone who needs encouragement?',
      a: "Agree that it's hard, then give them a reason you believe in them. Something you've seen them do is more convincing than a promise that everything will work out.",
    },
    {
      q: 'How do you encourage someone going through a tough time?',
      a: "Listen first, and don't hunt for a bright side. Offer one specific kind of help and keep checking in. If they seem hopeless or talk about not wanting to be here, take it seriously and help them reach a doctor or a crisis line (call or text 988 in the US).",
    },
    {
      q: 'What are good words of encouragement for work?',
      a: 'Point to something they did well: "You explained that so clearly." After a setback, say it privately. When it\'s praise, let their manager hear it, too.',
    },
    {
      q: 'How do you write an encouragement card?',
      a: "Say what made you think of them, name a strength of theirs, and tell them you're there however things turn out. A few lines are enough.",
    },
    {
      q: 'When should you send an encouragement message?',
      a: "The day before something big, right after a disappointment, or in the middle of a long effort, when other people have stopped asking how it's going.",
    },
  ],
} satisfies Page;
