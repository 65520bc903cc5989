/*
 * Draws a panel with the state of the Mac notifications, a status line and a single button whose
 * label and action follow that state. `useMacReminders` supplies the state and the actions, and
 * the events provider supplies the names for the status line. The finished panel goes into the
 * registered slot through a portal, or is rendered in place when there is no slot.
 */
import { Bell } from 'lucide-react';
import { useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import type { SavedEvent } from '#rules/dateData.ts';
import type { Bridge } from '#rules/mac/channels.ts';
import type { AvailableReminderStatus } from '#rules/mac/records.ts';
import { MAC_REMINDER_TIME } from '../../utils/site/macApp.ts';
import { useEvents } from '../dates/EventsProvider.tsx';
import { Button } from '../ui/Button.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { getMacPanelSlot, subscribeMacPanelSlot } from './MacPanelSlot.tsx';
import { useMacReminders } from './useMacReminders.ts';

const reminderTimes = `${MAC_REMINDER_TIME} on your reminder days and on the day itself`;

/**
 * `undefined` selects the default locale of the runtime, and the time is shown in the machine's
 * own time zone.
 */
const formatReminderFireTime = (fireAt: number) =>
  new Date(fireAt).toLocaleString(undefined, {
    weekday: 'short',
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });

/**
 * The order of the checks matters: a denied permission outranks the on or off setting, and the
 * queue is only worth reading once reminders are on.
 */
function statusLine(status: AvailableReminderStatus, on: boolean, events: SavedEvent[]): string {
  if (status.permission === 'denied') {
    return 'Notifications for Tivalune are turned off in System Settings.';
  }
  if (!on) {
    return `A notification at ${reminderTimes}, even when this window is closed.`;
  }
  // `toSorted` returns a copy, so the array held in state is not reordered. Fire times of 300, 100
  // and 200 give 100 as `next`; an empty queue gives `undefined`.
  const [next] = status.queuedReminders.toSorted((a, b) => a.fireAt - b.fireAt);
  // An empty queue is only news to someone who has dates; without any, the general sentence below
  // is shown.
  if (!next && events.length > 0) return 'None of your dates has a reminder coming up.';
  if (!next) return `You get a notification at ${reminderTimes}.`;
  // The queue can name a date that is not in `events`. The line then gives only the time.
  const event = events.find(({ id }) => id === next.eventId);
  const name = event ? `${event.contactName || event.name || 'your next date'}, ` : '';
  return `Next: ${name}${formatReminderFireTime(next.fireAt)}.`;
}

type Props = { reminders: Bridge['macReminders']; accountId: string; showPanel: boolean };

/** Works on every screen, but shows only in a `MacPanelSlot` or when `showPanel` is set. */
export function MacRemindersPanel({ reminders, accountId, showPanel }: Props) {
  // Must stay above the early return: hooks have to run on each render, and this one keeps syncing
  // while the panel is hidden.
  const { status, on, ready, busy, message, turnOn, turnOff } = useMacReminders(
    reminders,
    accountId,
  );
  const { events } = useEvents();
  // Renders again when a slot mounts or unmounts, since the slot is a module variable that React
  // does not track.
  const slot = useSyncExternalStore(subscribeMacPanelSlot, getMacPanelSlot);
  // `status` is undefined until the first answer arrives, so the panel does not flash up before
  // then.
  if (!status?.available || !(slot || showPanel)) return null;

  // While the user is asked, macOS still refuses everything.
  const denied = status.permission === 'denied' && !busy;
  // First match wins: denied, then on, then off. Only turning on waits for `ready`, because it
  // syncs the dates; turning off needs none.
  const button = denied
    ? { label: 'Open System Settings', run: () => reminders.openSettings().catch(() => {}) }
    : on
      ? { label: 'Turn off', run: turnOff, disabled: busy }
      : { label: busy ? 'Turning on…' : 'Turn on', run: turnOn, disabled: busy || !ready };

  const panel = (
    <section
      aria-label="Mac notifications"
      className="paper flex flex-wrap items-center gap-x-4 gap-y-3 rounded-card border border-line px-5 py-4"
    >
      <Bell className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
      <div className="min-w-0 grow basis-56">
        <p className="font-semibold">
          {on && !denied ? 'Mac notifications are on' : 'Get a notification on this Mac'}
        </p>
        <p role="status" className="text-sm text-ink-soft wrap-anywhere">
          {message || statusLine(status, on, events)}
        </p>
      </div>
      <Button
        className={denied ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS}
        disabled={button.disabled}
        onClick={button.run}
      >
        {button.label}
      </Button>
    </section>
  );
  // The slot wins even if `showPanel` is set, so the panel never appears twice.
  if (slot) return createPortal(panel, slot);
  return <div className="mx-auto w-full max-w-6xl px-gutter pt-6">{panel}</div>;
}
