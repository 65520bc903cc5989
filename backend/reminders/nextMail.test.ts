/*
 * Checks which mail `nextMail` plans for a table of dates, all seen at one fixed moment in New
 * York. Each case gives a date and its wishes, and the planned mail is turned into a short text
 * such as "2026-03-05 on 2026-03-04 at 8:00" to compare with the expected one. The moment lies six
 * days before New York's clocks go forward, so the cases fall on both sides of that change.
 */
import { expect, test } from 'vitest';
import { keyOfParts } from '#rules/civilDate.ts';
import { clockInZone } from '#rules/timeZones.ts';
import { MAIL_HOUR, nextMail } from './nextMail.ts';

const timeZone = 'America/New_York';

/** Like "2026-03-04 at 8:00". */
function localTime(moment = 0) {
  const { year, month, day, hour, minute } = clockInZone(moment, timeZone);
  return `${keyOfParts({ year, month, day })} at ${hour}:${String(minute).padStart(2, '0')}`;
}

type Case = {
  /** A birthday, seen on March 2, 2026 at 10:00, unless told otherwise. */
  date: string;
  days: number[];
  isNew?: boolean;
  /**
   * Giving one also turns the event from a Birthday into a Meeting.
   */
  recurrence?: string;
  /**
   * Keyed by occurrence: `{ '2026-03-04': 2 }` says that the last mail about March 4 went out two
   * days before it.
   */
  sent?: Record<string, number>;
  mail: string | undefined;
};

// Mails are written as the day that they are about, and the day on which they go out.
test.each<[string, Case]>([
  [
    'goes out in the morning of the day before',
    { date: '1960-03-05', days: [1], mail: '2026-03-05 on 2026-03-04' },
  ],
  [
    'goes out in the morning by the clocks of that day',
    { date: '1960-03-10', days: [1], mail: '2026-03-10 on 2026-03-09' },
  ],
  [
    'goes out at once for a new date two days away, also without a day to match',
    { date: '1960-03-04', days: [7], isNew: true, mail: '2026-03-04 now' },
  ],
  [
    'goes out at once for a new date whose day it is',
    { date: '1960-03-09', days: [7], isNew: true, mail: '2026-03-09 now' },
  ],
  [
    'goes out at once for a new date whose days have all gone by',
    { date: '1960-03-07', days: [7, 14], isNew: true, mail: '2026-03-07 now' },
  ],
  [
    'waits for the next wanted day once one has gone out',
    {
      date: '1960-03-04',
      days: [1, 7],
      isNew: true,
      sent: { '2026-03-04': 2 },
      mail: '2026-03-04 on 2026-03-03',
    },
  ],
  [
    'is about next year when this year has had its last one',
    {
      date: '1960-03-03',
      days: [1],
      sent: { '2026-03-03': 1 },
      mail: '2027-03-03 on 2027-03-02',
    },
  ],
  [
    'does not come late for an old date whose day has changed to one that is past',
    { date: '1960-03-09', days: [14], mail: '2027-03-09 on 2027-02-23' },
  ],
  [
    'comes a week before a weekly date',
    {
      date: '2026-03-04',
      days: [7],
      recurrence: 'weekly',
      mail: '2026-03-11 on 2026-03-04',
    },
  ],
  ['is not wanted', { date: '1960-03-03', days: [], isNew: true, mail: undefined }],
  [
    'is too late for a day that is gone',
    { date: '2026-03-01', days: [1], recurrence: 'one-time', isNew: true, mail: undefined },
  ],
])('a mail %s', (_, { date, days, isNew = false, recurrence, sent = {}, mail }) => {
  const now = Date.parse('2026-03-02T10:00-05:00');
  const event = { rawDate: date, eventType: recurrence ? 'Meeting' : 'Birthday', recurrence };
  const lastMail = (occurrence: string) => sent[occurrence];
  const next = nextMail(event, { now, timeZone, days, isNew, lastMail });
  // `localTime` runs even when no mail is planned, which is why its moment has a default; that
  // text is then dropped, since `next` is undefined. An immediate mail must be due exactly at
  // `now`, or the text ends in "false" and matches no case.
  const due = next?.isFirst ? next.due === now && 'now' : `on ${localTime(next?.due)}`;
  // Adds the hour to scheduled mails only: "now" has no "on " to match and stays as it is.
  const expected = mail?.replace(/on .*/, `$& at ${MAIL_HOUR}:00`);
  expect(next && `${next.occurrence} ${due}`).toBe(expected);
});

test('mails go out when the texts about them say', () => {
  expect(MAIL_HOUR, 'Screens and pages say "in the morning".').toBeLessThan(12);
});
