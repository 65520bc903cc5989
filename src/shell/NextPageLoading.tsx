import { type ReactNode, useEffect, useState } from 'react';
import { useLocation } from 'react-router';

const patience = 400;

let announce = (_isLoading: boolean) => {};

/** Shows a loading indicator when a page's code takes noticeably long. */
export async function noteSlowLoad<T>(load: Promise<T>): Promise<T> {
  const timer = setTimeout(() => announce(true), patience);
  try {
    return await load;
  } finally {
    clearTimeout(timer);
    setTimeout(() => announce(false), patience); // By then the new page has rendered.
  }
}

/** The previous page stays until the next can render; this covers it when that takes long. */
export function NextPageLoading({ children }: { children: ReactNode }) {
  const { key } = useLocation();
  const [leaving, setLeaving] = useState<string>();

  useEffect(() => {
    announce = (isLoading) => setLeaving(isLoading ? key : undefined);
    return () => {
      announce = () => {};
    };
  }, [key]);

  return leaving === key && <div className="paper fixed inset-0 z-10">{children}</div>;
}
