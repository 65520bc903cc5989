/*
 * Supplies the content of the page that covers both Ramadan and Eid al-Fitr: the hero, the dated
 * cards, the greetings, sample messages and the questions with answers. Text that depends on the
 * year comes from functions that receive a holiday occurrence, and in some cases the following one
 * too. In these occurrences, date is Eid, the day after the month ends, while the first and last
 * fasts are in start and lastFast. The evening of the first taraweeh prayers is derived from
 * start, and the cards and the first question share that calculation. Sentences built from the
 * dates call them expected, because a moon sighting can move them by a day.
 */
import { addDays } from '#rules/civilDate.ts';
import type { HolidayOccurrence } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, SIGNUP_SUBTEXT, sentences } from '../wording.ts';

/**
 * The page's address, its breadcrumb and the pageCounts key behind the hero's stats line all read
 * this constant. A new address therefore needs a matching entry in pageCounts, or the line would
 * begin with "undefined messages". That lookup is part of the object literal below and runs once,
 * while the module loads, so pageCounts must already be filled in by then. Links to this page
 * written out as text elsewhere don't follow a change made here.
 */
const path = '/ramadan';

/**
 * Steps back one day because the Islamic day begins at sunset, so the first night of the month
 * falls on the evening before the first fast. A start of March 1, 2025 gives February 28, 2025,
 * which shows why this goes through addDays rather than arithmetic on the day number. An
 * occurrence without a start skips addDays and returns that missing value unchanged, and both
 * callers pass the result on without a test of their own. Since the day is derived and not stored,
 * correcting start corrects it as well.
 */
const firstTaraweeh = ({ start }: HolidayOccurrence) => start && addDays(start, -1);

/**
 * A named export that stands apart from the page object. Nothing else in this module reads it, so
 * a section that needs longer or shorter messages has no override here: one pair of limits is
 * given for the whole page, Ramadan cards and Eid texts alike. For scale, "Ramadan Kareem from all
 * of us next door!" is 40 characters, twice the lower limit.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * The jump link '#ramadan-card' must match a block id, and Eid has a card block of its own, so a
 * plain '#card' would lead nowhere. The stats line names the sections by hand in block order, so
 * adding or moving one means editing that text. The first question leaves out the sentence about
 * the next Ramadan when next is undefined, but it doesn't test next.start separately. The second
 * question reads only year and date, and its words "the day after the last fast" hold while date
 * is one day after lastFast.
 */
export default {
  path,
  crumbs: [{ label: 'Ramadan and Eid Messages', to: path }],
  holiday: 'ramadan',
  foreign: {
    ar: [
      'رمضان مبارك',
      'رمضان كريم',
      'عيد مبارك',
      'عيد سعيد',
      'تقبل الله منا ومنكم',
      'كل عام وأنتم بخير',
    ],
    ms: ['Selamat Hari Raya'],
    id: ['Selamat Idulfitri'],
    tr: ['İyi bayramlar'],
    ha: ['Barka da Sallah'],
  },
  hero: {
    h1: 'Ramadan Mubarak and Eid Mubarak Messages for the People You Love',
    lead: "Ramadan is a month of fasting and prayer, Eid al-Fitr is the celebration that ends it, and the right words depend on when you write and to whom. Here are the greetings people use, card messages for both, and words for family, a partner, friends, a fasting coworker, someone far away, someone grieving and a friend who can't fast this year. Copy one and change a detail.",
    // Reads start before date because date is the end of the story here, not its beginning as on a
    // page whose holiday opens on date. With start March 1 and date March 30, the sentence gives
    // March 1 for the first fast and March 30 for Eid, a month of 29 fasts. The taraweeh evening
    // is described in words as "the evening before" instead of being printed through
    // firstTaraweeh, so it stays right whenever start changes. There is no fallback for start, so
    // a Ramadan occurrence should carry one.
    date: ({ year, start, date }) =>
      `In Ramadan ${year}, the first day of fasting is expected on ${longDate(start)}, with the first taraweeh prayers the evening before, and Eid al-Fitr on ${longDate(date)}. Moon sighting confirms each date, and it can differ by a day.`,
    countdown: { name: 'Eid al-Fitr', today: 'Eid Mubarak' },
    jump: { label: 'Find a message', to: '#ramadan-card' },
    stats: `${pageCounts[path]} messages: Ramadan and Eid cards, family, your partner, friends, coworkers and clients, iftar invitations, someone far away, someone grieving, a friend who isn't fasting, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Ramadan?',
      body: `
        Ramadan is the ninth month of the Islamic calendar. That calendar is lunar and its year is 10 to 11 days shorter than the solar year, so Ramadan comes that much earlier each time. A month begins when the new crescent is seen and each day begins at sunset, which is why the first taraweeh prayers are held the evening before the first fast. The month has 29 or 30 days.

        Our dates are projections from published Islamic calendars: the Umm al-Qura calendar and that of the Fiqh Council of North America. Local practice can differ by a day, so ask the local mosque before you plan a visit or a call.`,
      // Makes one card per occurrence, keeping the order of days, and returns an empty array when
      // there are none. The rows are in calendar order, so the occurrence's main date comes last:
      // with start March 1, 2025, lastFast March 29 and date March 30, they show February 28,
      // March 1, March 29 and March 30. The first row is calculated and the other three are read
      // as stored, so moving Eid by a day means changing lastFast along with date. The label says
      // "(evening)" because the row holds a day without a time. The note is the same on each card,
      // since the caution applies whatever the year.
      dates: (days) =>
        days.map((day) => ({
          heading: `Ramadan and Eid ${day.year}`,
          rows: [
            { label: 'First night of taraweeh prayers (evening)', date: firstTaraweeh(day) },
            { label: 'First day of fasting', date: day.start },
            { label: 'Last day of fasting', date: day.lastFast },
            { label: 'Eid al-Fitr', date: day.date },
          ],
          note: 'Expected dates. Each is confirmed by moon sighting and can differ by a day between countries and communities.',
        })),
    },
    {
      id: 'greetings',
      heading: 'Ramadan and Eid greetings people use',
      body: `
        Ramadan Mubarak during the month and Eid Mubarak at its end suit anyone, from anyone.

        - **Ramadan Mubarak** (رمضان مبارك) means "blessed Ramadan." It's used all over the world.
        - **Ramadan Kareem** (رمضان كريم) means "generous Ramadan." It's common in Arab countries.
        - **Eid Mubarak** (عيد مبارك) means "blessed Eid." Say it once the month has ended.
        - **Eid Sa'id** (عيد سعيد) is Arabic for "happy Eid."
        - **Taqabbal Allahu minna wa minkum** (تقبل الله منا ومنكم) means "may Allah accept it from us and from you." Muslims say it to each other on Eid.
        - **Kullu am wa antum bikhair** (كل عام وأنتم بخير) means "may you be well every year." Arabic speakers use it on any yearly occasion.
        - **Selamat Hari Raya** is the Eid greeting in Malaysia and Singapore. Indonesians also say **Selamat Idulfitri**.
        - **İyi bayramlar** is Turkish for "happy holidays," said on Eid.
        - **Barka da Sallah** is the Hausa Eid greeting, heard in Nigeria and Niger.`,
    },
    {
      id: 'ramadan-card',
      heading: 'What to write in a Ramadan card',
      body: `
        Send it in the days before the first fast or during the first week. The month is a time of worship, so the tone is quieter than on Eid.

        1. **Open with their greeting.** Ramadan Mubarak, if you aren't sure.
        2. **Wish them something for the month.** Easy fasts, peaceful nights or accepted prayers.
        3. **Add a line only you could write.** A thank-you or a memory is enough.

        Leave out jokes about hunger, remarks about weight and sympathy for having to fast. Many people look forward to Ramadan all year.`,
      messages: [
        [
          'Muslim friends, as the month begins',
          'Ramadan Mubarak! May Allah accept your fasting and your prayers, and fill your home with mercy. Please remember us in your duas.',
        ],
        [
          'The neighbors next door',
          "Wishing your family a peaceful Ramadan. When we see your kitchen light on before dawn, we'll be thinking of you.",
        ],
        [
          'The family who hosts the first iftar',
          'For us, the month truly begins at your table. May Allah reward you for every fast that has been broken in your home. Ramadan Kareem!',
        ],
        [
          'An imam or Quran teacher',
          'Jazak Allahu khairan for your patience and your teaching. May this blessed month, in which you give so much to others, bring strength and peace to you as well.',
        ],
      ],
    },
    {
      id: 'eid-card',
      heading: 'What to write in an Eid card',
      body: 'Before the Eid prayer, families give zakat al-fitr, a charity that lets everyone share in the feast. After the morning prayer come visits, meals and Eidi, gifts of money for the children, for one to three days. An Eid card can be as cheerful as you like. Congratulate them on the month, and wish them a happy day with the people they love.',
      messages: [
        [
          'With Eidi for the children',
          "Eid Mubarak! Here's your Eidi, with all our love. Spend it on something that makes you smile.",
        ],
        [
          "From a coworker or neighbor who isn't Muslim",
          "Eid Mubarak to you and your family! I've admired your devotion all month, and I wish you a wonderful celebration.",
        ],
        [
          'Your grandparents',
          'Eid Mubarak to our dear grandparents. Your duas have followed us all our lives. Today ours are for you: may Allah give you health, comfort and many more Eids with us.',
        ],
        [
          "A friend's first Eid as a Muslim",
          "Your first Eid! It belongs to you as much as to anyone in the prayer hall. Come spend it with us if you'd like. Eid Mubarak!",
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: "Every family has its Ramadan routines, and someone keeps them going. Thank whoever wakes the house for suhoor or cooks while fasting. On Eid there are visits and Eidi, and in many families the young ask their elders' forgiveness. A message can do that, too.",
      messages: [
        [
          'Your parents',
          "Ramadan Mubarak, Mama and Baba. Thank you for all the mornings you got up first so that we could sleep ten more minutes. Forgive me for the times I've fallen short. May Allah keep you both.",
        ],
        [
          'A brother or sister',
          "Ramadan Mubarak! A whole month in which we have to be patient with each other. I'll go first.",
        ],
        [
          'A child trying a first fast',
          "We're so proud of you for trying your first fast! If you need to stop, just tell us. We'll be every bit as proud.",
        ],
        [
          'In-laws who welcomed you into their Ramadan',
          'Thank you for sharing your Ramadan with me and teaching me how your family keeps it. May the month bring you every blessing.',
        ],
        [
          'The family chat on Eid morning',
          'Eid Mubarak, everyone! Family photo right after the prayer, while the clothes are still clean.',
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "The month rearranges a couple's day: early alarms, late prayers and less time to talk. Say that you notice the effort. In the last ten nights, when many people pray late, an offer to take something off their hands is a loving message.",
      messages: [
        [
          "A partner who's fasting",
          "I see how gentle you stay, even in the last hour before sunset. Rest when you get home, love. I've got this evening.",
        ],
        [
          'Your first Ramadan together',
          'I never thought I could look forward to an alarm before dawn. Then I got to share suhoor with you. Ramadan Mubarak, my love.',
        ],
        [
          'During the last ten nights',
          "You're in every dua I make these nights. May Allah grant you the things you haven't even told me about.",
        ],
        ['First thing on Eid', 'Eid Mubarak, my heart. Alhamdulillah for this month, and for you.'],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Write once as the month starts and again on Eid. If you aren't Muslim, the greeting and a kind wish are all you need. Say yes if you're invited to an iftar; the iftar section below has words for thanking your host. A friend keeping a first Ramadan may be doing it alone, so check in more than once.",
      messages: [
        [
          'A close friend, as Ramadan starts',
          "Ramadan Mubarak! Tell me what you're praying for this year, and I'll ask for it, too.",
        ],
        [
          "From a friend who isn't Muslim",
          "Ramadan Mubarak! I'm happy to move our plans to after sunset for the month, or to after Eid if that's easier.",
        ],
        [
          'A friend keeping a first Ramadan',
          'Take your first Ramadan one day at a time. Everyone finds parts of it hard, including those of us who grew up with it. No question is too small to send me.',
        ],
        [
          "A friend you haven't seen in a while",
          "Ramadan always brings you to mind. May it be a good one for you. Could we break a fast together before it's over?",
        ],
        [
          'An old friend on Eid',
          "We've seen a lot of Eids come and go, and I'm thankful for every one. Eid Mubarak, old friend.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: `
        A fasting colleague usually works as always, without food or water from dawn to sunset and often on less sleep. Ask what would help. These are good places to start:

        - Offer to hold demanding meetings in the morning.
        - Move team meals to after Eid.
        - Leave time to break the fast if work runs past sunset.
        - Approve time off for Eid early, and let the date shift by a day.

        Don't ask whether someone is fasting, or why they aren't. For clients you know observe the month, one line at the start and one on Eid is right.`,
      messages: [
        [
          "A coworker who's fasting",
          "Ramadan Mubarak! If a different time would suit you better for our meetings this month, pick one and I'll move them.",
        ],
        [
          'A manager writing to the staff',
          "Ramadan Mubarak to everyone observing. Please talk to me if different hours would help. For Eid, request the day you expect, and we'll adjust it once the date is confirmed.",
        ],
        [
          'A client',
          'We extend our sincere wishes to you and your colleagues for a blessed and peaceful Ramadan.',
        ],
        [
          'A coworker on Eid',
          'Eid Mubarak! Enjoy every minute of the day, and that first morning coffee.',
        ],
        [
          'A team note at Eid',
          "Eid Mubarak to our colleagues who are celebrating! Some of the team will be out, so please save your questions until they're back.",
        ],
      ],
    },
    {
      id: 'iftar',
      heading: 'Iftar invitations and thank-you notes',
      body: "Iftar is the meal that ends each day's fast. It begins right at sunset, traditionally with dates and water, so add that day's sunset time to your invitation and ask guests to come a little earlier. If you were the guest, send thanks the next day.",
      messages: [
        [
          'Inviting coworkers',
          "I'd love to have you all join me for an iftar this Ramadan. No fasting required! We eat right at sunset, so plan to arrive about fifteen minutes before.",
        ],
        [
          "Inviting neighbors who've never been to one",
          "Would you like to come to iftar at our house? It's the dinner that ends our fast. We start with dates and water, some of us step away to pray, and then we give you far too much food. Just bring yourselves.",
        ],
        [
          'Thanking the host the next day',
          'You cooked all that without tasting a bite, then made sure everyone else ate first. Thank you for a beautiful iftar.',
        ],
        [
          'Thanking the volunteers of a community iftar',
          'To everyone who set up, served and stayed to sweep: may Allah reward you generously. You fed a whole community last night.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'Ramadan away from home can mean a lot of meals alone. Call by their clock: after their iftar is usually better than the hour before it. Eid can fall on different days in different countries, so ask when theirs is. For a student, a grocery delivery is real help. There are [miss you messages](/miss-you-messages) for the rest of the year.',
      messages: [
        [
          'A parent in another country',
          'Ramadan Mubarak, Mama. Every sunset here makes me miss home. May Allah let us spend the next one under the same roof.',
        ],
        [
          'A student away for Ramadan',
          "Set two alarms, eat a real suhoor and go to the mosque for iftar when you can, so you aren't eating alone. You're in our duas every night.",
        ],
        [
          'When Eid falls on different days',
          "Your Eid and ours are a day apart this year, so we get to say it twice. Here's the first: Eid Mubarak!",
        ],
        [
          'Eid on a video call',
          "Eid Mubarak! Call when everyone's dressed up, and pass me around the room. I don't want to miss a single face.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The first Ramadan after a death brings an empty place at every suhoor and iftar. Name the person and say that you remember them. Offer something definite, such as a meal or a ride to the mosque.

        On hearing of a death, Muslims say **Inna lillahi wa inna ilayhi raji'un**, "We belong to Allah, and to Him we return." If you aren't Muslim, your own plain words are just as welcome.

        For more of them, see our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'A first Ramadan without a parent',
          "I know you'll miss your mother at every iftar this month. May Allah have mercy on her and grant her Jannah. She is in my duas, and so are you.",
        ],
        [
          "After a loss, from a friend who isn't Muslim",
          "I imagine Ramadan feels very different this year. I'm so sorry. May I drop off dinner before sunset one day? You wouldn't need to invite me in.",
        ],
        [
          'A first Eid without someone',
          'This Eid comes without someone you love. May Allah comfort your heart and reunite you in Jannah.',
        ],
        [
          'A hard Ramadan for another reason',
          "You're carrying a great deal into this Ramadan. May Allah make it easier for you. I'm awake at odd hours all month if you need to talk.",
        ],
      ],
    },
    {
      id: 'not-fasting',
      heading: "For a friend who isn't fasting this year",
      body: `
        People who are sick, traveling, pregnant, nursing, menstruating or frail with age are excused from fasting. The reason is often private, so never ask why. Use these messages only if your friend has told you.

        Not fasting can feel like being left out of the month. Greet them as you would anyone, and keep inviting them to the table. If they're sick, our [get well messages](/get-well-messages) may help.`,
      messages: [
        [
          "A friend who's pregnant",
          'Ramadan Mubarak to you and the little one on the way! Your place at iftar is waiting, fast or no fast.',
        ],
        [
          "A friend who's unwell",
          'This month is yours, too, even from bed. May Allah grant you shifa and reward your patience.',
        ],
        [
          "A friend who's traveling",
          'Safe travels, and Ramadan Mubarak! May Allah make the road easy and bring you back well.',
        ],
        [
          'A new mother',
          "You're up more of the night than any of us this Ramadan. May Allah reward you for every hour of it. What can I bring you?",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Ramadan and Eid',
      body: 'A single line is enough on the first night, just before iftar, in the last ten nights, when the moon is sighted and on Eid morning.',
      messages: [
        ['The first night of Ramadan', "It's here! Ramadan Mubarak to you and your family."],
        ['Just before iftar', 'Almost sunset. May your fast be accepted.'],
        ['A neighbor', 'Ramadan Kareem from all of us next door!'],
        ['The last ten nights', 'May you reach Laylat al-Qadr, and may your duas be answered.'],
        ['When the moon is sighted', 'The moon has been sighted! Eid is tomorrow!'],
        ['Eid morning', 'Eid Mubarak! Taqabbal Allahu minna wa minkum.'],
        ['A reply to Eid Mubarak', 'Khair Mubarak! Thank you for thinking of me.'],
        ['A day late', 'Eid Mubarak, one day and several helpings late!'],
      ],
      note: "For the year's other dates, see the [holiday calendar](/holiday-calendar).",
    },
    {
      kind: 'signup',
      heading: 'Remember the birthdays of the people you break the fast with',
      subtext: SIGNUP_SUBTEXT,
      source: 'ramadan_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Ramadan ${day.year}?`,
      a: sentences(
        `Ramadan ${day.year} is expected to begin on ${longDate(day.start)}, the first day of fasting, with the first taraweeh prayers on the evening of ${longDate(firstTaraweeh(day))}.`,
        `The last day of fasting is expected on ${longDate(day.lastFast)}, and Eid al-Fitr on ${longDate(day.date)}.`,
        next && `The next Ramadan is expected to begin on ${longDate(next.start)}.`,
        'Moon sighting confirms the exact days, and they can differ by a day between countries.',
      ),
    }),
    ({ year, date }) => ({
      q: `When is Eid al-Fitr ${year}?`,
      a: `Eid al-Fitr ${year} is expected on ${longDate(date)}, the day after the last fast of Ramadan. Eid begins at sunset the evening before, once the new crescent is sighted. If the crescent isn't seen on the evening of the 29th day, the month runs to 30 days and Eid comes a day later.`,
    }),
    {
      q: 'What do you say to someone during Ramadan?',
      a: 'Ramadan Mubarak, "blessed Ramadan," or Ramadan Kareem, "generous Ramadan." Both are right all month.',
    },
    {
      q: "Can I say Ramadan Mubarak or Eid Mubarak if I'm not Muslim?",
      a: "Yes. They're good wishes that anyone can offer. Happy Ramadan and Happy Eid are fine, too.",
    },
    {
      q: "What's the difference between Eid al-Fitr and Eid al-Adha?",
      a: "Eid al-Fitr ends the fast of Ramadan. Eid al-Adha comes a little over two months later, during the Hajj, and remembers Ibrahim's willingness to sacrifice his son. Eid Mubarak is the greeting for both.",
    },
    {
      q: 'When should I send an Eid greeting?',
      a: "From the evening when Eid is announced through the next three days. The morning of Eid is the usual time. Communities can differ by a day, so ask if you aren't sure.",
    },
    {
      q: "Who doesn't fast during Ramadan?",
      a: "Young children aren't required to, and people who are sick, traveling, pregnant, nursing, menstruating or frail with age are excused. Many make up the days later or feed people in need instead. It's best not to ask someone why they aren't fasting.",
    },
    {
      q: 'What do you write to someone who is grieving during Ramadan or Eid?',
      a: "Name the person who died and say that you're remembering them. If you share the faith, add a prayer for Allah's mercy on them. Keep the festive wishes quiet, and offer a meal or some company.",
    },
  ],
} satisfies Page;
