/*
 * Holds Mother's Day wording for several relationships, with the brief strings in a summary that
 * the full record copies in.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The people listed in the metaDescription follow the order of the examples: mom, wife,
 * grandmother, then someone like a mother. Keeping that order makes it easy to see whether one has
 * been left out.
 */
export const summary: TemplateSummary = {
  heading: "Mother's Day Messages From the Heart",
  metaDescription:
    "Mother's Day messages for your mom, your wife, your grandmother or someone who has been like a mother.",
  keywords: "mothers day messages, mother's day card wording, message for mom",
};

/**
 * The description relies on the holiday moving while a birthday stays put, which is why it
 * suggests saving the birthday. No example gives a calendar date, so the messages don't go stale
 * each year.
 */
export default {
  ...summary,
  title: "Mother's Day Messages for Mom, Grandma or Your Wife | Tivalune",
  intro:
    "Thank her for one particular thing. She has heard that she's the best, but she may not know what you noticed.",
  description:
    "Mother's Day moves every year, but her birthday doesn't. Save it in Tivalune and you'll be early for that one.",
  examples: [
    {
      type: 'For Mom',
      text: "Happy Mother's Day, Mom. When something good happens, it doesn't feel official until I've told you.",
    },
    {
      type: 'For Your Wife',
      text: "Our family runs on your love and your attention. I see it, and I'm grateful. Happy Mother's Day.",
    },
    {
      type: 'For Grandma',
      text: "Happy Mother's Day, Grandma, with love from one of the many people you started.",
    },
    {
      type: 'Like a Mother',
      text: "You've looked out for me when you didn't have to. Today seems like the right day to thank you.",
    },
  ],
} satisfies TemplateRecord;
