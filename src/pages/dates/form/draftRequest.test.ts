/*
 * Checks whose name a draft request is addressed to and which text it carries as context for the
 * writer. Both tests use the same day; the second one varies a single birthday by spreading it and
 * overriding fields.
 */
import { expect, test } from 'vitest';
import { draftRequest } from './draftRequest.ts';

const rawDate = '2027-05-12T12:00:00Z';

test.each([
  ["Ann's birthday", 'birthday', 'Ann'],
  ['Big birthday for Ann', 'birthday', undefined],
  ['Birthday dinner', 'birthday', undefined],
  ['Our anniversary', 'anniversary', undefined],
  ["My wife's birthday", 'birthday', undefined],
  ['Christmas', 'christmas', undefined],
  ["Mom's surgery", 'getWell', undefined],
  ["Dad's birthday", 'sympathy', undefined],
  ['Team lunch', 'meeting', undefined],
])('a draft for "%s" (%s) is written to %s', (name, eventType, recipient) => {
  // Without a request the optional chaining gives undefined, so the rows without a name cover the
  // refusal to draft.
  expect(draftRequest({ name, eventType, rawDate })?.recipient).toBe(recipient);
});

test('the AI writer hears the occasion, the language and what not to make of the numbers', () => {
  const date = { name: "Ann's birthday", eventType: 'birthday', rawDate };
  expect(draftRequest({ ...date, notes: ' Loves cake ' })?.additionalContext).toMatch(
    /^This is for a yearly birthday on Wednesday, May 12, 2027\. Create a warm .* context: Loves cake IMPORTANT: /,
  );
  const draftIn = (language: string) => draftRequest({ ...date, language })?.language;
  expect([draftIn('spanish'), draftIn('english')]).toEqual(['spanish', undefined]);
  // A request needs somebody to write to, so contactName supplies a name; without a request the
  // match below would fail.
  const loss = { ...date, name: "Tom's death", eventType: 'sympathy', contactName: 'Ann' };
  expect(draftRequest(loss)).toMatchObject({
    occasion: 'sympathy',
    additionalContext: expect.stringContaining('respectful and comforting'),
  });
});
