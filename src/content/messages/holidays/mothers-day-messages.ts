/*
 * Builds the content record for a page of Mother's Day messages sorted by sender, recipient and
 * tone, along with card etiquette, gift ideas and a FAQ. A count looked up by path feeds the
 * title, description, social text and hero lead. The title is produced by a small helper because
 * it is needed in two places with different endings, while the description is a single string
 * reused as it stands. Year-dependent text stays in functions until a caller supplies the year,
 * and everything else is settled once, at load.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Acts as the lookup key, the exported path and the last breadcrumb target. The favorites key in
 * the filter section has the same words but is typed out separately and without the slash, so
 * changing the path leaves that key as it was. Decide on purpose whether the two should move
 * together.
 */
const path = '/mothers-day-messages';
/**
 * Nothing here compares this number with the messages. The groups hold 37 and the tail array adds
 * one more, which makes 38, so a hand count that stops at the groups comes out one short. The
 * value must exist for this path, because an undefined result would end up as a word inside the
 * title, description and lead.
 */
const count = pageCounts[path];
/**
 * Returns the title without the site suffix, so the page title can add it and the webPage name can
 * go without. With a count of 38 and the year 2026 it gives "38 Mother's Day Messages: Heartfelt
 * Wishes for Mom 2026". The parameter type is written out because a standalone arrow function has
 * no surrounding type to take it from, unlike the callbacks inside the export. The count is
 * captured from the module, so the year is the only input.
 */
const titleFor = (year: number) =>
  `${count} Mother's Day Messages: Heartfelt Wishes for Mom ${year}`;
/**
 * Used unchanged for both the head description and the webPage description, which keeps the two
 * identical. It names no year, so it can be a plain string built once instead of a function. Keep
 * it that way, or turn both uses into calls: a year placed here directly would be frozen at load
 * time.
 */
const description = `${count} Mother's Day messages for mom, from daughter, son, husband. Heartfelt, funny, and religious wishes. Copy and send a heartfelt Mother's Day card message free!`;

/**
 * The messages below stay inside these limits. Among the shortest is "Feet up, Mom. Happy Mother's
 * Day!" with its tulip, about 35 characters, and the longest run to roughly 165. Emoji make exact
 * counts depend on the method: the tulip counts as two in a JavaScript string length but as one
 * when iterating by code point.
 */
export const plan: Plan = {
  characters: { min: 30, max: 180 },
};

/**
 * The tail entry is a pair of group label and message, and its label repeats 'For mother-in-law'
 * from the groups exactly. Rename both together, or the pair will name a group that no longer
 * exists. That group has just one message of its own, so the tail supplies its second. In the
 * hero, the {n} in the jump label is ordinary text and not a template expression, so it leaves
 * this module as those three characters. The FAQ entries are plain objects throughout, with no
 * year or date needed, and the order of blocks matters because its bare strings mark positions
 * among the content objects.
 */
export default {
  path,
  holiday: 'mothersDay',
  head: {
    // Adds the site suffix to the helper's result, so the wording itself is edited in titleFor.
    // The description on the next line is shorthand for the module constant and is a string, which
    // means fields of head can't be assumed to be functions. The social entry gives a description
    // of its own but no title.
    title: ({ year }) => `${titleFor(year)} | Tivalune`,
    description,
    keywords:
      "mother's day messages, mother's day wishes, mother's day card messages, mother's day quotes, mother's day messages from daughter, mother's day messages from son, mother's day messages for wife, mother's day messages for grandma",
    social: {
      description: `Find the right Mother's Day message for mom, grandma, wife, stepmom, and more. ${count} heartfelt, funny, and religious wishes.`,
    },
    // Calls titleFor again rather than copying the text, so for the same year this name equals the
    // page title minus its suffix. The shorthand description is the module constant, not the one
    // in social, which has different wording. The object is wrapped in parentheses so that the
    // arrow function returns it.
    webPage: ({ year }) => ({ name: titleFor(year), description }),
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: "Mother's Day Messages", to: path },
  ],
  hero: {
    h1: "Mother's Day Messages",
    lead: `${count} heartfelt Mother's Day messages for mom, grandma, wife, stepmom, and more. Find the right words to tell her how much she means to you.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    favorites: { key: 'mothers-day-messages', chip: 'second', coupling: 'exclusive' },
    groups: [
      {
        label: 'From daughter',
        emoji: '👩',
        messages: [
          "Happy Mother's Day, Mom! Thank you for a lifetime of love and good advice. I'm proud to be your daughter.",
          "When people tell me I take after you, I say thank you. I can't think of anyone I'd rather be compared to. Happy Mother's Day.",
          "I loved you long before I got to know you as a person. Now I know you, and it turns out I really like you, too. Happy Mother's Day, Mom!",
          "Dear Mom, your kindness and your strength have guided me all my life. May this day bring you the happiness you deserve. Happy Mother's Day from your loving daughter.",
          "We don't agree on everything. We don't have to. You're my mom, I'm your girl, and nothing changes that. Happy Mother's Day!",
          'Happy Mother\'s Day to the woman who always asks how I am and can tell when "fine" isn\'t true. Please never stop asking.',
        ],
      },
      {
        label: 'From son',
        emoji: '👦',
        messages: [
          "Mom, you know I'm not one for speeches. You did a great job, even when I made it hard. I love you. Happy Mother's Day.",
          "Happy Mother's Day to a wonderful mother. Wishing you a relaxing day and a happy year ahead, with love from your son.",
          "Whenever I manage to be patient, fair or kind, that's your work showing. Thanks for raising me the way you did, Mom. Happy Mother's Day!",
          "You worried about me more than you ever let on. Thank you for letting me go out and try things anyway. Happy Mother's Day from your grateful son.",
        ],
      },
      {
        label: 'For wife/partner',
        emoji: '💑',
        messages: [
          "Happy Mother's Day, my love. I knew you'd be a good mom. I just had no idea how much I'd enjoy watching you be one.",
          "To my beautiful wife: thank you for the love you give our family every day. Happy Mother's Day, with all my heart.",
          "On the days when you wonder whether you're doing this right, ask me. I see it all up close, and you're wonderful at it. Happy Mother's Day.",
          "Parenting is the hardest thing I've ever done and the most fun. Doing it with you is the reason for the second part. Happy Mother's Day!",
          "Happy Mother's Day! So much of what you do only gets noticed when it doesn't get done. I want you to know that I see it, that I'm grateful, and that I love you.",
          "You're a wonderful mother, and you're also the woman I fell for. Today I'm celebrating both of you. Happy Mother's Day, sweetheart.",
        ],
      },
      {
        label: 'For Grandma',
        emoji: '👵',
        messages: [
          "Happy Mother's Day, Grandma! Sending you a big hug and lots of love for a day that's every bit as sweet as you are.",
          "Nobody has ever been as happy to see me as you are, Grandma. The feeling is mutual. Happy Mother's Day!",
          "Dear Grandmother, our family owes so much to your care and your example. Happy Mother's Day, with love and gratitude from all of us.",
          "You'd already raised one generation, so you could have taken it easy with mine. Thank you for going all in again. Happy Mother's Day, Grandma.",
          "Happy Mother's Day to the one person who thinks I can do no wrong. Let's not look into it, Grandma. I love you!",
        ],
      },
      {
        label: 'For stepmom',
        emoji: '💜',
        messages: [
          "There were no instructions for the two of us. I really like what we came up with. Happy Mother's Day, and thank you for your patience along the way.",
          "Happy Mother's Day to a wonderful stepmom. Thank you for the care you've shown me and the warmth you bring to our family.",
        ],
      },
      {
        label: 'For mother-in-law',
        emoji: '🤗',
        messages: [
          "Happy Mother's Day! So many of the things I love about the person I married make sense now that I know you. Thank you.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Mother's Day! After a long and thorough review, I can confirm that I should have brought a jacket. You may frame this. 😂",
          "Mom, I'm a fully independent adult who needs no help with anything. Happy Mother's Day! Also, I have a few quick questions.",
          "Happy Mother's Day to the only person who can find a thing in the exact place where I already looked. Twice. 🔍",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "I can't remember most of what you did for me, because I was too small. I think I feel it every day, though. Happy Mother's Day, Mom. Thank you for all of it.",
          "Of all the things I've had to wonder about in life, your love was never one. What a gift that's been. Happy Mother's Day.",
        ],
      },
      {
        label: 'Religious/faith',
        emoji: '🙏',
        messages: [
          "Happy Mother's Day. May God bless you with health, peace and joy, and give back to you all the love you've given us.",
          "You've prayed for me since before I could say a word. Today it's my turn to pray for you, starting with thanks. Happy Mother's Day, Mom.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Mother's Day! Love you to pieces. 💐",
          "Best mom, no contest. Happy Mother's Day!",
          "Happy Mother's Day. I'm so lucky you're mine.",
          "Feet up, Mom. Happy Mother's Day! 🌷",
          "Thank you, today and always. Happy Mother's Day.",
          "Happy Mother's Day! Here's the biggest hug that fits in a text.",
        ],
      },
    ],
    tail: [
      [
        'For mother-in-law',
        "Warmest wishes to a gracious and generous mother-in-law. Thank you for making me feel at home in your family. Happy Mother's Day.",
      ],
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Mother's Day card etiquette: do's & don'ts",
      dos: [
        'Name one memory or one quality you love in her.',
        "Write it by hand, even if your handwriting isn't great.",
        'Pass the card around so the rest of the family can add a line.',
        'Tell her how she shaped your life. She may not know which things stuck.',
      ],
      donts: [
        "Leave it to the last minute. There's no regular mail on Sunday.",
        'Let the printed verse do all the talking.',
        'Fill the card with your own news.',
        'Forget stepmoms, grandmothers and others who have mothered you.',
      ],
    },
    {
      kind: 'cards',
      heading: "Mother's Day gift ideas",
      items: [
        {
          title: 'A handwritten letter',
          text: "One page about something she did for you that you've never thanked her for.",
          tag: 'Easy',
        },
        {
          title: 'A spa or self-care basket',
          text: 'Gather a few small comforts, such as bath salts, hand cream and soft socks.',
          tag: 'Medium',
        },
        {
          title: 'A custom photo book',
          text: "Look for pictures that she's in, since she may have taken most of the others. Order a few weeks ahead.",
          tag: 'Medium',
        },
        {
          title: 'Cook her favorite meal',
          text: 'The shopping and the cleanup are part of the gift.',
          tag: 'Easy',
        },
        {
          title: 'Plant a garden together',
          text: 'She picks the plants and you do the digging. A window box is big enough.',
          tag: 'Medium',
        },
        {
          title: 'A day out',
          text: 'A show, a museum or a class she has mentioned. Agree on the date when you give it.',
          tag: 'Easy',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: "Never Forget Mother's Day Again",
      subtext:
        "Set free reminders for Mother's Day, birthdays, anniversaries & more, so you always show up for the people who matter most.",
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: "What should I write in a Mother's Day card?",
      a: "Wish her a happy Mother's Day, thank her for one thing, and sign off the way you'd say goodbye on the phone. If things between you are complicated, a simple good wish is enough.",
    },
    {
      q: 'How can I make my message more personal?',
      a: 'Call her what you really call her, and add a sentence that begins with "I remember when." Small, everyday memories work well.',
    },
    {
      q: "Can I write to someone who isn't my own mother?",
      a: "Yes. An aunt, a grandmother, a stepmom or a friend's mother may be very touched. Say what she has been to you. If the day might be painful for her, keep it quiet and private.",
    },
    {
      q: 'Should a son write differently than a daughter?',
      a: "There's no rule. Look through both groups, take the message that sounds most like you, and change a word if you need to.",
    },
    {
      q: "When should I send my Mother's Day message?",
      a: "Text or call on the morning of the day, which in the United States is the second Sunday in May. Mail a card about a week ahead so it's there by Saturday.",
    },
  ],
} satisfies Page;
