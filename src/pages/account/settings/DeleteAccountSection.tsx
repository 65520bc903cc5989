/*
 * Lets users delete their account through a dialog that asks for an explicit confirmation and,
 * when the sign-in is too old, for fresh proof of identity. Opening the dialog starts a check of
 * the sign-in's age, and the form appears once that is known. A submit goes through the local
 * checks, then the identity proof or a second age check, then the deletion itself. Failures unlock
 * the form again, while success leaves it locked.
 */
import type { User } from 'firebase/auth';
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { useGoogleReady } from '../../../components/account/GoogleButton.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Checkbox } from '../../../components/ui/Checkbox.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { Modal } from '../../../components/ui/Modal.tsx';
import { DANGER_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  confirmPassword,
  confirmWithGoogle,
  deleteAccount,
  secondsSinceSignIn,
} from '../../../utils/account/accountChanges.ts';
import { REAUTH_AFTER_SECONDS, signInProviders } from '../../../utils/account/accountDeletion.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { Section } from './Section.tsx';
import { useQueryRequest } from './useQueryRequest.ts';

const warning =
  'This permanently deletes your account, your saved dates and their reminders. It cannot be undone. A few records are retained; the Privacy Policy lists them.';

const reauthHelp = {
  password: 'For your security, enter your password to delete your account.',
  google: 'For your security, confirm with Google to delete your account.',
  none: 'For your security, log out and log back in, then delete your account.',
};

export function DeleteAccountSection({ user }: { user: User }) {
  const [open, setOpen] = useState(false);
  // The query request opens the dialog and nothing more, so the checkbox and any identity check
  // still apply. The dialog is mounted only while open, so each opening starts with an empty
  // password and an unticked box.
  useQueryRequest('delete', '1', () => setOpen(true));
  return (
    <Section title="Delete account">
      <p>{warning}</p>
      <button
        type="button"
        className={`${DANGER_BUTTON_CLASS} justify-self-start`}
        onClick={() => setOpen(true)}
      >
        Delete account
      </button>
      {open && <DeleteDialog user={user} onClose={() => setOpen(false)} />}
    </Section>
  );
}

/**
 * The submit buttons sit in the dialog's footer, outside the form element, and are tied to it by
 * this id.
 */
const formId = 'delete-account-form';

/**
 * The comparison is strict: a sign-in exactly at the limit still counts as recent.
 */
const isSignInOld = async () => (await secondsSinceSignIn()) > REAUTH_AFTER_SECONDS;

function DeleteDialog({ user, onClose }: { user: User; onClose: () => void }) {
  // Undefined while the age of the sign-in is being checked.
  const [needsReauth, setNeedsReauth] = useState<boolean>();
  const [understood, setUnderstood] = useState(false);
  const [password, setPassword] = useState('');
  const [deleting, setDeleting] = useState(false);
  const [error, setError] = useState('');
  const passwordField = useRef<HTMLInputElement>(null);
  const checkbox = useRef<HTMLInputElement>(null);

  const providers = signInProviders(user, { googleAvailable: !isMacAppStoreBuild() });
  // Password wins when the account has both. Google is not offered in the Mac App Store build, so
  // an account with Google alone gets `none` there.
  const available = providers.password ? 'password' : providers.google ? 'google' : 'none';
  // Undefined while the check runs and also when the sign-in is recent enough. In both cases no
  // proof is asked for.
  const method = needsReauth ? available : undefined;
  const checking = needsReauth === undefined;

  // `void` keeps the promise from being returned, since React expects an effect to return a
  // cleanup function or nothing.
  useEffect(() => void isSignInOld().then(setNeedsReauth), []);
  useEffect(() => {
    // Runs when the check ends and again after each failed attempt, because `deleting` turns
    // false. If an attempt finds that a password is needed, the focus lands in the new field once
    // the form unlocks. Before the check ends there is no form to focus.
    if (!checking && !deleting) (method === 'password' ? passwordField : checkbox).current?.focus();
  }, [checking, deleting, method]);

  /** Returns whether the account is gone. */
  async function confirmAndDelete() {
    if (method) {
      const proof = await (method === 'password' ? confirmPassword(password) : confirmWithGoogle());
      // `void` makes the function return undefined, which `submit` reads as "not deleted" and
      // unlocks the dialog.
      if (!proof.success) return void setError(proof.error);
    } else if (await isSignInOld()) return void setNeedsReauth(true);

    const result = await deleteAccount(user);
    if (result.success) return true;
    // A refusal for an old sign-in is not shown as an error. The form asks for proof instead, and
    // the password is emptied so that it has to be typed again.
    if (result.reason !== 'recent-login') return void setError(result.error);
    setNeedsReauth(true);
    setPassword('');
  }

  async function submit(event: FormEvent) {
    event.preventDefault();
    // The handler repeats these checks itself and does not depend on the button being disabled.
    if (deleting || !understood) return;
    if (method === 'password' && !password) {
      setError('Enter your password.');
      return passwordField.current?.focus();
    }
    setError('');
    setDeleting(true);
    // After a deletion the dialog stays locked until the sign-out leaves this screen.
    if (!(await confirmAndDelete())) setDeleting(false);
  }

  // `none` has to stay blocked here: `confirmAndDelete` treats every method other than `password`
  // as Google.
  const blocked = deleting || !understood || method === 'none';
  const buttons = (
    <>
      <Button className={SECONDARY_BUTTON_CLASS} disabled={deleting} onClick={onClose}>
        Keep my account
      </Button>
      {method === 'google' && !deleting ? (
        <GoogleSubmit disabled={blocked} />
      ) : (
        <Button type="submit" form={formId} className={DANGER_BUTTON_CLASS} disabled={blocked}>
          {deleting ? 'Deleting...' : 'Delete account'}
        </Button>
      )}
    </>
  );
  return (
    <Modal
      open
      onClose={onClose}
      locked={deleting}
      footer={!checking && buttons}
      title="Delete your account?"
      description={checking ? <span role="status">Checking your account...</span> : warning}
    >
      {!checking && (
        <form id={formId} className="grid gap-4" onSubmit={submit}>
          <Checkbox
            ref={checkbox}
            label="I understand this permanently deletes my Tivalune account and data, apart from the records that are kept."
            checked={understood}
            onChange={(now) => !deleting && setUnderstood(now)}
          />
          {method && <p id="delete-account-confirm-help">{reauthHelp[method]}</p>}
          {method === 'password' && (
            <Field
              ref={passwordField}
              id="delete-account-password"
              label="Password"
              type="password"
              autoComplete="current-password"
              aria-describedby="delete-account-confirm-help"
              value={password}
              readOnly={deleting}
              onChange={({ target }) => setPassword(target.value)}
            />
          )}
          <Message tone="error">{error}</Message>
        </form>
      )}
    </Modal>
  );
}

/** Its own component, so that Google's pop-up is only prepared for users who need it. */
function GoogleSubmit({ disabled }: { disabled: boolean }) {
  // The button stays disabled until Google is ready. The dialog swaps it for the plain button
  // while deleting, so this component unmounts during an attempt.
  const { ready } = useGoogleReady();
  return (
    <Button
      type="submit"
      form={formId}
      className={DANGER_BUTTON_CLASS}
      disabled={disabled || !ready}
    >
      {ready ? 'Confirm with Google and delete' : 'Preparing Google...'}
    </Button>
  );
}
