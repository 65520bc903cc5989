import { isDeepStrictEqual } from 'node:util';
import type { Caller } from '../caller.ts';
import type { Data, Plain } from './plain.ts';

export type Operation = 'get' | 'list' | 'create' | 'update' | 'delete';

/** A read or write to be checked against the rules. */
export type Attempt = {
  caller: Caller | undefined;
  isAdministrator: boolean;
  operation: Operation;
  /** The document's path, or the collection's for a query. */
  path: string;
  /** The stored document, if any. For a query: the field values that its filters guarantee. */
  before?: Data;
  /** The document as the write would leave it. */
  after?: Data;
};

type Rule = (attempt: Attempt) => boolean;
type Rules = Partial<Record<Operation | 'read' | 'write', Rule>>;

const either =
  (...rules: Rule[]): Rule =>
  (attempt) =>
    rules.some((rule) => rule(attempt));

const both =
  (...rules: Rule[]): Rule =>
  (attempt) =>
    rules.every((rule) => rule(attempt));

const anyone: Rule = () => true;
const administrator: Rule = ({ isAdministrator }) => isAdministrator;

/** The path's second segment is the caller's uid: users/{uid} and everything under it. */
const self: Rule = ({ caller, path }) => caller !== undefined && path.split('/')[1] === caller.uid;

/**
 * The caller owns the document, before and after the write. Any signed-in user may read a missing
 * one.
 */
const owner: Rule = ({ caller, before, after }) =>
  caller !== undefined && [before, after].every((data) => !data || data.userId === caller.uid);

/**
 * Only from the trash is a person deleted for good. So a device that doesn't know yet that they were
 * restored can't leave their new date without them: its whole batch is rejected.
 */
const inTrash: Rule = ({ before }) => !before || before.status === 'deleted';

/**
 * Merges concern only people outside the trash. So a device that doesn't know of a merge can't
 * delete whom it kept, nor can one merge anybody into a person who was deleted meanwhile.
 */
const mergesOutsideTrash: Rule = ({ before, after }) =>
  isDeepStrictEqual(before?.mergedFromContactIds ?? [], after?.mergedFromContactIds ?? []) ||
  (before?.status !== 'deleted' && after?.status !== 'deleted');

const changedFields = ({ before = {}, after = {} }: Attempt) =>
  Object.keys({ ...before, ...after }).filter(
    (name) => !isDeepStrictEqual(before[name], after[name]),
  );

const changesOnly =
  (...names: string[]): Rule =>
  (attempt) =>
    changedFields(attempt).every((name) => names.includes(name));

const keeps =
  (...names: string[]): Rule =>
  (attempt) =>
    !changedFields(attempt).some((name) => names.includes(name));

/**
 * Only the backend gives a date to a person. Clients write a date with the person that they know, so a
 * device that doesn't know yet whose it is can't change or delete it: its whole batch is rejected.
 */
const keepsPerson = keeps('contactId');

const isText = (value: Plain | undefined, longest: number) =>
  typeof value === 'string' && value.trim() !== '' && value.length <= longest;

const isList = (value: Plain | undefined): value is Plain[] => Array.isArray(value);

const signer = ({ caller }: Attempt, uid: Plain | undefined) =>
  uid === 'anonymous' || (caller !== undefined && uid === caller.uid);

/** A new card is open and has no messages yet. */
const newCard: Rule = (attempt) => {
  const { recipient, status, messages, contributorUids, creatorUid } = attempt.after ?? {};
  return (
    isText(recipient, 200) &&
    status === 'open' &&
    isDeepStrictEqual([messages, contributorUids], [[], []]) &&
    signer(attempt, creatorUid)
  );
};

/** Appends exactly one message, in the caller's own name, to a card that is still open. */
const signature: Rule = (attempt) => {
  const { before = {}, after = {} } = attempt;
  if (isDeepStrictEqual(before, after)) return true; // The retry of a message that has arrived.
  const { messages: old, contributorUids: signers } = before;
  const { messages, contributorUids } = after;
  if (!isList(old) || !isList(signers) || !isList(messages) || !isList(contributorUids)) {
    return false;
  }
  const message = messages.at(-1);
  if (typeof message !== 'object' || !message || message instanceof Date || isList(message)) {
    return false;
  }
  const { text, sender, uid, addedAt, ...more } = message;
  return (
    before.status === 'open' &&
    messages.length === old.length + 1 &&
    isDeepStrictEqual(messages.slice(0, -1), old) &&
    isText(text, 5000) &&
    isText(sender, 200) &&
    isText(addedAt, 40) &&
    Object.keys(more).length === 0 &&
    signer(attempt, uid) &&
    isDeepStrictEqual(contributorUids, [...new Set([...signers, uid])])
  );
};

/** Who may do what, one row for each collection. Anything without a rule is denied. */
const table: Record<string, Rules> = {
  users: {
    read: either(self, administrator),
    write: both(
      self,
      keeps(
        'slackIntegration',
        'emailDelivery',
        'adminTag',
        'adminTaggedAt',
        'churnRisk',
        'referralCredited',
      ),
    ),
    update: both(administrator, changesOnly('adminTag', 'adminTaggedAt')),
    delete: administrator,
  },
  'users/*/greetings': { read: self, write: self },
  contacts: {
    read: owner,
    create: owner,
    update: both(owner, mergesOutsideTrash),
    delete: both(owner, inTrash),
  },
  events: {
    read: owner,
    create: owner,
    update: both(owner, keepsPerson),
    delete: owner,
  },
  reminders: { read: owner, write: owner },
  emailLogs: { read: either(owner, administrator), create: owner },
  funnelEvents: { read: owner, create: owner },
  publicProfiles: { get: anyone, write: self },
  pushSubscriptions: { delete: self },
  referrals: {
    read: either(
      administrator,
      ({ caller, before }) => caller !== undefined && before?.referrerId === caller.uid,
    ),
  },
  groupCards: {
    get: anyone,
    create: newCard,
    update: both(changesOnly('messages', 'contributorUids'), signature),
  },
  sharedGreetings: { get: owner },
  utmTracking: { read: administrator },
  '_analytics/*/logs': { read: administrator },
};

const rulesFor = new Map(Object.entries(table));

/** The one place that decides what a client may read and write. */
export function isAllowed(attempt: Attempt): boolean {
  const { operation, path } = attempt;
  const collection = operation === 'list' ? path : path.slice(0, path.lastIndexOf('/'));
  const pattern = collection
    .split('/')
    .map((name, index) => (index % 2 ? '*' : name))
    .join('/');
  const rules = rulesFor.get(pattern);
  const group = operation === 'get' || operation === 'list' ? 'read' : 'write';
  return Boolean(rules?.[operation]?.(attempt) || rules?.[group]?.(attempt));
}
