/*
 * Shows what a greeting looks like as an e-mail, in a modal of its own and as two parts that the
 * send dialog places around its fields. Both parts only display what they are given, so passing
 * them the same sender keeps subject and body in step.
 */
import { greetingEmailSubject } from '#rules/messages/greetingEmail.ts';
import { GreetingEmailPreview } from '../../../../components/greetings/GreetingEmailPreview.tsx';
import { Modal } from '../../../../components/ui/Modal.tsx';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { useSenderName } from './useSenderName.tsx';

/**
 * The recipient is shown as given and never checked; it may be a name instead of an address.
 */
export function EmailHeaders({ to, sender }: { to?: string; sender: string }) {
  return (
    <div className="rounded-control bg-mist px-4 py-3 text-sm wrap-anywhere">
      <p>
        <span className="text-ink-soft">To:</span> {to}
      </p>
      <p>
        <span className="text-ink-soft">Subject:</span> {greetingEmailSubject(sender)}
      </p>
    </div>
  );
}

type BodyProps = { sender: string; text?: string; occasion?: string };

export function EmailBody({ sender, text = '', occasion }: BodyProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for fields
    <div role="group" aria-label="Email preview">
      <GreetingEmailPreview sender={sender} text={text} occasion={occasion} />
    </div>
  );
}

type Props = { greeting: Greeting; onClose: () => void };

/**
 * Takes the sender from the hook but does not render its field, so the name cannot be changed
 * here. Empty strings are skipped like missing values when the recipient and the text are picked.
 */
export function GreetingEmailPreviewModal({ greeting, onClose }: Props) {
  const { sender } = useSenderName();
  return (
    <Modal open onClose={onClose} title="Email preview" closeLabel="Close email preview">
      <div className="grid grid-cols-1 gap-4">
        <EmailHeaders
          to={greeting.recipient || greeting.recipientName || 'Friend'}
          sender={sender}
        />
        <EmailBody
          sender={sender}
          text={greeting.text || greeting.message}
          occasion={greeting.occasion}
        />
      </div>
    </Modal>
  );
}
