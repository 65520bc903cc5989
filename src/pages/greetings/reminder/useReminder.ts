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
  /** The occurrence and the action that the link names; changing them reloads the reminder. */
  on: string;
  action: string;
};

/**
 * Loads a reminder's date and merges in what arrives later. It is loaded anew on a new day, and stays
 * at its occurrence; with any other load, `key` changes.
 */
export function useReminder({ uid, eventId, on, action }: Wanted) {
  const [attempt, setAttempt] = useState(0);
  const key = [uid, eventId, on, action, attempt].join(' ');
  const [loaded, setLoaded] = useState<{ key: string; load: Load }>();

  const today = useToday();
  const occurrence = useEffectEvent(() => {
    const open = loaded?.key === key ? loaded.load : undefined;
    return open?.status === 'ready' ? open.reminder.occurrence.dateKey : on;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reminder says how far away the date is
  useEffect(() => {
    if (!uid || !eventId) return;
    let gone = false;
    let stop = () => {};
    let late: Partial<LoadedReminder> = {};
    let reminder: LoadedReminder | undefined;
    const show = (load: Load) => {
      if (!gone) setLoaded({ key, load });
    };
    const update = (change: Partial<LoadedReminder>) => {
      late = { ...late, ...change };
      if (reminder) show({ status: 'ready', reminder: { ...reminder, ...late } });
    };
    loadReminder(uid, eventId, { wanted: occurrence(), update }).then(
      (found) => {
        if (!found) return show({ status: 'missing' });
        reminder = found.reminder;
        update({});
        if (!gone) stop = found.follow();
      },
      () => {
        const load: Load = { status: 'unreachable' };
        // On a new day, the page that is open stays.
        if (!gone) setLoaded((now) => (now?.key === key ? now : { key, load }));
      },
    );
    return () => {
      gone = true;
      stop();
    };
  }, [key, uid, eventId, today]);

  const loading: Load = { status: eventId ? 'loading' : 'missing' };
  return {
    key,
    load: loaded?.key === key ? loaded.load : loading,
    retry: () => setAttempt(attempt + 1),
  };
}
