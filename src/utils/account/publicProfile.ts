import { doc, getDoc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';

/** Whether the user shows a profile to everybody. */
export async function readPublicProfile(uid: string): Promise<boolean> {
  return (await getDoc(doc(db, 'publicProfiles', uid))).get('publicProfile') === true;
}
