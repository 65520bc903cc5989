const longestPause = 500;
const samePlace = 24;

const none = { control: null as Element | null, x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
let last = none;

function controlOf(target: EventTarget | null): Element | null {
  if (!(target instanceof Element)) return null;
  const labelled = target.closest('label')?.control;
  return labelled ?? target.closest('a, button, input, select, summary, textarea') ?? target;
}

/**
 * Ignores the second press of a double tap or double click if the first one has replaced what is
 * there: it was not meant for the new button. Keyboards and screen readers press without a place.
 */
function onClick(event: MouseEvent) {
  if (event.detail === 0) return;
  const { clientX: x, clientY: y, timeStamp: time } = event;
  const control = controlOf(event.target);
  const isSecond =
    time - last.time < longestPause && Math.hypot(x - last.x, y - last.y) < samePlace;
  const isReplaced = () =>
    control !== last.control &&
    controlOf(document.elementFromPoint(last.x, last.y)) !== last.control;
  if (isSecond && isReplaced()) {
    event.preventDefault();
    event.stopImmediatePropagation();
    return;
  }
  const press = { control, x, y, time };
  last = press;
  // A slow phone shows what it did only now.
  requestAnimationFrame(() => {
    press.time = performance.now();
  });
}

export function ignoreSecondTaps() {
  document.addEventListener('click', onClick, true);
  // Whoever has typed in between has seen the new button.
  document.addEventListener('input', ({ target }) => {
    if (target !== last.control) last = none;
  });
}
