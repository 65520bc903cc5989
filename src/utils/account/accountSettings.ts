import { doc, getDocFromServer } from 'firebase/firestore';
import { isValidTimeZone } from '#rules/timeZones.ts';
import { db } from '../cloud/cloudClient.ts';
import { commitNow } from '../cloud/commitNow.ts';
import type { NotificationSettings } from './notificationSettings.ts';
import type { UserProfile } from './userProfile.ts';

/** Bypasses the cache: saving on top of a partial copy would overwrite the real settings. */
export async function loadAccountSettings(uid: string): Promise<UserProfile> {
  return (await getDocFromServer(doc(db, 'users', uid))).data() ?? {};
}

export function saveNotificationSettings(uid: string, settings: NotificationSettings) {
  const { timeZone } = settings.notificationPreferences;
  const fields = { ...settings, ...(isValidTimeZone(timeZone) && { timezone: timeZone }) };
  return commitNow((changes) => changes.update(doc(db, 'users', uid), fields));
}
