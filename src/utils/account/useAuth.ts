import type { User } from 'firebase/auth';
import { useSyncExternalStore } from 'react';

export type Account = {
  /** False until the auth state has loaded or timed out. */
  known: boolean;
  currentUser: User | null;
};

const unknown: Account = { known: false, currentUser: null };
let account = unknown;
const listeners = new Set<() => void>();

export function updateAccount(change: Partial<Account>) {
  account = { ...account, ...change };
  for (const listener of listeners) listener();
}

/** Re-renders after the user object was mutated, e.g. a new name or a verified e-mail address. */
export const redrawUser = () => updateAccount({});

export const currentAccount = () => account;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The signed-in user. `session.ts` sets it, so public pages don't load the cloud client. */
export const useAuth = (): Account =>
  useSyncExternalStore(subscribe, currentAccount, () => unknown);
