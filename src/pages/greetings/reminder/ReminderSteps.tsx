/*
 * Leads a reminder through editing, confirming and sending, and shows the result. The live
 * reminder comes in through props, and values made here, such as the user's text, a newly saved
 * address and a fresh send, are laid over it until the live record catches up. The step is derived
 * on each render: a finished send comes first, then a date without any message, then confirming,
 * and otherwise editing. A send with an unclear outcome is looked up on the server before it is
 * reported as failed.
 */
import type { User } from 'firebase/auth';
import { getDocFromServer } from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { typedMessage } from '#rules/messages/chosenMessage.ts';
import { type MessageSend, reservationKeyFor, sendFor } from '#rules/messages/readyOccurrence.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { Message } from '../../../components/ui/Message.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useLateFailure } from '../../../components/ui/useLateFailure.ts';
import { useAction } from '../../../hooks/useAction.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { sendGreeting } from '../../../utils/greetings/sendGreeting.ts';
import { limitTime } from '../../../utils/limitTime.ts';
import { events } from '../../../utils/people/records.ts';
import { ConfirmStep, verifyFirst } from './ConfirmStep.tsx';
import { EditorLink } from './EditorLink.tsx';
import { EditStep } from './EditStep.tsx';
import { ReminderFrame } from './ReminderFrame.tsx';
import { SentStep } from './SentStep.tsx';
import { useOwnText } from './useOwnText.ts';

const longestWait = 4000;

/** What was sent for the occurrence, as the server has it now. */
async function findSend(uid: string, eventId: string, dateKey: string) {
  // Asks the server directly, because a cached copy may not contain the send yet. An error counts
  // the same as a missing event.
  const reading = events.get(uid, eventId, getDocFromServer).catch(() => null);
  const event = await limitTime(reading, longestWait, () => null);
  const send = event && sendFor(event, dateKey);
  // Undefined means "not known to be sent": the server was out of reach or too slow, the event is
  // gone, or its send has another status, such as "failed".
  return send?.status === 'sent' ? send : undefined;
}

type Props = {
  user: User;
  reminder: LoadedReminder;
  action: string;
  /** A message from another page, to be used here. */
  picked: string;
};

/** The steps edit, confirm and sent. */
export function ReminderSteps({ user, reminder, action, picked }: Props) {
  const { event, occurrence, state, send, ready, heading } = reminder;
  const { dateKey } = occurrence;
  const { own, change, setTyping, clear, save, notice } = useOwnText(reminder, picked);
  const [typedSender, setTypedSender] = useState<string>();
  /** The address that was saved here. It replaces `before` until the live records have it. */
  const [savedEmail, setSavedEmail] = useState<{ email: string; before: string }>();
  // Evaluated once, at mounting. If a link asks to send but there is no address, the steps start
  // at editing, where the address is requested.
  const [isConfirming, setConfirming] = useState(
    action === 'send' && ready.recipientEmail !== '' && state === 'ready',
  );
  // A picked message outranks the link's action, so the user lands in the text first.
  const [focus, setFocus] = useState(picked ? 'edit' : action);
  /** What was just sent from here. It replaces the send of `before` until the live date has it. */
  const [sentHere, setSentHere] = useState<{ send: MessageSend; text: string; before?: string }>();
  // The send's time tells which one is newer. With no earlier send, before is undefined and so is
  // send?.at, and the local result is shown. As soon as the live record has a time of its own, the
  // two differ and the live one wins.
  const latest = sentHere && sentHere.before === send?.at ? sentHere.send : send;
  const [emailsToo, setEmailsToo] = useState(false);
  /** What is being sent: the date may have another message as soon as this one is out. */
  const [outgoing, setOutgoing] = useState('');

  const known = ready.recipientEmail;
  // Works in the same way with the address: if "b" was saved while "a" was known, "b" is used as
  // long as the record says "a". Any change of the record ends that.
  const recipientEmail = savedEmail?.before === known ? savedEmail.email : known;
  // The order matters: the user's own values replace the prepared ones, and the address worked out
  // above replaces both.
  const message = { ...ready, ...own, recipientEmail };
  const { text, greetingId } = message;
  const occasion = occasionToWrite(event);
  // The ?? keeps an emptied field empty. With || the default name would jump back as soon as the
  // user deleted the last letter.
  const sender = typedSender ?? (reminder.senderName || user.displayName || '');

  async function sendMessage() {
    const to = recipientEmail;
    const greetingText = text.trim();
    setOutgoing(greetingText);
    const { chosenMessage } = event;
    // The chosen message goes along if its text is still what is being sent. After an edit it no
    // longer matches and is left out.
    const isTyped = typedMessage(chosenMessage)?.text === greetingText;
    // The idempotency key is made from the event and the day alone, so a second try for the same
    // occasion carries the same key, even with a changed text.
    const result = await sendGreeting({
      recipientEmail: to,
      greetingText,
      recipientName: ready.personName || ready.firstName,
      senderName: sender.trim(),
      occasion,
      eventId: event.id,
      greetingId: greetingId || undefined,
      chosenMessage: (isTyped && chosenMessage) || undefined,
      idempotencyKey: reservationKeyFor(event.id, dateKey),
    });
    // Here before takes the send as it was when sending began. If the live record has moved on
    // during the request, it therefore takes precedence over this local copy. The user's own text
    // is cleared on success alone, so a failed send leaves it in place.
    const finish = (sent: Omit<MessageSend, 'dateKey'>, sentText = '') => {
      setSentHere({ send: { ...sent, dateKey }, text: sentText, before: send?.at });
      clear();
    };
    if (result.kind === 'sent') {
      const { isWaiting } = result;
      const sent = { status: 'sent', isWaiting, at: new Date().toISOString(), to } as const;
      return finish({ ...sent, greetingId: '', shareId: '' }, greetingText);
    }
    // These two answers are definite, so they are thrown at once, without asking the server what
    // happened.
    if (result.kind === 'unverified') throw new Error(verifyFirst);
    if (result.kind === 'refused') throw result.error;
    // The backend may have sent the message even though its response was lost.
    const found = await findSend(user.uid, event.id, dateKey);
    if (found) return finish(found);
    // By now the server has not confirmed a send. A failure is reported with its own error, while
    // the remaining kind tells the user to wait and refresh.
    if (result.kind === 'failed') throw result.error;
    throw new Error(
      'This message is already on its way. Refresh the page in a minute to see it sent.',
    );
  }
  const toldLate = useLateFailure();
  const sending = useAction(
    () =>
      sendMessage().catch((error) => {
        toldLate(heading.headline, error, 'Your message was not sent.');
        // Thrown again so that useAction also sees the failure and ConfirmStep can show it through
        // sending.error.
        throw error;
      }),
    { failed: 'Your message was not sent. It is still here.' },
  );

  const failed = latest?.status === 'failed' ? latest : undefined;
  // A failed delivery is treated as not sent, which brings the editor back. So is a date that was
  // merely marked, once the user has chosen to e-mail as well.
  const sent = failed || (emailsToo && latest?.status === 'marked') ? undefined : latest;
  // The live record may show the send before the request has returned. Waiting for busy to end
  // keeps the confirm step in place until then.
  const isOver = sent !== undefined && !sending.busy;
  useEffect(() => {
    // Without this reset, a delivery failure reported later would reopen the confirm step instead
    // of the editor, where the address can be corrected.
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
          text={sentHere?.text}
          onEmail={() => setEmailsToo(true)}
        />
      ) : state === 'none' && !own ? (
        <EditorLink reminder={reminder} className={LARGE_PRIMARY_BUTTON_CLASS}>
          Write a message
        </EditorLink>
      ) : isConfirming && recipientEmail ? (
        <ConfirmStep
          user={user}
          message={sending.busy ? { ...message, text: outgoing } : message}
          occasion={occasion}
          sender={sender}
          onSenderChange={setTypedSender}
          busy={sending.busy}
          error={sending.error}
          onSend={() => sending.run()}
          onBack={() => {
            // The focus is set along with the step, so EditStep mounts with it and returns the
            // user to the button they came from.
            setFocus('send');
            setConfirming(false);
          }}
          onChangeEmail={() => {
            setFocus('email');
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
          isEmailNew={savedEmail !== undefined && savedEmail.email !== failed?.to}
          isEmailWrong={failed?.to === recipientEmail}
          onChange={change}
          onTyping={setTyping}
          onEmailSaved={(email) => {
            // In this callback, recipientEmail is still the address from before the save. If it is
            // empty, a first address was added, and the user stays in the editor.
            setSavedEmail({ email, before: known });
            // It was corrected on the way to sending the message.
            if (recipientEmail) setConfirming(true);
          }}
          onSend={() => {
            // Clears the result of an earlier try, so that its error does not greet the user in
            // the confirm step.
            sending.clear();
            save();
            setTyping(false); // Safari doesn't focus the button that was clicked.
            setConfirming(true);
          }}
        />
      )}
    </ReminderFrame>
  );
}
