import { expect, test } from 'vitest';
import {
  applyEditorState,
  changedForm,
  emptyForm,
  occasionChoice,
  readReminderContext,
} from './editorForm.ts';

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
  expect(applyEditorState(emptyForm, state, true)).toMatchObject(fields);
});

test('an example goes when another occasion is chosen, and what was added to it stays', () => {
  const form = applyEditorState(emptyForm, { message: 'Happy birthday, [name]!' }, true);
  const sympathy = { occasion: occasionChoice('Sympathy') };
  expect(changedForm(form, sympathy).details).toBe('');
  const details = `${form.details.replace('[name]', 'Ann')} She calls me "boss".`;
  expect(changedForm({ ...form, details }, sympathy).details).toBe('She calls me "boss".');
  expect(changedForm(form, { recipient: 'Ann' }).details).toBe(form.details);
});

test('a reminder counts only with a valid date ID', () => {
  const read = (eventId: string) => readReminderContext({ reminder: { eventId, dateKey: 5 } });
  expect(read('ann-1')).toEqual({ eventId: 'ann-1', dateKey: '', title: '' });
  expect(['', 'a/b', 'a.b', 'a'.repeat(129)].filter(read)).toEqual([]);
});
