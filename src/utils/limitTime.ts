/**
 * Waits for a promise up to a timeout, then settles with what `onLate` returns or throws.
 * The work isn't cancelled, and may still take effect.
 */
export function limitTime<Result, Late>(
  work: Promise<Result>,
  milliseconds: number,
  onLate: () => Late,
): Promise<Result | Awaited<Late>> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, milliseconds);
  }).then(onLate);
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}
