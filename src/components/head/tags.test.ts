/*
 * Checks the tags that `headTags` builds from a page's props, and the title rule of `pageTitle`.
 * The `head` helper flattens the tag list into an object keyed by name, so most tests compare
 * plain values, while the structured data test reads the script tag directly.
 */
import { expect, test } from 'vitest';
import { settings } from '../../config/settings.ts';
import { type HeadProps, headTags, pageTitle } from './tags.ts';

const origin = settings.siteOrigin;

/** Tag values keyed by name. */
function head(props: HeadProps) {
  const tags = headTags(props).map(({ element, attributes, text }) => [
    attributes.name ?? attributes.property ?? attributes.rel ?? element,
    attributes.content ?? attributes.href ?? text,
  ]);
  // `Object.fromEntries` would silently keep the last of two tags with the same name, so a
  // duplicate has to fail here first.
  expect(new Set(tags.map(([name]) => name)).size).toBe(tags.length);
  return Object.fromEntries(tags);
}

// The name is matched case-sensitively, so "TIVALUNE news" still gets the suffix, and an empty
// title counts as a missing one.
test.each([
  ['About Tivalune', 'About Tivalune'],
  ['Birthday Wishes', 'Birthday Wishes | Tivalune'],
  ['TIVALUNE news', 'TIVALUNE news | Tivalune'],
  ['', 'Tivalune: Greetings, Handled'],
  [undefined, 'Tivalune: Greetings, Handled'],
])('the title %j reads %j', (title, read) => expect(pageTitle(title)).toBe(read));

test('a page without values of its own gets the defaults', () => {
  expect(head({})).toMatchObject({
    canonical: origin,
    'og:type': 'website',
    'og:image': `${origin}/og-image.png`,
    robots: 'index, follow, max-image-preview:large, max-snippet:-1, max-video-preview:-1',
  });
});

test('the more specific value wins', () => {
  const merged = head({
    path: '/birthday-messages',
    canonical: `${origin}/birthday-wishes`,
    noIndex: true,
    robots: 'noindex, follow',
    social: { title: 'For cards', twitter: { description: 'Short' } },
    title: 'Messages',
    description: 'Long',
  });
  // Each text falls back on its own: the Twitter title takes the social one, "For cards", while
  // `og:description` takes the page's "Long" because `social` has no description at its top level.
  expect(merged).toMatchObject({
    canonical: `${origin}/birthday-wishes`,
    'og:url': `${origin}/birthday-wishes`,
    robots: 'noindex, follow',
    title: 'Messages | Tivalune',
    'og:title': 'For cards',
    'twitter:title': 'For cards',
    'og:description': 'Long',
    'twitter:description': 'Short',
  });
  expect(head({ noIndex: true }).robots).toBe('noindex, nofollow');
});

test('a lean page omits the optional tags and has keywords', () => {
  const lean = Object.keys(head({ lean: true, keywords: 'wishes' }));
  expect(lean).toContain('keywords');
  for (const name of ['robots', 'og:site_name', 'og:locale', 'og:image:width', 'twitter:url']) {
    expect(lean).not.toContain(name);
  }
  expect(head({ keywords: 'wishes' })).not.toHaveProperty('keywords');
});

test('structured data cannot close its script element', () => {
  // Schema tags come last in the list, so the final element is the script.
  const [script] = headTags({ schemas: [{ text: '</script><b>' }] }).slice(-1);
  expect(script?.text).not.toContain('<');
  // The escape is part of JSON's own syntax, so parsing gives back the original text.
  expect(JSON.parse(script?.text ?? '')).toEqual({ text: '</script><b>' });
});
