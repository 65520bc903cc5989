/*
 * Picks one control for a date's message from its state: a button into the message editor when
 * there is no message, otherwise a link to the reminder page of that occurrence. The link's label
 * and its spoken name come from a table keyed by state. The parent can hook in through two
 * optional callbacks, which run on the click before the page changes.
 */
import { Link, useNavigate } from 'react-router';
import type { SavedEvent } from '#rules/dateData.ts';
import type { OccurrenceMessage } from '#rules/messages/readyMessage.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { editorStateFor } from '../../utils/greetings/editorState.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

type Props = {
  event: SavedEvent;
  message: OccurrenceMessage;
  /** Styles it as the screen's primary action. */
  primary?: boolean;
  /**
   * Runs only for `ready` and `failed`, where the click leads to sending; a message that was sent
   * or marked is just viewed.
   */
  onReview?: () => void;
  onWrite?: () => void;
};

/**
 * Shared by `sent` and `marked`, so both read the same.
 */
const sent = {
  label: 'View what you sent',
  describe: (name: string) => `View what you sent to ${name}`,
};
/**
 * `none` is excluded because it gets a button. The `Record` type makes a new state without an
 * entry a type error.
 */
const links: Record<Exclude<OccurrenceMessage['state'], 'none'>, typeof sent> = {
  ready: {
    label: 'Review & send',
    describe: (name) => `Review & send your message for ${name}`,
  },
  sent,
  marked: sent,
  failed: {
    label: 'Send again',
    describe: (name) => `Send your message for ${name} again`,
  },
};

/** The action for a date's message: send it, view it, or write one. */
export function ReadyMessageAction({ event, message, primary, onReview, onWrite }: Props) {
  const navigate = useNavigate();
  // `||` rather than `??`, so an empty name also falls through to the next field.
  const name = event.name || event.title || event.contactName || 'this date';
  const look = primary ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS;

  const { state, occurrence } = message;
  if (state === 'none') {
    return (
      <button
        type="button"
        aria-label={`Write a message for ${name}`}
        className={look}
        onClick={() => {
          onWrite?.();
          navigate('/greetings', { state: editorStateFor(event, occurrence.dateKey) });
        }}
      >
        Write a message
      </button>
    );
  }
  const { label, describe } = links[state];
  return (
    <Link
      to={reminderPath(event.id, { on: occurrence.dateKey })}
      aria-label={describe(name)}
      className={look}
      onClick={state === 'ready' || state === 'failed' ? onReview : undefined}
    >
      {label}
    </Link>
  );
}
