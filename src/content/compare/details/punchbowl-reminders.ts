/*
 * Describes the choice between plain messages and a site for invitations and digital cards. The
 * summary and the default export are built once at import, with the guide link and the answer on
 * moving dates taken from comparison.ts.
 */
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * Both sides send birthday emails, so the tagline contrasts what comes with them.
 */
export const summary: ComparisonSummary = {
  tagline: 'Reminders with a message vs invitations and digital cards',
  them: 'Punchbowl is a site for online invitations and digital greeting cards. It can email you about upcoming birthdays so that you can send a card.',
};

/**
 * shortName drops the word Reminders that metaTitle keeps, and moveDatesFaq gets the same short
 * form. The last answer relies on a reminder a week ahead, so it holds only while that choice is
 * on offer.
 */
export default {
  shortName: 'Punchbowl',
  metaTitle: 'Tivalune vs Punchbowl Reminders: Messages or Digital Cards',
  metaDesc:
    "Punchbowl's reminders lead to its digital cards. Tivalune's come with a message you can send any way you like.",
  heroSubtitle:
    "Punchbowl is mainly for invitations and digital cards, and its birthday reminders help you send those on time. Tivalune's reminders come with plain words that you can email, text or write in any card.",
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'Online invitations with RSVP tracking.',
    'Digital greeting cards to personalize.',
    'Emails about upcoming birthdays.',
    'A website and phone apps.',
  ],
  verdict:
    "Choose Punchbowl if you host parties or like sending a designed card. Choose Tivalune if you'd rather send a few lines of your own.",
  faqs: [
    {
      q: 'How is Tivalune different from Punchbowl?',
      a: "Tivalune doesn't do invitations or RSVPs. It keeps your people and dates, reminds you and helps you write.",
    },
    moveDatesFaq('Punchbowl'),
    {
      q: 'Can I use both?',
      a: "Yes. Set Tivalune's reminder a week ahead, then copy its message into whichever card you choose.",
    },
  ],
} satisfies ComparisonDetail;
