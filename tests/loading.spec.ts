/*
 * Keeps loading light: the scripts named in each built message page are counted and weighed, and
 * the log-in screen is opened with its scripts blocked. The first test needs a build in
 * `dist-test` that matches what the server delivers.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { parse } from 'node:path';
import { expect, test } from './helpers/fixtures.ts';

/**
 * Files in subfolders count, those at the top don't: `x/love-messages.tsx` becomes
 * `/love-messages`.
 */
const messagePaths = readdirSync(new URL('../src/content/messages', import.meta.url), {
  recursive: true,
  encoding: 'utf8',
})
  .filter((file) => /\/[\w-]+\.tsx?$/.test(file))
  .map((file) => `/${parse(file).name}`);

test('every message page stays within its script budget', async ({ request }) => {
  const sizes = new Map<string, number>();
  // Asks for headers alone and remembers the size, as pages share scripts. Without a length the
  // result is NaN, which fails the budget check.
  async function compressedSize(url: string) {
    if (!sizes.has(url)) {
      const answer = await request.head(url, { headers: { 'Accept-Encoding': 'br' } });
      sizes.set(url, Number(answer.headers()['content-length']));
    }
    return sizes.get(url) ?? Number.NaN;
  }

  expect(messagePaths).toContain('/love-messages');
  for (const path of messagePaths) {
    const html = readFileSync(new URL(`../dist-test${path}.html`, import.meta.url), 'utf8');
    const scripts = [...new Set(html.match(/\/assets\/[^"]+\.js(?=")/g))];
    // The page's own script must be among them, or the sum would prove little.
    expect(scripts).toContainEqual(expect.stringContaining(`${path}-`));
    let bytes = 0;
    for (const url of scripts) bytes += await compressedSize(url);
    expect.soft(scripts.length, path).toBeLessThanOrEqual(12);
    expect.soft(bytes, path).toBeLessThanOrEqual(140_000);
  }
});

test('the log-in screen shows before any script has loaded, but not in place of sign-up', async ({
  page,
}) => {
  await page.route('**/assets/*.js', (route) => route.abort());
  await page.goto('/login');
  await expect(page.getByRole('heading', { name: 'Log in to Tivalune' })).toBeVisible();
  await page.goto('/login?tab=signup');
  await expect(page.getByRole('heading')).toHaveCount(0);
});
