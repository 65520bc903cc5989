/*
 * Moves people to the trash, brings them back and deletes them for good. Deleting and purging
 * write batches to Firestore that also remove the linked dates, while restoring calls cloud
 * functions, whose answers tell who came back and who was blocked as a duplicate. Success is
 * logged only after the write or call has been awaited, so a failed one isn't logged as done.
 * Rejected writes pass through explainRejection, which replaces a refused permission with a
 * sentence for the user.
 */
import { doc, serverTimestamp, type WriteBatch, writeBatch } from 'firebase/firestore';
import { callCloud, callWithRetry } from '../cloud/callCloud.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import type { Entry } from './coverage.ts';
import {
  inBackground,
  logDuplicateBlocked,
  logEntries,
  logRestoredContacts,
  saveEntries,
} from './engagement.ts';
import {
  changesArrived,
  type LinkedDate,
  peoplePerBatch,
  readLinked,
  removeLinked,
  writeInBatches,
} from './linked.ts';
import { type Contact, contacts } from './records.ts';
import { distinct, readContact, selectPeople } from './selection.ts';

/** Marks a person as deleted and removes their date, so that no reminder is sent for them. */
export function moveToTrash(
  batch: WriteBatch,
  contact: Contact,
  dates: LinkedDate[] = [],
  fields: object = {},
) {
  const now = serverTimestamp();
  // The ID is split off because it is stored in its own field, beside the date's other fields.
  // Without a date both parts are empty, and the spread below then adds neither field.
  const { id: trashedEventId, ...trashedEvent } = dates[0]?.date ?? {};
  batch.update(doc(db, 'contacts', contact.id), {
    status: 'deleted',
    deletedAt: now,
    updatedAt: now,
    // The backend rejects this if the person was merged with others meanwhile.
    mergedFromContactIds: contact.mergedFromContactIds ?? [],
    ...(trashedEventId && { trashedEventId, trashedEvent }),
    ...fields,
  });
  // This goes into the same batch as the status change, so a person can't end up in the trash with
  // their date still in place, or the reverse.
  removeLinked(batch, dates);
}

const changedElsewhere =
  'Some of these people were merged or deleted on another device. Look at your list, then try again.';

/** Rethrows an error; if the backend rejected a change, with a sentence that says why. */
export const explainRejection =
  (why = changedElsewhere) =>
  (error: unknown): never => {
    // Throws in both cases, so a promise that uses this in `catch` still rejects and the caller's
    // later steps don't run.
    throw cloudError(error).code === 'permission-denied' ? new Error(why) : error;
  };

function logDeleted(userId: string, entry: Entry) {
  inBackground(async () => {
    // Callers log after their write has finished, so this looks at who is left; the extra entry is
    // added when nobody active remains.
    const isEmpty = !(await contacts.read(userId)).some(({ status }) => status === 'active');
    await saveEntries(userId, [
      ...(isEmpty ? [{ type: 'reengagement_contacts_empty' }] : []),
      entry,
    ]);
  });
}

export async function softDeleteContactWithSync(userId: string, contactId: string) {
  const contact = await readContact(userId, contactId);
  // The dates have to be read before the batch is built, because moveToTrash copies the date into
  // the person and removes it.
  const linked = await readLinked(userId, [contactId]);
  const batch = writeBatch(db);
  moveToTrash(batch, contact, linked.get(contactId));
  await batch.commit().catch(explainRejection());
  logDeleted(userId, { type: 'retention_funnel_contact_deleted', contactId });
  return { id: contactId };
}

export async function bulkDeleteContacts(userId: string, contactIds: readonly string[]) {
  const people = await selectPeople(userId, contactIds);
  const deletedIds = people.map(({ id }) => id);
  // Repeated IDs count once: for a, a, b and c, with c already in the trash, two people are
  // deleted and one is skipped.
  const skipped = distinct(contactIds).length - people.length;
  if (people.length > 0) {
    const linked = await readLinked(userId, deletedIds);
    await writeInBatches(people, (batch, person) =>
      moveToTrash(batch, person, linked.get(person.id)),
    ).catch(explainRejection());
    const type = 'retention_funnel_bulk_contact_deleted';
    logDeleted(userId, { type, deletedCount: people.length, skippedCount: skipped });
  }
  return { deleted: people.length, deletedIds, skipped };
}

/** Brings a person back from the trash, with a date and its reminder. */
export async function restoreContact(userId: string, contactId: string) {
  const contact = await readContact(userId, contactId);
  const answer = await callWithRetry('restoreContact', { contactId }).catch((error) => {
    // A duplicate is logged as blocked, but the error is still thrown for the caller to handle.
    if (cloudError(error).code === 'already-exists') {
      logDuplicateBlocked(userId, contact, 'restore_contact');
    }
    throw error;
  });
  // Nothing was restored in this case, so there is no change to wait for and no restore to log.
  if (answer?.alreadyActive) return { id: contactId, alreadyActive: true };
  await changesArrived('contacts', contactId);
  logRestoredContacts(userId, [contactId]);
  return { id: contactId };
}

export async function restoreAllDeletedContacts(
  userId: string,
  contactIds: readonly string[],
  { exceptMerged = false } = {},
) {
  const ids = distinct(contactIds);
  const restoredIds: string[] = [];
  const duplicateIds: string[] = [];
  async function restoreBatches() {
    // Calls run one after another, and a failed one stops the loop before later IDs are sent. If
    // peoplePerBatch were 100, 250 IDs would go out as 100, 100 and 50.
    for (let start = 0; start < ids.length; start += peoplePerBatch) {
      const some = ids.slice(start, start + peoplePerBatch);
      const answer = await callCloud('restoreContacts', { contactIds: some, exceptMerged });
      restoredIds.push(...answer.restoredIds);
      duplicateIds.push(...answer.duplicateIds);
    }
  }
  await untilSent(restoreBatches());
  const last = restoredIds.at(-1);
  // IDs are gathered in call order, so the last one comes from the latest call that restored
  // anybody.
  if (last) await changesArrived('contacts', last);
  logRestoredContacts(userId, restoredIds);
  // Blocked people are still in the trash, so the default status 'active' would find none of them.
  for (const duplicate of await selectPeople(userId, duplicateIds, 'deleted')) {
    logDuplicateBlocked(userId, duplicate, 'restore_contact');
  }
  const restored = restoredIds.length;
  // Includes duplicates and everyone else who wasn't restored: with 10 IDs, 7 restored and 2
  // duplicates, skipped is 3 and skippedDuplicate is 2.
  const skipped = ids.length - restored;
  const counts = { restored, skipped, skippedDuplicate: duplicateIds.length };
  const completed = { type: 'retention_funnel_bulk_restore_completed', ...counts };
  const blocked = { type: 'retention_funnel_bulk_restore_blocked', ...counts };
  logEntries(
    userId,
    ...(ids.length ? [{ ...completed, failureCount: duplicateIds.length }] : []),
    ...(skipped ? [blocked] : []),
  );
  const failures = duplicateIds.map((contactId) => ({ contactId, reason: 'duplicate_exists' }));
  return { ...counts, failures };
}

const onlyFromTrash = 'Only people in the trash can be deleted permanently.';

/** The backend rejects this if somebody was restored meanwhile on another device. */
async function purge(userId: string, people: Contact[]) {
  const linked = await readLinked(
    userId,
    people.map(({ id }) => id),
  );
  // Each person is deleted in the same callback as whatever is still linked to them, so that no
  // linked records are left behind.
  await writeInBatches(people, (batch, { id }) => {
    removeLinked(batch, linked.get(id) ?? []);
    batch.delete(doc(db, 'contacts', id));
  }).catch(explainRejection(onlyFromTrash));
}

/** Deletes a person from the trash for good. */
export async function purgeContact(userId: string, contactId: string) {
  const contact = await readContact(userId, contactId);
  // Stops an active person before anything is written, with the same sentence that a rejection by
  // the backend gives.
  if (contact.status !== 'deleted') throw new Error(onlyFromTrash);
  await purge(userId, [contact]);
  logEntries(userId, { type: 'retention_funnel_contact_purged', contactId });
  return { id: contactId };
}

export async function purgeAllDeletedContacts(userId: string, contactIds: readonly string[]) {
  // Active people among the IDs are left out here rather than causing an error, unlike in
  // purgeContact.
  const people = await selectPeople(userId, contactIds, 'deleted');
  await purge(userId, people);
  const purged = people.length;
  if (purged) logEntries(userId, { type: 'retention_funnel_bulk_purge_completed', purged });
  return { purged };
}
