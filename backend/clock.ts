/** Milliseconds since 1970: the machine's clock, or the one that a test has set. */
export type Clock = () => number;

/** A clock that runs on from where it is set. */
export function settableClock() {
  let ahead = 0;
  const clock: Clock = () => Date.now() + ahead;
  return { clock, set: (time = Date.now()) => (ahead = time - Date.now()) };
}

export type SettableClock = ReturnType<typeof settableClock>;
