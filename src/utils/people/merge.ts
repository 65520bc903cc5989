/*
 * Folds contacts that stand for the same person into one of them, with their dates and reminders.
 * Picked people are checked first, while the automatic run groups the active contacts by itself;
 * both hand each set to the same merge step. That step reads the linked dates, collects texts,
 * sends and messages, and commits the kept person and the trashed copies in one batch. Anything
 * missing around the kept person is looked after only once that batch has been committed.
 */
import { serverTimestamp, writeBatch } from 'firebase/firestore';
import { samenessKeys } from '#rules/contactKeys.ts';
import { typedMessage } from '#rules/messages/chosenMessage.ts';
import { mergedTexts } from '#rules/personData.ts';
import { db } from '../cloud/cloudClient.ts';
import { groupBy } from '../groupBy.ts';
import { changedPerson, replaceMissing } from './editPerson.ts';
import { logEntries } from './engagement.ts';
import { readLinked, writePerson } from './linked.ts';
import { type Contact, contacts } from './records.ts';
import { distinct, selectPeople } from './selection.ts';
import { explainRejection, moveToTrash } from './trash.ts';

/** Merges duplicates: one person is kept, the others go to the trash. */
export async function mergeContacts(userId: string, keepId: string, otherIds: readonly string[]) {
  // Repeated IDs and the kept person's own go first: keeping a with others b, b, a leaves only b.
  // Otherwise the kept person could be merged into themselves and land in the trash.
  const wanted = distinct(otherIds).filter((id) => id !== keepId);
  if (wanted.length === 0) return { mergedInto: keepId, mergedCount: 0 };
  const [kept, ...others] = await selectPeople(userId, [keepId, ...wanted]);
  // The kept person was asked for first, so another ID in front, or no result at all, means they
  // are gone.
  if (kept?.id !== keepId) {
    throw new Error('The person to keep was not found. Refresh the page and try again.');
  }
  const { occasion } = samenessKeys(kept);
  if (others.some((other) => samenessKeys(other).occasion !== occasion)) {
    throw new Error(
      'These are different occasions, and a merge would keep only one of the dates. Select entries for the same occasion.',
    );
  }
  if (others.length > 0) await merge(userId, kept, others);
  return { mergedInto: keepId, mergedCount: others.length };
}

async function merge(userId: string, kept: Contact, others: Contact[]) {
  const ids = others.map(({ id }) => id);
  const linked = await readLinked(userId, [kept.id, ...ids]);
  // The kept person's dates come last on purpose: below, later sends overwrite earlier ones under
  // the same key, and the last typed message is the one chosen.
  const dates = [...ids, kept.id].flatMap((id) => linked.get(id) ?? []);
  // Earlier merges count, too: messages say for which of the copies they were written.
  const mergedFromContactIds = distinct([
    ...[kept, ...others].flatMap((person) => person.mergedFromContactIds ?? []),
    ...ids,
  ]);
  // What was sent and typed for a copy was theirs, too.
  const sends = Object.assign({}, ...dates.map(({ date }) => date.sends));
  const chosenMessage = dates.map(({ date }) => date.chosenMessage).findLast(typedMessage);
  const batch = writeBatch(db);
  writePerson(batch, {
    contact: kept,
    person: changedPerson(kept, mergedTexts(kept, others)),
    dates: linked.get(kept.id),
    dateFields: { sends, chosenMessage },
    contactFields: { mergedAt: serverTimestamp(), mergedFromContactIds },
  });
  for (const other of others) {
    moveToTrash(batch, other, linked.get(other.id), { mergedIntoContactId: kept.id });
  }
  await batch.commit().catch(explainRejection());
  await replaceMissing(kept.id, linked.get(kept.id));
}

/**
 * A missing or unreadable creation time counts as infinitely late, so such a contact is kept only
 * if no dated one is in the group.
 */
const createdAt = (person: Contact) =>
  Date.parse(person.createdAt ?? '') || Number.POSITIVE_INFINITY;

/** Merges all people who were saved twice into the ones that were saved first. */
export async function autoMergeDuplicateContacts(userId: string) {
  const people = (await contacts.read(userId)).filter(({ status }) => status === 'active');
  const groups = groupBy(people, (person) => {
    const { monthDay, occasion, name, email, phone } = samenessKeys(person);
    // Only the first filled key counts, so people with different names stay apart even with one
    // email. The year is not compared.
    const identity = name || email || phone;
    return monthDay && identity ? `${monthDay}|${occasion}|${identity}` : '';
  });
  groups.delete('');
  const copies = [...groups.values()].filter((group) => group.length > 1);
  let merged = 0;
  // One batch for each group, in turn: if one fails, the earlier groups stay merged.
  for (const group of copies) {
    const [oldest, ...others] = group.toSorted((a, b) => compare(createdAt(a), createdAt(b)));
    if (!oldest) continue;
    await merge(userId, oldest, others);
    merged += others.length;
  }
  const counts = { merged, groups: copies.length };
  if (merged > 0) logEntries(userId, { type: 'retention_contacts_auto_merged', ...counts });
  return counts;
}

/**
 * Infinity minus Infinity is NaN, so equal times are caught first.
 */
const compare = (a: number, b: number) => (a === b ? 0 : a - b);
