import { doc, updateDoc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import { keepUnsavedWords, readUnsavedWords, type TypedWords } from './unsavedWords.ts';

/*
 * What the user types for a date is saved at each pause, like any other change. Until the server has
 * it, it is also kept where it survives the page. What becomes of words that another device has typed
 * meanwhile is decided by the backend.
 */

let unsaved: TypedWords[] = [];

function setUnsaved(all: TypedWords[]) {
  unsaved = all;
  keepUnsavedWords(all);
}

/** Forgets what isn't saved yet, before somebody else uses this browser. */
export const forgetTypedWords = () => setUnsaved([]);

function hold(words: TypedWords) {
  const { eventId, chosenMessage } = words;
  const isOlder = (other: TypedWords) =>
    other.eventId === eventId && other.chosenMessage.dateKey === chosenMessage.dateKey;
  setUnsaved([...unsaved.filter((other) => !isOlder(other)), words]);
}

async function write(words: TypedWords) {
  try {
    const { eventId, chosenMessage } = words;
    await updateDoc(doc(db, 'events', eventId), { chosenMessage });
  } finally {
    if (unsaved.includes(words)) setUnsaved(unsaved.filter((other) => other !== words));
  }
}

async function saveLeft(uid: string) {
  const left = await readUnsavedWords();
  setUnsaved(left.filter(({ userId }) => userId === uid));
  for (const words of unsaved) untilSent(write(words)).catch(() => {});
}

let latest: { uid: string; saving: Promise<void> } | undefined;

/**
 * Saves what the user had typed before the page was reloaded, or the Mac app quit. Resolves when the
 * page can show it.
 */
export function saveLeftWords(uid: string): Promise<void> {
  if (latest?.uid !== uid) latest = { uid, saving: saveLeft(uid) };
  return latest.saving;
}

const pause = 1000;

/**
 * Saves words while they are typed: at each pause, and at once with `flush`. From the first letter on
 * they count as unsent, so closing the tab asks.
 */
export function typedWordsSaver(onFailure: (error: unknown) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latest: TypedWords | undefined;
  let begin: (writing: Promise<void>) => void = () => {};

  function flush() {
    clearTimeout(timer);
    if (latest) begin(write(latest));
    latest = undefined;
  }

  function save(words: TypedWords) {
    if (!latest) untilSent(new Promise<void>((resolve) => (begin = resolve))).catch(onFailure);
    latest = words;
    hold(words);
    clearTimeout(timer);
    timer = setTimeout(flush, pause);
  }
  return { save, flush };
}
