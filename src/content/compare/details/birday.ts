/*
 * Holds the fixed text of the comparison with an Android app that keeps birthdays on the phone.
 * The summary gives the short contrast, email against notifications, and the default export argues
 * it in full. The imports are types only, so loading the module pulls in no other code at run
 * time.
 */
import type { ComparisonDetail, ComparisonSummary } from '../comparison.ts';

/**
 * The contrast of email and Android returns in metaTitle, heroSubtitle and the first answer, so a
 * changed claim needs changing there too.
 */
export const summary: ComparisonSummary = {
  tagline: 'Email reminders on any device vs an open-source Android app',
  them: "Birday is an open-source birthday app for Android. It imports birthdays from your phone's contacts and reminds you with a notification.",
};

/**
 * The limit of 7 days before, in points, belongs to the other app and not to this site's own
 * reminders. The last answer says there is no Android app and has to stay in step with the
 * verdict's advice to people who use Android.
 */
export default {
  metaTitle: 'Tivalune vs Birday: Email or Android Birthday Reminders',
  metaDesc:
    'Birday keeps birthdays on your Android phone. Tivalune emails you before each one with a message ready. See how they compare.',
  heroSubtitle:
    'Birday is an open-source app that keeps birthdays on your Android phone. Tivalune keeps them in an account you can open anywhere, and reminds you by email.',
  points: [
    'A list of birthdays and other dates on your Android phone.',
    "Import from your phone's contacts.",
    'Notifications on the day and up to 7 days before, at a time you choose.',
    'Source code that anyone can read.',
  ],
  verdict:
    'Choose Birday if you use Android and want an open-source app that keeps the list on your phone. Choose Tivalune if you switch between devices, notice email more than notifications, or want help with the message.',
  faqs: [
    {
      q: 'How is Tivalune different from Birday?',
      a: 'Birday lives on one Android phone and sends notifications. Tivalune runs in any browser and sends email, with a message ready for the person.',
    },
    {
      q: 'Can I move my dates from Birday into Tivalune?',
      a: 'Yes, as a one-time copy. If the birthdays are in your contacts, export those as a .vcf file and import it. Paste the rest as a list on the People page, or add them by hand.',
    },
    {
      q: 'Does Tivalune work on Android?',
      a: "Yes, in your phone's browser. There's no Android app.",
    },
  ],
} satisfies ComparisonDetail;
