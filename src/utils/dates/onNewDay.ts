import { todayKey } from '#rules/civilDate.ts';

/** Calls `run` when a new day begins, for pages that stay open. Returns the function that stops it. */
export function onNewDay(run: () => void): () => void {
  let day = todayKey();
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    const untilMidnight = new Date().setHours(24, 0, 0, 0) - Date.now();
    // Timers stop while the device sleeps, and the page is looked at as soon as it wakes up.
    timer = setTimeout(check, Math.min(untilMidnight, 1000));
  }
  function check() {
    const isNew = day !== todayKey();
    day = todayKey();
    if (isNew) run();
    wait();
  }
  wait();
  return () => clearTimeout(timer);
}
