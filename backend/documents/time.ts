import type { Clock } from '../clock.ts';

/** Microseconds since 1970; also serves as a document's version. */
export type Micros = number;

/** Formats as 2026-12-26T05:12:09.344001Z. */
export const formatTime = (time: Micros) =>
  new Date(Math.floor(time / 1000))
    .toISOString()
    .replace('Z', `${String(time % 1000).padStart(3, '0')}Z`);

export function parseTime(text: string): Micros {
  const decimals = text.match(/\.(\d+)/)?.[1] ?? '';
  return Date.parse(text.replace(/\.\d+/, '')) * 1000 + Number(decimals.padEnd(6, '0').slice(0, 6));
}

/**
 * A strictly increasing clock. It follows the underlying clock backwards only when that jumps back
 * by more than `reach`.
 */
export function risingClock(clock: Clock, last: Micros, reach = Number.POSITIVE_INFINITY) {
  let latest = last;
  return () => {
    const now = Math.floor(clock() * 1000);
    latest = now <= latest && latest - now < reach ? latest + 1 : now;
    return latest;
  };
}
