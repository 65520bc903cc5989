import { type CloudFunction, signedIn } from '../callable.ts';
import { isFields } from '../web/http.ts';

const known = `utm_source utm_medium utm_campaign utm_content utm_term
  visitorId sessionId landingPath referrer`.split(/\s+/);

/** Keeps with a new user what brought them; the first answer stands. */
const captureFirstTouchAttribution: CloudFunction = ({ caller, data, documents }) => {
  const { uid } = signedIn(caller);
  const given = isFields(data.attribution) ? data.attribution : {};
  const attribution = Object.fromEntries(
    known.flatMap((name) => {
      const value = given[name];
      return typeof value === 'string' && value ? [[name, value.slice(0, 300)]] : [];
    }),
  );
  if (documents.get(`users/${uid}`)?.attribution) return { captured: false };
  documents.batch().set(`users/${uid}`, { attribution }, { merge: true }).commit();
  return { captured: true };
};

export default captureFirstTouchAttribution;
