import { type DateKey, daysBetweenKeys, type Today, todayKey, toMillis } from '../civilDate.ts';
import { effectiveRecurrence } from '../eventRecurrence.ts';
import {
  nearestOccurrence,
  occurrenceBefore,
  occurrenceFrom,
  recentDays,
  recentlyPassedOccasion,
} from '../occasionDates.ts';
import type { DayFields } from '../savedDay.ts';
import { recordOf, textOf } from '../untrusted.ts';
import { type ReadyEvent, readyOccasionKey, sadNotes } from './readyOccasion.ts';
import { BELATED_TEMPLATES, type ReadyOccasion } from './readyTemplates.ts';

/*
 * One message for one occurrence
 *
 * A message for a date is for one of its occurrences. The user decides which by writing or sending
 * it, and a `dateKey` stores it:
 *
 * - for texts in the user's messages, in the date's `chosenMessage` and, as `greetingFor`, for the
 *   draft in its `greeting`;
 * - for what was sent as the key in the date's `sends`, with whatever became of it.
 *
 * Once a date is corrected, its texts are for the occurrence that is now the nearest, and so is a
 * send unless that is far away.
 */

/** What was sent for an occurrence: by Tivalune, by the user in another way, or in vain. */
export type MessageSend = {
  dateKey: DateKey;
  status: (typeof statuses)[number];
  /** Whether the e-mail still waits for the mail server. */
  isWaiting: boolean;
  /** ISO string. */
  at: string;
  to: string;
  greetingId: string;
  shareId: string;
};

/** The stored fields of a date that say what was written and sent for it. */
type MessageFields = {
  [field in
    | 'chosenMessage'
    | 'greeting'
    | 'greetingFor'
    | 'greetingGenerated'
    | 'createdAt'
    | 'messagesSince'
    | 'sends']?: unknown;
};

export type MessagedDate = DayFields & ReadyEvent & MessageFields;

/** Whether a saved message is for what the date is now. Older ones were for another occasion. */
export const isCurrent = (
  { createdAt }: { createdAt?: unknown },
  { messagesSince }: MessageFields,
): boolean => (toMillis(createdAt) ?? Infinity) >= (toMillis(messagesSince) ?? 0);

const daysFrom = (day: DateKey, other: DateKey) => daysBetweenKeys(day, other) ?? 0;

/** Whether an occurrence can still get its message. */
const isOpen = (occurrence: DateKey, today: DateKey) => daysFrom(occurrence, today) <= recentDays;

const statuses = ['sent', 'marked', 'failed'] as const;

/** All that was sent for a date, newest first. */
export const sendsOf = ({ sends }: MessagedDate): MessageSend[] =>
  Object.entries(recordOf(sends))
    .map(([dateKey, stored]) => {
      const { status, isWaiting, at, to, greetingId, shareId } = recordOf(stored);
      return {
        dateKey,
        status: statuses.find((known) => known === status) ?? 'sent',
        isWaiting: isWaiting === true,
        at: textOf(at),
        to: textOf(to),
        greetingId: textOf(greetingId),
        shareId: textOf(shareId),
      };
    })
    .toSorted((a, b) => (a.at < b.at ? 1 : -1));

/** What was sent for an occurrence, if anything was. */
export const sendFor = (event: MessagedDate, occurrence: DateKey): MessageSend | undefined =>
  sendsOf(event).find(
    ({ dateKey }) =>
      Math.abs(daysFrom(dateKey, occurrence)) <= recentDays &&
      nearestOccurrence(event, dateKey) === occurrence,
  );

/** The day that a text is for, or when it was written: the occurrence then next was meant. */
export type TextDay = { dateKey?: unknown; writtenAt?: unknown };

export function occurrenceOfText(event: DayFields, { dateKey, writtenAt }: TextDay) {
  if (typeof dateKey === 'string' && dateKey) return nearestOccurrence(event, dateKey);
  const written = toMillis(writtenAt);
  return written === null ? null : occurrenceFrom(event, todayKey({ now: written }));
}

/** The occurrence that a text counts for when it is sent: a near one, once its own has gone by. */
export function occurrenceOfSend(event: DayFields, text: TextDay, today: DateKey): DateKey {
  const own = occurrenceOfText(event, text);
  if (own && own >= today) return own;
  const next = occurrenceFrom(event, today);
  const near = effectiveRecurrence(event) === 'yearly' ? recentDays : 1;
  if (next && daysFrom(today, next) <= near) return next;
  return occurrenceBefore(event, today) ?? next ?? '';
}

/** The occurrence whose message couldn't be delivered, as long as it can be sent again. */
export function undeliveredOccurrence(event: MessagedDate, today: DateKey): DateKey | undefined {
  const [last] = sendsOf(event);
  const day = last?.status === 'failed' && nearestOccurrence(event, last.dateKey);
  return day && isOpen(day, today) ? day : undefined;
}

/** `daysAway` is negative for a day that has gone by. */
export type ReadyOccurrence = { dateKey: DateKey; daysAway: number };

/**
 * The occurrence that a date's message is for now: the `wanted` one of a link, one whose message
 * couldn't be delivered, or one for which late wishes are welcome; else the next.
 */
export function readyOccurrence(
  event: MessagedDate,
  { wanted, ...now }: Today & { wanted?: string | null } = {},
): ReadyOccurrence {
  const today = todayKey(now);
  const own = wanted && nearestOccurrence(event, wanted);
  const open = own && isOpen(own, today) ? own : undeliveredOccurrence(event, today);
  const occasion = readyOccasionKey(event);
  const mayBeLate = hasBelatedTemplate(occasion) && !sadNotes(event, occasion);
  const late = mayBeLate && recentlyPassedOccasion(event, now)?.dateKey;
  const dateKey = open || late || occurrenceFrom(event, today) || occurrenceBefore(event, today);
  return { dateKey: dateKey ?? '', daysAway: dateKey ? daysFrom(today, dateKey) : 0 };
}

/** Whether the occasion has a belated message. */
export const hasBelatedTemplate = (occasion: ReadyOccasion): boolean =>
  BELATED_TEMPLATES[occasion] !== undefined;

/** The idempotency key of an occurrence's message: the first send reserves it. */
export const reservationKeyFor = (eventId: string, dateKey: DateKey): string =>
  `ready-${eventId}-${dateKey}`;
