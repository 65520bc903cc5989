import { formatDateKey } from '#rules/dateLabels.ts';
import type { OccurrenceMessage } from '#rules/messages/readyMessage.ts';
import {
  type ReadyContact,
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
} from '#rules/messages/readyOccasion.ts';
import type { ReadyOccasion } from '#rules/messages/readyTemplates.ts';
import { isDay, readyMessageTitle } from '#rules/messages/readyTitle.ts';
import { recentDays } from '#rules/occasionDates.ts';
import { OCCASION_LABELS } from '#rules/occasionOptions.ts';
import { daysAgoText } from '../dates/occasionCountdown.ts';

export type ReminderHeading = {
  /** "Ann's birthday is tomorrow" */
  headline: string;
  /** "Monday, March 2, 2026" */
  dateLine: string;
  /** Why a message can be written now: it is early, or late. */
  note: string;
  /** Days until the date, 0 also when it has just passed. */
  daysAway: number;
};

/** Occasions whose title already names the day. */
const TITLED = new Set<ReadyOccasion>([
  'birthday',
  'anniversary',
  'workAnniversary',
  'graduation',
  'wedding',
  'retirement',
  'meeting',
  'holiday',
  'other',
]);

/** "Get well message for Ann", or another title that isn't what happens on the day. */
function messageTitle(event: ReadyEvent, contact: ReadyContact): string {
  const name = readyPersonName(event, contact);
  const occasion = readyOccasionKey(event);
  const label = OCCASION_LABELS[occasion];
  if (name && label && !TITLED.has(occasion)) return `${label} message for ${name}`;
  const title = readyMessageTitle(event, contact);
  return isDay(title, event) ? '' : title;
}

function whenWords(daysAway: number): string {
  if (daysAway === 0) return ' is today';
  return daysAway === 1 ? ' is tomorrow' : '';
}

/** Whose date it is and when, in the words of the reminder page. */
export function reminderHeading(
  event: ReadyEvent,
  contact: ReadyContact,
  { occurrence, ready }: Pick<OccurrenceMessage, 'occurrence' | 'ready'>,
): ReminderHeading {
  const { dateKey, daysAway } = occurrence;
  const message = messageTitle(event, contact);
  const title = message || readyMessageTitle(event, contact);
  const date = formatDateKey(dateKey, 'long');
  if (daysAway < 0) {
    const ago = daysAgoText(-daysAway);
    const isBelated = ready.templateId?.startsWith('belated.');
    const belated = isBelated ? ' This message is written to send late.' : '';
    return {
      headline: message || `${title} was ${ago}`,
      dateLine: `${date} · ${ago}`,
      note: daysAway < -recentDays ? '' : `It's not too late to say it.${belated}`,
      daysAway: 0,
    };
  }
  const headline = message || title + whenWords(daysAway);
  if (daysAway > 1) {
    const inDays = `in ${daysAway} days`;
    return {
      headline,
      dateLine: `${date} · ${inDays}`,
      note: `${message ? 'The date' : title} is ${inDays}. You can send it now, or come back closer to the day.`,
      daysAway,
    };
  }
  const day = message && { 0: 'Today · ', 1: 'Tomorrow · ' }[daysAway];
  return { headline, dateLine: (day || '') + date, note: '', daysAway };
}
