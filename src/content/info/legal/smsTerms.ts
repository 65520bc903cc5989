/*
 * Holds the wording of the SMS terms page, which says that texts have ended and what happens to a
 * number saved earlier. The sections are markup strings, with the support link and the no-sharing
 * sentence filled in from shared constants when the module loads. Section 8 of the terms of
 * service makes the same statements in its own words, so a change to either has to be carried over
 * to the other.
 */
import { NOINDEX_FOLLOW } from '../../../components/head/tags.ts';
import { type Action, contactSupport, SUPPORT_LINK, signUp } from '../page.ts';
import { type LegalDocument, NO_MOBILE_SHARING, privacyLink } from './document.ts';

/**
 * Used twice below: spread after the sign-up and support actions in the offer, and alone as the
 * embedded actions. A link added here shows up in both lists.
 */
const otherDocuments: Action[] = [
  { to: '/terms', label: 'Terms of Service', look: 'link' },
  privacyLink,
];

/**
 * Unchecking the SMS box and removing the number are separate things in this text. The number goes
 * only when it's cleared and saved, when support is asked to delete it, or when the account is
 * deleted. The updated date is typed by hand, so it has to be changed along with the wording.
 */
export const smsTerms: LegalDocument = {
  head: {
    title: 'SMS Terms & Conditions',
    description:
      'Tivalune no longer sends text messages (SMS); reminders come by email. What happens to a saved mobile number, and how to reach us.',
    path: '/sms-terms',
    robots: NOINDEX_FOLLOW,
  },
  eyebrow: 'Legal and transparency',
  title: 'SMS Terms & Conditions',
  lead: 'Tivalune SMS reminder transparency',
  updated: 'October 5, 2026',
  sections: [
    {
      heading: 'SMS reminders have ended',
      tinted: true,
      text: `Tivalune sends no text messages to anyone. Reminders come by email, plus Mac notifications in the Mac app.

If you turned on text reminders before they were paused, you get no texts either, even if the SMS box is still checked under Account. New accounts can't turn them on.`,
    },
    {
      heading: 'If you saved a mobile number',
      text: `- We keep the number until you remove it under **Account → Notifications** (clear the number and press "Save notification settings") or ask us to delete it at ${SUPPORT_LINK}. Deleting your account deletes it too.
- You can also uncheck the SMS box under **Account → Notifications** and press "Save notification settings". Nothing changes, since no texts are sent either way.
- If you reply **STOP** to a past text, your mobile carrier and our former text-message provider record that you opted out.`,
    },
    {
      heading: 'Privacy & Data Protection',
      text: `- Your phone number was used **only** for event reminders.
- **${NO_MOBILE_SHARING}**
- We don't sell, rent or trade phone numbers.
- Our former provider keeps its own records of past texts, under its own policies.
- For everything else, read our full [Privacy Policy](/privacy).`,
    },
    {
      heading: 'Need Help?',
      text: `For questions about text messages or a saved number, email ${SUPPORT_LINK}.`,
    },
  ],
  offer: {
    heading: 'Ready to set up reminders?',
    text: 'Start with your first date, or contact support with questions about text messages.',
    actions: [signUp(), contactSupport, ...otherDocuments],
  },
  embeddedActions: otherDocuments,
};
