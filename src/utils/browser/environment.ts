import type { DesktopBridge } from '../desktop/bridge.ts';
import { storedText } from './storage.ts';

/** True only while the build turns public pages into static markup. */
export const IS_PRERENDERING = import.meta.env.SSR;

const hasWindow = () => typeof window !== 'undefined';

export function getDesktopBridge(): DesktopBridge | undefined {
  return hasWindow() ? window.desktopBridge : undefined;
}

/** In the Mac app, or opened from a local file as the Mac app does it. */
export function isDesktopApp(): boolean {
  if (!hasWindow()) return false;
  return getDesktopBridge()?.isDesktopShell === true || window.location.protocol === 'file:';
}

export function isMacAppStoreBuild(): boolean {
  const bridge = getDesktopBridge();
  return bridge?.isDesktopShell === true && bridge.env?.distribution === 'mas';
}

/** Embedded pages show neither the site header nor the footer's sign-up block. */
export function isEmbeddedView(query = ''): boolean {
  return isMacAppStoreBuild() || new URLSearchParams(query).get('embed') === '1';
}

export function withEmbedParam(address: string, embedded: boolean): string {
  if (!embedded) return address;
  return address.replace(/^[^#]*/, (path) => `${path}${path.includes('?') ? '&' : '?'}embed=1`);
}

let appSignedIn = false;

/** Set by the signed-in app, so that the router knows the auth state without the cloud client. */
export function setAppSignedIn(signedIn: boolean) {
  appSignedIn = signedIn;
}

export const isAppSignedIn = () => appSignedIn;

const loggedInBefore = storedText('tivalune.loggedInBefore', 'local');

/** Welcomes back users who have logged in on this Mac before; others get the app's tagline. */
export function loginSubtitle(): string {
  return !isDesktopApp() || loggedInBefore.get() === '1'
    ? 'Welcome back.'
    : 'A reminder the day before, with your message ready to send.';
}

export function rememberDesktopLogin() {
  if (isDesktopApp()) loggedInBefore.set('1');
}

export function forgetDesktopLogin() {
  if (isDesktopApp()) loggedInBefore.remove();
}

let stopMirror: (() => void) | undefined;

/** Tells the Mac app whether the theme is light or dark, now and on every change. */
export function syncDesktopTheme(): () => void {
  const desktop = getDesktopBridge()?.desktop;
  if (!desktop?.setTheme || stopMirror) return () => {};
  const page = document.documentElement;
  let sent: string | undefined;
  const check = async () => {
    const theme = page.classList.contains('dark') ? 'dark' : 'light';
    if (theme === sent) return;
    sent = theme;
    try {
      await desktop.setTheme?.(theme);
    } catch {
      sent = undefined; // The next change sends it again.
    }
  };
  check();
  const observer = new MutationObserver(check);
  observer.observe(page, { attributes: true, attributeFilter: ['class'] });
  stopMirror = () => {
    observer.disconnect();
    stopMirror = undefined;
  };
  return stopMirror;
}
