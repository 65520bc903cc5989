import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { MINUTE } from '#rules/civilDate.ts';
import type { Bridge } from '#rules/mac/channels.ts';
import type { MacReminderStatus } from '#rules/mac/records.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { isEntityId } from '#rules/textForms.ts';
import { macReminderClient } from '../../utils/desktop/macReminderClient.ts';
import { useUserProfile } from '../account/UserProfileProvider.tsx';
import { useEvents } from '../dates/EventsProvider.tsx';

const syncDelay = 400;
const second = 1000;
const ignore = () => {};
const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Keeps the Mac's notifications in step with the dates, and opens the ones that were clicked. */
export function useMacReminders(reminders: Bridge['macReminders'], accountId: string) {
  const [client] = useState(() => macReminderClient(reminders, accountId));
  const { events, loading, error, confirmed } = useEvents();
  const { userData, loading: profileLoading } = useUserProfile();
  const navigate = useNavigate();
  const [status, setStatus] = useState<MacReminderStatus>();
  const [busy, setBusy] = useState(false);
  const [message, setMessage] = useState('');
  /** "Turn on" was pressed, so it also takes effect if macOS gets its yes later. */
  const [wanted, setWanted] = useState(false);
  const syncing = useRef<Promise<unknown>>(undefined);

  // The offline cache may be partial, and a date that is missing would lose its reminders.
  const ready = confirmed && !loading && !error && !profileLoading;
  const { activation = null, permission } = status?.available ? status : {};
  const on = activation?.enabled === true && permission !== 'not-determined';
  const shouldSync = (on || (wanted && permission === 'authorized')) && ready && !busy;

  const refresh = () => client.status().then(setStatus, ignore);

  /** Waits for the previous sync, whose review a second one would invalidate. */
  function sync() {
    const run = () => client.approveAndSync(events, userData).then(setStatus);
    const done = (syncing.current ?? Promise.resolve()).then(run);
    syncing.current = done.catch(ignore);
    return done;
  }

  const catchUp = useEffectEvent(async () => {
    const clicked = await client.takeClicked().catch(ignore);
    if (clicked) {
      const { eventId, occurrence } = clicked;
      navigate(isEntityId(eventId) ? reminderPath(eventId, { on: occurrence }) : '/events');
    }
    await (shouldSync ? sync().catch(ignore) : refresh());
  });
  const refreshLatest = useEffectEvent(refresh);
  useEffect(() => {
    catchUp();
    // The user may come back from System Settings with another permission.
    const listening = new AbortController();
    addEventListener('focus', () => refreshLatest(), listening);
    const unsubscribe = reminders.onChange(() => catchUp());
    return () => {
      listening.abort();
      unsubscribe();
    };
  }, [reminders]);

  const syncLatest = useEffectEvent(sync);
  // biome-ignore lint/correctness/useExhaustiveDependencies: any change of the data restarts the wait
  useEffect(() => {
    if (!shouldSync) return;
    let isLatest = true;
    const showFailure = (failure: unknown) => {
      if (isLatest) setMessage(messageOf(failure) || 'Mac reminders could not be updated.');
    };
    const timer = setTimeout(() => syncLatest().then(() => setMessage(''), showFailure), syncDelay);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [shouldSync, events, userData, permission]);

  const isWaiting = wanted && permission === 'denied';
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => refreshLatest(), 10 * second);
    return () => clearInterval(timer);
  }, [isWaiting]);

  const action = (fallback: string, run: () => Promise<void>) => async () => {
    setBusy(true);
    setMessage('');
    try {
      await run();
    } catch (failure) {
      await refresh();
      setMessage(messageOf(failure) || fallback);
    }
    setBusy(false);
  };

  const turnOn = action('Mac reminders could not be turned on.', async () => {
    setWanted(true);
    const latest = Date.now() + MINUTE;
    while (!(await reminders.request()).granted) {
      // A no looks the same as no answer yet.
      if (Date.now() > latest) {
        throw new Error(
          'Notifications are off for Tivalune. Turn them on in System Settings, then try again.',
        );
      }
      setMessage('Choose Allow when macOS asks about notifications.');
      await new Promise((resolve) => setTimeout(resolve, second));
    }
    await sync();
    setMessage('');
  });

  const turnOff = action('Mac reminders could not be turned off.', async () => {
    setWanted(false);
    await syncing.current; // Its approval would turn the reminders on again.
    setStatus(await client.turnOff());
  });

  return { status, on, ready, busy, message, turnOn, turnOff };
}
