/*
 * Offers short thank-you wording for gifts, help and hospitality, kept as constant data in a
 * summary and in a record that extends it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * A gift, a favor and a stay in the metaDescription correspond to the For a Gift, For Help and For
 * a Host examples, so the two need to change together.
 */
export const summary: TemplateSummary = {
  heading: 'Thank You Notes in Three Sentences',
  metaDescription:
    'Short thank you notes for a gift, a favor or a stay, with a simple way to make each one personal.',
  keywords: 'thank you notes, thank you card wording, thanks for the gift',
};

/**
 * Here [gift] follows "the" in its sentence, so the replacement should be a bare noun: "scarf"
 * gives "Thank you for the scarf", while "a scarf" would read badly.
 */
export default {
  ...summary,
  title: 'Thank You Notes for Gifts, Help and Hospitality | Tivalune',
  intro:
    "Name what they gave or did, say what difference it made, and thank them. That's a complete note, and it's never too late for one.",
  description:
    "The people you're thanking have birthdays of their own. Save them in Tivalune and you can return the thought.",
  examples: [
    {
      type: 'For a Gift',
      text: "Thank you for the [gift]. It's just right, and I'm touched that you took the time to choose it.",
    },
    {
      type: 'For Help',
      text: 'You made a hard job much smaller, and you did it cheerfully. Thank you, [Name].',
    },
    {
      type: 'For a Host',
      text: 'Thank you for having me. I felt at home from the minute I walked in.',
    },
  ],
} satisfies TemplateRecord;
