type Area = 'local' | 'session';

/** A text kept in the browser. Storage that is blocked or full counts as empty. */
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
    /** Says whether the text was kept. */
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
        // It could not be read either, so it is as good as gone.
      }
    },
  };
}

type Reading<T> = {
  /** Makes the value of what was found, which anybody may have written; undefined refuses it. */
  read: (found: unknown) => T | undefined;
  /** For records with their time in `at`: the milliseconds after which they no longer count. */
  maxAge?: number;
};

/** A value kept in the browser as JSON. */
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
    /** Changes what is there now, so that another tab's change isn't lost. */
    update: (change: (current: T | undefined) => T) => set(change(get())),
    remove: text.remove,
  };
}

const minute = 60_000;

/**
 * A record that accompanies a visitor through sign-up: an hour in its own tab and, once handed over
 * because a mail's link will open another tab, 15 minutes in the whole browser.
 */
export function handover<T extends { at: number }>(
  key: string,
  read: (found: unknown) => T | undefined,
  { tab, browser } = { tab: 60 * minute, browser: 15 * minute },
) {
  const inTab = stored(key, 'session', { read, maxAge: tab });
  const inBrowser = stored(key, 'local', { read, maxAge: browser });
  return {
    get: () => inTab.get() ?? inBrowser.get(),
    set: inTab.set,
    /** Copies the tab's record, or the one given, for the other tabs; answers what it copied. */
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

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
