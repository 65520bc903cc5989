/*
 * Provides the page content for wishing a daughter a happy birthday, covering small children,
 * teenagers and adults. The named export carries the short metadata, and the default export copies
 * it in and adds the guidance, sample messages and answers that make up the full record. Both are
 * built once when the module loads and hold nothing but strings and arrays of small objects. There
 * is no logic to follow: an edit to the text changes what importers receive, and an edit to the
 * shared metadata reaches both exports together.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Edit the heading, description or keywords here and not in the record below, since the spread
 * picks the change up and both exports stay in step. The annotation gives this constant the
 * declared TemplateSummary type, so an importer sees that general shape and not the exact strings.
 * The description is in double quotes because it contains an apostrophe in "she's"; switching it
 * to single quotes would end the string early unless the apostrophe were escaped. The keywords
 * form one comma-separated string of three phrases, so a new phrase goes inside the same quotes.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Daughter',
  metaDescription:
    "Birthday wishes for your daughter, whether she's little, a teenager or grown, and what to praise besides how she looks.",
  keywords:
    'birthday wishes for daughter, happy birthday daughter, birthday message from mom or dad',
};

/**
 * There is no seeAlso here, and the literal still has to satisfy TemplateRecord, so that field
 * must be optional and code reading it has to allow for undefined. The 18 examples run short,
 * card, heartfelt, funny, kids, belated, with three, five, three, two, three and two entries. The
 * "Little girl" message stores the marker [age] twice as literal text. Filling it in for a
 * six-year-old must change both places, giving "You are 6 today, and that gets you 6 hugs";
 * replacing just the first match would leave a marker in the finished message.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Daughter at Any Age | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Write to the person she is this year. It's tempting to talk about the baby she was, but she most wants to know that you see her now.",
  description:
    "You won't forget the day she was born, but a reminder two weeks ahead helps when the gift has to be shipped.",
  heroNote: "Save her birthday with the year, and choose how much notice you'd like.",
  guide: [
    {
      heading: 'How to write to your daughter',
      body: `Your cards may end up in one box, where she can read them in order. Make each one a small record of who she was that year.

Three things to put in:

1. Something she did this year that showed her character.
2. Something you enjoy about being with her.
3. That your love doesn't depend on either.

Like this: "Happy birthday, sweetheart. You stood by your friend this spring when it would have been easier not to. I love our talks in the car, and I'd love you just as much if you never said a word."`,
    },
    {
      heading: 'Match her age',
      body: "A small child likes a message that's read aloud and has her new number in it. A teenager will want it private and fairly short. A grown daughter usually wants your respect more than your advice.",
    },
  ],
  examplesHeading: 'Birthday messages for your daughter',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy birthday, my girl. You make me so happy.' },
    {
      type: 'Early morning',
      tone: 'short',
      text: "I've been awake for hours waiting to say it: happy birthday!",
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: 'For our daughter, who is loved more than she knows.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To our dear daughter: wishing you a beautiful birthday and a year in which your hopes come true.',
    },
    {
      type: 'For a teenager',
      tone: 'card',
      text: "I like the person you're turning into, and I like that she's your own idea. Happy birthday.",
    },
    {
      type: 'Grown up',
      tone: 'card',
      text: 'Happy birthday to my daughter, who has become someone I go to for advice.',
    },
    {
      type: 'Living away',
      tone: 'card',
      text: "I love hearing about the life you've made there. I miss you today, in the proudest possible way. Happy birthday.",
    },
    {
      type: 'For a stepdaughter',
      tone: 'card',
      text: "I didn't get to see your first birthdays, so I treasure the ones I do. It's a joy to be in your family.",
    },
    {
      type: 'The day she arrived',
      tone: 'heartfelt',
      text: "I remember thinking, the first time I held you, that I couldn't wait to find out who you were. You've been worth every bit of the suspense.",
    },
    {
      type: 'No conditions',
      tone: 'heartfelt',
      text: 'You never have to be impressive for me. Bring me your bad days too. Happy birthday, my darling.',
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "I'd have taken this past year off your shoulders if I could. You got through it with such courage. Here's to a gentler one.",
    },
    {
      type: 'Just like you',
      tone: 'funny',
      text: 'Happy birthday to my brilliant, stubborn daughter. I can only account for one of those.',
    },
    {
      type: 'Restraint',
      tone: 'funny',
      text: "Happy birthday! I have forty baby pictures ready and I'm posting none of them. That's your present.",
    },
    {
      type: 'Little girl',
      tone: 'kids',
      text: 'Happy birthday, big girl! You are [age] today, and that gets you [age] hugs.',
    },
    {
      type: 'School age',
      tone: 'kids',
      text: "You're kind, you're funny and you ask the best questions. Happy birthday to our wonderful girl!",
    },
    {
      type: 'In her lunch box',
      tone: 'kids',
      text: 'Psst! Someone eating this lunch has a birthday today. We love you!',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm sorry I didn't reach you on your birthday, sweetheart. It's the most important date in my year, because it gave me you.",
    },
    {
      type: 'A late package',
      tone: 'belated',
      text: "This is arriving after the big day, so you'll just have to be celebrated twice. Love you.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Comments on her weight,** including approving ones.
- **Questions about a partner or children.** She knows you wonder.
- **"Stop growing up."** It's meant fondly, but growing up is what she's proud of.`,
    },
    {
      heading: 'If you missed the day',
      body: "Say you're sorry without explaining, whatever her age. A child especially needs to hear that it had nothing to do with her. These [messages for a forgotten birthday](/templates/forgot-birthday) can help.",
    },
  ],
  faqs: [
    {
      q: 'What do I write to a teenager who finds everything embarrassing?',
      a: "Two sincere sentences, left somewhere she can read them alone. Don't ask what she thought.",
    },
    {
      q: 'Should both parents write?',
      a: "If you can, add a line each in your own handwriting. She'll like having both later on.",
    },
    {
      q: 'What do I write to a daughter-in-law?',
      a: 'Say what you like about her in her own right, apart from whom she married.',
    },
    {
      q: "What if we aren't speaking much?",
      a: 'Send a short, warm wish that asks for nothing. If she has asked you not to be in touch, respect that.',
    },
  ],
} satisfies TemplateRecord;
