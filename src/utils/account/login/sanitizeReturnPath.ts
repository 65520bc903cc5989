import { decodedOrSame } from '../../browser/decodedOrSame.ts';

const signInPages = /^\/(login|signup|reset-password|verify-email|desktop\/google-signin)(\/|$)/i;
const maxLength = 2000;

/** The web app's origin, or a placeholder when it is loaded from a file. */
export const appOrigin = () =>
  typeof location !== 'undefined' && location.origin.startsWith('http')
    ? location.origin
    : 'http://tivalune.invalid';

/** The path with query and fragment if it is an allowed page of this site, else an empty string. */
export function sanitizeReturnPath(candidate: unknown): string {
  if (typeof candidate !== 'string' || candidate.length > maxLength) return '';
  if (!/^\/(?![/\\])/.test(candidate) || hasBackslashOrControl(candidate)) return '';
  const url = new URL(candidate, appOrigin());
  if (url.origin !== appOrigin()) return '';
  const path = url.pathname + url.search + url.hash;
  if (path.startsWith('//') || path.includes('\\')) return '';
  return [url.pathname, decodedOrSame(url.pathname)].some((name) => signInPages.test(name))
    ? ''
    : path;
}

function hasBackslashOrControl(text: string): boolean {
  return [...text].some((letter) => letter === '\\' || letter < ' ' || letter === '\x7f');
}
