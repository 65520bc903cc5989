/**
 * How soon a public page shows its text on a slow phone, and the size of its scripts:
 * `node tests/bench/pages.ts [path…]`, after a build and on an idle machine.
 */
import { chromium } from '@playwright/test';
import { findChromium } from '../chromium.ts';
import { startServer } from '../server.ts';

const runs = 7;
const slowPhone = { cpu: 4, latency: 150, downloadThroughput: 200_000, uploadThroughput: 90_000 };
const paths = process.argv.slice(2);

const server = await startServer(5390);
const browser = await chromium.launch({ executablePath: findChromium() });
for (const path of paths.length > 0 ? paths : ['/about', '/mothers-day']) {
  const visits = [];
  for (let run = 0; run < runs; run++) visits.push(await visit(server.url + path));
  console.log(path, {
    'largest paint, ms': median(visits.map(({ paint }) => paint)),
    'app ready, ms': median(visits.map(({ ready }) => ready)),
    'scripts, kB': median(visits.map(({ scripts }) => scripts)),
  });
}
await browser.close();
await server.stop();

async function visit(url: string) {
  const context = await browser.newContext({ viewport: { width: 375, height: 740 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  const { cpu, ...network } = slowPhone;
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', { offline: false, ...network });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: cpu });
  await page.goto(url);
  await page.locator('#root:not([hidden]) h1').waitFor();
  const result = await page.evaluate(async () => {
    const ready = performance.now();
    const paint = await new Promise<number>((resolve) =>
      new PerformanceObserver((list) => resolve(list.getEntries().at(-1)?.startTime ?? 0)).observe({
        type: 'largest-contentful-paint',
        buffered: true,
      }),
    );
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js'))
      .reduce(
        (sum, entry) => sum + ('encodedBodySize' in entry ? Number(entry.encodedBodySize) : 0),
        0,
      );
    return { paint, ready, scripts: scripts / 1000 };
  });
  await context.close();
  return result;
}

function median(values: number[]): number {
  return Math.round(values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0);
}
