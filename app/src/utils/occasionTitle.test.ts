/*
 * Checks how a title such as "Ann Lee's 60th birthday" is split into a person and an occasion, and
 * which keys are then used to compare people. readOccasionTitle does the splitting, and whoseKeys
 * builds on its result, falling back to the whole title when no name was read.
 */
import { expect, test } from 'vitest';
import { readOccasionTitle, whoseKeys } from './occasionTitle.ts';
import { namesDay, TITLE_WORDS } from './occasionWords.ts';

// In "Priya's 30th" no word names the occasion, so it stays undefined. The French "anniversaire"
// is a birthday; it means a marriage only in "anniversaire de mariage", which is tried earlier.
test.each([
  ["Ann Lee's birthday", 'Ann Lee', 'birthday'],
  ["Ann Lee's 60th birthday! 🎂", 'Ann Lee', 'birthday'],
  ["Priya's 30th", 'Priya', undefined],
  ['Mom bday', 'Mom', 'birthday'],
  ['Ann Lee (Birthday)', 'Ann Lee', 'birthday'],
  ["Priya's work anniversary", 'Priya', 'workAnniversary'],
  ["Tom's wedding", 'Tom', 'wedding'],
  ['Birthday of Ann Lee', 'Ann Lee', 'birthday'],
  ['Happy Birthday, Ann Lee!', 'Ann Lee', 'birthday'],
  ['Geburtstag von Ann Lee', 'Ann Lee', 'birthday'],
  ['Geburtstag Ann Lee', 'Ann Lee', 'birthday'],
  ['Anniversaire de Ann Lee', 'Ann Lee', 'birthday'],
  ["Anniversaire d'Ann Lee", 'Ann Lee', 'birthday'],
  ['Cumpleaños de Ann Lee', 'Ann Lee', 'birthday'],
  ["Ann Lee's birthday (1990)", 'Ann Lee', 'birthday'],
  ['36. Geburtstag von Ann Lee', 'Ann Lee', 'birthday'],
  ['Ann Lee hat Geburtstag', 'Ann Lee', 'birthday'],
  ['36e anniversaire de Ann Lee', 'Ann Lee', 'birthday'],
  ['Joyeux anniversaire, Ann Lee !', 'Ann Lee', 'birthday'],
  ['Anniversaire : Ann Lee', 'Ann Lee', 'birthday'],
  ['36.º cumpleaños de Ann Lee', 'Ann Lee', 'birthday'],
  ['¡Feliz cumpleaños, Ann Lee!', 'Ann Lee', 'birthday'],
  ['36° compleanno di Ann Lee', 'Ann Lee', 'birthday'],
  ['Buon compleanno Ann Lee', 'Ann Lee', 'birthday'],
  ['Aniversário da Ann Lee', 'Ann Lee', 'birthday'],
  ['Our 10th anniversary', '', 'anniversary'],
  ['Silver wedding anniversary', '', 'anniversary'],
  ['Unser Hochzeitstag', '', 'anniversary'],
  ['Happy birthday!', '', 'birthday'],
])('%s says only whose occasion it is', (title, name, occasion) => {
  expect(readOccasionTitle(title)).toEqual({ name, occasion });
  expect(whoseKeys(title)).toEqual(whoseKeys(name || title));
});

// Reads the table itself, so a word added to TITLE_WORDS is tested at once. It also needs a
// pattern in IN_TITLES, or its occasion comes back undefined.
test.each(Object.entries(TITLE_WORDS))('a title that names a %s is read, too', (occasion, word) => {
  const title = `Ann's ${word}`;
  expect(readOccasionTitle(title)).toEqual({ name: 'Ann', occasion });
  expect(namesDay(title)).toBe(true);
});

// "Birthday dinner" fails because "dinner" has no capital, and "Joy Wedding" because a wedding
// needs the possessive: "Joy's wedding".
test.each([
  'Ann Lee',
  "Mom's birthday party",
  'Birthday dinner',
  'Joy Wedding',
  'Wedding planner Kim',
])('%s says more', (title) => {
  expect(readOccasionTitle(title)).toBeUndefined();
});

// An s right before the occasion can belong to the name or be a genitive, so "Lucas 8. Geburtstag"
// gives both keys, the written form first. An apostrophe settles it, and so does a relative:
// "Moms" is just "mom".
test.each([
  ['Ann Lee', ['ann lee']],
  ['Happy Birthday Ann Lee', ['ann lee']],
  ['Ann Lees Geburtstag', ['ann lees', 'ann lee']],
  ['Lucas 8. Geburtstag', ['lucas', 'luca']],
  ["Lucas' birthday", ['lucas']],
  ['Lucas', ['lucas']],
  ['Moms birthday', ['mom']],
  ['Mums and Dads anniversary', ['mums and dads', 'mums and dad']],
  ['Geburtstag मीना', ['मीना']],
])('%s is the date of %j', (title, keys) => {
  expect(whoseKeys(title)).toEqual(keys);
});
