import type { User } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { type MessageSend, reservationKeyFor, sendFor } from '#rules/messages/readyOccurrence.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { effectiveReminderDays } from '#rules/reminderDays.ts';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { Message } from '../../../components/ui/Message.tsx';
import { useAction } from '../../../hooks/useAction.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { saveChosenMessage } from '../../../utils/greetings/chosenMessage.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { sendGreeting } from '../../../utils/greetings/sendGreeting.ts';
import { limitTime } from '../../../utils/limitTime.ts';
import { reminderPromise } from '../../../utils/notifications/reminderPromise.ts';
import { events } from '../../../utils/people/records.ts';
import { ConfirmStep, verifyFirst } from './ConfirmStep.tsx';
import { EditStep } from './EditStep.tsx';
import { ReminderFrame } from './ReminderFrame.tsx';
import { SentStep } from './SentStep.tsx';

const longestSearch = 4000;

/** What was sent for the occurrence, as the server has it now. */
async function findSend(uid: string, eventId: string, dateKey: string) {
  const reading = events.get(uid, eventId).catch(() => null);
  const event = await limitTime(reading, longestSearch, () => null);
  const send = event && sendFor(event, dateKey);
  return send?.status === 'sent' ? send : undefined;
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
  const { event, occurrence, state, send, heading } = reminder;
  const { dateKey } = occurrence;
  const isOpen = state === 'ready' || state === 'failed';
  const [typed, setTyped] = useState<
    Pick<ReadyMessage, 'text' | 'source' | 'greetingId'> | undefined
  >(() => (picked && isOpen ? { text: picked, source: 'chosen', greetingId: '' } : undefined));
  const [typedSender, setTypedSender] = useState<string>();
  const [savedEmail, setSavedEmail] = useState('');
  const [isConfirming, setConfirming] = useState(
    action === 'send' && ready.recipientEmail !== '' && state === 'ready',
  );
  const [focus, setFocus] = useState(picked ? 'edit' : action);
  /** What was just sent from this page, in place of `before`, which the date shows until it knows. */
  const [sentHere, setSentHere] = useState<{ send: MessageSend; text: string; before?: string }>();
  const sentNow = sentHere?.send.dateKey === dateKey ? sentHere : undefined;
  const latest = sentNow && sentNow.before === send?.at ? sentNow.send : send;
  const [emailsToo, setEmailsToo] = useState(false);
  const notice = useSavedPick(user.uid, reminder, typed && picked);

  const message = { ...ready, ...typed, recipientEmail: savedEmail || ready.recipientEmail };
  const { text, source, greetingId } = message;
  const occasion = occasionToWrite(event);
  const sender = typedSender ?? (reminder.senderName || user.displayName || '');

  const sending = useAction(
    async () => {
      const { recipientEmail: to } = message;
      const greetingText = text.trim();
      const result = await sendGreeting({
        recipientEmail: to,
        greetingText,
        recipientName: ready.personName || ready.firstName,
        senderName: sender.trim(),
        occasion,
        eventId: event.id,
        greetingId: greetingId || undefined,
        idempotencyKey: reservationKeyFor(event.id, dateKey),
      });
      const finish = (sent: Omit<MessageSend, 'dateKey'>, sentText = '') => {
        setSentHere({ send: { ...sent, dateKey }, text: sentText, before: send?.at });
        setTyped(undefined);
      };
      if (result.kind === 'sent') {
        const { isWaiting } = result;
        const sent = { status: 'sent', isWaiting, at: new Date().toISOString(), to } as const;
        return finish({ ...sent, greetingId: '', shareId: '' }, greetingText);
      }
      if (result.kind === 'unverified') throw new Error(verifyFirst);
      if (result.kind === 'refused') throw result.error;
      // The backend may have sent the message even though its response was lost.
      const found = await findSend(user.uid, event.id, dateKey);
      if (found) return finish(found);
      if (result.kind === 'failed') throw result.error;
      throw new Error(
        'This message is already on its way. Refresh the page in a minute to see it sent.',
      );
    },
    { failed: 'Your message was not sent. It is still here.' },
  );

  const failed = latest?.status === 'failed' ? latest : undefined;
  const sent = failed || (emailsToo && latest?.status === 'marked') ? undefined : latest;
  const isOver = sent !== undefined && !sending.busy;
  useEffect(() => {
    if (isOver) setConfirming(false);
  }, [isOver]);

  return (
    <ReminderFrame heading={heading} busy={sending.busy}>
      <Message tone="warning" className="mb-6">
        {failed &&
          `We couldn't deliver your message to ${failed.to}. Check the address, then send it again.`}
      </Message>
      {isOver ? (
        <SentStep
          uid={user.uid}
          firstName={message.firstName}
          send={sent}
          text={sentNow?.text}
          onEmail={() => setEmailsToo(true)}
        />
      ) : isConfirming ? (
        <ConfirmStep
          user={user}
          message={message}
          occasion={occasion}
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
          onChange={(changed) => setTyped({ text: changed, source, greetingId })}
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
function useSavedPick(uid: string, { event, occurrence }: LoadedReminder, picked = '') {
  const { dateKey } = occurrence;
  const [text] = useState(picked);
  const [notice, setNotice] = useState('');
  const navigate = useNavigate();
  const { search } = useLocation();
  const eligibility = useReminderEligibility();
  const savedNotice = useEffectEvent(() => {
    const days = effectiveReminderDays(event) ?? [1];
    const isAnyAhead = days.some((daysBefore) => addDays(dateKey, -daysBefore) > todayKey());
    if (!isAnyAhead) return 'Saved.';
    return `Saved. ${reminderPromise('The reminder email will use this message too.', eligibility)}`;
  });
  useEffect(() => {
    if (!text) return;
    // Clear the router state, so that Back and Forward don't apply the message again.
    navigate({ search }, { replace: true, state: null });
    const failed = 'This message is here, but it was not saved for the reminder email.';
    saveChosenMessage(uid, event.id, { text, source: 'template', dateKey }).then(
      () => setNotice(savedNotice()),
      (error) => setNotice(plainError(error, { failed })),
    );
  }, [uid, event.id, dateKey, text, search, navigate]);
  return notice;
}
