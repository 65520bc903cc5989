/**
 * Ignores the repeated key events of an Enter key that is held down: they would press whatever has the
 * focus by then. Text areas still get them.
 */
export function pressOnce(event: KeyboardEvent) {
  if (event.key !== 'Enter' || !event.repeat || event.target instanceof HTMLTextAreaElement) return;
  event.preventDefault();
  event.stopPropagation();
}
