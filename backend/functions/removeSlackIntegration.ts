/*
 * Disconnects Slack for the signed-in caller by storing null; the merge leaves their other profile
 * fields alone.
 */
import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({});

export default cloudFunction('removeSlackIntegration', input, ({ caller, documents }) => {
  const { uid } = signedIn(caller);
  documents.batch().set(`users/${uid}`, { slackIntegration: null }, { merge: true }).commit();
  return {};
});
