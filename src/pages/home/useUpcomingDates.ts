/*
 * Splits the events that have a day count into undelivered ones and coming ones, and puts the
 * undelivered first. Each group is cut to its first few, and those rows get their message. The
 * result is memoized on the events array, so callers should pass the same array while nothing
 * changed.
 */
import { useMemo } from 'react';
import { todayKey } from '#rules/civilDate.ts';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { undeliveredOccurrence } from '#rules/messages/readyOccurrence.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import type { UpcomingDate } from './DateRow.tsx';

const shownAtOnce = 8;

const isDated = (event: ListedEvent): event is ListedEvent & { daysAway: number } =>
  event.daysAway !== null;

/**
 * The next dates with their messages, and how many more there are. Before them come the dates whose
 * message couldn't be delivered, also if they are over.
 */
export function useUpcomingDates(events: readonly ListedEvent[]) {
  return useMemo(() => {
    const today = todayKey();
    const dated = events.filter(isDated);
    const undelivered = dated.filter((event) => undeliveredOccurrence(event, today));
    // An undelivered date can also lie ahead, so it is left out here to avoid listing it twice.
    // Today, at 0 days, still counts as coming.
    const coming = dated.filter((event) => event.daysAway >= 0 && !undelivered.includes(event));
    // The limit applies to each group by itself: with 10 undelivered and 3 coming dates, 8 + 3 =
    // 11 are shown, the total is 13 and 2 remain.
    const shown = [undelivered, coming]
      .flatMap((dates) => dates.slice(0, shownAtOnce))
      .map((event): UpcomingDate => {
        const called = inYearOf(event, nextEventDateKey(event) ?? '');
        return { ...called, message: occurrenceMessage(event) };
      });
    const total = undelivered.length + coming.length;
    return { shown, more: total - shown.length, total };
  }, [events]);
}
