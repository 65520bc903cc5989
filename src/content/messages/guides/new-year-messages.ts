/*
 * Supplies the content of a New Year messages guide as plain data, with three small functions for
 * the parts that depend on the calendar. Wording, sample messages and questions are fixed strings,
 * while the hero date line, the table of dates and the first FAQ answer are built from the holiday
 * dates passed to their callbacks. January 1 and December 31 are each worked out from the other by
 * moving one day, so the pair can't drift apart. The weekday of January 1 then decides whether a
 * note about a substitute day off appears, and the table and the FAQ share that one lookup.
 * Nothing here reads the clock or keeps state, so the same dates give the same text.
 */
import { addDays, type DateKey, weekdayOf } from '#rules/civilDate.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, sentences } from '../wording.ts';

/**
 * Used three times below: as the page's own path, as the target of its breadcrumb and as the key
 * into pageCounts for the hero's stats line. Keeping it in one constant means the three can't
 * disagree. If the path changes, pageCounts needs an entry under the new string as well, because a
 * lookup that finds nothing would put the word "undefined" in front of "messages" in that line.
 */
const path = '/new-year-messages';

/**
 * Both limits are in characters, not words. For scale, the "One line" midnight text below, "Happy
 * New Year! Here's to a good one.", is 37 characters long and fits, while "Happy New Year!" by
 * itself is 15 and would fall under the minimum. The page object doesn't read these numbers, so
 * changing them alters no wording here. They are a separate named export, outside the object that
 * is checked against Page.
 */
export const plan: Plan = {
  characters: { min: 25, max: 240 },
};

/** By the weekday of January 1, counted from 0, Sunday. */
const dayOffNotes: Partial<Record<number, string>> = {
  0: 'January 1 falls on a Sunday, so most US federal employees get Monday, January 2, off instead.',
  6: 'January 1 falls on a Saturday, so most US federal employees get Friday, December 31, off instead.',
};

/**
 * Expects January 1 itself, because the notes are keyed by that day's weekday and name fixed dates
 * around it; passing New Year's Eve would pick the note one weekday off. January 1, 2028, is a
 * Saturday, so weekday 6 selects the note giving Friday, December 31, which belongs to the year
 * before. January 1, 2027, is a Friday, so weekday 5 has no entry and the result is undefined.
 * That is the usual outcome, from Monday to Friday, and both callers pass it on without a check,
 * so whatever receives the note has to accept a missing one.
 */
const dayOffNote = (newYearsDay: DateKey) => dayOffNotes[weekdayOf(newYearsDay)];

/**
 * Several parts depend on each other by plain strings. The hero's jump link '#card' needs a block
 * whose id is 'card', and the topics in the stats line are written by hand, so adding or removing
 * a message block means editing that sentence too. The callbacks take the Eve as the first item of
 * their third argument, so newYearsEve should stay first in otherHolidays. In the hero, with
 * January 1, 2027, as the day, an Eve of December 31, 2026, is earlier and gives the "begins at
 * midnight" wording; an Eve of December 31, 2027, is later and gives "began on".
 */
export default {
  path,
  crumbs: [{ label: 'New Year Messages', to: path }],
  holiday: 'newYear',
  otherHolidays: ['newYearsEve'],
  hero: {
    h1: 'Happy New Year Messages, from Midnight Texts to January Cards',
    lead: "A New Year message can be short if it's specific: one thing from the year that's ending and one honest hope for the next. Find the person below, copy a message, and add a detail only the two of you share.",
    // A New Year stays current through January 15, when the next Eve is already the one after it.
    date: (day, _next, [eve]) =>
      eve.date > day.date
        ? `New Year ${day.year} began on ${longDate(day.date)}. A card sent in the first week of January is still on time, and the next New Year's Eve is on ${longDate(eve.date)}.`
        : `New Year's Eve is on ${longDate(eve.date)}, and New Year ${day.year} begins at midnight, on ${longDate(day.date)}.`,
    countdown: { name: "New Year's Day", today: 'Happy New Year' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, midnight texts, family, your partner, friends, coworkers and clients, someone far away, and someone grieving.`,
  },
  blocks: [
    {
      id: 'when',
      heading: "When is New Year's Eve?",
      body: `
        On the Gregorian calendar the year always begins on January 1, so New Year's Eve is always December 31. Midnight reaches the Line Islands in the Pacific first, and American Samoa is among the last places to see it.

        New Year's Day is a US federal holiday. When it falls on a weekend, the nearest weekday is the day off. Other new years follow other calendars: you'll find Lunar New Year in the [holiday calendar](/holiday-calendar), and [Nowruz](/nowruz) has a page of its own.`,
      // Builds one group of rows for each New Year passed in, keeping the order of the input; an
      // empty list gives no groups. The Eve is found by stepping back a day from January 1, so it
      // lands in the previous calendar year: under the heading "New Year 2028" the rows are
      // December 31, 2027, and then January 1, 2028. The heading therefore matches the second
      // row's year, not the first's. The note is looked up from January 1, never from the Eve, and
      // for 2028, a Saturday, it says that Friday, December 31, is the day off. In years when
      // January 1 is a weekday the note is undefined.
      dates: (days) =>
        days.map(({ year, date }) => ({
          heading: `New Year ${year}`,
          rows: [
            { label: "New Year's Eve", date: addDays(date, -1) },
            { label: "New Year's Day", date },
          ],
          note: dayOffNote(date),
        })),
    },
    {
      id: 'card',
      heading: 'What to write in a New Year card',
      body: `
        1. **One moment from the year that's ending.** Choose one they were part of.
        2. **One plain wish for the year ahead.** Wish them something you know they want.
        3. **A next step.** A call, a visit or a promise to write gives them something to answer.

        Resolutions are optional, and only ever your own. There's no rush, either: a card sent in the first week of January is still on time.`,
      messages: [
        [
          'Close family',
          'Wishing you health, happiness and peace in the new year. Whatever it has in store, we are thankful to be going into it with you.',
        ],
        [
          'An old friend',
          "Another year on the pile! I couldn't tell you what I resolved in any of them, but I've kept you, and that's worked out very well. Call me when the confetti settles.",
        ],
        [
          'A card that arrives in January',
          'I let the December mail go first so you could enjoy this one in peace. Happy New Year! May the rest of it be good to you.',
        ],
        [
          'A mentor or teacher',
          'Looking back over the year, I can see how often I relied on what you taught me. Please accept my thanks and my very best wishes for the year ahead.',
        ],
      ],
    },
    {
      id: 'midnight',
      heading: 'Texts to send at midnight',
      body: "One or two lines are enough, since they'll be read in a noisy room. If you're in different time zones, send it at their midnight. A message the next morning is just as welcome.",
      messages: [
        ['One line', "Happy New Year! Here's to a good one."],
        ['The family chat at midnight', "HAPPY NEW YEAR, family! Roll call: who's actually awake?"],
        ['Just after midnight', "The year is only minutes old and I've already thought of you."],
        [
          'Someone a few time zones ahead',
          "Happy New Year! You got there first. How's it looking so far?",
        ],
        [
          'A friend at a different party',
          'Wrong party, right friend. Consider yourself hugged. Happy New Year!',
        ],
        [
          'Someone working the night shift',
          'Happy New Year to you and everyone on shift. May the rest of the night go smoothly.',
        ],
        [
          'Someone who slept through midnight',
          'Good morning! The new year arrived safely while you were asleep. Have a happy one.',
        ],
      ],
      note: 'Still working through your December list? We have [Christmas card messages](/christmas-messages), and [holiday card messages](/holiday-messages) for a list that mixes traditions.',
    },
    {
      id: 'family',
      heading: 'For your family',
      body: 'Name one thing from the year: something they did for you, or something you watched them get through. Parents and grandparents may like a handwritten card. For the family chat, one line will do.',
      messages: [
        [
          'Your parents',
          "Happy New Year, Mom and Dad. Thank you for twelve more months of picking up the phone. I'd like a lot of time with you in the next twelve.",
        ],
        [
          'Your grandmother',
          'Dear Grandma, may the new year bring you good health, easy days and plenty of visitors. I love you very much.',
        ],
        ['Your sister', "New year, same sister. I wouldn't change a thing."],
        [
          'Your grown children',
          "We've loved watching you run your own lives this year. Go after whatever you want in the next one, and remember that you can always call home. Happy New Year!",
        ],
        [
          'Your in-laws',
          'Thank you for all your kindness over the past year. Wishing you both a happy and healthy new one.',
        ],
        [
          'A cousin you see only at holidays',
          "Happy New Year, cuz! Wild idea: this year we see each other on a day that isn't a holiday.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Tell the story of your year in a detail or two that nobody else would know. You don't need grand promises. If you'll be apart, agree beforehand on a time to call, so neither of you spends midnight listening to it ring.",
      messages: [
        ['Across the room at midnight', "Look up. I'm on my way over for that kiss."],
        [
          'In a card',
          "When I go back over this year, the parts I want to keep are mostly small, and you're in nearly all of them. More of the same, please. Happy New Year, my love.",
        ],
        [
          'Your first New Year together',
          'This is the first year that will have you in it from day one. I like it already.',
        ],
        [
          'After a hard year together',
          "That was a hard one, and you stayed beside me through all of it. I don't know what's coming next, but I know who I want with me. I love you.",
        ],
        [
          'Apart at midnight',
          'I owe you one midnight kiss, with interest. Happy New Year, darling.',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "New Year is an excuse to write to a friend who's gone quiet, with no need to explain the gap. Thank the host of the party the next day. Be kind to a friend who stayed home, and don't tell them what they missed.",
      messages: [
        [
          'Your closest friend',
          "Happy New Year! You heard every version of every problem I had this year, and you're somehow still answering my calls. I love you for it.",
        ],
        [
          'The friend who hosted the party',
          'What a way to start a year! Thank you for having us. Do you need another pair of hands for the cleanup?',
        ],
        [
          'A friend you lost touch with',
          "Happy New Year! I don't want another whole year to go by without talking to you. How have you been?",
        ],
        ['A friend who stayed in', 'Happy New Year to the best-rested person I know.'],
        [
          'A friend who had a big year',
          "You packed about five years into that one. It was a joy to watch. Here's to enjoying what you've built!",
        ],
        [
          'Friends with a new baby',
          "Happy New Year to the only people I know who are up at midnight every night. You've got a whole year of firsts ahead!",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: 'A line or two at the top of your first email back in January is all it takes. Thank them for something specific from last year, and leave resolutions out of it.',
      messages: [
        [
          'The first email back in January',
          'Happy New Year! I hope you had a good break and that your inbox was merciful.',
        ],
        [
          'Your team',
          "Welcome back, everyone, and happy New Year. Thank you for how you pulled together last year. There's no group I'd rather start this one with.",
        ],
        [
          'A client',
          'Thank you for your confidence in us over the past year. We wish you and your colleagues every success in the new one.',
        ],
        [
          'A coworker in another country',
          'Happy New Year from our office to yours! Thanks for all the calls you took at odd hours for our sake.',
        ],
        [
          'Your manager',
          "Happy New Year. I learned a great deal from you last year, and I'm looking forward to what's next.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: "Send your message at their midnight, even if that's your afternoon. A student abroad or someone deployed may appreciate a small thing from home. Plan the call for New Year's Day, when you'll both be able to hear.",
      messages: [
        [
          'Family already in the new year',
          "Greetings from last year! We'll be along in a few hours. Love to every one of you.",
        ],
        [
          'A child studying abroad',
          "Happy New Year, sweetheart. It takes courage to begin a year so far from home, and we admire you for it. Call tomorrow, once you've slept.",
        ],
        [
          'A friend who moved away this year',
          'Your leaving was my least favorite thing about this year. May the next one make that new place feel like home, guest bed and all.',
        ],
        [
          'Someone deployed overseas',
          "A new calendar means we're that much closer to having you home. Stay safe. Happy New Year, with love from all of us.",
        ],
        [
          'A grandparent far away',
          "Happy New Year! I wish I could give you a hug today. When's a good time to call? I'd love to hear your voice.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The first New Year after a death, a divorce or a hard diagnosis can feel like being hurried along. Don't promise that next year will be better. Make invitations easy to decline, and check in again once the holidays are over.

        If someone has just died, start with our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'The first New Year after a loss',
          "It must be so hard to begin a year without them. Nobody expects you to leave them behind in the old one. I'm thinking of you tonight.",
        ],
        [
          'After a hard year',
          "I saw some of what this year took from you, and I'm sorry. You'll have me in the next one, whatever it's like.",
        ],
        [
          "An invitation that's easy to turn down",
          "If you'd like company on New Year's Eve, I can come by. We can ignore the countdown altogether. It's fine to say no, or nothing.",
        ],
        [
          'Someone alone at midnight',
          "I'm up, and my phone is on. Call if you'd like someone with you when the year turns.",
        ],
        [
          'After the holidays are over',
          "Everyone's gone back to their routines, and I know it isn't that simple for you. How are you doing this week?",
        ],
      ],
    },
    {
      kind: 'signup',
      heading: 'Carry the people on your list into the new year',
      subtext:
        'Save the birthdays and anniversaries of everyone you wrote to this New Year. Tivalune emails you the day before each one, with a message ready to edit and send.',
      source: 'new_year_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (_day, _next, [eve]) => {
      // Counts forward from the Eve instead of using the first argument, because early in January
      // that argument is still the New Year that has just begun. With January 1, 2027, as the
      // current day and December 31, 2027, as the next Eve, this gives January 1, 2028, the day
      // that really follows the Eve named in the question. Using the first argument would pair an
      // Eve with a New Year's Day twelve months before it. The same reasoning is behind eve.year +
      // 1 in the answer, which gives 2028 here, and the day-off note is also chosen for this later
      // date, so all three sentences describe the same holiday.
      const newYearsDay = addDays(eve.date, 1);
      return {
        q: `When is New Year's Eve ${eve.year}?`,
        a: sentences(
          `New Year's Eve is always December 31, and the next one is ${longDate(eve.date)}.`,
          `New Year's Day ${eve.year + 1} is on ${longDate(newYearsDay)}, and is a federal holiday in the United States.`,
          dayOffNote(newYearsDay),
        ),
      };
    },
    {
      q: 'What do you write in a New Year card?',
      a: 'A moment from the old year, a wish for the new one and a next step. For example: "I keep thinking about our day at the lake. I hope the new job is everything you want. Come see us in the spring."',
    },
    {
      q: 'Is it too late to send a card in January?',
      a: "No. A New Year card is on time through the first week of January, and it's welcome after that, too. It's also a good answer to a holiday card from someone you forgot.",
    },
    {
      q: "What do you text at midnight on New Year's Eve?",
      a: 'Something short and personal, sent at their midnight. The new year reaches the Line Islands in the Pacific first and American Samoa about a day later, so check the time where they are.',
    },
    {
      q: 'Should I mention resolutions?',
      a: 'Only your own, and only if you want to. Asking about theirs, or suggesting one, can sound like criticism.',
    },
    {
      q: 'What do you say to someone who is grieving at New Year?',
      a: "Say that you know the night may be hard, and name the person they miss. Don't talk about fresh starts or promise a better year. Offer company, and write again later in January.",
    },
    {
      q: "Is Lunar New Year the same as New Year's Day?",
      a: 'No. Chinese New Year follows a lunisolar calendar and falls between January 21 and February 20. Nowruz, the Persian new year, comes at the March equinox, and Rosh Hashanah, the Jewish new year, in September or early October.',
    },
  ],
} satisfies Page;
