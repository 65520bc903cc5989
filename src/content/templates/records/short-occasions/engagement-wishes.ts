/*
 * Holds engagement wishes ranging from an instant text to a card, in a summary and in a record
 * that merges the summary with its own fields.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The keywords value is one comma-separated string and not an array, so a new phrase goes inside
 * the same quotes after a comma.
 */
export const summary: TemplateSummary = {
  heading: 'Engagement Wishes and Congratulations',
  metaDescription:
    'Engagement wishes for the moment you hear the news, and a few longer ones for the card that follows.',
  keywords: 'engagement wishes, engagement card messages, congratulations on your engagement',
};

/**
 * The intro asks writers to leave questions for later, and none of the examples asks one. The For
 * a Colleague text addresses a single [Name] and mentions the partner separately, whereas Quick
 * Text and Joining the Family speak to both people at once.
 */
export default {
  ...summary,
  title: 'Engagement Wishes for a Newly Engaged Couple | Tivalune',
  intro:
    'Be happy for them and leave the questions for later. Everyone else is already asking about the date and the guest list.',
  description:
    'An engagement starts a new set of dates to remember. Save them in Tivalune as the couple announces them.',
  examples: [
    {
      type: 'Quick Text',
      text: 'ENGAGED! I read it three times to be sure. Congratulations, you two!',
    },
    {
      type: 'For the Card',
      text: 'Wishing you a happy engagement, an easy time planning, and a marriage that outshines the wedding.',
    },
    {
      type: 'Joining the Family',
      text: "We already thought of you as one of us, so it's a joy to have it made official. Congratulations to you both.",
    },
    {
      type: 'For a Colleague',
      text: 'What happy news, [Name]. Best wishes to you and your partner on your engagement.',
    },
  ],
} satisfies TemplateRecord;
