/*
 * Takes a new password twice and redeems the code of a reset link with it. The checks are
 * recomputed on each render, but their messages stay hidden until the first submit. The parent
 * owns the progress: this form announces it through onStatus and gets busy back. An expired link
 * is left to the parent, while other failures are shown here so the user can try again.
 */
import { confirmPasswordReset } from 'firebase/auth';
import { type FormEvent, useRef, useState } from 'react';
import { Button } from '../../components/ui/Button.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { PasswordField } from '../../components/ui/PasswordField.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { authSentence } from '../../utils/account/authSentences.ts';
import { clearLockout } from '../../utils/account/login/loginLockout.ts';
import { PASSWORD_HINT, passwordProblem } from '../../utils/account/login/passwordRules.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';
import { cloudError } from '../../utils/cloud/cloudError.ts';
import { reportError } from '../../utils/cloud/reportError.ts';

/** The link is used or expired, or its account no longer exists. */
export const isExpiredLink = (error: unknown) =>
  [
    'expired-action-code',
    'invalid-action-code',
    'user-disabled',
    'user-not-found',
    'argument-error',
  ].includes(cloudError(error).code);

/**
 * Failures that can happen in normal use. They are shown to the user like the others, but only
 * codes outside this list also go to reportError.
 */
const expectedCodes = [
  'weak-password',
  'password-does-not-meet-requirements',
  'network-request-failed',
  'too-many-requests',
];

type Props = {
  code: string;
  email: string;
  busy: boolean;
  onStatus: (status: 'ready' | 'saving' | 'done' | 'expired') => void;
};

export function NewPasswordForm({ code, email, busy, onStatus }: Props) {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [tried, setTried] = useState(false);
  const [shown, setShown] = useState(false);
  const [error, setError] = useState('');
  const passwordField = useRef<HTMLInputElement>(null);
  const repeatedField = useRef<HTMLInputElement>(null);

  const problem = passwordProblem(password);
  // Stays empty while the first password has a problem of its own, so one field at a time shows an
  // error. A valid password with an empty second field already counts as a mismatch, which is why
  // the display also depends on tried.
  const mismatch = !problem && password !== repeated ? "The passwords don't match." : '';

  async function save(event: FormEvent) {
    event.preventDefault();
    // Set before the checks, so a refused submit reveals the messages. They then follow the
    // typing, as tried is not set back.
    setTried(true);
    setError('');
    // These two returns keep the code unspent: nothing is sent until both fields pass, and the
    // focus goes to the field to correct.
    if (problem) return passwordField.current?.focus();
    if (mismatch) return repeatedField.current?.focus();
    onStatus('saving');
    try {
      await confirmPasswordReset(auth, code, password);
      clearLockout(); // The lockout told the user to reset their password.
      // A reset ends existing sessions; without a reload the web app would only notice later.
      await auth.currentUser?.reload().catch(() => {});
      // A failed reload is swallowed above, so it can't present a password that has already been
      // changed as an error.
      onStatus('done');
    } catch (failure) {
      if (isExpiredLink(failure)) return onStatus('expired');
      // Shadows the code prop: within this block it is the code of the error, not the one from the
      // link.
      const { code } = cloudError(failure);
      if (!expectedCodes.includes(code)) {
        reportError(failure, { flow: 'password_reset', step: 'confirm' });
      }
      setError(authSentence('newPassword', code));
      // Enables the button again. The parent renders this form for saving as well as ready, so it
      // stayed mounted and the typed passwords are still there.
      onStatus('ready');
    }
  }

  return (
    <form noValidate className="grid gap-5" onSubmit={save}>
      {email && (
        <p className="wrap-anywhere">
          For <strong>{email}</strong>
        </p>
      )}
      {/* Tells password managers whose password this is. */}
      <input type="email" name="username" autoComplete="username" value={email} readOnly hidden />
      <Message tone="error">{error}</Message>
      <PasswordField
        ref={passwordField}
        id="new-password"
        label="New password"
        autoComplete="new-password"
        autoFocus
        required
        value={password}
        hint={PASSWORD_HINT}
        error={tried && problem}
        onChange={(event) => setPassword(event.target.value)}
        onShownChange={setShown}
      />
      <Field
        ref={repeatedField}
        id="confirm-password"
        label="Confirm new password"
        type={shown ? 'text' : 'password'}
        autoComplete="new-password"
        required
        value={repeated}
        error={tried && mismatch}
        onChange={(event) => setRepeated(event.target.value)}
      />
      <Button type="submit" className={`${PRIMARY_BUTTON_CLASS} min-h-13 text-lg`} disabled={busy}>
        {busy ? 'Saving...' : 'Save new password'}
      </Button>
    </form>
  );
}
