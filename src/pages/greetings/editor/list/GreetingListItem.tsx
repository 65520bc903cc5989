/*
 * Draws one saved message with its facts, its text and the actions that fit its state. Nearly
 * everything depends on the send status: null means never emailed, 'failed' allows another try,
 * and any other status counts as on its way and swaps the Send button for a link. The item changes
 * nothing itself; each click passes the greeting to a handler in actions, and the results come
 * back as props such as rewrite, check and isCopied.
 */
import { Link } from 'react-router';
import { greetingLanguageLabel, greetingStyleLabel } from '#rules/messages/greetingOptions.ts';
import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { asInspiration, inspirationIn } from '#rules/messages/templateGreeting.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { useEvents } from '../../../../components/dates/EventsProvider.tsx';
import { SendStatusBadge } from '../../../../components/greetings/SendStatusBadge.tsx';
import { ActionMenu } from '../../../../components/ui/ActionMenu.tsx';
import { Button } from '../../../../components/ui/Button.tsx';
import { InlineConfirm } from '../../../../components/ui/InlineConfirm.tsx';
import { Message } from '../../../../components/ui/Message.tsx';
import { SelectionCheckbox } from '../../../../components/ui/SelectionCheckbox.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../../components/ui/styles.ts';
import { emailStatus } from '../../../../config/emailStatus.ts';
import type { Selection } from '../../../../hooks/useSelection.ts';
import { isMacAppStoreBuild } from '../../../../utils/browser/environment.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import {
  canCheckDelivery,
  emailSendStatus,
  longDateOf,
  sendStatusSentence,
} from '../../../../utils/greetings/sendStatus.ts';
import type { Progress } from './useRewrites.ts';

/**
 * Most of these are menu entries. 'copy' has its own button, and 'askToDelete' only opens the
 * question that 'delete' and 'keep' answer.
 */
type Action =
  | 'copy'
  | 'send'
  | 'preview'
  | 'share'
  | 'check'
  | 'rewrite'
  | 'mark'
  | 'askToDelete'
  | 'delete'
  | 'keep';

/**
 * Being a Record, it makes the list supply a handler for each action, so a new name in Action
 * won't compile until it has one.
 */
export type GreetingActions = Record<Action, (greeting: Greeting) => void>;

type Props = {
  greeting: Greeting;
  actions: GreetingActions;
  /** Without it the item has no checkbox. */
  selection?: Selection;
  /**
   * Progress of a rewrite and of a delivery check, each undefined if none was started for this
   * greeting. A busy one disables its menu entry; a problem is shown as a message in the item.
   */
  rewrite?: Progress;
  check?: Progress;
  /** The draft that was just written is a template, because no AI service is set up. */
  isTemplate: boolean;
  isCopied: boolean;
  isConfirmingDelete: boolean;
};

/**
 * Builds the warning under a template draft. It admits that typed details were left out only if
 * there were any.
 */
function templateNote({ additionalContext = '' }: Greeting): string {
  const example = asInspiration(inspirationIn(additionalContext));
  // The context may hold nothing but the inspiration example, which the user didn't type. Blank
  // text or exactly that example gives no addition; the example plus a few typed words differs
  // from it and adds ', without the details you typed'.
  const hasDetails = additionalContext.trim() !== '' && additionalContext !== example;
  const leftOut = hasDetails ? ', without the details you typed' : '';
  return `This server has no AI service, so this is one of Tivalune's English templates${leftOut}.`;
}

export function GreetingListItem(props: Props) {
  const { greeting, actions, selection, rewrite, check, isCopied, isConfirmingDelete } = props;
  const { id, recipient, occasion, style, language, text } = greeting;
  // Stands in for an empty name in the labels for screen readers; the heading shows the recipient
  // as it is.
  const name = recipient || 'recipient';
  const status = emailSendStatus(greeting);
  const isEmailed = status !== null;
  // A failed email is emailed but not on its way. It therefore keeps a Send button, labelled 'Send
  // again', and can still be marked by hand, but it is no longer offered a rewrite.
  const isOnItsWay = isEmailed && status !== 'failed';
  const { greetingPaused } = emailStatus;
  const menuId = `message-more-${id}`;
  // The link that replaces the Send button takes its ID, so the dialog returns the focus to it.
  const sendId = `message-send-${id}`;
  // Style and language may be missing. The empty entries are filtered out before joining, so no
  // stray dots appear between the facts.
  const facts = [
    longDateOf(greeting.createdAt),
    occasionTypeLabel(occasion),
    style && greetingStyleLabel(style),
    language && greetingLanguageLabel(language),
  ];
  // The action's name serves as both the key and the index into actions, so an entry can't call
  // the wrong handler.
  const item = (action: Action, label: string) => ({
    key: action,
    label,
    onSelect: () => actions[action](greeting),
  });
  // Entries that don't apply are left in the array as false. A draft, for example, gets preview,
  // share, rewrite, mark and delete, while a message on its way gets preview, 'Send it again',
  // share and delete, plus the delivery check if canCheckDelivery allows it. The app-store build
  // drops the rewrite, and a pause in sending drops 'Send it again'.
  const menu = [
    item('preview', 'Preview email'),
    isOnItsWay && !greetingPaused && { ...item('send', 'Send it again'), opensDialog: true },
    { ...item('share', 'Share…'), opensDialog: true },
    canCheckDelivery(greeting) && { ...item('check', 'Check delivery'), disabled: check?.busy },
    !isEmailed &&
      !isMacAppStoreBuild() && { ...item('rewrite', 'Rewrite with AI'), disabled: rewrite?.busy },
    !isOnItsWay && item('mark', greeting.sent ? 'Mark as not sent' : 'Mark as sent'),
    { ...item('askToDelete', 'Delete'), danger: true },
  ];
  const sendLabel = isEmailed ? 'Send again' : 'Send';
  // One status line serves both jobs; if both run at once, the rewrite is the one named.
  const busyText = rewrite?.busy ? 'Rewriting…' : check?.busy && 'Checking delivery…';

  return (
    <div id={`message-${id}`} className="grid grid-cols-1 gap-3 border-t border-line py-5">
      <div className="flex items-start gap-4">
        {selection && (
          <span className="mt-1 flex">
            <SelectionCheckbox
              label={`Select the message for ${name}`}
              checked={selection.selected.has(id)}
              onChange={() => selection.toggle(id)}
            />
          </span>
        )}
        <div className="min-w-0 grow wrap-anywhere">
          <div className="flex items-start justify-between gap-3">
            <h3 className="font-letter text-lg">To: {recipient}</h3>
            <SendStatusBadge greeting={greeting} all className="mt-0.5 shrink-0" />
          </div>
          <p className="text-sm text-ink-soft">{facts.filter(Boolean).join(' · ')}</p>
          {isEmailed && (
            <p className={`mt-1 text-sm ${isOnItsWay ? 'text-ink-soft' : 'text-berry'}`}>
              {sendStatusSentence(greeting)}
            </p>
          )}
        </div>
      </div>
      <Message tone="warning">{check?.problem}</Message>
      <Message tone="warning">{props.isTemplate && templateNote(greeting)}</Message>
      <p
        dir="auto"
        className="whitespace-pre-wrap rounded-control bg-mist p-4 font-letter wrap-anywhere"
      >
        {text}
      </p>
      <div className="flex flex-wrap items-center gap-2">
        <button
          type="button"
          className={SECONDARY_BUTTON_CLASS}
          onClick={() => actions.copy(greeting)}
        >
          {isCopied ? 'Copied' : 'Copy'}
        </button>
        {isOnItsWay ? (
          <SentLink id={sendId} greeting={greeting} name={name} />
        ) : (
          <Button
            id={sendId}
            title="Email this message"
            aria-label={`${sendLabel} the message to ${name}`}
            disabled={greetingPaused || rewrite?.busy}
            className={SECONDARY_BUTTON_CLASS}
            onClick={() => actions.send(greeting)}
          >
            {sendLabel}
          </Button>
        )}
        <ActionMenu
          label=""
          buttonId={menuId}
          ariaLabel={`More actions for the message to ${name}`}
          items={menu}
          className="ml-auto"
        />
      </div>
      {isConfirmingDelete && (
        <InlineConfirm
          label={`Delete the message to ${name}`}
          question="Delete this message?"
          confirmLabel="Delete"
          onConfirm={() => actions.delete(greeting)}
          openerId={menuId}
          onCancel={() => actions.keep(greeting)}
        />
      )}
      {busyText && (
        <p role="status" className="text-sm text-ink-soft">
          {busyText}
        </p>
      )}
      <Message tone="error">{rewrite?.problem}</Message>
    </div>
  );
}

/** The reminder page shows a send only for a while; the list of sent messages has all. */
function SentLink({ id, greeting, name }: { id: string; greeting: Greeting; name: string }) {
  // No date is found if the greeting belongs to none or its date is gone; message and page are
  // then undefined, and the link leads to the list of sent messages.
  const event = useEvents().events.find((date) => date.id === greeting.eventId);
  const message = event && occurrenceMessage(event, { wanted: greeting.dateKey });
  // The same occurrence may by now show a different send, so the greeting's own ID has to match
  // before the link points to the reminder page.
  const isShown = message?.send?.greetingId === greeting.id;
  const page = event && reminderPath(event.id, { on: message?.occurrence.dateKey });
  return (
    <Link
      id={id}
      to={(isShown && page) || '/delivery-tracking'}
      aria-label={`View what you sent to ${name}`}
      className={SECONDARY_BUTTON_CLASS}
    >
      View what you sent
    </Link>
  );
}
