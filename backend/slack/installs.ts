import { randomBytes } from 'node:crypto';
import { MINUTE } from '#rules/civilDate.ts';
import type { Documents } from '../documents/documents.ts';

const lifetime = 10 * MINUTE;

const pathOf = (state: string) => `slackInstalls/${state}`;

/** Starts connecting Slack. Returns the OAuth state that ties the callback to this user. */
export function startInstall(documents: Documents, userId: string, now: number): string {
  const state = randomBytes(24).toString('hex');
  documents
    .batch()
    .set(pathOf(state), { userId, expiresAt: now + lifetime })
    .commit();
  return state;
}

/** Consumes an OAuth state. Returns whether it is this user's and has not expired. */
export function finishInstall(documents: Documents, userId: string, state: string, now: number) {
  const install = /^[\da-f]{48}$/.test(state) ? documents.get(pathOf(state)) : undefined;
  if (install?.userId !== userId) return false;
  documents.batch().delete(pathOf(state)).commit();
  return Number(install.expiresAt) > now;
}
