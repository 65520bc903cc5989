/*
 * Connects, tests and disconnects Slack through backend calls. Each exported action runs inside
 * `asUser`, which checks for a session first and turns whatever is thrown into a `SlackAnswer`, so
 * callers look at `success` instead of catching errors. Connecting takes two steps: `connectSlack`
 * leaves the page, and `handleSlackCallback` finishes with the code and state it is given.
 */
import { settings } from '../../config/settings.ts';
import { callCloud } from '../cloud/callCloud.ts';
import { auth } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { SESSION_ENDED_MESSAGE } from '../cloud/plainError.ts';

export type SlackAnswer<More = object> =
  ({ success: true } & More) | { success: false; error: string };

/** The backend's error message, if it sent one. */
function callableErrorMessage(error: unknown, otherwise: string): string {
  const { code, message } = cloudError(error);
  // The three listed codes, and an empty message, lead to the caller's own text; with any other
  // code the backend's message is shown.
  return (!['', 'internal', 'unknown'].includes(code) && message) || otherwise;
}

/** Runs an action that needs a signed-in user, and turns any error into a message. */
async function asUser<More>(
  run: () => Promise<SlackAnswer<More>>,
  otherwise: string,
  signedOut = SESSION_ENDED_MESSAGE,
): Promise<SlackAnswer<More>> {
  if (!auth.currentUser) return { success: false, error: signedOut };
  try {
    // `await` is needed here: a bare `return run()` would let a rejection get past the `catch`.
    return await run();
  } catch (error) {
    return { success: false, error: callableErrorMessage(error, otherwise) };
  }
}

/** The URL of Slack's consent page; the local backend serves its own. */
const consentAddress = settings.cloudProjectConfig
  ? 'https://slack.com/oauth/v2/authorize?'
  : `${settings.servedOrigin}/slack/authorize?`;

/** Navigates to Slack, which redirects back to /slack-callback. */
export const connectSlack = () =>
  asUser(async () => {
    const { url } = await callCloud('startSlackInstall', {});
    // The prefix runs through the `?`, so the host and the whole path must match before the page
    // navigates.
    if (!url.startsWith(consentAddress)) throw new Error('Not Slack.');
    window.location.assign(url);
    return { success: true };
  }, 'Slack could not be opened. Try again in a minute.');

export const handleSlackCallback = (code: string, state: string) =>
  asUser<{ team: string; channel: string }>(
    async () => {
      const { teamName, channelName } = await callCloud('slackOAuth', { code, state });
      return { success: true, team: teamName, channel: channelName };
    },
    'Slack was not connected. Try again from Account.',
    'Log in to Tivalune, then connect Slack again from Account.',
  );

export const disconnectSlack = () =>
  asUser(async () => {
    await callCloud('removeSlackIntegration', {});
    return { success: true };
  }, 'Slack was not disconnected. Try again in a minute.');

/**
 * Used both when the call throws and when it answers with a failure that has no message.
 */
const notPosted = 'The test was not posted. Try again in a minute.';

export const testSlackNotification = () =>
  asUser(async () => {
    const { success, error } = await callCloud('sendSlackTestReminder', {});
    return success ? { success } : { success: false, error: error || notPosted };
  }, notPosted);
