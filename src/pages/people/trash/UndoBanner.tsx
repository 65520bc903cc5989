import { Trash2 } from 'lucide-react';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { focusSoon } from '../focusSoon.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { peopleCountText } from '../personFacts.ts';
import { trashActions } from './trashActions.ts';

/** Names who was just moved to the trash, and offers to undo it. */
export function UndoBanner() {
  const { trash, undoOffer, offerUndo, runPeopleAction } = usePeoplePage();
  const { name, ids = [] } = undoOffer ?? {};
  // Leaves out people who have since been restored or permanently deleted.
  const inTrash = trash.filter(({ id }) => ids.includes(id));
  const [first] = inTrash;
  if (!first) return null;

  const after = () => {
    offerUndo(undefined);
    focusSoon(`contact-more-${first.id}`, 'saved-people-heading');
  };
  const undo = () =>
    name === undefined
      ? runPeopleAction({ ...trashActions.undoAll(inTrash.map(({ id }) => id)), after })
      : runPeopleAction({ ...trashActions.undo(first.id), after });
  const [count, noun] = peopleCountText(inTrash.length).split(' ');
  return (
    <div
      role="status"
      className="sticky top-20 z-10 mt-4 flex flex-wrap items-center gap-x-3 rounded-control bg-moon-pale px-4 py-1 text-sm font-medium shadow-float"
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
      <button type="button" className={`${LINK_CLASS} ml-auto`} onClick={undo}>
        {name === undefined ? 'Undo batch' : 'Undo'}
      </button>
    </div>
  );
}
