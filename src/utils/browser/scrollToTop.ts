/** Scrolls an element to the top of the window, smoothly unless reduced motion is preferred. */
export function scrollToTop(element: Element | null | undefined) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  element?.scrollIntoView({ behavior: isStill ? 'auto' : 'smooth' });
}
