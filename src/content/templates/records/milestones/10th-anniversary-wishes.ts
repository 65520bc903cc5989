/*
 * Supplies the text of a page of tenth wedding anniversary messages as plain data, with no
 * functions and nothing computed beyond one object spread. The short descriptive fields are built
 * first as a named export, then copied into the default export, which adds the page title,
 * introductory copy, a writing guide, sample messages, closing advice and questions with answers.
 * Both objects are checked against the imported types at compile time. The import is type-only and
 * is erased, so the module has no runtime dependency and can be loaded in any order relative to
 * others.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * This has to stand above the default export, because the spread there reads it while the module
 * is being evaluated; a `const` declared further down would throw a ReferenceError on load. The
 * annotation makes the compiler reject a misspelled or absent key at this point, which matters
 * because keys that arrive through a spread get no excess-property check later. The tin tradition
 * in `keywords` is also used by the guide, by the message for a tin gift and by the first answer,
 * so a change to it has to be made in all four places.
 */
export const summary: TemplateSummary = {
  heading: '10th Anniversary Wishes and Messages',
  metaDescription:
    'Tenth wedding anniversary wishes for your husband, wife or a couple you love, from short texts to lines for a toast.',
  keywords: '10th anniversary wishes, ten year anniversary messages, tin anniversary',
};

/**
 * The spread comes first, so a key repeated below it would override the summary's value; none is
 * repeated now. Messages with the same `tone` sit together: seven for a partner, five for a
 * couple, one short, two for a card, one heartfelt, two funny and two belated. A new one belongs
 * inside its group if that order is to hold. The "about" in "about 3,650 mornings" is needed: 10 ×
 * 365 gives 3,650, and two or three leap days normally bring the true figure to 3,652 or 3,653.
 * `[their names]` is literal text that nothing here fills in.
 */
export default {
  ...summary,
  title: '10th Anniversary Wishes for a Decade of Marriage | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "After ten years you know what you were promising. Make the promise again in your own words, with what you've learned added.",
  description:
    'Many couples mark ten years with a trip or a dinner with friends, so it helps to see the date coming.',
  heroNote: "Save the date and choose two weeks' notice, so there's time to plan.",
  guide: [
    {
      heading: 'How to write for a 10th anniversary',
      body: `Wedding vows are written by people who haven't been married yet. Ten years on, you could write better ones: smaller, more exact and already tested. That makes a good card.

Think of what your partner has really needed from you, and promise that. It may be to say when something's wrong instead of going quiet, or to keep laughing at the same three jokes. Then thank them for a promise they've kept without ever making it.

The traditional gift is tin or aluminum, metals that bend without breaking. If you want an image, that one is ready to use.`,
    },
  ],
  examplesHeading: 'Messages for a 10th anniversary',
  examples: [
    {
      type: 'To your wife',
      tone: 'partner',
      text: "A decade as your spouse, and you're still the most interesting person in any room. Happy tenth anniversary.",
    },
    {
      type: 'To your husband',
      tone: 'partner',
      text: "Ten years ago you promised me a lot. You've delivered more. I love you.",
    },
    {
      type: 'New vows',
      tone: 'partner',
      text: 'Knowing everything I know now, flaws included, I do. Happy ten years.',
    },
    {
      type: 'With a tin gift',
      tone: 'partner',
      text: "Tin, for ten years. We've picked up a dent or two, and everything inside has kept beautifully.",
    },
    {
      type: 'As parents',
      tone: 'partner',
      text: "Ten years, and the house is full of people we made. You're still the one I'm happiest to see come through the door.",
    },
    {
      type: 'After a hard stretch',
      tone: 'partner',
      text: "There were days in these ten years when we had to decide to keep going. I'm thankful that we both did.",
    },
    {
      type: 'Counting the days',
      tone: 'partner',
      text: "That's about 3,650 mornings so far. I'd like to order the same again, several times over.",
    },
    {
      type: 'To friends',
      tone: 'couple',
      text: "Ten years, and you two still look for each other first when something's funny. Happy anniversary!",
    },
    {
      type: 'From a parent',
      tone: 'couple',
      text: "We had high hopes on your wedding day, and you've outdone them. Happy tenth anniversary to you both.",
    },
    {
      type: 'From the children',
      tone: 'couple',
      text: 'Happy 10th anniversary! Thank you for getting married so we could be a family.',
    },
    {
      type: 'A short toast',
      tone: 'couple',
      text: "To ten years of [their names], and to all of us who've been fed, housed and cheered up by them.",
    },
    {
      type: 'Formal',
      tone: 'couple',
      text: 'Congratulations on a decade of marriage. We wish you both continued joy.',
    },
    { type: 'Short text', tone: 'short', text: 'Ten years, ten out of ten. Happy anniversary!' },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'With all my love on our tenth anniversary, and with thanks for every year of it.',
    },
    {
      type: 'With a wedding photo',
      tone: 'card',
      text: "I'd love to tell these two what's coming, but I wouldn't want to spoil the good parts.",
    },
    {
      type: 'Being known',
      tone: 'heartfelt',
      text: "You know the worst about me in some detail, and you reach for my hand anyway. That's the greatest gift of these ten years.",
    },
    {
      type: 'Outlasting',
      tone: 'funny',
      text: "Happy tenth! We've now outlasted every appliance on our registry.",
    },
    {
      type: 'Tenure',
      tone: 'funny',
      text: "Ten years. I believe that means I have tenure, and you're stuck with me.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I had ten years to prepare and came in a day late. I'm sorry, love. Happy anniversary.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'Belated congratulations on ten years together. A milestone like that is worth hearing about twice.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Prison-sentence jokes.**
- **How much you've both aged** since the photos.
- **Friends whose marriages ended.** It isn't a contest.`,
    },
    {
      heading: 'If you missed the day',
      body: "A tenth is likely to have been noticed, so don't let it slide. Our page on [a forgotten anniversary](/templates/forgot-anniversary) has words to start with.",
    },
  ],
  faqs: [
    {
      q: 'What is the traditional 10th anniversary gift?',
      a: 'Tin or aluminum. The modern list suggests diamond jewelry.',
    },
    {
      q: 'Do we need a ceremony to renew our vows?',
      a: 'No. A renewal has no legal side, so you can do it at your kitchen table if you like.',
    },
    {
      q: 'Should I bring a gift to a 10th anniversary party?',
      a: 'Check the invitation. If it says nothing, a card and something small to share is right.',
    },
  ],
} satisfies TemplateRecord;
