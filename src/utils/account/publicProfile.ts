import { doc, getDoc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';

/** Whether the user has a public profile. */
export async function readPublicProfile(uid: string): Promise<boolean> {
  return (await getDoc(doc(db, 'publicProfiles', uid))).get('publicProfile') === true;
}
