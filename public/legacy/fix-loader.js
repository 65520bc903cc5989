// Installs an fs that stores nothing, along with a few other Node globals. The results table
// yields a synchronous, a callback and a promise version of each function.
{
  const stream = { on: () => stream, pipe: () => stream, write() {}, end() {} };
  const fs = { promises: {}, createReadStream: () => stream, createWriteStream: () => stream };
  const results = {
    readFile: '',
    readdir: [],
    exists: false,
    writeFile: undefined,
    mkdir: undefined,
  };
  for (const [name, result] of Object.entries(results)) {
    fs[`${name}Sync`] = () => result;
    // The callback is the last argument, whatever comes before it, and runs before the call
    // returns.
    fs[name] = (...args) => args.at(-1)(null, result);
    fs.promises[name] = async () => result;
  }

  const defineMissing = () => {
    // Must run before window.fs becomes a getter, so that an fs already on the page is taken over.
    window.virtualFS ??= window.fs ?? fs;
    window.process ??= {
      env: { NODE_ENV: 'production' },
      browser: true,
      nextTick: (callback) => setTimeout(callback, 0),
    };
    window.Buffer ??= { from: (text) => new TextEncoder().encode(text), isBuffer: () => false };
    window.__dirname ??= '/';
    window.__filename ??= '/index.html';
  };
  defineMissing();
  Object.defineProperty(window, 'fs', { get: () => window.virtualFS, configurable: true });

  new MutationObserver(() => {
    for (const script of document.querySelectorAll('script[type=module]:not([data-fs-fixed])')) {
      // Marks the script as handled. The observer watches only for added and removed nodes, so
      // this does not set it off again.
      script.dataset.fsFixed = 'true';
      defineMissing();
    }
  }).observe(document, { childList: true, subtree: true });

  for (const loader of ['import', 'importShim']) {
    const next = window[loader];
    if (next) window[loader] = async (name) => (name === 'fs' ? window.fs : next(name));
  }
}
