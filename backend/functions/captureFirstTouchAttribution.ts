/*
 * Copies a fixed set of campaign and landing fields from the client's record to the caller's user
 * document. Other names are dropped without an error.
 */
import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';

const input = z.object({ attribution: z.record(z.string(), z.string().nullable()) });

const known = `utm_source utm_medium utm_campaign utm_content utm_term
  visitorId sessionId landingPath referrer`.split(/\s+/);

/** Stores which campaign or page brought a new user. Only the first call counts. */
export default cloudFunction(
  'captureFirstTouchAttribution',
  input,
  ({ caller, data, documents }) => {
    const { uid } = signedIn(caller);
    const attribution = Object.fromEntries(
      known.flatMap((name) => {
        const value = data.attribution[name];
        // Null, empty and missing values are left out, and longer ones are cut to 300 characters.
        return value ? [[name, value.slice(0, 300)]] : [];
      }),
    );
    if (documents.get(`users/${uid}`)?.attribution) return { captured: false };
    // Merging keeps the other fields of the user document, such as the AI consent.
    documents.batch().set(`users/${uid}`, { attribution }, { merge: true }).commit();
    return { captured: true };
  },
);
