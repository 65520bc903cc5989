import { useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { LoadingScreen } from './layout/LoadingScreen.tsx';

const patience = 400;

let announce = (_isLoading: boolean) => {};

/** Says so when a page's code takes longer than people take for an answer. */
export async function noteSlowLoad<T>(load: Promise<T>): Promise<T> {
  const timer = setTimeout(() => announce(true), patience);
  try {
    return await load;
  } finally {
    clearTimeout(timer);
    setTimeout(() => announce(false), patience); // By then the page itself has taken over.
  }
}

/** The last page stays until the next one can be drawn; this covers it when that takes long. */
export function NextPageLoading() {
  const { key } = useLocation();
  const [leaving, setLeaving] = useState<string>();

  useEffect(() => {
    announce = (isLoading) => setLeaving(isLoading ? key : undefined);
    return () => {
      announce = () => {};
    };
  }, [key]);

  return (
    leaving === key && (
      <div className="paper fixed inset-0 z-10">
        <LoadingScreen />
      </div>
    )
  );
}
