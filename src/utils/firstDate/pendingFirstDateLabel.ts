/*
 * Words the action of saving a pending date, with its day in brackets when one can be formatted.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import type { PendingFirstDate } from './pendingFirstDate.ts';

const namedLength = 40;

/** For example "save Mom's birthday (March 5)". */
export function pendingFirstDateLabel(record: PendingFirstDate): string {
  const { name, eventDate, relationship } = record;
  const type = record.eventType.toLowerCase();
  const date = formatDateKey(eventDate, 'monthDay');
  const day = date && ` (${date})`;
  // Only a partner's or spouse's anniversary is the visitor's own.
  if (type === 'anniversary' && ['Partner', 'Wife', 'Husband'].includes(relationship)) {
    return `save your anniversary${day}`;
  }
  // Trimming after the cut avoids a space before the ellipsis.
  const shown = name.length > namedLength ? `${name.slice(0, namedLength).trim()}…` : name;
  return `save ${shown}'s ${type}${day}`;
}
