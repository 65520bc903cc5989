/*
 * Lets the user pick calendar and contact files, choose among the dates found, and save the chosen
 * ones. One step value decides what is shown: reading files leads from upload to the selection,
 * saving leads through importing to done, and closing a dialog goes back to upload. The step is
 * held in a module-level task state under the user's ID, so a running import can look up whether
 * its own step is still the current one. If it isn't, the result goes to a toast instead of the
 * last dialog.
 */
import { Check, Upload } from 'lucide-react';
import { type ComponentProps, useRef, useState } from 'react';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { counted } from '#rules/textForms.ts';
import { useEvents } from '../../../components/dates/EventsProvider.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Loading } from '../../../components/ui/Loading.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { Modal } from '../../../components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useToastNotices } from '../../../components/ui/ToastRegion.tsx';
import { taskState } from '../../../hooks/taskState.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { withFewerUpdates } from '../../../utils/cloud/liveList.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { isNetworkError, withNetwork } from '../../../utils/cloud/withNetwork.ts';
import { contacts } from '../../../utils/people/records.ts';
import { dateOf } from './importEntry.ts';
import { type CheckedEntry, checkEntries, importDateText } from './importProblems.ts';
import { readDateFiles } from './readFiles.ts';

/**
 * The three counts add up to the number of dates that were chosen, because failed is computed at
 * the end as what is left over.
 */
type Outcome = {
  imported: number;
  known: number;
  failed: number;
  /** Ended the import before its last date. */
  networkError?: unknown;
};

/**
 * Each step carries just the data that its view needs, so an error or a list of entries can't
 * outlive the step it belongs to.
 */
type Step =
  | { name: 'upload'; error?: string }
  | { name: 'select'; entries: CheckedEntry[] }
  | { name: 'importing' }
  | ({ name: 'done' } & Outcome);

const start: Step = { name: 'upload' };
const importTask = taskState<Step>(start, ({ name }) => name === 'importing');

/** Imports dates from calendar files and contact cards. */
export function DateImport() {
  const { events, addEvent } = useEvents();
  const { toast } = useToastNotices();
  const uid = useAuth().currentUser?.uid ?? '';
  const [step, setStep] = importTask.useState(uid);
  const chooser = useRef<HTMLInputElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  // Also closes the dialog of a running import. That only swaps the step; the loop in save goes
  // on.
  const reset = () => setStep(start);

  // Reads the files, then compares the entries with the user's dates and with the trashed events
  // found on contacts, so that the selection can show what is wrong with an entry. If either the
  // files or the contacts can't be read, the upload step comes back with a message.
  async function read(files: File[]) {
    reset();
    if (files.length === 0) return;
    try {
      const entries = await readDateFiles(files);
      // A contact without a trashed event adds an empty array, which flatMap drops.
      const trashed = (await contacts.read(uid)).flatMap(({ trashedEvent }) => trashedEvent ?? []);
      setStep({ name: 'select', entries: checkEntries(entries, events, trashed) });
    } catch (error) {
      setStep({ name: 'upload', error: cloudError(error).message });
    }
  }

  // Saves the dates one after the other, so that a network error can end the loop before the
  // remaining ones are tried. Other errors cost only the date they belong to.
  async function save(entries: CheckedEntry[]) {
    // Kept in a variable because the object itself is compared at the end: after a reset or a
    // newer import, another object is in its place.
    const importing: Step = { name: 'importing' };
    setStep(importing);
    const outcome: Outcome = { imported: 0, known: 0, failed: 0 };
    await withFewerUpdates(entries.length, async () => {
      for (const entry of entries) {
        try {
          await withNetwork((creation) => addEvent(dateOf(entry), creation));
          outcome.imported++;
        } catch (error) {
          // Another device may have saved it since the file was opened.
          if (cloudError(error).code === 'already-exists') {
            // Counted apart from the failures and not logged, since the date is there already.
            outcome.known++;
            continue;
          }
          logger.error(`${entry.title} was not imported:`, error);
          if (!isNetworkError(error)) continue; // The others are still worth saving.
          // Kept for restText, which words the failure after it.
          outcome.networkError = error;
          break;
        }
      }
    });
    // Includes the dates that were never tried. If one of five is saved, the second is already
    // known and the third hits a network error, this is 5 - 1 - 1 = 3.
    outcome.failed = entries.length - outcome.imported - outcome.known;
    // Still the same object, so the dialog is open and can show the outcome itself.
    if (importTask.read(uid) === importing) return setStep({ name: 'done', ...outcome });
    // The user has closed the dialog, and may be typing or have opened the next file.
    toast({
      title: importedText(outcome.imported),
      description: restText(outcome),
      stays: outcome.failed > 0,
    });
  }

  return (
    <div className="grid max-w-prose gap-2">
      <input
        ref={chooser}
        type="file"
        multiple
        hidden
        accept=".ics,.vcf,text/calendar,text/vcard,text/x-vcard"
        onChange={({ target }) => {
          // Copied into an array first, as clearing the value empties the input's own list.
          read([...(target.files ?? [])]);
          target.value = ''; // Lets the same file be chosen again.
        }}
      />
      <button
        ref={button}
        type="button"
        className={`${SECONDARY_BUTTON_CLASS} justify-self-start`}
        onClick={() => chooser.current?.click()}
      >
        <Upload className="size-5" strokeWidth={1.75} aria-hidden />
        Import from calendar or contacts
      </button>
      <p className="text-sm text-ink-soft">
        A .ics or .vcf file. It stays on this device; only the names and dates you pick are saved,
        with the descriptions of calendar events.
      </p>
      {step.name === 'upload' && <Message tone="error">{step.error}</Message>}
      {step.name === 'select' && (
        <SelectStep entries={step.entries} onImport={save} onClose={reset} returnTo={button} />
      )}
      {step.name === 'importing' && (
        <Modal
          open
          returnTo={button}
          onClose={reset}
          closeLabel="Close import"
          title="Importing..."
        >
          <Loading className="py-6">Adding the dates…</Loading>
        </Modal>
      )}
      {step.name === 'done' && <DoneStep {...step} onClose={reset} returnTo={button} />}
    </div>
  );
}

type DialogProps = Pick<ComponentProps<typeof Modal>, 'onClose' | 'returnTo'>;

type SelectProps = DialogProps & {
  entries: CheckedEntry[];
  onImport: (entries: CheckedEntry[]) => void;
};

/**
 * Lists the dates found, each with a checkbox. An entry with a problem is shown but can't be
 * ticked; one with a doubt can, though it starts unticked.
 */
function SelectStep({ entries, onImport, onClose, returnTo }: SelectProps) {
  const importable = entries.filter(({ problem }) => !problem);
  // Holds the entry objects themselves, so the same objects must come in on later renders. The
  // initializer runs on the first render only. Of ten entries, two with a problem and one with a
  // doubt, eight are importable and seven start ticked.
  const [chosen, setChosen] = useState(() => new Set(importable.filter(({ doubt }) => !doubt)));
  // Without the length check, 0 === 0 would tick the box when there is nothing to import.
  const areAllChosen = importable.length > 0 && chosen.size === importable.length;

  function toggle(entry: CheckedEntry) {
    // React skips the update if it gets the same Set again, so the change is made on a copy.
    const next = new Set(chosen);
    // The delete call returns false if the entry wasn't in the set, and then it is added.
    if (!next.delete(entry)) next.add(entry);
    setChosen(next);
  }

  // The button filters the full list by what is chosen, so dates are saved in the order shown, not
  // in the order of ticking.
  return (
    <Modal
      open
      returnTo={returnTo}
      onClose={onClose}
      closeLabel="Close import"
      title={`Import dates (${entries.length} found)`}
      footer={
        <>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
            Cancel
          </button>
          <Button
            disabled={chosen.size === 0}
            className={PRIMARY_BUTTON_CLASS}
            onClick={() => onImport(entries.filter((entry) => chosen.has(entry)))}
          >
            Import {counted(chosen.size, 'date')}
          </Button>
        </>
      }
    >
      <label className="flex min-h-11 items-center gap-3 font-semibold">
        <input
          type="checkbox"
          className="size-5 shrink-0"
          disabled={importable.length === 0}
          checked={areAllChosen}
          onChange={() => setChosen(new Set(areAllChosen ? [] : importable))}
        />
        Select all ({chosen.size}/{importable.length})
      </label>
      <ul className="-mb-6 border-t border-line">
        {entries.map((entry) => (
          <li key={entry.id} className="border-line not-first:border-t">
            <label className="flex items-start gap-3 py-3">
              <input
                type="checkbox"
                className="mt-1 size-5 shrink-0"
                disabled={Boolean(entry.problem)}
                checked={chosen.has(entry)}
                onChange={() => toggle(entry)}
              />
              <span className="min-w-0 wrap-anywhere">
                <span className="block font-letter text-lg">{entry.title}</span>
                <span className="block text-sm text-ink-soft">{aboutEntry(entry)}</span>
                {entry.notes && !entry.problem && (
                  <span className="mt-1 block text-sm">Saved as its notes: {entry.notes}</span>
                )}
                {entry.problem && <span className="block text-sm">{entry.problem}</span>}
                {entry.reminderDays?.length === 0 && !entry.problem && (
                  <span className="block text-sm">No reminders</span>
                )}
              </span>
            </label>
          </li>
        ))}
      </ul>
    </Modal>
  );
}

function aboutEntry(entry: CheckedEntry): string {
  const { label } = occasionDisplay({ eventType: entry.eventType, title: entry.title });
  // A problem is shown on a line of its own and outweighs the doubt, which would only distract
  // from it.
  const doubt = !entry.problem && entry.doubt;
  return [importDateText(entry), label, doubt].filter(Boolean).join(' · ');
}

const importedText = (count: number) =>
  count > 0 ? `${counted(count, 'date')} imported.` : 'No dates were imported.';

/**
 * Says what became of the dates that weren't imported. With two known and none failed it is
 * "Already saved: 2."; with neither it is an empty string, and the paragraph in DoneStep is
 * hidden.
 */
function restText({ known, failed, networkError }: Outcome): string {
  const failure = `${failed} could not be imported.`;
  return [
    known > 0 && `Already saved: ${known}.`,
    failed > 0 && (networkError ? plainError(networkError, { failed: failure }) : failure),
  ]
    .filter(Boolean)
    .join(' ');
}

type DoneProps = DialogProps & Outcome;

/**
 * What is left after taking out the two dialog props is passed to restText as the outcome.
 */
function DoneStep({ onClose, returnTo, ...outcome }: DoneProps) {
  const { imported } = outcome;
  return (
    <Modal
      open
      returnTo={returnTo}
      onClose={onClose}
      closeLabel="Close import"
      title={imported ? 'Import complete' : 'Nothing was imported'}
      footer={
        <button type="button" className={PRIMARY_BUTTON_CLASS} onClick={onClose}>
          Done
        </button>
      }
    >
      <p className="flex gap-2">
        {imported > 0 && <Check className="size-6 shrink-0" strokeWidth={1.75} aria-hidden />}
        {importedText(imported)}
      </p>
      <p className="mt-2 empty:hidden">{restText(outcome)}</p>
    </Modal>
  );
}
