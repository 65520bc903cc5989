/*
 * Shows the saved messages, filters them and carries out what the items and the selection bar ask
 * for. The live list passes through the delivery checks, the corrections from the user's dates and
 * the active filter before it is drawn. Handlers write to the store and leave it to the live list
 * to bring the change back, so they hold no copy of their own. Before an item may vanish, its
 * focus is moved to the heading.
 */
import { useRef, useState } from 'react';
import { Link } from 'react-router';
import { withCorrections } from '#rules/messages/chosenMessage.ts';
import { inviteFor } from '#rules/messages/greetingEmail.ts';
import { useEvents } from '../../../../components/dates/EventsProvider.tsx';
import { LoadingMessages } from '../../../../components/greetings/LoadingMessages.tsx';
import type { AiConsent } from '../../../../components/greetings/useAiConsent.tsx';
import { Announcement } from '../../../../components/ui/Announcement.tsx';
import { ChipGroup } from '../../../../components/ui/ChipGroup.tsx';
import { EmptyBox } from '../../../../components/ui/EmptyBox.tsx';
import { LongList } from '../../../../components/ui/LongList.tsx';
import { Message } from '../../../../components/ui/Message.tsx';
import { useFlash } from '../../../../hooks/useFlash.ts';
import { useOpening } from '../../../../hooks/useOpening.ts';
import { useSelection } from '../../../../hooks/useSelection.ts';
import { copyToClipboard } from '../../../../utils/browser/clipboard.ts';
import { isMacAppStoreBuild } from '../../../../utils/browser/environment.ts';
import { logger } from '../../../../utils/browser/logger.ts';
import {
  deleteGreeting,
  type Greeting,
  markGreetingSent,
} from '../../../../utils/greetings/savedGreetings.ts';
import { BatchSendDialog } from '../send/BatchSendDialog.tsx';
import { GreetingEmailPreviewModal } from '../send/GreetingEmailPreviewModal.tsx';
import { SendGreetingDialog } from '../send/SendGreetingDialog.tsx';
import { ShareSheet } from '../share/ShareSheet.tsx';
import { shareCardDismissed, ViralShareCard } from '../share/ViralShareCard.tsx';
import { type GreetingActions, GreetingListItem } from './GreetingListItem.tsx';
import { messageFilters } from './messageFilters.ts';
import { SelectionBar } from './SelectionBar.tsx';
import { useDeliveryChecks } from './useDeliveryChecks.ts';
import { useRevealNew } from './useRevealNew.ts';
import { useRewrites } from './useRewrites.ts';

/** A dialog keeps its greeting as it was on opening, whatever the live list does meanwhile. */
type OpenDialog =
  | { kind: 'send' | 'preview' | 'share'; greeting: Greeting }
  | { kind: 'batch'; greetings: Greeting[] };

type Props = {
  uid: string;
  consent: AiConsent;
  /** Undefined until they have loaded. */
  greetings?: Greeting[];
  loadError?: string;
  /** A draft for which a template stands in, because no AI service is set up. */
  templateId: string;
  onTemplate: (greetingId: string) => void;
};

const idsOf = (greetings: Greeting[]) => greetings.map(({ id }) => id);

/** The user's saved messages, with everything that can be done to them. */
export function YourMessages(props: Props) {
  const { uid, consent, greetings: live, loadError, templateId, onTemplate } = props;
  const { greetings: checked, checks, checkDelivery } = useDeliveryChecks(live);
  // From here on greetings is what gets filtered, selected and drawn. Only the loading state is
  // read from live, because an empty list and one that hasn't loaded must look different.
  const greetings = withCorrections(checked, useEvents().events);
  const revealed = useRevealNew(live);
  const heading = useRef<HTMLHeadingElement>(null);
  /** Moves focus out of an item that is about to be removed. */
  const leaveItem = ({ id }: Greeting) => {
    // The ID matches the outer element of GreetingListItem. If the focus is elsewhere on the page,
    // it is left there.
    const hasFocus = document.getElementById(`message-${id}`)?.contains(document.activeElement);
    if (hasFocus) heading.current?.focus({ preventScroll: true });
  };
  const { rewrites, rewriteGreeting } = useRewrites({
    uid,
    consent,
    onReplace: leaveItem,
    onTemplate,
  });
  const [filter, setFilter] = useState('all');
  // The filter that applies can differ from the chosen one: a list too short or too uniform to
  // offer options falls back to 'all'. The choice stays in filter, so it counts again once there
  // are options.
  const { options, active } = messageFilters(greetings, filter);
  const shown = greetings.filter(active.fits);
  const selection = useSelection(idsOf(greetings), idsOf(shown));
  // Taken from all greetings and not just the shown ones, so a selected message that the filter
  // hides is still sent or copied.
  const selected = greetings.filter(({ id }) => selection.selected.has(id));
  const [copiedId, flashCopied] = useFlash<string>(2000);
  // Holds a single ID, so asking about a second message closes the question on the first.
  const [deletingId, setDeletingId] = useState<string>();
  // One subject for all four dialogs, so at most one of them is open at a time.
  const { subject: dialog, open, close } = useOpening<OpenDialog | undefined>(undefined);
  const [showsShareCard, setShowsShareCard] = useState(false);

  const actions: GreetingActions = {
    // The item says 'Copied' only if the clipboard really took the text. A missing text is copied
    // as an empty one.
    copy: async ({ id, text = '' }) => (await copyToClipboard(text)) && flashCopied(id),
    send: (greeting) => open({ kind: 'send', greeting }),
    preview: (greeting) => open({ kind: 'preview', greeting }),
    share: (greeting) => open({ kind: 'share', greeting }),
    check: checkDelivery,
    rewrite: rewriteGreeting,
    // Flips the sent mark. The share card may follow only when a message becomes sent, its
    // occasion has an invitation, the build isn't the app-store one and the card wasn't dismissed
    // before; in other cases a successful change hides it.
    mark(greeting) {
      const { sent } = greeting;
      // Tries the filter on the greeting as it will be. With 'notSent' active, marking a draft as
      // sent takes it off the list, so the focus has to leave first; under 'all' it stays where it
      // is.
      if (!active.fits({ ...greeting, sent: !sent })) leaveItem(greeting);
      const mayInvite = inviteFor(greeting.occasion) !== '' && !isMacAppStoreBuild();
      markGreetingSent(uid, greeting, !sent).then(
        () => setShowsShareCard(!sent && mayInvite && !shareCardDismissed.get()),
        (error) => logger.warn('The message was not marked:', error),
      );
    },
    askToDelete: ({ id }) => setDeletingId(id),
    delete(greeting) {
      // Has to come before the deletion: once the item is out of the page, the browser has dropped
      // its focus and leaveItem can't tell that it was there.
      leaveItem(greeting);
      deleteGreeting(uid, greeting).catch((error) =>
        logger.warn('The message was not deleted:', error),
      );
    },
    keep: () => setDeletingId(undefined),
  };

  return (
    <section className="flex flex-col lg:pt-6">
      <h2
        id="your-messages"
        ref={heading}
        tabIndex={-1}
        className="font-letter text-2xl outline-none"
      >
        Your messages
      </h2>
      <Announcement>
        {revealed && `New message to ${revealed.recipient}: ${revealed.text}`}
      </Announcement>
      {options.length > 0 && (
        <ChipGroup
          label="Show"
          options={options}
          value={active.value}
          onChange={(value = 'all') => setFilter(value)}
          className="mt-3"
        />
      )}
      {shown.length > 1 && (
        <SelectionBar
          selection={selection}
          selected={selected}
          onSend={() => open({ kind: 'batch', greetings: selected })}
        />
      )}
      <div className="mt-3">
        {loadError ? (
          <Message tone="error">{loadError}</Message>
        ) : !live ? (
          <LoadingMessages />
        ) : shown.length === 0 ? (
          <EmptyBox heading="h3" {...(active.empty ?? nothingSaved)} />
        ) : (
          <LongList
            label="Your messages"
            items={shown}
            kept={[shown[0]?.id]} // A new message is scrolled to.
            className="border-b border-line"
          >
            {(greeting) => (
              <GreetingListItem
                greeting={greeting}
                actions={actions}
                selection={shown.length > 1 ? selection : undefined}
                rewrite={rewrites[greeting.id]}
                isTemplate={greeting.id === templateId}
                check={checks[greeting.id]}
                isCopied={copiedId === greeting.id}
                isConfirmingDelete={deletingId === greeting.id}
              />
            )}
          </LongList>
        )}
      </div>

      {dialog?.kind === 'send' && (
        <SendGreetingDialog uid={uid} greeting={dialog.greeting} onClose={close} />
      )}
      {dialog?.kind === 'preview' && (
        <GreetingEmailPreviewModal greeting={dialog.greeting} onClose={close} />
      )}
      {dialog?.kind === 'share' && (
        <ShareSheet
          uid={uid}
          greeting={dialog.greeting}
          onCopied={() => flashCopied(dialog.greeting.id)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'batch' && (
        <BatchSendDialog
          greetings={dialog.greetings}
          onClose={() => {
            // The dialog has its own array of greetings, so clearing the selection doesn't affect
            // what it was given. The selection goes on any close, whether or not something was
            // sent.
            close();
            selection.clear();
          }}
        />
      )}
      {showsShareCard && !dialog && <ViralShareCard onClose={() => setShowsShareCard(false)} />}
    </section>
  );
}

/**
 * The text for a list without a filter message of its own. It can stand below the component
 * because it is read only when that renders, after the module has loaded.
 */
const nothingSaved = {
  title: 'No saved messages yet',
  text: (
    <>
      This list shows the messages you write or save on this page. The messages ready for your dates
      are on the{' '}
      <Link to="/home" className="font-semibold text-pine underline underline-offset-4">
        Dashboard
      </Link>
      , under Review & send.
    </>
  ),
};
