/*
 * Shows a banner to a user whose email address still needs verifying, and lets them resend the
 * link, check again or, with a Gmail address outside the Mac App Store build, confirm through
 * Google. These actions share one error text, while the notice from a throttled resend is kept
 * apart and gives way to an error. A successful check or Google sign-in does not hide anything
 * itself: the banner goes once needsEmailVerification no longer holds for the current user. Its
 * removal then triggers the jump to the returnTo path from the URL.
 */
import type { User } from 'firebase/auth';
import { Check, MailCheck, RefreshCw } from 'lucide-react';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { nextTryText } from '#rules/nextTry.ts';
import { GoogleButton, useGoogleReady } from '../../components/account/GoogleButton.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import { useAction } from '../../hooks/useAction.ts';
import { useVerificationWatch } from '../../hooks/useVerificationWatch.ts';
import { confirmWithGoogle } from '../../utils/account/accountChanges.ts';
import { sanitizeReturnPath } from '../../utils/account/login/returnPath.ts';
import { refreshCurrentUser } from '../../utils/account/session.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import { firstMailOutcome, resendVerification } from '../../utils/account/verificationMail.ts';
import { track } from '../../utils/analytics/track.ts';
import { isMacAppStoreBuild } from '../../utils/browser/environment.ts';
import { focusIfFree, takeFocus } from '../../utils/browser/focusIfFree.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';

type Props = {
  /** The compact variant, shown below other tasks. */
  compact?: boolean;
  /** The title's tag, for when the banner is the whole page. */
  titleAs?: 'p' | 'h1';
};

/** Asks the user to verify the e-mail address that reminders go to. */
export function VerifyEmailBanner(props: Props) {
  const { currentUser } = useAuth();
  if (!needsEmailVerification(currentUser)) return null;
  // The uid as key gives another account a fresh Banner, so a sent mark, notice or error does not
  // carry over from the user before.
  return <Banner key={currentUser.uid} {...props} user={currentUser} />;
}

function Banner({ compact = false, titleAs: Title = 'p', user }: Props & { user: User }) {
  const id = useId();
  // Set to true after a successful resend and not set back, so the confirmation replaces the
  // resend button for as long as this Banner lives.
  const [sent, setSent] = useState(false);
  // Displayed only while error is empty. A new check clears just the error, so an earlier notice
  // can show again; a new resend clears both.
  const [notice, setNotice] = useState('');
  const [error, setError] = useState('');
  // Makes the text say that a link still has to be sent. A successful resend or a throttle notice
  // overrides it, since both mean that a link has gone out.
  const [isUnsent, setUnsent] = useState(false);
  const email = user.email ?? '';
  useEffect(() => {
    // Guards against an answer that comes after the banner is gone or the uid has changed; the
    // cleanup below sets it.
    let gone = false;
    firstMailOutcome(user.uid).then((outcome) => {
      if (gone) return;
      setUnsent(outcome.isUnsent);
      if (outcome.warning) setError(outcome.warning);
    });
    return () => {
      gone = true;
    };
  }, [user.uid]);
  useVerificationWatch(true);
  // Has to be called here rather than in VerifyEmailBanner, because it acts when the component
  // holding it unmounts, and Banner is the one that goes away after verification.
  useReturn(user);

  const { busy: sending, run: resend } = useAction(async () => {
    setError('');
    setNotice('');
    const result = await resendVerification();
    if ('success' in result) setSent(true);
    else if (!result.throttled) setError(result.error || 'Failed to send. Try again in a minute.');
    else {
      // A missing or zero wait becomes 90 seconds, and again is then worked out for 90,000 ms from
      // now. The daily limit shows that time, the short limit the number of seconds.
      const seconds = result.retryAfterSeconds || 90;
      const again = nextTryText(Date.now() + seconds * 1000);
      setNotice(
        result.dailyLimit
          ? `We already sent several links today. Check spam too, or try again ${again}.`
          : `We sent a link less than 2 minutes ago. Check spam too. You can resend in about ${seconds} seconds.`,
      );
    }
  });

  const { busy: checking, run: check } = useAction(async () => {
    // Noted before the request, so that focusIfFree gets the element that had the focus when the
    // check began, not whatever has it after the wait.
    const from = [document.activeElement];
    setError('');
    try {
      const checked = await refreshCurrentUser();
      if (checked?.emailVerified) {
        // The banner is gone, or about to go.
        focusIfFree(document.getElementById(MAIN_CONTENT_ID), { from, preventScroll: true });
        return;
      }
      setError('Not verified yet. Click the link in the email first, then check again.');
    } catch {
      setError('Could not check verification right now. Try again in a moment.');
    }
  });

  const support = (
    <a href={supportLink(email)} className="font-semibold underline underline-offset-4">
      Contact support
    </a>
  );
  return (
    <section
      role="status"
      aria-labelledby={`${id}-title`}
      aria-describedby={`${id}-text ${id}-problem`}
      className={`rounded-card bg-moon-pale [--soft:var(--color-white)] ${compact ? 'p-5 sm:p-6' : 'p-6 sm:p-9'}`}
    >
      <Title
        id={`${id}-title`}
        className={`font-letter ${compact ? 'text-xl' : Title === 'h1' ? 'text-3xl' : 'text-2xl'}`}
      >
        {compact ? 'Next: verify your email' : 'Verify your email to receive reminders'}
      </Title>
      <p id={`${id}-text`} className="mt-2">
        {isUnsent && !sent && !notice ? 'We still need to send a link to' : 'We sent a link to'}{' '}
        <strong className="wrap-anywhere">{email}</strong>. Reminders start once you click it
        {compact ? '.' : ', and this page updates by itself.'}
      </p>
      <p className="mt-2 text-sm">
        Not your address? Log out, sign up with the right one, and add your dates again.
      </p>
      <div id={`${id}-problem`} className="mt-4 empty:hidden">
        {error ? <Message tone="error">{error}</Message> : notice}
      </div>
      <div className="mt-5 flex flex-wrap items-center gap-3">
        {sent ? (
          <span
            ref={takeFocus}
            tabIndex={-1}
            className="inline-flex min-h-11 items-center gap-2 pr-2 font-semibold"
          >
            <Check className="size-5" strokeWidth={1.75} aria-hidden />
            Sent. Check your inbox.
          </span>
        ) : (
          <Button
            disabled={sending}
            className={compact ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS}
            onClick={resend}
          >
            {sending ? 'Sending...' : 'Resend link'}
          </Button>
        )}
        <Button disabled={checking} className={SECONDARY_BUTTON_CLASS} onClick={check}>
          <RefreshCw
            className={`size-5 ${checking ? 'animate-spin' : ''}`}
            strokeWidth={1.75}
            aria-hidden
          />
          {checking ? 'Checking...' : 'I verified, check again'}
        </Button>
      </div>
      {/@(gmail|googlemail)\.com$/i.test(email) && !isMacAppStoreBuild() && (
        <GoogleOffer email={email} onError={setError} />
      )}
      {compact ? (
        sent && <p className="mt-4 text-sm">Still nothing after a few minutes? {support}.</p>
      ) : (
        <div className="mt-7 border-t border-ink/15 pt-5 text-sm">
          <ul className="grid gap-1.5">
            {tips.map((tip) => (
              <li key={tip} className="flex gap-2.5">
                <MailCheck className="mt-0.5 size-4 shrink-0" strokeWidth={1.75} aria-hidden />
                {tip}
              </li>
            ))}
          </ul>
          <p className="mt-4">No email after resending? {support}.</p>
        </div>
      )}
    </section>
  );
}

/**
 * Listed only in the full layout. Each text is also its React key, so two tips must not be the
 * same.
 */
const tips = [
  'Look for “Verify your Tivalune email” from Tivalune.',
  'Not in your inbox? Check spam, then resend.',
  'Reminders turn on as soon as you verify.',
];

/**
 * Both parts are encoded, so that characters such as a plus sign or an ampersand in the address
 * cannot change the mail body or cut it short.
 */
const supportLink = (email: string) =>
  `mailto:${settings.supportEmail}?subject=${encodeURIComponent('Tivalune verification help')}&body=${encodeURIComponent(`I need help verifying ${email}.`)}`;

/** After verification, hides the banner and navigates to the path given in the URL. */
function useReturn(user: User) {
  const navigate = useNavigate();
  const target = sanitizeReturnPath(new URLSearchParams(useLocation().search).get('returnTo'));
  // An effect event, so the cleanup reads the latest user and target though the effect has no
  // dependencies. Firebase updates a User object in place on reload, so emailVerified can be true
  // here without another render of Banner.
  const goOn = useEffectEvent(() => {
    // Leaving the page unverified also unmounts the banner; the emailVerified test keeps that from
    // navigating.
    if (user.emailVerified && target) navigate(target);
  });
  useEffect(() => () => goOn(), []);
}

/** Gmail users can verify their e-mail address by signing in with Google. */
function GoogleOffer({ email, onError }: { email: string; onError: (error: string) => void }) {
  const google = useGoogleReady();
  const { busy, run: signIn } = useAction(async () => {
    onError('');
    track('signup_verify_google_clicked', { method: 'google', source: 'verify_banner' });
    const result = await confirmWithGoogle('Your email is not verified yet.');
    // The sign-in has succeeded by then, so a failed refresh is swallowed rather than shown as a
    // failed confirmation.
    if (result.success) await refreshCurrentUser().catch(() => {});
    else onError(result.error);
  });

  return (
    <div className="mt-5 grid max-w-md gap-4">
      <p className="text-sm">
        Check your Gmail inbox for the email from Tivalune (look in Promotions and Spam too). Or
        skip the link: continue with Google using {email}.
      </p>
      <GoogleButton
        quiet
        google={google}
        busy={busy}
        onClick={signIn}
        slowNote="Google is taking long to answer."
      />
    </div>
  );
}
