import { datePillClass } from '../../utils/dates/datePill.ts';
import { daysAwayLabel } from '../../utils/dates/occasionCountdown.ts';

/** "In 5 days"; renders nothing while the date is unknown. */
export function CountdownPill({ daysAway }: { daysAway: number | null | undefined }) {
  const label = daysAwayLabel(daysAway);
  return label && <span className={datePillClass(daysAway)}>{label}</span>;
}
