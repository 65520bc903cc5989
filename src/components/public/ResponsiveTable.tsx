import type { ReactNode } from 'react';

type Column = {
  label: string;
  /** A second line under the label, such as "our app". */
  note?: string;
  /** Replaces the label on cards, where there is less room. */
  shortLabel?: string;
  highlighted?: boolean;
};

type Row = { key: string; heading: ReactNode; cells: ReactNode[]; highlighted?: boolean };

type Props = {
  /** The accessible name of the table's scrolling region. */
  label: string;
  /** Heads the first column. Without it, screen readers hear "Topic". */
  corner?: string;
  columns: Column[];
  rows: Row[];
  /** The level of the cards' headings. */
  headingAs?: 'h2' | 'h3';
};

const highlight = (on?: boolean) => (on ? 'bg-moon-pale' : '');

/** A table that becomes one card per row on phones. */
export function ResponsiveTable({
  label,
  corner,
  columns,
  rows,
  headingAs: Heading = 'h3',
}: Props) {
  return (
    <>
      <ul className="space-y-4 sm:hidden">
        {rows.map(({ key, heading, cells, highlighted }) => (
          <li key={key} className={`rounded-card border border-line p-2 ${highlight(highlighted)}`}>
            <Heading className="px-3 py-2 font-letter text-lg">{heading}</Heading>
            <dl className="text-sm">
              {columns.map((column, index) => (
                <div
                  key={column.label}
                  hidden={cells[index] === ''}
                  className={`rounded-control px-3 py-2 ${highlight(column.highlighted)}`}
                >
                  <dt className="font-semibold">{column.shortLabel ?? column.label}</dt>
                  <dd>{cells[index]}</dd>
                </div>
              ))}
            </dl>
          </li>
        ))}
      </ul>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keyboard users must be able to scroll it */}
      <section aria-label={label} tabIndex={0} className="relative overflow-x-auto max-sm:hidden">
        <table className="w-full text-left text-sm">
          <thead>
            <tr className="border-b border-ink align-bottom *:min-w-32 *:p-3 *:font-semibold">
              <th scope="col">{corner ?? <span className="sr-only">Topic</span>}</th>
              {columns.map(({ label, note, highlighted }) => (
                <th key={label} scope="col" className={highlight(highlighted)}>
                  {label}
                  {note && <span className="block text-xs font-normal">{note}</span>}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {rows.map(({ key, heading, cells, highlighted }) => (
              <tr
                key={key}
                className={`border-b border-line align-top *:p-3 ${highlight(highlighted)}`}
              >
                <th scope="row" className="font-letter text-base font-normal">
                  {heading}
                </th>
                {columns.map((column, index) => (
                  <td key={column.label} className={highlight(column.highlighted)}>
                    {cells[index]}
                  </td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </section>
    </>
  );
}
