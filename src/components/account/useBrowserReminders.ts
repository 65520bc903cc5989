/*
 * Checks for due reminders once the profile has loaded, then every hour until the component
 * unmounts or the user changes.
 */
import { useEffect, useMemo } from 'react';
import { HOUR } from '#rules/civilDate.ts';
import { logger } from '../../utils/browser/logger.ts';
import { checkAndNotifyReminders } from '../../utils/notifications/browserReminders.ts';
import { useUserProfile } from './UserProfileProvider.tsx';

/**
 * Shows browser notifications for due reminders, on load and hourly while the workspace is open.
 */
export function useBrowserReminders() {
  const { user, userData, loading } = useUserProfile();
  const { pushNotifications, reminderTiming, timeZone } = userData?.notificationPreferences ?? {};
  // Depends on the single values, so a profile snapshot that changes something else keeps the same
  // object and doesn't restart the timer with an extra check.
  const preferences = useMemo(
    () => ({ pushNotifications, reminderTiming, timeZone: timeZone ?? userData?.timeZone }),
    [pushNotifications, reminderTiming, timeZone, userData?.timeZone],
  );
  // Stays undefined while the profile loads, so that no check runs before the user's preferences
  // are known.
  const uid = loading ? undefined : user?.uid;

  useEffect(() => {
    if (!uid) return;
    const check = () =>
      checkAndNotifyReminders(uid, preferences).catch((error) =>
        logger.error('Reminders could not be checked:', error),
      );
    check();
    const timer = setInterval(check, HOUR);
    return () => clearInterval(timer);
  }, [uid, preferences]);
}
