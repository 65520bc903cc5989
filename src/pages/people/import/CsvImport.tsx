/*
 * Imports people from a chosen CSV file: the bytes are decoded, parsed into rows and handed to
 * importPeople. Progress, result and problem live in csvTask under the user's id instead of in the
 * component, so the result can be drawn by a separate component elsewhere on the page. Each new
 * state replaces the one before, so the task shows either progress, a result or a problem.
 */
import { Upload } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { ProgressBar } from '../../../components/ui/ProgressBar.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { decodeText } from '../../../utils/files/decodeText.ts';
import { queueRetentionImportReactivation } from '../../../utils/people/retention.ts';
import { usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import { columnNames } from './fileColumns.ts';
import { type ImportMode, importPeople } from './importPeople.ts';
import { csvTask, type CsvResult as Result } from './importTasks.ts';
import { Reasons, WithoutReminders } from './Reasons.tsx';
import { parseContactsCsv } from './readPeople.ts';

const modes: { value: ImportMode; label: string }[] = [
  { value: 'create', label: 'Add new people only' },
  { value: 'upsert', label: 'Add new and update matches' },
];

const sentences = {
  source: 'file',
  notAdded: 'Invalid data.',
  notUpdated: 'Could not update the saved person.',
} as const;

/**
 * Shared by the import button and ResultBox, which finds the button by this id because the two
 * have no common ref.
 */
const importButtonId = 'import-csv';

/** Adds people from a file. */
export function CsvImport() {
  const { userId, people } = usePeoplePage();
  const [mode, setMode] = useState<ImportMode>('create');
  const { run } = usePeopleAction();
  const [{ progress, problem, reasons }, setTask] = csvTask.useState(userId);
  // Also follows the user's own clicks through onToggle. Without that, setting it to true after a
  // second failure would change nothing once the user had closed the section.
  const [showsFormat, setShowsFormat] = useState(false);
  const chooser = useRef<HTMLInputElement>(null);
  // Progress doubles as the sign of a running import. The states set for a result or a problem
  // leave it out, which enables the controls again.
  const importing = progress !== undefined;

  function importFile(file: File) {
    setTask({});
    // Declared outside call() because showProblem needs the reasons even when call() throws and so
    // returns no result. It stays empty if the file can't be read or parsed.
    let reasons: string[] = [];
    run({
      async call() {
        // Works from the bytes because file.text() would decode them as UTF-8 whatever the file's
        // real encoding.
        const rows = parseContactsCsv(decodeText(new Uint8Array(await file.arrayBuffer())));
        const result = await importPeople(userId, rows, {
          mode,
          people,
          sentences,
          onProgress: (progress) => setTask({ progress }),
        });
        // The header is row 1.
        reasons = result.skipped.map(({ index, reason }) => `Row ${index + 2}: ${reason}`);
        // An import that saved nobody counts as a failure: 0 added, 0 updated and 5 skipped
        // throws, while 1 added and 4 skipped succeeds. The throw comes after the reasons are
        // filled in, so they can be shown with the problem.
        if (result.added + result.updated === 0) {
          throw new Error('No one was imported. Check the CSV format and try again.');
        }
        // There is one reason per skipped row, which is why ResultBox can use the number of
        // reasons as its skipped count.
        setTask({ result: { ...result, reasons } });
        return result;
      },
      record(log, { added: imported, updated, skipped }) {
        const counts = { imported, updated, skipped: skipped.length };
        log.action('contacts_csv_imported', counts);
        log.reached('imported_contacts_csv', counts);
        queueRetentionImportReactivation(userId, { source: 'csv', ...counts });
      },
      success({ added, updated, skipped }) {
        const saved = `CSV import complete: ${added} imported, ${updated} updated`;
        return skipped.length > 0
          ? `${saved}, ${skipped.length} skipped. The reasons are listed above your people.`
          : `${saved}.`;
      },
      lead: 'Could not import CSV. Please verify the file format.',
      showProblem(problem) {
        setTask({ problem, reasons });
        setShowsFormat(true);
      },
    });
  }

  return (
    <div className="grid gap-3">
      <div className="flex flex-wrap items-end gap-3">
        <SelectField
          id="csv-mode"
          label="When a person in the file is already saved"
          options={modes}
          value={mode}
          disabled={importing}
          onChange={setMode}
        />
        <Button
          id={importButtonId}
          disabled={importing}
          className={SECONDARY_BUTTON_CLASS}
          onClick={() => chooser.current?.click()}
        >
          <Upload className="size-5" strokeWidth={1.75} aria-hidden />
          {importing ? 'Importing…' : 'Import CSV'}
        </Button>
        <input
          ref={chooser}
          type="file"
          accept=".csv,text/csv"
          hidden
          onChange={({ target }) => {
            // An empty or null file list leaves `file` undefined, and nothing is imported. The
            // file has to be taken out before the next line, since clearing the value also empties
            // the input's list.
            const [file] = target.files ?? [];
            target.value = ''; // Lets the same file be chosen again.
            if (file) importFile(file);
          }}
        />
      </div>
      {progress && <ProgressBar label="Rows imported" {...progress} />}
      {problem && (
        <Message tone="error" ref={bringIntoView}>
          {problem}
          <Reasons reasons={reasons} />
        </Message>
      )}
      <details
        open={showsFormat}
        onToggle={({ currentTarget }) => setShowsFormat(currentTarget.open)}
      >
        <summary className={`${LINK_CLASS} cursor-pointer`}>CSV file format</summary>
        <p className="text-sm text-ink-soft wrap-anywhere">
          Columns: {columnNames.join()}. Dates as YYYY-MM-DD; separate several tags or reminder days
          with | (for example Friend|VIP and 7|1).
        </p>
      </details>
    </div>
  );
}

/** The result of the last import. */
export function CsvResult() {
  // Reads the same task as CsvImport, under the same user id. Before the first import, and after a
  // failed one, there is no result and nothing is drawn.
  const [{ result }] = csvTask.useState(usePeoplePage().userId);
  return result && <ResultBox {...result} />;
}

function ResultBox({ added, updated, withoutReminders, reasons }: Result) {
  const box = useRef<HTMLDivElement>(null);
  // Runs once per mounted box. importFile empties the task first, which removes the old box, so
  // the result of a second import mounts a new one and is brought into view too.
  useEffect(() => {
    // The focus is probably still on the button that started the import, so that button is named
    // as a place it may be taken from. The box scrolls only if it did get the focus.
    const from = [document.getElementById(importButtonId)];
    if (focusIfFree(box.current, { from, preventScroll: true }))
      box.current?.scrollIntoView({ block: 'center' });
  }, []);
  return (
    <div ref={box} tabIndex={-1} className="mb-4 rounded-control bg-mist px-4 py-3 text-sm">
      <p>
        Imported: <b>{added}</b> · Updated: <b>{updated}</b> · Skipped: <b>{reasons.length}</b>
      </p>
      <WithoutReminders count={withoutReminders} />
      <Reasons reasons={reasons} />
    </div>
  );
}
