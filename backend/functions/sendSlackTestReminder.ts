/*
 * Posts a sample reminder to the caller's Slack channel. A falsy result from `postToSlack` is
 * taken to mean that Slack isn't connected, and is returned as an `error` text rather than thrown.
 */
import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';
import { onceVerified, postToSlack } from '../slack/posts.ts';

const input = z.object({});

export default cloudFunction('sendSlackTestReminder', input, (call) => {
  const caller = signedIn(call.caller);
  const success = postToSlack(call, caller.uid, {
    heading: 'Test from Tivalune',
    paragraphs: [`Reminders will be posted here like this${onceVerified(caller)}.`],
    action: { label: 'Open Tivalune', url: `${call.webOrigin}/home` },
  });
  if (success) return { success };
  return { success, error: 'Slack is not connected. Connect it, then try again.' };
});
