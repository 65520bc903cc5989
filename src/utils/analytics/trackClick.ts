import { type EventFields, track } from './track.ts';

/** A press on something that invites: a copy button, a way to sign up. */
export const trackClick = (label: string, fields: EventFields = {}) =>
  track('cta_click', { label, ...fields });
