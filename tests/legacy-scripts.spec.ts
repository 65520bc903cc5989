/*
 * Loads each script of `public/legacy` into an empty page, evaluates one expression there and
 * compares the result. A module is imported and handed to its expression as `m`; a page script is
 * added as a tag, and its expression uses the globals it leaves. The expressions are strings run
 * in the browser, so they can't see anything declared here. Adding or removing a script means
 * changing the table as well.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from './helpers/fixtures.ts';

/** For each script: whether it is a module (as `m`), what to evaluate after it, and the result. */
const cases: Record<string, [kind: 'module' | 'page', expression: string, result: unknown]> = {
  'buffer-shim': ['module', `[...m.concat([m.from('é'), m.alloc(2, 7)], 3)]`, [195, 169, 7]],
  'crypto-shim': [
    'module',
    `[m.randomBytes(4).toString('hex').length, failure(() => m.createHash('sha256'))]`,
    [8, 'createHash is not available in the browser; use crypto.subtle'],
  ],
  'es-module-shims': ['page', `(await import('fs')).existsSync()`, false],
  'events-shim': [
    'module',
    `(e = new m.EventEmitter().on('a', () => oops), p = m.once(e, 'a'), e.emit('a', 1, 2), [await p, e.listenerCount('a')])`,
    [[1, 2], 1],
  ],
  'fix-blank-screen': [
    'page',
    `[Path.join('a', 'b'), failure(() => require('x'))]`,
    ['a/b', "Cannot find module 'x'"],
  ],
  'fix-loader': ['page', `[await fs.promises.readdir(), process.browser]`, [[], true]],
  'fs-fix': ['page', `[fs.existsSync(), path.resolve('a', 'b')]`, [false, 'a/b']],
  'fs-shim': ['module', `[m.statSync().isFile(), await m.promises.readFile()]`, [false, '']],
  main: ['page', `root.firstChild.textContent`, 'Site Temporarily Offline'],
  'module-registry-polyfill': [
    'page',
    `[require('path').extname('a/b.ts'), await (await fetch('crypto')).text()]`,
    ['.ts', 'export default {}'],
  ],
  'os-shim': ['module', `m.userInfo().uid`, -1],
  'process-polyfill': ['page', `[ENV, process.browser]`, [{}, true]],
  'process-shim': [
    'module',
    `await new Promise((done) => m.nextTick(done, m.env.NODE_ENV))`,
    'production',
  ],
  'stream-shim': [
    'module',
    `(r = new m.Readable(), seen = [], w = m.pipeline(r, new m.Writable()).on('data', (c) => seen.push(c)), r.push('a'), r.push(null), [seen, failure(() => w.write('b'))])`,
    [['a'], 'write after end'],
  ],
  'test-bootstrap': ['module', `m.status`, 'Bootstrap test completed'],
  'util-shim': ['module', `m.format('%s %j 5%% %d', 'a', [1])`, 'a [1] 5% %d'],
};

/**
 * `failure` returns the message of the error thrown, or undefined if there was none. Expressions
 * can say `root` because browsers expose elements with an id as globals.
 */
const blankPage = `<div id="root"></div>
<script>function failure(run) { try { run(); } catch (error) { return error.message; } }</script>`;

test('each stand-alone script works on a page of its own', async ({ page }) => {
  const files = readdirSync('public/legacy').filter((file) => file.endsWith('.js'));
  // Compares the order too, so the cases must stand in the order in which the folder is listed.
  expect(files).toEqual(Object.keys(cases).map((name) => `${name}.js`));

  await page.route('/blank', (route) =>
    route.fulfill({ contentType: 'text/html', body: blankPage }),
  );
  for (const [name, [kind, expression, result]] of Object.entries(cases)) {
    const url = `/legacy/${name}.js`;
    // A new load for each script drops the globals of the one before.
    await page.goto('/blank');
    if (kind === 'page') await page.addScriptTag({ url });
    const module = kind === 'module' ? `await import('${url}')` : '';
    // The outer function allows `await import`, the inner one `await` within the expression. For a
    // page script `module` is empty, so `m` is undefined. In the buffer case "é" gives the bytes
    // 195 and 169, `alloc` adds 7 and 7, and the length of 3 cuts off the last.
    const run = `(async () => (async (m) => ${expression})(${module}))()`;
    // `soft` lets the other scripts run after a failure, and the name tells which one failed.
    expect.soft(await page.evaluate(run), name).toEqual(result);
  }
});
