/*
 * Shows a short form that takes an optional e-mail address and moves on to the sign-up page.
 * Submitting sends two analytics events and then navigates within the app; no account is created
 * here. Visitors with a saved session see a dashboard link in place of the form.
 */
import { type FormEvent, useId, useState } from 'react';
import { Link, useNavigate } from 'react-router';
import { track } from '../../utils/analytics/track.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { SkyBox } from '../public/SkyBox.tsx';
import { FIELD_CLASS, PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';
import { signupLink } from './SessionLink.tsx';

type Props = { heading?: string; subtext?: string; buttonText?: string; source?: string };

/** Passes an e-mail address to the sign-up form; signed-in users get a dashboard link instead. */
export function InlineSignupForm({
  heading = 'Get free birthday reminders',
  subtext = 'Save the dates that matter and get an email the day before, with your message ready.',
  buttonText = 'Sign up free',
  source = 'inline_signup_form',
}: Props) {
  const id = useId();
  const navigate = useNavigate();
  const [typed, setTyped] = useState('');

  // The hooks above run before this return, so their order holds when the session state changes
  // between renders.
  if (useSavedSession()) {
    return (
      <SkyBox
        heading="Your dates are on your dashboard"
        text="See what is coming up, with your messages ready."
      >
        <Link to="/home" className={`mt-5 ${PRIMARY_BUTTON_CLASS}`}>
          Go to your dashboard
        </Link>
      </SkyBox>
    );
  }

  function signUp(event: FormEvent) {
    event.preventDefault();
    const email = typed.trim();
    // Analytics learns only whether an address was given, not the address. The field is not
    // required, so an empty one submits too and gives false here.
    const fields = { source, hasPrefilledEmail: Boolean(email) };
    track('signup_intent', { ...fields, heading, buttonText });
    track('signup_submit_attempted', { ...fields, destination: signupLink() });
    // The address travels in the router state and so stays out of the URL. An empty field passes
    // no state at all.
    navigate(signupLink(source), { state: email ? { email } : undefined });
  }

  return (
    <SkyBox heading={heading} text={subtext}>
      <form onSubmit={signUp} className="mt-5 flex flex-wrap gap-3">
        <label htmlFor={id} className="sr-only">
          Email address
        </label>
        <input
          id={id}
          type="email"
          autoComplete="email"
          placeholder="you@example.com"
          value={typed}
          onChange={(event) => setTyped(event.target.value)}
          className={`${FIELD_CLASS} max-w-sm min-w-0 flex-1 basis-60`}
        />
        <button type="submit" className={`${PRIMARY_BUTTON_CLASS} min-h-12`}>
          {buttonText}
        </button>
      </form>
    </SkyBox>
  );
}
