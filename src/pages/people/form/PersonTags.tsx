/*
 * Lets the user choose tags for a person and manage the list of custom tags. Choosing goes to the
 * owner of the form through onChange, while adding or removing a custom tag is saved through
 * runPeopleAction. The text of a new tag also belongs to the owner.
 */
import type { KeyboardEvent } from 'react';
import { TagToggles } from '../../../components/person/TagToggles.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { FIELD_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { addCustomTag, removeCustomTag } from '../../../utils/people/customTags.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';

type Props = {
  chosen: string[];
  /**
   * Takes a function of the current tags instead of a finished list, because add() calls it again
   * after waiting, when the choice may have changed.
   */
  onChange: (change: (chosen: string[]) => string[]) => void;
  /** The text of a new tag. */
  typed: string;
  onType: (typed: string) => void;
};

/** A person's tags. Custom tags can be added and removed here. */
export function PersonTags({ chosen, onChange, typed, onType }: Props) {
  const { tags, customTags, runPeopleAction } = usePeoplePage();
  const wanted = typed.trim();

  async function add() {
    // Enter reaches this even while the Add button is disabled, so empty text and existing tags
    // are turned away here. The comparison is exact: 'vip' is new beside 'VIP'.
    if (!wanted || tags.includes(wanted)) return;
    onType('');
    onChange((now) => [...now, wanted]);
    const saved = await runPeopleAction({
      call: (userId) => addCustomTag(userId, wanted),
      success: `Tag '${wanted}' added.`,
      lead: 'The custom tag was not saved.',
    });
    // The tag was chosen before it was saved, so a failure takes back that tag alone: ['Friend',
    // 'VIP'] returns to ['Friend'], and other changes made meanwhile stay.
    if (!saved) onChange((now) => now.filter((tag) => tag !== wanted));
  }

  const remove = (removed: string) =>
    runPeopleAction({
      call: (userId) => removeCustomTag(userId, removed),
      success: `Tag '${removed}' removed.`,
      lead: 'The custom tag was not removed.',
    });

  function addOnEnter(event: KeyboardEvent) {
    if (event.key !== 'Enter') return;
    event.preventDefault(); // Enter adds the tag without submitting the form.
    add();
  }

  return (
    <div>
      <TagToggles
        legend="Tags (optional)"
        tags={tags}
        chosen={chosen}
        onChange={(next) => onChange(() => next)}
        removable={customTags}
        onRemove={remove}
      />
      <div className="mt-3 flex max-w-sm gap-2">
        <input
          aria-label="New tag"
          placeholder="Add new tag"
          className={FIELD_CLASS}
          value={typed}
          onChange={({ target }) => onType(target.value)}
          onKeyDown={addOnEnter}
        />
        <Button disabled={!wanted} className={SECONDARY_BUTTON_CLASS} onClick={add}>
          Add
        </Button>
      </div>
    </div>
  );
}
