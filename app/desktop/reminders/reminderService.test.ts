/*
 * Runs the real `ReminderService` against an in-memory fake of the notification system and a state
 * file in a temporary folder. `turnedOn` builds both and approves a schedule, so a test begins
 * with four queued notifications. It then changes the snapshot, the fake's `os` fields or the
 * file, and checks the status, the queue or the error. Another `start` on the same path acts as a
 * restart: the queue and the file survive, the service's memory doesn't.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { MAC_REMINDER_HOUR } from '#rules/mac/records.ts';
import { tempFolder } from '../../../tests/helpers/tempFolder.ts';
import type { NativeNotifications } from './nativeNotifications.ts';
import { sha256 } from './reminderActivation.ts';
import type { MacReminderEntry } from './reminderPlan.ts';
import { ReminderService } from './reminderService.ts';

const read = {
  accountId: 'ann',
  generation: 1,
  status: 'ready',
  fromCache: false,
  hasPendingWrites: false,
  serverConfirmed: true,
};
/**
 * Offset 0 reminds on the day itself. Two dates with two planned occurrences each give the four
 * notifications that the tests count.
 */
const weekly = { userId: 'ann', recurrence: 'weekly', reminderDays: [0] };
// Far enough ahead that both occurrences are planned at any time of day.
const date = `${new Date().getFullYear() + 1}-12-01`;
const [bo, cy] = ['bo', 'cy'].map((id) => ({ ...weekly, date, id, contactName: id }));

/** A service for Ann, whose reminders for Bo and Cy are on. */
async function turnedOn() {
  const folder = tempFolder();
  const path = join(folder, 'state.json');
  // The fake's state, open to the tests: `scheduled` logs titles and doesn't shrink on
  // cancellation, and `stuck` makes cancellations succeed without removing anything.
  const os = {
    pending: new Map<string, MacReminderEntry>(),
    scheduled: [] as string[],
    clicks: [] as unknown[],
    stuck: false,
  };
  // One reply shape serves every operation. Status 2 lets `sync` go on to schedule, and
  // `delivered` gets an empty list.
  const native: NativeNotifications = async (operation, json) => {
    const params = JSON.parse(json);
    if (operation === 'schedule') {
      os.pending.set(params.id, params);
      os.scheduled.push(params.title);
    }
    if (!os.stuck) for (const id of params.ids ?? []) os.pending.delete(id);
    const items =
      operation === 'responses'
        ? os.clicks.splice(0)
        : operation === 'pending'
          ? [...os.pending.values()]
          : [];
    return JSON.stringify({ items, queued: true, authorizationStatus: 2 });
  };
  async function start() {
    const service = new ReminderService(native, path);
    await service.load();
    const session = { accountId: 'ann', sessionToken: (await service.startSession('ann')).token };
    const provenance = { profile: read, events: read };
    const snapshot = {
      ...session,
      timeZone: 'UTC',
      hour: MAC_REMINDER_HOUR,
      events: [bo, cy],
      desktopNotifications: true,
      provenance,
    };
    return { service, session, snapshot };
  }
  const started = await start();
  const { service, snapshot } = started;
  // Review, activation and sync must get the same `change`, because the approval holds for the
  // digest of what was reviewed.
  async function approve(change = {}) {
    const { reviewToken } = await service.reviewActivation({ ...snapshot, ...change });
    await service.activate({ ...snapshot, ...change, reviewToken });
    return service.sync({ ...snapshot, ...change });
  }
  await approve();
  return { ...started, os, path, start, approve, entries: [...os.pending.values()] };
}

test('a new name is queued again, the rest is left alone, and a removed date is cancelled', async () => {
  const { service, snapshot, os, start, approve } = await turnedOn();
  os.scheduled = [];
  // Neither the new name nor the new order of the events needs another review. Only Cy's two
  // entries differ from the stored ones, hence two titles.
  await service.sync({ ...snapshot, events: [{ ...cy, contactName: 'Cyrus' }, bo] });
  expect(os.scheduled).toEqual(['Cyrus · Occasion', 'Cyrus · Occasion']);

  expect(await approve({ events: [bo] })).toMatchObject({
    queuedEventIds: ['bo'],
    activationHold: null,
  });
  // After the restart, Bo's two entries match both the file and the queue, so the sync schedules
  // nothing: two are pending, and the log still holds just the two titles from before.
  const restarted = await start();
  await restarted.service.sync({ ...restarted.snapshot, events: [bo] });
  expect([os.pending.size, os.scheduled.length]).toEqual([2, 2]);
});

// Each case changes one part of the approved snapshot. The first two are valid schedules with
// another digest; the others are refused before digests are compared.
test.each([
  [{ events: [bo] }, 'Review this complete schedule'],
  [{ timeZone: 'Asia/Tokyo' }, 'Review this complete schedule'],
  [
    { provenance: { profile: read, events: { ...read, fromCache: true } } },
    'Waiting for a complete',
  ],
  [
    { provenance: { profile: { ...read, accountId: 'eve' }, events: read } },
    'Waiting for a complete',
  ],
  [{ desktopNotifications: false }, 'Choose and save desktop notifications'],
  [{ events: [bo, bo] }, 'The complete list'],
  [{ events: [{ ...bo, userId: 'eve' }] }, 'The complete list'],
  [{ hour: MAC_REMINDER_HOUR + 1 }, 'valid reminder time zone'],
  [{ events: [{ ...bo, date: 'February 30, 2026' }] }, 'Correct every date'],
  [{ events: [{ ...bo, recurrence: 'custom:007' }] }, 'how often every date repeats'],
  [{ events: [{ ...bo, reminderDays: [1.5] }] }, 'reminder days for every date'],
])('snapshot %# is held, and changes no notification', async (change, reason) => {
  const { service, snapshot } = await turnedOn();
  expect(await service.sync({ ...snapshot, ...change })).toMatchObject({
    activationHold: expect.stringContaining(reason),
    queuedCount: 4,
  });
});

test('only the latest review can be approved, and only as it was reviewed', async () => {
  const { service, snapshot } = await turnedOn();
  const first = await service.reviewActivation(snapshot);
  const second = await service.reviewActivation(snapshot);
  // `first` has a token that the second review replaced; the other has the current token but a
  // different schedule. A refused attempt doesn't use up the review, so the second case really
  // tests the digest.
  for (const change of [first, { ...second, events: [bo] }]) {
    await expect(service.activate({ ...snapshot, ...change })).rejects.toThrow(
      'This schedule changed.',
    );
  }
});

test("another account's session expires queued work and removes the notifications", async () => {
  const { service, snapshot, os, path } = await turnedOn();
  // Not awaited: `startSession` swaps the session in the same turn, while this sync is still
  // unfinished.
  const queued = service.sync(snapshot);
  const next = service.startSession('eve');
  await expect(queued).rejects.toThrow('Reminder session expired');
  await next;
  await expect(service.clear('ann')).rejects.toThrow('Reminder account mismatch');
  expect(os.pending.size).toBe(0);
  expect(readFileSync(path, 'utf8')).not.toContain('ann');
});

test('turning off needs a real choice, and is confirmed only by an empty queue', async () => {
  const { service, session, os } = await turnedOn();
  await expect(service.pause(session)).rejects.toThrow('Mac-off needs an explicit choice');
  const off = { ...session, explicit: true };
  // The off state is stored before anything is cancelled, so it stays in force when the queue
  // doesn't empty, and the same call can be repeated.
  os.stuck = true;
  await expect(service.pause(off)).rejects.toThrow('may still appear');
  expect(await service.status()).toMatchObject({
    activation: { enabled: false },
    cancellationConfirmed: false,
  });
  os.stuck = false;
  expect(await service.pause(off)).toMatchObject({ queuedCount: 0, cancellationConfirmed: true });
});

const intact = {
  recoveryNeeded: false,
  activationRecoveryNeeded: false,
  activation: { enabled: true },
  queuedCount: 4,
};
const lost = { recoveryNeeded: true, activation: null, queuedCount: 0 };
const unapproved = { activationRecoveryNeeded: true, activation: null };

// `replace` changes only the first match. For the account and the installation that is the
// top-level field: the entries then belong to someone else, which spoils the whole file, while an
// invalid `macId` is replaced by a new one that the approval doesn't match.
test.each<[string, string | RegExp, string, object]>([
  ['nothing', '', '', {}],
  ['its JSON', /.$/, '', lost],
  ['its account', '"ann"', '"eve"', lost],
  ['its click', '"pendingOpen":null', '"pendingOpen":{"id":1}', { recoveryNeeded: true }],
  ['the approved schedule', '"reminderDays":[0]', '"reminderDays":[1]', unapproved],
  ['the installation', '"macId":"', '"macId":"x', unapproved],
])('a state file damaged in %s', async (_name, part, damaged, status) => {
  const { path, start } = await turnedOn();
  writeFileSync(path, readFileSync(path, 'utf8').replace(part, damaged));
  expect(await (await start()).service.status()).toMatchObject({ ...intact, ...status });
});

test('an update that changes schedules and notifications only asks for another review', async () => {
  const { path, start } = await turnedOn();
  const state = JSON.parse(readFileSync(path, 'utf8'));
  const { configuration } = state.activation;
  configuration.hour--;
  // The new digest keeps the stored approval consistent in itself, so it loads as valid and merely
  // differs from the schedule in the snapshot. Entries without a title load too, because the
  // file's schema doesn't require one.
  state.activation.digest = sha256(configuration);
  for (const entry of state.entries) delete entry.title;
  writeFileSync(path, JSON.stringify(state));

  const { service, snapshot } = await start();
  const activationHold = expect.stringContaining('Review this complete schedule');
  expect(await service.sync(snapshot)).toMatchObject({ ...intact, activationHold });
});

test('a click that is reported at launch and again by the module opens once', async () => {
  const { service, session, os, entries } = await turnedOn();
  const { clicks } = service;
  const actionIdentifier = 'com.apple.UNNotificationDefaultActionIdentifier';
  clicks.captureLaunchResponse({
    identifier: entries[0]?.id,
    actionIdentifier,
    userInfo: entries[0],
  });
  const { returnToken } = (await clicks.collectResponses()) ?? {};
  os.clicks.push(entries[0]);
  expect(await clicks.collectResponses()).toBeNull();

  const acknowledge = async (token: unknown) =>
    (await clicks.acknowledgeResponse({ ...session, returnToken: token })).acknowledged;
  // An unknown token leaves the click in place, so it can still be taken, with the same
  // `returnToken`. The right one works once.
  expect(await acknowledge(crypto.randomUUID())).toBe(false);
  expect(await clicks.takeResponse(session)).toMatchObject({ returnToken });
  expect([await acknowledge(returnToken), await acknowledge(returnToken)]).toEqual([true, false]);
  expect(await clicks.takeResponse(session)).toBeNull();
});

test("the account's latest click counts, and is held back while reminders are off", async () => {
  const { service, session, os, entries, approve } = await turnedOn();
  await service.pause({ ...session, explicit: true });
  // Ann's four clicks come first, then one for another account and one that isn't a record, so the
  // latest that counts is `entries[3]`.
  os.clicks.push(...entries, { id: entries[0]?.id, accountId: 'eve', eventId: 'x' }, 'junk');
  expect(await service.clicks.collectResponses()).toBeNull();
  expect(await approve()).toMatchObject({ retainedReturn: true });
  // Turning reminders on again doesn't release the held click; the request needs `revisit` for
  // that.
  expect(await service.clicks.takeResponse(session)).toBeNull();
  expect(await service.clicks.takeResponse({ ...session, revisit: true })).toMatchObject({
    id: entries[3]?.id,
  });
});
