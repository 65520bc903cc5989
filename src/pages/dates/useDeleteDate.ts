/*
 * Takes a date out of the visible list first and asks for its deletion afterwards. Ids in leaving
 * are filtered out of events while deleteEvent runs; a toast then reports the outcome, and the id
 * is dropped again either way. The focus follows the list, to the next card's button or else to
 * the heading.
 */
import { type RefObject, useState } from 'react';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { useToastNotices } from '../../components/ui/ToastRegion.tsx';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { moreButtonId } from './DateCard.tsx';

const moreButtonOf = (event?: ListedEvent) =>
  event ? document.getElementById(moreButtonId(event)) : null;

/** Deletes a date, shows a toast, and moves the focus to the next one. */
export function useDeleteDate(heading: RefObject<HTMLElement | null>) {
  const { events, deleteEvent } = useEvents();
  const { toast } = useToastNotices();
  const [problem, setProblem] = useState<string>();
  /** Hidden at once, long before a slow or absent server confirms the deletion. */
  const [leaving, setLeaving] = useState<string[]>([]);

  async function remove(event: ListedEvent, next?: ListedEvent) {
    setProblem(undefined);
    setLeaving((now) => [...now, event.id]);
    // The button is looked up inside the timeout, after React has had a chance to redraw the list
    // without the card.
    const focusNext = () => setTimeout(() => focusIfFree(moreButtonOf(next) ?? heading.current));
    focusNext();
    if (!navigator.onLine) {
      const description = 'Keep Tivalune open. The date is deleted once you are back online.';
      toast({ title: 'Waiting for a connection', description });
    }
    try {
      const result = await deleteEvent(event.id);
      focusNext();
      if ('movedToTrash' in result) {
        const person = result.name || event.contactName || event.name || 'This person';
        const description = 'You can restore them from People.';
        toast({ title: `Moved ${person} to trash`, description });
      } else {
        const description = event.name ? `${event.name} was removed.` : 'The date was removed.';
        toast({ title: 'Date deleted', description });
      }
    } catch {
      setProblem('This date could not be deleted. Please try again.');
      const description = 'This date could not be deleted.';
      toast({ title: 'Error', description, variant: 'destructive' });
      // Waits for the finally block to bring the card back, since its button doesn't exist before
      // that redraw. The from list names the places where focusNext may have put the focus.
      setTimeout(() =>
        focusIfFree(moreButtonOf(event), { from: [moreButtonOf(next), heading.current] }),
      );
    } finally {
      // After a failure this shows the card again; after a success it relies on events no longer
      // holding the date.
      setLeaving((now) => now.filter((id) => id !== event.id));
    }
  }
  const dates = leaving.length > 0 ? events.filter(({ id }) => !leaving.includes(id)) : events;
  return { dates, remove, problem };
}
