/*
 * Lays out one month as a table of weeks and lets the caller fill each day. The caller owns the
 * month: the arrow buttons only report the neighbouring month through onMonthChange, and the grid
 * moves when new props come back. Header names and day cells both start from firstWeekday, which
 * keeps the columns aligned.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { type DateKey, daysInMonth, keyOfParts, MONTH_NAMES, weekdayOf } from '#rules/civilDate.ts';
import { useToday } from '../../hooks/useToday.ts';
import {
  localeFirstWeekday,
  weekdayColumn,
  weekdayHeaders,
} from '../../utils/dates/calendarOccurrence.ts';
import { ICON_BUTTON_CLASS } from '../ui/styles.ts';

/** A calendar month; January is 1. */
export type Month = { year: number; month: number };

type Props = Month & {
  /** First day of the week, 0 for Sunday; defaults to that of the browser's locale. */
  firstWeekday?: number;
  /**
   * Called only for days of this month, never for the empty cells around them.
   */
  dayContent: (day: number, isToday: boolean) => ReactNode;
  onMonthChange: (month: Month) => void;
  heading?: 'h2' | 'h3';
};

/** The month that contains a date. */
export function monthOf(key: DateKey): Month {
  // Reads the parts by position: '2025-03-09' gives year 2025 and month 3, as Number drops the
  // leading zero.
  return { year: Number(key.slice(0, 4)), month: Number(key.slice(5, 7)) };
}

function monthAfter({ year, month }: Month, months: number): Month {
  // Counts months from year 0, with January as 0, so that a step can cross a year's end. December
  // 2024 plus 1 is 24300, which gives 2025 and month 1; January 2025 minus 1 is 24299, which gives
  // 2024 and month 12.
  const count = year * 12 + month - 1 + months;
  return { year: Math.floor(count / 12), month: (count % 12) + 1 };
}

/** A month grid with previous and next buttons. */
export function MonthGrid({
  year,
  month,
  firstWeekday = localeFirstWeekday(),
  dayContent,
  onMonthChange,
  heading: Heading = 'h2',
}: Props) {
  const id = useId();
  const first = keyOfParts({ year, month, day: 1 });
  // Empty cells before the 1st: 2 when weeks start on Monday and the month starts on a Wednesday.
  const blank = weekdayColumn(weekdayOf(first), firstWeekday);
  const days = daysInMonth(year, month);
  // Rounds up to whole rows: 2 blanks and 31 days make 33 cells, so 5 rows, while 6 blanks make 37
  // and need 6 rows.
  const weeks = Math.ceil((blank + days) / 7);
  const today = useToday();
  // Returns a click handler for a step of that many months, so turn(-1) in the markup changes
  // nothing until the click.
  const turn = (months: number) => () => onMonthChange(monthAfter({ year, month }, months));

  return (
    <section aria-labelledby={id}>
      <div className="flex items-center gap-1">
        <Heading
          id={id}
          aria-live="polite"
          className={`mr-auto font-letter ${Heading === 'h2' ? 'text-2xl' : 'text-xl'}`}
        >
          {MONTH_NAMES[month - 1]} {year}
        </Heading>
        <button
          type="button"
          aria-label="Previous month"
          className={ICON_BUTTON_CLASS}
          onClick={turn(-1)}
        >
          <ChevronLeft className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
        <button
          type="button"
          aria-label="Next month"
          className={ICON_BUTTON_CLASS}
          onClick={turn(1)}
        >
          <ChevronRight className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      </div>
      <table className="mt-4 w-full table-fixed">
        <thead>
          <tr>
            {weekdayHeaders(firstWeekday).map((name) => (
              <th key={name} scope="col" className="pb-2 text-left text-sm font-semibold">
                <span className="inline-block min-w-8 text-center">
                  <span aria-hidden className="sm:hidden">
                    {name.slice(0, 1)}
                  </span>
                  <span className="max-sm:sr-only">{name}</span>
                </span>
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {Array.from({ length: weeks }, (_, week) => (
            <tr key={keyOfParts({ year, month, day: week * 7 + 1 })}>
              {Array.from({ length: 7 }, (_, column) => {
                // Runs below 1 and past the month's end in the outer cells. With 2 blanks, the
                // first row counts -1, 0, 1, 2, 3, 4, 5, and the first two cells stay empty.
                const day = week * 7 + column - blank + 1;
                const isInMonth = day >= 1 && day <= days;
                return (
                  <td
                    key={day}
                    className="relative h-16 border-t border-line py-1.5 align-top sm:h-28"
                  >
                    {isInMonth && dayContent(day, keyOfParts({ year, month, day }) === today)}
                  </td>
                );
              })}
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}

/** A day's number, highlighted for today. */
export function DayNumber({ day, isToday }: { day: number; isToday: boolean }) {
  // The circle has a fixed size on other days too, so numbers line up with today's.
  return (
    <span
      className={`grid size-8 place-items-center rounded-full text-sm ${isToday ? 'bg-ink font-semibold text-white' : ''}`}
    >
      {day}
    </span>
  );
}
