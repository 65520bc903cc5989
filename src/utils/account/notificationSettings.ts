import type { UserProfile } from './userProfile.ts';

/** The settings that stand in `notificationPreferences`, with their defaults. */
const preferencesOf = ({ notificationPreferences: stored }: UserProfile) => ({
  emailNotifications: stored?.emailNotifications !== false,
  desktopNotifications: stored?.desktopNotifications !== false,
  /** Undefined until the user chooses one: reminders then follow the device's. */
  timeZone: stored?.timeZone,
});

/** Those that stand in the user's document itself. */
const choicesOf = (profile: UserProfile) => ({
  phoneNumber: profile.phoneNumber ?? '',
  smsOptIn: profile.smsOptIn === true,
  digestOptOut: profile.digestOptOut === true,
  // The choice may stand in any of three places. Updates are opt-in.
  reEngagementOptOut:
    (profile.reEngagementOptOut ??
      profile.notificationPreferences?.reEngagementOptOut ??
      profile.retentionPreferences?.reEngagementOptOut) !== false,
  seasonalOptOut: profile.seasonalOptOut === true,
  yearReviewOptOut: profile.yearReviewOptOut === true,
});

/** What the Notifications tab edits of a user's document. */
export const notificationSettingsOf = (profile: UserProfile) => ({
  ...preferencesOf(profile),
  ...choicesOf(profile),
});

export type NotificationSettings = ReturnType<typeof notificationSettingsOf>;

/** A setting's field in the user's document. */
export const settingField = (name: string) =>
  name in preferencesOf({}) ? `notificationPreferences.${name}` : name;
