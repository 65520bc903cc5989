/*
 * Compares the site with a kind of service, web apps that email on the day itself, instead of with
 * a named product. Two parts come from comparison.ts: the guide link, and the question about
 * moving dates, which moveDatesFaq returns while the module loads. The rest is fixed text.
 */
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * The last sentence tells readers that no single product is meant. heroSubtitle says it again, so
 * keep the two alike.
 */
export const summary: ComparisonSummary = {
  tagline: 'An email the day before vs an email on the day',
  them: 'The simplest kind of birthday service: you type in names and dates, and it emails you on the day. This is a kind of service rather than one product.',
};

/**
 * The day-before default is stated in heroSubtitle and in the last answer, and the summary's
 * tagline leans on it, so a new default means editing all three.
 */
export default {
  metaTitle: 'Tivalune vs Birthday Email App: Before or on the Day',
  metaDesc:
    'Some web apps email you on the morning of a birthday. Tivalune emails you ahead of it, with a message ready.',
  heroSubtitle:
    'Some web apps do one thing: they email you on the day of a birthday. Tivalune writes the day before, or earlier if you like, and includes a message. This page describes a kind of service rather than one product.',
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'An email on the day of each birthday.',
    'A short form for names and dates.',
    'Runs in a browser, with very little to set up.',
  ],
  verdict:
    'Choose an on-the-day app if you always know what to say and only need the nudge. Choose Tivalune if you want time for a card or a gift, or a message to start from.',
  faqs: [
    {
      q: 'How is Tivalune different from a birthday email app?',
      a: 'You choose the reminder days for each date, and every reminder has a message ready to send or copy.',
    },
    moveDatesFaq('a birthday email app'),
    {
      q: "When do Tivalune's reminders arrive?",
      a: 'In the morning, in your time zone. The default is the day before, and you can choose the day itself as well.',
    },
  ],
} satisfies ComparisonDetail;
