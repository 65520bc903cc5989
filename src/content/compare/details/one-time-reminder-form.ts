/*
 * Contrasts yearly reminders with a form that sends one email and keeps no account. The text is
 * fixed except for the guide link and the entry that moveDatesFaq returns, both from
 * comparison.ts.
 */
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * That no account is needed is said here, in metaDesc and in points, so the three change together.
 */
export const summary: ComparisonSummary = {
  tagline: 'A reminder every year vs a single email',
  them: 'A one-time reminder form asks for a date, a note and your address, and sends one email. There is no account. This is a kind of service rather than one product.',
};

/**
 * The phrase given to moveDatesFaq is a plural, so it takes no article, unlike the phrases for a
 * single kind of service. That entry closes the list, and the question above it explains why an
 * account is needed.
 */
export default {
  metaTitle: 'Tivalune vs One-Time Reminder Form: Once or Every Year',
  metaDesc:
    'A one-time form sends a single reminder email without a sign-up. Tivalune remembers the date every year.',
  heroSubtitle:
    'A one-time form is the quickest way to get a single email on a future date. Birthdays come back, though, so Tivalune keeps the date and reminds you every year. This page describes a kind of service rather than one product.',
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'One email on the date you enter.',
    'No account and no password.',
    'A form that works in any browser.',
  ],
  verdict:
    "Choose a one-time form for something that happens once. Choose Tivalune for dates that return, so you don't have to remember to set the next reminder.",
  faqs: [
    {
      q: 'How is Tivalune different from a one-time reminder form?',
      a: 'Tivalune needs an account, because it keeps your dates and repeats them every year. A form forgets the date once its email is sent.',
    },
    moveDatesFaq('one-time reminders'),
  ],
} satisfies ComparisonDetail;
