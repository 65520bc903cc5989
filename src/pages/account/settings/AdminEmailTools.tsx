/*
 * Gives administrators a panel to send test e-mails and read the e-mail log. Sending and viewing
 * are two separate actions that write to the same list of logs, and either one being busy disables
 * both buttons. A send checks the user, asks the backend to send, then fetches the newest entries.
 * The outcome appears as an error, a success notice, the list, or a hint that no logs were found.
 */
import type { User } from 'firebase/auth';
import { useState } from 'react';
import { Link } from 'react-router';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { isAdministrator } from '../../../utils/account/userChecks.ts';
import {
  type EmailLogEntry,
  getEmailLogs,
  getNewestEmailLogs,
  sendTestEmail,
} from '../../../utils/notifications/emailService.ts';
import { Section } from './Section.tsx';

/** The choice only changes these texts: the backend decides how an e-mail is delivered. */
const services = [
  {
    value: 'sendgrid',
    name: 'SendGrid',
    label: 'SendGrid (Recommended)',
    hint: 'SendGrid provides reliable email delivery with high deliverability rates.',
  },
  {
    value: 'extension',
    name: 'Backend email extension',
    label: 'Backend email extension',
    hint: "The backend's extension is a basic solution for low-volume email sending.",
  },
];

export function AdminEmailTools({ user }: { user: User }) {
  const [chosen, choose] = useState('sendgrid');
  // `find` can return undefined as far as the types know, hence the optional chaining where the
  // hint and button text use it.
  const service = services.find(({ value }) => value === chosen);
  const [logs, setLogs] = useState<EmailLogEntry[]>([]);
  // Separates "nothing sent yet" from "sent, but no logs came back". The hint about missing logs
  // needs a send in this mount, an empty list and both actions idle.
  const [hasSent, setHasSent] = useState(false);

  const send = useAction(
    async () => {
      // Checked again at the moment of sending, whatever decided to show this panel. Throwing here
      // stops the action before any request is made.
      if (!isAdministrator(user)) throw new Error('Only admin users can send test emails');
      const result = await sendTestEmail();
      // `sendTestEmail` reports a refusal in its result, so it is turned into a throw to skip the
      // steps below and the success text.
      if (!result.success) throw new Error(result.error);
      // Set before the logs are fetched, because the send has already succeeded by then, even if
      // the fetch fails.
      setHasSent(true);
      const newest = await getNewestEmailLogs();
      // An empty answer leaves the entries already on screen. Viewing the logs works differently:
      // it replaces the list with whatever comes back, even nothing.
      if (newest.length > 0) setLogs(newest);
    },
    {
      failed: 'Failed to send test emails.',
      done: `Test email sent to ${user.email}. Please check your inbox.`,
    },
  );
  const view = useAction(async () => {
    // Clears an old send error so that it does not stand beside freshly loaded logs. A success
    // notice is left alone.
    if (send.error) send.clear();
    setLogs(await getEmailLogs());
  });
  // Shared by both buttons, so a send and a view started here cannot overlap and overwrite each
  // other's logs.
  const busy = send.busy || view.busy;

  return (
    <>
      <Section title="Test Email Reminders">
        <Message tone="note">
          <strong>Admin test sends are available again.</strong> Use deliverable inboxes for proof.
          Direct reminder and greeting sends are live again.
        </Message>
        <p>Admin email testing is available for deliverable inboxes and reminder coverage.</p>
        <SelectField
          id="emailService"
          label="Email Service"
          hint={service?.hint}
          className="max-w-md"
          options={services}
          value={chosen}
          onChange={choose}
        />
        <div className="flex flex-wrap gap-3">
          <Button className={PRIMARY_BUTTON_CLASS} disabled={busy} onClick={send.run}>
            {send.busy ? 'Sending...' : `Send test emails (${service?.name})`}
          </Button>
          <Button className={SECONDARY_BUTTON_CLASS} disabled={busy} onClick={view.run}>
            View email logs
          </Button>
        </div>
        <Message tone="error">{send.error}</Message>
        <Message tone="success">{send.notice}</Message>
        {logs.length > 0 && <EmailLogs logs={logs} />}
        {logs.length === 0 && hasSent && !busy && (
          <p>No email logs found. Make sure you have upcoming dates saved.</p>
        )}
      </Section>
      <Section title="Advanced Email Testing">
        <p>Need to do more comprehensive email testing? Use our dedicated Email Testing Tool.</p>
        <Link to="/email-test" className={`${LINK_CLASS} justify-self-start`}>
          Open email testing tool
        </Link>
      </Section>
    </>
  );
}

/**
 * The caller renders this for a non-empty list, so there is no empty state here. Entries without
 * an event title leave that line out, and one without `sentAt` shows an empty date. Times appear
 * in the locale and time zone of the viewer's browser.
 */
function EmailLogs({ logs }: { logs: EmailLogEntry[] }) {
  return (
    <div>
      <h3 className="font-semibold">Email Logs:</h3>
      <ul className="divide-y divide-line">
        {logs.map(({ id, subject, to, eventTitle, sentAt }) => (
          <li key={id} className="py-3 text-sm text-ink-soft wrap-anywhere">
            <p className="font-letter text-lg text-ink">{subject}</p>
            <p>Sent to: {to}</p>
            {eventTitle && <p>Event: {eventTitle}</p>}
            <p>Date: {sentAt?.toDate().toLocaleString()}</p>
          </li>
        ))}
      </ul>
    </div>
  );
}
