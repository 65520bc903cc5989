/*
 * Builds the content object for the Mother's Day page: wording, message groups, gift cards and
 * questions, with no rendering of its own. Text that depends on the year sits in functions that
 * take the year and, where needed, the date, so nothing here works out when the holiday falls.
 * Text that needs only the message count is built once, when the module loads, from the shared
 * count table. The blocks array sets the running order by mixing objects that carry their own
 * content with bare names such as 'messages' and 'faq', whose content lives under the browser and
 * faq keys.
 */
import { formatDateKey } from '../../../app/src/utils/dateLabels.ts';
import type { Page } from '../page.ts';
import { pageCounts } from '../site/pageCounts.ts';

/**
 * One literal serves three jobs: the page's own path, the target of its breadcrumb, and the key
 * into pageCounts. Keeping it in a constant means that the three cannot drift apart. When the path
 * changes, pageCounts needs an entry under the new path too. Links to this page from other content
 * are separate strings: the Women's Day page, for one, writes /mothers-day directly in its text
 * about mothers, so a rename here does not reach it.
 */
const path = '/mothers-day';
/**
 * Read once at load, then baked into five strings: the search description, the social description,
 * the twitter description, the hero lead and the card question in the FAQ. The groups under
 * browser hold 60 messages at present (6+6+6+5+5+4+6+6+6+5+5), but this module does not add them
 * up, so editing a group changes the printed number only if pageCounts changes with it. A key
 * without an entry would not throw here: the template strings would print the word "undefined" in
 * front of "heartfelt messages". The constant has to stay above the export, which uses it while
 * the object is being built.
 */
const count = pageCounts[path];

/**
 * Checking with satisfies tests the object against Page but keeps its narrower inferred type. Two
 * sets of strings inside must agree by hand. In the gift block each card's tag repeats one of the
 * filter labels letter for letter, such as 'Free / DIY', and four cards share each of the four
 * tags; 'All ideas' is the one label that no card carries. In the FAQ the first entry is a
 * function because its question and answer name the year and date, while the others are plain
 * objects. Its "second Sunday of May" is fixed text, so it must agree with the date passed in.
 */
export default {
  path,
  holiday: 'mothersDay',
  head: {
    // A function and not a string, so that the year comes from the caller at the time the title is
    // needed. With year 2026 it gives "Mother's Day Messages, Wishes & Gift Ideas (2026) |
    // Tivalune", which is 60 characters long; any word added here makes it longer still. The
    // social title further down is worded separately, without "Wishes" and without the brackets
    // around the year, so a change to one does not carry over to the other.
    title: ({ year }) => `Mother's Day Messages, Wishes & Gift Ideas (${year}) | Tivalune`,
    // Needs the date as well as the year because the holiday moves: the second Sunday of May can
    // fall on any day from May 8 to May 14. In 2026, for example, May 1 is a Friday, so the first
    // Sunday is May 3 and the second is May 10. The year and date must describe the same
    // occurrence, since the sentence prints them side by side and nothing here compares them. The
    // count comes from the module constant and does not vary with the arguments.
    description: ({ year, date }) =>
      `${count} heartfelt Mother's Day messages for mom, grandma, wife, stepmom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
    // One comma-separated string, not an array, so a new phrase needs its own comma and space. The
    // phrases leave out the apostrophe that the visible text uses in "Mother's". Only one of the
    // nine depends on the argument: for 2026 it reads "mothers day 2026". That single phrase is
    // why this is a function; the date is not used, so it is not taken from the argument.
    keywords: ({ year }) =>
      `mothers day messages, mothers day wishes, happy mothers day, mothers day ${year}, mothers day card messages, mothers day gift ideas, mothers day messages from daughter, mothers day messages from son, funny mothers day messages`,
    // The parentheses around the braces are needed: without them the arrow function would read the
    // braces as its body instead of as the object to return. One call yields the whole set, so the
    // title and description share the same year. The nested twitter entry replaces nothing but its
    // own description, and that text names neither year nor date, so it stays the same from one
    // year to the next. The main description repeats the date sentence of the search description,
    // with the same 'monthDay' format, and the two should be edited together.
    social: ({ year, date }) => ({
      title: `Mother's Day Messages & Gift Ideas ${year} | Tivalune`,
      description: `${count} heartfelt messages for mom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
      twitter: { description: `${count} heartfelt Mother's Day messages + gift ideas.` },
    }),
  },
  crumbs: [{ label: "Mother's Day", to: path }],
  hero: {
    emoji: '💐',
    // The heading takes the year from its argument, so 2026 gives "Mother's Day 2026", while the
    // lead beside it is a finished string because the count is already known at load. The {n} in
    // the jump label below is different from both: it stands in an ordinary quoted string without
    // a dollar sign, so JavaScript leaves it as literal text and this module never fills it in.
    // Turning that label into a template string with ${n} would fail, as no n exists here.
    h1: ({ year }) => `Mother's Day ${year}`,
    lead: `${count} heartfelt messages for every mom in your life, plus gift ideas by budget.`,
    countdown: { name: "Mother's Day", today: "Happy Mother's Day!", dated: true },
    jump: { label: 'Browse {n} messages ↓' },
  },
  browser: {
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
          "Happy Mother's Day, Mom! I called you for advice four times this week. That should tell you everything.",
          "I have your hands, your laugh and your way of saying goodbye for twenty minutes. Happy Mother's Day!",
          "When I was fifteen, I swore that I would never sound like you. Now I do, and I am proud of it. Happy Mother's Day.",
          'Mom, you taught me to change a tire and to leave a party when I want to. Both have saved me. I love you.',
          "I used to think you had no fears. Now I know that you had them all and still drove me everywhere. Happy Mother's Day.",
          "Happy Mother's Day to the first woman I admired. You are still at the top of a long list.",
        ],
      },
      {
        label: 'From son',
        emoji: '👦',
        messages: [
          "Happy Mother's Day, Mom. I do not call often enough, but I still hear you when I leave the house without a coat.",
          'You came to every game, even the season I sat on the bench. Thank you for always cheering for the bench, Mom.',
          "Happy Mother's Day! I can cook three dishes, and people praise all of them. I always say whose they are.",
          "Mom, I am a grown man with a mortgage, and your hug still fixes most things. Happy Mother's Day.",
          'You let me be loud, muddy and late, and somehow I turned out fine. That was your work. Thank you.',
          "Happy Mother's Day from your son, who has finally understood what all that laundry meant.",
        ],
      },
      {
        label: 'For wife/partner',
        emoji: '💑',
        messages: [
          "Happy first Mother's Day! [Baby's name] cannot say it yet, so I will: we are the two luckiest people in this house.",
          "Happy Mother's Day, [partner's name]. I fell in love with you twice: once at that party, and once at 3 a.m. with a baby on your arm.",
          'You know every teacher, every allergy and every lost rabbit by name. I see it all. Sleep in, and I mean it.',
          "[Partner's name], our children think that you can do anything. I have looked into it, and they are right.",
          "Happy Mother's Day to the woman who makes a home out of four tired people. Today, we make the pancakes.",
          'Watching you become a mother is the best thing that I have ever been allowed to see up close. I love you.',
        ],
      },
      {
        label: 'For Grandma',
        emoji: '👵',
        messages: [
          "Happy Mother's Day, Grandma! Nobody makes [dish] like you do, and we have all tried.",
          'Grandma, you always had time, a cookie and the longer bedtime story. Thank you for all three.',
          "Happy Mother's Day to the mother of my mother. Now I know where she got it from.",
          "Your stories are the reason I know who I am. Happy Mother's Day, Grandma. Tell me the one about the train.",
          "Happy Mother's Day! You slip me money as if I were eight, and I love you as if I still were.",
        ],
      },
      {
        label: 'For stepmom',
        emoji: '💜',
        messages: [
          "Happy Mother's Day! You did not have to love me, and you did it anyway. I have never taken that for granted.",
          'You came into a family that was already halfway through its story, and you made the second half better.',
          'Thank you for the rides, the patience and for never asking me to call you anything. I am so glad you are here.',
          "Happy Mother's Day to my bonus mom. It took me a while to say it, and I have meant it for years.",
          'You cheered for me when you hardly knew me. Now you know me very well, and you still do. Thank you.',
        ],
      },
      {
        label: 'For mother-in-law',
        emoji: '🤗',
        messages: [
          "Happy Mother's Day! Thank you for raising the person I love, and for telling me the embarrassing stories.",
          'You opened your door and moved the chairs closer together. I have felt at home ever since. Thank you.',
          "Happy Mother's Day to my mother-in-law, who gives advice only when I ask and cake even when I do not.",
          'I got a whole family when I married, and you are the heart of it. With love and thanks today.',
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Mother's Day! Sorry about the teenage years. And the carpet. And that one thing you still do not know.",
          'Mom, you were right about everything. Please frame this message, because I will deny it tomorrow.',
          "Happy Mother's Day from your favorite child. Do not worry, I will not tell the others.",
          "I turned out so well that you should offer a course. Happy Mother's Day to the management!",
          'Thank you for answering 40,000 questions that began with why. Here is one more: why are you so great?',
          "Happy Mother's Day! I was going to get you something priceless, but you already have me.",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          'Every good thing I do for others, somebody once did for me. It was nearly always you. Thank you, Mom.',
          "You never told me that love takes work. You only got up early and did it. Happy Mother's Day.",
          'I know now what you gave up, because you never mentioned it. I hope that I can give some of it back to you.',
          "When life goes wrong, I still hear you say: eat something, sleep, and then we'll see. It still works. I love you.",
          "You gave me roots and then helped me pack. I did not know how hard that was until today. Happy Mother's Day.",
          'If I am half as patient with my children as you were with me, they will be very lucky. Thank you for everything.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Mother's Day, Mom. I love you.",
          'Thank you for being my safe place.',
          'Best mom. No further questions.',
          "All I am began with you. Happy Mother's Day!",
          'For you, Mom: a hug, and then another.',
          'You are my favorite phone call.',
        ],
      },
      {
        label: 'Faith-based',
        emoji: '🙏',
        messages: [
          "Proverbs 31:28 says that her children rise up and call her blessed. Today we do just that. Happy Mother's Day, Mom.",
          "I thank God for many things, and you are always the first. Happy Mother's Day, with all my love.",
          "You taught me to pray, and you showed me what grace looks like on a busy morning. Happy Mother's Day.",
          "May the Lord bless you and keep you, Mom, as you have kept all of us. Happy Mother's Day!",
          'Your prayers have carried me further than you know. Today I am saying one for you.',
        ],
      },
      {
        label: 'In memory',
        emoji: '🕊️',
        messages: [
          'I miss you, Mom. Today I am wearing your necklace and telling your jokes, and both still suit me.',
          'I brought you [flower] this morning, because you always said that the others were for other people. I love you.',
          "Happy Mother's Day in heaven, Mom. We set a place for you, and we all talked at once, the way you liked it.",
          'You are not here to call, so I will do what you would have told me to do: go outside, and be kind to someone.',
          'I know that today is hard without your mom. I am thinking of her, and of you. I am here if you want company.',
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
          text: 'One page about a day you remember with her. She will keep it longer than anything you could buy.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🥞',
          title: 'Breakfast in bed',
          text: 'Keep it simple and hot. Doing the dishes afterwards is half of the present.',
          tag: 'Free / DIY',
        },
        {
          emoji: '📷',
          title: 'A photo album or slideshow',
          text: 'Ask the family for pictures that she has never seen. Thirty are better than three hundred.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🎟️',
          title: 'A book of coupons',
          text: 'Promise things you will really do: a car wash, a walk, an afternoon without questions.',
          tag: 'Free / DIY',
        },
        {
          emoji: '💐',
          title: 'A bouquet of her flowers',
          text: 'Not red roses, unless she loves them. Ask the florist for whatever grew in her first garden.',
          tag: 'Under $25',
        },
        {
          emoji: '☕',
          title: 'A custom mug',
          text: "A child's drawing on it beats any slogan. Allow a week for printing.",
          tag: 'Under $25',
        },
        {
          emoji: '📔',
          title: 'A journal and a good pen',
          text: 'Write a question on every tenth page, so that you can read her answers one day.',
          tag: 'Under $25',
        },
        {
          emoji: '🍫',
          title: 'A box of her favorite treats',
          text: 'Include the ones she always leaves for everybody else.',
          tag: 'Under $25',
        },
        {
          emoji: '🛁',
          title: 'A spa set',
          text: 'Add an hour in which nobody knocks on the bathroom door.',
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
          text: 'Basil, mint and chives for the windowsill. The first dinner from it is on you.',
          tag: 'Under $50',
        },
        {
          emoji: '🎧',
          title: 'A year of books to hear or read',
          text: 'Set it up on her phone, and start her off with three titles you think she will like.',
          tag: 'Under $50',
        },
        {
          emoji: '🧳',
          title: 'A weekend away',
          text: 'With you, with a friend or all by herself. Ask which of these she would really like.',
          tag: 'Premium',
        },
        {
          emoji: '📸',
          title: 'A family photo shoot',
          text: 'She is usually the one behind the camera. Put her in the middle for once.',
          tag: 'Premium',
        },
        {
          emoji: '🎨',
          title: 'An experience',
          text: 'A pottery class, a tasting or a concert. Take the second ticket yourself.',
          tag: 'Premium',
        },
        {
          emoji: '🤖',
          title: 'A household upgrade',
          text: 'A coffee machine, a robot vacuum or a smart speaker. Only if she has wished for it, and with you as the technician.',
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
          text: 'A text is read once. A card with your handwriting goes into the drawer with the others she has kept.',
        },
        {
          emoji: '⏰',
          title: 'Start the Day Right',
          text: 'Begin in the morning and not at dinner. A call before ten makes the whole day feel like hers.',
        },
        {
          emoji: '📵',
          title: 'Give Undivided Attention',
          text: 'Leave your phone in your coat. An hour of you is what she asks for when she says that she wants nothing.',
        },
        {
          emoji: '📸',
          title: 'Capture the Moment',
          text: 'Take pictures together, not only of her. Hand the camera to somebody else for a minute.',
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
      a: 'A handwritten letter, a breakfast with the dishes done, or an album of photos she has not seen. They cost little, and they are what mothers tend to keep.',
    },
    {
      q: "How do I wish my stepmom a happy Mother's Day?",
      a: 'Say what she means to you in your own words, and do not compare her with anyone. "I am glad that you are part of my family" is warm and true at any stage.',
    },
    {
      q: "What do you say on Mother's Day to someone who has lost their mother?",
      a: 'Keep it short and say her name if you knew her: "I am thinking of you and of Anna today." Ask for no reply, and leave out anything that begins with "at least."',
    },
  ],
} satisfies Page;
