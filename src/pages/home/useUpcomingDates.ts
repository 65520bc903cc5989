import { useMemo } from 'react';
import { nextEventDateKey } from '../../../app/src/utils/occasionDates.ts';
import { hasReadyMessage } from '../../../app/src/utils/readyMessage.ts';
import { useReadySends } from '../../hooks/useReadySends.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { findOccurrenceSend } from '../../utils/greetings/occurrenceSend.ts';
import type { MessageState, UpcomingDate } from './DateRow.tsx';

const shownAtOnce = 8;

const isToCome = (event: ListedEvent): event is ListedEvent & { daysAway: number } =>
  event.daysAway !== null && event.daysAway >= 0;

/** The next dates with the state of their messages, and how many more there are. */
export function useUpcomingDates(uid: string, events: readonly ListedEvent[]) {
  const coming = useMemo(() => events.filter(isToCome), [events]);
  const next = coming.slice(0, shownAtOnce);
  const refreshKey = next
    .filter((event) => hasReadyMessage(event))
    .map(({ id }) => id)
    .join();
  const { sends, pending } = useReadySends(uid, { enabled: refreshKey !== '', refreshKey });

  function messageOf(event: ListedEvent): MessageState {
    if (!hasReadyMessage(event)) return 'none';
    if (pending) return 'pending';
    const occurrence = { eventId: event.id, dateKey: nextEventDateKey(event) ?? '' };
    return findOccurrenceSend(sends, occurrence) ? 'sent' : 'ready';
  }

  const shown: UpcomingDate[] = next.map((event) => ({ ...event, message: messageOf(event) }));
  return { shown, more: coming.length - shown.length, total: coming.length };
}
