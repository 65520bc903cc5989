import { rawDateKey } from '#rules/savedDay.ts';
import { toCsv } from '../../../utils/files/csv.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { FILE_COLUMNS } from './readPeople.ts';

/** Exports people as CSV that the import can read back. */
export function contactsToCsv(people: readonly Contact[]): string {
  const rows = people.map((person) => {
    const { name, email, phone, eventType, eventDate, notes, tags = [], reminderDays } = person;
    const days = reminderDays?.length ? reminderDays : [1];
    const day = rawDateKey({ eventDate });
    return [name, email, phone, eventType, day, notes, tags.join('|'), days.join('|')];
  });
  return toCsv([[...FILE_COLUMNS], ...rows]);
}
