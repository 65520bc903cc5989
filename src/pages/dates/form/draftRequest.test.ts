import { expect, test } from 'vitest';
import { draftRequest, recipientFromTitle } from './draftRequest.ts';

test.each([
  ["Ann's birthday", 'birthday', 'Ann'],
  ['Birthday: Ann', 'birthday', 'Ann'],
  ['Big birthday for Ann', 'birthday', 'Ann'],
  ['Birthday of Ann', 'birthday', 'Ann'],
  ['Ann, birthday', 'birthday', 'Ann'],
  ['Team lunch', 'meeting', 'Attendees'],
] as const)('%s is for somebody', (title, occasion, recipient) => {
  expect(recipientFromTitle(title, occasion)).toBe(recipient);
});

test('the AI writer hears what the occasion is and what not to make of its numbers', () => {
  const date = { name: "Ann's birthday", eventType: 'birthday', rawDate: '2027-05-12T12:00:00Z' };
  const { recipient, additionalContext } = draftRequest({ ...date, notes: ' Loves cake ' });
  expect(recipient).toBe('Ann');
  expect(additionalContext).toMatch(
    /^This is for a one-time birthday on Wednesday, May 12, 2027\. Create a warm .* context: Loves cake IMPORTANT: /,
  );
});
