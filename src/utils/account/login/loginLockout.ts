/*
 * Keeps the number of failed log-ins and the end of the lockout in session storage.
 */
import { MINUTE } from '#rules/civilDate.ts';
import { storedText } from '../../browser/storage.ts';

const attempts = storedText('loginAttempts', 'session');
const cooldown = storedText('loginCooldown', 'session');

const maxAttempts = 5;
const lockoutMs = 15 * MINUTE;

/**
 * Missing or non-numeric text counts as no failures.
 */
const failures = () => Number(attempts.get()) || 0;

/** After five failed log-ins in a row this tab waits a quarter of an hour. */
export function isLockedOut(): boolean {
  if (failures() < maxAttempts) return false;
  if (Date.parse(cooldown.get() ?? '') > Date.now()) return true;
  // The wait is over, or its end is missing or unreadable, so counting starts again with five new
  // tries.
  attempts.set('0');
  return false;
}

export function countFailedLogin() {
  attempts.set(String(failures() + 1));
  if (failures() >= maxAttempts) cooldown.set(new Date(Date.now() + lockoutMs).toISOString());
}

export function clearLockout() {
  attempts.remove();
  cooldown.remove();
}
