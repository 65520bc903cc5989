import { isEmail } from './textForms.ts';

/** The form in which a person's address is stored and compared. */
export const normalizeContactEmail = (text?: string | null): string =>
  (text ?? '').trim().toLowerCase();

export const isValidContactEmail = (text: string): boolean => isEmail(text.trim());
