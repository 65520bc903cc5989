/*
 * Defines what a page of birthday messages to a brother says, as two exported objects and nothing
 * that executes beyond building them. The first object is the brief description of the page, and
 * the second takes in all its fields and adds the body copy. Array order is the order in which a
 * reader of the data meets the guides, examples and questions, since nothing here carries a
 * position or an id. Moving an entry therefore changes the sequence without any other sign, and
 * two entries with the same label would raise no error.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The single source for the heading, description and keywords, which the record below takes over
 * without restating them. The description speaks of "a big or little brother", and the examples
 * answer with one entry labelled "Big brother" and another labelled "Little brother", so those two
 * should stay as long as the wording does. Four search phrases share the keywords string,
 * separated by a comma and a space; code that splits on the comma alone would get a leading space
 * on the last three and would have to trim them.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Brother',
  metaDescription:
    'Birthday wishes for a big or little brother, from a two-second text to the sincere thing you never get around to saying.',
  keywords:
    'birthday wishes for brother, happy birthday bro, big brother birthday, little brother birthday',
};

/**
 * Update updatedAt by hand when the copy changes, since nothing computes it. It is a plain string
 * in year-month-day order with zero padding, so sorting as text also sorts by date. JavaScript
 * reads such a string as midnight UTC, which can show as the previous day in time zones behind it.
 * In the answer about being sincere, the backslash keeps the apostrophe from ending a
 * single-quoted string that also holds double quotes. The guide's sample matches its steps: the
 * insult, the respect for him as a father, then the game. Tones run 3 short, 7 card, 4 heartfelt,
 * 3 funny, 2 belated.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Brother: Funny and Real | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Give him the joke he's expecting, then one straight sentence he isn't. You don't have to mention it again until next year.",
  description:
    "If you and your brother can go months without talking, his birthday is the one call you don't want to skip.",
  heroNote: "Neither of you is going to bring it up, so let an email tell you it's coming.",
  guide: [
    {
      heading: 'How to write to your brother',
      body: `Plenty of siblings are close without ever saying so. That works until one of you has a bad year and isn't sure. A birthday gives you cover to say it once.

Keep it quick:

1. Open the way you always do, insult included.
2. Say one thing you respect about him.
3. Suggest something to do together.

For example: "Happy birthday, you menace. For the record, I think you're a really good father. Let's go to a game before the season's over."`,
    },
  ],
  examplesHeading: 'Birthday messages for your brother',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: "Happy birthday, bro. Have a great one, you've earned it.",
    },
    {
      type: 'Man of few words',
      tone: 'short',
      text: 'Happy birthday. Good brother. Would recommend.',
    },
    {
      type: 'With a call coming',
      tone: 'short',
      text: "Happy birthday! Pick up when I call, it's not an emergency.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Best wishes to my brother on his birthday, and for a year of good health and good luck.',
    },
    {
      type: 'Big brother',
      tone: 'card',
      text: 'I copied everything you did for about ten years, and it mostly worked out. Happy birthday to my first hero.',
    },
    {
      type: 'Little brother',
      tone: 'card',
      text: "You'll always be my little brother, but I'd be glad to have half your nerve. Happy birthday.",
    },
    {
      type: 'Twin',
      tone: 'card',
      text: "Happy birthday to us. I can't imagine having this day to myself, and I wouldn't want to.",
    },
    {
      type: 'Far away',
      tone: 'card',
      text: "It doesn't matter how long it's been, five minutes with you and we're kids again. Happy birthday. Come visit.",
    },
    {
      type: 'Brother-in-law',
      tone: 'card',
      text: 'Family gatherings got a lot better when you started coming to them. Happy birthday!',
    },
    {
      type: 'As an uncle',
      tone: 'card',
      text: "Happy birthday to a great brother and an even better uncle. The kids think you're the fun one, and I've stopped arguing.",
    },
    {
      type: 'In his corner',
      tone: 'heartfelt',
      text: "Any hour, any reason, you can call me. I know you know, but it's your birthday, so I'm saying it.",
    },
    {
      type: 'Respect',
      tone: 'heartfelt',
      text: "I knew you when you were impossible, so I can say with authority that you've become a very good man.",
    },
    {
      type: 'Growing up together',
      tone: 'heartfelt',
      text: 'Nearly every good memory I have of being a kid has you in it somewhere. Happy birthday, brother.',
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "You've had a rough one and you kept going. I noticed. I love you, and I want this next year to go easier on you.",
    },
    {
      type: 'The gift',
      tone: 'funny',
      text: 'Happy birthday! I got you the same thing you got me. Enjoy the text.',
    },
    {
      type: 'Rematch',
      tone: 'funny',
      text: "Happy birthday to the second-fastest member of this family. I'm available for a rematch.",
    },
    {
      type: 'Confession',
      tone: 'funny',
      text: "Since it's your birthday, I'll admit that one of the things you got blamed for was me. I won't say which.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: 'Happy birthday, one day late. I believe this makes us even for something.',
    },
    {
      type: 'A week late',
      tone: 'belated',
      text: "I blew right past your birthday, and I'm sorry. I'd like to take you out and hear what's new.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Jokes about money, work or being single,** if any of those is a sore spot this year.
- **The story he hates.** You know the one.
- **An audience.** Say the sincere part outside the family chat.`,
    },
    {
      heading: 'If you missed the day',
      body: "A quick admission is all most brothers want. If he's gone quiet, call.",
    },
  ],
  faqs: [
    {
      q: 'Is a one-line text enough for a brother?',
      a: 'Often, yes. Add a question and it has a chance of becoming a conversation.',
    },
    {
      q: 'How can I be sincere without it getting weird?',
      a: 'State it as a fact and move on. "You\'re a good friend to people" is easier to receive than a paragraph about your feelings.',
    },
    {
      q: "What if we've had a falling-out?",
      a: "Wish him a happy birthday and leave the quarrel for another day. Don't count on an answer.",
    },
    {
      q: 'What should I write to a much younger brother?',
      a: "Mention something he's into right now. Being taken seriously by you is the best part of the gift.",
    },
  ],
  seeAlso:
    "If the day has already passed, take your medicine: here's [what to say if you forgot a sibling's birthday](/templates/forgot-siblings-birthday).",
} satisfies TemplateRecord;
