/*
 * Listens for key presses on the whole window while `active` is true, and either navigates to a
 * screen or logs a help text. Both the lookup and the help come from the `shortcuts` list, so they
 * cannot drift apart.
 */
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { logger } from '../../utils/browser/logger.ts';

const shortcuts = [
  { key: 'n', path: '/events', does: 'New event' },
  { key: 'g', path: '/greetings', does: 'New greeting' },
  { key: 'c', path: '/contacts', does: 'Contacts' },
  { key: 'h', path: '/home', does: 'Home' },
  { key: 'p', path: '/account', does: 'Account' },
];

const help = [
  '%c⌨️ Tivalune Keyboard Shortcuts',
  '',
  ...shortcuts.map(({ key, does }) => `Ctrl+Shift+${key.toUpperCase()} → ${does}`),
  '?            → This help',
].join('\n');

/**
 * Keeps a "?" or a capital letter typed into a field from being taken as a shortcut.
 */
const isTyping = ({ target }: Event) =>
  target instanceof HTMLElement &&
  (target.isContentEditable || target.matches('input, textarea, select'));

/** Ctrl or Cmd + Shift + a letter opens a screen; "?" lists the shortcuts. */
export function useKeyboardShortcuts(active: boolean) {
  const navigate = useNavigate();
  useEffect(() => {
    if (!active) return;
    const listen = (event: KeyboardEvent) => {
      if (isTyping(event)) return;
      const { ctrlKey, metaKey, altKey, shiftKey } = event;
      if ((ctrlKey || metaKey) && shiftKey) {
        // With Shift held the browser reports 'N', so the key is lowered before it is compared
        // with 'n'.
        const shortcut = shortcuts.find(({ key }) => key === event.key.toLowerCase());
        if (!shortcut) return;
        // Comes after the lookup, so combinations that are not in the list keep their usual
        // effect.
        event.preventDefault();
        navigate(shortcut.path);
      } else if (event.key === '?' && !ctrlKey && !metaKey && !altKey) {
        logger.info(help, 'font-weight: bold; font-size: 14px; color: #6366f1');
      }
    };
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, [active, navigate]);
}
