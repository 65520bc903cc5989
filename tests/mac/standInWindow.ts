/*
 * Runs a Playwright page behind the part of Electron's window interface declared here. Messages to
 * the page go through `send`; what the page has to say comes back through the single binding
 * `toMain`, which either runs a handler and returns its answer, or passes on a report that becomes
 * an event on the window or its `webContents`. Events of the page itself keep the address, the
 * loading flag and the load count current. `send` and `loadURL` wait for the `page` promise, so
 * both can be called straight after construction.
 */
import { EventEmitter } from 'node:events';
import { readFileSync } from 'node:fs';
import type { BrowserContext, Frame, Page } from '@playwright/test';
import type { BrowserWindow, BrowserWindowConstructorOptions, WebContents } from 'electron';
import { installRendererSide } from './rendererSide.ts';

export type Handler = (event: object, value: unknown) => unknown;

/** Emits an event, and returns whether its default action may go ahead. */
export function emitCancellable(
  target: EventEmitter,
  name: string,
  fields: object,
  ...args: unknown[]
) {
  // Listeners run synchronously inside `emit`, so the flag is settled when it is returned. A
  // listener that calls `preventDefault` after an `await` comes too late.
  let isAllowed = true;
  target.emit(name, { ...fields, preventDefault: () => (isAllowed = false) }, ...args);
  return isAllowed;
}

/** A `BrowserWindow` whose content is a real Chromium page. */
export class StandInWindow
  extends EventEmitter
  implements Pick<BrowserWindow, 'loadURL' | 'setTitle' | 'isDestroyed' | 'show' | 'focus'>
{
  title: string;
  /** How often the page has finished loading. */
  loads = 0;
  readonly page: Promise<Page>;
  #isClosed = false;
  #url = '';
  #isLoading = false;
  #onOpen?: Parameters<WebContents['setWindowOpenHandler']>[0];

  readonly webContents = Object.assign(new EventEmitter(), {
    getURL: () => this.#url,
    isLoadingMainFrame: () => this.#isLoading,
    mainFrame: { url: '' },
    session: { setPermissionRequestHandler() {} },
    setWindowOpenHandler: (handler) => {
      this.#onOpen = handler;
    },
    // Like a real message, it is lost when the page isn't listening yet.
    send: (channel, ...args) => {
      // Copied before the wait for the page, so a caller who changes an argument afterwards
      // doesn't change the message. A function among the arguments throws here, at the caller.
      const message = { channel, args: structuredClone(args) };
      this.page
        .then((page) =>
          page.evaluate((sent) => window.fromMain(sent.channel, ...sent.args), message),
        )
        .catch(() => {});
    },
  } satisfies Pick<WebContents, 'send' | 'setWindowOpenHandler'> & Record<string, unknown>);

  constructor(
    { title = '', webPreferences = {} }: BrowserWindowConstructorOptions,
    browser: BrowserContext,
    handlers: Map<string, Handler>,
  ) {
    super();
    this.title = title;
    const {
      preload = '',
      additionalArguments: argv = [],
      sandbox,
      contextIsolation,
    } = webPreferences;
    if (!sandbox || !contextIsolation) throw new Error('The page must be sandboxed and isolated.');
    // The binding, the init script and the listeners are in place before the promise yields the
    // page, so the first `loadURL` already finds them all.
    this.page = browser.newPage().then(async (page) => {
      await page.exposeBinding('toMain', ({ frame }, kind, first, value) =>
        kind === 'invoke'
          ? this.#invoke(handlers.get(first), frame, value)
          : this.#report(kind, first),
      );
      await page.addInitScript(installRendererSide, {
        bridge: readFileSync(preload, 'utf8'),
        argv,
      });
      page.on('framenavigated', (frame) => this.#navigated(frame));
      page.on('request', (sent) => {
        // Requests of embedded frames and of images or scripts don't count. A jump to a fragment
        // sends no request, so it leaves the flag alone.
        if (sent.isNavigationRequest() && sent.frame() === page.mainFrame()) this.#isLoading = true;
      });
      page.on('load', () => {
        this.#isLoading = false;
        this.loads++;
      });
      page.on('close', () => {
        this.#isClosed = true;
        this.emit('closed');
      });
      return page;
    });
  }

  async loadURL(url: string) {
    await (await this.page).goto(url);
  }

  setTitle(title: string) {
    this.title = title;
  }

  isDestroyed = () => this.#isClosed;
  isMinimized = () => false;
  show() {}
  focus() {}

  async #invoke(handler: Handler | undefined, frame: Frame, value: unknown) {
    const { webContents } = this;
    // Calls from the main frame get the very object in `webContents.mainFrame`, so a handler can
    // compare the two by identity. An embedded frame gets a fresh object, which fails that
    // comparison.
    const senderFrame = frame.parentFrame() ? { url: '' } : webContents.mainFrame;
    senderFrame.url = frame.url();
    return structuredClone(await handler?.({ sender: webContents, senderFrame }, value));
  }

  #report(kind: string, text: string) {
    if (kind === 'title' && emitCancellable(this, 'page-title-updated', {}, text))
      this.title = text;
    if (kind === 'navigate' && emitCancellable(this.webContents, 'will-navigate', { url: text })) {
      this.loadURL(text).catch(() => {});
    }
    if (kind === 'open') {
      const referrer = { url: '', policy: 'default' } as const;
      const details = { url: text, frameName: '', features: '', referrer };
      const answer = this.#onOpen?.({ ...details, disposition: 'foreground-tab' });
      // Having no handler counts as a refusal to deny, so it throws too.
      if (answer?.action !== 'deny') throw new Error('The app opened a second window.');
    }
  }

  #navigated(frame: Frame) {
    if (frame.parentFrame()) return;
    // Compared without fragments, and before `#url` is overwritten: from `/a#x` to `/a#y` is a
    // move in the page, from `/a` to `/b` is not.
    const isInPage = frame.url().split('#')[0] === this.#url.split('#')[0];
    this.#url = frame.url();
    this.webContents.emit(isInPage ? 'did-navigate-in-page' : 'did-navigate', {}, this.#url, true);
  }
}
