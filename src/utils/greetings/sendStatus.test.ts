/*
 * Checks how a message's stored delivery fields become a status and a sentence, and how the rates
 * over several sends treat those whose opens can't be seen. The cases spread `emailed` and
 * override single fields, so each shows what one field changes.
 */
import { expect, test } from 'vitest';
import {
  canCheckDelivery,
  type DeliveredGreeting,
  emailSendStatus,
  greetingSendStatus,
  sendStatusSentence,
} from './sendStatus.ts';
import { sentSummary, trackingNote } from './sentSummary.ts';

const emailed = { deliveryMethod: 'email', sentTo: 'ann@example.com' };
/**
 * Months count from 0, so 2 is March. The time is local, as is the formatted date, so the
 * sentences hold in any time zone.
 */
const sentAt = new Date(2026, 2, 2, 9);

// 'Queued ' matches only once trimmed and lowercased. A bounce outranks both 'delivered' and an
// open, and the openCount '2' counts as a number.
test.each<[DeliveredGreeting, string | null, string]>([
  [
    { ...emailed, sent: false, deliveryStatus: 'Queued ' },
    'queued',
    'Your message to ann@example.com is on its way.',
  ],
  [{ ...emailed, sent: true, sentAt }, 'sent', 'Message sent to ann@example.com on March 2, 2026.'],
  [
    {
      ...emailed,
      deliveryStatus: 'delivered',
      providerDeliveryState: 'bounced',
      deliveryTracking: { openCount: 1 },
    },
    'failed',
    "Couldn't deliver to ann@example.com. Check the address, then send it again.",
  ],
  [
    { ...emailed, sent: true, deliveryTracking: { openCount: '2', firstOpenedAt: sentAt } },
    'opened',
    'Message sent to ann@example.com. Opened on March 2, 2026.',
  ],
  [{ sent: true }, null, ''],
])('%j is %s', (greeting, status, sentence) => {
  expect(emailSendStatus(greeting)).toBe(status);
  expect(sendStatusSentence(greeting)).toBe(sentence);
});

test('delivery is checked only when the mail service may have a newer status', () => {
  const sent = { ...emailed, sent: true, deliveryProvider: 'SendGrid', providerMessageId: '1' };
  expect(canCheckDelivery(sent)).toBe(true);
  expect(canCheckDelivery({ ...sent, deliveryStatus: 'delivered' })).toBe(false);
  expect(canCheckDelivery({ ...sent, providerMessageId: '' })).toBe(false);
  expect([{ sent: true }, {}].map(greetingSendStatus)).toEqual(['marked', 'notSent']);
});

test('rates leave out what was sent for a date', () => {
  // Only `opened` is trackable, so the open rate is 1 of 1, or 100, not 50 for 1 of 2.
  const opened = { ...emailed, sent: true, deliveryTracking: { openCount: 1 } };
  const untracked = { ...emailed, sent: true, deliveryTracking: { trackingEnabled: false } };
  const forDate = { ...untracked, eventId: 'ann' };
  const summary = sentSummary([opened, forDate]);
  expect(summary).toMatchObject({ total: 2, opened: 1, openRate: 100, clickRate: 0, unopened: 0 });
  expect(trackingNote(summary)).toBe(
    "Opens can't be seen for 1 of these 2 sends (messages sent for a date), so the rates leave it out.",
  );
  // One untracked send without an `eventId` is enough for the note to stop giving dates as the
  // reason.
  for (const other of [{ ...emailed, sent: true }, untracked]) {
    expect(trackingNote(sentSummary([opened, forDate, other]))).not.toContain('date');
  }
  expect(trackingNote(sentSummary([forDate]))).toBe(
    "Opens can't be seen for this send: messages sent for a date go out without open tracking.",
  );
  expect(trackingNote(sentSummary([opened]))).toBe('');
});
