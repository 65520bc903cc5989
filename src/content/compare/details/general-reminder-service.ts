/*
 * Sets the site against services that send any text at a chosen time. Both exports are constants,
 * but the guide link is shared through comparison.ts, and moveDatesFaq is called once at import to
 * fill the second place in faqs.
 */
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * The three channels named here come back in metaDesc and points, so they change together.
 */
export const summary: ComparisonSummary = {
  tagline: 'Reminders about people vs reminders about anything',
  them: 'A general reminder service sends any text you give it at a time you set, by email, text message or phone call. This is a kind of service rather than one product.',
};

/**
 * The last answer lists this site's own channels, email and Mac app notifications, while points
 * lists the other side's. If text messages were ever added, the verdict would need rewriting as
 * well, because it sends anyone who needs a text or a call to the other service.
 */
export default {
  metaTitle: 'Tivalune vs General Reminder Service: Which Suits Birthdays',
  metaDesc:
    'A general reminder service can email, text or call you about anything. Tivalune is made for birthdays and anniversaries.',
  heroSubtitle:
    'A general reminder service treats a birthday like a bill or an appointment: it sends you your own note at the time you set. Tivalune knows whose day it is and has a message ready for them. This page describes a kind of service rather than one product.',
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'Reminders about anything, in your own words.',
    'Delivery by email, text message or phone call.',
    'Your choice of date and time for each one.',
  ],
  verdict:
    'Choose a general service if you need a text or a call, or one place for every kind of reminder. Choose Tivalune if email is enough and the dates are about people.',
  faqs: [
    {
      q: 'How is Tivalune different from a general reminder service?',
      a: 'It keeps a list of people with their dates and your notes, and suggests a message that fits the occasion.',
    },
    moveDatesFaq('a general reminder service'),
    {
      q: 'Can Tivalune remind me by text message?',
      a: 'No. Reminders come by email, and as notifications in the Mac app.',
    },
  ],
} satisfies ComparisonDetail;
