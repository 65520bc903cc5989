/*
 * Renders a public page that lists holidays for two consecutive years, grouped by month and
 * narrowed by a category filter. The dates, page texts and structured data are built once when the
 * module loads, so every render works from the same list. What depends on the reader's day arrives
 * later through `useDaysUntil`: until it returns a function, the moon, the "coming up" block and
 * the row badges get no day counts, while names and dates already show. From then on the same
 * day-counting function feeds `comingUp` for the nearest holidays and `nextCalendarDate` for each
 * row, so both agree on what is next.
 */
import { useState } from 'react';
import { Link } from 'react-router';
import { MONTH_NAMES } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { counted } from '#rules/textForms.ts';
import {
  breadcrumbSchema,
  faqSchema,
  schema,
  webPageSchema,
} from '../../components/head/schemas.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { PageLinks } from '../../components/public/links/PageLinks.tsx';
import { CountdownMoon } from '../../components/public/moons/CountdownMoon.tsx';
import { DayMoon } from '../../components/public/moons/DayMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SessionLink, signupLink } from '../../components/signup/SessionLink.tsx';
import { HIGHLIGHTED_TAG_CLASS, LINK_CLASS, TAG_CLASS } from '../../components/ui/styles.ts';
import {
  HOLIDAY_FILTERS,
  HOLIDAY_TOOL_LINKS,
  holidayFaq,
} from '../../content/calendars/holiday-calendar.ts';
import { useDaysUntil } from '../../utils/dates/holidayCountdown.ts';
import { seoYear } from '../../utils/site/pageCounts.ts';
import { CategoryChips } from './CategoryChips.tsx';
import { ComingUp } from './ComingUp.tsx';
import { comingUp, inCategory, type NextDate, nextCalendarDate } from './calendar.ts';
import { type CalendarHoliday, holidaysIn } from './holidaysIn.ts';

const path = '/holiday-calendar';
/**
 * Keep these ascending. `holidaysIn` gives each holiday a `dates` array in this same order,
 * `HolidayRow` pairs the two by index, and `nextCalendarDate` takes the first date that hasn't
 * passed, which is the nearest one only if earlier years come first.
 */
const years = [seoYear, seoYear + 1];
const bothYears = years.join(' and ');
const holidays = holidaysIn(years);
/**
 * One array serves both the visible FAQ and `faqSchema` in `head`, so the structured data can't
 * drift from what readers see.
 */
const faq = holidayFaq(years);

const title = `Holiday Calendar ${years.join('-')}: Major Holiday Dates`;
/**
 * Goes unchanged into the web page schema, while the page's own description in `head` adds a
 * sentence about reminders to it.
 */
const description = `${holidays.length} holidays with their dates for ${bothYears}, how each date is set, and the days for the people in your life.`;

const head = {
  path,
  title,
  description: `${description} Free reminders by email.`,
  schemas: [
    schema({
      ...webPageSchema({ name: title, description, path }),
      mainEntity: faqSchema(faq),
      breadcrumb: breadcrumbSchema({ name: 'Holiday Calendar', path }),
    }),
  ],
};

export default function HolidayCalendarPage() {
  // 'all' is the one value that `inCategory` treats as no filter; any other string has to equal a
  // holiday's `category`, or the list comes out empty.
  const [category, setCategory] = useState('all');
  const daysUntil = useDaysUntil();
  // Stays falsy until the reader's date is known, which is why later uses write `nearest?.[0]`. It
  // is taken from all holidays, not from `shown`, so choosing a category doesn't change the moon
  // or the "coming up" block.
  const nearest = daysUntil && comingUp(holidays, daysUntil);
  // Filtering keeps the order from `holidaysIn`, by month and day, so the rows within a month need
  // no further sort.
  const shown = inCategory(holidays, category);

  return (
    <PageFrame
      head={head}
      hero={{
        sky: 'noon',
        crumbs: [{ label: 'Holiday Calendar' }],
        title: `Holiday Calendar ${bothYears}`,
        lead: `${holidays.length} holidays with the date for ${bothYears}, and how each date is set. The days for the people in your life, such as Mother's Day and Grandparents Day, have their own filter.`,
        aside: <NearestMoon next={nearest?.[0]} />,
        children: (
          <div className="mt-6 flex gap-8 max-sm:hidden">
            <Figure value={holidays.length} label="Holidays listed" />
            <Figure
              value={inCategory(holidays, 'people').length}
              label="Days for the people in your life"
            />
          </div>
        ),
      }}
    >
      <ComingUp
        heading="Coming up"
        entries={nearest}
        when={({ date, days }) => formatDateKey(date, 'shortWeekday') + (days ? '' : ', today')}
      />
      <div className="space-y-12">
        <CategoryChips
          noun="holidays"
          categories={HOLIDAY_FILTERS}
          value={category}
          onChange={setCategory}
        />
        {MONTH_NAMES.map((name, month) => {
          // `month` is the index in `MONTH_NAMES`, and `holiday.month` counts from 0 as well, so
          // January is 0 in both. A holiday is listed once, under the month of its first known
          // date: with dates 2027-02-06 and 2028-01-26 it has month 1 and stands in February,
          // though the second date is in January. One without a known date has month 11 and closes
          // December.
          const rows = shown.filter((holiday) => holiday.month === month);
          // A category can leave a month without rows; returning null drops its heading too,
          // instead of showing a count of zero.
          if (!rows.length) return null;
          return (
            <section key={name} className="grid gap-x-14 gap-y-4 lg:grid-cols-[1fr_1.7fr]">
              <h2 className="self-start font-letter text-2xl lg:sticky lg:top-24">
                {name}{' '}
                <span className="font-sans text-sm text-ink-soft">
                  ({counted(rows.length, 'holiday')})
                </span>
              </h2>
              <ul className="border-t border-line">
                {rows.map((holiday) => (
                  <HolidayRow
                    key={holiday.name}
                    holiday={holiday}
                    days={daysUntil ? nextCalendarDate(holiday, daysUntil)?.days : undefined}
                  />
                ))}
              </ul>
            </section>
          );
        })}
      </div>
      <OfferBox
        isMain
        offer={{
          heading: 'A reminder before the days that matter to someone',
          text: "Save a date and Tivalune emails you the day before, in time for a card or a message. For a holiday that moves, save this year's date.",
          signup: {
            label: 'Start tracking free →',
            source: 'holiday_calendar_footer',
            signedInLabel: 'Open dashboard →',
          },
          links: [['/greeting-generator', 'Try the Greeting Generator']],
        }}
      />
      <FaqSection entries={faq} open="one" />
      <Part heading="More free tools">
        <PageLinks links={HOLIDAY_TOOL_LINKS} />
      </Part>
    </PageFrame>
  );
}

function Figure({ value, label }: { value: number; label: string }) {
  return (
    <p className="text-sm">
      <span className="block font-letter text-3xl">{value}</span> {label}
    </p>
  );
}

/** Dark and empty until the reader's date is known. */
function NearestMoon({ next }: { next?: NextDate }) {
  // Two different checks matter here. `next` tells whether there is a holiday to show at all,
  // while `next.days` is 0 on the day itself and then picks "Today" and the bare name over "3d"
  // and "Until …". Testing `next.days` for presence would leave the moon empty on the holiday.
  return (
    <CountdownMoon days={next?.days} emoji={next?.emoji}>
      {/* On phones a long name takes two lines, so there is always room for them. */}
      <p className="content-center max-md:min-h-19">
        {next && (
          <>
            <span
              className={`block font-letter text-2xl ${next.days ? 'md:text-5xl' : 'md:mb-3 md:text-4xl'}`}
            >
              {next.days ? `${next.days}d` : 'Today'}
            </span>{' '}
            <span className="leading-tight max-md:block md:text-lg">
              {next.days ? `Until ${next.name}` : next.name}
            </span>
          </>
        )}
      </p>
    </CountdownMoon>
  );
}

/**
 * Looks the number up as an index: 0 gives "Today", 1 gives "Tomorrow", and 2 finds nothing in the
 * array, so `??` falls through to "In 2 days". Days must not be negative, which holds because
 * `nextCalendarDate` skips dates that have passed.
 */
const badgeText = (days: number) => ['Today', 'Tomorrow'][days] ?? `In ${days} days`;

/**
 * `days` is undefined while the reader's date is unknown, and also once every listed date has
 * passed; the row then has no badge. Because 0 is a real value meaning today, the badge is guarded
 * by `!== undefined` and not by truthiness, and 0 also selects the highlighted tag and the pale
 * background.
 */
function HolidayRow({ holiday, days }: { holiday: CalendarHoliday; days?: number }) {
  // `dates` holds one slot for each entry of `years`, null where no date is known, and that slot
  // reads "Date not published yet". Dropping nulls from the array would shift a later date under
  // the wrong year.
  const { name, emoji, dates, when, link } = holiday;
  return (
    <li
      className={`border-b border-line px-2 pt-5 pb-3 sm:px-4 ${days === 0 ? 'bg-moon-pale' : ''}`}
    >
      <div className="flex items-center gap-x-3 sm:gap-x-4">
        <DayMoon emoji={emoji} days={days} />
        {/* The badge's cell is there before the badge, so nothing moves when it arrives. */}
        <div className="grid flex-1 items-center max-sm:grid-rows-[auto_1.5rem] sm:grid-cols-[1fr_6rem]">
          <h3 className="font-letter text-lg">{name}</h3>
          {days !== undefined && (
            <span
              className={`justify-self-start sm:justify-self-end ${days ? TAG_CLASS : HIGHLIGHTED_TAG_CLASS}`}
            >
              {badgeText(days)}
            </span>
          )}
        </div>
      </div>
      <div className="mt-2 sm:pl-16">
        <dl className="grid gap-y-1 sm:grid-cols-2">
          {years.map((year, index) => (
            <div key={year} className="flex gap-3">
              <dt className="text-ink-soft tabular-nums">{year}</dt>
              <dd className="font-medium">
                {dates[index]
                  ? formatDateKey(dates[index], 'shortWeekday')
                  : 'Date not published yet'}
              </dd>
            </div>
          ))}
        </dl>
        <p className="mt-2 text-sm text-ink-soft">{when}</p>
        <div className="flex flex-wrap gap-x-6 text-sm">
          <SessionLink to={signupLink('holiday_calendar_card')} className={LINK_CLASS}>
            Set reminder
          </SessionLink>
          {link && (
            <Link to={link.to} className={LINK_CLASS}>
              {link.label}
            </Link>
          )}
        </div>
      </div>
    </li>
  );
}
