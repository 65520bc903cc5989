/*
 * Builds the content record for the main Mother's Day page: dated head text, a countdown hero,
 * sixty messages in eleven groups, gift ideas sorted by budget and a FAQ. The path selects a count
 * that is put into strings at load time, while text that mentions the holiday's year or day is
 * left to functions. Those functions receive year and date from their caller and pass the date to
 * formatDateKey, so the day is never worked out here. The plan export goes with the messages and
 * lists their length range and fill-in markers.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Looks up the count and is repeated as the exported path and the breadcrumb target. The
 * graduation page's link list also contains '/mothers-day' as a typed string, so renaming the path
 * here means changing that link by hand, along with the key in pageCounts.
 */
const path = '/mothers-day';
/**
 * Read once at load and then built into the description, social text, hero lead and one FAQ
 * answer. The eleven groups add up to 60: six groups of six, four of five, and For mother-in-law
 * with four. This line doesn't count them, so when a message is added or removed, make sure the
 * value found under this path follows.
 */
const count = pageCounts[path];

/**
 * The lower limit is exact for one message: "Thank you for everything, Mom." has 30 characters, so
 * trimming a single one would put it under the minimum. The longest, in the In memory group, is
 * near 120 and leaves some room below 135. Each placeholder appears in the messages with the same
 * brackets and capitals. The partner's name is listed twice because it opens a sentence in one
 * message and sits mid-sentence in another, and a case-sensitive comparison treats these as
 * different text. Add any new bracketed marker to this list as well.
 */
export const plan: Plan = {
  characters: { min: 30, max: 135 },
  placeholders: ["[Baby's name]", "[Partner's name]", '[dish]', '[flower]', "[partner's name]"],
};

/**
 * The gift block depends on matching text. Its filter names four budgets, and each is spelled
 * exactly like the tag on four of the sixteen items, so a tag such as "Under $25" must change in
 * both places. 'All ideas' is the exception: no item carries it as a tag, so comparing tags with
 * it directly would match nothing. In blocks, the position of bare strings such as 'messages' and
 * 'related' sets where they fall among the content objects. The satisfies check compares all this
 * with Page without widening the inferred type.
 */
export default {
  path,
  holiday: 'mothersDay',
  head: {
    // Puts the year in parentheses before the site suffix, so 2026 gives "Gift Ideas (2026)". The
    // count is left out here, unlike in the title of the longer messages page, so a changed total
    // doesn't alter this title. Both pages share the holiday value 'mothersDay' and differ by
    // path, which makes distinct titles useful for telling them apart.
    title: ({ year }) => `Mother's Day Messages, Wishes & Gift Ideas (${year}) | Tivalune`,
    // Needs the date as well as the year, because the holiday falls on the second Sunday in May
    // and so lands anywhere from May 8 to May 14. In 2026, for example, May 1 is a Friday, the
    // first Sunday is May 3 and the holiday is May 10. Year and date arrive separately and aren't
    // compared, so the caller must take both from the same occurrence, or the sentence would pair
    // one year with another year's day.
    description: ({ year, date }) =>
      `${count} heartfelt Mother's Day messages for mom, grandma, wife, stepmom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
    // The phrases are written without the apostrophe, as "mothers day", while the visible text on
    // the page uses "Mother's Day". Treat the two spellings as separate when searching and
    // replacing. The year is inserted into a single phrase, giving "mothers day 2026" for that
    // year, and the rest of the list stays the same from year to year.
    keywords: ({ year }) =>
      `mothers day messages, mothers day wishes, happy mothers day, mothers day ${year}, mothers day card messages, mothers day gift ideas, mothers day messages from daughter, mothers day messages from son, funny mothers day messages`,
    // Repeats the 'monthDay' format used in the description above, so both show the day in the
    // same style; change them together. The first FAQ answer asks for 'long' instead, because it
    // answers the question of when the holiday is. The nested Twitter text leaves the date out and
    // depends on the count alone. As the arrow function returns an object literal, the parentheses
    // around it have to stay.
    social: ({ year, date }) => ({
      title: `Mother's Day Messages & Gift Ideas ${year} | Tivalune`,
      description: `${count} heartfelt messages for mom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
      twitter: { description: `${count} heartfelt Mother's Day messages + gift ideas.` },
    }),
  },
  crumbs: [{ label: "Mother's Day", to: path }],
  hero: {
    emoji: '💐',
    // The heading is the one hero field here that needs the year. The lead and the countdown's
    // today text are plain strings, so a reader of this object has to handle both forms. The
    // countdown sets dated to true and has no note of its own. In the jump label, {n} has no
    // dollar sign and sits in ordinary quotes, so JavaScript leaves it as written, whereas the
    // lead above it already contains the real count. Keep the marker intact when rewording the
    // label.
    h1: ({ year }) => `Mother's Day ${year}`,
    lead: `${count} heartfelt messages for every mom in your life, plus gift ideas by budget.`,
    countdown: { name: "Mother's Day", today: "Happy Mother's Day!", dated: true },
    jump: { label: 'Browse {n} messages ↓' },
  },
  filter: {
    mode: 'filter',
    anchor: 'mothers-day-messages',
    counts: 'all',
    quotes: '""',
    intro: {
      heading: "Mother's Day messages",
      text: "Choose a category, find the right message, and copy it instantly. Writing a card? See [what to write in a Mother's Day card](/blog/what-to-write-in-a-mothers-day-card).",
    },
    groups: [
      {
        label: 'From daughter',
        emoji: '👩',
        messages: [
          "Happy Mother's Day to my wonderful mom, with love from your grateful daughter.",
          "The older I get, the more I sound like you. I used to fight it. Now I'm proud of it. Happy Mother's Day!",
          "Thank you for telling me the truth when my friends wouldn't. I love you, Mom.",
          "Happy Mother's Day to the first woman I ever looked up to. Nobody has taken your place.",
          'You let me make my own mistakes and never said "I told you so." I know that wasn\'t easy. Happy Mother\'s Day.',
          'Dear Mother, it is an honor to be your daughter, today and every day of the year.',
        ],
      },
      {
        label: 'From son',
        emoji: '👦',
        messages: [
          "Happy Mother's Day, Mom, with love and thanks from your son.",
          "I didn't say thank you much as a kid. I figured all that stuff just happened. I know better now. Thank you, Mom.",
          "People sometimes tell me I was raised well. I thought you should hear that. Happy Mother's Day!",
          "Mom, you believed in me back when there wasn't much to go on. I haven't forgotten it.",
          'Mother, whatever kind of man I have become, I owe the best of it to your example.',
          "I know I wasn't the easiest kid. Thank you for acting as if I were. Happy Mother's Day!",
        ],
      },
      {
        label: 'For wife/partner',
        emoji: '💑',
        messages: [
          "Happy first Mother's Day! [Baby's name] can't say it yet, so I will: we're so lucky to have you.",
          "Happy Mother's Day, [partner's name], to a loving partner and a wonderful mother.",
          "You keep this whole family's life in your head, and I don't thank you often enough. Sleep in today. We've got this.",
          "[Partner's name], on Mother's Day I want you to know how deeply I admire the mother you are.",
          "You're off duty today. If anyone yells \"Mom,\" I'll answer. If they insist, I'll do the voice. Happy Mother's Day!",
          "Watching you with our kids is my favorite part of the day. Happy Mother's Day, love.",
        ],
      },
      {
        label: 'For Grandma',
        emoji: '👵',
        messages: [
          "Happy Mother's Day, Grandma! I've tried to make your [dish]. It's never as good as yours, so I'd better come over.",
          "Grandma, you always had time for me. I only understood how rare that is when I grew up. Happy Mother's Day.",
          "Dear Grandmother, I send you my love and my deepest respect on Mother's Day.",
          'I love your stories, even the ones I know by heart. Save me one for my next visit, Grandma.',
          "Wishing the sweetest grandma a Mother's Day full of love.",
        ],
      },
      {
        label: 'For stepmom',
        emoji: '💜',
        messages: [
          "Happy Mother's Day! I came as part of a package, but you've never made me feel that way.",
          "Happy Mother's Day to a wonderful stepmom, with love and appreciation for all you do.",
          "I wasn't always easy to get to know. Thank you for being so patient with me. Happy Mother's Day!",
          "You showed up, on the good days and on the awful ones. Happy Mother's Day to my bonus mom.",
          "On Mother's Day, please accept my heartfelt thanks for the care you have always shown me.",
        ],
      },
      {
        label: 'For mother-in-law',
        emoji: '🤗',
        messages: [
          "Happy Mother's Day! Thank you for raising the person I love. You got something very right.",
          "Wishing you a beautiful Mother's Day, with love from the one who was lucky enough to marry in.",
          "I'd heard all the jokes about mothers-in-law. Then I got you. Happy Mother's Day, and thank you!",
          "With warmest regards on Mother's Day, and with gratitude for your many kindnesses to me.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Mother's Day! Sorry about my teenage years. All seven of them.",
          'Dear Mother, I write to withdraw my earlier claim that you were ruining my life.',
          "Happy Mother's Day from your favorite child. Don't worry, I won't tell the others.",
          "Happy Mother's Day from the reason you can't have nice things!",
          'Thank you for answering "why?" forty thousand times. I still have a few questions, so keep your phone on.',
          "I wanted to get you something priceless, and then I remembered you already have me. Happy Mother's Day!",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "I didn't understand how much you did for us until I had to do it all myself. Thank you, Mom.",
          'When things go wrong, yours is still the voice I want to hear. I hope you know that, Mom.',
          'For all your love, patience and sacrifice, thank you, Mom, from the bottom of my heart.',
          'Whatever is good in me, you saw it first. I love you, Mom.',
          "I don't remember every present you gave me. I remember that you were always there. Happy Mother's Day.",
          'No words of mine could repay what you have given me, Mother, but I offer these with all my love.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Mother's Day! I love you, Mom.",
          "I'd pick you again, Mom. Every time.",
          'Thinking of you today, Mom. Big hug!',
          'Thank you for everything, Mom.',
          "Lucky me, I got you. Happy Mother's Day!",
          "With love and gratitude on Mother's Day.",
        ],
      },
      {
        label: 'Faith-based',
        emoji: '🙏',
        messages: [
          "Proverbs 31:28 says her children rise up and call her blessed. We do, Mom. Happy Mother's Day!",
          "I thank God for you on Mother's Day and every day, Mom.",
          "You taught me to pray, mostly by letting me see you do it. Happy Mother's Day, Mom.",
          "May God's grace surround you this Mother's Day and His peace be with you always.",
          'Your faith has steadied me more often than you know, Mom. God bless you today.',
        ],
      },
      {
        label: 'In memory',
        emoji: '🕊️',
        messages: [
          "I miss you, Mom. There's so much I still want to tell you, so today I'm telling you anyway.",
          "I can't see [flower] without thinking of you, Mom.",
          "Happy Mother's Day in heaven, Mom. I think of you all the time. I wish you could see how things turned out. I love you.",
          'In loving memory of my mother, who is missed today and every day.',
          "I know today is a hard day without your mom. I'm thinking of you both. If you'd like company, I'm here.",
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: "🔔 Mother's Day moves each year. Save this year's date and Tivalune emails you the day before.",
      signup: { label: 'Set reminder →', source: 'mothers_day_reminder' },
    },
    'messages',
    {
      kind: 'cards',
      heading: "Mother's Day gift ideas",
      intro:
        'Thoughtful gifts for every budget, because the best gifts are personal, not expensive.',
      filter: ['All ideas', 'Free / DIY', 'Under $25', 'Under $50', 'Premium'],
      items: [
        {
          emoji: '✉️',
          title: 'A handwritten letter',
          text: 'Write one page about a day you remember with her, and say why it stayed with you.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🥞',
          title: 'Breakfast in bed',
          text: 'Keep it simple, and clean up the kitchen afterward.',
          tag: 'Free / DIY',
        },
        {
          emoji: '📷',
          title: 'A photo album or slideshow',
          text: "Ask the family for pictures she's never seen, and choose about thirty.",
          tag: 'Free / DIY',
        },
        {
          emoji: '🎟️',
          title: 'A book of coupons',
          text: "Promise things you'll really do: a car wash, a walk, an afternoon without questions.",
          tag: 'Free / DIY',
        },
        {
          emoji: '💐',
          title: 'A bouquet of her flowers',
          text: "Ask for her favorite flower or color. If you don't know it, choose what's in season.",
          tag: 'Under $25',
        },
        {
          emoji: '☕',
          title: 'A custom mug',
          text: "Put a child's drawing or a family photo on it. Allow a week for printing.",
          tag: 'Under $25',
        },
        {
          emoji: '📔',
          title: 'A journal and a good pen',
          text: 'Write a question on every tenth page so you can read her answers one day.',
          tag: 'Under $25',
        },
        {
          emoji: '🍫',
          title: 'A box of her favorite treats',
          text: 'Fill it with the kinds she likes best and rarely buys for herself.',
          tag: 'Under $25',
        },
        {
          emoji: '🛁',
          title: 'A spa set',
          text: 'Choose a scent she already likes, and make sure she gets a free hour to use it.',
          tag: 'Under $50',
        },
        {
          emoji: '💍',
          title: 'Personalized jewelry',
          text: 'Initials or a date, small enough to wear every day. Order two weeks ahead.',
          tag: 'Under $50',
        },
        {
          emoji: '🌿',
          title: 'An indoor herb garden',
          text: 'Basil, mint and chives all grow on a sunny windowsill.',
          tag: 'Under $50',
        },
        {
          emoji: '🎧',
          title: 'A year of e-books or audiobooks',
          text: 'Set it up on her phone, and start her off with three titles she might like.',
          tag: 'Under $50',
        },
        {
          emoji: '🧳',
          title: 'A weekend away',
          text: "Ask whether she'd like to go with you, with a friend or by herself.",
          tag: 'Premium',
        },
        {
          emoji: '📸',
          title: 'A family photo shoot',
          text: "If she's usually the one taking the pictures, this gets her into them.",
          tag: 'Premium',
        },
        {
          emoji: '🎨',
          title: 'An experience',
          text: 'A pottery class, a tasting or a concert. Buy two tickets so she has company.',
          tag: 'Premium',
        },
        {
          emoji: '🤖',
          title: 'A household upgrade',
          text: "A coffee maker, a robot vacuum or a smart speaker, but only if she's asked for one. Set it up for her.",
          tag: 'Premium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: "How to make Mother's Day special",
      items: [
        {
          emoji: '📝',
          title: 'Write It By Hand',
          text: 'Even a short note in your handwriting gives her something to keep.',
        },
        {
          emoji: '⏰',
          title: 'Start the Day Right',
          text: "Call or write in the morning, so she isn't left wondering whether you remembered.",
        },
        {
          emoji: '📵',
          title: 'Give Undivided Attention',
          text: 'Put your phone away for an hour, and ask about her life for a change.',
        },
        {
          emoji: '📸',
          title: 'Capture the Moment',
          text: 'Take pictures together, not only of her. Hand the camera to someone else for a minute.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/greeting-generator', 'Greeting Generator'],
        ['/fathers-day', "Father's Day"],
        ['/easter', 'Easter'],
        ['/birthday-wishes', 'Birthday Wishes Templates'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/anniversary-gifts', 'Anniversary Gift Ideas'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/age-calculator', 'Age Calculator'],
        ['/birthday-countdown', 'Birthday Countdown'],
        ['/holiday-calendar', 'Holiday Calendar'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
      ],
    },
    'related',
  ],
  faqHeading: "Mother's Day FAQ",
  faq: [
    ({ year, date }) => ({
      q: `When is Mother's Day ${year}?`,
      a: `Mother's Day ${year} is on ${formatDateKey(date, 'long')}. In the United States, Mother's Day is celebrated on the second Sunday of May each year.`,
    }),
    {
      q: "What should I write in a Mother's Day card?",
      a: `Thank her for one thing she did, add a memory that only the two of you share, and tell her that you love her. Browse our ${count} Mother's Day messages for inspiration.`,
    },
    {
      q: "What are the best Mother's Day gifts on a budget?",
      a: "A handwritten letter, a breakfast with the dishes done, or an album of photos she hasn't seen. They cost little, and they're what mothers tend to keep.",
    },
    {
      q: "How do I wish my stepmom a happy Mother's Day?",
      a: "Say what she means to you in your own words, and don't compare her with anyone. \"I'm glad you're part of my family\" is warm and true at any stage.",
    },
    {
      q: "What do you say on Mother's Day to someone who has lost their mother?",
      a: 'Keep it short and say her name if you knew her: "I\'m thinking of you and of Anna today." Don\'t expect a reply, and leave out anything that begins with "at least."',
    },
  ],
} satisfies Page;
