import { useState } from 'react';
import { useLive } from '../../hooks/useLive.ts';
import { usePreloadForEdits } from '../../hooks/usePreloadForEdits.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import {
  type ContactSyncStatus,
  getContacts,
  subscribeToContacts,
  subscribeToDeletedContacts,
} from '../../utils/people/contactLists.ts';
import { subscribeToCustomTags } from '../../utils/people/customTags.ts';
import type { Contact } from '../../utils/people/records.ts';

const inSync: ContactSyncStatus = {
  fromCache: false,
  hasPendingWrites: false,
  syncedAt: '',
  error: '',
  errorCode: '',
};

const none: never[] = [];

export const listFailed = 'Your list of people could not be loaded. It is still saved.';

/** Live data for the People screen. Errors go to `failed`. */
export function useLivePeople(userId: string, failed: (sentence: string) => void) {
  const [sync, setSync] = useState(inSync);
  const report = (lead: string) => (error: Error) => failed(plainError(error, { failed: lead }));
  const { data: people, setData: setPeople } = useLive<Contact[]>(userId, (uid, onData) =>
    subscribeToContacts(uid, onData, report(listFailed), setSync),
  );
  usePreloadForEdits(people !== undefined);
  const { data: trash = none } = useLive<Contact[]>(userId, (uid, onData) =>
    subscribeToDeletedContacts(uid, onData, report('Recently deleted people could not be loaded.')),
  );
  const { data: customTags = none } = useLive<string[]>(userId, (uid, onData) =>
    subscribeToCustomTags(uid, onData, () => failed('Unable to load custom tags.')),
  );

  return {
    /** Undefined until the list has loaded. */
    people,
    trash,
    customTags,
    sync,
    /** Reloads the list, for a manual refresh or after an error. */
    async refresh() {
      setPeople(await getContacts(userId));
      setSync({ ...inSync, syncedAt: new Date().toISOString() });
    },
  };
}
