/** What is known of a value that is on its way. */
export type SettledValue<T> = {
  /** The fallback until it arrives, and when it never does. */
  value: T;
  settled: boolean;
  /** Gives the value or the fallback; never fails. */
  promise: Promise<T>;
};

export function settledValue<T>(work: Promise<T>, fallback: T): SettledValue<T> {
  const state: SettledValue<T> = {
    value: fallback,
    settled: false,
    promise: work
      .catch(() => fallback)
      .then((value) => {
        Object.assign(state, { value, settled: true });
        return value;
      }),
  };
  return state;
}
