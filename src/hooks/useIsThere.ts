import { useEffect, useRef } from 'react';

/** Whether the component is still there, for what comes late, like the end of a slow save. */
export function useIsThere() {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return isThere;
}
