/*
 * Holds the text of the son birthday page as plain data: loading the module builds two objects and
 * does nothing else. The small named export is created first and spread into the default export,
 * so heading, metaDescription and keywords have one source and can also be imported without the
 * rest. The import is type-only and is erased at build time, which leaves no runtime dependency.
 * Longer text is written as Markdown, so the line breaks, list markers and asterisks inside those
 * strings are content and not layout.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The annotation checks these fields here, so a misspelled key is reported at this object and not
 * at the spread below. It has to stay above the default export, because a const can't be read
 * before its declaration has run. metaDescription is in double quotes so that the apostrophe in
 * "you're" needs no escape.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Son',
  metaDescription:
    "Birthday wishes for your son as a little boy, a teenager or a grown man, with ways to say you're proud and why.",
  keywords: 'birthday wishes for son, happy birthday son, birthday message for adult son',
};

/**
 * Later keys win over the spread, so a heading added below it would replace the copied one here
 * and leave the named export unchanged. satisfies checks the shape, unknown keys included, and
 * keeps the inferred type. The 19 examples run in groups by tone: 3 short, 4 card, 3 heartfelt, 3
 * funny, 4 kids, 2 belated. Backtick bodies continue at column zero because indentation would
 * become part of the string, and their blank lines separate Markdown blocks. [age] is ordinary
 * text that nothing in this module fills in.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Son, Little or Grown Up | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Tell him you're proud of him, and give a reason that isn't a grade, a score or a job. Then tell him you love him, however old he is.",
  description:
    'Once he has left home, his birthday takes a little planning. A reminder a week ahead leaves time for the mail.',
  heroNote: 'Save his birthday once, and get a nudge in time to mail something.',
  guide: [
    {
      heading: 'How to write to your son',
      body: `Boys tend to be praised for what they achieve, and to hear less affection as they get older. His birthday card can make up for some of both.

Build it this way:

1. Use the name or nickname he likes now.
2. Name a time you saw him be kind, honest or patient.
3. End with the words "I love you", written out.

It could be as simple as: "Happy birthday, Sam. I saw how you sat with Grandpa all afternoon when you had other places to be. That's the kind of man you are. I love you."`,
    },
  ],
  examplesHeading: 'Birthday messages for your son',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy birthday, son. Proud of you, always.' },
    {
      type: 'No reply needed',
      tone: 'short',
      text: 'Happy birthday! Go have fun. Call when you get a minute.',
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: 'For our boy, however tall he gets. With love.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Happy birthday to a wonderful son. May the coming year bring you good fortune and good friends.',
    },
    {
      type: 'For a teenager',
      tone: 'card',
      text: "You probably think we only notice the things we nag about. We notice the good stuff too, and there's a lot of it. Happy birthday.",
    },
    {
      type: 'Grown up',
      tone: 'card',
      text: 'I did my best to raise a good man, and then you went and improved on the plan. Happy birthday.',
    },
    {
      type: 'For a stepson',
      tone: 'card',
      text: 'Thank you for making room for me in your life. Watching you grow is one of the great pleasures of mine. Happy birthday.',
    },
    {
      type: 'Who he is',
      tone: 'heartfelt',
      text: "Of everything you've accomplished, what I'm proudest of is how people feel around you. Happy birthday, my son.",
    },
    {
      type: 'Finding his way',
      tone: 'heartfelt',
      text: "You don't have to have it all worked out by this birthday or any other. I believe in you, and my door is open.",
    },
    {
      type: 'Now a father',
      tone: 'heartfelt',
      text: "Now you know how I've felt about you all these years. Happy birthday to my child, and to a wonderful dad.",
    },
    {
      type: 'Tech support',
      tone: 'funny',
      text: 'Happy birthday! I sent this without asking you how. Please take a moment to be proud.',
    },
    {
      type: 'Groceries',
      tone: 'funny',
      text: 'Happy birthday to the reason I know what everything costs in the family size.',
    },
    {
      type: 'Still the parent',
      tone: 'funny',
      text: "You're a capable adult and I respect that completely. Happy birthday. Take a jacket.",
    },
    {
      type: 'Little boy',
      tone: 'kids',
      text: "Hooray, you're [age]! Happy birthday to the best boy in the whole wide world.",
    },
    {
      type: 'Dinosaur fan',
      tone: 'kids',
      text: "ROAR! That's dinosaur for happy birthday. It also means we love you.",
    },
    {
      type: 'School age',
      tone: 'kids',
      text: "Happy birthday, buddy! Being your parent is the most fun job I've ever had.",
    },
    {
      type: 'At bedtime',
      tone: 'kids',
      text: "Good night, birthday boy. You're one year bigger, and I love you one year more.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm a day late, son, and I'm sorry. I've been glad about you every day since you were born.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'This card took its time, a bit like you did on the original day. Happy belated birthday!',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Comparisons** with a sibling, or with you at his age.
- **Hints about his plans.** "Maybe this is the year" can sting.
- **Guilt about visits.** Say that you love seeing him and stop there.`,
    },
    {
      heading: 'If you missed the day',
      body: 'Own it quickly. It shows him how an apology is done, which is no bad gift from a parent.',
    },
  ],
  faqs: [
    {
      q: 'Will a teenage son even read the card?',
      a: "Very likely, once you've left the room. Keep it short and don't make him open it in front of friends.",
    },
    {
      q: 'How do I say I love him if we never have?',
      a: "Write it at the end, with no buildup. It doesn't need an explanation, and it's easier the second time.",
    },
    {
      q: 'Is it all right to include advice?',
      a: 'Save it for another day. On his birthday, let him be fine as he is.',
    },
    {
      q: 'What should I write for a first birthday?',
      a: "Write to the person who'll read it in twenty years. Describe what he's like now and what makes him laugh.",
    },
  ],
} satisfies TemplateRecord;
