// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { copyToClipboard } from './clipboard.ts';
import { focusIfFree } from './focusIfFree.ts';

const field = document.createElement('input');
const button = document.createElement('button');

// Replacing the body's children also drops the focus, so each test starts with none.
beforeEach(() => {
  document.body.replaceChildren(field, button);
  field.disabled = false;
});

test('moves the focus only away from what started the action', () => {
  // With nothing focused, the active element is the body, which contains the field.
  expect(focusIfFree(field)).toBe(true);
  button.focus();
  expect(focusIfFree(field)).toBe(false);
  expect(document.activeElement).toBe(button);
  expect(focusIfFree(field, { from: [button] })).toBe(true);
  expect(document.activeElement).toBe(field);
});

test('what is around the element or the pressed button counts as no focus', () => {
  const around = document.createElement('main');
  // Makes a plain element focusable by script, as Safari does in effect when a button inside it is
  // pressed.
  around.tabIndex = -1;
  around.append(button);
  document.body.append(around);
  around.focus();
  // The focused element holds the button but not the field, so only naming the button in `from`
  // frees the focus.
  expect(focusIfFree(field)).toBe(false);
  expect(focusIfFree(field, { from: [button] })).toBe(true);
  around.focus();
  expect(focusIfFree(button)).toBe(true);
});

test('returns false when the element did not take the focus', () => {
  // A disabled input ignores `focus()`, which the function notices by checking the active element
  // afterwards.
  field.disabled = true;
  expect(focusIfFree(field)).toBe(false);
  expect(focusIfFree(null)).toBe(false);
});

test.each([true, false])(
  'without access to the clipboard, a text is copied by command: %s',
  async (works) => {
    button.focus();
    let selected = '';
    // Notes the selected text while the command runs, because the temporary field is gone
    // afterwards.
    const command = vi.fn(() => {
      selected =
        document.activeElement instanceof HTMLTextAreaElement ? document.activeElement.value : '';
      return works;
    });
    // jsdom has neither this command nor a clipboard, so the first attempt fails and the fallback
    // runs.
    Object.assign(document, { execCommand: command });
    expect(await copyToClipboard('Happy birthday,\nAnn!')).toBe(works);
    expect(selected).toBe('Happy birthday,\nAnn!');
    expect(document.querySelector('textarea')).toBe(null);
    expect(document.activeElement).toBe(button);
  },
);
