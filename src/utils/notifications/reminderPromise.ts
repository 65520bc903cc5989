/** What decides whether an account gets reminder e-mails. */
export type ReminderEligibility = {
  needsVerification: boolean;
  emailNotificationsEnabled: boolean;
  globalReminderDeliveryPaused: boolean;
};

export const obstacles = {
  verification: 'Verify your email to get reminders.',
  notifications_disabled: 'Email reminders are off in your settings.',
  delivery_paused: 'Email reminders are paused for now.',
};

export type Obstacle = keyof typeof obstacles;

/** Why an account gets no reminder e-mails; null if it gets them. */
export function obstacleTo(eligibility: ReminderEligibility): Obstacle | null {
  if (eligibility.needsVerification) return 'verification';
  if (!eligibility.emailNotificationsEnabled) return 'notifications_disabled';
  return eligibility.globalReminderDeliveryPaused ? 'delivery_paused' : null;
}

/**
 * Every promise of reminder e-mails goes through here: an account that gets none reads why, and one
 * that has yet to verify its address reads that condition.
 */
export function reminderPromise(
  promise: string,
  eligibility: ReminderEligibility,
  onceVerified = promise.replace(/\.$/, ', once you verify your email.'),
): string {
  const obstacle = obstacleTo(eligibility);
  if (!obstacle) return promise;
  return obstacle === 'verification' ? onceVerified : obstacles[obstacle];
}
