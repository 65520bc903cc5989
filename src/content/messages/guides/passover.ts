/*
 * Supplies the content of the Passover page: the hero, the dated cards, the greetings, sample
 * messages grouped by recipient or occasion, and the questions with answers. Much of it is fixed
 * text, while the parts that change with the year are functions that take holiday occurrences and
 * return sentences or table rows when the page's consumer calls them. One overlap check against
 * Easter feeds both the note on each dated card and a sentence in the interfaith section, so the
 * two can't disagree about a given year. The character limits are exported beside the page as a
 * separate value and play no part in building its text.
 */
import { weekdayOf } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { type HolidayOccurrence, holidayInYear } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, SIGNUP_SUBTEXT, sentences } from '../wording.ts';

/**
 * Shared by the page's own path, its breadcrumb link and the lookup in pageCounts that puts a
 * number in the hero's stats line. Using one constant keeps the three in step when the address
 * changes, but pageCounts needs an entry under the new key as well, because a missing one would
 * print "undefined messages". Declared with const, it keeps the literal type '/passover' rather
 * than widening to string, so the compiler can check it as a key.
 */
const path = '/passover';

/** Easter Sunday's month and day, if it falls within this Passover. */
function easterDuring({ year, date, end = date }: HolidayOccurrence) {
  // Looks up Easter under the same year number as the Passover occurrence. That is enough because
  // Passover falls in spring, so its whole range sits inside one calendar year and no neighboring
  // year has to be tried. The optional chaining turns a lookup with no result into undefined,
  // which the next line treats the same way as an Easter that lies outside the holiday.
  const easter = holidayInYear('easter', year)?.date;
  // Both ends count. With date April 12 and end April 20, an Easter on April 20 is still during
  // Passover, while for April 22 to April 30 an Easter on March 31 fails the first comparison and
  // gives undefined. If the occurrence has no end, the parameter default makes the range the
  // single day in date. The comparisons need date values that sort chronologically under <=. The
  // returned text is built with 'monthDay', so callers that need the year must add it themselves.
  return easter && date <= easter && easter <= end ? formatDateKey(easter, 'monthDay') : undefined;
}

/**
 * Builds the note under one year's dated card from two independent facts: whether the first Seder
 * falls on a Friday, and whether Easter overlaps. It looks at its own occurrence and no other,
 * unlike easterSentence, which may move on to the following year. The note can leave out the year
 * because the card's heading already carries it.
 */
function cardNote(day: HolidayOccurrence) {
  // Kept in a variable because the value does two jobs below: it decides whether the Easter
  // sentence appears, and it is the day printed inside that sentence.
  const easter = easterDuring(day);
  // Each argument is either a finished sentence or a falsy value, false for the weekday test and
  // undefined for Easter, so sentences has to go on accepting both. The weekday is tested on date,
  // the evening the holiday begins, and not on the first full day after it. For a Passover that
  // begins on Friday, April 15, 2022 and ends on April 23, with Easter on April 17, both sentences
  // are passed, Shabbat first. In a year that meets neither condition, no text is passed at all.
  return sentences(
    weekdayOf(day.date) === 5 &&
      'Passover begins on a Friday evening, so the first Seder night is also Shabbat.',
    easter && `Easter Sunday, ${easter}, falls during Passover.`,
  );
}

/**
 * Sits in the interfaith section's body array as a function reference, between two fixed strings,
 * so it is called with the occurrences when the body is put together. The second parameter is
 * optional because there may be no following occurrence to offer. The sentence names its year,
 * since the surrounding paragraph is undated and the answer may be about either occurrence.
 */
function easterSentence(current: HolidayOccurrence, next?: HolidayOccurrence) {
  // The array order sets the priority: find stops at the first match, so the current Passover wins
  // even when the next one overlaps Easter too. The day && test is needed because next may be
  // undefined, and easterDuring destructures its argument, which would throw on undefined. Suppose
  // current is 2027, April 21 to 29 with Easter on March 28, and next is 2028, April 10 to 18 with
  // Easter on April 16: the first fails, so the 2028 occurrence is chosen.
  const day = [current, next].find((day) => day && easterDuring(day));
  // The second call to easterDuring repeats the check that find has just passed for this same
  // occurrence, so it yields a day here and not undefined. For a 2026 Passover from April 1 to
  // April 9 with Easter on April 5, the sentence names 2026 and April 5. When neither occurrence
  // overlaps, the result is an empty string rather than undefined, so the function returns a
  // string in both cases and the paragraph around it must read well without this sentence.
  return day ? `In ${day.year}, Easter Sunday falls on ${easterDuring(day)}, during Passover.` : '';
}

/**
 * These limits are a named export, apart from the default one, and nothing else in this module
 * reads them, so changing a number leaves the page's text as it is. For scale, "Still humming Chad
 * Gadya. Happy Passover!" is 41 characters long, which lies between the two limits.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * Several entries must be edited together. The hero's jump link '#card' needs a block whose id is
 * 'card', and the stats line lists the message sections by hand in block order, although its
 * number comes from pageCounts while the module loads. The phrases under foreign are spelled
 * exactly as in the greetings block. Each message is a pair: who or what it is for, then the text
 * to copy. In the first question, next may be undefined, which drops the sentence about the
 * following Passover. The satisfies check at the end validates the shape without widening the
 * inferred types.
 */
export default {
  path,
  crumbs: [{ label: 'Passover Messages', to: path }],
  holiday: 'passover',
  foreign: {
    he: ['חג פסח שמח', 'חג שמח', 'חג כשר ושמח', 'מועדים לשמחה'],
    'yi-Latn': ['A zissen Pesach', 'Gut yontif', 'A gutn moed'],
    lad: ['Pesah alegre'],
  },
  hero: {
    h1: 'Passover Wishes and Messages, from the First Seder to the Last Day',
    lead: "Passover centers on the Seder table, where the story of the Exodus is told in the same order every year. These messages are for the people at that table and for those who can't come, from longtime hosts to colleagues who are away for the first days. Copy one and change a detail to make it yours.",
    // The date field is the evening of the first Seder, so the days of the holiday are counted
    // from the day after it. With date April 12, the seventh day is April 19 (israelEnd) and the
    // eighth is April 20 (end). The words "a day earlier" are fixed text, so they hold as long as
    // israelEnd is one day before end. Unlike easterDuring, this function has no fallback for end,
    // so a Passover occurrence should carry both closing dates.
    date: ({ year, date, end, israelEnd }) =>
      `Passover ${year} begins at sundown on ${longDate(date)}, the night of the first Seder. It ends at nightfall on ${longDate(end)} outside Israel, and a day earlier, on ${longDate(israelEnd)}, in Israel and for many Reform Jews.`,
    countdown: { name: 'Passover', today: 'Chag Pesach Sameach' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, the Seder host, family, your partner, friends, coworkers and clients, someone far away, someone grieving, interfaith families, and short texts for the week.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Passover?',
      body: `
        Passover remembers the Exodus from slavery in Egypt. It begins on the 15th of Nisan in the Hebrew calendar, so it moves between March and April. It starts at sundown with the first Seder, and outside Israel most families hold a second Seder the next night.

        It lasts seven days in Israel and for many Reform Jews everywhere. Elsewhere it lasts eight: the first two and the last two are full holidays, and the days between are called chol hamoed. In Israel the full holidays are the first and the seventh day. Our dates follow the Hebrew calendar, as public calendar websites list it.`,
      // Returns one card per occurrence in the order received, and an empty array for an empty
      // list. The rows run in calendar order: for a Passover beginning on April 12, they are April
      // 12, April 13, April 19 and April 20, so the seven-day ending comes before the eight-day
      // one. Dates are passed on as raw values rather than through longDate, which leaves their
      // formatting to the code that draws the rows. The note is worked out separately for each
      // card, so one year can mention Easter or Shabbat while its neighbor doesn't.
      dates: (days) =>
        days.map((day) => ({
          heading: `Passover ${day.year}`,
          rows: [
            { label: 'Begins at sundown, the first Seder', date: day.date },
            { label: 'The second Seder, outside Israel', date: day.secondSeder },
            {
              label: 'Ends at nightfall in Israel and for many Reform Jews (seven days)',
              date: day.israelEnd,
            },
            { label: 'Ends at nightfall outside Israel (eight days)', date: day.end },
          ],
          note: cardNote(day),
        })),
    },
    {
      id: 'greetings',
      heading: 'Passover greetings people use',
      body: `
        The English greeting suits anyone. The Hebrew or Yiddish one they use themselves is even better.

        - **Happy Passover** is right for friends, coworkers and clients alike.
        - **Chag Pesach sameach** (חג פסח שמח) is Hebrew for "happy Passover." Say "khahg PEH-sakh sah-MAY-akh."
        - **Chag sameach** (חג שמח) means "happy holiday."
        - **Chag kasher v'sameach** (חג כשר ושמח) wishes a kosher and happy holiday. Say "khahg kah-SHEHR veh-sah-MAY-akh." The longer form is Chag Pesach kasher v'sameach.
        - **A zissen Pesach** is Yiddish for "a sweet Passover."
        - **Gut yontif** is Yiddish for "good holiday."
        - **Pesah alegre** is "happy Passover" in Ladino, the language of many Sephardic families.
        - **Moadim l'simcha** (מועדים לשמחה), "times for joy," is for the middle days. Many Ashkenazi Jews say **A gutn moed**.

        Greetings fit the week or two before Passover and every day of it. No one expects perfect pronunciation.`,
    },
    {
      id: 'card',
      heading: 'What to write in a Passover card',
      body: `
        A good card has three short parts.

        1. **The greeting the family uses.** Passover or Pesach, in English, Hebrew or Yiddish.
        2. **One detail from a real Seder.** A song, a question, the place where the afikoman turned up.
        3. **A wish for the week.** Rest is a welcome one after all the preparing.

        Mail it in time to arrive before the first Seder. Don't send anything baked with it, since many families keep no leavened food in the house all week.`,
      messages: [
        [
          'A family who hosts you every year',
          "When I picture a Seder, it's your table I see. Thank you for keeping a place for me year after year. Chag Pesach sameach to all of you.",
        ],
        [
          'Neighbors who keep Passover',
          'Wishing you a joyful Passover and a peaceful week. If you run short of chairs, come borrow ours.',
        ],
        [
          "From a friend who isn't Jewish",
          "Happy Passover! I know how much these nights mean to your family, and I'd love to hear about them afterward.",
        ],
        [
          'Your grandfather',
          'Dear Grandpa, the Haggadah says to tell the story to your children. You told it so well that your grandchildren know it by heart. A zissen Pesach, with love.',
        ],
      ],
    },
    {
      id: 'host',
      heading: 'For the Seder host',
      body: `
        Your host has cleared the house of leavened food, cooked for a crowd, prepared the Seder plate, found enough Haggadahs and led a long evening in its fixed order. Thank them the next day, or after the holiday if they're offline, and name one moment.

        Flowers or fresh fruit make a good gift. Bring wine only if it's kosher for Passover, and nothing home-baked. If you can't come, say so early and kindly. A first-time host mostly needs to hear that it doesn't have to be perfect.`,
      messages: [
        [
          'Thanks after the first Seder',
          'If you had only invited us, dayenu. But you also cooked for days and got everyone singing. Thank you for a beautiful Seder.',
        ],
        [
          'Accepting an invitation',
          "Yes, I'd love to come to your Seder! Tell me what I can bring that works in your kitchen.",
        ],
        [
          'Declining kindly',
          "Thank you so much for asking me. I can't make it this year, and I wanted to tell you in time to offer the seat to someone else. Have a wonderful Seder.",
        ],
        [
          'Someone hosting for the first time',
          "Something will spill and someone will lose the page. That's how you'll know it's a real Seder. You're going to be great.",
        ],
        [
          'A host who has led it for decades',
          'You have led us out of Egypt more times than we can count, and never left anyone behind. With gratitude for all those years, chag sameach.',
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: "Write about one Seder you remember. If a younger relative is taking over from an older one, both deserve a word. Grandparents tend to keep cards, so send a handwritten one when you can't be at their table.",
      messages: [
        [
          'Your grandmother',
          'Happy Passover, Grandma. No one else will ever make it feel like Pesach the way you do.',
        ],
        [
          'Your parents',
          "Mom and Dad, thank you for raising us at a table where questions were welcome. I didn't know then how much work those nights took, or how much of them I would carry with me. Chag sameach.",
        ],
        [
          'A child asking the Four Questions',
          "You have the most important job tonight! Take a big breath and go slowly. If you get stuck, we'll all sing with you.",
        ],
        [
          'A brother or sister',
          'Happy Passover from the wise child. You can work out which one that makes you.',
        ],
        [
          'A relative taking over the Seder',
          "Thank you for taking on the Seder. Keep the parts you love and make the rest your own. It's in good hands.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Write about the two of you: your first Seder together, the Haggadah you chose, the hosting you shared. Reassure a partner who's new to Passover. If you're each at your own family's table, write before sundown on the first night, since many observant families put their phones away once the holiday begins.",
      messages: [
        [
          'The first Seder at home together',
          "Tonight we start finding out what our own Seder sounds like. There's no one I'd rather make traditions with.",
        ],
        [
          'A partner new to Passover',
          "You don't need to know the songs or when to lean. Having you next to me is why this night is different. One tip: go easy on the horseradish.",
        ],
        [
          'Apart on the first night',
          'A quick I love you before sundown. Next year at the same table.',
        ],
        [
          'At the end of the week',
          "We made it through a week of matzah and we're still in love. Thank you for everything you did to make it a holiday.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Send a text before the first Seder, or a card that gets there ahead of it. Answer an invitation quickly, and say thanks with a detail. Don't guess what a friend keeps, because customs differ. Persian and Afghan Jewish families swat each other with green onions during Dayenu, and Moroccan and Algerian Jewish families hold a Mimouna after the last day.",
      messages: [
        ['A close friend', "Happy Passover to the friend I'd pick for forty years in the desert."],
        [
          "A friend whose Seder you'll miss",
          "I'm sorry to be missing your Seder. Sing an extra verse for me, and tell me who finds the afikoman.",
        ],
        [
          'A friend whose family hosts Mimouna',
          'Happy Mimouna! May your door stay open late, the mufletas keep coming and the year bring you good fortune.',
        ],
        [
          'A friend with Persian family traditions',
          'Chag sameach! May your green onion be swift during Dayenu and your relatives slow.',
        ],
        [
          'Checking in after the first Seder',
          'How was the Seder? And what time did you finally get to eat?',
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: `
        Outside Israel, the first two and the last two days are full holidays. Observant Jews keep them much like Shabbat, often without a phone or a computer. In Israel it's the first and the seventh day. If you're a manager, approve time off early, move meetings and expect no replies.

        You can't tell what someone observes from a name or a face, and a Jewish colleague isn't the office's guide to the holiday. Check before you order lunch for the team that week. For clients you know celebrate, a short Happy Passover is right.`,
      messages: [
        [
          "A coworker who's observing",
          "Happy Passover! If there's anything I can cover while you're out, send it my way before you go.",
        ],
        [
          'A manager writing to the staff',
          "Passover begins next week. If you're observing, let me know which days you need, and we'll plan around them. No one is expected to check messages during the holiday.",
        ],
        [
          'A coworker back after the first days',
          'Welcome back! I hope the Seders were wonderful. Let me know when you want a quick catch-up.',
        ],
        [
          'A client',
          'Our best wishes to you and your family for a happy and meaningful Passover. We look forward to speaking after the holiday.',
        ],
        [
          'A note that includes everyone',
          'Chag sameach to everyone celebrating Passover, and thank you to those filling in for them this week.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'Set up a video call before the holiday begins, so relatives who stay offline can say goodbye before sundown. Mail cards early enough for the first night. A student or someone away for work may love a box with matzah, a Haggadah and a note. If a friend has nowhere to go, invite them to your own Seder.',
      messages: [
        [
          'A student away at college',
          "We'll miss your voice at the Seder. Wherever you end up tonight, they're getting a wonderful guest. Happy Passover, honey!",
        ],
        [
          'Parents in another time zone',
          "We'll be on different pages of the Haggadah tonight, but I'll be singing your tunes. Chag sameach, Mom and Dad. I wish I were there.",
        ],
        [
          'A friend spending Passover alone',
          "Do you have a Seder to go to? There's a seat at ours if you can get here, and if you can't, let's talk before the holiday starts.",
        ],
        [
          'Someone working far from home',
          'A box of matzah and a borrowed table still make a Seder. Happy Passover from everyone who misses you here.',
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The order of the Seder never changes, so the family knows exactly where a voice is missing. Name the person, share a memory, and never tell anyone to enjoy the holiday anyway. After the name, it's customary to say "of blessed memory" or "may their memory be a blessing."

        Yizkor, the memorial prayer, is said at the end of Passover. Send your message before those last days begin. You'll find more in our [condolence messages](/condolence-messages) and [thinking of you messages](/thinking-of-you-messages).`,
      messages: [
        [
          'The first Seder without a parent',
          "The first Seder without your dad is a lot to face. I'll be holding you in my heart from the first cup to the last. May his memory be a blessing.",
        ],
        [
          'An empty chair at the Seder',
          "I know whose voice you'll be listening for tonight. I'm so sorry they aren't there.",
        ],
        [
          'Before Yizkor',
          "Yizkor is coming, and I wanted you to know that I remember them, too. If you'd like company on the way there, I'd be honored.",
        ],
        [
          'A hard Passover for another reason',
          "This isn't the Passover you would have chosen. Please don't worry about doing it all, or about answering. I'm with you.",
        ],
      ],
    },
    {
      id: 'interfaith',
      heading: 'For an interfaith family',
      body: [
        `
        Some families celebrate both Passover and Easter, in one home or on two sides of the family. Greet each person with their own holiday. If you're a guest who isn't Jewish, ask the hosts what to expect and follow along in the Haggadah. One with a translation and a transliteration lets everyone read a part. Thank Jewish in-laws for including you instead of explaining their holiday to them.

        Passover has its own story, the Exodus, and stands on its own beside Easter, even in a year when the two fall together.`,
        easterSentence,
        '\n\nWriting to someone who celebrates Easter? See our [Easter messages](/easter).',
      ],
      messages: [
        [
          'Jewish in-laws, from the partner who married in',
          'Thank you for giving me a part to read, and for your patience with my Hebrew. I feel at home at your Seder. Happy Passover!',
        ],
        [
          'Christian in-laws who come to the Seder',
          "Having you at our Seder means more than I've told you. Thank you for joining in so wholeheartedly. We wish you a very happy Easter, too.",
        ],
        [
          'A couple who celebrate both',
          'Happy Passover and happy Easter! Between the afikoman and the eggs, may you find everything you hid.',
        ],
        [
          'A friend who hosted an interfaith Seder',
          'You explained just enough and made every question welcome. No one at that table felt like an outsider. Thank you.',
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Passover',
      body: 'These cover the week from the first Seder to the last day, for a friend, a sibling or the family group chat. If someone keeps the first days without a phone, write before sundown on the first night. The rest suit friends who are online during the holiday, or the middle days.',
      messages: [
        ['Before the first Seder', 'Chag Pesach sameach! Have a beautiful Seder tonight.'],
        ['After the first Seder', 'Still humming Chad Gadya. Happy Passover!'],
        ['The second Seder', 'Same story, second night, just as good. Enjoy!'],
        ['In Yiddish', 'A zissen Pesach to you and the whole mishpocha!'],
        ['A friend keeping Passover', "Chag kasher v'sameach to you and your family."],
        ['The middle of the week', "Moadim l'simcha! How are you holding up on matzah?"],
        ['Before the last days', 'Wishing you a restful end to Passover. Gut yontif!'],
        [
          'The family group chat',
          'Happy Passover, all! Next year in Jerusalem, or at least in one dining room.',
        ],
      ],
      note: "The [holiday calendar](/holiday-calendar) has the year's other dates, and we have [Hanukkah messages](/hanukkah) for the winter.",
    },
    {
      kind: 'signup',
      heading: 'Remember the birthdays of the people at your Seder table',
      subtext: SIGNUP_SUBTEXT,
      source: 'passover_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Passover ${day.year}?`,
      a: sentences(
        `Passover ${day.year} begins at sundown on ${longDate(day.date)}, with the first Seder that evening. Outside Israel it lasts eight days, with a second Seder on ${longDate(day.secondSeder)}, and ends at nightfall on ${longDate(day.end)}. In Israel, and for many Reform Jews, it lasts seven days and ends at nightfall on ${longDate(day.israelEnd)}.`,
        next && `The next Passover begins at sundown on ${longDate(next.date)}.`,
        'Passover starts on the 15th of Nisan in the Hebrew calendar, so its date moves every year.',
      ),
    }),
    {
      q: 'What do you say to someone on Passover?',
      a: "Happy Passover suits everyone. In Hebrew there's Chag Pesach sameach, Chag sameach and Chag kasher v'sameach; in Yiddish, A zissen Pesach and Gut yontif; in Ladino, Pesah alegre. On the middle days, people say Moadim l'simcha. Use the one they use.",
    },
    {
      q: "Can I say Happy Passover if I'm not Jewish?",
      a: 'Yes, in the week or two before the holiday or during it. You can also wish them a good Seder, or ask afterward how it went.',
    },
    {
      q: 'Why is Passover seven days for some and eight for others?',
      a: "It's seven days in Israel. Communities far from Jerusalem once added a day, because news of the new month took time to reach them, and the custom stayed. The Reform movement dropped the extra day.",
    },
    {
      q: 'What is a Seder?',
      a: "The meal and home service of the first night, held after sundown. Everyone follows the Haggadah, the youngest asks the Four Questions, and there are four cups of wine, a hidden piece of matzah called the afikoman and a door opened for Elijah. Outside Israel there's a second Seder the next night.",
    },
    {
      q: 'What should I bring to a Seder?',
      a: "Flowers, fresh fruit or wine marked kosher for Passover. Don't bring anything home-baked or made with flour. Households differ, so ask your host.",
    },
    {
      q: 'When should I send a Passover message?',
      a: 'Before sundown on the first night. Outside Israel, many observant Jews keep the first two and the last two days without phones or computers. On the middle days, many are back at work and reading messages.',
    },
    {
      q: 'What do you write to someone who is grieving at Passover?',
      a: `Name the person and share a memory of them at the Seder. Don't tell anyone to enjoy the holiday anyway. The customary words are "May their memory be a blessing." Yizkor, the memorial prayer, comes in the last days, so a short note before they begin is a kindness.`,
    },
  ],
} satisfies Page;
