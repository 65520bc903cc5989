/*
 * Follows a first date from a link or page to the sign-up that saves it. The tables cover how
 * links are described, how page slugs are read, how new links are built and which typed dates are
 * kept. The last test replaces `window` to play two tabs that share one local storage.
 */
import { expect, test, vi } from 'vitest';
import { firstDateTargetPhrase } from './firstDatePicks.ts';
import {
  handOverPendingFirstDate,
  markPendingFirstDateUsed,
  pendingFirstDateLabel,
  readPendingFirstDate,
  stashPendingFirstDate,
} from './pendingFirstDate.ts';
import { occasionFromSlug, pickFromSlug, saveDateLink } from './saveDateLink.ts';

// Case and separators in the values don't matter, an empty `add` counts as a birthday, and other
// paths or a missing `add` give no phrase.
test.each([
  ['/home/?add=anniversary&who=husband', 'save your anniversary'],
  ['/home?add=&who=Mother', "save Mom's birthday"],
  ['/home?add=ANNIVERSARY&who=sister', "save your sister's anniversary"],
  ['/home?add=birthday&who=best_friend', 'save their birthday'],
  ['/home?who=mom', ''],
  ['/events?add=birthday', ''],
  ['', ''],
])('the link %s is described as "%s"', (path, phrase) => {
  expect(firstDateTargetPhrase(path)).toBe(phrase);
});

// An engagement counts as an anniversary, and a slug without an occasion as a birthday. "Big
// sister" isn't a known pick, so it gives an empty one and not "sister".
test.each([
  ['birthday-wishes-for-mom', 'birthday', 'mom'],
  ['Anniversary-Wishes-for-Best-Friend', 'anniversary', 'best-friend'],
  ['engagement-wishes-for-friend-group', 'anniversary', 'best-friend'],
  ['birthday-wishes-for-big-sister', 'birthday', ''],
  ['wishes-for-my-big-sister', 'birthday', ''],
])('the page %s is about the %s of "%s"', (slug, occasion, pick) => {
  expect(occasionFromSlug(slug)).toBe(occasion);
  expect(pickFromSlug(slug)).toBe(pick);
});

// Unknown values don't get through: "wedding" becomes a birthday and "uncle" is left out. Tags are
// trimmed, blank ones dropped, and the source comes before the content whatever the input's order.
test.each([
  [
    { add: 'Anniversary', who: 'Wife', tags: { utm_source: 'blog', utm_medium: ' ' } },
    'add=anniversary&who=wife&utm_source=blog',
  ],
  [
    { add: 'wedding', who: 'uncle', tags: { utm_content: 'top', utm_source: ' a b ' } },
    'add=birthday&utm_source=a+b&utm_content=top',
  ],
])('the save-a-date link of %j is normalized', (input, query) => {
  expect(saveDateLink({ ...input, signedIn: true })).toBe(`/home?${query}`);
  expect(saveDateLink({ ...input, signedIn: false })).toBe(`/home?${query}&signup=1`);
});

const typed = { name: 'Mom', eventDate: '1960-03-05', link: '/home?add=birthday' };

// A name of 45 characters is cut to 40 and an ellipsis. Nothing is kept for a blank name, a date
// without leading zeros, or a link that isn't to `/home` with an `add`.
test.each([
  [typed, "save Mom's birthday (March 5)"],
  [{ ...typed, name: 'Sis' }, "save Sis' birthday (March 5)"],
  [{ ...typed, eventType: 'Anniversary', relationship: 'Wife' }, 'save your anniversary (March 5)'],
  [{ ...typed, name: 'x'.repeat(45) }, `save ${'x'.repeat(40)}…'s birthday (March 5)`],
  [{ ...typed, name: ' ' }, undefined],
  [{ ...typed, eventDate: '1960-3-5' }, undefined],
  [{ ...typed, link: '/login?add=birthday' }, undefined],
  [{ ...typed, link: '/home' }, undefined],
])('%j is kept through sign-up as "%s"', (input, label) => {
  const record = stashPendingFirstDate(input);
  expect(record && pendingFirstDateLabel(record)).toBe(label);
});

test('a typed date is saved once, even from two tabs', () => {
  const storage = () => {
    const items = new Map<string, string>();
    return {
      getItem: (key: string) => items.get(key) ?? null,
      setItem: (key: string, text: string) => items.set(key, text),
      removeItem: (key: string) => items.delete(key),
    };
  };
  const localStorage = storage();
  // Each tab has its own session storage, so the second one can get the record only through the
  // shared local storage.
  const thisTab = { localStorage, sessionStorage: storage() };
  const mailsTab = { localStorage, sessionStorage: storage() };
  vi.stubGlobal('window', thisTab);
  const { id = '' } = stashPendingFirstDate(typed) ?? {};
  handOverPendingFirstDate();
  vi.stubGlobal('window', mailsTab);
  expect(readPendingFirstDate()).toMatchObject({ id, name: 'Mom' });
  markPendingFirstDateUsed(id);
  vi.stubGlobal('window', thisTab);
  // The first tab must notice that the date was used in the other one, or it would be saved twice.
  expect(readPendingFirstDate()).toBeUndefined();
});
