import { doc, updateDoc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import { untilSent } from '../cloud/unsentChanges.ts';
import {
  keepUnsavedMessages,
  readUnsavedMessages,
  type UnsavedMessage,
} from './unsavedMessages.ts';

/*
 * What the user types for a date is saved at each pause, like any other change. Until the server has
 * it, it is also kept where it survives the page. What becomes of a text that another device has saved
 * meanwhile is decided by the backend.
 */

let unsaved: UnsavedMessage[] = [];

function setUnsaved(messages: UnsavedMessage[]) {
  unsaved = messages;
  keepUnsavedMessages(messages);
}

/** Forgets what isn't saved yet, before somebody else uses this browser. */
export const forgetUnsavedMessages = () => setUnsaved([]);

/** Keeps a message in place of what it was before. Another one that it replaces is saved first. */
function keep(message: UnsavedMessage) {
  const { editId } = message.chosenMessage;
  setUnsaved([...unsaved.filter((other) => other.chosenMessage.editId !== editId), message]);
}

/** If its date has gone to the trash, the message stays unsaved: the date may come back. */
async function write(message: UnsavedMessage) {
  const { eventId, chosenMessage } = message;
  await updateDoc(doc(db, 'events', eventId), { chosenMessage });
  if (unsaved.includes(message)) setUnsaved(unsaved.filter((other) => other !== message));
}

async function saveLeftBehind(uid: string) {
  const found = await readUnsavedMessages();
  setUnsaved(found.filter(({ userId }) => userId === uid));
  for (const message of unsaved) untilSent(write(message)).catch(() => {});
}

let saved: { uid: string; begun: Promise<void> } | undefined;

/**
 * Saves what the user had typed before the page was reloaded, or the Mac app quit. Resolves when the
 * page can show it.
 */
export function saveUnsavedMessages(uid: string): Promise<void> {
  if (saved?.uid !== uid) saved = { uid, begun: saveLeftBehind(uid) };
  return saved.begun;
}

const pause = 1000;

/**
 * Saves a message while it is typed: at each pause, and at once with `flush`. From the first letter on
 * it counts as unsent, so closing the tab asks.
 */
export function typedMessageSaver(onFailure: (error: unknown) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latest: UnsavedMessage | undefined;
  let begin: (writing: Promise<void>) => void = () => {};

  function flush() {
    clearTimeout(timer);
    if (latest) begin(write(latest));
    latest = undefined;
  }

  function save(message: UnsavedMessage) {
    if (!latest) untilSent(new Promise<void>((resolve) => (begin = resolve))).catch(onFailure);
    latest = message;
    keep(message);
    clearTimeout(timer);
    timer = setTimeout(flush, pause);
  }
  return { save, flush };
}
