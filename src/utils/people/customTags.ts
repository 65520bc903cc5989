/*
 * Keeps the user's custom tags as one array on their user document. A change is sent as a single
 * added or removed tag and logged in the background; the subscription passes on the whole list,
 * sorted, with each snapshot.
 */
import {
  arrayRemove,
  arrayUnion,
  type DocumentSnapshot,
  doc,
  onSnapshot,
  serverTimestamp,
  setDoc,
} from 'firebase/firestore';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { keepListening } from '../cloud/keepListening.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import { inBackground, readUser, saveEntries } from './engagement.ts';

const tagsOf = (user: DocumentSnapshot): string[] => {
  // A user without the field, or with something else in it, has no tags.
  const tags = user.get('customContactTags');
  return Array.isArray(tags) ? tags.toSorted((a, b) => a.localeCompare(b)) : [];
};

/** Adds or removes one of the user's custom tags; people who have it are not affected. */
async function changeCustomTags(userId: string, change: 'added' | 'removed', tag: string) {
  // Changes one element on the server, so tags added on two devices at once both stay, and adding
  // a tag twice stores it once.
  const customContactTags = change === 'added' ? arrayUnion(tag) : arrayRemove(tag);
  const fields = { customContactTags, updatedAt: serverTimestamp() };
  await untilSent(setDoc(doc(db, 'users', userId), fields, { merge: true }));
  inBackground(async () => {
    const totalTags = tagsOf(await readUser(userId)).length;
    const type = `retention_contact_custom_tags_${change}`;
    // For a tag 'VIP' that is added: `addedTags: ['VIP']`, `addedCount: 1`, and the total with it
    // included.
    await saveEntries(userId, [
      { type, [`${change}Tags`]: [tag], [`${change}Count`]: 1, totalTags },
    ]);
  });
}

export const addCustomTag = (userId: string, tag: string) => changeCustomTags(userId, 'added', tag);
export const removeCustomTag = (userId: string, tag: string) =>
  changeCustomTags(userId, 'removed', tag);

/** Subscribes to the user's custom tags. Returns an unsubscribe function. */
export const subscribeToCustomTags = (
  userId: string,
  onTags: (tags: string[]) => void,
  onError: (error: Error) => void = () => {},
) =>
  keepListening((again) =>
    onSnapshot(
      doc(db, 'users', userId),
      (user) => onTags(tagsOf(user)),
      (error) => {
        // Firestore ends a listener after an error, so a new attempt is asked for whichever error
        // it was.
        again();
        if (cloudError(error).code === 'permission-denied') {
          logger.warn('Custom tags are not readable yet; continuing with no saved custom tags.');
          return onTags([]);
        }
        logger.error('Error in custom tags subscription:', error);
        onError(error);
      },
    ),
  );
