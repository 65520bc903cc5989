/*
 * Checks that mails queued by a client go only to the caller, that bad requests queue nothing, and
 * that a daily limit holds. Each test gets new services whose clock reads the shared variable now.
 */
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { callerOf, openTestServices } from '../../tests/helpers/services.ts';
import queueClientEmail from '../functions/queueClientEmail.ts';
import type { Services } from '../services.ts';

let now: number;
let services: Services;
const ruth = callerOf('ruth');

// The evening before the birthday on 3 March, so the reminder's subject says "tomorrow". The two
// events differ only in their owner.
beforeEach(() => {
  now = Date.parse('2026-03-02T18:00Z');
  services = openTestServices(() => now);
  const birthday = { name: 'Ann', eventType: 'Birthday', rawDate: '1985-03-03T12:00:00Z' };
  services.documents
    .batch()
    .set('events/own', { ...birthday, userId: 'ruth' })
    .set('events/foreign', { ...birthday, userId: 'adam' })
    .commit();
});

const queue = (data: Record<string, string>, caller = ruth) =>
  queueClientEmail({ ...services, caller, data });

test.each([
  ['test-email', 'Tivalune Email Verification'],
  ['welcome', 'Welcome to Tivalune!'],
  ['event-reminder', "Ann's birthday is tomorrow"],
])('%s goes to the caller, whatever recipient is passed', async (type, subject) => {
  const { id } = await queue({ type, eventId: 'own', to: 'adam@example.com', userId: 'adam' });
  expect(services.mail.list()).toMatchObject([{ to: ruth.email, subject }]);
  expect(services.documents.get(`emailLogs/${id}`)).toMatchObject({ userId: 'ruth', subject });
});

// The second ID would lead out of the events collection. toThrow sees only errors thrown at once,
// so these checks must fail before any promise is returned.
test.each([
  [{ type: 'event-reminder', eventId: 'foreign' }, ruth, 'not found'],
  [{ type: 'event-reminder', eventId: '../users/adam' }, ruth, 'not valid'],
  [{ type: 'welcome' }, { ...ruth, emailVerified: false }, 'Verify your email'],
])('%o is rejected', (data, caller, message) => {
  expect(() => queue(data, caller)).toThrow(message);
  expect(services.mail.list()).toEqual([]);
});

// 18:00 UTC is 10:00 AM eight hours behind it. The refused mail isn't queued, so a day later the
// total is 20 + 1.
test('a user gets at most twenty in 24 hours', () => {
  for (let sent = 0; sent < 20; sent++) queue({ type: 'test-email' });
  expect(() => queue({ type: 'welcome' })).toThrow(/Try again tomorrow from 10:00\sAM/);
  now += DAY;
  queue({ type: 'welcome' });
  expect(services.mail.list()).toHaveLength(21);
});
