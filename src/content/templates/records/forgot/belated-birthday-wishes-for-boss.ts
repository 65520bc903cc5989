/*
 * Supplies the wording for late birthday wishes at work, as constant data with no logic. The
 * summary is exported by itself and also spread into the default record, so the fields they share
 * are written once. The import is type-only and disappears when compiled, so loading this module
 * runs no other.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The scope is wider than the heading: description and keywords promise help for a coworker too,
 * and the examples keep that promise with entries for a teammate and for someone you manage.
 * Dropping those examples would leave this text untrue. The keywords form one comma-separated
 * string, not an array.
 */
export const summary: TemplateSummary = {
  heading: 'Belated Birthday Wishes for Your Boss',
  metaDescription:
    'Missed a birthday at work? Brief, professional belated wishes for your boss or a coworker, by chat, email or card.',
  keywords:
    'belated birthday wishes for boss, late birthday message coworker, professional belated birthday',
};

/**
 * The tone rule is one friendly line and no big apology, and new examples should stay within it.
 * The FAQ stops at two weeks, a little stricter than the two or three weeks given in the general
 * belated wishes. In the backtick strings, line breaks and blank lines are part of the value and
 * carry the Markdown paragraphs and lists, which is why the continued lines start at the left
 * margin: indenting them would put spaces into the text. The closing links are plain text, so the
 * type check doesn't notice when a path changes.
 */
export default {
  ...summary,
  title: 'Belated Birthday Wishes for a Boss or Coworker | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'At work, a missed birthday is a very small thing. One friendly line is all it takes, and a big apology would only make it awkward.',
  description:
    "Colleagues' birthdays are easy to miss because nobody at home mentions them. A reminder takes care of that.",
  heroNote: 'Save the date privately. Your boss gets nothing unless you choose to send it.',
  ctaLabel: 'Get a reminder the day before',
  guide: [
    {
      heading: 'One line, then back to work',
      body: `Send it in the channel you usually use with them, as a message of its own.

- "Happy belated birthday! I hope you got to take some time off."
- "I missed your birthday last week. Best wishes!"

If they kept the day quiet, keep your message private too.`,
    },
  ],
  examplesHeading: 'Belated wishes for work',
  examples: [
    {
      type: 'Chat message',
      text: 'Happy belated birthday, [Name]! I hope the day had very few meetings in it.',
    },
    {
      type: 'Email',
      text: "I'm a few days late in wishing you a happy birthday. I hope you enjoyed it, and that the coming year goes well.",
    },
    {
      type: 'From the team',
      text: 'Belated birthday wishes from the whole team. Thank you for having our backs all year.',
    },
    {
      type: 'Senior leader',
      text: 'Please accept my belated best wishes on your birthday. I wish you a healthy and successful year.',
    },
    {
      type: 'If you were away',
      text: "I was out when everyone celebrated, so here's mine now: happy birthday!",
    },
    {
      type: 'Light',
      text: 'This is the only thing I plan to deliver late this quarter. Happy birthday!',
    },
    {
      type: 'For a teammate',
      text: "I talked to you on your birthday and had no idea! Happy belated. I'm lucky to have you on the team.",
    },
    {
      type: 'For someone you manage',
      text: "I'm sorry I missed your birthday, [Name]. I appreciate what you bring to this team, and I hope you had a great day.",
    },
  ],
  guideAfter: [
    {
      heading: 'What not to do',
      body: `- **Don't attach a request.** A birthday wish followed by a question about your time off reads as a setup.
- **Don't reply to all.** The thread has ended, and everyone will see who was last.
- **Don't guess at their age,** even as a compliment.`,
    },
  ],
  faqs: [
    {
      q: 'Will my boss mind that I missed it?',
      a: "Very unlikely. Most managers don't expect birthday wishes from their team at all.",
    },
    {
      q: 'Should I bring a gift to make up for it?',
      a: 'No. A personal gift to a manager can put them in an awkward spot. A message is the right size.',
    },
    {
      q: "What if it's been more than two weeks?",
      a: 'Let it go, and note the date for next year.',
    },
  ],
  closing: {
    heading: 'So next year you hear about it in time',
    body: `Save the date and you'll get an email the day before, with a message that suits work. You can start from these [birthday wishes for a boss](/templates/birthday-wishes-for-boss) or [for a coworker](/templates/birthday-wishes-for-coworker).

If you look after a whole team, see [how to keep track of employee birthdays](/employee-birthday-tracker).`,
  },
} satisfies TemplateRecord;
