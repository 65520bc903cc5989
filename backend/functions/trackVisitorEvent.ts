import { z } from 'zod';
import { PASSIVE_VISITOR_EVENTS } from '#rules/visitorEvents.ts';
import { CallError, cloudFunction } from '../callable.ts';

const id = z.string().regex(/^[\w-]{1,64}$/);

const value = z.union([
  z.string().max(180),
  z.number(),
  z.boolean(),
  z.null(),
  z.array(z.string().max(120)).max(8),
]);

const input = z.object({
  eventName: z.string().min(1).max(64),
  visitorId: id,
  sessionId: id,
  metadata: z.record(z.string().max(48), value).refine((all) => Object.keys(all).length <= 18),
  attestationToken: z.string().max(8000).optional(),
});

/**
 * Stores what a visitor did. Only a hosted backend can have a captcha token assessed; here a token
 * is required, but nothing is trusted for it.
 */
export default cloudFunction('trackVisitorEvent', input, (call) => {
  const { data: event, documents, visitorEvents } = call;
  const { eventName, sessionId, metadata } = event;
  const uid = call.caller?.uid;
  if (!PASSIVE_VISITOR_EVENTS.includes(eventName) && !event.attestationToken) {
    throw new CallError('permission-denied', 'This event needs a captcha token.');
  }
  if (!visitorEvents.hasRoomFor(event, uid)) {
    throw new CallError('resource-exhausted', 'Too many events. Try again later.');
  }

  const now = new Date(call.clock());
  const text = (key: string) => (typeof metadata[key] === 'string' && metadata[key]) || undefined;
  const changes = documents.batch();
  // A tab's campaign visits are numbered, so that a conversion finds the latest. With a `userId`,
  // a visit is deleted with that account.
  const visits = visitorEvents.campaignVisits(sessionId);
  const visit = (number: number) => `utmTracking/${sessionId}.${number}`;

  if (eventName === 'utm_visit') {
    changes.set(visit(visits + 1), {
      userId: uid,
      timestamp: now,
      utm_source: text('utm_source'),
      utm_medium: text('utm_medium'),
      utm_campaign: text('utm_campaign'),
      converted: false,
    });
  }
  // Whoever has just signed up is signed in.
  if (eventName === 'utm_conversion' && uid && documents.get(visit(visits))?.converted === false) {
    changes.update(visit(visits), {
      userId: uid,
      converted: true,
      conversionType: text('conversionType'),
      conversionTimestamp: now,
    });
  }
  // A closing page can't write documents, so this step is filed with the user's other ones here.
  if (eventName === 'first_date_abandoned' && uid) {
    const { path, referrer, userAgent, entry, surface, signedIn, reason } = metadata;
    changes.set(`funnelEvents/${crypto.randomUUID()}`, {
      eventName,
      userId: uid,
      params: { entry, surface, signedIn, reason, originator: 'user' },
      path,
      referrer,
      userAgent,
      createdAt: now,
    });
  }
  changes.commit(() => visitorEvents.add(event, uid));
  return {};
});
