import { type DateKey, dateKey, instantOf } from './civilDate.ts';

/** Two people have the same name when these are equal. */
export function contactNameKey(name?: string | null): string {
  return (name ?? '').trim().toLowerCase().replace(/\s+/g, ' ');
}

/** The UTC day of a person's date, for comparing; empty when the value holds none. */
export function contactDateKey(value: unknown): DateKey {
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)) return value;
  const instant = instantOf(typeof value === 'string' ? new Date(value) : value);
  return instant === null ? '' : dateKey(instant);
}
