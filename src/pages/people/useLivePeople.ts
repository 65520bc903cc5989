import { useEffect, useMemo, useState } from 'react';
import type { SavedEvent } from '#rules/dateData.ts';
import { effectiveRecurrence } from '#rules/eventRecurrence.ts';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { useLive } from '../../hooks/useLive.ts';
import { usePreloadForEdits } from '../../hooks/usePreloadForEdits.ts';
import {
  type ContactSyncStatus,
  getContacts,
  subscribeToContacts,
  subscribeToDeletedContacts,
} from '../../utils/people/contactLists.ts';
import { subscribeToCustomTags } from '../../utils/people/customTags.ts';
import type { Contact } from '../../utils/people/records.ts';

/** Until the first snapshot. */
const loading: ContactSyncStatus = {
  fromCache: false,
  hasPendingWrites: false,
  syncedAt: '',
  error: '',
  errorCode: '',
};
const timedOut = { ...loading, error: 'The list timed out.', errorCode: 'deadline-exceeded' };
const longestWait = 10_000;

const none: never[] = [];

/** Reads each record once: a change brings a new record, and leaves the thousands of others. */
function onceForEach<Item extends object, Answer>(read: (record: Item) => Answer) {
  const answers = new WeakMap<Item, Answer>();
  return (record: Item): Answer => {
    const answer = answers.get(record) ?? read(record);
    answers.set(record, answer);
    return answer;
  };
}
const recurrenceOf = onceForEach<SavedEvent, string>(effectiveRecurrence);
const usualRecurrence = onceForEach(({ eventType }: Contact) => effectiveRecurrence({ eventType }));

/** The people, with how their dates repeat where the occasion alone doesn't tell. */
function withRecurrence(people: Contact[], dates: readonly SavedEvent[]): Contact[] {
  const own = dates.filter(({ source }) => source === 'contact');
  const known = new Map(own.map((date) => [date.contactId, recurrenceOf(date)]));
  return people.map((person) => {
    const usual = usualRecurrence(person);
    const recurrence = known.get(person.id) ?? usual;
    return recurrence === usual ? person : { ...person, recurrence };
  });
}

/** Live data for the People screen. Errors go to `failed`. */
export function useLivePeople(userId: string, failed: (sentence: string) => void) {
  const [sync, setSync] = useState(loading);
  const { data: saved, setData: setPeople } = useLive<Contact[]>(userId, (uid, onData, onError) =>
    subscribeToContacts(uid, onData, onError, setSync),
  );
  const { events } = useEvents();
  const people = useMemo(() => saved && withRecurrence(saved, events), [saved, events]);
  usePreloadForEdits(people !== undefined);
  // It comes from the same query, so `sync` tells when it fails.
  const { data: trash = none } = useLive<Contact[]>(userId, subscribeToDeletedContacts);
  const { data: customTags = none } = useLive<string[]>(userId, (uid, onData) =>
    subscribeToCustomTags(uid, onData, () => failed('Unable to load custom tags.')),
  );

  const isLoading = !sync.syncStatus && !sync.error;
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setSync(timedOut), longestWait);
    return () => clearTimeout(timer);
  }, [isLoading]);

  /** Reads the list once, for a manual refresh or after an error. */
  async function refresh() {
    setPeople(await getContacts(userId));
    setSync({ ...loading, syncStatus: 'live', syncedAt: new Date().toISOString() });
  }

  return {
    /** Undefined until the list has loaded. */
    people,
    trash,
    customTags,
    sync,
    refresh,
    /** After an error: waits for the list once more. */
    tryAgain() {
      setSync(loading);
      refresh().catch(() => {}); // The live query may still succeed.
    },
  };
}
