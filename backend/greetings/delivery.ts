import { isRecord } from '#rules/untrusted.ts';
import type { Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';

type Sent = { to: string; now: Date; isWaiting: boolean; trackingEnabled: boolean };

/** A greeting's delivery fields once it is sent; its e-mail may still wait for the mail server. */
export const sentFields = ({ to, now, isWaiting, trackingEnabled }: Sent): Data => ({
  sent: true,
  sentAt: now,
  sentTo: to,
  deliveryMethod: 'email',
  deliveryStatus: isWaiting ? 'queued' : 'accepted',
  [isWaiting ? 'deliveryQueuedAt' : 'deliveryAcceptedAt']: now,
  deliveryProvider: 'sendgrid',
  // Reset what an earlier send of this greeting left behind.
  providerDeliveryState: null,
  providerLastEventAt: null,
  deliveryFailedAt: null,
  deliveryTracking: { trackingEnabled, openCount: 0, clickCount: 0 },
});

/** The delivery events that can follow a send. */
export const deliveryNews = ['delivered', 'bounced', 'opened', 'clicked'] as const;
export type DeliveryNews = (typeof deliveryNews)[number];

const count = (value: unknown) => Number(value ?? 0) + 1;

export function deliveryChanges(news: DeliveryNews, greeting: Data, now: Date): Data {
  const tracking = isRecord(greeting.deliveryTracking) ? greeting.deliveryTracking : {};
  const { openCount, firstOpenedAt = now, clickCount, firstClickedAt = now } = tracking;
  switch (news) {
    case 'opened': {
      const opened = { openCount: count(openCount), firstOpenedAt, lastOpenedAt: now };
      return { deliveryTracking: { ...tracking, ...opened } };
    }
    case 'clicked': {
      const clicked = { clickCount: count(clickCount), firstClickedAt };
      return { deliveryTracking: { ...tracking, ...clicked } };
    }
    default:
      return {
        deliveryStatus: news,
        providerDeliveryState: news,
        providerLastEventAt: now,
        ...(news === 'bounced' && { deliveryFailedAt: now, sent: false }),
      };
  }
}

/** Records a delivery event on the greeting, where the web app shows it. */
export function reportDelivery(documents: Documents, path: string, news: DeliveryNews, now: Date) {
  const greeting = documents.get(path);
  if (greeting)
    documents
      .batch()
      .update(path, deliveryChanges(news, greeting, now))
      .commit();
}
