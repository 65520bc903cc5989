/*
 * Presents log-in, sign-up and password reset in one component and switches between them in its
 * own state. The URL picks the first form; of the later switches, those to and from the reset form
 * are written back to it. The typed values live here, above the forms, so they survive when
 * `SignInForm` is remounted by its `key`. `SignInForm` does the signing in, and `LoginGate` then
 * takes this screen away. What the visitor came for is read through `loginTargets.ts` and feeds
 * the messages, the analytics and the destinations.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { isEmail } from '#rules/textForms.ts';
import { isRecord } from '#rules/untrusted.ts';
import { SEO } from '../../../components/head/SEO.tsx';
import { TaskPage } from '../../../components/site/TaskPage.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { useOnline } from '../../../hooks/useOnline.ts';
import {
  type LoginForm,
  loginFormOf,
  loginHeadings,
  loginHeads,
  loginLeads,
} from '../../../utils/account/login/loginForms.ts';
import { readResetCooldown } from '../../../utils/account/login/resetCooldown.ts';
import { rememberReturnPath } from '../../../utils/account/login/returnPath.ts';
import { rememberReferral } from '../../../utils/account/referral.ts';
import { track } from '../../../utils/analytics/track.ts';
import { isDesktopApp, loginSubtitle } from '../../../utils/browser/environment.ts';
import { ResetRequestForm } from '../ResetRequestForm.tsx';
import { loginContextLine, readLoginTargets, savePhrase, signupIntent } from './loginTargets.ts';
import { type FieldName, SignInForm, type Typed } from './SignInForm.tsx';
import { CaptchaNotice, SignupAnswers } from './SignupNotes.tsx';

/**
 * Without a site key there is no captcha to mention, so the notice is left out.
 */
const hasCaptcha = Boolean(settings.apiKeys.recaptchaAnalyticsSiteKey);

/** The e-mail address from the link or previous screen, else the last one sent a reset link. */
function knownEmail(
  query: URLSearchParams,
  state: Record<string, unknown>,
  mode: LoginForm,
): string {
  // The query comes before the router state, and `??` moves on only if the parameter is absent:
  // `?email=` counts as a given, empty address. `String` is needed because the state can hold a
  // value of another type, on which `trim` would throw.
  const known = String(query.get('email') ?? state.email ?? '')
    .trim()
    .toLowerCase();
  if (isEmail(known)) return known;
  // Only the reset form falls back on the stored address; log-in and sign-up start empty.
  return mode === 'reset' ? (readResetCooldown()?.email ?? '') : '';
}

/** One screen for log-in, sign-up and password reset. */
export function LoginPage() {
  const location = useLocation();
  const navigate = useNavigate();
  const online = useOnline();
  const title = useRef<HTMLHeadingElement>(null);
  const query = new URLSearchParams(location.search);
  // Router state has no fixed shape. Anything that isn't a record becomes `{}`, so reading
  // `state.email` or `state.reason` can't throw.
  const state = isRecord(location.state) ? location.state : {};

  // Read from the URL once, at mount. A later URL change doesn't alter the mode by itself, which
  // is why `showReset` has to update both.
  const [mode, setMode] = useState<LoginForm>(() => loginFormOf(query));
  // Undefined leaves the choice to `SignInForm`, which then focuses the email field only where it
  // has no Google button.
  const [focus, setFocus] = useState<FieldName | undefined>(mode === 'login' ? 'email' : undefined);
  const [typed, setTyped] = useState<Typed>(() => ({
    email: knownEmail(query, state, mode),
    password: '',
    name: '',
  }));
  // Set by `openWebReset` and cleared by each change of form. While it is set, the session and
  // context messages stay away.
  const [notice, setNotice] = useState('');
  // Kept from the first render, so the lead can't change while somebody types.
  const [subtitle] = useState(loginSubtitle);

  const targets = readLoginTargets(location);
  const intent = signupIntent(targets);
  const source = query.get('utm_source');
  const origin = { template: query.get('template'), tone: query.get('tone') };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, on mount
  useEffect(() => {
    // Reports the form that the visitor landed on. A later switch to sign-up is reported by
    // `signUpInstead`, with another source.
    track('login_viewed', { form: mode, intent });
    if (mode === 'signup') {
      track('signup_form_viewed', { ...origin, source: source || 'login_signup_tab' });
    }
    rememberReferral(query.get('ref') ?? '');
    // Stores the target of this visit, not `targets.named`, which may itself be the remembered
    // one.
    rememberReturnPath(targets.given);
  }, []);

  const setEmail = (email: string) => setTyped({ ...typed, email });

  // Leaving out `focused` resets the focus wish, so one from an earlier switch doesn't linger.
  function change(next: LoginForm, focused?: FieldName) {
    setMode(next);
    setFocus(focused);
    setNotice('');
  }

  /** Keeps the URL in sync, so that a reload shows the same form. */
  function showReset(shown: boolean) {
    // Works on a copy and touches only `forgot`, so other parameters stay: `?returnTo=%2Fevents`
    // becomes `?returnTo=%2Fevents&forgot=1`.
    const search = new URLSearchParams(location.search);
    if (shown) search.set('forgot', '1');
    else search.delete('forgot');
    const { pathname, hash } = location;
    // Replacing the entry keeps form switches out of the browser history. The state must be passed
    // again, or the navigation would drop `state.from` and with it the way back. `LoginGate`
    // leaves `forgot` out of its key, so this component stays mounted and keeps the typed values.
    navigate({ pathname, search: `${search}`, hash }, { replace: true, state: location.state });
    // Fills in the stored address only when the field is empty, so it never overwrites what was
    // typed.
    if (shown && !typed.email) setEmail(readResetCooldown()?.email ?? '');
    change(shown ? 'reset' : 'login', 'email');
  }

  function signUpInstead() {
    track('signup_form_viewed', { ...origin, source: 'login_toggle' });
    change('signup');
    // The button just pressed disappears with the log-in form, so focus moves to the heading
    // instead of being lost.
    title.current?.focus();
  }

  /** The Mac app leaves this to the website. */
  function openWebReset() {
    window.open(`${settings.siteOrigin}/login?forgot=1`, '_blank');
    // `siteOrigin` has to be an absolute URL, because this constructor throws on anything else.
    const { host } = new URL(settings.siteOrigin);
    setNotice(
      `We opened ${host} in your browser. Reset your password there, then come back and log in.`,
    );
  }

  const isLogin = mode === 'login';
  const verified = isLogin && state.reason === 'email-verified';
  // A notice is newer than the reason for arriving, so it replaces the session message.
  const expired = isLogin && state.reason === 'session-expired' && !notice;
  // The context line gives way to the other reasons for being here: it is empty if a notice, the
  // verified message or the session message shows. The offline warning doesn't suppress it.
  const context =
    mode !== 'reset' && !isDesktopApp() && !notice && !verified && !expired
      ? loginContextLine(targets, isLogin)
      : '';

  return (
    <TaskPage
      ownMain
      titleRef={title}
      title={loginHeadings[mode]}
      lead={loginLeads[mode] ?? subtitle}
      footer={mode === 'signup' && hasCaptcha && !isDesktopApp() && <CaptchaNotice />}
    >
      <SEO path="/login" noIndex {...loginHeads[mode]} />
      <div className="grid grid-cols-1 gap-5">
        {mode === 'signup' && <SignupAnswers savesDate={Boolean(savePhrase(targets))} />}
        {isLogin && (
          <Toggle question="Don't have an account?" onClick={signUpInstead}>
            Sign up free
          </Toggle>
        )}
        <Message tone="warning">
          {!online && 'You are offline. Auth actions are paused until connection is restored.'}
        </Message>
        <Message tone="success">
          {notice || (verified && 'Your email is verified. Log in to continue.')}
        </Message>
        <Message tone="warning">
          {expired &&
            'Your session ended, so you were logged out. Log in again and you will go back to where you were.'}
        </Message>
        <Message tone="note">{context}</Message>
        {mode === 'reset' ? (
          <ResetRequestForm
            email={typed.email}
            onEmailChange={setEmail}
            autoFocus
            offline={!online}
            onSubmit={isDesktopApp() ? openWebReset : undefined}
            onSent={() => track('password_reset_requested', { intent })}
            back={
              <button type="button" className={LINK_CLASS} onClick={() => showReset(false)}>
                Back to log in
              </button>
            }
          />
        ) : (
          <SignInForm
            key={mode}
            isLogin={isLogin}
            typed={typed}
            onType={setTyped}
            focus={focus}
            online={online}
            visit={{
              intent,
              origin: { source: source || 'login_form', ...origin },
              newUserDestination: targets.destination(true),
            }}
            decoyDestination={targets.destination(false)}
            onForgotten={() => (isDesktopApp() ? openWebReset() : showReset(true))}
            onLoginInstead={() => change('login', 'password')}
          />
        )}
        {mode === 'signup' && (
          <Toggle question="Already have an account?" onClick={() => change('login', 'email')}>
            Log in
          </Toggle>
        )}
      </div>
    </TaskPage>
  );
}

type ToggleProps = { question: string; onClick: () => void; children: ReactNode };

function Toggle({ question, onClick, children }: ToggleProps) {
  return (
    <p className="text-center">
      {question}{' '}
      <button type="button" className={LINK_CLASS} onClick={onClick}>
        {children}
      </button>
    </p>
  );
}
