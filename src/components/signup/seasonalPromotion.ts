import { type DateKey, daysBetweenKeys, todayKey } from '#rules/civilDate.ts';
import { holidayInYear } from '../../utils/dates/holidayDates.ts';
import { evergreenPromotion, type Promotion, promotions } from '../../utils/site/promotions.ts';

type Running = { promotion: Promotion; start: number; last: number };

/** The days to a holiday's first and last day, if it is near, under way or ended yesterday. */
function runningOn(today: DateKey, promotion: Promotion): Running | undefined {
  const year = Number(today.slice(0, 4));
  for (const candidate of [year - 1, year, year + 1]) {
    const holiday = holidayInYear(promotion.holiday, candidate);
    if (!holiday) continue;
    const start = daysBetweenKeys(today, holiday.date) ?? Number.NaN;
    const last = daysBetweenKeys(today, holiday.end ?? holiday.date) ?? Number.NaN;
    if (start <= promotion.lead && last >= -1) return { promotion, start, last };
  }
}

/** Sort order: holidays before seasons, upcoming before past, then nearest, then latest start. */
const rank = ({ promotion, start, last }: Running) => [
  promotion.name ? 0 : 1,
  last >= 0 ? 0 : 1,
  Math.max(0, start),
  -start,
];

function compare(a: Running, b: Running): number {
  const other = rank(b);
  return rank(a).reduce((order, value, index) => order || value - (other[index] ?? 0), 0);
}

function headline({ promotion: { name, headline }, start, last }: Running): string {
  if (!name || start > 1) return headline;
  if (start === 1) return `${name} is tomorrow`;
  if (start === 0) return `${name} is today`;
  return last >= 0 ? `${name} is here` : `A late ${name} message still counts`;
}

/** What the seasonal banner says on a day. */
export function pickSeasonalPromotion(today: DateKey = todayKey()) {
  const [best] = promotions.flatMap((each) => runningOn(today, each) ?? []).sort(compare);
  return best ? { ...best.promotion, headline: headline(best) } : evergreenPromotion;
}
