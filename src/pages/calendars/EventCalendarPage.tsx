/*
 * Shows one fixed year's events: the nearest dates first, then a list the reader filters by month
 * and category. Head data, chips and derived lists are computed once at module load, since they
 * rest on constant content. Day counts come from useDaysUntil, which is null until the reader's
 * day is known; the page hands it to ComingUp, which then only keeps its room free, and to
 * MonthList, whose rows then leave the count out. The month and category chosen live in MonthList
 * alone, so they don't affect the nearest dates.
 */
import { useRef, useState } from 'react';
import { Link } from 'react-router';
import { MONTH_NAMES, todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { itemListSchema } from '../../components/head/schemas.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { headOf } from '../../components/public/headOf.ts';
import { RecentPages } from '../../components/public/links/RecentPages.tsx';
import { useRecentlyViewed } from '../../components/public/links/recentlyViewed.ts';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { DayMoon } from '../../components/public/moons/DayMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { ShareButtons } from '../../components/public/share/ShareButtons.tsx';
import { InlineSignupForm } from '../../components/signup/InlineSignupForm.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import {
  CALENDAR_EVENTS,
  type CalendarEvent,
  EVENT_CATEGORIES,
  EVENT_FAQ,
  EVENT_CALENDAR_YEAR as year,
} from '../../content/calendars/event-calendar.ts';
import { useDaysUntil } from '../../utils/dates/holidayCountdown.ts';
import { CategoryChips } from './CategoryChips.tsx';
import { ComingUp } from './ComingUp.tsx';
import { comingUp, type DaysUntil, inCategory, monthOfKey } from './calendar.ts';

const path = '/event-calendar';
const title = `${year} Holiday & Event Calendar`;
const shortTitle = `Event Calendar ${year}`;
const count = CALENDAR_EVENTS.length;
/**
 * comingUp reads a list of dates from each entry, so the event's single date is wrapped in one.
 * The date field stays as well, for the label under each entry.
 */
const entries = CALENDAR_EVENTS.map((event) => ({ ...event, dates: [event.date] }));

/**
 * flatMap filters and converts in one pass: an event without a link, or of another category, gives
 * an empty array and disappears, while an object is kept as one item.
 */
const messagePages = CALENDAR_EVENTS.flatMap(({ name, category, link }) =>
  link && (category === 'holiday' || category === 'cultural') ? { name, path: link } : [],
);

/**
 * The year and the count in these texts come from the content, so adding an event updates the
 * description and the social text without an edit here.
 */
const head = headOf({
  path,
  crumbs: [{ label: shortTitle, to: path }],
  faq: EVENT_FAQ,
  head: {
    title: `${title}: Every Important Date This Year | Tivalune`,
    description: `Complete ${year} holiday and event calendar. ${count} holidays, cultural celebrations, and special dates. Get free email reminders for the ones you care about.`,
    keywords: `${year} calendar, ${year} holidays, event calendar ${year}, important dates ${year}, when is mothers day, when is fathers day`,
    social: {
      title: `${title} | Tivalune`,
      description: `${count} holidays and important dates for ${year}, with free email reminders.`,
    },
    schemas: [itemListSchema('Holiday message pages', messagePages)],
  },
});

/**
 * The values are the month names themselves, because MonthList keeps the chosen month as a name
 * and compares events by it. The spoken label adds the year, which the visible one leaves out.
 */
const monthChips = MONTH_NAMES.map((name) => ({
  value: name,
  label: name,
  ariaLabel: `Show ${name} ${year} events`,
}));

/**
 * The array covers 0 and 1, and other numbers fall through to the count: 1 gives 'Tomorrow!' and 5
 * gives '5 days'. A negative number would read '-3 days', so EventRow sorts out passed dates
 * before calling this.
 */
const dayLabel = (days: number) => ['Today!', 'Tomorrow!'][days] ?? `${days} days`;

export default function EventCalendarPage() {
  const daysUntil = useDaysUntil();
  const recentPages = useRecentlyViewed({ path, title: shortTitle, emoji: '📅' });
  // A null daysUntil is passed on as null entries, which ComingUp takes as a sign to reserve
  // space. An empty array would make it vanish, and the content below would jump once the dates
  // arrived.
  return (
    <PageFrame
      head={head}
      pending={!daysUntil} // The month shown and the number of events left depend on the day.
      hero={{
        sky: 'noon',
        crumbs: [{ label: shortTitle }],
        title,
        lead: 'Every important date, holiday and celebration in one place, so you can plan a message for the people you care about.',
        aside: <CountMoon count={count} label={`events in ${year}`} emoji="📅" />,
        children: (
          <p className="mt-5 text-sm">
            {count} events · 12 months · Holidays, cultural celebrations & more
          </p>
        ),
      }}
    >
      <ComingUp
        heading="Coming up next"
        entries={daysUntil && comingUp(entries, daysUntil)}
        when={({ date, days }) => `${formatDateKey(date, 'monthDay')} · ${dayLabel(days)}`}
      />
      <MonthList daysUntil={daysUntil} />
      <OfferBox
        isMain={false}
        offer={{
          heading: 'A reminder before the dates you care about',
          text: 'Save any holiday, birthday or anniversary and get an email before each one, with free message templates for your greeting.',
          signup: { label: 'Set free reminders →' },
        }}
      />
      <InlineSignupForm
        heading="Get Reminders for Every Important Date"
        subtext="Free birthday reminders and holiday alerts, by email."
      />
      <FaqSection entries={EVENT_FAQ} open="always" />
      <RecentPages visits={recentPages} />
    </PageFrame>
  );
}

function MonthList({ daysUntil }: { daysUntil: DaysUntil | null }) {
  // The initializer runs only on mount, so the month the reader picks later isn't reset by new
  // renders. monthOfKey serves as an index into MONTH_NAMES and so has to count from 0. Only the
  // month is taken from today, so in another year the list opens at the same month of the
  // calendar's year.
  const [month, setMonth] = useState(() => MONTH_NAMES[monthOfKey(todayKey())]);
  const [category, setCategory] = useState('all');
  const heading = useRef<HTMLHeadingElement>(null);
  // Both filters are applied anew on each render, so the list can't get out of step with the
  // chips. An event has to match the category and fall in the chosen month.
  const events = inCategory(CALENDAR_EVENTS, category).filter(
    ({ date }) => MONTH_NAMES[monthOfKey(date)] === month,
  );
  // The label is needed only for the empty list's message, where it's put in lower case; an
  // unknown value leaves it undefined, which the message tolerates.
  const categoryName = EVENT_CATEGORIES.find(({ value }) => value === category)?.label;

  function showAll() {
    setCategory('all');
    // The button disappears, which would drop the focus.
    heading.current?.focus();
  }

  // The heading's tabIndex of -1 lets showAll focus it from code without adding a stop for the Tab
  // key. It stands outside the choice between list and empty message, so it's still there when the
  // button goes. For the rows, a null day count is turned into undefined, the value EventRow
  // treats as unknown.
  return (
    <section>
      <ChipGroup
        label="Month"
        options={monthChips}
        value={month}
        onChange={setMonth}
        wrap
        className="mb-4 grid! grid-cols-3 border-b border-line pb-5 *:px-0 max-sm:text-sm sm:grid-cols-6"
      />
      <CategoryChips
        noun="events"
        categories={EVENT_CATEGORIES}
        value={category}
        onChange={setCategory}
      />
      <h2 ref={heading} tabIndex={-1} className="mt-8 font-letter text-2xl outline-none">
        {month} {year}
      </h2>
      {events.length ? (
        <ul className="mt-4 border-t border-line">
          {events.map((event) => (
            <EventRow key={event.name} event={event} days={daysUntil?.(event.date) ?? undefined} />
          ))}
        </ul>
      ) : (
        <div className="mt-4 grid justify-items-center gap-4 border-y border-line py-10 text-center">
          <DayMoon emoji="📭" />
          <p role="status">
            No {categoryName?.toLowerCase()} events in {month}.
          </p>
          <button type="button" onClick={showAll} className={SECONDARY_BUTTON_CLASS}>
            Show all categories
          </button>
        </div>
      )}
      <div className="mt-4">
        <ShareButtons text={`Check out Tivalune's ${title}: ${settings.siteOrigin}${path}`} />
      </div>
    </section>
  );
}

function EventRow({ event, days }: { event: CalendarEvent; days?: number }) {
  const { name, emoji, date, link } = event;
  // An undefined count means the day isn't known yet, so the row shows neither a count nor
  // 'Passed'. With -3 the row is tinted, reads 'Passed' and gives the moon no number; with 0 it
  // isn't passed and reads 'Today!'.
  const hasPassed = days !== undefined && days < 0;
  return (
    <li
      className={`flex items-center gap-x-3 border-b border-line px-2 py-4 sm:gap-x-4 sm:px-4 ${hasPassed ? 'bg-mist' : ''}`}
    >
      <DayMoon emoji={emoji} days={hasPassed ? undefined : days} />
      <div className="grid flex-1 items-center gap-x-10 sm:grid-cols-[1fr_6rem]">
        <div>
          <h3 className="font-letter text-lg">{name}</h3>
          <p className="flex gap-x-3 text-sm whitespace-nowrap text-ink-soft max-sm:justify-between">
            {formatDateKey(date, 'monthDayYear')}{' '}
            {days !== undefined && (
              <span className={hasPassed ? '' : 'font-semibold text-ink'}>
                {hasPassed ? 'Passed' : dayLabel(days)}
              </span>
            )}
          </p>
        </div>
        {link && (
          <Link to={link} className={`${LINK_CLASS} justify-self-start text-sm`}>
            Messages →
          </Link>
        )}
      </div>
    </li>
  );
}
