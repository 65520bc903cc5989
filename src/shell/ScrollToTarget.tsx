import { useEffect, useLayoutEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';

const patience = 10_000;

/** Where each visited page was left; Back returns there. */
const positions = new Map<string, number>();

/**
 * Takes a new page to its top, or to the part that its address names as soon as that is there, and
 * a page that somebody comes back to where they left it.
 */
export function ScrollToTarget() {
  const { key, pathname, hash } = useLocation();
  const isReturn = useNavigationType() === 'POP';
  const lastPath = useRef<string>(undefined);

  useEffect(() => {
    // The browser's own attempt comes before the page is drawn; it is right only after a reload.
    const byPage = () => {
      window.history.scrollRestoration = 'manual';
    };
    const byBrowser = () => {
      window.history.scrollRestoration = 'auto';
    };
    if (document.readyState === 'complete') byPage();
    window.addEventListener('pageshow', byPage);
    window.addEventListener('pagehide', byBrowser);
    return () => {
      window.removeEventListener('pageshow', byPage);
      window.removeEventListener('pagehide', byBrowser);
    };
  }, []);

  useLayoutEffect(() => {
    const isFirst = lastPath.current === undefined;
    const isNewPath = lastPath.current !== pathname;
    lastPath.current = pathname;
    const position = isReturn ? positions.get(key) : undefined;
    const stop =
      position !== undefined
        ? onceDrawn(() => scrollTo(position))
        : hash
          ? onceDrawn(() => showElement(hash))
          : undefined;
    if (!stop && isNewPath && !isFirst) window.scrollTo(0, 0);

    const remember = () => positions.set(key, window.scrollY);
    window.addEventListener('scroll', remember, { passive: true });
    return () => {
      stop?.();
      window.removeEventListener('scroll', remember);
    };
  }, [key, pathname, hash, isReturn]);

  return null;
}

/** Says whether the page is long enough to get there. */
function scrollTo(position: number): boolean {
  window.scrollTo(0, position);
  return Math.abs(window.scrollY - position) < 2;
}

function showElement(hash: string): boolean {
  const element = document.getElementById(decodeURIComponent(hash.slice(1)));
  element?.scrollIntoView();
  return Boolean(element);
}

/** Tries now and after each change of the page, until it works or the visitor moves on alone. */
function onceDrawn(attempt: () => boolean): () => void {
  if (attempt()) return () => {};
  const observer = new MutationObserver(() => attempt() && stop());
  const timer = setTimeout(stop, patience);
  const ownMoves = ['wheel', 'touchmove', 'keydown'];
  function stop() {
    observer.disconnect();
    clearTimeout(timer);
    for (const move of ownMoves) window.removeEventListener(move, stop);
  }
  observer.observe(document.body, { childList: true, subtree: true });
  for (const move of ownMoves) window.addEventListener(move, stop, { passive: true });
  return stop;
}
