/**
 * How each kind of public page loads on a slow phone, against the same file without its scripts:
 * `npx node tests/bench/pages.ts [path…]`, after a build and on an idle machine.
 */
import { chromium } from '@playwright/test';
import { findChromium } from '../helpers/chromium.ts';
import { slowPhone } from '../helpers/measure.ts';
import { findPort, startServer } from '../helpers/server.ts';

const runs = 5;
const kindsOfPage = `
  / /about /terms /messages /good-morning-messages /birthday-quotes /mothers-day /diwali
  /holiday-calendar /event-calendar /age-calculator /birthday-gift-ideas /templates
  /templates/forgot-birthday /blog /blog/retirement-wishes-messages /compare /login
`;
/**
 * The first two arguments are Node and this file, so paths from the command line begin at the
 * third.
 */
const paths = process.argv.length > 2 ? process.argv.slice(2) : kindsOfPage.trim().split(/\s+/);

type Visit = Awaited<ReturnType<typeof visit>>;

const server = await startServer(await findPort());
const browser = await chromium.launch({ executablePath: findChromium() });
const rows: Record<string, object> = {};
for (const path of paths) {
  const full: Visit[] = [];
  const bare: Visit[] = [];
  // The two kinds of visit alternate, so a slow spell of the machine touches both.
  for (let run = 0; run < runs; run++) {
    full.push(await visit(path, { scripts: true }));
    bare.push(await visit(path, { scripts: false }));
  }
  const largest = best(full, 'largestPaint');
  // Times and sizes are the lowest of the five runs. The shift is the highest, and it doesn't go
  // through best(), which rounds to whole numbers and would turn 0.04 into 0. A largest paint of
  // 1500 ms against 1200 ms without scripts gives 1.25.
  rows[path] = {
    'first paint, ms': best(full, 'firstPaint'),
    'largest, ms': largest,
    '× without scripts': Number((largest / best(bare, 'largestPaint')).toFixed(2)),
    shift: Number(Math.max(...full.map(({ shift }) => shift)).toFixed(4)),
    'ready, ms': best(full, 'ready'),
    'scripts, kB': best(full, 'kilobytes'),
    files: best(full, 'files'),
  };
}
console.table(rows);
await browser.close();
await server.stop();

async function visit(path: string, { scripts }: { scripts: boolean }) {
  // A new context for each visit, so nothing is cached from the one before.
  const context = await browser.newContext({ viewport: { width: 375, height: 740 } });
  const page = await context.newPage();
  const devtools = await slowPhone(page);
  // Has to be set before the page is opened. It stops script files only; scripts inside the HTML
  // still run.
  if (!scripts) await devtools.send('Network.setBlockedURLs', { urls: ['*.js'] });
  await page.goto(server.url + path);
  if (scripts) await page.locator('#root:not([hidden]) h1').waitFor();
  const result = await page.evaluate(async () => {
    // Taken before the pause, which would otherwise add its 700 ms. The time counts from the start
    // of the navigation.
    const ready = performance.now();
    await new Promise((resolve) => setTimeout(resolve, 700)); // For late paints and shifts.
    const entries = (type: string) => {
      const observer = new PerformanceObserver(() => {});
      // The buffer holds what happened before the observer existed, and takeRecords() returns it
      // at once, without waiting for the callback.
      observer.observe({ type, buffered: true });
      return observer.takeRecords();
    };
    const sum = (list: PerformanceEntry[], field: string) =>
      list.reduce((total, entry) => total + Number(Reflect.get(entry, field)), 0);
    const files = entries('resource').filter(({ name }) => name.endsWith('.js'));
    // The last entry for the largest paint is the final one, as the browser adds an entry whenever
    // something larger appears. Without any entry the figure is NaN, which also makes the result
    // of best() NaN instead of a good-looking 0.
    return {
      firstPaint: entries('paint').at(-1)?.startTime ?? Number.NaN,
      largestPaint: entries('largest-contentful-paint').at(-1)?.startTime ?? Number.NaN,
      shift: sum(entries('layout-shift'), 'value'),
      ready,
      kilobytes: sum(files, 'encodedBodySize') / 1000,
      files: files.length,
    };
  });
  await context.close();
  return result;
}

/** Other work on the machine only ever adds time, so the best run is the truest. */
function best(visits: Visit[], figure: keyof Visit): number {
  return Math.round(Math.min(...visits.map((each) => each[figure])));
}
