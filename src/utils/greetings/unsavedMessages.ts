import { recordOf, textOf } from '#rules/untrusted.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { resultOf } from '../browser/savedSession.ts';
import { stored } from '../browser/storage.ts';

/** What the user has typed for an occurrence of a date. */
export type TypedChoice = {
  userId: string;
  eventId: string;
  dateKey: string;
  text: string;
  /** The saved message that it corrects, if any. */
  greetingId: string;
  typedAt: string;
  /** When the stored text had been chosen that the page showed before; empty if there was none. */
  shownAt: string;
  /** When the latest message that the page knew of was sent for the date. */
  sentAt: string;
};

function readChoice(found: unknown): TypedChoice {
  const { userId, eventId, dateKey, text, greetingId, typedAt, shownAt, sentAt } = recordOf(found);
  return {
    userId: textOf(userId),
    eventId: textOf(eventId),
    dateKey: textOf(dateKey),
    text: textOf(text),
    greetingId: textOf(greetingId),
    typedAt: textOf(typedAt),
    shownAt: textOf(shownAt),
    sentAt: textOf(sentAt),
  };
}

const readChoices = (found: unknown) => (Array.isArray(found) ? found.map(readChoice) : []);

const name = 'tivalune_unsaved_messages';

/** Survives a reload, also when a phone without a network drops the tab. */
const inTab = stored(name, 'session', { read: readChoices });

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
  read: async () => readChoices(await resultOf((await openStore()).get(name))),
  write: async (choices: TypedChoice[]) => void (await openStore()).put(choices, name),
};

/** Reads what was typed before and isn't saved yet. */
export async function readUnsavedMessages(): Promise<TypedChoice[]> {
  return isDesktopApp() ? onMac.read().catch(() => []) : (inTab.get() ?? []);
}

export function keepUnsavedMessages(choices: TypedChoice[]) {
  if (isDesktopApp()) onMac.write(choices).catch(() => {});
  else if (choices.length > 0) inTab.set(choices);
  else inTab.remove();
}
