import { isSad } from './readyOccasion.ts';

/** The greeting e-mail's texts and styles, shared by the preview and the sent e-mail. */
export const GREETING_EMAIL = {
  /** "{sender}" stands for the sender's name. */
  words: {
    subject: 'A message from {sender}',
    eyebrow: 'A message from {sender}',
    webLink: 'View this message on the web',
    sentBy: 'Sent by {sender} via Tivalune',
    separator: ' · ',
    invite:
      'Want a reminder before the birthdays you care about? Tivalune emails you the day before, with a message ready.',
    inviteLink: 'See how it works',
    optOut: "Don't want messages sent through Tivalune?",
    optOutLink: 'Unsubscribe',
  },
  /** Sizes in pixels. */
  look: {
    fontFamily: "-apple-system,BlinkMacSystemFont,'Segoe UI',Roboto,Helvetica,Arial,sans-serif",
    cardBackground: '#ffffff',
    border: '#e5e7eb',
    radius: 12,
    maxWidth: 560,
    padding: 32,
    phonePadding: 20,
    eyebrow: { color: '#4b5563', size: 14, lineHeight: 1.5, below: 20 },
    message: { color: '#111827', size: 17, lineHeight: 1.7 },
    signature: { color: '#111827', size: 16, weight: 600, above: 24 },
    footer: {
      background: '#f9fafb',
      color: '#4b5563',
      size: 13,
      lineHeight: 1.5,
      padding: 16,
      between: 8,
    },
  },
} as const;

/** The line that invites the recipient to Tivalune; a message about loss or harm has none. */
export const inviteFor = (occasion: unknown): string =>
  isSad({ eventType: occasion }) ? '' : GREETING_EMAIL.words.invite;

/** Fills the sender's name into a text of the e-mail. */
export const withSender = (words: string, sender: string): string =>
  words.replace('{sender}', () => sender);

export const greetingEmailSubject = (sender: string): string =>
  withSender(GREETING_EMAIL.words.subject, sender);
