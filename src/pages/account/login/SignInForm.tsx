/*
 * Collects an email address and password, or a press of the Google button, and turns it into a
 * sign-in attempt. The field values belong to the parent, while errors, left fields and the busy
 * state are local and start afresh when the parent changes the `key`. A submit passes the offline
 * check, the field checks and the honeypot, in that order, before `run` calls `signInActions.ts`.
 * Google goes through `run` as well, so both ways share one error message and one busy state.
 */
import { type FormEvent, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { isEmail } from '#rules/textForms.ts';
import { GoogleButton, useGoogleReady } from '../../../components/account/GoogleButton.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { PasswordField } from '../../../components/ui/PasswordField.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useHoneypot } from '../../../hooks/useHoneypot.ts';
import {
  EXISTING_ACCOUNT_MESSAGE,
  INCOMPLETE_EMAIL_MESSAGE,
  OFFLINE_MESSAGE,
} from '../../../utils/account/authSentences.ts';
import type { SignInResult } from '../../../utils/account/login/emailSignIn.ts';
import { PASSWORD_HINT, passwordProblem } from '../../../utils/account/login/passwordRules.ts';
import { track } from '../../../utils/analytics/track.ts';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { PasswordStrength } from './PasswordStrength.tsx';
import { continueWithGoogle, submitLogin, submitSignup, type Visit } from './signInActions.ts';

/** The field values, kept when switching between forms. */
export type Typed = { email: string; password: string; name: string };

export type FieldName = 'email' | 'password';

type Props = {
  isLogin: boolean;
  typed: Typed;
  /**
   * Receives the whole set of values, not just the changed one.
   */
  onType: (typed: Typed) => void;
  /**
   * If omitted, the email field gets the focus only when there is no Google button above it.
   */
  focus?: FieldName;
  online: boolean;
  visit: Visit;
  /** Called when the honeypot catches a bot, which is shown a fake success. */
  decoyDestination: string;
  /**
   * The parent decides whether this opens the reset form here or in the browser.
   */
  onForgotten: () => void;
  onLoginInstead: () => void;
};

/**
 * Milliseconds for which a caught submit looks busy before it moves on.
 */
const decoyDelay = 1500;

/** Logs in or signs up, with Google or with an email address and a password. */
export function SignInForm(props: Props) {
  const { isLogin, typed, focus, online, visit } = props;
  const { password, name } = typed;
  // The normalized address is used for checking and sending. The field itself shows `typed.email`
  // as entered, so the text doesn't change under the cursor.
  const email = typed.email.trim().toLowerCase();

  // `field` is set by `refuse` alone. Errors from a sign-in attempt have none, so they mark
  // neither field as invalid.
  const [error, setError] = useState<{ text: string; field?: FieldName }>({ text: '' });
  // Fields whose problems may be shown. Duplicates do no harm: the list is read with `includes`,
  // and `type` removes every copy.
  const [left, setLeft] = useState<FieldName[]>([]);
  // Either value disables both buttons, but only the one in use shows its busy look.
  const [busy, setBusy] = useState<'email' | 'google'>();
  const [isSlow, setSlow] = useState(false);
  const google = useGoogleReady();
  const { honeypotProps, isHoneypotClean } = useHoneypot();
  const navigate = useNavigate();
  // The keys are the `FieldName` values, so `refuse` can look up the input by name.
  const fields = {
    email: useRef<HTMLInputElement>(null),
    password: useRef<HTMLInputElement>(null),
  };
  // Without Google, the email button takes the primary style.
  const showsGoogle = !isMacAppStoreBuild();

  const invalidEmail = isLogin ? 'Please enter a valid email address' : INCOMPLETE_EMAIL_MESSAGE;
  // An address left empty isn't flagged here; it is turned down on submit.
  const emailProblem = left.includes('email') && email && !isEmail(email) ? invalidEmail : '';
  // Log-in skips the rules for new passwords and, in `submit`, only asks that there is one.
  const newPasswordProblem = isLogin ? '' : passwordProblem(password);
  // The problem is worked out on each render but held back until the field has been left or
  // refused, so nobody is corrected halfway through a word.
  const shownPasswordProblem = left.includes('password') ? newPasswordProblem : '';

  // Typing clears the message and unmarks the changed field, so its complaint goes away during the
  // correction and can return on blur. `type({ email })` leaves a mark on the password alone.
  function type(change: Partial<Typed>) {
    props.onType({ ...typed, ...change });
    setError({ text: '' });
    setLeft((before) => before.filter((field) => !(field in change)));
  }

  const leave = (field: FieldName) => setLeft((before) => [...before, field]);

  /** Not when focus moves to a button: the error line would shift it in the middle of the click. */
  const checkLeft = (field: FieldName) => {
    // A field skipped here is still checked when the form is submitted.
    if (!document.querySelector('button:active, a:active')) leave(field);
  };

  // Marks the field as left, so that its own error can show, then puts the sentence in the message
  // and the focus in the input. Only sign-up refusals are tracked here.
  function refuse(field: FieldName, sentence: string, reason: string) {
    if (!isLogin) {
      track('signup_error', { ...visit.origin, method: 'email', reason, stage: 'form_check' });
    }
    leave(field);
    setError({ text: sentence, field });
    fields[field].current?.focus();
  }

  async function submit(event: FormEvent) {
    event.preventDefault();
    // A password manager can submit the form although its button is disabled.
    if (!navigator.onLine) return setError({ text: OFFLINE_MESSAGE });
    // The first problem found is the one reported, so an empty sign-up form is refused as
    // `missing_email` and its password isn't mentioned. An empty address on the log-in form gets
    // the general sentence for invalid ones.
    if (!isEmail(email)) {
      const missing = !isLogin && !email;
      const sentence = missing ? 'Enter your email address to sign up.' : invalidEmail;
      return refuse('email', sentence, missing ? 'missing_email' : 'invalid_email');
    }
    if (isLogin && !password) return refuse('password', 'Enter your password.', 'missing_password');
    // An empty password refused here is reported as missing; any other counts as breaking the
    // length rule.
    if (newPasswordProblem) {
      const reason = password ? 'password_min_length' : 'missing_password';
      return refuse('password', newPasswordProblem, reason);
    }
    // Comes after the field checks, so a caught submit first sees the ordinary errors. From here
    // on no sign-in request is made.
    if (!isHoneypotClean()) return playAlong();
    // Noted before the wait, because the focus may be elsewhere by the time the result arrives.
    const from = [document.activeElement];
    const result = await run('email', () =>
      isLogin
        ? submitLogin(email, password, visit)
        : submitSignup({ email, password, name }, visit, () => setSlow(true)),
    );
    setSlow(false);
    // On success the form is about to go, and a timeout is the fault of neither field, so the
    // focus is left where it is.
    if (result.success || result.code === 'client/timeout') return;
    // The result has no field name, so the sentence decides, with opposite defaults. At log-in the
    // password field is chosen unless the text has "no account" or "email address"; at sign-up the
    // email field is chosen unless it has "password" or "characters". Rewording those sentences
    // can therefore move the focus.
    const isAboutEmail = isLogin
      ? /no account|email address/i.test(result.error)
      : !/password|characters/i.test(result.error);
    focusIfFree(fields[isAboutEmail ? 'email' : 'password'].current, { from });
  }

  /** On success the screen unmounts as soon as the auth state updates. */
  async function run(kind: 'email' | 'google', action: () => Promise<SignInResult>) {
    setError({ text: '' });
    setBusy(kind);
    // The action must resolve even on failure, since a rejection would skip the reset below and
    // leave the buttons disabled. The functions in `signInActions.ts` turn exceptions into failed
    // results for this reason.
    const result = await action();
    // After a success `busy` stays set, so nothing can be pressed again before the screen closes.
    if (!result.success) {
      setError({ text: result.error });
      setBusy(undefined);
    }
    return result;
  }

  function submitGoogle() {
    // Asks the browser at the moment of the click, which can be ahead of the last rendered
    // `online`.
    if (navigator.onLine) return run('google', () => continueWithGoogle(!isLogin, visit));
    const retry = isLogin ? 'try logging in with Google' : 'press Continue with Google';
    setError({ text: `You appear to be offline. Reconnect to the internet and ${retry} again.` });
  }

  // Imitates a successful attempt: the form looks busy, then moves to the decoy destination. No
  // account is made or opened.
  function playAlong() {
    setBusy('email');
    track('signup_blocked', { source: visit.origin.source, reason: 'honeypot' });
    setTimeout(() => {
      // The ref is null once the form has unmounted, so somebody who leaves within the 1.5 seconds
      // isn't pulled away from the next page.
      if (fields.email.current) navigate(props.decoyDestination, { replace: true });
    }, decoyDelay);
  }

  const labels = isLogin ? ['Log in', 'Logging in...'] : ['Sign up', 'Creating account...'];
  const buttonLabel = labels[busy === 'email' ? 1 : 0];

  /** The message above already says so. */
  const unlessSaid = (problem: string) => (problem === error.text ? '' : problem);

  // A problem already given in the message is blanked by `unlessSaid`, but `aria-invalid` uses the
  // unfiltered value, so the field stays marked. The strength meter waits until the new password
  // has no problem left.
  return (
    <>
      {showsGoogle && (
        <>
          <GoogleButton
            google={google}
            busy={busy === 'google'}
            disabled={Boolean(busy) || !online}
            onClick={submitGoogle}
            note={!isLogin && 'No password to make, and no email to confirm.'}
            slowNote="The Google button is still loading. Check your connection, or use your email instead."
          />
          <p className="flex items-center gap-4 text-sm text-ink-soft before:h-px before:flex-1 before:bg-line after:h-px after:flex-1 after:bg-line">
            {isLogin ? 'Or log in with email' : 'Or sign up with email'}
          </p>
        </>
      )}
      <form className="grid gap-5" noValidate onSubmit={submit}>
        <Message tone="error" ref={bringIntoView}>
          {error.text && (
            <>
              {error.text}
              {error.text === EXISTING_ACCOUNT_MESSAGE && (
                <button type="button" className={LINK_CLASS} onClick={props.onLoginInstead}>
                  Log in with this email
                </button>
              )}
            </>
          )}
        </Message>
        <Message tone="warning">
          {isSlow &&
            'Still creating your account. This can take a minute on a slow connection. Wait here, with this page open.'}
        </Message>
        <Field
          ref={fields.email}
          id="email-address"
          label="Email address"
          name="email"
          type="email"
          autoComplete="email"
          placeholder="you@example.com"
          required
          autoFocus={focus === 'email' || (!focus && !showsGoogle)}
          value={typed.email}
          error={unlessSaid(emailProblem)}
          aria-invalid={emailProblem || error.field === 'email' ? true : undefined}
          onChange={(event) => type({ email: event.target.value })}
          onBlur={() => checkLeft('email')}
        />
        <div>
          <PasswordField
            ref={fields.password}
            id="password"
            label="Password"
            name="password"
            autoComplete={isLogin ? 'current-password' : 'new-password'}
            placeholder="Password"
            required
            autoFocus={focus === 'password'}
            aside={
              isLogin && (
                <button
                  type="button"
                  className={`${LINK_CLASS} text-sm`}
                  onClick={props.onForgotten}
                >
                  Forgot your password?
                </button>
              )
            }
            value={password}
            hint={!isLogin && PASSWORD_HINT}
            error={unlessSaid(shownPasswordProblem)}
            aria-invalid={shownPasswordProblem || error.field === 'password' ? true : undefined}
            onChange={(event) => type({ password: event.target.value })}
            onBlur={() => checkLeft('password')}
          />
          {!isLogin && password && !newPasswordProblem && <PasswordStrength password={password} />}
        </div>
        {!isLogin && (
          <>
            <Field
              id="name"
              label={
                <>
                  Your name <span className="font-normal text-ink-soft">(optional)</span>
                </>
              }
              name="name"
              autoComplete="name"
              hint="Used to sign the messages you send."
              value={name}
              onChange={(event) => type({ name: event.target.value })}
            />
            <div className="hidden">
              <label htmlFor="website">Website (Leave this empty)</label>
              <input id="website" name="website" type="text" {...honeypotProps} />
            </div>
          </>
        )}
        <div className="grid gap-2">
          <Button
            type="submit"
            className={`${showsGoogle ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS} min-h-13 text-lg`}
            disabled={Boolean(busy) || !online}
          >
            {buttonLabel}
          </Button>
          {!isLogin && (
            <p className="text-center text-sm text-balance text-ink-soft">
              Next, we email you a link to verify your address.
            </p>
          )}
        </div>
      </form>
    </>
  );
}
