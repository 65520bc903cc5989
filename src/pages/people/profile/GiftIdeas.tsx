/*
 * Lists a contact's gift ideas and turns adding, ticking and removing into calls of one save
 * function, which sends a change rather than the whole list. The list is drawn from the contact
 * prop and no copy is kept in state, so a saved change shows once the parent passes an updated
 * contact. Local state holds just the open form's text and the last error. Save reports success as
 * a boolean, which the add form uses to bring back text that wasn't stored.
 */
import { Plus, Trash2 } from 'lucide-react';
import { type FormEvent, useRef, useState } from 'react';
import { Message } from '../../../components/ui/Message.tsx';
import {
  FIELD_CLASS,
  ICON_BUTTON_CLASS,
  LINK_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useLateFailure } from '../../../components/ui/useLateFailure.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { updateContactGiftIdeas } from '../../../utils/people/editPerson.ts';
import type { Contact, GiftIdea } from '../../../utils/people/records.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';

/** A person's gift ideas. Every change is saved immediately. */
export function GiftIdeas({ contact }: { contact: Contact }) {
  const { userId } = usePeoplePage();
  // toSorted returns a new array, so the contact's own list isn't reordered. The form writes
  // addedAt with toISOString, and such strings sort by time when compared as text. Ticking an idea
  // keeps its addedAt and so its place.
  const ideas = (contact.giftIdeas ?? []).toSorted((a, b) => a.addedAt.localeCompare(b.addedAt));
  // Undefined means that the form is closed, and an empty string that it is open with nothing
  // typed. Testing for falsiness instead would hide the form as soon as the field is empty.
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState('');
  const addButton = useRef<HTMLButtonElement>(null);
  const toldLate = useLateFailure();

  /** Returns whether the change was saved. */
  async function save(change: { remove?: GiftIdea; add?: GiftIdea }): Promise<boolean> {
    setError('');
    try {
      await updateContactGiftIdeas(userId, contact.id, change);
      return true;
    } catch (error) {
      logger.error('Error updating gift ideas:', error);
      // Adding and ticking both carry an `add`, so their idea can be quoted by its text. A plain
      // removal has none and passes on the error itself.
      const { text } = change.add ?? {};
      // A truthy answer means that the failure has been reported already, so the inline message is
      // set only otherwise.
      if (!toldLate(contact.name, text ? `This gift idea was not saved: ${text}` : error)) {
        setError(plainError(error, { failed: 'The gift ideas were not saved.' }));
      }
      return false;
    }
  }

  // The focused field disappears with the form, so focus moves to the Add button, which stays.
  // Otherwise keyboard users would lose their place.
  function closeForm() {
    setTyped(undefined);
    addButton.current?.focus();
  }

  // " Book " is saved as "Book", while blank input does nothing and leaves the form open. The form
  // closes before the save has finished, and a failed save opens it again with the trimmed text,
  // so nothing has to be retyped.
  async function add(event: FormEvent) {
    event.preventDefault();
    const text = typed?.trim();
    if (!text) return;
    closeForm();
    const idea = { text, bought: false, addedAt: new Date().toISOString() };
    if (!(await save({ add: idea }))) setTyped(text);
  }

  return (
    <section aria-labelledby="gift-ideas">
      <div className="flex items-center justify-between">
        <h3 id="gift-ideas" className="font-semibold">
          Gift Ideas
        </h3>
        <button
          ref={addButton}
          type="button"
          className={LINK_CLASS}
          onClick={() => setTyped(typed ?? '')}
        >
          <Plus className="size-5" strokeWidth={1.75} aria-hidden />
          Add
        </button>
      </div>
      {ideas.length === 0 && typed === undefined && (
        <p className="text-sm text-ink-soft">No gift ideas yet.</p>
      )}
      <ul>
        {ideas.map((idea) => (
          <li key={`${idea.addedAt} ${idea.text}`} className="group flex items-center gap-3">
            <label className="flex min-h-11 min-w-0 grow items-center gap-3">
              <input
                type="checkbox"
                className="size-5 shrink-0"
                checked={idea.bought}
                onChange={() => save({ remove: idea, add: { ...idea, bought: !idea.bought } })}
              />
              <span
                className={`min-w-0 wrap-anywhere ${idea.bought ? 'text-ink-soft line-through' : ''}`}
              >
                {idea.text}
              </span>
            </label>
            <button
              type="button"
              aria-label={`Remove ${idea.text}`}
              className={`${ICON_BUTTON_CLASS} focus-visible:opacity-100 group-hover:opacity-100 [@media(hover:hover)]:opacity-0`}
              onClick={() => {
                // Focus leaves this button before the save, because the button goes away together
                // with its row.
                addButton.current?.focus();
                save({ remove: idea });
              }}
            >
              <Trash2 className="size-5" strokeWidth={1.75} aria-hidden />
            </button>
          </li>
        ))}
      </ul>
      {typed !== undefined && (
        <form className="mt-2 flex flex-wrap gap-2" onSubmit={add}>
          <input
            // biome-ignore lint/a11y/noAutofocus: the user just opened this field to type in it
            autoFocus
            aria-label="Gift idea"
            placeholder="e.g. Airpods, Book, Candle..."
            className={`${FIELD_CLASS} min-w-0 flex-1 basis-48`}
            value={typed}
            onChange={({ target }) => setTyped(target.value)}
          />
          <button type="submit" className={SECONDARY_BUTTON_CLASS}>
            Add
          </button>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={closeForm}>
            Cancel
          </button>
        </form>
      )}
      <Message tone="error" className="mt-3">
        {error}
      </Message>
    </section>
  );
}
