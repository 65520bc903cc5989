import { randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { z } from 'zod';
import type { MacReminderReturn, SessionRequest } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { readJson, writeJsonAtomically } from '../jsonFile.ts';
import { serialQueue } from '../serialQueue.ts';
import { entityId } from '../validate.ts';
import { type MacReminderActivation, validActivation } from './reminderActivation.ts';
import { MAX_ENTRIES } from './reminderPlan.ts';
import { lowerCaseUuid, notificationId, readReminderReturn } from './reminderReturn.ts';

/** The fields that every version has. An entry that differs in others is queued again. */
const storedEntry = z.looseObject({
  id: notificationId,
  accountId: entityId,
  eventId: entityId,
  occurrence: z.string(),
  fireAt: z.number(),
});

/** A damaged field of this kind is dropped; it doesn't spoil the file. */
const lenient = <Output>(schema: z.ZodType<Output>) => schema.optional().catch(undefined);

const fileSchema = z
  .object({
    version: z.literal(1),
    accountId: entityId.nullable(),
    /** Identifies this installation; an approval never carries over to another one. */
    macId: lowerCaseUuid.catch(() => randomUUID()),
    entries: z.array(storedEntry).max(MAX_ENTRIES),
    timeZone: lenient(z.string()),
    hour: lenient(z.number()),
    omittedCount: lenient(z.number()),
    invalidEvents: lenient(z.array(z.string())),
    coverageThrough: lenient(z.number().nullable()),
    generatedAt: lenient(z.number()),
    errors: lenient(z.array(z.object({ eventId: z.string(), error: z.string() }))),
    /** Notifications seen as delivered, oldest first. They are validated where they are used. */
    receipts: lenient(z.array(z.unknown())),
    cancellationConfirmed: lenient(z.boolean()),
    /** Clicks are kept, but not handed to the web app. */
    returnSuppressed: z.boolean().optional().catch(true),
    recoveryNeeded: lenient(z.boolean()),
    activationRecoveryNeeded: lenient(z.boolean()),
  })
  .refine(({ accountId, entries }) => entries.every((entry) => entry.accountId === accountId));

export type MacReminderState = z.output<typeof fileSchema> & {
  activation?: MacReminderActivation;
  /** The clicked notification that the web app hasn't acknowledged yet. */
  pendingOpen: MacReminderReturn | null;
};

const emptyState = (accountId: string | null, macId: string): MacReminderState => ({
  version: 1,
  accountId,
  macId,
  entries: [],
  pendingOpen: null,
});

/** The reminder state with its file, and the session and queue that guard every change of it. */
export class ReminderStore {
  state = emptyState(null, randomUUID());
  session?: SessionRequest;
  readonly serialize = serialQueue();
  readonly #path: string;

  constructor(path: string) {
    this.#path = path;
  }

  get isOff() {
    return this.state.activation?.enabled === false;
  }

  /** Keeps as much of a damaged file as can be trusted, and flags the rest. */
  load() {
    if (!existsSync(this.#path)) return;
    const stored = recordOf(readJson(this.#path));
    const file = fileSchema.safeParse(stored).data;
    if (!file) {
      this.state.recoveryNeeded = true;
      return;
    }
    const { activation, pendingOpen } = stored;
    this.state = { ...file, pendingOpen: readReminderReturn(pendingOpen) };
    if (pendingOpen && !this.state.pendingOpen) this.state.recoveryNeeded = true;
    if (validActivation(activation, file.accountId, file.macId)) this.state.activation = activation;
    else if (activation) this.state.activationRecoveryNeeded = true;
  }

  /** Throws when a newer session or a sign-out has replaced the request's. Returns its account. */
  assertSession(request: unknown): string {
    const { accountId, sessionToken } = recordOf(request);
    const { session } = this;
    if (!session || session.accountId !== accountId || session.sessionToken !== sessionToken) {
      throw new Error('Reminder session expired');
    }
    return session.accountId;
  }

  /** Changes the state only if the write succeeds. */
  async commit(change: Partial<MacReminderState>) {
    const next = { ...this.state, ...change };
    await writeJsonAtomically(this.#path, next);
    this.state = next;
  }

  /** Forgets all but the installation's ID; in memory even if the write fails. */
  reset(accountId: string | null) {
    this.state = emptyState(accountId, this.state.macId);
    return this.commit({});
  }
}
