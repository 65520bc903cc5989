const longestWait = 8000;

/**
 * The served page already shows its text. This keeps that text in sight while the app draws the
 * same page behind it, and swaps them once the app is ready. Gives the element to draw in.
 */
export function handOverPrerenderSnapshot(served: HTMLElement, entryPath: string): HTMLElement {
  const path = served.getAttribute('data-prerender-path');
  if (path === null || !served.firstElementChild) return served;
  if (path !== entryPath) {
    served.replaceChildren(); // Another page's text.
    return served;
  }

  // The served element stays where it is: moved, it would lose the focus.
  const snapshot = served;
  const root = document.createElement('div');
  root.id = served.id;
  root.hidden = true;
  snapshot.removeAttribute('id');
  snapshot.setAttribute('data-prerender-snapshot', '');
  snapshot.after(root);
  const needsHeading = snapshot.querySelector('h1') !== null;

  const finish = () => {
    observer.disconnect();
    clearTimeout(timer);
    const focused = snapshot.contains(document.activeElement) && document.activeElement;
    const position = window.scrollY;
    root.hidden = false;
    keepTyped(snapshot, root);
    snapshot.remove();
    if (focused) counterpart(focused, snapshot, root)?.focus({ preventScroll: true });
    window.scrollTo(0, position);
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
  return root;
}

/** The same element on the page that the app has drawn. */
function counterpart<Kind extends Element>(element: Kind, from: HTMLElement, to: HTMLElement) {
  if (element.id) return to.querySelector<Kind & HTMLElement>(`#${CSS.escape(element.id)}`);
  const place = [...from.querySelectorAll(element.localName)].indexOf(element);
  const same = to.querySelectorAll<Kind & HTMLElement>(element.localName)[place];
  return same?.textContent === element.textContent ? same : null;
}

/** Enters again what the visitor typed or chose before the app was there to notice. */
function keepTyped(from: HTMLElement, to: HTMLElement) {
  for (const field of from.querySelectorAll<HTMLInputElement>('input, textarea')) {
    if (field.value === field.defaultValue) continue;
    const same = counterpart(field, from, to);
    if (!same) continue;
    // React notices only values that were not set on the element itself.
    Reflect.set(Object.getPrototypeOf(same), 'value', field.value, same);
    same.dispatchEvent(new Event('input', { bubbles: true }));
  }
  for (const field of from.querySelectorAll('select')) {
    const same = counterpart(field, from, to);
    if (!same || field.options[field.selectedIndex]?.defaultSelected) continue;
    same.selectedIndex = field.selectedIndex;
    same.dispatchEvent(new Event('change', { bubbles: true }));
  }
}
