/*
 * Shows the part of a relationship result that follows the headline figure. It takes the finished
 * duration from its parent and derives the next milestone, the next anniversary and the gift theme
 * from it and the start date. Each of these can be missing, and its row is then left out. The
 * timeline gets just the total days, and marks milestones as passed by the same rule that picks
 * the next one.
 */
import type { ReactNode } from 'react';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nounFor } from '#rules/textForms.ts';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { FactList } from '../FactList.tsx';
import { type Duration, getNextAnniversaryDate } from './duration.ts';
import {
  anniversaryGiftTheme,
  milestoneTimeline,
  nextRelationshipMilestone,
} from './milestones.ts';

type Props = {
  /**
   * The date as typed. The duration can't replace it, as the next anniversary needs the calendar
   * day.
   */
  start: string;
  duration: Duration;
  /**
   * Already trimmed by the page; when empty, the offer's heading says "Your" in place of the name.
   */
  name: string;
  quote?: { quote: string; author: string };
};

/**
 * The number is grouped in the reader's locale, so 5475 reads "5,475" in American English.
 */
const dayCount = (days: number) => `${days.toLocaleString()} ${nounFor(days, 'day')}`;

/** What follows the result in the moon: totals, what comes next, and the milestones. */
export function RelationshipDetails({ start, duration, name, quote }: Props) {
  const { years, totalDays } = duration;
  // Undefined once the longest milestone is reached, which hides its row.
  const milestone = nextRelationshipMilestone(totalDays);
  // An anniversary that falls today has 0 days away. That is falsy, so the row says "Today" where
  // it would otherwise give a day count.
  const anniversary = getNextAnniversaryDate(start);
  // Goes by completed years, so there is no theme before the first anniversary. A year without its
  // own theme takes an earlier one, which is why the row prints the theme's year: after 12 years
  // it says Year 10.
  const theme = anniversaryGiftTheme(years);
  return (
    <>
      <Part heading="Your time together">
        <FactList
          facts={[
            ['Total Days', totalDays, '📅'],
            ['Total Weeks', duration.totalWeeks, '📆'],
            ['Total Months', duration.totalMonths, '🌙'],
            ['Total Hours', duration.totalHours, '⏰'],
            ['Total Minutes', duration.totalMinutes, '⏱️'],
            ['Total Seconds', duration.totalSeconds, '⚡'],
          ]}
        />
        <figure className="mt-8 rounded-card bg-mist p-6">
          <blockquote className="font-letter text-lg">"{quote?.quote}"</blockquote>
          <figcaption className="mt-1 text-sm text-ink-soft">{quote?.author}</figcaption>
        </figure>
      </Part>
      <Part heading="Coming up">
        <div className="border-t border-line">
          {milestone && (
            <Row heading="🎯 Next Milestone" value={`${milestone.emoji} ${milestone.label}`}>
              in {dayCount(milestone.daysUntil)}
            </Row>
          )}
          {anniversary && (
            <Row
              heading="💝 Next Anniversary"
              value={`🥂 ${formatDateKey(anniversary.dateKey, 'monthDayYear')}`}
            >
              {anniversary.daysAway ? `in ${dayCount(anniversary.daysAway)}` : 'Today'}
            </Row>
          )}
          {theme && (
            <Row heading="🎁 Anniversary Gift Theme" value={`Year ${theme.year}: ${theme.name}`}>
              💡 <b>Gift idea:</b> {theme.gift}
            </Row>
          )}
        </div>
      </Part>
      <Timeline totalDays={totalDays} />
      <OfferBox
        isMain
        offer={{
          heading: `Never Forget ${name ? `${name}'s` : 'Your'} Anniversary Again`,
          text: 'Save the date once, and Tivalune emails you before it every year, with a message ready.',
          signup: { label: 'Save anniversary free', to: '/' },
          links: [['/greeting-generator', 'Generate anniversary message']],
        }}
      />
    </>
  );
}

type RowProps = { heading: string; value: string; children: ReactNode };

/**
 * The children are the small line under the value, such as the days left or the gift idea.
 */
function Row({ heading, value, children }: RowProps) {
  return (
    <div className="grid gap-x-8 gap-y-1 border-b border-line py-4 sm:grid-cols-2">
      <h3 className="text-ink-soft">{heading}</h3>
      <div>
        <p className="font-letter text-lg">{value}</p>
        <p className="text-sm">{children}</p>
      </div>
    </div>
  );
}

/**
 * The list is cut to ten milestones at most, none more than 500 days ahead, so early ones drop off
 * as the days add up.
 */
function Timeline({ totalDays }: { totalDays: number }) {
  return (
    <Part heading="🏅 Milestone Timeline">
      <ol className="border-t border-line">
        {milestoneTimeline(totalDays).map(({ days, label, emoji }) => {
          // A milestone reached today counts as passed, so the "in … days" text starts at 1. With
          // 365 total days the one at 500 is 135 days away; with 500 it gets the check mark.
          const passed = days <= totalDays;
          return (
            <li key={days} className="flex items-baseline gap-3 border-b border-line py-3.5">
              {passed ? (
                <span role="img" aria-label="Passed">
                  ✅
                </span>
              ) : (
                <span className="opacity-50" aria-hidden>
                  {emoji}
                </span>
              )}
              <span className="flex-1">
                <span className={passed ? 'font-semibold text-pine' : ''}>{label}</span>{' '}
                <span className="text-sm text-ink-soft">({dayCount(days)})</span>
              </span>
              {!passed && <span className="text-sm">in {dayCount(days - totalDays)}</span>}
            </li>
          );
        })}
      </ol>
    </Part>
  );
}
