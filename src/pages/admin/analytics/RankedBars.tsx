/*
 * Lists counts with their labels and draws each one's share as a bar. The rows keep the order they
 * come in.
 */
import { percent } from '../figures.ts';

type Props = {
  /**
   * The keys have to be unique, as they also identify the list items.
   */
  rows: [key: string, count: number][];
  /**
   * What a full bar stands for, not necessarily the sum of the rows: 5 of 20 fills a quarter.
   */
  total: number;
  labelOf: (key: string) => string;
};

/** Counts, each with a bar for its share of the total. */
export function RankedBars({ rows, total, labelOf }: Props) {
  return (
    <ul className="grid max-w-2xl gap-4 text-sm">
      {rows.map(([key, count]) => (
        <li key={key} className="min-w-0">
          <p className="flex justify-between gap-4">
            <span className="truncate">{labelOf(key)}</span>
            <span className="font-semibold tabular-nums">{count}</span>
          </p>
          <svg aria-hidden className="mt-1.5 h-2 w-full rounded-full bg-mist">
            <rect width={`${percent(count, total)}%`} height="100%" rx={4} className="fill-pine" />
          </svg>
        </li>
      ))}
    </ul>
  );
}
