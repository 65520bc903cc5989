/*
 * Watches the page's heading after a path change and puts it into a live region once it has
 * settled. Polling is needed because the old heading can stay in place while the new page's code
 * loads.
 */
import { useEffect, useRef, useState } from 'react';
import { useLocation } from 'react-router';

const ANNOUNCE_POLL_MS = 100;
const ANNOUNCE_MAX_WAIT_MS = 3000;
/** How long a heading must stay unchanged to count as the new page's. */
const stableFor = 200;

/** Announces page changes to screen readers. */
export function RouteAnnouncer() {
  const { pathname } = useLocation();
  const lastPath = useRef(pathname);
  const [announcement, setAnnouncement] = useState('');

  useEffect(() => {
    // The first page is not announced, as the ref starts with its path.
    if (lastPath.current === pathname) return;
    lastPath.current = pathname;
    const start = Date.now();
    let heading = '';
    let stable = 0;
    let update: number;

    const poll = window.setInterval(() => {
      const found = currentPageHeading();
      // A heading first seen at 100 ms reaches 100 at the next poll and 200 at 300 ms, when it is
      // announced. A changed or empty heading starts again at 0.
      stable = found && found === heading ? stable + ANNOUNCE_POLL_MS : 0;
      heading = found;
      if (stable < stableFor && Date.now() - start <= ANNOUNCE_MAX_WAIT_MS) return;
      clearInterval(poll);
      const text = heading || titleWithoutProductSuffix();
      if (!text) return;
      setAnnouncement(''); // A live region repeats the same text only after it has changed.
      update = window.setTimeout(() => setAnnouncement(text), 50);
    }, ANNOUNCE_POLL_MS);

    return () => {
      // Stops both timers, so a late announcement can't name a page already left.
      clearInterval(poll);
      clearTimeout(update);
    };
  }, [pathname]);

  return (
    <p role="status" aria-atomic data-route-announcer="" className="sr-only">
      {announcement}
    </p>
  );
}

function currentPageHeading(): string {
  const heading = document.querySelector('main h1') ?? document.querySelector('h1');
  return heading?.textContent.replace(/\s+/g, ' ').trim() ?? '';
}

const titleWithoutProductSuffix = () => document.title.replace(/\s*[|–-]\s*Tivalune$/, '').trim();
