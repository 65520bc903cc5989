/*
 * Plays changes of a date's chosen message in the order in which they reach the store, and checks
 * which text the date ends up with and which ones are kept as unsent greetings. A row lists the
 * changes, the expected message and the expected kept texts. The times inside the texts are
 * independent of the order of arrival, which is how late and offline devices are played. The
 * services are shared by the cases, so the store is reset before each one.
 */
import { beforeEach, expect, test } from 'vitest';
import { withCorrections } from '#rules/messages/chosenMessage.ts';
import { openTestServices } from '../../tests/helpers/services.ts';

const services = openTestServices(() => Date.parse('2026-12-01T12:00:00Z'));
const { documents } = services;
const date = { userId: 'ruth', name: 'Ann', eventType: 'Birthday', rawDate: '1990-03-03' };
const thisYear = '2027-03-03';
/**
 * Points to the greeting `sent` that the test stores, whose text decides whether a typed text
 * still needs a copy.
 */
const send = { status: 'sent', at: '2026-12-01T10:30:00Z', greetingId: 'sent' };

beforeEach(() => {
  const isFree = { chosenMessage: null, sends: {} };
  documents
    .batch()
    .set('events/ann', { ...date, ...isFree })
    .commit();
  // Has to follow the reset above: taking away the last case's message is itself a change that may
  // keep its text as a greeting.
  documents.deleteTree('users/ruth/greetings');
});

/** What is typed at a minute past ten, in one go with others of the same `go`. */
const typed = (text: string, minute: number, { go = text, saw = 0, dateKey = thisYear } = {}) => {
  // Zero stands for nothing seen and gives an empty time. Minutes need two digits, as they aren't
  // padded.
  const time = (at: number) => (at ? `2026-12-01T10:${at}:00.000Z` : '');
  // A text counts as seen when `saw` is the minute at which it was typed: `saw: 20` matches the
  // letter.
  const edit = { editId: go.replaceAll(' ', '-'), shownAt: time(saw) };
  const chosenMessage = { text, source: 'own', dateKey, chosenAt: time(minute), ...edit };
  return { chosenMessage };
};
/**
 * Isn't typed, so it is dropped without a copy when replaced. Put after a typed text, it moves
 * that text to the greetings.
 */
const draft = { chosenMessage: { text: 'Draft', source: 'ai', dateKey: thisYear } };
/** As an offline device writes it that has corrected a name in it. */
const oldPick = { ...typed('Pick', 11).chosenMessage, source: 'template' };
/** Typed over a copy of the letter that was kept for a while. */
const correction = { ...typed('Corrected', 30).chosenMessage, greetingId: 'Letter' };
/**
 * Corrects the same copy as `correction` in another edit, so it must not overwrite that one and is
 * kept on its own.
 */
const other = { ...typed('Other', 30).chosenMessage, greetingId: 'Letter' };
const sent = { chosenMessage: null, sends: { [thisYear]: send } };
/**
 * Differs from `sent` only in its status and leaves the chosen message alone; a day that is merely
 * marked still accepts typed text.
 */
const marked = { sends: { [thisYear]: { ...send, status: 'marked' } } };

/**
 * Its edit id is `Letter`, which is also the id it is normally kept under, so corrections can name
 * it.
 */
const letter = typed('Letter', 20);
const isLetter = { go: 'Letter' };

test.each([
  ['seen before', [letter, typed('Note', 30, { saw: 20 })], 'Note', []],
  ['seen before, by a slow clock', [letter, typed('Note', 11, { saw: 20 })], 'Note', []],
  ['typed on', [typed('Let', 10, isLetter), letter], 'Letter', []],
  ['later than an unseen one', [letter, typed('Note', 30)], 'Note', ['Letter']],
  [
    'a correction of an earlier copy',
    [letter, { chosenMessage: correction }],
    'Corrected',
    ['Letter'],
  ],
  [
    'one of two corrections of an earlier copy',
    [letter, draft, { chosenMessage: correction }, draft, { chosenMessage: other }, draft],
    'Draft',
    ['Corrected', 'Other'],
  ],
  [
    'typed on beside a correction of its earlier copy',
    [typed('Let', 10, isLetter), draft, { chosenMessage: correction }, draft, letter, draft],
    'Draft',
    ['Corrected', 'Letter'],
  ],
  ['earlier than an unseen one', [letter, typed('Note', 11)], 'Letter', ['Note']],
  ['late, after it was replaced', [typed('Note', 30, { saw: 20 }), letter], 'Note', []],
  [
    'typed on after a pause, beside another one',
    [typed('Letter', 20), typed('Dear', 11), typed('Dear Ann', 30, { saw: 11 })],
    'Dear Ann',
    ['Letter'],
  ],
  ['emptied', [letter, typed('', 30, { saw: 20 })], '', []],
  ['emptied, but not the one seen', [letter, typed('', 30, { saw: 11 })], 'Letter', []],
  [
    'typed on beside another one',
    [typed('Let', 10, isLetter), typed('Note', 15), letter, typed('Note!', 30, { go: 'Note' })],
    'Note!',
    ['Letter'],
  ],
  [
    'for next year',
    [letter, typed('Next', 30, { saw: 20, dateKey: '2028-03-03' })],
    'Next',
    ['Letter'],
  ],
  ['a draft', [letter, draft], 'Draft', ['Letter']],
  ['later than a pick that arrives late', [letter, { chosenMessage: oldPick }], 'Letter', []],
  ['sent', [typed('Sent', 20), sent], undefined, []],
  ['another one that is sent', [letter, sent], undefined, ['Letter']],
  [
    'sent before it arrives',
    [sent, typed('Se', 20, { go: 'Sent' }), typed('Sent', 21)],
    undefined,
    [],
  ],
  ['later than the one sent', [sent, letter], undefined, ['Letter']],
  ['later than one marked as sent', [marked, letter], 'Letter', []],
])('a text that is %s', (_, changes, chosen, kept) => {
  documents.batch().set('users/ruth/greetings/sent', { text: 'Sent', sent: true }).commit();
  // Committed one by one, so that each change is settled before the next one arrives.
  for (const change of changes) documents.batch().update('events/ann', change).commit();
  const { chosenMessage } = documents.get('events/ann') ?? {};
  expect(chosenMessage ?? {}).toMatchObject(chosen === undefined ? {} : { text: chosen });
  const unsent = documents
    .list('users/ruth/greetings', { sent: false })
    .map(({ id, data }) => ({ id, text: data.text }));
  // The ids matter here, as a correction hides the greeting that it names. When `Corrected`
  // directly replaces `Letter`, the letter is kept under a random id and therefore still shows.
  const shown = withCorrections(unsent, [{ chosenMessage }]);
  expect(shown.map(({ text }) => text)).toEqual(kept);
});
