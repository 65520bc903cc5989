/*
 * Copies text through the Clipboard API, or else by selecting it in an off-screen field and
 * running the copy command.
 */
import { rightAfterPress } from './latePress.ts';

/** Returns whether the text was copied; never throws. */
export async function copyToClipboard(text: string): Promise<boolean> {
  try {
    await rightAfterPress('Copy', () => navigator.clipboard.writeText(text));
    return true;
  } catch {
    return copyByCommand(text); // Older browsers, and pages without the permission.
  }
}

function copyByCommand(text: string): boolean {
  const focused = document.activeElement;
  const field = document.createElement('textarea');
  field.value = text;
  // Keeps phones from opening the keyboard on focus.
  field.readOnly = true;
  field.style.cssText = 'position:fixed;top:-9999px;left:-9999px';
  document.body.append(field);
  try {
    field.focus({ preventScroll: true });
    field.select();
    return document.execCommand('copy');
  } catch {
    return false;
  } finally {
    // Runs after either return, so the field never stays in the page.
    field.remove();
    // Selecting the field took the focus, so it goes back to where it was.
    if (focused instanceof HTMLElement && focused !== document.body) {
      focused.focus({ preventScroll: true });
    }
  }
}
