/*
 * Builds the text of the Father's Day page: search and social metadata, hero, grouped messages,
 * gift cards, links and questions. Two kinds of value are mixed in. Text that needs the number of
 * messages is filled in once, when the module loads, from a shared lookup. Text that needs the
 * year or the day is a function, which gets both from its caller and passes the day through a
 * shared formatter. The page object therefore holds no clock logic, and its functions give the
 * same text for the same argument.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * The same string serves as the page's path, as the target of its own breadcrumb and as the key
 * into the count lookup, so those three can't drift apart. Because it is a const, TypeScript keeps
 * the exact literal as its type instead of widening it to string, which lets the lookup below be
 * checked against this particular key. A new path has to exist as a key there too.
 */
const path = '/fathers-day';
/**
 * Read once at load and reused in the page description, both social descriptions, the hero lead
 * and the card-writing answer, so those places quote one number. It isn't computed from the groups
 * below, which hold 57 messages (6+6+6+5+4+4+6+6+5+4+5). Adding or removing a message here leaves
 * this value as it was unless the lookup changes too. The number goes straight into template
 * strings, where an undefined value would be printed as a word.
 */
const count = pageCounts[path];

/**
 * These limits suit the message strings under filter.groups: "Feet up, Dad. It's your day." has 28
 * characters and the one starting "As a kid" has 166, both inside 20 to 190. The placeholders are
 * the bracketed blanks that a sender fills in. The partner's name is listed twice because case
 * matters in a string comparison: one message opens with the capitalized form and another uses the
 * lowercase form mid-sentence. A new blank in a message belongs in this list with the same
 * spelling.
 */
export const plan: Plan = {
  characters: { min: 20, max: 190 },
  placeholders: ["[baby's name]", "[Partner's name]", "[partner's name]"],
};

/**
 * The closing satisfies check tests this object against Page while keeping its own narrower types,
 * and it gives the callbacks their parameter types. In blocks, 'messages' and 'faq' are bare
 * strings that carry no text; the messages sit under filter and the questions under faq. The gift
 * cards depend on matching strings: a card's tag repeats one of the filter entries exactly, with
 * four cards for each of the four budgets. 'All ideas' is on no card. Renaming a budget means
 * changing the filter entry and its four cards together.
 */
export default {
  path,
  holiday: 'fathersDay',
  head: {
    // The year comes from the argument, so the title moves on without an edit here: for 2025 it
    // reads "Father's Day Messages, Wishes & Gift Ideas (2025) | Tivalune". The social title
    // further down is a separate, shorter string with its own wording. A change to the site name
    // or the phrasing has to be made in both.
    title: ({ year }) => `Father's Day Messages, Wishes & Gift Ideas (${year}) | Tivalune`,
    // Mixes both sources: count was fixed when the module loaded, while year and date arrive with
    // the call. The two must describe the same occurrence, since the sentence prints them side by
    // side and nothing here compares them. For 2025, June 1 is a Sunday, so the third Sunday is
    // June 15, and that is the day that belongs with that year. The 'monthDay' style leaves the
    // year to the template; the first FAQ answer asks for 'long' instead.
    description: ({ year, date }) =>
      `${count} heartfelt Father's Day messages for dad, grandpa, stepdad + gift ideas by budget. Father's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
    // Needs the year alone, so it takes just that from the argument. The result is one
    // comma-separated string and not an array, which means a new phrase must bring its own comma
    // and space. The year appears in a single phrase; for 2025 that is "fathers day 2025". The
    // phrases are written without the apostrophe, unlike the visible text of the page, so a search
    // and replace on "Father's Day" won't reach them.
    keywords: ({ year }) =>
      `fathers day messages, fathers day wishes, happy fathers day, fathers day ${year}, fathers day card messages, fathers day gift ideas, fathers day messages from daughter, fathers day messages from son, funny fathers day messages, fathers day quotes`,
    // One call returns the whole social object, so its title and description are built from the
    // same year and date. The parentheses around the braces are needed: without them the arrow
    // function would treat the braces as its body and not as an object to return. The nested
    // twitter description is a shorter text of its own, with the count but no date, so it doesn't
    // depend on the argument at all.
    social: ({ year, date }) => ({
      title: `Father's Day Messages & Gift Ideas ${year} | Tivalune`,
      description: `${count} heartfelt messages for dad + gift ideas by budget. Father's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
      twitter: { description: `${count} heartfelt Father's Day messages + gift ideas.` },
    }),
  },
  crumbs: [{ label: "Father's Day", to: path }],
  hero: {
    emoji: '👔',
    // A function, because the heading contains the year: 2025 gives "Father's Day 2025". The lead
    // next to it can be a ready string, since its number is known at load. The jump label is
    // different again: {n} has no dollar sign and stands in ordinary quotes, so JavaScript leaves
    // those three characters as they are. Turning that label into a template string with ${n}
    // would refer to a variable that doesn't exist in this module.
    h1: ({ year }) => `Father's Day ${year}`,
    lead: `${count} heartfelt messages for every dad in your life, plus gift ideas by budget.`,
    countdown: { name: "Father's Day", today: "Happy Father's Day!", dated: true },
    jump: { label: 'Browse {n} messages ↓' },
  },
  filter: {
    mode: 'filter',
    anchor: 'fathers-day-messages',
    counts: 'all',
    quotes: '""',
    intro: {
      heading: "Father's Day messages",
      text: "Choose a category, find the right message, and copy it instantly. Writing a card? See [what to write in a Father's Day card](/blog/fathers-day-messages-what-to-write).",
    },
    groups: [
      {
        label: 'From daughter',
        emoji: '👩',
        messages: [
          "Happy Father's Day, Dad, with all my love. I'm so proud to be your daughter.",
          "You took my opinions seriously when I was very small and had a lot of them. It's a big part of why I speak up now. Thank you, Dad.",
          "I'll never be too grown up to need my dad.",
          "Dad, I know you worry about me more than you let on. I'm doing okay, and you're one of the reasons. Happy Father's Day.",
          "To my dear father, with love and gratitude for a lifetime of care. Happy Father's Day from your daughter.",
          "I expect people to treat me well because you always did. Happy Father's Day!",
        ],
      },
      {
        label: 'From son',
        emoji: '👦',
        messages: [
          "Happy Father's Day, Dad. It's an honor to be your son.",
          "When I don't know what to do, I try to think what you'd do. Then I usually ask you anyway.",
          "Neither of us is big on speeches, so I'll keep this short. I love you, Dad.",
          "I learned more from watching you than you ever set out to teach: how to work, how to keep my word, how to own up when I'm wrong. Thank you. Happy Father's Day.",
          "Wishing you a great Father's Day and a good year ahead, Dad. Love, your son.",
          'You were my dad first. Somewhere along the way you became my friend, too.',
        ],
      },
      {
        label: 'From wife/partner',
        emoji: '💑',
        messages: [
          "Happy first Father's Day! You and [baby's name] are my favorite thing to look at, even on no sleep.",
          "[Partner's name], there's no one I'd rather be raising a family with. Happy Father's Day.",
          "Happy Father's Day, [partner's name]. I thought you'd be good at this. I underestimated you.",
          "I see how much you do when you're tired and no one's keeping score. Our family runs on that kind of love. Thank you, today and all the other days.",
          "To a wonderful partner and a devoted father: happy Father's Day, with all my heart.",
          'Our kids feel safe with you. So do I.',
        ],
      },
      {
        label: 'For Grandpa',
        emoji: '👴',
        messages: [
          "Happy Father's Day, Grandpa! Sending you lots of love and a great big hug.",
          'So much of what I love about this family started with you, Grandpa.',
          "Grandpa, you've never once made me feel like you had somewhere better to be. Thank you for that. Happy Father's Day.",
          "With love and respect to my grandfather on Father's Day. May it be a peaceful and happy one.",
          "Happy Father's Day, Grandpa! I'd love to hear what you were like at my age. The real version, please.",
        ],
      },
      {
        label: 'For stepdad',
        emoji: '💙',
        messages: [
          "Happy Father's Day to a great stepdad. Our family is better with you in it.",
          "You let me get to know you at my own pace and never pushed. I didn't see then how much patience that took. I do now. Happy Father's Day.",
          'Whatever the right word is for what you are to me, today is your day too.',
          "Thank you for all the ways you look out for me. Have a wonderful Father's Day!",
        ],
      },
      {
        label: 'For father-in-law',
        emoji: '🤗',
        messages: [
          "Warmest wishes on Father's Day, and my thanks for the welcome you've always given me.",
          "I can see a lot of you in the person I married, and they're some of my favorite parts. Happy Father's Day!",
          "You don't get to pick your father-in-law, but I'd have picked you.",
          "Happy Father's Day! I value your advice and enjoy your company. Have a relaxing Sunday.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Father's Day! For the next 24 hours, all of your jokes are funny.",
          "Dad, you said you didn't want anything. Please note how well I listened.",
          "I told one of your jokes the other day. On purpose. Look what you've done. Happy Father's Day!",
          "Happy Father's Day from your longest-running project. Completion date to be announced.",
          "Thanks for everything, Dad. Let's agree never to add it up.",
          "This is a rare message from me with no favor at the end of it. Happy Father's Day!",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "I've never had to wonder whether you were on my side. Thank you, Dad.",
          "As a kid I thought you had all the answers. Now I know you were figuring it out as you went, and doing it for me. I admire you even more for that. Happy Father's Day.",
          'You say "I love you" in a hundred practical ways. I\'ve heard every one, Dad.',
          "For your patience, your hard work and your steady love, I'll be grateful all my life. Happy Father's Day.",
          'If you ever wonder whether you did a good job, you did.',
          "Time with you matters more to me every year. Let's have more of it. I love you, Dad.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Father's Day, Dad. Love you lots!",
          'Proud to be your kid, today and always.',
          "Feet up, Dad. It's your day.",
          'Thanks for being my dad. I mean it.',
          "Have the best Father's Day yet!",
        ],
      },
      {
        label: 'Faith-based',
        emoji: '🙏',
        messages: [
          '"The just man walketh in his integrity: his children are blessed after him" (Proverbs 20:7). I have been, Dad. Happy Father\'s Day.',
          "May God give you health, peace and joy this Father's Day and all year long.",
          "It's easier to believe in a loving Father when you've grown up with one. Thank you, Dad.",
          "I'm thanking God for you today, Dad, and for the faith you live so quietly and so well.",
        ],
      },
      {
        label: 'In memory',
        emoji: '🕊️',
        messages: [
          "It's Father's Day, and I wish I could call you. I love you, Dad.",
          'Remembering my father today with love and gratitude.',
          "Dad, things keep happening that you would have loved, and I keep saving them up to tell you. I don't think I'll ever stop. I don't want to.",
          "You're still my dad, and this is still your day. I miss you.",
          "You and your dad are both on my mind this Father's Day. However today feels, I'm here. No reply needed.",
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: "🔔 Father's Day moves each year. Save this year's date and Tivalune emails you the day before.",
      signup: { label: 'Set reminder →', source: 'fathers_day_reminder' },
    },
    'messages',
    {
      kind: 'cards',
      heading: "Father's Day gift ideas",
      intro: 'Thoughtful gifts for every budget, because the best gifts show you know him.',
      filter: ['All ideas', 'Free / DIY', 'Under $25', 'Under $50', 'Premium'],
      items: [
        {
          emoji: '✉️',
          title: 'A handwritten letter',
          text: 'Tell him about one thing he taught you and when you last used it. Let him read it on his own.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🍳',
          title: 'His favorite meal',
          text: "Cook what he'd choose, the way he likes it, and handle the cleanup.",
          tag: 'Free / DIY',
        },
        {
          emoji: '🖼️',
          title: 'A photo collage or slideshow',
          text: 'Include a few pictures from before you were born, and ask him for the stories.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🎟️',
          title: 'Coupons for time together',
          text: "A walk, a game, a Saturday on his project. Put a date on the first one so it doesn't stay in a drawer.",
          tag: 'Free / DIY',
        },
        {
          emoji: '🔪',
          title: 'An engraved pocket knife',
          text: 'His initials are enough. Order early, since engraving adds a few days.',
          tag: 'Under $25',
        },
        {
          emoji: '🍺',
          title: 'A custom glass or mug',
          text: 'Put something on it that he always says.',
          tag: 'Under $25',
        },
        {
          emoji: '🔥',
          title: 'Grill accessories',
          text: "See what's worn out first. A good thermometer or long tongs will get more use than a big set.",
          tag: 'Under $25',
        },
        {
          emoji: '🥨',
          title: 'A box of his favorite snacks',
          text: 'Track down one he loved as a kid and add it to the usual ones.',
          tag: 'Under $25',
        },
        {
          emoji: '🔊',
          title: 'A portable speaker',
          text: 'Charge it, pair it with his phone and have his music ready to play.',
          tag: 'Under $50',
        },
        {
          emoji: '👛',
          title: 'A leather wallet',
          text: 'Match the size and fold of the one he carries, and tuck a photo inside.',
          tag: 'Under $50',
        },
        {
          emoji: '📦',
          title: 'A monthly subscription box',
          text: "Hot sauce, books or fishing lures. Prepay it so he doesn't have to cancel anything.",
          tag: 'Under $50',
        },
        {
          emoji: '🕶️',
          title: 'Sunglasses',
          text: 'Polarized lenses help with driving and on the water. Keep the receipt in case the fit is off.',
          tag: 'Under $50',
        },
        {
          emoji: '🏟️',
          title: 'A day out together',
          text: 'A ball game, a concert or a boat for the day. You do the planning and the driving.',
          tag: 'Premium',
        },
        {
          emoji: '⌚',
          title: 'A smart watch or fitness tracker',
          text: "Best if he's shown an interest, so it doesn't look like a hint. Check that it works with his phone.",
          tag: 'Premium',
        },
        {
          emoji: '🛠️',
          title: 'A power tool',
          text: 'Buy the brand he already owns so the batteries fit.',
          tag: 'Premium',
        },
        {
          emoji: '🏕️',
          title: 'A weekend getaway',
          text: 'A cabin, a city he talks about or the town where he grew up. Agree on the dates before you book.',
          tag: 'Premium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: "How to make Father's Day special",
      items: [
        {
          emoji: '📝',
          title: 'Say It Out Loud',
          text: "Tell him you love him, even if you're sure he knows. If saying it feels awkward, write it down or text it.",
        },
        {
          emoji: '🎯',
          title: 'Do His Thing, Not Yours',
          text: 'Ask how he would spend a free Sunday, then join him.',
        },
        {
          emoji: '📵',
          title: 'Be Fully Present',
          text: 'Put your phone away for a few hours. The good conversations often start after a quiet stretch.',
        },
        {
          emoji: '📸',
          title: 'Take the Photo Together',
          text: "If he's usually the one holding the camera, he's missing from the pictures. Get one of the two of you.",
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/greeting-generator', 'Greeting Generator'],
        ['/mothers-day', "Mother's Day"],
        ['/easter', 'Easter'],
        ['/birthday-wishes', 'Birthday Wishes Templates'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/anniversary-gifts', 'Anniversary Gift Ideas'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/age-calculator', 'Age Calculator'],
        ['/birthday-countdown', 'Birthday Countdown'],
        ['/holiday-calendar', 'Holiday Calendar'],
      ],
    },
    'related',
  ],
  faqHeading: "Father's Day FAQ",
  faq: [
    ({ year, date }) => ({
      q: `When is Father's Day ${year}?`,
      a: `Father's Day ${year} is on ${formatDateKey(date, 'long')}. In the United States, Father's Day is celebrated on the third Sunday of June each year.`,
    }),
    {
      q: "What should I write in a Father's Day card?",
      a: `Name something he did for you and what difference it made. Write the way you two talk, whether that's joking or serious. Browse our ${count} Father's Day messages for inspiration.`,
    },
    {
      q: "What are the best Father's Day gifts on a budget?",
      a: 'A letter, a home-cooked meal or an afternoon doing what he enjoys. If you want something to wrap, replace a small thing he uses every day and has worn out.',
    },
    {
      q: "How do I wish my stepdad a happy Father's Day?",
      a: 'Call him what you always call him, and thank him for something he has really done. You don\'t have to define the relationship. "Thanks for always looking out for me" is plenty.',
    },
    {
      q: "What do you say on Father's Day to someone who has lost their father?",
      a: "Let them know you remember. If you knew him, use his name and share a short memory. Don't try to cheer them up, and make it clear they don't have to answer.",
    },
  ],
} satisfies Page;
