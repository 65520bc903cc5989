import type { User } from 'firebase/auth';
import { useSyncExternalStore } from 'react';

export type Account = {
  /** False until the cloud has said whether somebody is signed in, or has taken too long to. */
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

/** Draws the user anew after a change inside the object, such as a name or a verified address. */
export const redrawUser = () => updateAccount({});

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
