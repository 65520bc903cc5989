import { recordOf, textOf } from '#rules/untrusted.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { resultOf } from '../browser/savedSession.ts';
import { stored } from '../browser/storage.ts';

/** What the user has typed for a date, exactly as it will be written. */
export type UnsavedMessage = {
  userId: string;
  eventId: string;
  chosenMessage: Record<string, unknown>;
};

const readMessages = (found: unknown): UnsavedMessage[] =>
  (Array.isArray(found) ? found : []).map(recordOf).map((message) => ({
    userId: textOf(message.userId),
    eventId: textOf(message.eventId),
    chosenMessage: recordOf(message.chosenMessage),
  }));

const name = 'tivalune_typed_messages';

/** Survives a reload, also when a phone without a network drops the tab. */
const inTab = stored(name, 'session', { read: readMessages });

let database: Promise<IDBDatabase> | undefined;

function openDatabase() {
  const opening = indexedDB.open(name);
  opening.onupgradeneeded = () => opening.result.createObjectStore(name);
  return resultOf(opening);
}

async function openStore() {
  database ??= openDatabase();
  return (await database).transaction(name, 'readwrite').objectStore(name);
}

/**
 * Survives the end of the Mac app, too, where the SDK itself keeps only what was typed before the last
 * pause. Logging out erases databases there, but not web storage.
 */
const onMac = {
  read: async () => readMessages(await resultOf((await openStore()).get(name))),
  write: async (messages: UnsavedMessage[]) => void (await openStore()).put(messages, name),
};

/** Reads what was typed before the page loaded and isn't saved yet. */
export async function readUnsavedMessages(): Promise<UnsavedMessage[]> {
  return isDesktopApp() ? onMac.read().catch(() => []) : (inTab.get() ?? []);
}

export function keepUnsavedMessages(messages: UnsavedMessage[]) {
  if (isDesktopApp()) onMac.write(messages).catch(() => {});
  else if (messages.length > 0) inTab.set(messages);
  else inTab.remove();
}
