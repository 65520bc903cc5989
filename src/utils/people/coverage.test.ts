/*
 * Checks which log entries a change to one person leads to, given the other people on the list.
 * Each row holds the others, the person before and after, the source and the expected types. The
 * types are compared in order, so they must follow the order of the table in `coverage.ts`.
 */
import { expect, test } from 'vitest';
import { coverageEntries } from './coverage.ts';

const bare = { name: 'Sam' };
const reached = { ...bare, email: 'sam@example.org', phone: '555' };
/**
 * The empty `reminderDays` is deliberate: a profile needs the list to exist, not to have days in
 * it.
 */
const whole = { ...reached, tags: ['Work'], reminderDays: [] };

test.each([
  [
    'the first address of a list',
    [bare],
    undefined,
    reached,
    'create_contact',
    ['reengagement_email_coverage_restored', 'reengagement_phone_coverage_restored'],
  ],
  ['a new person without anything', [], undefined, bare, 'create_contact', []],
  [
    'the last missing details',
    [whole],
    bare,
    whole,
    'update_contact',
    [
      'reengagement_missing_email_contact_fixed',
      'reengagement_email_coverage_complete',
      'reengagement_missing_phone_contact_fixed',
      'reengagement_contact_profile_coverage_improved',
    ],
  ],
  [
    'one address less',
    [whole],
    whole,
    { ...whole, email: '' },
    'update_contact',
    ['retention_missing_email_nudge_candidate'],
  ],
  [
    'an untagged person who comes back',
    [whole],
    undefined,
    reached,
    'restore_contact',
    ['retention_missing_tag_nudge_candidate'],
  ],
] as const)('%s', (_, others, before, after, source, types) => {
  const entries = coverageEntries([...others], { before, after, source });
  expect(entries.map(({ type }) => type)).toEqual(types);
});

test('entries count the people who still have no e-mail address', () => {
  const entries = coverageEntries([bare, bare], {
    before: bare,
    after: { ...bare, email: 'sam@example.org' },
    source: 'update_contact',
  });
  // Two others still lack an address, hence 2. Other entries come back too, so this looks for one
  // among them.
  expect(entries).toContainEqual({
    type: 'reengagement_missing_email_contact_fixed',
    contactName: 'Sam',
    fixedCount: 1,
    remainingMissingEmailCount: 2,
  });
});
