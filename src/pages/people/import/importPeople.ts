import { contactDateKey, samenessKeys } from '#rules/contactKeys.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { withFewerUpdates } from '../../../utils/cloud/liveList.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { isGap, withNetwork } from '../../../utils/cloud/withNetwork.ts';
import { groupBy } from '../../../utils/groupBy.ts';
import { EMPTY_CONTACT_FORM } from '../../../utils/people/contactForm.ts';
import { createContactWithSync } from '../../../utils/people/createPerson.ts';
import { updateContactWithSync } from '../../../utils/people/editPerson.ts';
import { changesArrived } from '../../../utils/people/linked.ts';
import type { ImportedPerson, ImportedRow } from './readPeople.ts';

/** Whether people who already exist are skipped or updated. */
export type ImportMode = 'create' | 'upsert';

type Saved = ImportedPerson & { id: string };

type Options = {
  mode: ImportMode;
  /** The people who already exist. */
  people: readonly Saved[];
  sentences: { notAdded: string; notUpdated: string };
  onProgress?: (progress: { done: number; total: number }) => void;
};

/** A row that was not saved, its position, and why. */
type SkippedRow = { row: ImportedRow; index: number; reason: string };

export type Imported = { added: number; updated: number; skipped: SkippedRow[] };

const dayOf = ({ eventDate }: ImportedPerson) => contactDateKey(eventDate);

/** Saves rows sequentially, so that later rows are checked against earlier ones. */
export async function importPeople(
  userId: string,
  rows: readonly ImportedRow[],
  { mode, people, sentences, onProgress }: Options,
): Promise<Imported> {
  const byDay = groupBy(people, dayOf);
  const updatedIds = new Set<string>();
  const result: Imported = { added: 0, updated: 0, skipped: [] };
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

  /** Returns the reason if the person was not saved. */
  async function save(person: ImportedPerson): Promise<string | undefined> {
    const { tags, reminderDays } = EMPTY_CONTACT_FORM;
    const saved = findSaved(person);
    const eventType = saved?.eventType ?? EMPTY_CONTACT_FORM.eventType;
    try {
      const { id } = await withNetwork((creation) =>
        createContactWithSync(userId, { eventType, tags, reminderDays, ...person }, creation),
      );
      byDay.set(dayOf(person), [...sameDay(person), { ...person, id }]);
      result.added++;
    } catch (error) {
      const isSaved = saved && cloudError(error).code === 'already-exists';
      if (mode === 'upsert' && isSaved) return update(saved, person);
      return failed(error, sentences.notAdded);
    }
  }

  async function update(saved: Saved, person: ImportedPerson): Promise<string | undefined> {
    try {
      // A second row for one person must build on the first, which the list may not show yet.
      if (updatedIds.has(saved.id)) await changesArrived('contacts', saved.id);
      updatedIds.add(saved.id);
      // Updates only the fields that the row has.
      await withNetwork(() => updateContactWithSync(userId, saved.id, person));
      const known = sameDay(person);
      known[known.indexOf(saved)] = { ...saved, ...person };
      result.updated++;
    } catch (error) {
      return failed(error, sentences.notUpdated);
    }
  }

  function failed(error: unknown, failed: string): string {
    const reason = plainError(error, { failed });
    if (isGap(error)) ended = reason;
    return reason;
  }

  const rowsPerPercent = Math.ceil(rows.length / 100);
  await withFewerUpdates(rows.length, async () => {
    for (const [index, row] of rows.entries()) {
      if (index % rowsPerPercent === 0) onProgress?.({ done: index, total: rows.length });
      const reason = row.person ? (ended ?? (await save(row.person))) : row.error;
      if (reason) result.skipped.push({ row, index, reason });
    }
  });
  return result;
}
