/*
 * Counts down to the next birthday after the visitor submits a name and a date. The page holds the
 * inputs and the number of submits, derives the next birthday from them, and hands its date to a
 * timer that ticks on its own. On the birthday itself a greeting replaces the timer and the
 * progress part is left out.
 */
import { type FormEvent, useEffect, useState } from 'react';
import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nounFor } from '#rules/textForms.ts';
import { moonPhase } from '../../../components/dates/moonPhase.ts';
import { CardGrid } from '../../../components/public/CardGrid.tsx';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { SessionLink, signupLink } from '../../../components/signup/SessionLink.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { steps, tool } from '../../../content/tools/birthday-countdown.ts';
import { useToday } from '../../../hooks/useToday.ts';
import { countdownToDateKey } from '../../../utils/dates/occasionCountdown.ts';
import { ResultMoon } from '../ResultMoon.tsx';
import { birthdayCountdown, getProgressPercent, type NextBirthday } from './countdown.ts';

export default function BirthdayCountdownPage() {
  const [typedName, setTypedName] = useState('');
  const [birthDate, setBirthDate] = useState('');
  // A number rather than a flag, because it also identifies the result for the moon: going from 1
  // to 2 scrolls the moon into view again, even for the same date.
  const [starts, setStarts] = useState(0);
  useToday(); // Only the timer renders every second; the page does on a new day.
  // Nothing is counted before the first submit. After it, a change of the date shows at once,
  // without another submit.
  const next = starts > 0 ? birthdayCountdown(birthDate) : null;
  const name = typedName.trim();
  // A name of only spaces counts as none: "Taylor" gives "Taylor's", blank text gives "Their".
  const whose = name ? `${name}'s` : 'Their';

  function start(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page, losing the state.
    // The required date field stops an empty submit before this handler runs.
    event.preventDefault();
    setStarts(starts + 1);
  }

  const form = (
    <form onSubmit={start} className="grid max-w-lg gap-4 sm:grid-cols-2">
      <Field
        id="personName"
        label="Name (optional)"
        placeholder="e.g. Taylor"
        autoComplete="off"
        value={typedName}
        onChange={({ target }) => setTypedName(target.value)}
      />
      <Field
        id="birthDate"
        label={
          <>
            Birthday <span aria-hidden>*</span>
          </>
        }
        type="date"
        required
        value={birthDate}
        onChange={({ target }) => setBirthDate(target.value)}
      />
      <button type="submit" className={`${LARGE_PRIMARY_BUTTON_CLASS} col-span-full`}>
        Start countdown
      </button>
    </form>
  );

  // Zero days is compared explicitly, as 0 is falsy but stands for the birthday itself. The
  // timer's key is the date, so a new date mounts a new timer with the right time at once;
  // otherwise the old figures would stay until the next tick.
  const moon = (
    <ResultMoon result={next && starts} emoji="⏳" phase={moonPhase(next?.daysAway)}>
      {next?.daysAway === 0 && (
        <>
          <MoonEmoji emoji="🎂🎉🥳" place="inline" />
          <h2 className="line-clamp-3 pb-1 font-letter text-2xl">
            Happy Birthday{name && `, ${name}`}!
          </h2>
          <p className="mt-2">Today is the big day! Time to celebrate! 🎊</p>
        </>
      )}
      {next && next.daysAway > 0 && (
        <>
          <h2 className="line-clamp-3 leading-snug font-semibold">{whose} birthday is in...</h2>
          <Timer key={next.dateKey} until={next.dateKey} />
        </>
      )}
    </ResultMoon>
  );

  return (
    <ToolFrame tool={tool} fields={form} moon={moon}>
      {next && <Details next={next} whose={whose} />}
      <div>
        <CardGrid cards={steps} />
        <p className="mt-6 lg:text-right">
          <SessionLink
            to={signupLink('birthday_countdown_footer')}
            className={SECONDARY_BUTTON_CLASS}
          >
            Start tracking birthdays for free
          </SessionLink>
        </p>
      </div>
    </ToolFrame>
  );
}

/**
 * Pads 7 to "07"; longer numbers, such as 123 days, stay whole.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Keeps the ticking state to itself, so the form and the rest of the page don't render every
 * second.
 */
function Timer({ until }: { until: DateKey }) {
  // The function form runs the countdown only on mount, not again on each tick's render.
  const [left, setLeft] = useState(() => countdownToDateKey(until));

  useEffect(() => {
    // Each tick works out the time left anew instead of taking one second off, so late or skipped
    // ticks, as in a background tab, add up to no error.
    const timer = setInterval(() => setLeft(countdownToDateKey(until)), 1000);
    // Stops the interval when the timer goes away or gets another date; otherwise old intervals
    // would go on running.
    return () => clearInterval(timer);
  }, [until]);

  // The keys are the visible labels, and their order here is the order on the page.
  const clock = { Hours: left.hours, Minutes: left.minutes, Seconds: left.seconds };
  return (
    <>
      <p>
        <span className="font-letter text-5xl">{twoDigits(left.days)}</span>{' '}
        {nounFor(left.days, 'Day')}
      </p>
      {/* Screen readers would otherwise announce the whole moon every second. */}
      <p role="timer" aria-live="off" className="mt-1 flex justify-center gap-2">
        {Object.entries(clock).map(([label, value]) => (
          <span key={label} className="w-14 text-xs">
            <span className="block font-letter text-xl tabular-nums">{twoDigits(value)}</span>{' '}
            {label}{' '}
          </span>
        ))}
      </p>
    </>
  );
}

function Details({ next, whose }: { next: NextBirthday; whose: string }) {
  const { dateKey, daysAway, turning, funFact } = next;
  // Rounded to text with one decimal, such as "41.7" for 41.666, and used for both the figure and
  // the bar's width, so the two agree.
  const percent = getProgressPercent(dateKey).toFixed(1);
  // The age is named only if it is above 0, and a no-break space keeps it on the same line as
  // "turning". A missing fun fact leaves its paragraph empty rather than failing.
  return (
    <>
      {daysAway > 0 && (
        <Part heading="Birthday Progress">
          <p className="text-lg">
            Falls on <b>{formatDateKey(dateKey, 'weekdayName')}</b>,{' '}
            {formatDateKey(dateKey, 'monthDayYear')}
            {turning > 0 && `, turning\u00a0${turning}`}
          </p>
          <p className="mt-6 font-letter text-2xl">{percent}%</p>
          <div className="mt-2 h-2 rounded-full bg-line" aria-hidden>
            <div className="h-full rounded-full bg-pine" style={{ width: `${percent}%` }} />
          </div>
          <p className="mt-2 text-sm text-ink-soft">
            Percentage of the year elapsed since the last birthday
          </p>
        </Part>
      )}
      <Part heading="Birthday Fun Fact">
        <p className="max-w-prose text-lg">
          <span aria-hidden>{funFact?.emoji}</span> {funFact?.fact}
        </p>
      </Part>
      <OfferBox
        isMain
        offer={{
          heading: `Never Forget ${whose} Birthday`,
          text: 'Tivalune emails you before the birthday, with a message ready to send or share.',
          signup: {
            label: 'Save this birthday for free →',
            source: 'birthday_countdown_result_cta',
          },
        }}
      />
    </>
  );
}
