/*
 * Holds the terms of service as one ordered list of sections, each a heading with a markup string.
 * The section numbers are typed into the headings, not worked out from the position in the list.
 * The service description points to section 8 by number, so inserting a section before the SMS one
 * means renumbering the headings after it and correcting that reference. The support link and the
 * no-sharing sentence come from shared constants, which keeps them the same here and on the SMS
 * terms page.
 */
import { contactSupport, SUPPORT_LINK, signUp } from '../page.ts';
import { type LegalDocument, NO_MOBILE_SHARING } from './document.ts';

/**
 * The invitation rules in section 10 depend on both time and browser. For example, a friend who
 * opens the link on a laptop and signs up there at 10:00 on Monday has until 10:00 on Tuesday to
 * verify the email address. They may verify on a phone, but must also be back in the laptop's
 * browser within those 24 hours. The inviter's own address has to be verified too, and a "+"
 * variant of it doesn't count as a friend. These are promises to users, so the wording has to
 * change together with the way invitations are counted.
 */
export const terms: LegalDocument = {
  head: {
    title: 'Terms of Service',
    description:
      'The terms for using Tivalune, including accounts, reminders and the messages you send.',
    path: '/terms',
  },
  title: 'Terms of Service',
  updated: 'October 5, 2026',
  sections: [
    {
      heading: '1. Introduction',
      text: 'These terms govern your use of Tivalune, an application for managing events and greetings. By using Tivalune, you accept them.',
    },
    {
      heading: '2. Service Description',
      text: `Tivalune keeps track of the dates you save, sends you automated reminders, and offers AI-assisted greeting drafts.

The App Store version of the Mac app uses the same account and reminders as the website, but has no AI drafting. Tivalune sends no text messages (see section 8).`,
    },
    {
      heading: '3. User Obligations',
      text: `You agree to:

- Give accurate contact information.
- Use the email features only for legitimate personal purposes, and never for spam.
- Keep your account's credentials secure.`,
    },
    {
      heading: '4. Manual Entry and File Import',
      text: "You add dates by hand, from a CSV file, from a pasted list, or from a calendar (.ics) or contacts (.vcf) file. Tivalune has no live connection to online calendars, online address books or your phone's contacts.",
    },
    {
      heading: '5. AI & Content',
      text: `When you use AI drafts:

- The suggestions are automated and may miss the context.
- You're responsible for reviewing a message before you send it.
- You keep ownership of what you create or change.`,
    },
    {
      heading: '6. Disclaimers & Liability',
      text: "Tivalune is provided as is. We aren't liable for reminders missed because of email delivery failures, downtime or incorrect settings. Our liability for your use of the service is limited to the fullest extent the law allows.",
    },
    {
      heading: '7. Termination',
      text: 'We may suspend an account that breaks these terms, for example by sending spam through the service.',
    },
    {
      heading: '8. SMS Terms & Conditions',
      tinted: true,
      text: `Tivalune sends no text messages to anyone. Reminders come by email, plus Mac notifications in the Mac app. New accounts can't turn on text reminders, and accounts that opted in earlier get no texts either.

- **Saved Numbers:** A mobile number you saved is kept until you remove it under Account > Notifications, or ask us to delete it at ${SUPPORT_LINK}.
- **Opt-Out:** You don't need to do anything, since no texts are sent. You can still uncheck the SMS box under Account > Notifications and press "Save notification settings", or reply **STOP** to a past text.
- **No Sharing:** ${NO_MOBILE_SHARING}
- **Help:** Contact us at ${SUPPORT_LINK}.

For details, read the separate [SMS Terms & Conditions](/sms-terms) or email ${SUPPORT_LINK}.`,
    },
    { heading: '9. Contact', text: `Send questions about these terms to ${SUPPORT_LINK}.` },
    {
      heading: '10. Invitations',
      text: `Tivalune counts the friends who join through your invite link. A friend counts when all of this is true:

- They open your link and, in the same browser, sign up or log in to their new account.
- Within 24 hours of signing up they verify their email address, on any device, and are back in Tivalune in that browser.
- Your own email address is verified, and theirs is a different one. Your address with a "+" ending is still yours.

Each new account counts once, for one person. Sharing the link doesn't count by itself. The count shows on your public profile if you turn that on, and it brings no payment or other reward.`,
    },
  ],
  offer: {
    heading: 'Ready to organize your reminders?',
    text: 'Start with your first date, or contact support with questions about these terms.',
    actions: [signUp(), contactSupport, { to: '/', label: 'Back to home', look: 'link' }],
  },
};
