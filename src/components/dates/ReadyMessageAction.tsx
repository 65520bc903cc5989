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

const review = {
  label: 'Review & send',
  describe: (name: string) => `Review & send your message for ${name}`,
  elsewhere: '/greetings',
};
/** `elsewhere` is where the message is if the date's type has no reminder page for it. */
const links: Record<Exclude<MessageState, 'none'>, typeof review> = {
  pending: review,
  ready: review,
  sent: {
    label: 'View what you sent',
    describe: (name) => `View what you sent to ${name}`,
    elsewhere: '/delivery-tracking',
  },
  failed: {
    label: 'Send again',
    describe: (name) => `Send your message for ${name} again`,
    elsewhere: '/greetings',
  },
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
      language: event.language,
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
  const { label, describe, elsewhere } = links[state];
  return (
    <Link
      to={hasReadyMessage(event) ? reminderPath(event.id) : elsewhere}
      aria-label={describe(name)}
      className={`${look} ${state === 'pending' ? 'invisible' : ''}`}
      onClick={state === 'sent' ? undefined : onReview}
    >
      {label}
    </Link>
  );
}
