/*
 * A form for adding a date, which stays usable for the next one after each save. `useDateForm`
 * holds the values and runs the check, while this component supplies what saving means: store the
 * date, tell the user whether a reminder will follow, then notify the parent.
 */
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { Message } from '../../components/Message.tsx';
import {
  CARD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/styles.ts';
import { useToastNotices } from '../../components/ToastRegion.tsx';
import { DateFormFields } from './DateFormFields.tsx';
import { emptyDateForm, formToDate, newDateProblem } from './dateForm.ts';
import { type ReminderEligibility, reminderStatusLine } from './reminderStatus.ts';
import { useDateForm } from './useDateForm.ts';

type Props = {
  eligibility: ReminderEligibility;
  /** Without it the form cannot be closed. */
  onClose?: () => void;
  onSaved: () => void;
};

/**
 * Keyed by the reason from `reminderStatusLine`. With `reminders_off` the toast says just "Saved".
 */
const reminderNotes = {
  verification: 'Verify your email to turn on reminders.',
  notifications_disabled: 'Turn on email reminders in Settings to get them.',
  delivery_paused: 'Its email reminder will start when delivery is available.',
  reminders_off: undefined,
};

/** Adds dates that belong to nobody in People, one after the other. */
export function AddDateForm({ eligibility, onClose, onSaved }: Props) {
  const { addEvent } = useEvents();
  const { toast } = useToastNotices();
  const { submit, saving, problem, fields } = useDateForm({
    initial: emptyDateForm,
    check: newDateProblem,
    failed: 'This date could not be saved. What you typed is still in the form.',
    async save(values) {
      // `reminderDays` comes after the spread, so it wins over a value from the form. The same
      // object is stored and then used to work out the reminder status.
      const date = { ...formToDate(values), reminderDays: [1] };
      // Must be awaited first: if storing fails, the error leaves `save` here, and neither the
      // "Saved" toast nor `onSaved` runs.
      await addEvent(date);
      const { reason } = reminderStatusLine(date, eligibility);
      toast({ title: 'Saved', description: reason ? reminderNotes[reason] : undefined });
      onSaved();
    },
  });

  return (
    <form aria-label="Add a date" className={CARD_CLASS} onSubmit={submit}>
      <h2 className="mb-5 font-letter text-2xl">Add a date</h2>
      <DateFormFields mode="add" {...fields} />
      <div className="mt-6 grid gap-4">
        <Message tone="error">{problem}</Message>
        <div className="flex flex-wrap gap-3">
          <button type="submit" aria-disabled={saving} className={PRIMARY_BUTTON_CLASS}>
            {saving ? 'Saving…' : 'Save date'}
          </button>
          {onClose && (
            <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
              Close
            </button>
          )}
        </div>
      </div>
    </form>
  );
}
