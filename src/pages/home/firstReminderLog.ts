/*
 * Turns the progress of a first reminder form into analytics calls on the given record function.
 * Each log starts its own clock when it is created and remembers which steps it has reported, so
 * typing may call it on every change while a step is sent once. Saves and failures are not limited
 * that way and are recorded at each call.
 */
import type { Visit } from './visit.ts';

export type RecordAction = (name: string, details?: Record<string, unknown>) => void;

type Typed = { name: string; eventDate: string };
type Saved = { id: string; eventType: string; email: string; reminderDays: number[] };

/**
 * In seconds, and inclusive. Elapsed time is rounded first, so 60.4 seconds count as 60 and still
 * keep the promise, while 60.5 become 61 and do not.
 */
const promised = 60;

/** Analytics for the first reminder: how far users get, and whether it takes under a minute. */
export function createFirstReminderLog(record: RecordAction, { source, origin }: Visit) {
  const begun = Date.now();
  const reached = new Set<string>();
  const elapsedSeconds = () => Math.round((Date.now() - begun) / 1000);

  function once(step: string, name: string, details: Record<string, unknown>) {
    if (!reached.has(step)) record(name, { source, ...details });
    reached.add(step);
  }
  // The state is part of the step's identity, so each state is sent at most once per log.
  const fieldState = (state: string) =>
    once(state, 'first_reminder_field_state', { fieldState: state });

  return {
    viewed() {
      const promise = 'save_one_reminder_under_60_seconds';
      const counts = { contactCount: 0, eventCount: 0 };
      once('viewed', 'first_reminder_path_viewed', { ...origin, ...counts, promise });
    },
    typed({ name, eventDate }: Typed) {
      if (name) fieldState('name_entered');
      if (eventDate) fieldState('date_entered');
      if (!name || !eventDate) return;
      const readyWithinSixtySeconds = elapsedSeconds() <= promised;
      const time = { elapsedSeconds: elapsedSeconds(), readyWithinSixtySeconds };
      once('ready', 'first_reminder_form_ready', { ...origin, ...time });
    },
    left({ name, eventDate }: Typed) {
      // True when exactly one field is filled; an empty form or a complete one is not reported as
      // left.
      if (Boolean(name) !== Boolean(eventDate)) fieldState('left_before_ready');
    },
    saved({ id, eventType, email, reminderDays }: Saved) {
      const outcome = 'first_reminder_armed';
      const completedWithinSixtySeconds = elapsedSeconds() <= promised;
      const result = { source, ...origin, outcome, completedWithinSixtySeconds };
      const person = { contactId: id, eventType, reminderDays, hasEmail: Boolean(email) };
      const time = { elapsedSeconds: elapsedSeconds() };
      record('first_reminder_path_completed', { ...result, ...person, ...time });
      record('first_reminder_completed', result);
    },
    failed() {
      const details = { elapsedSeconds: elapsedSeconds(), failureStage: 'contact_persistence' };
      record('first_reminder_save_failed', { source, ...origin, ...details });
    },
  };
}

export type FirstReminderLog = ReturnType<typeof createFirstReminderLog>;
