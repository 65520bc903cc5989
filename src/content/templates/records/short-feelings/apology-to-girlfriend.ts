/*
 * Defines four apology messages and the page text around them, all constant, and shares one set of
 * summary fields between a named and a default export.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * An edit here reaches both exports, since the record below copies these fields instead of
 * repeating them.
 */
export const summary: TemplateSummary = {
  heading: 'How to Apologize to Your Girlfriend',
  metaDescription:
    'Sincere apology messages for your girlfriend after an argument, a broken promise or not listening.',
  keywords: 'apology to girlfriend, sorry message for her, apologize after a fight',
};

/**
 * The examples carry only type and text, and the record has no guide or faqs; satisfies accepts
 * this only while TemplateRecord leaves the omitted fields optional.
 */
export default {
  ...summary,
  title: 'Apology Messages for Your Girlfriend, Said Plainly | Tivalune',
  intro:
    "A message can open the door, but have the real conversation in person. Don't ask to be forgiven in the same breath.",
  description:
    "If the argument was about a day that mattered to her, save that day now, so she doesn't have to remind you again.",
  examples: [
    {
      type: 'After an Argument',
      text: "I was more interested in being right than in how you felt. I'm sorry. I love you.",
    },
    {
      type: 'For Not Listening',
      text: "You tried to tell me something important and I brushed it off. If you're willing to say it again, I'll listen.",
    },
    {
      type: 'For a Broken Promise',
      text: "I told you I would, and then I didn't. You have every reason to be upset with me. I'm sorry.",
    },
    {
      type: 'Giving Her Space',
      text: "I'm sorry I hurt you. I won't keep texting. When you want to talk, I'll make the time.",
    },
  ],
} satisfies TemplateRecord;
