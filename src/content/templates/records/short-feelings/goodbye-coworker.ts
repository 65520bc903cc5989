/*
 * Provides the page for a departing coworker as constant data, with one summary object feeding the
 * full record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The double quotes around metaDescription are there for the apostrophe in "coworker's".
 */
export const summary: TemplateSummary = {
  heading: 'Goodbye Messages for a Coworker',
  metaDescription:
    "Goodbye messages for a coworker's last day, from a line in the team card to a note for a work friend.",
  keywords: 'goodbye coworker, coworker leaving message, last day at work card',
};

/**
 * Only the Team Card text has a slot to fill, [Name]; the other three messages can be sent as they
 * stand. The slot is plain text inside the string, and nothing in this module replaces it.
 */
export default {
  ...summary,
  title: 'Goodbye Messages for a Coworker Who Is Leaving | Tivalune',
  intro:
    'The whole office reads the card, so keep that line friendly and general. Anything more personal can go in a message of its own.',
  description:
    'Their work email closes on their last day. Ask for another address and save it in Tivalune with their birthday.',
  examples: [
    {
      type: 'Team Card',
      text: "All the best in the new job, [Name]. You've been a great teammate.",
    },
    {
      type: 'Work Friend',
      text: "You're the reason I've liked Mondays as much as I have. Let's stay friends without the shared calendar.",
    },
    {
      type: 'Funny',
      text: "Good luck out there! We'll be discovering all the things you quietly handled for months to come.",
    },
    {
      type: 'After a Layoff',
      text: "I'm sorry to see you go. I think highly of your work, and I'd gladly say so to anyone who's hiring.",
    },
  ],
} satisfies TemplateRecord;
