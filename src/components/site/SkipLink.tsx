/*
 * Renders a link to the main content that moves both focus and scroll position there itself.
 * Without the target element it remains an ordinary anchor link.
 */
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';

/** Lets keyboard users skip the header; visible only while focused. */
export function SkipLink() {
  return (
    <a
      href={`#${MAIN_CONTENT_ID}`}
      className="paper sr-only z-50 rounded-control px-5 py-3 font-semibold shadow-float focus:not-sr-only focus:fixed focus:left-4 focus:top-4 focus:px-5 focus:py-3"
      onClick={(event) => {
        const element = document.getElementById(MAIN_CONTENT_ID);
        if (!element) return;
        event.preventDefault();
        // Focusing would scroll in its own way, so that is left to the next call.
        element.focus({ preventScroll: true });
        element.scrollIntoView();
      }}
    >
      Skip to main content
    </a>
  );
}
