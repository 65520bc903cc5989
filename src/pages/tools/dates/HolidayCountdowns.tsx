/*
 * Renders a list of holidays with the days left until each, and a button that reveals the rows
 * past the first six. Each render looks up the next date of every holiday, adds its day count when
 * there is one, and sorts by that count. The same count then drives the moon, the number and the
 * tag of a row.
 */
import { useState } from 'react';
import { formatDateKey } from '#rules/dateLabels.ts';
import { counted } from '#rules/textForms.ts';
import { DayMoon } from '../../../components/public/moons/DayMoon.tsx';
import { Part } from '../../../components/public/Part.tsx';
import {
  HIGHLIGHTED_TAG_CLASS,
  SECONDARY_BUTTON_CLASS,
  TAG_CLASS,
} from '../../../components/ui/styles.ts';
import { HOLIDAY_COUNTDOWNS } from '../../../content/tools/days-until-calculator.ts';
import { takeFocus } from '../../../utils/browser/focusIfFree.ts';
import { useDaysUntil } from '../../../utils/dates/holidayCountdown.ts';
import { nextHolidayOccurrence } from '../../../utils/dates/holidayDates.ts';

/**
 * Also the index of the first row that the button reveals: rows 0 to 5 are there at once, row 6 is
 * new.
 */
const shownAtFirst = 6;

/**
 * Both bounds are inclusive: 7 days is still within a week and 30 within a month, while 31 gives
 * Math.floor(31 / 7), so 4 weeks. It expects no negative count, which would pass the second check.
 */
function nearness(days: number): string {
  if (days === 0) return 'Today';
  if (days <= 7) return 'Within a week';
  return days <= 30 ? 'Within a month' : `${Math.floor(days / 7)} weeks`;
}

/** The holidays, nearest first. The prerendered list has their dates but no counts. */
export function HolidayCountdowns() {
  const [expanded, setExpanded] = useState(false);
  const daysUntil = useDaysUntil();
  const holidays = HOLIDAY_COUNTDOWNS.map((holiday) => {
    const date = nextHolidayOccurrence(holiday.key)?.date ?? '';
    // A null count becomes undefined, so the single check in the row covers both. Sorting takes a
    // missing count as 0; when all are missing, the stable sort keeps the order of the content.
    return { ...holiday, date, days: daysUntil?.(date) ?? undefined };
  }).sort((a, b) => (a.days ?? 0) - (b.days ?? 0));

  return (
    <Part heading="Popular holiday countdowns">
      <ul className="border-t border-line">
        {holidays.slice(0, expanded ? undefined : shownAtFirst).map((holiday, index) => {
          const { name, emoji, date, days } = holiday;
          return (
            <li
              key={name}
              // "Show all" is gone once pressed, so the first new row takes the focus.
              ref={index === shownAtFirst ? takeFocus : undefined}
              tabIndex={-1}
              className="flex items-center gap-3 border-b border-line py-4 outline-none sm:gap-4"
            >
              <DayMoon emoji={emoji} days={days} />
              <div className="min-w-0 flex-1">
                <h3 className="font-letter text-lg">{name}</h3>
                <p className="text-sm text-ink-soft">{formatDateKey(date, 'long')}</p>
              </div>
              {days !== undefined && (
                <p className="text-right">
                  <span className="block font-letter text-lg">
                    {days === 0 ? 'Today' : counted(days, 'day')}
                  </span>{' '}
                  <span className={days <= 7 ? HIGHLIGHTED_TAG_CLASS : TAG_CLASS}>
                    {nearness(days)}
                  </span>
                </p>
              )}
            </li>
          );
        })}
      </ul>
      {!expanded && (
        <button
          type="button"
          onClick={() => setExpanded(true)}
          className={`mt-6 ${SECONDARY_BUTTON_CLASS}`}
        >
          Show all {holidays.length} holidays →
        </button>
      )}
    </Part>
  );
}
