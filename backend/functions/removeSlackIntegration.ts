import { type CloudFunction, signedIn } from '../functions.ts';

const removeSlackIntegration: CloudFunction = ({ caller, documents }) => {
  const { uid } = signedIn(caller);
  documents.batch().set(`users/${uid}`, { slackIntegration: null }, { merge: true }).commit();
};

export default removeSlackIntegration;
