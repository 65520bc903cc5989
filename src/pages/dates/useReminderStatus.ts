import { useEffect, useMemo, useState } from 'react';
import { useUserProfile } from '../../components/account/UserProfileProvider.tsx';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { useLive } from '../../hooks/useLive.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import { loadReminderDeliveryPaused } from '../../utils/notifications/reminderDelivery.ts';
import { type Reminder, reminders } from '../../utils/people/records.ts';
import type { ReminderEligibility } from './reminderStatus.ts';

/** Indexes reminders by date; if a date has several, a sent one wins. */
function byDate(list: readonly Reminder[]) {
  const found = new Map<string, Reminder>();
  for (const reminder of list) {
    const id = reminder.eventId || reminder.reminderId;
    const known = id && found.get(id);
    if (id && (!known || (reminder.reminderSent && !known.reminderSent))) found.set(id, reminder);
  }
  return found;
}

/** The data that date cards need to show their reminder status. */
export function useReminderStatus() {
  const { currentUser } = useAuth();
  const { user } = useUserProfile();
  const { loading } = useEvents();
  const [paused, setPaused] = useState<boolean>();
  // Starts after the dates have loaded: thousands of them appear sooner that way.
  const { data: list } = useLive<readonly Reminder[]>(
    loading ? undefined : currentUser?.uid,
    (uid, onData) =>
      reminders.follow(
        uid,
        (own) => onData(own.list),
        () => onData([]),
      ),
  );

  useEffect(() => {
    loadReminderDeliveryPaused().then(setPaused);
  }, []);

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
