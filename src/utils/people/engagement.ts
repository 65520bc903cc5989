/*
 * Derives log entries about the user's list and writes them to the `emailLogs` collection. The log
 * functions start their work through `inBackground`, and callers needn't wait for it; the work
 * reads what it needs, builds the entries and saves them in one batch. A new, changed or restored
 * person is measured against the other active people, so they are taken out of the list first, or
 * they would count as already there.
 */
import {
  collection,
  type DocumentSnapshot,
  doc,
  getDoc,
  serverTimestamp,
  setDoc,
  type WriteBatch,
  writeBatch,
} from 'firebase/firestore';
import { DAY } from '#rules/civilDate.ts';
import { type Person, parseContactDate } from '#rules/personData.ts';
import { longAway } from '../account/returnVisits.ts';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { coverageEntries, type Entry, type PersonChange } from './coverage.ts';
import { contacts } from './records.ts';

/*
 * The engagement log tells the backend how a user's list develops, so that it can send relevant
 * e-mails. It is written after the user's own data is saved: nothing waits for it, and its
 * failures are only logged.
 */

export async function inBackground(work: () => Promise<unknown>) {
  // Awaited inside the `try`, so that a rejection ends here, too. That is why callers can leave
  // the promise alone.
  try {
    await work();
  } catch (error) {
    logger.warn('An engagement entry was not saved:', cloudError(error));
  }
}

export function addEntries(batch: WriteBatch, userId: string, entries: Entry[]) {
  for (const entry of entries) {
    const envelope = { userId, createdAt: serverTimestamp() };
    // The envelope is spread last, so an entry can't replace the user or the time. Nothing is sent
    // until the batch is committed.
    batch.set(doc(collection(db, 'emailLogs')), { ...entry, ...envelope });
  }
}

export async function saveEntries(userId: string, entries: Entry[]) {
  if (entries.length === 0) return;
  const batch = writeBatch(db);
  addEntries(batch, userId, entries);
  await batch.commit();
}

export const logEntries = (userId: string, ...entries: Entry[]) =>
  inBackground(() => saveEntries(userId, entries));

export function logDuplicateBlocked(
  userId: string,
  {
    name,
    eventType,
    email,
    phone,
  }: Partial<Pick<Person, 'name' | 'eventType' | 'email' | 'phone'>>,
  source: 'create_contact' | 'update_contact' | 'restore_contact',
) {
  // Records whether there is an email or phone number, not the values. An empty name becomes null,
  // because Firestore refuses undefined by default.
  logEntries(userId, {
    type: 'retention_contact_duplicate_blocked',
    source,
    contactName: name || null,
    eventType: eventType || 'Birthday',
    hasEmail: Boolean(email?.trim()),
    hasPhone: Boolean(phone?.trim()),
  });
}

export const readUser = (userId: string) => getDoc(doc(db, 'users', userId));

/** Whole days since the user's last visit; undefined if unknown. */
export function idleDays(user: DocumentSnapshot): number | undefined {
  // The first field that is set counts, not the latest of the three.
  const fields = ['lastActiveAt', 'lastLoginAt', 'activation.lastEngagementAt'];
  const last = parseContactDate(fields.map((field) => user.get(field)).find(Boolean));
  // Begun days don't count, so 47 hours give 1, and a visit in the future, as clocks may differ,
  // gives 0.
  return last ? Math.max(0, Math.floor((Date.now() - last.getTime()) / DAY)) : undefined;
}

/** The log entry for a user who returns after a while, if they opted in to e-mails. */
function reactivated(
  user: DocumentSnapshot,
  { name, eventType }: { name?: string; eventType?: string },
): Entry[] {
  const optOut =
    user.get('reEngagementOptOut') ?? user.get('retentionPreferences.reEngagementOptOut');
  const inactiveDays = idleDays(user) ?? 0;
  // Only an explicit false is consent: a user without the setting gets no entry. An unknown last
  // visit counts as 0 days.
  if (optOut !== false || inactiveDays < longAway) return [];
  const type = 'reengagement_contact_reactivated';
  return [{ type, inactiveDays, contactName: name || null, eventType: eventType || 'Birthday' }];
}

const activeOthers = async (userId: string, contactId: string) =>
  (await contacts.read(userId)).filter(({ id, status }) => status === 'active' && id !== contactId);

/** Logs how a change to a person affects the completeness of the list. */
export function logCoverage(userId: string, contactId: string, change: PersonChange) {
  inBackground(async () => {
    const others = await activeOthers(userId, contactId);
    await saveEntries(userId, coverageEntries(others, change));
  });
}

export function logNewContact(userId: string, contactId: string, person: Person) {
  inBackground(async () => {
    const user = await readUser(userId);
    // Done only while `firstContactAt` is missing. The merge leaves the other fields of
    // `activation` in place.
    if (user.exists() && !user.get('activation.firstContactAt')) {
      const now = new Date().toISOString();
      const activation = { firstContactAt: now, lastContactAt: now };
      await setDoc(user.ref, { activation, updatedAt: serverTimestamp() }, { merge: true });
    }
    const others = await activeOthers(userId, contactId);
    const coverage = coverageEntries(others, { after: person, source: 'create_contact' });
    await saveEntries(userId, [...reactivated(user, person), ...coverage]);
  });
}

export function logRestoredContacts(userId: string, contactIds: readonly string[]) {
  inBackground(async () => {
    const [user, people] = await Promise.all([readUser(userId), contacts.read(userId)]);
    const active = people.filter(({ status }) => status === 'active');
    // Ids of people who aren't active are dropped here.
    const restored = active.filter(({ id }) => contactIds.includes(id));
    const others = active.filter(({ id }) => !contactIds.includes(id));
    const source = 'restore_contact';
    const entries = restored.flatMap((person) => {
      const { id: contactId, eventType } = person;
      const recovered = { type: 'reengagement_contacts_recovered_from_empty', source, eventType };
      const said = [
        ...(others.length === 0 ? [{ ...recovered, activeCount: 1 }] : []),
        ...reactivated(user, person),
        ...coverageEntries(others, { after: person, source }),
        { type: 'retention_funnel_contact_restored', contactId, eventType },
      ];
      // Each person counts as present for the next: with two restored into an empty list, only the
      // first is logged as its recovery, and the second is measured against one.
      others.push(person);
      return said;
    });
    await saveEntries(userId, entries);
  });
}
