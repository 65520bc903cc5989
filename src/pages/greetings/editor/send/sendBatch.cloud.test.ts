/*
 * Sends a batch of one as a new user and expects the refusal in the result's problem text, which
 * would be empty for a queued message.
 */
import { expect, test } from 'vitest';
import { newUser } from '../../../../utils/cloud/testHelpers.ts';
import { sendBatch } from './sendBatch.ts';

test('a message that the backend turns down is not reported as queued', async () => {
  await newUser(); // Without a verified address, nobody can send.
  const greeting = { id: '1', recipient: 'Ann', text: 'Happy birthday!' };
  const [result] = await sendBatch([{ greeting, to: 'ann@example.com' }], 'Ada');
  expect(result?.problem).toContain('Verify your email address first.');
});
