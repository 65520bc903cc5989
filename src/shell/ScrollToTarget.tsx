import { useEffect, useLayoutEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { decodedOrSame } from '../utils/browser/decodedOrSame.ts';

const patience = 10_000;

/** The scroll position of each history entry, restored on Back. */
const positions = new Map<string, number>();

/** The entries that plain anchors add all have the same router key, so the URL tells them apart. */
const entryOf = (key: string) => `${key} ${window.location.href}`;

/**
 * Scrolls a new page to the top, or to the URL's hash once that element exists, and restores the
 * position on Back and Forward.
 */
export function ScrollToTarget() {
  const { key, pathname, hash } = useLocation();
  const isReturn = useNavigationType() === 'POP';
  const lastPath = useRef<string>(undefined);

  useEffect(() => {
    // Native scroll restoration runs before the page renders, so it only works after a reload.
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
    const position = isReturn ? positions.get(entryOf(key)) : undefined;
    const stop =
      position !== undefined
        ? onceDrawn(() => scrollTo(position))
        : hash
          ? onceDrawn(() => showElement(hash))
          : undefined;
    if (!stop && isNewPath && !isFirst) window.scrollTo(0, 0);

    const remember = () => positions.set(entryOf(key), window.scrollY);
    window.addEventListener('scroll', remember, { passive: true });
    return () => {
      stop?.();
      window.removeEventListener('scroll', remember);
    };
  }, [key, pathname, hash, isReturn]);

  return null;
}

/** Returns whether the page is tall enough to reach the position. */
function scrollTo(position: number): boolean {
  window.scrollTo(0, position);
  return Math.abs(window.scrollY - position) < 2;
}

function showElement(hash: string): boolean {
  const element = document.getElementById(decodedOrSame(hash.slice(1)));
  // The browser itself has scrolled the prerendered page, and the visitor may have scrolled on.
  if (!element?.closest('[data-prerender-snapshot]')) element?.scrollIntoView();
  return Boolean(element);
}

/** Tries now and after each DOM change, until it succeeds or the user scrolls. */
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
