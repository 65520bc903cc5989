/*
 * Supplies the content of the end-of-year holiday card guide, covering several holidays where a
 * single-holiday page would have one date. The functions in it take only a year from their caller
 * and pass it to seasonOf, which gathers the dates of the season that starts in that year and ends
 * on New Year's Day of the next. The hero, the introduction to the dates, the date cards and the
 * first question all go through that helper, so they agree on what a season is. Hanukkah can be
 * absent from the result, and each use of it allows for that.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { holidayInYear } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, sentences } from '../wording.ts';

/**
 * Serves as the page's path, the breadcrumb's target and the key for the message total, so a
 * renamed page needs one edit here plus a matching entry in pageCounts. It is separate from the
 * holiday key 'holidaySeason' further down, and the two don't have to look alike. The total is
 * looked up while the module loads, before a year has been passed to any of the functions.
 */
const path = '/holiday-messages';

/**
 * The range here is 25 to 240 characters. As a guide to where the messages stand, "Happy holidays
 * to you and everyone you love!" has 44, and the long note to your parents has 162. The limits are
 * plain numbers that don't follow the messages, so an edit to either one calls for a look at the
 * other.
 */
export const plan: Plan = {
  characters: { min: 25, max: 240 },
};

/** The holidays of the season that begins in this year. Hanukkah's table of dates ends. */
const seasonOf = (year: number) => ({
  hanukkah: holidayInYear('hanukkah', year),
  christmas: holidayInYear('christmas', year)?.date,
  kwanzaa: holidayInYear('kwanzaa', year)?.date,
  newYearsEve: holidayInYear('newYearsEve', year)?.date,
  newYearsDay: holidayInYear('newYearsDay', year + 1)?.date,
});

/**
 * In the Swahili list, the greeting comes first and the seven principles follow in the order of
 * the days, so Kuumba, the sixth principle, belongs to December 31. The sample message for the
 * sixth day depends on that pairing. Spellings in the list match those in the Kwanzaa block and
 * should change together. The sections named in stats follow the order of the blocks that have
 * messages and are typed by hand; only the total is looked up. The closing satisfies checks the
 * object against Page without widening its inferred type.
 */
export default {
  path,
  crumbs: [{ label: 'Holiday Messages', to: path }],
  holiday: 'holidaySeason',
  foreign: {
    sw: ['Habari gani?', 'Umoja', 'Kujichagulia', 'Ujima', 'Ujamaa', 'Nia', 'Kuumba', 'Imani'],
  },
  hero: {
    h1: 'Holiday Card Messages and Happy Holidays Wishes',
    lead: "A holiday card list mixes relatives, the dentist, the neighbors and people whose traditions you've never asked about. These messages are sorted by who they're for. Copy the closest one, and swap a detail for one of your own.",
    // This is a function because the dates move with the year. The year it receives is the one the
    // season starts in, so for 2025 the sentence gives Christmas 2025 but New Year's Day 2026.
    // Passing the calendar year of that January 1 instead would describe the following season.
    date: ({ year }) => {
      // New Year's Eve is left out because the hero doesn't mention it. The values differ in
      // shape: hanukkah is still the whole record, so its day is read as hanukkah.date, while the
      // other three have already been reduced to their dates and go straight to longDate.
      const { hanukkah, christmas, kwanzaa, newYearsDay } = seasonOf(year);
      // The arguments become sentences in the order they are listed. When the table has no
      // Hanukkah for the year, the first argument is undefined and the text opens with Christmas.
      // The words "In 2025," are part of the Hanukkah sentence and disappear with it. Christmas,
      // Kwanzaa and New Year's Day have no guard, since their lookups are expected to succeed for
      // each year the page shows.
      return sentences(
        hanukkah && `In ${year}, Hanukkah begins at sundown on ${longDate(hanukkah.date)}.`,
        `Christmas is on ${longDate(christmas)}, Kwanzaa begins on ${longDate(kwanzaa)}, and New Year's Day is ${longDate(newYearsDay)}.`,
      );
    },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, a mixed list, family, your partner, friends, coworkers and clients, someone far away, someone grieving, Kwanzaa, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When are the holidays this year?',
      // Most blocks have a fixed string as their body. This one is a function because its closing
      // advice names a date that changes from year to year, and it takes the same starting year as
      // the hero.
      body: ({ year }) => {
        // Only Hanukkah is needed here. Christmas, Kwanzaa and the New Year days keep the same
        // calendar dates, so the paragraph below can state them as fixed text, and a change to
        // their lookups wouldn't alter it.
        const { hanukkah } = seasonOf(year);
        // The general paragraph is there for every year, so the body isn't empty even when
        // Hanukkah is unknown. The advice after it uses the weekday format, which helps a reader
        // count back to a mailing day. "A week or so before" is wording and not a calculation: if
        // Hanukkah begins on December 14, it points to about December 7. The first question gives
        // the same advice, so keep the two in step.
        return sentences(
          "The end-of-year holidays sit close together. Hanukkah follows the Hebrew calendar and can begin anywhere from late November to late December. Christmas is always December 25, Kwanzaa runs for seven days from December 26 to January 1, and New Year's Eve and New Year's Day close the season. Aim for your cards to arrive before the earliest date on your list.",
          hanukkah &&
            `In ${year}, Hanukkah begins on ${formatDateKey(hanukkah.date, 'weekday')}, so cards for anyone who keeps it should go out a week or so before that.`,
        );
      },
      // Makes one card for each season passed in, in the same order, and an empty list gives no
      // cards. Only the year is taken from each entry. The dates are looked up again through
      // seasonOf, because one season entry has to expand into five separate holidays.
      dates: (seasons) =>
        seasons.map(({ year }) => {
          // The lookup is inside the map so that each card gets its own season. Neighboring cards
          // don't share a New Year's Day: the 2025 card ends on January 1, 2026, and the 2026 card
          // on January 1, 2027. Moving this call outside the map would repeat one season's dates
          // on all the cards.
          const { hanukkah, christmas, kwanzaa, newYearsEve, newYearsDay } = seasonOf(year);
          // The heading names both years, as in "Holidays 2025 to 2026", because the last row
          // falls in the second. The optional chaining on hanukkah keeps a missing record from
          // throwing; its row stays in the list with an undefined date. Rows keep this order even
          // when Hanukkah starts on or after Christmas Day. The note needs the end of Hanukkah as
          // well as its start, which is why seasonOf returns that record whole: a start at sundown
          // on December 14 means nightfall on December 22. The Kwanzaa sentence has no condition,
          // so the note has text in each year.
          return {
            heading: `Holidays ${year} to ${year + 1}`,
            rows: [
              { label: 'Hanukkah begins at sundown', date: hanukkah?.date },
              { label: 'Christmas Day', date: christmas },
              { label: 'Kwanzaa begins', date: kwanzaa },
              { label: "New Year's Eve", date: newYearsEve },
              { label: "New Year's Day", date: newYearsDay },
            ],
            note: sentences(
              hanukkah &&
                `Hanukkah ends at nightfall on ${formatDateKey(hanukkah.end, 'weekday')}.`,
              "Kwanzaa lasts seven days, through New Year's Day.",
            ),
          };
        }),
    },
    {
      id: 'greeting',
      heading: 'Happy holidays or Merry Christmas?',
      body: `
        Both are kind things to say. When you know what someone celebrates, use that holiday's own greeting, and use both for a family that keeps two. For a whole list, a workplace or a client, "Happy holidays" or "Season's greetings" includes everyone.

        Each holiday's own page has more:

        - [Christmas card messages](/christmas-messages), with verses and ways to sign a card
        - [Hanukkah messages and greetings](/hanukkah), for any of the eight nights
        - [New Year messages](/new-year-messages), for midnight and for cards that go out in January
        - [Thanksgiving messages](/thanksgiving-messages), including thanks for the host`,
    },
    {
      id: 'card',
      heading: 'What to write in a holiday card',
      body: `
        However long the list is, give each person one line that's only theirs.

        1. **A greeting that fits them.** Their own holiday if you know it, "Happy holidays" if you don't.
        2. **One line only they would understand.** Think back to the last time you talked.
        3. **A plan or a wish.** Say when you'd like to see them, or what you want the new year to bring them.

        A printed photo card or a family letter needs that line, too. Write it by hand on the back or in the margin.`,
      messages: [
        [
          'A couple you see once a year',
          "Happy holidays to you both! We only see you once a year, and we always go home wishing it were more. Let's try for twice.",
        ],
        [
          'On a family photo card',
          'Here we all are, looking in the same direction for once. Warmest holiday wishes from our family to yours!',
        ],
        [
          'An old teacher or mentor',
          'The end of the year always makes me think of the people who got me here, and you are high on that list. With gratitude and best wishes for the holidays.',
        ],
      ],
    },
    {
      id: 'mixed',
      heading: 'For a mixed list',
      body: 'These are the neighbors, the other parents, the people who look after your building and anyone you like but have never asked about December. Write "Happy holidays" or "Season\'s greetings," and thank them for one real thing. If you know a family keeps two holidays, name both.',
      messages: [
        [
          'Your neighbors',
          "Happy holidays, neighbors! Thanks for a year of waves and hellos. It's good to know you're right there.",
        ],
        [
          "Someone whose traditions you don't know",
          'Wishing you peace, good health and time with the people you love as the year comes to a close.',
        ],
        [
          'A family that keeps two holidays',
          'Happy Hanukkah and merry Christmas! Yours must be the brightest house around this month. Enjoy every bit of both.',
        ],
        [
          'The people who look after your building',
          'Thank you for everything you do to keep this place running, including all the work we never see. Happy holidays to you and your families.',
        ],
        [
          'Someone you know only a little',
          "Season's greetings! It's always a pleasure to run into you.",
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: "A card can say what goes unsaid at a crowded table. Some relatives keep a different holiday from yours, or none, so write about them and let the occasion stay in the background. Send grandparents a paper card, even if you'll be calling as well.",
      messages: [
        [
          'Your parents',
          "It gets so loud when we're all together that I never say this, so I'm writing it down. You gave me a home I like coming back to. Happy holidays, with all my love.",
        ],
        [
          'Your grandparents',
          'Everything I love about this season, I first saw at your house. Happy holidays, Grandma and Grandpa.',
        ],
        [
          'Your sister',
          "Happy holidays! Same deal as always: you rescue me from the questions, and I'll rescue you.",
        ],
        [
          'Your in-laws',
          'Wishing you both a joyful holiday season. I count myself fortunate to be part of your family.',
        ],
        [
          'A cousin you see only in December',
          "Seeing you is one of the best things about December. We've got eleven months to cover, so start thinking.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: 'Keep it short and private, since so much of the season is spent in company. Mention a tradition that belongs to the two of you. If you split the holidays between families or blend two sets of customs, thank them for the work that takes.',
      messages: [
        [
          'Your first holidays together',
          'So this is what all those songs were about. Happy first holidays, sweetheart.',
        ],
        [
          'Splitting the holidays between two families',
          'Thank you for all the planning, packing and being nice to everyone. My favorite part of the holidays is the trip in between, when I get you to myself.',
        ],
        [
          'Two traditions in one house',
          "You learned my holiday, and you taught me yours. I love what we've made out of the two.",
        ],
        [
          'A note left by the coffee',
          "Before the day gets busy: I love you. Sit for five more minutes. The list isn't going anywhere.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Be specific, and a little silly if that's how you talk. December fills up, so suggest something for January. A friend who celebrates nothing this month can have a card, too. Make it about the friendship.",
      messages: [
        [
          'Your oldest friend',
          "Happy holidays! I've known you longer than I've owned any of my decorations, and you've held up much better.",
        ],
        [
          'The friend who throws the party every year',
          "As far as I'm concerned, the season starts when you open your front door. Thank you for getting us all in one room again.",
        ],
        [
          "A friend who doesn't celebrate much",
          "No tinsel, I promise. The year's ending, and you were one of the good parts.",
        ],
        [
          "A friend you've drifted from",
          "It's been a while, and I've wondered so often how you are. Happy holidays. If you'd like to catch up in January, I'd love that.",
        ],
        [
          'A friend after a big year',
          'What a year you had! Put your feet up over the holidays and let it all sink in.',
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: `
        A message to a coworker can be warm and short: say thanks, and wish them a good break. Cards to clients have four rules.

        - **Send them early.** In the first two weeks of December, people are still at their desks.
        - **Sign every card by hand.** A printed name looks like a mailing.
        - **Leave out the sales pitch.** An offer turns your thank-you into an ad.
        - **Use wording that fits everyone.** You can't know who will open the envelope.`,
      messages: [
        [
          'Your team',
          'Happy holidays, everyone. You did good work this year, and you were good to each other while you did it. Enjoy your time off.',
        ],
        [
          'Your desk neighbor',
          "You've overheard every one of my calls this year and never said a word. Happy holidays, and enjoy the silence!",
        ],
        [
          'Your manager',
          'Happy holidays! I appreciate how you backed me this year, and I hope you get a real break.',
        ],
        [
          'A client card signed by hand',
          'With sincere thanks for your business this year, and best wishes from all of us for a peaceful holiday season.',
        ],
        [
          'A client you work with one on one',
          "I've enjoyed our conversations this year, and I don't take your trust for granted. Have a restful holiday.",
        ],
        [
          'A supplier or vendor',
          'We kept our promises this year because you kept yours. Thank you, and happy holidays to your whole crew.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: "Describe what they're missing in detail, so they can picture it. Set a time for a call on the day, because it's easy for both sides to assume the other is busy. Mail that crosses a border needs a few extra weeks.",
      messages: [
        [
          "A grandchild who can't come home",
          "We'll miss your face this year, dear. Have a happy holiday where you are, eat well, and call when you have a minute. We are so proud of you.",
        ],
        [
          'A friend spending the holidays abroad',
          'Happy holidays, traveler! Say yes to every local custom and report back.',
        ],
        [
          "A brother who can't fly home",
          "With you away, there's nobody here to blame things on. I miss you, brother. Pick a time and I'll call.",
        ],
        [
          'Someone working through the holidays',
          "Other people get their holiday because you're on duty. Thank you. Let's celebrate on your first day off.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The holidays repeat the same customs every year, so after a death, a separation or an illness, they show exactly what has changed.

        Say the name of the person who died, ask nobody to be cheerful, and keep invitations easy to refuse. The quiet days between Christmas and New Year's Day are a good time to write. For a recent loss, see our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'The first holidays without someone',
          "There must be reminders everywhere this month. I haven't forgotten who you're missing, and I'd love to hear about them whenever you want to talk.",
        ],
        [
          "An invitation that's easy to decline",
          'Our door is open to you all through the holidays. Yes, no and maybe are all good answers, and so is changing your mind.',
        ],
        [
          'After a divorce or separation',
          "The holidays look different for you this year, and I imagine that hurts. If any of the days feel too long, I'd like to keep you company.",
        ],
        [
          'A widow or widower',
          'I am thinking of you this season, and of the life the two of you shared. Please know that you are both remembered with love.',
        ],
      ],
    },
    {
      id: 'kwanzaa',
      heading: 'Kwanzaa',
      body: `
        Kwanzaa celebrates African American and Pan-African family, community and culture, from December 26 to January 1. It was founded in 1966, and its name comes from a Swahili phrase for "first fruits." It's a cultural holiday, kept by people of many faiths, and many families celebrate Christmas as well.

        - **The seven principles.** Each day has one: Umoja (unity), Kujichagulia (self-determination), Ujima (collective work and responsibility), Ujamaa (cooperative economics), Nia (purpose), Kuumba (creativity) and Imani (faith).
        - **The kinara.** It holds seven candles: one black, three red and three green. One more is lit each day.
        - **The greetings.** Anyone can say "Happy Kwanzaa." The traditional daily greeting is "Habari gani?" ("What's the news?"), and the answer is that day's principle.
        - **The feast and the gifts.** Many families hold a feast, the karamu, on the sixth day. Gifts go mainly to children and are often books or handmade.

        If you know someone celebrates Kwanzaa, give it a line of its own in their card.`,
      messages: [
        [
          'A friend who celebrates Kwanzaa',
          'Happy Kwanzaa, my friend! Wishing you seven days of light, pride and family close by.',
        ],
        [
          'A coworker who celebrates it',
          'A joyous Kwanzaa to you and your family. Enjoy the week!',
        ],
        [
          'A family with young children',
          "Happy Kwanzaa to all of you, and especially to the little ones waiting for their turn at the kinara. What a beautiful thing you're handing down.",
        ],
        [
          'The sixth day, from someone who celebrates',
          "Habari gani? Kuumba! Here's to a full table tonight, and to leaving our community more beautiful than we found it.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for the holidays',
      body: 'One line each, for the days themselves.',
      messages: [
        ['The simplest one', 'Happy holidays to you and everyone you love!'],
        ['The group chat', 'Happy holidays, all! Post your best and worst presents here.'],
        [
          'Someone you met this year',
          "Last December I didn't even know you. What an upgrade! Happy holidays.",
        ],
        [
          'The last day before the break',
          "That's a wrap! Have a great break, and see you next year.",
        ],
        ['A little late', "Sending holiday love a bit late, now that there's time to read it."],
        ['A formal one for work', "Season's greetings, and every good wish for the coming year."],
        [
          'Someone spending the day alone',
          "Happy holidays! You're on my mind today. Feel like a call?",
        ],
      ],
      note: 'The [holiday calendar](/holiday-calendar) has every date from Thanksgiving to New Year, and the rest of the year as well.',
    },
    {
      kind: 'signup',
      heading: "Birthdays don't stop for the holidays",
      subtext:
        'Save the birthdays and anniversaries of the people on your card list. Tivalune emails you the day before each one, with a message ready to edit and send.',
      source: 'holiday_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    ({ year }) => {
      // This entry is a function because both its question and its answer change with the year;
      // the other questions are fixed objects. Two holidays are enough, since Christmas sets the
      // general mailing date and Hanukkah is the one that can call for an earlier one.
      const { hanukkah, christmas } = seasonOf(year);
      // Hanukkah has its own sentence because the advice for the first half of December can be too
      // late for it. When it begins on November 28, as in 2021, a card sent a week ahead goes out
      // around November 21. If the record is missing, that sentence is dropped and the Christmas
      // and office advice still read on from each other. The answer gives the start as sundown,
      // like the hero and the date card, so all three must keep using the evening Hanukkah begins
      // and not the first full day.
      return {
        q: `When should I send holiday cards in ${year}?`,
        a: sentences(
          `Mail them in the first half of December so they arrive before Christmas, which is on ${longDate(christmas)}.`,
          hanukkah &&
            `If someone on your list keeps Hanukkah, it begins at sundown on ${longDate(hanukkah.date)}, so send their card a week or so before that.`,
          'Cards for coworkers and clients should go before offices close for the break, and cards going overseas a little earlier.',
        ),
      };
    },
    {
      q: 'Is it okay to say "Happy holidays" instead of "Merry Christmas"?',
      a: 'Yes. It covers the whole season, so it suits mixed lists, work and clients. When you know someone celebrates Christmas, "Merry Christmas" is more personal.',
    },
    {
      q: 'What do you write in a holiday card to a client?',
      a: 'Thank them for the year, mention one piece of work you shared, wish them a restful break and sign by hand. Leave out any offers. For example: "Thank you for a good year. We especially enjoyed the spring launch. Have a restful break."',
    },
    {
      q: 'What do you say to someone who celebrates Kwanzaa?',
      a: 'Anyone can say "Happy Kwanzaa." Those who celebrate also greet each other with "Habari gani?" and answer with the principle of the day, starting with Umoja on December 26.',
    },
    {
      q: 'What do you write to someone who is grieving during the holidays?',
      a: "Name the person who died, and don't ask them to enjoy the season. Offer an invitation that's easy to decline, or send a message between Christmas and New Year's Day.",
    },
    {
      q: "Should I send a holiday card to someone who doesn't celebrate anything?",
      a: 'You can. Make it a card of thanks or good wishes for the end of the year, or send a New Year card in early January.',
    },
  ],
} satisfies Page;
