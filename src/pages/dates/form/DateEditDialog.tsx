/*
 * Opens a saved date in a modal form and stores only what was changed. The event is converted to
 * form values once per render for useDateForm, which runs the check and the save; a successful
 * update shows a toast and closes the dialog. A failure is logged and reported by a toast as well
 * as by the form's own message.
 */
import { useId } from 'react';
import type { SavedEvent } from '#rules/dateData.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { useEvents } from '../../../components/dates/EventsProvider.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { Modal } from '../../../components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useToastNotices } from '../../../components/ui/ToastRegion.tsx';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { nextEventDateLabel } from '../../../utils/dates/occasionCountdown.ts';
import { DateFormFields } from './DateFormFields.tsx';
import { dateChanges, dateToForm } from './dateForm.ts';
import { useDateForm } from './useDateForm.ts';

type Props = { event: SavedEvent; onClose: () => void };

/** Edits a saved date; changes to a linked person also apply in People. */
export function DateEditDialog({ event, onClose }: Props) {
  const { updateEvent } = useEvents();
  const { toast } = useToastNotices();
  // Ties the submit button to the form by id, because the button sits in the modal's footer,
  // outside the form element.
  const formId = useId();
  const { submit, saving, problem, fields } = useDateForm({
    saved: dateToForm(event),
    // Only dates linked to a person need a name, and one made of spaces counts as missing.
    check: ({ contactName }) =>
      event.source === 'contact' && !contactName.trim()
        ? 'Add their name. This date belongs to someone in People.'
        : undefined,
    failed: 'This date could not be updated.',
    async save(values) {
      // Sends the id and the fields that differ from what an untouched form would save; editing
      // just the notes sends just the notes. If the update rejects, the toast and the closing
      // below are skipped.
      await updateEvent({ id: event.id, ...dateChanges(values, event) });
      toast({ title: 'Date updated', description: 'Your changes are saved.' });
      onClose();
    },
    onFailed(error) {
      logger.error('Failed to update event:', error);
      toast({
        title: 'Error',
        description: 'Failed to save changes. Please try again.',
        variant: 'destructive',
      });
    },
  });
  // When the next occurrence falls on the stored day, the description is false and no "Next:" line
  // repeats the date field.
  const isLaterOccurrence = nextEventDateKey(event) !== rawDateKey(event);

  return (
    <Modal
      open
      onClose={onClose}
      backdropCloses={false}
      title="Edit date"
      description={isLaterOccurrence && `Next: ${nextEventDateLabel(event)}`}
      footer={
        <>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
            Cancel
          </button>
          <Button type="submit" form={formId} disabled={saving} className={PRIMARY_BUTTON_CLASS}>
            {saving ? 'Saving…' : 'Save changes'}
          </Button>
        </>
      }
    >
      <form id={formId} onSubmit={submit}>
        <DateFormFields mode="edit" stored={event} {...fields} />
        <Message ref={bringIntoView} tone="error" className="mt-5">
          {problem}
        </Message>
      </form>
    </Modal>
  );
}
