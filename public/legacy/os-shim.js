/**
 * Answers calls meant for Node's os module inside a browser, with fixed values except release,
 * which returns the browser's user agent string.
 */
const os = {
  EOL: '\n',
  platform: () => 'browser',
  hostname: () => 'browser',
  type: () => 'Browser',
  release: () => navigator.userAgent,
  cpus: () => [],
  totalmem: () => 0,
  freemem: () => 0,
  homedir: () => '/home',
  tmpdir: () => '/tmp',
  userInfo: () => ({ username: 'user', uid: -1, gid: -1, shell: null, homedir: '/home' }),
};

export default os;
export const { EOL, platform, hostname, type, release, cpus } = os;
export const { totalmem, freemem, homedir, tmpdir, userInfo } = os;
