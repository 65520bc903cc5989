/*
 * Supplies two independent notes for the sign-up form: short answers about what signing up leads
 * to, and the captcha notice. The answers depend on the build and on whether a date is waiting to
 * be saved. The notice also changes the document body for as long as it is mounted.
 */
import { useEffect } from 'react';
import { SiteLink } from '../../../components/site/SiteLink.tsx';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';

/** What people want to know before they sign up. */
export function SignupAnswers({ savesDate }: { savesDate: boolean }) {
  // This build promises Mac notifications instead of emails, and `savesDate` has no effect on it.
  if (isMacAppStoreBuild()) {
    const items = ['A Mac notification the day before and on the day', 'Free message templates'];
    return (
      <ul className="grid gap-1.5 text-sm">
        {items.map((item) => (
          <li key={item}>
            <span aria-hidden="true">✓ </span>
            {item}
          </li>
        ))}
      </ul>
    );
  }
  const next = savesDate
    ? 'We save it as soon as you sign up. The day before, we email you with a message ready.'
    : 'You add a birthday or anniversary. The day before, we email you with a message ready.';
  // The question doubles as the React key, so no two may be the same.
  const answers = [
    ['What happens next?', next],
    ['Do you message them?', 'Only if you click Send. Saving a date never contacts anyone.'],
  ];
  return (
    <dl data-signup-answers="" className="grid gap-2 text-sm">
      {answers.map(([question, answer]) => (
        <div key={question}>
          <dt className="inline font-semibold">{question} </dt>
          <dd className="inline text-ink-soft">{answer}</dd>
        </div>
      ))}
    </dl>
  );
}

const captchaPages = 'https://policies.google.com';

/** Replaces the captcha's own badge, which is hidden meanwhile. */
export function CaptchaNotice() {
  // The badge sits outside this component's markup, so a class on the body controls it. The empty
  // dependency list ties the class to mounting and unmounting. Two notices at once would share it,
  // and the first to go would remove it for both.
  useEffect(() => {
    document.body.classList.add('recaptcha-badge-hidden');
    return () => document.body.classList.remove('recaptcha-badge-hidden');
  }, []);
  // `path` needs its leading slash, because it is appended to the host as it is.
  const link = (path: string, label: string) => (
    <SiteLink to={captchaPages + path} className="underline">
      {label}
    </SiteLink>
  );
  return (
    <p className="text-xs">
      This site is protected by reCAPTCHA and the Google {link('/privacy', 'Privacy Policy')} and{' '}
      {link('/terms', 'Terms of Service')} apply.
    </p>
  );
}
