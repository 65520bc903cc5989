/*
 * Joins the user's notification settings from the live profile with the functions that act on
 * them, and also runs the hourly reminder check. Both hooks read the profile through
 * useUserProfile, so a changed setting reaches them with the next snapshot.
 */
import { useEffect, useMemo } from 'react';
import { logger } from '../../utils/browser/logger.ts';
import {
  checkAndNotifyReminders,
  type NotificationPreferences,
  showTestNotification,
} from '../../utils/notifications/browserReminders.ts';
import {
  connectSlack,
  disconnectSlack,
  handleSlackCallback,
  testSlackNotification,
} from '../../utils/notifications/slack.ts';
import { useUserProfile } from './UserProfileProvider.tsx';

/**
 * Applies as a whole when the profile has no saved preferences; it doesn't fill gaps in a saved
 * set.
 */
const usualPreferences: NotificationPreferences = {
  emailNotifications: true,
  pushNotifications: true,
  desktopNotifications: true,
  reminderTiming: '1',
};

/** The user's live notification preferences, and the Slack operations. @public For the settings. */
export function useNotifications() {
  const { userData, loading } = useUserProfile();
  // A null slackIntegration means that Slack isn't set up only once slackLoaded is true; before
  // that, the profile may still be on its way. The test notification is held back only by an
  // explicit false, so a missing setting counts as on.
  return {
    notificationPrefs: userData?.notificationPreferences ?? usualPreferences,
    slackIntegration: userData?.slackIntegration ?? null,
    slackLoaded: !loading,
    /** Returns whether a notification was shown. */
    sendTestNotification: () =>
      userData?.notificationPreferences?.pushNotifications !== false && showTestNotification(),
    connectSlack,
    handleSlackCallback,
    testSlackNotification,
    disconnectSlack,
  };
}

const hour = 3_600_000;

/**
 * Shows browser notifications for due reminders, on load and hourly while the workspace is open.
 */
export function useBrowserReminders() {
  const { user, userData, loading } = useUserProfile();
  const { pushNotifications, reminderTiming, timeZone } = userData?.notificationPreferences ?? {};
  // Keeps its identity while these values stay equal; otherwise each new snapshot would run the
  // effect again and check at once.
  const preferences = useMemo(
    () => ({ pushNotifications, reminderTiming, timeZone: timeZone ?? userData?.timeZone }),
    [pushNotifications, reminderTiming, timeZone, userData?.timeZone],
  );
  // Without a uid the effect does nothing, which holds off the first check until the preferences
  // are there.
  const uid = loading ? undefined : user?.uid;

  useEffect(() => {
    if (!uid) return;
    const check = () =>
      checkAndNotifyReminders(uid, preferences).catch((error) =>
        logger.error('Reminders could not be checked:', error),
      );
    check();
    const timer = setInterval(check, hour);
    return () => clearInterval(timer);
  }, [uid, preferences]);
}
