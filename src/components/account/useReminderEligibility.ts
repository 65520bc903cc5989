/*
 * Gathers what decides whether reminder e-mails reach the user: a verified address, the user's own
 * setting, and whether the backend has paused delivery for everyone. The first two come from the
 * account and profile hooks, the last from a request made after mounting.
 */
import { useEffect, useState } from 'react';
import { useOnline } from '../../hooks/useOnline.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import {
  lastReminderDeliveryPaused,
  loadReminderDeliveryPaused,
} from '../../utils/notifications/reminderDelivery.ts';
import type { ReminderEligibility } from '../../utils/notifications/reminderPromise.ts';
import { useUserProfile } from './UserProfileProvider.tsx';

/** Whether the user gets reminder e-mails. Delivery counts as running until the backend has answered once. */
export function useReminderEligibility(): ReminderEligibility & { isPending: boolean } {
  const { currentUser } = useAuth();
  const { user } = useUserProfile();
  const online = useOnline();
  // Starts from the last known answer, and undefined means that there is none yet, which isPending
  // reports.
  const [paused, setPaused] = useState(lastReminderDeliveryPaused);
  const uid = currentUser?.uid;

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again on reconnecting
  useEffect(() => {
    if (uid) loadReminderDeliveryPaused().then(setPaused);
  }, [uid, online]);

  // Only an explicit false turns e-mails off, so a missing setting or a profile that is still
  // loading counts as on.
  return {
    needsVerification: needsEmailVerification(currentUser),
    emailNotificationsEnabled: user?.notificationPreferences?.emailNotifications !== false,
    globalReminderDeliveryPaused: paused === true,
    isPending: paused === undefined,
  };
}
