/*
 * Assembles the text for a page of anniversary messages to a wife and exports it as data, ready to
 * be read without any setup call. The heading and search text come first as a separate object,
 * then the full record takes them in and adds the introduction, guide, examples, follow-up advice
 * and questions. Since the strings are fixed in the source, changing the page's wording means
 * editing them here. Only types are imported, so loading the module does not depend on another
 * one.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Declared before the record because the spread there needs the finished object. The keys are
 * heading, metaDescription and keywords; the page title is separate and is set in the record, so
 * changing the heading leaves the title as it was, and the two need to be kept in agreement by
 * hand. The description mentions the card, the flowers and a text, and the examples have a
 * matching entry for flowers and for a short text, along with a whole group in the card tone.
 */
export const summary: TemplateSummary = {
  heading: 'Anniversary Wishes for Your Wife',
  metaDescription:
    "Anniversary wishes for your wife, for the card, the flowers or a text, and a simple way to write one that's only yours.",
  keywords:
    'anniversary wishes for wife, happy anniversary to my wife, wedding anniversary message for her',
};

/**
 * The updatedAt value is a string typed by hand, so it stays the same when the content changes
 * unless someone edits it too. Lines inside the backtick bodies start at the left margin on
 * purpose: a template literal keeps leading spaces, and enough of them would make Markdown treat a
 * line as code. The blank lines separate paragraphs from the numbered list. The flowers message
 * says "however many years it's been", which fits the later advice against giving a number you
 * haven't checked. In the guide, big trips are the expectation, evenings on the steps the better
 * outcome, and the phone the promise.
 */
export default {
  ...summary,
  title: 'Anniversary Wishes for Your Wife: What to Write | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Her birthday is about her, and this day is about the two of you. Write about the marriage you really have, and say you'd choose it again.",
  description:
    'An anniversary goes better with a reservation, and reservations need notice. Set a reminder two weeks ahead.',
  heroNote: 'Save your wedding date and hear about it in time to make a plan.',
  guide: [
    {
      heading: 'How to write to your wife',
      body: `You could write about the wedding every year, but she was there. What's new is the last twelve months, and what they showed you about being married to her.

Go from then to now:

1. Recall one thing you expected on your wedding day.
2. Tell her what turned out better, with an example from this year.
3. Make one small promise for the next.

For example: "When we got married I thought the big trips would be the best part. It's turned out to be sitting on the steps with you after dinner. I promise to leave my phone inside more often. Happy anniversary."`,
    },
  ],
  examplesHeading: 'Anniversary messages for your wife',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy anniversary, my love. Still yes. Always yes.',
    },
    { type: 'With flowers', tone: 'short', text: "For my bride, however many years it's been." },
    {
      type: 'During the workday',
      tone: 'short',
      text: 'Around this time on our wedding day I was very nervous and very sure.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my darling wife on our anniversary: thank you for your love, your faith in me and the home we share.',
    },
    {
      type: 'The early years',
      tone: 'card',
      text: "We're still new at this, and I already can't remember how I managed before. Happy anniversary.",
    },
    {
      type: 'After many years',
      tone: 'card',
      text: "We've been several different couples since the wedding, and I've loved being half of every one.",
    },
    {
      type: 'With young children',
      tone: 'card',
      text: "We haven't finished a sentence in months, so I'm writing this one down: I love being married to you.",
    },
    {
      type: "When you're apart",
      tone: 'card',
      text: 'I keep catching myself turning my ring today. Happy anniversary from too many miles away.',
    },
    {
      type: 'A shared faith',
      tone: 'card',
      text: 'I thank God for the day He joined my life to yours. Happy anniversary, my dear wife.',
    },
    {
      type: 'The vows',
      tone: 'heartfelt',
      text: "I meant my vows when I said them, but I didn't understand them yet. I do now, and I mean them more.",
    },
    {
      type: 'Everyday life',
      tone: 'heartfelt',
      text: "Most of our marriage is errands and small talk, and I'm happier in it than I've been anywhere.",
    },
    {
      type: 'After a rough patch',
      tone: 'heartfelt',
      text: "This wasn't our easiest year. Thank you for staying at the table with me until we found our way. I love you.",
    },
    {
      type: "What she's taught you",
      tone: 'heartfelt',
      text: "I'm a more patient and more honest person than the one you married. That's your doing. Happy anniversary.",
    },
    {
      type: 'Final sale',
      tone: 'funny',
      text: 'Happy anniversary! Bad news: the return window has closed.',
    },
    {
      type: 'Finding things',
      tone: 'funny',
      text: "I'd be lost without you, along with my keys and most of my documents.",
    },
    {
      type: 'Winning',
      tone: 'funny',
      text: "I've won exactly one debate in this relationship, and it got you to marry me. I'm retiring on that.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Our anniversary was yesterday and I failed to make anything of it. I'm sorry. Our marriage means everything to me.",
    },
    {
      type: 'Celebrating late',
      tone: 'belated',
      text: "The week got away from us, but I'm not giving up our anniversary. Go out with me?",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Ball-and-chain jokes.** They say the opposite of what you mean.
- **"We survived another year,"** unless you both laugh about it.
- **A number you haven't checked.**`,
    },
    {
      heading: 'If you missed the day',
      body: "Apologize first, and save the celebrating until she's ready. Here's [what to tell your wife when you forgot](/templates/forgot-wife-anniversary).",
    },
  ],
  faqs: [
    {
      q: 'What if I write the same thing every year?',
      a: "Add the one thing that was different about this year. The rest can stay, since it's still true.",
    },
    {
      q: 'Should I mention the hard times?',
      a: "Briefly, if they're behind you and you got through them together. Don't reopen anything.",
    },
    {
      q: 'Card or letter?',
      a: "A card most years, and a letter now and then. She's likely to keep both.",
    },
  ],
} satisfies TemplateRecord;
