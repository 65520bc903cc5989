/*
 * Checks the decisions of `isAllowed` with two tables of attempts, one that must be allowed and
 * one that must be refused. Each row names the caller, the operation, the path and the document
 * before and after, which `decide` turns into an attempt. No store is involved, so a row has to
 * supply the documents itself. Many refused rows differ from an allowed one in a single detail,
 * which shows the rule that they test.
 */
import { expect, test } from 'vitest';
import { callerOf } from '../../tests/helpers/services.ts';
import type { Data } from './plain.ts';
import { isAllowed, type Operation } from './rules.ts';

const mine = { userId: 'ada', name: 'Eve' };
const foreign = { userId: 'bob' };
/**
 * `adminTag` is a field that administrators may change and the user may not, so the same update
 * appears in both tables with different callers.
 */
const profile = { uid: 'ada', adminTag: 'vip' };
const message = {
  text: 'All the best',
  sender: 'Ada',
  uid: 'ada',
  addedAt: '2026-12-26T05:12:09Z',
};
const card = {
  recipient: 'Eve',
  status: 'open',
  creatorUid: 'ada',
  messages: [],
  contributorUids: [],
};
/**
 * A signature has to add its uid to `contributorUids` along with the message.
 */
const signed = { ...card, messages: [message], contributorUids: ['ada'] };
/**
 * Coming from the empty `card`, this adds two messages at once, while a signature must make the
 * list exactly one longer.
 */
const signedTwice = { ...signed, messages: [message, message] };

/**
 * For a list, `path` is the collection and `before` holds the fields that the filters guarantee.
 * Otherwise a missing `before` means that no document is stored.
 */
type Case = [who: string, operation: Operation, path: string, before?: Data, after?: Data];

/**
 * Updating `signed` to itself stands for the retry of a message that has arrived. In the anonymous
 * signature, the messages grow from one to two and the uids become ada and anonymous.
 */
const allowed: Case[] = [
  ['ada', 'get', 'contacts/1', mine],
  ['ada', 'get', 'contacts/missing'],
  ['ada', 'list', 'contacts', { userId: 'ada' }],
  ['ada', 'create', 'reminders/1', undefined, mine],
  ['ada', 'update', 'events/1', mine, { ...mine, name: 'Kim' }],
  ['ada', 'delete', 'contacts/1', { ...mine, status: 'deleted' }],
  ['ada', 'create', 'users/ada', undefined, { uid: 'ada' }],
  ['ada', 'update', 'users/ada', profile, { ...profile, name: 'Ada' }],
  ['ada', 'list', 'users/ada/greetings', {}],
  ['ada', 'create', 'emailLogs/1', undefined, mine],
  ['nobody', 'get', 'publicProfiles/ada', {}],
  ['ada', 'get', 'sharedGreetings/1', mine],
  ['ada', 'delete', 'pushSubscriptions/ada', {}],
  ['ada', 'list', 'referrals', { referrerId: 'ada' }],
  ['ada', 'create', 'groupCards/1', undefined, card],
  ['ada', 'update', 'groupCards/1', card, signed],
  ['ada', 'update', 'groupCards/1', signed, signed],
  [
    'nobody',
    'update',
    'groupCards/1',
    signed,
    {
      ...signed,
      messages: [message, { ...message, uid: 'anonymous' }],
      contributorUids: ['ada', 'anonymous'],
    },
  ],
  ['admin', 'list', 'users', {}],
  ['admin', 'list', '_analytics/ab_tests/logs', {}],
  ['admin', 'update', 'users/ada', profile, { ...profile, adminTag: '' }],
  ['admin', 'delete', 'users/ada', profile],
];

/**
 * An empty `before` isn't the same as none: listing contacts with `{}` promises no owner and is
 * refused, while getting a missing contact is allowed. Ownership is tested in both directions,
 * since neither giving a contact away nor taking one over may pass. `constructor` must find no
 * rule although plain objects inherit that name, and a subcollection doesn't inherit the rules of
 * its parent.
 */
const refused: Case[] = [
  ['nobody', 'get', 'contacts/1', mine],
  ['nobody', 'get', 'contacts/missing'],
  ['ada', 'get', 'contacts/1', foreign],
  ['ada', 'list', 'contacts', {}],
  ['ada', 'list', 'contacts', foreign],
  ['ada', 'create', 'contacts/1', undefined, foreign],
  ['ada', 'update', 'contacts/1', mine, foreign],
  ['ada', 'update', 'contacts/1', foreign, mine],
  ['ada', 'delete', 'contacts/1', { ...mine, status: 'active' }],
  ['ada', 'update', 'events/1', { ...mine, contactId: 'eve' }, mine],
  ['ada', 'delete', 'events/1', foreign],
  ['ada', 'get', 'users/bob', {}],
  ['ada', 'list', 'users', {}],
  ['ada', 'get', 'users/bob/greetings/1', {}],
  ['ada', 'update', 'users/ada', profile, { ...profile, adminTag: '' }],
  [
    'ada',
    'update',
    'users/ada',
    profile,
    { ...profile, slackIntegration: { status: 'connected' } },
  ],
  ['ada', 'create', 'users/ada', undefined, { emailDelivery: { status: 'ok' } }],
  ['ada', 'delete', 'users/ada', profile],
  ['ada', 'update', 'emailLogs/1', mine, { ...mine, name: 'Kim' }],
  ['ada', 'delete', 'funnelEvents/1', mine],
  ['nobody', 'list', 'publicProfiles', {}],
  ['ada', 'update', 'publicProfiles/bob', {}, {}],
  ['ada', 'list', 'referrals', {}],
  ['nobody', 'list', 'groupCards', {}],
  ['ada', 'delete', 'groupCards/1', card],
  ['ada', 'update', 'groupCards/1', card, { ...card, status: 'closed' }],
  ['ada', 'update', 'groupCards/1', card, signedTwice],
  ['bob', 'update', 'groupCards/1', card, signed],
  ['ada', 'update', 'groupCards/1', { ...card, status: 'closed' }, { ...signed, status: 'closed' }],
  ['ada', 'update', 'groupCards/1', signed, { ...signed, messages: [] }],
  ['admin', 'get', 'contacts/1', mine],
  ['admin', 'update', 'users/ada', profile, { ...profile, email: 'x@example.com' }],
  ['ada', 'get', 'constructor/1', mine],
  ['ada', 'get', 'contacts/1/notes/2', mine],
];

function decide([who, operation, path, before, after]: Case) {
  // Only 'nobody' is signed out. 'admin' has a caller as well, and the administrator flag is set
  // separately.
  const caller = who === 'nobody' ? undefined : callerOf(who);
  return isAllowed({ caller, isAdministrator: who === 'admin', operation, path, before, after });
}

test.each(allowed)('%s may %s %s', (...access) => expect(decide(access)).toBe(true));
test.each(refused)('%s may not %s %s', (...access) => expect(decide(access)).toBe(false));
