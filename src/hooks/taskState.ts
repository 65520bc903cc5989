import { useEffect, useSyncExternalStore } from 'react';
import { useIsMounted } from './useIsMounted.ts';

/**
 * The state of a task that goes on when the user leaves its screen, such as an import. When they come
 * back, they find its progress or its result, which is forgotten once they leave again.
 */
export function taskState<State extends object>(
  start: State,
  isUnfinished: (state: State) => boolean,
) {
  const states = new Map<string, State>();
  /** What changes while the screen is being left is news to whoever comes back. */
  const seen = new WeakSet<State>();
  const listeners = new Set<() => void>();
  const read = (uid: string) => states.get(uid) ?? start;

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      for (const [uid, state] of states) {
        if (seen.has(state) && !isUnfinished(state)) states.delete(uid);
      }
    };
  }

  return {
    read,
    /** Each account has its own. */
    useState(uid: string) {
      const state = useSyncExternalStore(subscribe, () => read(uid));
      const isMounted = useIsMounted();
      useEffect(() => {
        if (isMounted()) seen.add(state);
      });
      function setState(next: State) {
        states.set(uid, next);
        for (const listener of listeners) listener();
      }
      return [state, setState] as const;
    },
  };
}
