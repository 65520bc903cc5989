import { occasionDisplay } from '#rules/occasionDisplay.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';

export const occasionFilters = [
  { value: 'all', label: 'All occasions' },
  { value: 'birthday', label: 'Birthdays' },
  { value: 'workAnniversary', label: 'Work anniversaries' },
  { value: 'anniversary', label: 'Anniversaries' },
  { value: 'graduation', label: 'Graduations' },
  { value: 'custom', label: 'Other occasions' },
  { value: 'wedding', label: 'Weddings' },
  { value: 'newBaby', label: 'New baby' },
  { value: 'getWell', label: 'Get well' },
  { value: 'holiday', label: 'Holidays' },
  { value: 'christmas', label: 'Christmas' },
  { value: 'newYear', label: 'New Year' },
  { value: 'valentinesDay', label: "Valentine's Day" },
  { value: 'thankYou', label: 'Thank you' },
  { value: 'sympathy', label: 'Sympathy' },
  { value: 'congratulations', label: 'Congratulations' },
  { value: 'meeting', label: 'Meetings' },
] as const;

export type OccasionFilter = (typeof occasionFilters)[number]['value'];

/** The dates matching a search and a filter, nearest first and undated ones last. */
export function findDates(
  events: readonly ListedEvent[],
  search: string,
  filter: OccasionFilter,
): ListedEvent[] {
  const wanted = search.toLowerCase();
  const isFound = (event: ListedEvent) => {
    const { key, label } = occasionDisplay(event);
    if (filter !== 'all' && key !== filter) return false;
    return [event.name, event.notes, `${key} ${label ?? ''}`].some((text) =>
      text?.toLowerCase().includes(wanted),
    );
  };
  const days = ({ daysAway }: ListedEvent) => daysAway ?? Number.POSITIVE_INFINITY;
  return events.filter((event) => isFound(event)).toSorted((a, b) => days(a) - days(b) || 0);
}

/** A date's short name, for tight spaces. */
export const dateName = ({ name, contactName, title }: ListedEvent) =>
  name || contactName || title || 'Date';

export const isPast = ({ daysAway }: ListedEvent) => daysAway !== null && daysAway < 0;

/** The date to focus after one is deleted, along with all others of its person. */
export function nextAfterDelete(
  shown: readonly ListedEvent[],
  deleted: ListedEvent,
): ListedEvent | undefined {
  const person = deleted.source === 'contact' && deleted.contactId;
  const stays = (event: ListedEvent) =>
    event.id !== deleted.id &&
    !(person && event.source === 'contact' && event.contactId === person);
  const index = shown.findIndex(({ id }) => id === deleted.id);
  return shown.slice(index + 1).find(stays) ?? shown.slice(0, Math.max(index, 0)).findLast(stays);
}
