/*
 * Builds the Christmas guide as one plain data object, plus a separate pair of length bounds. Most
 * of the text is fixed, while the parts that depend on the calendar are functions: the hero
 * sentence, the date tables and the first FAQ answer get their dates as arguments when called and
 * return finished text or rows. Those functions read no clock, so the year they show is the one
 * handed in. The Orthodox date arrives beside the main one through an array, and Christmas Eve is
 * worked out here by stepping one day back from Christmas Day.
 */
import { addDays } from '#rules/civilDate.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, SIGNUP_SUBTEXT, yearRows } from '../wording.ts';

/**
 * One constant feeds the page's own path, the breadcrumb target and the lookup in pageCounts, so
 * the three can't drift apart. The lookup sets the rule for renaming: the new path needs its own
 * entry in pageCounts, because a key that isn't there would put the word "undefined" in front of
 * "messages" in the hero stats. Declared with const and no type annotation, it keeps its exact
 * literal type instead of widening to string. It has to stand above the default export, whose
 * object literal reads it as soon as the module loads.
 */
const path = '/christmas-messages';

/**
 * The bounds sit outside the page object as a named export, so changing them alters nothing in the
 * page's own data. The message texts below fit inside them: "One more sleep! Have a cozy Christmas
 * Eve." is the shortest at 42 characters, and the card message with a family update is the longest
 * at about 226. A bare "Merry Christmas!" has 16 characters and would fall below the minimum of
 * 30, so a new short text needs a few more words. When adding or trimming a message, count the
 * text itself, the second string of its pair, against this range.
 */
export const plan: Plan = {
  characters: { min: 30, max: 280 },
};

/**
 * The array order of blocks puts the date tables first, then the card section that the hero's jump
 * link targets: '#card' has to match the id 'card', so rename both together. Each message is a
 * pair, with the situation first and the text to copy second. The strings 'faq' and 'related' mark
 * places in the sequence, and the questions themselves live in the faq array, whose first entry is
 * a function because its answer contains dates. Using satisfies checks the object against Page and
 * gives the callbacks their parameter types, while keeping the object's own narrower type.
 */
export default {
  path,
  occasion: 'christmas',
  crumbs: [{ label: 'Christmas Messages', to: path }],
  holiday: 'christmas',
  otherHolidays: ['orthodoxChristmas'],
  hero: {
    h1: 'Christmas Messages: What to Write in a Christmas Card',
    lead: 'For some people on your list, your Christmas card is the only letter they get all year. Pick the section for the person, copy what fits, and swap in one detail of your own.',
    // The Orthodox date is the first element of the third argument, in line with the single entry
    // in otherHolidays. Putting another holiday ahead of that entry would mean changing this
    // destructuring too, and an empty array would throw at orthodox.date. The unused _next holds
    // the second position so that the third can be reached. The first FAQ entry takes the same
    // three parameters, but the dates function of the 'when' block gets the array second, so a
    // parameter list can't be copied from one to the other unchanged.
    date: (day, _next, [orthodox]) =>
      `Christmas Day falls on ${longDate(day.date)}, and Orthodox churches that keep the Julian calendar celebrate on ${longDate(orthodox.date)}.`,
    countdown: { name: 'Christmas', today: 'Merry Christmas' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, family, your partner, friends, coworkers and clients, someone far away, someone grieving, messages of faith, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Christmas?',
      body: "Christmas Day is December 25, and for many families Christmas Eve matters just as much. Orthodox churches that keep the Julian calendar, among them the Russian, Serbian and Georgian churches, celebrate on January 7, as do the Coptic and Ethiopian churches. The Greek, Romanian and Bulgarian Orthodox churches keep December 25. It's fine to ask an Orthodox friend which day their family keeps.",
      // Christmas Eve is derived, not supplied: addDays with -1 turns December 25 into December
      // 24, which stays in the same year, so the label can reuse that day's year. The slice limits
      // the table to the Eve of the first listed Christmas, and with an empty list it spreads to
      // no row instead of failing as days[0].date would. Orthodox Christmas uses its own year
      // because January 7 lies across the new year: the one that follows December 25, 2025 is
      // January 7, 2026, so borrowing the Eve's year would mislabel it.
      dates: (days, [orthodox]) => [
        {
          heading: 'Christmas Day',
          rows: yearRows('Christmas', days),
        },
        {
          heading: 'Christmas Eve and Orthodox Christmas',
          rows: [
            ...days.slice(0, 1).map(({ year, date }) => ({
              label: `Christmas Eve ${year}`,
              date: addDays(date, -1),
            })),
            { label: `Orthodox Christmas ${orthodox.year}`, date: orthodox.date },
          ],
          note: 'January 7 is December 25 in the Julian calendar, which some Orthodox churches still keep.',
        },
      ],
    },
    {
      id: 'card',
      heading: 'What to write in a Christmas card',
      body: `
        Keep it short. The card already has a greeting printed in it, and you may have a stack to get through, so three lines of your own are plenty.

        1. **Open with their name.** Include the children's names if you're writing to a household.
        2. **Add one memory from this year.** A visit, a phone call or a favor will do.
        3. **Close with a wish that fits them.** New parents may want sleep more than merriment.

        **If you add a family update,** hold it to two or three sentences and end by asking about theirs.

        **Mail it in the first half of December,** and earlier if it's going abroad or to a military address. Your postal service publishes send-by dates each year. A late card is still welcome.`,
      messages: [
        [
          'With a short family update',
          "Merry Christmas from all of us! The year went by in a blur of ordinary days, with a few we'll be talking about for a long time. We're ending it together and grateful. Now it's your turn: write back and tell us how everyone is.",
        ],
        [
          'Someone you only hear from at Christmas',
          'One card a year, and I look for your handwriting in the mail every December. Wishing you a merry Christmas and a healthy, happy new year.',
        ],
        [
          'The neighbors',
          'Merry Christmas from our house to yours. This street is a friendlier place with you on it.',
        ],
        [
          "Your child's teacher",
          'Thank you for the patience and care you have shown our child this fall. We wish you a very merry Christmas and a long, quiet break.',
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: "A specific memory does the most work here, so add one if you can. Write by hand to older relatives, who may keep the card on display for weeks. Thank your in-laws for something in particular. For a baby's first Christmas, write to the parents, since they're the ones who will read it and save it.",
      messages: [
        [
          'Your parents',
          'Merry Christmas, Mom and Dad. However old I get, the day only really starts once I have heard your voices. I love you both.',
        ],
        [
          'Your grandparents',
          'Dear Grandma and Grandpa, may your Christmas be filled with all the warmth and love you have always given us.',
        ],
        [
          'Your in-laws',
          'Thank you for making room for me in your Christmas. I started out learning your traditions, and somewhere along the way they became mine.',
        ],
        [
          'Your sister',
          "Merry Christmas, sis! You're the only one who remembers it all the way I do, and the only one who'd argue about the details.",
        ],
        [
          'Your children',
          "Watching you on Christmas morning is my favorite part of the whole year. You'll never be too old for that. I love you so much.",
        ],
        [
          "A baby's first Christmas",
          "Happy first Christmas as a family! The baby won't remember a minute of it, and you'll never forget it.",
        ],
        [
          'Grown children hosting for the first time',
          "Christmas at your place! We couldn't be prouder. Do it your own way, start whatever traditions you like, and tell us when to stay out of the kitchen.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "A few honest lines are enough. Mention something only the two of you would understand. If you're spending the day with separate families, hide the note in their bag before they leave. If you're together, put it in a stocking or on a pillow, where they can read it without an audience.",
      messages: [
        [
          'Your first Christmas together',
          "Our first Christmas! I can't wait to find out which of the things we do this year turn into the things we always do.",
        ],
        [
          'Spending Christmas apart',
          "Have a wonderful day with your people. I'll be over here working your name into every conversation. Merry Christmas, my love.",
        ],
        [
          'A note tucked into a gift',
          'The wrapping is my own work, so please be kind. I love you.',
        ],
        [
          'After many years together',
          "I've lost track of the presents over all these Christmases, but I remember you in every one of them. Here's to one more, my dear.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "A friend's card can be lighter than a family one. Bring up a story you share, and suggest a real plan for seeing each other. If a friend will be alone at Christmas, give them a specific invitation that's easy to decline, and call on the day either way.",
      messages: [
        [
          'A close friend',
          "Merry Christmas to the one person on my list who'd forgive me for a terrible present. Keep that in mind.",
        ],
        [
          'An old friend you rarely see',
          'Every year I get to your name on my card list and sit there remembering things for ten minutes. Merry Christmas, old friend. Can we make this the year we visit?',
        ],
        [
          'The friend who hosts Christmas',
          'Thank you for opening your home to all of us. You give a lot of people a real Christmas, and we know how much work that takes.',
        ],
        [
          'A friend spending Christmas alone',
          "Would you like to spend Christmas afternoon with me? Come as you are and leave when you like. If you'd rather have a quiet day, that's completely fine, and I'll just call to say hello.",
        ],
        [
          'A friend after a heavy year',
          "This year asked far too much of you. I'm wishing you a gentle Christmas, with nothing to handle for a few days.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: 'Write a line or two about the year you shared, and send it before the office empties. Not everyone celebrates Christmas, but a message about the break fits them all, and our [holiday card messages](/holiday-messages) have more like that. Thank clients without adding a sales note.',
      messages: [
        [
          'Your team',
          "Merry Christmas to all who celebrate, and a good rest to every one of you. I'm proud of what we got done this year. The remainder can wait until January.",
        ],
        ['A coworker', "Merry Christmas! May nobody need anything from you until you're back."],
        [
          "A coworker who doesn't celebrate Christmas",
          "Enjoy the slow days at the end of the year. You've been a big help to me these past twelve months, and I didn't want to sign off without saying so.",
        ],
        [
          'Your manager',
          'Thank you for your guidance and your trust this year. Wishing you and your family a very merry Christmas.',
        ],
        [
          'A client',
          'It has been a pleasure to work with you this year. Please accept our warmest wishes for Christmas and for a prosperous new year.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'Send them what they miss: who came, what went wrong, what the house looks like. Suggest a time to call in their time zone, and mail cards early. A message to someone deployed should stay warm and full of news. Military mail has earlier send-by dates, so look them up in November.',
      messages: [
        [
          'Family abroad',
          'Merry Christmas across all those miles! Tell us what time suits you there, and we will pass you around the room until everyone has had a turn.',
        ],
        [
          'Someone deployed',
          "Merry Christmas from home, where you're loved and talked about constantly. We'll do the whole thing over when you're back, whatever month it is.",
        ],
        [
          "Someone who can't travel home",
          "I know you'd be here if you could, so please don't spend a minute feeling bad about it. You're part of our Christmas wherever you wake up.",
        ],
        [
          'A friend who moved overseas',
          "Merry Christmas! What do they do there that we should be doing here? Send pictures. December's not the same without you.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        The first Christmas after a death is full of things that person used to do. Say their name. Don't ask anyone to be merry, and make every invitation easy to turn down. Write again in the quiet days after Christmas, when the visitors have gone.

        If the loss is recent, our [condolence messages](/condolence-messages) may fit better than a Christmas card.`,
      messages: [
        [
          'The first Christmas after a death',
          "I know this is the first Christmas since your loss, and I'm so sorry. Keep whichever traditions comfort you and let the others go this year.",
        ],
        [
          'An empty chair at the table',
          'I know where your eyes will go when everyone sits down to Christmas dinner. I miss seeing them there, too.',
        ],
        [
          "A message that doesn't ask for cheer",
          "You don't have to feel festive for me. I'm sending love for Christmas, however the day turns out.",
        ],
        [
          "An invitation that's easy to decline",
          "You'd be very welcome with us on Christmas Day, for ten minutes or until dark. You can decide that morning, and you won't have to explain.",
        ],
        [
          'A parent who lost their partner',
          "You two made Christmas together for so long. I can't imagine how it feels to face it on your own. We can talk about it as much or as little as you want. I love you.",
        ],
      ],
    },
    {
      id: 'faith',
      heading: 'If you share their faith',
      body: "These are for people who share your Christian faith. Quote scripture exactly and name the verse; the ones below are from the King James Version. One verse and a line of your own are enough. For someone who doesn't share the faith, choose from the family or friends sections.",
      messages: [
        [
          'A verse sung at the midnight service',
          '"Glory to God in the highest, and on earth peace, good will toward men." (Luke 2:14) May that peace fill your home this Christmas.',
        ],
        [
          'A believer having a hard year',
          '"The people that walked in darkness have seen a great light." (Isaiah 9:2) I know how long this year has been. You are in my prayers this Christmas.',
        ],
        [
          'New parents',
          '"For unto us a child is born, unto us a son is given." (Isaiah 9:6) What a year to hear the Christmas story, with a baby in your own arms. God bless your family.',
        ],
        [
          'On the name Emmanuel',
          '"They shall call his name Emmanuel, which being interpreted is, God with us." (Matthew 1:23) May you know that He is with you at Christmas and all through the year.',
        ],
        [
          'Your pastor',
          'Thank you for caring for our congregation so faithfully. May Christmas bring you the joy you preach, and the days after it some rest.',
        ],
        [
          'A friend from church',
          "It's a blessing to worship beside you. Wishing you a holy and happy Christmas!",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Christmas Day',
      body: 'For Christmas morning, the family chat or a friend who just crossed your mind. Each one fits in a single text.',
      messages: [
        ['Plain and simple', 'Merry Christmas! Wishing you a day full of love and good company.'],
        [
          'The family chat on Christmas morning',
          "Merry Christmas, everybody! Who's up? Pajama photos, please.",
        ],
        ['Christmas Eve', 'One more sleep! Have a cozy Christmas Eve.'],
        ['A friend from way back', 'Merry Christmas from someone who knew you when.'],
        ['The British way', 'Happy Christmas to you and yours. Have a lovely day!'],
        [
          'Across a time difference',
          "Merry Christmas! Our clocks disagree, but I'm celebrating with you anyway.",
        ],
        [
          'A late wish',
          "Christmas has twelve days, so I'm counting this as on time. Merry Christmas!",
        ],
        [
          'Orthodox Christmas on January 7',
          'Christ is born! A blessed Christmas to you and your family today.',
        ],
      ],
      note: 'For the rest of December and January, see our [holiday card messages](/holiday-messages), [Hanukkah messages](/hanukkah) and [New Year messages](/new-year-messages).',
    },
    {
      id: 'sign',
      heading: 'How to sign a Christmas card',
      body: `
        Choose the closing you'd be comfortable saying at their door, and sign by hand even if your name is printed.

        - **Family and close friends:** "With love" or "Love and hugs"
        - **A partner:** "All my love" or "Always yours"
        - **Neighbors and acquaintances:** "Warmly" or "With best wishes for Christmas"
        - **Coworkers and clients:** "With thanks" or "Warm regards"
        - **A couple or family sending together:** "Love from all of us," then each first name

        In Britain and Ireland, "Happy Christmas" is as common as "Merry Christmas." If your family changed this year through a marriage, a birth or a separation, write out the full names once, so everyone knows how to address the next card.`,
    },
    {
      kind: 'signup',
      heading: 'Remember the people on your card list',
      subtext: SIGNUP_SUBTEXT,
      source: 'christmas_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, _next, [orthodox]) => ({
      q: `When is Christmas ${day.year}?`,
      a: `Christmas Day ${day.year} is on ${longDate(day.date)}, and Christmas Eve is ${longDate(addDays(day.date, -1))}. Western churches and everyday calendars always keep December 25. Orthodox churches that keep the Julian calendar celebrate on January 7; the next one is ${longDate(orthodox.date)}.`,
    }),
    {
      q: 'What do you write in a Christmas card?',
      a: 'Their name, one memory from this year and a wish that fits them. For example: "Dear Ruth, your visit in June was the best week of our summer. Wishing you a peaceful Christmas in the new house."',
    },
    {
      q: 'When should I mail Christmas cards?',
      a: "In the first half of December within your own country, and earlier for cards going abroad or to military addresses. Check your postal service's send-by dates. If you miss them, send the card anyway: late ones are still welcome.",
    },
    {
      q: 'Is it "Merry Christmas" or "Happy Christmas"?',
      a: 'They mean the same thing. "Merry Christmas" is usual in the United States and Canada, while people in Britain and Ireland use both.',
    },
    {
      q: 'Can I say "Merry Christmas" to someone who doesn\'t celebrate it?',
      a: "It's usually taken kindly, but a wish that fits them is better. For coworkers, clients and anyone whose traditions you don't know, wish them a restful break or thank them for the year.",
    },
    {
      q: 'What do you write to someone who is grieving at Christmas?',
      a: "Say they're on your mind, name the person they lost, and leave out the merry wish. Make any invitation easy to decline, and write again a few days after Christmas.",
    },
    {
      q: 'How do you sign a Christmas card from a couple or a family?',
      a: "List everyone, with the writer's own name last. First names are enough for people who know you. For someone new, write your full names once.",
    },
  ],
} satisfies Page;
