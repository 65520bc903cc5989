import { useEffect, useState } from 'react';
import type { GreetingEmailLog } from '../utils/greetings/occurrenceSend.ts';
import { listGreetingEmailLogs } from '../utils/greetings/sentMessages.ts';

const longestWait = 2500;
const none: GreetingEmailLog[] = [];

/**
 * The messages e-mailed for a user's dates, for `findOccurrenceSend`. Each new `refreshKey` reloads
 * them; while `pending`, a date's message may still turn out to have been sent.
 */
export function useReadySends(uid: string | undefined, { enabled = true, refreshKey = '' } = {}) {
  const [settled, setSettled] = useState<{ uid: string; sends: GreetingEmailLog[] }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key triggers a reload
  useEffect(() => {
    if (!uid || !enabled) return;
    let gone = false;
    const settle = (sends?: GreetingEmailLog[]) => {
      if (gone) return;
      setSettled((now) => (sends || now?.uid !== uid ? { uid, sends: sends ?? none } : now));
    };
    const timer = setTimeout(settle, longestWait);
    listGreetingEmailLogs(uid)
      .then(settle, () => settle())
      .finally(() => clearTimeout(timer));
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [uid, enabled, refreshKey]);

  const isSettled = settled?.uid === uid;
  return {
    sends: (isSettled && settled?.sends) || none,
    pending: Boolean(uid) && enabled && !isSettled,
  };
}
