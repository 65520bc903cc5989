/*
 * Lets the administrator search the loaded users, tick some and apply one action to them. The
 * search runs in the browser over the list from the props; the tagging and deleting go through the
 * admin helpers. The typed text determines the matches, the selection hook holds the ticked ids,
 * and `apply` hands those ids to the chosen entry of the action table. After a deletion the parent
 * is told which ids are gone and passes down a shorter list.
 */
import { useMemo, useRef, useState } from 'react';
import { dateKey } from '#rules/civilDate.ts';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { useSelection } from '../../../hooks/useSelection.ts';
import { deleteUserDocuments, tagUsers } from '../../../utils/admin/userChanges.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { toCsv } from '../../../utils/files/csv.ts';
import { downloadText } from '../../../utils/files/download.ts';
import { Nothing, Panel } from '../Panel.tsx';
import { type ListedUser, nameOf } from './dashboardFigures.ts';
import { FoundUsers } from './UserTables.tsx';

/**
 * The list belongs to the parent. This panel never edits it and reports deleted ids through
 * `onDeleted` instead.
 */
type Props = { users: ListedUser[]; onDeleted: (ids: Set<string>) => void };

/**
 * Serves both as an option of the select field and as the entry that `apply` looks up by `value`,
 * so values must be unique. An entry without `run` is just a prompt.
 */
type BulkAction = {
  value: string;
  label: string;
  /** Returns false if the administrator called it off. */
  run?: (ids: string[], list: Props) => unknown;
};

/**
 * Refers to functions declared further down, which works because function declarations are
 * hoisted. As const arrow functions they would throw when the module loads.
 */
const bulkActions: BulkAction[] = [
  { value: '', label: 'Choose action...' },
  { value: 'export', label: '📥 Export CSV', run: exportUsers },
  { value: 'tag-churning', label: '🏷️ Tag: Churning', run: (ids) => tagUsers(ids, 'churning') },
  { value: 'tag-vip', label: '⭐ Tag: VIP', run: (ids) => tagUsers(ids, 'vip') },
  { value: 'tag-clear', label: '🧹 Clear Tag', run: (ids) => tagUsers(ids, '') },
  { value: 'delete', label: '🗑️ Delete Users', run: deleteUsers },
];

/**
 * Rows follow the order of the user list, not the order of ticking, and an id that is no longer in
 * the list is left out.
 */
function exportUsers(ids: string[], { users }: Props) {
  const selected = new Set(ids);
  const rows = users
    .filter(({ id }) => selected.has(id))
    .map((user) => [user.id, nameOf(user), user.email, user.eventCount, user.churnRisk || 'n/a']);
  const csv = toCsv([['uid', 'name', 'email', 'events', 'churnRisk'], ...rows]);
  downloadText(`tivalune-users-${dateKey(Date.now())}.csv`, csv, 'text/csv');
}

/**
 * Only a declined confirmation returns false. Success returns undefined, which `apply` counts as
 * done.
 */
async function deleteUsers(ids: string[], { onDeleted }: Props) {
  const question = `Permanently delete ${ids.length} user document(s)? This cannot be undone.`;
  if (!window.confirm(question)) return false;
  // The parent hears of the deletion only after this resolves. If it rejects, the list stays as it
  // is and `apply` shows the error.
  await deleteUserDocuments(ids);
  onDeleted(new Set(ids));
}

function search(users: ListedUser[], text: string) {
  // Blank or all-space text matches nobody, so the panel starts empty instead of listing all
  // users.
  const needle = text.trim().toLowerCase();
  // A missing field gives undefined, which the filter takes as no match.
  const contains = (field?: string) => field?.toLowerCase().includes(needle);
  return needle ? users.filter((user) => contains(nameOf(user)) || contains(user.email)) : [];
}

/**
 * Limits the rows drawn, not the search: with 120 matches the table shows 50 and a note below it
 * names the 120.
 */
const mostRows = 50;

/** Finds users, and exports, tags or deletes the selected ones. */
export function UserManagement(props: Props) {
  const [text, setText] = useState('');
  // Memoised so that ticking a box or picking an action doesn't search the whole list again.
  const matches = useMemo(() => search(props.users, text), [props.users, text]);
  const matchIds = matches.map(({ id }) => id);
  const shown = matches.slice(0, mostRows);
  const selection = useSelection(matchIds, matchIds);
  const { ids } = selection;
  const [chosen, setChosen] = useState('');
  const [isApplying, setIsApplying] = useState(false);
  const [outcome, showOutcome] = useFlash<{ tone: 'success' | 'error'; text: string }>(5000);
  const searchField = useRef<HTMLInputElement>(null);

  // Works on the ids of the render in which Apply was clicked. Apply is disabled while this runs,
  // so a second click can't start the same action twice.
  async function apply() {
    setIsApplying(true);
    showOutcome({ tone: 'success', text: '' });
    try {
      // `await` takes the synchronous export and the asynchronous tagging and deleting alike, and
      // sends the errors of both to the catch below.
      const answer = await bulkActions.find(({ value }) => value === chosen)?.run?.(ids, props);
      // Compared strictly with false, because undefined means success. Deleting three users
      // reports 3, and calling it off reports 0.
      const done = answer === false ? 0 : ids.length;
      showOutcome({ tone: 'success', text: `${chosen} applied to ${done} user(s)` });
      selection.clear();
      setChosen('');
      // The users, and Apply with them, may be gone.
      searchField.current?.focus();
    } catch (error) {
      // The selection and the chosen action are kept after a failure, so Apply can be pressed
      // again.
      showOutcome({ tone: 'error', text: `Failed: ${cloudError(error).message}` });
    }
    setIsApplying(false);
  }

  return (
    <Panel title="User Management" lead="Search and view user details">
      <Field
        ref={searchField}
        id="user-search"
        type="search"
        label="Find users"
        placeholder="Search by email or name..."
        className="max-w-md"
        value={text}
        onChange={(event) => {
          setText(event.target.value);
          // Ticks belong to one search. Without this, users that the new text hides could remain
          // in the next batch.
          selection.clear();
        }}
      />
      {matches.length > 0 && (
        <div className="flex flex-wrap items-end gap-3">
          <button
            type="button"
            className={`${SECONDARY_BUTTON_CLASS} min-h-12`}
            onClick={selection.toggleShown}
          >
            {selection.hasAllShown ? 'Deselect all' : `Select All (${shown.length})`}
          </button>
          <p className="mr-auto py-3 text-sm max-sm:basis-1/3">{ids.length} selected</p>
          <SelectField
            id="bulk-action"
            label="Action"
            className="max-sm:grow"
            options={bulkActions}
            value={chosen}
            disabled={ids.length === 0}
            onChange={setChosen}
          />
          <Button
            className={`${SECONDARY_BUTTON_CLASS} min-h-12`}
            disabled={isApplying || !chosen || ids.length === 0}
            onClick={apply}
          >
            {isApplying ? 'Working...' : 'Apply'}
          </Button>
        </div>
      )}
      {outcome && <Message tone={outcome.tone}>{outcome.text}</Message>}
      {matches.length > 0 ? (
        <FoundUsers users={shown} selection={selection} />
      ) : (
        <Nothing>{text ? `No users match "${text}"` : 'Type to search users'}</Nothing>
      )}
      {matches.length > mostRows && (
        <Nothing>
          Showing first {mostRows} of {matches.length} matches
        </Nothing>
      )}
    </Panel>
  );
}
