const longestWait = 8000;

/**
 * Keeps the prerendered HTML visible while React renders the same page behind it, then swaps them.
 * Returns the element to render into.
 */
export function handOverPrerenderSnapshot(served: HTMLElement, entryPath: string): HTMLElement {
  const path = served.getAttribute('data-prerender-path');
  if (path === null || !served.firstElementChild) return served;
  if (path !== entryPath) {
    served.replaceChildren(); // The HTML was prerendered for another path.
    return served;
  }

  // The prerendered element stays in place: moving it would lose focus.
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

/** The matching element in the page that React rendered. */
function counterpart<Kind extends Element>(element: Kind, from: HTMLElement, to: HTMLElement) {
  if (element.id) return to.querySelector<Kind & HTMLElement>(`#${CSS.escape(element.id)}`);
  const place = [...from.querySelectorAll(element.localName)].indexOf(element);
  const same = to.querySelectorAll<Kind & HTMLElement>(element.localName)[place];
  return same?.textContent === element.textContent ? same : null;
}

/** Replays what the visitor typed or selected before React took over. */
function keepTyped(from: HTMLElement, to: HTMLElement) {
  for (const field of from.querySelectorAll<HTMLInputElement>('input, textarea')) {
    if (field.value === field.defaultValue) continue;
    const same = counterpart(field, from, to);
    if (!same) continue;
    // React ignores values set through the element's own setter.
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
