import { isValidTimeZone } from '#rules/timeZones.ts';
import { browserTimeZone } from '#rules/userTimeZone.ts';
import type { UserProfile } from './userProfile.ts';

/** What the Notifications tab edits of a user's document, with the defaults. */
export function notificationSettingsOf(profile: UserProfile, deviceZone = browserTimeZone() ?? '') {
  const { notificationPreferences: stored, timezone } = profile;
  const storedZone = stored?.timeZone || (isValidTimeZone(timezone) && timezone);
  // The choice may stand in any of three places. Updates are opt-in.
  const reEngagementOptOut =
    profile.reEngagementOptOut ??
    stored?.reEngagementOptOut ??
    profile.retentionPreferences?.reEngagementOptOut;
  return {
    emailNotifications: stored?.emailNotifications !== false,
    desktopNotifications: stored?.desktopNotifications !== false,
    timeZone: storedZone || deviceZone,
    phoneNumber: profile.phoneNumber ?? '',
    smsOptIn: profile.smsOptIn === true,
    digestOptOut: profile.digestOptOut === true,
    reEngagementOptOut: reEngagementOptOut !== false,
    seasonalOptOut: profile.seasonalOptOut === true,
    yearReviewOptOut: profile.yearReviewOptOut === true,
  };
}

export type NotificationSettings = ReturnType<typeof notificationSettingsOf>;
