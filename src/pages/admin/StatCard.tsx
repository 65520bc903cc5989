/*
 * Shows single figures as terms and descriptions of one list, which is why `StatCard` needs the
 * `dl` of `StatRow` around it.
 */
import type { ReactNode } from 'react';

type Props = {
  label: string;
  /**
   * Numbers are grouped in the reader's locale, such as 1,234, while strings like "n/a" stay as
   * they are.
   */
  value: number | string;
  /** An emoji. */
  icon?: string;
  note?: string;
  /** In percent. */
  change?: number;
};

/**
 * Zero has a look of its own and is still shown, as only an undefined `change` hides the badge. A
 * rise gets its plus sign in the card: 5 becomes "+5%".
 */
const changeLook = (change: number) =>
  change > 0 ? 'bg-dew' : change < 0 ? 'bg-mist text-berry' : 'bg-mist text-ink-soft';

/** One figure; it stands in a `StatRow`. */
export function StatCard({ label, value, icon, note, change }: Props) {
  return (
    <div className="min-w-0 wrap-anywhere">
      <dt className="text-sm font-semibold">
        {icon && <span aria-hidden>{icon} </span>}
        {label}
      </dt>
      <dd className="mt-1 flex flex-wrap items-center gap-x-3">
        <span className="font-letter text-2xl">{value.toLocaleString()}</span>
        {change !== undefined && (
          <span className={`rounded-full px-2.5 py-0.5 text-xs font-medium ${changeLook(change)}`}>
            {change > 0 ? `+${change}` : change}%
          </span>
        )}
      </dd>
      {note && <dd className="mt-1 text-sm text-ink-soft">{note}</dd>}
    </div>
  );
}

export const StatRow = ({ children }: { children: ReactNode }) => (
  <dl className="grid grid-cols-2 gap-x-6 gap-y-7 lg:grid-cols-4">{children}</dl>
);
