import { type CloudFunction, signedIn } from '../callable.ts';

const removeSlackIntegration: CloudFunction = ({ caller, documents }) => {
  const { uid } = signedIn(caller);
  documents.batch().set(`users/${uid}`, { slackIntegration: null }, { merge: true }).commit();
};

export default removeSlackIntegration;
