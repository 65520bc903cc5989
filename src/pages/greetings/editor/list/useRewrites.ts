import { useState } from 'react';
import type { AiConsent } from '../../../../components/greetings/useAiConsent.tsx';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import { generateGreetingDraft } from '../../../../utils/greetings/aiDrafts.ts';
import { type Greeting, replaceGreeting } from '../../../../utils/greetings/savedGreetings.ts';

/** An action on one greeting: it is running, or has ended with something to tell the user. */
export type Progress = { busy?: boolean; problem?: string };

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
      await replaceGreeting(uid, greeting.id, draft.message);
      show({});
    } catch (error) {
      show({ problem: plainError(error, { failed: 'No new draft was written.' }) });
    }
  }

  return { rewrites, rewriteGreeting };
}
