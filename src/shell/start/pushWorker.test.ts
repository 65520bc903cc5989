/*
 * Evaluates the push worker's source against a fake `self` and checks which address a clicked
 * notification opens, with the dates page as the fallback for addresses outside the site's origin.
 */
import { expect, test, vi } from 'vitest';
import source from '../../../public/sw-push.js?raw';

const origin = 'https://tivalune.example';

// The third address begins with the origin's text but names another host, so a plain prefix check
// would accept it.
test.each([
  ['/reminder/1', `${origin}/reminder/1`],
  ['//other.example/', `${origin}/events`],
  [`${origin}.other.example/`, `${origin}/events`],
  ['https://', `${origin}/events`],
])('a click on a notification for %s opens %s', async (url, opened) => {
  const addEventListener = vi.fn();
  const clients = { matchAll: async () => [], openWindow: vi.fn() };
  new Function('self', source)({ location: { origin }, addEventListener, clients });
  const { notificationclick } = Object.fromEntries(addEventListener.mock.calls);
  notificationclick({ notification: { data: { url }, close() {} }, waitUntil() {} });
  // The handler opens the window after awaiting `matchAll`, and the stubbed `waitUntil` drops its
  // promise, hence the polling.
  await expect.poll(() => clients.openWindow).toHaveBeenCalledWith(opened);
});
