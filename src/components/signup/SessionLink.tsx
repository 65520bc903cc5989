import type { ComponentProps, ReactNode } from 'react';
import { Link } from 'react-router';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';

/** The sign-up URL; `source` names the page and placement for analytics. */
export const signupLink = (source?: string) =>
  `/login?tab=signup${source ? `&utm_source=${encodeURIComponent(source)}` : ''}`;

/** Returns a function that reports a click on a `SessionLink` to `signupLink(source)`. */
export function useTrackSignupClick() {
  const signedIn = useSavedSession();
  return (source: string) =>
    trackClick(source, { source, destination: signedIn ? '/home' : signupLink(source) });
}

type Props = Partial<ComponentProps<typeof Link>> & { signedInLabel?: ReactNode };

/** A sign-up link that leads signed-in users to their dashboard instead. */
export function SessionLink({
  to = signupLink(),
  signedInLabel = 'Open dashboard',
  children,
  ...link
}: Props) {
  const signedIn = useSavedSession();
  return (
    <Link {...link} to={signedIn ? '/home' : to}>
      {signedIn ? signedInLabel : children}
    </Link>
  );
}
