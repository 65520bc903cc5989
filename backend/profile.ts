import { userReminderTimeZone } from '#rules/timeZones.ts';
import type { Documents } from './documents/documents.ts';
import { isRecord } from './documents/plain.ts';

/** A user's time zone and whether they want reminder e-mails. */
export function mailWishesOf(documents: Documents, uid: string) {
  const { timezone, notificationPreferences } = documents.get(`users/${uid}`) ?? {};
  const preferences = isRecord(notificationPreferences) ? notificationPreferences : {};
  return {
    timeZone: userReminderTimeZone({ timezone, notificationPreferences: preferences }),
    wantsReminders: preferences.emailNotifications !== false,
  };
}
