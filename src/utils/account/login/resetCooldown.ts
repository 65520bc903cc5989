import { MINUTE } from '#rules/civilDate.ts';
import { isRecord } from '#rules/untrusted.ts';
import { stored } from '../../browser/storage.ts';

/** When another reset link may be sent to the e-mail address that got the last one. */
export type ResetCooldown = { email: string; until: number };

const cooldownMs = MINUTE;

const cooldown = stored<ResetCooldown>('tivalune_reset_cooldown', 'session', {
  read: (found) =>
    isRecord(found) &&
    typeof found.email === 'string' &&
    typeof found.until === 'number' &&
    found.until > Date.now()
      ? { email: found.email, until: found.until }
      : undefined,
});

export const readResetCooldown = cooldown.get;

export function startResetCooldown(email: string): ResetCooldown {
  const record = { email: email.trim().toLowerCase(), until: Date.now() + cooldownMs };
  cooldown.set(record);
  return record;
}
