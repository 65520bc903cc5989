import { flushSync } from 'react-dom';
import { pressLate } from '../../utils/browser/latePress.ts';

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
    served.removeAttribute('data-prerender-path');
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
  // React's copy of a radio button would uncheck the others of its name.
  for (const radio of snapshot.querySelectorAll<HTMLInputElement>('[type=radio]')) {
    radio.name += '-prerendered';
  }
  const needsHeading = snapshot.querySelector('h1') !== null;

  const isReady = () =>
    root.firstElementChild &&
    !root.querySelector('[data-route-loading]') &&
    (!needsHeading || root.querySelector('h1'));

  const swap = () => {
    const position = window.scrollY;
    root.hidden = false;
    snapshot.remove();
    window.scrollTo(0, position);
  };
  const handOver = () => {
    // A button that vanished while it is held down would get no click.
    if (snapshot.matches(':active')) {
      setTimeout(handOver, 50);
      return;
    }
    // Found before anything changes: what is typed or pressed can rename and remove buttons.
    const pressed = pressedButtons(snapshot, root);
    root.hidden = false;
    flushSync(() => keepChanges(snapshot, root));
    // The old field is still there, so a phone keeps its keyboard open.
    const focused = snapshot.querySelector<HTMLElement>(':focus');
    if (focused) counterpart(focused, snapshot, root)?.focus({ preventScroll: true });
    swap();
    for (const button of pressed) flushSync(() => pressLate(button));
  };
  const observer = new MutationObserver(() => {
    if (!isReady()) return;
    observer.disconnect();
    clearTimeout(timer);
    handOver();
  });
  observer.observe(root, { childList: true, subtree: true, characterData: true });
  // After that, the visitor sees that the page is loading; their actions still wait for it.
  const timer = setTimeout(swap, longestWait);
  return root;
}

/**
 * The matching element in the page that React rendered. React changes some IDs; such an element is
 * found by its place among those with the same text.
 */
function counterpart<Kind extends HTMLElement>(element: Kind, from: HTMLElement, to: HTMLElement) {
  const sameId = element.id && to.querySelector<Kind>(`#${CSS.escape(element.id)}`);
  if (sameId) return sameId;
  const textOf = (each: Kind) => each.ariaLabel ?? each.textContent;
  const alike = (page: HTMLElement) =>
    [...page.querySelectorAll<Kind>(element.localName)].filter(
      (each) => textOf(each) === textOf(element),
    );
  return alike(to)[alike(from).indexOf(element)];
}

/** Repeats what the visitor typed, selected, opened or scrolled before React took over. */
function keepChanges(from: HTMLElement, to: HTMLElement) {
  for (const field of from.querySelectorAll<HTMLInputElement>('input, textarea')) {
    const isSwitched = field.checked !== field.defaultChecked;
    const isTyped = field.value !== field.defaultValue;
    const same = (isSwitched || isTyped) && counterpart(field, from, to);
    if (!same) continue;
    if (isSwitched && field.checked !== same.checked) same.click();
    if (!isTyped) continue;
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
  for (const answer of from.querySelectorAll<HTMLDetailsElement>('details[open]')) {
    const same = counterpart(answer, from, to);
    if (same) same.open = true;
  }
  for (const row of from.querySelectorAll<HTMLElement>('[class*=overflow-x]')) {
    const same = row.scrollLeft !== 0 && counterpart(row, from, to);
    if (same) same.scrollLeft = row.scrollLeft;
  }
}

/**
 * The buttons that the page has marked as pressed, in their order. Those of a list's items come
 * first, because another press may filter the list.
 */
function pressedButtons(from: HTMLElement, to: HTMLElement) {
  const timeOf = (button: HTMLElement) => Number(button.dataset.pressed);
  const marked = (selector: string) =>
    [...from.querySelectorAll<HTMLElement>(selector)].sort((a, b) => timeOf(a) - timeOf(b));
  return [...marked('li [data-pressed]'), ...marked('[data-pressed]:not(li *)')].flatMap(
    (button) => counterpart(button, from, to) ?? [],
  );
}
