/*
 * Lets the user add and remove their own tags. Both changes go through runPeopleAction with
 * blocksPage set, which is given the call, the message and a last step that clears the field or
 * moves the focus. The only local state is the text being typed; the tags themselves come from the
 * page and are shown as chips that remove themselves when pressed.
 */
import { X } from 'lucide-react';
import { type FormEvent, useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { CHIP_CLASS, FIELD_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { addCustomTag, removeCustomTag } from '../../../utils/people/customTags.ts';
import { focusSoon } from '../focusSoon.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';

/** The user's custom tags. */
export function YourTags() {
  const { tags, customTags, busy, showError, runPeopleAction } = usePeoplePage();
  const [typed, setTyped] = useState('');
  // Trimmed once and used for the check, the call and the messages, so they agree. Blank input
  // gives an empty text, which disables the button and with it sending the form by Enter.
  const wanted = typed.trim();

  function add(event: FormEvent) {
    event.preventDefault();
    // Compares with tags, the same list that quick edit offers, and not just with customTags. The
    // match is exact after trimming: if Work exists, Work with spaces around it is refused.
    if (tags.includes(wanted)) return showError(`Tag "${wanted}" already exists.`);
    runPeopleAction({
      blocksPage: true,
      call: (userId) => addCustomTag(userId, wanted),
      success: `Custom tag "${wanted}" added.`,
      // Clearing waits for the after step instead of happening on submit, so the text is still
      // there while the call runs.
      after: () => setTyped(''),
      lead: 'Failed to add custom tag.',
    });
  }

  const remove = (removed: string) =>
    runPeopleAction({
      blocksPage: true,
      call: (userId) => removeCustomTag(userId, removed),
      success: `Custom tag "${removed}" removed.`,
      // The pressed chip disappears together with its tag. The heading takes the focus, which its
      // tabIndex of -1 allows, so keyboard users stay in this section.
      after: () => focusSoon('your-tags'),
      lead: 'Failed to remove custom tag.',
    });

  return (
    <section aria-labelledby="your-tags">
      <h3 id="your-tags" tabIndex={-1} className="font-letter text-lg">
        Your tags
      </h3>
      <p className="text-sm text-ink-soft">
        Make your own tags to group people, like Book club or Team.
      </p>
      <form className="mt-3 flex max-w-md flex-wrap gap-2" onSubmit={add}>
        <input
          aria-label="New tag name"
          placeholder="Add custom tag (e.g. School)"
          className={`${FIELD_CLASS} min-w-0 flex-1 basis-56`}
          value={typed}
          onChange={({ target }) => setTyped(target.value)}
        />
        <Button type="submit" disabled={busy || !wanted} className={SECONDARY_BUTTON_CLASS}>
          Add tag
        </Button>
      </form>
      <div className="mt-3 flex flex-wrap gap-2">
        {customTags.length === 0 && <p className="text-sm text-ink-soft">No custom tags yet.</p>}
        {customTags.map((tag) => (
          <button
            key={tag}
            type="button"
            title={`Remove ${tag}`}
            aria-label={`Remove tag ${tag}`}
            className={CHIP_CLASS}
            onClick={() => remove(tag)}
          >
            {tag}
            <X className="size-4" strokeWidth={1.75} aria-hidden />
          </button>
        ))}
      </div>
    </section>
  );
}
