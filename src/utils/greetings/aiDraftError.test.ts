/*
 * Checks which backend messages reach the user and which are replaced by the app's own wording.
 */
import { expect, test } from 'vitest';
import { aiDraftErrorMessage } from './aiDraftError.ts';

// The long message has 301 characters, one over the limit for a readable sentence. The bare
// "resource-exhausted" fails because it contains no space.
test.each([
  ['offline', '', "You're offline."],
  ['functions/unauthenticated', 'Log in to do this.', 'Your session ended.'],
  ['functions/resource-exhausted', 'Try again tomorrow. [429]', /^Try again tomorrow\.$/],
  ['functions/resource-exhausted', 'resource-exhausted', 'not available right now'],
  ['functions/invalid-argument', 'a '.repeat(150).concat('a'), 'not available right now'],
  ['functions/unavailable', 'Failed at writer.js:12', 'not available right now'],
  ['functions/unknown', 'Something odd happened.', 'not available right now'],
  ['functions/deadline-exceeded', 'deadline-exceeded', 'took too long'],
  ['functions/internal', 'INTERNAL', 'could not reach the AI writer'],
])('the error %s "%s" is explained', (code, message, sentence) => {
  expect(aiDraftErrorMessage({ code, message })).toMatch(sentence);
});
