import { isEmail } from './textForms.ts';

/** Normalizes an e-mail address for storing and comparing. */
export const normalizeContactEmail = (text?: string | null): string =>
  (text ?? '').trim().toLowerCase();

export const isValidContactEmail = (text: string): boolean => isEmail(text.trim());
