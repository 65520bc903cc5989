import { toMillis } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';

/** The fields of a saved message that describe its delivery; the backend writes them. */
export type DeliveredGreeting = {
  [field in
    | 'sent'
    | 'sentAt'
    | 'sentTo'
    | 'createdAt'
    | 'deliveryMethod'
    | 'deliveryStatus'
    | 'deliveryProvider'
    | 'deliveryAcceptedAt'
    | 'deliveryQueuedAt'
    | 'deliveryFailedAt'
    | 'deliveryTracking'
    | 'providerDeliveryState'
    | 'providerLastEventAt'
    | 'providerMessageId']?: unknown;
};

export const SEND_STATUSES = {
  queued: { label: 'On its way', title: 'The email leaves as soon as the mail server takes it.' },
  sent: { label: 'Sent', title: 'Emailed from Tivalune.' },
  delivered: { label: 'Sent', title: 'Emailed from Tivalune.' },
  opened: { label: 'Opened', title: 'They opened it.' },
  failed: { label: "Couldn't deliver", title: "The email couldn't be delivered." },
  marked: { label: 'Marked as sent', title: 'You marked this as sent.' },
  notSent: { label: 'Not sent', title: 'Not sent yet.' },
};

export type SendStatus = keyof typeof SEND_STATUSES;

const FAILED_STATES = [
  'bounce',
  'bounced',
  'blocked',
  'dropped',
  'not_delivered',
  'failed',
  'undeliverable',
];
const EMAILED_STATES = [
  'accepted',
  'queued',
  'processing',
  'pending',
  'pending_provider_event',
  'sent',
  'delivered',
  'opened',
  'confirmed',
  ...FAILED_STATES,
];

const stateOf = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase();

/** The message's open and click tracking. */
export function trackingOf({ deliveryTracking }: DeliveredGreeting) {
  const tracking = isRecord(deliveryTracking) ? deliveryTracking : {};
  const { trackingEnabled, firstOpenedAt, lastOpenedAt, firstClickedAt } = tracking;
  return {
    isKnown: tracking === deliveryTracking,
    isOff: trackingEnabled === false,
    opens: Number(tracking.openCount) || 0,
    clicks: Number(tracking.clickCount) || 0,
    firstOpenedAt,
    lastOpenedAt,
    firstClickedAt,
  };
}

/** Whether a message was mailed from the app, as opposed to marked as sent. */
export const isEmailedGreeting = (greeting: DeliveredGreeting): boolean =>
  greeting.deliveryMethod === 'email' &&
  (greeting.sent === true || EMAILED_STATES.includes(stateOf(greeting.deliveryStatus)));

/** The delivery status of an e-mailed message; null for any other. */
export function emailSendStatus(greeting: DeliveredGreeting): SendStatus | null {
  if (!isEmailedGreeting(greeting)) return null;
  const states = [greeting.deliveryStatus, greeting.providerDeliveryState].map(stateOf);
  if (states.some((state) => FAILED_STATES.includes(state))) return 'failed';
  if (trackingOf(greeting).opens > 0) return 'opened';
  if (states.includes('delivered') || states[0] === 'opened') return 'delivered';
  return states[0] === 'queued' ? 'queued' : 'sent';
}

/** The first valid time among the arguments, in milliseconds. */
export const firstTime = (...times: unknown[]): number | undefined =>
  times.map(toMillis).find((time) => time !== null) ?? undefined;

export const sentTime = (greeting: DeliveredGreeting): number | undefined =>
  firstTime(
    greeting.sentAt,
    greeting.deliveryAcceptedAt,
    greeting.deliveryQueuedAt,
    greeting.createdAt,
  );

/** Like `emailSendStatus`, but also covers messages marked as sent or never sent. */
export const greetingSendStatus = (greeting: DeliveredGreeting): SendStatus =>
  emailSendStatus(greeting) ?? (greeting.sent === true ? 'marked' : 'notSent');

/** Whether the mail service may have a newer status than the stored one. */
export const canCheckDelivery = (greeting: DeliveredGreeting): boolean =>
  ['sent', 'queued'].includes(emailSendStatus(greeting) ?? '') &&
  stateOf(greeting.deliveryProvider) === 'sendgrid' &&
  Boolean(greeting.providerMessageId);

const longDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'long' });

/** A stored time as "March 2, 2026"; empty if there is none. */
export function longDateOf(value: unknown): string {
  const time = firstTime(value);
  return time === undefined ? '' : longDate.format(time);
}

/** The delivery status as a sentence; empty if the message wasn't e-mailed. */
export function sendStatusSentence(
  greeting: DeliveredGreeting,
  format: (time: number) => string = longDate.format,
): string {
  const status = emailSendStatus(greeting);
  if (!status) return '';
  const to = greeting.sentTo ? ` to ${greeting.sentTo}` : '';
  const on = (time?: number) => (time === undefined ? '' : ` on ${format(time)}`);
  if (status === 'failed') {
    const failed = firstTime(greeting.deliveryFailedAt, greeting.providerLastEventAt);
    return `Couldn't deliver${to}${on(failed)}. Check the address, then send it again.`;
  }
  if (status === 'queued') return `Your message${to} is on its way.`;
  const sent = `Message sent${to}${on(sentTime(greeting))}.`;
  const { firstOpenedAt } = trackingOf(greeting);
  return status === 'opened' ? `${sent} Opened${on(firstTime(firstOpenedAt))}.` : sent;
}
