// What the benchmarks share.

import type { Page } from '@playwright/test';

/** The milliseconds that some work takes. */
export async function timed(work: () => unknown) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

export const percentile = (values: number[], percent: number) =>
  values.toSorted((a, b) => a - b)[Math.floor((values.length * percent) / 100)] ?? Number.NaN;

export const median = (values: number[]) => percentile(values, 50);

export const ms = (time: number) => `${time < 10 ? time.toFixed(1) : Math.round(time)} ms`;

export const report = (what: string, figure: string) => console.log(`${what.padEnd(52)}${figure}`);

/** Limits a tab to 1.6 Mbit/s with 150 ms of latency. Returns its DevTools session. */
export async function slowNetwork(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 90_000,
  });
  return devtools;
}

/** The slow network and a quarter of the processor. */
export async function slowPhone(page: Page) {
  const devtools = await slowNetwork(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return devtools;
}
