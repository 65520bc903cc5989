/*
 * Edits a contact's notes as plain text with light markup, and switches between a textarea and a
 * rendered preview. Both modes use the same unsaved notes from useEdits, so switching loses
 * nothing. The toolbar changes the text through the same setter as typing does. Nothing is stored
 * until Save is pressed; then the edits are settled on success, or the failure is reported.
 */
import { Bold, Code, Italic, List, type LucideIcon } from 'lucide-react';
import { useRef, useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import {
  CHIP_CLASS,
  FIELD_CLASS,
  ICON_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  SELECTED_CHIP_CLASS,
} from '../../../components/ui/styles.ts';
import { useLateFailure } from '../../../components/ui/useLateFailure.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { useEdits } from '../../../hooks/useEdits.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { saveContactNotes } from '../../../utils/people/editPerson.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { NotesPreview } from './NotesPreview.tsx';

/** The markup that each toolbar button wraps around the selection. */
const tools: { label: string; Icon: LucideIcon; before: string; after: string }[] = [
  { label: 'Bold', Icon: Bold, before: '**', after: '**' },
  { label: 'Italic', Icon: Italic, before: '*', after: '*' },
  { label: 'Bullet', Icon: List, before: '- ', after: '' },
  { label: 'Code', Icon: Code, before: '`', after: '`' },
];

/**
 * `as const` keeps the two literals, from which the type of the mode state is derived, so a new
 * mode is added here and then handled in the render.
 */
const modes = ['Edit', 'Preview'] as const;

/** Edits a person's notes, with an explicit Save. */
export function NotesEditor({ contact }: { contact: Contact }) {
  const { userId } = usePeoplePage();
  const { values, change, settle } = useEdits({ notes: contact.notes ?? '' });
  const { notes } = values;
  const setNotes = (notes: string) => change({ notes });
  const [mode, setMode] = useState<(typeof modes)[number]>('Edit');
  const [status, flashStatus] = useFlash<string>(1600);
  const area = useRef<HTMLTextAreaElement>(null);
  const toldLate = useLateFailure();

  // Replaces the selection with itself between the two marks, or inserts the word "text" if
  // nothing is selected. In "call Ann" with "Ann" selected (5 to 8), Bold gives "call **Ann**" and
  // a caret at 5 + 2 + 3 = 10, just before the closing stars, so that typing goes on inside the
  // bold text.
  function wrapNotesSelection(before: string, after: string) {
    const { selectionStart: start = 0, selectionEnd: end = 0 } = area.current ?? {};
    const chosen = notes.slice(start, end) || 'text';
    setNotes(notes.slice(0, start) + before + chosen + after + notes.slice(end));
    const caret = start + before.length + chosen.length;
    // Waits for the next frame, when React has normally put the new text into the textarea. Set
    // right away, the caret would refer to the old value and be moved when that is replaced. The
    // optional chaining covers a textarea that has gone by then.
    requestAnimationFrame(() => {
      area.current?.focus();
      area.current?.setSelectionRange(caret, caret);
    });
  }

  const { busy: saving, run: save } = useAction(async () => {
    // A rejected call is turned into false, so an error and a refused save take the same path
    // below.
    const isSaved = await saveContactNotes(userId, contact.id, notes).catch(() => false);
    if (!isSaved) {
      // Quoted, because they are on no screen any more.
      if (!toldLate(contact.name, `These notes were not saved:\n${notes}`)) {
        flashStatus('Save failed', 1800);
      }
      return;
    }
    // Runs only after a successful save. The early return above keeps a failed one from settling
    // the edits, so the text stays unsaved.
    settle();
    flashStatus('Saved');
  });

  return (
    <section aria-labelledby="notes-heading">
      <div className="flex flex-wrap items-center gap-2">
        <h3 id="notes-heading" className="mr-auto font-semibold max-sm:w-full">
          Notes
        </h3>
        {modes.map((each) => (
          <button
            key={each}
            type="button"
            aria-pressed={mode === each}
            className={mode === each ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            onClick={() => setMode(each)}
          >
            {each}
          </button>
        ))}
        <Button disabled={saving} className={SECONDARY_BUTTON_CLASS} onClick={save}>
          {saving ? 'Saving...' : 'Save'}
        </Button>
      </div>
      <div className="mt-2">
        {mode === 'Preview' ? (
          <NotesPreview text={notes} />
        ) : (
          <>
            <div className="flex">
              {tools.map(({ label, Icon, before, after }) => (
                <button
                  key={label}
                  type="button"
                  aria-label={label}
                  title={label}
                  className={ICON_BUTTON_CLASS}
                  onClick={() => wrapNotesSelection(before, after)}
                >
                  <Icon className="size-5" strokeWidth={1.75} aria-hidden />
                </button>
              ))}
            </div>
            <textarea
              ref={area}
              aria-labelledby="notes-heading"
              rows={6}
              placeholder="Gift ideas, nickname, how you know them"
              className={FIELD_CLASS}
              value={notes}
              onChange={({ target }) => setNotes(target.value)}
            />
          </>
        )}
      </div>
      <p role="status" className="mt-1 min-h-6 text-sm font-medium">
        {status}
      </p>
    </section>
  );
}
