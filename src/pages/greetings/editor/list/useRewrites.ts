import { useState } from 'react';
import type { AiConsent } from '../../../../components/greetings/useAiConsent.tsx';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import { generateGreetingDraft } from '../../../../utils/greetings/aiDrafts.ts';
import { type Greeting, replaceGreeting } from '../../../../utils/greetings/savedGreetings.ts';

/** An action on one greeting: it is running, or has ended with something to tell the user. */
export type Progress = { busy?: boolean; problem?: string };

const noOtherTemplate =
  'This server has no AI service, and Tivalune has no other template for this message.';

type Options = {
  uid: string;
  consent: AiConsent;
  onReplace: (old: Greeting) => void;
  /** The rewrite is a template, because no AI service is set up. */
  onTemplate: (greetingId: string) => void;
};

/** "Rewrite with AI", with its progress by greeting ID. */
export function useRewrites({ uid, consent, onReplace, onTemplate }: Options) {
  const [rewrites, setRewrites] = useState<Record<string, Progress>>({});

  async function rewriteGreeting(greeting: Greeting) {
    const show = (progress: Progress) =>
      setRewrites((all) => ({ ...all, [greeting.id]: progress }));
    const { recipient = '', occasion = '', additionalContext = '', language } = greeting;
    const style = greeting.style || 'friendly';
    const request = { recipient, occasion, style, additionalContext, language };
    show({ busy: true });
    try {
      const draft = await consent.withAiConsent(() => generateGreetingDraft(request));
      if (!draft.success) return show({ problem: draft.error });
      if (draft.template && draft.message === greeting.text) {
        return show({ problem: noOtherTemplate });
      }
      onReplace(greeting);
      const rewriteId = await replaceGreeting(uid, greeting.id, draft);
      if (draft.template) onTemplate(rewriteId);
      show({});
    } catch (error) {
      show({ problem: plainError(error, { failed: 'No new draft was written.' }) });
    }
  }

  return { rewrites, rewriteGreeting };
}
