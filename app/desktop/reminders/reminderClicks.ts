import { randomUUID } from 'node:crypto';
import type { MacReminderReturn } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { callNative, type NativeNotifications } from './nativeNotifications.ts';
import { MAX_ENTRIES } from './reminderPlan.ts';
import {
  parseReturnToken,
  readReminderReturn,
  reminderReturnFromLaunchInfo,
  withoutToken,
} from './reminderReturn.ts';
import type { ReminderStore } from './reminderState.ts';

/** Equal for two reports of the same notification. */
const keyOf = (click: MacReminderReturn | null) => click && JSON.stringify(withoutToken(click));

/**
 * Hands a clicked notification to the web app exactly once: the latest click is stored with a
 * token, the web app takes it, and it is removed when the web app acknowledges that token.
 */
export class ReminderClicks {
  readonly #native?: NativeNotifications;
  readonly #store: ReminderStore;
  #buffer: { click: MacReminderReturn; launch: boolean }[] = [];
  /** Set while the stored click is the one that launched the app. */
  #pendingLaunchKey: string | null = null;

  constructor(native: NativeNotifications | undefined, store: ReminderStore) {
    this.#native = native;
    this.#store = store;
  }

  captureLaunchResponse(launchInfo: unknown) {
    const click = reminderReturnFromLaunchInfo(launchInfo);
    if (click) this.#buffer.push({ click, launch: true });
  }

  forget() {
    this.#buffer = [];
    this.#pendingLaunchKey = null;
  }

  /** Stores the latest click, and returns it if the web app should open it now. */
  collectResponses(): Promise<MacReminderReturn | null> {
    const store = this.#store;
    return store.serialize(async () => {
      const items = this.#native ? (await callNative(this.#native, 'responses')).items : [];
      const reported = items.slice(-MAX_ENTRIES).flatMap((item) => readReminderReturn(item) ?? []);
      const account = store.session?.accountId ?? store.state.accountId;
      // Clicks stay buffered until one is written, so the next collection retries a failed write.
      this.#buffer = [...this.#buffer, ...reported.map((click) => ({ click, launch: false }))]
        .slice(-MAX_ENTRIES - 1)
        .filter(({ click }) => !account || click.accountId === account);
      const latest = this.#buffer.at(-1)?.click;
      if (!latest) return null;

      // The launch information and the module may both report the click that launched the app.
      const key = keyOf(latest);
      const isRepeat = key === this.#pendingLaunchKey && key === keyOf(store.state.pendingOpen);
      if (!isRepeat) {
        const pendingOpen = { ...latest, returnToken: randomUUID() };
        await store.commit({ pendingOpen, returnSuppressed: store.isOff });
        const fromLaunch = this.#buffer.some(({ click, launch }) => launch && keyOf(click) === key);
        this.#pendingLaunchKey = fromLaunch ? key : null;
      }
      this.#buffer = [];
      return isRepeat || store.isOff ? null : store.state.pendingOpen;
    });
  }

  /** `revisit` asks for a click that was held back while reminders were off. */
  takeResponse(request: unknown): Promise<MacReminderReturn | null> {
    const store = this.#store;
    return store.serialize(async () => {
      const accountId = store.assertSession(request);
      const { pendingOpen, returnSuppressed } = store.state;
      if (store.isOff || (returnSuppressed && recordOf(request).revisit !== true)) return null;
      if (pendingOpen?.accountId !== accountId) return null;
      if (!pendingOpen.returnToken || returnSuppressed) {
        const withToken = { returnToken: randomUUID(), ...pendingOpen };
        await store.commit({ pendingOpen: withToken, returnSuppressed: false });
        store.assertSession(request);
      }
      return store.state.pendingOpen;
    });
  }

  acknowledgeResponse(request: unknown): Promise<{ acknowledged: boolean }> {
    const store = this.#store;
    return store.serialize(async () => {
      const accountId = store.assertSession(request);
      const { pendingOpen, returnSuppressed } = store.state;
      if (store.isOff || returnSuppressed) return { acknowledged: false };
      const token = parseReturnToken(recordOf(request).returnToken);
      const acknowledged =
        pendingOpen?.accountId === accountId && pendingOpen.returnToken === token;
      if (acknowledged) {
        await store.commit({ pendingOpen: null });
        this.#pendingLaunchKey = null;
      }
      return { acknowledged };
    });
  }
}
