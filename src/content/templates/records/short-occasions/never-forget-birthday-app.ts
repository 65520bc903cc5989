/*
 * Describes the birthday reminder service itself, using the same summary and record shape as a
 * page of messages.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The email the day before and the yearly repeat are claims about how the service behaves, so they
 * must match it.
 */
export const summary: TemplateSummary = {
  heading: 'An App That Remembers Birthdays',
  metaDescription:
    'Save a birthday once and Tivalune emails you the day before, every year, with a message ready to send.',
  keywords: 'birthday reminder app, never forget a birthday, birthday email reminders',
};

/**
 * The lone example explains the steps in place of offering a message to copy. It also says nothing
 * is sent until the user clicks Send.
 */
export default {
  ...summary,
  title: 'An App to Remember Every Birthday, With the Words | Tivalune',
  intro:
    "Remembering a birthday has two halves: knowing the day, and writing something before it's over. Tivalune helps with both.",
  description:
    'Tivalune keeps the birthdays of the people you care about in one list and reminds you before each of them.',
  examples: [
    {
      type: 'How It Works',
      text: 'Add a name and a birthday. The day before, Tivalune emails you a message to edit, send or copy. Nothing goes to anyone until you click Send.',
    },
  ],
} satisfies TemplateRecord;
