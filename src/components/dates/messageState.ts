import { hasReadyMessage } from '#rules/messages/readyMessage.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import type { useReadySends } from '../../hooks/useReadySends.ts';
import { findOccurrenceSend, type OccurrenceSend } from '../../utils/greetings/occurrenceSend.ts';
import type { SavedEvent } from '../../utils/people/records.ts';

/** No message yet, still loading, ready to send, or already sent. */
export type MessageState = 'none' | 'pending' | 'ready' | 'sent';

/** The state of the message for a date's next occurrence. */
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
