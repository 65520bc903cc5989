/**
 * Stands in for Node's process object in a browser with mostly fixed answers; the values of
 * import.meta.env are spread last, so they override the default NODE_ENV.
 */
const process = {
  env: { NODE_ENV: 'production', ...import.meta.env },
  browser: true,
  title: 'browser',
  platform: 'browser',
  arch: 'unknown',
  version: '',
  versions: { browser: navigator.userAgent },
  pid: -1,
  ppid: -1,
  // Runs as a timer task, so promise callbacks that are already queued go first.
  nextTick: (callback, ...args) => setTimeout(callback, 0, ...args),
  cwd: () => '/',
  exit() {},
  hrtime: () => [0, 0],
  umask: () => 0,
  uptime: () => 0,
  memoryUsage: () => ({ rss: 0, heapTotal: 0, heapUsed: 0, external: 0 }),
  stdout: { write: (text) => console.log(text), isTTY: false },
  stderr: { write: (text) => console.error(text), isTTY: false },
};

export default process;
export const { env, browser, version, versions, platform, nextTick, cwd } = process;
