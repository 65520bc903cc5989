/*
 * Checks the cleaning of event parameters, page paths and referrers with plain values, so no
 * browser or backend is needed.
 */
import { expect, test } from 'vitest';
import { analyticsPath, referrerOrigin, sanitizeAnalyticsParams } from './analyticsPrivacy.ts';

test('personal and secret parameters are removed', () => {
  // Near misses that must survive: "url" and "girl" contain "rl", which counts only as a whole
  // word, and null stays null. Of the others, `list` is dropped whole for its second item.
  const harmless = { source: 'csv', count: 3, url: 'x', girl: 'a', none: null };
  expect(
    sanitizeAnalyticsParams({
      ...harmless,
      hasPrefilledEmail: true,
      rl: 'x',
      note: 'write to ada@example.org',
      list: ['fine', 'ada@example.org'],
      link: 'https://tivalune.example/g/abc',
      code: 'share_abcdefghijkl',
    }),
  ).toEqual(harmless);
});

test('parameters are limited in number and length', () => {
  const many = Object.fromEntries(Array.from({ length: 25 }, (_, index) => [`p${index}`, index]));
  expect(Object.keys(sanitizeAnalyticsParams(many))).toHaveLength(18);
  const long = sanitizeAnalyticsParams({ text: 'x'.repeat(200), list: Array(10).fill('x') });
  expect(long).toEqual({ text: 'x'.repeat(180), list: Array(8).fill('x') });
});

test('URLs are stripped of anything that identifies a person', () => {
  const paths = ['/g/abc?x=1', '/g/abc/d', '?x', '/home#top', `/${'x'.repeat(200)}`];
  // The cut to 160 characters includes the slash, which leaves 159 of the 200. A deeper path such
  // as /g/abc/d isn't shortened to /g.
  expect(paths.map(analyticsPath)).toEqual(['/g', '/g/abc/d', '/', '/home', `/${'x'.repeat(159)}`]);
  expect(['', 'here', 'https://a.example/b?c'].map(referrerOrigin)).toEqual([
    '',
    '',
    'https://a.example',
  ]);
});
