import { Link, useNavigate } from 'react-router';
import { occasionDisplay } from '../../../app/src/utils/occasionDisplay.ts';
import { hasReadyMessage } from '../../../app/src/utils/readyMessage.ts';
import { readyPersonName } from '../../../app/src/utils/readyOccasion.ts';
import type { OccurrenceSend } from '../../utils/greetings/occurrenceSend.ts';
import type { SavedEvent } from '../../utils/people/records.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../styles.ts';

type Props = {
  event: SavedEvent;
  /** The message that was mailed for the date's next occurrence. */
  sent: OccurrenceSend | null;
  /** Whether there is one is still being looked up. */
  pending: boolean;
  /** Draws it as the screen's main action while the message waits to be sent. */
  primary?: boolean;
  onReview?: () => void;
  onWrite?: () => void;
};

/** What there is to do about the message for a date: send it, see it, or write one. */
export function ReadyMessageAction({ event, sent, pending, primary, onReview, onWrite }: Props) {
  const navigate = useNavigate();
  const isReady = hasReadyMessage(event);
  const name = event.name || event.title || event.contactName || 'this date';
  const reminderPage = `/reminder/${encodeURIComponent(event.id)}`;

  if (sent) {
    return (
      <Link
        to={isReady ? reminderPage : '/delivery-tracking'}
        aria-label={`View what you sent to ${name}`}
        className={SECONDARY_BUTTON_CLASS}
      >
        View what you sent
      </Link>
    );
  }
  if (pending && (isReady || event.greeting)) {
    return <span aria-hidden className="inline-block h-11 w-40 rounded-control bg-soft" />;
  }
  if (isReady) {
    return (
      <Link
        to={reminderPage}
        aria-label={`Review & send your message for ${name}`}
        className={primary ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS}
        onClick={onReview}
      >
        Review & send
      </Link>
    );
  }

  function write() {
    onWrite?.();
    const state = {
      recipient: readyPersonName(event),
      occasion: occasionDisplay(event).greetingOccasion,
      style: event.greetingStyle || 'friendly',
      additionalContext: event.notes || '',
    };
    navigate('/greetings', { state });
  }
  return (
    <button
      type="button"
      aria-label={`Write a message for ${name}`}
      className={SECONDARY_BUTTON_CLASS}
      onClick={write}
    >
      Write a message
    </button>
  );
}
