/** Milliseconds since 1970: the system clock, or one that a test has set. */
export type Clock = () => number;

/** A clock that can be set, and keeps ticking from there. */
export function settableClock(start = Date.now()) {
  let ahead = start - Date.now();
  const clock: Clock = () => Date.now() + ahead;
  return { clock, set: (time = Date.now()) => (ahead = time - Date.now()) };
}

export type SettableClock = ReturnType<typeof settableClock>;
