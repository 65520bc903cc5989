import { useEffect, useRef, useState } from 'react';
import {
  isAiConsentRequired,
  readAiConsent,
  saveAiConsent,
} from '../../utils/greetings/aiConsent.ts';
import type { AiDraftResult } from '../../utils/greetings/aiDrafts.ts';
import { AiConsentDialog } from './AiConsentDialog.tsx';

export const AI_CONSENT_DECLINED_MESSAGE =
  'No AI draft was written, and nothing was sent. Your reminders still come with a free message template.';

const declined: AiDraftResult = { success: false, error: AI_CONSENT_DECLINED_MESSAGE };

export type AiConsent = ReturnType<typeof useAiConsent>;

/** Guards a screen's AI requests with the user's consent. Render `aiConsentDialog` once. */
export function useAiConsent(uid: string) {
  const cached = useRef<{ uid: string; granted: boolean }>(undefined);
  const resolveAsked = useRef<(granted: boolean) => void>(undefined);
  /** Whether a consent was sent: it may be stored although its answer got lost. */
  const mayBeStored = useRef(false);
  const opener = useRef<HTMLElement>(null);
  const [asking, setAsking] = useState(false);
  useEffect(() => () => resolveAsked.current?.(false), []);

  async function isGranted(): Promise<boolean> {
    try {
      if (cached.current?.uid !== uid) cached.current = { uid, granted: await readAiConsent(uid) };
      return cached.current.granted;
    } catch {
      return false;
    }
  }

  function ask(): Promise<boolean> {
    cached.current = { uid, granted: false };
    resolveAsked.current?.(false); // A newer request takes over the open dialog.
    setAsking(true);
    return new Promise((resolve) => {
      resolveAsked.current = resolve;
    });
  }

  function decide(granted: boolean) {
    cached.current = { uid, granted };
    setAsking(false);
    resolveAsked.current?.(granted);
  }

  async function allow() {
    mayBeStored.current = true;
    await saveAiConsent(uid, true);
    decide(true);
  }

  function refuse() {
    if (mayBeStored.current) saveAiConsent(uid, false).catch(() => {});
    decide(false);
  }

  /** Sends the request once the user consents. If the backend knows better, it asks once more. */
  async function withAiConsent(request: () => Promise<AiDraftResult>): Promise<AiDraftResult> {
    const focused = document.activeElement;
    opener.current = focused instanceof HTMLElement && focused !== document.body ? focused : null;
    if (!(await isGranted()) && !(await ask())) return declined;
    const result = await request();
    if (!isAiConsentRequired(result)) return result;
    return (await ask()) ? request() : declined;
  }

  const aiConsentDialog = asking && (
    <AiConsentDialog returnTo={opener} onAllow={allow} onNotNow={refuse} />
  );
  return { withAiConsent, aiConsentDialog, aiConsentAsking: asking };
}
