/*
 * Checks where template pages send their visitors, signed in or not, and which occasion and
 * relative they derive from a slug or label. The expected links are whole strings, so the order of
 * the query parameters counts too.
 */
import { expect, test } from 'vitest';
import {
  exampleFor,
  heroButton,
  templateOccasion,
  templateUseMessageLink,
} from './templateLinks.ts';

/**
 * The tags that both forgot-page rows share; only their `utm_source` differs, as it is the slug.
 */
const forgot = 'utm_medium=forgot_page&utm_campaign=save_date&utm_content=hero';

test.each([
  [
    'birthday-wishes-for-girlfriend',
    false,
    '/home?add=birthday&who=partner&utm_source=template_hero_birthday-wishes-for-girlfriend&signup=1',
  ],
  [
    'wedding-wishes',
    false,
    '/home?add=anniversary&utm_source=template_hero_wedding-wishes&signup=1',
  ],
  ['get-well-messages', false, '/login?tab=signup&utm_source=template_hero_get-well-messages'],
  ['wedding-wishes', true, '/home'],
  [
    'forgot-parents-birthday',
    false,
    `/home?add=birthday&utm_source=forgot-parents-birthday&${forgot}&signup=1`,
  ],
  [
    'forgot-wife-anniversary',
    true,
    `/home?add=anniversary&who=wife&utm_source=forgot-wife-anniversary&${forgot}`,
  ],
])('the hero of %s (signed in: %s) leads to %s', (slug, signedIn, to) => {
  expect(heroButton(slug, signedIn).to).toBe(to);
});

test("an example's link carries its tone, or else its type", () => {
  // The type has a space and an ampersand to show both steps: spaces become underscores, then the
  // ampersand becomes %26, so that it can't end the parameter early.
  const example = { type: 'Short & Direct', text: '' };
  expect(templateUseMessageLink('a', example, false)).toBe(
    '/login?tab=signup&utm_source=template_example_a&template=a&tone=short_%26_direct',
  );
  expect(templateUseMessageLink('a', { ...example, tone: 'card' }, true)).toBe(
    '/greetings?source=template_example&template=a&tone=card',
  );
});

test.each([
  ['what-to-say-when-someone-dies', 'sympathy'],
  ['25th-anniversary-wishes', 'anniversary'],
  ['good-luck-messages', 'good luck'],
])('an example of %s opens the editor with the occasion %s', (slug, occasion) => {
  expect(templateOccasion(slug)).toBe(occasion);
});

// The first row takes the relative from the slug, the next two from the label. "Their mother"
// gives none, because a label must begin with "for" or "to".
test.each([
  ['birthday-wishes-for-mom', 'A wish for her', 'mom'],
  ['80th-birthday-wishes', 'For Dad', 'dad'],
  ['1st-anniversary-wishes', 'To your husband', 'husband'],
  ['what-to-say-when-someone-dies', 'Their mother', undefined],
])('an example of %s labelled "%s" is for %s', (slug, type, relative) => {
  expect(exampleFor(slug, { type, text: '' })).toBe(relative);
});
