/*
 * Runs the callable functions against test services with a clock that the tests control, and
 * checks the stored documents as well as the answers. Covered are repeated calls, recurrence of
 * past dates, ownership in restoring and repairing, and the conditions for counting a referral.
 * Each test opens services of its own and signs up its users there.
 */
import { expect, test } from 'vitest';
import { HOUR } from '#rules/civilDate.ts';
import { openTestServices } from '../../tests/helpers/services.ts';
import createContact from './createContact.ts';
import createEvent from './createEvent.ts';
import ensureContactOccasion from './ensureContactOccasion.ts';
import recordReferralSignup from './recordReferralSignup.ts';
import restoreContact from './restoreContact.ts';
import restoreContacts from './restoreContacts.ts';

function open() {
  let now = Date.parse('2026-03-05T12:00Z');
  const services = openTestServices(() => now);
  const { accounts, database } = services;
  function signUp(email: string, isVerified = true) {
    // The address serves as the Google ID too, so different addresses are different Google users.
    const { tokens } = accounts.logInWithGoogle({ id: email, email, name: '' }, true);
    // The flag is cleared straight in the table, before the caller is derived from the token.
    if (!isVerified)
      database.prepare('UPDATE accounts SET email_verified = 0 WHERE email = ?').run(email);
    const caller = accounts.sessions.callerOf(tokens?.idToken ?? '');
    return { ...services, caller, uid: caller?.uid ?? '' };
  }
  // The services read `now` through the closure, so waiting takes effect in them at once.
  return { ...services, signUp, wait: (ms: number) => (now += ms) };
}

test('a call that is repeated with its key creates nothing twice', () => {
  const { documents, signUp } = open();
  const data = { name: 'Ann', eventDate: '1990-05-12', idempotencyKey: 'one' };
  const date = { name: 'Trip', rawDate: '2027-05-12', idempotencyKey: 'two' };
  // Both users send the same keys, so this also shows that one user's key doesn't lead to
  // another's records.
  for (const user of [signUp('ada@example.com'), signUp('bob@example.com')]) {
    expect(createContact({ ...user, data })).toEqual(createContact({ ...user, data }));
    expect(createEvent({ ...user, data: date })).toEqual(createEvent({ ...user, data: date }));
  }
  expect(documents.list('contacts')).toHaveLength(2);
  // Each user has the person's date and the trip, which makes 2 × 2 = 4.
  expect(documents.list('events')).toHaveLength(4);
});

test('a day long ago comes back, as a wedding left at Birthday or an occasion in own words', () => {
  const { documents, signUp } = open();
  const add = (name: string, eventDate: string, eventType?: string) =>
    createContact({ ...signUp('ada@example.com'), data: { name, eventDate, eventType } });
  // Today is 5 March 2026 here. The weddings are added without an occasion: the one of 1985 has
  // passed and becomes yearly, while Kate's is still ahead and stays one-time.
  add("Mom and Dad's wedding", '1985-03-02');
  add("Kate's wedding", '2026-06-02');
  add('Raj', '2018-04-04', 'Hire date');
  // A graduation doesn't come back, so its past date is refused and adds no reminder to the list
  // below.
  expect(() => add('Ben', '2018-04-04', 'Graduation')).toThrow('That date has passed.');
  const repeats = documents.list('reminders').map(({ data }) => data.recurrence);
  expect(repeats.toSorted()).toEqual(['one-time', 'yearly', 'yearly']);
});

test('a wedding long ago stays yearly when its person is saved or repaired', () => {
  const { documents, signUp } = open();
  const ada = signUp('ada@example.com');
  const name = "Mom and Dad's wedding";
  const person = { name, eventDate: '1985-03-02', eventType: 'Birthday' };
  // This date belongs to no person yet, so createContact takes it over.
  createEvent({ ...ada, data: { name, rawDate: '1985-03-02', eventType: 'Anniversary' } });
  createContact({ ...ada, data: person });
  const isYearly = () => {
    for (const path of ['events', 'reminders']) {
      // An array has to match in length too, so this also proves that there is just one date and
      // one reminder.
      expect(documents.list(path)).toMatchObject([{ data: { recurrence: 'yearly' } }]);
    }
  };
  isYearly();
  // With both collections emptied, the repair has only the person to work from and must find the
  // yearly recurrence again.
  for (const path of ['events', 'reminders']) documents.deleteTree(path);
  const [saved] = documents.list('contacts');
  ensureContactOccasion({ ...ada, data: { contactId: saved?.id } });
  isYearly();
});

test("restoring or repairing people touches nothing of somebody else's", () => {
  const { documents, signUp } = open();
  const ada = signUp('ada@example.com');
  const person = { userId: ada.uid, eventDate: '1990-05-12', eventType: 'Birthday' };
  // Bob's reminders carry the IDs that Ada's records would use: 'one' is the trashed date of Ann,
  // and 'two' is Eve's date. Writing to those IDs would overwrite his.
  documents
    .batch()
    .set('reminders/one', { userId: 'bob' })
    .set('reminders/two', { userId: 'bob' })
    .set('contacts/1', { ...person, name: 'Ann', status: 'deleted', trashedEventId: 'one' })
    .set('contacts/2', { ...person, name: 'Eve', status: 'active' })
    .set('contacts/3', { ...person, name: 'Bea', status: 'deleted', userId: 'bob' })
    .set('events/two', { userId: ada.uid, contactId: '2', source: 'contact' })
    .commit();
  // Bob's person and the unknown ID are passed over without an error, and appear in neither list.
  expect(restoreContacts({ ...ada, data: { contactIds: ['1', '3', 'gone'] } })).toEqual({
    restoredIds: ['1'],
    duplicateIds: [],
  });
  // The first call gives Eve's date a reminder under a random ID. The second must recognize it by
  // the date that it names, or there would be a third.
  for (const _twice of [1, 2]) ensureContactOccasion({ ...ada, data: { contactId: '2' } });
  expect(documents.list('reminders', { userId: 'bob' })).toHaveLength(2);
  // One is from restoring Ann and one from repairing Eve.
  expect(documents.list('reminders', { userId: ada.uid })).toHaveLength(2);
});

test.each([
  ["somebody else's person is not restored", restoreContact, { userId: 'bob', status: 'deleted' }],
  ["somebody else's person is not repaired", ensureContactOccasion, { userId: 'bob' }],
  ['a person in the trash is not repaired', ensureContactOccasion, { status: 'deleted' }],
])('%s', (_, run, differences) => {
  const { documents, signUp } = open();
  const ada = signUp('ada@example.com');
  const person = { userId: ada.uid, name: 'Ann', eventDate: '1990-05-12', eventType: 'Birthday' };
  documents
    .batch()
    .set('contacts/1', { ...person, status: 'active', ...differences })
    .commit();
  expect(() => run({ ...ada, data: { contactId: '1' } })).toThrow('There is no such person.');
  // The refusal must come before anything is written.
  expect(documents.list('events')).toEqual([]);
});

test.each([
  ['a verified friend on their first day', { after: 23 * HOUR }, 1],
  ['an older account', { after: 25 * HOUR }, undefined],
  ['an unverified friend', { isVerified: false }, undefined],
  ['an unverified inviter', { isInviterVerified: false }, undefined],
  ["an alias of the inviter's address", { email: 'ada+2@example.com' }, undefined],
])('the referral count after %s', (_, differences, joined) => {
  // Each row changes one condition of a case that would count, so a missing count can be put down
  // to that condition.
  const usual = { email: 'bob@example.com', isVerified: true, isInviterVerified: true, after: 0 };
  const { email, isVerified, isInviterVerified, after } = { ...usual, ...differences };
  const { documents, signUp, wait } = open();
  const inviter = signUp('ada@example.com', isInviterVerified);
  const friend = signUp(email, isVerified);
  wait(after);
  // The first eight characters of the inviter's ID are the code.
  const data = { referralCode: inviter.uid.slice(0, 8) };
  // The second call must not count the same friend again: the first row still expects 1.
  for (const _twice of [1, 2]) recordReferralSignup({ ...friend, data });
  expect(documents.get(`referrals/${inviter.uid}`)?.joined).toBe(joined);
});
