/*
 * Turns saved dates into the records that the Mac app accepts, as a short list of occasions or as
 * the full reminder payload. Both go through `usableDates`, which drops dates without a usable id
 * or day, renames the rest for their next occurrence and caps their number. The name, label and
 * recurrence helpers then work on the renamed event, so both outputs describe a date alike.
 */
import type { SavedEvent } from '#rules/dateData.ts';
import { effectiveRecurrence, normalizeRecurrence } from '#rules/eventRecurrence.ts';
import {
  type DesktopOccasion,
  MAC_REMINDER_HOUR,
  MAX_DESKTOP_DATES,
  MAX_REMINDER_DAYS,
  type MacReminderPayload,
  type ReadProvenance,
} from '#rules/mac/records.ts';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { ownerName, readyPersonName } from '#rules/messages/readyOccasion.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { canonicalEventDate } from '#rules/savedDay.ts';
import { isEntityId } from '#rules/textForms.ts';
import { browserTimeZone, userReminderTimeZone } from '#rules/userTimeZone.ts';
import type { UserProfile } from '../account/userProfile.ts';

/** A day of loss keeps its title, since its person may be the one who died. */
function desktopOccasionName(event: SavedEvent): string {
  // When `readyPersonName` finds nobody, the contact is passed over and the title is used: "Dad's
  // death anniversary" is sent instead of "Dad".
  const person = readyPersonName(event) && (event.contactName || event.recipientName);
  return (person || event.name || event.title || 'Occasion').slice(0, 120);
}

/** Empty when the name says it already, as in "Ann's birthday". */
function desktopOccasionLabel(event: SavedEvent): string {
  const label = (occasionDisplay(event).label ?? '').slice(0, 70);
  // The comparison uses the shortened name that is sent, ignoring case. A missing label ends up
  // empty as well, since every string includes the empty one.
  return desktopOccasionName(event).toLowerCase().includes(label.toLowerCase()) ? '' : label;
}

const compactEventType = (event: SavedEvent) =>
  (event.eventType || event.type || '').toLowerCase().replace(/[\s_-]/g, '');

/**
 * The event's type counts too: a birthday stored as one-time is sent as yearly. What can't be
 * normalized is sent as one-time.
 */
const recurrenceOf = (event: SavedEvent) =>
  normalizeRecurrence(effectiveRecurrence(event)) ?? 'one-time';

/** The date's reminder days and the day itself. An empty list stays empty: reminders are off. */
function macReminderDays({ reminderDays }: SavedEvent): number[] {
  // This has to come before normalizing, because below an empty result means the default of one
  // day before.
  if (Array.isArray(reminderDays) && reminderDays.length === 0) return [];
  const days = normalizeEventReminderDays(reminderDays);
  // Day 0 goes first so that the limit can't cut it off, and the set removes a second 0 or other
  // repeats.
  return [...new Set([0, ...(days?.length ? days : [1])])].slice(0, MAX_REMINDER_DAYS);
}

/** The dates that the main process would accept, as they are called next, each with its date key. */
const usableDates = (events: SavedEvent[]) =>
  events
    .flatMap((event) => {
      const date = canonicalEventDate(event)?.slice(0, 10);
      // A title that counts years fits only one occurrence, so "Mom's 60th" becomes "Mom's
      // birthday" when the next one is another.
      const called = inYearOf(event, nextEventDateKey(event) ?? '');
      // Dropping happens before the cap, so unusable dates take no places from usable ones.
      return date && isEntityId(event.id) ? { event: called, date } : [];
    })
    .slice(0, MAX_DESKTOP_DATES);

export const toDesktopOccasions = (events: SavedEvent[]): DesktopOccasion[] =>
  usableDates(events).map(({ event, date }) => ({
    id: event.id,
    name: desktopOccasionName(event),
    label: desktopOccasionLabel(event),
    date,
    recurrence: recurrenceOf(event),
  }));

export function buildMacReminderPayload(
  accountId: string,
  events: SavedEvent[],
  profile: UserProfile | null,
): MacReminderPayload {
  // Stops before any event is read; the account id is also written into each event as its
  // `userId`, whatever the saved event holds.
  if (!isEntityId(accountId)) throw new Error('Log in again to turn on Mac reminders.');
  return {
    accountId,
    // Notifications follow the Mac's own clock, unlike reminder e-mails.
    timeZone: browserTimeZone() ?? userReminderTimeZone(profile),
    hour: MAC_REMINDER_HOUR,
    events: usableDates(events).map(({ event, date }) => ({
      id: event.id,
      userId: accountId,
      date,
      rawDate: date,
      recurrence: recurrenceOf(event),
      reminderDays: macReminderDays(event),
      eventType: compactEventType(event),
      contactName: desktopOccasionName(event),
      occasionLabel: desktopOccasionLabel(event),
      personName: ownerName(event),
      messageReady: occurrenceMessage(event, { wanted: nextEventDateKey(event) }).state === 'ready',
    })),
  };
}

/**
 * The flags are constants and nothing is checked here: the caller vouches that its list is the
 * server's, without pending writes. `macReminderClient` raises `generation` by one for each sync.
 */
export const confirmedReadProvenance = (accountId: string, generation: number): ReadProvenance => ({
  accountId,
  generation,
  status: 'ready',
  fromCache: false,
  hasPendingWrites: false,
  serverConfirmed: true,
});
