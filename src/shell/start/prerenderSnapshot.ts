const longestWait = 8000;

/**
 * The served page already shows its text. This keeps that text in sight while the app draws the
 * same page behind it, and swaps them once the app is ready.
 */
export function handOverPrerenderSnapshot(root: HTMLElement, entryPath: string) {
  const path = root.getAttribute('data-prerender-path');
  if (path === null || !root.firstElementChild) return;
  if (path !== entryPath) return root.replaceChildren(); // Another page's text.

  const snapshot = document.createElement('div');
  snapshot.setAttribute('data-prerender-snapshot', '');
  snapshot.append(...root.childNodes);
  root.before(snapshot);
  root.hidden = true;
  const needsHeading = snapshot.querySelector('h1') !== null;

  const finish = () => {
    observer.disconnect();
    clearTimeout(timer);
    snapshot.remove();
    root.hidden = false;
  };
  const observer = new MutationObserver(() => {
    const ready =
      root.firstElementChild &&
      !root.querySelector('[data-route-loading]') &&
      (!needsHeading || root.querySelector('h1'));
    if (ready) finish();
  });
  observer.observe(root, { childList: true, subtree: true, characterData: true });
  const timer = setTimeout(finish, longestWait);
}
