/*
 * Owns the single browser window, keeps it on the web app and passes messages to it. `create`
 * stores the window, attaches the navigation and title handlers and then loads the page. Closing
 * the window clears the stored reference, after which messages are dropped until `create` runs
 * again. The same test of what counts as an app URL decides which navigations stay inside and
 * which senders may make requests.
 */
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { app, BrowserWindow, type IpcMainInvokeEvent } from 'electron';
import { DISTRIBUTION_ARGUMENT, messages } from '#rules/mac/channels.ts';
import type { DesktopCommand, Distribution } from '#rules/mac/records.ts';
import { appRouteFromFileUrl, DESKTOP_ROUTES, filePathOf, isInfoPageUrl } from './appUrls.ts';
import { DEV_ORIGINS } from './config.ts';
import type { OpenExternal } from './distributionPolicy.ts';
import { windowTitleForUrl } from './windowTitle.ts';

const ISOLATED_TITLE = 'Tivalune — Isolated Manual Test';
const GRANTED_PERMISSIONS = ['notifications', 'clipboard-sanitized-write', 'fullscreen'];

type Options = {
  isDev: boolean;
  devRoute?: string;
  isolated: boolean;
  distribution: Distribution;
  openExternal: OpenExternal;
  onClosed(): void;
};

/** The app's only window. On macOS the app keeps running while it is closed. */
export class MainWindow {
  readonly startURL: string;
  /**
   * Field initialisers run before the constructor body, so `startURL` can be built from this path.
   * It is also what URLs are compared with outside development.
   */
  readonly #startPage = join(app.getAppPath(), 'dist', 'index.html');
  readonly #options: Options;
  #window?: BrowserWindow;

  constructor(options: Options) {
    this.#options = options;
    this.startURL = options.isDev ? DEV_ORIGINS[0] : pathToFileURL(this.#startPage).href;
  }

  /** Does nothing while the window exists. */
  create(route = this.#options.devRoute) {
    if (this.#window) return;
    const { isDev, isolated, distribution, onClosed } = this.#options;
    try {
      const window = new BrowserWindow({
        width: 1200,
        height: 800,
        minWidth: 800,
        minHeight: 600,
        title: isolated ? ISOLATED_TITLE : 'Tivalune',
        webPreferences: {
          preload: join(app.getAppPath(), 'bridge.cjs'),
          additionalArguments: [DISTRIBUTION_ARGUMENT + distribution],
          nodeIntegration: false,
          contextIsolation: true,
          sandbox: true,
          webSecurity: true,
          webviewTag: false,
        },
      });
      // `#load` reaches the window through this field, so it must be set before the first load.
      this.#window = window;
      // A destroyed window can't be used any more; clearing the field lets `create` open a new
      // one.
      window.on('closed', () => {
        this.#window = undefined;
        onClosed();
      });
      // The handlers must be in place before the first load, or an early failure or permission
      // request would miss them.
      this.#confine(window);
      // Cancelling the event keeps the isolated title whatever the page calls itself. In
      // development the page's own title shows.
      if (isolated) window.on('page-title-updated', (event) => event.preventDefault());
      else if (!isDev) nameAfterScreens(window);
      this.#load(isDev ? undefined : route);
      if (isDev) window.webContents.openDevTools();
    } catch (error) {
      console.error('Error creating main window:', error);
    }
  }

  bringToFront() {
    if (!this.#window) return;
    if (this.#window.isMinimized()) this.#window.restore();
    this.#window.show();
    this.#window.focus();
    app.focus({ steal: true });
  }

  /**
   * A closed window is created on the route. A page that is still loading may not listen for
   * commands yet, so it is loaded afresh with the route; a finished page gets a command and keeps
   * its state.
   */
  openRoute(route: string) {
    if (!this.#window) this.create(route);
    else if (this.#window.webContents.isLoadingMainFrame()) this.#load(route);
    else this.command({ route });
    this.bringToFront();
  }

  /** The workspace takes the stored click when it gets the signal, or when it starts. */
  openClickedReminder() {
    this.create();
    // Without a window the URL is empty.
    if (isInfoPageUrl(this.#window?.webContents.getURL() ?? '')) this.#load(DESKTOP_ROUTES.home);
    this.bringToFront();
    this.signal('reminderClicked');
  }

  command(command: DesktopCommand) {
    this.#window?.webContents.send(messages.command, command);
  }

  signal(name: 'reminderClicked' | 'resumed') {
    this.#window?.webContents.send(messages[name]);
  }

  /** Only the web app itself, in this window's top frame, may send requests. */
  requireAppSender({ sender, senderFrame }: IpcMainInvokeEvent) {
    // A closed window leaves `page` undefined, and a missing sender frame fails the comparison, so
    // both are refused before the frame's URL is read. The URL is checked as well, because the top
    // frame may hold a different page.
    const page = this.#window?.webContents;
    const isTopFrame = page && sender === page && senderFrame === page.mainFrame;
    if (!isTopFrame || !this.#isAppUrl(senderFrame.url))
      throw new Error('Untrusted reminder sender');
  }

  #isAppUrl(url: string): boolean {
    // `URL.parse` gives null for an unreadable URL, so its origin is undefined and matches
    // nothing.
    return this.#options.isDev
      ? DEV_ORIGINS.some((origin) => origin === URL.parse(url)?.origin)
      : filePathOf(url) === this.#startPage;
  }

  #load(route?: string) {
    // A failure is logged on 'did-fail-load'.
    this.#window?.loadURL(route ? `${this.startURL}#${route}` : this.startURL).catch(() => {});
  }

  /** Keeps the window on the web app: other files become routes, other sites go to the browser. */
  #confine({ webContents }: BrowserWindow) {
    const { isDev, openExternal } = this.#options;
    // Electron doesn't emit this event for `loadURL`, so the `#load` below can't come back here.
    // In development no file is turned into a route, and whatever isn't an app URL goes to
    // `openExternal`.
    webContents.on('will-navigate', (event) => {
      if (this.#isAppUrl(event.url)) return;
      event.preventDefault();
      const route = !isDev && appRouteFromFileUrl(event.url, this.#startPage);
      if (route) this.#load(route);
      else openExternal(event.url);
    });
    // No second window is ever opened; the URL is handed on instead.
    webContents.setWindowOpenHandler(({ url }) => {
      openExternal(url);
      return { action: 'deny' };
    });
    webContents.session.setPermissionRequestHandler((_page, permission, answer) =>
      answer(GRANTED_PERMISSIONS.includes(permission)),
    );
    webContents.on('did-fail-load', (_event, code, description, url) => {
      console.error(`Failed to load: ${description} (${code})`);
      // The fallback is a file, which is no app URL in development, so its own failure doesn't
      // start another attempt.
      if (!isDev || !this.#isAppUrl(url)) return;
      console.log('Trying to load local fallback...');
      webContents.loadURL(pathToFileURL(this.#startPage).href).catch(() => {});
    });
  }
}

/**
 * Builds the window title from the latest URL and the latest page title, which arrive in separate
 * events and in no fixed order. Both are remembered, so either event can rebuild the title from
 * the pair. Until the first navigation the URL is empty and the initial title stays.
 */
function nameAfterScreens(window: BrowserWindow) {
  let pageUrl = '';
  let pageTitle = '';
  function retitle(url: string) {
    pageUrl = url;
    if (url && !window.isDestroyed()) window.setTitle(windowTitleForUrl(url, pageTitle));
  }
  window.on('page-title-updated', (event, title) => {
    // Otherwise Electron would put the bare page title on the window after this handler.
    event.preventDefault();
    pageTitle = title;
    retitle(pageUrl);
  });
  window.webContents.on('did-navigate', (_event, url) => retitle(url));
  // Route changes in the URL's hash are reported here and not by `did-navigate`; those of embedded
  // frames are ignored.
  window.webContents.on('did-navigate-in-page', (_event, url, isMainFrame) => {
    if (isMainFrame) retitle(url);
  });
}
