import { userReminderTimeZone } from '#rules/timeZones.ts';
import type { Documents } from './documents/documents.ts';
import { isRecord } from './documents/plain.ts';

/** How a user wants their mails. */
export function mailWishesOf(documents: Documents, uid: string) {
  const { timezone, notificationPreferences } = documents.get(`users/${uid}`) ?? {};
  const preferences = isRecord(notificationPreferences) ? notificationPreferences : {};
  return {
    timeZone: userReminderTimeZone({ timezone, notificationPreferences: preferences }),
    wantsReminders: preferences.emailNotifications !== false,
  };
}
