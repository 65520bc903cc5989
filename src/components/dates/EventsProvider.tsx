/*
 * Shares the signed-in user's saved dates, together with the operations that change them. The
 * dates arrive live through useLive, and the operations are bound to the current uid. A change
 * isn't written into the context here; it shows up when the followed dates deliver it.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useLive } from '../../hooks/useLive.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { logger } from '../../utils/browser/logger.ts';
import { assertSignedIn } from '../../utils/cloud/assertSignedIn.ts';
import {
  addEvent,
  deleteEvent,
  updateEvent,
  updateEventGreeting,
} from '../../utils/dates/changeDates.ts';
import { followSavedDates, noDates, type SavedDates } from '../../utils/dates/savedDates.ts';

function operationsOf(uid: string | undefined) {
  const asUser =
    <Args extends unknown[], Result>(
      signedOut: string,
      run: (uid: string, ...args: Args) => Promise<Result>,
    ) =>
    async (...args: Args) => {
      // The wrapper is async, so the caller gets a rejected promise and not a synchronous throw.
      if (!uid) throw new Error(signedOut);
      // The uid was fixed when the operations were built, so it is checked again at the time of
      // the call.
      assertSignedIn(uid);
      return run(uid, ...args).catch((error) => {
        logger.error('A change to a date failed:', error);
        // Thrown again after logging, so that the caller can still tell the user.
        throw error;
      });
    };
  return {
    addEvent: asUser('Log in to add dates', addEvent),
    updateEvent: asUser('Log in to change dates', updateEvent),
    deleteEvent: asUser('Log in to delete dates', deleteEvent),
    updateEventGreeting: asUser('Log in to change messages', updateEventGreeting),
  };
}

type EventsValue = SavedDates & ReturnType<typeof operationsOf>;

const EventsContext = createContext<EventsValue>({
  ...noDates,
  ...operationsOf(undefined),
});

/** Provides the signed-in user's saved dates and the operations on them. */
export const useEvents = () => useContext(EventsContext);

/**
 * One shared object, so that the memoized context value stays the same across renders while
 * loading.
 */
const loading = { ...noDates, loading: true };

export function EventsProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().currentUser?.uid;
  // Without data, a signed-in user is still loading, while a signed-out one simply has no dates.
  const dates = useLive<SavedDates>(uid, followSavedDates).data ?? (uid ? loading : noDates);
  const operations = useMemo(() => operationsOf(uid), [uid]);
  const value = useMemo(() => ({ ...dates, ...operations }), [dates, operations]);
  return <EventsContext value={value}>{children}</EventsContext>;
}
