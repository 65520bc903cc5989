export const MENU_WIDTH = 208;
/** Gap between the button and its menu. */
const MENU_GAP = 4;
/** Margin at the viewport's edges. */
const MENU_VIEWPORT_MARGIN = 8;
const smallestMaxHeight = 88;

type Button = Pick<DOMRect, 'top' | 'bottom' | 'left' | 'right'>;

/** Positions a menu next to its button, within the viewport; all values in viewport pixels. */
export function menuPlacement(
  button: Button,
  contentHeight: number,
  view: { width: number; height: number },
) {
  const below = view.height - button.bottom - MENU_GAP - MENU_VIEWPORT_MARGIN;
  const above = button.top - MENU_GAP - MENU_VIEWPORT_MARGIN;
  const up = contentHeight > below && above > below;
  const maxHeight = Math.max(smallestMaxHeight, Math.floor(up ? above : below));
  const height = Math.min(contentHeight, maxHeight);
  const top = up
    ? Math.max(MENU_VIEWPORT_MARGIN, button.top - MENU_GAP - height)
    : button.bottom + MENU_GAP;

  const underRightEdge = button.right - MENU_WIDTH;
  const left = underRightEdge < MENU_VIEWPORT_MARGIN ? button.left : underRightEdge;
  const farthest = view.width - MENU_WIDTH - MENU_VIEWPORT_MARGIN;
  const within = Math.max(MENU_VIEWPORT_MARGIN, Math.min(left, farthest));
  return { top: Math.round(top), left: Math.round(within), maxHeight, up };
}
