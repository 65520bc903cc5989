import { useEffect, useState } from 'react';
import { plainError } from '../../utils/cloud/plainError.ts';
import {
  type ContactSyncStatus,
  getContacts,
  subscribeToContacts,
  subscribeToDeletedContacts,
} from '../../utils/people/contactLists.ts';
import { subscribeToCustomTags, updateCustomTags } from '../../utils/people/customTags.ts';
import type { Contact } from '../../utils/people/records.ts';

const inSync: ContactSyncStatus = {
  fromCache: false,
  hasPendingWrites: false,
  syncedAt: '',
  error: '',
  errorCode: '',
};

export const listFailed = 'Your list of people could not be loaded. It is still saved.';

/** Live data for the People screen. Errors go to `failed`. */
export function useLivePeople(userId: string, failed: (sentence: string) => void) {
  /** Undefined until the first snapshot. */
  const [people, setPeople] = useState<Contact[]>();
  const [trash, setTrash] = useState<Contact[]>([]);
  const [customTags, setCustomTags] = useState<string[]>([]);
  const [sync, setSync] = useState(inSync);

  useEffect(() => {
    const stops = [
      subscribeToContacts(
        userId,
        setPeople,
        (error) => failed(plainError(error, { failed: listFailed })),
        setSync,
      ),
      subscribeToDeletedContacts(userId, setTrash, (error) =>
        failed(plainError(error, { failed: 'Recently deleted people could not be loaded.' })),
      ),
      subscribeToCustomTags(userId, setCustomTags, () => failed('Unable to load custom tags.')),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [userId, failed]);

  return {
    people,
    trash,
    customTags,
    sync,
    /** Reloads the list, for a manual refresh or after an error. */
    async refresh() {
      setPeople(await getContacts(userId));
      setSync({ ...inSync, syncedAt: new Date().toISOString() });
    },
    /** Updates the custom tags optimistically and saves them. */
    async saveTags(tags: string[]) {
      setCustomTags(tags);
      await updateCustomTags(userId, tags).catch((error) => {
        setCustomTags(customTags);
        throw error;
      });
    },
  };
}
