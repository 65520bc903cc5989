import { isValidTimeZone } from './timeZones.ts';

const DEFAULT_REMINDER_TIME_ZONE = 'America/Los_Angeles';

export function browserTimeZone(): string | null {
  const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  return isValidTimeZone(zone) ? zone : null;
}

type ZonePreferences = { timeZone?: unknown; timezone?: unknown };
type ZoneProfile = { timezone?: unknown; notificationPreferences?: ZonePreferences | null };

/** The zone in which a user's reminders are sent. */
export function userReminderTimeZone(profile?: ZoneProfile | null): string {
  const zones = [profile?.timezone, profile?.notificationPreferences?.timeZone];
  return zones.find(isValidTimeZone) ?? DEFAULT_REMINDER_TIME_ZONE;
}

/** The profile update that sets its time zone to the chosen one, else the browser's. */
export function timeZoneSyncPatch(
  profile?: ZoneProfile | null,
  fallback: unknown = browserTimeZone(),
): { timezone: string } | null {
  const zones = [profile?.notificationPreferences?.timeZone, fallback];
  const timezone = zones.find(isValidTimeZone);
  return timezone && timezone !== profile?.timezone ? { timezone } : null;
}

/** The zone of the reminders that the browser itself shows. */
export function notificationTimeZone(preferences?: ZonePreferences | null): string | undefined {
  const chosen = preferences?.timeZone || preferences?.timezone;
  return isValidTimeZone(chosen) ? chosen : (browserTimeZone() ?? undefined);
}
