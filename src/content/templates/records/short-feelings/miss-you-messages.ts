/*
 * Provides the miss you page as constant data, with the summary written once and reused by the
 * full record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The annotation gives this export the type TemplateSummary, whatever the record below adds.
 */
export const summary: TemplateSummary = {
  heading: 'Miss You Messages Without the Guilt',
  metaDescription:
    'Ways to say I miss you to a partner, a friend or your family, without making them feel bad for being away.',
  keywords: 'miss you messages, i miss you texts, long distance messages',
};

/**
 * The spread makes a shallow copy, which is enough here because the three summary values are
 * strings. satisfies is erased at build time, so the shape is checked by the compiler and not when
 * the module loads.
 */
export default {
  ...summary,
  title: 'Miss You Messages for a Partner, Friend or Family | Tivalune',
  intro:
    "Tell them you miss them without asking why they haven't called. It should feel like a compliment when they read it.",
  description:
    'Distance makes dates easier to lose. Tivalune reminds you of their birthday wherever either of you lives.',
  examples: [
    {
      type: 'For a Partner',
      text: "I keep turning to tell you things. Come back soon, there's a backlog.",
    },
    {
      type: 'For a Friend',
      text: 'I miss laughing with you about things nobody else finds funny.',
    },
    { type: 'For Family', text: 'Missing you all today, and sending a hug to be passed around.' },
    {
      type: 'After a Long Time',
      text: "It's been ages, and that's as much my doing as anyone's. I miss you. How are you?",
    },
  ],
} satisfies TemplateRecord;
