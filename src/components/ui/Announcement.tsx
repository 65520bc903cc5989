import { useEffect, useState } from 'react';

/** How long a text must stay the same, so that only the last result of a search is read out. */
const pause = 700;

/** Reads a change on the page out to screen readers. */
export function Announcement({ children }: { children: string | false | undefined }) {
  const [said, setSaid] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSaid(children || ''), pause);
    return () => clearTimeout(timer);
  }, [children]);
  return (
    <p role="status" className="sr-only">
      {said}
    </p>
  );
}
