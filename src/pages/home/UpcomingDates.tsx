/*
 * Shows the next dates as rows, with a heading, an optional add button and an optional form above
 * them. The events pass through useUpcomingDates, and from the resulting rows the component picks
 * one to carry the panel and one to hold the primary action. Below the heading the first match
 * wins: rows, then the loading state, then the empty box, which stays away after a failed load.
 * The record callback reports clicks on the add button and is handed on to the rows.
 */
import { ArrowRight, Plus } from 'lucide-react';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { LoadingDates } from '../../components/dates/LoadingDates.tsx';
import { EmptyBox } from '../../components/ui/EmptyBox.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/ui/styles.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { reminderPromise } from '../../utils/notifications/reminderPromise.ts';
import { DateRow, isDue } from './DateRow.tsx';
import type { RecordAction } from './firstReminderLog.ts';
import { useUpcomingDates } from './useUpcomingDates.ts';

type Props = {
  events: readonly ListedEvent[];
  loading: boolean;
  failed: boolean;
  record: RecordAction;
  /** Opens the form; without it there is another way to add a date on the page. */
  onAdd?: () => void;
  /** The form, while it is open. */
  form?: ReactNode;
};

/** The next dates, and whether a message is ready for each. */
export function UpcomingDates({ events, loading, failed, record, onAdd, form }: Props) {
  const { shown, more, total } = useUpcomingDates(events);
  const eligibility = useReminderEligibility();
  // Keeps the order of shown, so due[0] below is the first due row and the only one given a panel.
  const due = shown.filter(isDue);
  // Finds the first due date whose message is in state ready or failed. If there is none, waiting
  // is undefined and the add button keeps the primary style.
  const waiting = due.find(({ message }) => ['ready', 'failed'].includes(message.state));
  // An open form takes the emphasis away from the rows: primary becomes false, which equals no
  // date, so no row is primary.
  const primary = !form && waiting;
  return (
    <>
      <div className="flex flex-wrap items-end gap-x-6 gap-y-4">
        <div>
          <h1 className="font-letter text-3xl">Upcoming dates</h1>
          <p className="mt-2 text-ink-soft">
            {reminderPromise(
              'We email you the day before, or when you choose, with your message ready.',
              eligibility,
            )}
          </p>
        </div>
        {onAdd && !form && (
          <button
            id="add-date"
            type="button"
            className={`${waiting ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS} sm:ml-auto`}
            onClick={() => {
              record('dashboard_add_date_clicked', { eventCount: total });
              onAdd();
            }}
          >
            <Plus className="size-5" strokeWidth={1.75} aria-hidden />
            Add a date
          </button>
        )}
      </div>
      {form && <div className="mt-8">{form}</div>}
      {shown.length > 0 ? (
        <>
          <ul className="mt-8">
            {shown.map((date) => (
              <DateRow
                key={date.id}
                date={date}
                record={record}
                hasPanel={date === due[0]}
                primary={date === primary}
              />
            ))}
          </ul>
          <Link to="/events" className={`${LINK_CLASS} mt-5`}>
            {more ? `See all dates (${more} more)` : 'See all dates'}
            <ArrowRight className="size-4" strokeWidth={1.75} aria-hidden />
          </Link>
        </>
      ) : loading ? (
        <LoadingDates />
      ) : (
        !failed && (
          <div className="mt-8">
            <EmptyBox
              title="No upcoming dates yet"
              text="Add a birthday or work anniversary and it will show up here."
            />
          </div>
        )
      )}
    </>
  );
}
