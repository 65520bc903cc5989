import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { MenuItemConstructorOptions } from 'electron';
import { backendPort, buildMacApp } from '../../app/tools/build.ts';
import { setClock } from '../helpers/backend.ts';
import { test as base, expect } from '../helpers/fixtures.ts';
import { type Launch, launch, type Machine, type RunningApp } from './standIn.ts';

type Mac = Machine & {
  launch(options?: Launch): RunningApp;
  /** Sets the clocks of the main process and the backend to a local time. */
  setClock(time: string): Promise<void>;
  /** Turns a URL of the build's backend into the one of this test's. */
  localUrl(url: string): string;
};

export const test = base.extend<{ mac: Mac }, { appPath: string }>({
  appPath: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires the destructuring
    async ({}, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'tivalune-app-'));
      await buildMacApp(folder, 'dist-test');
      await use(folder);
      await rm(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],

  async mac({ appPath, playwright, launchOptions, server, request }, use) {
    const home = await mkdtemp(join(tmpdir(), 'tivalune-home-'));
    // With a build for port 5000 and a server on 5020 the shift is 20, so a URL with port 5001
    // becomes one with 5021.
    const shift = Number(new URL(server.url).port) - Number(backendPort);
    const localUrl = (url: string) =>
      url.replace(/(?<=^http:\/\/localhost:)\d+/, (port) => String(Number(port) + shift));

    // The browser's storage lies inside the home folder, so it outlives a run of the app and can
    // be searched for traces.
    const browser = await playwright.chromium.launchPersistentContext(join(home, 'sessionData'), {
      ...launchOptions,
      // As in Electron, a local file may then load modules, and its origin is "file://".
      args: [...(launchOptions.args ?? []), '--allow-file-access-from-files'],
      viewport: { width: 1200, height: 800 },
    });
    await browser.route(/^http:\/\/localhost:/, (route) =>
      route.continue({ url: localUrl(route.request().url()) }),
    );

    const runs: RunningApp[] = [];
    const mac: Mac = {
      appPath,
      home,
      browser,
      clockOffset: 0,
      notifications: [],
      hasAskedToNotify: false,
      allowsNotifications: true,
      openAtLogin: false,
      isAppRunning: false,
      localUrl,
      fetch: (url, init) => fetch(localUrl(url), init),
      launch(options = {}) {
        const run = launch(mac, options);
        runs.push(run);
        return run;
      },
      async setClock(time) {
        const now = new Date(time);
        // An offset and not a fixed time, so the clock goes on running from the time that was set.
        mac.clockOffset = now.getTime() - Date.now();
        await setClock(request, now);
        await browser.clock.setSystemTime(now);
      },
    };
    await use(mac);

    // Runs that are still active hold timers and a window, so they end before the browser and the
    // home folder go.
    for (const run of runs) await run.quit();
    await browser.close();
    await setClock(request, null);
    await rm(home, { recursive: true });
  },
});

/** The page in the app's window, once it has one. */
export async function pageOf(app: RunningApp) {
  await expect.poll(() => app.window).toBeDefined();
  if (!app.window) throw new Error('The window was closed.');
  return app.window.page;
}

type Menu = MenuItemConstructorOptions[];

/**
 * Replaces an item that has a submenu by the items in it, at any depth, so the labels of submenus
 * themselves are not found.
 */
const itemsOf = (menu: Menu): Menu =>
  menu.flatMap((item) => (Array.isArray(item.submenu) ? itemsOf(item.submenu) : item));

export const labelsOf = (menu: Menu) => itemsOf(menu).flatMap(({ label }) => label ?? []);

export function choose(menu: Menu, label: string) {
  const item = itemsOf(menu).find((each) => each.label === label);
  if (!item?.click) throw new Error(`No "${label}" among ${labelsOf(menu).join(', ')}`);
  // Passes the item alone, without Electron's window and event, and returns the handler's result
  // so that a caller can await it.
  return Reflect.apply(item.click, undefined, [item]);
}

export { expect };
