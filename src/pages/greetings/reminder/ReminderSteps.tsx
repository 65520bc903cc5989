import type { User } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { reservationKeyFor } from '#rules/messages/readyOccurrence.ts';
import { Message } from '../../../components/ui/Message.tsx';
import { useAction } from '../../../hooks/useAction.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { saveChosenMessage } from '../../../utils/greetings/chosenMessage.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import {
  findOccurrenceSend,
  type OccurrenceSend,
} from '../../../utils/greetings/occurrenceSend.ts';
import { sendGreeting } from '../../../utils/greetings/sendGreeting.ts';
import { listGreetingEmailLogs, watchDelivery } from '../../../utils/greetings/sentMessages.ts';
import { limitTime } from '../../../utils/limitTime.ts';
import { ConfirmStep, verifyFirst } from './ConfirmStep.tsx';
import { EditStep } from './EditStep.tsx';
import { ReminderFrame } from './ReminderFrame.tsx';
import { SentStep } from './SentStep.tsx';
import { useSentText } from './useSentText.ts';

/** A sent message; `text` is already known when it was sent from this page. */
export type SentMessage = Partial<OccurrenceSend> & { to: string; text?: string };

const longestSearch = 4000;

async function findSend(uid: string, eventId: string, dateKey: string) {
  const log = listGreetingEmailLogs(uid).catch(() => []);
  const entries = await limitTime(log, longestSearch, () => []);
  const send = findOccurrenceSend(entries, { eventId, dateKey });
  return send?.failed ? null : send;
}

type Props = {
  user: User;
  reminder: LoadedReminder;
  ready: ReadyMessage;
  action: string;
  /** A message from another page, to be used here. */
  picked: string;
};

/** The steps edit, confirm and sent. What the user types is never replaced. */
export function ReminderSteps({ user, reminder, ready, action, picked }: Props) {
  const { event, dateKey, heading } = reminder;
  const [refused, setRefused] = useState<OccurrenceSend>();
  const before = refused ?? reminder.sentBefore;
  const failed = before?.failed ? before : null;
  const sentBefore = failed ? null : before;
  const [typed, setTyped] = useState<Pick<ReadyMessage, 'text' | 'source'> | undefined>(() =>
    picked && !sentBefore ? { text: picked, source: 'chosen' } : undefined,
  );
  const [typedSender, setTypedSender] = useState<string>();
  const [savedEmail, setSavedEmail] = useState('');
  const [isConfirming, setConfirming] = useState(
    action === 'send' && ready.recipientEmail !== '' && !failed,
  );
  const [focus, setFocus] = useState(picked ? 'edit' : action);
  const [sentNow, setSentNow] = useState<SentMessage>();
  const notice = useSavedPick(user.uid, reminder, typed && picked);

  const failedText = useSentText(user.uid, failed);
  const { text, source } = typed ?? (failedText ? { text: failedText, source: 'chosen' } : ready);
  const message = { ...ready, text, source, recipientEmail: savedEmail || ready.recipientEmail };
  const sender = typedSender ?? (reminder.senderName || user.displayName || '');

  const sending = useAction(
    async () => {
      const greeting = { recipientEmail: message.recipientEmail, greetingText: text.trim() };
      const result = await sendGreeting({
        ...greeting,
        recipientName: ready.personName || ready.firstName,
        senderName: sender.trim(),
        occasion: ready.occasion,
        eventId: event.id,
        idempotencyKey: reservationKeyFor(event.id, dateKey),
      });
      if (result.kind === 'sent') {
        return setSentNow({ to: greeting.recipientEmail, text: greeting.greetingText });
      }
      if (result.kind === 'unverified') throw new Error(verifyFirst);
      if (result.kind === 'refused') throw result.error;
      // The backend may have sent the message even though its response was lost.
      const found = await findSend(user.uid, event.id, dateKey);
      if (found) return setSentNow(found);
      if (result.kind === 'failed') throw result.error;
      throw new Error(
        'This message is already on its way. Refresh the page in a minute to see it sent.',
      );
    },
    { failed: 'Your message was not sent. It is still here.' },
  );

  const sent = sentNow ?? (sending.busy ? undefined : sentBefore);
  const isSent = Boolean(sent);
  const offerAgain = useEffectEvent((send: OccurrenceSend) => {
    setRefused(send);
    setSentNow(undefined);
    setConfirming(false);
    setFocus('send');
  });
  useEffect(() => {
    if (isSent)
      return watchDelivery(user.uid, { eventId: event.id, dateKey }, (send) => offerAgain(send));
  }, [isSent, user.uid, event.id, dateKey]);

  return (
    <ReminderFrame heading={heading} busy={sending.busy}>
      <Message tone="warning" className="mb-6">
        {!sent &&
          failed &&
          `We couldn't deliver your message to ${failed.to}. Check the address, then send it again.`}
      </Message>
      {sent ? (
        <SentStep uid={user.uid} sent={sent} ready={message} />
      ) : isConfirming ? (
        <ConfirmStep
          user={user}
          message={message}
          sender={sender}
          onSenderChange={setTypedSender}
          busy={sending.busy}
          error={sending.error}
          onSend={() => sending.run()}
          onBack={() => {
            setFocus('send');
            setConfirming(false);
          }}
        />
      ) : (
        <EditStep
          uid={user.uid}
          reminder={reminder}
          message={message}
          action={action}
          focus={focus}
          notice={notice}
          isEmailNew={savedEmail !== '' && savedEmail !== failed?.to}
          isEmailWrong={failed?.to === message.recipientEmail}
          onChange={(changed) => setTyped({ text: changed, source })}
          onEmailSaved={setSavedEmail}
          onSend={() => {
            sending.clear();
            setConfirming(true);
          }}
        />
      )}
    </ReminderFrame>
  );
}

/** Saves a message picked on another page for the reminder e-mail, and reports the result. */
function useSavedPick(uid: string, { event, dateKey }: LoadedReminder, picked = '') {
  const [text] = useState(picked);
  const [notice, setNotice] = useState('');
  const navigate = useNavigate();
  const { search } = useLocation();
  useEffect(() => {
    if (!text) return;
    // Clear the router state, so that Back and Forward don't apply the message again.
    navigate({ search }, { replace: true, state: null });
    const failed = 'This message is here, but it was not saved for the reminder email.';
    saveChosenMessage(uid, event.id, { text, source: 'template', dateKey }).then(
      () => setNotice('Saved. The reminder email will use this message too.'),
      (error) => setNotice(plainError(error, { failed })),
    );
  }, [uid, event.id, dateKey, text, search, navigate]);
  return notice;
}
