import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { useHolidayCountdown } from '../../utils/dates/holidayCountdown.ts';
import type { HolidayKey } from '../../utils/dates/holidayDates.ts';
import { CountdownMoon } from './moons/CountdownMoon.tsx';

export type DateCard = {
  heading: string;
  /** A row without a date is left out. */
  rows: { label: string; date: DateKey | undefined }[];
  note?: string;
};

export function HolidayDateCards({ cards }: { cards: DateCard[] }) {
  return (
    <div className="grid gap-4 sm:grid-cols-2">
      {cards.map(({ heading, rows, note }) => (
        <div key={heading} className="rounded-card border border-line p-5">
          <h3 className="font-letter text-lg">{heading}</h3>
          <dl className="mt-3 space-y-2.5 text-sm">
            {rows.map(
              ({ label, date }) =>
                date && (
                  <div key={label}>
                    <dt className="text-ink-soft">{label}</dt>
                    <dd data-holiday-date="" className="font-medium">
                      {formatDateKey(date, 'long')}
                    </dd>
                  </div>
                ),
            )}
          </dl>
          {note && <p className="mt-3 text-sm text-ink-soft">{note}</p>}
        </div>
      ))}
    </div>
  );
}

type CountdownProps = {
  holidayKey: HolidayKey;
  name: string;
  /** Shown from the holiday's first day to its last. */
  todayLabel: string;
  /** Also shows the holiday's date. */
  dated?: boolean;
  /** Shown in place of a date. */
  note?: string;
  emoji?: string;
};

const figureSpace = '\u2007'; // As wide as a digit.

/** The days until a holiday, in a moon that fills as it comes closer. */
export function HolidayCountdown({
  holidayKey,
  name,
  todayLabel,
  dated,
  note,
  emoji,
}: CountdownProps) {
  const countdown = useHolidayCountdown(holidayKey);
  const days = countdown ? Math.max(0, countdown.daysAway) : undefined;
  const date = countdown ? formatDateKey(countdown.occurrence.date, 'weekday') : figureSpace;
  const secondLine = dated ? date : note;
  const digits = String(days || figureSpace);
  const unit = days === 1 ? 'day' : 'days';
  return (
    <CountdownMoon days={days} emoji={emoji}>
      {/* Without a count these lines still take their space, so nothing moves later. */}
      <p className={days ? '' : 'invisible'} aria-hidden={!days || undefined}>
        <span className="font-letter text-2xl tabular-nums max-md:mr-0.5 md:block md:text-5xl">
          {digits}
        </span>{' '}
        <span className="md:text-lg md:leading-tight">
          {unit} until {name}
          {/* On phones the line breaks as for "365 days", whatever the day. */}
          <span className="font-letter text-2xl leading-0 md:hidden">
            {figureSpace.repeat(7 - digits.length - unit.length)}
          </span>
        </span>{' '}
        {secondLine && <span className="block text-sm md:mt-1">{secondLine}</span>}
      </p>
      {days === 0 && (
        <p
          className={`absolute inset-0 grid content-center font-letter text-lg leading-tight ${todayLabel.length > 30 ? 'lg:text-2xl' : 'md:text-2xl'}`}
        >
          {todayLabel}
        </p>
      )}
    </CountdownMoon>
  );
}
