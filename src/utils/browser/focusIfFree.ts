/** Nothing has the focus, or only one of the given elements: typically what started the action. */
function isFocusFree(from: readonly (Element | null)[] = []): boolean {
  const focused = document.activeElement;
  if (!focused || focused === document.body || focused === document.documentElement) return true;
  return focused.matches(':disabled') || from.includes(focused);
}

/** Moves the focus, but never away from where somebody has put it meanwhile. */
export function focusIfFree(
  element: HTMLElement | null | undefined,
  { from, ...options }: FocusOptions & { from?: readonly (Element | null)[] } = {},
): boolean {
  if (!element || !isFocusFree(from)) return false;
  element.focus(options);
  return document.activeElement === element; // A disabled or hidden one doesn't take it.
}
