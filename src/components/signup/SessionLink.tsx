import { type ComponentProps, use } from 'react';
import { Link } from 'react-router';
import { SavedSessionContext } from '../../utils/browser/savedSession.ts';

/** Where visitors sign up, with the name of the page and place that sent them. */
export const signupLink = (source?: string) =>
  `/login?tab=signup${source ? `&utm_source=${encodeURIComponent(source)}` : ''}`;

type Props = Partial<ComponentProps<typeof Link>> & { signedInLabel?: string };

/** Invites visitors to sign up, and takes those who have done so to their dashboard. */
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
