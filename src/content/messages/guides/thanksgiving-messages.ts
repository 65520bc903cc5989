/*
 * Builds the Thanksgiving messages page as one data object that covers two holidays, the American
 * one as the main date and the Canadian one as an extra. Most of it is fixed copy, and three
 * functions fill in dates: the hero line, the date tables in the "when" block and the first FAQ
 * answer. Each of them receives the American dates first and the Canadian ones in a later
 * argument, so the parameter order matters as much as the names. The signup block is imported
 * ready-made and placed among the message sections. Nothing is stored between calls.
 */
import { FirstDateBlock } from '../../../components/signup/PageFirstDateForm.tsx';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, yearRows } from '../wording.ts';

/**
 * Serves as the page's path, the breadcrumb target and the key that looks up the message count for
 * hero.stats. If the key had no entry in pageCounts, the template string would print the word
 * "undefined" before "messages", so a new path has to be matched by a key there. The const keeps
 * the exact string as its type, which lets TypeScript check the lookup against the known keys when
 * pageCounts is typed by them. It must be declared before the default export, because the object
 * reads it while the module is loading.
 */
const path = '/thanksgiving-messages';

export const plan: Plan = {
  characters: { min: 25, max: 260 },
};

/**
 * The main holiday and otherHolidays decide which dates the functions below work with, and
 * canadianThanksgiving is the single extra entry. Adding another ahead of it, or removing it,
 * means revisiting the hero date, the "when" tables and the first FAQ answer together. The jump
 * target '#card' repeats a block id, and hero.stats lists the message sections by hand, so
 * renaming or dropping a section touches the hero too. FirstDateBlock sits after the card section
 * as a value, not a call, and the strings 'faq' and 'related' mark positions. The satisfies check
 * types the callbacks without widening the exported object.
 */
export default {
  path,
  crumbs: [{ label: 'Thanksgiving Messages', to: path }],
  holiday: 'thanksgiving',
  otherHolidays: ['canadianThanksgiving'],
  hero: {
    h1: "Thanksgiving Messages, by Who You're Writing To",
    lead: 'A Thanksgiving message works best when it names something real: the dish someone always makes, a long drive, a seat they save for you. Find the person below, copy a message, and change one detail.',
    // The third argument is an array, and the pattern takes its first element as the Canadian
    // occurrence. The second parameter is unused but has to stay, since it holds the position
    // before that array. An empty array would leave canadian undefined and throw on canadian.date.
    // The sentence says "next" for Canada and gives no shared year, because the two holidays can
    // fall in different ones: in early November 2025 the coming American date is November 27,
    // 2025, while the next Canadian one is October 12, 2026. The first FAQ answer uses the same
    // parameters and the same wording for that reason.
    date: (day, _next, [canadian]) =>
      `Thanksgiving ${day.year} in the US is on ${longDate(day.date)}. The next Canadian Thanksgiving is on ${longDate(canadian.date)}.`,
    countdown: { name: 'Thanksgiving', today: 'Happy Thanksgiving' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, family, the host, your partner, friends, coworkers and clients, someone far away, someone grieving, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Thanksgiving?',
      body: "In the United States, Thanksgiving is the fourth Thursday of November, a federal holiday set by law. In Canada it's the second Monday of October, about six weeks earlier. Families in both countries gather over the whole weekend, so a message that comes a day or two early is never wrong.",
      // Here the Canadian dates arrive as a list in the second argument, unlike the hero and FAQ
      // functions, which take one Canadian occurrence out of an array in the third. Copying a
      // parameter list from one to the other would pick up the wrong value. There is one group per
      // country, because the rule differs: for 2025 the fourth Thursday of November is the 27th
      // and the second Monday of October is the 13th. Both groups label their rows "Thanksgiving",
      // so the headings alone tell the countries apart. The United States comes first, in line
      // with the page's main holiday.
      dates: (days, canadianDays) => [
        { heading: 'In the United States', rows: yearRows('Thanksgiving', days) },
        { heading: 'In Canada', rows: yearRows('Thanksgiving', canadianDays) },
      ],
    },
    {
      id: 'card',
      heading: 'What to write in a Thanksgiving card',
      body: `
        A good card has three parts.

        1. **Who you're thankful for, by name.** The printed verse covers blessings in general.
        2. **One specific thing.** Choose something they did this year, or something they always do.
        3. **A short wish or plan.** Wish them a good day, or say when you'll see them next.

        Sign "With love" for family and close friends, and "Warmly" or "Gratefully" for everyone else. If you bring the card to dinner, hand it to the host before the meal.`,
      messages: [
        [
          'The whole family',
          'When we count our blessings, we count each of you. May your Thanksgiving be full of love, laughter and plenty.',
        ],
        [
          "A friend's family",
          "You've always treated me like one of your own, and you never had to. Happy Thanksgiving to my bonus family.",
        ],
        [
          'The neighbors',
          "Happy Thanksgiving! You don't get to choose who lives next door, so we're thankful it turned out to be you.",
        ],
      ],
    },
    FirstDateBlock,
    {
      id: 'family',
      heading: 'For your family',
      body: "Family messages are the hardest, because there's too much to thank them for. Use the day as an excuse to say one thing you've left unsaid. Pick a single memory, or a habit of theirs that nobody has ever thanked them for.",
      messages: [
        [
          'Your parents',
          "If we go around the table, I'll probably say something quick. Here's the real answer: I'm thankful for you two, and for knowing all my life that I had somewhere to go.",
        ],
        [
          'Your grandparents',
          'Happy Thanksgiving, Grandma and Grandpa. Look around at all these people who love each other. You started that.',
        ],
        ['Your brother', "I'm thankful for you. Don't make it weird. Happy Thanksgiving!"],
        [
          'Your children',
          'Of everything I have to give thanks for, you come first. That was true the day I met you, and it gets truer every year.',
        ],
        [
          'Your in-laws',
          'I gained a second table to come home to when I joined this family. Wishing you a very happy Thanksgiving.',
        ],
      ],
    },
    {
      id: 'host',
      heading: 'For the host',
      body: 'Hosting takes days of work. Offer to bring something, thank the host the same evening, and mail a handwritten note the week after. Name a dish or a moment you enjoyed. Our [thank-you messages](/blog/thank-you-messages-for-every-occasion) have more ways to put it.',
      messages: [
        [
          'Before you arrive',
          "Can't wait for Thanksgiving at your place! What can I bring? Ice and folding chairs are well within my abilities.",
        ],
        [
          'A text the same evening',
          'Home, full and happy. Thank you for a wonderful day. Now please sit down!',
        ],
        [
          'A thank-you note to mail',
          'Thank you for including us in your Thanksgiving. The meal was delicious, and you made every guest feel expected and wanted. We know how many days of work went into those few hours, and we will remember them for a long time.',
        ],
        [
          'A first-time host',
          "You hosted Thanksgiving! Whatever went on in that kitchen, none of it showed. I'm afraid you may have the job for good.",
        ],
        [
          'Parents who still host',
          "Year after year, you feed us all and send us home with more. Thank you, Mom and Dad. Next time, give me a real job. I'm ready.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Be short and specific. Thank them for something from this year that only you saw. If you're apart for the day, say that you miss them without making them feel guilty for going.",
      messages: [
        [
          'A note on the counter',
          'Thank you for the hundred things you do that I forget to mention. I notice more of them than you think. Happy Thanksgiving, honey.',
        ],
        [
          'Your first Thanksgiving together',
          "For once I won't have to think when someone asks what I'm thankful for.",
        ],
        [
          'After a hard year',
          "I can't be thankful for everything that happened this year. I can be thankful for you, and I am, with my whole heart.",
        ],
        [
          'Spending the day apart',
          "Enjoy your family today, and give them my love. I'm saving my half of the wishbone for you.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: 'For a Friendsgiving regular, a friend far from family or an old friend, a text on the day is plenty. Thank a friend who hosted just as you would a relative. If a friend is working the holiday, send a message and save them a plate.',
      messages: [
        [
          'A close friend',
          "Happy Thanksgiving to the friend I never have to clean up for. That's rare, and I'm grateful for it.",
        ],
        [
          'The Friendsgiving host',
          'You took a bunch of people and a lot of mismatched side dishes and made a family dinner out of it. Thank you!',
        ],
        [
          'A friend you seldom see',
          "I was going over the people I'm thankful for, and there you were, same as every year. Happy Thanksgiving!",
        ],
        [
          'A friend who helped you this year',
          "You showed up for me this year when it wasn't easy or convenient. I've been wanting to thank you the right way, and today seems like the day. I won't forget it.",
        ],
        [
          'A friend working the holiday',
          "Sorry you're stuck at work today. There's a plate here with your name on it, and I'm guarding it.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: 'Keep it warm and short, and send it on Tuesday or Wednesday, while people are still reading email. Not every coworker celebrates, especially on a team in several countries. Thank clients for the year, with no sales pitch attached.',
      messages: [
        [
          'Your team',
          'Before everyone scatters: thank you. You bring care and good humor to this work every week. Enjoy the long weekend!',
        ],
        [
          'Your manager',
          "Happy Thanksgiving! It's a good week to tell you that I appreciate the time you make for my questions.",
        ],
        [
          'A coworker',
          'Thankful for a coworker who actually answers messages. Have a great Thanksgiving!',
        ],
        [
          'A client',
          'In this season of gratitude, we would like to thank you for the opportunity to work with you. Best wishes for a happy Thanksgiving.',
        ],
        [
          'A team in more than one country',
          "Those of us in the US are off for Thanksgiving on Thursday. Holiday or not where you are, I'm grateful for all of you, and especially for those covering while we're out.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: "Family in another city or country will miss the table. Tell them what they're missing, set a time to call, and send something they can open or eat on the day.",
      messages: [
        [
          'Family in another time zone',
          "Happy Thanksgiving from our table to yours! Let's talk sometime between your dinner and ours.",
        ],
        [
          "A student who can't come home",
          "It won't be the same without you, kiddo. Find some good people to eat with, and call us after. We'll make your favorites when you're home.",
        ],
        [
          'Someone serving overseas',
          "We're giving thanks for you today and wishing you were here to be embarrassed by it. Come home safe.",
        ],
        [
          'A friend who moved away',
          "Happy Thanksgiving! I'm thankful for the years I had you close by, and that you didn't let the move be the end of it.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        A day for giving thanks is hard in the first year after a death, a divorce or a hard diagnosis. Name the person they miss, and don't ask anyone to be cheerful or grateful. Make an invitation easy to decline, and send a second message that weekend.

        For a loss that has just happened, turn to our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'The first Thanksgiving without someone',
          "I know who should be at your table today. I'm thankful I got to know them, and so sorry they're gone.",
        ],
        [
          'An invitation with no pressure',
          "There's a seat for you here on Thanksgiving if you want it. If that's too much, I could leave some dinner at your door. Whatever's easiest is the right choice.",
        ],
        [
          'A hard year for them',
          "Nobody should expect you to count blessings after the year you've had. I just want you to know you're loved today.",
        ],
        [
          'The weekend after',
          "I've been wondering how Thanksgiving went for you. I'm here to listen if you'd like to tell me. No reply needed.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Thanksgiving Day',
      body: 'For the group chat, a quick text before dinner, or someone you want to reach without making a big moment of it. Each is short enough to send unchanged.',
      messages: [
        ['The simplest one', "Happy Thanksgiving! I'm thankful for you."],
        ['The family group chat', 'Happy Thanksgiving, everyone! Love you all. I call the couch.'],
        ['Before dinner', 'A quick happy Thanksgiving before my hands are full of pie!'],
        ['An old friend', 'All these years, and still on my thankful list.'],
        ['Canadian Thanksgiving', 'Happy Thanksgiving up there! Have a beautiful October weekend.'],
        [
          'A day late',
          'Like the leftovers, this is just as good the next day: happy Thanksgiving!',
        ],
        [
          'From the host to the guests',
          'Thank you all for coming. You were the best thing about the day.',
        ],
      ],
      note: "December is close behind. We have [Christmas messages](/christmas-messages) and [holiday card messages](/holiday-messages), and the [holiday calendar](/holiday-calendar) shows what's when.",
    },
    'faq',
    'related',
  ],
  faq: [
    (day, _next, [canadian]) => ({
      q: `When is Thanksgiving ${day.year}?`,
      a: `In the United States, Thanksgiving ${day.year} is on ${longDate(day.date)}. It's always the fourth Thursday of November. In Canada it's the second Monday of October, and the next one is on ${longDate(canadian.date)}.`,
    }),
    {
      q: 'What do you write in a Thanksgiving card?',
      a: "Who you're thankful for, one specific thing, and a short wish or plan. For example: \"Aunt Jo, I'm thankful for your Sunday calls. Have a wonderful day, and I'll see you in December.\"",
    },
    {
      q: 'How do you thank someone for hosting Thanksgiving?',
      a: 'Help with the dishes before you leave, send a text the same evening, and mail a handwritten note in the next week.',
    },
    {
      q: 'What do you say to someone who is grieving on Thanksgiving?',
      a: "Tell them you're thinking of them, and name the person they miss. Don't suggest things to be thankful for. Offer a seat with no pressure, and check in again over the weekend.",
    },
    {
      q: 'Does everyone celebrate Thanksgiving?',
      a: 'No. Newcomers may not, some people keep other traditions, and some Native Americans mark the day as a National Day of Mourning, held since 1970. A message of thanks or a wish for a good long weekend fits everyone.',
    },
    {
      q: 'Is it okay to send a Thanksgiving message by text?',
      a: 'Yes. Save cards and handwritten notes for the host, grandparents and anyone else who would keep one.',
    },
  ],
} satisfies Page;
