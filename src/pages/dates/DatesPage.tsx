/*
 * Brings together loading, adding, editing and listing the saved dates. A placeholder shows until
 * the first load ends. The form for adding stays mounted and is merely hidden, while editing
 * mounts a dialog for one event. Query parameters in the address can open either of them; they are
 * read once the page has opened and again after each navigation. Focus moves run in timers, so
 * that React can update the page first.
 */
import { Plus } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { LoadingDates } from '../../components/dates/LoadingDates.tsx';
import { SEO } from '../../components/head/SEO.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS, WORKSPACE_PAGE_CLASS } from '../../components/ui/styles.ts';
import { useOpening } from '../../hooks/useOpening.ts';
import { usePreloadForEdits } from '../../hooks/usePreloadForEdits.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { scrollToTop } from '../../utils/browser/scrollToTop.ts';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { latest } from '../../utils/edits.ts';
import { AddDateForm } from './form/AddDateForm.tsx';
import { DateEditDialog } from './form/DateEditDialog.tsx';
import { SavedDates } from './SavedDates.tsx';
import { useReminderStatus } from './useReminderStatus.ts';

/**
 * Shared by the button and `leaveForm`, which looks the button up by this id.
 */
const addButtonId = 'add-date-button';

/** Every saved date, and when its reminders go out. */
export default function DatesPage() {
  const { events, loading, error, refreshEvents } = useEvents();
  const status = useReminderStatus();
  usePreloadForEdits(!loading);
  // Undefined means that no dialog is open. The event is held as it was when opened, so the render
  // passes it through `latest` together with the current events.
  const editing = useOpening<ListedEvent | undefined>(undefined);
  const [isAdding, setAdding] = useState(false);
  const addSection = useRef<HTMLDivElement>(null);

  // Once rendered, the page stays mounted while dates reload, so typed input survives.
  const [hasOpened, setOpened] = useState(false);
  // Setting state during rendering is fine here because the condition is false on the next pass.
  // React then renders again right away, before the placeholder could be shown once more.
  if (!hasOpened && !loading) setOpened(true);
  // The list can also be empty during a load or after an error. Both are ruled out, so that only a
  // user who really has no dates gets the open form without an add button.
  const isEmpty = events.length === 0 && !loading && !error;

  function openForm() {
    setAdding(true);
    // The form may still be hidden at this point, and a hidden input cannot take the focus, so the
    // attempt waits until the section has been shown.
    setTimeout(() => {
      const name = addSection.current?.querySelector('input');
      // `preventScroll` stops the browser from jumping to the input by itself; the page scrolls to
      // the section only if the focus call reports success.
      if (focusIfFree(name, { preventScroll: true })) scrollToTop(addSection.current);
    }, 50);
  }
  /** If the form has closed, move the focus to the button that opens it. */
  function leaveForm() {
    // The add button is not in the document while the form is open, so the lookup has to wait for
    // the next render. If the form stays open, the lookup gives null.
    setTimeout(() => {
      const { activeElement } = document;
      // Focus that is still within the form section is named as a place it may be taken from. If
      // it is anywhere else, the list is empty.
      const from = addSection.current?.contains(activeElement) ? [activeElement] : [];
      focusIfFree(document.getElementById(addButtonId), { from, preventScroll: true });
    });
  }

  const { key, search } = useLocation();
  const navigate = useNavigate();
  // As an effect event it sees the current `events` and `search` without making them dependencies.
  // A reload of the dates therefore does not follow the same link a second time.
  const followLink = useEffectEvent(() => {
    const query = new URLSearchParams(search);
    if (query.get('focus') === 'quick-add') openForm();
    if (!query.has('occasion')) return;
    // An id that matches no event gives undefined, and then no dialog opens.
    editing.open(events.find(({ id }) => id === query.get('occasion')));
    // Takes the query out of the address, so reloading the page does not open the dialog again.
    // This navigation changes `key` and runs the effect once more, but that run finds no
    // `occasion` and stops.
    navigate('/events', { replace: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per navigation, also to the same URL
  useEffect(() => {
    // Waits for the first load to end, because the linked date is looked up in `events`.
    if (hasOpened) followLink();
  }, [hasOpened, key]);

  if (!hasOpened) {
    return (
      <div className={WORKSPACE_PAGE_CLASS}>
        <SEO title="Dates" path="/events" noIndex />
        <LoadingDates />
      </div>
    );
  }
  // While there are no dates, the form gets no `onClose`: closing it would leave neither a form
  // nor a button to add one.
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Dates" path="/events" noIndex />
      <div className="flex flex-wrap items-end gap-x-6 gap-y-4">
        <div>
          <h1 className="font-letter text-3xl">Dates</h1>
          <p className="mt-2 text-ink-soft">
            Every date you saved, and when each reminder goes out.
          </p>
        </div>
        {!isEmpty && !isAdding && (
          <button
            id={addButtonId}
            type="button"
            className={`${PRIMARY_BUTTON_CLASS} sm:ml-auto`}
            onClick={openForm}
          >
            <Plus className="size-5" strokeWidth={1.75} aria-hidden />
            Add a date
          </button>
        )}
      </div>
      <Message tone="error" className="mt-6">
        {error && (
          <>
            {error}{' '}
            <button type="button" className="underline underline-offset-4" onClick={refreshEvents}>
              Try again
            </button>
          </>
        )}
      </Message>
      <div ref={addSection} hidden={!isEmpty && !isAdding} className="mt-8">
        <AddDateForm
          eligibility={status.eligibility}
          onSaved={leaveForm}
          // If only the answer was lost, the date is there: the first one has closed the form.
          onFailed={openForm}
          onClose={
            isEmpty
              ? undefined
              : () => {
                  // The form has to close for the add button to be rendered again, and only then
                  // can `leaveForm` find it.
                  setAdding(false);
                  leaveForm();
                }
          }
        />
      </div>
      <div className="mt-6 sm:mt-8">
        <SavedDates status={status} onEdit={editing.open} />
      </div>
      {editing.subject && (
        <DateEditDialog
          key={editing.key}
          event={latest(events, editing.subject)}
          onClose={editing.close}
        />
      )}
    </div>
  );
}
