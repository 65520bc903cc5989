/*
 * Supplies a short apology page as data, with three summary fields written once and spread into
 * the fuller default record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Declared before the default export, which reads it while the module is loading.
 */
export const summary: TemplateSummary = {
  heading: 'Apology Messages Without Excuses',
  metaDescription:
    'Apology messages that name what you did and take responsibility, for a friend, family or work.',
  keywords: 'apology messages, sorry messages, how to apologize by text',
};

/**
 * No key below the spread repeats a summary key, so the copied values stand. The apostrophe in
 * intro is escaped because the same string has double quotes around "but", and either quote style
 * would need a backslash somewhere.
 */
export default {
  ...summary,
  title: 'Apology Messages: How to Say Sorry and Mean It | Tivalune',
  intro:
    'Say what you did, say you\'re sorry, and stop before the word "but". Then give them as much time as they need to answer.',
  description:
    "An apology counts for more when the same thing doesn't happen again. If it was a missed date, saving it is a place to start.",
  examples: [
    {
      type: 'For Harsh Words',
      text: "What I said was unkind, and you didn't deserve it. I'm sorry.",
    },
    {
      type: 'For Letting Them Down',
      text: "You were counting on me and I didn't come through. I'm sorry. If there's a way to make it right, I want to.",
    },
    {
      type: 'At Work',
      text: "The mistake was mine, and I apologize for the extra work it caused you. I'm correcting it now.",
    },
  ],
} satisfies TemplateRecord;
