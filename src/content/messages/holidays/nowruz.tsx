/*
 * Holds the wording of the Nowruz greetings page as one object checked against Page: head tags,
 * hero, message groups, guide sections and FAQ. Text that never changes is a plain string, while
 * text that depends on the calendar is a function, which gets a holiday occurrence and picks the
 * year or dates it needs. beginsSameDay settles one question for the key dates, the "when" section
 * and the first FAQ answer, namely whether Iran's new year shares the day of the equinox, so those
 * places can't disagree. Two components defined at the bottom are placed among the sections by
 * reference; KeyDates looks up its own occurrence and Greetings needs none.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { Part } from '../../../components/public/Part.tsx';
import { GuideText, InlineText } from '../../../components/public/text/GuideText.tsx';
import { FirstDateBlock } from '../../../components/signup/PageFirstDateForm.tsx';
import { equinoxTimes, timeInZone } from '../../../utils/dates/equinoxTimes.ts';
import {
  type HolidayOccurrence,
  nextHolidayOccurrence,
} from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * One constant feeds the count lookup, the page's own path and the breadcrumb link, so the three
 * can't drift apart. Being a const, it has the literal type '/nowruz' rather than string, which
 * lets TypeScript check it as a key of pageCounts. Annotating it as string would lose that check.
 */
const path = '/nowruz';
/**
 * Read once, when the module loads, and then baked into the page title, the social and Twitter
 * titles and the hero's lead. It doesn't depend on the date, so it needs no callback and can be
 * used in plain template strings as well as inside functions. Write new copy that mentions the
 * number of messages with this constant, not with a typed figure, or the texts will contradict
 * each other as messages are added.
 */
const count = pageCounts[path];

/** In Iran the year begins with the day of the equinox only when that comes before noon. */
const beginsSameDay = ({ date, farvardin1 }: HolidayOccurrence) => date === farvardin1;

/**
 * The lower bound is exactly the length of the shortest message in the filter groups: with a
 * four-digit year, "Happy 1404!" has 5 letters, a space, 4 digits and an exclamation mark, which
 * makes 11. Raising min would put that message below the range, and so would shortening its
 * template by even one character.
 */
export const plan: Plan = {
  characters: { min: 11, max: 190 },
};

/**
 * Using satisfies checks the object against Page but keeps its own inferred types. The entries in
 * blocks take several forms: components, objects with their content inline, and bare strings such
 * as 'faq' that only mark a place. Messages differ by location, too: in the filter groups each is
 * a text or a function of the occurrence, while in the guide sections each is a pair, the
 * situation first and the message second. The first FAQ entry is a function that also takes the
 * following occurrence; without one, filter(Boolean) drops that sentence before the join, so no
 * gap is left.
 */
export default {
  path,
  holiday: 'nowruz',
  foreign: {
    fa: ['نوروز مبارک', 'عید شما مبارک', 'سال نو مبارک', 'نوروز پیروز', 'صد سال به این سال‌ها'],
    ku: ['Newroz pîroz be'],
    az: ['Novruz bayramınız mübarək'],
  },
  head: {
    // A function, because the year comes from the occurrence while the count is already known at
    // load. With a count of 80 and the year 2026 it gives "80 Happy Nowruz Messages & Wishes 2026
    // | Persian New Year Greetings". A year typed into the string would go stale after the
    // holiday.
    title: ({ year }) =>
      `${count} Happy Nowruz Messages & Wishes ${year} | Persian New Year Greetings`,
    // Needs both calendars. The Persian year is the one that begins at this Nowruz, not the one
    // that ends: the spring of 2026 opens 1405, so the text reads "for 2026 (1405)". Both numbers
    // come from the same occurrence and so move on together; don't work out one from the other
    // here.
    description: ({ year, persianYear }) =>
      `Beautiful Nowruz messages, wishes & greetings for ${year} (${persianYear}). Find a Happy Nowruz message for family, friends & loved ones. Sal-e No Mobarak!`,
    // One comma-separated string, not an array. Only a single term carries the year, but that is
    // enough to make the whole value a function. The spelling variants, such as norooz and navruz,
    // are listed on purpose beside nowruz, since the name is written differently from one
    // community to another. New terms need a comma and a space on both sides, and the last one has
    // no comma after it.
    keywords: ({ year }) =>
      `nowruz messages, happy nowruz, nowruz mobarak, persian new year, nowruz wishes, sal-e no mobarak, nowruz ${year}, norooz, navruz, nowruz greetings, haft-sin, chaharshanbe suri, persian new year messages, nowruz card messages`,
    // The parentheses around the braces are required: without them the arrow function would read
    // the braces as a function body instead of an object to return. Both levels close over the
    // same year, so the general title and the Twitter title always name the same one. The Twitter
    // variant leaves out the site name, and its description is a fixed string because it mentions
    // neither year.
    social: ({ year, persianYear }) => ({
      title: `${count} Happy Nowruz Messages & Wishes ${year} | Tivalune`,
      description: `Beautiful Nowruz messages & wishes for Persian New Year ${year} (${persianYear}). Traditional, funny, inspirational greetings for family, friends & coworkers.`,
      twitter: {
        title: `${count} Happy Nowruz Messages & Wishes ${year}`,
        description: 'Find a Nowruz greeting for everyone on your list. Sal-e No Mobarak!',
      },
    }),
  },
  crumbs: [{ label: 'Nowruz Messages', to: path }],
  hero: {
    // Only the heading changes with the occurrence, so only it is a function; the lead below is a
    // template evaluated once at load, which works because the count is constant. Anything here
    // that starts to mention a year or a date has to become a function as well. The {n} in the
    // jump label is different again: it sits in an ordinary string without a dollar sign, so
    // nothing in this module replaces it, and it must stay literally as written for whatever fills
    // it in.
    h1: ({ year }) => `Happy Nowruz Messages & Wishes ${year}`,
    lead: `${count} Nowruz messages for family, friends, coworkers & loved ones, each with a Copy button.`,
    note: 'You may know it as Norooz, Navroz, Newroz or Novruz. Persians, Kurds, Afghans, Azerbaijanis, Parsis and many others celebrate it, in families of every faith.',
    countdown: { name: 'Nowruz', today: 'Nowruz Mobarak' },
    jump: { label: 'Browse {n} messages ↓' },
  },
  filter: {
    mode: 'filter',
    anchor: 'nowruz-message-list',
    counts: 'all',
    indexFrom: 0,
    intro: {
      heading: 'Nowruz messages & wishes',
      text: 'Pick a category and copy the message you like. Further down, there are more for your elders, for someone far away and for someone who is grieving.',
    },
    groups: [
      {
        label: 'Traditional',
        messages: [
          'Nowruz Mobarak, and may your haft-sin be beautiful and your new year full of blessings.',
          'Eid-e Shoma Mobarak. Please accept my respectful wishes for the health and prosperity of your family.',
          'Sal-e No Mobarak! May this year bring you as much joy as you bring to the people around you.',
          'Nowruz Pirooz! I wish you a year of good news, from the first day of spring to the last day of winter.',
          ({ persianYear }) =>
            `Happy Nowruz! May ${persianYear} be a kind year to you, with good health and plenty of reasons to celebrate.`,
          'Nowruz Mobarak to you and your family! May spring bring you whatever you wished for at the haft-sin.',
        ],
      },
      {
        label: 'For family',
        messages: [
          "Happy Nowruz to my wonderful family! It isn't a new year until we're all talking at the same time.",
          "Mom and Dad, Nowruz Mobarak! Thank you for every haft-sin you've ever set for us. I love you.",
          'Happy Nowruz to my brothers and sisters, my partners in every spring cleaning we ever tried to get out of!',
          'Dear Grandma and Grandpa, Eid-e Shoma Mobarak. May you be granted a long life, good health and many more springs among us.',
          'Wishing the whole family, near and far, a joyful Nowruz and a year of health and happiness.',
        ],
      },
      {
        label: 'For friends',
        messages: [
          'Happy Nowruz, my friend! Let this be the year when we finally see each other more often.',
          ({ persianYear }) =>
            `Happy ${persianYear}! You were one of the best things about last year. I'm told we're supposed to start fresh and clear everything out. I'm keeping you.`,
          'With warm wishes to a valued friend for a happy Nowruz and a prosperous year.',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Nowruz Mobarak, azizam. Every year is better with you in it.',
          "Happy Nowruz, eshgham! I couldn't think of a wish this year. I already have you.",
          'When the year turns, I want to be holding your hand. Sal-e No Mobarak, joonam.',
          'To my beloved at Nowruz: may every spring of my life find me at your side.',
          'Eidet Mobarak, azizam, with all my love for the new year.',
        ],
      },
      {
        label: 'For coworkers',
        messages: [
          'Wishing you and your family a wonderful Nowruz!',
          "Nowruz Mobarak! I really enjoy working with you, and I'm wishing you a happy and healthy new year.",
          "Happy Nowruz to everyone on the team who's celebrating! Thank you for a good year. Enjoy the holiday. Here's to the next one!",
          'Please accept my best wishes for Nowruz and for a successful and prosperous year.',
        ],
      },
      {
        label: 'Lighthearted',
        messages: [
          'Happy Nowruz to everyone who starts the haft-sin ten minutes before the new year and wonders whether socks count as an S!',
          "Happy Nowruz! My house has never been this clean, so I'm not letting anyone in. We can wave through the window.",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          'Happy Nowruz! However long the winter was, spring came anyway. I hope yours is a beautiful one.',
          'May the new year lift whatever has weighed on you and renew your hope as spring renews the earth.',
          'The sabzeh on your table started as a handful of dry seeds. Give your plans a little time, too. Happy Nowruz!',
          'For three thousand years people have greeted this day with hope, and it is an honor to greet it with you.',
          'Everything starts over today. I hope this is the year your biggest wish comes true. Nowruz Mobarak!',
          'When the year turns, millions of people make a wish at the same moment. One of mine is for you. Happy Nowruz!',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Nowruz Mobarak, my dear!',
          'Happy Nowruz! Sending you a big hug.',
          ({ persianYear }) => `Happy ${persianYear}!`,
          'Sal-e No Mobarak, with lots of love!',
          'Eid-e Shoma Mobarak!',
          'Happy new day, happy new year!',
        ],
      },
    ],
  },
  blocks: [
    KeyDates,
    {
      id: 'when',
      heading: 'When is Nowruz?',
      // Gets a single occurrence, while dates below gets a list. It first prepares two fragments,
      // the clock time and the end of the noon sentence, and then drops them into the prose. Both
      // are written to fit the middle of a sentence, so their spaces and punctuation belong to the
      // sentence around them: change the wording in one place and read the whole sentence again
      // for both outcomes of beginsSameDay.
      body: (day) => {
        // The fragment brings its own leading space, because the sentence has none between "comes"
        // and the placeholder; adding one there would double it. The zone has to be Tehran, since
        // the noon rule is judged by the clock there. An equinox at 09:01 UTC is 12:31 in Tehran,
        // so it counts as after noon even though it is still morning in UTC.
        const time = day.equinox && ` at ${timeInZone(day.equinox, 'Asia/Tehran')}`;
        // Both branches continue "in Tehran," and end with their own full stop, so the template
        // adds none. The choice rests on comparing two dates, not on the clock time computed
        // above, which means the occurrence has to be consistent: an equinox at 12:31 Tehran time
        // needs a farvardin1 one day after date. With a date of March 20 and a farvardin1 of March
        // 21, the second branch is taken and spells out March 21; if both were March 20, the first
        // would say "that same day" and name no date.
        const begins = beginsSameDay(day)
          ? `before noon, so the year ${day.persianYear} begins that same day.`
          : `after noon, so the year ${day.persianYear} begins the next day, ${formatDateKey(day.farvardin1, 'long')}.`;
        // Three paragraphs, kept apart by blank lines inside the template, so the line breaks are
        // part of the content. Only the middle one changes with the occurrence. The others, and
        // the March 20 and March 21 given for Kurdish families and Parsis, are fixed text: those
        // customs follow a set calendar day and not the moment of the equinox, so they shouldn't
        // be replaced with day.date.
        return `
          Nowruz doesn't start at midnight. It starts at the exact moment of the March equinox, when spring begins in the northern half of the world. That moment is called sal tahvil, the turning of the year. It comes at a different time each year, so depending on the year and on where you live, the day is March 19, 20 or 21.

          In Iran, noon decides: when the equinox comes before noon in Tehran, the year starts on that day, and otherwise on the next. In ${day.year} the equinox comes${time} in Tehran, ${begins} Kurdish families light their fires on the evening of March 20, and many Parsis keep March 21 every year.

          The holiday begins with Chaharshanbe Suri, on the Tuesday evening before the last Wednesday of the old year, and ends with Sizdah Bedar, on the thirteenth day of the new one. The times on this page come from the US Naval Observatory, rounded to the minute.`;
      },
      // Builds one table per occurrence, and an empty list gives no tables. The conditional spread
      // decides the number of rows: three when the equinox and 1 Farvardin share a day, because
      // one label then covers both, and four when they don't. With March 20 and March 21, for
      // instance, each date gets its own row. The rows run in calendar order, so a new one belongs
      // at its place in time. Dates are passed on as they are, not formatted as in the prose. The
      // note asks beginsSameDay again, so its explanation matches the rows above it.
      dates: (days) =>
        days.map((day) => ({
          heading: `Nowruz ${day.year} (the year ${day.persianYear})`,
          rows: [
            { label: 'Chaharshanbe Suri, Tuesday evening', date: day.chaharshanbeSuri },
            ...(beginsSameDay(day)
              ? [
                  {
                    label: `The equinox, and 1 Farvardin ${day.persianYear} in Iran`,
                    date: day.date,
                  },
                ]
              : [
                  { label: 'The equinox, when the year turns', date: day.date },
                  {
                    label: `1 Farvardin ${day.persianYear}, the new year in Iran`,
                    date: day.farvardin1,
                  },
                ]),
            { label: 'Sizdah Bedar, the thirteenth day', date: day.sizdahBedar },
          ],
          note: `${equinoxTimes(day.equinox ?? '')} ${
            beginsSameDay(day)
              ? `That's before noon in Tehran, so in Iran the year ${day.persianYear} begins the same day.`
              : `That's after noon in Tehran, so in Iran the year ${day.persianYear} begins the next day.`
          }`,
        })),
    },
    Greetings,
    'messages',
    FirstDateBlock,
    {
      id: 'card',
      heading: 'What to write in a Nowruz card',
      body: `
        Three things make a card personal:

        1. **Their own greeting.** Use the one the family says at home, if you know it.
        2. **One thing that's true of them.** Their cooking, their stories, the way they filled your plate.
        3. **A wish for the coming year.** Good health is always a good one.

        Cards are sent a few days before the equinox or brought along on a visit. If you're visiting, bring flowers or something sweet, too.`,
      messages: [
        [
          'A family that has you over every Nowruz',
          'Nowruz Mobarak to you all. Please accept my gratitude for the hospitality you show me each year, and my wishes for your health and happiness.',
        ],
        [
          'Neighbors who celebrate',
          'Your neighbors wish you and your family a happy Nowruz and a peaceful, healthy new year.',
        ],
        [
          "A friend who celebrates, when you don't",
          "Happy Nowruz! I didn't grow up with this holiday. Knowing you has made me look forward to it anyway. Thank you for sharing it with me. Have a wonderful one!",
        ],
        [
          'A note with eidi',
          "Eidet Mobarak! Here's a little something for the new year. Spend it on something fun, and don't let your parents put it in the bank.",
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: `
        The first days of the year are for visits, called eid didani. The young go to see their elders first, and the elders give them eidi, usually crisp new bills.

        In a message to an elder, use the polite greeting and promise a visit, or a call close to the moment when the year turns.`,
      messages: [
        [
          'Your parents, as the year turns',
          'Sal-e No Mobarak, Mom and Dad, and may this year bring you health, peace and every happiness.',
        ],
        [
          'A grandparent, before the first-day visit',
          'Eid-e Shoma Mobarak. I look forward to paying my respects on the first day of the year, and I wish you long life and good health.',
        ],
        [
          'An aunt or uncle you visit every year',
          'Nowruz Mobarak to the house where every new year really begins for me!',
        ],
        [
          'A brother or sister',
          'Happy Nowruz! Remember how we used to count our eidi together? I still think you got more. I love you.',
        ],
        [
          'Your in-laws',
          "Eid-e Shoma Mobarak! Thank you for welcoming me so warmly. I'm very happy to start another year as part of your family.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "The best moment to say it is sal tahvil, when the year turns, with the two of you at the haft-sin. If you're apart, call each other for that minute. And if your partner is new to Nowruz, thank them for learning all of this for you.",
      messages: [
        [
          'Waiting for the year to turn together',
          'I want to start every year like this, sitting next to you and watching the clock. Nowruz Mobarak, my love.',
        ],
        [
          'Your first haft-sin together',
          "Here's to our first haft-sin, azizam, and to a hundred more springs together.",
        ],
        [
          'A partner who is new to Nowruz',
          "You didn't grow up with Nowruz, but you've taken it to heart because it matters to me. Thank you for that. Happy new year, my love!",
        ],
        [
          'Spending Nowruz apart',
          'The year turns at the same moment for both of us, wherever we are. Call me just before. I want yours to be the first voice I hear. Nowruz Mobarak!',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Send a text on the day, or come by during the thirteen days that follow. Use the greeting of your friend's own tradition if you know it. And don't guess from a name or a birthplace whether someone celebrates. Just ask.",
      messages: [
        [
          "After Nowruz with a friend's family",
          "Thank you for including me in your family's Nowruz. It was an honor to be your guest, and I wish you all a prosperous year.",
        ],
        ['A Kurdish friend', 'Newroz pîroz be, and a happy spring to you and your family!'],
        [
          'A Parsi friend',
          'Navroz Mubarak to you and yours, with every good wish for health, happiness and prosperity.',
        ],
        [
          'An Afghan friend',
          'Nawroz Mubarak, my friend! May this year be kind to you and to everyone you love, wherever they are.',
        ],
        [
          'A friend you have lost touch with',
          "Happy Nowruz! I know it's been a while. This is the season for getting back in touch, so here I am. I'd love to hear how you are.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: 'In Iran the holidays last for thirteen days, and several other countries have days off around March 21. A colleague may want to be at home when the year turns, even on a workday. A short greeting is all it takes, and in a note to a mixed team, the first day of spring includes everyone.',
      messages: [
        [
          'A coworker who celebrates',
          'Happy Nowruz to a great coworker, and best wishes for the year ahead!',
        ],
        [
          'A manager, to the staff',
          "Happy Nowruz to everyone who's celebrating! If you'd like time off to be with your family, just let me know. I wish you all a healthy new year.",
        ],
        [
          'A client who is away for Nowruz',
          'We extend our warmest wishes for Nowruz to you and your family, and look forward to continuing our work together after the holiday.',
        ],
        [
          'A team note for everyone',
          "It's the first day of spring, and for some of us it's the new year, too. Happy Nowruz to everyone who celebrates, and a happy spring to us all!",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'Many families celebrate across several countries. The year turns for all of them at the same instant, which is often the middle of the night for someone. Stay up for it, and call. If you have time, send a small package with nuts, sweets or a few new bills.',
      messages: [
        [
          'Parents in another country',
          "Nowruz Mobarak, Mom and Dad! I miss you most at this time of year. Everything I know about this holiday came from you. When the year turns, I'll be thinking of home.",
        ],
        [
          'Joining the turn of the year by video',
          "Save me a spot by the haft-sin, even if it's just the place where you prop up the phone!",
        ],
        [
          'A student far from home',
          'Though you are far from home this Nowruz, you are close to our hearts, and we wish you every success in your studies.',
        ],
        [
          'A friend who has just moved abroad',
          'Wishing you a happy first Nowruz in your new country and a year that makes it feel like home.',
        ],
        [
          'When the news from home is hard',
          "I know it's hard to celebrate this year. I'm thinking of you and your family, and I hope for better days soon. I'm here if you'd like to talk.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        In the first year after a death, many families don't celebrate. Relatives and friends still come, but quietly, and they wish the family good health and a long life.

        So leave out the festive wishes. Say the name of the person who died, and offer a short visit. Our [condolence messages](/condolence-messages) can help you find the words.`,
      messages: [
        [
          'The first Nowruz after a death',
          'Please accept my deepest sympathy at this first Nowruz since your loss. May you and your family have health and long life.',
        ],
        [
          'Asking to visit quietly',
          "I'd like to come and sit with you for a little while this week, if that's all right. Please don't prepare anything. Just tell me which day is best.",
        ],
        [
          'Remembering someone at the haft-sin',
          'As we gather at the haft-sin this year, we remember the one who is missing and hold your family in our hearts.',
        ],
        [
          'A friend grieving far from family',
          "It must be so hard to be far from your family right now. I'd be glad to keep you company. We can talk or not. It's also fine to say no.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Nowruz',
      body: 'These are short enough for the minute when the year turns, or for the family chat. Copy one as it is, or add a name.',
      messages: [
        ['The simplest one', 'Happy Nowruz! I wish you a wonderful new year.'],
        ['Right as the year turns', 'Sal-e No Mobarak, from the very first minute of it!'],
        ['For an elder', 'Eid-e Shoma Mobarak! I wish you good health and a long life.'],
        [
          'For the family group chat',
          'Nowruz Mobarak, everyone! Whose haft-sin is the best this year? Photos, please.',
        ],
        ['On Chaharshanbe Suri', 'Wishing you a warm, bright and safe Chaharshanbe Suri!'],
        [
          'On Sizdah Bedar',
          "Happy Sizdah Bedar! Don't forget to tie a knot in the grass and make a wish.",
        ],
        [
          'Late, during the thirteen days',
          "Nowruz Mobarak! It's still the holidays, so I'm not late. I hope your year has started well.",
        ],
      ],
      note: 'Spring has other holidays, too. There are [Ramadan and Eid messages](/ramadan), [Holi messages](/holi) and [Passover messages](/passover), and all the dates are in our [holiday calendar](/holiday-calendar).',
    },
    {
      kind: 'cards',
      heading: 'Nowruz traditions & celebrations',
      intro:
        'The customs begin weeks before the new year and go on until its thirteenth day. Every family keeps them a little differently.',
      filter: ['All traditions', 'Easy', 'Medium'],
      items: [
        {
          title: 'Set Up the Haft-Sin Table',
          text: 'Seven things whose Persian names begin with the letter sin. Families add a mirror, candles, painted eggs, goldfish, and a holy book or a book of poems.',
          tag: 'Medium',
        },
        {
          title: 'Chaharshanbe Suri (Fire Festival)',
          text: 'On the evening before the last Wednesday of the year, people jump over small bonfires and say "zardi-ye man az to, sorkhi-ye to az man": my paleness to you, your glow to me.',
          tag: 'Easy',
        },
        {
          title: 'Spring Cleaning (Khaneh Tekani)',
          text: 'Literally "shaking the house." The whole home is cleaned before Nowruz, and everyone gets something new to wear.',
          tag: 'Medium',
        },
        {
          title: 'Cook Sabzi Polo ba Mahi',
          text: 'Rice with herbs and fish is the dinner for Nowruz Eve. Many families serve it with kuku sabzi, an herb omelet, and pickled garlic.',
          tag: 'Medium',
        },
        {
          title: 'Grow Sabzeh (Sprouts)',
          text: 'Start wheat or lentils on a plate about two weeks ahead. On Sizdah Bedar the sprouts are thrown into running water.',
          tag: 'Easy',
        },
        {
          title: 'Visit Elders (Eid Didani)',
          text: 'The youngest visit the oldest first, and later the visits are returned. Elders give eidi to the children.',
          tag: 'Easy',
        },
        {
          title: 'Prepare Nowruz Sweets',
          text: 'Chickpea cookies, baklava, rice cookies and a bowl of ajil, mixed nuts and dried fruit, are set out for guests.',
          tag: 'Medium',
        },
        {
          title: 'Sizdah Bedar (Nature Day)',
          // The one card in this list whose text is a function, because its date moves. The
          // thirteenth day is counted from Iran's new year with that day as the first, so a year
          // that begins on March 21 reaches it on April 2, and one that begins on March 20 on
          // April 1. The date is read from the occurrence and not calculated here. The 'monthDay'
          // format keeps it short enough to sit in brackets in the middle of the sentence.
          text: ({ sizdahBedar }) =>
            `On the thirteenth day of the new year (${formatDateKey(sizdahBedar, 'monthDay')}), everyone goes outdoors for a picnic. Staying at home on that day is said to bring bad luck.`,
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'The Haft-Sin table: your guide',
      intro:
        'Haft-sin means "seven S\'s." These are the meanings most often given. Most tables also hold a mirror, candles and painted eggs. Many Afghan families make haft mewa instead, seven dried fruits and nuts in their own syrup, and in Azerbaijan there\'s a khoncha, a tray with sprouts, sweets and candles.',
      items: [
        { title: 'Sabzeh', text: 'Sprouts: rebirth and growth' },
        { title: 'Samanu', text: 'Sweet wheat pudding: strength and patience' },
        { title: 'Senjed', text: 'Dried oleaster fruit: love and wisdom' },
        { title: 'Sir', text: 'Garlic: health and protection' },
        { title: 'Sib', text: 'Apple: beauty and good health' },
        { title: 'Somaq', text: 'Sumac: the sunrise' },
        { title: 'Serkeh', text: 'Vinegar: patience and the wisdom of age' },
      ],
    },
    {
      kind: 'cards',
      heading: 'Understanding Nowruz',
      items: [
        {
          title: '3,000+ Years Old',
          text: 'That is how long people have celebrated it, according to the United Nations. UNESCO lists it as part of the intangible heritage of humanity.',
        },
        {
          title: 'Spring Equinox',
          text: 'Nowruz begins at the exact moment of the March equinox. Families wait for it together around the haft-sin.',
        },
        {
          title: '300+ Million People',
          text: 'It is celebrated in Iran, Afghanistan, Azerbaijan, Turkey, Iraq, India and Central Asia, and by families from there all over the world.',
        },
        {
          title: 'Renewal & Forgiveness',
          text: 'People clean their homes and settle their quarrels. Then they visit their elders, hand out eidi and hope for a good year.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/holi', 'Holi'],
        ['/ramadan', 'Ramadan & Eid'],
        ['/passover', 'Passover'],
        ['/easter', 'Easter'],
        ['/st-patricks-day', "St. Patrick's Day"],
        ['/womens-day', "Women's Day"],
        ['/mothers-day', "Mother's Day"],
        ['/fathers-day', "Father's Day"],
        ['/graduation', 'Graduation'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/anniversary-gifts', 'Anniversary Gifts'],
        ['/templates', 'Greeting Templates'],
      ],
    },
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Nowruz ${day.year}?`,
      a: [
        `Nowruz ${day.year} begins at the March equinox on ${formatDateKey(day.date, 'long')}.`,
        equinoxTimes(day.equinox ?? ''),
        beginsSameDay(day)
          ? `In Iran the year ${day.persianYear} begins that same day.`
          : `In Iran the year ${day.persianYear} begins on ${formatDateKey(day.farvardin1, 'long')}, because the equinox comes after noon Tehran time.`,
        `Chaharshanbe Suri, the fire festival, is on the evening of ${formatDateKey(day.chaharshanbeSuri, 'long')}, and Sizdah Bedar, the thirteenth day, is ${formatDateKey(day.sizdahBedar, 'long')}.`,
        next && `In ${next.year}, the equinox falls on ${formatDateKey(next.date, 'long')}.`,
      ]
        .filter(Boolean)
        .join(' '),
    }),
    {
      q: 'What does Nowruz Mobarak mean?',
      a: 'It means "blessed new day," because nowruz is Persian for "new day": نوروز مبارک. You will also hear Eid-e Shoma Mobarak (عید شما مبارک), "happy holiday to you," and Sal-e No Mobarak (سال نو مبارک), "happy new year."',
    },
    {
      q: 'How do you say Happy Nowruz in Farsi?',
      a: 'Say Nowruz Mobarak, نوروز مبارک. To elders and anyone you address formally, say Eid-e Shoma Mobarak, عید شما مبارک.',
    },
    {
      q: 'What is a good Nowruz wish in English?',
      a: '"Happy Nowruz! I wish you and your family a healthy and happy new year." The words "Happy Nowruz" suit everyone who celebrates, whatever their language or faith.',
    },
    {
      q: 'Is it Nowruz, Norooz or Navroz?',
      a: 'All of them are right. Nowruz and Norooz are spellings of the same Persian word. Parsis write Navroz, Kurds Newroz, Azerbaijanis Novruz, Uzbeks and Tajiks Navruz, and Kazakhs Nauryz. If you know how your friends spell it, do it their way.',
    },
    {
      q: 'What is the Haft-Sin table?',
      a: 'A table set for the new year with seven things whose Persian names begin with S: sprouts (sabzeh), wheat pudding (samanu), oleaster fruit (senjed), garlic (sir), an apple (sib), sumac (somaq) and vinegar (serkeh). Families add a mirror, candles, painted eggs and often a book of poems.',
    },
    {
      q: 'Who celebrates Nowruz?',
      a: 'More than 300 million people: in Iran, Afghanistan, Azerbaijan and Central Asia, in the Kurdish regions, among the Parsis of India and Pakistan, and in communities around the world.',
    },
    {
      q: 'Can anyone celebrate Nowruz?',
      a: "Yes. For most people it's a cultural holiday, and guests are very welcome. For Zoroastrians and Baha'is it's a holy day as well, so at their gatherings follow your hosts.",
    },
    {
      q: 'What do you say to someone who is grieving at Nowruz?',
      a: "Leave out the festive greetings. Tell them you're thinking of them, say the name of the person who died, and wish the family good health. A short, quiet visit is often welcome.",
    },
    {
      q: 'How long do the Nowruz holidays last?',
      a: 'Thirteen days in Iran, from the first day of the year until Sizdah Bedar. Schools are closed for all of them. In other countries people have between one day and several days off.',
    },
  ],
} satisfies Page;

/**
 * Listed in blocks well above this point, which works because function declarations are hoisted.
 * Rewritten as a const arrow function in the same place, it would not be initialized yet when the
 * default export is evaluated, and loading the module would throw. It takes no props, so unlike
 * the text callbacks it has to find the occurrence itself.
 */
function KeyDates() {
  // Looked up during rendering and not at module load, so each render asks again and can move on
  // to the following year once a holiday has passed. The name repeats the holiday field of the
  // page object by hand; if one changes, the other has to change with it.
  const day = nextHolidayOccurrence('nowruz');
  // Leaves out the whole box when there is no coming occurrence, rather than showing labels
  // without dates. The check has to stay ahead of the lines below, because beginsSameDay
  // destructures its argument and would throw on undefined. It also narrows the type, so the rest
  // of the function can read the fields directly.
  if (!day) return null;
  // Gives all four dates in the box the same 'weekday' format, where the prose elsewhere uses
  // 'long' or 'monthDay', so the style of the box is changed here and nowhere else. The optional
  // parameter means a field that the type allows to be absent is handed straight on to
  // formatDateKey without a check at each use.
  const on = (date?: string) => formatDateKey(date, 'weekday');
  // Empty when both dates are the same, so the box doesn't print one day twice. Otherwise it
  // starts with its own comma and space and follows directly after the equinox date: March 20 and
  // March 21 come out as the first date, then ", and", then the second date and "in Iran". The
  // template therefore has no space in front of it.
  const inIran = beginsSameDay(day) ? '' : `, and ${on(day.farvardin1)} in Iran`;
  // Everything goes to InlineText as one string inside a single paragraph, with the double
  // asterisks as bold markers and the middle dots separating the three events. The word "evening"
  // is written outside the formatted date because Chaharshanbe Suri is held on the Tuesday night
  // before the Wednesday it is named for, and the date alone would suggest a celebration that
  // lasts all day.
  return (
    <p className="rounded-card bg-moon-pale p-5 sm:p-6">
      <InlineText
        text={`**Chaharshanbe Suri:** ${on(day.chaharshanbeSuri)} evening, when people jump over bonfires to welcome the new year · **Nowruz:** ${on(day.date)}${inIran} · **Sizdah Bedar:** ${on(day.sizdahBedar)}`}
      />
    </p>
  );
}

/**
 * Also relies on hoisting to be usable in blocks above, so keep it a function declaration. Nothing
 * in it depends on the occurrence, which is why it neither looks one up nor can come back empty.
 * The five Persian phrases and the Kurdish and Azerbaijani ones repeat the entries under foreign
 * by hand; nothing links the two, so a corrected spelling has to be made in both.
 */
function Greetings() {
  // The way each text is quoted follows from its content. The introduction contains double quotes,
  // so it is a single-quoted string in braces; a double-quoted attribute would end at the first of
  // them. The two lists are template literals because each item needs its own line, starting with
  // a dash. The Parsi paragraph has only an apostrophe and fits in a plain attribute. In the
  // lists, keep the bold greeting first in its item, ahead of the explanation, so that a reader
  // can scan down the phrases.
  return (
    <Part id="greetings" heading="Nowruz greetings people use">
      <GuideText
        text={
          '"Happy Nowruz" suits everyone who celebrates. If you know the greeting that the family uses at home, say that one. It will make their day.'
        }
      />
      <h3 className="mt-8 mb-3 font-letter text-lg">How to say Happy Nowruz in Farsi</h3>
      <GuideText
        text={`
          - **Nowruz mobarak** (نوروز مبارک). The greeting you will hear the most. Nowruz means "new day," and mobarak means "blessed."
          - **Eid-e shoma mobarak** (عید شما مبارک). Happy holiday to you. This is the polite form, for elders, in-laws and anyone you address formally.
          - **Sal-e no mobarak** (سال نو مبارک). Happy New Year, word for word.
          - **Nowruz pirooz** (نوروز پیروز). A victorious Nowruz: you wish them a year that goes well.
          - **Sad sal be in sal-ha** (صد سال به این سال‌ها). A hundred more years like this one. Say it to an elder, or to the family that has you over.`}
      />
      <h3 className="mt-8 mb-3 font-letter text-lg">Navroz Mubarak: for Parsi friends</h3>
      <GuideText text="Parsis say **Navroz Mubarak**, or **Jamshedi Navroz Mubarak** after the legendary king who is said to have begun the festival. Many of them celebrate a second new year in August, by another calendar. Nowruz is a holy day for Zoroastrians, and for Baha'is, too." />
      <h3 className="mt-8 mb-3 font-letter text-lg">
        Kurdish, Azerbaijani, Afghan and Central Asian greetings
      </h3>
      <GuideText
        text={`
          - **Newroz pîroz be** is Kurdish. People light fires on the hills and dance around them.
          - **Novruz bayramınız mübarək** is Azerbaijani. The four Tuesdays before the day are celebrated as well, each for one element.
          - **Nawroz mubarak** is what Afghans say. They share haft mewa, made of seven dried fruits and nuts.
          - **Nauryz, Nooruz or Navruz:** in Kazakhstan, Kyrgyzstan, Uzbekistan, Tajikistan and Turkmenistan the name changes a little. In many places neighbors stir a big pot of sumalak, a sweet wheat pudding, all through the night.`}
      />
    </Part>
  );
}
