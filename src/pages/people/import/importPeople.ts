import { normalizeContactEmail } from '#rules/contactEmail.ts';
import { contactDateKey, readLastNameFirst, samenessKeys } from '#rules/contactKeys.ts';
import { bothNotes } from '#rules/textForms.ts';
import type { Creation } from '../../../utils/cloud/callCloud.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { withFewerUpdates } from '../../../utils/cloud/liveList.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { isNetworkError, withNetwork } from '../../../utils/cloud/withNetwork.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import { EMPTY_CONTACT_FORM } from '../../../utils/people/contactForm.ts';
import { createContactWithSync } from '../../../utils/people/createPerson.ts';
import { updateContactWithSync } from '../../../utils/people/editPerson.ts';
import { changesArrived } from '../../../utils/people/linked.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { selectPeople } from '../../../utils/people/selection.ts';
import type { ImportedPerson, ImportedRow } from './readPeople.ts';

/** Whether people who already exist are skipped or updated. */
export type ImportMode = 'create' | 'upsert';

type Saved = ImportedPerson & { id: string };

/** The emails that imports gave, by person, each with all emails of its list. */
export type GivenEmails = Map<string, { email: string; listed: Set<string> }>;

type Options = {
  mode: ImportMode;
  /** The people who already exist. */
  people: readonly Saved[];
  sentences: { source: 'file' | 'list'; notAdded: string; notUpdated: string };
  /** Of those whom this import has saved, or an earlier one whose lines are not all saved yet. */
  emails?: GivenEmails;
  onProgress?: (progress: { done: number; total: number }) => void;
};

/** A row that was not saved, its position, and why. */
type SkippedRow = { row: ImportedRow; index: number; reason: string };

export type Imported = {
  added: number;
  updated: number;
  /** How many of them have their reminders turned off in the file. */
  withoutReminders: number;
  skipped: SkippedRow[];
};

const dayOf = ({ eventDate }: ImportedPerson) => contactDateKey(eventDate);

/** Saves rows sequentially, so that later rows are checked against earlier ones. */
export async function importPeople(
  userId: string,
  rows: readonly ImportedRow[],
  { mode, people, sentences, emails = new Map(), onProgress }: Options,
): Promise<Imported> {
  const byDay = groupBy(people, dayOf);
  const listed = new Set(rows.map(({ person }) => normalizeContactEmail(person?.email)));
  const result: Imported = { added: 0, updated: 0, withoutReminders: 0, skipped: [] };
  /** Why the import has ended before its last row. */
  let ended: string | undefined;

  const sameDay = (person: ImportedPerson) => byDay.get(dayOf(person)) ?? [];

  /**
   * Finds whom a row is about: only a name tells, as twins share an address. Without an occasion, it
   * means the one that is saved.
   */
  function findSaved(person: ImportedPerson): Saved | undefined {
    const { name, occasion } = samenessKeys(person);
    return sameDay(person).find((saved) => {
      const own = samenessKeys(saved);
      return own.name === name && (!person.eventType || own.occasion === occasion);
    });
  }

  /** Returns the reason if the row was not saved. */
  async function save(person: ImportedPerson): Promise<string | undefined> {
    const saved = findSaved(person);
    let now: Contact | undefined;
    try {
      if (mode === 'upsert' && saved) now = await withNetwork(() => latestOf(saved));
      return now ? await update(now, person) : await add(person, saved?.eventType);
    } catch (error) {
      const reason = plainError(error, { failed: now ? sentences.notUpdated : sentences.notAdded });
      if (isNetworkError(error)) ended = reason;
      return reason;
    }
  }

  /** The person as they are now; undefined if they have gone to the trash since. */
  async function latestOf({ id }: Saved): Promise<Contact | undefined> {
    // A second row for one person must build on the first, which the list may not show yet.
    if (emails.has(id)) await changesArrived('contacts', id);
    return (await selectPeople(userId, [id]))[0];
  }

  async function add(
    person: ImportedPerson,
    eventType = EMPTY_CONTACT_FORM.eventType,
  ): Promise<undefined> {
    const { tags, reminderDays } = EMPTY_CONTACT_FORM;
    const input = { eventType, tags, reminderDays, ...person };
    try {
      const create = (creation: Creation) => createContactWithSync(userId, input, creation);
      const { id } = await withNetwork(create);
      byDay.set(dayOf(person), [...sameDay(person), { ...person, id }]);
      emails.set(id, { email: normalizeContactEmail(person.email), listed });
    } catch (error) {
      // They are saved, and only could not be read back.
      if (cloudError(error).code !== 'created-but-unverified') throw error;
    }
    result.added++;
  }

  async function update(
    { id, name, notes }: Contact,
    person: ImportedPerson,
  ): Promise<string | undefined> {
    const email = normalizeContactEmail(person.email);
    const given = emails.get(id);
    // Two emails in one list are two people's. One that is new since then is a correction.
    if (email && given?.email && email !== given.email && given.listed.has(email)) {
      return `Another ${person.name} with this date is in this ${sentences.source}, with another email. Change one of the names to save both.`;
    }
    // Updates only the fields that the row has.
    const changes = { ...person };
    if (readLastNameFirst(person.name)) changes.name = name; // It only sorts the file.
    if (person.notes) changes.notes = bothNotes(notes, person.notes);
    await withNetwork(() => updateContactWithSync(userId, id, changes));
    emails.set(id, { email: email || given?.email || '', listed });
    result.updated++;
  }

  const rowsPerPercent = Math.ceil(rows.length / 100);
  await withFewerUpdates(rows.length, async () => {
    for (const [index, row] of rows.entries()) {
      if (index % rowsPerPercent === 0) onProgress?.({ done: index, total: rows.length });
      const reason = row.person ? (ended ?? (await save(row.person))) : row.error;
      if (reason) result.skipped.push({ row, index, reason });
      else if (row.person?.reminderDays?.length === 0) result.withoutReminders++;
    }
  });
  return result;
}
