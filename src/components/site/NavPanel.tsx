/*
 * Switches a navigation panel on and off with a button, and closes it when an entry is chosen. The
 * open state drives the icon, the labels and whether the panel is in the page at all. Choosing an
 * entry runs through NavItem, which calls onChoose before the entry's own onSelect, so the panel
 * is told to close before that action starts.
 */
import { Menu, X } from 'lucide-react';
import { useCallback, useRef, useState } from 'react';
import { usePanelFocus } from '../../hooks/usePanelFocus.ts';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { type NavEntry, NavItem } from './NavItem.tsx';

type Props = {
  /**
   * Ties the toggle's aria-controls, the panel and usePanelFocus together, so it must be unique on
   * the page.
   */
  id: string;
  /**
   * Labels serve as keys, so they must differ within this list, and likewise within the buttons.
   */
  entries: NavEntry[];
  /** Shown below the other entries, as full-width buttons. */
  buttons?: NavEntry[];
  /** Hides toggle and panel at widths where the header fits its entries. */
  className: string;
};

/** A header's menu on narrow screens: the toggle, and the panel that it opens below the header. */
export function NavPanel({ id, entries, buttons = [], className }: Props) {
  const [open, setOpen] = useState(false);
  const toggle = useRef<HTMLButtonElement>(null);
  // Keeps the same function across renders, so the hook is not handed a new one each time.
  const close = useCallback(() => setOpen(false), []);
  usePanelFocus(open, close, toggle, id);

  const itemProps = (entry: NavEntry) => ({
    entry,
    onChoose() {
      close();
      // An entry without a link renders as a button that vanishes with the panel. Focusing the
      // toggle first gives a dialog opened by onSelect a lasting element to return to. Links are
      // left out, as they lead to another page.
      if (!entry.to) toggle.current?.focus({ preventScroll: true }); // Dialogs return focus here.
    },
  });
  const Icon = open ? X : Menu;
  return (
    <>
      <button
        ref={toggle}
        type="button"
        aria-label={open ? 'Close navigation menu' : 'Open navigation menu'}
        aria-expanded={open}
        aria-controls={id}
        className={`${ICON_BUTTON_CLASS} -mr-2 ${className}`}
        onClick={() => setOpen(!open)}
      >
        <Icon className="size-6" strokeWidth={1.75} aria-hidden />
      </button>
      {open && (
        <nav
          id={id}
          aria-label="Mobile"
          className={`paper absolute inset-x-0 top-full max-h-[calc(100dvh-4.5rem)] overflow-y-auto border-t border-line px-gutter py-4 shadow-float ${className}`}
        >
          <ul>
            {entries.map((entry) => (
              <li key={entry.label}>
                <NavItem
                  {...itemProps(entry)}
                  className="flex min-h-12 w-full items-center gap-3 font-medium underline-offset-4 hover:underline aria-[current=page]:underline"
                />
              </li>
            ))}
          </ul>
          {buttons.length > 0 && (
            <ul className="mt-3 grid gap-3 border-t border-line pt-5">
              {buttons.map((entry) => (
                <li key={entry.label}>
                  <NavItem {...itemProps(entry)} className={`${SECONDARY_BUTTON_CLASS} w-full`} />
                </li>
              ))}
            </ul>
          )}
        </nav>
      )}
    </>
  );
}
