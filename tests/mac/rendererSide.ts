/** What the stand-in adds to every page, to connect it with the main process. */
type Wire = {
  toMain(kind: 'invoke' | 'navigate' | 'open' | 'title', ...args: unknown[]): Promise<unknown>;
  fromMain(channel: string, ...args: unknown[]): void;
};

declare global {
  interface Window extends Wire {}
}

type Listener = (event: object, ...args: unknown[]) => void;

/**
 * Runs in the page before its scripts: executes the built bridge script with the renderer's half
 * of the `electron` module, and reports what Electron would report to the main process.
 */
export function installRendererSide({ bridge, argv }: { bridge: string; argv: string[] }) {
  if (window !== window.top) return; // Like a real preload script.

  let listeners: [string, Listener][] = [];
  window.fromMain = (channel, ...args) => {
    for (const [name, listener] of listeners) if (name === channel) listener({}, ...args);
  };
  const ipcRenderer = {
    // The clone throws for what can't cross a real channel either, such as a function.
    invoke: (channel: string, value: unknown) =>
      window.toMain('invoke', channel, structuredClone(value)),
    on: (channel: string, listener: Listener) => listeners.push([channel, listener]),
    removeListener(channel: string, listener: Listener) {
      listeners = listeners.filter(([name, each]) => name !== channel || each !== listener);
    },
  } satisfies Partial<Record<keyof Electron.IpcRenderer, unknown>>;
  const contextBridge: Pick<Electron.ContextBridge, 'exposeInMainWorld'> = {
    exposeInMainWorld: (name, api) => Object.assign(window, { [name]: api }),
  };
  function require(name: string) {
    if (name !== 'electron') throw new Error(`A sandboxed script can't load ${name}.`);
    return { ipcRenderer, contextBridge };
  }
  new Function('require', 'process', bridge)(require, { argv, env: {}, platform: 'darwin' });

  navigation.addEventListener('navigate', (event) => {
    const { destination, navigationType, downloadRequest } = event;
    if (destination.sameDocument || navigationType === 'reload' || downloadRequest !== null) return;
    event.preventDefault();
    window.toMain('navigate', destination.url);
  });
  window.open = (url) => {
    window.toMain('open', new URL(url ?? '', location.href).href);
    return null;
  };
  addEventListener('click', (event) => {
    const link = event.target instanceof Element && event.target.closest('a[target=_blank]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    window.open(link.getAttribute('href') ?? '');
  });

  let title = '';
  new MutationObserver(() => {
    if (title !== document.title) window.toMain('title', document.title);
    title = document.title;
  }).observe(document, { subtree: true, childList: true, characterData: true });
}
