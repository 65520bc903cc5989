/*
 * Builds the administrator's figures for the day from its visitor events. Two sets of browsers are
 * drawn from all events first, and the counts then filter the events through them, so signing in
 * once also changes how a browser's earlier events that day are counted. Page views give the
 * visitor totals, the ranked sources and the ranked pages.
 */
import { z } from 'zod';
import { dateKey } from '#rules/civilDate.ts';
import { countBy, ranked } from '#rules/countBy.ts';
import { settings } from '../../src/config/settings.ts';
import { administratorOnly, cloudFunction } from '../callable.ts';

type Visit = { visitor: string };

const visitorsOf = (events: Visit[]) => new Set(events.map(({ visitor }) => visitor));

/** A page opened from another one of the site says nothing about where its visitor came from. */
const ownHosts = [
  'localhost',
  '127.0.0.1',
  new URL(settings.siteOrigin).hostname,
  ...settings.otherHosts,
];
/**
 * A referrer that doesn't parse as a URL has no hostname to match, so its view still counts as an
 * arrival.
 */
const isFromOutside = ({ referrer }: { referrer: string }) =>
  !ownHosts.includes(URL.parse(referrer)?.hostname ?? '');

/** Sums up the current UTC day. A browser is verified once it has sent an event while signed in. */
export default cloudFunction('getDailyTrafficSummary', z.object({}), (call) => {
  const administrator = administratorOnly(call);
  const events = call.visitorEvents.today();
  const own = visitorsOf(events.filter(({ uid }) => uid === administrator.uid));
  const signedIn = visitorsOf(events.filter(({ uid }) => uid));

  // Own browsers are tested first because they are in `signedIn` too and would otherwise count as
  // verified. Another user's browser with three signed-out views and one later signed-in event has
  // three verified views.
  function standing({ visitor }: Visit) {
    if (own.has(visitor)) return 'own';
    return signedIn.has(visitor) ? 'verified' : 'unverified';
  }
  const find = (name: string, wanted: ReturnType<typeof standing> = 'verified') =>
    events.filter((event) => event.name === name && standing(event) === wanted);

  const views = find('page_view');
  const unverified = find('page_view', 'unverified');
  const arrivals = views.filter(isFromOutside);
  const sources = ranked(countBy(arrivals, ({ source }) => source)).slice(0, 5);
  const pages = ranked(countBy(views, ({ path }) => path)).slice(0, 5);
  const [topSource, topSourceCount] = sources[0] ?? ['none', 0];
  return {
    date: dateKey(call.clock()),
    asOf: new Date(call.clock()).toISOString(),
    visitors: visitorsOf(views).size,
    pageviews: views.length,
    topSource,
    topSourceCount,
    sources: sources.map(([source, count]) => `${source}:${count}`).join(',') || 'none',
    topPages: pages.map(([path, pageviews]) => ({ path, pageviews })),
    keyEvents: {
      signup_started: visitorsOf(find('signup_started')).size,
      signup_verified: visitorsOf(find('signup_verified')).size,
    },
    founderExcluded: find('page_view', 'own').length,
    unverifiedPageviews: unverified.length,
    unverifiedVisitors: visitorsOf(unverified).size,
  };
});
