import { randomId } from '../randomId.ts';
import { answerInTime } from './answerInTime.ts';
import type { Creation } from './callCloud.ts';
import { cloudError } from './cloudError.ts';
import { isOfflineError } from './plainError.ts';

/** How long the network may fail without the browser noticing it. */
const longestFailure = 60_000;
const pause = 3000;
/** A device that slept during a try has not waited for an answer. */
const longestTry = 20_000;

/** Whether an error only says that the network failed. */
export const isNetworkError = (error: unknown) =>
  isOfflineError(error) || cloudError(error).code === 'deadline-exceeded';

/**
 * Runs a step of a long task. Without an answer it runs again every few seconds for a minute, or for
 * as long as the browser says that it is offline. What it creates has one key, so it is there once.
 */
export async function withNetwork<Result>(
  step: (creation: Creation) => Promise<Result>,
): Promise<Result> {
  const creation = { idempotencyKey: randomId(), tries: [] };
  let left = longestFailure;
  while (true) {
    const start = Date.now();
    try {
      return await answerInTime(step(creation));
    } catch (error) {
      if (!isNetworkError(error) || (left <= 0 && navigator.onLine !== false)) throw error;
    }
    if (navigator.onLine === false) {
      await new Promise((resolve) => addEventListener('online', resolve, { once: true }));
      left = longestFailure;
    } else {
      await new Promise((resolve) => setTimeout(resolve, pause));
      left -= Math.min(Date.now() - start, longestTry);
    }
  }
}
