/*
 * Builds the Hanukkah greetings page, where the dates move every year and sometimes meet
 * Christmas, New Year's Day or a Friday. A few pure helpers turn a dated occurrence into
 * sentences, and the page object either passes them along as callbacks or calls them from its own.
 * One helper decides how an occurrence relates to Christmas, and both the note under each date
 * table and the interfaith paragraph rely on its answer, so they can't disagree. Dates are handled
 * as year-month-day strings throughout, which lets plain text comparison put them in order. The
 * remaining copy is fixed text grouped by recipient.
 */
import { weekdayOf } from '#rules/civilDate.ts';
import type { HolidayOccurrence } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, SIGNUP_SUBTEXT, sentences } from '../wording.ts';

/**
 * Shared by the page's path, its breadcrumb and the message-count lookup in the hero stats. The
 * count is read once, when the module loads, so its key must match this string exactly.
 */
const path = '/hanukkah';

/**
 * The date is the evening of the first candle, not the first full day, and the end is the day
 * whose nightfall closes the holiday. For 2024 that means 2024-12-25 and 2025-01-02, so the end
 * can fall in the year after the one named in the sentence. The hero takes this function as its
 * date callback and the first FAQ answer calls it directly, which keeps the wording the same in
 * both. Any further arguments a caller passes are ignored.
 */
const dateSentence = ({ year, date, end }: HolidayOccurrence) =>
  `Hanukkah ${year} begins at sundown on ${longDate(date)}, when the first candle is lit, and ends at nightfall on ${longDate(end)}.`;

/**
 * Returns 'eve' when the first candle falls on December 24, 'day' when December 25 lies anywhere
 * from the first evening to the last day, and undefined otherwise. An occurrence without an end
 * counts as a single day. The comparisons are on text, which follows calendar order only because
 * the strings are zero-padded with the year first. That also covers a span running into January:
 * "2025-01-02" sorts after "2024-12-25".
 */
function christmasIn({ year, date, end = date }: HolidayOccurrence) {
  // This test has to come first. A holiday starting on December 24 also contains December 25, so
  // with the order reversed 2027, which runs from 2027-12-24 to 2028-01-01, would come back as
  // 'day' and the Christmas Eve wording would never be used.
  if (date === `${year}-12-24`) return 'eve';
  // Both ends are inclusive, so a first candle on Christmas Day itself counts, as in 2024. In
  // 2022, from 2022-12-18 to 2022-12-26, both halves hold and the answer is 'day'. In 2025, from
  // 2025-12-14 to 2025-12-22, the second half fails because the 25th comes after the end, and the
  // answer is undefined.
  return date <= `${year}-12-25` && `${year}-12-25` <= end ? 'day' : undefined;
}

/**
 * Writes the note under one year's date table, mentioning only coincidences that apply to that
 * year. In 2026 the first evening is Friday, December 4, so the note is the Shabbat sentence
 * alone. In 2025 the holiday starts on a Sunday and misses both Christmas and New Year's Day, so
 * there is nothing to mention.
 */
function cardNote(day: HolidayOccurrence) {
  // Worked out once because two of the parts below test it. Since it holds a single value, the
  // Christmas Eve sentence and the Christmas Day sentence can't both appear.
  const christmas = christmasIn(day);
  // Weekday 5 is Friday here. It matters because Shabbat begins that same evening and the menorah
  // has to be lit before it. The check looks at the first evening only; later Fridays, which every
  // eight-night span contains or borders on, are covered by the general text in the block.
  const friday = weekdayOf(day.date) === 5;
  // A part that doesn't apply is passed as false or undefined instead of text, so this relies on
  // sentences to leave such values out. The Friday remark is folded into the Christmas Eve
  // sentence when both are true, so the same night isn't described twice. For 2027 the parts are
  // "The first candle is lit on Christmas Eve, a Friday, before Shabbat begins." and "The last day
  // is New Year's Day." The optional call on end gives undefined when an occurrence has none.
  return sentences(
    christmas === 'eve'
      ? `The first candle is lit on Christmas Eve${friday ? ', a Friday, before Shabbat begins' : ''}.`
      : friday && 'The first night is a Friday, so the first candle is lit before Shabbat begins.',
    christmas === 'day' && 'Christmas Day falls during Hanukkah.',
    day.end?.endsWith('-01-01') && "The last day is New Year's Day.",
  );
}

/**
 * Supplies the one changing sentence in the interfaith block, whose body is a list mixing fixed
 * strings with this function. The paragraph break after it belongs to the string that follows, so
 * the closing links still start a new paragraph when this returns nothing to say. Only two
 * occurrences are considered, and a Christmas overlap further ahead is not mentioned.
 */
function christmasSentence(current: HolidayOccurrence, next?: HolidayOccurrence) {
  // The order of the array gives the current occurrence priority when both overlap Christmas. The
  // next one may be absent, so it is checked before christmasIn destructures it, which would throw
  // on undefined. The day inside the callback is its own parameter and hides the constant being
  // assigned. With 2026 as current and 2027 as next, the first gives undefined and the second
  // 'eve', so 2027 is chosen.
  const day = [current, next].find((day) => day && christmasIn(day));
  // Neither year touches Christmas, as with 2025 followed by 2026. Returning an empty string keeps
  // the result a string in every case, so it can sit between the other pieces of the body.
  if (!day) return '';
  // The search above accepts only occurrences with a result, so anything other than 'eve' must be
  // 'day' and two branches are enough. If christmasIn ever gains a third result, this choice needs
  // another branch. The year comes from the occurrence that matched, so the sentence may name next
  // year, as in "In 2027, Hanukkah begins at sundown on Christmas Eve".
  return christmasIn(day) === 'eve'
    ? `In ${day.year}, Hanukkah begins at sundown on Christmas Eve, so the first candle and Christmas Eve fall on the same night.`
    : `In ${day.year}, Christmas Day falls during the eight days of Hanukkah.`;
}

/**
 * The range is wider at both ends than on the Halloween page. The nightly texts are the ones
 * nearest the lower limit: "Two candles, and twice the love. Chag sameach!" is the shortest at 46
 * characters.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * The foreign phrases are grouped by language tag: Hebrew, Yiddish in Latin letters, and Ladino.
 * Each is spelled exactly as in the greetings block, so a change of spelling should be made in
 * both places. The jump target "#card" must match a block id. The nightly texts are in order from
 * first to eighth, and several state a number of candles, so they can't be shuffled. In the FAQ
 * only the first entry is a callback, and it drops the sentence about the following year when no
 * next occurrence is given.
 */
export default {
  path,
  crumbs: [{ label: 'Hanukkah Messages', to: path }],
  holiday: 'hanukkah',
  foreign: {
    he: ['חג שמח', 'חנוכה שמח', 'חג אורים שמח'],
    'yi-Latn': ['A freilichen Chanukah'],
    lad: ['Hanuka alegre'],
  },
  hero: {
    h1: 'Hanukkah Messages for All Eight Nights',
    lead: "With eight nights, you don't have to fit everything into one message. A few short ones will do. They're grouped here by who they're for, from close family to colleagues. Copy one and replace its detail with one of your own.",
    date: dateSentence,
    countdown: { name: 'Hanukkah', today: 'Happy Hanukkah' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, family, your partner, friends, coworkers and clients, someone far away, someone grieving, interfaith families, and a short text for each night.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Hanukkah?',
      body: `
        Hanukkah remembers the rededication of the Temple in Jerusalem and lasts eight nights. It begins on the 25th of Kislev in the Hebrew calendar, so its everyday date changes each year.

        Each night starts at sundown. Families light one more candle every evening until all eight are burning, using a ninth, the shamash, to light the others. On Friday the menorah is lit a little before sunset, ahead of the Shabbat candles. Hanukkah isn't a day off, so many people light after work.`,
      // Each year gets its own table, unlike Halloween's single list, because a year here needs
      // two rows, one for the sundown start and one for the nightfall end, plus a note that can
      // differ from year to year. The tables keep the order of the days passed in, and an empty
      // list gives no tables.
      dates: (days) =>
        days.map((day) => ({
          heading: `Hanukkah ${day.year}`,
          rows: [
            { label: 'Begins at sundown', date: day.date },
            { label: 'Ends at nightfall', date: day.end },
          ],
          note: cardNote(day),
        })),
    },
    {
      id: 'greetings',
      heading: 'Hanukkah greetings people use',
      body: `
        The English greeting suits everyone. The others are good to know if your friend uses them.

        - **Happy Hanukkah** is right in any setting.
        - **Chag sameach** (חג שמח) is Hebrew for "happy holiday." Say "khahg sah-MAY-akh," with the ch of Bach. The holiday's name goes in the middle: Chag Hanukkah sameach.
        - **Hanukkah sameach** (חנוכה שמח) is Hebrew for "happy Hanukkah."
        - **Chag urim sameach** (חג אורים שמח) means "happy Festival of Lights."
        - **A freilichen Chanukah** is Yiddish, and **Hanuka alegre** is Ladino, the language of many Sephardic families. Both wish a joyful Hanukkah.

        Hanukkah and Chanukah are both correct. Greetings fit from about a week before the first night through the eighth day, but not after.`,
    },
    {
      id: 'card',
      heading: 'What to write in a Hanukkah card',
      body: `
        Three lines will fill a card nicely.

        1. **A greeting they would use.** Spell it the way they do.
        2. **One detail from your own life.** A night you spent with them, or something you're thankful to them for.
        3. **A line about the nights ahead.** Wish them light, rest or good company.

        Mail it in time to arrive before the first candle. If you send Christmas cards, send a separate Hanukkah card to the people who light candles.`,
      messages: [
        [
          'A family who invited you to light candles',
          "Thank you for making room for us around your menorah. It's an honor to be included. Wishing your family eight nights of light and gladness.",
        ],
        [
          'Neighbors with a menorah in the window',
          'We love counting the candles in your window on our way home. Happy Hanukkah!',
        ],
        [
          "A friend who doesn't celebrate",
          "It's Hanukkah at our house, when we give thanks for miracles large and small. Your friendship is on my list. Sending a little of our light your way.",
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: 'Remember one particular night: who lit, who sang, who won the dreidel game. Grandparents like a card in your own handwriting. For a child, tuck a short note in with the gelt or a small gift.',
      messages: [
        [
          'Your grandparents',
          'Dear Bubbe and Zayde, whenever I sing the blessings, I hear them in your voices. Thank you for handing them down to us. A freilichen Chanukah, with all my love.',
        ],
        [
          'Your parents',
          'Happy Hanukkah, Mom and Dad. I remember very few of the presents and everything about standing at the menorah with you.',
        ],
        [
          'A child, with the gelt',
          "Here's some gelt for someone very sweet. May every spin land on gimel!",
        ],
        [
          'A brother or sister',
          "Happy Hanukkah! I'm pretty sure it's my turn to hold the shamash.",
        ],
        [
          "A grandchild's first Hanukkah",
          "Happy first Hanukkah, little one. This year all you have to do is look at the lights. We'll be looking at you.",
        ],
        [
          'In-laws who host the whole family',
          'Thank you for gathering us all again, and for a house that will smell of latkes for a week on our account. Chag sameach to you both.',
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Try a small note each night instead of one big card, or write about one moment from your year together. If you're apart, light the candles together on a call.",
      messages: [
        [
          'The first Hanukkah in your own home',
          'Our own window, our own menorah, our own wax to scrape off the sill. Happy first Hanukkah at home, my love.',
        ],
        [
          'A note for each night',
          "You're getting eight reasons I love you, one per candle. Here's tonight's: I can be completely myself with you.",
        ],
        [
          'Spending Hanukkah apart',
          "The blessings sound thin with only my voice. I can't wait to have you back beside me.",
        ],
        [
          'After a hard year',
          "There were times this year when I didn't think we had enough to keep going. Somehow it lasted. Thank you for staying close, and happy Hanukkah.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "With friends, Hanukkah often means a party: latkes, jelly doughnuts, a game of dreidel and everyone's menorahs lit at once. Offer the host a hand, and thank them the next day with a detail you enjoyed. For a friend you rarely see, a text on any night is plenty.",
      messages: [
        [
          'Before a latke party',
          "Can't wait for the party! Do you need someone to grate potatoes? My knuckles are at your service.",
        ],
        [
          "Thanking the party's host",
          'What a night! All those candles burning together were a beautiful sight. Thank you for standing over the stove so the rest of us could have fun.',
        ],
        [
          'A close friend',
          'You brighten the darkest part of the year, and the other parts, too. Happy Hanukkah!',
        ],
        [
          "A friend you haven't seen in a while",
          "I got the menorah down and started thinking about people I miss. You came up first. Happy Hanukkah! What's new with you?",
        ],
        [
          'A friend with a new baby',
          "Mazel tov and happy Hanukkah! If anyone knows about running for eight days on one day's fuel, it's you.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: "Be short and sincere. If you're a manager, let people leave early to be home for the candles. Don't make a Jewish colleague the office's spokesperson for the holiday. Say Happy Hanukkah to clients you know celebrate, and send a season's greeting to the rest.",
      messages: [
        ['A coworker', 'Happy Hanukkah! Enjoy the evenings with your people this week.'],
        [
          'A manager writing to the staff',
          "Happy Hanukkah to everyone who celebrates. If you'd like to head out early to light candles, please do. We'll keep late meetings off the calendar.",
        ],
        [
          'A client',
          'With appreciation for our work together this year, we wish you and your family a joyous Hanukkah.',
        ],
        [
          'A note that includes everyone',
          'Hanukkah begins this week. Chag sameach to those lighting candles, and a warm, restful December to the whole team.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: "Light together on a video call. Across time zones, each of you can light at your own sundown while the other watches. If they don't have a menorah where they are, send a small one with candles a week early.",
      messages: [
        [
          'Lighting together on a video call',
          "Shall we light together tonight? Prop your phone up by the menorah, and we'll sing half a second apart.",
        ],
        [
          'A student away at school',
          'Happy Hanukkah, sweetheart! Put the books down for half an hour and go find some candles and company. We miss you every one of these nights.',
        ],
        [
          'Family in another time zone',
          "Your candles and ours are lit hours apart, so this family's Hanukkah lasts a little longer than most. Love to you all.",
        ],
        [
          'Someone away for work',
          'Wherever work has you this week, may you find a little light at the end of the day. Happy Hanukkah, and safe travels home.',
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The first Hanukkah after a death brings the absence back eight evenings in a row. Name the person, share a memory, and never tell anyone to cheer up. The customary words are "May their memory be a blessing." You can offer to light candles together, as long as it's easy to decline.

        For more words after a loss, see our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'The first Hanukkah without a parent',
          "I'm thinking of you as you light the candles without your mom for the first time. May her memory be a blessing.",
        ],
        [
          'An offer to light candles together',
          "If there's a night this week when you don't want to light alone, I can be there. If you'd rather be by yourself, I understand completely.",
        ],
        [
          'The empty chair',
          "Someone very dear is missing from your table this Hanukkah. I miss them, too, and I'd be glad to talk about them anytime.",
        ],
        [
          'A hard Hanukkah for another reason',
          "I know Hanukkah has come at a painful time. Do as much or as little of it as you can manage. You're loved either way.",
        ],
      ],
    },
    {
      id: 'interfaith',
      heading: 'For an interfaith family',
      body: [
        'Many families celebrate both Hanukkah and Christmas. Greet each person with their own holiday, and let them tell you about their customs. If your in-laws are Jewish, thank them for including you instead of explaining Hanukkah to them. Treat the two as separate holidays, even in a year when they fall together.',
        christmasSentence,
        '\n\nWriting to a list that mixes traditions? See our [holiday card messages](/holiday-messages) and [Christmas messages](/christmas-messages).',
      ],
      messages: [
        [
          'Jewish in-laws, from the partner who married in',
          "Thank you for handing me a candle as if I'd always been there. I've come to love these nights with you. Happy Hanukkah!",
        ],
        [
          'Christian in-laws who make room for Hanukkah',
          'It means a great deal to me that there is a place for the menorah in your home. Thank you, and a very merry Christmas to you both.',
        ],
        [
          'A couple who celebrate both',
          'Happy Hanukkah and merry Christmas to you two! May your home be bright all month long.',
        ],
        [
          'A first candle on Christmas Eve',
          "First candle and Christmas Eve on the same night! Whichever one is yours, I'm happy we get to spend the evening as one family.",
        ],
        [
          'A grandparent learning the blessings',
          "You learned the blessings so you could say them with the kids. They'll always remember that, and so will I.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for each night',
      body: "Here's one for each of the eight nights, for a friend, a sibling or the family group chat. Send just the first, or a different one every evening.",
      messages: [
        ['The first night', 'First candle tonight. Happy Hanukkah to you and yours!'],
        ['The second night', 'Two candles, and twice the love. Chag sameach!'],
        ['The third night', 'Night three. Time to declare yourself: applesauce or sour cream?'],
        ['The fourth night', 'Halfway there, and the window is starting to glow.'],
        ['The fifth night', 'Five lit, three to go. Thinking of you tonight.'],
        ['The sixth night', 'Wishing you a quiet half hour by six little flames.'],
        [
          'The seventh night',
          'Seventh night! This is your reminder to count the candles left in the box.',
        ],
        [
          'The eighth night',
          'All eight are burning. May their light stay with you through the winter.',
        ],
      ],
      note: 'For the rest of the season, there are [holiday card messages](/holiday-messages), [Christmas messages](/christmas-messages) and [New Year messages](/new-year-messages). The [holiday calendar](/holiday-calendar) has the dates.',
    },
    {
      kind: 'signup',
      heading: 'Keep the birthdays of the people you light candles with',
      subtext: SIGNUP_SUBTEXT,
      source: 'hanukkah_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Hanukkah ${day.year}?`,
      a: sentences(
        dateSentence(day),
        next && `The next Hanukkah begins at sundown on ${longDate(next.date)}.`,
        'The date moves every year because Hanukkah follows the Hebrew calendar.',
      ),
    }),
    {
      q: 'What do you say to someone on Hanukkah?',
      a: 'Happy Hanukkah is always right. In Hebrew you can say Chag sameach, Hanukkah sameach or Chag urim sameach. If you know which one they use, say that.',
    },
    {
      q: "Can I say Happy Hanukkah if I'm not Jewish?",
      a: "Yes, in any setting. Say it in the week before the first night or during the eight days, but not once they're over.",
    },
    {
      q: 'Is it Hanukkah or Chanukah?',
      a: "Both. They're two ways of writing one Hebrew word whose first sound has no English letter. Spell it the way the person you're writing to does.",
    },
    {
      q: 'Is Hanukkah a major Jewish holiday?',
      a: "In religious terms it's a minor one, next to Rosh Hashanah, Yom Kippur or Passover. It carries great cultural weight, though, and has a story and customs all its own.",
    },
    {
      q: 'What do you write to someone who is grieving during Hanukkah?',
      a: 'Name the person who died and add the customary words, "May their memory be a blessing." If you live nearby, offer to light candles together one night.',
    },
    {
      q: 'When should I send a Hanukkah message?',
      a: 'On any of the eight nights, ideally before sundown. For someone who keeps Shabbat, write earlier on Friday or wait until Shabbat ends on Saturday night.',
    },
  ],
} satisfies Page;
