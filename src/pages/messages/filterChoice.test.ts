/*
 * Checks how the group chips and the favorites chip influence each other under the five couplings.
 * The tests press chips by feeding them through the pure functions, with no component involved,
 * and compare what the list would show or how a chip would look.
 */
import { expect, test } from 'vitest';
import type { Coupling } from '../../content/messages/page.ts';
import {
  type Chip,
  type Choice,
  chipState,
  choose,
  limitingGroup,
  withoutFavorites,
} from './filterChoice.ts';

const funny: Chip = { group: 'Funny' };

/** What the list shows after pressing Funny and Favorites, and after one more chip. */
const ways: [Coupling, together: string, thenAll: string, thenFunny: string][] = [
  ['combined', 'Funny + favorites', 'all + favorites', 'Funny + favorites'],
  ['strict', 'Funny + favorites', 'all + favorites', 'Funny + favorites'],
  ['exclusive', 'all + favorites', 'all', 'Funny'],
  ['favorites first', 'all + favorites', 'all', 'Funny + favorites'],
  ['separate', 'all + favorites', 'all', 'Funny'],
];

test.each(ways)('%s: how group and favorites combine', (coupling, together, thenAll, thenFunny) => {
  // Starts with no group and favorites off, then applies the chips from left to right, each to the
  // result of the one before.
  const after = (...chips: Chip[]) =>
    chips.reduce<Choice>((now, chip) => choose(coupling, now, chip), { favorites: false });
  // Uses the limiting group and not the stored one. Under "separate", Funny stays stored while
  // favorites are on, yet the list reads "all + favorites".
  const list = (choice: Choice) =>
    (limitingGroup(coupling, choice) ?? 'all') + (choice.favorites ? ' + favorites' : '');

  expect(list(after(funny, 'favorites'))).toBe(together);
  expect(list(after(funny, 'favorites', 'all'))).toBe(thenAll);
  expect(list(after(funny, 'favorites', funny))).toBe(thenFunny);
  // Pressing favorites twice leaves that view. The two couplings that reset the group on the first
  // press end at "all"; the others still have Funny.
  const leaving = list(after(funny, 'favorites', 'favorites'));
  expect(leaving).toBe(['exclusive', 'favorites first'].includes(coupling) ? 'all' : 'Funny');
});

test.each([
  ['combined', { selected: true, pressed: true }],
  ['strict', { selected: true, pressed: false }],
  ['exclusive', { selected: false, pressed: false }],
] as const)('%s: "All" while only favorites are shown', (coupling, state) => {
  // No group is set here, so the result depends only on the coupling's rule for "All".
  expect(chipState(coupling, { favorites: true }, 'all')).toEqual(state);
});

test.each([
  ['combined', false],
  ['strict', false],
  ['exclusive', true],
  ['favorites first', true],
  ['separate', true],
] as const)('%s: after the last favorite, its view stays on: %s', (coupling, stays) => {
  const choice = withoutFavorites(coupling, { group: 'Funny', favorites: true });
  expect(choice).toEqual({ group: 'Funny', favorites: stays });
  // Whether the view ended by itself or stayed on, pressing "All" must leave favorites off, or a
  // visitor could be stuck in an empty view.
  expect(choose(coupling, choice, 'all').favorites).toBe(false);
});

// Both couplings get the same choice. Only "separate" ignores the group while favorites are on, so
// only there does the chip lose its selected look.
test('a group that the favorites view ignores does not look chosen', () => {
  const choice = { group: 'Funny', favorites: true };
  expect(chipState('separate', choice, funny).selected).toBe(false);
  expect(chipState('favorites first', choice, funny).selected).toBe(true);
});
