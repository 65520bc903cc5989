import {
  DESKTOP_RECURRENCE_PATTERN,
  type DesktopOccasion,
  MAC_REMINDER_HOUR,
  MAX_DESKTOP_DATES,
  MAX_REMINDER_DAYS,
  type MacReminderSnapshot,
  type ReadProvenance,
} from '#rules/mac/records.ts';
import { hasReadyMessage } from '#rules/messages/readyMessage.ts';
import { readyPersonName, savedName } from '#rules/messages/readyOccasion.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { occasionInTitle } from '#rules/occasionWords.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { canonicalEventDate } from '#rules/savedDay.ts';
import { isEntityId } from '#rules/textForms.ts';
import { browserTimeZone, userReminderTimeZone } from '#rules/userTimeZone.ts';
import type { UserProfile } from '../account/userProfile.ts';
import type { SavedEvent } from '../people/records.ts';

const DESKTOP_RECURRENCE_ALIASES = new Map([
  ['annual', 'yearly'],
  ['annually', 'yearly'],
  ['year', 'yearly'],
  ['once', 'one-time'],
  ['onetime', 'one-time'],
]);

const YEARLY_OCCASION_KEYS = ['birthday', 'anniversary', 'workAnniversary'];

/** The title names a loss, or an occasion that isn't listed, better than "Ann · Sympathy" does. */
function desktopOccasionName(event: SavedEvent): string {
  const title = event.name || event.title;
  const saysAll = title && ['sympathy', 'other'].includes(occasionInTitle(title) ?? '');
  const name = (saysAll && title) || event.contactName || event.recipientName || title;
  return (name || 'Occasion').slice(0, 120);
}

/** Empty when the name says it already, as in "Ann's birthday". */
function desktopOccasionLabel(event: SavedEvent): string {
  const label = (occasionDisplay(event).label ?? '').slice(0, 70);
  return desktopOccasionName(event).toLowerCase().includes(label.toLowerCase()) ? '' : label;
}

const compactEventType = (event: SavedEvent) =>
  (event.eventType || event.type || '').toLowerCase().replace(/[\s_-]/g, '');

function desktopRecurrence(event: SavedEvent): string {
  const stored = (event.recurrence ?? '').trim().toLowerCase();
  const recurrence = DESKTOP_RECURRENCE_ALIASES.get(stored) ?? stored;
  if (DESKTOP_RECURRENCE_PATTERN.test(recurrence)) return recurrence;
  return YEARLY_OCCASION_KEYS.includes(occasionDisplay(event).key) ? 'yearly' : 'one-time';
}

/** The date's reminder days and the day itself. An empty list stays empty: reminders are off. */
function macReminderDays({ reminderDays }: SavedEvent): number[] {
  if (Array.isArray(reminderDays) && reminderDays.length === 0) return [];
  const days = normalizeEventReminderDays(reminderDays);
  return [...new Set([0, ...(days?.length ? days : [1])])].slice(0, MAX_REMINDER_DAYS);
}

/** The dates that the main process would accept, each with its date key. */
const usableDates = (events: SavedEvent[]) =>
  events
    .flatMap((event) => {
      const date = canonicalEventDate(event)?.slice(0, 10);
      return date && isEntityId(event.id) ? { event, date } : [];
    })
    .slice(0, MAX_DESKTOP_DATES);

export const toDesktopOccasions = (events: SavedEvent[]): DesktopOccasion[] =>
  usableDates(events).map(({ event, date }) => ({
    id: event.id,
    name: desktopOccasionName(event),
    label: desktopOccasionLabel(event),
    date,
    recurrence: desktopRecurrence(event),
  }));

export function buildMacReminderPayload(
  accountId: string,
  events: SavedEvent[],
  profile: UserProfile | null,
): Pick<MacReminderSnapshot, 'accountId' | 'timeZone' | 'hour' | 'events'> {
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
      recurrence: desktopRecurrence(event),
      reminderDays: macReminderDays(event),
      eventType: compactEventType(event),
      contactName: desktopOccasionName(event),
      occasionLabel: desktopOccasionLabel(event),
      personName: savedName(event) || readyPersonName(event),
      messageReady: hasReadyMessage(event),
    })),
  };
}

export const confirmedReadProvenance = (accountId: string, generation: number): ReadProvenance => ({
  accountId,
  generation,
  status: 'ready',
  fromCache: false,
  hasPendingWrites: false,
  serverConfirmed: true,
});
