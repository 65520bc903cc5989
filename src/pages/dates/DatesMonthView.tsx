/*
 * Lays dates out in a month grid and lists those of the selected day below it. The parent owns the
 * month and is told about clicks on dates, while the selected day is kept here. A map from day
 * number to dates, rebuilt when the events or the month change, feeds both the cells and the list.
 * Narrow screens show dots instead of names in a cell, so there the list is the way to open a
 * date.
 */
import { useMemo, useState } from 'react';
import { MONTH_NAMES } from '#rules/civilDate.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { counted } from '#rules/textForms.ts';
import { DayNumber, type Month, MonthGrid } from '../../components/dates/MonthGrid.tsx';
import { OccasionMoon } from '../../components/dates/OccasionMoon.tsx';
import { datesByDay } from '../../utils/dates/calendarOccurrence.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { DayDate } from './DayDate.tsx';
import { dateName } from './findDates.ts';

type Props = {
  events: readonly ListedEvent[];
  month: Month;
  onMonthChange: (month: Month) => void;
  /**
   * Called both for a name in the grid and for a row in the list below.
   */
  onEventClick: (event: ListedEvent) => void;
};

const namesInDay = 2;
/**
 * Further dates get no dot and no hint on narrow screens; the label of the day button still gives
 * the full count.
 */
const dotsInDay = 3;

/** A month grid of dates; the selected day's dates are listed below it. */
export function DatesMonthView({ events, month, onMonthChange, onEventClick }: Props) {
  const [selected, setSelected] = useState<number>();
  const byDay = useMemo(() => datesByDay(events, month), [events, month]);
  // Months count from 1 and the array from 0, so month 1 reads entry 0.
  const monthName = MONTH_NAMES[month.month - 1];

  return (
    <div>
      <MonthGrid
        {...month}
        heading="h3"
        onMonthChange={(next) => {
          // The selection is a bare day number without a month. Left in place, a selected 31 would
          // carry over to the next month, where it is a different day or does not exist.
          setSelected(undefined);
          onMonthChange(next);
        }}
        dayContent={(day, isToday) => {
          const dates = byDay.get(day) ?? [];
          // This is the number 0 for an empty day, which is why the label uses `count || ''`.
          // Without that, an empty May 12 would be announced as "May 120".
          const count = dates.length && `, ${counted(dates.length, 'date')}`;
          // With 5 dates this is 3; with two or fewer it is zero or negative, and no remainder is
          // shown.
          const more = dates.length - namesInDay;
          // HTML does not allow a button inside a button, so the day button fills the cell and the
          // names lie over it as siblings. Their container ignores the pointer and each name takes
          // it back, so a click beside a name still selects the day.
          return (
            <>
              <button
                type="button"
                aria-pressed={day === selected}
                aria-label={`${monthName} ${day}${count || ''}`}
                className="absolute -inset-x-1 inset-y-0 grid content-start rounded-control px-1 py-1.5 text-left transition-colors hover:bg-moon-pale aria-pressed:outline-2 aria-pressed:-outline-offset-2 aria-pressed:outline-ink"
                onClick={() => setSelected(day)}
              >
                <DayNumber day={day} isToday={isToday} />
                <span className="flex w-8 justify-center gap-1 pt-1 md:hidden">
                  {dates.slice(0, dotsInDay).map((event) => (
                    <span key={event.id} className="size-1.5 rounded-full bg-pine" />
                  ))}
                </span>
              </button>
              {dates.length > 0 && (
                <div className="pointer-events-none relative grid gap-0.5 pt-8 max-md:hidden">
                  {dates.slice(0, namesInDay).map((event) => (
                    <button
                      key={event.id}
                      type="button"
                      className="pointer-events-auto flex min-h-11 max-w-full items-center justify-self-start text-left text-sm underline-offset-4 hover:underline"
                      onClick={() => onEventClick(event)}
                    >
                      <DayDate event={event} />
                    </button>
                  ))}
                  {more > 0 && <span className="pl-2 text-sm text-ink-soft">+{more} more</span>}
                </div>
              )}
            </>
          );
        }}
      />
      {selected !== undefined && (
        <div className="mt-6">
          <h3 className="font-letter text-lg">
            {monthName} {selected}
          </h3>
          {byDay.has(selected) ? (
            <ul className="mt-2">
              {byDay.get(selected)?.map((event) => (
                <li key={event.id} className="border-b border-line">
                  <DayRow event={event} onClick={() => onEventClick(event)} />
                </li>
              ))}
            </ul>
          ) : (
            <p className="mt-2 text-ink-soft">Nothing scheduled.</p>
          )}
        </div>
      )}
    </div>
  );
}

/**
 * The whole row is one button, so its texts are spans styled as blocks: a button may not contain
 * paragraphs or headings.
 */
function DayRow({ event, onClick }: { event: ListedEvent; onClick: () => void }) {
  const { key, label } = occasionDisplay(event);
  return (
    <button
      type="button"
      className="flex w-full items-center gap-4 rounded-control py-3 text-left transition-colors hover:bg-moon-pale"
      onClick={onClick}
    >
      <OccasionMoon occasion={key} daysAway={event.daysAway ?? undefined} />
      <span className="min-w-0">
        <span className="block font-letter text-lg wrap-anywhere">{dateName(event)}</span>
        {label && <span className="text-sm text-ink-soft">{label}</span>}
      </span>
    </button>
  );
}
