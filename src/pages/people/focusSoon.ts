/**
 * After the next render, focuses the first of these elements that exists, unless the user has
 * started typing elsewhere.
 */
export function focusSoon(...ids: (string | false | undefined)[]) {
  setTimeout(() => {
    if (document.activeElement?.matches('input:enabled, textarea:enabled, select:enabled')) return;
    const elements = ids.map((id) => id && document.getElementById(id));
    const first = elements.find((element) => element);
    if (!first) return;
    // On a busy page the user may have tabbed on to Cancel; moving back would make Enter confirm.
    if (first.closest('[role="group"]')?.contains(document.activeElement)) return;
    first.focus({ preventScroll: first.matches('h2') });
  });
}
