import type { SavedEvent } from '#rules/dateData.ts';

/**
 * Calendars have no fields for these facts of a date. An export keeps them in properties of their
 * own, so that an import has nothing to guess.
 */
export const keptProperties = {
  name: 'X-TIVALUNE-NAME',
  contactName: 'X-TIVALUNE-PERSON',
  eventType: 'X-TIVALUNE-OCCASION',
  recurrence: 'X-TIVALUNE-RECURRENCE',
  reminderDays: 'X-TIVALUNE-REMINDER-DAYS',
  notes: 'X-TIVALUNE-NOTES',
  dateYearKnown: 'X-TIVALUNE-YEAR-KNOWN',
} satisfies { [Field in keyof SavedEvent]?: string };

/** A date's UID in a calendar, before the "@". */
export const calendarUid = (eventId = '') => `tivalune-${eventId}`;
