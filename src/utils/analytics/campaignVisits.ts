import { storedText } from '../browser/storage.ts';
import { campaignOf, lastCampaign } from './campaignTags.ts';
import type { EventFields } from './track.ts';
import { trackVisitorEvent } from './visitorAnalytics.ts';

const openVisit = storedText('utm_visit_id', 'session');
const session = storedText('utm_session_id', 'session');

function attributionSessionId(): string {
  const id = session.get() || `session_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`;
  session.set(id);
  return id;
}

/** Reports a visit through a campaign's link, and remembers it in the tab. */
export async function trackUTMVisit(tags: EventFields) {
  lastCampaign.set(campaignOf((tag) => tags[tag]) ?? {});
  await trackVisitorEvent('utm_visit', { ...tags, attributionSessionId: attributionSessionId() });
  openVisit.set(`visitor_event:${Date.now()}`);
}

/** Reports what the remembered visit led to. A visit converts at most once. */
export async function trackConversion(fields: EventFields) {
  if (!openVisit.get()) return;
  await trackVisitorEvent('utm_conversion', {
    conversionValue: null,
    ...fields,
    hasAttributionVisit: true,
    attributionSessionId: attributionSessionId(),
  });
  openVisit.remove();
  lastCampaign.remove();
}
