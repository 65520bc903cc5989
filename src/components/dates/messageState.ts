import { hasReadyMessage } from '#rules/messages/readyMessage.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import type { useReadySends } from '../../hooks/useReadySends.ts';
import { findOccurrenceSend, type OccurrenceSend } from '../../utils/greetings/occurrenceSend.ts';
import type { SavedEvent } from '../../utils/people/records.ts';

/** No message yet, still loading, ready to send, already sent, or sent and not delivered. */
export type MessageState = 'none' | 'pending' | 'ready' | 'sent' | 'failed';

/**
 * The state of the message for a date's next occurrence, or for one that has just passed if that
 * message could not be delivered.
 */
export function messageState(
  event: SavedEvent,
  { sends, pending }: ReturnType<typeof useReadySends>,
): { state: MessageState; sent: OccurrenceSend | null } {
  const find = (dateKey = '') => findOccurrenceSend(sends, { eventId: event.id, dateKey });
  const { countdown, dateKey } = readyOccurrence(event);
  const late = find(dateKey);
  const sent = find(countdown?.dateKey) ?? (late?.failed ? late : null);
  const isReady = hasReadyMessage(event);
  if (sent) return { state: sent.failed ? 'failed' : 'sent', sent };
  if (pending && (isReady || event.greeting)) return { state: 'pending', sent };
  return { state: isReady ? 'ready' : 'none', sent };
}
