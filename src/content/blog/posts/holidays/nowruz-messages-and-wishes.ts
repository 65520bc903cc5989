/*
 * Builds a greetings article for the Persian New Year from one holiday lookup made while the
 * module loads. The occurrence supplies a Gregorian year, a day and an Iranian year, and each
 * becomes a phrase with a fallback that needs no date. The summary and the first section share
 * these phrases, so the listing and the page agree on when the holiday falls. `{count}` markers go
 * out unreplaced, to be filled in by the code that reads the exports.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextHolidayOccurrence } from '../../../../utils/dates/holidayDates.ts';
import type { Article, PostSummary } from '../../post.ts';

/**
 * This has to stand above the exports: their template literals are evaluated at once, and reading
 * a `const` before its declaration throws. The value is fixed for the life of the loaded module,
 * so a new year's dates appear only after the module is evaluated again.
 */
const nowruz = nextHolidayOccurrence('nowruz');
/**
 * Carries the Gregorian year, for example "Nowruz 2027", and not the Iranian one, which is kept
 * apart in `newYear`. It can start a sentence, as in "${name} arrives on", and it can end a title,
 * so both forms are bare names without an article or punctuation.
 */
const name = nowruz ? `Nowruz ${nowruz.year}` : 'Nowruz';
/**
 * Stands after "arrives on" in two places. The fallback also has to agree with the words "with the
 * March equinox" that come after it in the first section, and "the first day of spring" does so
 * without naming a date that may shift between years.
 */
const day = nowruz ? formatDateKey(nowruz.date, 'monthDay') : 'the first day of spring';
/**
 * The words "the year" are part of the value, because the two branches need different articles.
 * With a `persianYear` of 1405 the first section says "opens the year 1405 of the Iranian
 * calendar", and with no occurrence it says "opens a new year of the Iranian calendar". The same
 * phrase must also work after "to welcome" in the description.
 */
const newYear = nowruz ? `the year ${nowruz.persianYear}` : 'a new year';

/**
 * Title, description and excerpt are all template literals here, since each takes in a computed
 * phrase; changing one back to ordinary quotes would print `${name}` or `${newYear}` as written.
 * The excerpt holds double quotes around the greeting, which backticks allow without escaping.
 * `readTime` is a fixed string and does not follow the length of the sections.
 */
export const summary: PostSummary = {
  order: 19,
  title: `{count} Messages and Wishes for ${name}`,
  metaDescription: `{count} Nowruz messages to welcome ${newYear}, for elders, family, friends and coworkers, with Persian greetings and how to say them.`,
  excerpt: `${name} arrives on ${day}. Say "Nowruz Mobarak," wish them good health, and write to the oldest person on your list first.`,
  category: 'Holidays',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '8 min read',
};

/**
 * `foreign` uses a key for each language: `fa` for Persian, `ku` for Kurdish and `az` for
 * Azerbaijani. Its phrases recur in the sections character for character, so edit both together.
 * The last Persian phrase contains an invisible zero-width non-joiner, which retyping can easily
 * lose and which would then stop it from matching. Order and number matter in the text too: "The
 * last two carry the greeting in Persian script" holds only while those wishes end their list, and
 * the "seven things" of the haft-sin are the seven bullets from Sabzeh to Serkeh.
 */
export default {
  metaTitle: `{count} Persian New Year Messages for ${name} | Tivalune`,
  foreign: {
    fa: ['نوروز مبارک', 'سال نو مبارک', 'عید شما مبارک', 'نوروز پیروز', 'صد سال به این سال‌ها'],
    ku: ['Newroz pîroz be'],
    az: ['Novruz bayramınız mübarək'],
  },
  sections: [
    {
      heading: 'When Nowruz is and what to say',
      content: `${name} arrives on **${day}**, with the March equinox, and opens ${newYear} of the Iranian calendar. The name means "new day."

The greeting is "Nowruz Mobarak," and "Happy Nowruz" is just as welcome. Follow it with a wish for health, then add something about the person. You don't have to celebrate the holiday yourself to send one.

The year turns at the exact moment of the equinox, which is the same instant all over the world. Families gather for it even at three in the morning, and the calls and messages start right afterward. Any time that day is good, and you aren't really late until the holiday ends on its thirteenth day.`,
    },
    {
      heading: 'Persian greetings and how to say them',
      content: `Persian is written from right to left, but plenty of people text it in Latin letters, so use whichever you're sure of. Spellings vary, and Norooz and Noruz aren't mistakes.

- **Nowruz Mobarak** (نوروز مبارک) is "Happy Nowruz." Say no-ROOZ mo-BAH-rak.
- **Sal-e No Mobarak** (سال نو مبارک) is "Happy New Year." Say SAH-leh no mo-BAH-rak.
- **Eid-e Shoma Mobarak** (عید شما مبارک) is "Happy holiday to you," with the polite word for you. Choose it for elders. Say AY-deh sho-MAH mo-BAH-rak.
- **Nowruz Pirooz** (نوروز پیروز) wishes a victorious Nowruz. Say no-ROOZ pee-ROOZ.
- **Sad sal be in sal-ha** (صد سال به این سال‌ها) wishes a hundred more years like these. It often follows one of the others.

The word eid simply means a festival here. Nowruz is older than Islam, and people of many faiths and of none celebrate it.`,
    },
    {
      heading: 'Classic Nowruz wishes',
      content: `These suit anyone, from a cousin to a neighbor you've only waved to. The last two carry the greeting in Persian script, and it's copied along with the rest.

- "Nowruz Mobarak! Wishing you health, happiness and a peaceful year."
- "May your every day be Nowruz, and your Nowruz be victorious."
- "A new day and a new year. May both be good to you!"
- "Happy Nowruz, with love to you and all your family. نوروز مبارک"
- "Here's to a green spring and a year of happy surprises. سال نو مبارک"`,
    },
    {
      heading: 'For parents and elders',
      content: `At Nowruz the younger person makes the first move, so don't wait for a grandparent to call you. It's also a time when a little formality reads as love. If you usually speak Persian with them, open in Persian, even if the rest is in English. Where a visit or a call is possible, treat the message as an extra.

- "Eid-e Shoma Mobarak. May you have a year of good health, and may we have you with us for many more."
- "Maman and Baba, before I wish anyone else a happy new year, I want to wish you one. Everything I love about Nowruz came from you."
- **For a grandparent:** "Sal-e No Mobarak! Your blessing is the only eidi I need this year."
- **For a family friend or teacher:** "Please accept my respectful good wishes for Nowruz, and my gratitude for your many kindnesses."`,
    },
    {
      heading: 'For friends, a partner and children',
      content: `With people your own age, be as casual as you are the rest of the year. Adding jan or joon after a name is like calling someone dear, and azizam means "my dear." Children get eidi, a gift of new bills, so a note for them should fit on the envelope.

- "Happy Nowruz! I cleaned out everything I don't need this spring. You're staying."
- "Sal-e No Mobarak, my friend. Whatever last year took out of you, may this one put it back."
- "Nowruz Mobarak! Congratulations on a second chance at your January resolutions."
- **For a partner:** "Of all the things I'm taking into the new year, you're my favorite. Nowruz Mobarak, azizam."
- **For a child:** "Happy Nowruz! May you grow even faster than the sabzeh this year."`,
    },
    {
      heading: 'Wishes from the haft-sin table',
      content: `Many Iranian families set a table with seven things whose names begin with the Persian letter sin. Each is commonly given a meaning, though families differ on the details:

- **Sabzeh,** sprouted wheat or lentils, for renewal.
- **Samanu,** a sweet wheat pudding, for plenty.
- **Senjed,** dried oleaster fruit, for love.
- **Sir,** garlic, for health.
- **Sib,** an apple, for beauty.
- **Somaq,** sumac, for the sunrise.
- **Serkeh,** vinegar, for patience.

When you can't think what to wish someone, pick the one they need most this year.

- "Wishing you a fresh start like the sabzeh and a year as sweet as samanu."
- "If I could send you one thing from the haft-sin, it would be the senjed, for love. Happy Nowruz."
- "May you need very little serkeh this year, because everything you're waiting for comes quickly. Nowruz Mobarak!"`,
    },
    {
      heading: 'For Afghan, Kurdish, Azerbaijani and Parsi friends',
      content: `The holiday is kept from the Balkans to Central Asia and India, and not everyone who keeps it calls it the Persian New Year or sets a haft-sin. Use your friend's own name for the day. If you don't know it, ask, or look at how they spell it themselves.

- **Afghan:** "Nawroz Mubarak! May the new year bring peace to you and to your loved ones, wherever they are."
- **Kurdish:** "Newroz pîroz be! May the fires burn bright and the year ahead be a free and happy one."
- **Azerbaijani:** "Novruz bayramınız mübarək! Wishing your home warmth and abundance this spring."
- **Parsi:** "Navroz Mubarak to you all! Health, happiness and lots of laughter in the days ahead."`,
    },
    {
      heading: 'For coworkers and clients',
      content: `In the United States, Nowruz is an ordinary workday, so a colleague may be spending the biggest holiday of their year in meetings. Noticing is a kindness. Write to people who've told you they celebrate, and don't turn the greeting into a question about politics back home.

- "Happy Nowruz! Wishing you a rewarding year, in and out of the office."
- "Nowruz Mobarak! If the year turns in the middle of one of our meetings, please skip the meeting."
- **For a client:** "On the occasion of Nowruz, we wish you and your colleagues a healthy and prosperous year."
- **If it's new to you:** "Happy Nowruz! Starting the year in spring makes so much sense. Enjoy the celebrations."`,
    },
    {
      heading: 'For someone far away or in mourning',
      content: `Nowruz is built around visits, which makes distance harder. Iranians have a phrase for a person who's missed at a gathering: their place is empty. It works in English, too.

After a death, many families keep the first Nowruz quietly, and relatives come to them. Leave out "happy" and "mobarak" unless they say it first.

- **Far away:** "Your place is empty at our haft-sin. Nowruz Mobarak, with love from every one of us."
- **Away from home yourself:** "It's spring here, too, but it doesn't smell like home. I miss you all. Sal-e No Mobarak."
- **In mourning:** "As the year turns, I'm remembering your loved one and thinking of your family. May their soul be at peace."
- **Worried about family:** "I know your heart is with people far from here this Nowruz. Wishing them safety, and you some rest."`,
    },
    {
      heading: "If you're invited to visit",
      content: `Go, and bring flowers or a box of pastries. Dress up a little, be ready to take off your shoes, and greet the oldest person in the room first. Admire the haft-sin, but don't snack from it unless you're offered something. Holiday visits are often short, because everyone has several to make.

Send a thank-you the next day, and mention one thing you enjoyed.

For the time of the equinox and {count:/nowruz} more greetings, see our [Nowruz messages](/nowruz).`,
    },
  ],
} satisfies Article;
