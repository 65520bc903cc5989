/*
 * Shows a bar for changing all selected people at once, and nothing while the selection is empty.
 * The selection supplies the ids, and the page's people list supplies the records that most
 * actions work on. One group of controls is open at a time, and its buttons build an action from
 * bulkActions with the current inputs. Success runs done, which empties the selection and so hides
 * the bar. A partial failure goes through caught, which drops just the people already changed, so
 * the bar stays for the rest.
 */
import { useEffect, useState } from 'react';
import { OccasionSelect } from '../../../components/person/OccasionSelect.tsx';
import { ReminderDayToggles } from '../../../components/person/ReminderDayToggles.tsx';
import { TagToggles } from '../../../components/person/TagToggles.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import type { Selection } from '../../../hooks/useSelection.ts';
import { bottomBar } from '../../../utils/browser/bottomBar.ts';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { PartlyChanged } from '../../../utils/people/rewritePeople.ts';
import { ActionButton } from '../ActionButton.tsx';
import { focusSoon } from '../focusSoon.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { bulkActions, type NoteMode, type TagMode } from './bulkActions.ts';
import { YearButtons } from './YearButtons.tsx';

const tagModes: { value: TagMode; label: string }[] = [
  { value: 'replace', label: 'Replace tags' },
  { value: 'append', label: 'Add tags' },
  { value: 'remove', label: 'Remove tags' },
];
const noteModes: { value: NoteMode; label: string }[] = [
  { value: 'append', label: 'Append note' },
  { value: 'replace', label: 'Replace note' },
];
/**
 * Spread into the note field, so its label and placeholder switch with the mode. The keys have to
 * match NoteMode.
 */
const noteField = {
  append: { label: 'Note to add to selected people', placeholder: 'Append note to selected...' },
  replace: { label: 'New note for selected people', placeholder: 'Replace note for selected...' },
};
/**
 * These names are at once the chip labels, the values of open and the keys of groups below, so a
 * new group needs an entry in both places.
 */
const groupNames = ['Occasion', 'Reminders', 'Tags', 'Note', 'Other'] as const;
/**
 * With 10 tags all are shown and there is no toggle; with 11 the first 10 are shown beside a
 * button reading "All tags (11)".
 */
const tagsAtFirst = 10;

/** Bulk edits for the selected people. Its inputs keep their values for the next selection. */
export function BulkPanel({ selection }: { selection: Selection }) {
  const { people, tags, offerUndo } = usePeoplePage();
  // Undefined means that no group is open and only the heading row with the chips shows.
  const [open, setOpen] = useState<(typeof groupNames)[number]>();
  const [occasion, setOccasion] = useState('Birthday');
  // An empty list disables "Update reminders", so this bar can't submit a choice of no days.
  const [days, setDays] = useState([1]);
  const [chosenTags, setChosenTags] = useState<string[]>([]);
  const [tagMode, setTagMode] = useState<TagMode>('replace');
  const [showsAllTags, setShowsAllTags] = useState(false);
  const [note, setNote] = useState('');
  const [noteMode, setNoteMode] = useState<NoteMode>('append');

  const count = selection.ids.length;
  const isShown = count > 0;
  // Depends on isShown rather than on the count, so it runs when the bar appears and not again for
  // each further tick. It has to stay above the early return, because hooks must run in the same
  // order on every render.
  useEffect(() => {
    // It may cover the row that somebody has just ticked from the keyboard.
    if (isShown) bringIntoView(document.querySelector('input:focus-visible'));
  }, [isShown]);
  // Closes the group during render, so the next selection starts with a closed bar. The check on
  // open is needed: setting state on every empty render would loop.
  if (count === 0 && open) setOpen(undefined);
  if (count === 0) return null;
  // Follows the order of the people list, not the order of ticking.
  const selected = people.filter(({ id }) => selection.selected.has(id));
  // The first selected person in list order survives a merge. With people A, B, C and C ticked
  // before A, kept is A and others is [C]. With one person selected, others is empty and the merge
  // button is disabled.
  const [kept, ...others] = selected;

  // Shared success handler. Removing the ids usually hides the bar together with the button that
  // was just pressed, so focus is sent to an element that outlives it.
  function done() {
    selection.remove(selection.ids); // But nobody who was picked meanwhile.
    focusSoon('select-people');
  }
  /** Whoever is changed leaves the selection, so that another try changes only the others. */
  function caught(error: unknown) {
    // If 4 of 10 people were changed before the failure, those 4 leave and 6 stay selected for the
    // next try. Any other error leaves the selection as it was.
    if (error instanceof PartlyChanged) selection.remove(error.ids);
    return false;
  }
  // All groups are built on each render, but only groups[open] is mounted, and the fieldset's key
  // remounts it on a switch. Inputs that must survive a switch therefore keep their state in this
  // component, not inside the group.
  const groups = {
    Occasion: (
      <>
        <OccasionSelect
          id="bulk-occasion"
          label={<span className="sr-only">Occasion for selected people</span>}
          value={occasion}
          onChange={setOccasion}
        />
        <ActionButton
          action={() => ({ ...bulkActions.occasion(selected, occasion), caught })}
          onDone={done}
        >
          Update occasion
        </ActionButton>
      </>
    ),
    Reminders: (
      <>
        <ReminderDayToggles days={days} onChange={setDays} />
        <ActionButton
          action={() => ({ ...bulkActions.reminders(selected, days), caught })}
          disabled={days.length === 0}
          onDone={done}
        >
          Update reminders
        </ActionButton>
        <ActionButton
          action={() => ({ ...bulkActions.missingReminders(selected), caught })}
          onDone={done}
        >
          Add reminders where missing
        </ActionButton>
      </>
    ),
    Tags: (
      <>
        <TagToggles
          tags={showsAllTags ? tags : tags.slice(0, tagsAtFirst)}
          chosen={chosenTags}
          onChange={setChosenTags}
        />
        {tags.length > tagsAtFirst && (
          <button
            type="button"
            className={LINK_CLASS}
            onClick={() => setShowsAllTags(!showsAllTags)}
          >
            {showsAllTags ? 'Fewer tags' : `All tags (${tags.length})`}
          </button>
        )}
        <SelectField
          id="bulk-tag-mode"
          label="How to change tags"
          options={tagModes}
          value={tagMode}
          onChange={setTagMode}
        />
        <ActionButton
          action={() => ({ ...bulkActions.tags(selected, chosenTags, tagMode), caught })}
          disabled={chosenTags.length === 0}
          onDone={() => {
            // Unlike the occasion and the days, the chosen tags are cleared after a success. The
            // mode stays, and a failure keeps the tags for another try.
            setChosenTags([]);
            done();
          }}
        >
          Update tags
        </ActionButton>
      </>
    ),
    Note: (
      <>
        <SelectField
          id="bulk-note-mode"
          label="Append or replace the note"
          options={noteModes}
          value={noteMode}
          onChange={setNoteMode}
        />
        <Field
          id="bulk-note"
          {...noteField[noteMode]}
          value={note}
          onChange={({ target }) => setNote(target.value)}
        />
        <ActionButton
          action={() => ({ ...bulkActions.note(selected, note.trim(), noteMode), caught })}
          disabled={!note.trim()}
          onDone={() => {
            // The text is cleared only after a success, so a failed try doesn't lose what was
            // typed. The mode stays as chosen.
            setNote('');
            done();
          }}
        >
          {noteMode === 'append' ? 'Append note' : 'Replace note'}
        </ActionButton>
      </>
    ),
    Other: (
      <>
        <ActionButton action={() => bulkActions.pin(selected, true)} onDone={done}>
          Pin selected
        </ActionButton>
        <ActionButton action={() => bulkActions.pin(selected, false)} onDone={done}>
          Unpin selected
        </ActionButton>
        {kept && (
          <ActionButton
            question={`Merge ${count} selected into the first selected contact?`}
            action={() => bulkActions.merge(kept, others)}
            disabled={others.length === 0}
            onDone={done}
          >
            Merge selected
          </ActionButton>
        )}
        <YearButtons people={selected} caught={caught} onDone={done} />
        <ActionButton
          deletes
          question={`Delete ${count} selected?`}
          action={() => ({
            ...bulkActions.trash(selection.ids, 'contacts_bulk_selected_deleted'),
            // Offers to undo the ids that the deletion reports, not the selected ones, since some
            // of those may have been skipped.
            after: ({ deletedIds }) => offerUndo({ ids: deletedIds }),
          })}
          onDone={done}
        >
          Delete selected
        </ActionButton>
      </>
    ),
  };

  // A bar over the bottom of the window, so that ticking a row never moves the list.
  return (
    <section
      ref={bottomBar}
      aria-label="Change selected people"
      data-bottom-bar=""
      className="bg-mist [--soft:var(--color-white)] inset-x-0 bottom-0 z-30 border-t border-line shadow-float tall:fixed tall:max-h-[60dvh] tall:overflow-y-auto"
    >
      <div className="mx-auto flex max-w-6xl flex-col px-gutter tall:flex-col-reverse">
        <div className="bg-mist bottom-0 z-10 items-center tall:sticky gap-6 py-2 sm:flex">
          <p className="shrink-0 font-letter text-lg">Change {count} selected</p>
          <ChipGroup
            label="What to change"
            className="min-w-0"
            options={groupNames.map((name) => ({ value: name, label: name }))}
            value={open}
            clearable
            wrap
            onChange={setOpen}
          />
        </div>
        {open && (
          <div className="border-b border-line py-5">
            <fieldset
              key={open}
              aria-label={open}
              className="flex min-w-0 flex-wrap items-end gap-3"
            >
              {groups[open]}
            </fieldset>
          </div>
        )}
      </div>
    </section>
  );
}
