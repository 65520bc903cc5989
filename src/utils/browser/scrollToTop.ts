/** Brings an element to the top of the window, gently unless motion is reduced. */
export function scrollToTop(element: Element | null | undefined) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  element?.scrollIntoView({ behavior: isStill ? 'auto' : 'smooth' });
}
