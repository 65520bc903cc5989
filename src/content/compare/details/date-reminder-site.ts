/*
 * Builds the comparison with sites that store dates and send several emails before each one. The
 * last answer takes its list of reminder days from REMINDER_CHOICES_TEXT, and the guide link and
 * the answer on moving dates come from comparison.ts. These values are read once, at import, and
 * the rest is fixed text.
 */
import { REMINDER_CHOICES_TEXT } from '../../../utils/site/reminderPhrases.ts';
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * Five emails is a figure about the other kind of site, and the first of the points repeats it.
 */
export const summary: ComparisonSummary = {
  tagline: 'Reminders with the words vs reminders alone',
  them: 'A date reminder site stores birthdays and anniversaries and emails you up to five times before each. This is a kind of service rather than one product.',
};

/**
 * REMINDER_CHOICES_TEXT lands between a colon and a full stop, so it has to read as a list inside
 * a sentence and bring no full stop of its own. moveDatesFaq gets its phrase with the article,
 * worded as in the question above it.
 */
export default {
  metaTitle: 'Tivalune vs Date Reminder Site: Reminders and Messages',
  metaDesc:
    'Date reminder sites email you several times before a birthday. Tivalune does too, and adds a message ready to send.',
  heroSubtitle:
    'A date reminder site emails you several times as a date gets closer. Tivalune can do the same, and each of its emails comes with a message for the person. This page describes a kind of service rather than one product.',
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'Up to five reminder emails for each date.',
    'Birthdays, anniversaries and other yearly dates.',
    'Runs in a browser.',
  ],
  verdict:
    "Stay with a date reminder site if it already holds your list and does what you need. Choose Tivalune if the reminder reaches you but the message still doesn't get written.",
  faqs: [
    {
      q: 'How is Tivalune different from a date reminder site?',
      a: 'Both email you ahead of a date. Tivalune also prepares the message and can email it to the person when you click Send.',
    },
    moveDatesFaq('a date reminder site'),
    {
      q: 'Can I get more than one reminder for a date?',
      a: `Yes. Choose any of these for each date: ${REMINDER_CHOICES_TEXT}.`,
    },
  ],
} satisfies ComparisonDetail;
