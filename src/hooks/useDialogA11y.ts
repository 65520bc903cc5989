import { type KeyboardEvent, type RefObject, useEffect, useMemo, useRef } from 'react';
import { MAIN_CONTENT_ID } from '../utils/browser/mainContent.ts';

const FOCUSABLE_SELECTOR = [
  'a[href]',
  'button',
  'input:not([type="hidden"])',
  'select',
  'textarea',
  '[tabindex]',
]
  .map((element) => `${element}:not(:disabled, [tabindex="-1"])`)
  .join();

/**
 * Keyboard and focus of a modal dialog: focus moves in and stays in, Escape asks to close, and
 * focus returns to what opened it. Spread the result on the dialog's container.
 */
export function useDialogA11y(
  open: boolean,
  onClose: () => void,
  returnTo?: RefObject<HTMLElement | null>,
) {
  const ref = useRef<HTMLDivElement>(null);
  const retry = useRef<number>(undefined);
  const hostGone = useRef(false);
  // Read during render, before the dialog's content can take the focus.
  const opener = useMemo(() => (open ? globalThis.document?.activeElement : null), [open]);

  // Declared first, so that the cleanup below knows whether the host has unmounted.
  useEffect(() => {
    hostGone.current = false;
    return () => {
      hostGone.current = true;
      clearTimeout(retry.current);
    };
  }, []);

  useEffect(() => {
    const dialog = ref.current;
    if (!open || !dialog) return;
    clearTimeout(retry.current);
    const outside = opener && opener !== document.body && !dialog.contains(opener);
    const origin = outside ? opener : document.activeElement;
    const selector = dialog.contains(origin) ? undefined : openerSelector(origin);
    if (!dialog.contains(document.activeElement)) focusFirst(dialog);
    return () => {
      if (takeFocus(returnTo?.current) || takeFocus(origin) || takeFocusAgain(selector)) return;
      const tryAgain = () => {
        if (document.activeElement && document.activeElement !== document.body) return;
        if (!takeFocusAgain(selector)) takeFocus(document.getElementById(MAIN_CONTENT_ID));
      };
      if (hostGone.current) tryAgain();
      else retry.current = window.setTimeout(tryAgain, 50);
    };
  }, [open, opener, returnTo]);

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key === 'Escape') {
      event.stopPropagation(); // A dialog or menu behind this one stays.
      onClose();
    } else if (event.key === 'Tab') {
      const elements = visibleFocusables(event.currentTarget);
      const [from, to] = event.shiftKey
        ? [elements[0], elements.at(-1)]
        : [elements.at(-1), elements[0]];
      const focused = document.activeElement;
      if (to && focused !== from && focused !== event.currentTarget) return;
      event.preventDefault();
      to?.focus();
    }
  }

  return { ref, onKeyDown };
}

function visibleFocusables(container: HTMLElement): HTMLElement[] {
  return [...container.querySelectorAll<HTMLElement>(FOCUSABLE_SELECTOR)].filter(
    (element) =>
      !element.closest('[hidden], [aria-hidden="true"]') &&
      element.getClientRects().length > 0 &&
      getComputedStyle(element).visibility !== 'hidden',
  );
}

function focusFirst(dialog: HTMLElement) {
  const first =
    dialog.querySelector<HTMLElement>('[autofocus]') ??
    visibleFocusables(dialog).find((element) => !isCloseControl(element));
  first?.focus();
  // A dialog begins with its title: what would have to scroll into view waits for Tab.
  if (first && dialog.scrollTop === 0) return;
  dialog.scrollTop = 0;
  dialog.focus({ preventScroll: true });
}

function isCloseControl(element: HTMLElement): boolean {
  return (
    element.hasAttribute('data-dialog-close') ||
    /^close/i.test(element.getAttribute('aria-label') ?? '')
  );
}

/** A selector that finds the opener again if it was remounted in the meantime. */
function openerSelector(element: Element | null): string | undefined {
  if (!element || element === document.body) return;
  if (element.id) return `#${CSS.escape(element.id)}`;
  const testId = element.getAttribute('data-testid');
  if (testId) return `[data-testid="${CSS.escape(testId)}"]`;
  const label = element.getAttribute('aria-label');
  if (label) return `${element.localName}[aria-label="${CSS.escape(label)}"]`;
}

function takeFocus(element: Element | null | undefined): boolean {
  if (!(element instanceof HTMLElement)) return false;
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

const takeFocusAgain = (selector?: string) =>
  selector !== undefined && takeFocus(document.querySelector(selector));
