/*
 * Turns a schedule of dates into at most 64 notifications, each with an instant, an ID and a text.
 * Coming reminder days become instants in the schedule's zone, those too soon or too far ahead are
 * left out, and the nearest of all dates are kept and worded. The text is fixed at planning;
 * `lateText` adapts it if the reminder appears late, which works only while both use the same
 * phrase for a number of days.
 */
import { addDays, type DateKey, HOUR, keyOfParts, todayKey } from '#rules/civilDate.ts';
import { comingReminders } from '#rules/comingReminders.ts';
import type { DateWording, MacSchedule, OccurrenceBinding } from '#rules/mac/records.ts';
import { capitalized } from '#rules/occasionDisplay.ts';
import { reminderHeadline } from '#rules/reminderSubject.ts';
import { oneSpaced } from '#rules/textForms.ts';
import { clockInZone, momentInZone } from '#rules/timeZones.ts';
import { sha256 } from './reminderActivation.ts';

export const MAX_ENTRIES = 64;
/** A reminder that is due this soon is not planned any more. */
export const MIN_LEAD = 1000;
const horizonDays = 800;

type Reminder = OccurrenceBinding & { id: string; accountId: string; eventId: string };

/** One notification. */
export type MacReminderEntry = Reminder & { title: string; body: string };

/** The instant at which a zone's clocks show the hour on that day; null if they skip it. */
export function localInstant(day: DateKey, hour: number, timeZone: string): number | null {
  // The day key parses as midnight UTC, so the sum is a wall-clock reading that still needs its
  // zone: 09:00 on 2027-03-14 in New York becomes 13:00 UTC.
  const instant = momentInZone(Date.parse(day) + hour * HOUR, timeZone);
  const shown = clockInZone(instant, timeZone);
  // Reading the clock back exposes skipped times: no instant shows 02:00 in New York on that day,
  // so the comparison fails.
  return keyOfParts(shown) === day && shown.hour === hour && shown.minute === 0 ? instant : null;
}

/** Deterministic, so that queuing a reminder again replaces it. */
export function reminderId(reminder: Omit<Reminder, 'id'>): string {
  const { accountId, eventId, occurrence, offset, timeZone, hour } = reminder;
  // The order of the array is part of the hash. Wording and recurrence are left out, so a reminder
  // with new text keeps its ID, while a new hour or zone changes it.
  return `tivalune.v1.${sha256([accountId, eventId, occurrence, offset, timeZone, hour])}`;
}

function readyTitle(event: DateWording, offset: number): string {
  const clean = (text: string | undefined, length: number) => oneSpaced(text).slice(0, length);
  const title = clean(event.contactName, 120);
  const occasion = clean(event.occasionLabel, 70) || clean(event.eventType, 70);
  const contactName = clean(event.personName ?? title, 120);
  return reminderHeadline(
    { title, contactName, eventType: occasion, occasionLabel: occasion },
    offset,
  );
}

const whenText = (offset: number) => ['today', 'tomorrow'][offset] ?? `in ${offset} days`;

function notificationText(event: DateWording, offset: number) {
  if (event.messageReady) {
    return {
      title: readyTitle(event, offset).slice(0, 200),
      body: `Your message is ready to review${offset <= 1 ? ' and send' : ''}.`,
    };
  }
  const name = (event.contactName || 'Your occasion').slice(0, 120);
  // Only a missing label falls back to the event type; with an empty one the title is the name
  // alone.
  const type = (event.occasionLabel ?? (event.eventType || 'Occasion')).slice(0, 70);
  return {
    title: type ? `${name} · ${type}` : name,
    body: `${capitalized(whenText(offset))}. Open Tivalune to see your dates.`,
  };
}

/** The text of a reminder that appears late, when its "tomorrow" may have become "today". */
export function lateText({ title, body, offset }: MacReminderEntry, daysLeft: number) {
  const [planned, actual] = [whenText(offset), whenText(daysLeft)];
  // The anchors limit the change to the phrase itself, such as "In 7 days. " at the start or " is
  // tomorrow" at the end, so the same word inside a name stays.
  const update = (text: string) =>
    text
      .replace(RegExp(`^${capitalized(planned)}(?=[.:] )`), capitalized(actual))
      .replace(RegExp(`(?<= is )${planned}$`), actual);
  return { title: update(title), body: update(body) };
}

/** The nearest notifications of a validated schedule, in firing order. */
export function buildReminderPlan(
  { accountId, timeZone, hour, events }: MacSchedule,
  wordingOf: (eventId: string) => DateWording,
  now = Date.now(),
) {
  const today = todayKey({ now, timeZone });
  const lastDay = addDays(today, horizonDays);
  // Time zone conversions are slow, and thousands of reminders share a few hundred days.
  const fireTimes = new Map<DateKey, number | null>();
  function fireTimeOn(day: DateKey) {
    // Testing with `has` lets a null result count as cached too.
    if (!fireTimes.has(day)) fireTimes.set(day, localInstant(day, hour, timeZone));
    return fireTimes.get(day) ?? null;
  }

  const candidates: Reminder[] = [];
  const invalidEvents = new Set<string>();
  for (const event of events) {
    const { id: eventId, date: sourceDate, recurrence, reminderDays } = event;
    const common = {
      accountId,
      eventId,
      returnVersion: 1 as const,
      sourceDate,
      recurrence,
      timeZone,
      hour,
    };
    const coming = comingReminders(event, reminderDays, today).take(2 * reminderDays.length);
    for (const { day, occurrence, daysBefore: offset } of coming) {
      // Leaving the loop here relies on the reminders coming in order of day.
      if (day > lastDay) break;
      const fireAt = fireTimeOn(day);
      if (fireAt === null) invalidEvents.add(eventId);
      else if (fireAt > now + MIN_LEAD) {
        const reminder = { ...common, occurrence, offset, fireAt };
        candidates.push({ id: reminderId(reminder), ...reminder });
      }
    }
  }

  // The ID breaks ties, so the selection doesn't depend on the order of the dates. Cutting before
  // wording means that `wordingOf` is called only for what is kept.
  const entries: MacReminderEntry[] = candidates
    .sort((a, b) => a.fireAt - b.fireAt || (a.id < b.id ? -1 : 1))
    .slice(0, MAX_ENTRIES)
    .map((entry) => ({ ...entry, ...notificationText(wordingOf(entry.eventId), entry.offset) }));
  return {
    accountId,
    timeZone,
    hour,
    entries,
    omittedCount: candidates.length - entries.length,
    invalidEvents: [...invalidEvents],
    coverageThrough: entries.at(-1)?.fireAt ?? null,
    generatedAt: now,
  };
}
