import {
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  useEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';

/**
 * A button with a menu: arrows, Home and End move through the items, Escape gives the focus back,
 * Tab and a click outside close it. Spread `wrapper`, `button` and `menu` on their elements,
 * the last with the role "menu"; its items have the role "menuitem" and the tab index -1.
 */
export function useMenuButton(buttonId: string, menuId = `${buttonId}-menu`) {
  const [open, setOpen] = useState(false);
  const wrapperRef = useRef<HTMLDivElement>(null);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const menuRef = useRef<HTMLDivElement>(null);

  const enabledItems = () => [
    ...(menuRef.current?.querySelectorAll<HTMLElement>('[role="menuitem"]:not(:disabled)') ?? []),
  ];
  /** The index wraps in both directions: -1 is the last item. */
  function focusItem(index: number) {
    const items = enabledItems();
    items.at(index % items.length)?.focus();
  }

  function openAt(index: number) {
    flushSync(() => setOpen(true)); // The next key may follow at once, and is for the item.
    focusItem(index);
  }

  function close({ returnFocus = true } = {}) {
    setOpen(false);
    // The scroll padding would move the page for a button in the header.
    if (returnFocus) buttonRef.current?.focus({ preventScroll: true });
  }

  useEffect(() => {
    if (!open) return;
    const closeOutside = ({ target }: Event) => {
      if (target instanceof Node && wrapperRef.current?.contains(target)) return;
      setOpen(false);
    };
    document.addEventListener('pointerdown', closeOutside);
    return () => document.removeEventListener('pointerdown', closeOutside);
  }, [open]);

  const wrapper = {
    ref: wrapperRef,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || !open) return;
      event.preventDefault();
      event.stopPropagation(); // A dialog or panel around the menu stays.
      close();
    },
    onBlur({ relatedTarget }: FocusEvent) {
      if (relatedTarget && !wrapperRef.current?.contains(relatedTarget)) setOpen(false);
    },
  };

  const button = {
    ref: buttonRef,
    id: buttonId,
    type: 'button' as const,
    'aria-haspopup': 'menu' as const,
    'aria-expanded': open,
    'aria-controls': menuId,
    // Safari would focus what is around the button, which closes the menu before the click.
    onMouseDown: (event: MouseEvent) => event.preventDefault(),
    onClick: () => (open ? close() : openAt(0)),
    onKeyDown(event: KeyboardEvent) {
      if (!['ArrowDown', 'ArrowUp', 'Enter', ' '].includes(event.key)) return;
      event.preventDefault();
      openAt(event.key === 'ArrowUp' ? -1 : 0);
    },
  };

  const menu = {
    ref: menuRef,
    id: menuId,
    onKeyDown(event: KeyboardEvent) {
      const items = enabledItems();
      const focused = items.findIndex((item) => item.matches(':focus'));
      const targets: Record<string, number> = {
        ArrowDown: focused + 1,
        ArrowUp: focused - 1,
        Home: 0,
        End: -1,
      };
      const target = targets[event.key];
      if (target !== undefined) {
        event.preventDefault();
        focusItem(target);
      } else if (event.key === ' ' && items[focused] instanceof HTMLAnchorElement) {
        event.preventDefault();
        items[focused].click();
      } else if (event.key === 'Tab') {
        // With the focus back on the button, Tab moves on from there (or wraps in a dialog).
        close({ returnFocus: !event.shiftKey });
      }
    },
  };

  return { open, close, wrapper, button, menu };
}
