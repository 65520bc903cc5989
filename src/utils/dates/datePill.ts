/** The classes of the pill that shows the days until a date; emphasised on the day itself. */
export function datePillClass(daysAway: number | null | undefined): string {
  const tag = 'whitespace-nowrap rounded-full px-2.5 py-0.5 text-xs';
  return daysAway === 0
    ? `${tag} bg-moon font-semibold text-ink`
    : `${tag} bg-mist font-medium text-ink-soft`;
}
