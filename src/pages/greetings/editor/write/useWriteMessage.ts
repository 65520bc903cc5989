import { useState } from 'react';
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
import { saveChosenMessage } from '../../../../utils/greetings/chosenMessage.ts';
import { saveGreeting } from '../../../../utils/greetings/savedGreetings.ts';
import { getContacts } from '../../../../utils/people/contactLists.ts';
import type { Editing } from './useEditorForm.ts';

type Options = {
  uid: string;
  usesAi: boolean;
  consent: AiConsent;
  whose: Editing['whose'];
  /** The draft is a template, because no AI service is set up. */
  onTemplate: (greetingId: string) => void;
};

/** Writes a message and saves it, also as the reminder's message if it is for that. */
export function useWriteMessage({ uid, usesAi, whose, consent, onTemplate }: Options) {
  const [problem, setProblem] = useState('');
  const [reminderSave, setReminderSave] = useState<{ eventId: string; error?: string }>();

  async function save(message: AiDraftRequest & { text: string }, source: 'ai' | 'template') {
    const { text, recipient } = message;
    const owner = whose(recipient, await getContacts(uid).catch(() => undefined));
    const greetingId = await saveGreeting(uid, { ...message, ...owner });
    const { eventId, dateKey } = owner;
    if (!eventId) return greetingId;
    try {
      await saveChosenMessage(uid, eventId, { text, source, dateKey, greetingId });
      setReminderSave({ eventId });
    } catch (error) {
      const failed = 'The message is saved here, but not yet for the reminder.';
      setReminderSave({ eventId, error: plainError(error, { failed }) });
    }
    return greetingId;
  }

  const action = useAction(
    async (request: AiDraftRequest, templateText: string, onStart: () => void) => {
      const blanks = usesAi && blanksIn(request.additionalContext).join(' and ');
      setProblem('');
      if (!request.recipient) return setProblem("Enter the person's name");
      if (blanks) return setProblem(`Fill in ${blanks} in the details first.`);
      onStart();
      if (!usesAi) {
        const text =
          greetingFromTemplate(request.recipient, templateText) || defaultGreetingText(request);
        const saving = save({ ...request, text }, 'template');
        if (navigator.onLine) {
          await saving;
          return;
        }
        // Offline, the Mac app lists the message at once and keeps it on disk until it can upload it.
        saving.catch((error) => logger.warn('The message was not saved:', error));
        return;
      }
      const draft = await consent.withAiConsent(() => generateGreetingDraft(request));
      if (!draft.success) return setProblem(draft.error);
      track('greeting_generated', { occasion: request.occasion, style: request.style });
      const source = draft.template ? 'template' : 'ai';
      const greetingId = await save({ ...request, ...draftFields(draft) }, source);
      if (draft.template) onTemplate(greetingId);
    },
    { failed: usesAi ? 'The new message was not saved.' : 'The message was not saved.' },
  );

  return {
    run: action.run,
    busy: action.busy,
    problem: problem || action.error,
    clearProblem() {
      setProblem('');
      action.clear();
    },
    /** How saving for a reminder last went. */
    reminderSave,
  };
}
