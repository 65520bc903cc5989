/*
 * Card texts for newlyweds, split into a light summary for the gallery and a full record that
 * builds on it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * A named export of its own, because the gallery picks out just this part by the name `summary`.
 */
export const summary: TemplateSummary = {
  heading: 'Wedding Wishes for the Card',
  metaDescription:
    "Wedding wishes for friends, family and colleagues, whether you'll be there or are writing from far away.",
  keywords: 'wedding wishes, wedding card messages, congratulations on your marriage',
};

/**
 * Spreading the summary keeps gallery and page wording the same. `satisfies` checks the shape,
 * including the " | Tivalune" ending of the title, without widening the type.
 */
export default {
  ...summary,
  title: 'Wedding Wishes: What to Write to the Newlyweds | Tivalune',
  intro:
    'Write to both of them, even if you only know one. Congratulate them, add a wish for the marriage, and sign your full name.',
  description:
    "Few guests remember a couple's first anniversary. Save the wedding date in Tivalune and you can be one who does.",
  examples: [
    {
      type: 'Traditional',
      text: 'Congratulations on your marriage. May your home be a peaceful one and your life together long and joyful.',
    },
    {
      type: 'For a Close Friend',
      text: "I've seen you happy before, but never like this. All my love to you both today.",
    },
    {
      type: "Can't Attend",
      text: 'I wish I could be there to hear you say it. Congratulations to you both, and please send pictures!',
    },
  ],
} satisfies TemplateRecord;
