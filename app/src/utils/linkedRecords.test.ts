/*
 * Checks how a date's title follows its person, first through a rename and then through a
 * corrected occasion. The renames go through the whole payload, which takes the person's name
 * unless the date has both a title and a contact name. The corrections call `retitled` directly
 * and pass no new name, so the stored one stays.
 */
import { expect, test } from 'vitest';
import { buildContactEventPayload, retitled } from './linkedRecords.ts';
import { validateContactData } from './personData.ts';

// Capitalized words between the old name and an apostrophe count as its surname, so "Ann Lee's"
// becomes "Eve's", but "And" ends the name and keeps Dad in the title. A title that tells of a
// death stays, unless it is nothing but the name.
test.each([
  ["Ann Lee's birthday", 'Ann', 'Ann', "Ann Lee's birthday"],
  ["Ann Lee's birthday", 'Ann', 'Eve', "Eve's birthday"],
  ["Mom And Dad's 40th", 'Mom', 'Mum', "Mum And Dad's 40th"],
  ["Chris' birthday", 'Chris', 'Christine', "Christine's birthday"],
  ["Annabel's cat", 'Ann', 'Eve', "Annabel's cat"],
  ["Jonh's 40th", 'Jonh Smith', 'John Smith', "John's 40th"],
  ['Ann', 'Ann', 'Mary Ann', 'Mary Ann'],
  ["Ann's 40th", 'Ann Lee', 'My wife', "Ann's 40th"],
  ['Anna Schmidts Geburtstag', 'Anna Schmidt', 'Anna Meier', 'Annas Geburtstag'],
  ['Anna Schmidts Geburtstag', 'Anna Schmidt', 'Maria Meier', 'Marias Geburtstag'],
  ['Toms 60th birthday', 'Tom', 'Thomas', 'Thomas 60th birthday'],
  ['Lucas Geburtstag', 'Luca', 'Lucas', 'Lucas Geburtstag'],
  ['Schmidts Hochzeitstag', 'Anna Schmidt', 'Anna Meier', 'Schmidts Hochzeitstag'],
  ["Late Joe's birthday", 'Late Joe', 'Joe', "Late Joe's birthday"],
  ['Late Joe', 'Late Joe', 'Joe', 'Joe'],
])('the date "%s" of %s, now called %s, becomes "%s"', (name, contactName, after, title) => {
  const person = validateContactData({ name: after, eventDate: '1985-03-02' });
  const date = buildContactEventPayload('u', 'c', person, { name, contactName });
  expect(date.name).toBe(title);
});

// A title that says only whose occasion it is gets rebuilt from the name and the new occasion's
// words, which drops "10th". An occasion without such words leaves the name alone.
test.each([
  ["Hugo's anniversary", 'Anniversary', 'Birthday', "Hugo's birthday"],
  ["Hugo's 10th anniversary", 'Anniversary', 'Work anniversary', "Hugo's work anniversary"],
  ["Hugo's birthday", 'Birthday', 'New Baby', 'Hugo'],
  ['Hugos birthday', 'Birthday', 'Anniversary', 'Hugos anniversary'],
  ["Hugo's birthday party", 'Birthday', 'Anniversary', "Hugo's birthday party"],
  ["Hugo's 10th", 'Anniversary', 'Birthday', "Hugo's 10th"],
])('the date "%s", corrected from %s to %s, becomes "%s"', (name, before, eventType, title) => {
  const date = { name, eventType: before, contactName: 'Hugo' };
  expect(retitled(date, { eventType })).toBe(title);
});
