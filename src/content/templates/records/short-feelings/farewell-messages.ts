/*
 * Provides the farewell page as constant data, with its summary fields available both alone and
 * inside the full record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Change the heading here and not in the record below, or the two exports would disagree.
 */
export const summary: TemplateSummary = {
  heading: 'Farewell Messages for Someone Leaving',
  metaDescription:
    "Farewell messages for a friend who is moving or a colleague who is leaving, and one for when it's you.",
  keywords: 'farewell messages, goodbye messages, moving away wishes',
};

/**
 * The [Name] slot needs a real value: swapping it for an empty string would turn "working with
 * you, [Name]." into "working with you, ." with a stray comma and space.
 */
export default {
  ...summary,
  title: 'Farewell Messages for Friends and Colleagues | Tivalune',
  intro:
    "Say what you'll miss, then be glad for them. Someone who is leaving already feels a little guilty and could use your blessing.",
  description:
    "It's easy to lose touch once someone has gone. A birthday saved in Tivalune gives you a reason to write every year.",
  examples: [
    {
      type: 'Friend Moving Away',
      text: "I'm thrilled for you and a little sorry for myself. Go have a wonderful time out there.",
    },
    {
      type: 'Professional',
      text: 'It has been a pleasure working with you, [Name]. I wish you success in your next position.',
    },
    {
      type: "When You're Leaving",
      text: "Thank you all for making this a hard place to leave. I'd be happy to hear from any of you, anytime.",
    },
  ],
} satisfies TemplateRecord;
