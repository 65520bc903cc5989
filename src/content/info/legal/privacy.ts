/*
 * Puts together the privacy policy as one LegalDocument, from fixed wording and from shared facts
 * about the outside services. Names come from SERVICE_PROVIDERS, while the purposes and the
 * account of what an AI draft sends come from providerPurposes.ts, so switching a provider starts
 * in those tables and not in this text. The small constants and the provider helper come first,
 * because the document is built from them when the module loads. The rest is promises in prose:
 * retention times, menu paths and stored fields are typed by hand, and nothing here checks them
 * against the code that does the work.
 */
import { NO_AI_SERVICE, SERVICE_PROVIDERS } from '../../../utils/site/serviceProviders.ts';
import { contactSupport, SUPPORT_LINK, signUp } from '../page.ts';
import { type LegalDocument, LOCAL_NOTE, NO_MOBILE_SHARING } from './document.ts';
import { AI_DRAFT_DATA, PROVIDER_PURPOSES } from './providerPurposes.ts';

/**
 * Taken out of the table because the AI service is named in two places, under drafting in section
 * 3 and among the third parties in section 5. The second place also gives its location, so this
 * entry needs both name and location.
 */
const { ai } = SERVICE_PROVIDERS;
/**
 * Supplies the subject of a sentence that goes on with "are written by" and the service's name. If
 * NO_AI_SERVICE has text, that text comes first as a sentence of its own and the policy continues
 * "Once a service is set up, drafts are written by", with a small d. Otherwise the sentence simply
 * starts "Drafts are written by". Both versions have to end in a plural subject, or the verb after
 * it no longer fits. The notice needs its own closing period, since only a space is added after
 * it.
 */
const drafts = NO_AI_SERVICE ? `${NO_AI_SERVICE} Once a service is set up, drafts` : 'Drafts';

/**
 * Builds one bullet for the third-party section: the service's name in bold with a colon, its
 * purpose, then any extra text. The role indexes both SERVICE_PROVIDERS and PROVIDER_PURPOSES, so
 * a service needs an entry under the same key in each. Without extra text the template would end
 * in a space, which trim removes: provider('email') gives the name and purpose alone, while
 * provider('formerSms', NO_MOBILE_SHARING) adds that sentence after one space. The result has no
 * id, so these bullets can't be link targets. The Slack bullet needs an id and is therefore
 * written out in the section itself.
 */
const provider = (role: keyof typeof SERVICE_PROVIDERS, more = '') => ({
  text: `**${SERVICE_PROVIDERS[role].name}:** ${PROVIDER_PURPOSES[role]} ${more}`.trim(),
});

/**
 * Pairs of heading and text that become the subsections of section 2, in this order. The type is
 * spelled out because TypeScript would otherwise infer arrays of strings of any length, which
 * don't fit the pairs that LegalSection asks for. Several entries have a counterpart further down:
 * website visits, messages to support, unsubscribe links and hashed addresses are described here,
 * and how long they're kept is in section 6. Whoever changes what is stored has to revise both.
 * Entries with several paragraphs are template literals, where the blank lines separate the
 * paragraphs and indentation would become part of the text.
 */
const collected: [heading: string, text: string][] = [
  [
    'Account information',
    'Your account holds your name and email address. Our authentication provider handles your password, and we never see it. If you sign in with Google, we also get your Google profile photo. We store your device\'s time zone (a name such as "America/New_York"), or the one you choose under Account > Notifications, so that reminders arrive in your morning. If you saved a mobile number before text reminders were paused, it stays until you change or remove it under Account > Notifications or ask us to delete it. No texts go to it, and an account without a number can\'t add one. If our email provider reports that an email to you bounced, was blocked or was marked as spam, we store that fact and its time (not the email) and ask you to check your address.',
  ],
  [
    'Google User Data (OAuth)',
    'When you sign in with Google, we receive your name, email address, profile photo and Google account ID. Our authentication provider keeps them with your sign-in account until you delete the account. We use them only to create and run your account, and we read nothing else from your Google account.',
  ],
  [
    'People and dates you save',
    'For each person we store the name, the occasion and the date, and, if you add them, an email address, a phone number, notes, tags and your choice of reminders. We use these only to show your list, send your reminders and, when you ask, email a greeting to that person. Reminders come by email. No text message is sent to anyone.',
  ],
  [
    'Messages',
    `We store the messages you write or pick, including the one you choose for a reminder. A greeting you email goes out through our email provider, and your Sent messages log keeps the recipient's name and address, the message and the time. Replies go to your account's email address, so the recipient sees that address.

Every greeting email ends with an Unsubscribe link. Once someone uses it, no message sent through Tivalune reaches that address, from any user, and a sender who tries is told that it wasn't sent.

Every greeting you send, and every message prepared for a reminder email, gets a web page at a long, hard-to-guess link under /g/. The link is in the greeting email and in the reminder email. Anyone who has it sees the message, the recipient's name and the sender's name, and for some occasions a small symbol in the page title. The stored record also holds the occasion, when it was created, your account ID and other random internal IDs, a view count that rises with each opening, and the time of the last view. Only you and our servers can read that record. These pages are kept out of search engines. They stay until you delete your account, even if you delete the date or the message.

A greeting sent from the "Write a message" page carries a small image and a tracked link. They record whether it was opened or its link was clicked, as a time only, and you see that status. A message sent for a date, from a reminder or from the Dates page, carries neither. Our servers' request logs keep the IP address and browser of each request, and are deleted after 30 days. None of this is used for advertising.`,
  ],
  [
    'Public profile (optional)',
    'Your public profile is off unless you turn on "Public profile page" under Account > Profile. While it\'s on, anyone with its link (/profile/ followed by your account ID) sees your name, when you joined, your badges, and your counts of dates, greetings and referrals as they were when you turned it on. Turning it off deletes the page, and so does deleting your account.',
  ],
  [
    'Group cards',
    "A group card stores the recipient's name, the occasion, and the creator's name and account ID. A signature stores the name typed, the message, the signer's account ID and the time. Anyone with the card's link sees the recipient, the occasion and every signer's name and message. They can also read the stored record, which adds the creator's name, all of the account IDs and the time of each message. Cards you created are deleted with your account. Your messages on other people's cards stay unless you ask us to remove them.",
  ],
  [
    'How you use Tivalune',
    `We record actions in the app, such as signing up, adding a person or sending a greeting, with your account ID, the page, the address of the site you came from (never the page on it) and your browser's user-agent text. On the website we count page views and clicks, with or without an account. Each count holds the page, the referring site, any campaign tags, the button or step, the user-agent text, a random visitor ID kept in your browser, a random session ID for the visit and, if you're logged in, your account ID. We use these records only to run and improve Tivalune. They're never used for advertising or shared with data brokers.

The emails we send you (reminders, account emails and update emails) carry no tracking image.

To prevent abuse, we limit password resets and usage counts per IP address, and contact messages, verification emails and welcome emails per email address. For these limits we store a SHA-256 hash of the IP address or email address. Such a hash isn't anonymous: someone who knows the address can match it.`,
  ],
  [
    'Messages you send us',
    'When you use the Contact page, on the website or in the Mac app, we keep your name, email address, subject and message so that we can answer. A copy goes to our support inbox.',
  ],
  [
    'Tivalune for Mac',
    'The Mac app uses the same account as the website. It keeps a copy of your people, dates and messages on your Mac for offline use, and removes it when you log out or delete your account. Mac notifications are shown through macOS. The names, occasions and dates they need stay on your Mac and are removed the same way. If you delete your account on another device, the app removes all of this the next time its window is open and online. The App Store version has no AI drafting.',
  ],
];

/**
 * Section numbers are typed into the headings but left out of the anchor labels, so inserting a
 * section means renumbering the later headings by hand. Anchor and item IDs are link targets and
 * must be unique on the page: the AI provider's bullet in section 5 links to #ai-consent, an item
 * in section 3, and would lead nowhere if that ID changed. LOCAL_NOTE follows the lead's period
 * directly because it brings its own leading space. The updated text is typed by hand and doesn't
 * follow edits. No embeddedActions are set, so the embedded view has nothing to show in place of
 * the offer.
 */
export const privacy: LegalDocument = {
  head: {
    title: 'Privacy Policy',
    description:
      'How Tivalune collects, uses and protects your data, which providers we use, and how to delete your account.',
    path: '/privacy',
  },
  eyebrow: 'Legal',
  title: 'Privacy Policy',
  lead: `This page covers the Tivalune website and the Mac app.${LOCAL_NOTE}`,
  updated: 'October 6, 2026',
  sections: [
    {
      heading: '1. Introduction',
      anchor: { id: 'introduction', label: 'Introduction' },
      text: `This policy explains what we collect when you use the Tivalune website, the Mac app and related services, including Google sign-in, and what we do with it.

We don't sell your data, we don't show ads, and we don't share your data for advertising or tracking.

Tivalune isn't directed to children under 13.

By using Tivalune, you accept this policy.`,
    },
    {
      heading: '2. Information We Collect',
      anchor: { id: 'data-collection', label: 'Information we collect' },
      subsections: collected,
    },
    {
      heading: '3. How We Use Your Information',
      anchor: { id: 'data-use', label: 'How we use data' },
      text: 'We use your information in these ways:',
      items: [
        {
          text: '**Running the service:** We keep your account and your list, send your reminders, and deliver the greetings you choose to send.',
        },
        {
          id: 'ai',
          text: `**AI drafting (on the website and in the Mac app downloaded from the website):** ${drafts} are written by ${ai.name}, an outside AI service. ${AI_DRAFT_DATA} The App Store version of the Mac app has no AI drafting.`,
        },
        {
          id: 'ai-consent',
          text: '**Your choice about AI drafts:** We ask you before the first draft. Until you choose "Allow AI drafts", nothing goes to the AI service, and saving a date requests no draft. We keep your answer and its time with your account. To withdraw it, go to Account > Profile > AI drafts and choose "Turn off". Nothing more is sent until you allow it again. Drafts already written stay until you delete them.',
        },
        {
          text: '**Update emails:** We send a welcome email when you sign up. Later we may send tips, a list of your upcoming dates, holiday message ideas, a Year in Review, and a note after a long absence. Turn these off under Account > Notifications, or with the "Notification settings" link at the bottom of each one. Turning them off never stops your reminder emails.',
        },
      ],
    },
    {
      heading: '4. Google Limited Use Disclosure',
      anchor: { id: 'google-disclosure', label: 'Google disclosure' },
      tinted: true,
      text: `Tivalune's use and transfer of information received from Google APIs adheres to the [Google API Services User Data Policy](https://developers.google.com/terms/api-services-user-data-policy), including the Limited Use requirements.

Specifically:

- We use your Google data only to create and run your account.
- Our administrator can see every account's details and its saved people, dates, reminders and notes, in the administrator dashboard and the database tools. That access is used only to run the service, answer support requests, keep it secure and obey the law.
- We never use your Google data for advertising, and we never sell it.`,
    },
    {
      heading: '5. Data Sharing and Third Parties',
      anchor: { id: 'third-parties', label: 'Third parties' },
      text: 'These outside services receive data, each for its own part of running Tivalune:',
      items: [
        provider('backend'),
        provider(
          'captcha',
          "Google's [Privacy Policy](https://policies.google.com/privacy) and [Terms of Service](https://policies.google.com/terms) apply.",
        ),
        provider('email'),
        provider('formerSms', NO_MOBILE_SHARING),
        provider('errors'),
        provider(
          'ai',
          `${ai.name} processes the data in ${ai.location}. See [Your choice about AI drafts](#ai-consent).`,
        ),
        {
          id: 'slack',
          text: `**Slack (only if you connect it):** ${PROVIDER_PURPOSES.slack} Everyone in the channel sees it. We keep the workspace's name and ID, the channel's name and posting address, our app's access token in the workspace, and the Slack member ID of the person who installed it. We use these only to post reminders to that channel, to show you which workspace and channel are connected, and to remove the app when you disconnect. Slack also sends us the channel ID, app and bot IDs, the permission granted, a settings link and an Enterprise organization ID, which we neither keep nor use. We never read your Slack messages or members. Send questions to ${SUPPORT_LINK}.`,
        },
      ],
    },
    {
      heading: '6. Data Retention and Deletion',
      anchor: { id: 'retention', label: 'Retention' },
      text: `We keep your data while your account is active, but records of what you do in the app and copies of the emails we send you only for 400 days. A device that you don't use for that long is logged out. To delete your data, go to Account > Profile and choose "Delete account" at the bottom, on the website or in the Mac app. This removes your account, your saved people and dates, your reminders and your message history from our live systems at once. If a step fails, it's retried every hour until it succeeds. There's one exception, for copies made on October 2, 2026. A database backup made that day is kept until it's deleted, no later than November 1, 2026. Until the same date, the administrator's computer holds that day's exports of sign-in records (account ID, email address and whether it's verified, name, profile photo link, Google account ID, sign-up and last sign-in dates, and the password hash with its salt) and a list of the account IDs and email addresses of accounts deleted that day.

We keep your Slack connection until you disconnect Slack under Account, remove the app in Slack or delete your account. Then it's deleted at once.

Some records follow their own rules:

- **Deleted-account marker:** We keep your account ID and the time of deletion for 30 days, so that an old sign-in can't bring the account back. Then they're deleted automatically.
- **Website visits:** Visits linked to your account are deleted with it, and all visits after 400 days. The hashes kept for the website's and the contact form's limits go after 400 days too. On request, we delete sooner what can be matched to you.
- **Messages you send us:** These and their copies in our support inbox have no set end. They aren't linked to your account, so they remain after it's deleted. We delete them on request.
- **Unsubscribe records:** If you turn off emails through an unsubscribe link, we record your account ID, which emails you turned off and when. The record has no set end and remains after your account is deleted. We delete it on request.
- **Unsubscribes from messages sent through Tivalune:** We keep the time and a keyed hash of the address (HMAC-SHA256 with a secret key), never the address itself. The record isn't linked to any account. It has no set end, and stays until the person opts in again from the same link.
- **Referral records:** These hold the new user's account ID, the inviter's account ID, the invite code and the sign-up time. They aren't deleted with either account and have no set end. We delete them on request.`,
    },
    {
      heading: '7. Contact Us',
      anchor: { id: 'contact', label: 'Contact' },
      text: `Write to us with any question about this policy, or to have a record deleted.

Email: ${SUPPORT_LINK}`,
    },
  ],
  offer: {
    heading: 'Questions before you sign up?',
    text: "Create an account when you're ready, or ask support first.",
    actions: [signUp(), contactSupport],
  },
};
