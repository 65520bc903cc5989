/*
 * Shows a bar with a sign-up link at the bottom of the window once the reader has scrolled far
 * enough. The saved session, the dismissal, the scroll position and the page's path together
 * decide whether it renders. Dismissing it stores a mark, which is read again on mount, and sets
 * state, which hides the bar at once.
 */
import { X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link, useLocation } from 'react-router';
import { barKind, barWords } from '../../content/site/stickyBar.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { storedText } from '../../utils/browser/storage.ts';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../styles.ts';
import { findCitedPage, normalizePagePath } from './cited.ts';
import { signupLink } from './SessionLink.tsx';

const dismissal = storedText('stickyBarDismissed', 'session');
const shownBelow = 400;

/** Invites readers who are well into a page to sign up, until they wave it away. */
export default function StickySignupBar() {
  const { pathname } = useLocation();
  const signedIn = useSavedSession();
  const [visible, setVisible] = useState(false);
  const [dismissed, setDismissed] = useState(() => Boolean(dismissal.get()));

  useEffect(() => {
    if (dismissed) return;
    // At exactly 400 pixels the bar is still hidden, at 401 it shows, and scrolling back up hides
    // it again.
    const look = () => setVisible(window.scrollY > shownBelow);
    window.addEventListener('scroll', look, { passive: true });
    return () => window.removeEventListener('scroll', look);
  }, [dismissed]);

  const path = normalizePagePath(pathname);
  const kind = barKind(path);
  // This return has to stay below the hooks, which must run in the same order on every render. It
  // also rules out an empty `kind` before `barWords` is indexed.
  if (signedIn || dismissed || !visible || !kind || findCitedPage(path)) return null;
  const { text, more } = barWords[kind];
  const source = 'sticky_signup_bar';
  // The "&" relies on `signupLink` returning an address that already has a query. Encoding keeps
  // the path in one parameter: "/a/b" becomes "%2Fa%2Fb".
  const destination = `${signupLink(source)}&source_path=${encodeURIComponent(path)}`;

  function dismiss() {
    dismissal.set('1');
    setDismissed(true);
  }

  return (
    <aside
      aria-label="Sign up prompt"
      data-site-footer-cta=""
      className="paper fixed inset-x-0 bottom-0 z-20 shadow-float max-sm:hidden"
    >
      <div className="mx-auto flex max-w-6xl items-center gap-4 px-gutter py-3">
        <span aria-hidden className="moon moon-1 size-9" />
        <p className="min-w-0 flex-1">
          <span className="font-semibold">{text}</span>{' '}
          <span className="text-sm text-ink-soft max-lg:block">{more}</span>
        </p>
        <Link
          to={destination}
          onClick={() => trackClick(source, { source, context: text, path, destination })}
          className={SECONDARY_BUTTON_CLASS}
        >
          Sign up free
        </Link>
        <button type="button" aria-label="Dismiss" onClick={dismiss} className={ICON_BUTTON_CLASS}>
          <X className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      </div>
    </aside>
  );
}
