/*
 * Sorts the links from account emails by their mode. Verification links are redirected to their
 * own page, the hosted modes leave the app, and a password reset is handled here; everything else,
 * including a link without a code, gets the form for requesting a new one. During a reset
 * NewPassword holds the status: it checks the code first, and then NewPasswordForm reports saving,
 * success or failure back to it.
 */
import { verifyPasswordResetCode } from 'firebase/auth';
import { useEffect, useRef, useState } from 'react';
import { Link, Navigate, useSearchParams } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { TaskPage } from '../../components/site/TaskPage.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import { readResetCooldown } from '../../utils/account/login/resetCooldown.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';
import { cloudError } from '../../utils/cloud/cloudError.ts';
import { reportError } from '../../utils/cloud/reportError.ts';
import {
  pendingFirstDateLabel,
  readPendingFirstDate,
} from '../../utils/firstDate/pendingFirstDate.ts';
import { LogInLink } from './LogInLink.tsx';
import { isExpiredLink, NewPasswordForm } from './NewPasswordForm.tsx';
import { ResetRequestForm } from './ResetRequestForm.tsx';
import { UnreachableLink } from './UnreachableLink.tsx';

/** Rare account actions that the hosted authentication service handles on its own pages. */
const hostedModes = ['recoverEmail', 'verifyAndChangeEmail', 'revertSecondFactorAddition'];
/**
 * Undefined when there is no cloud configuration. The hosted modes then fall through to the
 * request form instead of leading to a broken address.
 */
const hostedHost = settings.cloudProjectConfig?.authDomain;

/** Handles the links in account e-mails. */
export default function ResetPasswordPage() {
  const [query] = useSearchParams();
  const mode = query.get('mode') ?? '';
  const code = query.get('oobCode') ?? '';
  if (code && mode === 'verifyEmail') {
    const search = new URLSearchParams({ mode, oobCode: code });
    // Replaces the history entry, because going back to it would only redirect forward again.
    // URLSearchParams encodes the code, so it arrives unchanged.
    return <Navigate to={`/verify-email?${search}`} replace />;
  }
  if (code && hostedHost && hostedModes.includes(mode)) {
    // Passes on the whole query, not just the mode and code, since the hosted handler reads other
    // parameters of the link too.
    return <HandOff to={`https://${hostedHost}/__/auth/action?${query}`} />;
  }
  return (
    <>
      <SEO
        path="/reset-password"
        title="Reset your password"
        description="Choose a new password for your Tivalune account."
        noIndex
      />
      {code && mode === 'resetPassword' ? <NewPassword code={code} /> : <RequestLink />}
    </>
  );
}

function HandOff({ to }: { to: string }) {
  // Runs as an effect because rendering must not navigate. With replace this page leaves the
  // history, so the Back button doesn't hand the link over a second time.
  useEffect(() => window.location.replace(to), [to]);
  return (
    <TaskPage title="Opening your link...">
      <p role="status" className="text-center">
        One moment.
      </p>
    </TaskPage>
  );
}

function RequestLink() {
  // The initializer runs once at mount: an address kept from an earlier request fills the field,
  // and later typing is not overwritten by it.
  const [email, setEmail] = useState(() => readResetCooldown()?.email ?? '');
  return (
    <TaskPage
      title="Reset your password"
      lead="Open the link from the email we sent you, or request a new one."
    >
      <ResetRequestForm
        email={email}
        onEmailChange={setEmail}
        back={
          <Link to="/login" className={LINK_CLASS}>
            Back to log in
          </Link>
        }
      />
    </TaskPage>
  );
}

/**
 * Also defines the possible statuses, as the state's type is taken from these keys. The heading is
 * the same for ready and saving, so it doesn't jump when the form is submitted.
 */
const headings = {
  checking: 'Checking your link',
  unreachable: "We couldn't check your link",
  ready: 'Choose a new password',
  saving: 'Choose a new password',
  done: 'Password changed',
  expired: 'This link has expired',
};

function NewPassword({ code }: { code: string }) {
  const [status, setStatus] = useState<keyof typeof headings>('checking');
  const [email, setEmail] = useState('');
  // Read once at mount and kept, so the message after the reset doesn't depend on what is still
  // stored by then.
  const [pending] = useState(readPendingFirstDate);
  const title = useRef<HTMLHeadingElement>(null);

  useEffect(() => {
    // The status is a dependency so that a retry, which sets it back to checking, runs the check
    // again. In other statuses the effect does nothing.
    if (status !== 'checking') return;
    let gone = false;
    // Only looks the code up and returns the address it belongs to. The code isn't used up by this
    // and still works for the actual reset in NewPasswordForm.
    verifyPasswordResetCode(auth, code).then(
      (found) => {
        if (gone) return;
        setEmail(found);
        setStatus('ready');
      },
      (error) => {
        if (gone) return;
        const isOffline = cloudError(error).code === 'network-request-failed';
        if (!isOffline && !isExpiredLink(error)) {
          reportError(error, { flow: 'password_reset', step: 'verify_code' });
        }
        // A failed connection says nothing about the link, so it leads to a retry. Other failures
        // end as expired, even unfamiliar ones, which are reported first.
        setStatus(isOffline ? 'unreachable' : 'expired');
      },
    );
    return () => {
      gone = true;
    };
  }, [code, status]);

  useEffect(() => {
    // The form has just been removed along with the element that had the focus. Moving it to the
    // heading gives keyboard and screen reader users a place to continue from.
    if (status === 'done') focusIfFree(title.current);
  }, [status]);

  return (
    <TaskPage
      title={headings[status]}
      titleRef={title}
      busy={status === 'checking' || status === 'saving'}
    >
      <div className="grid gap-5">
        {status === 'checking' && (
          <p role="status" className="text-center">
            One moment.
          </p>
        )}
        {status === 'unreachable' && <UnreachableLink onRetry={() => setStatus('checking')} />}
        {(status === 'ready' || status === 'saving') && (
          <NewPasswordForm
            code={code}
            email={email}
            busy={status === 'saving'}
            onStatus={setStatus}
          />
        )}
        {status === 'done' && (
          <>
            <p role="status" className="text-center">
              Log in with your new password{pending && ` to ${pendingFirstDateLabel(pending)}`}.
            </p>
            <LogInLink email={email} />
          </>
        )}
        {status === 'expired' && (
          <>
            <p className="text-center">Reset links work once and expire after 1 hour.</p>
            <Link to="/login?forgot=1" className={PRIMARY_BUTTON_CLASS}>
              Request a new one
            </Link>
          </>
        )}
      </div>
    </TaskPage>
  );
}
