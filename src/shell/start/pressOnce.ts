/**
 * Enter that is held down presses once, because the next press would be for whatever has the focus by
 * then. Only a text of several lines takes it again and again.
 */
export function pressOnce(event: KeyboardEvent) {
  if (event.key !== 'Enter' || !event.repeat || event.target instanceof HTMLTextAreaElement) return;
  event.preventDefault();
  event.stopPropagation();
}
