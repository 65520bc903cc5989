import { useEffect, useMemo, useState } from 'react';
import { useUserProfile } from '../../components/account/UserProfileProvider.tsx';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import { loadReminderDeliveryPaused } from '../../utils/notifications/reminderDelivery.ts';
import { type Reminder, reminders } from '../../utils/people/records.ts';
import type { ReminderEligibility } from './reminderStatus.ts';

/** Finds a date's reminder; of several the one that was sent says most. */
function byDate(list: readonly Reminder[]) {
  const found = new Map<string, Reminder>();
  for (const reminder of list) {
    const id = reminder.eventId || reminder.reminderId;
    const known = id && found.get(id);
    if (id && (!known || (reminder.reminderSent && !known.reminderSent))) found.set(id, reminder);
  }
  return found;
}

/** What the page's dates say of their reminder mails. */
export function useReminderStatus() {
  const { currentUser } = useAuth();
  const { user } = useUserProfile();
  const { loading } = useEvents();
  const uid = currentUser?.uid;
  const [paused, setPaused] = useState<boolean>();
  const [list, setList] = useState<readonly Reminder[]>();

  useEffect(() => {
    loadReminderDeliveryPaused().then(setPaused);
  }, []);
  useEffect(() => {
    // Thousands of dates are there sooner when their reminders don't come with them.
    if (!uid || loading) return;
    return reminders.follow(
      uid,
      (own) => setList(own.list),
      () => setList([]),
    );
  }, [uid, loading]);

  const isKnown = paused !== undefined && list !== undefined;
  const eligibility: ReminderEligibility = {
    needsVerification: needsEmailVerification(currentUser),
    emailNotificationsEnabled: user?.notificationPreferences?.emailNotifications !== false,
    globalReminderDeliveryPaused: !isKnown || paused,
  };
  return {
    eligibility,
    eligibilityPending: !isKnown,
    reminderOf: useMemo(() => byDate(list ?? []), [list]),
  };
}
