import { useSyncExternalStore } from 'react';

/**
 * The state of a task that goes on when the user leaves its screen, such as an import. When they come
 * back, they find its progress or its result, which is forgotten once they leave again.
 */
export function taskState<State>(start: State, isUnfinished: (state: State) => boolean) {
  const states = new Map<string, State>();
  const listeners = new Set<() => void>();
  const read = (uid: string) => states.get(uid) ?? start;

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      for (const [uid, state] of states) if (!isUnfinished(state)) states.delete(uid);
    };
  }

  return {
    read,
    /** Each account has its own. */
    useState(uid: string) {
      const state = useSyncExternalStore(subscribe, () => read(uid));
      function setState(next: State) {
        states.set(uid, next);
        for (const listener of listeners) listener();
      }
      return [state, setState] as const;
    },
  };
}
