/*
 * A table of event types and day offsets, each paired with the occasion that is expected in the
 * editor's state; a negative offset is a day already past.
 */
import { expect, test } from 'vitest';
import { editorStateFor } from './editorState.ts';

test.each([
  ['Birthday', 0, 'birthday'],
  ['Birthday', -4, 'Belated birthday'],
  ['Work anniversary', -4, 'workAnniversary'],
  ['Death anniversary', -4, 'Death anniversary'],
])('for a %s that is %i days away, the editor writes for "%s"', (eventType, daysAway, occasion) => {
  const event = { id: 'a', userId: 'ruth', name: 'Ann', contactName: 'Ann', eventType };
  expect(editorStateFor(event, { dateKey: '2027-03-06', daysAway }).occasion).toBe(occasion);
});
