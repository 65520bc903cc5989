/**
 * Once the screen has been drawn anew, focuses the first of these elements that is there. Whoever
 * has begun to type elsewhere meanwhile stays there.
 */
export function focusSoon(...ids: (string | false | undefined)[]) {
  setTimeout(() => {
    if (document.activeElement?.matches('input:enabled, textarea:enabled, select:enabled')) return;
    const elements = ids.map((id) => id && document.getElementById(id));
    const first = elements.find((element) => element);
    if (first) first.focus({ preventScroll: first.matches('h2') });
  });
}
