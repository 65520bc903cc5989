import { useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { readyMessageTitle, readyPersonName } from '#rules/messages/readyOccasion.ts';
import { readyOccurrence } from '#rules/messages/readyOccurrence.ts';
import { isDateId } from '#rules/messages/reminderPath.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { events } from '../../../../utils/people/records.ts';
import {
  applyEditorState,
  changedForm,
  type EditorForm,
  emptyForm,
  occasionChoice,
  type ReminderContext,
  readReminderContext,
} from './editorForm.ts';

/** The form's values and the reminder it writes for, from the router state or the `for` query. */
export function useEditorForm(uid: string, usesAi: boolean) {
  const { key, state, search } = useLocation();
  const [form, setForm] = useState(() => applyEditorState(emptyForm, state, usesAi));
  const [appliedKey, setAppliedKey] = useState(key);
  if (appliedKey !== key) {
    setAppliedKey(key);
    setForm(applyEditorState(form, state, usesAi));
  }

  const passed = readReminderContext(state);
  const query = new URLSearchParams(search);
  const dateId = query.get('for');
  const wanted = query.get('on');
  const wantedId = !passed && isDateId(dateId) ? dateId : undefined;
  const [found, setFound] = useState<ReminderContext>();
  useEffect(() => {
    if (!wantedId) return;
    let isStale = false;
    const reading = events.get(uid, wantedId).catch(() => null);
    reading.then((event) => {
      if (isStale || !event) return;
      const { dateKey } = readyOccurrence(event, { wanted });
      setFound({ eventId: wantedId, dateKey, title: readyMessageTitle(event) });
      setForm((now) =>
        changedForm(now, {
          ...(!now.recipient && { recipient: readyPersonName(event), contactId: event.contactId }),
          occasion: occasionChoice(occasionToWrite(event)),
        }),
      );
    });
    return () => {
      isStale = true;
    };
  }, [uid, wantedId, wanted]);

  return {
    form,
    change: (fields: Partial<EditorForm>) => setForm((now) => changedForm(now, fields)),
    reminder: passed ?? (found?.eventId === wantedId ? found : undefined),
    /** Whether another screen sent the user here to write something. */
    isPrefilled: Boolean(state?.recipient || state?.occasion || state?.message) || dateId !== null,
  };
}
