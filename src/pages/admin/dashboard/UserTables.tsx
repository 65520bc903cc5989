/*
 * Holds the two user tables of the dashboard: the newest sign-ups and the search results with
 * checkboxes. Both share the cells for name and email. Neither keeps state or sorts; order, length
 * and selection come from the callers. Missing values appear as "n/a".
 */
import type { ReportedUser } from '#rules/adminReports.ts';
import { SelectionCheckbox } from '../../../components/ui/SelectionCheckbox.tsx';
import type { Selection } from '../../../hooks/useSelection.ts';
import { DataTable, NUMBER_CELL_CLASS } from '../DataTable.tsx';
import { shortDate } from '../figures.ts';
import { Panel, Tag } from '../Panel.tsx';
import {
  type DashboardFigures,
  type ListedUser,
  nameOf,
  readDashboardTime,
} from './dashboardFigures.ts';

/**
 * Renders two cells, so it belongs directly in a row, under neighbouring User and Email columns.
 */
function NameAndEmail({ user, tag }: { user: ReportedUser; tag?: string }) {
  // Destructuring a string takes its first whole character, so an emoji isn't cut in half as it
  // would be with an index. "ana" gives A; without a name the email supplies the letter, and
  // without both it is "?".
  const [initial] = nameOf(user) || user.email || '?';
  return (
    <>
      <td>
        <div className="flex items-center gap-3">
          <span
            aria-hidden
            className="grid size-8 shrink-0 place-items-center rounded-full bg-dusk font-semibold"
          >
            {initial?.toUpperCase()}
          </span>
          <span className="max-w-28 truncate sm:max-w-56 font-letter text-base">
            {nameOf(user) || 'n/a'}
          </span>
          {tag && <Tag>{tag}</Tag>}
        </div>
      </td>
      <td className="max-w-72 truncate">{user.email || 'n/a'}</td>
    </>
  );
}

/**
 * The rows arrive sorted and limited by dashboardFigures. A sign-up time that can't be read is
 * null here and shows as "n/a".
 */
export const RecentSignups = ({ signups }: { signups: DashboardFigures['recentSignups'] }) => (
  <Panel title="Recent Signups">
    <DataTable label="The newest users" columns={['User', 'Email', 'Joined']}>
      {signups.map(({ user, joined }) => (
        <tr key={user.id}>
          <NameAndEmail user={user} />
          <td>{shortDate(joined, { hour: '2-digit', minute: '2-digit' })}</td>
        </tr>
      ))}
    </DataTable>
  </Panel>
);

/**
 * Other risk values, and a missing one, get the muted look in the table.
 */
const riskLooks: Record<string, string> = { high: 'font-bold text-berry', medium: 'font-semibold' };

/**
 * Each field is read before falling back, so an unreadable lastActiveAt still gives way to the
 * login. Someone with neither shows the sign-up date.
 */
const lastSeen = ({ lastActiveAt, lastLoginAt, createdAt }: ReportedUser) =>
  readDashboardTime(lastActiveAt) ?? readDashboardTime(lastLoginAt) ?? readDashboardTime(createdAt);

/**
 * Ticks go straight to the caller's selection, which is keyed by user id. The checkbox label falls
 * back from email to name to id, so it always names the row.
 */
export const FoundUsers = ({ users, selection }: { users: ListedUser[]; selection: Selection }) => (
  <DataTable
    label="Matching users"
    columns={['User', 'Email', 'Events', 'Risk', 'Last Active']}
    numeric={['Events']}
    isSelectable
  >
    {users.map((user) => (
      <tr key={user.id} className="has-checked:bg-moon-pale">
        <td>
          <SelectionCheckbox
            label={`Select ${user.email || nameOf(user) || user.id}`}
            checked={selection.selected.has(user.id)}
            onChange={() => selection.toggle(user.id)}
          />
        </td>
        <NameAndEmail user={user} tag={user.adminTag} />
        <td className={NUMBER_CELL_CLASS}>{user.eventCount}</td>
        <td className={riskLooks[user.churnRisk ?? ''] ?? 'text-ink-soft'}>
          {user.churnRisk || 'n/a'}
        </td>
        <td>{shortDate(lastSeen(user))}</td>
      </tr>
    ))}
  </DataTable>
);
