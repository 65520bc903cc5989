/** The state of a value that is still loading. */
export type SettledValue<T> = {
  /** The fallback until it arrives, and when it never does. */
  value: T;
  settled: boolean;
  /** Resolves to the value or the fallback; never rejects. */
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
