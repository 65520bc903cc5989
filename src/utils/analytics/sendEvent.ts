import { trackConversion, trackUTMVisit } from './campaignVisits.ts';
import type { EventFields, EventPage } from './track.ts';
import { trackVisitorEvent } from './visitorAnalytics.ts';

/** What signed-in users do: stored under their account, in `funnelEvents`. */
const FUNNEL_EVENT_NAMES = [
  'sign_up',
  'login',
  'event_created',
  'contact_added',
  'greeting_generated',
  'calendar_import',
  'greeting_sent',
];

const signupStep = /^signup_(form_viewed|started|submit_attempted|blocked|slow|error)$/;

/** The steps of the first-date and log-in funnels may carry these fields only. */
const funnelStep = /^(first_date|login|password_reset)_/;
const funnelField =
  /^(entry|surface|field|reason|signedIn|auto|intent|form|method|code|stage|newAccount)$/;

const funnelFields = (fields: EventFields): EventFields =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([key]) => funnelField.test(key))
      .map(([key, value]) => [key, typeof value === 'string' ? value.slice(0, 64) : value]),
  );

const withoutEmpty = (fields: EventFields): EventFields =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => (value ?? '') !== ''));

async function route(name: string, fields: EventFields, page: EventPage) {
  if (FUNNEL_EVENT_NAMES.includes(name)) {
    const { saveFunnelEvent } = await import('./funnelEvents.ts');
    return saveFunnelEvent(name, fields);
  }
  // Categories belong to the page's analytics tag.
  if (fields.event_category) return window.gtag?.('event', name, fields);
  if (name === 'utm_visit') return trackUTMVisit(fields);
  if (name === 'utm_conversion') return trackConversion(fields);
  if (funnelStep.test(name)) return trackVisitorEvent(name, funnelFields(fields), page);
  const step = signupStep.exec(name)?.[1];
  return trackVisitorEvent(name, step ? { ...fields, step } : fields, page);
}

/** Sends an event to where it belongs. One that is refused or fails is dropped. */
export const sendEvent = (name: string, fields: EventFields, page: EventPage = location) =>
  route(name, withoutEmpty(fields), page).catch(() => {});
