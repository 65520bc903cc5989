/*
 * Runs the password reset form: it checks the address, sends the request and counts down until
 * another may be sent. The cooldown and the last problem each remember their address, so the
 * notice, error and button label follow what is typed.
 */
import { useEffect, useReducer, useState } from 'react';
import { isEmail } from '#rules/textForms.ts';
import { useAction } from '../../hooks/useAction.ts';
import { OFFLINE_MESSAGE } from '../../utils/account/authSentences.ts';
import {
  RESET_SENT_MESSAGE,
  requestPasswordReset,
} from '../../utils/account/login/passwordReset.ts';
import { readResetCooldown, startResetCooldown } from '../../utils/account/login/resetCooldown.ts';
import { handOverReturnPath } from '../../utils/account/login/returnPath.ts';
import { handOverPendingFirstDate } from '../../utils/firstDate/pendingFirstDate.ts';

/** Requests a password reset e-mail, at most once a minute. */
export function useResetRequest(typedEmail: string, offline: boolean, onSent?: () => void) {
  const email = typedEmail.trim().toLowerCase();
  // Passed as a function, so it is read once, on the first render, and a running cooldown is
  // picked up.
  const [cooldown, setCooldown] = useState(readResetCooldown);
  const [problem, setProblem] = useState({ email, text: '' });
  const isSent = cooldown?.email === email;
  // For another address the time is 0, which gives no wait.
  const secondsLeft = useSecondsUntil(isSent ? cooldown.until : 0);

  const { busy, run: send } = useAction(async () => {
    if (secondsLeft > 0) return;
    const fail = (text: string) => setProblem({ email, text });
    if (offline) return fail(OFFLINE_MESSAGE);
    if (!isEmail(email)) {
      return fail(email ? 'Please enter a valid email address' : 'Please enter your email address');
    }
    // Clears the earlier problem before the request goes out.
    fail('');
    // A returned text is a problem to show; a rejection is turned into one.
    const error = await requestPasswordReset(email).catch(
      () => "Couldn't send the reset email. Check the email address and try again.",
    );
    if (error) return fail(error);
    // The wait starts only after success, so a failed request can be tried again at once.
    setCooldown(startResetCooldown(email));
    // The link opens in another tab, which needs the return path too.
    handOverReturnPath();
    handOverPendingFirstDate();
    onSent?.();
  });

  const idleLabel = isSent ? 'Send another link' : 'Send reset email';
  const waitingLabel = secondsLeft > 0 ? `Send another link in ${secondsLeft}s` : idleLabel;
  return {
    send,
    busy,
    isWaiting: secondsLeft > 0,
    buttonLabel: busy ? 'Sending reset email...' : waitingLabel,
    error: problem.email === email ? problem.text : '',
    notice: isSent ? RESET_SENT_MESSAGE : '',
  };
}

function useSecondsUntil(time: number): number {
  const [, drawAgain] = useReducer((ticks: number) => ticks + 1, 0);
  // Rounded up, so 59.2 seconds left show as 60 and zero appears only when the time has passed.
  const secondsLeft = Math.max(0, Math.ceil((time - Date.now()) / 1000));
  const isOver = secondsLeft === 0;
  // The timer only redraws; the seconds come from the clock, so late ticks do not stretch the
  // wait. It depends on `isOver` alone, so one interval serves the whole countdown.
  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(drawAgain, 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  return secondsLeft;
}
