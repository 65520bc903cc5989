/*
 * Checks the path from raw text to a finished greeting. Templates are tidied and addressed, an
 * example quoted by `asInspiration` is taken out of the details again, and occasion and details
 * together pick the simple message.
 */
import { expect, test } from 'vitest';
import {
  asInspiration,
  blanksIn,
  defaultGreetingText,
  greetingFromTemplate,
  inspirationIn,
  withoutInspiration,
} from './templateGreeting.ts';

// The ellipsis goes first, then the separators before it: "All the best, …" shrinks to "All the
// best" and gets a full stop. A bare "..." leaves nothing, so no lone "Dear Ana," is made.
test.each([
  ['Ana', 'All the best...', 'Dear Ana,\n\nAll the best.'],
  [' Ana ', 'All the best, … ', 'Dear Ana,\n\nAll the best.'],
  ['', 'Well done!', 'Well done!'],
  ['Ana', '...', ''],
])('for "%s" the template %j becomes %j', (name, template, message) => {
  expect(greetingFromTemplate(name, template)).toBe(message);
});

test('only the user can fill the blanks of an example that are not for the recipient', () => {
  const example = asInspiration('[Name], I made your [dish] in [city]. I love your [dish].');
  expect(blanksIn(example)).toEqual(['[dish]', '[city]']);
  expect(blanksIn('Mention the [dish]')).toEqual([]);
});

// The quotation mark after `"home".` follows a full stop, not a space, so it can't open a pair and
// has to close the example.
test('an example ends where its quotation marks do, and keeps those inside', () => {
  const example = 'They call you "Bear" at work. I call you "home".';
  const details = `${asInspiration(example)} She calls me "Sun", and we met in "Rome".`;
  expect(inspirationIn(details)).toBe(example);
  expect(withoutInspiration(details)).toBe('She calls me "Sun", and we met in "Rome".');
});

const launch = 'Congratulate Ana on Leading the launch';

// Sad details win over the occasion: a birthday whose notes tell of a death gets the quiet text.
// Congratulations without an "and thank her for" part fall back to the general wish.
test.each([
  [
    'workAnniversary',
    '',
    'Dear Ana,\n\nWishing you a wonderful work anniversary. May your day be filled with joy.\n\nWarm regards,',
  ],
  ['Housewarming', '', 'Thinking of you, Ana. Wishing you all the best.'],
  ['Baby Noah, stillborn', '', "Thinking of you, Ana. I'm here whenever you need me."],
  ['Belated birthday', '', 'Happy belated birthday, Ana!'],
  ['Belated anniversary', '', 'Happy belated anniversary, Ana!'],
  ['funeral', '', "I'm so sorry for your loss, Ana."],
  ['meeting', '', 'Thank you for making time to meet.'],
  ['sympathy', '', "I'm so sorry for your loss, Ana."],
  ['getWell', '', 'Thinking of you, Ana.'],
  ['thankYou', '', 'Thank you, Ana.'],
  [
    'congratulations',
    `${launch} and thank her for mentoring the team.`,
    '\nCongratulations on leading the launch. Thank you for mentoring the team. Your steady',
  ],
  ['congratulations', launch, 'a wonderful congratulations.'],
  ['christmas', '', 'a wonderful Christmas.'],
  ['birthday', 'Her mom died in May.', "Thinking of you, Ana. I'm here whenever you need me."],
])('the simple message for %s with the details %j', (occasion, additionalContext, text) => {
  const details = { recipient: 'Ana Lee', occasion, style: 'professional', additionalContext };
  expect(defaultGreetingText(details)).toContain(text);
});
