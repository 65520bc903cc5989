/*
 * Chooses what stands in place of a list that shows no one. The order of the checks matters: until
 * the people are loaded, an empty list says nothing about what is saved, so loading and its errors
 * come first. Then anyone in `people` means that filters hide them, and only after that is the
 * list really empty.
 */
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { useEvents } from '../../../components/dates/EventsProvider.tsx';
import { Loading } from '../../../components/ui/Loading.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';

/** The list's empty state; `onClear` is passed when filters hide people. */
export function EmptyList({ onClear }: { onClear?: () => void }) {
  const { people, trash, isLoaded, sync } = usePeoplePage();
  const { events } = useEvents();
  if (!isLoaded) {
    if (sync.error) return null; // The error message already explains it.
    return <Loading className="py-16">Loading your people…</Loading>;
  }
  if (people.length > 0) {
    return (
      <DarkMoon>
        <p>No one matches your filters.</p>
        {onClear && (
          <button type="button" className={`${SECONDARY_BUTTON_CLASS} mt-5`} onClick={onClear}>
            Clear filters
          </button>
        )}
      </DarkMoon>
    );
  }
  // Saved dates take precedence over the trash: with one date and one deleted person, the text
  // points to the Dates page.
  return (
    <DarkMoon>
      <p>
        {events.length > 0 ? (
          <>
            No people yet. Your saved dates and their reminders are on the{' '}
            <Link to="/events" className="font-semibold underline underline-offset-4">
              Dates
            </Link>{' '}
            page.
          </>
        ) : trash.length > 0 ? (
          'No one on your list right now. Restore someone from Recently deleted below, or add a person.'
        ) : (
          'No people yet. Add the first one to start getting reminders.'
        )}
      </p>
    </DarkMoon>
  );
}

/**
 * The moon is only decoration, so it is hidden from screen readers. The text is positioned too and
 * comes later, which keeps it in front of the moon.
 */
function DarkMoon({ children }: { children: ReactNode }) {
  return (
    <div className="sky-dusk relative mt-4 grid min-h-72 place-items-center overflow-hidden rounded-card p-6 text-center">
      <span
        aria-hidden
        className="moon absolute top-1/2 left-1/2 size-64 -translate-1/2 sm:size-96"
      />
      <div className="relative max-w-70 text-lg">{children}</div>
    </div>
  );
}
