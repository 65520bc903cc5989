/*
 * Lays out prepared entries as a list, with text on the left and a value or tag at the end.
 */
import type { ReactNode } from 'react';

/**
 * `key` must be unique within the list. An empty `note` leaves out its line.
 */
export type Row = { key: string; title: string; note?: string; end: ReactNode };

/** A short list between hairlines. */
export const Rows = ({ rows }: { rows: Row[] }) => (
  <ul className="divide-y divide-line text-sm">
    {rows.map(({ key, title, note, end }) => (
      <li key={key} className="flex items-center justify-between gap-4 py-3 first:pt-0">
        <div className="min-w-0 *:truncate">
          <p className="font-medium">{title}</p>
          {note && <p className="text-ink-soft">{note}</p>}
        </div>
        <div className="shrink-0 tabular-nums">{end}</div>
      </li>
    ))}
  </ul>
);
