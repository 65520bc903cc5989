/*
 * Starts a Slack connection for the caller and returns the consent page's address, carrying the
 * `state` that `slackOAuth` later hands to `finishInstall`.
 */
import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';
import { consentPath } from '../slack/consentPage.ts';
import { startInstall } from '../slack/installs.ts';

const input = z.object({});

export default cloudFunction(
  'startSlackInstall',
  input,
  ({ caller, documents, clock, webOrigin }) => {
    const state = startInstall(documents, signedIn(caller).uid, clock());
    return { url: `${webOrigin}${consentPath}?state=${state}` };
  },
);
