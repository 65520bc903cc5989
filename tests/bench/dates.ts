// How long the next occurrences of 100,000 saved dates take to calculate, as in a list or a
// reminder run: npx node tests/bench/dates.ts

import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { median, ms, report, timed } from '../helpers/measure.ts';

const recurrences = ['yearly', 'yearly', 'yearly', 'yearly', 'monthly', 'quarterly', 'weekly'];
const saved = Array.from({ length: 100_000 }, (_, i) => ({
  rawDate: new Date(Date.UTC(1950 + (i % 75), i % 12, 1 + (i % 31), 12)).toISOString(),
  eventType: i % 3 ? 'Birthday' : 'Work anniversary',
  recurrence: recurrences[i % recurrences.length],
}));

for (const timeZone of [undefined, 'America/Los_Angeles']) {
  const times: number[] = [];
  const calculateAll = () => {
    for (const event of saved) nextEventOccurrence(event, { timeZone });
  };
  for (let run = 0; run < 7; run++) times.push(await timed(calculateAll));
  report(timeZone ?? "the device's zone", ms(median(times)));
}
