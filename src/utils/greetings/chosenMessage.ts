import { doc, updateDoc } from 'firebase/firestore';
import type { SavedEvent } from '#rules/dateData.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { recordOf, textOf } from '#rules/untrusted.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { stored } from '../browser/storage.ts';
import { db } from '../cloud/cloudClient.ts';
import { untilSent } from '../cloud/unsentChanges.ts';

export type Choice = {
  text: string;
  /** "own" is what the user typed for the date. */
  source: 'template' | 'ai' | 'own';
  dateKey?: string;
  greetingId?: string;
  /** When the user asked for it, if that was a while ago. */
  chosenAt?: string;
};

type UnsavedChoice = Choice & { typedAt: string };

/** A choice as it is stored in a date's `chosenMessage`. */
export const chosenFields = ({ text, source, dateKey = '', greetingId, chosenAt }: Choice) => ({
  text: text.trim().slice(0, READY_MESSAGE_MAX_LENGTH),
  source,
  dateKey: /^\d{4}-\d\d-\d\d$/.test(dateKey) ? dateKey : null,
  greetingId: greetingId || null,
  chosenAt: chosenAt ?? new Date().toISOString(),
});

/** Whether a date's message is a saved one, and not yet changed by the user for the date. */
export const isChosen = (chosenMessage: unknown, greetingId: string) => {
  const chosen = recordOf(chosenMessage);
  return chosen.greetingId === greetingId && chosen.source !== 'own';
};

const store = (eventId: string, chosenMessage: ReturnType<typeof chosenFields> | null) =>
  updateDoc(doc(db, 'events', eventId), { chosenMessage });

/**
 * What was typed for a date and isn't saved yet, for when a phone without a network drops the tab.
 * The Mac app keeps unsent changes anyway.
 */
const unsavedMessage = (eventId: string) =>
  stored<UnsavedChoice>(`tivalune_unsaved_message:${eventId}`, 'session', {
    read(found) {
      const { text, dateKey, greetingId, typedAt } = recordOf(found);
      if (typeof text !== 'string') return;
      return {
        text,
        source: 'own',
        dateKey: textOf(dateKey),
        greetingId: textOf(greetingId),
        typedAt: textOf(typedAt),
      };
    },
  });

/** Undefined once another device has saved a later one. */
export function readUnsavedMessage(event: SavedEvent, dateKey: string): Choice | undefined {
  const choice = unsavedMessage(event.id).get();
  const savedAt = textOf(event.chosenMessage?.chosenAt);
  return choice?.dateKey === dateKey && choice.typedAt > savedAt ? choice : undefined;
}

const pause = 1000;

/**
 * Saves a message while it is typed: at each pause, and at once with `flush`, which resolves when all
 * is saved. From the first letter on it counts as unsent, so closing the tab asks. An emptied one is
 * no choice any more.
 */
export function typedMessageSaver(eventId: string, onSaved: (result: { error?: unknown }) => void) {
  let latest: Choice | undefined;
  let timer: ReturnType<typeof setTimeout>;
  let settle = (_saved: Promise<void>) => {};
  let saving = Promise.resolve();
  const unsaved = unsavedMessage(eventId);

  function flush() {
    clearTimeout(timer);
    if (!latest) return saving;
    const saved = store(eventId, latest.text.trim() ? chosenFields(latest) : null);
    latest = undefined;
    saving = saved.then(
      () => {
        if (!latest) unsaved.remove();
        onSaved({});
      },
      (error) => onSaved({ error }),
    );
    settle(saving);
    return saving;
  }

  function save(choice: Choice) {
    if (!latest) {
      untilSent(
        new Promise<void>((resolve) => {
          settle = resolve;
        }),
      );
    }
    latest = choice;
    if (!isDesktopApp()) unsaved.set({ ...choice, typedAt: new Date().toISOString() });
    clearTimeout(timer);
    timer = setTimeout(flush, pause);
  }
  return { save, flush };
}
