import { isYearly, type ReadyEvent } from './messages/readyOccasion.ts';

/** How a saved date repeats; "custom:30" is every 30 days. */
export type Recurrence =
  'yearly' | 'quarterly' | 'monthly' | 'weekly' | 'daily' | 'one-time' | `custom:${number}`;

const KNOWN = new Map<string, Recurrence>([
  ['yearly', 'yearly'],
  ['annual', 'yearly'],
  ['annually', 'yearly'],
  ['year', 'yearly'],
  ['quarterly', 'quarterly'],
  ['monthly', 'monthly'],
  ['weekly', 'weekly'],
  ['daily', 'daily'],
  ['one-time', 'one-time'],
  ['onetime', 'one-time'],
  ['one_time', 'one-time'],
  ['none', 'one-time'],
  ['once', 'one-time'],
  ['never', 'one-time'],
]);

const REPEATING = new Set(['yearly', 'quarterly', 'monthly', 'weekly', 'daily']);

export type Repeating = ReadyEvent & { recurrence?: unknown; isRecurring?: unknown };

const plain = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase();

/** Parses a recurrence from a form, an import or a stored document; null if invalid. */
export function normalizeRecurrence(value: unknown): Recurrence | null {
  if (typeof value !== 'string') return null;
  const text = plain(value);
  const days = Number(/^custom:(\d{1,4})$/.exec(text)?.[1] ?? 0);
  return days > 0 ? `custom:${days}` : (KNOWN.get(text) ?? null);
}

/** How a date repeats: as chosen, else as its occasion does. */
export const resolveRecurrence = (event: Repeating): Recurrence =>
  normalizeRecurrence(event.recurrence) ?? (isYearly(event) ? 'yearly' : 'one-time');

export function isRecurringEvent(event: Repeating): boolean {
  const recurrence = plain(event.recurrence);
  const type = plain(event.eventType || event.type);
  // A birthday comes back even if it is stored as one-time, unless the user chose that in the form.
  if (recurrence === 'one-time' && event.isRecurring === false) return false;
  return (
    ((type === 'birthday' || !recurrence) && isYearly(event)) ||
    event.isRecurring === true ||
    REPEATING.has(recurrence) ||
    recurrence.startsWith('custom:')
  );
}

/** The recurrence used to display a saved date and to calculate its next occurrence. */
export function effectiveRecurrence(event: Repeating): string {
  if (!isRecurringEvent(event)) return 'one-time';
  const recurrence = plain(event.recurrence);
  return REPEATING.has(recurrence) || /^custom:\d+$/.test(recurrence) ? recurrence : 'yearly';
}
