import type { DateKey } from '../civilDate.ts';
import { isEntityId } from '../textForms.ts';

type Link = {
  /** The occurrence that the link is about; without one, the page shows the current one. */
  on?: DateKey;
  action?: string;
};

/** The path of a date's reminder page, where its message is reviewed and sent. */
export function reminderPath(eventId: string, { on, action }: Link = {}): string {
  const query = [on && `on=${on}`, action && `action=${action}`].filter(Boolean).join('&');
  return `/reminder/${encodeURIComponent(eventId)}${query && `?${query}`}`;
}

/** Whether a value from a URL or from router state can be a date's ID. */
export const isDateId = (id: unknown): id is string =>
  typeof id === 'string' && isEntityId(id, 128);
