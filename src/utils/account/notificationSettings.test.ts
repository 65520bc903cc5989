import { expect, test } from 'vitest';
import { notificationSettingsOf } from './notificationSettings.ts';
import type { UserProfile } from './userProfile.ts';

test.each<[UserProfile, boolean]>([
  [{}, true],
  [{ retentionPreferences: { reEngagementOptOut: false } }, false],
  [{ notificationPreferences: { reEngagementOptOut: false } }, false],
  [{ reEngagementOptOut: true, notificationPreferences: { reEngagementOptOut: false } }, true],
])('%j is opted out of updates: %s', (profile, optedOut) => {
  expect(notificationSettingsOf(profile).reEngagementOptOut).toBe(optedOut);
});

test.each<[UserProfile, string]>([
  [{}, 'Europe/Oslo'],
  [{ timezone: 'Mars/Olympus' }, 'Europe/Oslo'],
  [{ timezone: 'Asia/Tokyo', notificationPreferences: { timeZone: '' } }, 'Asia/Tokyo'],
  [{ timezone: 'Asia/Tokyo', notificationPreferences: { timeZone: 'Asia/Dubai' } }, 'Asia/Dubai'],
])('%j selects the time zone %s', (profile, zone) => {
  expect(notificationSettingsOf(profile, 'Europe/Oslo').timeZone).toBe(zone);
});
