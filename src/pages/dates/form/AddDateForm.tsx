/*
 * Shows the form for a new date and carries out its save. The typed values become date fields,
 * which are stored through `create`; then a toast reports the result and the parent is told. The
 * app-store build adds a template message before storing, while other builds may request an AI
 * draft afterwards and attach it to the stored date. The two hooks depend on each other:
 * useDateForm supplies the values and `save` to useCreation, whose `create` the save callback
 * calls.
 */
import type { DateFields } from '#rules/dateData.ts';
import { hasAiConsent } from '#rules/messages/aiConsent.ts';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { useUserProfile } from '../../../components/account/UserProfileProvider.tsx';
import { useEvents } from '../../../components/dates/EventsProvider.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  CARD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useToastNotices } from '../../../components/ui/ToastRegion.tsx';
import { useCreation } from '../../../hooks/useCreation.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { generateGreetingDraft } from '../../../utils/greetings/aiDrafts.ts';
import { cleanAiGreeting } from '../../../utils/greetings/cleanAiGreeting.ts';
import {
  obstacleTo,
  type ReminderEligibility,
} from '../../../utils/notifications/reminderPromise.ts';
import { DateFormFields } from './DateFormFields.tsx';
import { type DateFormValues, emptyDateForm, formToDate, newDateProblem } from './dateForm.ts';
import { draftRequest } from './draftRequest.ts';
import { useDateForm } from './useDateForm.ts';

type Props = {
  eligibility: ReminderEligibility;
  /** Without it the form cannot be closed. */
  onClose?: () => void;
  /**
   * Called once the date is stored and the toast is requested, possibly while an AI draft is still
   * being written.
   */
  onSaved: () => void;
  onFailed: () => void;
};

/**
 * Keyed by what `obstacleTo` returns. The lookup in `save` has no fallback text, so a new kind of
 * obstacle needs an entry here.
 */
const reminderNotes = {
  verification: 'Verify your email to turn on reminders.',
  notifications_disabled: 'Turn on email reminders in Settings to get them.',
  delivery_paused: 'Its email reminder will start when delivery is available.',
};

/** Other reminder days can be chosen once the date is saved. */
const newDate = (values: DateFormValues) => ({ ...formToDate(values), reminderDays: [1] });

/** The app-store build stores the occasion's message template with the date. */
function withTemplate(date: DateFields) {
  // With state 'none' the result is undefined, and spreading that into the new date adds no
  // fields. Otherwise the greeting is stored with the day key of the occurrence it was written
  // for.
  const { state, ready, occurrence } = occurrenceMessage(date);
  if (state === 'none') return;
  const { text: greeting } = ready;
  return { greeting, greetingFor: occurrence.dateKey, greetingGenerated: new Date() };
}

/** Adds dates that aren't linked to a person; it stays open for the next one. */
export function AddDateForm({ eligibility, onClose, onSaved, onFailed }: Props) {
  const { events, addEvent, updateEventGreeting } = useEvents();
  const { user } = useUserProfile();
  const { toast } = useToastNotices();
  const { submit, save, saving, problem, fields } = useDateForm({
    saved: emptyDateForm,
    check: newDateProblem,
    failed: 'This date could not be saved. What you typed is still in the form.',
    onFailed,
    async save(values) {
      const date = newDate(values);
      // False in other builds, which also spreads to nothing.
      const template = isMacAppStoreBuild() && withTemplate(date);
      // `create` is declared further down. That works because this callback runs after the render
      // has finished, when the constant has its value.
      const { eventId } = await create(date, (creation) =>
        addEvent({ ...date, ...template }, creation),
      );
      // Has to follow the creation, since the draft is attached by the new event's id.
      if (!isMacAppStoreBuild() && hasAiConsent(user)) draftMessage(eventId, date);
      // Without an obstacle the toast has only its title.
      const obstacle = obstacleTo(eligibility);
      toast({ title: 'Saved', description: obstacle ? reminderNotes[obstacle] : undefined });
      onSaved();
    },
  });

  // Built from the current values on each render, with the same `newDate` that the save uses, so
  // both describe a date in the same form.
  const { create } = useCreation({
    data: newDate(fields.values),
    list: events,
    saving,
    saveAgain: save,
  });

  /** Not awaited: without an AI draft, the date falls back to its template. */
  async function draftMessage(eventId: string, date: DateFields) {
    const request = draftRequest(date);
    if (!request) return;
    try {
      const draft = await generateGreetingDraft(request);
      // Thrown so that a reported failure ends in the same catch as a rejected request: it is
      // logged, and the saved date stays as it is.
      if (!draft.success) throw new Error(draft.error);
      // A draft marked as a template is not stored, so only generated text reaches the update
      // below.
      if (draft.template) return;
      await updateEventGreeting(eventId, cleanAiGreeting(draft.message));
    } catch (error) {
      logger.warn('A new date got no AI draft:', error);
    }
  }

  return (
    <form aria-label="Add a date" className={CARD_CLASS} onSubmit={submit}>
      <h2 className="mb-5 font-letter text-2xl">Add a date</h2>
      <DateFormFields mode="add" {...fields} />
      <div className="mt-6 grid gap-4">
        <Message tone="error">{problem}</Message>
        <div className="flex flex-wrap gap-3">
          <Button type="submit" disabled={saving} className={PRIMARY_BUTTON_CLASS}>
            {saving ? 'Saving…' : 'Save date'}
          </Button>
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
