/*
 * Builds the content record for the graduation page: search and social text, hero, fifty messages
 * in ten labelled groups, page blocks and a FAQ. The path is the starting point, since it picks
 * the count out of pageCounts, and that count then flows into the summary, hero, social text and
 * one FAQ answer. Strings without a year are fixed when the module loads, while the text that
 * names a year is wrapped in functions that wait for a caller to pass one in. The default export
 * carries the content, and the separate plan export carries a character range.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * This one constant serves as the key into pageCounts, as the exported path and as the breadcrumb
 * target, so the three can't drift apart. Declared with const and no annotation, it has the
 * literal type '/graduation' rather than string. If it changes, pageCounts needs an entry under
 * the new key too.
 */
const path = '/graduation';
/**
 * The number is looked up, not counted from the groups below, so nothing in this module notices if
 * the two disagree. The groups hold 50 messages: eight with five, Funny with six and Faith-based
 * with four. After adding or removing one, check that this lookup still gives the right total. If
 * it gave undefined, the templates below would print the word "undefined" instead of failing.
 */
const count = pageCounts[path];
/**
 * Shared by the search description, the Twitter description and the hero lead, so an edit here
 * changes all three. It has to read well alone and also with another sentence after it, which is
 * why it ends with a full stop and leaves out the year. With a count of 50 it begins "50
 * graduation messages for high school".
 */
const summary = `${count} graduation messages for high school, college & grad school.`;

/**
 * The messages below fit this range with room to spare. The shortest, "Caps off to you,
 * graduate!", has 26 characters against the minimum of 20, and the longest are around 170 against
 * the maximum of 220. Measure a new message before adding it, or widen the range along with it.
 */
export const plan: Plan = {
  characters: { min: 20, max: 220 },
};

/**
 * The satisfies check at the end makes the compiler compare this object with Page while keeping
 * its narrower inferred type, and it also gives the year parameters their types. In blocks, array
 * order matters: bare strings such as 'messages' and 'faq' stand between objects that carry their
 * own content. FAQ entries come in two forms, plain objects and functions of year, so code that
 * walks the list must handle both. The advice in the last FAQ answer names the Short & sweet and
 * Card messages groups, so renaming either group means editing that answer.
 */
export default {
  path,
  occasion: 'graduation',
  holiday: 'graduationSeason',
  head: {
    // A function because the year isn't known when the module loads. Called with year 2026, it
    // gives "Graduation Messages, Wishes & Gift Ideas (2026)" followed by the site suffix. The
    // social title further down is a separate, shorter string, so a change of wording here doesn't
    // reach it.
    title: ({ year }) => `Graduation Messages, Wishes & Gift Ideas (${year}) | Tivalune`,
    // Starts with the shared summary, so the message count comes along from there. The 8 is typed
    // by hand and matches the eight items in the gift ideas block. Adding or dropping a gift means
    // changing this number as well, because nothing derives it from the list.
    description: ({ year }) =>
      `${summary} Copy heartfelt wishes, funny quotes & card messages. Plus 8 gift ideas for every budget. Graduation season ${year}.`,
    // One comma-separated string, with the year placed after "graduation quotes" alone. Keep the
    // comma and space between phrases when adding one, since there is no array or join here to
    // supply them.
    keywords: ({ year }) =>
      `graduation messages, graduation wishes, graduation card messages, graduation quotes ${year}, what to write in a graduation card, graduation gift ideas, high school graduation messages, college graduation wishes, funny graduation messages, inspirational graduation quotes, congratulations graduate`,
    // The parentheses around the braces are needed: without them the arrow function would read the
    // braces as a body instead of an object to return. A new object is built on each call. The
    // year goes into the title only, while both descriptions depend on values fixed at load time.
    social: ({ year }) => ({
      title: `Graduation Messages & Wishes ${year} | Tivalune`,
      description: `${count} graduation messages, wishes & gift ideas. Find the right words for every graduate.`,
      twitter: { description: summary },
    }),
  },
  crumbs: [{ label: 'Graduation Messages', to: path }],
  hero: {
    emoji: '🎓',
    // The heading changes with the year, but the lead below it is the plain summary string and
    // doesn't. Code that reads the hero therefore has to accept a function in one field and a
    // string in another.
    h1: ({ year }) => `Graduation Messages & Wishes ${year}`,
    lead: summary,
    countdown: {
      name: 'graduation season',
      // Takes the year as "Class of", so year 2026 gives "Congratulations, Class of 2026!". It
      // must receive the same year as the heading and the note, or the hero would name two
      // different classes.
      today: ({ year }) => `It's Graduation Season! Congratulations, Class of ${year}!`,
      // The months are fixed text and only the year is filled in, for example "May – June 2026".
      // No date is calculated here, so moving the season elsewhere would leave this wording as it
      // is. The jump label after it puts the count straight into its text, unlike a label holding
      // a {n} marker.
      note: ({ year }) => `May – June ${year}`,
    },
    jump: { label: `Browse ${count} messages ↓` },
  },
  filter: {
    mode: 'filter',
    anchor: 'graduation-message-list',
    counts: 'all',
    intro: {
      heading: 'Graduation messages & wishes',
      text: 'Choose a category, find the right message, and copy it instantly.',
    },
    groups: [
      {
        label: 'High school',
        messages: [
          'Congratulations on finishing high school! Wishing you a great summer and a wonderful start to whatever follows it.',
          'No more bells. No more hall passes. Enjoy it, graduate!',
          "Everyone is going to ask what you're doing next. \"I'm working on it\" is a perfectly good answer. Today, just be proud of what you've finished.",
          "You've been getting up and going to school for nearly as long as you can remember, including on plenty of days you didn't feel like it. That diploma is for those days.",
          'Please accept my warmest congratulations on your high school graduation. You have grown into a fine young person.',
        ],
      },
      {
        label: 'College',
        messages: [
          'Happy graduation! May your degree open doors to work you enjoy and a life you love.',
          'Nobody made you go to all those classes. You chose this and saw it through. Congratulations!',
          "You're a college graduate, and you get to be one for the rest of your life.",
          "The diploma only lists your major. It leaves out everything else you learned in those years about people, about getting by and about yourself. I'm proud of you for all of it.",
          'Sincere congratulations on the completion of your degree, and every success in the career ahead of you.',
        ],
      },
      {
        label: 'Grad school',
        messages: [
          'Congratulations on your advanced degree. It reflects years of discipline, and your field is fortunate to have you.',
          'You finished school, looked around and asked for a harder one. And then you finished that. Amazing!',
          'May your evenings and weekends be returned to you in good condition. Congratulations!',
          "I know this degree cost you a lot of things that won't show up on a transcript. I admire you for staying with it. Now please get some rest.",
          "I understand about a tenth of what you studied, and I'm a hundred percent impressed.",
        ],
      },
      {
        label: 'For family',
        messages: [
          'The whole family is cheering for you today. Happy graduation, with all our love!',
          "I remember your first day of school, and how big the backpack looked. I was proud of you then for walking in. I'm just as proud today, watching you walk out.",
          "We'd love you exactly as much without the diploma. But we're going to brag about it anyway.",
          "Go as far as you like. You'll always have a home with us.",
          'To our dear graduate: you have brought this family so much joy. May the years ahead give it all back to you.',
        ],
      },
      {
        label: 'For friends',
        messages: [
          "We graduated! I wouldn't have wanted to get through it with anyone else.",
          "I heard you say you couldn't do this. I've never been happier to see a friend proved wrong.",
          "It's going to be strange not seeing you all the time. Wherever we both land, let's be the friends who really do keep in touch. Happy graduation.",
          'Congratulations, my friend. Seeing you succeed feels as good as doing it myself.',
          'My friend, the graduate! I plan to introduce you that way for at least a year.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Congratulations! You may now forget your student ID number.',
          "Welcome to adult life. There's no syllabus, and the rest of us were hoping you'd brought the notes.",
          'Happy graduation! Bad news about summer vacation, but we can discuss that later.',
          "You'll be having dreams about a final you forgot to study for until you retire. Keep the diploma by the bed.",
          'Congratulations on meeting one of the eleven requirements for an entry-level job!',
          'All those years of study, and they send you into the world in a robe and a square hat. Wear them proudly.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "You've already learned how to be bad at something until you're good at it. That will work on nearly everything ahead of you.",
          'Start before you feel ready. You have more to offer than you think.',
          "There's no schedule from here on, so you can't be behind. Try things, change your mind, and notice what makes you lose track of time.",
          'May you find work worth doing, people worth keeping and the courage to ask for both.',
          "Somewhere there's a problem that needs exactly your kind of mind. Go find it!",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Caps off to you, graduate!',
          'Done, and done well. Congratulations!',
          'Happy graduation day! Soak it all in.',
          'What a day, and what a graduate.',
          'Big congrats, grad. Onward!',
        ],
      },
      {
        label: 'Faith-based',
        messages: [
          '"In all thy ways acknowledge him, and he shall direct thy paths" (Proverbs 3:6). God bless you on your graduation day.',
          '"Let no man despise thy youth" (1 Timothy 4:12). You have so much to give already. Congratulations!',
          'May God, who brought you this far, give you wisdom for each choice ahead and good friends along the way.',
          "I'm giving thanks today for your gifts and for the way you've used them. You'll be in my prayers as you begin what's next.",
        ],
      },
      {
        label: 'Card messages',
        messages: [
          'With warm congratulations on your graduation and best wishes for a happy and rewarding future.',
          'Thank you for sharing your good news. What an accomplishment! Enjoy every bit of the celebration.',
          'Wishing you pride in how far you have come and excitement about where you are going.',
          "A day like this takes years to earn. It's a pleasure to be among the people congratulating you.",
          "Here's to you and your whole graduating class. May good things be waiting for you!",
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: '🔔 Never forget a graduation: set a free reminder',
      signup: { label: 'Set reminder →', source: 'graduation', signedInLabel: 'Open dashboard →' },
    },
    'messages',
    {
      kind: 'cards',
      heading: 'Graduation gift ideas',
      intro:
        'Thoughtful gifts for every budget, from meaningful keepsakes to practical essentials.',
      items: [
        {
          emoji: '📓',
          title: 'A personalized leather journal',
          text: 'Add their initials to the cover and your message to the first page.',
          tag: 'Under $30',
        },
        {
          emoji: '🎧',
          title: 'Noise-canceling earbuds',
          text: 'Useful in a dorm, on a commute or with roommates.',
          tag: 'Under $100',
        },
        {
          emoji: '💳',
          title: 'A gift card bundle',
          text: "One for groceries or gas and one just for fun. Choose stores they'll have where they're going.",
          tag: 'Under $50',
        },
        {
          emoji: '🌌',
          title: 'A framed star map',
          text: 'The sky over their school on graduation night. Confirm the date before you order.',
          tag: 'Under $50',
        },
        {
          emoji: '💵',
          title: 'Cash or a check',
          text: "It's easy to pack and helps with the cost of moving. Put it in a card with a few lines of your own.",
          tag: 'Any',
        },
        {
          emoji: '💼',
          title: 'A portfolio or briefcase',
          text: 'For interviews and a first job. Make sure their laptop fits.',
          tag: 'Under $100',
        },
        {
          emoji: '🖼️',
          title: 'A frame for the big photo',
          text: 'Give it on the day, then follow up with a print of them in cap and gown.',
          tag: 'Under $30',
        },
        {
          emoji: '🎟️',
          title: 'An experience',
          text: 'Tickets, a class or a day of adventure. Leave the date open, since their plans may change.',
          tag: 'Varies',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Tips for writing a great graduation message',
      items: [
        {
          emoji: '✍️',
          title: 'Write What Only You Can',
          text: "They'll get a stack of cards that say congratulations. Add one thing you've seen them do.",
        },
        {
          emoji: '📵',
          title: 'Watch the Ceremony',
          text: "Let one person take the pictures so everyone else can look up. You'll have a moment to write about afterward.",
        },
        {
          emoji: '💪',
          title: 'Name the Hard Days',
          text: "If you know about a rough semester they pushed through, say you noticed. Keep it to what they'd be fine with others reading.",
        },
        {
          emoji: '🌅',
          title: 'Look Ahead Without Pressure',
          text: "Wish them well and skip the questions about jobs. They may not know what's next yet.",
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/st-patricks-day', "St. Patrick's Day"],
        ['/easter', 'Easter'],
        ['/mothers-day', "Mother's Day"],
        ['/fathers-day', "Father's Day"],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/anniversary-gifts', 'Anniversary Gifts'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/templates', 'Greeting Templates'],
      ],
    },
    'related',
  ],
  faq: [
    ({ year }) => ({
      q: `When is graduation season ${year}?`,
      a: `Graduation season ${year} runs from late April through mid-June. US high schools usually hold their ceremonies in late May or June. Most colleges and graduate programs hold theirs in May.`,
    }),
    {
      q: 'What should I write in a graduation card?',
      a: `Congratulate them, name something you admire about how they got here, and add a wish for what's next. Browse our ${count} graduation messages for every recipient and occasion.`,
    },
    ({ year }) => ({
      q: `What are the best graduation gifts in ${year}?`,
      a: 'Money and gift cards help with a move. Earbuds or a work bag get daily use, a journal or a framed photo marks the day, and tickets give them something to look forward to.',
    }),
    {
      q: 'How much money should I give for a graduation?',
      a: "There's no rule, so give what you can comfortably afford. As a rough guide: $20 to $30 for an acquaintance, $30 to $75 for a friend or relative, and $100 or more for close family.",
    },
    {
      q: "What do I write to a graduate I'm not close to?",
      a: 'Keep it brief and warm: "Congratulations, and all the best for what comes next" or "Well done! Enjoy your big day." The Short & sweet and Card messages categories above have more.',
    },
  ],
} satisfies Page;
