/*
 * Runs tables of examples through the functions that read an event's occasion: how often it
 * repeats, which key a spelling stands for, what a screen shows and what a message is about. Many
 * rows set a stored type against a name that says something else, to fix which of the two wins.
 */
import { expect, test } from 'vitest';
import { isRecurringEvent, normalizeRecurrence, resolveRecurrence } from './eventRecurrence.ts';
import { greetingLanguageLabel, greetingStyleLabel } from './messages/greetingOptions.ts';
import { occasionDisplay, occasionToWrite, occasionTypeLabel } from './occasionDisplay.ts';
import {
  ALL_OCCASION_OPTIONS,
  canonicalOccasionKey,
  findSameOccasion,
  keepStoredOccasionName,
} from './occasionOptions.ts';
import { occasionInOwnWords } from './occasionWords.ts';

// Anything unknown gives null rather than a default, so a caller can tell "not said" from
// "one-time". A custom interval loses its leading zeros, and 0, negative numbers and 10000 are
// refused.
test.each([
  [' Yearly ', 'yearly'],
  ['ANNUAL', 'yearly'],
  ['Never', 'one-time'],
  ['custom:30', 'custom:30'],
  ['custom:007', 'custom:7'],
  ['custom:0', null],
  ['custom:-3', null],
  ['custom:10000', null],
  ['fortnightly', null],
  ['', null],
  [7, null],
])('%j as a recurrence is %s', (value, recurrence) => {
  expect(normalizeRecurrence(value)).toBe(recurrence);
});

// A readable recurrence wins, as "weekly" does for a birthday; "sometimes" counts as not given, so
// the occasion decides. A name can overrule the type: "Kate's wedding" makes a Birthday one-time.
// Diwali and Mother's Day are one-time because they fall on another day each year.
test.each([
  [{ eventType: 'Work_Anniversary' }, 'yearly'],
  [{ eventType: 'Graduation', recurrence: 'sometimes' }, 'one-time'],
  [{ eventType: 'Birthday', recurrence: 'weekly' }, 'weekly'],
  [{ eventType: 'Christmas' }, 'yearly'],
  [{ eventType: 'Holiday', name: 'Diwali' }, 'one-time'],
  [{ eventType: 'Birthday', name: 'Happy Mothers Day!' }, 'one-time'],
  [{ eventType: 'Birthday', name: 'MLK Day', contactName: 'MLK Day' }, 'one-time'],
  [{ eventType: 'Birthday', name: 'Easter', contactName: 'Easter' }, 'yearly'],
  [{ eventType: 'Birthday', name: "Tom's ex", contactName: "Tom's ex" }, 'yearly'],
  [{ eventType: 'Birthday', name: "Mom's hospital friend" }, 'yearly'],
  [{ eventType: 'Birthday', name: "Dad's surgery", contactName: "Dad's surgery" }, 'one-time'],
  [{ eventType: 'Juneteenth' }, 'yearly'],
  [{ eventType: 'Adoption anniversary' }, 'yearly'],
  [{ eventType: 'Baby shower' }, 'one-time'],
  [{ eventType: 'Birthday', name: "Kate's wedding" }, 'one-time'],
  [{ eventType: 'Birthday', name: "Aunt Joan's funeral" }, 'one-time'],
  [{ eventType: 'Birthday', name: "Sarah's biopsy results" }, 'one-time'],
  [{ eventType: 'Birthday', name: 'Mom would have been 80' }, 'yearly'],
  [{ eventType: 'Birthday', name: 'Tom (cancer)', contactName: 'Tom (cancer)' }, 'yearly'],
  [{ eventType: 'Christmas', name: 'Christmas without Dad' }, 'yearly'],
  [{ eventType: "Mother's Day", name: 'Mom' }, 'one-time'],
])('%j repeats %s', (event, recurrence) => {
  expect(resolveRecurrence(event)).toBe(recurrence);
});

// A Birthday stored as "one-time" still repeats, unless isRecurring is false or the name tells of
// another occasion. For an anniversary, "one-time" is enough to stop it.
test.each([
  [{ eventType: 'Birthday', recurrence: 'one-time' }, true],
  [{ eventType: 'Birthday', recurrence: 'one-time', isRecurring: false }, false],
  [{ eventType: 'Birthday', name: "Kate's wedding", recurrence: 'one-time' }, false],
  [{ eventType: 'anniversary', recurrence: 'one-time' }, false],
  [{ type: 'anniversary' }, true],
  [{ type: 'meeting', isRecurring: true }, true],
  [{ type: 'meeting', recurrence: 'custom:abc' }, true],
  [{ type: 'party', recurrence: 'annual' }, false],
])('%j repeats: %s', (event, repeats) => {
  expect(isRecurringEvent(event)).toBe(repeats);
});

// Case, spaces, underscores and hyphens are dropped before the lookup, so " New_Baby " becomes
// "newbaby" and equals the plain form of the key. "BDAY" and "Geburtstag" lead to the first entry
// of ALL_OCCASION_OPTIONS, which is why birthday must stay first there.
test.each([
  [' New_Baby ', 'newBaby'],
  ['NEWBABY', 'newBaby'],
  ['Sympathy', 'sympathy'],
  ['sympathy/condolence', 'sympathy'],
  ["valentine's day", 'valentinesDay'],
  ['custom', null],
  ['BDAY', 'birthday'],
  ['Geburtstag', 'birthday'],
  ['', null],
])('%j names the occasion %s', (text, key) => {
  expect(canonicalOccasionKey(text)).toBe(key);
});

// A new option also needs a pattern in IN_OWN_WORDS, or its row fails here. Order counts there,
// too: "Work anniversary" fits two patterns, and the first match is taken.
test.each(ALL_OCCASION_OPTIONS)('the words for $value are known', ({ value, label }) => {
  expect(occasionInOwnWords(label)).toBe(value);
});

test('finds the same occasion in a list, and keeps how a document writes it', () => {
  expect(findSameOccasion('work_anniversary', ['Birthday', 'Work anniversary'])).toBe(
    'Work anniversary',
  );
  // Retirement isn't among the options, so both texts are compared by their plain form,
  // "retirement".
  expect(findSameOccasion('Retirement', ['retirement'])).toBe('retirement');
  expect(findSameOccasion('', [''])).toBe(null);
  expect(keepStoredOccasionName('Work anniversary', 'work_anniversary')).toBe('work_anniversary');
  expect(keepStoredOccasionName('Anniversary', 'Birthday')).toBe('Anniversary');
  // "Custom" names no particular occasion, so it is exempt from keeping the stored spelling.
  expect(keepStoredOccasionName('Custom', 'custom')).toBe('Custom');
});

test.each([
  [{ eventType: 'Birthday', name: 'Our graduation party' }, 'graduation', 'Graduation', '🎓'],
  [
    { type: 'anniversary', title: 'Work anniversary lunch' },
    'workAnniversary',
    'Work anniversary',
    '💼',
  ],
  [{ type: 'anniversary', title: 'Birthday lunch' }, 'anniversary', 'Anniversary', '💍'],
  [{ type: 'other', name: 'Wedding of Ann' }, 'wedding', 'Wedding', '💕'],
  [{ type: 'other', name: 'Book club' }, 'custom', null, '📌'],
  [{ eventType: ' ', type: 'graduation' }, 'graduation', 'Graduation', '🎓'],
  [{ type: 'custom', occasionLabel: 'retirement' }, 'custom', 'Retirement', '📌'],
  [{ type: 'citizenship ceremony' }, 'custom', 'Citizenship ceremony', '📌'],
])('shows %j as %s', (event, key, label, icon) => {
  // Greetings get the key, except for custom occasions, where the label says more. "Book club" has
  // no label, which leaves an empty text.
  const greetingOccasion = key === 'custom' ? (label ?? '') : key;
  expect(occasionDisplay(event)).toEqual({ key, label, icon, greetingOccasion });
});

// The tag "Deceased" turns a birthday into a remembrance, with the name only where the event gives
// a contact; "Died in May" in the notes doesn't.
test.each([
  ['birthday', 'Birthday', { name: 'Tom', contactName: 'Tom' }],
  ['In memory of Tom', 'Birthday', { name: 'Tom', contactName: 'Tom', tags: ['Deceased'] }],
  ['birthday', 'Birthday', { name: "Tom's birthday", notes: 'Died in May' }],
  ['In memory', 'Birthday', { name: 'The birthday of our cat', tags: ['Deceased'] }],
  ['Ann & Tom', 'Anniversary', { name: 'Ann & Tom', contactName: 'Ann & Tom (divorced)' }],
])('a message is written for "%s" on the %s of %j', (occasion, eventType, event) => {
  expect(occasionToWrite({ eventType, ...event })).toBe(occasion);
});

test('labels what documents hold', () => {
  expect(occasionTypeLabel('get-well')).toBe('Get well');
  expect(occasionTypeLabel('')).toBe('');
  expect(greetingStyleLabel('Religious')).toBe('Religious/Spiritual');
  expect(greetingStyleLabel('cheerful')).toBe('Cheerful');
  expect(greetingLanguageLabel('spanish')).toBe('Spanish');
});
