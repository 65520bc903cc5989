import { randomUUID } from 'node:crypto';
import { divideDateChanges, importNote, validateDateData } from '#rules/dateData.ts';
import { buildContactEventPayload, buildReminderPayload } from '#rules/linkedRecords.ts';
import { speaksOfDeath } from '#rules/lossWords.ts';
import { draftOn, keptMessage, typedMessage } from '#rules/messages/chosenMessage.ts';
import { readyRecipientEmail, titleOf } from '#rules/messages/readyOccasion.ts';
import { readOccasionTitle } from '#rules/occasionTitle.ts';
import type { Person } from '#rules/personData.ts';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { bothNotes } from '#rules/textForms.ts';
import { isRecord, textOf } from '#rules/untrusted.ts';
import { findSameDates, readDate } from './dates.ts';
import type { Batch, Documents } from './documents/documents.ts';
import type { Data } from './documents/plain.ts';
import { checkedPerson } from './people.ts';
import type { Services } from './services.ts';

/*
 * A date that was typed or imported on Dates belongs to nobody, until its person is saved. Then it
 * becomes theirs, with its ID, its messages and what was sent, so that nobody is reminded twice.
 */

type SavedDate = { id: string; data: Data };

/** The date that a new person's one would double. */
export function findUnowned(
  services: Pick<Services, 'database' | 'documents'>,
  date: Data,
): SavedDate | undefined {
  const hasOwner = ({ source, contactId }: Data) =>
    source === 'contact' && services.documents.get(`contacts/${contactId}`)?.status === 'active';
  return findSameDates(services, date).find(({ data }) => !hasOwner(data));
}

const importNotes = [importNote('calendar'), importNote('contacts')];

/** The person, with what only their date knows. Reminders that they don't want stay off. */
export function withDetailsOf({ data }: SavedDate, person: Person): Person {
  const { notes = '', reminderDays = [1] } = person;
  const noted = textOf(data.notes).trim();
  const more = normalizeEventReminderDays(data.reminderDays) ?? [];
  const known = divideDateChanges(validateDateData(data)).ofPerson;
  const typed = Object.entries(person).filter(([, value]) => value !== undefined);
  return checkedPerson({
    ...known,
    ...Object.fromEntries(typed),
    email: person.email ?? readyRecipientEmail(data),
    notes: importNotes.includes(noted) ? notes : bothNotes(notes, noted),
    reminderDays: reminderDays.length
      ? normalizeEventReminderDays([...reminderDays, ...more])
      : reminderDays,
  });
}

type Change = {
  userId: string;
  contactId: string;
  person: Person;
  /** Unless the date repeats as before. */
  recurrence?: string;
  now: Date;
};

/** Whether a title tells of a death, or can be read in two ways: "Lucas Geburtstag" may be Luca's. */
const saysMore = (title: string) =>
  speaksOfDeath(title) || readOccasionTitle(title)?.otherName !== undefined;

/** Makes a date its person's. Its title stays if it says more, or counts: "Mom's 60th birthday". */
export function takeOver(
  documents: Documents,
  batch: Batch,
  { id, data }: SavedDate,
  { userId, contactId, person, recurrence, now }: Change,
) {
  const title = titleOf(data);
  const isKept = saysMore(title);
  const said = buildContactEventPayload(userId, contactId, person, {
    name: isKept || /\d/.test(title) ? title : undefined,
    contactName: isKept ? person.name : readOccasionTitle(title)?.name,
  });
  const date = { ...said, ...(recurrence && { recurrence }), dateYearKnown: undefined };
  batch.update(`events/${id}`, { ...date, updatedAt: now });
  const [reminder] = documents.list('reminders', { userId, eventId: id });
  const reminderId = reminder?.id ?? randomUUID();
  const told = buildReminderPayload(id, { ...readDate(data), ...date }, person.tags);
  batch.set(`reminders/${reminderId}`, { ...told, updatedAt: now }, { merge: true });
  return { eventId: id, reminderId };
}

/**
 * Removes a date that doubles a person's. Returns what theirs takes over: what was typed and sent for
 * both, and a title that says more.
 */
export function joined(
  documents: Documents,
  batch: Batch,
  { date, eventId, copy }: { date: Data; eventId: string; copy: SavedDate },
): Data {
  const userId = String(date.userId);
  for (const { id } of documents.list('reminders', { userId, eventId: copy.id })) {
    batch.delete(`reminders/${id}`);
  }
  batch.delete(`events/${copy.id}`);
  const greetings = `users/${userId}/greetings`;
  for (const { id } of documents.list(greetings, { eventId: copy.id })) {
    batch.update(`${greetings}/${id}`, { eventId, contactId: date.contactId });
  }
  const [typed, later] = [date, copy.data].map((each) => typedMessage(each.chosenMessage));
  for (const text of [later && typed, draftOn(readDate(copy.data))]) {
    if (!text) continue;
    const kept = keptMessage({ ...readDate(date), id: eventId }, text);
    batch.set(`${greetings}/${randomUUID()}`, kept);
  }
  const sends = [date, copy.data].map((each) => (isRecord(each.sends) ? each.sends : {}));
  const title = titleOf(copy.data);
  return {
    ...(saysMore(title) && { name: title, title }),
    sends: Object.assign({}, ...sends),
    chosenMessage: later || !date.chosenMessage ? copy.data.chosenMessage : date.chosenMessage,
  };
}
