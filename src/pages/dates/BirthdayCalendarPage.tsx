/*
 * Turns the shared list of events into a month grid, a short list of the nearest dates and a
 * privacy section. Both views use just the events with a known number of days until they occur, so
 * an event without one appears in neither. The displayed month is the only state held here:
 * changing it regroups the dates by day, while the list below the grid does not depend on it.
 */
import { useMemo, useState } from 'react';
import { todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { DayNumber, MonthGrid, monthOf } from '../../components/dates/MonthGrid.tsx';
import { OccasionMoon } from '../../components/dates/OccasionMoon.tsx';
import { SEO } from '../../components/head/SEO.tsx';
import { WORKSPACE_PAGE_CLASS } from '../../components/ui/styles.ts';
import { datesByDay } from '../../utils/dates/calendarOccurrence.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { CalendarPrivacy } from './CalendarPrivacy.tsx';
import { DayDate } from './DayDate.tsx';
import { dateName } from './findDates.ts';

/**
 * Upper limit for the list below the grid; the grid itself is not cut by it.
 */
const nearest = 8;

/** All dates in a month-by-month calendar. */
export default function BirthdayCalendarPage() {
  const { events } = useEvents();
  // The initializer runs on the first render only, so a later render does not pull the user back
  // to the current month.
  const [month, setMonth] = useState(() => monthOf(todayKey()));
  // Memoized because `byDay` depends on the identity of this array: a fresh one on each render
  // would make the next memo recompute every time.
  const dated = useMemo(() => events.filter(({ daysAway }) => daysAway !== null), [events]);
  const byDay = useMemo(() => datesByDay(dated, month), [dated, month]);
  // Zero counts as coming, so a date that is today is listed, while -1 is left out. The nulls must
  // be gone before this test, because `Number(null)` is 0 and would pass for today. The slice
  // takes the first eight in the order of `events`, so these are the nearest ones only as long as
  // that list is sorted by date.
  const coming = dated.filter(({ daysAway }) => Number(daysAway) >= 0).slice(0, nearest);

  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO
        title="Birthday calendar"
        description="See your upcoming birthdays, anniversaries and other dates in a calendar. Only you can see it."
        path="/birthday-calendar"
        noIndex
      />
      <h1 className="font-letter text-3xl">Birthday calendar</h1>
      <p className="mt-2 mb-8 text-ink-soft">
        See every birthday, anniversary and important date in one place.
      </p>
      <MonthGrid
        {...month}
        onMonthChange={setMonth}
        dayContent={(day, isToday) => (
          <>
            <DayNumber day={day} isToday={isToday} />
            <DayDates dates={byDay.get(day) ?? []} />
          </>
        )}
      />
      <h2 id="coming-dates" className="mt-12 font-letter text-2xl">
        Upcoming dates
      </h2>
      {coming.length > 0 ? (
        <ul aria-labelledby="coming-dates" className="mt-2">
          {coming.map((event) => (
            <ComingDate key={event.id} event={event} />
          ))}
        </ul>
      ) : (
        <p className="mt-2 text-ink-soft">
          No upcoming dates yet. Add your first birthday or anniversary to see it here.
        </p>
      )}
      <CalendarPrivacy />
    </div>
  );
}

/** As many names as there is room for, and how many more there are. */
function DayDates({ dates }: { dates: ListedEvent[] }) {
  const [first, second] = dates;
  // Gives false instead of "+0 more" when nothing is left over, and React renders false as
  // nothing. With 3 dates, `more(1)` gives "+2 more" for narrow screens, which show one name, and
  // `more(2)` gives "+1 more" for wider ones, which show two.
  const more = (shown: number) => dates.length > shown && `+${dates.length - shown} more`;
  // Both layouts are in the markup and CSS hides one of them, so the screen width is not measured
  // in script.
  return (
    <div className="grid gap-1 pr-1 text-xs sm:px-2 sm:text-sm">
      {first && <DayDate event={first} />}
      {second && (
        <div className="max-sm:hidden">
          <DayDate event={second} />
        </div>
      )}
      <span className="whitespace-nowrap text-ink-soft sm:hidden">{more(1)}</span>
      <span className="text-ink-soft max-sm:hidden">{more(2)}</span>
    </div>
  );
}

function ComingDate({ event }: { event: ListedEvent }) {
  const { key, label } = occasionDisplay(event);
  return (
    <li className="flex items-center gap-4 border-b border-line py-4">
      <OccasionMoon occasion={key} daysAway={event.daysAway ?? undefined} />
      <div className="min-w-0">
        <p className="font-letter text-lg wrap-anywhere">{dateName(event)}</p>
        {label && <p className="text-sm text-ink-soft">{label}</p>}
      </div>
      <span className="ml-auto shrink-0 font-semibold">
        {formatDateKey(nextEventDateKey(event), 'shortMonthDay')}
      </span>
    </li>
  );
}
