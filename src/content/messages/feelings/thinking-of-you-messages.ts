/*
 * Supplies the content for /thinking-of-you-messages: metadata, a hero with a jump label, ten
 * message groups, etiquette tips, two sets of cards, a long list of links and the FAQ. Control
 * runs straight down once at import: the route picks the count, and the count fills the template
 * strings of the default export. After that the module is only read, since it has no functions and
 * changes nothing. The blocks array sets the sequence of sections, and its bare names stand beside
 * objects that bring their own text. The length range is a named export of its own, independent of
 * the count.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Single source for the route within this module: it is the key for the count, the exported path
 * and the target of the only breadcrumb. Two similar strings are not derived from it. The
 * favorites key is 'thinking-of-you', without the "-messages" ending, and the filter anchor is
 * 'thinking-of-you-message-list', with "message" in the singular. Building either of them from the
 * route would give a different string, so they should be treated as identifiers in their own right
 * and not be "tidied" to match. Renaming the route leaves both unchanged.
 */
const path = '/thinking-of-you-messages';
/**
 * Comes from the lookup table, with no link in this module to the arrays below. Nine groups hold 6
 * messages and 'For family' holds 5, so the list comes to 9 × 6 + 5 = 59; with an entry of 59 the
 * hero button would read "Browse 59 messages ↓". After messages are added or removed, the entry
 * and the list need comparing, because the texts state the number as a fact. Six strings use it:
 * the head title and description, the social title, the twitter title, the hero lead and the jump
 * label. The social and twitter descriptions leave it out.
 */
const count = pageCounts[path];

export const plan: Plan = {
  characters: { min: 15, max: 186 },
};

/**
 * Several parts have to agree with one another by hand. In the gestures block, filter offers
 * 'All', 'Easy' and 'Medium', and its eight cards are tagged four 'Easy' and four 'Medium'; 'All'
 * is not used as a tag, and a card with another tag would match no specific choice. The second
 * cards block has neither filter nor tags. Groups keep their labels even though filter sets
 * unlabeled. The 'recent' and 'faq' blocks correspond to the properties of the same names. Link
 * pairs are ordered route first, then label, and since both are strings a swap would compile
 * unless Page types them more tightly.
 */
export default {
  path,
  head: {
    title: `${count} Thinking of You Messages: Heartfelt & Funny (${seoYear}) | Tivalune`,
    description: `Find the right thinking of you message for friends, family, partners, and long-distance loved ones. ${count} heartfelt, funny, and sweet messages ready to copy and send.`,
    keywords:
      'thinking of you messages, thinking of you quotes, thinking of you texts, thinking about you, miss you messages, just because messages, sweet messages, long distance messages, thinking of you card messages',
    social: {
      title: `${count} Thinking of You Messages: Heartfelt, Funny & Sweet | Tivalune`,
      description:
        'Heartfelt, funny, and sweet thinking of you messages for every relationship. Copy and send instantly.',
      twitter: {
        title: `${count} Thinking of You Messages | Tivalune`,
        description:
          'Find the right thinking of you message for any relationship, ready to copy and send.',
      },
    },
  },
  crumbs: [{ label: 'Thinking of You Messages', to: path }],
  recent: { title: 'Thinking of You', emoji: '💭' },
  hero: {
    emoji: '💭',
    h1: 'Thinking of You Messages',
    lead: `${count} heartfelt, funny, and sweet messages to let someone know they're on your mind. For friends, family, partners, and everyone you care about.`,
    jump: { label: `Browse ${count} messages ↓` },
    share: true,
  },
  filter: {
    mode: 'filter',
    unlabeled: true,
    anchor: 'thinking-of-you-message-list',
    favorites: { key: 'thinking-of-you', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        messages: [
          'Just a note to say that you are in my thoughts today. I hope all is well with you.',
          'You crossed my mind, so I figured you should know.',
          "I often think of people and then never tell them. I'm trying to get better about that, starting with you.",
          "How's life treating you? I'd honestly like to know.",
          'Thinking of you with great fondness and sending my very best wishes.',
          'I caught myself smiling just now and traced it back to you.',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Thinking of you, my love, and of how happy you make me.',
          'Whenever my mind wanders, it ends up at you.',
          "I've read the same sentence four times. This is your fault.",
          "It's the middle of a completely ordinary day, nothing has happened, and all of a sudden I love you so much that I had to stop and say so.",
          'You are never far from my thoughts, darling, and never out of my heart.',
          "I'm thinking about the last time you kissed me. Carry on with your day.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'Thinking of you, dear friend, and feeling thankful for you.',
          'Something made me laugh today, and I knew exactly who else would have lost it.',
          "We're overdue. What does your next couple of weeks look like?",
          "I know I've been quiet lately. It's life being busy, and nothing to do with how much I care about you. Catch me up when you get a minute.",
          'Friend check! Give me one good thing and one annoying thing from your week.',
          "You're always asking after everyone else. How are you?",
        ],
      },
      {
        label: 'For family',
        messages: [
          'Thinking of you all and sending love from our home to yours.',
          "Hi, Mom. Nothing's wrong! I was just thinking about you.",
          'I said something today and heard your voice come out, Dad. It made me want to say hi.',
          "We may not talk every day, but I'm always happy that I'm related to you.",
          "I've been going over old family memories, and you turn up in all the best ones. Love you. Say hi to everyone for me.",
        ],
      },
      {
        label: 'Long distance',
        messages: [
          'Though we are miles apart, you are with me in thought every day.',
          'I check the weather where you live, just to picture your day.',
          "Send me a photo of whatever's in front of you right now. I want to see where you are.",
          "I don't know if you'll read this over breakfast or at bedtime. Either way, someone a long way off is wishing you well.",
          "If thinking about you earned airline miles, I'd be there by now.",
          'A small hello that has come a long way to find you.',
        ],
      },
      {
        label: 'During hard times',
        messages: [
          'You are in my thoughts during this difficult time. I wish you comfort and strength.',
          "I'm so sorry things are this hard. No need to answer. I just wanted you to hear from someone who cares.",
          "I haven't forgotten what you're dealing with.",
          "If you want to talk, I'll listen. If you want a distraction, I can do that. If you want to be left in peace, I'll think of you from here.",
          'Could I take an errand off your hands this week? A yes or no is all you need to send.',
          "Thinking of you today, whatever kind of day it's turning out to be.",
        ],
      },
      {
        label: 'Missing you',
        messages: [
          'Thinking of you and wishing very much that you were here.',
          "It's been too long since I heard you laugh.",
          'I keep saving up things to tell you. The pile is getting out of hand.',
          "Most days I'm used to not having you around. Then there's a day like this one, when I'd give a lot for ten minutes of your company.",
          'You are missed more than you know. I look forward to the day we meet again.',
          'Today would have been better with you in it.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'I had one thought today, and you were it. Please feel honored.',
          "Thinking of you! It's a nice break from thinking about everything I should be doing.",
          'This is a routine check to confirm that you exist. Reply with any emoji.',
          "If your ears are burning, that's me. All good things, mostly.",
          "They say it's the thought that counts, so I got you several.",
          'I answered your last message in my head and have been wondering why you went quiet. Anyway, hi!',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          'Thinking of you and wishing you hope, courage and brighter days.',
          'When I need an example of someone who keeps going, I think of you.',
          "You've come further than you give yourself credit for. I've been watching, so I know.",
          "Somewhere today, someone is better off because of a thing you did and forgot about. I know, because sometimes it's me.",
          'May you find time today for something that makes you feel like yourself.',
          "Go at your own pace. I'm cheering either way.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'You, on my mind.',
          'Sending a hug your way.',
          'Hi. I like you. That is all.',
          'Warm thoughts, just because.',
          'Thought of you and smiled.',
          "Hope today's being kind to you.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'offer',
      heading: 'Never forget to reach out',
      text: 'Set reminders for birthdays, anniversaries and just-because check-ins. Tivalune makes sure the people you care about always know it.',
      signup: { label: 'Set a free reminder' },
    },
    {
      kind: 'dos',
      heading: 'Thinking of you message etiquette',
      dos: [
        'Say what made you think of them.',
        "Keep it warm, and make it clear they don't owe you a reply.",
        'Bring up a memory or a joke you share.',
        'Send it when the thought comes, without waiting for an occasion.',
      ],
      donts: [
        "Make them feel guilty about how long it's been.",
        'Get heavy when the mood is light.',
        'Send it in the middle of their night.',
        'Overthink it. One line is enough.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful "thinking of you" gestures',
      intro: 'Go beyond words with a meaningful gesture',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A handwritten letter',
          text: 'Half a page of everyday news is a treat to find among the bills.',
          tag: 'Easy',
        },
        {
          title: 'A playlist',
          text: 'Make it about as long as their commute or their usual walk.',
          tag: 'Easy',
        },
        {
          title: 'A voice message',
          text: 'They get to hear you without having to find time for a call.',
          tag: 'Easy',
        },
        {
          title: 'A matching keepsake',
          text: 'Buy two of something small, like a key ring, and mail them one.',
          tag: 'Easy',
        },
        {
          title: 'A care package',
          text: "Pack for the week they're having: warm socks, a paperback, something from home.",
          tag: 'Medium',
        },
        {
          title: 'A photo memory book',
          text: 'Print a dozen pictures from one trip or one year, and write a line under each.',
          tag: 'Medium',
        },
        {
          title: 'A surprise delivery',
          text: "Send flowers or lunch, after finding out when they'll be home.",
          tag: 'Medium',
        },
        {
          title: 'A star map print',
          text: 'Choose a date and a place that mean something to both of you.',
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why staying in touch matters',
      items: [
        {
          title: 'Being thought of feels good',
          text: "A message with no errand attached tells someone they matter to you even when they aren't in the room.",
        },
        {
          title: 'It means more than you expect',
          text: 'In experiments published in 2022, people who reached out underestimated how much it was appreciated, especially when it came as a surprise.',
        },
        {
          title: 'Friendships fade quietly',
          text: "It doesn't take a fight to lose a friend. Two people each waiting for the other to write can be enough.",
        },
        {
          title: 'Small risks build trust',
          text: 'Admitting that someone was on your mind takes a little nerve, and makes it easier for them to be open with you.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free message tools',
      links: [
        ['/birthday-wishes', 'Birthday Wishes'],
        ['/templates/birthday-wishes-for-best-friend', 'Birthday for a Friend'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/congratulations-messages', 'Congratulations'],
        ['/good-luck-messages', 'Good Luck Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/new-baby-messages', 'New Baby Messages'],
        ['/love-messages', 'Love Messages'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/anniversary-gifts', 'Anniversary Gift Ideas'],
        ['/birthday-countdown', 'Birthday Countdown'],
      ],
    },
    'recent',
    'related',
  ],
  faqOpen: 'always',
  faq: [
    {
      q: "What do I say when I'm thinking of someone?",
      a: 'Tell them so, and add what brought them to mind: "That song came on and I thought of you. Hope you\'re well."',
    },
    {
      q: 'Is it OK to say it by text?',
      a: 'Yes. A text can be read whenever it suits them. After a death or during an illness, a card is a kind thing to send as well.',
    },
    {
      q: 'How do I say it without seeming odd?',
      a: "Keep it as casual as the relationship is, give your reason, and send just one message. If they don't answer, leave it there.",
    },
    {
      q: 'How is "thinking of you" different from "I miss you"?',
      a: '"I miss you" is about your wish to be together. "Thinking of you" is about them and asks for less, so it also suits a coworker, a neighbor or someone having a hard time.',
    },
    {
      q: "When's the best time to send one?",
      a: "Any time they're likely to be awake. It's especially welcome before a big day, on a hard anniversary, or a few weeks after bad news, when other messages have stopped.",
    },
  ],
} satisfies Page;
