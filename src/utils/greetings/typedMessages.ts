import { answerInTime } from '../cloud/answerInTime.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { isOfflineError } from '../cloud/plainError.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import { limitTime } from '../limitTime.ts';
import { saveTypedMessage } from './savedGreetings.ts';
import { keepUnsavedMessages, readUnsavedMessages, type TypedChoice } from './unsavedMessages.ts';

/*
 * What the user types for a date is saved in a transaction, so that it replaces no words that they
 * haven't seen. A transaction needs a network: until there is one, the latest text waits here.
 */

type Occurrence = Pick<TypedChoice, 'eventId' | 'dateKey'>;

const keyOf = ({ eventId, dateKey }: Occurrence) => `${eventId} ${dateKey}`;
const waiting = new Map<string, TypedChoice>();

/** Resolves when it is known what was typed before the page loaded. */
export const unsavedMessagesLoaded = readUnsavedMessages().then((choices) => {
  for (const choice of choices) waiting.set(keyOf(choice), choice);
});

export const unsavedMessage = (occurrence: Occurrence) => waiting.get(keyOf(occurrence));

function hold(choice: TypedChoice) {
  waiting.set(keyOf(choice), choice);
  keepUnsavedMessages([...waiting.values()]);
}

/** Saves it no more. */
export function dropUnsavedMessage(occurrence: Occurrence) {
  waiting.delete(keyOf(occurrence));
  keepUnsavedMessages([...waiting.values()]);
}

/** When the saved text was typed and, if it replaced another, when that one had been chosen. */
export type SaveResult = { error?: unknown; typedAt?: string; replacedAt?: string };

/** The latest result for each occurrence. */
const results = new Map<string, SaveResult>();

const retryAfter = 5000;

async function saveWaiting(occurrence: Occurrence): Promise<SaveResult | undefined> {
  const latest = () => unsavedMessage(occurrence);
  const first = latest();
  if (!first) return results.get(keyOf(occurrence)); // An earlier call has just saved it.
  try {
    const saved = await answerInTime(saveTypedMessage(first.userId, latest));
    if (!saved) return;
    const { typed, replacedAt } = saved;
    const next = latest();
    if (next === typed) dropUnsavedMessage(occurrence);
    else if (next && replacedAt !== undefined) hold({ ...next, shownAt: typed.typedAt });
    const result = { typedAt: typed.typedAt, replacedAt };
    results.set(keyOf(occurrence), result);
    return result;
  } catch (error) {
    if (!isOfflineError(error) && cloudError(error).code !== 'deadline-exceeded') return { error };
  }
  const online = new Promise((resolve) => addEventListener('online', resolve, { once: true }));
  await limitTime(online, retryAfter, () => {});
  return saveWaiting(occurrence);
}

let saving: Promise<unknown> = Promise.resolve();

/** Saves what waits for an occurrence, once there is a network. */
async function saveNext(occurrence: Occurrence) {
  if (!unsavedMessage(occurrence)) return;
  const saved = saving.then(() => saveWaiting(occurrence));
  saving = saved;
  return untilSent(saved);
}

/** Saves what was typed before the Mac app quit. */
export async function saveUnsavedMessages() {
  await unsavedMessagesLoaded;
  for (const choice of waiting.values()) saveNext(choice);
}

const pause = 1000;

/**
 * Saves a message while it is typed: at each pause, and at once with `flush`, which resolves when all
 * is saved. From the first letter on it counts as unsent, so closing the tab asks. An emptied one is
 * no choice any more.
 */
export function typedMessageSaver(occurrence: Occurrence, onSaved: (result: SaveResult) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let settle = () => {};

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    const saved = saveNext(occurrence);
    settle();
    const result = await saved;
    if (result) onSaved(result);
  }

  function save(choice: Omit<TypedChoice, keyof Occurrence>) {
    if (!timer) {
      untilSent(
        new Promise<void>((resolve) => {
          settle = resolve;
        }),
      );
    }
    const shownAt = unsavedMessage(occurrence)?.shownAt ?? choice.shownAt;
    hold({ ...choice, ...occurrence, shownAt });
    clearTimeout(timer);
    timer = setTimeout(flush, pause);
  }
  return { save, flush };
}
