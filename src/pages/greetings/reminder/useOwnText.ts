import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { effectiveReminderDays } from '#rules/reminderDays.ts';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import {
  type Choice,
  readUnsavedMessage,
  typedMessageSaver,
} from '../../../utils/greetings/chosenMessage.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { saveChosenMessage } from '../../../utils/greetings/savedGreetings.ts';
import { reminderPromise } from '../../../utils/notifications/reminderPromise.ts';

type OwnText = Pick<ReadyMessage, 'text' | 'source' | 'greetingId'>;

/**
 * What the user types here, or picked on another page. It is saved as the date's message for this
 * occurrence, for the reminder e-mail and for other devices. What arrives later doesn't replace it
 * until it is saved and the user has left the box; an emptied box stays empty.
 */
export function useOwnText(reminder: LoadedReminder, picked: string) {
  const { event, occurrence, ready, state } = reminder;
  const { dateKey } = occurrence;
  const [begun] = useState<Choice | undefined>(() => {
    if (state === 'sent' || state === 'marked') return;
    if (picked) return { text: picked, source: 'template', dateKey };
    return readUnsavedMessage(event, dateKey);
  });
  const [own, setOwn] = useState<OwnText | undefined>(
    begun && { text: begun.text, source: 'chosen', greetingId: begun.greetingId ?? '' },
  );
  const [isTyping, setTyping] = useState(false);
  const stored = event.chosenMessage?.text;
  if (own && !isTyping && stored && stored === own.text.trim()) setOwn(undefined);

  const [saved, setSaved] = useState<{ error?: unknown }>();
  const [saver] = useState(() => typedMessageSaver(event.id, setSaved));
  const eligibility = useReminderEligibility();
  const navigate = useNavigate();
  const { search } = useLocation();

  useEffect(() => {
    const leaving = new AbortController();
    addEventListener('visibilitychange', saver.flush, leaving);
    addEventListener('pagehide', saver.flush, leaving);
    return () => {
      leaving.abort();
      saver.flush();
    };
  }, [saver]);

  const saveBegun = useEffectEvent(() => {
    if (!begun) return;
    if (picked) {
      // Clear the router state, so that Back and Forward don't apply a picked message again.
      navigate({ search }, { replace: true, state: null });
      saveChosenMessage(event.userId, event.id, begun).then(
        () => setSaved({}),
        (error) => setSaved({ error }),
      );
    } else {
      saver.save(begun);
      saver.flush();
    }
  });
  useEffect(() => saveBegun(), []);

  function change(text: string) {
    const { greetingId } = own ?? ready;
    setOwn({ text, source: 'chosen', greetingId });
    saver.save({ text, source: 'own', dateKey, greetingId });
  }

  function savedNotice(): string {
    const days = effectiveReminderDays(event) ?? [1];
    const isAnyAhead = days.some((daysBefore) => addDays(dateKey, -daysBefore) > todayKey());
    if (!isAnyAhead) return 'Saved.';
    return `Saved. ${reminderPromise('The reminder email will use this message too.', eligibility)}`;
  }
  const failed = 'This message is here, but it was not saved for the reminder email.';
  const notice = saved?.error
    ? plainError(saved.error, { failed })
    : saved && begun?.source === 'template' && savedNotice();
  return {
    own,
    change,
    setTyping,
    clear: () => setOwn(undefined),
    /** Resolves when all that was typed is saved. */
    save: saver.flush,
    notice: notice || '',
  };
}
