/*
 * Checks how a form's edits merge into a record that changed meanwhile, and which fields a form
 * saves.
 */
import { expect, test } from 'vitest';
import { editedFields, withEdits } from './edits.ts';

// In the tags row VIP was removed and Work added by the user; Old, added elsewhere, stays, and
// Family, removed elsewhere, doesn't return.
test.each([
  ['what was typed wins', 'Ann', 'Anna', 'Anne', 'Anna'],
  ['what was typed and taken back is no edit', 'Ann', 'Ann', 'Anne', 'Anne'],
  [
    'tags are added and removed',
    ['Family', 'VIP'],
    ['Family', 'Work'],
    ['VIP', 'Old'],
    ['Old', 'Work'],
  ],
  ['an own order stays', [30, 7], [1, 7, 30], [30, 7], [1, 7, 30]],
  ['a list can be emptied', [1, 7], [], [1, 7, 14], [14]],
])('%s', (_, before, typed, now, value) => {
  const edits = [{ name: 'field', before, typed }];
  expect(withEdits({ field: now, other: 'new' }, edits)).toEqual({ field: value, other: 'new' });
});

test('a form saves what was changed in it, and the defaults that it showed', () => {
  // The record lacks `reminderDays`, so the default shown is saved though nobody touched it.
  const shown = { name: 'Ann', phone: '', reminderDays: [1] };
  const stored = { name: 'Ann', phone: '' };
  expect(editedFields(stored, shown, { ...shown, phone: '555' })).toEqual({
    phone: '555',
    reminderDays: [1],
  });
});
