/*
 * Lays out navigation entries as a wrapping row; labels serve as keys, so they must differ within
 * a list.
 */
import { type NavEntry, NavItem } from './NavItem.tsx';

export const FooterLinks = ({ entries, grid = '' }: { entries: NavEntry[]; grid?: string }) => (
  <ul className={`flex flex-wrap gap-x-6 ${grid}`}>
    {entries.map((entry) => (
      <li key={entry.label}>
        <NavItem
          entry={entry}
          className="inline-flex min-h-11 items-center text-sm underline-offset-4 hover:underline"
        />
      </li>
    ))}
  </ul>
);
