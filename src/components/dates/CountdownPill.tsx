import { datePillClass } from '../../utils/dates/datePill.ts';
import { daysAwayLabel } from '../../utils/dates/occasionCountdown.ts';

/** "In 5 days"; draws nothing while the day is not known. */
export function CountdownPill({ daysAway }: { daysAway: number | null | undefined }) {
  const label = daysAwayLabel(daysAway);
  return label && <span className={datePillClass(daysAway)}>{label}</span>;
}
