/*
 * Runs the built main process inside the test's own process, with objects in place of Electron
 * that record what a user would see. `launch` evaluates the script, then makes the app ready and
 * returns the record, which goes on changing as the app works. State that outlives a run is kept
 * in the `Machine`, and the rest belongs to a single launch. A run ends through `quit`, which the
 * app can delay, or through `kill`, and both stop its timers and release its lock.
 */
import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { compileFunction } from 'node:vm';
import type { BrowserContext } from '@playwright/test';
import type * as Electron from 'electron';
import { emitCancellable, type Handler, StandInWindow } from './standInWindow.ts';

type MenuItem = Electron.MenuItemConstructorOptions;
type Shown = EventEmitter & Electron.NotificationConstructorOptions;

/** What outlives a run of the app. */
export type Machine = {
  appPath: string;
  home: string;
  browser: BrowserContext;
  /** The milliseconds by which its clock is ahead of the real one. */
  clockOffset: number;
  /** Those in its Notification Center. */
  notifications: Shown[];
  /** Whether it has asked the user for the permission to notify. */
  hasAskedToNotify: boolean;
  /** The user's answer; undefined until there is one. */
  allowsNotifications?: boolean;
  openAtLogin: boolean;
  isAppRunning: boolean;
  fetch(url: string, init?: RequestInit): Promise<Response>;
};

/**
 * `launchInfo` is handed to the listeners of `ready`, as when a click on a notification starts the
 * app.
 */
export type Launch = { storeBuild?: boolean; atLogin?: boolean; launchInfo?: object };

/** Runs the built main process unchanged, with a stand-in for the `electron` module. */
export function launch(machine: Machine, { storeBuild, atLogin = false, launchInfo = {} }: Launch) {
  const manifest = JSON.parse(readFileSync(join(machine.appPath, 'package.json'), 'utf8'));
  const handlers = new Map<string, Handler>();
  const timers: NodeJS.Timeout[] = [];
  const ready = Promise.withResolvers<void>();
  let isReady = false;
  let holdsLock = false;

  /** What the user would see of this run. */
  const seen = {
    window: undefined as StandInWindow | undefined,
    badge: '',
    tooltip: '',
    tray: [] as MenuItem[],
    menu: [] as MenuItem[],
    about: {},
    dialogs: [] as string[],
    opened: [] as string[],
    exitCode: undefined as number | undefined,
  };

  const app = Object.assign(new EventEmitter(), {
    isPackaged: true,
    dock: { setBadge: (text: string) => (seen.badge = text) },
    getAppPath: () => machine.appPath,
    getVersion: () => manifest.version,
    // 'userData' becomes a folder of that name in the home folder, and 'home' the home folder
    // itself.
    getPath: (name) => join(machine.home, name === 'home' ? '' : name),
    isReady: () => isReady,
    whenReady: () => ready.promise,
    requestSingleInstanceLock() {
      // The first run gets the lock and a second one doesn't. Each remembers its own result, as
      // only the holder may release it.
      holdsLock = !machine.isAppRunning;
      machine.isAppRunning = true;
      return holdsLock;
    },
    getLoginItemSettings: () => ({
      openAtLogin: machine.openAtLogin,
      wasOpenedAtLogin: atLogin,
      status: machine.openAtLogin ? 'enabled' : 'not-registered',
      executableWillLaunchAtLogin: false,
      launchItems: [],
    }),
    setLoginItemSettings: ({ openAtLogin = false }) => (machine.openAtLogin = openAtLogin),
    setAboutPanelOptions: (options) => (seen.about = options),
    focus() {},
    quit: () => void quit(),
    // Records the code without stopping the script, so the start below checks for it before it
    // makes the app ready.
    exit: (code) => (seen.exitCode = code),
  } satisfies Partial<Omit<Electron.App, 'dock'>> & { dock: Partial<Electron.Dock> });

  // Throws where a use before `ready` is an error, so a wrong order in the app's start makes the
  // test fail.
  function requireReady(api: string) {
    if (!isReady) throw new Error(`Cannot create ${api} before app is ready`);
  }

  // Each launch has a class of its own, so `instanceof` can tell this run's notifications from
  // those an earlier run left behind.
  class Notification extends EventEmitter implements Pick<Electron.Notification, 'id' | 'show'> {
    id = randomUUID() as string;
    static async getHistory() {
      machine.hasAskedToNotify = true;
      return machine.notifications;
    }
    static remove(ids: string[]) {
      machine.hasAskedToNotify = true;
      // Assigns a new array, so a reference to the old one no longer follows the list.
      machine.notifications = machine.notifications.filter(({ id = '' }) => !ids.includes(id));
    }
    constructor(options: Electron.NotificationConstructorOptions) {
      super();
      requireReady('Notification');
      machine.hasAskedToNotify = true;
      // An id among the options replaces the random one.
      Object.assign(this, options);
    }
    show() {
      const isAllowed = machine.allowsNotifications === true;
      if (isAllowed) {
        // Showing an id again moves it to the end of the list and leaves no duplicate.
        Notification.remove([this.id]);
        machine.notifications.push(this);
      }
      // The event comes after `show` has returned, so a listener added right after the call still
      // hears it.
      setTimeout(() => this.emit(isAllowed ? 'show' : 'failed'));
    }
  }

  const electron = {
    app,
    Notification,
    powerMonitor: new EventEmitter(),
    nativeTheme: {},
    session: {
      defaultSession: {
        async clearStorageData(options?: Electron.ClearStorageDataOptions) {
          const page = await seen.window?.page;
          // Handles no storage but IndexedDB, which Electron calls 'indexdb' and the DevTools
          // protocol 'indexeddb'. Without a window it does nothing.
          if (!page || !options?.storages?.includes('indexdb')) return;
          const devTools = await machine.browser.newCDPSession(page);
          await devTools.send('Storage.clearDataForOrigin', {
            origin: 'file://',
            storageTypes: 'indexeddb',
          });
        },
      },
    },
    nativeImage: {
      // Reads the file at once, so a wrong path to an icon throws.
      createFromPath: (path: string) => ({ png: readFileSync(path), setTemplateImage() {} }),
    },
    net: { fetch: machine.fetch },
    crashReporter: { start() {} } satisfies Partial<Electron.CrashReporter>,
    ipcMain: { handle: (channel: string, handler: Handler) => handlers.set(channel, handler) },
    shell: {
      openExternal: async (url) => void seen.opened.push(url),
    } satisfies Partial<Electron.Shell>,
    dialog: {
      showErrorBox: (title: string) => seen.dialogs.push(title),
      /** The user presses the default button. */
      async showMessageBox({ message, defaultId = 0 }: Electron.MessageBoxOptions) {
        seen.dialogs.push(message);
        return { response: defaultId };
      },
    },
    Menu: {
      // Keeps the template as it is, so tests can read its labels and call its handlers directly.
      buildFromTemplate: (items: MenuItem[]) => items,
      setApplicationMenu: (items: MenuItem[]) => (seen.menu = items),
    },
    Tray: class {
      constructor() {
        requireReady('Tray');
      }
      setContextMenu = (items: MenuItem[]) => (seen.tray = items);
      setToolTip = (text: string) => (seen.tooltip = text);
    },
    BrowserWindow: class extends StandInWindow {
      constructor(options: Electron.BrowserWindowConstructorOptions) {
        requireReady('BrowserWindow');
        super(options, machine.browser, handlers);
        // `once` returns the window itself, which stays in the record until it is closed.
        seen.window = this.once('closed', () => (seen.window = undefined));
      }
    },
  } satisfies Partial<Record<keyof typeof Electron, unknown>>;

  // Remembers the timers that the app starts, so that none of them fires after its run has ended.
  const tracked =
    (start: (run: () => void, delay: number, ...args: unknown[]) => NodeJS.Timeout) =>
    (...args: Parameters<typeof start>) => {
      const timer = start(...args);
      timers.push(timer);
      return timer;
    };
  const now = () => Date.now() + machine.clockOffset;
  const resourcesPath = join(machine.home, 'Applications/Tivalune.app/Contents/Resources');
  mkdirSync(resourcesPath, { recursive: true });
  const requireNode = createRequire(import.meta.url);
  const globals = {
    require: (name: string) => (name === 'electron' ? electron : requireNode(name)),
    process: Object.assign(new EventEmitter(), {
      platform: 'darwin',
      mas: storeBuild,
      env: {},
      resourcesPath,
      execPath: process.execPath,
    }),
    Date: new Proxy(Date, {
      // `new Date()` gets the machine's time, while `new Date(0)` and other calls with arguments
      // stay as they are.
      construct: (_, args) => Reflect.construct(Date, args.length > 0 ? args : [now()]),
      get: (_, name) => (name === 'now' ? now : Reflect.get(Date, name)),
    }),
    fetch: machine.fetch,
    setTimeout: tracked(setTimeout),
    setInterval: tracked(setInterval),
    console: { ...console, log() {}, warn() {} },
  };
  const ended = Promise.withResolvers<void>();
  // Listeners are removed so that a click on a remaining notification can't reach a run that is
  // over. A run that was refused the lock must not release it for the one that holds it.
  function end() {
    for (const timer of timers) clearTimeout(timer);
    for (const notification of machine.notifications) notification.removeAllListeners();
    if (holdsLock) machine.isAppRunning = false;
    ended.resolve();
  }
  async function closeWindow() {
    await (await seen.window?.page)?.close();
  }
  /** If the app prevents it, the app has to call it again. */
  async function quit() {
    app.emit('before-quit');
    await closeWindow();
    // If the app prevents this, the run stays active with its window closed until the app itself
    // calls `quit` again.
    if (!emitCancellable(app, 'will-quit', {})) return;
    // Electron removes what this run has shown.
    machine.notifications = machine.notifications.filter(
      (shown) => !(shown instanceof Notification),
    );
    end();
  }

  const main = readFileSync(join(machine.appPath, manifest.main), 'utf8');
  // The names become the parameters of the compiled script and the values its arguments, in the
  // same order. They hide the real globals, so the app sees this machine's clock and platform.
  compileFunction(main, Object.keys(globals))(...Object.values(globals));

  if (seen.exitCode === undefined) {
    app.emit('will-finish-launching');
    // Set before the event, because its listeners may already create a tray or a window. The
    // promise follows the event, so those listeners run first.
    isReady = true;
    app.emit('ready', {}, launchInfo);
    ready.resolve();
  }

  // Extends the record itself and not a copy, so a caller sees later changes. A value taken out of
  // it, such as `badge`, does not follow them.
  return Object.assign(seen, {
    wake: () => electron.powerMonitor.emit('resume'),
    quit() {
      quit();
      // Waits for the end of the run and not for this call, which returns early if the app
      // prevents it and quits later.
      return ended.promise;
    },
    /** Ends it like a crash, without any event. */
    async kill() {
      await closeWindow();
      end();
    },
  });
}

export type RunningApp = ReturnType<typeof launch>;
