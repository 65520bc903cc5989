/*
 * Holds Valentine's wording for partners and friends, closing over no outside values: a summary
 * and a record that includes it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Long love, new relationship and friend appear here in the same order as the examples that serve
 * them.
 */
export const summary: TemplateSummary = {
  heading: "Valentine's Day Messages for the Card",
  metaDescription:
    "Valentine's Day messages for a long love, a new relationship or a friend you're glad to have.",
  keywords: "valentines messages, valentine card wording, happy valentine's day text",
};

/**
 * The fixed date makes the advice easy to work out: a reminder a week before February 14 arrives
 * on February 7. The New Relationship text avoids the word "love", in line with the intro's point
 * that a new relationship needs less.
 */
export default {
  ...summary,
  title: "Valentine's Day Messages for Partners and Friends | Tivalune",
  intro:
    'Match the message to where you really are. A new relationship needs less than the card aisle suggests, and a long one deserves a detail.',
  description:
    'February 14 is easy to know and easy to leave too late. A Tivalune reminder a week ahead gives you time to plan.',
  examples: [
    {
      type: 'Long Love',
      text: "I know you so well by now, and I still look up when you walk in. Happy Valentine's Day.",
    },
    {
      type: 'New Relationship',
      text: "Happy Valentine's Day! I'm really enjoying this, whatever we're calling it.",
    },
    {
      type: 'For a Friend',
      text: "Happy Valentine's Day to a friend who has never once let me feel unloved.",
    },
  ],
} satisfies TemplateRecord;
