import type { DatabaseSync } from 'node:sqlite';
import { DAY, MINUTE } from '#rules/civilDate.ts';
import type { CallInput } from '#rules/cloudFunctions.ts';
import type { Clock } from '../clock.ts';

type VisitorEvent = CallInput<'trackVisitorEvent'>;

/** Anybody can send events under any visitor ID, so anonymous ones also have a daily total. */
const limits = { perMinute: 60, anonymousPageViews: 5000, otherAnonymousEvents: 20_000 };

/** What visitors did on the website. An event is deleted with the account that sent it. */
export function openVisitorEvents(database: DatabaseSync, clock: Clock) {
  const insert = database.prepare('INSERT INTO visitor_events VALUES (?, ?, ?, ?, ?, ?)');
  const bySender = database.prepare(
    'SELECT count(*) AS count FROM visitor_events WHERE at > ? AND (visitor = ? OR +uid = ?)',
  );
  const anonymous = database.prepare(
    `SELECT count(*) AS count FROM visitor_events
    WHERE uid IS NULL AND at >= ? AND (name = 'page_view') = ?`,
  );
  const visits = database.prepare(
    "SELECT count(*) AS count FROM visitor_events WHERE session = ? AND name = 'utm_visit'",
  );
  const since = database.prepare(
    `SELECT name, visitor, uid, metadata ->> 'path' AS path,
      metadata ->> 'utm_source' AS campaign, metadata ->> 'referrer' AS referrer
    FROM visitor_events WHERE at >= ? ORDER BY at`,
  );
  const midnight = () => clock() - (clock() % DAY);

  return {
    hasRoomFor({ eventName, visitorId }: VisitorEvent, uid?: string): boolean {
      const recent = bySender.get(clock() - MINUTE, visitorId, uid ?? null);
      if (Number(recent?.count) >= limits.perMinute) return false;
      if (uid) return true;
      const isPageView = eventName === 'page_view';
      const today = Number(anonymous.get(midnight(), Number(isPageView))?.count);
      return today < (isPageView ? limits.anonymousPageViews : limits.otherAnonymousEvents);
    },

    add({ eventName, visitorId, sessionId, metadata }: VisitorEvent, uid?: string) {
      insert.run(clock(), eventName, visitorId, sessionId, uid ?? null, JSON.stringify(metadata));
    },

    campaignVisits: (sessionId: string) => Number(visits.get(sessionId)?.count),

    /** The events of the current UTC day. */
    today: () =>
      since.all(midnight()).map(({ name, visitor, uid, path, campaign, referrer }) => ({
        name: String(name),
        visitor: String(visitor),
        uid: uid === null ? undefined : String(uid),
        path: String(path ?? '/'),
        source: String(campaign || referrer || 'direct'),
        referrer: String(referrer ?? ''),
      })),
  };
}
