/** One at sign, no white space, and a dot in the part after it. */
export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** Whether a text can be the identifier of an account or a record, and thus part of a path. */
export const isEntityId = (text: string, maxLength = 160): boolean =>
  /^[\w-]+$/.test(text) && text.length <= maxLength;

/** A value as one line of text, empty when it is none. */
export const oneSpaced = (value: unknown): string =>
  typeof value === 'string' ? value.replace(/\s+/g, ' ').trim() : '';

export function possessiveName(name: string): string {
  const trimmed = name.trim();
  return trimmed.endsWith('s') ? `${trimmed}'` : `${trimmed}'s`;
}
