/** Scrolls an element into view, smoothly unless reduced motion is preferred. */
export function scrollIntoView(element: Element | null | undefined, block: ScrollLogicalPosition) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  element?.scrollIntoView({ behavior: isStill ? 'auto' : 'smooth', block });
}

/** Scrolls an element to the top of the window. */
export const scrollToTop = (element: Element | null | undefined) =>
  scrollIntoView(element, 'start');
