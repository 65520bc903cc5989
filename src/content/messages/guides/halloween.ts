/*
 * Holds the copy of the Halloween greetings page as one typed object, along with a small exported
 * plan of length limits. Nearly all of it is fixed text; the parts that depend on the calendar are
 * callbacks, which receive dated occurrences as arguments and return finished sentences or tables,
 * so no year is typed into the copy. Día de los Muertos is treated as a second holiday with its
 * own occurrence, and the hero line and the date tables read both. The path ties the page to its
 * breadcrumb and its message count. Nothing here keeps state, and the callbacks depend only on
 * what they are handed.
 */
import { FirstDateBlock } from '../../../components/signup/PageFirstDateForm.tsx';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, yearRows } from '../wording.ts';

/**
 * One constant feeds three places that must agree: the page's own path, the breadcrumb link, and
 * the key used to look up the message count for the hero stats. The lookup needs an entry under
 * exactly this string, because an undefined result would be written into the sentence as the word
 * "undefined". When the route changes, change it here and make sure the counts carry the new key
 * as well.
 */
const path = '/halloween';

/**
 * Character limits kept apart from the page object, as a separate export. The message texts below
 * sit well inside the range: the shortest, "Have a safe and happy Halloween!", is 32 characters
 * against a minimum of 25, and none comes near 240. Keep both ends in mind when adding a very
 * short text or a long card note. The limits are specific to this page, and the Hanukkah page sets
 * different ones.
 */
export const plan: Plan = {
  characters: { min: 25, max: 240 },
};

/**
 * Several strings here depend on each other. The jump link "#kids" has to match the id of a block,
 * so renaming that block means changing the link too. The first entry of otherHolidays is the one
 * the callbacks unpack as dia, so a new holiday belongs after it. The foreign phrases, keyed by
 * language tag, are spelled as they appear in the copy. The stats sentence names its groups by
 * hand, in block order, while only the number is looked up. Using satisfies checks the object
 * against Page yet keeps its narrower inferred type.
 */
export default {
  path,
  crumbs: [{ label: 'Halloween Messages', to: path }],
  holiday: 'halloween',
  otherHolidays: ['diaDeLosMuertos'],
  foreign: { es: ['Día de los Muertos', 'ofrenda'] },
  hero: {
    h1: 'Halloween Messages for Kids, Grandkids, Family and Friends',
    lead: 'Halloween notes are small: a line in a lunchbox, a card for a grandchild, a text to the friend who throws the party. The ones people keep mention something real. Pick the person below, copy a message, and swap in your own details.',
    // The underscore marks the following Halloween as unused, but the parameter has to stay,
    // because the other holidays arrive third. Destructuring takes the first of them and needs it
    // to exist: with an empty list dia would be undefined and reading its date would throw.
    // Halloween is a single day, so only day.date is read, whereas Día de los Muertos needs both
    // date and end. The sentence gives a year only to Halloween and calls the other holiday "the
    // next", so it still reads correctly if the two occurrences belong to different years.
    date: (day, _next, [dia]) =>
      `Halloween ${day.year} is on ${longDate(day.date)}. The next Día de los Muertos is on ${longDate(dia.date)} and ${longDate(dia.end)}.`,
    countdown: { name: 'Halloween', today: 'Happy Halloween' },
    jump: { label: 'Find a message', to: '#kids' },
    stats: `${pageCounts[path]} messages: card notes, kids and grandkids, family, your partner, friends, coworkers and clients, someone far away, Día de los Muertos, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Halloween?',
      body: "Halloween is October 31 every year, whatever the weekday. The name comes from All Hallows' Eve, the evening before All Saints' Day on November 1. Día de los Muertos is a separate holiday on November 1 and 2, which begins on October 31 in some places. If you're mailing a card to a grandchild, send it about a week early.",
      // The other holidays come second here, not third as in the hero's date callback, so the two
      // parameter lists can't be swapped. Halloween gets one table covering all the days passed
      // in, built by yearRows. Día de los Muertos gets a table for a single occurrence, headed
      // with its own year and not Halloween's. Its row labels are fixed text, so they are right
      // only while date is the first day and end the second: with 2025-11-01 and 2025-11-02, the
      // rows "November 1" and "November 2" each sit beside the matching date. A longer span would
      // need more rows.
      dates: (days, [dia]) => [
        { heading: 'Halloween', rows: yearRows('Halloween', days), note: 'Always October 31.' },
        {
          heading: `Día de los Muertos ${dia.year}`,
          rows: [
            { label: 'November 1', date: dia.date },
            { label: 'November 2', date: dia.end },
          ],
          note: 'Some places begin on October 31, and customs differ from town to town.',
        },
      ],
    },
    {
      id: 'card',
      heading: 'What to write in a Halloween card',
      body: `
        For a child, keep it short and print clearly, so they can read it themselves.

        1. **Their name and their costume.** Ask a parent what it is, and ask late, because it may change.
        2. **One small, real detail.** Mention the pumpkin they carved or the tooth they lost.
        3. **Something to look forward to.** Tell them when you'll see them or call.

        Sign it the way you always do. For a grown-up, a few warm lines are enough.`,
      messages: [
        [
          'A grandchild, with a little money inside',
          'Happy Halloween, pumpkin! I hear this card is haunted by a little spending money. You had better take it out and set it free.',
        ],
        [
          'The neighbors with the best-decorated porch',
          'We slow down every time we pass your porch. Thank you for giving the whole block something to look at. Happy Halloween!',
        ],
        [
          'A godchild',
          'Happy Halloween to my wonderful godchild! Whoever you dress up as, I like the one underneath best.',
        ],
        [
          "A baby's first Halloween",
          "Happy first Halloween, little one. You have no idea why you're dressed like that, but you're making a lot of people very happy.",
        ],
      ],
    },
    FirstDateBlock,
    {
      id: 'kids',
      heading: 'For kids and grandkids',
      body: 'Make the note about the child: the costume, the school parade, a brave moment from last year. Early readers need one or two sentences in clear print. Never tease a child who finds the night scary, and check with the parents about allergies before you put treats in.',
      messages: [
        ['A lunchbox note', 'Boo! Did I get you? Have a fun day. I love you!'],
        ['A note in the treat bag', 'What do ghosts like for dessert? I scream! Happy Halloween!'],
        [
          'A grandchild wearing a costume you sent',
          'I had so much fun picking out your costume. Now it has the best part: you! Please send me a picture.',
        ],
        [
          'A nervous child',
          "Under every mask there's just a person playing dress-up. We can skip any house you like, and you can hold my hand the whole way.",
        ],
        [
          'A teenager who feels too old',
          'Costume or no costume, you never age out of candy. Have fun tonight, and text if you need a ride.',
        ],
        [
          'A grandchild who made their own costume',
          'You thought of it, and then you made it yourself! No store has one like it. I am very impressed.',
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: "Halloween is a light holiday, which makes it an easy day to write to family. If a parent made your costumes, it's not too late to thank them. Brothers, sisters and cousins were out there with you, so one memory of the night is all you need.",
      messages: [
        [
          'A parent who made your costumes',
          'Every October I announced what I wanted to be, and you figured out how to build it. I never once asked how long it took. Thank you, and happy Halloween.',
        ],
        [
          'A brother or sister',
          "Happy Halloween! I've been reviewing our childhood candy trades, and I believe you owe me.",
        ],
        [
          'Parents in a house that is quiet now',
          'I hope the doorbell rings all night. Thinking of you both, and of all the times you walked us around in the cold.',
        ],
        [
          'In-laws before a visit',
          "We're looking forward to seeing you for Halloween! If some odd-looking characters turn up at your door, please let us in.",
        ],
        [
          'A cousin you went trick-or-treating with',
          'I bet we could still walk our old route with our eyes shut. Happy Halloween to my partner in sugar!',
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "It isn't a romantic holiday, so write about the October you're really having. If your partner handles the costumes, thank them for the specific thing they glued, sewed or drove across town to find.",
      messages: [
        [
          'The partner who handles the costumes',
          "Everyone's going to say how great we look, and I'm going to tell them it was all you. Thank you for every last safety pin.",
        ],
        [
          'Your first Halloween together',
          "Happy first Halloween, boo. I've been waiting all year for a good excuse to call you that.",
        ],
        [
          'A quiet night at home',
          "You, me, a blanket and a movie I'll watch through my fingers. That's my whole plan.",
        ],
        [
          'A partner who loves Halloween more than you',
          'I may never understand why we need so many skeletons, but I love how happy they make you. Enjoy your big night!',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: 'A text on the day is plenty, and a party host should hear from you the next morning. Friends with young children are busy from dusk, so write early. For a friend who lost someone this year, all the gravestones and ghosts can be hard to walk past.',
      messages: [
        [
          'A childhood friend',
          "Happy Halloween! There are photos of us in costume that must never come out. I'm trusting you.",
        ],
        [
          'Thanks after their party',
          "That was a terrific party. Thank you for all the work you put in! I'll be finding bits of my costume for weeks.",
        ],
        [
          'A friend taking a child out for the first time',
          "First trick-or-treat tonight! Even if you only make it to three houses, they'll be three great houses. Have the best time.",
        ],
        [
          'A friend who lost someone this year',
          "It occurred to me that this week's decorations might be hard to look at this year. I'm thinking of you. If you'd like quiet company tonight, just say.",
        ],
        [
          'The friend whose yard is famous',
          "You've outdone yourself again. There are kids who'll be describing your yard when they're forty.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: 'Not everyone celebrates Halloween, so keep costume days optional. A candy bowl is enough, and letting parents leave on time is better yet. Write to a client only if you know them well enough to mention their family. Otherwise, wait for [Thanksgiving](/thanksgiving-messages) or the end of the year.',
      messages: [
        [
          'A note on the candy bowl',
          'Happy Halloween! Help yourself. No costume required, and nobody is counting.',
        ],
        [
          'Your team',
          "Happy Halloween, team! Dress up or don't, as you like. If you have somewhere to be before dark, please head out on time.",
        ],
        [
          'A coworker with young children',
          'Have fun with your trick-or-treaters tonight! Good luck with bedtime.',
        ],
        [
          'A client you know well',
          'Wishing you and your family a happy Halloween, with fine weather and a full candy bowl.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'For a grandchild in another city or a friend overseas, mail a card a week ahead. Set up a video call before the children head out, while the costumes are in one piece. A student at college may be happy to get a small box from home.',
      messages: [
        [
          'A grandchild in another city',
          'I wish you could ring my doorbell tonight. I would give you the whole bowl! Happy Halloween, sweetie.',
        ],
        [
          'A student at college',
          "Happy Halloween! It's strange not knowing what you're going as. Have a great night, stay with your friends, and send one photo that's fit for family.",
        ],
        [
          'A friend living abroad',
          'Happy Halloween! Have you found a pumpkin over there, or are you having to carve something else?',
        ],
        [
          'Grandchildren on a video call',
          "Call me when your costumes are on! I'm going to try to guess who's who, so don't give it away.",
        ],
        [
          'A card with stickers inside',
          'These stickers came a long way to spend Halloween with you. A big hug came with them.',
        ],
      ],
    },
    {
      id: 'dia-de-los-muertos',
      heading: 'Día de los Muertos is its own holiday',
      body: `
        Día de los Muertos, the Day of the Dead, is a Mexican tradition of remembering relatives and friends who have died. Many families set up an ofrenda, an altar with photos, candles, marigolds and the person's favorite foods, and visit their graves. Other Latin American countries have their own days for the dead in early November.

        When you write to someone who keeps it, write about the person they're remembering. Ask for a story, and leave out candy and costumes. If the loss is recent, see our [condolence messages](/condolence-messages).`,
      messages: [
        [
          'A friend remembering a grandmother',
          'Thinking of you and your grandmother this Día de los Muertos. What are you setting out for her this year?',
        ],
        [
          'Asking about the photo on an ofrenda',
          "Your ofrenda is beautiful. Would you tell me about the person in the photo? I'd like to know what they were like.",
        ],
        [
          'The first year after a loss',
          "I know there's a new photo on the ofrenda this year, and how much it must have hurt to put it there. May these days bring you close to them.",
        ],
        [
          'A coworker who keeps the tradition',
          'Wishing you and your family a meaningful Día de los Muertos as you remember your loved ones.',
        ],
        [
          'Someone you both loved',
          "I've been thinking all day about how lucky we were to share them. Can we trade stories tonight?",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Halloween',
      body: 'For the day itself. Each one fits in a single text bubble.',
      messages: [
        [
          'Before trick-or-treating',
          'Happy Halloween! Have fun out there, and come back with a heavy bag.',
        ],
        ['The family group chat', 'Happy Halloween! Costume pictures are due by nine. Pets count.'],
        ['A friend on candy duty', "How's the supply holding up? One for them, one for you."],
        [
          'After the children are asleep',
          'The little monsters are down. Time for the candy inspection.',
        ],
        ['A grandchild far away', 'Sending you a great big mummy-wrapped hug. Happy Halloween!'],
        ['A coworker heading home', 'Have a safe and happy Halloween!'],
        ['The day after', 'Happy half-price candy day! How was your night?'],
      ],
      note: 'Next up are our [Thanksgiving messages](/thanksgiving-messages), and the [holiday calendar](/holiday-calendar) has all the dates after that.',
    },
    'faq',
    'related',
  ],
  faq: [
    (day) => ({
      q: `When is Halloween ${day.year}?`,
      a: `Halloween ${day.year} is on ${longDate(day.date)}. It's always October 31, the evening before All Saints' Day. Día de los Muertos follows on November 1 and 2.`,
    }),
    {
      q: 'What do you write in a Halloween card?',
      a: 'Their name, the costume or one small memory, and something to look forward to. For example: "Dear Theo, I hear you are a dragon this year! Save a roar for me. See you at Thanksgiving."',
    },
    {
      q: "What's a good note for a child's lunchbox or treat bag?",
      a: 'One or two short sentences in clear print, or a riddle they can try on a friend. Keep it friendly, since something scary is less fun when they read it alone.',
    },
    {
      q: 'Is Día de los Muertos the same as Halloween?',
      a: 'No. It has its own dates, November 1 and 2, and its own meaning: families remember their dead, often with an altar called an ofrenda. UNESCO added it to its list of intangible cultural heritage in 2008.',
    },
    {
      q: 'What do you say to someone on Día de los Muertos?',
      a: "Say that you're thinking of them and of the person they're remembering, by name if you can. Asking for a story about that person is a kind thing to do.",
    },
    {
      q: 'Should I send Halloween messages to coworkers?',
      a: "A light one is fine for coworkers you know enjoy it. Some people don't celebrate, for religious or personal reasons, so keep anything for the whole team optional and free of gore.",
    },
  ],
} satisfies Page;
