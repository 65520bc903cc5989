/*
 * Narrows a list of dates to those that fit a search text and an occasion filter, and helps the
 * surrounding page name a date, tell whether it has passed and move the focus after a deletion.
 * The functions keep no state and leave the lists they get unchanged: filtering, sorting and
 * slicing each make a new array.
 */
import { type OccasionDisplay, occasionDisplay } from '#rules/occasionDisplay.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';

const filterLabels: Record<'all' | OccasionDisplay['key'], string> = {
  all: 'All occasions',
  birthday: 'Birthdays',
  workAnniversary: 'Work anniversaries',
  anniversary: 'Anniversaries',
  graduation: 'Graduations',
  custom: 'Other occasions',
  wedding: 'Weddings',
  newBaby: 'New baby',
  getWell: 'Get well',
  holiday: 'Holidays',
  christmas: 'Christmas',
  newYear: 'New Year',
  valentinesDay: "Valentine's Day",
  thankYou: 'Thank you',
  sympathy: 'Sympathy',
  congratulations: 'Congratulations',
  meeting: 'Meetings',
};

export const occasionFilters = Object.entries(filterLabels).map(([value, label]) => ({
  value,
  label,
}));

/** The dates matching a search and a filter, nearest first and undated ones last. */
export function findDates(
  events: readonly ListedEvent[],
  search: string,
  filter: string,
): ListedEvent[] {
  const wanted = search.toLowerCase();
  const isFound = (event: ListedEvent) => {
    const { key, label } = occasionDisplay(event);
    if (filter !== 'all' && key !== filter) return false;
    // The last text is always a string, so an empty search finds every date that passes the
    // filter.
    return [event.name, event.notes, `${key} ${label ?? ''}`].some((text) =>
      text?.toLowerCase().includes(wanted),
    );
  };
  const days = ({ daysAway }: ListedEvent) => daysAway ?? Number.POSITIVE_INFINITY;
  // Two undated events give Infinity - Infinity, which is NaN; `|| 0` turns that into a tie, so
  // they keep their order. Negative days sort before 0.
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
  // False or empty unless the deleted date is linked to a person, and then only its own id is
  // ruled out.
  const person = deleted.source === 'contact' && deleted.contactId;
  const stays = (event: ListedEvent) =>
    event.id !== deleted.id &&
    !(person && event.source === 'contact' && event.contactId === person);
  const index = shown.findIndex(({ id }) => id === deleted.id);
  // Looks forward first, then backward: after deleting index 2 of 5 it tries 3, 4, 1, 0. If the
  // date isn't shown, index is -1, so the first slice is the whole list and Math.max keeps the
  // second one empty.
  return shown.slice(index + 1).find(stays) ?? shown.slice(0, Math.max(index, 0)).findLast(stays);
}
