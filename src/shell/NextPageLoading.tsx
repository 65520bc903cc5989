import { type ReactNode, useEffect, useState } from 'react';
import { type Location, useLocation } from 'react-router';
import { addressPath } from '../utils/browser/addressPath.ts';

const patience = 400;

let checkPage = () => {};

/** Shows a loading indicator when a page's code takes noticeably long. */
export async function noteSlowLoad<T>(load: Promise<T>): Promise<T> {
  const timer = setInterval(() => checkPage(), patience);
  try {
    return await load;
  } finally {
    setTimeout(() => {
      clearInterval(timer);
      checkPage();
    }, patience); // By then the new page has rendered.
  }
}

/** The previous page stays until the next can render; this covers it when that takes long. */
export function NextPageLoading({ children }: { children: ReactNode }) {
  const location = useLocation();
  const [leaving, setLeaving] = useState<Location>();

  useEffect(() => {
    // Back can return to this page before the next one has loaded.
    checkPage = () => setLeaving(addressPath() === location.pathname ? undefined : location);
    // Or once it has loaded, but before it could render: then nothing checks any more.
    const uncover = () => setLeaving(undefined);
    addEventListener('popstate', uncover);
    return () => {
      checkPage = () => {};
      removeEventListener('popstate', uncover);
    };
  }, [location]);

  return leaving === location && <div className="paper fixed inset-0 z-10">{children}</div>;
}
