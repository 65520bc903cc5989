/*
 * Loads one reminder, then keeps it current through the `follow` function that comes with it. Each
 * result is stored with the key it was loaded for, so a result for earlier arguments is ignored at
 * once, without a reset. `retry` raises `attempt`, which changes the key and so runs the effect
 * again.
 */
import { useEffect, useState } from 'react';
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

/** Loads a reminder's date and follows its changes. With each load, `key` changes. */
export function useReminder({ uid, eventId, on, action }: Wanted) {
  const [attempt, setAttempt] = useState(0);
  const key = [uid, eventId, on, action, attempt].join(' ');
  const [loaded, setLoaded] = useState<{ key: string; load: Load }>();

  useEffect(() => {
    if (!uid || !eventId) return;
    let gone = false;
    let stop = () => {};
    const show = (load: Load) => {
      if (!gone) setLoaded({ key, load });
    };
    const showReminder = (reminder: LoadedReminder) => show({ status: 'ready', reminder });
    loadReminder(uid, eventId, on).then(
      (found) => {
        if (!found) return show({ status: 'missing' });
        showReminder(found.reminder);
        // Once the cleanup has run, following must not start: `stop` was already called, so
        // nothing would end it.
        if (!gone) stop = found.follow(showReminder);
      },
      () => show({ status: 'unreachable' }),
    );
    return () => {
      gone = true;
      stop();
    };
  }, [key, uid, eventId, on]);

  // Without an `eventId` the effect loads nothing, so this is the final answer; without a `uid` it
  // stays at loading until one arrives.
  const loading: Load = { status: eventId ? 'loading' : 'missing' };
  return {
    key,
    load: loaded?.key === key ? loaded.load : loading,
    retry: () => setAttempt(attempt + 1),
  };
}
