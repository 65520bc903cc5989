const keepsFocus =
  'input:enabled, textarea:enabled, select:enabled, [role="menu"], [role="dialog"]';

/**
 * After the next render, focuses the first of these elements that exists, unless the user has
 * started typing elsewhere, or has opened a menu or dialog.
 */
export function focusSoon(...ids: (string | false | undefined)[]) {
  setTimeout(() => {
    const focused = document.activeElement;
    if (focused?.closest(keepsFocus)) return;
    const elements = ids.map((id) => id && document.getElementById(id));
    const first = elements.find((element) => element);
    if (!first) return;
    // On a busy page the user may have tabbed on to Cancel; moving back would make Enter confirm.
    if (first.closest('[role="group"]')?.contains(focused)) return;
    first.focus({ preventScroll: first.matches('h2') });
  });
}
