import { DAY } from '#rules/civilDate.ts';
import { storedText } from '../../utils/browser/storage.ts';

const RETURNING_MS = 30 * DAY;

const storedVariant = storedText('hero_ab', 'session');
const signupStartedAt = storedText('tivalune_signup_started_at', 'local');

/** The tab's test group. It only tags click events: every group sees the same page. */
export function heroVariantOfTab(): string {
  const draw = Math.random();
  const variant = storedVariant.get() || (draw < 0.34 ? 'A' : draw < 0.67 ? 'B' : 'C');
  storedVariant.set(variant);
  return variant;
}

export const noteSignupStarted = () => signupStartedAt.set(String(Date.now()));

/** Whether the visitor pressed a sign-up link here within the last 30 days. */
export function isReturningVisitor(): boolean {
  const time = Number(signupStartedAt.get());
  return Number.isFinite(time) && time > 0 && Date.now() - time <= RETURNING_MS;
}
