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

/** What the screen shows of a user's people, kept up to date. `failed` hears what goes wrong. */
export function useLivePeople(userId: string, failed: (sentence: string) => void) {
  /** Missing until the first answer. */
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
    /** Reads the list once more, for those who don't trust it or whose list has failed. */
    async refresh() {
      setPeople(await getContacts(userId));
      setSync({ ...inSync, syncedAt: new Date().toISOString() });
    },
    /** Shows the user's own tags at once and saves them. */
    async saveTags(tags: string[]) {
      setCustomTags(tags);
      await updateCustomTags(userId, tags).catch((error) => {
        setCustomTags(customTags);
        throw error;
      });
    },
  };
}
