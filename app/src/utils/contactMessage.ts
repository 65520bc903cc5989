/*
 * Holds the limits for a message to support and the sentences its sender reads when a field or the
 * number of submissions stops it.
 */
import { MINUTE } from './civilDate.ts';
import { isEmail } from './textForms.ts';

export type ContactFormValues = { name: string; email: string; subject: string; message: string };

/** In characters. The minimum applies to the trimmed text. */
export const CONTACT_FIELD_LIMITS = {
  name: { min: 2, max: 120 },
  email: { max: 254 },
  subject: { min: 2, max: 180 },
  message: { min: 10, max: 5000 },
};

export const CONTACT_SENDS_PER_HOUR = 5;

export const INVALID_EMAIL_TEXT = 'Please enter a valid email address.';

/**
 * The order decides which problem is reported first, after the e-mail address.
 */
const texts = [
  ['name', 'your name'],
  ['subject', 'a subject'],
  ['message', 'a message'],
] as const;

/** The first thing wrong with a message to support, as a sentence for its sender. */
export function contactFormProblem(values: ContactFormValues): string | undefined {
  if (!isEmail(values.email)) return INVALID_EMAIL_TEXT;
  for (const [field, noun] of texts) {
    const { min, max } = CONTACT_FIELD_LIMITS[field];
    const text = values[field];
    // Tested before the maximum, so a subject of 181 spaces is called too short, not too long.
    if (text.trim().length < min) return `Please enter ${noun} (at least ${min} characters).`;
    if (text.length > max) return `Please shorten your ${field} (at most ${max} characters).`;
  }
}

/**
 * Rounds up, so that 90 seconds left read as 2 minutes and nobody is told to come back too early.
 */
export const contactLimitText = (millisecondsLeft: number) =>
  `You've reached the maximum number of submissions. Please try again in ${Math.ceil(millisecondsLeft / MINUTE)} minutes.`;
