import { isRecord } from '#rules/untrusted.ts';
import { decodedOrSame } from '../../browser/decodedOrSame.ts';
import { handover } from '../../browser/storage.ts';

const signInPages = /^\/(login|signup|reset-password|verify-email|desktop\/google-signin)(\/|$)/i;
const maxLength = 2000;

/** The web app's origin, or a placeholder when it is loaded from a file. */
const appOrigin = () =>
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

/** Where someone wanted to go when they were asked to sign in. */
type ReturnPath = { path: string; at: number };

const returnPath = handover<ReturnPath>('tivalune_return_to', (found) => {
  if (!isRecord(found) || typeof found.path !== 'string') return;
  const path = sanitizeReturnPath(found.path);
  return path ? { path, at: Number(found.at) } : undefined;
});

export function rememberReturnPath(candidate: string) {
  const path = sanitizeReturnPath(candidate);
  if (path) returnPath.set({ path, at: Date.now() });
}

/** Shares the return path with the tab that a link in an e-mail is about to open. */
export function handOverReturnPath(candidate = '') {
  const path = sanitizeReturnPath(candidate);
  returnPath.handOver(path ? { path, at: Date.now() } : undefined);
}

export const readReturnPath = (): string => returnPath.get()?.path ?? '';
export const clearReturnPath = returnPath.clear;

export const isReminderPath = (path: string) => path.startsWith('/reminder/');

type Arrival = {
  from?: string;
  isNewUser?: boolean;
  signupSource?: string;
  /** The link that saves the date entered before sign-up. */
  pendingLink?: string;
};

/** Where to go after signing in: the return path, or the form for a first date. */
export function postAuthDestination({
  from = '',
  isNewUser = false,
  signupSource = '',
  pendingLink = '',
}: Arrival): string {
  const target = !from || (isNewUser && isReminderPath(from)) ? '/home' : from;
  const query = plainHomeQuery(target);
  if (!query) return target;
  if (pendingLink) return pendingLink;
  return isNewUser && query.get('welcome') !== '1' ? welcomePath(signupSource) : target;
}

/** The dashboard's query, unless the path leads elsewhere or to a first date. */
function plainHomeQuery(path: string): URLSearchParams | undefined {
  const { pathname, searchParams } = new URL(path, appOrigin());
  const isPlainHome = pathname.replace(/\/+$/, '') === '/home' && !searchParams.has('add');
  return isPlainHome ? searchParams : undefined;
}

function welcomePath(source: string): string {
  return source === 'recipient_loop'
    ? '/home?welcome=1&source=recipient_loop&utm_source=recipient_loop&utm_medium=shared_greeting&utm_campaign=recipient_to_reminder'
    : '/home?welcome=1&source=post_signup_activation';
}
