import { oneSpaced } from '#rules/textForms.ts';
import { isRecord } from '#rules/untrusted.ts';
import { userReminderTimeZone } from '#rules/userTimeZone.ts';
import type { Documents } from './documents/documents.ts';
import type { Services } from './services.ts';

/** A user's time zone and whether they want reminder e-mails. */
export function mailWishesOf(documents: Documents, uid: string) {
  const { timezone, notificationPreferences } = documents.get(`users/${uid}`) ?? {};
  const preferences = isRecord(notificationPreferences) ? notificationPreferences : {};
  return {
    timeZone: userReminderTimeZone({ timezone, notificationPreferences: preferences }),
    wantsReminders: preferences.emailNotifications !== false,
  };
}

/** The user's name; empty if they gave none. */
export const nameOf = ({ accounts, documents }: Services, uid: string): string =>
  oneSpaced(accounts.get(uid)?.name || documents.get(`users/${uid}`)?.name).slice(0, 100);
