import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * A stable function that always calls the latest `run`, so that memoised rows of a long list don't
 * re-render whenever their parent does.
 */
export function useLatest<Args extends unknown[]>(run: (...args: Args) => void) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
