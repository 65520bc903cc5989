/*
 * Collects a name and a message, stores them on the card and then swaps the form for a
 * confirmation. The store is loaded inside the action, so a failed import is reported just like a
 * failed write. The parent hears of a success through onSigned, and the button in the confirmation
 * brings back an empty form.
 */
import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { CharactersLeftNote } from '../../../components/ui/CharactersLeftNote.tsx';
import { Field, FieldFrame } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { takeFocus } from '../../../utils/browser/focusIfFree.ts';
import { cardStore } from './cardStore.ts';

const maxLength = 5000;

type Props = { cardId: string; recipient: string; onSigned: () => void };

/** The form that adds a message to a card, and its confirmation. */
export function SignCard({ cardId, recipient, onSigned }: Props) {
  // "first" and "another" show the same form. They differ in autoFocus: the name field takes the
  // focus when the user asked for another message, but not when the form first appears.
  const [step, setStep] = useState<'first' | 'signed' | 'another'>('first');
  const [sender, setSender] = useState('');
  const [text, setText] = useState('');
  const { run, busy, error } = useAction(
    async () => {
      const { addGroupCardMessage } = await cardStore();
      await addGroupCardMessage(cardId, text.trim(), sender.trim());
      // These lines run after the write has succeeded. If it rejects, both fields and the step
      // stay as they were, which the failure text promises. The fields are read-only while busy,
      // so clearing them cannot wipe out something typed in the meantime.
      setSender('');
      setText('');
      setStep('signed');
      // The parent's callback is not awaited, so the confirmation does not depend on how long a
      // reload of the card takes.
      onSigned();
    },
    { failed: 'Your message was not added. It is still here.' },
  );

  function submit(event: FormEvent) {
    event.preventDefault();
    // The required attribute accepts a value of nothing but spaces, so both values are trimmed and
    // tested again before anything is sent.
    if (text.trim() && sender.trim()) run();
  }

  if (step === 'signed') {
    return (
      <div className="grid justify-items-center gap-2 text-center">
        <span aria-hidden className="text-2xl">
          ✅
        </span>
        <h2 ref={takeFocus} tabIndex={-1} className="font-letter text-2xl outline-none">
          Message added!
        </h2>
        <p>Your message for {recipient} has been saved.</p>
        <button
          type="button"
          className={`${SECONDARY_BUTTON_CLASS} mt-3`}
          onClick={() => setStep('another')}
        >
          Add another message
        </button>
      </div>
    );
  }
  return (
    <form className="grid grid-cols-1 gap-4" onSubmit={submit}>
      <div>
        <h2 className="font-letter text-2xl">Add your message</h2>
        <p className="mt-2 text-ink-soft">Write something special for {recipient}.</p>
      </div>
      <Field
        id="card-sender"
        label="Your name"
        placeholder="Your name"
        autoComplete="name"
        autoFocus={step === 'another'}
        required
        maxLength={200}
        value={sender}
        readOnly={busy}
        onChange={({ target }) => setSender(target.value)}
      />
      <FieldFrame id="card-message" label="Your message">
        {(control) => (
          <>
            <textarea
              {...control}
              aria-describedby="card-message-left"
              rows={3}
              placeholder="Your message..."
              required
              maxLength={maxLength}
              value={text}
              readOnly={busy}
              onChange={({ target }) => setText(target.value)}
            />
            <CharactersLeftNote id="card-message-left" value={text} max={maxLength} />
          </>
        )}
      </FieldFrame>
      <Button type="submit" disabled={busy} className={LARGE_PRIMARY_BUTTON_CLASS}>
        {busy ? 'Adding...' : 'Add message'}
      </Button>
      <Message tone="error">{error}</Message>
    </form>
  );
}
