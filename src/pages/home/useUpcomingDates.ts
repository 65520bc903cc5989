import { useMemo } from 'react';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import type { UpcomingDate } from './DateRow.tsx';

const shownAtOnce = 8;

const isToCome = (event: ListedEvent): event is ListedEvent & { daysAway: number } =>
  event.daysAway !== null && event.daysAway >= 0;

/** The next dates with their messages, and how many more there are. */
export function useUpcomingDates(events: readonly ListedEvent[]) {
  return useMemo(() => {
    const coming = events.filter(isToCome);
    const shown: UpcomingDate[] = coming
      .slice(0, shownAtOnce)
      .map((event) => ({ ...event, message: occurrenceMessage(event) }));
    return { shown, more: coming.length - shown.length, total: coming.length };
  }, [events]);
}
