import { type EventFields, track } from './track.ts';

/** Tracks a click on a call to action, such as a copy or sign-up button. */
export const trackClick = (label: string, fields: EventFields = {}) =>
  track('cta_click', { ...fields, label, ctaLabel: label });
