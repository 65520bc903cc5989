import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useAuth } from '../../utils/account/useAuth.ts';
import {
  addEvent,
  type DateFields,
  deleteEvent,
  updateEvent,
  updateEventGreeting,
} from '../../utils/dates/changeDates.ts';
import { followSavedDates, noDates, type SavedDates } from '../../utils/dates/savedDates.ts';

function operationsOf(uid: string | undefined, refreshEvents: () => void) {
  const asUser =
    <Args extends unknown[], Result>(
      signedOut: string,
      run: (uid: string, ...args: Args) => Promise<Result>,
    ) =>
    async (...args: Args) => {
      if (!uid) throw new Error(signedOut);
      return run(uid, ...args);
    };
  return {
    /** Retries after a failed load; otherwise the dates are live already. */
    refreshEvents,
    addEvent: asUser('Log in to add dates', (_uid, data: DateFields) => addEvent(data)),
    updateEvent: asUser('Log in to change dates', updateEvent),
    deleteEvent: asUser('Log in to delete dates', deleteEvent),
    updateEventGreeting: asUser('Log in to change messages', updateEventGreeting),
  };
}

type EventsValue = SavedDates & ReturnType<typeof operationsOf>;

const EventsContext = createContext<EventsValue>({
  ...noDates,
  ...operationsOf(undefined, () => {}),
});

/** Provides the signed-in user's saved dates and the operations on them. */
export const useEvents = () => useContext(EventsContext);

const loading = { ...noDates, loading: true };

export function EventsProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().currentUser?.uid;
  const [followed, setFollowed] = useState<{ uid?: string; dates: SavedDates }>({ dates: noDates });
  const [refreshEvents, setRefresh] = useState(() => () => {});

  useEffect(() => {
    if (!uid) return;
    const { refresh, stop } = followSavedDates(uid, (dates) => setFollowed({ uid, dates }));
    setRefresh(() => refresh);
    return stop;
  }, [uid]);

  const operations = useMemo(() => operationsOf(uid, refreshEvents), [uid, refreshEvents]);
  const dates = followed.uid === uid ? followed.dates : uid ? loading : noDates;
  const value = useMemo(() => ({ ...dates, ...operations }), [dates, operations]);
  return <EventsContext value={value}>{children}</EventsContext>;
}
