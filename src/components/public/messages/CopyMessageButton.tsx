/*
 * Copies a message on a press and reports the outcome in the button, to screen readers and to
 * analytics. A press moves the state from idle to copied, selected or failed, and a timer brings
 * it back to idle. The `states` table supplies the label, icon, announcement and duration for each
 * of these, so rendering and timing follow from the state's name alone.
 */
import { Check, CircleAlert, Copy, TextSelect } from 'lucide-react';
import { type ComponentProps, useEffect, useState } from 'react';
import type { EventFields } from '../../../utils/analytics/track.ts';
import { trackClick } from '../../../utils/analytics/trackClick.ts';
import { copyToClipboard } from '../../../utils/browser/clipboard.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../ui/styles.ts';
import { WithLanguages } from '../text/ForeignPhrases.tsx';
import { findMessageElement, selectElementContents, shortMessageLabel } from './messageText.ts';

const second = 1000;

/**
 * `lasts` is in milliseconds. Idle has none, because it stays until the next press.
 */
const states = {
  idle: { label: 'Copy', Icon: Copy, said: '', lasts: undefined },
  copied: { label: 'Copied', Icon: Check, said: 'Message copied', lasts: 2 * second },
  selected: {
    label: 'Selected',
    Icon: TextSelect,
    said: 'Copying is blocked here, so the message is selected. Copy it with your keyboard or the menu.',
    lasts: 6 * second,
  },
  failed: {
    label: 'Failed',
    Icon: CircleAlert,
    said: 'Copying did not work here. Select the message and copy it yourself.',
    lasts: 6 * second,
  },
};

type CopyState = keyof typeof states;

const looks = {
  primary: PRIMARY_BUTTON_CLASS,
  secondary: SECONDARY_BUTTON_CLASS,
  quiet: `${SECONDARY_BUTTON_CLASS} max-sm:px-4`,
};

/**
 * Other button attributes are passed on, except the three that the component sets itself. An empty
 * `label` leaves out the hidden words after "Copy".
 */
type Props = {
  /**
   * Both what is copied and what is searched for on the page when copying fails, so it should
   * match the displayed message.
   */
  text: string;
  /** Names the message for screen readers. */
  label?: string;
  /** The message's position and group, for the analytics event. */
  index?: number;
  group?: string;
  source?: string;
  /**
   * Spread after the source, index and group, so it can replace them, but not the result.
   */
  analytics?: EventFields;
  onCopied?: () => void;
  variant?: keyof typeof looks;
  /** Shows only the icon on phones. */
  compact?: boolean;
} & Omit<ComponentProps<'button'>, 'type' | 'onClick' | 'children'>;

/** Copies a message; where the browser forbids that, it selects the message on the page. */
export function CopyMessageButton({
  text,
  label = shortMessageLabel(text),
  index,
  group,
  source = 'message_card',
  analytics,
  onCopied,
  variant = 'secondary',
  compact,
  className = '',
  ...button
}: Props) {
  // An object, so that a second press restarts the timer.
  const [state, setState] = useState<{ name: CopyState }>({ name: 'idle' });
  const { Icon, label: shownLabel, said } = states[state.name];

  // A new press sets a new object even if the name is the same, so the cleanup cancels the old
  // timer. Copied at 0 s and again at 1.5 s, the button returns to idle at 3.5 s, not at 2 s.
  useEffect(() => {
    const { lasts } = states[state.name];
    if (!lasts) return;
    const timer = setTimeout(setState, lasts, { name: 'idle' });
    return () => clearTimeout(timer);
  }, [state]);

  // Takes the element rather than the event, because `currentTarget` is cleared once the event has
  // been dispatched, and the element is still needed after the `await`.
  async function copy(pressed: HTMLElement) {
    const copied = await copyToClipboard(text);
    // Tried only after copying failed. It is false if no element near the button holds the text,
    // which leads to 'failed'.
    const selected = !copied && selectElementContents(findMessageElement(pressed, text));
    const result = copied ? 'copied' : selected ? 'selected' : 'failed';
    setState({ name: result });
    // Every outcome is tracked, not just successful copies. Index 0 is valid and must be kept,
    // hence the integer check instead of a test for truth.
    trackClick('message_copy', {
      source,
      exampleIndex: Number.isInteger(index) ? index : undefined,
      group: group?.slice(0, 60),
      ...analytics,
      result,
    });
    // Not called when the message was merely selected, since the user has yet to copy it.
    if (copied) onCopied?.();
  }

  // The status element stays in place and only its text changes, because screen readers announce
  // changes to a live region that already exists.
  return (
    <>
      <button
        {...button}
        type="button"
        data-copy-state={state.name}
        onClick={(event) => copy(event.currentTarget)}
        className={`${looks[variant]} ${compact ? 'min-w-11' : ''} ${className}`}
      >
        <span className="grid *:[grid-area:1/1]">
          <span className="flex items-center justify-center gap-2">
            <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
            <span className={compact ? 'max-sm:sr-only' : ''}>{shownLabel}</span>
          </span>
          {/* The widest label, hidden, keeps the button from changing width. */}
          <span className={`invisible ${compact ? 'max-sm:hidden' : ''}`} aria-hidden>
            <span className="mr-2 inline-block size-5" />
            {states.selected.label}
          </span>
        </span>
        {label && (
          <span className="sr-only">
            {' '}
            message: <WithLanguages text={label} />
          </span>
        )}
      </button>
      <span role="status" className="sr-only">
        {said}
      </span>
    </>
  );
}
