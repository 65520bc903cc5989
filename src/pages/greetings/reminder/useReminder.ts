import { useEffect, useEffectEvent, useState } from 'react';
import { useToday } from '../../../hooks/useToday.ts';
import { type LoadedReminder, loadReminder } from '../../../utils/greetings/loadReminder.ts';

type Load =
  | { status: 'loading' }
  | { status: 'missing' }
  | { status: 'unreachable' }
  | { status: 'ready'; reminder: LoadedReminder };

type Wanted = {
  uid: string | undefined;
  eventId: string;
  /** The link's action; changing it reloads the reminder. */
  action: string;
  /** Whether to wait for the e-mail log, to know up front if the message was already sent. */
  needsLog: boolean;
};

/**
 * Loads a reminder's date and merges in data that arrives later. It is loaded anew on a new day; with
 * any other load, `key` changes.
 */
export function useReminder({ uid, eventId, action, needsLog }: Wanted) {
  const [attempt, setAttempt] = useState(0);
  const key = [uid, eventId, action, attempt].join(' ');
  const [loaded, setLoaded] = useState<{ key: string; load: Load }>();

  const today = useToday();
  const waits = useEffectEvent(() => needsLog);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reminder says how far away the date is
  useEffect(() => {
    if (!uid || !eventId) return;
    let gone = false;
    let late: Partial<LoadedReminder> = {};
    let reminder: LoadedReminder | null = null;
    const show = (load: Load) => {
      if (!gone) setLoaded({ key, load });
    };
    const update = (change: Partial<LoadedReminder>) => {
      late = { ...late, ...change };
      if (reminder) show({ status: 'ready', reminder: { ...reminder, ...late } });
    };
    loadReminder(uid, eventId, { update, needsLog: waits() }).then(
      (found) => {
        reminder = found;
        if (found) update({});
        else show({ status: 'missing' });
      },
      () => {
        const load: Load = { status: 'unreachable' };
        // On a new day, the page that is open stays.
        if (!gone) setLoaded((now) => (now?.key === key ? now : { key, load }));
      },
    );
    return () => {
      gone = true;
    };
  }, [key, uid, eventId, today]);

  const loading: Load = { status: eventId ? 'loading' : 'missing' };
  return {
    key,
    load: loaded?.key === key ? loaded.load : loading,
    retry: () => setAttempt(attempt + 1),
  };
}
