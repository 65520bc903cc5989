/*
 * Supplies the text and settings of a holiday page with messages to copy, mixing fixed strings
 * with two functions that wait for a year. The route picks a number from the shared count table
 * once, at import, and that number flows into the metadata and the hero. The year takes another
 * path: whoever reads the page title or the webPage data has to call them with an object that
 * contains it. The message groups, section list and questions below are static data, and the
 * exported object is checked against Page without being widened to it.
 */
import type { Page } from '../page.ts';
import { pageCounts } from '../site/pageCounts.ts';

/**
 * Three things depend on this value: the key for the count, the exported path and the link of the
 * last breadcrumb. Sharing the constant means that the breadcrumb points at the same route the
 * page declares. The leading slash is part of the table key, so dropping it would miss the entry.
 * The key under favorites is a separate literal without the slash and does not follow a change
 * made here. The value has no type annotation, so it keeps its exact literal type rather than
 * string.
 */
const path = '/valentines-day-messages';
/**
 * The number is read once and then repeated in seven strings: the head title and description, both
 * social texts, the name and description in webPage, and the hero lead. The lists below hold 7, 7,
 * 7, 6, 7, 6, 4 and 7 messages, which makes 51. No code here compares that sum with the table, so
 * a changed list needs a matching entry. The jump label is different: its {n} sits in an ordinary
 * quoted string, so JavaScript leaves it as written, and a number appears there only if the code
 * that reads the label fills it in.
 */
const count = pageCounts[path];

/**
 * Section strings in blocks and top-level keys go together: 'faq' has its list of questions at the
 * end, and there is neither a recent object nor a 'recent' entry. Groups need not be the same
 * size, since Funny has four messages and Romantic seven. Each group pairs its label with an
 * emoji, and the labels differ from one another. Double quotes let the texts contain apostrophes
 * without a backslash, and characters such as & are stored raw, so any escaping for HTML is left
 * to the code that renders them.
 */
export default {
  path,
  holiday: 'valentinesDay',
  head: {
    // The year arrives as an argument at call time, while the count is captured from the outer
    // scope at import. Because year is destructured from the argument, calling this with nothing
    // throws a TypeError. With a count of 51 and a year of 2030 it returns "51 Valentine's Day
    // Messages & Wishes: Romantic, Funny & Sweet 2030", followed by the site name. Calling it
    // again with another year gives a new title without reloading the module. The description and
    // social texts next to it are plain strings that mention no year, so they need no call.
    title: ({ year }) =>
      `${count} Valentine's Day Messages & Wishes: Romantic, Funny & Sweet ${year} | Tivalune`,
    description: `${count} Valentine's Day messages for husband, wife, boyfriend, girlfriend, and friends. Romantic, funny, and heartfelt Valentine wishes you can copy and send free!`,
    keywords:
      "valentine's day messages, valentine wishes, happy valentine's day messages, valentine messages for him, valentine messages for her, romantic valentine messages, funny valentine messages, valentine's day card messages, valentine texts",
    social: {
      title: `${count} Valentine's Day Messages: Romantic & Funny Wishes | Tivalune`,
      description: `Find the right Valentine's Day message for him, her, friends, or family. ${count} romantic, funny, and sweet Valentine wishes.`,
    },
    // The parentheses around the braces are needed: without them the arrow function would take the
    // braces as its body, and the two properties would not parse. Each call builds a fresh object,
    // so a caller that changes the result does not affect the next one. Only name uses the year;
    // description repeats the count alone and does not vary with the argument. The title is a
    // separate function, so both must be given the same year if the page title and this name are
    // to agree. For 2030, name ends in "Wishes for 2030".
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
  browser: {
    mode: 'filter',
    counts: true,
    copyAll: "Valentine's Day",
    favorites: { key: 'valentines-day-messages', chip: 'second', coupling: 'exclusive' },
    groups: [
      {
        label: 'Romantic',
        emoji: '💕',
        messages: [
          "Happy Valentine's Day! I could have bought a card with a poem. You deserve the truth instead: I adore you.",
          'Be my Valentine again this year? I still get nervous when I ask, and I still hope that you say yes.',
          "Happy Valentine's Day to the one I would recognize by their footsteps on the stairs.",
          "Roses fade and chocolate melts. What I feel has done neither in all this time. Happy Valentine's Day, my love.",
          "On Valentine's Day everyone talks about love. I would rather sit next to you and be quiet in it.",
          "Happy Valentine's Day! Meet me where we had our first coffee. I will be early, and I will be the nervous one.",
          "Today has your name on it, like every other day, only with more candles. Happy Valentine's Day, darling.",
        ],
      },
      {
        label: 'For husband',
        emoji: '💙',
        messages: [
          "Happy Valentine's Day, husband! You still hold the umbrella so that I stay dry and you do not.",
          "To the man who knows how I like my eggs and my silences: happy Valentine's Day. I love you.",
          "Happy Valentine's Day! After all these years, your key in the door is still the best sound of my day.",
          "You proposed in the wrong restaurant with the right ring. I would say yes every February. Happy Valentine's Day!",
          'My Valentine folds fitted sheets and cries at cartoons. I won the lottery. I love you, my husband.',
          "Happy Valentine's Day to the father of my children and the thief of my fries. I would not trade you.",
          "We were young and broke and happy. Now we are none of the first two. Happy Valentine's Day, my love.",
        ],
      },
      {
        label: 'For wife',
        emoji: '💗',
        messages: [
          "Happy Valentine's Day to my wife, who makes a Tuesday feel like we planned it for weeks.",
          "I fell in love with your laugh first. The rest of you caught up within the hour. Happy Valentine's Day!",
          "Happy Valentine's Day, my love. The children are fed, the phones are off, and the evening is yours.",
          "You have carried us through so much this year. Tonight, let me carry the plates. Happy Valentine's Day.",
          "Happy Valentine's Day to the woman who can find anything in this house, including the best in me.",
          'If I could give you one thing, it would be the look on my face when you came down the aisle.',
          "Dear wife, happy Valentine's Day. I still keep the ticket from our first film. It was dreadful, and you were not.",
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '🥰',
        messages: [
          "Happy Valentine's Day! You asked for no fuss, so this is only a small text with a very large heart in it.",
          "You are the reason I own two toothbrushes and one good pan. Happy Valentine's Day to my favorite guest.",
          "Happy Valentine's Day to the one who sends me photos of dogs he meets. Please never stop.",
          'I like you on good days, and I like you before coffee. That must be love. Will you be my Valentine?',
          "Happy Valentine's Day! I made a list of things I love about you and ran out of paper. Dinner tonight?",
          "Last February I did not know your name. Now I know how you take your tea. Happy Valentine's Day!",
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '🌹',
        messages: [
          "Happy Valentine's Day, gorgeous! I bought flowers, and the florist said that I was blushing.",
          "You make me want to learn to dance, or at least to stand closer. Happy Valentine's Day!",
          "Happy Valentine's Day to the girl who talks in the cinema. I would not miss your commentary for anything.",
          'I have a table at eight, a clean shirt and no idea what to do with my hands. Be my Valentine?',
          "Happy Valentine's Day! My plants are alive, my fridge has vegetables, and my heart is full. All your doing.",
          "Of all the notifications in the world, yours is the only one I run for. Happy Valentine's Day, love.",
          "Happy Valentine's Day. I told my grandmother about you. She has already chosen the plates.",
        ],
      },
      {
        label: 'For friends',
        emoji: '🤗',
        messages: [
          "Happy Valentine's Day to my best friend! Partners may come and go. You have my spare key.",
          "Love is also someone who picks you up from the airport at midnight. Happy Valentine's Day, my friend!",
          "Happy Valentine's Day! No roses from me, just a promise to answer every voice message, however long.",
          "Who needs a date when there is you, a sofa and two kinds of pizza? Happy Valentine's Day!",
          "You have loved me through three bad haircuts and one worse boyfriend. Happy Valentine's Day! 💛",
          "Happy Valentine's Day to the friend who knows everything about me and still saves me a seat.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Valentine's Day! I love you even more than I will love the half-price chocolate tomorrow.",
          'Be my Valentine. The other applicants were a cat and a frozen lasagna, and it was close.',
          "Happy Valentine's Day! I got you a card, then I lost it, and now I have you and no proof of the effort.",
          "I would climb the highest mountain for you. Or the stairs, if the elevator is out. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          "Happy Valentine's Day! You have my heart.",
          'Be mine today, and on laundry day, too.',
          "Happy Valentine's Day, my favorite human.",
          'You plus me equals happy. Every time. 💕',
          "Still my Valentine. Happy Valentine's Day!",
          "Happy Valentine's Day! Save me a dance.",
          "All my love, this Valentine's Day and after.",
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
        'Write it in your own words, even if they are plain.',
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
      a: "No. Plenty of people write to friends, parents and children. In Finland it is called Friend's Day, and friends send each other cards.",
    },
    {
      q: "What do I write for Valentine's Day in a long-distance relationship?",
      a: 'Tell them about a moment when you missed them, and what you will do when you next meet. Time your message so that it is there when they wake up.',
    },
    {
      q: "How can I make a Valentine's message more personal?",
      a: 'Replace one general word with a real one: not "your smile," but "your smile when the train was late." A nickname, a place or an old joke works just as well.',
    },
    {
      q: "Where does Valentine's Day come from?",
      a: 'It is named after Saint Valentine, whose feast day is February 14. The link with romance goes back to the Middle Ages, when Geoffrey Chaucer wrote of birds choosing their mates on that day.',
    },
  ],
} satisfies Page;
