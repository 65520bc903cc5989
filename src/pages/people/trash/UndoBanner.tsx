import { Trash2 } from 'lucide-react';
import { Button } from '../../../components/ui/Button.tsx';
import { useIsMounted } from '../../../hooks/useIsMounted.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { focusSoon } from '../focusSoon.ts';
import { type UndoOffer, usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleCountText } from '../personFacts.ts';
import { trashActions } from './trashActions.ts';

/** A ref: when the offer ends while it has the focus, the list's heading gets it. */
const passFocusOn = (banner: HTMLElement | null) => () => {
  if (!banner?.contains(document.activeElement)) return;
  setTimeout(() => focusIfFree(document.getElementById('saved-people-heading')));
};

/** Names who was just moved to the trash, and offers to undo it. */
export function UndoBanner() {
  const { undoOffer } = usePeoplePage();
  return undoOffer && <Offer key={String(undoOffer.ids)} {...undoOffer} />;
}

function Offer({ name, ids }: UndoOffer) {
  const { trash, offerUndo, notice, error } = usePeoplePage();
  const { busy: restoring, run } = usePeopleAction();
  const isMounted = useIsMounted();
  // Leaves out people who have since been restored or permanently deleted.
  const inTrash = trash.filter(({ id }) => ids.includes(id));
  const [first] = inTrash;
  if (!first) return null;

  const after = () => {
    if (!isMounted()) return; // Somebody else was deleted meanwhile.
    offerUndo(undefined);
    focusSoon(`contact-more-${first.id}`, 'saved-people-heading');
  };
  const undo = () =>
    name === undefined
      ? run({ ...trashActions.undoAll(inTrash.map(({ id }) => id)), after })
      : run({ ...trashActions.undo(first.id), after });
  const [count, noun] = peopleCountText(inTrash.length).split(' ');
  // Looks like a toast, but stands before the list in the DOM, within the keyboard's reach.
  return (
    <div
      ref={passFocusOn}
      role="status"
      className={`above-bars fixed inset-x-gutter z-40 mx-auto flex w-fit items-center gap-x-3 rounded-control bg-ink py-1 pr-2 pl-4 text-white shadow-float ${notice || error ? 'mb-22' : ''}`}
    >
      <Trash2 className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
      <p className="min-w-0 wrap-anywhere">
        {name === undefined ? (
          <>
            Moved <b>{count}</b> {noun} to trash.
          </>
        ) : (
          <>
            Moved <b>{name}</b> to trash.
          </>
        )}
      </p>
      <Button
        disabled={restoring}
        className="min-h-11 shrink-0 rounded-control px-2 font-semibold underline underline-offset-4 focus-visible:outline-white"
        onClick={undo}
      >
        {restoring ? 'Restoring…' : name === undefined ? 'Undo batch' : 'Undo'}
      </Button>
    </div>
  );
}
