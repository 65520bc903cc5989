/*
 * Supplies two separate exports for the integrations page: a list of cards, and the content object
 * with the head, the top of the page and a closing block. The content object doesn't refer to the
 * cards, so whatever renders the page has to bring the two together. Names, times and app lists
 * that other pages share come from imported constants, and SLACK_AVAILABLE decides whether Slack
 * gets a card.
 */
import { MAC_NOT_RELEASED, MAC_REMINDER_TIME } from '../../utils/site/macApp.ts';
import { SERVICE_PROVIDERS } from '../../utils/site/serviceProviders.ts';
import { SLACK_AVAILABLE } from '../../utils/site/slack.ts';
import { CALENDAR_APPS_TEXT } from '../compare/competitorFacts.ts';
import { type InfoContent, signUp } from './page.ts';

/**
 * Maps a status key to the label for display. The type of a card's status is taken from these
 * keys, so adding a key here permits it on cards, and removing one that a card uses fails type
 * checking.
 */
export const INTEGRATION_STATUSES = { available: 'Available', limited: 'Limited' };

export type IntegrationCard = {
  name: string;
  icon: string;
  /**
   * Holds the key, such as 'available', not the label 'Available'. The label has to be looked up
   * in INTEGRATION_STATUSES.
   */
  status: keyof typeof INTEGRATION_STATUSES;
  /** Only the featured card has one. */
  eyebrow?: string;
  desc: string;
  cta: string;
  /**
   * Not unique among the cards: the two file imports both lead to /events, and the two email cards
   * to the notifications tab. Use name to tell cards apart.
   */
  ctaUrl: string;
};

/**
 * Read from the provider list, so the email card's name and description both follow a change of
 * provider.
 */
const emailProvider = SERVICE_PROVIDERS.email.name;

/**
 * Kept outside the list so that it can be added by condition as a whole.
 */
const slack: IntegrationCard = {
  name: 'Slack',
  icon: '#',
  status: 'available',
  desc: 'Post reminders to one Slack channel, so coworkers see birthdays and work anniversaries coming up. Tivalune never posts your message or sends anything to the person.',
  cta: 'Add to Slack',
  ctaUrl: '/slack',
};

/**
 * The spread adds one card or none, and leaves no empty slot behind. With Slack available the list
 * has eight cards and Slack is sixth; without it there are seven, and the CSV card moves up to
 * sixth. Code that picks cards by position would be thrown off by that.
 */
export const INTEGRATION_CARDS: IntegrationCard[] = [
  {
    name: 'Calendar Import (.ics)',
    icon: '📅',
    status: 'available',
    eyebrow: 'Best first setup step',
    desc: `Import a calendar (.ics) file to add birthdays and anniversaries in one go. ${CALENDAR_APPS_TEXT} can all save one.`,
    cta: 'Import Calendar File',
    ctaUrl: '/events',
  },
  {
    name: 'Contacts Import (.vcf)',
    icon: '👥',
    status: 'available',
    desc: 'Import a contacts (.vcf) file to add the birthdays and anniversaries saved in your contacts. iPhone, Mac, iCloud.com, Google Contacts and Android can all save one, and the file is read on your device.',
    cta: 'Import Contacts File',
    ctaUrl: '/events',
  },
  {
    name: 'Email reminders',
    icon: '💬',
    status: 'available',
    desc: 'Get an email before each date, on the days you choose (the day before by default).',
    cta: 'View Email Settings',
    ctaUrl: '/account?tab=notifications',
  },
  {
    name: 'WhatsApp',
    icon: '📱',
    status: 'available',
    desc: 'Open WhatsApp with your greeting already typed in, then send it yourself.',
    cta: 'Send via WhatsApp',
    ctaUrl: '/greetings',
  },
  {
    name: `Email (${emailProvider})`,
    icon: '📧',
    status: 'available',
    desc: `The hosted service delivers reminder emails through ${emailProvider}. You can also share a greeting by hand and send it from your own apps.`,
    cta: 'View Settings',
    ctaUrl: '/account?tab=notifications',
  },
  ...(SLACK_AVAILABLE ? [slack] : []),
  {
    name: 'Contacts CSV import',
    icon: '🗂️',
    status: 'available',
    desc: 'Import a CSV file with name and eventDate columns, or paste a list with one person per line.',
    cta: 'Go to Contacts',
    ctaUrl: '/contacts',
  },
  {
    name: 'Mac notifications',
    icon: '🖥️',
    status: 'available',
    desc: `Turn on Mac notifications in the Tivalune app for Mac. macOS shows them at ${MAC_REMINDER_TIME} on your reminder days and on the day itself, even when the app's window is closed. ${MAC_NOT_RELEASED}`,
    cta: 'Download for Mac',
    ctaUrl: '/download/',
  },
];

/**
 * The sign-up action passes its own source, integrations_footer, so it can be told apart from
 * sign-up buttons elsewhere.
 */
export const integrations: InfoContent = {
  head: {
    title: 'Integrations: Tivalune Imports, Reminders, and Sharing',
    description:
      'Tivalune works with calendar and contacts file imports, email reminders, WhatsApp sharing and email delivery. See what is live today.',
    path: '/integrations',
  },
  hero: {
    emoji: '🔗',
    title: 'Integrations',
    lead: 'Use Tivalune with the tools you already use. Import calendar files, send greetings, and manage email reminders that are live today.',
  },
  blocks: [
    {
      heading: 'Need Tivalune to work with another tool?',
      text: "Today Tivalune works with calendar (.ics) files, contacts (.vcf) files, CSV files, WhatsApp, email and the Mac app. Tell us which tool you'd like next.",
      more: [
        [
          'Need another integration?',
          "Write to us with the tool you use and what you'd want Tivalune to do with it.",
        ],
        [
          'Want help setting one up?',
          'We can point you to the fastest path for calendar or contacts file import, email reminders, and delivery settings.',
        ],
      ],
      actions: [
        signUp({ source: 'integrations_footer' }),
        { to: '/contact', label: 'Request an integration →' },
        { to: '/', label: '← Back to Tivalune', look: 'link' },
      ],
    },
  ],
};
