import type { User } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { reservationKeyFor, sendFor } from '#rules/messages/readyOccurrence.ts';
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
  /** The message just sent from this page, until the date says what became of it. */
  const [lastSent, setLastSent] = useState<{
    dateKey: string;
    to: string;
    text: string;
    known?: string;
  }>();
  const sentNow = lastSent?.dateKey === dateKey ? lastSent : undefined;
  const [emailsToo, setEmailsToo] = useState(false);
  const notice = useSavedPick(user.uid, reminder, typed && picked);

  const message = { ...ready, ...typed, recipientEmail: savedEmail || ready.recipientEmail };
  const { text, source, greetingId } = message;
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
        greetingId: greetingId || undefined,
        idempotencyKey: reservationKeyFor(event.id, dateKey),
      });
      const isSent = (to: string, sent = '') => {
        setLastSent({ dateKey, to, text: sent, known: send?.at });
        setTyped(undefined);
      };
      if (result.kind === 'sent') return isSent(greeting.recipientEmail, greeting.greetingText);
      if (result.kind === 'unverified') throw new Error(verifyFirst);
      if (result.kind === 'refused') throw result.error;
      // The backend may have sent the message even though its response was lost.
      const found = await findSend(user.uid, event.id, dateKey);
      if (found) return isSent(found.to);
      if (result.kind === 'failed') throw result.error;
      throw new Error(
        'This message is already on its way. Refresh the page in a minute to see it sent.',
      );
    },
    { failed: 'Your message was not sent. It is still here.' },
  );

  const isNews = !sentNow || send?.at !== sentNow.known;
  const isDone = isNews ? !isOpen && !(emailsToo && state === 'marked') : true;
  const isOver = isDone && !sending.busy;
  useEffect(() => {
    if (isOver) setConfirming(false);
  }, [isOver]);
  const failed = isNews && state === 'failed' ? send : undefined;

  return (
    <ReminderFrame heading={heading} busy={sending.busy}>
      <Message tone="warning" className="mb-6">
        {failed &&
          `We couldn't deliver your message to ${failed.to}. Check the address, then send it again.`}
      </Message>
      {isOver ? (
        <SentStep
          uid={user.uid}
          ready={message}
          send={isNews ? send : undefined}
          sentNow={sentNow}
          onEmail={() => setEmailsToo(true)}
        />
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
