import { HOUR, MINUTE } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';

type Area = 'local' | 'session';

/** A string in web storage. Storage that is blocked or full counts as empty. */
export function storedText(key: string, area: Area) {
  const storage = () => (area === 'local' ? window.localStorage : window.sessionStorage);
  return {
    get(): string | undefined {
      try {
        return storage().getItem(key) ?? undefined;
      } catch {
        return undefined;
      }
    },
    /** Returns whether the text was stored. */
    set(text: string): boolean {
      try {
        storage().setItem(key, text);
        return true;
      } catch {
        return false;
      }
    },
    remove() {
      try {
        storage().removeItem(key);
      } catch {
        // Blocked storage can't be read either, so the value is effectively removed.
      }
    },
  };
}

type Reading<T> = {
  /** Validates the parsed JSON, which is untrusted; returns undefined to reject it. */
  read: (found: unknown) => T | undefined;
  /** For records with a timestamp in `at`: the milliseconds after which they expire. */
  maxAge?: number;
};

/** A JSON value in web storage. */
export function stored<T>(key: string, area: Area, { read, maxAge }: Reading<T>) {
  const text = storedText(key, area);
  const get = (): T | undefined => {
    const found = parsed(text.get());
    return maxAge === undefined || isYounger(found, maxAge) ? read(found) : undefined;
  };
  const set = (value: T) => text.set(JSON.stringify(value));
  return {
    get,
    set,
    /** Reads the current value first, so that another tab's change isn't lost. */
    update: (change: (current: T | undefined) => T) => set(change(get())),
    remove: text.remove,
  };
}

/**
 * A record that survives sign-up: for an hour in session storage and, once handed over because a
 * link in an e-mail will open another tab, for 15 minutes in local storage.
 */
export function handover<T extends { at: number }>(
  key: string,
  read: (found: unknown) => T | undefined,
  { tab, browser } = { tab: HOUR, browser: 15 * MINUTE },
) {
  const inTab = stored(key, 'session', { read, maxAge: tab });
  const inBrowser = stored(key, 'local', { read, maxAge: browser });
  return {
    get: () => inTab.get() ?? inBrowser.get(),
    set: inTab.set,
    /** Copies the tab's record, or the given one, for other tabs; returns what it copied. */
    handOver(record = inTab.get()): T | undefined {
      if (record) inBrowser.set({ ...record, at: Date.now() });
      return record;
    },
    clear() {
      inTab.remove();
      inBrowser.remove();
    },
  };
}

function parsed(text: string | undefined): unknown {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function isYounger(record: unknown, maxAge: number): boolean {
  if (!isRecord(record) || typeof record.at !== 'number') return false;
  const age = Date.now() - record.at;
  return age >= 0 && age < maxAge;
}
