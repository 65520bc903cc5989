import { doc, onSnapshot, serverTimestamp, setDoc } from 'firebase/firestore';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { logEntries, readUser } from './engagement.ts';
import { distinct } from './selection.ts';

const tagsOf = (value: unknown): string[] => (Array.isArray(value) ? value : []);

/** Saves the user's custom tags; tags already assigned to people are not affected. */
export async function updateCustomTags(userId: string, wanted: readonly string[]) {
  const tags = distinct(wanted.map((tag) => tag.trim())).sort((a, b) => a.localeCompare(b));
  const before = tagsOf((await readUser(userId)).get('customContactTags'));
  const fields = { customContactTags: tags, updatedAt: serverTimestamp() };
  await setDoc(doc(db, 'users', userId), fields, { merge: true });
  const added = tags.filter((tag) => !before.includes(tag));
  const removed = before.filter((tag) => !tags.includes(tag));
  const type = 'retention_contact_custom_tags';
  const totalTags = tags.length;
  logEntries(
    userId,
    ...(added.length
      ? [{ type: `${type}_added`, addedTags: added, addedCount: added.length, totalTags }]
      : []),
    ...(removed.length
      ? [{ type: `${type}_removed`, removedTags: removed, removedCount: removed.length, totalTags }]
      : []),
  );
  return { success: true, tags, addedCount: added.length, removedCount: removed.length };
}

/** Subscribes to the user's custom tags. Returns an unsubscribe function. */
export const subscribeToCustomTags = (
  userId: string,
  onTags: (tags: string[]) => void,
  onError: (error: Error) => void = () => {},
) =>
  onSnapshot(
    doc(db, 'users', userId),
    (user) => onTags(tagsOf(user.get('customContactTags'))),
    (error) => {
      if (cloudError(error).code === 'permission-denied') {
        logger.warn('Custom tags are not readable yet; continuing with no saved custom tags.');
        return onTags([]);
      }
      logger.error('Error in custom tags subscription:', error);
      onError(error);
    },
  );
