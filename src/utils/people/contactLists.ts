import { cloudError } from '../cloud/cloudError.ts';
import type { OwnList } from '../cloud/liveList.ts';
import { onNewDay } from '../dates/onNewDay.ts';
import { type Contact, contacts } from './records.ts';

/** The sync state that screens show for a list: live, cached or still saving. */
export type ContactSyncStatus = {
  fromCache: boolean;
  hasPendingWrites: boolean;
  syncStatus?: 'pending_writes' | 'cache' | 'live';
  syncedAt: string;
  error: string;
  errorCode: string;
};

type ListTime = 'updatedAt' | 'deletedAt';

/** Null is a pending server timestamp, so it counts as the newest. */
function timeOf(value: string | null | undefined): number {
  return value === null ? Number.POSITIVE_INFINITY : Date.parse(value ?? '') || 0;
}

/** The order of every list of people: pinned first, then what changed last. */
export function sortContactsForList(
  people: readonly Contact[],
  field: ListTime = 'updatedAt',
): Contact[] {
  const rank = new Map(people.map((person) => [person, timeOf(person[field])]));
  const newerFirst = (a: number, b: number) => (a === b ? 0 : b - a);
  return people.toSorted(
    (a, b) =>
      Number(b.pinned === true) - Number(a.pinned === true) ||
      newerFirst(rank.get(a) ?? 0, rank.get(b) ?? 0),
  );
}

const listed = (people: readonly Contact[], status: Contact['status'], field: ListTime) =>
  sortContactsForList(
    people.filter((person) => person.status === status),
    field,
  );

function statusOf({ fromCache, hasPendingWrites }: OwnList<Contact>): ContactSyncStatus {
  const syncStatus = hasPendingWrites ? 'pending_writes' : fromCache ? 'cache' : 'live';
  const syncedAt = new Date().toISOString();
  return { fromCache, hasPendingWrites, syncStatus, syncedAt, error: '', errorCode: '' };
}

/** Subscribes to the user's people. Returns an unsubscribe function. */
export function subscribeToContacts(
  userId: string,
  onList: (people: Contact[]) => void,
  onError: (error: Error) => void = () => {},
  onStatus: (status: ContactSyncStatus) => void = () => {},
): () => void {
  let shown: readonly Contact[] | undefined;
  const show = (people: readonly Contact[]) => onList(listed(people, 'active', 'updatedAt'));
  // Copies, because rows are drawn again only for a new object.
  const stopDays = onNewDay(() => shown && show(shown.map((person) => ({ ...person }))));
  const stop = contacts.follow(
    userId,
    (own) => {
      if (own.list !== shown) show(own.list);
      shown = own.list;
      onStatus(statusOf(own));
    },
    (error) => {
      onError(error);
      onStatus({
        fromCache: true,
        hasPendingWrites: false,
        syncedAt: new Date().toISOString(),
        error: error.message || 'Sync failed',
        errorCode: cloudError(error).code,
      });
    },
  );
  return () => {
    stop();
    stopDays();
  };
}

/** Subscribes to the people in the trash. */
export function subscribeToDeletedContacts(
  userId: string,
  onList: (people: Contact[]) => void,
  onError: (error: Error) => void = () => {},
): () => void {
  let shown: readonly Contact[] | undefined;
  return contacts.follow(
    userId,
    ({ list }) => {
      if (list !== shown) onList(listed(list, 'deleted', 'deletedAt'));
      shown = list;
    },
    onError,
  );
}

export async function getContacts(userId: string): Promise<Contact[]> {
  return listed(await contacts.read(userId), 'active', 'updatedAt');
}
