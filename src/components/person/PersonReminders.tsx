/*
 * Shows the toggles for reminder days and, below them, either the hint or, when no day is
 * selected, a notice with a button that selects day 1 again.
 */
import { LINK_CLASS } from '../ui/styles.ts';
import { ReminderDayToggles } from './ReminderDayToggles.tsx';

/**
 * The parent holds the days; an empty array means off, and the hint is hidden then.
 */
type Props = { days: readonly number[]; onChange: (days: number[]) => void; hint?: string };

/** A person's reminder days. With none selected, reminders are off. */
export function PersonReminders({ days, onChange, hint }: Props) {
  return (
    <div>
      <ReminderDayToggles legend="Remind me" days={days} onChange={onChange} />
      {days.length > 0 ? (
        hint && <p className="mt-2 text-sm text-ink-soft">{hint}</p>
      ) : (
        <p className="flex flex-wrap items-center gap-x-3 text-sm">
          <span role="status">No reminders for this person.</span>
          <button type="button" className={LINK_CLASS} onClick={() => onChange([1])}>
            Turn reminders back on
          </button>
        </p>
      )}
    </div>
  );
}
