import { useEffect } from 'react';
import { refreshCurrentUser } from '../utils/account/session.ts';

const checkedEvery = 10_000;

/** Polls for verification while it `isMissing`, as the link may be opened in another browser. */
export function useVerificationWatch(isMissing: boolean) {
  useEffect(() => {
    if (!isMissing) return;
    let timer: number;
    let gone = false;
    async function look() {
      await refreshCurrentUser().catch(() => {});
      if (!gone) timer = window.setTimeout(look, checkedEvery);
    }
    look();
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [isMissing]);
}
