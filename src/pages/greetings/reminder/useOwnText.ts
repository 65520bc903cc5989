import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { sendsOf } from '#rules/messages/readyOccurrence.ts';
import { effectiveReminderDays } from '#rules/reminderDays.ts';
import { textOf } from '#rules/untrusted.ts';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { saveChosenMessage } from '../../../utils/greetings/savedGreetings.ts';
import {
  type SaveResult,
  typedMessageSaver,
  unsavedMessage,
} from '../../../utils/greetings/typedMessages.ts';
import { reminderPromise } from '../../../utils/notifications/reminderPromise.ts';

type OwnText = Pick<ReadyMessage, 'text' | 'source' | 'greetingId'> & { typedAt: string };

/**
 * What the user types here, or picked on another page. It is saved as the date's message for this
 * occurrence, for the reminder e-mail and for other devices. Once it is saved and the user has left the
 * box, the page shows what is stored; an emptied box stays empty.
 */
export function useOwnText(reminder: LoadedReminder, picked: string) {
  const { event, occurrence, ready, state } = reminder;
  const { dateKey } = occurrence;
  const isOver = state === 'sent' || state === 'marked';
  const [pickedHere] = useState(isOver ? '' : picked);
  const [own, setOwn] = useState<OwnText | undefined>(() => {
    if (pickedHere) return { text: pickedHere, source: 'chosen', greetingId: '', typedAt: '' };
    const typed = isOver ? undefined : unsavedMessage({ eventId: event.id, dateKey });
    const isLatest = typed && typed.typedAt > textOf(event.chosenMessage?.chosenAt);
    return isLatest ? { ...typed, source: 'chosen' } : undefined;
  });
  const [isTyping, setTyping] = useState(false);
  const [saved, setSaved] = useState<SaveResult>();
  const storedAt = textOf(event.chosenMessage?.chosenAt);
  const hasArrived = storedAt !== '' && storedAt !== saved?.replacedAt;
  if (own && !isTyping && own.typedAt === saved?.typedAt && hasArrived) setOwn(undefined);

  const [saver] = useState(() => typedMessageSaver({ eventId: event.id, dateKey }, setSaved));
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
    if (!pickedHere) return void saver.flush();
    // Clear the router state, so that Back and Forward don't apply a picked message again.
    navigate({ search }, { replace: true, state: null });
    const choice = { text: pickedHere, source: 'template', dateKey } as const;
    saveChosenMessage(event.userId, event.id, choice).then(
      () => setSaved({ typedAt: '', replacedAt: storedAt }),
      (error) => setSaved({ error }),
    );
  });
  useEffect(() => saveBegun(), []);

  function change(text: string) {
    const { greetingId } = own ?? ready;
    const shownAt = own ? own.typedAt : storedAt;
    const typed = { text, greetingId, typedAt: new Date().toISOString() };
    setOwn({ ...typed, source: 'chosen' });
    const sentAt = sendsOf(event)[0]?.at ?? '';
    saver.save({ ...typed, userId: event.userId, shownAt, sentAt });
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
    : saved && pickedHere && savedNotice();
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
