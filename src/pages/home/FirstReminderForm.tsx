/*
 * Draws the short form for a first date, used both before sign-up and on the dashboard. It keeps
 * no values of its own: the parent owns the name and date, gets each change and decides what a
 * submit does. What it adds is the path of the focus, from the fields to the button, and a line of
 * progress text that follows the typing.
 */
import { type FormEvent, type ReactNode, useRef } from 'react';
import { capitalized } from '#rules/occasionDisplay.ts';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { useSlackChannel } from '../../components/account/useSlackChannel.ts';
import { NameAndDateFields } from '../../components/signup/NameAndDateFields.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import type { FirstDatePreset } from '../../utils/firstDate/firstDatePicks.ts';
import type { FirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { occasionWord, progressText } from './firstReminderTexts.ts';

type Props = {
  preset: FirstDatePreset;
  name: string;
  eventDate: string;
  eventType: string;
  onChange: (change: { name?: string; eventDate?: string }) => void;
  onSubmit: () => void;
  /**
   * The date error goes to its field and the form error above the button. Either one empties the
   * progress text, so the two don't compete.
   */
  errors?: { form?: string; date?: string };
  saving?: boolean;
  funnel?: FirstDateFunnel;
  /** Rendered after the submit button. */
  next?: ReactNode;
};

/**
 * For example, id('name') gives 'quick-contact-name'. Code outside this component finds the fields
 * by these ids, so changing the prefix here alone would break its focus handling.
 */
const id = (part: string) => `quick-contact-${part}`;

/** Asks only for a name and a date, and previews when the first reminder will be sent. */
export function FirstReminderForm({
  preset,
  name,
  eventDate,
  eventType,
  onChange,
  onSubmit,
  errors = {},
  saving = false,
  funnel,
  next,
}: Props) {
  const button = useRef<HTMLButtonElement>(null);
  // A name made of spaces counts as missing: '  ' with a date still leaves the button disabled.
  const isReady = Boolean(name.trim() && eventDate);
  const word = occasionWord(eventType);
  const eligibility = useReminderEligibility();
  const channel = useSlackChannel();

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    onSubmit();
  }

  // The progress text assumes a reminder one day before, hence [1]. In the button's description,
  // draft-next matches only if the caller renders an element with that id in next; an id that
  // matches nothing is ignored.
  return (
    <form className="grid gap-5" onSubmit={submit}>
      <p id={id('first-reminder-progress')} role="status" className="font-semibold empty:hidden">
        {!errors.form &&
          !errors.date &&
          progressText({ name, eventDate, eventType, reminderDays: [1] }, preset, eligibility)}
      </p>
      <NameAndDateFields
        id={id('name')}
        dateId={id('event-date')}
        name={name}
        eventDate={eventDate}
        errors={{ date: errors.date }}
        placeholder={preset.placeholder}
        dateLabel={`${capitalized(word)} date`}
        required
        readOnly={saving}
        funnel={funnel}
        onChange={onChange}
        afterName={() => button.current?.focus()}
        onDatePicked={() =>
          requestAnimationFrame(() => {
            // The wait of one frame gives React time to render the picked date, which can enable
            // the button; a disabled button can't take the focus.
            const field = document.getElementById(id('name'));
            // With the name still missing, the button would stay disabled, so the focus goes back
            // to the name field.
            if (name.trim()) button.current?.focus();
            else field?.focus();
          })
        }
      />
      <Message tone="error">{errors.form}</Message>
      <div>
        <Button
          ref={button}
          type="submit"
          disabled={saving || !isReady}
          aria-describedby={['first-reminder-progress', 'first-reminder-terms', 'draft-next']
            .map(id)
            .join(' ')}
          className={`${LARGE_PRIMARY_BUTTON_CLASS} w-full`}
        >
          {saving ? 'Saving…' : `Save ${word} reminder`}
        </Button>
        {next}
      </div>
      <p id={id('first-reminder-terms')} className="text-sm text-ink-soft">
        {channel ? `Reminders go only to you and ${channel}.` : 'Only you get the reminder email.'}{' '}
        Saving this does not contact {name.trim() || 'them'}.
      </p>
    </form>
  );
}
