/*
 * Supplies congratulations for achievements in general, using a reusable summary and a record that
 * adds the title, guidance and examples.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Kept broad on purpose of the wording itself: "any goal" lets the examples stay free of one
 * particular event.
 */
export const summary: TemplateSummary = {
  heading: 'Congratulations Messages for Good News',
  metaDescription:
    'Congratulations messages for a new job, a passed exam or any goal that someone has finally reached.',
  keywords: 'congratulations messages, congrats text, well done messages',
};

/**
 * The [achievement] marker follows "Congratulations on", so it takes a noun phrase: "your new
 * license" works, but "you passed" doesn't. The sentence after it starts with "It's", which suits
 * a single achievement better than a list.
 */
export default {
  ...summary,
  title: 'Congratulations Messages for Any Good News | Tivalune',
  intro:
    'Name the thing they did. A congratulation that could only be for them means more than a longer one that could be for anyone.',
  description:
    "When someone tells you the date of a big day, save it in Tivalune. You'll be reminded in time to ask how it went.",
  examples: [
    { type: 'Quick Text', text: "That's the best news I've heard all month. Congratulations!" },
    {
      type: 'Long Effort',
      text: "You kept at this long after it stopped being fun. I hope you're every bit as proud as I am.",
    },
    {
      type: 'Professional',
      text: "Congratulations on [achievement]. It's a fine result and a credit to your work.",
    },
  ],
} satisfies TemplateRecord;
