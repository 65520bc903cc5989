/*
 * Draws the log-in, sign-up or password-reset form that the query asks for, with its fields and
 * submit button disabled. For the first four seconds only screen readers get the status text.
 * After that `slow` makes the text visible and puts a working reload button in place of the submit
 * button.
 */
import { useState } from 'react';
import { useSearchParams } from 'react-router';
import { TaskPage } from '../../components/site/TaskPage.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useElapsed } from '../../hooks/useElapsed.ts';
import { loginFormOf, loginHeadings, loginLeads } from '../../utils/account/login/loginForms.ts';
import { isMacAppStoreBuild, loginSubtitle } from '../../utils/browser/environment.ts';

const submitLabels = { login: 'Log in', signup: 'Sign up', reset: 'Send reset email' };

/** A skeleton of the log-in screen, shown while its code loads. */
export function LoginSkeleton() {
  const [query] = useSearchParams();
  // Passing the function itself makes React keep its first result, so the subtitle can't change
  // when `slow` triggers another render.
  const [subtitle] = useState(loginSubtitle);
  const slow = useElapsed(4000);
  const form = loginFormOf(query);
  // The extra button is dropped once `slow` is set, which leaves the reload button as the only
  // primary one.
  const preparesGoogle = form === 'signup' && !slow && !isMacAppStoreBuild();
  // While the extra button is shown, the submit button takes this style, so that two primary
  // buttons never stand together.
  const secondary = `${SECONDARY_BUTTON_CLASS} min-h-13 text-lg`;

  return (
    <TaskPage ownMain busy title={loginHeadings[form]} lead={loginLeads[form] ?? subtitle}>
      <div className="grid gap-5">
        <p role="status" className={slow ? 'text-center' : 'sr-only'}>
          {slow ? 'Secure login is taking longer than expected.' : 'Preparing secure login…'}
        </p>
        {preparesGoogle && (
          <div>
            <button type="button" disabled className={`${LARGE_PRIMARY_BUTTON_CLASS} w-full`}>
              Preparing…
            </button>
            <p className="mt-2 text-center text-sm text-ink-soft">
              No password to make, and no email to confirm.
            </p>
          </div>
        )}
        <Field id="login-shell-email" label="Email address" type="email" disabled />
        {form !== 'reset' && (
          <Field id="login-shell-password" label="Password" type="password" disabled />
        )}
        {slow ? (
          <button
            type="button"
            className={LARGE_PRIMARY_BUTTON_CLASS}
            onClick={() => window.location.reload()}
          >
            Reload the login page
          </button>
        ) : (
          <button
            type="button"
            disabled
            className={preparesGoogle ? secondary : LARGE_PRIMARY_BUTTON_CLASS}
          >
            {submitLabels[form]}
          </button>
        )}
      </div>
    </TaskPage>
  );
}
