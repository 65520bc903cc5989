import { nextEventDateKey } from '#rules/occasionDates.ts';
import { hasReadyMessage } from '#rules/readyMessage.ts';
import type { useReadySends } from '../../hooks/useReadySends.ts';
import { findOccurrenceSend, type OccurrenceSend } from '../../utils/greetings/occurrenceSend.ts';
import type { SavedEvent } from '../../utils/people/records.ts';

/** What there is to send: nothing yet, not known yet, waiting for the user, or sent already. */
export type MessageState = 'none' | 'pending' | 'ready' | 'sent';

/** How far the message for a date's next occurrence is. */
export function messageState(
  event: SavedEvent,
  { sends, pending }: ReturnType<typeof useReadySends>,
): { state: MessageState; sent: OccurrenceSend | null } {
  const dateKey = nextEventDateKey(event) ?? '';
  const sent = findOccurrenceSend(sends, { eventId: event.id, dateKey });
  const isReady = hasReadyMessage(event);
  if (sent) return { state: 'sent', sent };
  if (pending && (isReady || event.greeting)) return { state: 'pending', sent };
  return { state: isReady ? 'ready' : 'none', sent };
}
