/*
 * Redeems the code from a verification link and shows the outcome. The effect calls verify while
 * the status is loading, and verify turns successes and failures into a Result for the page to
 * render. If the verified account is the one signed in here, the user continues straight into the
 * app; otherwise LogInLink leads there by way of the log-in form. A retry after a failed
 * connection sets the status back to loading, which starts the effect again.
 */
import { applyActionCode, checkActionCode } from 'firebase/auth';
import { Check, WifiOff, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link, useSearchParams } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { TaskPage } from '../../components/site/TaskPage.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { refreshCurrentUser } from '../../utils/account/session.ts';
import { track } from '../../utils/analytics/track.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';
import { cloudError } from '../../utils/cloud/cloudError.ts';
import { LogInLink } from './LogInLink.tsx';
import { UnreachableLink } from './UnreachableLink.tsx';

/**
 * Used directly as a link and also inside returnTo. There it has to be encoded, or its second and
 * third parameters would be read as parameters of /login.
 */
const verifiedHome = '/home?verified=1&welcome=1&source=post_signup_activation';

/**
 * Only a verified result has email and isHere, so the compiler makes the page check the status
 * before reading them.
 */
type Result =
  | { status: 'loading' | 'unreachable' | 'invalid' }
  | { status: 'verified'; email: string; isHere: boolean };

const plain = (email: string | null | undefined) => (email ?? '').trim().toLowerCase();

/** Redeems the code. A repeated click still succeeds if the signed-in user is already verified. */
async function verify(code: string): Promise<Result> {
  // A saved session is restored asynchronously. Until that is done currentUser is null, and
  // someone who is signed in here would be asked to log in again.
  await auth.authStateReady();
  try {
    // Has to come before the code is applied: applyActionCode returns no data, and a used code
    // can't be looked up any more, so the address would be unknown.
    const { data } = await checkActionCode(auth, code);
    await applyActionCode(auth, code);
    const email = plain(data.email);
    // Without the first condition, a code without an address and a browser without a user would
    // match, as both come out of plain as empty strings.
    const isHere = Boolean(email) && plain(auth.currentUser?.email) === email;
    // The address is verified by now, so a failed refresh must not end in the catch block below
    // and make the link look invalid.
    if (isHere) await refreshCurrentUser().catch(() => {});
    track('signup_verified', { source: 'branded_verify_email' });
    return { status: 'verified', email, isHere };
  } catch (error) {
    if (cloudError(error).code === 'network-request-failed') return { status: 'unreachable' };
    // A code that was used before fails as well, so the refreshed account decides. If it is
    // verified the click counts as a success; without a user, or if the refresh fails, the link is
    // invalid.
    const user = await refreshCurrentUser().catch(() => null);
    return user?.emailVerified
      ? { status: 'verified', email: plain(user.email), isHere: true }
      : { status: 'invalid' };
  }
}

const headings = {
  loading: 'Verifying your email…',
  unreachable: "We couldn't check your link",
  verified: 'Your email is verified',
  invalid: 'This verification link is no longer valid',
};

/** Handles the link in the verification e-mail. */
export default function VerifyEmailPage() {
  const [query] = useSearchParams();
  // A code that came with another mode is ignored. It gives null, so the page starts as invalid
  // and verify is never called.
  const code = query.get('mode') === 'verifyEmail' ? query.get('oobCode') : null;
  const [result, setResult] = useState<Result>({ status: code ? 'loading' : 'invalid' });
  const { status } = result;

  useEffect(() => {
    if (!code || status !== 'loading') return;
    let gone = false;
    verify(code).then((answer) => {
      // Drops the answer if the page was left or the code changed meanwhile. This only protects
      // the state; a verification already under way still completes.
      if (!gone) setResult(answer);
    });
    return () => {
      gone = true;
    };
  }, [code, status]);

  return (
    <TaskPage title={headings[status]} busy={status === 'loading'}>
      <SEO
        path="/verify-email"
        title="Verify your email"
        description="Confirm the email address for your Tivalune account."
        noIndex
      />
      <div className="grid gap-5 text-center text-balance">
        <StateMoon status={status} />
        {status === 'loading' && (
          <p role="status">Please wait while we securely confirm your email address.</p>
        )}
        {status === 'unreachable' && (
          <UnreachableLink onRetry={() => setResult({ status: 'loading' })} />
        )}
        {status === 'invalid' && (
          <>
            <p role="status">
              It was already used or it has expired. If you verified already, just log in. If not,
              log in and resend the link from there.
            </p>
            <Link to="/login" className={PRIMARY_BUTTON_CLASS}>
              Log in
            </Link>
          </>
        )}
        {status === 'verified' && (
          <>
            <p role="status" className="wrap-anywhere">
              Reminders will go to {result.email || 'this inbox'}.
              {!result.isHere && ' Log in to continue.'}
            </p>
            {result.isHere ? (
              <Link to={verifiedHome} className={PRIMARY_BUTTON_CLASS}>
                Continue
              </Link>
            ) : (
              <LogInLink
                email={result.email}
                to={`/login?returnTo=${encodeURIComponent(verifiedHome)}`}
                reason="email-verified"
              />
            )}
          </>
        )}
      </div>
    </TaskPage>
  );
}

/**
 * The loading entry spells out an undefined Icon so that the key exists in each entry and
 * StateMoon can destructure whichever it gets.
 */
const moons = {
  loading: { phase: 'moon-7 animate-wax', Icon: undefined },
  unreachable: { phase: '', Icon: WifiOff },
  verified: { phase: 'moon-today', Icon: Check },
  invalid: { phase: '', Icon: X },
};

/** Full once the e-mail address is verified. */
function StateMoon({ status }: { status: Result['status'] }) {
  const { phase, Icon } = moons[status];
  return (
    <span aria-hidden="true" className={`moon ${phase} size-16 justify-self-center`}>
      {Icon && <Icon className="size-7" strokeWidth={1.75} />}
    </span>
  );
}
