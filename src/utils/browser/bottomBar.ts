const bars = new Set<HTMLElement>();

/** Lets the style sheet keep the focus, and what floats at the bottom, clear of the bars. */
function publishHeight() {
  const height = [...bars].reduce((sum, bar) => sum + bar.offsetHeight, 0);
  document.documentElement.style.setProperty('--bottom-bars', `${height}px`);
}

/** A ref for a bar that lies over the bottom of the window. */
export function bottomBar(bar: HTMLElement | null) {
  if (!bar) return;
  bars.add(bar);
  const observer = new ResizeObserver(publishHeight);
  observer.observe(bar);
  publishHeight();
  return () => {
    observer.disconnect();
    bars.delete(bar);
    publishHeight();
  };
}
