import { occurrenceMessage } from '#rules/messages/readyMessage.ts';
import { inYearOf } from '#rules/messages/readyTitle.ts';
import { nextEventOccurrence } from '#rules/occasionDates.ts';
import { reminderHeadline } from '#rules/reminderSubject.ts';
import { notificationTimeZone } from '#rules/userTimeZone.ts';
import type { UserProfile } from '../account/userProfile.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { logger } from '../browser/logger.ts';
import { events } from '../people/records.ts';

function isPermitted(): boolean {
  if ('Notification' in window) return Notification.permission === 'granted';
  logger.warn('This browser does not support desktop notifications');
  return false;
}

/** Returns whether it was shown. It needs the permission, and never asks for it. */
function showBrowserNotification(title: string, options: NotificationOptions): boolean {
  if (!isPermitted()) return false;
  try {
    new Notification(title, {
      icon: '/icons/icon-192x192.png',
      requireInteraction: true,
      ...options,
    });
    return true;
  } catch (error) {
    // Mobile browsers allow notifications only from a service worker.
    logger.error('A notification could not be shown:', error);
    return false;
  }
}

export const showTestNotification = () =>
  showBrowserNotification('Test notification', {
    body: 'Reminders from Tivalune show up like this in this browser.',
  });

type NotificationPreferences = NonNullable<UserProfile['notificationPreferences']>;

/**
 * Notifies of the dates that are due by the user's reminder timing. It keeps no record: a
 * notification replaces the previous one for the same date.
 */
export async function checkAndNotifyReminders(
  userId: string,
  preferences: NotificationPreferences,
  now = Date.now(),
) {
  if (isDesktopApp() || preferences.pushNotifications === false || !isPermitted()) return;
  const timeZone = notificationTimeZone(preferences);
  const days = Number.parseInt(preferences.reminderTiming ?? '', 10) || 1;
  for (const event of await events.read(userId)) {
    const next = nextEventOccurrence(event, { now, timeZone });
    if (event.notified || next?.daysAway !== days) continue;
    const { state } = occurrenceMessage(event, { wanted: next.dateKey, now, timeZone });
    const body =
      state === 'ready'
        ? 'Your message is ready. Open Tivalune to review it, then send it.'
        : 'Open Tivalune to see the date.';
    const headline = reminderHeadline(inYearOf(event, next.dateKey), days);
    showBrowserNotification(headline, { body, tag: `event-${event.id}` });
  }
}
