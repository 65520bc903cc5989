/*
 * Holds the message form's values and works out which reminder and contact the editor was opened
 * for. Router state is applied on the first render and again on each navigation; a date named in
 * the `for` query is applied once it has loaded. What the two sources yield feeds `whose`, which
 * tells whom a message belongs to. Edits and the start of writing go through the functions of
 * `editorForm.ts`, so that details stay with their person.
 */
import { useState } from 'react';
import { useLocation } from 'react-router';
import type { SavedEvent } from '#rules/dateData.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { optionalText } from '#rules/untrusted.ts';
import { useEvents } from '../../../../components/dates/EventsProvider.tsx';
import { useLive } from '../../../../hooks/useLive.ts';
import {
  type EditorState,
  editorStateFor,
  readableState,
} from '../../../../utils/greetings/editorState.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { subscribeToContacts } from '../../../../utils/people/contactLists.ts';
import type { Contact } from '../../../../utils/people/records.ts';
import {
  applyEditorState,
  changedForm,
  type EditorForm,
  emptyForm,
  occasionChoice,
  readReminderContext,
  writtenForm,
} from './editorForm.ts';
import { type Addressed, whoseMessage } from './whoseMessage.ts';

/**
 * One shared array, so that an absent list keeps the same reference from render to render.
 */
const none: never[] = [];

type Records = { people?: readonly Contact[]; dates?: readonly SavedEvent[] };

type Options = { uid: string; usesAi: boolean; greetings?: readonly Greeting[] };

/** The form's values, and for whom it was opened: by the router state or the `for` query. */
export function useEditorForm({ uid, usesAi, greetings = none }: Options) {
  const { key, state, search } = useLocation();
  const passed = readableState(uid, state);
  const [form, setForm] = useState(() => applyEditorState(emptyForm, passed, usesAi));
  const [appliedKey, setAppliedKey] = useState(key);
  // Each navigation has a new key, even to the same address. Setting state during rendering makes
  // React render again at once, and storing the key first ends the loop. The new state goes on top
  // of the current form, so a typed name stays if none is passed; a template goes unless the state
  // names one.
  if (appliedKey !== key) {
    setAppliedKey(key);
    setForm(applyEditorState(form, passed, usesAi));
  }

  const { events } = useEvents();
  const query = new URLSearchParams(search);
  const dateId = query.get('for');
  const passedReminder = readReminderContext(passed);
  // A reminder in the router state wins over the query. Until the dates have loaded nothing is
  // found, and a later render tries again.
  const date = passedReminder ? undefined : events.find(({ id }) => id === dateId);
  const [found, setFound] = useState<EditorState & { key: string }>();
  // Runs once per navigation, since `found` then has its key. Otherwise each update of the dates
  // would undo the user's choice of occasion.
  if (date && found?.key !== key) {
    const { dateKey } = readyOccurrence(date, { wanted: query.get('on') });
    const { recipient = '', occasion = '', ...others } = editorStateFor(date, dateKey);
    setFound({ ...others, key });
    // A name that is already there stays, but the occasion is replaced. The updater works on the
    // form as the code above may just have changed it.
    setForm((now) =>
      changedForm(now, {
        recipient: now.recipient || recipient,
        occasion: occasionChoice(occasion),
      }),
    );
  }
  // What was found for an earlier navigation doesn't count.
  const { reminder, contactId } =
    found?.key === key
      ? found
      : { reminder: passedReminder, contactId: optionalText(passed.contactId) };

  const { data: saved = none } = useLive<Contact[]>(uid, subscribeToContacts);
  const dateIn = (dates: readonly SavedEvent[]) => {
    const own = dates.find(({ id }) => id === reminder?.eventId);
    return own && reminder && inYearOf(own, reminder.dateKey);
  };
  return {
    form,
    // An updater, so that changes in a row build on each other: submitting first stores the name,
    // and `startWriting` then sees it.
    change: (fields: Partial<EditorForm>) => setForm((now) => changedForm(now, fields)),

    /** Call it when a message is being written. */
    startWriting: () => setForm(writtenForm),

    reminder,
    /** The reminder's date, once it has loaded. */
    date: dateIn(events),
    // A caller can pass freshly read lists. One that is undefined falls back to the list on
    // screen, which `save` relies on when a read fails.
    whose: (message: Addressed, { people = saved, dates = events }: Records = {}) =>
      whoseMessage(message, { reminder, contactId, people, date: dateIn(dates), greetings }),

    /** The state with which the editor opens again after the user has picked a template. */
    templateState: { uid, recipient: form.recipient, reminder, contactId } satisfies EditorState,

    /** Whether another screen sent the user here to write something. */
    isPrefilled:
      [passed.recipient, passed.occasion, passed.message].some(Boolean) || dateId !== null,
  };
}

export type Editing = ReturnType<typeof useEditorForm>;
