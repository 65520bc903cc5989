/*
 * Counts the attempts at a named form in local storage and blocks the form once the maximum is
 * reached within the time window. The methods all go through `current`, which reads the record
 * afresh and replaces an expired one with an empty window. Asking doesn't count as an attempt: the
 * caller has to call `incrementAttempt` for each one.
 */
import { MINUTE } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';
import { logger } from '../../browser/logger.ts';
import { stored, storedText } from '../../browser/storage.ts';

type AttemptWindow = { attempts: number; timestamp: number };

/** Rate-limits a public form in this browser. */
export function createAttemptLimiter(name: string, maxAttempts = 5, windowMinutes = 60) {
  const length = windowMinutes * MINUTE;
  const key = `ratelimit_${name}`;
  const record = stored<AttemptWindow>(key, 'local', {
    read: (found) =>
      isRecord(found) && typeof found.attempts === 'number' && typeof found.timestamp === 'number'
        ? { attempts: found.attempts, timestamp: found.timestamp }
        : undefined,
  });
  /** The current time window; a new one starts with its first attempt. */
  const current = (): AttemptWindow => {
    const found = record.get();
    // No stored text just means no attempts yet. Text that yields no record is logged and then
    // also counts as no attempts.
    if (!found && storedText(key, 'local').get())
      logger.error('Error checking rate limit:', `${key} is unreadable`);
    const runs = found && Date.now() - found.timestamp <= length;
    return runs ? found : { attempts: 0, timestamp: Date.now() };
  };
  return {
    isRateLimited: () => current().attempts >= maxAttempts,
    incrementAttempt() {
      const { attempts, timestamp } = current();
      // Keeps the first attempt's time, so further attempts don't prolong the window.
      const isSaved = record.set({ attempts: attempts + 1, timestamp });
      if (!isSaved) logger.error('Error incrementing rate limit:', 'storage is blocked or full');
    },
    getRemainingAttempts: () => Math.max(0, maxAttempts - current().attempts),
    /** In milliseconds. */
    getTimeUntilReset() {
      const { attempts, timestamp } = current();
      // An empty window starts now, so without this check the wait would be the full length.
      return attempts ? timestamp + length - Date.now() : 0;
    },
  };
}
