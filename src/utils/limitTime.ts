/**
 * Waits for work no longer than the time given, then goes on with what `onLate` answers or throws.
 * The work itself goes on, and may still take effect.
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
