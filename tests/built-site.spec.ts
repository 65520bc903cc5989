/*
 * Reads the HTML files under `dist-test` once and checks them as plain text: headings, ids, links,
 * structured data and the sitemap. The build must have filled that folder beforehand. Before the
 * tests, the pages are parsed into the shared `site`, with `all` collecting the first group of
 * each match and undoing two HTML entities. The tests only read these records, so none depends on
 * another.
 */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';

/** Checks of the built files; no browser is needed. */

const all = (html: string, pattern: RegExp) =>
  [...html.matchAll(pattern)].map(([, text = '']) =>
    text.replaceAll('&#x27;', "'").replaceAll('&amp;', '&'),
  );

function readSite() {
  const files = globSync('**/*.html', { cwd: 'dist-test' }).map((file) =>
    readFileSync(`dist-test/${file}`, 'utf8'),
  );
  // Only the last path marker of a file counts, and a file without one yields no record, so it is
  // left out of the checks.
  return files.flatMap((html) =>
    all(html, /data-prerender-path="(.+?)"/g)
      .slice(-1)
      .map((path) => {
        const [canonical = ''] = all(html, /rel="canonical" href="(.+?)"/g);
        return {
          path,
          html,
          canonical,
          isCanonical: new URL(canonical).pathname === path,
          isIndexed: !/name="robots" content="noindex/.test(html),
          titles: all(html, /<title[^>]*>(.+?)<\/title>/g),
          descriptions: all(html, /name="description" content="(.+?)"/g),
          ids: all(html, / id="(.+?)"/g),
        };
      }),
  );
}

let site: ReturnType<typeof readSite>;
// Keeps these tests in one worker and in order even where the configuration runs tests in
// parallel, so that they can share one reading of the site.
test.describe.configure({ mode: 'default' });
test.beforeAll(() => {
  site = readSite();
});

/**
 * Keeps a text unless it is at its first position: of a, b, a it returns the second a.
 */
const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);

test('every page has one h1, unique ids and its own title and description', () => {
  // Without a minimum, an empty folder would pass, because the loops would have nothing to check.
  expect(site.length).toBeGreaterThan(200);
  for (const { path, html, titles, descriptions, ids } of site) {
    // Soft expectations let the loop go on, so one run reports the faults of many pages, each
    // under its path.
    expect
      .soft([html.match(/<h1[ >]/g)?.length, titles.length, descriptions.length], path)
      .toEqual([1, 1, 1]);
    expect.soft(repeated(ids), path).toEqual([]);
  }
  // Pages that name another one as canonical may share its texts, so only canonical pages are
  // compared.
  const own = site.filter(({ isCanonical }) => isCanonical);
  expect(repeated(own.flatMap(({ titles, descriptions }) => [...titles, ...descriptions]))).toEqual(
    [],
  );
});

/** Routes that are rendered in the browser only. */
const appPaths = /^\/(login|signup|home|account|contacts|events|greetings|reset-password)$/;

test('every link, fragment and image resolves', () => {
  const pages = new Map(site.map((page) => [page.path, page]));
  const broken = site.flatMap(({ path, html, canonical }) => {
    const { origin } = new URL(canonical);
    // Resolving against the page's own address turns "#top" on /faq into /faq#top, so fragments
    // and relative links take the same road as full ones.
    const urls = all(html, /(?: href| src|:image" content)="(.+?)"/g).map(
      (url) => new URL(url, origin + path),
    );
    return urls
      .filter((url) => url.origin === origin)
      .filter(({ pathname, hash }) => {
        // For a known page only the fragment can be wrong. Other paths must be a route of the app
        // or a file on disk.
        const page = pages.get(pathname);
        if (page) return hash !== '' && !page.ids.includes(hash.slice(1));
        return !appPaths.test(pathname) && !existsSync(`dist-test${pathname}`);
      })
      .map(({ pathname, hash }) => `${path} → ${pathname}${hash}`);
  });
  expect([...new Set(broken)]).toEqual([]);
});

/** The properties without which search engines ignore an object. */
const required: Record<string, string[]> = {
  Answer: ['text'],
  BlogPosting: ['headline', 'datePublished', 'author'],
  BreadcrumbList: ['itemListElement'],
  FAQPage: ['mainEntity'],
  ItemList: ['itemListElement'],
  ListItem: ['position'],
  Question: ['name', 'acceptedAnswer'],
  WebApplication: ['name', 'offers'],
};

test('structured data is valid', () => {
  const faults: string[] = [];
  for (const { path, html } of site) {
    for (const json of all(html, /type="application\/ld\+json">(.*?)<\/script>/g)) {
      // The reviver is called for inner values before outer ones, so nested objects are checked as
      // well as the outermost. It returns each value unchanged.
      const data = JSON.parse(json, (_, value) => {
        const missing = required[value?.['@type']]?.filter(
          (key) => !value[key] || value[key].length === 0,
        );
        if (missing?.length) faults.push(`${path}: ${value['@type']} lacks ${missing}`);
        // The pattern tests the value as a string, so it finds texts in which a missing value or
        // an unfilled count was printed.
        if (/\b(undefined|NaN)\b|\{count/.test(value)) faults.push(`${path}: ${value}`);
        return value;
      });
      if (data['@context'] !== 'https://schema.org') faults.push(`${path}: no context`);
    }
  }
  expect(faults).toEqual([]);
});

test('the sitemap lists every indexable canonical page and nothing else', () => {
  const listed = all(readFileSync('dist-test/sitemap.xml', 'utf8'), /<loc>(.+?)<\/loc>/g);
  const indexable = site.filter(({ isCanonical, isIndexed }) => isCanonical && isIndexed);
  // Sorting makes the order irrelevant, while an address listed twice still fails.
  expect(listed.sort()).toEqual(indexable.map(({ canonical }) => canonical).sort());
});
