/*
 * Sends one greeting by e-mail, with a preview that follows the sender's name. The address is
 * looked up first and gives way to whatever the user types. A successful send closes the dialog;
 * every other outcome is turned into an error and thrown, so that the form stays open and can show
 * it.
 */
import { type FormEvent, useEffect, useState } from 'react';
import { isEmail } from '#rules/textForms.ts';
import { Field } from '../../../../components/ui/Field.tsx';
import { Message } from '../../../../components/ui/Message.tsx';
import { Modal } from '../../../../components/ui/Modal.tsx';
import { LABEL_CLASS } from '../../../../components/ui/styles.ts';
import { useLateFailure } from '../../../../components/ui/useLateFailure.ts';
import { useAction } from '../../../../hooks/useAction.ts';
import { bringIntoView } from '../../../../utils/browser/bringIntoView.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { randomId } from '../../../../utils/randomId.ts';
import { findRecipientEmail } from './findRecipientEmail.ts';
import { EmailBody, EmailHeaders } from './GreetingEmailPreviewModal.tsx';
import { SendButtons } from './SendButtons.tsx';
import { repeatWarning, sendRefusals, sendSaved } from './sendSaved.ts';
import { useSenderName } from './useSenderName.tsx';

type Props = { uid: string; greeting: Greeting; onClose: () => void };

export function SendGreetingDialog({ uid, greeting, onClose }: Props) {
  const warning = repeatWarning(greeting);
  const { sender, senderField } = useSenderName();
  // Made once for each opened dialog, so trying again after a failure repeats the same send under
  // the same key instead of starting a second one.
  const [key] = useState(randomId);
  // Undefined means untouched, while an empty string means that the user cleared the field.
  // Clearing it therefore does not bring the found address back.
  const [typed, setTyped] = useState<string>();
  const [found, setFound] = useState('');
  const to = typed ?? found;
  const needsLookup = typed === undefined;
  useEffect(() => {
    // Typing ends the need for a lookup. One that is still running may set its result later, but
    // the typed text wins.
    if (needsLookup) findRecipientEmail(uid, greeting).then(setFound);
  }, [uid, greeting, needsLookup]);

  const toldLate = useLateFailure();
  const sending = useAction(
    async () => {
      const result = await sendSaved(greeting, { key, to, sender, method: 'email_delivery' });
      if (result.kind === 'sent') return onClose();
      // A failed call brings its own error; a refusal such as "duplicate" has only a kind, which
      // selects its text.
      const error = 'error' in result ? result.error : new Error(sendRefusals[result.kind]);
      toldLate(greeting.recipient || to, error, 'Your message was not sent.');
      throw error;
    },
    { failed: 'Your message was not sent. The address and text are still here.' },
  );
  // Holds the refused address rather than a flag. After "ann@" is refused, typing "ann@e" hides
  // the error at once, with nothing to reset.
  const [invalid, setInvalid] = useState<string>();

  function submitGreetingSend(event: FormEvent) {
    event.preventDefault();
    // The form has noValidate, so the browser does not check the address and this has to.
    if (isEmail(to)) return sending.run();
    // Removes the error of an earlier send, which would otherwise stand beside the one about the
    // address.
    sending.clear();
    setInvalid(to);
    document.getElementById('recipient-email')?.focus();
  }

  return (
    <Modal
      open
      onClose={onClose}
      title={warning ? 'Send it again?' : 'Send via Tivalune'}
      description="We email your message to them from Tivalune"
      footer={
        <SendButtons
          form="send-message"
          label={warning ? 'Send again' : 'Send message'}
          ready={to !== ''}
          busy={sending.busy}
          onCancel={onClose}
        />
      }
    >
      <form
        id="send-message"
        noValidate
        className="grid grid-cols-1 gap-4"
        onSubmit={submitGreetingSend}
      >
        <Message tone="warning">{warning}</Message>
        <EmailHeaders to={greeting.recipient} sender={sender} />
        <Field
          id="recipient-email"
          label="Their email"
          type="email"
          required
          autoComplete="off"
          placeholder="friend@example.com"
          error={invalid === to && 'Please enter a valid email address.'}
          value={to}
          onChange={({ target }) => setTyped(target.value)}
        />
        {senderField}
        <div>
          <p className={LABEL_CLASS}>What they get</p>
          <EmailBody sender={sender} text={greeting.text} occasion={greeting.occasion} />
        </div>
        <Message tone="error" ref={bringIntoView}>
          {sending.error}
        </Message>
      </form>
    </Modal>
  );
}
