/*
 * Edits the reminder days of one date in a modal. The saved days seed an editable copy, the chips
 * add and remove days in that copy, and the summary is worked out from it before anything is
 * stored. Saving writes the copy through `updateEvent` only if it differs from the saved days. The
 * dialog closes after a success and stays open with an error after a failure.
 */
import type { SavedEvent } from '#rules/dateData.ts';
import {
  effectiveReminderDays,
  normalizeEventReminderDays,
  REMINDER_DAY_OPTIONS,
  reminderDayWords,
} from '#rules/reminderDays.ts';
import { useSlackChannel } from '../../components/account/useSlackChannel.ts';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { Modal } from '../../components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useToastNotices } from '../../components/ui/ToastRegion.tsx';
import { ToggleChips } from '../../components/ui/ToggleChips.tsx';
import { useAction } from '../../hooks/useAction.ts';
import { useEdits } from '../../hooks/useEdits.ts';
import { obstacleTo, type ReminderEligibility } from '../../utils/notifications/reminderPromise.ts';
import type { Reminder } from '../../utils/people/records.ts';
import { reminderDaysSummary } from './reminderStatus.ts';

type Props = {
  event: SavedEvent;
  reminder?: Reminder;
  eligibility: ReminderEligibility;
  onClose: () => void;
};

/** Lets the user choose how many days before a date its reminder e-mails are sent. */
export function DateRemindersDialog({ event, reminder, eligibility, onClose }: Props) {
  const { updateEvent } = useEvents();
  const channel = useSlackChannel();
  const { toast } = useToastNotices();
  // `??` replaces only a missing value, with day 1. An empty list is kept, because it means that
  // the reminders for this date are turned off.
  const saved = { days: effectiveReminderDays(event, reminder) ?? [1] };
  const { values, change } = useEdits(saved);
  const { days } = values;
  const summary = reminderDaysSummary(event, days, eligibility, reminder);
  // Both texts end without a full stop because the description goes on with "; nothing is sent to
  // anyone else." With a channel, the description uses another sentence and this one is not shown.
  const emails = obstacleTo(eligibility)
    ? 'These days count once you get email reminders'
    : 'Tivalune emails you on the days you choose. Only you get these emails';
  const failed = 'Your reminders were not saved.';
  const saving = useAction(() => updateEvent({ id: event.id, reminderDays: days }), { failed });

  const known = REMINDER_DAY_OPTIONS.map(({ value }) => value);
  // Saved days are added to the standard options, so that a day outside those options can have a
  // chip too. The list is built from `saved.days` and not from `days`: a chip that was just
  // switched off stays in place and can be switched on again.
  const options = (normalizeEventReminderDays([...known, ...saved.days]) ?? []).map((value) => ({
    value,
    label: reminderDayWords(value),
  }));
  // Takes the first text that is not blank. With a contact name of two spaces and the name " Mum
  // ", the test rejects the first and the final trim gives "Mum".
  const name = [event.contactName, event.name, event.title].find((text) => text?.trim())?.trim();

  async function save() {
    // Two arrays are never equal by `!==`, so their texts are compared, such as "1,7" with "1,7".
    // This depends on order: each toggle sorts the days, so switching 7 off and on again counts as
    // no change if the saved list is ascending.
    if (String(days) !== String(saved.days)) {
      // Leaves the dialog open after a failed save, so the choice is kept and the error can be
      // read.
      if (!(await saving.run())) return;
      toast({ title: 'Reminders saved', description: summary });
    }
    onClose();
  }

  return (
    <Modal
      open
      onClose={onClose}
      backdropCloses={false}
      closeLabel="Close reminders"
      title={name ? `Reminders for ${name}` : 'Reminders for this date'}
      description={
        channel
          ? `On the days you choose, reminders go only to you and ${channel}.`
          : `${emails}; nothing is sent to anyone else.`
      }
      footer={
        <>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
            Cancel
          </button>
          <Button disabled={saving.busy} className={PRIMARY_BUTTON_CLASS} onClick={save}>
            {saving.busy ? 'Saving…' : 'Save reminders'}
          </Button>
        </>
      }
    >
      <ToggleChips
        legend="Remind me"
        options={options}
        chosen={days}
        disabled={saving.busy}
        onToggle={(day, wasChosen) => {
          // An error from an earlier attempt no longer fits once the choice changes.
          saving.clear();
          const next = wasChosen ? days.filter((other) => other !== day) : [...days, day];
          // The comparison has to be numeric, since the default order compares texts and would put
          // 14 before 7. `toSorted` returns a copy, so `next` is not changed in place.
          change({ days: next.toSorted((a, b) => a - b) });
        }}
      />
      <p role="status" className="mt-4 text-sm text-ink-soft">
        {days.length > 0
          ? summary
          : 'No reminder emails for this date. Choose a day to turn them back on.'}
      </p>
      <Message tone="error" className="mt-4">
        {saving.error}
      </Message>
    </Modal>
  );
}
