import { type CloudFunction, signedIn } from '../callable.ts';
import { consentPath } from '../slack/consentPage.ts';
import { startInstall } from '../slack/installs.ts';

const startSlackInstall: CloudFunction = ({ caller, documents, clock, webOrigin }) => {
  const state = startInstall(documents, signedIn(caller).uid, clock());
  return { url: `${webOrigin}${consentPath}?state=${state}` };
};

export default startSlackInstall;
