import { doc, getDocFromServer } from 'firebase/firestore';
import { timeZoneSyncPatch } from '#rules/userTimeZone.ts';
import { answerInTime } from '../cloud/answerInTime.ts';
import { db } from '../cloud/cloudClient.ts';
import { commitNow } from '../cloud/commitNow.ts';
import { editedFields } from '../edits.ts';
import {
  type NotificationSettings,
  notificationSettingsOf,
  settingField,
} from './notificationSettings.ts';
import type { UserProfile } from './userProfile.ts';

/** Bypasses the cache, which may hold a partial copy. */
export async function loadAccountSettings(uid: string): Promise<UserProfile> {
  return (await answerInTime(getDocFromServer(doc(db, 'users', uid)))).data() ?? {};
}

/** Saves the settings that were changed, given the stored profile. */
export function saveNotificationSettings(
  uid: string,
  profile: UserProfile,
  settings: NotificationSettings,
) {
  const stored = { ...profile, ...profile.notificationPreferences };
  const edited = editedFields(stored, notificationSettingsOf(profile), settings);
  const fields = Object.entries(edited).map(([name, value]) => [settingField(name), value]);
  // Without a choice, reminders follow the device's time zone.
  const timezone = 'timeZone' in edited && timeZoneSyncPatch({ notificationPreferences: edited });
  return commitNow((changes) =>
    changes.update(doc(db, 'users', uid), { ...Object.fromEntries(fields), ...timezone }),
  );
}
