/*
 * Offers Father's Day wording from different family members, as a summary for brief use and a
 * record holding the complete text.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Dad, husband and grandfather each have a matching example, and the joke is the one labelled
 * Funny. These strings use double quotes because of the apostrophe in "Father's".
 */
export const summary: TemplateSummary = {
  heading: "Father's Day Messages Worth Keeping",
  metaDescription:
    "Father's Day messages for your dad, your husband or your grandfather, sincere or with a joke.",
  keywords: "fathers day messages, father's day card wording, message for dad",
};

/**
 * The description promises an email the day before with a message ready. That is a statement about
 * the service and not just friendly copy, so it has to be updated if the reminder timing changes.
 */
export default {
  ...summary,
  title: "Father's Day Messages for Dad, Grandpa or a Husband | Tivalune",
  intro:
    "If you and your dad don't say these things out loud, a card is the place. One plain sentence will do, and he's likely to keep it.",
  description:
    "While you're thinking of him, save his birthday in Tivalune. You'll get an email the day before with a message ready.",
  examples: [
    {
      type: 'For Dad',
      text: "Happy Father's Day, Dad. I've always known I could call you, and that has made me braver.",
    },
    {
      type: 'Funny',
      text: "Happy Father's Day! I caught myself giving someone your advice, word for word. You win.",
    },
    {
      type: 'For Your Husband',
      text: 'I loved you before you were a dad, and I had no idea how much more there was coming.',
    },
    {
      type: 'For Grandpa',
      text: "Wishing you a happy Father's Day, Grandpa, with love and thanks from all of us.",
    },
  ],
} satisfies TemplateRecord;
