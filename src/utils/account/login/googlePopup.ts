import { type Auth, browserPopupRedirectResolver, type PopupRedirectResolver } from 'firebase/auth';
import { settings } from '../../../config/settings.ts';
import { provideLocalGoogle } from './localGoogle.ts';

/**
 * Browsers block a popup that doesn't open right on the click. So the SDK's popup resolver is
 * initialised in advance, with retries until it is ready.
 */
type Readiness = { ready: boolean; slow: boolean };

type Resolver = { _initialize?: (auth: Auth) => Promise<unknown> };

const isResolverClass = (value: PopupRedirectResolver): value is new () => Resolver =>
  typeof value === 'function';

const prepared = prepareResolver();

/** The SDK instantiates the resolver class it is given; this one always yields one instance. */
function prepareResolver(): { resolver: PopupRedirectResolver; instance: Resolver } {
  const Resolver = browserPopupRedirectResolver;
  if (!isResolverClass(Resolver)) return { resolver: Resolver, instance: {} };
  let first: Resolver | undefined;
  class PreparedResolver extends Resolver {
    constructor() {
      super();
      first ??= this;
      // biome-ignore lint/correctness/noConstructorReturn: sharing the instance is what it is for
      return first;
    }
  }
  return { resolver: PreparedResolver, instance: new PreparedResolver() };
}

/** The resolver for every Google popup in the app. */
export const googlePopupResolver = prepared.resolver;

const slowAfter = 8000;
const retryAfter = [2000, 4000, 8000, 15_000];

const cold: Readiness = { ready: false, slow: false };
const readiness = new Map<Auth, Readiness>();
const listeners = new Set<() => void>();

export const googlePopupState = (auth: Auth): Readiness => readiness.get(auth) ?? cold;

export function subscribeGooglePopup(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setState(auth: Auth, state: Readiness) {
  readiness.set(auth, state);
  for (const listener of listeners) listener();
}

export async function warmGooglePopup(auth: Auth) {
  if (readiness.has(auth)) return;
  setState(auth, cold);
  if (!settings.cloudProjectConfig) provideLocalGoogle();
  const slow = () => setState(auth, { ready: false, slow: true });
  const timer = setTimeout(slow, slowAfter);
  for (let failures = 0; ; failures++) {
    try {
      await prepared.instance._initialize?.(auth);
      break;
    } catch {
      slow();
      await pauseOrOnline(retryAfter[failures] ?? 15_000);
    }
  }
  clearTimeout(timer);
  setState(auth, { ready: true, slow: false });
}

/**
 * Runs a pop-up that only confirms who the user is. By default, the SDK has the server create an
 * account for whichever Google account is chosen there.
 */
export async function withoutSignUp<Result>(popup: () => Promise<Result>): Promise<Result> {
  const { fetch } = globalThis;
  let isOpen = true;
  // It isn't taken back afterwards, because the next pop-up may already have wrapped it.
  globalThis.fetch = (url, request) => {
    if (!isOpen || !String(url).includes('accounts:signInWithIdp')) return fetch(url, request);
    const body = { ...JSON.parse(String(request?.body)), autoCreate: false };
    return fetch(url, { ...request, body: JSON.stringify(body) });
  };
  try {
    return await popup();
  } finally {
    isOpen = false;
  }
}

/** Waits for the given time, or until the browser is back online. */
function pauseOrOnline(milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener('online', end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    window.addEventListener('online', end);
  });
}
