import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { addDays, todayKey, toMillis } from '#rules/civilDate.ts';
import { chosenFields, readChosenMessage } from '#rules/messages/chosenMessage.ts';
import type { ReadyMessage } from '#rules/messages/readyMessage.ts';
import { effectiveReminderDays } from '#rules/reminderDays.ts';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';
import { saveChosenMessage } from '../../../utils/greetings/savedGreetings.ts';
import { typedMessageSaver } from '../../../utils/greetings/saveTypedMessages.ts';
import { reminderPromise } from '../../../utils/notifications/reminderPromise.ts';
import { randomId } from '../../../utils/randomId.ts';

type OwnText = Pick<ReadyMessage, 'text' | 'source' | 'greetingId'> & {
  /** Missing until the user types; `Choice` explains them. */
  edit?: { editId: string; shownAt: string; chosenAt: string };
  /** The date has had this text. */
  hasArrived?: boolean;
};

/**
 * What the user types here, or picked on another page. It is saved as the date's message for this
 * occurrence, for the reminder e-mail and for other devices. The box keeps it as it was typed until the
 * date gets another text and the user has left the box.
 */
export function useOwnText(reminder: LoadedReminder, picked: string) {
  const { event, occurrence, ready, state } = reminder;
  const { userId, id: eventId } = event;
  const { dateKey } = occurrence;
  const isOver = state === 'sent' || state === 'marked';
  const [pickedHere] = useState(isOver ? '' : picked);
  const [own, setOwn] = useState<OwnText | undefined>(
    pickedHere ? { text: pickedHere, source: 'chosen', greetingId: '' } : undefined,
  );
  const [isTyping, setTyping] = useState(false);
  const [result, setResult] = useState<{ error?: unknown }>();
  const stored = readChosenMessage(event.chosenMessage);
  const isStored = own?.text.trim() === stored.text;
  if (own && isStored && !own.hasArrived) setOwn({ ...own, hasArrived: true });
  if (own?.hasArrived && !isStored && !isTyping) setOwn(undefined);

  const [saver] = useState(() => typedMessageSaver((error) => setResult({ error })));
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

  const failed = 'This message is here, but it was not saved for the reminder email.';
  const savePicked = useEffectEvent(() => {
    if (!pickedHere) return;
    // Clear the router state, so that Back and Forward don't apply a picked message again.
    navigate({ search }, { replace: true, state: null });
    const choice = { text: pickedHere, source: 'template', dateKey } as const;
    saveChosenMessage(userId, eventId, choice).then(
      (isChosen) => setResult(isChosen ? {} : { error: failed }),
      (error) => setResult({ error }),
    );
  });
  useEffect(() => savePicked(), []);

  function change(text: string) {
    const { greetingId, text: shown } = own ?? ready;
    const shownAt = shown === stored.text ? stored.chosenAt : '';
    // Later than the last state, which another device may have seen, also if the clock was set back.
    const last = toMillis(own?.edit?.chosenAt) ?? 0;
    const chosenAt = new Date(Math.max(Date.now(), last + 1)).toISOString();
    const edit = { editId: randomId(), shownAt, ...own?.edit, chosenAt };
    setOwn({ text, greetingId, edit, source: 'chosen' });
    const chosenMessage = chosenFields({ text, greetingId, dateKey, source: 'own', ...edit });
    saver.save({ userId, eventId, chosenMessage });
  }

  function savedNotice(): string {
    const days = effectiveReminderDays(event) ?? [1];
    const isAnyAhead = days.some((daysBefore) => addDays(dateKey, -daysBefore) > todayKey());
    if (!isAnyAhead) return 'Saved.';
    return `Saved. ${reminderPromise('The reminder email will use this message too.', eligibility)}`;
  }
  const notice = result?.error
    ? plainError(result.error, { failed })
    : result && pickedHere && savedNotice();
  return {
    own,
    change,
    setTyping,
    clear: () => setOwn(undefined),
    /** Saves at once what was typed last. */
    save: saver.flush,
    notice: notice || '',
  };
}
