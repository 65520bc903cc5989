/*
 * Holds the contact form's values and takes a submission through its steps: the attempt limit, the
 * field checks, the honeypot, then the call to the cloud. The state goes from editing to sending
 * and then to sent, or back to editing with an error. The attempt limiter belongs to the module
 * and not to the hook, so a form that is closed and opened again goes on with the same one.
 */
import { type SyntheticEvent, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import {
  CONTACT_FIELD_LIMITS,
  CONTACT_SENDS_PER_HOUR,
  type ContactFormValues,
  contactFormProblem,
  contactLimitText,
} from '#rules/contactMessage.ts';
import { useHoneypot } from '../../../hooks/useHoneypot.ts';
import { createAttemptLimiter } from '../../../utils/account/login/attemptLimiter.ts';
import { scoreTokenFor } from '../../../utils/analytics/scoreToken.ts';
import { importInTime } from '../../../utils/browser/lazyModule.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { isReadable } from '../../../utils/cloud/plainError.ts';

/**
 * Used as the first state and again after a send. Updates build new objects by spreading, so this
 * one stays empty.
 */
const empty: ContactFormValues = { name: '', email: '', subject: '', message: '' };
const limiter = createAttemptLimiter('contact-form', CONTACT_SENDS_PER_HOUR, 60);
const captchaWait = 4000;
/**
 * Milliseconds, as setTimeout takes them: one and a half seconds.
 */
const pretendedSendTime = 1500;

/**
 * The preload on mount and the later send both go through here. A module that has loaded once is
 * not fetched again, so the send can use the preloaded one.
 */
const loadCloud = () => importInTime(() => import('../../../utils/cloud/callCloud.ts'));

/**
 * The attempt counts before anything can fail, so a failed send uses one up too. Submissions
 * stopped by a check, or by the honeypot, never get here and cost nothing.
 */
async function send(values: ContactFormValues) {
  limiter.incrementAttempt();
  const recaptchaToken = await scoreTokenFor('contact_submit', captchaWait);
  const { createOnce } = await loadCloud();
  await createOnce('submitPublicContact', values, { extras: { recaptchaToken } });
}

/** An error without a code comes from the browser, and isn't worded for users. */
function failureText(error: unknown): string {
  // Both conditions must hold for the error's own message to be shown. All else gets the general
  // sentence.
  const { code, message } = cloudError(error);
  return code && isReadable(message)
    ? message
    : 'There was an error sending your message. Please try again.';
}

/**
 * Only the subject and the message can come from the URL. Texts are trimmed, blank ones skipped
 * and long ones cut to the field's limit, so "?subject=%20Hi%20&name=Ann" gives just { subject:
 * 'Hi' }.
 */
function prefillFrom(search: string): Partial<ContactFormValues> {
  const query = new URLSearchParams(search);
  const prefill: Partial<ContactFormValues> = {};
  for (const field of ['subject', 'message'] as const) {
    const text = query.get(field)?.trim();
    if (text) prefill[field] = text.slice(0, CONTACT_FIELD_LIMITS[field].max);
  }
  return prefill;
}

export function useContactForm() {
  const { search } = useLocation();
  const [values, setValues] = useState(empty);
  const [state, setState] = useState<'editing' | 'sending' | 'sent'>('editing');
  const [error, setError] = useState<string>();
  const { honeypotProps, isHoneypotClean } = useHoneypot();

  // Merges over the current values: a field the query names is replaced, and the rest keep what
  // was typed.
  useEffect(() => setValues((now) => ({ ...now, ...prefillFrom(search) })), [search]);

  // A failure is ignored here because send loads the module again, and a failure there reaches the
  // user.
  useEffect(() => {
    // Before anything is typed: after a release the file may be gone.
    loadCloud().catch(() => {});
  }, []);

  async function submitContactForm(submit: SyntheticEvent) {
    submit.preventDefault();
    // The limit comes first, so a user who has reached it reads about the wait and not about a
    // field.
    const problem = limiter.isRateLimited()
      ? contactLimitText(limiter.getTimeUntilReset())
      : contactFormProblem(values);
    // Also clears the error of an earlier try, as problem is undefined when nothing is wrong.
    setError(problem);
    if (problem) return;
    setState('sending');
    try {
      // With the honeypot filled in, nothing is sent: the code waits 1500 ms and then goes on to
      // the same sent state as a real message.
      if (isHoneypotClean()) await send(values);
      else await new Promise((resolve) => setTimeout(resolve, pretendedSendTime));
      // Cleared only on success, so after a failure the text is still there for another try.
      setValues(empty);
      setState('sent');
    } catch (failure) {
      setError(failureText(failure));
      setState('editing');
    }
  }

  // The remaining attempts are read anew on each render, and the state changes around a send cause
  // those renders.
  return {
    values,
    state,
    error,
    honeypotProps,
    attemptsLeft: limiter.getRemainingAttempts(),
    change: (field: keyof ContactFormValues, text: string) =>
      setValues((now) => ({ ...now, [field]: text })),
    submitContactForm,
    // The values were emptied when the message was sent, so only the state has to change.
    writeAnother: () => setState('editing'),
  };
}
