import { textOf } from './untrusted.ts';

/** One at sign, no white space, and a dot in the part after it. */
export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@][^\s@.]*\.[^\s@]+$/.test(text);

/** Whether a string is a valid account or document ID, and so safe in a document path. */
export const isEntityId = (text: string, maxLength = 160): boolean =>
  /^[\w-]+$/.test(text) && text.length <= maxLength;

/** A value as a single line of text; empty if it isn't a string. */
export const oneSpaced = (value: unknown): string =>
  typeof value === 'string' ? value.replace(/\s+/g, ' ').trim() : '';

const NAME_EMOJI =
  /( ?)(?:\p{Extended_Pictographic}|[\uFE0E\uFE0F]|\u200D|\u20E3|[\u{1F3FB}-\u{1F3FF}])+(['’]?)/gu;

/** Cleans a name; one of only emoji is kept. "Mom ❤️'s" becomes "Mom's". */
export const withoutEmoji = (name = ''): string =>
  oneSpaced(name.replace(NAME_EMOJI, (_, space, apostrophe) => apostrophe || space)) || name.trim();

/** Notes from two places, of which neither is to be lost. */
export function bothNotes(saved: unknown, more: unknown): string {
  const [notes, added] = [textOf(saved), textOf(more).trim()];
  // As whole words: "Tea" doesn't stand in "Teacher".
  const words = (text: string) => ` ${oneSpaced(text)} `;
  if (words(notes).includes(words(added))) return notes;
  return words(added).includes(words(notes)) ? added : `${notes}\n\n${added}`.trim();
}

/** The code in a user's invite link. */
export const inviteCode = (uid: string): string => uid.slice(0, 8).toUpperCase();

/** Removes from a link's `ref` whatever can't be part of an invite code. */
export const cleanInviteCode = (ref: string): string =>
  ref.replace(/[^A-Za-z0-9]/g, '').slice(0, 16);

/** The end of a word like "Ann's" or "James'"; not of a name that just ends with an apostrophe. */
export const POSSESSIVE = /(?:\S['’]s|s['’])(?= |$)/;

export function possessiveName(name: string): string {
  const trimmed = name.trim();
  return trimmed.endsWith('s') ? `${trimmed}'` : `${trimmed}'s`;
}

/** "Mom's birthday", also if that is what was typed as the name. */
export const whoseDay = (name: string, occasion: string): string =>
  /\b(?:birthday|anniversary)$/i.test(name.trim())
    ? name.trim()
    : `${possessiveName(name)} ${occasion}`;

/** Puts a name in place of "{name}"; without a name, the slot and the comma before it go. */
export const fillName = (template: string, name: string): string =>
  name ? template.replace('{name}', () => name) : template.replace(/,? \{name\}/, '');

/** A text for a regular expression that matches just that text. */
export const literal = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => entities[character] ?? '');

/** "message" for a count of 1, else "messages". */
export const nounFor = (count: number, noun: string): string => (count === 1 ? noun : `${noun}s`);

/** "1 message", "2 messages". */
export const counted = (count: number, noun: string): string => `${count} ${nounFor(count, noun)}`;

export const articleFor = (words: string): string => (/^[aeiou]/i.test(words) ? 'an' : 'a');

/** "a birthday", "an anniversary". */
export const withArticle = (words: string): string => `${articleFor(words)} ${words}`;
