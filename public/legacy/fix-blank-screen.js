// Gives scripts written for Node substitutes for a few modules, as globals and through require and
// import. After five seconds it also puts a help text into #root if the app has rendered nothing
// there.
{
  const join = (...parts) => parts.join('/');
  const substitutes = new Map([
    ['fs', { readFileSync: () => '', writeFileSync() {}, existsSync: () => false }],
    ['path', { join, resolve: join, dirname: () => '' }],
    ['os', { platform: () => 'browser', homedir: () => '/home' }],
    ['crypto', window.crypto],
    ['process', { env: { NODE_ENV: 'production' }, browser: true }],
    ['buffer', { from: (text) => new TextEncoder().encode(text) }],
  ]);
  for (const [name, substitute] of substitutes) {
    // Whatever the page already defines wins. The capitalised name covers globals such as Buffer,
    // and the browser's own Crypto stays as it is.
    window[name] ??= substitute;
    window[name[0].toUpperCase() + name.slice(1)] ??= substitute;
  }

  window.require = (name) => {
    if (!substitutes.has(name)) throw new Error(`Cannot find module '${name}'`);
    return substitutes.get(name);
  };
  const next = window.import;
  // Without an earlier loader, an unknown name makes require throw, which rejects the promise.
  window.import = async (name) =>
    next && !substitutes.has(name) ? next(name) : window.require(name);

  setTimeout(() => {
    const root = document.getElementById('root');
    if (!root || root.hasChildNodes()) return;
    root.innerHTML = `<h1>Tivalune</h1>
      <p>The application is loading...</p>
      <p>If nothing appears within a few seconds, please:</p>
      <ul>
        <li>Try the <a href="/emergency.html">emergency access page</a></li>
        <li>Clear your browser cache and reload</li>
        <li>Try using an incognito/private browsing window</li>
      </ul>`;
  }, 5000);
}
