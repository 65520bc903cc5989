/*
 * Carries general birthday wording that isn't tied to one relationship, in a summary and a full
 * record with examples and common questions. All values are literals, so nothing changes between
 * one load and the next.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These strings are also part of the default export through the spread, so rewording the heading
 * here alters the record too.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Anyone',
  metaDescription:
    'Birthday wishes for friends, family and coworkers, from a quick text to a few lines for the card.',
  keywords: 'birthday wishes, happy birthday messages, birthday card wording',
};

/**
 * Only the Classic example has a [Name] placeholder; the others can be sent exactly as they stand.
 * The answer on age advises leaving the number out by default, and the examples follow it: none of
 * them mentions an age. Keep that in mind when adding a message, since the two would otherwise
 * disagree on the same record.
 */
export default {
  ...summary,
  title: 'Birthday Wishes: Short Messages to Copy and Send | Tivalune',
  intro:
    "A birthday wish doesn't have to be original. It has to arrive on the day and sound like you, so pick the one you'd say out loud.",
  description:
    'The easiest birthday message to write is the one you knew about a day early. Tivalune gives you that day.',
  examples: [
    {
      type: 'Classic',
      text: 'Happy birthday, [Name]! May the year ahead bring you good health, good friends and plenty to smile about.',
    },
    {
      type: 'Heartfelt',
      text: 'Of all the people I could have ended up knowing, I got you. Happy birthday.',
    },
    {
      type: 'Funny',
      text: "Happy birthday! I remembered without any help whatsoever, and I'd like that noted.",
    },
  ],
  faqs: [
    {
      q: 'How long should a birthday message be?',
      a: 'One or two sentences is plenty for a text. In a card, add a line about something you admire in them.',
    },
    {
      q: 'Should I mention their age?',
      a: "Only if they've brought it up happily themselves. Otherwise the wish works just as well without a number.",
    },
    {
      q: 'What time should I send it?',
      a: 'Any time on the day counts. Check their time zone if they live far away.',
    },
  ],
} satisfies TemplateRecord;
