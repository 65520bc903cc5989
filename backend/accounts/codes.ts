import { createHash, randomBytes } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { HOUR } from '#rules/civilDate.ts';
import type { Clock } from '../clock.ts';
import { AccountError } from './accountError.ts';

/** How long each kind of link stays valid. */
export const lifetimes = { VERIFY_EMAIL: 72 * HOUR, PASSWORD_RESET: HOUR };
export type CodePurpose = keyof typeof lifetimes;

const hashOf = (code: string) => createHash('sha256').update(code).digest('hex');

/** One-time codes for verification and reset links; only their hashes are stored. */
export function openCodes(database: DatabaseSync, clock: Clock) {
  const add = database.prepare('INSERT INTO codes VALUES (?, ?, ?, ?)');
  const find = database.prepare('SELECT uid, purpose, expires_at FROM codes WHERE hash = ?');
  const use = database.prepare('DELETE FROM codes WHERE uid = ? AND purpose = ?');

  function check(code: string) {
    const found = find.get(hashOf(code));
    if (!found) throw new AccountError('INVALID_OOB_CODE');
    if (Number(found.expires_at) <= clock()) throw new AccountError('EXPIRED_OOB_CODE');
    return { uid: String(found.uid), purpose: String(found.purpose) };
  }

  return {
    create(uid: string, purpose: CodePurpose): string {
      const code = randomBytes(24).toString('base64url');
      add.run(hashOf(code), uid, purpose, clock() + lifetimes[purpose]);
      return code;
    },
    check,
    /** Consumes a code, along with the account's other codes for the same purpose. */
    redeem(code: string, purpose: CodePurpose): string {
      const found = check(code);
      if (found.purpose !== purpose) throw new AccountError('INVALID_OOB_CODE');
      use.run(found.uid, purpose);
      return found.uid;
    },
  };
}
