import { isRecord } from '#rules/untrusted.ts';
import { handover } from '../../browser/storage.ts';
import { appOrigin, sanitizeReturnPath } from './sanitizeReturnPath.ts';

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
