/**
 * A ref for a row of chips. On phones the row scrolls sideways, and the chip pressed at first may be
 * far along it.
 */
export function centerPressedChip(row: HTMLElement | null) {
  if (!row) return;
  // The row has no size yet while the prerendered page is still showing.
  const observer = new ResizeObserver(() => {
    const chip = row.querySelector<HTMLElement>('[aria-pressed=true]');
    if (chip) row.scrollLeft = chip.offsetLeft - (row.clientWidth - chip.offsetWidth) / 2;
  });
  observer.observe(row);
  return () => observer.disconnect();
}
