/*
 * Renders one upcoming date as a list item, either as a large panel or as a compact grid row. Both
 * layouts share the name, the occasion line, the status line and the action, which are worked out
 * before the layout is chosen. The status comes from the date's message, whose occurrence can be a
 * different day from the row's own next one, so the two day counts must not be mixed up. Clicks on
 * the action are reported through the function that the parent passes in.
 */
import { Check, CircleAlert, Send } from 'lucide-react';
import { formatDateKey } from '#rules/dateLabels.ts';
import type { OccurrenceMessage } from '#rules/messages/readyMessage.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { moonPhase } from '../../components/dates/moonPhase.ts';
import { OccasionMoon } from '../../components/dates/OccasionMoon.tsx';
import { ReadyMessageAction } from '../../components/dates/ReadyMessageAction.tsx';
import {
  daysAwayLabel,
  forOtherDay,
  lateMessageText,
} from '../../utils/dates/occasionCountdown.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import type { RecordAction } from './firstReminderLog.ts';

/**
 * daysAway counts to the row's own day, while message.occurrence has its own count, which is
 * negative for a day gone by.
 */
export type UpcomingDate = ListedEvent & { daysAway: number; message: OccurrenceMessage };

/** Whether it is today or tomorrow. */
export const isDue = ({ daysAway }: UpcomingDate) => daysAway === 0 || daysAway === 1;

/** Whether its message is for a day that has gone by, and can still be sent. */
const isLate = ({ message }: UpcomingDate) =>
  message.state === 'ready' && message.occurrence.daysAway < 0;

/** What there is to say of a date's message; a row that isn't due keeps quiet about its next one. */
function messageStatus(date: UpcomingDate): string {
  // The first match wins, so the order matters: a failed or marked message says so whatever its
  // send reports, and a waiting send reads as on its way before the sent state is looked at.
  const { state, send, occurrence } = date.message;
  // This is joined straight onto the word before it, so it has to bring its own leading space or
  // be empty.
  const of = forOtherDay(date, occurrence.dateKey);
  if (state === 'failed') return `Your message${of} couldn't be delivered`;
  if (state === 'marked') return `Message${of} marked as sent`;
  if (send?.isWaiting) return `Message${of} on its way`;
  if (state === 'sent') return `Message${of} sent`;
  if (isLate(date)) return lateMessageText(occurrence.dateKey);
  // With a ready message and daysAway 5 this gives an empty string, and the row then shows no
  // status; with daysAway 1 it gives the text.
  return state === 'ready' && isDue(date) ? 'Your message is ready' : '';
}

type Props = {
  date: UpcomingDate;
  record: RecordAction;
  /** Whether it stands on a panel, as the first date that is due does. */
  hasPanel: boolean;
  /** Whether its action is the screen's primary button. */
  primary: boolean;
};

export function DateRow({ date, record, hasPanel, primary }: Props) {
  const { daysAway, message } = date;
  const { key, label } = occasionDisplay(date);
  const day = formatDateKey(nextEventDateKey(date), 'long');
  // The || operator also skips empty strings, so a blank name falls through to the title, then to
  // the contact's name.
  const name = date.name || date.title || date.contactName || 'Untitled date';
  const about = label ? `${label} · ${day}` : day;
  const hasFailed = message.state === 'failed';
  const status = messageStatus(date);
  // A late message is in the ready state, so it can't have failed as well, and these two tests
  // never compete.
  const Icon = hasFailed ? CircleAlert : isLate(date) ? Send : Check;
  // An empty status makes this an empty string, which React renders as nothing and which also
  // drops the paragraph around it in the plain row.
  const statusLine = status && (
    <span className={`inline-flex items-center gap-2 ${hasFailed ? 'text-berry' : ''}`}>
      <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
      {status}
    </span>
  );
  // Built before the layouts split, so panel and row report the same details. The event type sent
  // is the key from occasionDisplay, not a field read from the date.
  const action = (
    <ReadyMessageAction
      event={date}
      message={message}
      primary={primary}
      onReview={() => record('dashboard_ready_message_clicked', { eventId: date.id, daysAway })}
      onWrite={() =>
        record('dashboard_event_write_message_clicked', {
          eventId: date.id,
          eventType: key,
          daysAway,
        })
      }
    />
  );

  if (hasPanel) {
    return (
      <li className="sky-dusk relative my-3 overflow-hidden first:mt-0 rounded-card p-6 sm:p-9">
        <span
          aria-hidden
          className={`${moonPhase(daysAway)} absolute -right-5 -top-16 size-30 sm:-right-28 sm:-top-14 sm:size-96 lg:right-8`}
        />
        <div className="relative sm:pr-64 lg:pr-100">
          <p className="font-semibold">{daysAwayLabel(daysAway)}</p>
          <h2 className="mt-2 font-letter text-2xl wrap-anywhere sm:text-3xl">{name}</h2>
          <p className="mt-1">{about}</p>
          <div className="mt-5 sm:mt-7 flex flex-wrap items-center gap-x-5 gap-y-3">
            {action}
            {statusLine}
          </div>
        </div>
      </li>
    );
  }
  // From the sm breakpoint on, sm:contents dissolves the inner wrapper, so the day count and the
  // action become cells of the four-column grid. Below it they sit together in the second column.
  return (
    <li className="grid grid-cols-[auto_1fr] items-center gap-x-4 gap-y-2 border-b border-line py-5 sm:grid-cols-[auto_1fr_auto_12.5rem] sm:gap-x-6">
      <OccasionMoon occasion={key} daysAway={daysAway} />
      <div>
        <h2 className="font-letter text-lg wrap-anywhere">{name}</h2>
        <p className="text-sm text-ink-soft">{about}</p>
        {statusLine && <p className="mt-1 text-sm">{statusLine}</p>}
      </div>
      <div className="col-start-2 flex flex-wrap items-center justify-between gap-x-4 gap-y-2 sm:contents">
        <span className="font-semibold">{daysAwayLabel(daysAway)}</span>
        {action}
      </div>
    </li>
  );
}
