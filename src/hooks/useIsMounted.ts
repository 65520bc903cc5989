import { useEffect, useRef } from 'react';

/** Whether the component is still mounted, for what comes late, like the end of a slow save. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
