/*
 * Finishes the Slack connection that `startSlackInstall` began: it checks the returned `state`,
 * stores the chosen channel on the user's document and then posts a first message. The post's
 * result isn't checked, so the connection is returned even if nothing was posted.
 */
import { z } from 'zod';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { channels } from '../slack/consentPage.ts';
import { finishInstall } from '../slack/installs.ts';
import { onceVerified, postToSlack } from '../slack/posts.ts';

const input = z.object({ code: z.string(), state: z.string() });

/** Connects the channel that was chosen on the consent page. */
export default cloudFunction('slackOAuth', input, (call) => {
  const { caller, data, documents, clock, webOrigin } = call;
  const user = signedIn(caller);
  const { uid } = user;
  // Stored without the "#", which screens add.
  const channelName = channels.find((name) => name === data.code);
  // `finishInstall` is called first, even for an unknown channel. Either failure gives the same
  // message, and `slackIntegration` stays as it was.
  if (!finishInstall(documents, uid, data.state, clock()) || !channelName) {
    const message = 'This link to Slack has expired. Connect Slack again from Account.';
    throw new CallError('failed-precondition', message);
  }
  const slackIntegration = { status: 'connected', teamName: 'Local Slack', channelName };
  documents.batch().set(`users/${uid}`, { slackIntegration }, { merge: true }).commit();
  postToSlack(call, uid, {
    heading: 'Tivalune is connected',
    paragraphs: [
      `Reminders of birthdays and other dates will be posted in this channel${onceVerified(user)}.`,
    ],
    action: { label: 'About Tivalune for Slack', url: `${webOrigin}/slack` },
  });
  return slackIntegration;
});
