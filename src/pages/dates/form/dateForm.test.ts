/*
 * Checks the conversion between stored dates and form values in both directions, along with the
 * validation of new dates. The main rule tested is that opening and saving a date changes nothing
 * the user didn't touch, including a repetition that was only suggested.
 */
import { expect, test } from 'vitest';
import type { SavedEvent } from '#rules/dateData.ts';
import {
  dateChanges,
  dateToForm,
  emptyDateForm,
  formToDate,
  newDateProblem,
  startingRecurrence,
} from './dateForm.ts';

/** The fields that an untouched form saves for a date. */
function untouched(stored: Partial<SavedEvent>) {
  const event = { id: 'd', userId: 'u', rawDate: '2027-05-12T12:00:00Z', ...stored };
  return formToDate(dateToForm(event), event);
}

// The second row takes the detours: an unknown style passes through the custom text field, and
// "custom:30" is split into "custom" and 30, then joined again.
test.each<Partial<SavedEvent>>([
  { eventType: 'Work Anniversary', recurrence: 'yearly', greetingStyle: 'inspiring' },
  { eventType: 'Team offsite', recurrence: 'custom:30', greetingStyle: 'like a pirate' },
  { eventType: 'Meeting', recurrence: 'daily', notes: 'Room 4' },
])('opening and saving %j changes nothing', (stored) => {
  // Compares only the listed fields, because the form also adds defaults such as the style and the
  // number of days.
  expect(untouched(stored)).toMatchObject(stored);
});

test('how a date repeats is saved only if somebody chose it', () => {
  const wedding = { id: 'd', userId: 'u', rawDate: '2027-05-12T12:00:00Z', eventType: 'Wedding' };
  const form = { ...dateToForm(wedding), eventType: 'anniversary' };
  // The form's recurrence is still empty, so changing the occasion reports nothing about
  // repeating. An explicit choice below adds both recurrence fields.
  expect(dateChanges(form, wedding)).toEqual({ eventType: 'anniversary' });
  expect(dateChanges({ ...form, recurrence: 'one-time' }, wedding)).toEqual({
    eventType: 'anniversary',
    recurrence: 'one-time',
    isRecurring: false,
  });
});

// Each row has the typed values, the option shown and the recurrence saved. Undefined means the
// shown option is the occasion's own default; a graduation in 2020 has passed, so it turns yearly,
// differs from that default and is saved.
test.each([
  [{}, 'yearly', undefined],
  [{ name: "Kate's wedding" }, 'one-time', undefined],
  [{ eventType: 'graduation' }, 'one-time', undefined],
  [{ eventType: 'graduation', date: '2020-06-12' }, 'yearly', 'yearly'],
  [{ eventType: 'custom' }, 'yearly', 'yearly'],
  [{ eventType: 'custom', customOccasion: 'Funeral' }, 'one-time', undefined],
  [{ eventType: 'graduation', recurrence: 'yearly' }, 'yearly', 'yearly'],
])('a new date with %j starts at %s, and saves %s', (typed, shown, recurrence) => {
  // A day far ahead keeps the rule for past days out of the rows that don't set their own.
  const form = { ...emptyDateForm, name: 'Kate', date: '2090-06-12', ...typed };
  expect(form.recurrence || startingRecurrence(form)).toBe(shown);
  expect(formToDate(form).recurrence).toBe(recurrence);
});

test('what is custom is saved in the user’s words, and an empty number of days as 14', () => {
  const choices = { eventType: 'custom', greetingStyle: 'custom', recurrence: 'custom' };
  const own = { customOccasion: ' Team offsite ', customStyle: 'dry' };
  // The days are empty here: Number('') is 0, which falls back to 14.
  expect(formToDate({ ...emptyDateForm, ...choices, ...own })).toMatchObject({
    eventType: 'Team offsite',
    greetingStyle: 'dry',
    recurrence: 'custom:14',
    recurrenceCustomDays: 14,
  });
});

// Lengths count after trimming: a space plus 101 letters is too long, while a space plus 100
// passes and reaches the date check.
test.each([
  [{ name: '  ' }, /^Please give this date a name/],
  [{ name: ` ${'x'.repeat(101)}` }, /under 100 characters/],
  [{ name: ` ${'x'.repeat(100)}`, date: '' }, /^When is it\?/],
  [{ eventType: 'custom' }, /^Name this occasion/],
  [{ eventType: 'custom', customOccasion: 'x'.repeat(51) }, /under 50 characters/],
])('a new date with %j is not saved yet', (values, sentence) => {
  const filled = { ...emptyDateForm, name: 'Mom', date: '2027-05-12' };
  // The unchanged values must pass first, so that each message comes from the row's own change.
  expect(newDateProblem(filled)).toBeUndefined();
  expect(newDateProblem({ ...filled, ...values })).toMatch(sentence);
});
