/*
 * Contains brief wishes for parents of a newborn, arranged as a summary and a record that extends
 * it with guidance and examples.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The promise that nothing needs an answer is a constraint on the examples, not only a selling
 * line.
 */
export const summary: TemplateSummary = {
  heading: 'New Baby Wishes for the Parents',
  metaDescription:
    'Short new baby wishes for tired, happy parents, with nothing in them that needs an answer.',
  keywords: 'new baby wishes, new baby card messages, congratulations on your baby',
};

/**
 * The Welcome message speaks to the baby and the others to the parents, so the wording can't be
 * blended freely. None of them uses a name or says "he" or "she", which lets them be sent before
 * those details are known.
 */
export default {
  ...summary,
  title: 'New Baby Wishes for Parents of a Newborn | Tivalune',
  intro:
    "New parents read their messages at odd hours with one hand. Keep yours short, welcome the baby, and don't ask for a reply.",
  description:
    "The day a baby arrives is a birthday you'll want to know for years. Save it in Tivalune while the announcement is in front of you.",
  examples: [
    {
      type: 'Welcome',
      text: 'Hello, little one. A whole crowd of people has been looking forward to you.',
    },
    {
      type: 'Traditional',
      text: 'Congratulations on the safe arrival of your baby. Wishing your family health, rest and much happiness.',
    },
    {
      type: 'Offering Help',
      text: "Congratulations! Whenever you'd like an errand run, send me one word and I'll take it from there.",
    },
  ],
} satisfies TemplateRecord;
