import { DAY, toMillis } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';

/** The days of absence from which on a user counts as returning. */
export const longAway = 7;
const notedAgainAfter = 2 * DAY;

/** The stage of the win-back e-mails that matches the days of absence. */
export function returnStage(days: number) {
  if (days >= 30) return 'win_back';
  if (days >= 14) return 'reengagement';
  return days >= longAway ? 'warmup' : 'active';
}

/**
 * The fields that a log-in updates in the user's document, and the days of absence if the
 * return is worth recording.
 */
export function loginChanges(stored: Record<string, unknown>, now: number) {
  const at = new Date(now).toISOString();
  const changes = {
    previousLoginAt: stored.lastLoginAt ?? null,
    lastLoginAt: at,
    lastActiveAt: at,
  };
  const last = toMillis(stored.lastLoginAt);
  if (last === null) return { changes };

  const days = Math.floor((now - last) / DAY);
  const activation = isRecord(stored.activation) ? stored.activation : {};
  const isNoted = now - (toMillis(activation.lastReturnLoggedAt) ?? 0) <= notedAgainAfter;
  const returnedAfter = days >= longAway && !isNoted ? days : undefined;
  return {
    returnedAfter,
    changes: {
      ...changes,
      engagement: { lastReturnAfterDays: days, lastLoginSource: 'auth', updatedAt: at },
      activation: {
        lastReturnAt: at,
        lastReturnAfterDays: days,
        returnStage: returnStage(days),
        returnVisitCount: (Number(activation.returnVisitCount) || 0) + 1,
        updatedAt: at,
        ...(returnedAfter && { lastReturnLoggedAt: at }),
      },
    },
  };
}
