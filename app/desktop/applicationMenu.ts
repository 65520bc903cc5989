/*
 * Builds the native menu from the services it is handed and installs it for the whole app. A click
 * ends in a route opened in the window, a URL passed to `openExternal`, or a call on the update or
 * crash report service. Items that depend on a service this run doesn't have come out undefined
 * and are filtered away before the template is built.
 */
import { Menu, type MenuItemConstructorOptions } from 'electron';
import { DESKTOP_ROUTES } from './appUrls.ts';
import { SUPPORT_LINK } from './config.ts';
import { legalPageUrl } from './distributionPolicy.ts';
import type { Services } from './services.ts';
import { showUpdateResult } from './updateDialogs.ts';

type Item = MenuItemConstructorOptions;

const separator: Item = { type: 'separator' };

/** Builds the whole menu; an item's label can't be changed afterwards. */
export function createApplicationMenu(services: Services, isCheckingForUpdates = false) {
  const { window, updates, crashReporting, distribution, openExternal } = services;
  const isMac = process.platform === 'darwin';

  const route = (label: string, accelerator: string, to: string): Item => ({
    label,
    accelerator,
    click: () => window.openRoute(to),
  });

  const help: Item[] = Object.entries({
    'Privacy Policy': legalPageUrl('privacy', distribution),
    'Terms of Service': legalPageUrl('terms', distribution),
    'Email Support': SUPPORT_LINK,
  }).map(([label, url]) => ({ label, click: () => openExternal(url) }));

  const checkForUpdates: Item | undefined = updates && {
    label: isCheckingForUpdates ? 'Checking for Updates…' : 'Check for Updates…',
    enabled: !isCheckingForUpdates,
    // Rebuilds the menu twice: first with the item disabled, so that no second check can start
    // from it meanwhile, then enabled again before the result is shown.
    async click() {
      createApplicationMenu(services, true);
      const state = await updates.check();
      createApplicationMenu(services);
      await showUpdateResult(state, openExternal);
    },
  };

  const sendCrashReports: Item | undefined = crashReporting?.configured
    ? {
        label: 'Send Crash Reports',
        type: 'checkbox',
        checked: crashReporting.enabled,
        // Electron has already toggled the checkbox here, so `checked` is the new value. The
        // window gets a command only when reporting is turned off.
        click({ checked }) {
          crashReporting.setEnabled(checked);
          if (!checked) window.command({ crashReporting: false });
        },
      }
    : undefined;

  const appItems: (Item | undefined)[] = [
    { role: 'about' },
    separator,
    checkForUpdates,
    route('Settings…', 'CmdOrCtrl+,', DESKTOP_ROUTES.settings),
    sendCrashReports,
    separator,
    ...help,
    separator,
    { role: 'services' },
    separator,
    { role: 'hide' },
    { role: 'hideOthers' },
    { role: 'unhide' },
    separator,
    { role: 'quit' },
  ];
  // Installed on macOS only. Elsewhere the template starts with File, which then ends in quit
  // instead of close.
  const appMenu: Item = {
    label: 'Tivalune',
    submenu: appItems.filter((item) => item !== undefined),
  };
  const fileMenu: Item = {
    label: 'File',
    submenu: [
      route('Add a Date…', 'CmdOrCtrl+N', DESKTOP_ROUTES.newOccasion),
      separator,
      { role: isMac ? 'close' : 'quit' },
    ],
  };
  const helpMenu: Item = { label: 'Help', role: 'help', submenu: help };

  Menu.setApplicationMenu(
    Menu.buildFromTemplate(
      isMac
        ? [appMenu, fileMenu, { role: 'editMenu' }, { role: 'windowMenu' }, helpMenu]
        : [fileMenu, helpMenu],
    ),
  );
}
