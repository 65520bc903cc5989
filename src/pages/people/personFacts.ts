import { DAY, HOUR, MINUTE } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { readyOccasionKey, sadNotes } from '#rules/messages/readyOccasion.ts';
import type { ReadyOccasion } from '#rules/messages/readyTemplates.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { dateKeyInZone, daysAwayText } from '../../utils/dates/occasionCountdown.ts';
import { ordinalText } from '../../utils/ordinalText.ts';
import type { Contact } from '../../utils/people/records.ts';

/** The next occurrence of a person's date; of a one-time date its day, also once that is over. */
export const nextTime = ({ eventDate, eventType, recurrence }: Contact) =>
  nextEventOccurrence({
    eventDate,
    eventType,
    recurrence,
    isRecurring: recurrence === 'one-time' ? false : undefined,
  });

/** The age or number of years at the next occurrence, where that makes sense. */
export function occasionYearsNumber(person: Contact): number | undefined {
  const day = rawDateKey({ eventDate: person.eventDate });
  const next = nextTime(person);
  if (!day || !next || person.dateYearKnown === false) return;
  const added = dateKeyInZone(person.createdAt);
  const yearOf = (key: string) => Number(key.slice(0, 4));
  // A date entered without a year is stored with the year of entry, or the next.
  if (added && (day > added || yearOf(day) === yearOf(added))) return;
  const years = yearOf(next.dateKey) - yearOf(day);
  return years >= 1 && years <= 110 ? years : undefined;
}

/** What there is to celebrate: no birthday of "Mom (deceased)", nor an anniversary of the divorced. */
export function celebrated(person: Contact): ReadyOccasion {
  const occasion = readyOccasionKey({ ...person, contactName: person.name });
  return sadNotes(person, occasion) ? 'other' : occasion;
}

function yearsText(person: Contact): string {
  const years = occasionYearsNumber(person);
  if (!years) return '';
  const occasion = celebrated(person);
  if (occasion === 'birthday') return `Turning ${years}`;
  return occasion === 'anniversary' ? `${ordinalText(years)} anniversary` : '';
}

export function dayText({ dateYearKnown, eventDate }: Contact): string {
  const form = dateYearKnown === false ? 'monthDay' : 'monthDayYear';
  return formatDateKey(eventDate, form) || 'No date';
}

/** Birthday · March 6, 1985 (tomorrow) · Turning 41 */
export function occasionLine(person: Contact): string {
  const next = nextTime(person);
  const day = dayText(person);
  return [
    occasionTypeLabel(person.eventType) || 'Date',
    next ? `${day} (${daysAwayText(next.daysAway)})` : day,
    yearsText(person),
  ]
    .filter(Boolean)
    .join(' · ');
}

export const peopleCountText = (count: number) => `${count} ${count === 1 ? 'person' : 'people'}`;

/** Emoji and symbols are used only if the name has nothing else. */
export function personInitials(name: string): string {
  const words = name.trim().split(/\s+/).filter(Boolean);
  const named = words.filter((word) => /^\p{L}/u.test(word));
  const [first, ...others] = named.length > 0 ? named : words;
  const initials = [first, others.at(-1)].map((word) => [...(word ?? '')][0] ?? '');
  return initials.join('').toUpperCase() || '?';
}

/** When the user last edited a person. Pinning and deleting don't count. */
export function lastEditTime(person: Contact): string | undefined {
  const { editedAt, updatedAt, createdAt, restoredAt, pinnedAt, pinChangedAt, deletedAt } = person;
  if (editedAt) return editedAt;
  const wasEdit = ![restoredAt, pinnedAt, pinChangedAt, deletedAt].includes(updatedAt);
  return (wasEdit && updatedAt) || createdAt || undefined;
}

function timeAgoText(milliseconds: number): string {
  const [unit, letter] =
    milliseconds < HOUR ? [MINUTE, 'm'] : milliseconds < DAY ? [HOUR, 'h'] : ([DAY, 'd'] as const);
  return `${Math.max(1, Math.round(milliseconds / unit))}${letter} ago`;
}

export function lastEditLabel(person: Contact): string {
  const edited = Date.parse(lastEditTime(person) ?? '');
  if (Number.isNaN(edited)) return '';
  const isChange = edited > Date.parse(person.createdAt ?? '') + 1000;
  return `${isChange ? 'Last updated' : 'Added'} ${timeAgoText(Date.now() - edited)}`;
}
