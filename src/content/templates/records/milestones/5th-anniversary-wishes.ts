/*
 * Defines the content of a fifth-anniversary page, with messages for a partner as well as for a
 * couple one knows. Wood, the traditional gift for the year, ties the pieces together: it appears
 * in the search text, opens the guide, inspires several examples and is explained again in the
 * questions. A change to what is said about the gift therefore has to be carried through all of
 * those places by hand. The default export begins with a copy of the summary object and adds the
 * longer material, so the shared fields are never typed twice.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Search text for this page covers two ways of looking for it, by number ("5th", "five year") and
 * by gift ("wood anniversary"). Keep both when rewording, since someone who knows just the name of
 * the gift would otherwise find no matching phrase here. The description says there are a few
 * messages for the gift of wood; the wooden gift, tree and pun examples in the record make that
 * true. The constant is exported by name, so renaming it means updating the spread below and every
 * import that asks for it.
 */
export const summary: TemplateSummary = {
  heading: '5th Anniversary Wishes and Messages',
  metaDescription:
    'Fifth wedding anniversary wishes for your partner or for a couple, including a few for the traditional gift of wood.',
  keywords: '5th anniversary wishes, five year anniversary messages, wood anniversary',
};

/**
 * Partner messages come first and form the largest group, followed by couple, short, card,
 * heartfelt, funny and belated. The tone separates voices that would clash: "To your wife" speaks
 * to one person, while "To a sibling" congratulates two. The description states that a reminder
 * comes two weeks ahead, a claim about the service that must stay true if reminder times change.
 * updatedAt is a string in year-month-day order with zero padding, so sorting such values as text
 * also sorts them by date; keep that form when touching it. The wood pun needs "wood" left
 * misspelled for "would".
 */
export default {
  ...summary,
  title: '5th Anniversary Wishes for Your Partner or Friends | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Five years in, you've stopped being newlyweds and built something. Say what it is, and which part you're proudest of.",
  description:
    'By the fifth year, life is busy enough for the date to sneak up on you. A reminder two weeks ahead prevents that.',
  heroNote: 'Save your anniversary and get enough notice to book something good.',
  guide: [
    {
      heading: 'How to write for a 5th anniversary',
      body: `The traditional gift is wood, which suits a marriage that has put down roots and gets used every day. Write about what you've made together, including the parts no one else sees.

Take stock:

1. List what's different from five years ago.
2. Pick the change you couldn't have managed alone.
3. Thank them for their part in it.

For example: "Five years, two apartments and one very opinionated cat. I'd never have gone back to school without you doing the math and saying we could. Thank you. Happy anniversary."`,
    },
  ],
  examplesHeading: 'Messages for a 5th anniversary',
  examples: [
    {
      type: 'To your wife',
      tone: 'partner',
      text: 'Five years of being married to you, and I still feel like I got away with something. Happy anniversary.',
    },
    {
      type: 'To your husband',
      tone: 'partner',
      text: 'I married you on a strong hunch. Five years later I have the evidence. I love you.',
    },
    {
      type: 'With a wooden gift',
      tone: 'partner',
      text: "Wood, for five years: warm, strong and better with handling. That's us.",
    },
    {
      type: 'Planting a tree',
      tone: 'partner',
      text: "Let's plant something this year, and stand next to it every anniversary until it's taller than the house.",
    },
    {
      type: 'In the busy years',
      tone: 'partner',
      text: "I know we mostly talk logistics these days. Underneath all of it, I'm crazy about you. Happy fifth.",
    },
    {
      type: 'Five years together',
      tone: 'partner',
      text: "Half a decade since you and I became we. It's the best thing I've ever been part of.",
    },
    {
      type: 'Looking ahead',
      tone: 'partner',
      text: "I couldn't have predicted one thing about these five years except who I'd want beside me. Same for the next five.",
    },
    {
      type: 'To friends',
      tone: 'couple',
      text: 'Happy fifth anniversary! Your home is one of my favorite places to be, thanks to the two of you.',
    },
    {
      type: 'To a son or daughter',
      tone: 'couple',
      text: "In five years you've become such a good team. It does a parent's heart good. Happy anniversary to you both.",
    },
    {
      type: 'To a sibling',
      tone: 'couple',
      text: "Five years ago you made the family's best addition. Happy anniversary to you two!",
    },
    {
      type: 'Formal',
      tone: 'couple',
      text: 'Sincere congratulations on five years of marriage. May your happiness continue to grow.',
    },
    { type: 'Short text', tone: 'short', text: 'Five years! High five, and then a kiss, please.' },
    { type: 'For a caption', tone: 'short', text: 'Five years married and still my first choice.' },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Happy fifth anniversary, with love that grows deeper every year.',
    },
    {
      type: 'With a photo',
      tone: 'card',
      text: 'Here we are five years ago, thinking we knew what love was. We had the right idea.',
    },
    {
      type: 'Learning each other',
      tone: 'heartfelt',
      text: "You've learned what I need when I go quiet, and I never had to teach you. Thank you for five years of paying attention.",
    },
    {
      type: 'Through changes',
      tone: 'heartfelt',
      text: "Nearly everything about our life has changed since the wedding. You've made each new place feel like ours.",
    },
    {
      type: 'Wood pun',
      tone: 'funny',
      text: "Five years. Wood I marry you again? You know I wood, and I'm sorry about this card.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Five years and a day, which I believe is even more impressive. Sorry I'm late, and happy anniversary.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I missed your fifth anniversary, but not because I'm any less happy for you. Congratulations to you both.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **The five-year plan,** and whatever on it hasn't happened.
- **Only the children.** If you have them, keep at least one sentence for the two of you.
- **Surprise that a couple has lasted.**`,
    },
    {
      heading: 'If you missed the day',
      body: 'If you both missed it, laugh and pick a weekend. If only you did, apologize before you suggest one.',
    },
  ],
  faqs: [
    {
      q: 'What is the traditional 5th anniversary gift?',
      a: 'Wood, such as a frame, a cutting board or a tree to plant. The modern list suggests silverware.',
    },
    {
      q: 'Is five years a big anniversary?',
      a: "It's the first that many couples treat as a milestone, often with a night away. There's no need for a party.",
    },
    {
      q: 'Should friends mark it?',
      a: 'A text is a kind gesture, especially if you were at the wedding.',
    },
  ],
} satisfies TemplateRecord;
