import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/valentines-day-messages';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [7, 7, 7, 6, 7, 6, 4, 7],
  characters: { min: 39, max: 140 },
};

export default {
  path,
  holiday: 'valentinesDay',
  head: {
    title: ({ year }) =>
      `${count} Valentine's Day Messages & Wishes: Romantic, Funny & Sweet ${year} | Tivalune`,
    description: `${count} Valentine's Day messages for husband, wife, boyfriend, girlfriend, and friends. Romantic, funny, and heartfelt Valentine wishes you can copy and send free!`,
    keywords:
      "valentine's day messages, valentine wishes, happy valentine's day messages, valentine messages for him, valentine messages for her, romantic valentine messages, funny valentine messages, valentine's day card messages, valentine texts",
    social: {
      title: `${count} Valentine's Day Messages: Romantic & Funny Wishes | Tivalune`,
      description: `Find the right Valentine's Day message for him, her, friends, or family. ${count} romantic, funny, and sweet Valentine wishes.`,
    },
    webPage: ({ year }) => ({
      name: `${count} Valentine's Day Messages & Wishes for ${year}`,
      description: `${count} romantic Valentine's Day messages for husband, wife, boyfriend, girlfriend, and friends. Heartfelt, funny, and sweet Valentine wishes to copy and send.`,
    }),
    graph: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: "Valentine's Day Messages", to: path },
  ],
  hero: {
    h1: "Valentine's Day Messages",
    lead: `${count} romantic, funny, and heartfelt Valentine's Day messages for your special someone. Copy, personalize, and send your Valentine wish.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    copyAll: "Valentine's Day",
    favorites: { key: 'valentines-day-messages', chip: 'second', coupling: 'exclusive' },
    groups: [
      {
        label: 'Romantic',
        emoji: '💕',
        messages: [
          "Happy Valentine's Day! I've loved every year with you so far, and I can't wait for the next one.",
          'Will you be my Valentine again this year? I still get a little nervous when I ask.',
          "Happy Valentine's Day to the person who makes me want to come home early. I love you so much.",
          "The flowers will be gone in a week. How I feel about you isn't going anywhere. Happy Valentine's Day, my love.",
          "Happy Valentine's Day, darling. We can go somewhere fancy or order pizza. I only care about the company.",
          "I've been lucky a few times in my life, but never as lucky as when I met you. Happy Valentine's Day!",
          "Happy Valentine's Day! Let me take you out tonight, and we'll pretend it's our first date.",
        ],
      },
      {
        label: 'For husband',
        emoji: '💙',
        messages: [
          "Happy Valentine's Day to my husband, who can still make me laugh when I'm trying to stay annoyed.",
          "I said yes to you once, and I'd say it again every February. Happy Valentine's Day, my love.",
          "Happy Valentine's Day! You're a wonderful husband, and I don't tell you often enough. Consider this a start.",
          "To the man who locks up at night and makes the coffee in the morning: happy Valentine's Day. I love you.",
          "Happy Valentine's Day to the love of my life and the thief of my fries. I wouldn't trade you for anyone.",
          "I loved you on our first Valentine's Day. I had no idea how much more there was to come.",
          "Happy Valentine's Day, husband! Leave the dishes tonight. I want you all to myself for an evening.",
        ],
      },
      {
        label: 'For wife',
        emoji: '💗',
        messages: [
          "Happy Valentine's Day to my wife, who still turns my head when she walks into a room.",
          "I fell in love with your laugh first, and the rest of you wasn't far behind. Happy Valentine's Day!",
          "Happy Valentine's Day, my love. Dinner's on me tonight, and you're not allowed to do the dishes.",
          "You've carried so much this year, and I've seen all of it. Happy Valentine's Day to my amazing wife.",
          "Happy Valentine's Day to the woman who can find anything in this house, including the best in me.",
          "I still think about how you looked on our wedding day, usually when you have no idea I'm watching you. I love you.",
          "Dear wife, happy Valentine's Day. Marrying you is the smartest thing I've ever done.",
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '🥰',
        messages: [
          "Happy Valentine's Day! You said no fuss, so this is just a small text with a very big kiss.",
          "Happy Valentine's Day to the guy who can turn a bad week around just by showing up. I'm so glad you're mine.",
          "I've liked you since our first date, and I've been trying to play it cool ever since. Happy Valentine's Day!",
          "Happy Valentine's Day! I made a list of everything I love about you. It's long, so you'd better come over.",
          'I like you on good days, and I even like you before coffee. Will you be my Valentine?',
          "You're so easy to be around, and I've never felt this comfortable with anyone. Happy Valentine's Day!",
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '🌹',
        messages: [
          "Happy Valentine's Day, gorgeous! I got you flowers and smiled like an idiot the whole way home.",
          "You make me want to learn to dance, or at least to stand a little closer. Happy Valentine's Day!",
          "Happy Valentine's Day to my girlfriend. I still can't quite believe I get to call you that.",
          'I have a table for two, a clean shirt and no idea what to say. Will you be my Valentine anyway?',
          "Happy Valentine's Day! Everything's more fun with you, even the things I used to hate. Like mornings.",
          "Out of all the notifications on my phone, yours is the only one I run for. Happy Valentine's Day, love.",
          "Happy Valentine's Day! My family keeps asking about you, and once I start talking, I can't stop.",
        ],
      },
      {
        label: 'For friends',
        emoji: '🤗',
        messages: [
          "Happy Valentine's Day to my best friend! You were there for every breakup, so you get the chocolate.",
          "Love is also someone who'll pick you up from the airport at midnight. Happy Valentine's Day, my friend!",
          "Happy Valentine's Day! No roses from me, but I promise to listen to your voice messages to the very end.",
          "Who needs a date when I have you, a couch and way too much pizza? Happy Valentine's Day to us!",
          "Happy Valentine's Day to the friend who knows everything about me and still picks up the phone. 💛",
          "I don't say this enough because we're usually busy laughing: I love you, my friend. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Valentine's Day! I love you even more than I'll love the half-price chocolate tomorrow.",
          "Will you be my Valentine? I'd ask someone else, but you already know where I keep the snacks.",
          "Happy Valentine's Day! I hid your card somewhere really clever, and now neither of us will ever see it.",
          "I'd climb the highest mountain for you. Or the stairs, if the elevator's broken. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          "Happy Valentine's Day! You have my whole heart.",
          'Still my Valentine, after all this time. I love you.',
          "Happy Valentine's Day to my favorite person.",
          'You and me, today and every day after that. 💕',
          "Happy Valentine's Day! Save me a dance tonight.",
          'All my love today, and on laundry day, too.',
          "Happy Valentine's Day! I'm so glad you're mine.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Valentine's Day message etiquette",
      dos: [
        "Write it in your own words, even if they're plain.",
        'Mention one memory, or one thing that you love about them.',
        'Use their name, or the one that only you call them.',
        'Add a gesture. It can be as small as making the coffee.',
      ],
      donts: [
        'Copy a message without changing a word of it.',
        "Compare your relationship with anybody else's.",
        'Make it about the price of the present.',
        'Wait until the evening, when they have been wondering all day.',
      ],
    },
    {
      kind: 'cards',
      heading: "Valentine's Day date ideas",
      items: [
        {
          title: 'Cook something new together',
          text: 'Choose a dish that neither of you has ever made. If it fails, you still have a story and a pizza.',
          tag: 'Easy',
        },
        {
          title: 'A picnic under the stars',
          text: 'Blankets, a thermos and a dark spot outside town. In February, it may be the living-room floor.',
          tag: 'Easy',
        },
        {
          title: 'A walk back in time',
          text: 'Visit the places where you met, first kissed and had your first argument. End with something hot to drink.',
          tag: 'Easy',
        },
        {
          title: 'Trade love letters',
          text: 'Write for twenty minutes in different rooms, then read them to each other.',
          tag: 'Easy',
        },
        {
          title: 'A spa night at home',
          text: 'Warm towels, good oil and a playlist. Switch the phones off before you run the bath.',
          tag: 'Medium',
        },
        {
          title: 'A surprise scavenger hunt',
          text: 'Hide five notes around the house or the town. The last one leads to you.',
          tag: 'Medium',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: "Never Forget Valentine's Day Again",
      subtext:
        "Set free reminders for Valentine's Day, birthdays, anniversaries & more, so you always have time to send something thoughtful.",
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: "What should I write in a Valentine's Day card?",
      a: 'Say what you love about them and give one example from the past year. Two or three sentences in your own handwriting beat any printed poem.',
    },
    {
      q: "Is Valentine's Day only for couples?",
      a: "No. Plenty of people write to friends, parents and children. In Finland it's called Friend's Day, and friends send each other cards.",
    },
    {
      q: "What do I write for Valentine's Day in a long-distance relationship?",
      a: "Tell them about a moment when you missed them, and what you'll do when you next meet. Time your message so that it's there when they wake up.",
    },
    {
      q: "How can I make a Valentine's message more personal?",
      a: 'Replace one general word with a real one: not "your smile," but "your smile when the train was late." A nickname, a place or an old joke works just as well.',
    },
    {
      q: "Where does Valentine's Day come from?",
      a: "It's named after Saint Valentine, whose feast day is February 14. The link with romance goes back to the Middle Ages, when Geoffrey Chaucer wrote of birds choosing their mates on that day.",
    },
  ],
} satisfies Page;
