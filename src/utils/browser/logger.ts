/*
 * Writes messages to the console. Errors are counted per key, and after ten lines within a minute
 * the rest are dropped; info and warnings are not limited.
 */
import { MINUTE } from '#rules/civilDate.ts';

type Data = Record<string, unknown>;

const linesPerWindow = 10;
const windowLength = MINUTE;
const windows = new Map<string, { lines: number; end: number }>();

/** Keeps an error that repeats on every render from flooding the console. */
function isFlooding(key: string): boolean {
  const now = Date.now();
  const current = windows.get(key);
  if (!current || now > current.end) {
    windows.set(key, { lines: 1, end: now + windowLength });
    return false;
  }
  current.lines += 1;
  return current.lines > linesPerWindow;
}

export const logger = {
  info: (message: string, data: unknown = {}) => console.info(message, data),
  warn: (message: string, data: unknown = {}) => console.warn(message, data),
  error(message: string, error?: unknown, data: Data = {}) {
    // The error's own message comes first, so one failure logged under different messages shares
    // one count.
    const key = (error instanceof Error && error.message) || message;
    if (!isFlooding(key)) console.error(message, error, data);
  },
};
