import { recordOf, textOf } from '#rules/untrusted.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { resultOf } from '../browser/savedSession.ts';
import { stored } from '../browser/storage.ts';

/** What the user has typed for a date, exactly as it will be written. */
export type TypedWords = {
  userId: string;
  eventId: string;
  chosenMessage: Record<string, unknown>;
};

const readWords = (found: unknown): TypedWords[] =>
  (Array.isArray(found) ? found : []).map(recordOf).map((words) => ({
    userId: textOf(words.userId),
    eventId: textOf(words.eventId),
    chosenMessage: recordOf(words.chosenMessage),
  }));

const name = 'tivalune_unsaved_words';

/** Survives a reload, also when a phone without a network drops the tab. */
const inTab = stored(name, 'session', { read: readWords });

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

/** Survives the end of the Mac app, too. Logging out erases databases there, but not web storage. */
const onMac = {
  read: async () => readWords(await resultOf((await openStore()).get(name))),
  write: async (all: TypedWords[]) => void (await openStore()).put(all, name),
};

/** Reads what was typed before the page loaded and isn't saved yet. */
export async function readUnsavedWords(): Promise<TypedWords[]> {
  return isDesktopApp() ? onMac.read().catch(() => []) : (inTab.get() ?? []);
}

export function keepUnsavedWords(all: TypedWords[]) {
  if (isDesktopApp()) onMac.write(all).catch(() => {});
  else if (all.length > 0) inTab.set(all);
  else inTab.remove();
}
