import { type ComponentProps, type ReactNode, use } from 'react';
import { Link } from 'react-router';
import { SavedSessionContext } from '../../utils/browser/savedSession.ts';

/** The sign-up URL; `source` names the page and placement for analytics. */
export const signupLink = (source?: string) =>
  `/login?tab=signup${source ? `&utm_source=${encodeURIComponent(source)}` : ''}`;

type Props = Partial<ComponentProps<typeof Link>> & { signedInLabel?: ReactNode };

/** A sign-up link that leads signed-in users to their dashboard instead. */
export function SessionLink({
  to = signupLink(),
  signedInLabel = 'Open dashboard',
  children,
  ...link
}: Props) {
  const signedIn = use(SavedSessionContext);
  return (
    <Link {...link} to={signedIn ? '/home' : to}>
      {signedIn ? signedInLabel : children}
    </Link>
  );
}
