/*
 * Writes a message from a template or with AI, saves it among the user's messages and, if it is
 * for a reminder, stores it there too. `run` first checks the request, then calls `onStart`, gets
 * the text and passes it to `save`. Problems found before saving are kept in `problem`, failures
 * of the action in `action.error`, and the outcome for a reminder in `reminderSave`. A message can
 * thus be saved although its reminder didn't get it.
 */
import { useState } from 'react';
import type { Choice } from '#rules/messages/chosenMessage.ts';
import {
  blanksIn,
  defaultGreetingText,
  greetingFromTemplate,
} from '#rules/messages/templateGreeting.ts';
import type { AiConsent } from '../../../../components/greetings/useAiConsent.tsx';
import { useAction } from '../../../../hooks/useAction.ts';
import { track } from '../../../../utils/analytics/track.ts';
import { logger } from '../../../../utils/browser/logger.ts';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import {
  type AiDraftRequest,
  draftFields,
  generateGreetingDraft,
} from '../../../../utils/greetings/aiDrafts.ts';
import { saveChosenMessage, saveGreeting } from '../../../../utils/greetings/savedGreetings.ts';
import { getContacts } from '../../../../utils/people/contactLists.ts';
import { events } from '../../../../utils/people/records.ts';
import type { Editing } from './useEditorForm.ts';

type Options = {
  uid: string;
  usesAi: boolean;
  consent: AiConsent;
  whose: Editing['whose'];
  /** The draft is a template, because no AI service is set up. */
  onTemplate: (greetingId: string) => void;
};

/** How saving a message for a reminder went. It isn't chosen if the user wrote another one meanwhile. */
type ReminderSave = { eventId: string; isChosen: boolean; error?: string };

/** Writes a message and saves it, also as the reminder's message if it is for that. */
export function useWriteMessage({ uid, usesAi, whose, consent, onTemplate }: Options) {
  const [problem, setProblem] = useState('');
  // A message for no reminder leaves the last outcome in place, so a reader has to compare its
  // `eventId`.
  const [reminderSave, setReminderSave] = useState<ReminderSave>();

  async function save(
    message: AiDraftRequest & { text: string },
    { source, chosenAt }: Pick<Choice, 'source' | 'chosenAt'>,
  ) {
    const { text } = message;
    // A failed read doesn't stop the save: `undefined` makes `whose` use the lists already on
    // screen.
    const people = await getContacts(uid).catch(() => undefined);
    const dates = await events.read(uid).catch(() => undefined);
    const owner = whose(message, { people, dates });
    // Saved first, because the reminder's choice refers to the message by its ID.
    const greetingId = await saveGreeting(uid, { ...message, ...owner });
    const { eventId, dateKey } = owner;
    if (!eventId) return greetingId;
    // A failure here is caught and kept for the reminder's note. Passed on, it would be reported
    // as if the message itself had not been saved.
    try {
      const choice = { text, source, dateKey, greetingId, chosenAt };
      const isChosen = await saveChosenMessage(uid, eventId, choice);
      setReminderSave({ eventId, isChosen });
    } catch (error) {
      const failed = 'The message is saved here, but not yet for the reminder.';
      setReminderSave({ eventId, isChosen: false, error: plainError(error, { failed }) });
    }
    return greetingId;
  }

  const action = useAction(
    async (request: AiDraftRequest, templateText: string, onStart: () => void) => {
      // Open blanks matter only with AI, where the details go into the request. Without AI this is
      // false, and they are ignored.
      const blanks = usesAi && blanksIn(request.additionalContext).join(' and ');
      setProblem('');
      // This and the next check return before `onStart`, so that a refused request doesn't yet tie
      // the details to the name.
      if (!request.recipient) return setProblem("Enter the person's name");
      if (blanks) return setProblem(`Fill in ${blanks} in the details first.`);
      onStart();
      // Taken before the draft is requested, which can take a while. If the user writes another
      // message for the reminder meanwhile, that one is the later choice.
      const chosenAt = new Date().toISOString();
      if (!usesAi) {
        // Falls back to the default greeting when the template yields an empty text.
        const text =
          greetingFromTemplate(request.recipient, templateText) || defaultGreetingText(request);
        const saving = save({ ...request, text }, { source: 'template', chosenAt });
        // The save has already started in both cases. Online, waiting for it keeps the action busy
        // and lets a failure reach its error message.
        if (navigator.onLine) {
          await saving;
          return;
        }
        // Offline, the Mac app lists the message at once and keeps it on disk until it can upload it.
        saving.catch((error) => logger.warn('The message was not saved:', error));
        return;
      }
      const draft = await consent.withAiConsent(() => generateGreetingDraft(request));
      // An unsuccessful draft shows its own error and saves nothing.
      if (!draft.success) return setProblem(draft.error);
      track('greeting_generated', { occasion: request.occasion, style: request.style });
      const source = draft.template ? 'template' : 'ai';
      // The draft's fields come last, so they win over those of the request. `onTemplate` has to
      // wait for the ID that saving returns.
      const greetingId = await save({ ...request, ...draftFields(draft) }, { source, chosenAt });
      if (draft.template) onTemplate(greetingId);
    },
    { failed: usesAi ? 'The new message was not saved.' : 'The message was not saved.' },
  );

  return {
    run: action.run,
    busy: action.busy,
    problem: problem || action.error,
    // Both have to be cleared, or an old `action.error` would show up as soon as `problem` is
    // empty.
    clearProblem() {
      setProblem('');
      action.clear();
    },
    /** How saving for a reminder last went. */
    reminderSave,
  };
}
