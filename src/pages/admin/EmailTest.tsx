/*
 * Gives an administrator a form that sends a test or a welcome e-mail and tells how it went. Both
 * sends pass through `show`, which writes the progress and then the outcome into `status`, and
 * blocks the buttons meanwhile. The direct send contacts nothing and just sets a status.
 */
import { type FormEvent, useState } from 'react';
import { SEO } from '../../components/head/SEO.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { Message } from '../../components/ui/Message.tsx';
import {
  CARD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import { sendTestEmail, sendWelcomeEmail } from '../../utils/notifications/emailService.ts';

/**
 * Both outcomes are resolved values, which `show` tells apart by `success`.
 */
type Sending = Promise<{ success: true } | { success: false; error: string }>;

/** Lets the administrator check that e-mails arrive. */
export default function EmailTest() {
  const [address, setAddress] = useState('');
  // Holds the whole sentence on display. Its first sign also decides the tone of the `Message`, so
  // an error has to begin with ❌.
  const [status, setStatus] = useState('');
  const [isSending, setIsSending] = useState(false);

  // The send has already begun when this is called, because the caller passes the promise and not
  // a function. `done` is worded beforehand and is used only on success.
  async function show(sending: Sending, progress: string, done: string) {
    setStatus(progress);
    setIsSending(true);
    const result = await sending;
    setStatus(result.success ? `✅ ${done}` : `❌ Error: ${result.error}`);
    setIsSending(false);
  }

  function sendTest(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page, losing the
    // status.
    event.preventDefault();
    // An empty field falls back to the configured address. `to` is settled once, so the messages
    // name the address that was really used.
    const to = address || settings.adminEmail;
    show(
      sendTestEmail(to),
      `Sending test email to ${to}...`,
      `Test email sent successfully to ${to}`,
    );
  }

  const sendWelcome = () =>
    show(
      sendWelcomeEmail({ to: address }),
      'Sending welcome email...',
      `Welcome email sent successfully to ${address}`,
    );

  // A direct send would need the mail provider's key in the page, where anybody could read it.
  const sendDirectly = () => setStatus('❌ Error: Unable to send test email right now.');

  // Props for the two buttons that need a typed address, unlike the test e-mail. With an empty
  // field the button stays enabled, but a click asks for the address instead of running `send`.
  const withAddress = (send: () => void) => ({
    disabled: isSending,
    className: SECONDARY_BUTTON_CLASS,
    onClick: address ? send : () => setStatus('Please enter an email address'),
  });

  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO
        title="Email Testing"
        description="Test Tivalune email delivery, welcome emails, and direct sends."
        path="/email-test"
        noIndex
      />
      <h1 className="font-letter text-3xl">Email Testing Tool</h1>
      <form onSubmit={sendTest} className={`${CARD_CLASS} mt-9 grid max-w-xl gap-5`}>
        <h2 className="font-letter text-xl">Email Testing</h2>
        <Field
          id="email"
          type="email"
          label="Email address"
          placeholder="Enter email"
          hint="We'll send a test email to this address."
          value={address}
          onChange={(event) => setAddress(event.target.value)}
        />
        {/* The outcomes bring their own signs. */}
        <Message tone={status.startsWith('❌') ? 'error' : 'success'} className="[&>svg]:hidden">
          {status}
        </Message>
        <div className="flex flex-wrap gap-3">
          <Button type="submit" disabled={isSending} className={PRIMARY_BUTTON_CLASS}>
            Send test email
          </Button>
          <Button {...withAddress(sendWelcome)}>Send welcome email</Button>
        </div>
        <section className="border-t border-line pt-5">
          <h3 className="font-semibold">Advanced fallback</h3>
          <p className="mt-1 mb-4 text-sm text-ink-soft">
            Use direct send only when you need to bypass the standard test flows during debugging.
          </p>
          <Button {...withAddress(sendDirectly)}>Try direct send</Button>
        </section>
      </form>
    </div>
  );
}
