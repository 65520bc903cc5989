/**
 * Nothing has the focus, or only what is around the element, as after a press on a button in Safari
 * or on a disabled one, or one of the given elements: typically what started the action.
 */
function isFocusFree(element: Element, from: readonly (Element | null)[] = []): boolean {
  const focused = document.activeElement;
  if (!focused) return true;
  const isAround = focused !== element && focused.contains(element);
  return isAround || focused.matches(':disabled') || from.includes(focused);
}

/** Moves the focus, but never away from where somebody has put it meanwhile. */
export function focusIfFree(
  element: HTMLElement | null | undefined,
  { from, ...options }: FocusOptions & { from?: readonly (Element | null)[] } = {},
): boolean {
  if (!element || !isFocusFree(element, from)) return false;
  element.focus(options);
  return document.activeElement === element; // A disabled or hidden one doesn't take it.
}
