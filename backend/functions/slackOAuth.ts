import { z } from 'zod';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { channels } from '../slack/consentPage.ts';
import { finishInstall } from '../slack/installs.ts';

const input = z.object({ code: z.string(), state: z.string() });

/** Connects the channel that was chosen on the consent page. */
export default cloudFunction(
  'slackOAuth',
  input,
  ({ caller, data: { code, state }, documents, clock }) => {
    const { uid } = signedIn(caller);
    const channelName = channels.find((name) => name === code);
    if (!finishInstall(documents, uid, state, clock()) || !channelName) {
      const message = 'This link to Slack has expired. Connect Slack again from Account.';
      throw new CallError('failed-precondition', message);
    }
    const slackIntegration = { status: 'connected', teamName: 'Local Slack', channelName };
    documents.batch().set(`users/${uid}`, { slackIntegration }, { merge: true }).commit();
    return slackIntegration;
  },
);
