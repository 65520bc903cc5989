import { useEffect } from 'react';
import { useAuth } from '../utils/account/useAuth.ts';
import { preloadForEdits } from '../utils/people/records.ts';

/** For a screen with many edits: loads what they need, once the screen has its own list. */
export function usePreloadForEdits(hasList: boolean) {
  const uid = useAuth().currentUser?.uid;
  useEffect(() => {
    if (uid && hasList) preloadForEdits(uid);
  }, [uid, hasList]);
}
