/*
 * Imports people from text with one person per line. The text lives in pasteTask under the user's
 * id, together with the progress, problem and reasons, so every update has to repeat the parts it
 * wants to keep. Lines that were saved leave the box and skipped ones stay, so the user can
 * correct them and import again. If nobody was saved, the text is left as it was.
 */
import { useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { FieldFrame } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { ProgressBar } from '../../../components/ui/ProgressBar.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { queueRetentionQuickPasteImport } from '../../../utils/people/retention.ts';
import { usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import { type ImportMode, importPeople } from './importPeople.ts';
import { pasteTask } from './importTasks.ts';
import { Reasons, WithoutReminders } from './Reasons.tsx';
import { parseQuickPaste } from './readPeople.ts';

const modes: { value: ImportMode; label: string }[] = [
  { value: 'create', label: 'Skip them' },
  { value: 'upsert', label: 'Update them' },
];

const sentences = {
  source: 'list',
  notAdded: 'This line was not saved.',
  notUpdated: 'The saved person was not updated.',
} as const;

const example = `Mia Stone, 1992-04-18, mia@example.com, +1 555 010 1234, Birthday
Leo and Maya, 2014-03-11, leo@example.com, +1 555 010 5678, Anniversary`;

/** Adds people from a typed or pasted list. */
export function QuickPaste() {
  const { userId, people } = usePeoplePage();
  const [task, setTask] = pasteTask.useState(userId);
  // Typing replaces only the text in the task, so the reasons stay on view while the user corrects
  // the lines. They are missing until an import has set them, hence the empty default.
  const { text, progress, problem, reasons = [], withoutReminders } = task;
  // Read once, on mounting: the section starts open if text is left from before. As the value
  // never changes afterwards, emptying the box doesn't close the section.
  const [isOpen] = useState(text !== '');
  const [mode, setMode] = useState<ImportMode>('create');
  const { run } = usePeopleAction();
  const importing = progress !== undefined;

  function importList() {
    // The same map is handed to importPeople again when the user retries with the remaining lines.
    // It starts out empty when the task has none.
    const { emails = new Map() } = task;
    // Leaves out the old problem and reasons, so they disappear as soon as a new import starts.
    setTask({ text, emails });
    // Filled inside call() but declared here, so that showProblem still has the reasons after
    // call() has thrown.
    let reasons: string[] = [];
    run({
      async call() {
        const rows = parseQuickPaste(text);
        const result = await importPeople(userId, rows, {
          mode,
          people,
          sentences,
          emails,
          onProgress: (progress) => setTask({ text, emails, progress }),
        });
        // Only the skipped lines stay in the box.
        reasons = result.skipped.map(({ row: { person }, reason }, index) => {
          const line = `Line ${index + 1}`;
          return `${person ? `${line} (${person.name})` : line}: ${reason}`;
        });
        // Has to come before the text is replaced below. The reasons are already filled in by now,
        // and the error message refers to them.
        if (result.added + result.updated === 0) {
          throw new Error(
            'No one was imported from the paste. The reasons are under the paste box.',
          );
        }
        const { skipped, withoutReminders } = result;
        // Uses each row's own text, so a skipped line goes back as text the user can edit. With
        // nothing skipped, this is an empty string.
        const left = skipped.map(({ row }) => row.text).join('\n');
        // The map is kept only while lines remain to be retried. An emptied box starts the next
        // import with a new one.
        setTask({ text: left, emails: left ? emails : undefined, reasons, withoutReminders });
        const hasEmail = rows.some(({ person }) => person?.email);
        return { ...result, hasEmail };
      },
      record(log, { added: imported, updated, skipped, hasEmail }) {
        const counts = { imported, updated, skipped: skipped.length };
        const details = { ...counts, source: 'quick_paste_panel', mode };
        log.action('contacts_quick_paste_imported', details);
        queueRetentionQuickPasteImport(userId, details);
        // Updating matches counts as editing people, so an import that only added some doesn't
        // reach this milestone.
        if (updated > 0) log.reached('edited_contact', { source: 'quick_paste_upsert', updated });
        if (hasEmail) log.reached('added_contact_email', { source: 'quick_paste_import' });
      },
      success({ added, updated, skipped }) {
        const saved = `Quick paste: ${added} added, ${updated} updated`;
        return skipped.length > 0
          ? `${saved}, ${skipped.length} skipped (the reasons are under the paste box).`
          : `${saved}.`;
      },
      lead: 'Quick paste import failed.',
      // Puts back the text from when the import started. Nothing typed is lost by this, as the box
      // is read-only while progress is shown.
      showProblem: (problem) => setTask({ text, emails, problem, reasons }),
    });
  }

  // Decides whether the box with the reasons appears. It does so after a partly successful import
  // as well as after a failed one, as both put their reasons in the task.
  const count = reasons.length;
  return (
    <details open={isOpen}>
      <summary className={`${LINK_CLASS} cursor-pointer`}>Paste a list of people</summary>
      <div className="grid justify-items-start gap-4">
        <p className="text-sm text-ink-soft">
          One person per line: name and date (YYYY-MM-DD), then optionally email, phone, occasion,
          notes, tags and reminder days.{' '}
          <code>Name, YYYY-MM-DD, email, phone, occasion, notes, tags, reminder days</code>
        </p>
        <SelectField
          id="paste-mode"
          label="If someone is already saved"
          options={modes}
          value={mode}
          onChange={setMode}
        />
        <FieldFrame id="paste-list" label="People, one per line" className="w-full">
          {(frame) => (
            <textarea
              {...frame}
              rows={4}
              placeholder={example}
              value={text}
              readOnly={importing}
              onChange={({ target }) => setTask({ ...task, text: target.value })}
            />
          )}
        </FieldFrame>
        <WithoutReminders count={withoutReminders} />
        {count > 0 && (
          <div role="status" className="w-full rounded-control bg-moon-pale px-4 py-3 text-sm">
            <p className="font-medium">
              {count === 1
                ? 'Skipped 1 line. It is still in the box, so you can fix and import again:'
                : `Skipped ${count} lines. They are still in the box, so you can fix and import again:`}
            </p>
            <Reasons reasons={reasons} />
          </div>
        )}
        <Button
          disabled={importing || !text.trim()}
          className={SECONDARY_BUTTON_CLASS}
          onClick={importList}
        >
          {importing ? 'Importing…' : 'Import the pasted list'}
        </Button>
        {progress && <ProgressBar label="Lines imported" {...progress} />}
        {problem && (
          <Message tone="error" ref={bringIntoView}>
            {problem}
          </Message>
        )}
      </div>
    </details>
  );
}
