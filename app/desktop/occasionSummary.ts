/*
 * Reduces the saved occasions to what the badge, menu and tooltip show, and works out when that
 * goes stale. `summarizeOccasions` finds the next occurrence of each one, and the text helpers
 * word the result. Labels are relative to the current day, hence the refresh delay.
 */
import { type DateKey, HOUR, type Today } from '#rules/civilDate.ts';
import type { DesktopOccasion } from '#rules/mac/records.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { counted } from '#rules/textForms.ts';

type UpcomingOccasion = DesktopOccasion & { daysAway: number; dateKey: DateKey };

/** `badgeCount` is the number of dates today or tomorrow. */
export type OccasionSummary = { badgeCount: number; next: UpcomingOccasion[] };

const listedDates = 5;

export function summarizeOccasions(occasions: DesktopOccasion[], today?: Today): OccasionSummary {
  // Occasions without a next occurrence, or whose date is past, drop out. Equal days are ordered
  // by name.
  const upcoming = occasions
    .flatMap((occasion) => {
      const next = nextEventOccurrence(occasion, today);
      return next && !next.past
        ? { ...occasion, daysAway: next.daysAway, dateKey: next.dateKey }
        : [];
    })
    .sort((a, b) => a.daysAway - b.daysAway || a.name.localeCompare(b.name));
  // The badge counts the whole list before it is cut: six dates tomorrow give a badge of 6 and
  // five menu lines.
  return {
    badgeCount: upcoming.filter(({ daysAway }) => daysAway <= 1).length,
    next: upcoming.slice(0, listedDates),
  };
}

function whenLabel({ daysAway, dateKey }: UpcomingOccasion, locale?: string): string {
  if (daysAway <= 1) return daysAway === 0 ? 'Today' : 'Tomorrow';
  // Noon UTC, formatted in UTC, keeps the calendar day in any local time zone. A weekday is
  // unambiguous up to six days ahead; at seven it would name today's weekday, so the date is
  // shown.
  return new Date(`${dateKey}T12:00Z`).toLocaleDateString(locale, {
    timeZone: 'UTC',
    ...(daysAway < 7 ? { weekday: 'long' } : { month: 'short', day: 'numeric' }),
  });
}

export const menuTitle = (item: UpcomingOccasion, locale?: string) =>
  `${item.name}${item.label && ` · ${item.label}`}  ${whenLabel(item, locale)}`;

/** Also explains the Dock badge, which is a bare number. */
export function trayDescription({ badgeCount }: OccasionSummary): string {
  if (badgeCount === 0) return 'Tivalune';
  return `Tivalune: ${counted(badgeCount, 'date')} today or tomorrow`;
}

/** Until just after local midnight, but at most six hours, in case the time zone changes. */
export function delayUntilRefresh(now: Date): number {
  // Day overflow rolls into the next month: 31 January plus one becomes 1 February, at 00:00:05
  // local time.
  const afterMidnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 5);
  return Math.min(afterMidnight.getTime() - now.getTime(), 6 * HOUR);
}
