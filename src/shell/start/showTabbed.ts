/** Brings what Tab has reached fully into view: browsers are content with its first pixels. */
export function showTabbed({ key }: KeyboardEvent) {
  if (key !== 'Tab') return;
  document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}
