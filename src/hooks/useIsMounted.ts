import { useEffect, useRef } from 'react';
import { useLocation } from 'react-router';
import { addressPath } from '../utils/browser/addressPath.ts';

/**
 * Returns a function that tells whether the component is still there, for what comes late, like the
 * end of a slow save. A page that is being left counts as gone, though it stays until the next appears.
 */
export function useIsMounted() {
  const { pathname } = useLocation();
  const ownPath = useRef<string>(undefined);
  useEffect(() => {
    ownPath.current = pathname;
    return () => {
      ownPath.current = undefined;
    };
  }, [pathname]);
  return () => ownPath.current === addressPath();
}
