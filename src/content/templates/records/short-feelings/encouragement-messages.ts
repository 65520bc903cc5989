/*
 * Provides the encouragement page as constant data, a summary object that is spread into a record
 * with four messages.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The explicit type reports a wrong or unknown field here, before the record below takes the
 * values over.
 */
export const summary: TemplateSummary = {
  heading: 'Encouragement Messages for Hard Days',
  metaDescription:
    'Words of encouragement for a setback, a long slog or self-doubt, without telling anyone to cheer up.',
  keywords: 'encouragement messages, words of encouragement, supportive texts',
};

/**
 * The last example is written on one line but has the same type and text fields as the three above
 * it, so code reading the array needs no special case.
 */
export default {
  ...summary,
  title: 'Encouragement Messages for Someone Who Is Struggling | Tivalune',
  intro:
    "Agree that it's hard before you say they can do it. Encouragement is easier to believe from someone who has understood the problem.",
  description:
    'If they have a deadline or an appointment coming, save the day in Tivalune and check in just before it.',
  examples: [
    {
      type: 'After a Setback',
      text: "That's a real disappointment, and I'm sorry. It hasn't changed what I think you're capable of.",
    },
    {
      type: 'Long Slog',
      text: "The middle is the worst part, and you're showing up for it anyway. That counts for a lot.",
    },
    {
      type: 'Self-Doubt',
      text: "You may not trust yourself today, so borrow my opinion of you. It's well researched.",
    },
    { type: 'Short', text: "One thing at a time. I'm rooting for you." },
  ],
} satisfies TemplateRecord;
