/*
 * Turns the stored occasions into a Dock badge, a tray menu and a tooltip. `refreshDesktopSummary`
 * redraws all three from the store's current state and sets a timer for its own next run, so the
 * day labels stay right without a new save. It must be called after the store changes, and after
 * `createTray`, which leaves the tray without a menu.
 */
import { join } from 'node:path';
import { app, Menu, type MenuItemConstructorOptions, nativeImage, Tray } from 'electron';
import { DESKTOP_ROUTES, occasionRoute } from './appUrls.ts';
import type { MainWindow } from './mainWindow.ts';
import type { OccasionStore } from './occasionStore.ts';
import {
  delayUntilRefresh,
  menuTitle,
  type OccasionSummary,
  summarizeOccasions,
  trayDescription,
} from './occasionSummary.ts';

/** Shows the saved dates outside the window: as the Dock badge and in the menu-bar item. */
export class MenuBar {
  readonly #store: OccasionStore;
  readonly #window: MainWindow;
  /**
   * Holding the tray here keeps it from being garbage-collected, which would remove its icon.
   */
  #tray?: Tray;
  #dayTimer?: NodeJS.Timeout;

  constructor(store: OccasionStore, window: MainWindow) {
    this.#store = store;
    this.#window = window;
  }

  createTray() {
    if (process.platform !== 'darwin') return;
    const icon = nativeImage.createFromPath(
      join(app.getAppPath(), 'public/icons/trayTemplate.png'),
    );
    // macOS recolours a template image to suit a light or dark menu bar.
    icon.setTemplateImage(true);
    this.#tray = new Tray(icon);
  }

  refreshDesktopSummary() {
    const summary = summarizeOccasions(this.#store.state.occasions);
    // An empty string removes the badge. `dock` exists on macOS only.
    app.dock?.setBadge(summary.badgeCount > 0 ? String(summary.badgeCount) : '');
    this.#tray?.setContextMenu(this.#buildTrayMenu(summary));
    this.#tray?.setToolTip(trayDescription(summary));
    if (!app.isPackaged) {
      const titles = summary.next.map((item) => menuTitle(item));
      console.log('[desktop] badge:', summary.badgeCount, 'menu:', JSON.stringify(titles));
    }
    // A refresh can come before the timer has fired; without this, each such call would start a
    // further chain of timers.
    clearTimeout(this.#dayTimer);
    const delay = delayUntilRefresh(new Date());
    // `unref` keeps the pending timer from holding the process open.
    this.#dayTimer = setTimeout(() => this.refreshDesktopSummary(), delay).unref();
  }

  #buildTrayMenu({ next }: OccasionSummary): Menu {
    const link = (label: string, route: string): MenuItemConstructorOptions => ({
      label,
      click: () => this.#window.openRoute(route),
    });
    // Used when an account is stored; signed out, the first line asks the user to log in.
    const heading = next.length > 0 ? 'Upcoming' : 'No upcoming dates';
    return Menu.buildFromTemplate([
      { label: this.#store.state.accountId ? heading : 'Log in to see your dates', enabled: false },
      // A single & marks a mnemonic, and would vanish from "Ann & Bo".
      ...next.map((item) => link(menuTitle(item).replaceAll('&', '&&'), occasionRoute(item.id))),
      { type: 'separator' },
      link('Open Tivalune', DESKTOP_ROUTES.home),
      link('Add a Date…', DESKTOP_ROUTES.newOccasion),
      { type: 'separator' },
      { label: 'Quit Tivalune', click: () => app.quit() },
    ]);
  }
}
