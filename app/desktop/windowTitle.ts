/**
 * Names the window after the screen its URL shows. A URL is reduced to a path and query, special
 * cases are tried first, and then this table is consulted. Screens it doesn't list get the plain
 * app name.
 */
const SCREENS: Record<string, string> = {
  '/home': 'Dashboard',
  '/events': 'Dates',
  '/contacts': 'People',
  '/greetings': 'Write a message',
  '/greeting-templates': 'Message templates',
  '/delivery-tracking': 'Sent messages',
  '/birthday-calendar': 'Birthday calendar',
  '/invite': 'Invite friends',
  '/faq': 'FAQ',
  '/contact': 'Contact us',
  '/login': 'Log in',
  '/signup': 'Sign up',
  '/verify-email': 'Verify your email',
  '/reset-password': 'Reset password',
  '/account': 'Account',
  '/account-deleted': 'Account deleted',
  '/terms': 'Terms of Service',
  '/tos': 'Terms of Service',
  '/privacy': 'Privacy Policy',
  '/privacy-policy': 'Privacy Policy',
  '/sms-terms': 'SMS Terms & Conditions',
};

/** The log-in screen switches forms without changing its URL; only its title tells. */
const LOGIN_FORMS = new Map([
  ['Sign up free | Tivalune', 'Sign up'],
  ['Reset password | Tivalune', 'Reset password'],
]);

function screenForUrl(url: string): string | undefined {
  const parsed = URL.parse(url);
  if (!parsed) return;
  const route =
    parsed.protocol === 'file:' ? parsed.hash.slice(1) : parsed.pathname + parsed.search;
  const [rawPath = '', search] = route.split('?');
  // Trailing slashes go, so `/events/` finds `/events`. The root becomes an empty path, which has
  // no entry.
  const path = rawPath.replace(/\/+$/, '');
  const query = new URLSearchParams(search);
  const tab = query.get('tab');
  // These checks come before the table, which knows only whole paths and would call every `/login`
  // form "Log in".
  if (/^\/reminder\/[\w-]{1,160}$/.test(path)) return 'Your reminder';
  if (path === '/login' && query.get('forgot') === '1') return 'Reset password';
  if (path === '/login' && tab === 'signup') return 'Sign up';
  if (path === '/account' && (tab === 'notifications' || tab === 'settings')) return 'Settings';
  // A plain lookup would also find inherited properties such as `constructor`.
  return Object.hasOwn(SCREENS, path) ? SCREENS[path] : undefined;
}

/** Page titles are written for search engines, so the window is named after its screen. */
export function windowTitleForUrl(url: string, pageTitle: string): string {
  const screen = screenForUrl(url);
  // An unlisted page title falls back to "Log in".
  const name = (screen === 'Log in' && LOGIN_FORMS.get(pageTitle)) || screen;
  return name ? `${name} – Tivalune` : 'Tivalune';
}
