/*
 * Runs the reminder job hour by hour through a simulated year and compares its mails with a list
 * worked out independently. The test owns the clock: each step sets `now`, applies any change
 * planned for that hour, lets the job run, and then works out what was due at the same `now`. Both
 * sides therefore carry equal timestamps. The list relies on `wantedSince` and `served`, which
 * outlast changes of zone, edits and the days when the job is closed.
 */
import { expect, test } from 'vitest';
import { DAY, HOUR } from '#rules/civilDate.ts';
import { openTestServices } from '../../tests/helpers/services.ts';
import { addDate } from '../dates.ts';
import { MAIL_HOUR } from './nextMail.ts';
import { openReminders } from './reminders.ts';

type Saved = { name: string; first: string; recurrence: string; days: number[] };

/**
 * The position gives the name, which is also the event ID and appears in the subject. `slice(6,
 * 9)` below depends on this order too.
 */
const dates = (
  [
    ['2004-02-29', 'yearly', [0, 1, 3, 7, 14]],
    ['1990-03-08', 'yearly', [0, 1]], // The clocks go forward.
    ['1990-11-02', 'yearly', [1]], // The clocks go back.
    ['1990-06-11', 'yearly', [1]], // Due on the morning that the change of zone skips.
    ['1990-08-12', 'yearly', [1, 7]], // Due while the backend is down.
    ['2025-11-30', 'quarterly', [3, 14]],
    ['2025-01-31', 'monthly', [0, 7]],
    ['2026-01-05', 'weekly', [7]],
    ['2026-01-06', 'weekly', [14]],
    ['2026-01-07', 'weekly', [1, 14]],
    ['2026-01-09', 'custom:14', [14]],
    ['2026-01-09', 'custom:3', [0, 7]],
    ['2026-01-01', 'daily', [1, 3]],
    ['2026-08-09', 'one-time', [0, 3, 7]],
  ] as const
).map(([first, recurrence, days], id) => ({ name: `D${id}`, first, recurrence, days: [...days] }));

/** The expected side knows calendar days as UTC midnights, and nothing of the planner. */
function occursOn({ first, recurrence }: Saved, midnight: number) {
  const [start, at] = [new Date(first), new Date(midnight)];
  const elapsed = (midnight - start.getTime()) / DAY;
  if (elapsed < 0 || recurrence === 'one-time') return elapsed === 0;
  const months = { yearly: 12, quarterly: 3, monthly: 1 }[recurrence];
  // For `custom:14`, `slice(7)` leaves 14, so every 14th day counts.
  if (!months) return elapsed % ({ daily: 1, weekly: 7 }[recurrence] ?? +recurrence.slice(7)) === 0;
  // Day 0 of the next month is the last of this one. A monthly date from 31 January thus falls on
  // 28 February in 2026.
  const lastDay = new Date(Date.UTC(at.getUTCFullYear(), at.getUTCMonth() + 1, 0)).getUTCDate();
  const isMonth = (at.getUTCMonth() - start.getUTCMonth()) % months === 0;
  return isMonth && at.getUTCDate() === Math.min(start.getUTCDate(), lastDay);
}

/**
 * The Swedish format is close to ISO, so local time can be read back as if it were UTC. 08:00Z on
 * 1 January in Los Angeles becomes midnight of that day.
 */
const wallClock = (now: number, timeZone: string) =>
  Date.parse(`${new Date(now).toLocaleString('sv', { timeZone })}Z`);

test('every occurrence gets one mail for each reminder day, all year', async () => {
  let now = Date.parse('2026-01-01T00:00-08:00');
  let timeZone = 'America/Los_Angeles';
  const services = openTestServices(() => now);
  const { accounts, documents, mail } = services;
  accounts.logInWithGoogle({ id: '1', email: 'ruth@example.com', name: 'Ruth' }, true);
  const userId = accounts.withEmail('ruth@example.com')?.uid ?? '';

  /** For each date and reminder day, the first day on which the user wanted it. */
  const wantedSince = new Map<string, number>();
  const today = () => Math.floor(wallClock(now, timeZone) / DAY) * DAY;
  function save(date: Saved, changes: Partial<Saved> = {}) {
    const { name, first: rawDate, recurrence, days: reminderDays } = Object.assign(date, changes);
    const batch = documents.batch();
    const fields = { userId, name, eventType: 'Meeting', rawDate, recurrence, reminderDays };
    addDate(batch, fields, { now: new Date(now), eventId: name });
    batch.commit();
    for (const key of reminderDays.map((before) => `${name} ${before}`)) {
      // Saving again keeps the first day for reminder days already known, so only an added one
      // starts today.
      if (!wantedSince.has(key)) wantedSince.set(key, today());
    }
  }
  function moveTo(timezone: string) {
    timeZone = timezone;
    documents.batch().set(`users/${userId}`, { timezone }).commit();
  }

  const expected: string[] = [];
  const served = new Set<string>();
  function expectDueMails() {
    const [wall, midnight] = [wallClock(now, timeZone), today()];
    for (const date of dates) {
      for (let away = 0; away <= 14; away++) {
        const occurrence = midnight + away * DAY;
        if (!occursOn(date, occurrence)) continue;
        // With `before` 7, the mail for 12 August falls due on the 5th, during the outage. It is
        // still owed on the 8th, when `away` is 4, and goes out as "In 4 days".
        const isOwed = (before: number) =>
          occurrence - before * DAY >= (wantedSince.get(`${date.name} ${before}`) ?? 0) &&
          occurrence - before * DAY + MAIL_HOUR * HOUR <= wall &&
          !served.has(`${date.name} ${occurrence} ${before}`);
        if (!date.days.some(isOwed)) continue;
        // A late mail also stands for today's, which would say the same.
        for (let before = away; before <= 14; before++) {
          served.add(`${date.name} ${occurrence} ${before}`);
        }
        const when = ['Today', 'Tomorrow'][away] ?? `In ${away} days`;
        expected.push(`${new Date(now).toISOString()} ${when}: ${date.name}`);
      }
    }
  }

  moveTo(timeZone);
  for (const date of dates) save(date);
  let reminders: ReturnType<typeof openReminders> | undefined;
  // Keys are UTC hours. 12:00Z on 10 June is 05:00 in Los Angeles but midnight of the 11th in
  // Auckland. The September move turns the 30th back into the 29th, and `served` keeps repeated
  // days from expecting second mails.
  const happenings: Record<string, () => void> = {
    '2026-06-10T12': () => moveTo('Pacific/Auckland'),
    '2026-09-30T03': () => moveTo('America/New_York'),
    '2026-10-14T18': () => {
      for (const date of dates.slice(6, 9)) save(date, { days: [...date.days, 3] });
    },
  };
  for (; now < Date.parse('2027-01-10'); now += HOUR) {
    const time = new Date(now).toISOString().slice(0, 13);
    happenings[time]?.();
    if (time >= '2026-08-03' && time < '2026-08-08T05') {
      reminders?.close();
      reminders = undefined;
      continue;
    }
    reminders ??= openReminders(services);
    // `openReminders` starts a run itself; this one queues behind it, so awaiting it covers both.
    await reminders.run();
    expectDueMails();
  }
  reminders?.close();

  // The first day also has the immediate mails of newly saved dates.
  const afterFirstDay = (lines: string[]) => lines.filter((line) => line > '2026-01-02').sort();
  const sent = mail.list().map(({ sentAt, subject }) => `${sentAt} ${subject}`);
  // Two empty lists would also be equal.
  expect(expected.length).toBeGreaterThan(1000);
  expect(afterFirstDay(sent)).toEqual(afterFirstDay(expected));
});
