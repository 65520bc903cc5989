/*
 * Provides the love message page as constant data, four messages and the summary fields copied
 * into their record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The record below takes its heading from here, so it has no heading line of its own.
 */
export const summary: TemplateSummary = {
  heading: 'Love Messages for an Ordinary Day',
  metaDescription:
    'Love messages for no occasion at all: a morning text, a note to find, or a few lines at night.',
  keywords: 'love messages, romantic texts, i love you messages',
};

/**
 * Array position is the only ordering these examples have: Morning, Midday, Deep, Night. No field
 * stores a time of day, so moving an entry changes the sequence an importer gets.
 */
export default {
  ...summary,
  title: 'Love Messages for Him or Her, for Any Day | Tivalune',
  intro:
    "A love note works best when nothing prompted it. Use words you'd really say, even if they're plainer than the ones in songs.",
  description:
    'Some dates only matter to the two of you, like the day you met. Tivalune can remember those as well as birthdays.',
  examples: [
    { type: 'Morning', text: "Good morning. Whatever else happens today, you're very much loved." },
    { type: 'Midday', text: 'No news here. I just thought of your face and got distracted.' },
    {
      type: 'Deep',
      text: "I don't have to be anyone in particular when I'm with you. I didn't know how restful that would be.",
    },
    { type: 'Night', text: "Sleep well, sweetheart. I'll love you again first thing tomorrow." },
  ],
} satisfies TemplateRecord;
