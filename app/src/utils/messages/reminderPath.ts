import { isEntityId } from '../textForms.ts';

/** The path of a date's reminder page, where its message is reviewed and sent. */
export const reminderPath = (eventId: string): string => `/reminder/${encodeURIComponent(eventId)}`;

/** Whether a value from a URL or from router state can be a date's ID. */
export const isDateId = (id: unknown): id is string =>
  typeof id === 'string' && isEntityId(id, 128);
