/*
 * Draws one person as a row: a moon with initials, name, next occasion, contact details, tags,
 * notes and a menu. It keeps no state and changes nothing itself; a click calls onAction with the
 * action's name and the person, and the parent does the work. Selection mode and the panel below
 * the row come in as props. The component is memoised, so a long list stays quick as long as the
 * parent passes props that keep their identity.
 */
import { Copy, Pencil, Pin, PinOff, Trash2 } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import { moonPhase } from '../../../components/dates/moonPhase.ts';
import { ActionMenu } from '../../../components/ui/ActionMenu.tsx';
import { SelectionCheckbox } from '../../../components/ui/SelectionCheckbox.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { lastEditLabel, nextTime, occasionLine, personInitials } from '../personFacts.ts';
import { InlineNotes } from '../profile/NotesPreview.tsx';
import { Tags } from '../Tags.tsx';

/**
 * The contract between a row and its list. Here edit comes from the visible button and quickEdit
 * from the menu, and they lead to different forms: the page's own form and the one below the row.
 */
export type RowAction = 'open' | 'edit' | 'quickEdit' | 'duplicate' | 'pin' | 'trash' | 'select';

type Props = {
  /**
   * Handed back unchanged through onAction, so the list receives the same object that it passed in
   * and can find it again by identity.
   */
  person: Contact;
  /** Undefined outside selection mode. */
  isSelected?: boolean;
  /**
   * Takes the person as an argument so that one function can serve all rows. A closure made for
   * each row would differ on every render.
   */
  onAction: (action: RowAction, person: Contact) => void;
  /** Shown below the row, such as a confirmation. */
  children: ReactNode;
};

/**
 * The memo compares props shallowly. A changed person must therefore arrive as a new object, since
 * a record mutated in place would leave the old row on screen.
 */
export const PersonRow = memo(function PersonRow(props: Props) {
  // isSelected has three states: undefined shows no checkbox, false an empty one and true a ticked
  // one. Testing it for truth alone would hide the checkbox of people who are not chosen yet.
  const { person, isSelected, onAction, children } = props;
  // The default covers tags that are undefined, as for a person without any. The id becomes part
  // of the menu button's element id, contact-more- and the id, which PeopleList builds in the same
  // way to move the focus; change both together.
  const { id, name, email, phone, tags = [], notes, pinned } = person;
  // Returns a handler instead of calling onAction at once: run('pin') gives a function that
  // ignores the event and reports pin with this person.
  const run = (action: RowAction) => () => onAction(action, person);
  // The dot between email and phone appears when both exist, and the paragraph is left out when
  // neither does. While selecting, small screens hide the moon to make room for the checkbox. The
  // children come after the grid but inside the bordered box, so an open panel belongs visibly to
  // its row.
  return (
    <div className="border-b border-line py-5">
      <div className="grid grid-cols-[auto_1fr_auto] items-start gap-x-4 max-lg:grid-rows-[auto_auto_1fr] sm:gap-x-6 lg:grid-cols-[auto_1.35fr_1fr_auto] lg:items-center">
        <div className="flex items-center gap-5 max-lg:row-span-3">
          {isSelected !== undefined && (
            <SelectionCheckbox
              label={`Select ${name}`}
              checked={isSelected}
              onChange={run('select')}
            />
          )}
          <span
            aria-hidden
            className={`${moonPhase(nextTime(person)?.daysAway)} size-12 ${isSelected === undefined ? '' : 'max-sm:hidden'}`}
          >
            <span className="font-letter">{personInitials(name)}</span>
          </span>
        </div>
        <div className="min-w-0">
          <div className="flex flex-wrap items-center gap-x-3">
            <button
              type="button"
              className="-my-2 min-h-11 min-w-11 py-2 text-left font-letter text-lg underline-offset-4 wrap-anywhere hover:underline"
              onClick={run('open')}
            >
              {name}
            </button>
            {pinned && (
              <span className="inline-flex items-center gap-1 text-xs font-semibold">
                <Pin className="size-3.5" strokeWidth={1.75} aria-hidden />
                Pinned
              </span>
            )}
          </div>
          <p className="text-sm">{occasionLine(person)}</p>
        </div>
        <div className="min-w-0 max-lg:col-start-2">
          {(email || phone) && (
            <p className="text-sm text-ink-soft wrap-anywhere">
              {email}
              {email && phone && ' · '}
              <span className="whitespace-nowrap">{phone}</span>
            </p>
          )}
          <Tags tags={tags} className="mt-1.5" />
        </div>
        <div className="flex items-center max-lg:col-start-3 max-lg:row-span-3 max-lg:row-start-1 max-sm:flex-col-reverse">
          <button
            type="button"
            className={`${SECONDARY_BUTTON_CLASS} max-sm:bg-transparent max-sm:px-1 max-sm:text-pine max-sm:underline max-sm:underline-offset-4`}
            onClick={run('edit')}
          >
            Edit
          </button>
          <ActionMenu
            label=""
            ariaLabel={`More actions for ${name}`}
            buttonId={`contact-more-${id}`}
            className="sm:ml-1"
            items={[
              { key: 'quick-edit', label: 'Quick edit', icon: Pencil, onSelect: run('quickEdit') },
              { key: 'duplicate', label: 'Duplicate', icon: Copy, onSelect: run('duplicate') },
              {
                key: 'pin',
                label: pinned ? 'Unpin' : 'Pin',
                icon: pinned ? PinOff : Pin,
                onSelect: run('pin'),
              },
              {
                key: 'trash',
                label: 'Move to trash',
                icon: Trash2,
                onSelect: run('trash'),
                danger: true,
              },
            ]}
          />
        </div>
        <div className="min-w-0 text-sm max-lg:col-start-2 lg:col-[2/span_2]">
          {notes && (
            <p className="mt-1.5 whitespace-pre-line wrap-anywhere">
              <InlineNotes text={notes} />
            </p>
          )}
          <p className="mt-1 text-xs text-ink-soft">{lastEditLabel(person)}</p>
        </div>
      </div>
      {children}
    </div>
  );
});
