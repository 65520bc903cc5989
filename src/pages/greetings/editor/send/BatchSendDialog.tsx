/*
 * Collects an address for each of several greetings, sends them as one batch and then shows what
 * became of each. Addresses are kept by greeting ID and joined with the greetings on every render.
 * Submitting hands over all messages, also those without a valid address, and each comes back with
 * a problem text that is empty if it was queued. Once results are set, the summary replaces the
 * form for good.
 */
import { type FormEvent, useState } from 'react';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { counted, isEmail } from '#rules/textForms.ts';
import { MoonEmoji } from '../../../../components/public/moons/MoonEmoji.tsx';
import { Button } from '../../../../components/ui/Button.tsx';
import { Field } from '../../../../components/ui/Field.tsx';
import { Message } from '../../../../components/ui/Message.tsx';
import { Modal } from '../../../../components/ui/Modal.tsx';
import {
  FIELD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  TAG_CLASS,
} from '../../../../components/ui/styles.ts';
import { useLateFailure } from '../../../../components/ui/useLateFailure.ts';
import { useAction } from '../../../../hooks/useAction.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { groupBy } from '../../../../utils/groupBy.ts';
import { SendButtons } from './SendButtons.tsx';
import { type BatchResult, sendBatch } from './sendBatch.ts';
import { repeatWarning } from './sendSaved.ts';
import { useSenderName } from './useSenderName.tsx';

type Props = { greetings: Greeting[]; onClose: () => void };

/**
 * Greeting IDs must be unique here, since they key both the addresses and the rows.
 */
export function BatchSendDialog({ greetings, onClose }: Props) {
  const { sender, senderField } = useSenderName();
  const [emails, setEmails] = useState<Record<string, string>>({});
  // Kept apart from the addresses until "Apply to all", which builds a new record from it and so
  // overwrites addresses typed by hand. It is applied unchecked; an invalid one just leaves the
  // ready count at 0.
  const [forAll, setForAll] = useState('');
  // Undefined until the batch has ended; even an empty array would switch the dialog to its
  // summary.
  const [results, setResults] = useState<BatchResult[]>();
  // A greeting without an entry gets an empty string, which keeps its input controlled from the
  // first render.
  const messages = greetings.map((greeting) => ({ greeting, to: emails[greeting.id] ?? '' }));
  // With three greetings, two valid addresses and one typo, the footer says "2 of 3 ready". The
  // batch can still be sent, and the typo ends up under "Failed".
  const ready = messages.filter(({ to }) => isEmail(to)).length;
  const toldLate = useLateFailure();
  const sending = useAction(async () => {
    const sent = await sendBatch(messages, sender);
    // Set before the toasts and also when every message failed. Another try then needs a new
    // dialog; sendBatch keeps the keys of failed calls outside this component, so it can still
    // repeat those sends.
    setResults(sent);
    // A message without an address was left out.
    const failed = sent.filter(({ to, problem }) => problem && isEmail(to));
    // One toast for each reason, since only a few are shown at once.
    for (const [problem, messages] of groupBy(failed, (result) => result.problem)) {
      // If Ann and Bo fail for the same reason, one toast names "Ann, Bo". A greeting without a
      // recipient is named by its address.
      const recipients = messages.map(({ greeting, to }) => greeting.recipient || to);
      toldLate(recipients.join(', '), problem);
    }
  });

  function submitBatchSend(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    // With no valid address the form stays open, instead of giving way to a summary made up of
    // invalid addresses.
    if (ready > 0) sending.run();
  }

  // The footer is passed to the modal separately from the form, so its submit button finds the
  // form through the shared ID "send-messages". After the batch only "Done" is left, as there is
  // nothing more to submit.
  const footer = results ? (
    // biome-ignore lint/a11y/noAutofocus: it replaces the button that had the focus
    <button type="button" autoFocus className={PRIMARY_BUTTON_CLASS} onClick={onClose}>
      Done
    </button>
  ) : (
    <>
      <p className="self-center text-sm text-ink-soft sm:ml-auto">
        {ready} of {greetings.length} ready
      </p>
      <SendButtons
        form="send-messages"
        label={`Send ${counted(ready, 'message')}`}
        ready={ready > 0}
        busy={sending.busy}
        onCancel={onClose}
      />
    </>
  );

  return (
    <Modal
      open
      onClose={onClose}
      title="Send several messages"
      description={!results && `Send ${counted(greetings.length, 'greeting')} via email`}
      footer={footer}
    >
      {results ? (
        <Summary results={results} />
      ) : (
        <form
          id="send-messages"
          noValidate
          className="grid grid-cols-1 gap-4"
          onSubmit={submitBatchSend}
        >
          <div className="flex flex-wrap items-end gap-2">
            <Field
              id="email-for-all"
              label="Quick fill: same email for all"
              aria-label="Same email for everyone"
              type="email"
              autoComplete="off"
              placeholder="friend@example.com"
              className="grow basis-48"
              value={forAll}
              onChange={({ target }) => setForAll(target.value)}
            />
            <Button
              disabled={!forAll}
              className={`${SECONDARY_BUTTON_CLASS} min-h-12`}
              onClick={() => setEmails(Object.fromEntries(greetings.map(({ id }) => [id, forAll])))}
            >
              Apply to all
            </Button>
          </div>
          {senderField}
          <ul>
            {messages.map(({ greeting, to }) => (
              <AddressRow
                key={greeting.id}
                greeting={greeting}
                email={to}
                onChange={(email) => setEmails({ ...emails, [greeting.id]: email })}
              />
            ))}
          </ul>
        </form>
      )}
    </Modal>
  );
}

type RowProps = { greeting: Greeting; email: string; onChange: (email: string) => void };

/**
 * Keeps no state of its own: the address lives in the dialog, so that "Apply to all" can fill
 * every row. An empty address is not marked invalid, which spares rows not yet filled in; "ann@"
 * is marked until it is complete.
 */
function AddressRow({ greeting, email, onChange }: RowProps) {
  const { recipient, occasion, text } = greeting;
  const tag = occasionTypeLabel(occasion);
  // The input has no visible label, so this text names it for screen readers and also serves as
  // its placeholder.
  const label = `${recipient}'s email`;
  return (
    <li className="grid grid-cols-1 gap-2 border-t border-line py-4 wrap-anywhere last:pb-0">
      <div className="flex items-start justify-between gap-3">
        <h3 className="font-letter text-lg">To: {recipient}</h3>
        {tag && <span className={`${TAG_CLASS} mt-1`}>{tag}</span>}
      </div>
      <p dir="auto" className="line-clamp-2 font-letter text-sm text-ink-soft">
        {text}
      </p>
      <Message tone="warning">{repeatWarning(greeting)}</Message>
      <input
        type="email"
        autoComplete="off"
        aria-label={label}
        placeholder={label}
        aria-invalid={email !== '' && !isEmail(email)}
        className={FIELD_CLASS}
        value={email}
        onChange={({ target }) => onChange(target.value)}
      />
    </li>
  );
}

/**
 * An empty problem means queued, so each result lands in exactly one list. Invalid addresses count
 * as failed here, although the toasts leave them out, and one of them is enough to lose the 🎉.
 */
function Summary({ results }: { results: BatchResult[] }) {
  const queued = results.filter(({ problem }) => !problem);
  const failed = results.filter(({ problem }) => problem);
  return (
    <div className="grid grid-cols-1 gap-5 wrap-anywhere">
      <div role="status" className="flex items-center gap-4">
        <span aria-hidden className="moon moon-today size-14 text-2xl">
          <MoonEmoji emoji={failed.length === 0 ? '🎉' : '📊'} place="inline" />
        </span>
        <h3 className="font-letter text-xl">Sending complete</h3>
      </div>
      <ResultList title="Queued" results={queued} />
      <ResultList title="Failed" results={failed} />
    </div>
  );
}

/**
 * An empty group renders nothing, so a batch without failures shows no "Failed (0)" heading.
 */
function ResultList({ title, results }: { title: string; results: BatchResult[] }) {
  if (results.length === 0) return null;
  return (
    <section>
      <h4 className="font-semibold">
        {title} ({results.length})
      </h4>
      <ul className="mt-1 grid gap-1">
        {results.map(({ greeting: { id, recipient }, to, problem }) => (
          <li key={id} className={problem ? 'text-berry' : ''}>
            {problem ? `✗ ${recipient}: ${problem}` : `✓ ${recipient} → ${to}`}
          </li>
        ))}
      </ul>
    </section>
  );
}
