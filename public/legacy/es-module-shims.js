// Redirects imports of path and fs to inert browser substitutes. It does so through the resolve
// hook of es-module-shims, through wrapped loader functions and through an import map, while other
// names pass on to the previous loader.
{
  const join = (...parts) => parts.join('/');
  const substitutes = new Map([
    ['path', { join, resolve: join, dirname: () => '', sep: '/' }],
    ['fs', { readFileSync: () => '', writeFileSync() {}, existsSync: () => false }],
  ]);
  const inlineModule = (name) =>
    `data:text/javascript,export default ${encodeURIComponent(JSON.stringify(substitutes.get(name)))}`;

  window.esmsInitOptions = {
    ...window.esmsInitOptions,
    resolve: (name, parent, next) =>
      substitutes.has(name) ? inlineModule(name) : next(name, parent),
  };
  for (const loader of ['import', 'importShim']) {
    const next = window[loader];
    // A loader that the page lacks stays undefined, so checks for its presence still work.
    if (!next) continue;
    window[loader] = async (name) =>
      substitutes.has(name) ? { default: substitutes.get(name) } : next(name);
  }

  const imports = { path: inlineModule('path'), fs: '/legacy/fs-shim.js' };
  const map = document.createElement('script');
  document.head.prepend(
    Object.assign(map, { type: 'importmap', textContent: JSON.stringify({ imports }) }),
  );
  console.log('[es-module-shims] Substitutes for path and fs are installed');
}
