/*
 * Provides the get well page as constant data, joining a reusable summary to three messages
 * through a spread.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Has to be initialized before the default export below, whose spread reads it at load time.
 */
export const summary: TemplateSummary = {
  heading: 'Get Well Messages That Ask Nothing',
  metaDescription:
    'Gentle get well messages for a short illness, a recovery from surgery or something more serious.',
  keywords: 'get well messages, get well soon wishes, after surgery message',
};

/**
 * intro is in single quotes because it contains "get well soon" in double ones; an apostrophe
 * added to it would need a backslash or would end the string early.
 */
export default {
  ...summary,
  title: 'Get Well Messages for Illness, Injury or Surgery | Tivalune',
  intro:
    'Save "get well soon" for things that pass. When an illness is serious or long, say that you care and leave the outcome out of it.',
  description:
    'If you know the day of an operation or a treatment, you can save it and write to them the evening before.',
  examples: [
    {
      type: 'Short Illness',
      text: "Sorry you're feeling so rotten. Rest as much as you can, and feel better soon.",
    },
    {
      type: 'After Surgery',
      text: 'Thinking of you as you recover, and sending good wishes for each day of it.',
    },
    {
      type: 'Serious Illness',
      text: "You don't have to be upbeat with me or keep me updated. I care about you and I'm close by.",
    },
  ],
} satisfies TemplateRecord;
