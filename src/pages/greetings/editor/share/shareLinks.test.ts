/*
 * Checks that the excerpt counts by code point: 239 ampersands and one cake make exactly 240,
 * though the cake takes two UTF-16 units.
 */
import { expect, test } from 'vitest';
import { greetingShareLinks } from './shareLinks.ts';

test('a long message is cut between characters, and a phone number keeps its digits', () => {
  const excerpt = `${'&'.repeat(239)}🎂`;
  const links = greetingShareLinks('Ann', `${excerpt} and more`, '+1 (555) 010-2030');
  expect(new URL(links.twitter).searchParams.get('text')).toBe(`${excerpt}\n\n(via @tivalune)`);
  expect(new URL(links.whatsapp).pathname).toBe('/15550102030');
});
