/*
 * Describes the date tracker page as constant data, in the same summary-plus-record form that a
 * page of messages uses.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Kept apart so that these fields can be imported without the page text.
 */
export const summary: TemplateSummary = {
  heading: 'A Tracker for Your Important Dates',
  metaDescription:
    'Keep birthdays, anniversaries and other important dates in one list, with an email before each of them.',
  keywords: 'important dates tracker, anniversary tracker, date reminder list',
};

/**
 * The single example describes a feature and is not a message to send, yet it stays in an array
 * with type and text so that the record keeps its expected shape.
 */
export default {
  ...summary,
  title: 'Important Dates Tracker With Email Reminders | Tivalune',
  intro:
    'Your important dates are probably spread over a calendar, your contacts and your memory. Put them in one list that writes to you.',
  description:
    "Tivalune shows your dates in the order they're coming up, and lets you choose the reminder days for each one.",
  examples: [
    {
      type: 'Feature',
      text: 'Save any date as yearly, monthly or one-time, and choose when to hear about it. You can add dates by hand or import a contacts or calendar file.',
    },
  ],
} satisfies TemplateRecord;
