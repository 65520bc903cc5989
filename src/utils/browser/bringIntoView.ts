/** A ref for a message that may appear outside the visible part of a form or dialog. */
export function bringIntoView(element: HTMLElement | null) {
  element?.scrollIntoView({ block: 'nearest' });
}
