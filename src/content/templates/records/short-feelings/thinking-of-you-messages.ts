/*
 * Contains gentle check-in messages for ordinary days and hard ones, as a summary and the fuller
 * record that includes it. Both are plain objects with no logic behind them.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * This promises messages that don't need a reply, which limits the examples: a new one that asks a
 * question would contradict it.
 */
export const summary: TemplateSummary = {
  heading: 'Thinking of You Messages',
  metaDescription:
    "Thinking of you messages for a hard week, a difficult date or no reason, that don't need a reply.",
  keywords: 'thinking of you messages, checking in text, just because notes',
};

/**
 * Spreading the summary first means a key written later would win. No later key repeats heading,
 * metaDescription or keywords, so those three arrive unchanged.
 */
export default {
  ...summary,
  title: 'Thinking of You Messages for Good Days and Hard Ones | Tivalune',
  intro:
    "When someone crosses your mind, tell them. If they're having a hard time, add that they don't have to write back.",
  description:
    'Some days are hard for someone every year. Save the date in Tivalune and you can be the person who remembers it.',
  examples: [
    {
      type: 'Just Because',
      text: 'You crossed my mind and improved my afternoon, so I thought you should get the credit.',
    },
    {
      type: 'Hard Week',
      text: "I know you have a lot on you right now. This needs no answer. I'm just thinking of you.",
    },
    {
      type: 'Difficult Date',
      text: "I remember what today is. Sending you love, however you're spending it.",
    },
    { type: 'Traditional', text: "Just a note to say you're in my thoughts, today and often." },
  ],
} satisfies TemplateRecord;
