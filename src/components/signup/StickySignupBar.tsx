/*
 * Shows a sign-up bar on wider screens while the page is scrolled more than 400 pixels, and hides
 * it again when the visitor scrolls back up. The path decides the wording through barKind, and
 * pages without a kind, or with an offer of their own, get no bar. A dismissal is kept in session
 * storage as well as in state, so a remount does not undo it.
 */
import { useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { storedText } from '../../utils/browser/storage.ts';
import { barKind, barWords } from '../../utils/site/stickyBar.ts';
import { BottomBar } from './BottomBar.tsx';
import { findCitedPage, findPageDateForm, normalizePagePath } from './cited.ts';
import { signupLink } from './SessionLink.tsx';

const dismissal = storedText('stickyBarDismissed', 'session');
const shownBelow = 400;

/** A sign-up prompt for visitors who have scrolled down, until they dismiss it. */
export default function StickySignupBar() {
  const { pathname } = useLocation();
  const signedIn = useSavedSession();
  const [visible, setVisible] = useState(false);
  // The function form reads storage on the first render only.
  const [dismissed, setDismissed] = useState(() => Boolean(dismissal.get()));

  useEffect(() => {
    if (dismissed) return;
    const checkScroll = () => setVisible(window.scrollY > shownBelow);
    window.addEventListener('scroll', checkScroll, { passive: true });
    return () => window.removeEventListener('scroll', checkScroll);
  }, [dismissed]);

  const path = normalizePagePath(pathname);
  const kind = barKind(path);
  const hasOwnOffer = findCitedPage(path) || findPageDateForm(path);
  if (signedIn || dismissed || !visible || !kind || hasOwnOffer) return null;
  const { text, more } = barWords[kind];
  const source = 'sticky_signup_bar';
  // The source is never empty, so the link already has a query and "&" is right: "/a/b" ends up as
  // source_path=%2Fa%2Fb.
  const destination = `${signupLink(source)}&source_path=${encodeURIComponent(path)}`;

  function dismiss() {
    dismissal.set('1');
    setDismissed(true);
  }

  return (
    <BottomBar
      text={text}
      more={more}
      to={destination}
      onPress={() => trackClick(source, { source, context: text, path, destination })}
      onDismiss={dismiss}
      className="max-sm:hidden"
    />
  );
}
