import { useMemo } from 'react';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { useLive } from '../../hooks/useLive.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { type Reminder, reminders } from '../../utils/people/records.ts';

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
  const { loading } = useEvents();
  const eligibility = useReminderEligibility();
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

  return {
    eligibility,
    isPending: eligibility.isPending || list === undefined,
    reminderOf: useMemo(() => byDate(list ?? []), [list]),
  };
}
