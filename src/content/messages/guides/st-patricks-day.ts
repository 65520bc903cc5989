/*
 * Builds the St. Patrick's Day messages page as one data object, with a few functions for the
 * wording that depends on the year. Fixed copy sits in the object as strings, while anything tied
 * to a date is a function that receives HolidayOccurrence values and returns text or rows. The
 * same date sentence serves the hero and the first FAQ answer, and a second helper turns the
 * weekday of March 17 into a note under each year's date. No state is kept between calls, so a
 * function's result depends on the occurrence passed in. The page's path is also the key for its
 * message count.
 */
import { weekdayOf } from '#rules/civilDate.ts';
import type { HolidayOccurrence } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, sentences } from '../wording.ts';

/**
 * Used three times below: as the page's own path, as the breadcrumb target and as the key into
 * pageCounts. Keeping it in one constant stops the three from drifting apart. Because it is a
 * const without a type annotation, TypeScript keeps the exact string as its type, not just string.
 * It has to stay above the default export, which reads it as soon as the module is evaluated.
 */
const path = '/st-patricks-day';

/**
 * Shared by hero.date and the first FAQ answer, so both give the date in identical words. The year
 * comes from the occurrence's own field and is not parsed out of the date: with year 2026 the text
 * starts "St. Patrick's Day 2026 is on" and longDate supplies the rest. The object below reads
 * this constant while the module loads, so moving it under the export would throw a
 * ReferenceError. An occurrence is required, since destructuring undefined throws.
 */
const dateSentence = ({ year, date }: HolidayOccurrence) =>
  `St. Patrick's Day ${year} is on ${longDate(date)}.`;

/**
 * Picks one of two notes for a year's date: one for a weekend, where Ireland and Northern Ireland
 * differ, and one for Monday to Friday, where both have the day off. The wording names March 17
 * outright and takes just the year from the occurrence, so the helper fits this holiday and no
 * other. It is called from the dates function in the "when" block, once per year shown. As a
 * function declaration it is hoisted, so its place in the module doesn't matter, unlike the arrow
 * constant above.
 */
function weekdayNote({ year, date }: HolidayOccurrence) {
  // The comparisons below fix the numbering this code relies on: 0 is Sunday, 1 is Monday, 5 is
  // Friday and 6 is Saturday. That matches JavaScript's own getDay, not the ISO scheme in which
  // Sunday is 7. The value is worked out once and then drives every choice in the function, so a
  // change of numbering would alter the weekend test, the day name and the long weekend test
  // together.
  const weekday = weekdayOf(date);
  // Saturday and Sunday sit at opposite ends of the numbering, so the test needs two comparisons
  // and can't be written as a single range. It comes first and returns, which means that the code
  // after it deals with 1 to 5 alone. For example, March 17, 2024 gives 0 and March 17, 2029 gives
  // 6, so both take this branch, while 2026 gives 2 and falls through.
  if (weekday === 6 || weekday === 0) {
    // Only 6 or 0 can reach this line, so the inner choice needs one comparison and anything other
    // than 6 is Sunday. For 2029 the note opens "March 17, 2029 is a Saturday", and for 2024 it
    // says Sunday. The rule about the substitute weekday is also told in the body of the "when"
    // block, so a change to one text needs the same change in the other. "Normally" is part of the
    // meaning, because the Monday is given as the usual case and not as a certainty.
    return `March 17, ${year} is a ${weekday === 6 ? 'Saturday' : 'Sunday'}. In Northern Ireland a substitute weekday becomes the bank holiday, normally the Monday after; in Ireland there is no automatic Monday off.`;
  }
  // Monday and Friday are the two weekdays that touch a weekend, so a day off then makes three
  // days in a row. In 2025 the date gives 1 and in 2028 it gives 5, so both count. In 2026 it
  // gives 2, a Tuesday, and doesn't, because a working Monday lies between the holiday and the
  // weekend. Saturday and Sunday have already returned above.
  const longWeekend = weekday === 1 || weekday === 5;
  // The optional part carries its own comma and leading space, and the full stop sits outside it,
  // so the sentence is punctuated correctly either way. For 2025 it ends "in Northern Ireland, so
  // a long weekend there." and for 2026 it ends "in Northern Ireland." The word "there" covers
  // both places, which holds because on a weekday neither needs a substitute day.
  return `A public holiday in Ireland and a bank holiday in Northern Ireland${longWeekend ? ', so a long weekend there' : ''}.`;
}

/**
 * Exported by name, apart from the page, so these limits are not a field of the page object. The
 * messages below fit well inside the range: the shortest, "A very happy St. Patrick's Day to
 * you!", has 38 characters, and the longest, to a grandparent who came from Ireland, has 199. Keep
 * min below max, and measure a new message against both ends before adding it, since a two-word
 * greeting could fall under 20.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * Blocks stand in reading order, and the bare strings 'faq' and 'related' hold places among them.
 * Several parts must change together: jump.to has to match the id 'card', hero.stats names the
 * message sections by hand, and the phrases under foreign.ga repeat the Irish in the copy, accents
 * included. In the first FAQ entry, next may be absent, so it is tested before next.date is read;
 * without the test, a missing next would throw. Using satisfies checks the object against Page,
 * and types the callback parameters, without widening what is exported.
 */
export default {
  path,
  crumbs: [{ label: "St. Patrick's Day Messages", to: path }],
  holiday: 'stPatricksDay',
  foreign: {
    ga: [
      'Lá Fhéile Pádraig sona duit',
      'Lá Fhéile Pádraig sona daoibh',
      'Beannachtaí na Féile Pádraig',
      'Beannachtaí na Féile Pádraig ort',
      'Ar dheis Dé go raibh a anam',
      'Ar dheis Dé go raibh a hanam',
      'Seachtain na Gaeilge',
      'Pádraig',
      'mo ghrá',
      'Maith thú',
    ],
  },
  hero: {
    h1: "St. Patrick's Day Messages and Wishes, at Home or Abroad",
    lead: "March 17 is Ireland's national holiday and the feast of its patron saint, and Irish families mark it wherever they live. The best messages are short, warm and about the person. Here are some for family, a partner, friends, coworkers and anyone far away or grieving, each with a Copy button. Change one detail so it sounds like you.",
    date: dateSentence,
    countdown: { name: "St. Patrick's Day", today: "Happy St. Patrick's Day" },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages to copy: cards, the greeting in Irish, family, a partner, friends, work, family abroad, a hard year, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: "When is St. Patrick's Day?",
      body: `
        It's on March 17 every year, the date traditionally given for the death of Ireland's patron saint in the fifth century. It has been an official Christian feast since the early 1600s and is observed by several churches. It's also a celebration of Irish heritage, with parades, festivals and gatherings for traditional music and dancing.

        In Ireland it's a public holiday, and most businesses and schools close. In Northern Ireland it's a bank holiday, which moves to a substitute weekday, normally the Monday after, when March 17 falls on a weekend. Ireland has no automatic Monday off: qualifying employees get an extra day of leave, an extra day's pay or a paid day off within a month. The day is also a public holiday in Montserrat and for provincial government employees in Newfoundland and Labrador. Elsewhere it's widely celebrated but isn't a day off.`,
      // Makes one group per occurrence, in the order received, each with a single row and its own
      // note. The groups are split by year because the note depends on the weekday: 2025 mentions
      // a long weekend, 2026 doesn't, and 2029 explains the substitute day. One shared group
      // couldn't carry three different notes. The whole occurrence goes to weekdayNote, which
      // needs both its year and its date. An empty list gives an empty array, with no heading left
      // over.
      dates: (days) =>
        days.map((day) => ({
          heading: `St. Patrick's Day ${day.year}`,
          rows: [{ label: "St. Patrick's Day", date: day.date }],
          note: weekdayNote(day),
        })),
    },
    {
      id: 'greetings',
      heading: 'Irish greetings people use',
      body: `
        Most people say it in English, but a few words of Irish are always welcome.

        - **Happy St. Patrick's Day** suits everyone.
        - **Happy Paddy's Day** is the relaxed form. It has two d's because it comes from Pádraig, the Irish form of the name.
        - **Lá Fhéile Pádraig sona duit** (law AY-leh PAW-drig SUN-uh ditch) is "Happy St. Patrick's Day" to one person.
        - **Lá Fhéile Pádraig sona daoibh** (law AY-leh PAW-drig SUN-uh deev) is the same to more than one.
        - **Beannachtaí na Féile Pádraig** (BAN-ukh-tee nuh FAY-leh PAW-drig) means "St. Patrick's Day greetings" or "blessings." It's right for the top of a card.
        - **Beannachtaí na Féile Pádraig ort** (the same, ending in "urt") wishes one person a blessed St. Patrick's Day.

        These pronunciations are approximate and vary by region, so listen to an Irish speaker first. In writing, copy the Irish letter for letter, accents included. Seachtain na Gaeilge, the Irish language festival, runs from March 1 to St. Patrick's Day and is a good time to try it out.`,
    },
    {
      id: 'card',
      heading: "What to write in a St. Patrick's Day card",
      body: `
        A card doesn't need to be long.

        1. **The greeting.** In English or in Irish.
        2. **Something true about the person.** Their town, their music, what they've taught you.
        3. **A line that looks ahead.** To the day itself or your next visit.

        If you quote a traditional Irish blessing, keep it to a line or two and say that it's a blessing. Then put your own words beneath it.`,
      messages: [
        [
          'Grandparents in Ireland',
          "Dear Granny and Granddad, happy St. Patrick's Day! Everyone else is celebrating Ireland today. To me, Ireland is the two of you. I can't wait for our next visit.",
        ],
        [
          "A friend's first year in Ireland",
          "Your first St. Patrick's Day in the place itself! Enjoy the parade, bring a raincoat, and tell me what we've been getting wrong.",
        ],
        [
          'A teacher of Irish dance or music',
          'Beannachtaí na Féile Pádraig. Thank you for passing on the tradition with such patience and care, especially in your busiest month.',
        ],
        [
          "From a friend who isn't Irish",
          "I can't claim a single Irish ancestor, but I do have you, and that's reason enough to celebrate.",
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: `
        The day brings out family stories, so name one person or one place from yours.

        For older relatives, send a card before the 17th and call on the day. Tell children and grandchildren where the family comes from. They may not think to ask for years.`,
      messages: [
        [
          'Your parents',
          "Happy St. Patrick's Day, Mom and Dad. Thank you for making sure we knew where we came from.",
        ],
        [
          'A grandparent who came from Ireland',
          "Every March I think about how much courage it took to leave, and how much of home you managed to bring along. Our whole family grew out of that journey. Happy St. Patrick's Day, with love and thanks.",
        ],
        [
          'A grandchild',
          "Happy St. Patrick's Day, pet! Did you know that part of your story starts in Ireland? Ask me, and I'll show you on the map.",
        ],
        [
          'A brother or sister',
          "Happy Paddy's Day to the only person who tells the family stories almost as well as I do.",
        ],
        [
          'The family group chat',
          "Happy St. Patrick's Day to the whole clan! Let's see everyone in their green.",
        ],
        [
          'A cousin who keeps the family history',
          'Thanks to you, we have names and townlands where we used to have "somewhere in Ireland." Happy St. Patrick\'s Day to our historian!',
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "It isn't a romantic holiday, so offer a plan, a memory of a trip or a thank-you. If your partner is Irish, learn the greeting. If you're the Irish one, tell them what the day means to you.",
      messages: [
        [
          "A partner who's Irish",
          "Lá Fhéile Pádraig sona duit, mo ghrá. I've been practicing, so ask me to say it out loud.",
        ],
        [
          'A plan for the day',
          "Let's find some live music tonight and stay for one more tune than we should.",
        ],
        [
          'A trip you took together',
          "Today has me thinking about our trip to Ireland. I'd get rained on with you again anytime.",
        ],
        [
          'A partner who misses home',
          "I know you'd give a lot to be home today. Thank you for making a life here with me. Tell me what you'd be doing there, and we'll get as close as we can.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Friends mark the day with plans, so your message can be the invitation, the thank-you the next morning or a note to whoever missed it. Write to an Irish friend in your own voice. They've heard the novelty-card one.",
      messages: [
        [
          'An invitation to the parade',
          "Come to the parade with me! Wear something green and something warm, and we'll cheer for every last pipe band.",
        ],
        [
          'A friend who hosted',
          "Thank you for a great St. Patrick's Day. Good music, good people and a host who made it look easy.",
        ],
        [
          "A close friend who's Irish",
          "Happy St. Patrick's Day! Ireland has given the world a great deal, but I'm most grateful for you.",
        ],
        [
          "A friend who's home sick",
          "What a day to be stuck in bed! Rest up. We'll have our own St. Patrick's Day when you're better, without the crowds.",
        ],
        [
          'A friend learning Irish',
          "Lá Fhéile Pádraig sona duit! A whole day for showing off what you've learned. Maith thú!",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: `
        A short greeting is enough. The day is a holiday in Ireland and Northern Ireland, so greet colleagues and clients there the day before or earlier that week, and expect no replies on the 17th.

        A colleague from Ireland may be far from family today. Wish them well, and don't ask them to explain the day or entertain the office.`,
      messages: [
        ['A coworker', "Happy St. Patrick's Day! Hope you get out in time to enjoy some of it."],
        [
          'Colleagues in Ireland, the day before',
          "Have a great St. Patrick's Day tomorrow, all of you. Nothing on our end needs an answer before you're back.",
        ],
        [
          'A client in Ireland',
          "With best wishes to you and your team for St. Patrick's Day. We value our partnership and wish you an enjoyable holiday.",
        ],
        [
          'An Irish colleague working abroad',
          "It must be odd to be at work today while everyone at home is off. Happy St. Patrick's Day! We're glad to have you here.",
        ],
        [
          'A manager writing to the staff',
          "Happy St. Patrick's Day to everyone who's marking it, and especially to our Irish colleagues. If you're heading to a parade or calling home, enjoy it.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: `
        Irish people abroad can miss home sharply on the 17th. Send them small news from home, or write home if you're the one away. Mind the clock: the day is ending in Australia as Ireland's parades begin, and North America is just waking up.

        For relatives whose families left generations ago, mention the county or the person who emigrated. For other days, there are [miss you messages](/miss-you-messages).`,
      messages: [
        [
          'A parent in Ireland to a child abroad',
          "Happy St. Patrick's Day, love. Nothing has changed here, except that you're not in it. Mind yourself, and ring when you get a minute.",
        ],
        [
          'A child abroad to a parent in Ireland',
          "Everything's green over here today, Mam, and none of it is the right shade. Missing you and home.",
        ],
        [
          'A brother or sister who emigrated',
          "Happy Paddy's Day! Enjoy being the most popular person in the room over there. We knew you first, and we miss you.",
        ],
        [
          'Cousins with Irish roots abroad',
          "Happy St. Patrick's Day from the branch of the family that stayed. There's a welcome here whenever you want to see where it all started.",
        ],
        [
          "Someone who can't get home this year",
          "I'm sorry you couldn't get back for the 17th. Home will keep, and so will we.",
        ],
        [
          'A student away from home',
          "Happy St. Patrick's Day! Have a great time, look after your friends and send home one photo that's fit for the fridge.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        In many families one person made the day, and the first one without them is hard. Use their name, share a memory and don't ask anyone to be cheerful.

        At Irish funerals people say "I'm sorry for your trouble." The traditional prayer is **Ar dheis Dé go raibh a anam**, "may his soul be at God's right hand." For a woman it's **Ar dheis Dé go raibh a hanam**. You'll find more in our [condolence messages](/condolence-messages).`,
      messages: [
        [
          "A first St. Patrick's Day without a parent",
          "I can't see the date without thinking of your dad, and of you. Ar dheis Dé go raibh a anam.",
        ],
        [
          'Someone who lost a grandmother',
          "You must be missing your grandmother today. If you ever feel like telling me one of her stories, I'd love to hear it.",
        ],
        [
          'An offer of company',
          "If the parades are too much this year, I'm free for a walk somewhere quiet. No answer needed unless it's yes.",
        ],
        [
          'A day that is hard for another reason',
          "I know the 17th isn't an easy day for you. I'm a phone call away, early or late.",
        ],
      ],
    },
    {
      id: 'short',
      heading: "Short texts for St. Patrick's Day",
      body: 'These are for the morning of the 17th, the family group chat or a friend at the parade. Each one works as it is.',
      messages: [
        ['The simplest one', "A very happy St. Patrick's Day to you!"],
        ['In Irish, to one person', 'Lá Fhéile Pádraig sona duit! Have a great day.'],
        ['In Irish, to a group chat', 'Lá Fhéile Pádraig sona daoibh, one and all!'],
        ['A friend at the parade', "Enjoy the parade! Here's to a dry spot near the front."],
        [
          'Someone named Patrick',
          'Happy feast day, Patrick! Nice of everyone to dress up for you.',
        ],
        ['Someone far from home', "Sending you a bit of home this St. Patrick's Day."],
        ['For the top of a card', 'Beannachtaí na Féile Pádraig, from our house to yours.'],
        [
          'A day late',
          'The shamrock has wilted, but the good wishes are fresh. Happy 18th of March!',
        ],
      ],
      note: "The season also brings [International Women's Day](/womens-day) on March 8, [Nowruz](/nowruz) at the March equinox and [Easter](/easter). The [holiday calendar](/holiday-calendar) has every other date.",
    },
    {
      id: 'leave-out',
      heading: 'What to leave out',
      body: `
        A few greeting-card standbys wear thin with Irish people.

        - **Drinking jokes.** They rest on an old stereotype, and plenty of people don't drink.
        - **Leprechauns, pots of gold and the luck of the Irish.** Save them for small children.
        - **Stage-Irish phrases.** Skip "top o' the mornin'" and any attempt to spell an accent.
        - **"St. Patty's Day."** The short form is Paddy, with two d's.

        Green clothes and a sprig of shamrock, on the other hand, are a real part of the day. Legend says that Patrick used the shamrock's three leaves to explain the Trinity.`,
    },
    {
      kind: 'signup',
      heading: "Keep the dates of the people you'd call on the 17th",
      subtext:
        'Save the birthdays and anniversaries of the people on your list, at home or abroad. Tivalune emails you the day before each one, with a message ready to edit and send.',
      source: 'st_patricks_day_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is St. Patrick's Day ${day.year}?`,
      a: sentences(
        dateSentence(day),
        "It's on March 17 every year, the date traditionally given for Saint Patrick's death.",
        next && `The one after that is on ${longDate(next.date)}.`,
        'The day is a public holiday in Ireland and a bank holiday in Northern Ireland.',
      ),
    }),
    {
      q: "How do you say Happy St. Patrick's Day in Irish?",
      a: `To one person, Lá Fhéile Pádraig sona duit (roughly "law AY-leh PAW-drig SUN-uh ditch"). To more than one, Lá Fhéile Pádraig sona daoibh, which ends in "deev." On a card, Beannachtaí na Féile Pádraig means "St. Patrick's Day greetings."`,
    },
    {
      q: "Is it St. Paddy's Day or St. Patty's Day?",
      a: "Paddy's, from the Irish name Pádraig. Patty is short for Patricia and grates on some Irish people. Writing St. Patrick's Day in full avoids the question.",
    },
    {
      q: "Is St. Patrick's Day a public holiday?",
      a: "It's a public holiday in Ireland and a bank holiday in Northern Ireland. It's also a holiday in Montserrat and for provincial government employees in Newfoundland and Labrador. In the United States it's widely celebrated but isn't a federal holiday.",
    },
    {
      q: "What do you write in a St. Patrick's Day card?",
      a: `A greeting, one true detail about the person or their family, and a line about the day or your next meeting. For example: "Happy St. Patrick's Day! I think of you whenever I hear a fiddle. See you at Easter."`,
    },
    {
      q: "Is St. Patrick's Day a religious holiday?",
      a: "It's the feast day of Saint Patrick in several churches, and many people go to a service. It's also a celebration of Irish heritage, marked by people of every faith and none.",
    },
    {
      q: "What do you say to someone who is grieving on St. Patrick's Day?",
      a: `Name the person who died and share a memory. After a recent death, the Irish way to say it is "I'm sorry for your trouble." Offer your company in a way that's easy to turn down.`,
    },
  ],
} satisfies Page;
