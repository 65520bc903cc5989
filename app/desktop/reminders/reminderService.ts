/*
 * Drives the Mac's notification queue from snapshots that the web app sends. A caller loads the
 * state, starts a session and passes its token with later requests; it then reviews a snapshot,
 * activates it with the returned review token and calls `sync`, then and after later changes.
 * `sync` compares digests and leaves the real work to `#apply`, which cancels what is no longer
 * planned, stores the plan and schedules what is new or different. The store holds the state, the
 * session and the queue, and is shared with the click handling.
 */
import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';
import type { MacSchedule } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { assertEntity, messageOf } from '../validate.ts';
import { callNative, type NativeNotifications, PERMISSIONS } from './nativeNotifications.ts';
import { activationSnapshot, authoritativeRead, scheduleDigest } from './reminderActivation.ts';
import { ReminderClicks } from './reminderClicks.ts';
import { buildReminderPlan, type MacReminderEntry } from './reminderPlan.ts';
import { deliveryReceipts } from './reminderReturn.ts';
import { ReminderStore } from './reminderState.ts';
import { readStatus } from './reminderStatus.ts';

const maxReceipts = 256;
const turnedOff = 'Mac reminders are off on this Mac.';

/**
 * A label of the wrong type counts as absent, so it can't stop a sync.
 */
const text = z.string().optional().catch(undefined);
/**
 * The wording is read apart from the schedule: a renamed contact changes titles without another
 * review.
 */
const snapshotWording = z.object({
  events: z.array(
    z.object({
      id: z.string(),
      eventType: text,
      contactName: text,
      occasionLabel: text,
      personName: text,
      messageReady: z.boolean().catch(false),
    }),
  ),
});

/**
 * Keeps the Mac's queued notifications in line with the schedule that the user approved.
 *
 * - Operations run one after another, each within the session that the web app started.
 * - The notifications change only for the exact schedule that was reviewed and approved.
 * - The state is written before the notifications change, so an interrupted run can be repeated.
 */
export class ReminderService {
  readonly clicks: ReminderClicks;
  readonly #native?: NativeNotifications;
  readonly #store: ReminderStore;
  /**
   * Kept in memory only and replaced by each review, so a restart or a newer review makes an older
   * token useless.
   */
  #review?: { reviewToken: string; sessionToken: unknown; digest: string };
  #holdReason?: string;

  constructor(native: NativeNotifications | undefined, storagePath: string) {
    this.#native = native;
    this.#store = new ReminderStore(storagePath);
    this.clicks = new ReminderClicks(native, this.#store);
  }

  get available() {
    return this.#native !== undefined;
  }

  /**
   * Has to run before a session starts: until then the state is empty, and the next commit would
   * write that over the file.
   */
  load() {
    return this.#store.serialize(() => this.#store.load());
  }

  /**
   * Not queued, because operations call it while they hold the queue and would wait for
   * themselves.
   */
  status() {
    return readStatus(this.#native, this.#store.state, this.#holdReason);
  }

  requestPermission() {
    return callNative(this.#native, 'request');
  }

  /** Replaces the session at once, so that older requests still in the queue fail. */
  async startSession(account: unknown) {
    const store = this.#store;
    const session = { accountId: assertEntity(account), sessionToken: randomUUID() };
    store.session = session;
    return store.serialize(async () => {
      // Compares the object, not the account, so of two quick starts for one account the first one
      // fails.
      if (store.session !== session) throw new Error('Reminder session superseded');
      if (this.#belongsToAnother(session.accountId)) await this.#reset(session.accountId);
      return { token: session.sessionToken };
    });
  }

  reviewActivation(snapshot: unknown) {
    return this.#inSession(snapshot, () => {
      const configuration = activationSnapshot(snapshot);
      const reviewToken = randomUUID();
      const { sessionToken } = recordOf(snapshot);
      // `activate` compares this object as a whole, so both places need the same three fields.
      this.#review = { reviewToken, sessionToken, digest: scheduleDigest(configuration) };
      return { reviewToken, configuration };
    });
  }

  /** Stores the approval. The notifications change with the next `sync`. */
  activate(snapshot: unknown) {
    return this.#inSession(snapshot, async (accountId) => {
      const configuration = activationSnapshot(snapshot);
      const digest = scheduleDigest(configuration);
      const { reviewToken, sessionToken } = recordOf(snapshot);
      if (!isDeepStrictEqual(this.#review, { reviewToken, sessionToken, digest })) {
        throw new Error('This schedule changed. Review it again.');
      }
      const { macId } = this.#store.state;
      const approval = { configuration, digest, approvedAt: Date.now() };
      await this.#store.commit({
        accountId,
        activation: { version: 1, accountId, macId, ...approval, enabled: true },
        activationRecoveryNeeded: false,
        cancellationConfirmed: false,
      });
      this.#review = undefined;
      this.#holdReason = undefined;
      this.#store.assertSession(snapshot);
      return this.status();
    });
  }

  /** Turns reminders off. Notifications that were already shown stay visible. */
  pause(request: unknown) {
    return this.#inSession(request, async (accountId) => {
      const { explicit, desktopNotifications, provenance } = recordOf(request);
      // A preference counts only when it is exactly false and comes from an authoritative read; a
      // missing value must not turn reminders off.
      const isSavedOff =
        desktopNotifications === false &&
        authoritativeRead(recordOf(provenance).profile, accountId);
      if (explicit !== true && !isSavedOff) {
        throw new Error('Mac-off needs an explicit choice or confirmed saved preference.');
      }
      const { activation, entries, macId } = this.#store.state;
      const ours = (await this.#pending()).filter(
        (item) => item.accountId === accountId || entries.some(({ id }) => id === item.id),
      );
      // Without an earlier approval, configuration and digest are stored as null. Either way
      // `sync` stays on hold until `activate` stores an enabled approval.
      const { configuration = null, digest = null, approvedAt } = activation ?? {};
      const approval = { configuration, digest, approvedAt };
      await this.#store.commit({
        accountId,
        activation: {
          version: 1,
          accountId,
          macId,
          ...approval,
          enabled: false,
          disabledAt: Date.now(),
        },
        returnSuppressed: true,
        cancellationConfirmed: false,
      });
      this.#review = undefined;
      this.#holdReason = `${turnedOff} Cancellation is not yet confirmed.`;
      this.#store.assertSession(request);
      await this.#cancel('cancelPending', ours);
      // Looks at the whole queue, not just `ours`: anything left means that a reminder could still
      // appear.
      if ((await this.#pending()).length > 0) {
        throw new Error('Some queued Mac reminders may still appear. Retry turning them off.');
      }
      await this.#store.commit({ cancellationConfirmed: true });
      return this.#hold(turnedOff);
    });
  }

  /** A snapshot that is invalid or not approved changes nothing; the status says why. */
  async sync(snapshot: unknown) {
    const store = this.#store;
    // Refuses an outdated request at once; `#inSession` checks again when its turn comes, as the
    // session may have changed while it waited.
    store.assertSession(snapshot);
    return this.#inSession(snapshot, async (accountId) => {
      // Runs before validation, so notifications that were already shown are recorded even when
      // the snapshot is refused.
      if (store.isOff && store.state.accountId === accountId) await this.#keepReceipts(snapshot);
      let schedule: MacSchedule;
      try {
        schedule = activationSnapshot(snapshot);
      } catch (error) {
        return this.#hold(messageOf(error));
      }
      if (store.isOff) return this.#hold(turnedOff);
      // The digest covers the account, and `load` dropped another installation's approval.
      if (store.state.activation?.digest !== scheduleDigest(schedule)) {
        return this.#hold('Review this complete schedule before Mac reminders can change.');
      }
      this.#holdReason = undefined;
      await this.#apply(schedule, snapshot);
      return this.status();
    });
  }

  /** Sign-out: ends the session at once, then removes every notification and all of the state. */
  async clear(account: unknown) {
    const store = this.#store;
    const accountId = assertEntity(account);
    const mismatch = new Error('Reminder account mismatch');
    if (store.session && store.session.accountId !== accountId) throw mismatch;
    store.session = undefined;
    return store.serialize(async () => {
      // Without a session the check above passes, so the stored account decides here.
      if (this.#belongsToAnother(accountId)) throw mismatch;
      await this.#reset(null);
      if ((await this.#pending()).length > 0) {
        throw new Error('Mac reminder cancellation is not confirmed');
      }
      return this.status();
    });
  }

  async #apply(schedule: MacSchedule, snapshot: unknown) {
    const store = this.#store;
    const dates = new Map(snapshotWording.parse(snapshot).events.map((event) => [event.id, event]));
    const plan = buildReminderPlan(schedule, (id) => dates.get(id) ?? {});
    const pending = await this.#pending();
    const delivered = await this.#delivered();
    // Read before the plan is stored, or every entry would look unchanged.
    const { entries: previous, receipts: stored = [] } = store.state;

    const current = delivered.filter(
      ({ accountId, eventId }) => accountId === plan.accountId && dates.has(eventId),
    );
    // An ID that is still planned stays, even with new wording; scheduling it again below brings
    // in the change. Shown notifications go if their date has left the snapshot or they belong to
    // another account.
    await this.#cancel('cancel', [
      ...pending.filter(({ id }) => !plan.entries.some((entry) => entry.id === id)),
      ...delivered.filter((item) => !current.includes(item)),
    ]);
    // Stored receipts go first so that a fresh one replaces them. The limit drops from the front:
    // of 300, the first 44 go.
    const receipts = deliveryReceipts([...stored, ...current], plan.accountId).slice(-maxReceipts);
    await store.commit({ ...plan, receipts, errors: [] });

    const { authorizationStatus } = await callNative(this.#native, 'settings');
    store.assertSession(snapshot);
    // The plan is already stored at this point. Without permission nothing is scheduled, and a
    // sync after permission is granted finds the entries missing from the queue and schedules
    // them.
    const permission = PERMISSIONS[authorizationStatus];
    if (permission !== 'authorized' && permission !== 'provisional') return;
    // Both tests are needed: the queue shows that the entry is still there, and the stored copy
    // shows that its content is unchanged. With two entries each for Bo and Cy, renaming Cy
    // schedules two of the four.
    const isQueued = (entry: MacReminderEntry) =>
      pending.some(({ id }) => id === entry.id) &&
      previous.some((before) => isDeepStrictEqual(before, entry));
    const errors = [];
    for (const entry of plan.entries.filter((each) => !isQueued(each))) {
      store.assertSession(snapshot);
      // A failed call becomes an error of its own entry, so the remaining ones still get their
      // turn.
      const { queued, error = '' } = await callNative(this.#native, 'schedule', entry).catch(
        (failure) => ({ queued: false, error: messageOf(failure) }),
      );
      if (!queued) errors.push({ eventId: entry.eventId, error });
    }
    if (errors.length > 0) await store.commit({ errors });
  }

  async #keepReceipts(request: unknown) {
    const store = this.#store;
    const bound = (await this.#delivered()).filter(({ returnVersion }) => returnVersion === 1);
    const accountId = store.assertSession(request);
    const { receipts: stored = [] } = store.state;
    const receipts = deliveryReceipts([...stored, ...bound], accountId).slice(-maxReceipts);
    if (isDeepStrictEqual(receipts, stored)) return;
    await store.commit({ receipts });
    store.assertSession(request);
  }

  async #reset(accountId: string | null) {
    this.clicks.forget();
    this.#holdReason = undefined;
    const queued = [...(await this.#pending()), ...(await this.#delivered())];
    // Stored IDs are cancelled too, in case the system's lists lack them. This comes before the
    // store's reset, which forgets them.
    await this.#cancel('cancel', [...queued, ...this.#store.state.entries]);
    await this.#store.reset(accountId);
  }

  #inSession<Result>(request: unknown, operation: (accountId: string) => Result | Promise<Result>) {
    return this.#store.serialize(() => operation(this.#store.assertSession(request)));
  }

  #belongsToAnother(accountId: string) {
    // A state without an account belongs to nobody, so any account may take it over.
    return (this.#store.state.accountId ?? accountId) !== accountId;
  }

  #hold(reason: string) {
    this.#holdReason = reason;
    return this.status();
  }

  async #pending() {
    return (await callNative(this.#native, 'pending')).items;
  }

  async #delivered() {
    return (await callNative(this.#native, 'delivered')).items;
  }

  /**
   * `cancelPending` is for switching off, where shown notifications stay; the other callers use
   * `cancel` for queued and shown ones alike. An ID in several lists is sent once, and an empty
   * list makes no call.
   */
  async #cancel(operation: 'cancel' | 'cancelPending', items: { id: string }[]) {
    const ids = [...new Set(items.map(({ id }) => id))];
    if (ids.length > 0) await callNative(this.#native, operation, { ids });
  }
}
