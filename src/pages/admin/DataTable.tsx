import type { ReactNode } from 'react';

/** Lets something wide scroll sideways within its panel, also by keyboard. */
export function Scroller(props: { label: string; className?: string; children: ReactNode }) {
  const { label, className = '', children } = props;
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: keyboard users must be able to scroll it
    <section aria-label={label} tabIndex={0} className={`relative overflow-x-auto ${className}`}>
      {children}
    </section>
  );
}

type Props = {
  label: string;
  columns: string[];
  /** The columns of numbers, which are aligned right. Their cells take `NUMBER_CELL_CLASS`. */
  numeric?: string[];
  /** Adds a first column, for checkboxes. */
  isSelectable?: boolean;
  /** The rows. */
  children: ReactNode;
};

export const NUMBER_CELL_CLASS = 'text-right tabular-nums';

export function DataTable({ label, columns, numeric = [], isSelectable, children }: Props) {
  return (
    <Scroller label={label}>
      <table className="w-full text-left text-sm whitespace-nowrap [&_td,&_th]:p-3">
        <thead>
          <tr className="border-b border-ink *:font-semibold">
            {isSelectable && (
              <th scope="col" className="w-11">
                <span className="sr-only">Selected</span>
              </th>
            )}
            {columns.map((name) => (
              <th key={name} scope="col" className={numeric.includes(name) ? 'text-right' : ''}>
                {name}
              </th>
            ))}
          </tr>
        </thead>
        <tbody className="*:border-b *:border-line">{children}</tbody>
      </table>
    </Scroller>
  );
}
