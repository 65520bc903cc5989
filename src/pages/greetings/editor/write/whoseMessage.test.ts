/*
 * Runs isMeant over a table of cases: a typed name, the person the editor is open for, the other
 * people and the earlier recipients. Rows come in three groups: matches by name, matches by
 * relationship, and dates without a name, where only the earlier recipients count.
 */
import { expect, test } from 'vitest';
import { isMeant } from './whoseMessage.ts';

/**
 * Two words, so that "Maria" alone tests the short form: it matches, unless somebody else is saved
 * as exactly "Maria".
 */
const maria = { name: 'Maria Lopez' };
const related = (relationship: string) => ({ ...maria, relationship });

test.each<
  [boolean, string, Parameters<typeof isMeant>[1], { others?: string[]; earlier?: string[] }]
>([
  // By name
  [true, ' maria  LOPEZ', maria, { others: ['Maria Lopez'], earlier: ['Bob'] }],
  [true, 'Maria', maria, { others: ['Maria Ray'], earlier: ['Maria Lopez'] }],
  [false, 'Maria', maria, { others: ['Maria'] }],
  [false, 'Maria Ray', maria, {}],
  [false, 'Bob', maria, {}],
  [false, 'Ann', { name: 'Ann and Bob' }, {}],
  [true, 'Ann', { name: 'Ann (from work)' }, {}],
  // By what they are to the user
  [true, 'Mum', maria, { others: ['Dad'], earlier: ['Mum'] }],
  [true, 'My mom ❤️', { ...related('Mother'), tags: ['Family', 'Book club'] }, {}],
  [false, 'Mum', maria, { others: ['Mom'] }],
  [false, 'Mum', maria, { earlier: ['Maria'] }],
  [false, 'Dad', maria, { earlier: ['Mum'] }],
  [false, 'Mum', related('Sister'), {}],
  [false, 'Mum', { ...maria, tags: ['Work'] }, {}],
  [false, 'Mom', { name: 'Dad' }, {}],
  [false, 'Mom', { name: "Tom's mom" }, {}],
  // A date that names nobody
  [true, 'Bob Ray', { name: '' }, { others: ['Bob Ray'] }],
  [true, 'Bob', { name: '' }, { earlier: ['Bob Ray'] }],
  [false, 'Ann', { name: '' }, { earlier: ['Bob Ray'] }],
])('%s: a message to "%s" is for %j, given %j', (expected, name, person, around) => {
  // Other people get a name and nothing else here, so they can rule out "Mum" only through a name
  // such as "Mom"; "Dad" leaves it free.
  const others = (around.others ?? []).map((other) => ({ name: other }));
  expect(isMeant(name, person, { others, earlier: around.earlier ?? [] })).toBe(expected);
});
