import { nextEventOccurrence } from '#rules/occasionDates.ts';

/** How long the next occurrences of 100,000 saved dates take to calculate, as in a list or a reminder run. */
const recurrences = ['yearly', 'yearly', 'yearly', 'yearly', 'monthly', 'quarterly', 'weekly'];
const saved = Array.from({ length: 100_000 }, (_, i) => ({
  rawDate: new Date(Date.UTC(1950 + (i % 75), i % 12, 1 + (i % 31), 12)).toISOString(),
  eventType: i % 3 ? 'Birthday' : 'Work anniversary',
  recurrence: recurrences[i % recurrences.length],
}));

for (const timeZone of [undefined, 'America/Los_Angeles']) {
  const runs = Array.from({ length: 7 }, () => {
    const started = performance.now();
    for (const event of saved) nextEventOccurrence(event, { timeZone });
    return performance.now() - started;
  });
  const median = runs.sort((a, b) => a - b)[3] ?? 0;
  console.log(`${timeZone ?? "the device's zone"}: ${median.toFixed(0)} ms`);
}
