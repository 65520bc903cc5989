/*
 * Renders the panel of less common list tools. The view belongs to the parent: each select reports
 * its change through `onChange`, and the parent passes the new view and the people shown back
 * down. Export and "Move all shown" work on those people, while the import, tag and refresh tools
 * get no list from here. Messages, undo and refreshing come from the page's provider.
 */
import { Download, RefreshCw } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import type { Selection } from '../../../hooks/useSelection.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { downloadText } from '../../../utils/files/download.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { ActionButton } from '../ActionButton.tsx';
import { bulkActions } from '../bulk/bulkActions.ts';
import { CsvImport } from '../import/CsvImport.tsx';
import { contactsToCsv } from '../import/exportPeople.ts';
import { QuickPaste } from '../import/QuickPaste.tsx';
import { usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleCountText } from '../personFacts.ts';
import { filters, type ListView, sorts } from './listView.ts';
import { YourTags } from './YourTags.tsx';

type Props = {
  view: ListView;
  /**
   * Gets only the field that has changed, such as `{ tag: 'Family' }`.
   */
  onChange: (change: Partial<ListView>) => void;
  shown: Contact[];
  selection: Selection;
};

/** Less common tools: more filters, import and export, tags, and clean-up. */
export function MoreOptions({ view, onChange, shown, selection }: Props) {
  const { tags } = usePeoplePage();
  // The empty string stands for no tag filter. As it is falsy, it gets the label "All tags".
  const tagOptions = ['', ...tags].map((tag) => ({ value: tag, label: tag || 'All tags' }));
  return (
    <div
      id="more-options"
      className="mt-4 grid gap-8 rounded-card bg-mist p-5 [--soft:var(--color-white)] sm:p-6"
    >
      <Group name="Filter and sort">
        <div className="grid gap-4 sm:grid-cols-3">
          <SelectField
            id="filter-people"
            label="Filter people"
            options={filters}
            value={view.filter}
            onChange={(filter) => onChange({ filter })}
          />
          <SelectField
            id="filter-by-tag"
            label="Filter by tag"
            options={tagOptions}
            value={view.tag}
            onChange={(tag) => onChange({ tag })}
          />
          <SelectField
            id="sort-people"
            label="Sort people"
            options={sorts}
            value={view.sort}
            onChange={(sort) => onChange({ sort })}
          />
        </div>
      </Group>
      <Group name="Import and export">
        <div className="grid justify-items-start gap-4">
          <CsvImport />
          {!isMacAppStoreBuild() && <ExportButton shown={shown} />}
          <QuickPaste />
        </div>
      </Group>
      <YourTags />
      <Group name="Clean up">
        <div className="flex flex-wrap gap-3">
          <RefreshButton />
          {shown.length > 0 && (
            <>
              <ActionButton
                question="Merge duplicates? The oldest entry for each person stays."
                action={bulkActions.autoMerge}
                onDone={selection.clear}
              >
                Auto-merge duplicates
              </ActionButton>
              <TrashShown key={JSON.stringify([view, shown.length])} shown={shown} />
            </>
          )}
        </div>
      </Group>
    </div>
  );
}

/**
 * A fieldset with a legend lets screen readers announce the group's name with its controls.
 * Browsers don't let a fieldset shrink below its content by default, so `min-w-0` is needed on
 * narrow screens.
 */
function Group({ name, children }: { name: string; children: ReactNode }) {
  return (
    <fieldset className="min-w-0">
      <legend className="mb-3 font-letter text-lg">{name}</legend>
      {children}
    </fieldset>
  );
}

function ExportButton({ shown }: { shown: Contact[] }) {
  const { people, showError, showNotice } = usePeoplePage();

  function exportPeople() {
    // If filters hide everyone, the whole list is exported: with 0 shown of 40, the file has 40
    // people. Only an empty list is an error.
    const exported = shown.length > 0 ? shown : people;
    if (exported.length === 0) return showError('No people to export yet.');
    // The first ten characters of an ISO time are the day in UTC, as YYYY-MM-DD.
    const today = new Date().toISOString().slice(0, 10);
    downloadText(`tivalune-contacts-${today}.csv`, contactsToCsv(exported), 'text/csv');
    showNotice(`Exported ${peopleCountText(exported.length)} to a CSV file.`);
  }
  return (
    <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={exportPeople}>
      <Download className="size-5" strokeWidth={1.75} aria-hidden />
      Export CSV
    </button>
  );
}

/**
 * `busy` both disables the button and turns its icon, so a second refresh can't be started here
 * while one is running.
 */
function RefreshButton() {
  const { refresh } = usePeoplePage();
  const { busy: refreshing, run } = usePeopleAction();
  const readAgain = () =>
    run({
      call: refresh,
      success: 'List refreshed.',
      lead: 'Could not refresh the list. Try again.',
    });
  return (
    <Button disabled={refreshing} className={SECONDARY_BUTTON_CLASS} onClick={readAgain}>
      <RefreshCw
        className={`size-5 ${refreshing ? 'animate-spin' : ''}`}
        strokeWidth={1.75}
        aria-hidden
      />
      {refreshing ? 'Refreshing…' : 'Refresh'}
    </Button>
  );
}

/**
 * The parent gives this a key made of the view and the number shown. If either changes, say from
 * 12 people to 11, React mounts a new button, so no state of the old one carries over to another
 * set of people.
 */
function TrashShown({ shown }: { shown: Contact[] }) {
  const { offerUndo } = usePeoplePage();
  // The question, the label and the action all use these ids, so the number that the user confirms
  // is the number sent to the trash.
  const ids = shown.map(({ id }) => id);
  return (
    <ActionButton
      deletes
      question={`Move all ${ids.length} shown to trash? You can restore them from Recently deleted.`}
      action={() => ({
        ...bulkActions.trash(ids, 'contacts_bulk_deleted'),
        // Undo covers the ids reported as deleted, not those asked for: if 10 of 12 were moved, it
        // offers to restore 10.
        after: ({ deletedIds }) => offerUndo({ ids: deletedIds }),
      })}
    >
      Move all shown to trash ({ids.length})
    </ActionButton>
  );
}
