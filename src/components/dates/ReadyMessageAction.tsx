import { Link, useNavigate } from 'react-router';
import { hasReadyMessage } from '#rules/messages/readyMessage.ts';
import { readyPersonName } from '#rules/messages/readyOccasion.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import type { SavedEvent } from '../../utils/people/records.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import type { MessageState } from './messageState.ts';

type Props = {
  event: SavedEvent;
  state: MessageState;
  /** Styles it as the screen's primary action. */
  primary?: boolean;
  onReview?: () => void;
  onWrite?: () => void;
};

/** The action for a date's message: send it, view it, or write one. */
export function ReadyMessageAction({ event, state, primary, onReview, onWrite }: Props) {
  const navigate = useNavigate();
  const name = event.name || event.title || event.contactName || 'this date';
  const look = primary ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS;

  if (state === 'none') {
    const message = {
      recipient: readyPersonName(event),
      occasion: occasionToWrite(event),
      style: event.greetingStyle || 'friendly',
      additionalContext: event.notes || '',
    };
    return (
      <button
        type="button"
        aria-label={`Write a message for ${name}`}
        className={look}
        onClick={() => {
          onWrite?.();
          navigate('/greetings', { state: message });
        }}
      >
        Write a message
      </button>
    );
  }
  const isSent = state === 'sent';
  const hasPage = !isSent || hasReadyMessage(event);
  return (
    <Link
      to={hasPage ? reminderPath(event.id) : '/delivery-tracking'}
      aria-label={
        isSent ? `View what you sent to ${name}` : `Review & send your message for ${name}`
      }
      className={`${look} ${state === 'pending' ? 'invisible' : ''}`}
      onClick={isSent ? undefined : onReview}
    >
      {isSent ? 'View what you sent' : 'Review & send'}
    </Link>
  );
}
