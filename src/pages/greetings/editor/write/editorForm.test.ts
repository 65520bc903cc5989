/*
 * Tests the pure functions behind the message editor: how router state fills the form, when an
 * occasion becomes belated, and whose details are shown as the name changes. The forms start from
 * `emptyForm` and go through the same functions that the editor uses, without rendering anything.
 * The longest table replays whole sessions of typing and writing in a short notation, which
 * `detailsAt` reads.
 */
import { expect, test } from 'vitest';
import { asInspiration } from '#rules/messages/templateGreeting.ts';
import {
  applyEditorState,
  changedForm,
  detailsOf,
  type EditorForm,
  emptyForm,
  occasionChoice,
  occasionOn,
  readReminderContext,
  writtenForm,
} from './editorForm.ts';

// An unknown style turns into a custom one, but an unknown language is dropped, as its select
// takes no free text. A known template displaces the passed notes; an unknown one leaves them.
// Values of the wrong type count as absent.
test.each([
  [{ occasion: 'Sympathy/Condolence' }, { occasion: { value: 'sympathy', custom: '' } }],
  [{ occasion: 'Promotion' }, { occasion: { value: 'custom', custom: 'Promotion' } }],
  [
    { style: 'pirate', language: 'latin' },
    { style: { custom: 'pirate' }, language: 'english' },
  ],
  [{ templateId: 'unknown', additionalContext: 'Hikes' }, { details: 'Hikes' }],
  [
    { templateId: 'bday-minimalist-1', additionalContext: 'Hikes' },
    { details: expect.stringMatching(/^Use this as inspiration: "Happy birthday\. You make/) },
  ],
  [{ message: 'Cheers!' }, { details: 'Use this as inspiration: "Cheers!"' }],
  [{ recipient: {}, occasion: 5, message: null }, emptyForm],
])('the router state %j fills the form', (state, fields) => {
  // `toMatchObject` lets each case name just the fields it is about.
  expect(applyEditorState(emptyForm, state, true)).toMatchObject(fields);
});

// The two years lie far on either side of today, so the clock needs no faking. "Belated" isn't
// added twice, and occasions without a belated template stay as they are even when their day has
// passed.
test.each([
  ['birthday', '2020-03-06', 'Belated birthday'],
  ['birthday', '2090-03-06', 'birthday'],
  ['birthday', undefined, 'birthday'],
  ['Belated birthday', '2020-03-06', 'Belated birthday'],
  ['workAnniversary', '2020-03-06', 'workAnniversary'],
  ['Death anniversary', '2020-03-06', 'Death anniversary'],
])('a message for a %s on %s is written for "%s"', (occasion, day, written) => {
  expect(occasionOn(day, occasion)).toBe(written);
});

test('an example goes when another occasion is chosen, and what was added to it stays', () => {
  const form = applyEditorState(emptyForm, { message: 'Happy birthday, [name]!' }, true);
  const sympathy = { occasion: occasionChoice('Sympathy') };
  expect(changedForm(form, sympathy)).toMatchObject({ details: '', example: '' });
  // The blank is filled in and a sentence with quotes of its own follows. Only the quoted example
  // may go; "boss" has to survive.
  const details = `${form.details.replace('[name]', 'Ann')} She calls me "boss".`;
  expect(changedForm({ ...form, details }, sympathy).details).toBe('She calls me "boss".');
  expect(changedForm(form, { recipient: 'Ann' }).details).toBe(form.details);
});

/** The details at each name that is typed; after a name with "!", a message is written. */
function detailsAt(form: EditorForm, names: string[]) {
  // "Bob(Chess)!" means: type the name Bob, enter "Chess" as the details, then write the message.
  // The form carries over from one name to the next, so the order of the names is part of each
  // case.
  return names.map((typed) => {
    const details = /\((.+)\)/.exec(typed)?.[1];
    form = changedForm(form, { recipient: typed.replace(/[!(].*/, '') });
    if (details) form = changedForm(form, { details });
    // Read before the message is written, because writing can reset the shared details.
    const shown = detailsOf(form);
    if (typed.includes('!')) form = writtenForm(form);
    return shown;
  });
}

/**
 * Notes that come with a recipient belong to that person at once, before any message is written.
 * "Ann" finds them too, as a shorter name for Ann Lee.
 */
const notes = { recipient: 'Ann Lee', additionalContext: 'Relapsed' };
const vase = 'Thank you for the [gift].';

// In the first case, "Hikes" stays while "Jonh" is corrected to "John". Writing to John makes it
// his and resets the shared details to the empty example, so Bob starts with nothing, and John
// finds "Hikes" again later.
test.each<[string, Record<string, string>, string[], string[]]>([
  [
    'typed before the first message follow the name',
    {},
    ['(Hikes)', 'Jonh', 'John!', 'Bob', 'Bob(Chess)!', 'John'],
    ['Hikes', 'Hikes', 'Hikes', '', 'Chess', 'Hikes'],
  ],
  [
    'from a date are for its person alone',
    notes,
    ['Ann Lee', 'Ann', 'Bob', 'Bob(Chess)', 'Ann Lee', 'Ann Lee(Better)!', 'Bob', 'Ann'],
    ['Relapsed', 'Relapsed', '', 'Chess', 'Relapsed', 'Better', 'Chess', 'Better'],
  ],
  [
    'of an example have their blanks open again for the next',
    { message: vase },
    ['Ann(A blue vase)!', 'Bob', 'Ann'],
    ['A blue vase', asInspiration(vase), 'A blue vase'],
  ],
  [
    'of an example without blanks are for one person',
    { message: 'Happy birthday, Mom!' },
    ['Mom!', 'Dad', 'Mom'],
    [asInspiration('Happy birthday, Mom!'), '', asInspiration('Happy birthday, Mom!')],
  ],
  [
    'of an example for one relative pass over another',
    { message: 'Happy birthday, Mom!', messageFor: 'mom' },
    ['Maria', 'Dad(Golf)', 'Dad!', 'Eve'],
    [asInspiration('Happy birthday, Mom!'), 'Golf', 'Golf', ''],
  ],
  [
    'of an example for one relative wait for her',
    { message: 'Happy birthday, Mom!', messageFor: 'mom' },
    ['Dad!', 'My mother!', 'Dad'],
    ['', asInspiration('Happy birthday, Mom!'), ''],
  ],
])('the details that are %s', (_, state, typed, shown) => {
  expect(detailsAt(applyEditorState(emptyForm, state, true), typed)).toEqual(shown);
});

test('a reminder counts only with a valid date ID', () => {
  const read = (eventId: string) => readReminderContext({ reminder: { eventId, dateKey: 5 } });
  expect(read('ann-1')).toEqual({ eventId: 'ann-1', dateKey: '', title: '', personName: '' });
  // `filter` keeps the IDs that yield a reminder, so the empty list means that all four were
  // refused: an empty one, one with a slash, one with a dot and one of 129 characters.
  expect(['', 'a/b', 'a.b', 'a'.repeat(129)].filter(read)).toEqual([]);
});
