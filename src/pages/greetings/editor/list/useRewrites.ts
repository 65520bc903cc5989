import { useState } from 'react';
import type { AiConsent } from '../../../../components/greetings/useAiConsent.tsx';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import { generateGreetingDraft } from '../../../../utils/greetings/aiDrafts.ts';
import { saveChosenMessage } from '../../../../utils/greetings/chosenMessage.ts';
import {
  deleteGreeting,
  type Greeting,
  saveGreeting,
} from '../../../../utils/greetings/savedGreetings.ts';
import { events } from '../../../../utils/people/records.ts';

/** An action on one greeting: it is running, or has ended with something to tell the user. */
export type Progress = { busy?: boolean; problem?: string };

/** Replaces a greeting by one with a new text. The old one goes last, so no failure loses both. */
async function replaceGreeting(uid: string, old: Greeting, text: string) {
  const greetingId = await saveGreeting(uid, { ...old, text });
  const event = old.eventId ? await events.get(uid, old.eventId) : null;
  if (event?.chosenMessage?.greetingId === old.id) {
    const dateKey = String(event.chosenMessage.dateKey ?? '');
    await saveChosenMessage(uid, event.id, { text, source: 'ai', dateKey, greetingId });
  }
  await deleteGreeting(uid, old.id);
}

/** "Rewrite with AI", with its progress by greeting ID. */
export function useRewrites(
  uid: string,
  { withAiConsent }: AiConsent,
  onReplace: (old: Greeting) => void,
) {
  const [rewrites, setRewrites] = useState<Record<string, Progress>>({});

  async function rewriteGreeting(greeting: Greeting) {
    const show = (progress: Progress) =>
      setRewrites((all) => ({ ...all, [greeting.id]: progress }));
    const {
      recipient = '',
      occasion = '',
      style = '',
      additionalContext = '',
      language,
    } = greeting;
    const request = { recipient, occasion, style, additionalContext, language };
    show({ busy: true });
    try {
      const draft = await withAiConsent(() => generateGreetingDraft(request));
      if (!draft.success) return show({ problem: draft.error });
      onReplace(greeting);
      await replaceGreeting(uid, greeting, draft.message);
      show({});
    } catch (error) {
      show({ problem: plainError(error, { failed: 'No new draft was written.' }) });
    }
  }

  return { rewrites, rewriteGreeting };
}
