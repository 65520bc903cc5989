/**
 * Nothing has the focus, or only one of the given elements, typically what started the action, or
 * what is around them: Safari focuses that when a button is pressed.
 */
function isFocusFree(element: Element, from: readonly (Element | null)[] = []): boolean {
  const focused = document.activeElement;
  if (!focused) return true;
  const isAround = focused !== element && focused.contains(element);
  return isAround || focused.matches(':disabled') || from.some((each) => focused.contains(each));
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

/** A ref for what takes the place of a pressed button. */
export const takeFocus = (element: HTMLElement | null) => void focusIfFree(element);
