/*
 * Draws the contact form from a list of fields and replaces it with a confirmation panel once a
 * message is sent. Values, checks and sending live in useContactForm, while this code renders them
 * and moves the keyboard focus. The focus goes to the panel when it appears and back to the first
 * field when the user writes another message.
 */
import { Check } from 'lucide-react';
import { type ChangeEvent, useEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { CONTACT_FIELD_LIMITS } from '#rules/contactMessage.ts';
import { Button } from '../../../components/ui/Button.tsx';
import { CharactersLeftNote } from '../../../components/ui/CharactersLeftNote.tsx';
import { FieldFrame } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { useContactForm } from './useContactForm.ts';

/**
 * The const assertion keeps the names literal, so they can index both the limits and the form's
 * values. An entry with rows becomes a textarea, and the others become inputs.
 */
const fields = [
  { name: 'name', label: 'Your name', type: 'text', autoComplete: 'name' },
  { name: 'email', label: 'Email address', type: 'email', autoComplete: 'email' },
  { name: 'subject', label: 'Subject', type: 'text' },
  { name: 'message', label: 'Message', rows: 5 },
] as const;

/**
 * The notice about remaining attempts appears only below three, so it shows at 2 and not at 3.
 */
export function ContactForm() {
  const form = useContactForm();
  // Null while the confirmation panel stands in for the form.
  const formRef = useRef<HTMLFormElement>(null);
  const isSending = form.state === 'sending';

  // Passed to the panel's button, so it runs while the form is not in the document.
  function writeAnother() {
    // React would otherwise render after this handler ends, and the next line would find no form
    // to focus. flushSync puts the form back first, and the query then finds its first input, the
    // name.
    flushSync(form.writeAnother);
    formRef.current?.querySelector('input')?.focus();
  }

  // An early return unmounts the form, but the hook above stays mounted and keeps its state.
  if (form.state === 'sent') return <SentPanel onAnother={writeAnother} />;
  return (
    <form ref={formRef} onSubmit={form.submitContactForm} className="grid gap-5">
      <div>
        <p className="text-sm font-semibold">Fastest way to reach us</p>
        <h2 className="font-letter text-2xl">Send us a message</h2>
        <p className="mt-2 text-ink-soft">
          Use this form for support, feature requests, or bug reports. We reply by email.
        </p>
      </div>
      {fields.map(({ name, label, ...attributes }) => {
        // The same limit stops the typing through maxLength and feeds the note on characters left.
        const { max } = CONTACT_FIELD_LIMITS[name];
        const value = form.values[name];
        // The email field has no such note, so its undefined id also leaves out aria-describedby.
        // For the subject the id is "contact-subject-left", which ties the input to its note.
        const noteId = name === 'email' ? undefined : `contact-${name}-left`;
        // Must be capitalized, or JSX would take it for a literal tag name.
        const Control = 'rows' in attributes ? 'textarea' : 'input';
        return (
          <FieldFrame key={name} id={name} label={label}>
            {(frame) => (
              <>
                <Control
                  {...frame}
                  {...attributes}
                  name={name}
                  required
                  maxLength={max}
                  aria-describedby={noteId}
                  value={value}
                  onChange={({ target }: ChangeEvent<{ value: string }>) =>
                    form.change(name, target.value)
                  }
                />
                {noteId && <CharactersLeftNote id={noteId} value={value} max={max} />}
              </>
            )}
          </FieldFrame>
        );
      })}
      <div hidden>
        <label htmlFor="contact-website">Website (Leave this empty)</label>
        <input id="contact-website" name="website" type="text" {...form.honeypotProps} />
      </div>
      <Message tone="error">{form.error}</Message>
      {form.attemptsLeft < 3 && (
        <p className="text-sm text-ink-soft">
          You have {form.attemptsLeft} submission attempts remaining in this hour.
        </p>
      )}
      <Button type="submit" disabled={isSending} className={LARGE_PRIMARY_BUTTON_CLASS}>
        {isSending ? 'Sending...' : 'Send message'}
      </Button>
    </form>
  );
}

/**
 * The negative tabIndex lets a script focus the panel without adding it to the tab order.
 */
function SentPanel({ onAnother }: { onAnother: () => void }) {
  const panel = useRef<HTMLDivElement>(null);
  // Runs on mount, since the button that had the focus is gone with the form. The void drops the
  // call's result, because an effect may return only a cleanup function or nothing.
  useEffect(() => void focusIfFree(panel.current), []);
  return (
    <div ref={panel} role="status" tabIndex={-1} className="py-8 text-center outline-none">
      <span aria-hidden className="moon moon-today mx-auto size-16">
        <Check className="size-7" strokeWidth={1.75} />
      </span>
      <h2 className="mt-4 font-letter text-2xl">Message sent</h2>
      <p className="mt-2">
        Thank you for contacting us. We will get back to you as soon as possible.
      </p>
      <button type="button" className={`mt-6 ${SECONDARY_BUTTON_CLASS}`} onClick={onAnother}>
        Send another message
      </button>
    </div>
  );
}
