import { type DeliveredGreeting, trackingOf } from './sendStatus.ts';

type SentGreeting = DeliveredGreeting & { eventId?: unknown };

/** Messages for a date are sent without open tracking, and so are all through a mail server. */
export function isTrackableSend(greeting: DeliveredGreeting): boolean {
  const { isKnown, isOff, opens, clicks } = trackingOf(greeting);
  return isKnown && (opens > 0 || clicks > 0 || !isOff);
}

export type SentSummary = ReturnType<typeof sentSummary>;

const share = (part: number, whole: number) => (whole ? Math.round((part / whole) * 100) : 0);

/** How many of the mailed messages were opened and clicked. */
export function sentSummary(sends: readonly SentGreeting[]) {
  const opened = sends.filter((send) => trackingOf(send).opens > 0).length;
  const clicked = sends.filter((send) => trackingOf(send).clicks > 0).length;
  const tracked = sends.filter(isTrackableSend).length;
  const untracked = sends.filter((send) => !isTrackableSend(send));
  return {
    total: sends.length,
    tracked,
    untracked: untracked.length,
    isUntrackedForDates: untracked.every((send) => trackingOf(send).isOff && send.eventId),
    opened,
    clicked,
    unopened: tracked - opened,
    openRate: share(opened, tracked),
    clickRate: share(clicked, opened),
    totalOpens: sends.reduce((sum, send) => sum + trackingOf(send).opens, 0),
  };
}

/** Explains why the rates don't cover all messages; empty when they do. */
export function trackingNote(summary: SentSummary): string {
  const { total, tracked, untracked, isUntrackedForDates } = summary;
  if (untracked === 0) return '';
  if (tracked === 0) {
    const why = isUntrackedForDates
      ? ': messages sent for a date go out without open tracking'
      : '';
    return `Opens can't be seen for ${total === 1 ? 'this send' : 'these sends'}${why}.`;
  }
  const which = isUntrackedForDates ? ' (messages sent for a date)' : '';
  const them = untracked === 1 ? 'it' : 'them';
  return `Opens can't be seen for ${untracked} of these ${total} sends${which}, so the rates leave ${them} out.`;
}
