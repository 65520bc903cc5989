import type { User } from 'firebase/auth';
import { useSyncExternalStore } from 'react';

export type Account = {
  /** False until the cloud has said whether somebody is signed in. */
  known: boolean;
  currentUser: User | null;
  /** Rises whenever the user is read again, which changes the same object. */
  authRefreshVersion: number;
};

const unknown: Account = { known: false, currentUser: null, authRefreshVersion: 0 };
let account = unknown;
const listeners = new Set<() => void>();

export function updateAccount(change: Partial<Account>) {
  account = { ...account, ...change };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Who is signed in, for every screen. It costs public pages nothing: `session.ts` fills it. */
export const useAuth = (): Account =>
  useSyncExternalStore(
    subscribe,
    () => account,
    () => unknown,
  );
