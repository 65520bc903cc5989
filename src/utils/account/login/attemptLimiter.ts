import { isRecord, stored } from '../../browser/storage.ts';

type AttemptWindow = { attempts: number; timestamp: number };

/** Rate-limits a public form in this browser. */
export function createAttemptLimiter(name: string, maxAttempts = 5, windowMinutes = 60) {
  const length = windowMinutes * 60_000;
  const record = stored<AttemptWindow>(`ratelimit_${name}`, 'local', {
    read: (found) =>
      isRecord(found) && typeof found.attempts === 'number' && typeof found.timestamp === 'number'
        ? { attempts: found.attempts, timestamp: found.timestamp }
        : undefined,
  });
  /** The current time window; a new one starts with its first attempt. */
  const current = (): AttemptWindow => {
    const found = record.get();
    const runs = found && Date.now() - found.timestamp <= length;
    return runs ? found : { attempts: 0, timestamp: Date.now() };
  };
  return {
    isRateLimited: () => current().attempts >= maxAttempts,
    incrementAttempt() {
      const { attempts, timestamp } = current();
      record.set({ attempts: attempts + 1, timestamp });
    },
    getRemainingAttempts: () => Math.max(0, maxAttempts - current().attempts),
    /** In milliseconds. */
    getTimeUntilReset() {
      const { attempts, timestamp } = current();
      return attempts ? timestamp + length - Date.now() : 0;
    },
  };
}
