/*
 * Renders one saved date as a row with its countdown, reminder status, message status and actions.
 * Both status lines are derived from the event and the props on each render. The state held here
 * is a single value that says which of the reminders dialog, the export dialog and the delete
 * question is open, so at most one of them shows. Editing and deleting are handed to the parent
 * through callbacks, deleting only after an inline confirmation.
 */
import {
  Bell,
  BellOff,
  CalendarPlus,
  Check,
  CircleAlert,
  type LucideIcon,
  Send,
  Trash2,
} from 'lucide-react';
import type { ReactNode } from 'react';
import { formatDateKey } from '#rules/dateLabels.ts';
import { type OccurrenceMessage, occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { CountdownPill } from '../../components/dates/CountdownPill.tsx';
import { OccasionMoon } from '../../components/dates/OccasionMoon.tsx';
import { ReadyMessageAction } from '../../components/dates/ReadyMessageAction.tsx';
import { ActionMenu } from '../../components/ui/ActionMenu.tsx';
import { InlineConfirm } from '../../components/ui/InlineConfirm.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useOpening } from '../../hooks/useOpening.ts';
import { isMacAppStoreBuild } from '../../utils/browser/environment.ts';
import {
  dateKeyInZone,
  forOtherDay,
  lateMessageText,
  nextEventDateLabel,
} from '../../utils/dates/occasionCountdown.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import type { ReminderEligibility } from '../../utils/notifications/reminderPromise.ts';
import type { Reminder } from '../../utils/people/records.ts';
import { DateRemindersDialog } from './DateRemindersDialog.tsx';
import { CalendarExportDialog } from './export/CalendarExportDialog.tsx';
import { type ReminderStatus, reminderStatusLine } from './reminderStatus.ts';

/**
 * Drops every character except ASCII letters, digits, underscores and hyphens, so the id `a/b:1`
 * gives `date-more-ab1`. The menu button and the `openerId` of the delete question both use this
 * function, which keeps them pointing at the same element.
 */
export const moreButtonId = ({ id }: { id: string }) => `date-more-${id.replace(/[^\w-]/g, '')}`;

type Props = {
  event: ListedEvent;
  eligibility: ReminderEligibility;
  /** What the status depends on is still loading. */
  isPending: boolean;
  /**
   * Undefined when no reminder record was found for this date; the status line and the dialog both
   * accept that.
   */
  reminder?: Reminder;
  onEdit: (event: ListedEvent) => void;
  onDelete: (event: ListedEvent) => void;
};

/** A saved date in a list, with its reminders and what can be done with it. */
export function DateCard(props: Props) {
  const { event, reminder, onEdit, onDelete } = props;
  // Worked out once and used for both the message line and `ReadyMessageAction`, so the two
  // describe the same occurrence.
  const message = occurrenceMessage(event);
  const isUndelivered = message.state === 'failed';
  const messageLine = messageStatus(event, message);
  // The empty string stands for nothing being open.
  const { subject, open, close } = useOpening<'reminders' | 'export' | 'delete' | ''>('');
  const { key, label } = occasionDisplay(event);
  const name = event.name || event.title || '';
  // Used in the labels for screen readers, where an unnamed date reads "Edit this date". The
  // visible heading falls back to "Untitled date" instead, which is why `name` itself may stay
  // empty.
  const called = name || 'this date';
  const status = reminderStatusLine(event, props.eligibility, reminder);
  // A status that already has a reason is shown at once, even while data is loading. One without a
  // reason waits behind the grey placeholder bar, because its text may still change.
  const statusPending = props.isPending && !status.reason;
  const hasFailed = status.outcome === 'failed';

  return (
    <div className="border-b border-line py-5">
      <div className="grid grid-cols-[auto_1fr] items-center gap-x-4 gap-y-4 sm:gap-x-6 lg:grid-cols-[auto_1fr_auto]">
        <OccasionMoon
          occasion={key}
          daysAway={event.daysAway ?? undefined}
          className="size-12 self-start"
        />
        <div className="min-w-0">
          <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
            <h3 className="min-w-0 font-letter text-lg wrap-anywhere">{name || 'Untitled date'}</h3>
            <CountdownPill daysAway={event.daysAway} />
          </div>
          <p className="text-sm text-ink-soft">
            {[label, nextEventDateLabel(event)].filter(Boolean).join(' · ')}
          </p>
          {statusPending ? (
            <span aria-hidden className="mt-2 block h-4 w-64 max-w-full rounded-control bg-mist" />
          ) : (
            <StatusLine Icon={statusIcon(status)} isError={hasFailed}>
              {status.label}
            </StatusLine>
          )}
          {messageLine && (
            <StatusLine Icon={isUndelivered ? CircleAlert : Send} isError={isUndelivered}>
              {messageLine}
            </StatusLine>
          )}
        </div>
        <div className="flex flex-wrap items-center gap-2 max-lg:col-span-2 sm:max-lg:col-span-1 sm:max-lg:col-start-2">
          <ReadyMessageAction event={event} message={message} />
          <button
            type="button"
            aria-label={`Edit ${called}`}
            className={SECONDARY_BUTTON_CLASS}
            onClick={() => onEdit(event)}
          >
            Edit
          </button>
          <ActionMenu
            buttonId={moreButtonId(event)}
            label=""
            ariaLabel={`More actions for ${called}`}
            items={[
              {
                key: 'reminders',
                label: 'Reminders',
                icon: Bell,
                opensDialog: true,
                onSelect: () => open('reminders'),
              },
              {
                key: 'export',
                label: 'Add to calendar',
                icon: CalendarPlus,
                hidden: isMacAppStoreBuild(),
                opensDialog: true,
                onSelect: () => open('export'),
              },
              {
                key: 'delete',
                label: 'Delete',
                icon: Trash2,
                danger: true,
                onSelect: () => open('delete'),
              },
            ]}
          />
        </div>
      </div>
      {subject === 'delete' && (
        <div className="mt-4">
          <InlineConfirm
            label="Confirm delete"
            question={deleteQuestion(event)}
            confirmLabel="Delete"
            onConfirm={() => {
              // The question is closed before the parent is told, so the row is back in its plain
              // state whatever the parent then does with the event.
              close();
              onDelete(event);
            }}
            openerId={moreButtonId(event)}
            onCancel={close}
          />
        </div>
      )}
      {subject === 'reminders' && (
        <DateRemindersDialog
          event={event}
          reminder={reminder}
          eligibility={props.eligibility}
          onClose={close}
        />
      )}
      {subject === 'export' && <CalendarExportDialog event={event} onClose={close} />}
    </div>
  );
}

/**
 * An outcome takes precedence over a reason: `sent` gives a check mark and any other outcome a
 * warning sign. Without an outcome, a reason gives the crossed-out bell and no reason the plain
 * one.
 */
function statusIcon({ reason, outcome }: ReminderStatus): LucideIcon {
  if (outcome) return outcome === 'sent' ? Check : CircleAlert;
  return reason ? BellOff : Bell;
}

type StatusProps = { Icon: LucideIcon; isError?: boolean; children: ReactNode };

function StatusLine({ Icon, isError = false, children }: StatusProps) {
  return (
    <p className={`mt-1 flex gap-2 text-sm ${isError ? 'text-berry' : ''}`}>
      <Icon className="mt-0.5 size-4 shrink-0" strokeWidth={1.75} aria-hidden />
      <span className="min-w-0 wrap-anywhere">{children}</span>
    </p>
  );
}

/**
 * Builds the sentence about the message for one occurrence. The order of the checks decides which
 * fact wins: a failure comes before waiting, and waiting before marked or sent. An empty result
 * means that the card shows no message line at all.
 */
function messageStatus(event: ListedEvent, { state, occurrence, send }: OccurrenceMessage): string {
  // Inserted directly after the word "message" in the sentences below, so it has to bring its own
  // leading space when it is not empty.
  const of = forOtherDay(event, occurrence.dateKey);
  // Without a send there is something to tell only if the message is ready and belongs to another
  // day; all other cases stay silent.
  if (!send) return of && state === 'ready' ? `${lateMessageText(occurrence.dateKey)}.` : '';
  // An empty recipient leaves this part empty, and the sentence closes up without a gap because
  // the space belongs to the part itself. `on` works the same way.
  const to = send.to && ` to ${send.to}`;
  if (state === 'failed') return `Your message${of}${to} couldn't be delivered.`;
  if (send.isWaiting) return `Your message${of}${to} is on its way.`;
  // The moment of sending is first turned into a calendar day, because `formatDateKey` works on
  // day keys and not on times.
  const on = send.at && ` on ${formatDateKey(dateKeyInZone(send.at), 'monthDay')}`;
  // Names no recipient, even if `to` is filled, since this case rests on the user's own mark.
  if (state === 'marked') return `You marked your message${of} as sent${on}.`;
  // Any state that reaches this line reads as sent, so a new state with a send needs its own
  // branch above.
  return `Message${of} sent${to}${on}.`;
}

/**
 * Deleting a date that comes from a contact also moves that person to the trash, so the question
 * has to say so. This needs both the source and a contact id; if either is lacking, the short
 * question is used.
 */
function deleteQuestion({ source, contactId, contactName, name }: ListedEvent): string {
  if (source !== 'contact' || !contactId) return 'Delete this date?';
  const person = contactName || name || 'This person';
  return `Delete this date? It belongs to ${person} on People, so ${person} moves to trash. You can restore them from People.`;
}
