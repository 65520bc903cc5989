/*
 * Renders a button and the menu it opens, placed against the window rather than the surrounding
 * row. `useMenuButton` supplies the open state, `close` and the props and refs for wrapper, button
 * and menu. Once the menu is open, a layout effect measures both elements, and `menuPlacement`
 * turns the result into the position and height limit used for the next render.
 */
import { ChevronDown, Ellipsis, type LucideIcon } from 'lucide-react';
import { Fragment, useId, useLayoutEffect, useState } from 'react';
import { useMenuButton } from '../../hooks/useMenuButton.ts';
import { MENU_WIDTH, menuPlacement } from './menuPlacement.ts';
import { ICON_BUTTON_CLASS, MENU_ITEM_CLASS, SECONDARY_BUTTON_CLASS } from './styles.ts';

type ActionMenuItem = {
  key: string;
  label: string;
  icon?: LucideIcon;
  /** Runs after the menu has closed and focus is back on its button. */
  onSelect: () => void;
  hidden?: boolean;
  disabled?: boolean;
  opensDialog?: boolean;
  /** A destructive action: set apart, in the error colour. */
  danger?: boolean;
};

type Props = {
  /**
   * Falsy entries are skipped, so callers can write `condition && item` inline.
   */
  items?: (ActionMenuItem | false | null | undefined)[];
  /** Without a label the button shows only three dots. */
  label?: string;
  ariaLabel?: string;
  buttonId?: string;
  className?: string;
};

/** The overflow menu of a row or card. */
export function ActionMenu({
  items = [],
  label = 'More',
  ariaLabel,
  buttonId,
  className = '',
}: Props) {
  // Keeps only letters, digits, underscores and hyphens of React's id: `:r1:` gives
  // `action-menu-r1`. An empty `buttonId` falls back to this one too.
  const ownId = `action-menu-${useId().replace(/[^\w-]/g, '')}`;
  const { open, close, wrapper, button, menu } = useMenuButton(buttonId || ownId);
  const [placement, setPlacement] = useState<ReturnType<typeof menuPlacement>>();

  // A layout effect, because the items must be in the DOM to be measured, while the placement must
  // be set before the browser paints, or the menu would flash in the wrong spot.
  useLayoutEffect(() => {
    if (!open) return;
    const place = () => {
      if (!button.ref.current || !menu.ref.current) return;
      const view = { width: window.innerWidth, height: window.innerHeight };
      const rectangle = button.ref.current.getBoundingClientRect();
      // `scrollHeight` is the full height of the content, even while an earlier `maxHeight` cuts
      // the menu short.
      setPlacement(menuPlacement(rectangle, menu.ref.current.scrollHeight, view));
    };
    place();
    // Scroll events don't bubble, so only capturing lets the window notice scrolling inside a
    // container. The menu is fixed and would otherwise stay behind while its button moves.
    const passive = { capture: true, passive: true };
    window.addEventListener('scroll', place, passive);
    window.addEventListener('resize', place);
    return () => {
      window.removeEventListener('scroll', place, passive);
      window.removeEventListener('resize', place);
    };
  }, [open, button.ref, menu.ref]);

  const visible = items.flatMap((item) => (item && !item.hidden ? [item] : []));
  return (
    <div {...wrapper} className={`inline-block ${className}`}>
      <button
        {...button}
        aria-label={ariaLabel}
        className={`${label ? SECONDARY_BUTTON_CLASS : ICON_BUTTON_CLASS} aria-expanded:bg-moon-pale`}
      >
        {label}
        {label ? (
          <ChevronDown className="size-4" strokeWidth={1.75} aria-hidden />
        ) : (
          <Ellipsis className="size-5" strokeWidth={1.75} aria-hidden />
        )}
      </button>
      <div
        {...menu}
        role="menu"
        hidden={!open}
        aria-labelledby={button.id}
        data-placement={placement && (placement.up ? 'above' : 'below')}
        style={{
          width: MENU_WIDTH,
          top: placement?.top,
          left: placement?.left,
          maxHeight: placement?.maxHeight,
        }}
        className="paper fixed z-40 overflow-y-auto rounded-card py-2 shadow-float"
      >
        {/* Long lists have a menu in every row. */}
        {open &&
          visible.map((item) => (
            <Fragment key={item.key}>
              {item.danger && <hr className="my-2 border-line" />}
              <button
                type="button"
                role="menuitem"
                tabIndex={-1}
                disabled={item.disabled}
                aria-haspopup={item.opensDialog ? 'dialog' : undefined}
                className={`${MENU_ITEM_CLASS} ${item.danger ? 'text-berry' : ''}`}
                onClick={() => {
                  // Closing comes first so that an action which moves focus, such as opening a
                  // dialog, has the last word.
                  close();
                  item.onSelect();
                }}
              >
                {item.icon && (
                  <item.icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
                )}
                {item.label}
              </button>
            </Fragment>
          ))}
      </div>
    </div>
  );
}
