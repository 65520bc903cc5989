import { isValidTimeZone } from '#rules/timeZones.ts';
import { browserTimeZone } from '#rules/userTimeZone.ts';
import type { UserProfile } from './userProfile.ts';

/** The fields of a user's document that the Notifications tab edits, with their defaults. */
export function notificationSettingsOf(profile: UserProfile, deviceZone = browserTimeZone() ?? '') {
  const { notificationPreferences: stored, timezone } = profile;
  const storedZone = stored?.timeZone || (isValidTimeZone(timezone) && timezone);
  // The choice may stand in any of three places. Updates are opt-in.
  const reEngagementOptOut =
    profile.reEngagementOptOut ??
    stored?.reEngagementOptOut ??
    profile.retentionPreferences?.reEngagementOptOut;
  return {
    notificationPreferences: {
      emailNotifications: stored?.emailNotifications !== false,
      pushNotifications: stored?.pushNotifications !== false,
      desktopNotifications: stored?.desktopNotifications !== false,
      slackNotifications: Boolean(stored) && stored?.slackNotifications !== false,
      reminderTiming: '1',
      timeZone: storedZone || deviceZone,
    },
    phoneNumber: profile.phoneNumber ?? '',
    smsOptIn: profile.smsOptIn === true,
    digestOptOut: profile.digestOptOut === true,
    reEngagementOptOut: reEngagementOptOut !== false,
    seasonalOptOut: profile.seasonalOptOut === true,
    yearReviewOptOut: profile.yearReviewOptOut === true,
  };
}

export type NotificationSettings = ReturnType<typeof notificationSettingsOf>;
