import type { DateKey, Today } from '../civilDate.ts';
import { nextEventOccurrence, type Occurrence, recentlyPassedOccasion } from '../occasionDates.ts';
import type { SavedDate } from '../savedDay.ts';
import { hasBelatedTemplate } from './readyMessage.ts';
import { type ReadyEvent, readyOccasionKey } from './readyOccasion.ts';

export type ReadyOccurrence = {
  /** The day that a message written now is for. */
  dateKey: DateKey;
  countdown: Occurrence | null;
  /** Set when that day has just gone by and a late message is still welcome. */
  passed: { daysAgo: number } | null;
};

/** Which occurrence of a date a message is for: one that has just passed, else the next. */
export function readyOccurrence(event: SavedDate & ReadyEvent, today?: Today): ReadyOccurrence {
  const countdown = nextEventOccurrence(event, today);
  const mayBeLate = hasBelatedTemplate(readyOccasionKey(event));
  const passed = mayBeLate ? recentlyPassedOccasion(event, today) : null;
  return { dateKey: (passed ?? countdown)?.dateKey ?? '', countdown, passed };
}

/** The idempotency key of an occurrence's message: the first send reserves it. */
export const reservationKeyFor = (eventId: string, dateKey: DateKey): string =>
  `ready-${eventId}-${dateKey}`;
