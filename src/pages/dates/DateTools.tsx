/*
 * Shows the search fields, the import control and the export button for the saved dates. The
 * parent owns the search: each field sends it a complete new search object and displays what comes
 * back. Local state covers just the export dialog and the folding of import and export on narrow
 * screens. Without any dates, importing is all that is offered.
 */
import { CalendarDays } from 'lucide-react';
import { useState } from 'react';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { SelectField } from '../../components/ui/SelectField.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { isMacAppStoreBuild } from '../../utils/browser/environment.ts';
import { CalendarExportDialog } from './export/CalendarExportDialog.tsx';
import { occasionFilters } from './findDates.ts';
import { DateImport } from './import/DateImport.tsx';

/**
 * Both parts travel together, so a handler that changes one has to copy the other, or that filter
 * would be lost.
 */
export type DateSearch = { text: string; occasion: string };

type Props = { search: DateSearch; onSearch: (search: DateSearch) => void };

/** The toolbar for searching, importing and exporting dates. */
export function DateTools({ search, onSearch }: Props) {
  const { events } = useEvents();
  // The dialog is mounted only while this is true, so each opening starts with fresh state of its
  // own.
  const [exporting, setExporting] = useState(false);
  // On phones import and export are folded away, so that the first date is on the first screen.
  const [isUnfolded, setUnfolded] = useState(events.length === 0);
  // Worked out on each render, whereas the starting value of `isUnfolded` is taken once. If the
  // list was empty at first and dates arrive later, the fields and the folding button appear, but
  // the row stays unfolded until the user folds it.
  const hasDates = events.length > 0;
  // The export dialog gets all events and not the filtered ones, so a search in progress does not
  // narrow the export. In a Mac App Store build the export button is left out, and the folding
  // button therefore says only "Import".
  return (
    <div className="grid gap-1 sm:gap-5">
      {hasDates && (
        <div className="grid grid-cols-2 items-end gap-3 sm:grid-cols-[2fr_1fr] sm:gap-5">
          <Field
            id="dates-search"
            type="search"
            label="Search dates"
            placeholder="Search dates…"
            value={search.text}
            onChange={({ target }) => onSearch({ ...search, text: target.value })}
          />
          <SelectField<string>
            id="dates-occasion"
            label="Filter dates by occasion"
            options={occasionFilters}
            value={search.occasion}
            onChange={(occasion) => onSearch({ ...search, occasion })}
          />
        </div>
      )}
      {hasDates && (
        <button
          type="button"
          aria-expanded={isUnfolded}
          className={`${LINK_CLASS} justify-self-start sm:hidden`}
          onClick={() => setUnfolded(!isUnfolded)}
        >
          {isMacAppStoreBuild() ? 'Import' : 'Import and export'}
        </button>
      )}
      <div
        className={`flex flex-wrap items-start gap-3 ${hasDates && !isUnfolded ? 'max-sm:hidden' : ''}`}
      >
        {hasDates && !isMacAppStoreBuild() && (
          <button
            type="button"
            className={SECONDARY_BUTTON_CLASS}
            onClick={() => setExporting(true)}
          >
            <CalendarDays className="size-5" strokeWidth={1.75} aria-hidden />
            Export to a calendar
          </button>
        )}
        <DateImport />
      </div>
      {exporting && <CalendarExportDialog events={events} onClose={() => setExporting(false)} />}
    </div>
  );
}
