/*
 * Asks for an email address and sends a reset link through useResetRequest, which supplies the
 * notice, the error and the button's label and waiting state. The address itself belongs to the
 * parent, which can prefill it or keep it for another form. A parent that passes onSubmit takes
 * over the submit, and then no request is sent from here.
 */
import { type ReactNode, useRef } from 'react';
import { Button } from '../../components/ui/Button.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { useResetRequest } from './useResetRequest.ts';

type Props = {
  email: string;
  onEmailChange: (email: string) => void;
  /** Returns to the log-in form. */
  back: ReactNode;
  /** Replaces the default action of sending a link. */
  onSubmit?: () => void;
  onSent?: () => void;
  autoFocus?: boolean;
  /**
   * Disables the button and is handed to useResetRequest as well.
   */
  offline?: boolean;
};

/** Requests a password reset link. */
export function ResetRequestForm(props: Props) {
  const { email, onEmailChange, back, onSubmit, onSent, autoFocus, offline = false } = props;
  const request = useResetRequest(email, offline, onSent);
  const field = useRef<HTMLInputElement>(null);

  async function send() {
    // Noted before the request, as the focused element can change while it runs; the button, for
    // one, is disabled when busy. focusIfFree is told where the user started.
    const from = [document.activeElement];
    await request.send();
    focusIfFree(field.current, { from });
  }

  return (
    <form
      noValidate
      className="grid gap-5"
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew, losing the
        // state.
        event.preventDefault();
        if (onSubmit) onSubmit();
        else send();
      }}
    >
      <Message tone="success">{request.notice}</Message>
      <Message tone="error">{request.error}</Message>
      <Field
        ref={field}
        id="email-address"
        label="Email address"
        type="email"
        name="email"
        autoComplete="email"
        placeholder="you@example.com"
        required
        autoFocus={autoFocus}
        aria-invalid={request.error ? true : undefined}
        value={email}
        onChange={(event) => onEmailChange(event.target.value)}
      />
      <Button
        type="submit"
        className={`${PRIMARY_BUTTON_CLASS} min-h-13 text-lg`}
        disabled={offline || request.busy || request.isWaiting}
      >
        {request.buttonLabel}
      </Button>
      <div className="text-center">{back}</div>
    </form>
  );
}
