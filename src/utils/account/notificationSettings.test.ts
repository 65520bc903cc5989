/*
 * Checks which stored field decides the opt-out of updates, and that `settingField` names the same
 * place that `notificationSettingsOf` reads.
 */
import { expect, test } from 'vitest';
import { notificationSettingsOf, settingField } from './notificationSettings.ts';
import type { UserProfile } from './userProfile.ts';

test.each<[UserProfile, boolean]>([
  [{}, true],
  [{ retentionPreferences: { reEngagementOptOut: false } }, false],
  [{ notificationPreferences: { reEngagementOptOut: false } }, false],
  [{ reEngagementOptOut: true, notificationPreferences: { reEngagementOptOut: false } }, true],
])('%j is opted out of updates: %s', (profile, optedOut) => {
  expect(notificationSettingsOf(profile).reEngagementOptOut).toBe(optedOut);
});

test('every setting is read where it is saved', () => {
  const defaults = notificationSettingsOf({});
  for (const [name, value] of Object.entries(defaults)) {
    // Differs from the default in every case, so a setting read from the wrong place fails the
    // comparison.
    const chosen = typeof value === 'boolean' ? !value : 'chosen';
    // `digestOptOut` has no dot, so `preference` is undefined and the value goes to the top level;
    // `notificationPreferences.timeZone` is nested.
    const [field = '', preference] = settingField(name).split('.');
    const profile = { [field]: preference ? { [preference]: chosen } : chosen };
    expect(notificationSettingsOf(profile)).toEqual({ ...defaults, [name]: chosen });
  }
});
