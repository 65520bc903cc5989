// Keeps one registry of browser substitutes for Node and Electron modules. The global require and
// import look names up there, and a wrapped fetch answers requests that name certain modules.
// These three replace any earlier versions, whereas an existing process or Buffer is kept.
{
  const nothing = () => {};
  // Turns values into functions that return them: { arch: 'x64' } becomes { arch: () => 'x64' }.
  const fixed = (values) =>
    Object.fromEntries(Object.entries(values).map(([name, value]) => [name, () => value]));
  const join = (...parts) => parts.join('/');
  const cancelled = async () => ({ canceled: true });
  const empty = 'crypto process stream util buffer assert events http https querystring url zlib';

  // Without a prototype, a name such as constructor is not found by accident, and require throws
  // for it.
  const registry = {
    __proto__: null,
    ...Object.fromEntries(empty.split(' ').map((name) => [name, {}])),
    fs: {
      ...fixed({ readFileSync: '', existsSync: false, readdirSync: [], writeFileSync: undefined }),
      promises: {
        readFile: async () => '',
        readdir: async () => [],
        stat: async () => fixed({ isDirectory: false, isFile: false }),
        async writeFile() {},
        async appendFile() {},
        async mkdir() {},
        async unlink() {},
      },
    },
    path: {
      join,
      resolve: join,
      // Cuts the last segment along with its slash: /a/b.txt gives /a, and b.txt gives an empty
      // string.
      dirname: (path) => path.replace(/\/?[^/]*$/, ''),
      basename: (path) => path.split('/').at(-1),
      // Only the last extension counts, so a.tar.gz gives .gz; a name without a dot gives an empty
      // string.
      extname: (path) => /\.[^./]*$/.exec(path)?.[0] ?? '',
      sep: '/',
      delimiter: ':',
    },
    os: fixed({
      platform: 'browser',
      arch: 'x64',
      release: '1.0.0',
      homedir: '/home',
      tmpdir: '/tmp',
      type: 'Browser',
      cpus: [{ model: 'Browser CPU' }],
    }),
    electron: {
      app: fixed({ getPath: '/', getAppPath: '/', getName: 'Tivalune', getVersion: '1.0.0' }),
      ipcRenderer: { on: nothing, send: nothing, async invoke() {} },
      shell: { openExternal: (url) => window.open(url, '_blank', 'noopener') },
      dialog: { showOpenDialog: cancelled, showSaveDialog: cancelled },
    },
    canvas: {
      createCanvas: (width, height) =>
        Object.assign(document.createElement('canvas'), { width, height }),
    },
    '@sentry/electron': { init: nothing, captureException: nothing, setUser: nothing },
  };

  window.moduleRegistry = registry;
  window.process ??= { env: { NODE_ENV: 'production' }, browser: true };
  window.Buffer ??= { from: (text) => new TextEncoder().encode(text), isBuffer: () => false };
  window.require = (name) => {
    if (!registry[name]) throw new Error(`Cannot find module: ${name}`);
    return registry[name];
  };
  // Being async, it reports an unknown name as a rejected promise rather than a thrown error.
  window.import = async (name) => ({ default: window.require(name) });

  const fetched = ['@sentry/electron', 'electron', 'fs', 'path', 'os', 'crypto', 'canvas'];
  const next = window.fetch;
  window.fetch = async (url, options) => {
    // Request objects, absolute web addresses and paths containing .js or .mjs go to the real
    // fetch.
    const isBare = typeof url === 'string' && !/\.m?js|https?:/.test(url);
    const name = isBare && fetched.find((one) => url.includes(one));
    if (!name) return next(url, options);
    const headers = { 'Content-Type': 'text/javascript' };
    return new Response(`export default ${JSON.stringify(registry[name])}`, { headers });
  };
}
