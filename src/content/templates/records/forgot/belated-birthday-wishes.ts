/*
 * Provides the general collection of late birthday wishes, for any reader from family to client,
 * as static data. It takes the light side of the subject: its closing text sends people whose
 * lateness caused hurt to the forgot-birthday page, and office readers to the one for a boss or
 * coworker. Keep that split in mind when adding material, since a long apology belongs there and
 * not here.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Kept apart from the record so that a caller can import the heading, description and keywords by
 * name without handling the full text. The annotation makes the compiler reject a missing or
 * misspelled field right here, before the spread below. The description mentions short texts, card
 * messages and jokes, so the examples need to go on including all three.
 */
export const summary: TemplateSummary = {
  heading: 'Belated Birthday Wishes',
  metaDescription:
    "Belated birthday wishes for when you forgot or couldn't get there in time: short texts, card messages and a few jokes.",
  keywords: 'belated birthday wishes, happy belated birthday, late birthday messages',
};

/**
 * The spread comes first, so a field repeated below it would replace the summary's value and the
 * two exports would disagree. The title is a separate, longer text than the heading. There is no
 * ctaLabel, which the type check accepts, so the field is optional. [Name] stays in the examples
 * as literal text for the reader to fill in; nothing here replaces it. The card text counts 364
 * other days because a year of 365 less the birthday leaves 364. Strings that contain double
 * quotes are single-quoted with their apostrophes escaped, so take care with the quoting when
 * editing them.
 */
export default {
  ...summary,
  title: 'Belated Birthday Wishes: Short, Sincere and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'A late wish arrives after all the others have stopped, so it gets read. Mention the delay in a few words and spend the rest on them.',
  description:
    "Most people are pleased to have their birthday last an extra few days. Next year's wish can be on time.",
  heroNote: 'Save the date now and next year\'s message can leave out the word "belated".',
  guide: [
    {
      heading: 'Keep the late part small',
      body: `A belated wish is still a birthday wish. If the apology is longer than the greeting, swap them around.

- "Happy belated birthday! How did you celebrate?"
- "A little late, with just as much love."

Use a joke only with someone who'd have shrugged it off anyway.`,
    },
  ],
  examplesHeading: 'Belated wishes for everyone',
  examples: [
    { type: 'Short', text: 'Happy belated birthday! I hope it was a really good one.' },
    {
      type: 'Short and warm',
      text: 'The date went by, but the wish is fresh. Happy birthday, [Name].',
    },
    {
      type: 'Traditional',
      text: "Belated birthday greetings, and every good wish for the year you've just begun.",
    },
    {
      type: 'For a card',
      text: 'This card missed your birthday, so think of it as a wish for the other 364 days. May they be kind to you.',
    },
    {
      type: 'With a late gift',
      text: "Here's something for your birthday, which I've taken the liberty of extending.",
    },
    {
      type: 'Funny',
      text: 'I waited for the crowd to thin out so you could really enjoy this one. Happy birthday!',
    },
    {
      type: 'Funny, for a friend',
      text: "Good news: I'm the very first person to wish you a happy next birthday.",
    },
    {
      type: 'Sincere',
      text: "I'm sorry I didn't write on the day. My life is better for having you in it, and you should have heard that on time.",
    },
    {
      type: 'For family',
      text: 'Happy belated birthday from your slowest relative, who loves you very much.',
    },
    {
      type: 'For a child',
      text: 'Did you know some birthdays are so big that they last all week? Happy birthday, [Name]!',
    },
    {
      type: 'If you only just heard',
      text: "I've just found out it was your birthday. Happy belated! Now I know for next year.",
    },
    {
      type: 'For an old friend',
      text: "Your birthday came and went, and it got me thinking about how long we've known each other. I'd love to catch up.",
    },
    {
      type: 'For a client',
      text: 'I understand you recently had a birthday. Please accept belated good wishes from all of us.',
    },
    {
      type: 'After a hard year',
      text: "I'm late for your birthday, and I know it may not have felt like much of one. I'm thinking of you and wishing you an easier year.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **The reason.** Unless something serious happened, they don't need it.
- **A joke about their age.** Being late and teasing them is a lot for one message.
- **A public apology.** If you feel you owe one, send it privately.`,
    },
  ],
  faqs: [
    {
      q: 'Is it "happy belated birthday" or "belated happy birthday"?',
      a: 'Strictly, it\'s the wish that\'s late, so "belated happy birthday" is the logical one. Nearly everyone says "happy belated birthday", and either is fine.',
    },
    {
      q: 'How long after a birthday can I send a belated wish?',
      a: 'Up to two or three weeks feels natural. After that, write an ordinary message and mention the birthday in passing.',
    },
    {
      q: 'Should I send a belated card or just a text?',
      a: "Text now. If you'd normally send a card, send that as well.",
    },
  ],
  closing: {
    heading: 'Make it yours, and get it on time next year',
    body: `Add their name and one question about their day. Then save the date, and Tivalune will email you before the next one.

If they were hurt, a cheerful wish may not be enough: see [what to say when you forgot a birthday](/templates/forgot-birthday). For the office, there are [belated wishes for a boss or coworker](/templates/belated-birthday-wishes-for-boss).`,
  },
} satisfies TemplateRecord;
