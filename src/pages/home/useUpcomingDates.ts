import { useMemo } from 'react';
import { hasReadyMessage } from '#rules/messages/readyMessage.ts';
import { messageState } from '../../components/dates/messageState.ts';
import { useReadySends } from '../../hooks/useReadySends.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import type { UpcomingDate } from './DateRow.tsx';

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
  const sends = useReadySends(uid, { enabled: refreshKey !== '', refreshKey });

  const shown: UpcomingDate[] = next.map((event) => ({
    ...event,
    message: hasReadyMessage(event) ? messageState(event, sends).state : 'none',
  }));
  return { shown, more: coming.length - shown.length, total: coming.length };
}
