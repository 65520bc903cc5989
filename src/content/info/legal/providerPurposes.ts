/*
 * Builds the sentences that tell readers what each outside provider does, worded to match how this
 * build is configured. Two settings are tested for truthiness while the module loads, and the
 * chosen fragments are then set into the captcha and error entries. A setting that changes later
 * has no effect until the module is loaded again. In the AI entry, a non-empty NO_AI_SERVICE
 * replaces the sentence about allowing drafts.
 */
import { settings } from '../../../config/settings.ts';
import { NO_AI_SERVICE } from '../../../utils/site/serviceProviders.ts';

const reports = settings.reportingAddress
  ? 'The website sends error reports, and the Mac app sends error and crash reports. To stop the Mac app\'s reports, uncheck "Send Crash Reports" in its menu.'
  : "It's turned off: neither the website nor the Mac app sends reports.";

/**
 * A fragment, not a sentence: the captcha entry continues it with " that a person, not a bot, is
 * signing up". Both branches therefore have to end in the verb, without a period.
 */
const checks = settings.apiKeys.recaptchaAnalyticsSiteKey
  ? 'Checks'
  : "It's turned off, and no page loads it. When it's on, it checks";

/** What each outside service does. The privacy policy and the sub-processor list both quote it. */
export const PROVIDER_PURPOSES = {
  backend:
    'Authentication, hosting, the database, cloud functions and the core infrastructure of the app.',
  captcha: `${checks} that a person, not a bot, is signing up, asking for a password-reset email or sending a contact message on the website. It loads only for those steps, and reads information about your browser and device. The Mac app never loads it.`,
  email:
    'Delivers verification, password-reset, reminder and update emails, and the greeting emails you choose to send. Our emails to you carry no tracking image.',
  slack:
    'Posts your reminders to the one channel you connect. A post has whose date it is, the occasion, the day, a link to the reminder and your first name, and never your message.',
  formerSms:
    'Sent our past text reminders. No texts go to anyone now, whatever an account had turned on. It keeps its own records of those texts under its own policies: the mobile number, the message naming the person and the occasion, and when it was sent.',
  errors: `Error monitoring. ${reports}`,
  ai: `Writes AI message drafts on the website and in the Mac app downloaded from the website. ${NO_AI_SERVICE || 'Nothing is sent until you allow AI drafts.'}`,
};

/**
 * Two cases send different data: a draft someone asks for goes without the date, while one
 * requested by saving a date includes the date and its year. It's kept apart from the shorter AI
 * purpose, and the sub-processor list joins the two.
 */
export const AI_DRAFT_DATA =
  "A draft you ask for sends the person's name, the occasion, the style, the language and any notes you type. Once you've allowed AI drafts, saving a new date on the Dates page also requests a draft. That sends the person's name, the occasion, the style, the language, the date with the year as you entered it, whether it repeats every year and the date's notes.";
