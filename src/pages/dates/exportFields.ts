/*
 * Derives the type, contact, title and description of an exported date from records of differing
 * shape. Contact details may sit in a nested object or in flat fields, and exportContact hides
 * that difference from exportDescription. The helpers only read the record and fall back step by
 * step when a field is empty.
 */
import { isAnnualOccasionType } from '#rules/eventRecurrence.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { settings } from '../../config/settings.ts';
import type { SavedEvent } from '../../utils/people/records.ts';

/** A date as exported. Older records can have fields that no screen writes any more. */
export type ExportedDate = Partial<SavedEvent> & {
  eventDate?: unknown;
  contact?: { name?: string; email?: string; phone?: string };
  location?: string;
  reminders?: { days?: number; hours?: number; minutes?: number }[];
};

export const exportType = ({ type, eventType }: ExportedDate) => type || eventType || 'event';

/**
 * A nested contact is taken as a whole: if it lacks an email, contactEmail is not consulted.
 */
export const exportContact = (date: ExportedDate) =>
  date.contact ?? {
    name: date.contactName || date.name || '',
    email: date.contactEmail || '',
    phone: date.contactPhone || '',
  };

/**
 * Without title and name, contactName "Ann" and type "Birthday" give "Ann's Birthday".
 */
export const exportTitle = (date: ExportedDate) =>
  date.title ||
  date.name ||
  `${date.contact?.name || date.contactName || 'Event'}'s ${exportType(date)}`;

export const isYearlyExportType = (date: ExportedDate) => isAnnualOccasionType(exportType(date));

/** The event description shown in the other calendar. */
export function exportDescription(date: ExportedDate): string {
  const { name, email, phone } = exportContact(date);
  const type = exportType(date);
  // A type without a label is used as it is, in lower case.
  const occasion = (occasionTypeLabel(type) || type).toLowerCase();
  const ways = [email && `Email: ${email}`, phone && `Phone: ${phone}`];
  // Empty parts are removed before joining, so no blank paragraphs appear.
  return [
    name && `${name}'s ${occasion}.`,
    date.notes && `Notes: ${date.notes}`,
    ways.filter(Boolean).join('\n'),
    `Your reminders and message are in Tivalune: ${settings.siteOrigin}/home`,
  ]
    .filter(Boolean)
    .join('\n\n');
}
